import { number, record, text } from '../../../platform/read';
import { rowsOf } from '../../shell/answers';
import { createCarEntries, post } from '../domain';

/** The name of a used car. */
export type UsedCarRecord = { id: number; completeName: string };

/** Stands for a car whose name the customer types. */
export const OTHER_ID = 0;
export const noCar: UsedCarRecord = { id: -1, completeName: '' };

export function readUsedCar(value: unknown): UsedCarRecord | undefined {
  const row = record(value);
  const [id, completeName] = [number(row.id), text(row.completeName)];
  return id !== undefined && completeName ? { id, completeName } : undefined;
}

const usedCars = createCarEntries<{ queryCompleteName: string }, UsedCarRecord[]>({
  name: 'UsedCarSearch',
  empty: [],
  // Names that nobody knew may be known by the next time.
  isNeeded: (entry) => !entry?.data.length,
  load: async (filters) => rowsOf(await post('/sdk-api/v1/used/manufacturer/car', { filters }), readUsedCar),
});
export const useUsedCarSearch = usedCars.useEntry;
