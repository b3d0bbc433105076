/*
 * Shows a long text cut short, and switches between the short and the full form at each press.
 */
import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Text, type TextProps } from '../../kit/Text';
import { usePalette } from '../../kit/theme';

const messages = messagesOf('app.components.ExpandableText', { more: ' Show more', less: ' Show less' });

/** A text that shows its beginning until it is pressed. */
export function ExpandableText({ value, threshold = 70, ...props }: TextProps & { value: string; threshold?: number }) {
  const { textBlack } = usePalette();
  const [full, setFull] = useState(false);
  // The threshold counts characters, not lines. With 25, a text of 25 characters is shown whole
  // and can't be pressed, while one of 26 is cut to 25 plus the dots.
  if (value.length <= threshold) return <Text {...props}>{value}</Text>;
  // The caller's props come first, so they can't replace the press or the role set here.
  return (
    <Text
      {...props}
      accessibilityRole="button"
      aria-expanded={full}
      numberOfLines={full ? undefined : 2}
      onPress={() => setFull(!full)}
    >
      {full ? value : `${value.slice(0, threshold)}...`}
      <FormattedMessage {...(full ? messages.less : messages.more)} style={{ color: textBlack, fontWeight: '600' }} />
    </Text>
  );
}
