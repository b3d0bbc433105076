const SCHEME = 'varnellife:';
const WEB_SCHEMES = ['http:', 'https:'];
const DEVICE_SCHEMES = ['tel:', 'mailto:', 'sms:'];

/** A page address as the app link that a phone would have got; the start page is no link. */
export const appLinkOf = ({ pathname, search }: Pick<Location, 'pathname' | 'search'>): string | null =>
  pathname.length > 1 ? `${SCHEME}//${pathname.slice(1)}${search}` : null;

// Read at once: navigation changes the address later.
const launchUrl = appLinkOf(window.location);

export const getLaunchUrl = async (): Promise<string | null> => launchUrl;

export function onUrl(handler: (url: string) => void): () => void {
  const listener = (event: Event) => handler((event as CustomEvent<string>).detail);
  window.addEventListener('app-url', listener);
  return () => window.removeEventListener('app-url', listener);
}

export const absoluteUrl = (url: string): string => new URL(url, window.location.href).href;

export const hasAppSettings = false;

/** A browser lets no page into its settings. */
export const openAppSettings = (): Promise<void> => Promise.reject(new Error('The browser has no settings to open'));

const schemeOf = (url: string): string => /^[a-z][a-z\d+.-]*:/i.exec(url)?.[0].toLowerCase() ?? '';

export const canOpenUrl = async (url: string): Promise<boolean> =>
  [SCHEME, ...WEB_SCHEMES, ...DEVICE_SCHEMES].includes(schemeOf(url));

/** Rejects when the browser has nothing for the address, and for schemes that would run in this page. */
export async function openUrl(url: string): Promise<void> {
  const scheme = schemeOf(url);
  if (scheme === SCHEME) {
    window.dispatchEvent(new CustomEvent('app-url', { detail: url }));
  } else if (WEB_SCHEMES.includes(scheme) || DEVICE_SCHEMES.includes(scheme)) {
    followLink(url, WEB_SCHEMES.includes(scheme) ? '_blank' : '_self');
  } else {
    throw new Error(`No app opens ${url}`);
  }
}

// A real link in the page: its click can be observed, which no `tel:` address set on the location can.
function followLink(href: string, target: string): void {
  const link = Object.assign(document.createElement('a'), { href, target, rel: 'noopener noreferrer' });
  document.body.append(link);
  link.click();
  link.remove();
}
