import { messagesOf } from '../../../platform/messages';
import type { Message } from '../../kit/FormattedMessage';
import { config } from '../../shell/config';

const scope = 'app.screens.PrivacyPolicyScreen';

export const messages = messagesOf(scope, {
  header: 'Privacy Policy',
  screenedSubtitle: `Varnel Life looks after the people who trust it with their plans, and that includes what they tell us about themselves. Whether you hold a policy of Varnel Life or of its takaful family Sorvani, whatever you share with us in the Quillo app is handled by these principles:

1. We ask only for what we need to serve you.
2. We tell you what we use it for.
3. We keep it safe, and we never sell it.`,
});

const section = (key: string, title: string, content: string) => {
  const texts = messagesOf(scope, { [key]: title, [`${key}Content`]: content });
  return { key, title: texts[key] as Message, content: texts[`${key}Content`] as Message };
};

export const sections = [
  section(
    'personalData',
    'Personal Data',
    `This policy covers everything you do in the Quillo app. “Personal data” means any information that tells who you are, alone or together with other information we hold. It includes:

• Your name, date of birth and gender
• The number of your national identity card
• Your addresses and telephone numbers
• Details of your policies, payments and claims
• Documents and photographs that you send us
• Information about the phone you use`,
  ),
  section(
    'consent',
    'Consent',
    'By using the app you agree that we collect and use your personal data as this policy describes. If you do not agree, please do not use the app; our branches and our call centre will serve you just as well. You may withdraw your consent at any time, and we will tell you which services then can no longer be offered.',
  ),
  section(
    'disclosure',
    'Disclosure of Personal Data',
    'We need some of your personal data to find your policies, to show them to nobody but you and to carry out what you ask for. If you choose not to give it, parts of the app will not work: without your identity card number, for example, we cannot match you with the policies you hold.',
  ),
  section(
    'collection',
    'Collection of Personal Data',
    `When you register, we compare what you enter with the records of your policies. We keep your data for as long as you hold an account or a policy, and afterwards for as long as the law asks us to.

From time to time we may ask for further information, for instance when you lodge a claim. We may also receive data from business partners, such as the bank that confirms your payment, and treat it with the same care.`,
  ),
  section(
    'usage',
    'Usage of Personal Data',
    `We use your personal data to:

• Open your account and keep it safe
• Show you your policies, premiums and documents
• Take and confirm payments
• Examine and settle claims
• Answer your questions and requests
• Remind you of dates that matter
• Tell you about offers that may suit you
• Find faults in the app and make it better
• Meet our duties under the law`,
  ),
  section(
    'disclosureAndTransfer',
    'Disclosure and Transfer of Personal Data to Third Parties',
    'We share personal data with companies of our group and with partners who work for us, such as couriers, payment services and reinsurers, and only as far as their task requires. They are bound to protect it as we do. The app also contains links to web sites of others; what you enter there is subject to their policies, not to ours, and we ask you to read them.',
  ),
  section(
    'exceptions',
    'Exceptions',
    `Beyond the cases above we disclose personal data without asking you only when it is necessary to:

• Obey a law or the order of a court
• Answer a lawful request of an authority
• Prevent or investigate fraud
• Protect somebody’s life or safety
• Defend our rights in a legal dispute
• Hand over our business to a successor`,
  ),
  section(
    'securing',
    'Securing User’s Personal Data',
    `We protect your personal data by technical and organisational means, among them:

• Encrypted connections to our servers
• Access only for employees who need it
• Regular checks by independent experts
• Copies in a second, protected place

To make sure that it is you who registers or changes a password, we send a PIN code to your registered mobile number or e-mail address. We never ask for this code by telephone or in a message.

Please keep the code and your password to yourself. If you believe that somebody else knows them or has used your account, change your password at once and tell our call centre, so that we can protect your account.`,
  ),
  section(
    'compliance',
    'Compliance with Laws',
    'We handle personal data according to the laws of Pakistan and the rules of the authority that supervises insurers. Where this policy and the law differ, the law applies.',
  ),
  section(
    'intellectual',
    'Intellectual Property Rights',
    'The texts, pictures, names and logos in the Quillo app belong to Varnel Life or are used with the owners’ permission. You may view and print them for your own use; any other use needs our written consent.',
  ),
  section(
    'rights',
    'Right to Amend',
    'We may change this policy without notice when our services or the law change. The version shown in the app is the one that applies, so please look at it from time to time. By continuing to use the app after a change you accept the new version.',
  ),
  section(
    'contactUs',
    'Contacting Us',
    `If you have questions about this policy or about your personal data, write us an e-mail or a letter to our head office.

${config.EMAIL}`,
  ),
];
