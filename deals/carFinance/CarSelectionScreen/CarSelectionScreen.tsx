/*
 * Leads the customer through three lists, each after the first shown once the level above it has a
 * choice, to a car variant with its price. A tap in a list is sent as an action to the `select`
 * reducer, and the new selection decides which lists and which footer are drawn. Brand and model
 * ids also serve as React keys, so another brand or model mounts a fresh list below rather than
 * reusing the old one. The footer needs a price and hands the model's id as `carId` and the
 * variant's as `carVariantId` to CarDetail.
 */
import { useIsFocused } from '@react-navigation/native';
import { useReducer } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { goTo } from '../goTo';
import { CarFinanceFooterButton } from '../kit/CarFinanceFooterButton';
import { ExitButtons } from '../kit/ExitButtons';
import { CarSearchButton } from '../kit/headerButtons';
import { PriceTag } from '../kit/PriceTag';
import { select } from './selection';
import { CarManufacturerSelect, CarModelSelect, CarVariantSelect } from './selects';

const messages = messagesOf('carFinance.screens.CarSelectionScreen', { header: 'Select Your Dream Car' });

/** Chooses a car: first the brand, then the model, then the variant. */
export function CarSelectionScreen({ navigation }: ScreenProps) {
  // Kept above the lists, which unmount while the screen is out of focus, so that the choice is
  // still there on a return.
  const [{ brandId, modelId, variantId, price }, choose] = useReducer(select, {});
  const isFocused = useIsFocused(); // Lists that had failed are asked for again on a return.
  return (
    <Screen
      testID="carSelectionScreen"
      navigation={navigation}
      title={messages.header}
      screenHeading={messages.header}
      headerThreshold={50}
      headerRight={<CarSearchButton />}
      overlay={<ExitButtons />}
      footer={
        isFocused &&
        price && (
          <CarFinanceFooterButton
            label={<PriceTag reverse value={price} />}
            icon="chevron-right"
            onPress={() => goTo(navigation, 'CarDetail', { carId: modelId, carVariantId: variantId })}
          />
        )
      }
    >
      {isFocused && (
        <View>
          <CarManufacturerSelect selectedId={brandId} onSelect={(id) => choose({ type: 'SELECT_BRAND', id })} />
          {brandId !== undefined && (
            <CarModelSelect
              key={brandId}
              brandId={brandId}
              selectedId={modelId}
              onSelect={(id) => choose({ type: 'SELECT_MODEL', id })}
            />
          )}
          {modelId !== undefined && (
            <CarVariantSelect
              key={modelId}
              modelId={modelId}
              selectedId={variantId}
              onSelect={(variant) => choose({ type: 'SELECT_VARIANT', ...variant })}
            />
          )}
        </View>
      )}
    </Screen>
  );
}
