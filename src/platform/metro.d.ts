declare namespace NodeJS {
  interface Require {
    /** The bundler puts every file of the folder into the bundle. */
    context(folder: string, deep: boolean, pattern: RegExp): FolderOfFiles;
  }
  interface FolderOfFiles {
    (name: string): number;
    keys(): string[];
  }
}
