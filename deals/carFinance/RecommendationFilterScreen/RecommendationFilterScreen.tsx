import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { themed } from '../../kit/theme';
import type { Navigation, ScreenProps } from '../../shell/navigation/types';
import type { CarSearchParams } from '../CarSearchScreen/filters';
import { goTo } from '../goTo';
import { OptionList } from '../inputs/OptionList';
import { SliderInput } from '../inputs/SliderInput';
import { CarFinanceFooterButton } from '../kit/CarFinanceFooterButton';
import { ExitButtons } from '../kit/ExitButtons';
import { CarSearchButton } from '../kit/headerButtons';
import { type CarFilterBounds, useRecommendationFilterParams } from './bounds';

const messages = messagesOf('carFinance.screens.RecommendationFilterScreen', {
  title: 'Filter Car Specs',
  priceLabel: 'Price',
  priceUnit: 'PKR',
  engineSizeLabel: 'Engine Size',
  engineSizeUnit: 'CC',
  transmissionLabel: 'Transmission',
  nextLabel: 'Check Recommendations',
  failed: 'The filters could not be loaded.',
});

/** Narrows the new cars by price, engine and transmission. */
export function RecommendationFilterScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  const { data, fetching, error, reload } = useRecommendationFilterParams();
  if (data) return <Filter bounds={data} navigation={navigation} />;
  return (
    <Screen
      testID="recommendationFilterScreen"
      navigation={navigation}
      title={messages.title}
      useScroll={false}
      overlay={<ExitButtons />}
    >
      <View style={styles.middle}>
        {error && !fetching ? <LoadFailure message={messages.failed} onRetry={reload} /> : <Loader />}
      </View>
    </Screen>
  );
}

function Filter({ bounds, navigation }: { bounds: CarFilterBounds; navigation: Navigation }) {
  const styles = useStyles();
  const [values, setValues] = useState<CarSearchParams>({
    transmission: 'automatic',
    price: bounds.price,
    engineSize: bounds.engineSize,
  });
  const change = (changes: Partial<CarSearchParams>) => setValues((before) => ({ ...before, ...changes }));
  const { price, engineSize, transmission } = values;
  return (
    <Screen
      testID="recommendationFilterScreen"
      navigation={navigation}
      title={messages.title}
      screenHeading={messages.title}
      headerThreshold={50}
      headerRight={<CarSearchButton />}
      overlay={<ExitButtons />}
      footer={
        <CarFinanceFooterButton
          label={messages.nextLabel}
          icon="heart"
          onPress={() => goTo(navigation, 'CarSearch', values)}
        />
      }
    >
      <View style={styles.blocks}>
        <Appear from="right" duration={500} delay={300}>
          <SliderInput
            heading={messages.priceLabel}
            unit={messages.priceUnit}
            {...bounds.price}
            step={1000}
            values={[price.min, price.max]}
            showExtremes
            showSelectValue
            onValuesChange={([min = 0, max = 0]) => change({ price: { min, max } })}
          />
        </Appear>
        <Appear from="right" duration={500} delay={600}>
          <SliderInput
            heading={messages.engineSizeLabel}
            unit={messages.engineSizeUnit}
            {...bounds.engineSize}
            step={100}
            values={[engineSize.min, engineSize.max]}
            showExtremes
            showSelectValue
            onValuesChange={([min = 0, max = 0]) => change({ engineSize: { min, max } })}
          />
        </Appear>
        {bounds.transmissionTypes.length > 0 && (
          <Appear from="right" duration={500} delay={900}>
            <OptionList
              label={messages.transmissionLabel}
              options={bounds.transmissionTypes.map((type) => ({ label: type, value: type }))}
              value={transmission}
              onSelect={({ value }) => change({ transmission: value })}
            />
          </Appear>
        )}
      </View>
    </Screen>
  );
}

const useStyles = themed(() => ({
  middle: { flex: 1, justifyContent: 'center' },
  blocks: { gap: Metrics.space3x, marginHorizontal: Metrics.space2x },
}));
