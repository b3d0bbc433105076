import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { ALL_CATEGORIES, type CategoryRecord } from '../../common/categories';
import { Appear } from '../../kit/Appear';
import { GradientFooter } from '../../kit/GradientFooter';
import { HeaderTail } from '../../kit/HeaderTail';
import { Image } from '../../kit/Image';
import { LoadingCard } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { SearchButton } from '../../kit/SearchButton';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { goToInInstalments as goTo, type ScreenProps } from '../../shell/navigation/types';
import { useInstalmentCategories } from '../productCategories';

const messages = messagesOf('app.screens.InstalmentHomeScreenScreen', {
  header: 'Dovrin Installments',
  allLabel: 'See All Products',
});

/** What the bank sells in instalments, by category. */
export function InstalmentHomeScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  const { data, fetching, error, reload } = useInstalmentCategories();
  const shown = data.filter(({ id }) => id !== ALL_CATEGORIES);
  return (
    <Screen
      testID="installmentHomeScreen"
      navigation={navigation}
      // The header, which holds the search, shows from the start: a page too short to scroll would never bring it in.
      headerThreshold={0}
      title={messages.header}
      headerRight={<SearchButton onPress={() => goTo(navigation, 'productSearch')} />}
      contentContainerStyle={styles.content}
      footer={
        <GradientFooter
          label={messages.allLabel}
          icon="arrow-right"
          onPress={() => goTo(navigation, 'productListing')}
        />
      }
    >
      {error && !data.length ? <LoadFailure onRetry={reload} /> : <HeaderTail height={96} />}
      {fetching && !data.length && <LoadingCard />}
      <View style={styles.grid}>
        {shown.map((category, index) => (
          <CategoryTile
            key={category.id}
            category={category}
            onPress={() =>
              goTo(navigation, 'productListing', {
                categoryId: category.id,
                categoryName: category.name,
                initialPage: index + 1, // "All" comes first in the listing
              })
            }
          />
        ))}
      </View>
    </Screen>
  );
}

function CategoryTile({ category: { name, image }, onPress }: { category: CategoryRecord; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Appear duration={300} style={styles.cell}>
      <Touchable onPress={onPress} style={styles.tile}>
        <Image uri={image} title="logoThumb" resizeMode="cover" style={styles.picture} />
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </Touchable>
    </Appear>
  );
}

const useStyles = themed((colors) => ({
  content: { flexGrow: 1, paddingTop: Metrics.headerHeight + Metrics.space2x, backgroundColor: colors.white },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: Metrics.space1x, paddingBottom: 90 },
  cell: { width: '33.33%', padding: Metrics.space1x },
  tile: { borderRadius: Metrics.radius4x },
  picture: {
    height: 150,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary1Color,
  },
  name: {
    marginTop: Metrics.space1x,
    fontSize: textSize.body,
    lineHeight: 18,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.textBlack,
  },
}));
