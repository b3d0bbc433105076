import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Touchable } from '../../kit/Touchable';
import { useDealsLauncher } from '../dealsLauncher';

const messages = messagesOf('app.screens.HomeScreen', { promoBanner: 'Discounts and deals' });

/** The server's banner, which leads to the deals area. */
export function PromoBanner({ image }: { image?: string }) {
  const { startDeals } = useDealsLauncher();
  const label = useFormattedMessage(messages.promoBanner);
  if (!image) return null;
  return (
    <Touchable accessibilityLabel={label} onPress={startDeals} testID="promoBanner">
      <Image uri={image} resizeMode="cover" style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1 / 0.12361 },
});
