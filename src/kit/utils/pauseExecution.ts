export const pauseExecution = (ms: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, ms));
