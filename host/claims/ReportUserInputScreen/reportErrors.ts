import { fitsMask } from '../../../platform/typing/maskText';
import { formValidators, isValidUserId } from '../../kit/formValidators';
import type { ReportFieldDescriptor } from '../userReports';

export type ReportValues = Record<string, string | number | undefined>;

/** Two keys say what kind of text they stand for. */
const checks: Record<string, (value: string) => boolean> = {
  name: (value) => formValidators.isValidName(value.trim()),
  email: isValidUserId,
};

/** The values to be sent. A keyboard adds blanks to what is typed; a chosen option goes back as the insurer gave it. */
export const valuesToSend = (fields: ReportFieldDescriptor[], values: ReportValues): ReportValues =>
  Object.fromEntries(
    fields.map(({ key, type }) => {
      const value = values[key];
      return [key, type === 'text' && typeof value === 'string' ? value.trim() : value];
    }),
  );

/** The keys of the fields whose value can't be sent. */
export const reportErrors = (fields: ReportFieldDescriptor[], values: ReportValues): string[] =>
  fields
    .filter(({ key, type, isRequired, mask }) => {
      const value = String(values[key] ?? '');
      if (type === 'text' && mask && !fitsMask(value, mask)) return true;
      return (isRequired && !value.trim()) || (Object.hasOwn(checks, key) && !checks[key]?.(value));
    })
    .map(({ key }) => key);
