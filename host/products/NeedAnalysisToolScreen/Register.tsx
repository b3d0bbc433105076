import { messagesOf } from '../../../platform/messages';
import { FooterButtons } from '../../kit/FooterButtons';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { UserInformationForm, type UserInformationValues } from '../../kit/UserInformationForm';
import { StepHeading } from './StepHeading';

const messages = messagesOf('app.screens.NeedAnalysisToolScreen Register', {
  heading: 'Share Your Detail',
  resultLabel: 'Result',
});

type Props = { onSubmit: (values: UserInformationValues) => void; onBackPress: () => void };

export const Register = ({ onSubmit, onBackPress }: Props) => (
  <>
    <StepHeading>
      <FormattedMessage {...messages.heading} isFragment />
    </StepHeading>
    <UserInformationForm
      fields={['name', 'dob', 'gender', 'city', 'phone', 'email']}
      renderFooter={({ values, isValid, onSubmit: remember }) => (
        <FooterButtons
          onBackPress={onBackPress}
          onNextLabel={<FormattedMessage {...messages.resultLabel} isFragment />}
          nextEnabled={isValid}
          onNextPress={() => {
            remember();
            onSubmit(values);
          }}
        />
      )}
    />
  </>
);
