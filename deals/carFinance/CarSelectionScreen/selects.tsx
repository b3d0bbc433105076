/*
 * Draws the three rows of tiles for choosing a car and reports a tap through `onSelect`; what is
 * chosen is kept by the caller and comes back as `selectedId`. Each exported component asks the
 * catalogue for its own list and gives it to `Strip`, along with texts, a skeleton and a function
 * that draws one item. `Strip` alone decides between failure, skeleton and tiles, so the three
 * levels behave alike while loading. Models depend on a brand id and variants on a model id, so
 * these two can be mounted only after the choice above them.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { elevation } from '../../kit/elevation';
import { HorizontalScroller } from '../../kit/HorizontalScroller';
import { Image } from '../../kit/Image';
import type { LabelText } from '../../kit/Label';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { SkeletonLoader } from '../../kit/SkeletonLoader';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { WidgetSection } from '../../kit/WidgetSection';
import { useCarManufacturers, useCarModels, useCarVariants } from '../catalogue';

const messages = messagesOf('carFinance.screens.CarSelectionScreen', {
  'CarManufacturerSelect.heading': 'Select Brand',
  'CarManufacturerSelect.failed': 'The brands could not be loaded.',
  'CarModelSelect.heading': 'Select Model',
  'CarModelSelect.failed': 'The models could not be loaded.',
  'CarVariantSelect.heading': 'Select Variant',
  'CarVariantSelect.failed': 'The variants could not be loaded.',
});

/**
 * What `Strip` needs of an item: the id becomes the React key, so it must be unique within a list.
 */
type Item = { id: number; name?: string };
type StripProps<T> = {
  heading: LabelText;
  failed: LabelText;
  /**
   * `data` has to be an array even before anything has arrived, since `Strip` reads its length at
   * once.
   */
  list: { data: T[]; fetching: boolean; error: unknown; reload: () => void };
  skeleton: ReactElement;
  renderItem: (item: T) => ReactElement;
};

/** One level of the choice: its tiles side by side, in the order of the service. */
function Strip<T extends Item>({ heading, failed, list, skeleton, renderItem }: StripProps<T>) {
  // Failure shows only when there is an error, no data and no fetch running. With data at hand the
  // tiles stay, even after a failed reload, and during a fetch without data the skeleton stands in
  // even if `error` is still set. An empty list without an error leaves an empty row. Tiles come
  // in one after another: the third, at index 2, waits 150 * 2 = 300 ms.
  const { data, fetching, error, reload } = list;
  return (
    <WidgetSection heading={heading}>
      {error && !data.length && !fetching ? (
        <LoadFailure message={failed} onRetry={reload} />
      ) : (
        <HorizontalScroller>
          {fetching && !data.length
            ? skeleton
            : data.map((item, index) => (
                <Appear key={item.id} from="right" duration={500} delay={150 * index}>
                  {renderItem(item)}
                </Appear>
              ))}
        </HorizontalScroller>
      )}
    </WidgetSection>
  );
}

type SelectProps = { selectedId?: number; onSelect: (id: number) => void };

export function CarManufacturerSelect({ selectedId, onSelect }: SelectProps) {
  const styles = useStyles();
  return (
    <Strip
      heading={messages['CarManufacturerSelect.heading']}
      failed={messages['CarManufacturerSelect.failed']}
      list={useCarManufacturers()}
      skeleton={<SkeletonLoader numberOfItems={5} loaderStyle={[styles.block, styles.brandBlock]} />}
      renderItem={({ id, name, logoUrl }) => {
        // The logo's box has a border either way and `chosen` only recolours it, so its size stays
        // the same after a tap. A brand without a logo gets an empty view of the logo's size.
        const isChosen = id === selectedId;
        return (
          <Touchable aria-pressed={isChosen} onPress={() => onSelect(id)} style={styles.tile}>
            <View style={[styles.logoBox, elevation(isChosen ? 2 : 1), isChosen && styles.chosen]}>
              {logoUrl ? <Image uri={logoUrl} style={styles.logo} /> : <View style={styles.logo} />}
            </View>
            <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosenName]}>
              {name}
            </Text>
          </Touchable>
        );
      }}
    />
  );
}

