import { record } from '../../../platform/read';
import { createRecord } from '../../../platform/store';
import { readBanner, type SliderBanner } from '../../common/banners/sliderBanner';
import { askRewards } from '../../common/products/services';
import { rowsOf } from '../../shell/answers';

const banners = createRecord<SliderBanner[]>({
  name: 'Banners',
  empty: [],
  load: async () => {
    const data = await askRewards('api/v1/banners/_all', { offset: 0, limit: 6 });
    return rowsOf(record(data).banners, readBanner);
  },
});

/** What the catalogue advertises. */
export const useBanners = () => banners.useRecord();
