import { messagesOf } from '../../../platform/messages';
import { Dropdown } from '../../kit/Dropdown';
import type { Words } from '../../kit/Text';
import { useProductCategories } from '../../products/productCategories';
import { useUserPreferences } from '../preferences';

const { title } = messagesOf('app.components.ProductCategoryInput', {
  title: 'Select plan',
});

type Choice = { id: string; name: string };
/** `selectedName` stands for a choice that isn't among the plans, such as a single product, whose id may be a plan's too. */
type Props = {
  label: Words;
  selectedProductId?: string;
  selectedName?: string;
  onSelect: (choice: Choice) => void;
};

/** The plans of the customer's family; absent while none are known. */
export function ProductCategoryInput({ label, selectedProductId, selectedName, onSelect }: Props) {
  const { data: categories = [] } = useProductCategories({ type: useUserPreferences().data?.appType });
  if (!categories.length) return null;
  const options = [...categories, { id: 'general', name: 'General Information' }].map(({ id, name }) => ({
    id: String(id),
    name,
    label: name,
  }));
  const selected = options.find(
    ({ id, name }) => id === String(selectedProductId) && (!selectedName || name === selectedName),
  );
  return (
    <Dropdown
      label={label}
      data={options}
      title={title}
      selectionProperty="label"
      selectedValue={selected?.label ?? selectedName}
      onSelect={({ id, name }) => onSelect({ id, name })}
    />
  );
}
