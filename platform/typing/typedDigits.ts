import type { TextInputProps } from 'react-native';

/** Arabic, Urdu and full-width digits as 0 to 9, and the Arabic sign between thousands as a comma; all else stays. */
export const latinDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹０-９]/g, (digit) => String(digit.charCodeAt(0) % 16)).replaceAll('٬', ',');

type Kind = Pick<TextInputProps, 'keyboardType' | 'secureTextEntry'> & { mask?: boolean };

/** What was typed, with digits that can be checked and sent; free text and passwords as they are. */
export const readTyped = (text: string, { keyboardType = 'default', secureTextEntry, mask }: Kind): string =>
  !secureTextEntry && (mask || keyboardType !== 'default') ? latinDigits(text) : text;
