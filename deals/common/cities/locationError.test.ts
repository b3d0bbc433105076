import type { LocationError } from '../../shell/location';
import { messageOf } from './LocationErrorWidget';

const unknown = (fields: object) => ({ type: 'UNKNOWN_CITY', ...fields }) as LocationError;
const multan = { city: 'Multan', country: 'Pakistan' };

test.each<[LocationError, string]>([
  ['UNKNOWN_CITY', 'unknown'],
  ['DENIED', 'notAllowed'],
  ['RESTRICTED', 'locationHandler'],
  ['TIMEOUT', 'locationHandler'],
  [unknown({ ...multan, error: 'UNKNOWN_CITY' }), 'notOperational'],
  [unknown({ ...multan, error: new Error('offline') }), 'unknown'],
  [unknown({ city: 'multan', error: 'UNKNOWN_CITY' }), 'unknown'],
])('%j is told as %s', (error, key) => expect(messageOf(error).id).toMatch(new RegExp(`\\.${key}$`)));
