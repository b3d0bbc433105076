import type { ComponentType } from 'react';
import type { ReactTestInstance as Element } from 'react-test-renderer';

/** Draws an app, and presses and types in it. Each start of the app loads this library anew. */
type Library = typeof import('@testing-library/react-native/pure');
export type Words = string | RegExp;

let library: Library | undefined;

export function draw(Root: ComponentType, props: object): void {
  library = require('@testing-library/react-native/pure') as Library;
  const { createElement } = require('react') as typeof import('react');
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }); // React works on by itself, as on a phone
  library.render(createElement(Root, props));
}

export function clearScreen(): void {
  library?.screen.unmount();
  library = undefined;
}

function running(): Library {
  if (!library) throw new Error('The app is not running.');
  return library;
}

export const hand = () => running().userEvent;

const isA = (type: string, element: Element | null) => element?.type === type;

const isSheet = (one: Element) => isA('RCTModalHostView', one) && one.props.visible !== false;

/** The sheet on top, which takes every press. */
export const openSheet = (): Element | undefined => running().screen.UNSAFE_root.findAll(isSheet).at(-1);

/** What a person can see or reach. */
export function inFront(is: (element: Element) => boolean): Element[] {
  const { screen, isHiddenFromAccessibility } = running();
  return (openSheet() ?? screen.UNSAFE_root).findAll(
    (one) => typeof one.type === 'string' && is(one) && !isHiddenFromAccessibility(one),
  );
}

/** The text of an element, without its icons, which are letters of a font. */
export function textOf(element: Element | string): string {
  if (typeof element === 'string') return element;
  return element.props['aria-hidden'] ? '' : element.children.map(textOf).join('');
}

const labelOf = ({ props }: Element): string | undefined => props.accessibilityLabel ?? props['aria-label'];

const isField = (one: Element) => isA('TextInput', one);

/** Whether an element is a whole text. Parts of a text may be texts as well, and don't count. */
function isText(one: Element): boolean {
  let around = one.parent;
  while (around && typeof around.type !== 'string') around = around.parent;
  return isA('Text', one) && !isA('Text', around);
}

export const texts = (words: Words): Element[] =>
  inFront((one) => isText(one) && (typeof words === 'string' ? textOf(one).includes(words) : words.test(textOf(one))));

export const fields = (name: string): Element[] =>
  inFront((one) => isField(one) && [labelOf(one), one.props.placeholder, one.props.testID].includes(name));

const takesPresses = ({ props }: Element) =>
  (props.onStartShouldSetResponder || props.onPress) && !props.accessibilityState?.disabled;

/** What can be pressed, by its label, a text on it or its test id. */
export function pressables(name: Words): Element[] {
  const isNamed = (text = '') => (typeof name === 'string' ? text.trim() === name : name.test(text));
  return inFront(
    (one) =>
      takesPresses(one) &&
      (isNamed(labelOf(one)) || isNamed(one.props.testID) || one.findAll(isText).some((text) => isNamed(textOf(text)))),
  );
}

/** Native views by their type. */
export const views = (type: string): Element[] => inFront((one) => isA(type, one));

/** The screen in words. */
export function readScreen(): string {
  try {
    const shown = inFront((one) => isText(one) || isField(one));
    return shown
      .map((one) => (isField(one) ? `[${labelOf(one) ?? one.props.placeholder}: ${one.props.value}]` : textOf(one)))
      .filter((text) => text.trim())
      .join(' | ');
  } catch {
    return 'nothing: the app has ended';
  }
}
