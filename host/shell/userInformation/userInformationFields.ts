import type { ComponentProps } from 'react';
import { messagesOf } from '../../../platform/messages';
import type { Message } from '../../kit/FormattedMessage';
import { formValidators, isValidUserId } from '../../kit/formValidators';
import type { InputField } from '../../kit/InputField';

const texts = messagesOf('app.components.UserInformationForm', {
  nameLabel: 'Name *',
  cityLabel: 'Enter City *',
  phoneLabel: 'Mobile Number *',
  cnicLabel: 'CNIC/Policy *',
  passwordLabel: 'Set your new Password *',
  emailLabel: 'Email Address *',
  genderLabel: 'Gender *',
  dobLabel: 'Date of Birth *',
  planLabel: 'Interested In *',
  feedbackLabel: 'Feedback *',
  policyNoLabel: 'Policy No.',
  nameHint: 'Please use letters, blanks and hyphens only.',
  emailHint: 'Please enter an email address, or a mobile number like 03001234567.',
});

type Field = {
  label: Message;
  type: 'text' | 'select' | 'calendar' | 'plan';
  isRequired: boolean;
  /** Judges a value that isn't blank; `hint` tells what it expects. */
  isValid?: (value: string) => boolean;
  hint?: Message;
  inputProps?: ComponentProps<typeof InputField>;
  data?: { id: string; label: string }[];
};

const text = (inputProps: Field['inputProps'] = {}): Pick<Field, 'type' | 'isRequired' | 'inputProps'> => ({
  type: 'text',
  isRequired: true,
  inputProps,
});

// Letters and digits, but no words.
const code = { keyboardType: 'ascii-capable' } as const;

/** The personal details a form may ask for. */
export const userInformationFields = {
  name: {
    ...text({ autoComplete: 'name', autoCapitalize: 'words' }),
    label: texts.nameLabel,
    isValid: (value) => formValidators.isValidName(value.trim()),
    hint: texts.nameHint,
  },
  city: { ...text({ autoCapitalize: 'words' }), label: texts.cityLabel },
  phone: { ...text({ keyboardType: 'numeric', autoComplete: 'tel' }), label: texts.phoneLabel },
  cnic: { ...text(code), label: texts.cnicLabel },
  password: { ...text({ secureTextEntry: true, autoComplete: 'new-password' }), label: texts.passwordLabel },
  email: {
    ...text({ keyboardType: 'email-address', autoComplete: 'email' }),
    label: texts.emailLabel,
    isValid: isValidUserId,
    hint: texts.emailHint,
  },
  gender: {
    type: 'select',
    isRequired: true,
    label: texts.genderLabel,
    data: [
      { id: 'M', label: 'Male' },
      { id: 'F', label: 'Female' },
    ],
  },
  dob: { type: 'calendar', isRequired: true, label: texts.dobLabel },
  plan: { type: 'plan', isRequired: false, label: texts.planLabel },
  feedback: { ...text({ multiline: true, autoCapitalize: 'sentences' }), label: texts.feedbackLabel },
  policyNo: { ...text(code), isRequired: false, label: texts.policyNoLabel },
} satisfies Record<string, Field>;

export type UserInformationField = keyof typeof userInformationFields;

export const fieldOf = (key: UserInformationField): Field => userInformationFields[key];
