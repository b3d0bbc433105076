type Loader = (path: string) => Promise<void>;
declare global {
  /** The bundler's way to a piece of code that `import()` asks for. */
  var __loadBundleAsync: Loader | undefined;
}

/** The styles that a late piece needs. scripts/build.ts keeps them out of the start; a development build has them in its code. */
export async function loadStyles(name: string): Promise<void> {
  const announced = document.querySelector(`link.late-styles[href*="/${name}-"]`);
  const href = announced?.getAttribute('href');
  if (!href) return;
  await new Promise((onload, onerror) => {
    document.head.append(Object.assign(document.createElement('link'), { rel: 'stylesheet', href, onload, onerror }));
  });
  announced?.remove(); // each display asks, and once is enough
}

/** What several late pieces have in common comes with the first of them. scripts/build.ts keeps it out of the start. */
export function shareLateCode(): void {
  const shared = document.querySelector('link#late-code')?.getAttribute('href');
  const load = globalThis.__loadBundleAsync;
  if (!shared || !load) return;
  globalThis.__loadBundleAsync = async (path) => {
    // Both are fetched at once. A piece that ran before what it needs would be broken for good.
    document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: path }));
    await load(shared);
    await load(path);
  };
}
