/**
 * Renders the vector sources in host/images/art and deals/images/art to the pictures the apps ship.
 * npx tsx scripts/draw-images.ts [name …]   (all of them without a name)
 */
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { launchOptions } from './chromium';

const folders = ['../host/images', '../deals/images'].map((path) => join(__dirname, path));

/** Width in pixels; what is not named here is an icon. */
const widths: Record<string, number> = {
  defaultBackground: 1170,
  homeBackground: 1170,
  splashBackground: 1170,
  vantorBackground: 1170,
  varnelBuilding: 1170,
  notificationBanner: 1080,
  vantorCardConventional: 1012,
  vantorCardSorvani: 1012,
  varnelLifeLogo: 540,
  sorvaniLogo: 540,
  splashLogo: 512,
  separator: 36,
  getStarted: 600,
  confirmation: 480,
  error: 480,
  noNotifications: 480,
  emailSent: 480,
  youngSingleIcon: 288,
  youngMarriedIcon: 288,
  marriedKidsIcon: 288,
  nearingRetirementIcon: 288,
  logoThumb: 480,
  noData: 480,
  noSelfDeals: 480,
  noAssociatedDeals: 480,
  defaultCover: 1080,
  poweredByGoogle: 360,
  cameraFocus: 480,
  'app/icon': 1024,
  'app/adaptive-foreground': 1024,
  'app/splash': 1024,
  'app/favicon': 96,
};
/**
 * Heights follow from the viewBox, so a square icon comes out at 192 by 192.
 */
const iconWidth = 192;

/** Full pictures, which PNG would make many times heavier; the number is the quality. */
const webp: Record<string, number> = {
  defaultBackground: 0.9,
  homeBackground: 0.9,
  splashBackground: 0.9,
  vantorBackground: 0.9,
  varnelBuilding: 0.8,
  notificationBanner: 0.84,
  defaultCover: 0.84,
  vantorCardConventional: 0.9,
  vantorCardSorvani: 0.9,
};

/**
 * Names keep their subfolder, as in 'app/icon', which is how the tables above list them.
 */
async function sources(art: string) {
  const files = await readdir(art, { recursive: true });
  return files.filter((file) => file.endsWith('.svg')).map((file) => file.slice(0, -'.svg'.length));
}

async function main() {
  const asked = process.argv.slice(2);
  const browser = await chromium.launch(launchOptions());
  // One folder after the other, each in a page of its own. Both get the same names to look for.
  for (const folder of folders) await draw(folder, asked, await browser.newPage());
  await browser.close();
}

async function draw(folder: string, asked: string[], page: Page) {
  const art = join(folder, 'art');
  const all = await sources(art);
  // A name must match in full, with its subfolder and without .svg. One that this folder lacks is
  // passed over silently, since the other folder may have it.
  const names = asked.length > 0 ? all.filter((name) => asked.includes(name)) : all;
  const style = await readFile(join(art, 'style.css'), 'utf8');
  for (const name of names) {
    const svg = await readFile(join(art, `${name}.svg`), 'utf8');
    // Without a match both stay undefined and the check below stops the run. A viewBox with
    // another origin, or with commas between its numbers, doesn't match either.
    const [, across, down] = svg.match(/viewBox="0 0 ([\d.]+) ([\d.]+)"/) ?? [];
    if (!across || !down) throw new Error(`${name}.svg has no viewBox that starts at 0 0`);
    const width = widths[name] ?? iconWidth;
    // The drawing's proportions decide the height: a viewBox of 24 by 12 at width 192 gives 96.
    const height = Math.round((width * Number(down)) / Number(across));
    // The viewport is the picture: the svg fills its width, and the screenshot takes just what the
    // viewport shows.
    await page.setViewportSize({ width, height });
    await page.setContent(`<style>${style} body { margin: 0 } svg { display: block; width: 100vw }</style>${svg}`);
    // Keeps the parts that the drawing leaves empty transparent instead of white.
    const png = await page.screenshot({ omitBackground: true });
    const quality = webp[name];
    if (quality === undefined) {
      await writeFile(join(folder, `${name}.png`), png);
      continue;
    }
    // Playwright's screenshot is taken as PNG, so the browser's canvas does the encoding to WebP.
    // The function runs in the page and sees nothing of this module; the picture goes in, and
    // comes back, as base64 text.
    const encoded = await page.evaluate(
      async ([data, q]) => {
        const picture = new Image();
        picture.src = `data:image/png;base64,${data}`;
        // Before decoding is done the picture has no size and drawImage would have nothing to
        // draw.
        await picture.decode();
        const canvas = document.createElement('canvas');
        canvas.width = picture.width;
        canvas.height = picture.height;
        canvas.getContext('2d')?.drawImage(picture, 0, 0);
        // Only what follows the comma of the data address is base64.
        return canvas.toDataURL('image/webp', q).split(',')[1] ?? '';
      },
      [png.toString('base64'), quality] as const,
    );
    await writeFile(join(folder, `${name}.webp`), Buffer.from(encoded, 'base64'));
  }
}

void main();
