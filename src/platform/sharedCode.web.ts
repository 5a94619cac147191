import { Http } from './http';

/** A file of script by its address. */
type Run = (address: string) => Promise<void>;

/**
 * A script element waits without end for a file that doesn't come. What was fetched before can be given
 * up and asked for again, and then the element finds it in the browser's own store.
 */
const afterDownload =
  (run: Run, before: () => Promise<void> | undefined = () => undefined): Run =>
  async (address) => {
    await Promise.all([Http.download(address), before()]);
    await run(address);
  };

const runScript = afterDownload(
  (address) =>
    new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = address;
      script.onload = () => resolve();
      script.onerror = () => {
        script.remove();
        reject(new Error('The code that screens share did not come'));
      };
      document.head.append(script);
    }),
);

let coming: Promise<void> | undefined;

/** What `import()` calls for a file that isn't there yet. It comes beside the shared code, and runs after it. */
const bundler = globalThis as { __loadBundleAsync?: Run };
if (bundler.__loadBundleAsync) {
  bundler.__loadBundleAsync = afterDownload(bundler.__loadBundleAsync, () => coming);
}

/**
 * What several of the later files need. The bundler would load it with the start, which would grow
 * with every game: so the build (scripts/make.mjs) only names its address in the page.
 */
export const loadSharedCode = async (): Promise<void> => {
  const address = document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content;
  if (!address) return;
  coming ??= runScript(address).catch((error) => {
    coming = undefined;
    throw error;
  });
  await coming;
};
