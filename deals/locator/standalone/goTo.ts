/*
 * Gives the locator's screens a navigation function typed by their route table.
 */
import { createGoTo, type ParamsOfTable } from '../../../platform/routeTable';
import type { locatorScreens } from './routes';

type Routes = typeof locatorScreens;

export const goTo = createGoTo<keyof Routes, ParamsOfTable<Routes>>();
