/*
 * Draws a card programme as a picture with up to two tabs, one for its texts and one for its
 * benefits. CardTabs passes each tab a reading, which the tab turns into props for its own scroll
 * view or list, so the picture can follow the scrolling. The benefits are filtered by
 * configuration after loading and further pages are fetched as the customer scrolls. The footer's
 * buttons depend on configuration and on the wallet.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { number } from '../../../platform/read';
import { AmenityList } from '../../common/amenities/AmenityList';
import { type CardTab, CardTabs, type Reading, useReading } from '../../common/cards/CardTabs';
import { Button } from '../../kit/Button';
import { ButtonBar } from '../../kit/ButtonBar';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { WidgetSectionDefault } from '../../kit/WidgetSection';
import { getConfigs } from '../../shell/configs';
import { exitToAssociationApply } from '../../shell/exit';
import { goTo } from '../../shell/navigation/types';
import { DealsButton, type DetailProps, FOOT, messages, titleOf, useFeatures } from './detail';
import { UserWalletButton } from './UserWalletButton';

/** A card's picture above tabs that tell about the card. The picture makes room for them when the customer reads on. */
export function TabbedDetail({ navigation, association, entityId, entityName }: DetailProps) {
  const styles = useStyles();
  const { image, description, additionalInfo, amenityCount } = association;

  // Tabs appear in the order in which they are pushed. A record with neither text nor amenities
  // leaves the array empty.
  const tabs: CardTab[] = [];
  if (description || additionalInfo)
    tabs.push({
      heading: messages.detailsHeading,
      render: (reading) => <Details association={association} reading={reading} />,
    });
  if (amenityCount)
    tabs.push({
      heading: messages.amenitiesHeading,
      render: (reading) => (
        <Features association={association} reading={reading} entityId={entityId} entityName={entityName} />
      ),
    });

  // The setting has three outcomes: 'screen' opens the app's own form, another truthy value leaves
  // through exitToAssociationApply, and a falsy one removes the button below. The whole record
  // goes along because the form reads it from its params.
  const apply = () => {
    if (getConfigs('ASSOCIATION_APPLY') === 'screen') goTo(navigation, 'associationApply', { association });
    else exitToAssociationApply(association);
  };
  // The screen itself doesn't scroll, since each tab brings its own scrolling view; FOOT tells
  // CardTabs how much room the footer takes.
  return (
    <Screen
      testID="associationDetailScreen"
      navigation={navigation}
      title={titleOf(association)}
      useScroll={false}
      contentContainerStyle={styles.screen}
      footer={
        <ButtonBar style={styles.footer}>
          <DealsButton navigation={navigation} association={association} />
          {getConfigs('ASSOCIATION_APPLY') ? <Button secondary flex label={messages.apply} onPress={apply} /> : null}
          <UserWalletButton association={association} />
        </ButtonBar>
      }
    >
      <CardTabs image={image} tabs={tabs} foot={FOOT} />
    </Screen>
  );
}

type TabProps = Pick<DetailProps, 'association'> & { reading: Reading };

function Details({ association: { description, additionalInfo }, reading }: TabProps) {
  const styles = useStyles();
  return (
    <ScrollView {...useReading(reading)} bounces={false}>
      <Text style={styles.text}>{description}</Text>
      {additionalInfo ? (
        <WidgetSectionDefault heading={messages.additionalInfoHeading}>
          <Text style={styles.text}>{additionalInfo}</Text>
        </WidgetSectionDefault>
      ) : null}
    </ScrollView>
  );
}

function Features({
  association,
  entityId,
  entityName,
  reading,
}: TabProps & Pick<DetailProps, 'entityId' | 'entityName'>) {
  // An id for which number gives undefined is passed on as null.
  const features = useFeatures(association, number(entityId) ?? null, entityName);
  const { data, fetching, error, hasMore, fetchMore, retry } = features;
  const unwanted = getConfigs('ASSOCIATION_AMENITIES_BLACKLIST') ?? [];
  // Hiding happens after loading, so shown can be shorter than data: a page of ten with three
  // unwanted keys adds seven rows.
  const shown = data.filter(({ key }) => !unwanted.includes(key));
  // A page of which every name is hidden leaves nothing to scroll. The next page is asked for here, since the customer
  // can't reach the end of an empty list.
  const isStuck = !shown.length && hasMore && !fetching && !error;
  // Fetching makes isStuck false. If the next page is hidden as well, it turns true again and the
  // effect asks once more, so pages come one at a time until a row shows, the pages end or one
  // fails. After an error only the customer's retry goes on.
  useEffect(() => {
    if (isStuck) fetchMore();
  }, [isStuck, fetchMore]);
  // While hasMore is true the list doesn't claim to be empty, because a later page may still bring
  // a row that isn't hidden.
  return (
    <AmenityList
      {...useReading(reading)}
      data={shown}
      bounces={false}
      onEndReached={fetchMore}
      onEndReachedThreshold={1}
      ListEmptyComponent={fetching || error || hasMore ? null : <NoResult message={messages.noAmenities} />}
      ListFooterComponent={
        fetching ? <Loader /> : error ? <LoadFailure message={messages.amenitiesFailed} onRetry={retry} /> : null
      }
    />
  );
}

const useStyles = themed((colors) => ({
  screen: { paddingBottom: 0 },
  text: { margin: Metrics.space2x, fontSize: textSize.text, lineHeight: 24, color: colors.textBlack },
  footer: { gap: Metrics.space1x },
}));
