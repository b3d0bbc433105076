import { Pressable } from 'react-native';
import type { DateFieldProps } from './types';

type Props = Pick<DateFieldProps, 'label' | 'disabled' | 'testID' | 'children'> & { onPress: () => void };

/** What is seen of a date field while its picker is closed. */
export const DateFieldButton = ({ label, ...props }: Props) => (
  <Pressable {...props} role="combobox" aria-label={label} aria-haspopup="dialog" aria-expanded={false} />
);
