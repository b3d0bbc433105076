/*
 * Shows card programmes as a strip of buttons, each of which opens the detail screen of its
 * programme. The outer widget decides whether there is anything to show and where the programmes
 * come from: the `data` handed in, or the city's record by way of `StripOfCity`. Both ways end in
 * `Strip`, and each button asks the wallet for itself whether its programme is saved.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { elevation } from '../../kit/elevation';
import { Icon } from '../../kit/Icon';
import { Image } from '../../kit/Image';
import type { LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { StripSection, stripFailure } from '../../kit/StripSection';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { WidgetProps } from '../../kit/widget';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { enableRedemption } from '../../shell/initialProps';
import { goTo } from '../../shell/navigation/types';
import { useIsAuthenticated } from '../../shell/notificationAuth';
import { type AssociationRecord, useAssociations } from './associations';
import { useUserWallet } from './userWallet';

const messages = messagesOf('app.components.AssociationsWidget', stripFailure);

const WIDTH = 100;
const HEIGHT = 67;

type Shared = Pick<WidgetProps, 'navigation'> & { heading: LabelText };
/**
 * `object` stands for the case without `data`, in which the city's programmes are shown.
 */
type Props = Shared & (object | { data: AssociationRecord[] });

/** The card programmes of the city, or those of a deal. Customers who can redeem deals don't see them. */
export function AssociationsWidget({ heading, navigation, ...source }: Props) {
  // Returning before a strip is mounted also keeps the hook for the city's programmes from
  // running.
  if (isDisabledFeature(WidgetIds.ASSOCIATIONS) || enableRedemption()) return null;
  const shared = { heading, navigation };
  // The presence of the property decides, not its content: a deal with `data: []` gets an empty
  // strip, not the programmes of the city.
  return 'data' in source ? <Strip {...shared} {...source} /> : <StripOfCity {...shared} {...source} />;
}

/**
 * A component of its own because a hook can't be called conditionally. Given `data`, the widget
 * doesn't mount it and the city's list isn't used.
 */
const StripOfCity = (props: Shared) => <Strip {...props} {...useAssociations()} />;

/**
 * Only the city's list brings `fetching`, `error` and `reload`; programmes handed in are there
 * already.
 */
type StripProps = Shared & { data: AssociationRecord[]; fetching?: boolean; error?: unknown; reload?: () => void };

const Strip = ({ heading, navigation, ...list }: StripProps) => (
  <StripSection
    heading={heading}
    texts={messages}
    list={list}
    width={WIDTH}
    height={HEIGHT}
    keyOf={({ typeId, associationId }) => typeId ?? associationId}
    renderItem={(association) => <AssociationButton association={association} navigation={navigation} />}
  />
);

type ButtonProps = Pick<WidgetProps, 'navigation'> & { association: AssociationRecord };

/** A programme, marked when the customer has saved it. */
function AssociationButton({ association, navigation }: ButtonProps) {
  const styles = useStyles();
  // All buttons read the same wallet, and its pause joins their requests for it into one.
  const { isSelected } = useUserWallet({ ...useIsAuthenticated(), association });
  // A programme may come without its issuer. The detail screen then gets 'me' and 'Source' in its
  // place.
  const { typeId, typeName, name, image, entityId = 'me', entityName = 'Source' } = association;
  // The screen's `associationId` is filled with the card type, not with the id by which the wallet
  // keeps the programme. The two ids aren't interchangeable.
  const open = () =>
    goTo(navigation, 'associationDetail', { associationId: typeId, associationName: name, entityId, entityName });
  return (
    <Touchable onPress={open} style={styles.button}>
      <Image uri={image} title="logoThumb" style={styles.card} />
      <Text numberOfLines={2} style={styles.name}>
        {typeName}
      </Text>
      {isSelected && (
        <View style={styles.badge}>
          <Icon font="simpleLine" name="wallet" style={styles.glyph} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * The button's width includes its padding on both sides, so the picture keeps its full 100. The
 * badge lies over the corner without moving the text, and its radius of 13, half of 26, makes it
 * round.
 */
const useStyles = themed((colors) => ({
  button: { width: WIDTH + 2 * Metrics.space1x, padding: Metrics.space1x },
  card: { width: WIDTH, height: HEIGHT, borderRadius: Metrics.radius3x, backgroundColor: colors.primary2Color },
  name: {
    marginTop: Metrics.space1x,
    fontSize: textSize.caption,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.textBlack,
  },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: colors.accentColor,
    ...elevation(),
  },
  glyph: { fontSize: 12, color: colors.accentColorReverse },
}));
