import { useFittedText } from '../../platform/screen/fittedText';
import { type Props, Text } from './Text';

/** One line of text that shrinks a little before it is cut. */
export function FittedText(props: Props) {
  return <Text {...props} {...useFittedText()} />;
}