export function CarModelSelect({ brandId, selectedId, onSelect }: SelectProps & { brandId: number }) {
  const styles = useStyles();
  return (
    <Strip
      heading={messages['CarModelSelect.heading']}
      failed={messages['CarModelSelect.failed']}
      list={useCarModels({ manufacturerId: brandId })}
      skeleton={<SkeletonLoader numberOfItems={5} loaderStyle={[styles.block, styles.modelBlock]} />}
      renderItem={({ id, name, imageUrl }) => {
        const isChosen = id === selectedId;
        // Models fade only after one is chosen: with no selection none is passed over, with model
        // 7 selected all but 7 are.
        const isPassedOver = selectedId !== undefined && !isChosen;
        return (
          <Touchable aria-pressed={isChosen} onPress={() => onSelect(id)} style={styles.tile}>
            <View style={[styles.modelBox, elevation(isChosen ? 2 : 1), isChosen && styles.chosen]}>
              {imageUrl ? (
                <Image uri={imageUrl} resizeMode="cover" style={[styles.model, isPassedOver && styles.faint]} />
              ) : (
                <View style={[styles.model, styles.noPicture, isPassedOver && styles.faint]}>
                  <Image title="carExteriorIcon" style={styles.logo} />
                </View>
              )}
            </View>
            <Text
              numberOfLines={1}
              style={[styles.name, isChosen && styles.chosenName, isPassedOver && styles.faintName]}
            >
              {name}
            </Text>
          </Touchable>
        );
      }}
    />
  );
}

type VariantProps = {
  modelId: number;
  selectedId?: number;
  /**
   * Hands over the price with the id, because the reducer stores both and the screen's footer
   * appears only with a price.
   */
  onSelect: (variant: { id: number; price?: number }) => void;
};

export function CarVariantSelect({ modelId, selectedId, onSelect }: VariantProps) {
  const styles = useStyles();
  return (
    <Strip
      heading={messages['CarVariantSelect.heading']}
      failed={messages['CarVariantSelect.failed']}
      list={useCarVariants({ carId: modelId })}
      skeleton={<SkeletonLoader numberOfItems={2} loaderStyle={[styles.block, styles.variantBlock]} />}
      renderItem={({ id, name, price }) => {
        const isChosen = id === selectedId;
        return (
          <Touchable
            aria-pressed={isChosen}
            onPress={() => onSelect({ id, price })}
            style={[styles.pill, isChosen && styles.chosenPill]}
          >
            <Text numberOfLines={1} style={[styles.variant, isChosen && styles.chosenVariant]}>
              {name}
            </Text>
          </Touchable>
        );
      }}
    />
  );
}

/**
 * The skeleton blocks repeat sizes of the real tiles, so a change to one needs the same in the
 * other: a model block is as wide as the picture, 120, and 180 + 22 = 202 high, the picture's 180
 * plus 22 more. The pill's radius of 22 is half its height of 44, which makes its ends round, and
 * the variant block copies both. `logo` also sizes the icon in a model tile without a picture.
 */
const useStyles = themed((colors) => ({
  tile: { alignItems: 'center', gap: Metrics.space1x, marginRight: Metrics.space2x, paddingVertical: 3 },
  logoBox: {
    padding: Metrics.space1x,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  logo: { width: 56, height: 56 },
  chosen: { borderColor: colors.accentColor },
  name: { maxWidth: 120, fontSize: textSize.body, fontWeight: '500', color: colors.textBlack },
  chosenName: { color: colors.accentColor, fontWeight: '700' },
  modelBox: {
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: Metrics.radius5x,
    backgroundColor: colors.white,
  },
  model: { width: 120, height: 180, borderRadius: 14, backgroundColor: colors.primary1Color },
  noPicture: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.grey },
  faint: { opacity: 0.2 },
  faintName: { color: colors.textGrey, opacity: 0.8 },
  pill: {
    height: 44,
    maxWidth: Metrics.screenWidth * 0.8,
    justifyContent: 'center',
    marginRight: Metrics.space2x,
    paddingHorizontal: Metrics.space4x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  chosenPill: { borderColor: colors.accentColor, backgroundColor: colors.accentColor },
  variant: { fontSize: textSize.body, fontWeight: '700', textAlign: 'center', color: colors.textGrey },
  chosenVariant: { color: colors.accentColorReverse },
  block: { marginRight: Metrics.space2x, borderRadius: Metrics.radius4x, backgroundColor: colors.primary1Color },
  brandBlock: { width: 56 + Metrics.space2x, height: 57 + Metrics.space2x + 22 },
  modelBlock: { width: 120, height: 180 + 22 },
  variantBlock: { width: 60 + Metrics.space4x, height: 44, borderRadius: 22 },
}));
