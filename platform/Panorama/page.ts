/**
 * The library's own page, told at its very start which picture to show, as its address would tell it. `origin` is the
 * picture's: a page from there may read it.
 */
export function pageFor(library: string, uri: string) {
  const settings = JSON.stringify(`#panorama=${encodeURIComponent(uri)}&autoLoad=true`).replace(/</g, '\\u003c');
  return {
    html: library.replace('<head>', () => `<head><script>location.hash = ${settings};</script>`),
    baseUrl: /^https?:\/\/[^/]+/.exec(uri)?.[0] ?? 'https://localhost',
  };
}

/** Runs in the page when it has loaded, and tells the app what becomes of the picture. */
export const REPORT = `
(function () {
  var tell = function (what) { window.ReactNativeWebView.postMessage(what); };
  if (typeof viewer === 'undefined' || !viewer) return tell('error');
  viewer.on('error', function () { tell('error'); });
  viewer.on('load', function () { tell('load'); });
  if (viewer.isLoaded()) tell('load');
})();
true;`;
