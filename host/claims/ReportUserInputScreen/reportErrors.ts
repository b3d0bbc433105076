import { fitsMask } from '../../../platform/typing/maskText';
import { formValidators } from '../../kit/formValidators';
import type { ReportFieldDescriptor } from '../userReports';

const { isValidEmail, isValidName, isValidNumber } = formValidators;

export type ReportValues = Record<string, string | number | undefined>;

/** Two keys say what kind of text they stand for. */
const checks: Record<string, (value: string) => boolean> = {
  name: (value) => isValidName(value.trim()),
  email: (value) => isValidEmail(value.trim()) || isValidNumber(value.trim()),
};

/** The keys of the fields whose value can't be sent. */
export const reportErrors = (fields: ReportFieldDescriptor[], values: ReportValues): string[] =>
  fields
    .filter(({ key, type, isRequired, mask }) => {
      const value = String(values[key] ?? '');
      if (type === 'text' && mask && !fitsMask(value, mask)) return true;
      return (isRequired && !value.trim()) || (Object.hasOwn(checks, key) && !checks[key]?.(value));
    })
    .map(({ key }) => key);
