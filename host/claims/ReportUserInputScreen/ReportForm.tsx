/*
 * Builds a form from field descriptions that come from the server, with one control for each known
 * field type. Inside the form, values live under names made from the position of the field; they
 * are translated to the server's keys wherever they leave it or are checked. `reportErrors` judges
 * them in two places: in the resolver, for the errors at the fields, and at each render, for the
 * validity that the footer gets.
 */
import { type ComponentProps, type ReactNode, type RefObject, useState } from 'react';
import { type Control, useController, useForm } from 'react-hook-form';
import type { ScrollView } from 'react-native';
import { fromCalendarDate } from '../../../platform/calendarDate';
import { messagesOf } from '../../../platform/messages';
import { CalendarInput } from '../../kit/CalendarInput';
import { Dropdown } from '../../kit/Dropdown';
import { Form } from '../../kit/Form';
import { FormInput } from '../../kit/FormInput';
import type { InputField } from '../../kit/InputField';
import type { ReportFieldDescriptor } from '../userReports';
import { type ReportValues, reportErrors } from './reportErrors';

const messages = messagesOf('app.components.ReportForm', {
  customInputlabel: '{title}',
  selectTitle: 'Select {title}',
});

type Props = {
  /** As they are on the first display. */
  fields: ReportFieldDescriptor[];
  /**
   * Under the server's keys. A field without an entry here starts as an empty string.
   */
  initialValues?: ReportValues;
  /**
   * Called at each render with the current values, again under the server's keys.
   */
  renderFooter?: (form: { values: ReportValues; isValid: boolean }) => ReactNode;
  /** An outer scroll view, which makes room for the options of a select field. */
  scrollRef?: RefObject<ScrollView | null>;
};

/** Inside the form: the server's own keys may hold signs that mean something there. */
const nameOf = (index: number) => `field${index}`;

/** A form as the server describes it. */
export function ReportForm({ fields: given, initialValues = {}, renderFooter, scrollRef }: Props) {
  // Kept from the first render, because the names count positions: if a later list had another
  // order, typed values would turn up under other fields.
  const [fields] = useState(given);
  const byKey = (values: ReportValues): ReportValues =>
    Object.fromEntries(fields.map(({ key }, index) => [key, values[nameOf(index)]]));
  const { control, watch } = useForm<ReportValues>({
    mode: 'all',
    defaultValues: Object.fromEntries(fields.map(({ key }, index) => [nameOf(index), initialValues[key] ?? ''])),
    // The checks know only the server's keys, so the values are translated before them and the
    // wrong keys back to names after them. If email is the second field and is wrong, the error
    // lands on field1.
    resolver: (values) => {
      const wrong = reportErrors(fields, byKey(values));
      const errors = fields.flatMap(({ key }, index) =>
        wrong.includes(key) ? [[nameOf(index), { type: 'validate' }] as const] : [],
      );
      return errors.length ? { values: {}, errors: Object.fromEntries(errors) } : { values, errors: {} };
    },
  });
  // Opening scrolls down after 300 ms, closing goes back to the top at once. Without a `scrollRef`
  // nothing moves.
  const makeRoom = (isOpen: boolean) => {
    if (isOpen) setTimeout(() => scrollRef?.current?.scrollTo({ y: 150 }), 300);
    else scrollRef?.current?.scrollTo({ y: 0 });
  };
  // `watch()` without a name follows all fields, so each change renders the form again and the
  // footer's values and validity belong to the same moment.
  const values = byKey(watch());
  return (
    <>
      <Form>
        {fields.map((field, index) => (
          <ReportField
            key={field.key}
            name={nameOf(index)}
            field={field}
            control={control}
            autoFocus={index === 0}
            onChangeState={makeRoom}
          />
        ))}
      </Form>
      {renderFooter?.({ values, isValid: reportErrors(fields, values).length === 0 })}
    </>
  );
}

type FieldProps = {
  name: string;
  field: ReportFieldDescriptor;
  control: Control<ReportValues>;
  autoFocus: boolean;
  onChangeState: (isOpen: boolean) => void;
};

function ReportField({ name, field, control, autoFocus, onChangeState }: FieldProps) {
  const { title, type, mask, keyboardType, inputProps, data, maxDate, minDate } = field;
  // Must stand before the branches, as hooks have to run in the same order at each render. Only
  // the select and the calendar use the result; a text field passes `control` and `name` on to its
  // input.
  const { value, onChange } = useController({ control, name }).field;
  const label = { ...messages.customInputlabel, values: { title } };
  if (type === 'text')
    return (
      <FormInput
        label={label}
        autoFocus={autoFocus}
        returnKeyType="done"
        keyboardType={keyboardType as ComponentProps<typeof InputField>['keyboardType']}
        {...(mask && { mask: true, type: 'custom', options: { mask } })}
        {...inputProps}
        control={control}
        name={name}
      />
    );
  // The form keeps the option's id, while the dropdown works with labels. The id is therefore
  // looked up for display, and an id that no option has shows no selection.
  if (type === 'select')
    return (
      <Dropdown
        label={label}
        title={{ ...messages.selectTitle, values: { title } }}
        data={data}
        selectionProperty="label"
        selectedValue={data.find(({ id }) => id === value)?.label}
        onSelect={({ id }) => onChange(id)}
        onChangeState={onChangeState}
      />
    );
  if (type === 'calendar')
    return (
      <CalendarInput
        label={label}
        value={value === undefined ? '' : String(value)}
        onSelect={onChange}
        maximumDate={maxDate ? fromCalendarDate(maxDate) : undefined}
        minimumDate={minDate ? fromCalendarDate(minDate) : undefined}
      />
    );
  // Any other type draws nothing, though its field still takes part in the values and the checks.
  return null;
}
