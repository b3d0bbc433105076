/** Whoever moves the mouse less than this while pressing means to press. */
const SLACK = 6;

type Scroller = { scrollWidth: number; clientWidth: number; scrollHeight: number; clientHeight: number };

const canScroll = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
const isWide = (one: Scroller) => one.scrollWidth > one.clientWidth;
const isHigh = (one: Scroller) => one.scrollHeight > one.clientHeight;

/** The strip that a mouse moves from here; none where pages snap, which have arrows, or where something else is moved. */
function stripAround(from: Element | null): Element | undefined {
  for (let one = from; one; one = one.parentElement) {
    const { touchAction, overflowX, scrollSnapType } = getComputedStyle(one);
    if (touchAction === 'none' || one.matches('input, textarea, select')) return;
    if (isWide(one) && canScroll(overflowX)) return scrollSnapType === 'none' ? one : undefined;
  }
}

let held: { strip: Element; from: number; offset: number } | undefined;
let isDragged = false;

const stop = (event: Event) => {
  event.stopImmediatePropagation();
  event.preventDefault();
};

window.addEventListener(
  'pointerdown',
  ({ target, clientX, button, pointerType }) => {
    isDragged = false;
    const strip = pointerType === 'mouse' && button === 0 ? stripAround(target as Element) : undefined;
    held = strip && { strip, from: clientX, offset: strip.scrollLeft };
  },
  true,
);
window.addEventListener('pointermove', ({ clientX, buttons }) => {
  if (!buttons) held = undefined; // it was let go outside the window
  if (!held) return;
  isDragged ||= Math.abs(clientX - held.from) > SLACK;
  if (isDragged) held.strip.scrollLeft = held.offset + held.from - clientX;
});
window.addEventListener('pointerup', () => {
  held = undefined;
});
// The browser would rather drag a picture or select text.
for (const type of ['dragstart', 'selectstart']) window.addEventListener(type, (event) => held && stop(event), true);
window.addEventListener(
  'click',
  (event) => {
    if (isDragged && event.detail) stop(event); // a key's click has no detail
    isDragged = false;
  },
  true,
);

// Beside the column there is nothing to scroll, but whoever turns the wheel there means the page.
window.addEventListener(
  'wheel',
  ({ target, ctrlKey, deltaY }) => {
    if (target !== document.documentElement || ctrlKey) return;
    for (const piece of document.elementsFromPoint(window.innerWidth / 2, window.innerHeight / 2)) {
      if (piece.closest('[aria-hidden="true"]')) continue; // a screen below the one in front
      for (let one: Element | null = piece; one; one = one.parentElement) {
        if (isHigh(one) && canScroll(getComputedStyle(one).overflowY)) return one.scrollBy(0, deltaY);
        if (one.getAttribute('aria-modal') === 'true') return; // what it covers stays
      }
    }
  },
  { passive: true },
);
