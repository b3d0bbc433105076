import { createContext } from 'react';

/** The title of the route a screen belongs to. Steps within a screen are routes of their own, which have none. */
export const PageTitle = createContext<string | undefined>(undefined);
