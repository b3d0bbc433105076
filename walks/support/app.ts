import type { ComponentType } from 'react';
import { isIos, tellApp } from '../phone/device';
import { clearScreen, draw, fields, hand, openSheet, pressables, texts, type Words } from './screen';
import { step, until } from './step';

/** Starts the app anew, as the system does once it has ended. */
export const openApp = (root = 'main', props: object = {}): Promise<void> =>
  step('Open the app', () => {
    clearScreen();
    jest.resetModules();
    const { AppRegistry } = require('react-native') as typeof import('react-native');
    const roots = new Map<string, () => ComponentType>();
    AppRegistry.registerComponent = (name, load) => {
      roots.set(name, load as () => ComponentType);
      return name;
    };
    require('../../index');
    const Root = roots.get(root)?.();
    if (!Root) throw new Error(`There is no root ${root}.`);
    draw(Root, props);
  });

export const closeApp = (): Promise<void> => step('Close the app', clearScreen);

export const press = (name: Words): Promise<void> =>
  step(`Press ${name}`, async () => hand().press(await until(() => pressables(name).at(-1))));

export const fill = (name: string, value: string): Promise<void> =>
  step(`Fill ${name}`, async () => {
    const field = await until(() => fields(name).at(-1));
    await hand().clear(field);
    await hand().type(field, value);
  });

export const see = (words: Words): Promise<void> =>
  step(`See ${words}`, async () => {
    await until(() => texts(words).length);
  });

export const seeNot = (words: Words): Promise<void> =>
  step(`See no ${words}`, async () => {
    await until(() => !texts(words).length);
  });

/** Goes back by the key of an Android phone. An iPhone has no such key, so there the page's own button is pressed. */
export const goBack = (): Promise<void> =>
  isIos
    ? press('Back')
    : step('Go back', () => {
        const sheet = openSheet();
        if (sheet) sheet.props.onRequestClose();
        else tellApp('hardwareBackPress', {});
      });

/** Opens a link of the app ("varnellife://...") while it runs. */
export const openLink = (url: string): Promise<void> => step(`Open ${url}`, () => tellApp('url', { url }));
