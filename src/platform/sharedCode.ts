/** A phone has all code from the start. */
export const loadSharedCode = async (): Promise<void> => {};
