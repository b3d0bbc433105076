/** @jest-environment jsdom */
import './index.web';

// Places nearer than 20 count as the same: 5 is within reach, 60 is not. A detail of 1 begins a
// new series of taps, so it passes even at 5.
test.each([
  ['the second of two taps chooses nothing from what the first one opened', 2, 5, ['first']],
  ['two taps on different controls both count', 2, 60, ['first', 'opened']],
  ['so does a later tap in the same place', 1, 5, ['first', 'opened']],
])('%s', (_, detail, x, expected) => {
  const pressed: string[] = [];
  const press = (name: string, init: MouseEventInit) => {
    const button = document.body.appendChild(document.createElement('button'));
    button.onclick = () => pressed.push(name);
    button.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, ...init }));
    return button;
  };
  press('first', { detail: 1, clientX: 0 });
  press('opened', { detail, clientX: x });
  expect(pressed).toEqual(expected);
});

test('a control takes every tap, also on another part of it', () => {
  document.body.innerHTML = '<button><i></i><b></b></button>';
  const onClick = jest.fn();
  document.querySelector('button')?.addEventListener('click', onClick);
  // Both clicks land at 0,0 and the second has detail 2, yet it passes: `closest` leads from
  // either part to the same button.
  for (const [index, part] of ['i', 'b'].entries())
    document.querySelector(part)?.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: index + 1 }));
  expect(onClick).toHaveBeenCalledTimes(2);
});
