import type { FieldProps } from './inputField';
import { TextInputDefault } from './TextInputDefault';
import { TextInputDovrin } from './TextInputDovrin';
import { templateLoader } from './templateLoader';

/** A text field in the variant that the configuration names. */
export const TextInput = templateLoader<FieldProps>('screen', { dovrin: TextInputDovrin }, TextInputDefault);
