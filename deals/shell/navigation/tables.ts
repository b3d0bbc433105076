import type { ComponentType } from 'react';
import { getParentType, type ParentType } from '../initialProps';

export type RouteTable = Record<
  string,
  {
    path: string;
    /** Of the browser's window. */
    title: string;
    screen: ComponentType<never>;
  }
>;

// Screens find their way by these tables, and the tables hold the screens: the tables make themselves known here.
let tables: { [type in ParentType]?: RouteTable } = {};

export const setRouteTables = (all: typeof tables): void => {
  tables = all;
};

/** The routes of the running start, in the order in which links are matched; none for a type without a table. */
export const getRoutes = (): RouteTable => tables[getParentType() as ParentType] ?? {};
