/** Where a customer goes on with a car of each kind. */
export type NextRoutes = Record<'new' | 'used', { name: 'CarSelection' | 'UsedCarDetails'; params?: object }>;

/** Where a customer goes on who came by a link. */
export const usualNext: NextRoutes = { new: { name: 'CarSelection' }, used: { name: 'UsedCarDetails' } };
