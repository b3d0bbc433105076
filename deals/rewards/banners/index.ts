/*
 * Keeps the banners of the rewards catalogue as a single record without parameters, filled by one
 * request and empty until then.
 */
import { record } from '../../../platform/read';
import { createRecord } from '../../../platform/store';
import { readBanners, type SliderBanner } from '../../common/banners/sliderBanner';
import { askRewards } from '../../common/products/services';

const banners = createRecord<SliderBanner[]>({
  name: 'Banners',
  empty: [],
  load: async () => {
    // One request brings at most the first six; no further pages are asked for.
    const data = await askRewards('api/v1/banners/_all', { offset: 0, limit: 6 });
    return readBanners(record(data).banners);
  },
});

/** What the catalogue advertises. */
export const useBanners = () => banners.useRecord();
