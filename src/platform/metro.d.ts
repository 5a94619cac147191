declare namespace NodeJS {
  interface Require {
    /** The bundler puts every file of the folder into the bundle. */
    context(folder: string, deep: boolean, pattern: RegExp): (name: string) => number;
  }
}
