/*
 * Draws a row of buttons from a list in which false and undefined stand for actions that do not
 * apply, so callers can write their conditions in place.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/Button';
import type { Message } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';

type Action = { message: Message; type: ComponentProps<typeof Button>['type']; onPress: () => void };

/** The row below a document, with the actions that apply. */
export function ViewerButtons({ actions }: { actions: (Action | false | undefined)[] }) {
  const offered = actions.filter((action) => action !== false && action !== undefined);
  // Else an empty row would still take up its padding.
  if (!offered.length) return null;
  // The id of the message is the key, so two actions of one row need different messages.
  return (
    <View style={styles.row}>
      {offered.map(({ message, ...action }) => (
        <Button key={message.id} flex label={message} {...action} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', padding: metrics.space1x } });
