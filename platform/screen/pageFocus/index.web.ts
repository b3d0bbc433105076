import { type RefObject, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

const TRY_MS = 50;
/** So many tries has a page whose code or content is still on its way. */
const TRIES = 200;

const isInFront = (element: Element) =>
  !element.closest('[aria-hidden="true"], [inert]') &&
  element.checkVisibility?.({ visibilityProperty: true }) !== false;

const HEADINGS = '[role="heading"], [role="tab"][aria-selected="true"]';

/**
 * What stands highest in view: a page's own heading may come after those of its sections, over which it lies. A page that
 * is one of several side by side has its name on its tab.
 */
function findHeading(): HTMLElement | undefined {
  const headings = [...document.querySelectorAll<HTMLElement>(HEADINGS)]
    .filter((heading) => heading.textContent && isInFront(heading))
    .map((heading) => ({ heading, top: heading.getBoundingClientRect().top }))
    .filter(({ top }) => top >= 0);
  return headings.sort((a, b) => a.top - b.top)[0]?.heading;
}

let next: ReturnType<typeof setTimeout> | undefined;

export function focusHeading(): void {
  let left = TRIES;
  let found: HTMLElement | undefined;
  const wait = () => {
    next = setTimeout(attempt, TRY_MS);
  };
  const attempt = () => {
    if (document.querySelector('[aria-modal="true"]')) return wait(); // it gives the focus back when it closes
    const { activeElement } = document;
    if (found?.isConnected && activeElement !== found) return;
    left -= 1;
    // Its text may still be that of a page on its way: the next one takes its place, without the focus.
    if (found && activeElement === found) return left > 0 ? wait() : undefined;
    // A field of the new page, or whatever the customer has gone to meanwhile.
    if (activeElement && activeElement !== document.body && isInFront(activeElement)) return;
    const heading = findHeading();
    if (!heading) return left > 0 ? wait() : undefined;
    // Nobody went there by a key. The first focus after a page has loaded would be drawn even for a finger.
    heading.style.outline = 'none';
    // A tab can be gone to by a key as well; a mere heading only gets the focus back from a dialog.
    if (heading.tabIndex < 0) heading.tabIndex = -1;
    else
      heading.onblur = () => {
        heading.style.outline = '';
      };
    heading.focus({ preventScroll: true });
    found = heading;
    wait();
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

/** What had the focus when it was turned on. Read while drawing: a covered element has lost it by the time of an effect. */
function useBefore(isOn: boolean) {
  const before = useRef<HTMLElement>(null);
  const wasOn = useRef(false);
  if (isOn && !wasOn.current) before.current = document.activeElement as HTMLElement | null;
  wasOn.current = isOn;
  return before;
}

export function useFocusAfter(isOpen: boolean): void {
  const before = useBefore(isOpen);
  useEffect(() => {
    if (!isOpen) return;
    // React Native Web does it as well, but takes a field that has the focus from the start for what was there before.
    return () => {
      setTimeout(() => {
        const { current } = before;
        if (document.activeElement !== document.body) return;
        if (current?.isConnected && current !== document.body && isInFront(current))
          current.focus({ preventScroll: true });
        else focusHeading(); // the choice has changed the page
      }, TRY_MS);
    };
  }, [before, isOpen]);
}

export function useInnerFocus(frame: RefObject<View | null>, isOn: boolean): void {
  const before = useBefore(isOn);
  useEffect(() => {
    if (!isOn) return;
    const element = frame.current as unknown as HTMLElement | null;
    element?.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true });
    return () => before.current?.focus({ preventScroll: true });
  }, [frame, before, isOn]);
}
