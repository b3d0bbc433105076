import { type RefObject, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

const TRY_MS = 50;
/** So many tries has a page whose code or content is still on its way. */
const TRIES = 200;

const isInFront = (element: Element) =>
  !element.closest('[aria-hidden="true"], [inert]') &&
  element.checkVisibility?.({ visibilityProperty: true, opacityProperty: true }) !== false;

/** The heading that stands highest in view: the page's own comes after those of its sections where it lies over them. */
function findHeading(): HTMLElement | undefined {
  const headings = [...document.querySelectorAll<HTMLElement>('[role="heading"]')]
    .filter((heading) => heading.textContent && isInFront(heading))
    .map((heading) => ({ heading, top: heading.getBoundingClientRect().top }))
    .filter(({ top }) => top >= 0);
  return headings.sort((a, b) => a.top - b.top)[0]?.heading;
}

let next: ReturnType<typeof setTimeout> | undefined;

export function focusHeading(): void {
  let left = TRIES;
  const wait = () => {
    next = setTimeout(attempt, TRY_MS);
  };
  const attempt = () => {
    if (document.querySelector('[aria-modal="true"]')) return wait(); // it gives the focus back when it closes
    const { activeElement } = document;
    // A field of the new page, or whatever the customer has gone to meanwhile.
    if (activeElement && activeElement !== document.body && isInFront(activeElement)) return;
    const heading = findHeading();
    left -= 1;
    if (!heading) return left > 0 ? wait() : undefined;
    heading.tabIndex = -1;
    heading.style.outline = 'none';
    heading.focus({ preventScroll: true });
  };
  clearTimeout(next);
  wait();
}

export function useOwnTitle(): void {
  const [title] = useState(() => document.title);
  useEffect(
    () => () => {
      document.title = title;
      focusHeading();
    },
    [title],
  );
}

export function useInnerFocus(frame: RefObject<View | null>, isOn: boolean): void {
  const before = useRef<Element>(null);
  const wasOn = useRef(false);
  // Read while drawing: what is covered has lost the focus by the time of an effect.
  if (isOn && !wasOn.current) before.current = document.activeElement;
  wasOn.current = isOn;
  useEffect(() => {
    if (!isOn) return;
    const element = frame.current as unknown as HTMLElement | null;
    element?.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true });
    return () => (before.current as HTMLElement | null)?.focus({ preventScroll: true });
  }, [frame, isOn]);
}
