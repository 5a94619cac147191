let coming: Promise<void> | undefined;

const fetchScript = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      coming = undefined;
      reject(new Error('The code that screens share did not come'));
    };
    document.head.append(script);
  });

/**
 * What several of the later files need. The bundler would load it with the start, which would grow
 * with every game: so the build (scripts/make.mjs) only names its address in the page.
 */
export const loadSharedCode = async (): Promise<void> => {
  const address = document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content;
  if (address) coming ??= fetchScript(address);
  await coming;
};
