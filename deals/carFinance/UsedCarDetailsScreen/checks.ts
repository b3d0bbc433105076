import { getConfigs } from '../../shell/configs';
import { carNameRegex } from '../../shell/validators';
import { OTHER_ID, type UsedCarRecord } from '../usedCars';

export type UsedCarValues = {
  selectedUsedCar: UsedCarRecord;
  carName: string;
  /** As it was typed. */
  yearOfManufacture: string;
  price: number;
};

export const limits = () => {
  const maxYear = new Date().getFullYear();
  return {
    minYear: maxYear - getConfigs('USED_CAR_YEAR_LIMIT'),
    maxYear,
    minPrice: getConfigs('USED_CAR_COST_MIN'),
    maxPrice: getConfigs('USED_CAR_COST_MAX'),
  };
};

const isName = (name: string) => name.length >= 3 && name.length <= 35 && carNameRegex.test(name);

/** The fields that are missing or wrong. */
export function wrongFields(values: UsedCarValues, { minYear, maxYear, minPrice, maxPrice } = limits()) {
  const { selectedUsedCar, carName, yearOfManufacture, price } = values;
  const year = yearOfManufacture ? Number(yearOfManufacture) : Number.NaN;
  const checks: Record<keyof UsedCarValues, boolean> = {
    selectedUsedCar: selectedUsedCar.id >= 0,
    carName: carName ? isName(carName) : selectedUsedCar.id !== OTHER_ID,
    yearOfManufacture: year >= minYear && year <= maxYear,
    price: price >= minPrice && price <= maxPrice,
  };
  return (Object.keys(checks) as (keyof UsedCarValues)[]).filter((field) => !checks[field]);
}
