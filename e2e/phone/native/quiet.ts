/** Whatever the module doesn't name exists all the same, and does nothing. */
export const quiet = <Module extends object>(module: Module): Module =>
  new Proxy(module, {
    get: (own, name) =>
      name in own || typeof name === 'symbol' ? Reflect.get(own, name) : async () => {},
  });
