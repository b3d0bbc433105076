const FADE_MS = 250;

/** It stands in public/index.html, before any code is there. */
export async function holdSplash(): Promise<void> {}

export async function hideSplash(): Promise<void> {
  const splash = document.getElementById('splash');
  if (!splash) return;
  await splash.animate({ opacity: 0 }, { duration: FADE_MS, fill: 'forwards' }).finished.catch(() => {});
  splash.remove();
}
