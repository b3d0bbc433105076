import type { ComponentProps } from 'react';
import { defineMessages } from 'react-intl';
import { formValidators } from './formValidators';
import type { InputField } from './InputField';

const { isValidEmail, isValidName, isValidNumber } = formValidators;

const labels = defineMessages({
  name: { id: 'app.components.UserInformationForm.nameLabel', defaultMessage: 'Name *' },
  city: { id: 'app.components.UserInformationForm.cityLabel', defaultMessage: 'Enter City *' },
  phone: { id: 'app.components.UserInformationForm.phoneLabel', defaultMessage: 'Mobile Number *' },
  cnic: { id: 'app.components.UserInformationForm.cnicLabel', defaultMessage: 'CNIC/Policy *' },
  password: { id: 'app.components.UserInformationForm.passwordLabel', defaultMessage: 'Set your new Password *' },
  email: { id: 'app.components.UserInformationForm.emailLabel', defaultMessage: 'Email Address *' },
  gender: { id: 'app.components.UserInformationForm.genderLabel', defaultMessage: 'Gender *' },
  dob: { id: 'app.components.UserInformationForm.dobLabel', defaultMessage: 'Date of Birth *' },
  plan: { id: 'app.components.UserInformationForm.planLabel', defaultMessage: 'Interested In *' },
  feedback: { id: 'app.components.UserInformationForm.feedbackLabel', defaultMessage: 'Feedback *' },
  policyNo: { id: 'app.components.UserInformationForm.policyNoLabel', defaultMessage: 'Policy No.' },
});

const hints = defineMessages({
  name: {
    id: 'app.components.UserInformationForm.nameHint',
    defaultMessage: 'Please use letters, blanks and hyphens only.',
  },
  email: {
    id: 'app.components.UserInformationForm.emailHint',
    defaultMessage: 'Please enter an email address, or a mobile number like 03001234567.',
  },
});

type Field = {
  label: (typeof labels)[keyof typeof labels];
  type: 'text' | 'select' | 'calendar' | 'plan';
  isRequired: boolean;
  /** Judges a value that isn't blank; `hint` tells what it expects. */
  isValid?: (value: string) => boolean;
  hint?: (typeof hints)[keyof typeof hints];
  inputProps?: ComponentProps<typeof InputField>;
  data?: { id: string; label: string }[];
};

const text = (inputProps: Field['inputProps'] = {}): Pick<Field, 'type' | 'isRequired' | 'inputProps'> => ({
  type: 'text',
  isRequired: true,
  inputProps,
});

/** The personal details a form may ask for. */
export const userInformationFields = {
  name: {
    ...text({ autoComplete: 'name', autoCapitalize: 'words' }),
    label: labels.name,
    isValid: (value) => isValidName(value.trim()),
    hint: hints.name,
  },
  city: { ...text({ autoCapitalize: 'words' }), label: labels.city },
  phone: { ...text({ keyboardType: 'numeric', autoComplete: 'tel' }), label: labels.phone },
  cnic: { ...text(), label: labels.cnic },
  password: { ...text({ secureTextEntry: true, autoComplete: 'new-password' }), label: labels.password },
  email: {
    ...text({ keyboardType: 'email-address', autoComplete: 'email' }),
    label: labels.email,
    isValid: (value) => isValidEmail(value) || isValidNumber(value),
    hint: hints.email,
  },
  gender: {
    type: 'select',
    isRequired: true,
    label: labels.gender,
    data: [
      { id: 'M', label: 'Male' },
      { id: 'F', label: 'Female' },
    ],
  },
  dob: { type: 'calendar', isRequired: true, label: labels.dob },
  plan: { type: 'plan', isRequired: false, label: labels.plan },
  feedback: { ...text({ multiline: true, autoCapitalize: 'sentences' }), label: labels.feedback },
  policyNo: { ...text(), isRequired: false, label: labels.policyNo },
} satisfies Record<string, Field>;

export type UserInformationField = keyof typeof userInformationFields;

export const fieldOf = (key: UserInformationField): Field => userInformationFields[key];
