import { useEffect, useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import { LoadFailure } from '../../kit/LoadFailure';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { type CarId, useCar, useCarRichContent, useCarSpecs } from '../catalogue';
import { useUserFinancialState } from '../financialState';
import { goTo, startFinancing } from '../goTo';
import { CarFinanceFooterButton } from '../kit/CarFinanceFooterButton';
import { CarHeader } from '../kit/CarHeader';
import { ExitButtons } from '../kit/ExitButtons';
import { CarMediaWidget } from './CarMediaWidget';
import { ColorSelect } from './ColorSelect';
import { MajorSpecs } from './MajorSpecs';
import { SpecsWidget } from './SpecsWidget';
import { placeOf, swatchesOf } from './swatches';
import { VariantSelect } from './VariantSelect';

const messages = messagesOf('carFinance.screens.CarDetailScreen', {
  header: '{name}',
  defaultHeader: 'Car Details',
  nextLabel: 'Start Payment Plan',
  selectVariantLabel: 'Select Variant',
  failed: 'This car could not be loaded.',
  mediaFailed: 'The pictures of this car could not be loaded.',
  notFound: 'This car is not in the catalogue.',
  showAll: 'Show All Cars',
  chooseVariant: 'Select a variant to see this car.',
});

/** A car to look at from all sides, in its colours and variants, on the way to its payment plan. */
export function CarDetailScreen({ navigation, route }: ScreenProps<CarId>) {
  const [carId, carVariantId] = [number(route.params?.carId), number(route.params?.carVariantId)];
  const id = { carId, carVariantId };
  const journey = useUserFinancialState();
  const [chosenIndex, setChosenIndex] = useState(journey.imageIndex);
  const [isChoosing, setIsChoosing] = useState(false);
  const { car, data, fetching, error, reload } = useCar(id);
  const media = useCarRichContent(id);
  useCarSpecs(id); // loads the specifications together with the car, not after it
  const pictures = media.data?.HEAD;
  const swatches = swatchesOf(pictures);
  const imageIndex = placeOf(chosenIndex, pictures);
  const first = swatches[0]?.imageIndex;

  // Whenever other pictures of the car come, the first of their colours is chosen.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when they come
  useEffect(() => {
    if (first !== undefined) setChosenIndex(first);
  }, [pictures]);

  const startPlan = () => {
    journey.beginCar({ carId, carVariantId, imageIndex, carPrice: car?.price });
    startFinancing(navigation);
  };
  const title = car ? { ...messages.header, values: { name: car.completeName || ' ' } } : messages.defaultHeader;
  const footer =
    carVariantId === undefined ? (
      <CarFinanceFooterButton
        key="select"
        label={messages.selectVariantLabel}
        icon="chevron-up"
        onPress={() => setIsChoosing(true)}
      />
    ) : car?.price && !fetching ? (
      <CarFinanceFooterButton key="next" label={messages.nextLabel} icon="chevron-right" onPress={startPlan} />
    ) : null;
  return (
    <Screen
      testID="carDetailScreen"
      navigation={navigation}
      title={title}
      screenHeading={car && title}
      headerThreshold={50}
      overlay={<ExitButtons />}
      footer={carId === undefined ? null : footer}
    >
      {(car || fetching) && <CarHeader compact {...id} imageIndex={imageIndex} onSwipe={setChosenIndex} />}
      {car ? (
        <>
          <ColorSelect
            swatches={swatches}
            isLoading={media.fetching && !media.data}
            imageIndex={imageIndex}
            onSelect={setChosenIndex}
          />
          <MajorSpecs car={car} />
          {media.data ? (
            <CarMediaWidget
              media={media.data}
              onInteriorPress={() =>
                goTo(navigation, 'Panorama', { imageURLs: media.data?.PANORAMA?.map(({ pathUrl }) => pathUrl) })
              }
              onExteriorPress={() => goTo(navigation, 'Exterior360', id)}
              onGalleryPress={(initialIndex) => goTo(navigation, 'CarGallery', { ...id, initialIndex })}
            />
          ) : (
            media.error && !media.fetching && <LoadFailure message={messages.mediaFailed} onRetry={media.reload} />
          )}
          <SpecsWidget {...id} excludeKeys={['MAJOR', 'COLORS']} />
        </>
      ) : (
        !fetching &&
        (error ? (
          <LoadFailure message={messages.failed} onRetry={reload} />
        ) : (
          <NoResult
            message={data.length ? messages.chooseVariant : messages.notFound}
            actionLabel={messages.showAll}
            actionPress={data.length ? undefined : () => goTo(navigation, 'CarSearch')}
          />
        ))
      )}
      <VariantSelect
        carId={carId}
        visible={isChoosing}
        onRequestClose={() => setIsChoosing(false)}
        onSelect={(variantId) => {
          setIsChoosing(false);
          navigation.setParams({ carVariantId: variantId });
        }}
      />
    </Screen>
  );
}
