/*
 * Covers the screen with one category's products as rows of icon and name. The caller controls it
 * entirely: passing a category opens it, and a press on a row or on the close button only reports
 * back, so the caller has to clear the category to close it. While it is open, a small helper
 * component recolours the status bar after a short delay. The close button floats above the
 * scrolling list.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { Overlay } from '../../../platform/dialog/Overlay';
import { CloseButton } from '../../kit/CloseButton';
import { colors } from '../../kit/colors';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import type { ProductCategoryRecord } from '../productCategories';

type Props = { category?: ProductCategoryRecord; onSelect: (productId: string) => void; onClose: () => void };

/** The products of a category over the whole screen; without a category it is closed. */
export function ProductListModal({ category, onSelect, onClose }: Props) {
  // The overlay gets its children even when there is no category, hence the optional chaining on
  // the title and the rows. The button's container is `box-none`, so touches beside the button
  // still reach the list under it.
  return (
    <Overlay visible={Boolean(category)} onRequestClose={onClose} style={styles.page} backdropStyle={styles.backdrop}>
      {category && <CoveredStatusBar />}
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {category?.name}
        </Text>
        {category?.products.map(({ id, name, icon }) => (
          <Touchable key={id} onPress={() => onSelect(id)} style={styles.row}>
            <Image uri={icon} style={styles.icon} />
            <Text style={styles.name}>{name}</Text>
          </Touchable>
        ))}
      </ScrollView>
      <View pointerEvents="box-none" style={styles.close}>
        <CloseButton onPress={onClose} isDark />
      </View>
    </Overlay>
  );
}

/** Gives the status bar the page's colour once the page has come in. */
function CoveredStatusBar() {
  // Starts as false at each opening, because the component is mounted only while there is a
  // category.
  const [isCovered, setIsCovered] = useState(false);
  useEffect(() => {
    // `setTimeout` passes its third argument on, so after 150 ms this calls `setIsCovered(true)`.
    const timer = setTimeout(setIsCovered, 150, true);
    // If the list is closed within the 150 ms, the timer goes with it and the colour is never
    // applied.
    return () => clearTimeout(timer);
  }, []);
  // The colour lasts as long as this element is mounted. React Native merges the mounted StatusBar
  // elements, so on closing the others' settings apply again.
  return isCovered && <StatusBar backgroundColor={colors.modalBackground} />;
}

/**
 * The close button lies over the list and takes no room in it. The content's extra bottom padding
 * lets the last row be scrolled clear of the button, and the top padding keeps the title below the
 * status bar.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.modalBackground },
  page: { flex: 1, alignSelf: 'stretch' },
  content: {
    paddingTop: metrics.statusBarHeight + metrics.space5x,
    paddingHorizontal: metrics.space3x,
    paddingBottom: metrics.bottomSpacing + 120, // the close button's
  },
  title: { marginBottom: metrics.space4x, fontSize: 26, fontWeight: '500', textAlign: 'center', color: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: metrics.space3x, paddingVertical: metrics.space2x },
  icon: { width: 56, height: 56, borderRadius: metrics.radius4x, backgroundColor: colors.translucentWhite },
  name: { flex: 1, fontSize: 18, color: colors.white },
  close: { position: 'absolute', left: 0, right: 0, bottom: metrics.bottomSpacing + metrics.space4x },
});
