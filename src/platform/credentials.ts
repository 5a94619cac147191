/** A phone keeps the login token in a safe place: none may lie among its cookies, too. */
export const credentials = 'omit';
