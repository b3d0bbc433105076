const CONTROL = 'a, button, input, textarea, select, [role], [tabindex]';
/** Two taps nearer than this are meant for the same place. */
const REACH = 20;

let last: { control: Element | null; x: number; y: number } | undefined;

// Whoever taps twice means one control. Where the first tap has brought something else under the finger, such as a list
// with a row in that place, the second one must not choose from it.
window.addEventListener(
  'click',
  (event) => {
    const { target, clientX: x, clientY: y, detail } = event;
    const control = target instanceof Element ? target.closest(CONTROL) : null;
    const isSamePlace = last && Math.hypot(x - last.x, y - last.y) < REACH;
    if (detail > 1 && isSamePlace && control !== last?.control) {
      event.stopImmediatePropagation();
      event.preventDefault();
    } else last = { control, x, y };
  },
  true,
);
