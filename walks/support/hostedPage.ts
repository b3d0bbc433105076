import { device, isIos } from '../phone/device';
import { http } from '../phone/http';
import { views } from './screen';
import { step, until } from './step';

type Form = { action: string; fields: Record<string, string> };

const webView = () => views('RNCWebView').at(-1);

/** What the web view tells the app about an address. */
function tell(event: string, url: string, loading = false): void {
  const nativeEvent = { url, loading, title: '', canGoBack: false, canGoForward: false, lockIdentifier: 1 };
  webView()?.props[event]({ nativeEvent, persist() {} });
}

function mayOpen(url: string): boolean {
  tell('onShouldStartLoadWithRequest', url);
  return device.mayOpenPage;
}

const signs: Record<string, string> = { quot: '"', '#39': "'", lt: '<', gt: '>', amp: '&' };
const plain = (text = '') => text.replace(/&(quot|#39|lt|gt|amp);/g, (_, name) => signs[name] ?? '');

function formIn(html: string): Form {
  const fields = [...html.matchAll(/<input[^>]* name="([^"]*)" value="([^"]*)"/g)];
  return {
    action: plain(/<form[^>]* action="([^"]*)"/.exec(html)?.[1]),
    fields: Object.fromEntries(fields.map(([, name, value]) => [plain(name), plain(value)])),
  };
}

/**
 * Opens an address, with a posted form if there is one, and follows where that leads by itself. Gives the last page.
 */
async function visit(url: string, fields?: Form['fields']): Promise<{ url: string; html: string } | undefined> {
  // Android doesn't ask the app about posted forms.
  if ((isIos || !fields) && !mayOpen(url)) return;
  tell('onLoadingStart', url, true);
  const { answer } = http(url, {
    method: fields && 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: fields && new URLSearchParams(fields).toString(),
  });
  const { headers, body } = await answer;
  if (headers.location) return visit(new URL(headers.location, url).href);
  tell('onLoadingFinish', url);
  const html = body.toString();
  return html.includes('.submit()') ? post(formIn(html), url) : { url, html };
}

const post = ({ action, fields }: Form, from?: string) => visit(new URL(action, from).href, fields);

/** Loads what the app has put into a web view, up to the page that asks the customer something. */
export const openHostedPage = () =>
  step('Open the hosted page', async () => {
    const { source } = (await until(webView)).props;
    const page = await (source.html ? post(formIn(source.html)) : visit(source.uri));
    if (!page) throw new Error('The app stopped it.');
    return {
      press: (label: string) =>
        step(`Press ${label} on the hosted page`, async () => {
          const [, name, value] = new RegExp(`<button name="(.*?)" value="(.*?)".*?>${label}<`).exec(page.html) ?? [];
          if (!name || !value) throw new Error(`There is no such button: ${page.html}`);
          const { action, fields } = formIn(page.html);
          await post({ action, fields: { ...fields, [name]: value } }, page.url);
        }),
    };
  });
