import { readBanners, type SliderBanner } from '../../common/banners/sliderBanner';
import { createCityRecord, post } from '../../shell/domain';

type Params = { limit?: number };

export const slider = createCityRecord<SliderBanner[], Params>({
  name: 'Slider',
  empty: [],
  load: async ({ place, limit = 6 }) =>
    readBanners(await post('0E4t4XNRfhpiDemTxRQpwQZquNuoo5', { ...place, limit, offset: 0 })),
});

/** The banners of the current city. */
export const useSlider = slider.useRecord;
