/*
 * Offers the product categories found for the user's app type in a dropdown, followed by one fixed
 * general entry, and hands the chosen id and name to the caller. It draws nothing while there is
 * no category.
 */
import type { ReactNode } from 'react';
import { messagesOf } from '../../platform/messages';
import { useProductCategories } from '../products/productCategories';
import { useUserPreferences } from '../shell/preferences';
import { Dropdown } from './Dropdown';
import { FormattedMessage } from './FormattedMessage';

const { title } = messagesOf('app.components.ProductCategoryInput', {
  title: 'Select plan',
});

type Choice = { id: string; name: string };
type Props = { label: ReactNode; selectedProductId?: string; onSelect: (choice: Choice) => void };

/** The plans of the customer's family; absent while none are known. */
export function ProductCategoryInput({ label, selectedProductId, onSelect }: Props) {
  const { data: categories = [] } = useProductCategories({ type: useUserPreferences().data?.appType });
  if (!categories.length) return null;
  // The general entry joins after the check for emptiness, so it can't show up alone. Ids become
  // strings because the selection is compared as a string: a category with id 7 matches a
  // selectedProductId of '7'.
  const options = [...categories, { id: 'general', name: 'General Information' }].map(({ id, name }) => ({
    id: String(id),
    name,
    label: name,
  }));
  return (
    <Dropdown
      label={label}
      data={options}
      title={<FormattedMessage {...title} isFragment />}
      selectionProperty="label"
      selectedValue={options.find(({ id }) => id === String(selectedProductId))?.label}
      onSelect={({ id, name }) => onSelect({ id, name })}
    />
  );
}
