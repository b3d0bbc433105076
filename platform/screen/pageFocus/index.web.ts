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
 * What stands highest in view: a page's own heading may come after those of its sections, over which it lies. A page
 * that is one of several side by side has its name on its tab.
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
    if (document.querySelector('[aria-modal="true"]')) return wait(); // a dialog gives the focus back when it closes
    const { activeElement } = document;
    if (found?.isConnected && activeElement !== found) return;
    left -= 1;
    // The heading may belong to a page that is still loading. The final one then replaces it and needs the focus anew.
    if (found && activeElement === found) return left > 0 ? wait() : undefined;
    // A field of the new page has the focus already, or the customer has moved it meanwhile.
    if (activeElement && activeElement !== document.body && isInFront(activeElement)) return;
    const heading = findHeading();
    if (!heading) return left > 0 ? wait() : undefined;
    // Without an outline: the customer may have tapped, yet browsers outline the first focus after a page has loaded.
    heading.style.outline = 'none';
    // The Tab key also reaches a tab, which must have its outline then. A mere heading is made focusable from code
    // only.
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

/**
 * The element that had the focus when `isOn` became true. Read while drawing: by the time of an effect it has lost it.
 */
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
    // React Native Web gives the focus back too, but to the dialog's own field when that had it from the start.
    return () => {
      setTimeout(() => {
        const { current } = before;
        if (document.activeElement !== document.body) return;
        if (current?.isConnected && current !== document.body && isInFront(current))
          current.focus({ preventScroll: true });
        else focusHeading(); // what was chosen in the dialog has replaced that element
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
