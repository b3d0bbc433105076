import { type ReactNode, useEffect, useState } from 'react';
import { Animated, FlatList, ScrollView, View } from 'react-native';
import { useAnimated } from '../../../platform/animate';
import { number } from '../../../platform/read';
import { useScrollRest } from '../../../platform/scrollRest';
import { AmenityItem } from '../../common/amenities/AmenityItem';
import { Appear } from '../../kit/Appear';
import { Button } from '../../kit/Button';
import { Label } from '../../kit/Label';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Pager } from '../../kit/Pager';
import { Screen } from '../../kit/Screen';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { WidgetSectionDefault } from '../../kit/WidgetSection';
import { getConfigs } from '../../shell/configs';
import { exitToAssociationApply } from '../../shell/exit';
import { goTo } from '../../shell/navigation/types';
import { CARD_HEIGHT, CardPicture } from '../CardPicture';
import { DealsButton, type DetailProps, FOOT, messages, titleOf, useFeatures } from './detail';
import { UserWalletButton } from './UserWalletButton';

/** How far the content moves up into the picture's place. */
const CONTENT_TOP = CARD_HEIGHT + 24;
/** Content that has come to rest beyond this hides the picture. */
const THRESHOLD = 12;

type Tab = { key: string; heading: keyof typeof messages; body: ReactNode };

/** A card with what is told of it in tabs; who reads on gets the picture's place for them. */
export function TabbedDetail({ navigation, association, entityId, entityName }: DetailProps) {
  const styles = useStyles();
  const [isHidden, setIsHidden] = useState(false);
  const [index, setIndex] = useState(0);
  const top = useAnimated(isHidden ? 0 : CONTENT_TOP, 300, { useNativeDriver: false }); // the content grows with it
  const { image, description, additionalInfo, amenityCount } = association;
  const reading = { association, isHidden, onRest: (offset: number) => setIsHidden(offset > THRESHOLD) };

  const tabs: Tab[] = [];
  if (description || additionalInfo)
    tabs.push({ key: 'details', heading: 'detailsHeading', body: <Details {...reading} /> });
  if (amenityCount)
    tabs.push({
      key: 'amenities',
      heading: 'amenitiesHeading',
      body: <Features {...reading} entityId={entityId} entityName={entityName} />,
    });

  const apply = () => {
    if (getConfigs('ASSOCIATION_APPLY') === 'screen') goTo(navigation, 'associationApply', { association });
    else exitToAssociationApply(association);
  };
  return (
    <Screen
      testID="associationDetailScreen"
      navigation={navigation}
      title={titleOf(association)}
      useScroll={false}
      contentContainerStyle={styles.screen}
      footer={
        <View style={styles.footer}>
          <DealsButton navigation={navigation} association={association} />
          {getConfigs('ASSOCIATION_APPLY') ? <Button secondary flex label={messages.apply} onPress={apply} /> : null}
          <UserWalletButton association={association} />
        </View>
      }
    >
      <Animated.View
        pointerEvents="none"
        style={[styles.picture, { opacity: top.interpolate({ inputRange: [0, CONTENT_TOP], outputRange: [0, 1] }) }]}
      >
        <Appear from="below" duration={300}>
          <CardPicture image={image} />
        </Appear>
      </Animated.View>
      {tabs.length > 0 && (
        <Animated.View style={[styles.tabs, { marginTop: top }]}>
          <View accessibilityRole="tablist" style={styles.bar}>
            {tabs.map(({ key, heading }, at) => (
              <Touchable
                key={key}
                accessibilityRole="tab"
                aria-selected={at === index}
                onPress={() => setIndex(at)}
                style={[styles.tab, at === index && styles.active]}
              >
                <Label
                  text={messages[heading]}
                  numberOfLines={1}
                  style={[styles.label, at === index && styles.inFront]}
                />
              </Touchable>
            ))}
          </View>
          <Pager page={index} count={tabs.length} onPage={setIndex} renderPage={(at) => tabs[at]?.body} />
        </Animated.View>
      )}
    </Screen>
  );
}

type Reading = Pick<DetailProps, 'association'> & { isHidden: boolean; onRest: (offset: number) => void };

/** The end of the content keeps its distance when the picture goes, or it would come back at once. */
const useRoom = (isHidden: boolean) => ({
  paddingBottom: FOOT + Metrics.bottomSpacing + (isHidden ? CONTENT_TOP : 0),
});

function Details({ association: { description, additionalInfo }, isHidden, onRest }: Reading) {
  const styles = useStyles();
  return (
    <ScrollView {...useScrollRest(onRest)} bounces={false} contentContainerStyle={useRoom(isHidden)}>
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
  isHidden,
  onRest,
}: Reading & Pick<DetailProps, 'entityId' | 'entityName'>) {
  const features = useFeatures(association, number(entityId) ?? null, entityName);
  const { data, fetching, error, hasMore, fetchMore, retry } = features;
  const unwanted = getConfigs('ASSOCIATION_AMENITIES_BLACKLIST') ?? [];
  const shown = data.filter(({ key }) => !unwanted.includes(key));
  // A page of hidden names alone leaves nothing to scroll, whose end would ask for the next one.
  const isStuck = !shown.length && hasMore && !fetching && !error;
  useEffect(() => {
    if (isStuck) fetchMore();
  }, [isStuck, fetchMore]);
  return (
    <FlatList
      {...useScrollRest(onRest)}
      data={shown}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => <AmenityItem amenity={item} />}
      bounces={false}
      initialNumToRender={1}
      maxToRenderPerBatch={4}
      onEndReached={fetchMore}
      onEndReachedThreshold={1}
      contentContainerStyle={useRoom(isHidden)}
      ListEmptyComponent={fetching || error || hasMore ? null : <NoResult message={messages.noAmenities} />}
      ListFooterComponent={
        fetching ? <Loader /> : error ? <LoadFailure message={messages.amenitiesFailed} onRetry={retry} /> : null
      }
    />
  );
}

const useStyles = themed((colors) => ({
  screen: { paddingBottom: 0 },
  picture: { position: 'absolute', top: Metrics.headerHeight + 12, left: 0, right: 0 },
  tabs: { flex: 1 },
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.primary1Color },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: colors.transparent,
  },
  active: { borderBottomColor: colors.accentColor },
  label: { fontSize: 16, fontWeight: '500', color: colors.textGrey },
  inFront: { color: colors.accentColor },
  text: { margin: Metrics.space2x, fontSize: 16, lineHeight: 24, color: colors.textBlack },
  footer: {
    flexDirection: 'row',
    gap: Metrics.space1x,
    padding: Metrics.space2x,
    paddingBottom: Metrics.space2x + Metrics.bottomSpacing,
    backgroundColor: colors.white,
  },
}));
