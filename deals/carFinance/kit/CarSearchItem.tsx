/*
 * Draws one car of a list as a card to press, with texts on the left and a picture on the right.
 * It keeps no state: the data comes in as props, and a press goes straight to `onPress`. Parts
 * without data are left out, so a card can be drawn from an incomplete car.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';

/**
 * Label and amount are separate messages because they are drawn as two texts in different styles.
 */
const messages = messagesOf('carFinance.components.CarSearchItem', {
  priceLabel: 'Price',
  price: 'PKR {value, number}',
  installmentLabel: 'Minimum Installment',
  installment: 'PKR {value, number}',
});

/**
 * Apart from the place and the press, everything is optional.
 */
type Props = {
  /** The place in the list. */
  index: number;
  name?: string;
  /**
   * Missing or 0, the price is left out together with its label, so no card says PKR 0. The same
   * goes for the installment.
   */
  price?: number;
  /**
   * Taken with the logo's address through the rest parameter `brand`. The line for it is drawn
   * even when there is no name, unlike the logo.
   */
  manufacturer?: string;
  manufacturerLogoUrl?: string;
  monthlyInstallment?: number;
  /**
   * Without it no room is kept for the picture, and the texts take the full width.
   */
  imageUrl?: string;
  onPress: () => void;
};

/** A new car in a list. */
export function CarSearchItem({ index, name, price, monthlyInstallment, imageUrl, onPress, ...brand }: Props) {
  const styles = useStyles();
  // The delay grows by 100 for each place and starts again after ten: places 0, 9, 10 and 23 wait
  // 0, 900, 0 and 300. Without the remainder, place 50 would wait 5000 before it appears, long
  // after someone has scrolled to it.
  return (
    <Appear from="below" duration={500} delay={(index % 10) * 100} style={styles.place}>
      <Touchable onPress={onPress} style={styles.card}>
        <View style={styles.texts}>
          <View style={styles.brand}>
            {brand.manufacturerLogoUrl ? <Image uri={brand.manufacturerLogoUrl} style={styles.logo} /> : null}
            <Text numberOfLines={1} style={styles.manufacturer}>
              {brand.manufacturer}
            </Text>
          </View>
          <Text numberOfLines={3} style={styles.name}>
            {name}
          </Text>
          <View style={styles.amounts}>
            {price ? (
              <View>
                <FormattedMessage {...messages.priceLabel} style={styles.label} />
                <FormattedMessage {...messages.price} values={{ value: price }} style={styles.amount} />
              </View>
            ) : null}
            {monthlyInstallment ? (
              <View>
                <FormattedMessage {...messages.installmentLabel} style={styles.label} />
                <FormattedMessage
                  {...messages.installment}
                  values={{ value: monthlyInstallment }}
                  style={styles.amount}
                />
              </View>
            ) : null}
          </View>
        </View>
        {imageUrl ? <Image uri={imageUrl} style={styles.picture} /> : null}
      </Touchable>
    </Appear>
  );
}

/**
 * The picture has a fixed width of 128 and `texts` takes what is left, so long names wrap or are
 * cut instead of pushing the picture out. The two amounts stand side by side while they fit, and
 * otherwise one below the other. The space between cards is a margin of the outer `place`, so it
 * moves with the card as it appears.
 */
const useStyles = themed((colors) => ({
  place: { marginHorizontal: Metrics.space2x, marginBottom: Metrics.space2x },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    minHeight: 124,
    padding: Metrics.space2x,
    borderRadius: Metrics.radius5x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  texts: { flex: 1, gap: Metrics.space1x },
  brand: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space1x },
  logo: { width: 16, height: 16 },
  manufacturer: { flexShrink: 1, fontSize: textSize.caption, color: colors.textGrey },
  name: { fontSize: textSize.text, lineHeight: 21, fontWeight: '600', color: colors.textBlack },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Metrics.space3x, rowGap: Metrics.space1x },
  label: { fontSize: textSize.caption, color: colors.textGrey },
  amount: { fontSize: textSize.body, lineHeight: 19, fontWeight: '600', color: colors.accentColor },
  picture: { width: 128, height: 100 },
}));
