import { AdSlider } from '../../common/banners/AdSlider';
import type { WidgetProps } from '../../kit/widget';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { useSlider } from '../slider';

/** The banners of the city; no room is kept for them while there are none. */
export function SliderWidget(props: WidgetProps) {
  return isDisabledFeature(WidgetIds.SLIDER) ? null : <Banners {...props} />;
}

function Banners({ navigation }: WidgetProps) {
  const { data, fetching } = useSlider();
  return data.length ? <AdSlider data={data} fetching={fetching} navigation={navigation} /> : null;
}
