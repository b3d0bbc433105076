import { useEffect, useState } from 'react';
import { useController, useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { fromCalendarDate, toCalendarDate } from '../../../platform/calendarDate';
import { messagesOf } from '../../../platform/messages';
import { CalendarInput } from '../../kit/CalendarInput';
import { FooterButtons } from '../../kit/FooterButtons';
import { Form } from '../../kit/Form';
import { FormInput } from '../../kit/FormInput';
import { type ClaimOccurrence, claimOccurrence, describeOccurrence } from '../userClaimLodge/occurrence';

const messages = messagesOf('app.screens.ClaimLodgeDetailScreen', {
  uploadDocsButtonLabel: 'Upload Documents',
  dateOfOccurrence: 'Date of Occurrence Event',
  causeLabel: 'Cause of Disability / illness',
  causeOfDeathLabel: 'Cause of Death',
  descriptionLabel: 'Brief Description of Event / Disability / Illness',
  descriptionPlaceHolder:
    'Briefly describe the event/illness including details such as name, address and contact number of the last Hospital(s) and Doctor(s) consulted or place of incident (incase of accidental cause) etc.',
});

/** The calendar date, also of a page that stays open over midnight. */
function useToday(): string {
  const [today, setToday] = useState(() => toCalendarDate(new Date()));
  useEffect(() => {
    const timer = setInterval(() => setToday(toCalendarDate(new Date())), 30_000);
    return () => clearInterval(timer);
  }, []);
  return today;
}

type Props = { isForDeath: boolean; onBackPress: () => void; onSubmit: (occurrence: ClaimOccurrence) => void };

/** What happened, and when. */
export function ClaimOccurrenceForm({ isForDeath, onBackPress, onSubmit }: Props) {
  const { written } = claimOccurrence.useSlice();
  const { control, formState, handleSubmit, getValues, subscribe } = useForm<ClaimOccurrence>({
    mode: 'all',
    defaultValues: written,
  });
  const dispatch = useDispatch();
  useEffect(() => {
    const keep = () => void dispatch(describeOccurrence(getValues()));
    keep(); // after an expired sign-in the form still holds what the store has lost
    return subscribe({ formState: { values: true }, callback: keep });
  }, [dispatch, getValues, subscribe]);
  const date = useController({ control, name: 'dateOfOccurrence', rules: { required: true } }).field;
  const today = useToday();
  return (
    <>
      <Form>
        <CalendarInput
          type="claim"
          label={messages.dateOfOccurrence}
          value={date.value}
          onSelect={date.onChange}
          maximumDate={fromCalendarDate(today)}
        />
        <FormInput
          control={control}
          name="cause"
          rules={{ required: true }}
          label={isForDeath ? messages.causeOfDeathLabel : messages.causeLabel}
          autoCapitalize="sentences"
        />
        <FormInput
          control={control}
          name="description"
          rules={{ required: true }}
          label={messages.descriptionLabel}
          placeholder={messages.descriptionPlaceHolder}
          multiline
          autoCapitalize="sentences"
        />
      </Form>
      <FooterButtons
        onBackPress={onBackPress}
        nextEnabled={formState.isValid}
        onNextLabel={messages.uploadDocsButtonLabel}
        onNextPress={handleSubmit(onSubmit)}
      />
    </>
  );
}
