/** Where a customer goes on with a car of each kind. */
export type NextRoutes = Record<'new' | 'used', { name: 'CarSelection' | 'UsedCarDetails'; params?: object }>;

/** For who came by a link. */
export const usualNext: NextRoutes = { new: { name: 'CarSelection' }, used: { name: 'UsedCarDetails' } };
