/**
 * Holds the app's internal and displayed names as plain constants.
 */
export const appInfo = { name: 'Quillo', displayName: 'Quillo' };
