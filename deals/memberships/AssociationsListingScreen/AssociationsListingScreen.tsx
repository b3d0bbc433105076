/*
 * Lists the card programmes as overlapping-looking cards, each cut off below its upper part, with
 * the name beneath. The list comes from useAssociations and is drawn by PagedList; a press opens
 * the detail screen, which looks the programme up again by its type. Each card finds out for
 * itself whether it is in the customer's wallet and then wears a badge.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { type AssociationRecord, associationKey, useAssociations } from '../../common/cards/associations';
import { CARD_HEIGHT, CardPicture } from '../../common/cards/CardPicture';
import { useUserWallet } from '../../common/cards/userWallet';
import { Icon } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { PagedList } from '../../kit/PagedList';
import { Screen } from '../../kit/Screen';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useIsAuthenticated } from '../../shell/notificationAuth';

const messages = messagesOf('app.containers.AssociationsListingScreen', {
  header: 'Our Memberships',
  noAssociations: 'No active associations at this point of time.',
  failed: 'The memberships could not be loaded.',
});

/** The card programmes of the city, stacked as in a wallet. */
export function AssociationsListingScreen({ navigation }: ScreenProps) {
  // PagedList takes its way to try again under the name retry, so reload is taken out and handed
  // over renamed.
  const { reload, ...list } = useAssociations();
  // Kept stable between renders, so that the list isn't given a new renderItem each time.
  const renderItem = useCallback(
    (association: AssociationRecord) => {
      // The names change here: the detail screen's associationId is the record's typeId, not the
      // record's own associationId. Passing the latter would make the lookup there, which compares
      // typeId, miss or find another card.
      const { typeId: associationId, associationTypeName: associationName, entityId, entityName } = association;
      const params = { associationId, associationName, entityId, entityName };
      return (
        <AssociationCard association={association} onPress={() => goTo(navigation, 'associationDetail', params)} />
      );
    },
    [navigation],
  );
  return (
    <Screen testID="associationListingScreen" navigation={navigation} title={messages.header}>
      {(body) => (
        <PagedList
          {...body}
          list={{ ...list, retry: reload }}
          keyExtractor={associationKey}
          renderItem={renderItem}
          empty={messages.noAssociations}
          failed={messages.failed}
        />
      )}
    </Screen>
  );
}

function AssociationCard({ association, onPress }: { association: AssociationRecord; onPress: () => void }) {
  const styles = useStyles();
  // The hook's result is spread so that isAuthenticated reaches the wallet together with the card.
  const { isSelected } = useUserWallet({ ...useIsAuthenticated(), association });
  // The badge comes last and is positioned absolutely within the row, so it lies over the picture
  // without moving the name.
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.frame}>
        <CardPicture image={association.image} style={styles.card} />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {association.typeName ?? association.name}
      </Text>
      {isSelected && (
        <View style={styles.badge}>
          <Icon font="simpleLine" name="wallet" size={16} style={styles.glyph} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * Serves both as the gap above the picture and as part of the frame's height. With a CARD_HEIGHT
 * of 210, say, the frame is 20 + 70 = 90 high, and the picture, starting at 20, shows its upper
 * 70. Changing the gap therefore leaves the visible third as it is.
 */
const CARD_TOP = 20;

const useStyles = themed((colors) => ({
  row: { marginHorizontal: 12, marginBottom: Metrics.space1x },
  frame: { height: CARD_TOP + CARD_HEIGHT / 3, overflow: 'hidden' }, // ends above the card's chip
  card: { marginTop: CARD_TOP },
  name: {
    padding: Metrics.space2x,
    borderTopWidth: 1,
    borderTopColor: colors.primary1Color,
    fontSize: textSize.text,
    fontWeight: '600',
    color: colors.textBlack,
    borderBottomLeftRadius: Metrics.radius4x,
    borderBottomRightRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  badge: {
    position: 'absolute',
    top: 12,
    right: 10,
    padding: Metrics.space1x,
    borderRadius: Metrics.radius3x,
    backgroundColor: colors.accentColorDark,
  },
  glyph: { color: colors.accentColorReverse },
}));
