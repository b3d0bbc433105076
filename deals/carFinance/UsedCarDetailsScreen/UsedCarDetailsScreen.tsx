import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { messagesOf } from '../../../platform/messages';
import { text } from '../../../platform/read';
import { Appear } from '../../kit/Appear';
import { TextInput } from '../../kit/TextInput';
import type { ScreenProps } from '../../shell/navigation/types';
import { useUserFinancialState } from '../financialState';
import { startFinancing } from '../goTo';
import { PriceInput } from '../inputs/PriceInput';
import { Step } from '../kit/Step';
import { noCar, OTHER_ID, readUsedCar, type UsedCarRecord } from '../usedCars';
import { limits, type UsedCarValues, wrongFields } from './checks';
import { UsedCarSelect } from './UsedCarSelect';

const messages = messagesOf('carFinance.screens.UsedCarDetailsScreen', {
  title: 'Car Details',
  heading: 'Used Car Details',
  nextLabel: 'Next',
  carNameLabel: 'Name of your car',
  carNamePlaceholder: 'for e.g: Suzuki WagonR',
  carNameRequired: 'Name of car is required.',
  carNameError: 'Name of car is invalid.',
  yearOfManufactureLabel: 'Year of manufacture',
  yearOfManufacturePlaceholder: 'Enter year',
  yearOfManufactureError: 'Year of manufacture should be between {min} - {max}',
  priceLabel: 'This car costs',
  pricePlaceholder: 'Enter an estimated amount',
  priceError: 'Minimum price needs to be PKR {minValue, number}',
});

type Params = { carName: string; selectedUsedCar: UsedCarRecord };

/**
 * Describes a car that is in no catalogue. For another car, such as the next one that a photo has shown, the form
 * begins anew.
 */
export const UsedCarDetailsScreen = (props: ScreenProps<Params>) => (
  <UsedCarDetails key={text(props.route.params?.carName)} {...props} />
);

function UsedCarDetails({ navigation, route }: ScreenProps<Params>) {
  const { beginCar } = useUserFinancialState();
  const [{ minYear, maxYear, minPrice, maxPrice }] = useState(limits);
  const form = useForm<UsedCarValues>({
    defaultValues: {
      selectedUsedCar: readUsedCar(route.params?.selectedUsedCar) ?? noCar,
      carName: text(route.params?.carName) ?? '',
      yearOfManufacture: '',
      price: 0,
    },
    resolver: async (values) => {
      const errors = wrongFields(values).map((field) => [field, { type: 'validate' }]);
      return errors.length ? { values: {}, errors: Object.fromEntries(errors) } : { values, errors: {} };
    },
  });
  const values = form.watch();
  const { errors } = form.formState;
  /** Every change judges all fields: what is wrong anywhere is told at once. */
  const change = (changes: Partial<UsedCarValues>) => {
    for (const [field, value] of Object.entries(changes)) form.setValue(field as keyof UsedCarValues, value);
    void form.trigger();
  };
  const goOn = form.handleSubmit(({ selectedUsedCar, carName, yearOfManufacture, price }) => {
    beginCar({
      carPrice: price,
      carName: carName || selectedUsedCar.completeName,
      carYearOfManufacture: yearOfManufacture,
      tenure: undefined,
    });
    startFinancing(navigation);
  });
  return (
    <Step
      testID="usedCarDetailsScreen"
      navigation={navigation}
      title={messages.title}
      heading={messages.heading}
      keyboardInset={100}
      next={!Object.keys(errors).length && { label: messages.nextLabel, onPress: () => void goOn() }}
    >
      <UsedCarSelect
        selectedItem={values.selectedUsedCar}
        onSelect={(selectedUsedCar) => change({ selectedUsedCar, carName: '' })}
        error={errors.selectedUsedCar && messages.carNameRequired}
      />
      {values.selectedUsedCar.id === OTHER_ID && (
        <Appear from="below" duration={500}>
          <TextInput
            label={messages.carNameLabel}
            placeholder={messages.carNamePlaceholder}
            value={values.carName}
            onChangeText={(carName) => change({ carName })}
            onBlur={() => void form.trigger()}
            error={errors.carName && (values.carName ? messages.carNameError : messages.carNameRequired)}
          />
        </Appear>
      )}
      <Appear from="right" duration={500} delay={650}>
        <TextInput
          label={messages.yearOfManufactureLabel}
          placeholder={messages.yearOfManufacturePlaceholder}
          keyboardType="number-pad"
          maxLength={4}
          value={values.yearOfManufacture}
          onChangeText={(yearOfManufacture) => change({ yearOfManufacture })}
          onBlur={() => void form.trigger()}
          error={
            errors.yearOfManufacture && {
              ...messages.yearOfManufactureError,
              values: { min: String(minYear), max: String(maxYear) },
            }
          }
        />
      </Appear>
      <Appear from="right" duration={500} delay={800}>
        <PriceInput
          label={messages.priceLabel}
          placeholder={messages.pricePlaceholder}
          autoFocus={false}
          value={values.price}
          setValue={(price) => change({ price })}
          error={errors.price && { ...messages.priceError, values: { minValue: minPrice, maxValue: maxPrice } }}
        />
      </Appear>
    </Step>
  );
}
