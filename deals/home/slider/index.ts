import { number, record, text } from '../../../platform/read';
import { createRecord } from '../../../platform/store';
import { rowsOf } from '../../shell/answers';
import { getDefaultParams, locationParams } from '../../shell/defaultParams';
import { type CurrentLocation, RESET } from '../../shell/location';
import { request } from '../../shell/request';

export type SliderBanner = {
  image: string;
  /** The place that it promotes. */
  entityId?: number;
  entityName?: string;
  /** It leads there. */
  isClickable: boolean;
};

function readBanner(value: unknown): SliderBanner | undefined {
  const row = record(value);
  const image = text(row.image);
  if (!image) return;
  const isClickable = row.isClickable === true;
  return { image, entityId: number(row.entityId), entityName: text(row.entityName), isClickable };
}

type Params = { currentLocation: CurrentLocation; limit?: number };

export const slider = createRecord<SliderBanner[], Params>({
  name: 'Slider',
  empty: [],
  endsOn: RESET,
  refills: true,
  // The device's position moves with the customer; the banners are the city's.
  keyOf: () => 'city',
  load: async ({ currentLocation, limit = 6 }) =>
    rowsOf(
      await request<unknown>({
        url: '0E4t4XNRfhpiDemTxRQpwQZquNuoo5',
        method: 'POST',
        body: { ...getDefaultParams(), ...locationParams(currentLocation), limit, offset: 0 },
      }),
      readBanner,
    ),
});

/** The banners of the current city. */
export const useSlider = (params: Params) => slider.useRecord(params);
