/*
 * Draws the categories as heading tabs and reports a change with the category and its index; which
 * one is active is decided by the owner. Without categories the tabs are left out, but the bar
 * keeps its height of 50.
 */
import { StyleSheet, View } from 'react-native';
import type { CategoryRecord } from '../../common/categories';
import { messages } from '../../common/entities/messages';
import { HeadingTabs } from '../../kit/HeadingTabs';

type Props = {
  categories: { data: CategoryRecord[] };
  activeCategoryIndex: number;
  handleIndexChange: (category: CategoryRecord, index: number) => void;
};

/** The category as a heading; the others follow to its right. */
export const CategoryHeader = ({ categories, activeCategoryIndex, handleIndexChange }: Props) => (
  <View style={styles.bar}>
    {categories.data.length > 0 && (
      <HeadingTabs
        data={categories.data}
        labelOf={({ name }) => ({ ...messages.categoryName, values: { name } })}
        activeIndex={activeCategoryIndex}
        onChange={handleIndexChange}
      />
    )}
  </View>
);

const styles = StyleSheet.create({ bar: { height: 50 } });
