type Loader = (path: string) => Promise<void>;
declare global {
  /** The bundler's way to a piece of code that `import()` asks for. */
  var __loadBundleAsync: Loader | undefined;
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
