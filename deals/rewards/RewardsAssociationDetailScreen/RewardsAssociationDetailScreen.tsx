/*
 * Shows one reward card with its picture, its description and its features in tabs, and a button
 * that leads to the products for it. `ProductFrame` takes the id from the route, handles loading
 * and failure, and passes the loaded card on. The tabs are built from what the card really has,
 * and each tab's content scrolls by itself while the surrounding screen stays still.
 */
import { ScrollView } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { text } from '../../../platform/read';
import { AmenityList } from '../../common/amenities/AmenityList';
import { type Amenity, amenityList } from '../../common/amenities/record';
import { type CardTab, CardTabs, type Reading, useReading } from '../../common/cards/CardTabs';
import { ProductFrame, readId } from '../../common/products/ProductFrame';
import { Button } from '../../kit/Button';
import { ButtonBar } from '../../kit/ButtonBar';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { goToInRewards as goTo, type ScreenProps } from '../../shell/navigation/types';
import { type RewardCardDetail, useRewardCard } from '../associationDetail';

const messages = messagesOf('app.screens.rewards.RewardsAssociationDetailScreen', {
  header: '{name}',
  detailsHeading: 'Details',
  amenitiesHeading: 'Features',
  rewards: 'Rewards',
  failed: 'This card could not be loaded.',
});

/** The room that the button takes from what scrolls under it. */
const FOOT = 70;

/**
 * This screen reads `cardId` and `cardName`; the other two params are accepted but have no effect
 * here.
 */
type Params = { cardId: number | string; cardName: string; source: string; initialPage: number };

/** A card that collects points: what it brings, and the way to what it buys. */
export function RewardsAssociationDetailScreen({ navigation, route }: ScreenProps<Params>) {
  // The empty object covers a route without params. Until the card is loaded, the name from the
  // route serves as the title, or a blank if there is none.
  const { cardId, cardName } = route.params ?? {};
  const id = readId(cardId);
  return (
    <ProductFrame
      testID="associationDetailScreen"
      navigation={navigation}
      title={text(cardName) ?? ' '}
      id={id}
      entry={useRewardCard(id)}
      failed={messages.failed}
    >
      {(card) => <Card card={card} navigation={navigation} />}
    </ProductFrame>
  );
}

function Card({ card, navigation }: Pick<ScreenProps, 'navigation'> & { card: RewardCardDetail }) {
  const styles = useStyles();
  const { id, name, image, description } = card;
  const amenities = amenityList(card.amenities);
  // The order of the pushes is the order of the tabs. A card with a description but no amenities
  // gets a single tab, and one with neither gets an empty list.
  const tabs: CardTab[] = [];
  if (description)
    tabs.push({
      heading: messages.detailsHeading,
      // `render` returns an element instead of calling the hooks itself, so that `useReading` runs
      // inside a component of its own.
      render: (reading) => <Details description={description} reading={reading} />,
    });
  if (amenities.length)
    tabs.push({
      heading: messages.amenitiesHeading,
      render: (reading) => <Features amenities={amenities} reading={reading} />,
    });
  // The screen's own scrolling is off because the tabs bring their scroll views. `FOOT` tells the
  // tabs about the button bar, so a change in the bar's height needs a change there.
  return (
    <Screen
      testID="associationDetailScreen"
      navigation={navigation}
      title={{ ...messages.header, values: { name } }}
      headerThreshold={0}
      useScroll={false}
      contentContainerStyle={styles.screen}
      footer={
        <ButtonBar>
          <Button
            flex
            secondary
            label={messages.rewards}
            onPress={() => goTo(navigation, 'productListing', { rai: id })}
          />
        </ButtonBar>
      }
    >
      <CardTabs image={image} tabs={tabs} foot={FOOT} />
    </Screen>
  );
}

/**
 * The props from `useReading` connect this scroll view with `CardTabs`. They are spread first, so
 * `bounces` here takes precedence over a value of the same name.
 */
const Details = ({ description, reading }: { description: string; reading: Reading }) => (
  <ScrollView {...useReading(reading)} bounces={false}>
    <Text style={useStyles().text}>{description}</Text>
  </ScrollView>
);

/**
 * The amenity list takes the same scroll props as the description and needs no scroll view around
 * it.
 */
const Features = ({ amenities, reading }: { amenities: Amenity[]; reading: Reading }) => (
  <AmenityList {...useReading(reading)} data={amenities} bounces={false} />
);

/**
 * The screen's bottom padding is set to zero, as the room for the footer is dealt with in the
 * tabs.
 */
const useStyles = themed((colors) => ({
  screen: { paddingBottom: 0, backgroundColor: colors.white },
  text: { margin: Metrics.space2x, fontSize: textSize.text, lineHeight: 24, color: colors.textBlack },
}));
