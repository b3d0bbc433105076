import { dayOf } from '../../../platform/calendarDate';
import { type Fields, list, type Reader, record, text } from '../../../platform/read';
import { type Titled, titled } from '../titled';

/** One input of a report. Types other than these three are not shown. */
export type ReportFieldDescriptor = {
  /** Names the value in the form and in the request. */
  key: string;
  title: string;
  type: 'text' | 'select' | 'calendar' | (string & {});
  isRequired: boolean;
  mask?: string;
  keyboardType?: string;
  /** Further properties of a text input. */
  inputProps?: Fields;
  /** What a select field offers. */
  data: { id: string | number; label: string }[];
  /** Calendar dates. */
  maxDate?: string;
  minDate?: string;
};

export type ReportDescriptor = Titled & {
  code: string;
  /** Title of one of the app's pictures. */
  image?: string;
  fields: ReportFieldDescriptor[];
};

const optionOf: Reader<ReportFieldDescriptor['data'][number]> = (value) => {
  const option = titled(value);
  return option && { id: option.id, label: text(record(value).label) ?? String(option.id) };
};

const fieldOf: Reader<ReportFieldDescriptor> = (value) => {
  const field = record(value);
  const key = text(field.key);
  if (!key) return;
  return {
    key,
    title: text(field.title) ?? '',
    type: text(field.type) ?? '',
    isRequired: field.isRequired === true || field.isRequired === 'true',
    mask: text(field.mask),
    keyboardType: text(field.keyboardType),
    inputProps: record(field.inputProps),
    data: list(field.data, optionOf),
    maxDate: dayOf(text(field.maxDate)),
    minDate: dayOf(text(field.minDate)),
  };
};

export const reportOf: Reader<ReportDescriptor> = (value) => {
  const report = titled(value);
  const { code, image, fields } = record(value);
  if (!report?.title) return; // nobody could tell what they choose
  return { ...report, code: text(code) ?? '', image: text(image), fields: list(fields, fieldOf) };
};
