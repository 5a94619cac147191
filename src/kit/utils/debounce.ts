/** A burst of calls becomes its last one, `ms` after it was made. */
export const debounce = <Args extends unknown[]>(fn: (...args: Args) => void, ms: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args): void => {
    clearTimeout(timer);
    timer = setTimeout(() => fn(...args), ms);
  };
};
