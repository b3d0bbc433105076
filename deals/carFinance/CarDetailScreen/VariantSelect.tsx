/*
 * Lets the user pick a variant of a car model from a bottom sheet. The outer component owns the
 * sheet, while the inner one loads the variants and draws the rows. A press reports the variant's
 * id and does not close the sheet, so closing it is up to the parent.
 */
import { messagesOf } from '../../../platform/messages';
import { BottomSheetModal } from '../../kit/BottomSheetModal';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { LoadingCard } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { useCarVariants } from '../catalogue';

/**
 * The number format groups the digits by locale: in English a price of 2500000 reads 'PKR
 * 2,500,000'.
 */
const messages = messagesOf('app.screens.CarDetailScreen.VariantSelect', {
  heading: 'Select Variant',
  price: 'PKR {price, number}',
  failed: 'The variants could not be loaded.',
});

type Props = { carId?: number; visible: boolean; onRequestClose: () => void; onSelect: (variantId: number) => void };

/** The variants of a model with their prices. */
export const VariantSelect = ({ visible, onRequestClose, ...props }: Props) => (
  <BottomSheetModal visible={visible} onRequestClose={onRequestClose} heading={messages.heading}>
    {visible && <Variants {...props} />}
  </BottomSheetModal>
);

/**
 * This is mounted only while the sheet is visible, so the hook that loads the variants does not
 * run for a closed sheet.
 */
function Variants({ carId, onSelect }: Pick<Props, 'carId' | 'onSelect'>) {
  const styles = useStyles();
  const { data, fetching, error, reload } = useCarVariants({ carId });
  // Both the loading card and the failure require an empty list, so variants that are already
  // there stay visible during a reload or after its failure. Fetching is tested first, which lets
  // a retry show the loading card instead of the old failure.
  if (fetching && !data.length) return <LoadingCard />;
  if (error && !data.length) return <LoadFailure message={messages.failed} onRetry={reload} />;
  // A price that is missing or 0 leaves the row with the name alone rather than showing a price of
  // zero.
  return data.map(({ id, name, price }) => (
    <Touchable key={id} onPress={() => onSelect(id)} style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      {price ? <FormattedMessage {...messages.price} values={{ price }} style={styles.price} /> : null}
    </Touchable>
  ));
}

const useStyles = themed((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space2x,
    minHeight: 56,
    paddingVertical: Metrics.space2x,
    paddingHorizontal: Metrics.space3x,
    borderBottomWidth: 1,
    borderBottomColor: colors.primaryColor,
  },
  name: { flex: 1, fontSize: textSize.text, lineHeight: 22, color: colors.textBlack },
  price: { fontSize: textSize.text, fontWeight: '600', textAlign: 'right', color: colors.textBlack },
}));
