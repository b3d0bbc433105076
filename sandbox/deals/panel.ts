/*
 * Renders a fragment of HTML with a QR code for each sample code, its text and a caption. `raw`
 * lets the SVG through as markup, while the `html` template escapes the code and the caption.
 */
import { html, raw } from 'hono/html';
import { renderSVG } from 'uqr';
import { codes } from './data/campaigns';
import { BRANCH_CODE, BRANCH_QR } from './redemption';

const shown: [code: string, what: string][] = [
  [JSON.stringify({ code: BRANCH_QR }), `the code of every branch; to type: ${BRANCH_CODE}`],
  [codes.valid, 'a voucher nobody has used'],
  [codes.taken, 'a voucher that belongs to somebody else'],
  [codes.unknown, 'a voucher of no campaign'],
];

/** Codes to hold before the camera, and the ways to try a redemption. */
export const panel = () => html`
  <h2>Codes for the camera</h2>
  <div class="codes">
    ${shown.map(([code, what]) => html`<figure>${raw(renderSVG(code))}<figcaption><code>${code}</code><br />${what}</figcaption></figure>`)}
  </div>`;
