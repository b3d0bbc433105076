import { number, record, text } from '../../../platform/read';
import { rowsOf } from '../../shell/answers';
import { createCityRecord, post } from '../../shell/domain';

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

type Params = { limit?: number };

export const slider = createCityRecord<SliderBanner[], Params>({
  name: 'Slider',
  empty: [],
  load: async ({ place, limit = 6 }) =>
    rowsOf(await post('0E4t4XNRfhpiDemTxRQpwQZquNuoo5', { ...place, limit, offset: 0 }), readBanner),
});

/** The banners of the current city. */
export const useSlider = slider.useRecord;
