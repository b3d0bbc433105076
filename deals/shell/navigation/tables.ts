import type { ComponentType } from 'react';
import { getParentType, type ParentType } from '../initialProps';

export type RouteTable = Record<
  string,
  {
    path: string;
    /** The title of the browser's window. */
    title: string;
    screen: ComponentType<never>;
  }
>;

// The tables import the screens, and the screens need the tables. They are handed over here, since importing them would
// make a circle.
let tables: { [type in ParentType]?: RouteTable } = {};

export const setRouteTables = (all: typeof tables): void => {
  tables = all;
};

/** The routes of the running start, in the order in which links are matched; none for a type without a table. */
export const getRoutes = (): RouteTable => tables[getParentType() as ParentType] ?? {};
