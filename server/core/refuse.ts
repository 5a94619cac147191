/** Ends the request with this 4xx status. Nothing that the handler changed before is kept. */
export const refuse = (statusCode: number, message: string): never => {
  throw Object.assign(new Error(message), { statusCode });
};
