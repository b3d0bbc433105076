import type { ReactNode } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useAssociatedDeals } from '../../common/deals/associatedDeals';
import type { DealRecord } from '../../common/deals/record';
import { BottomSheetModal } from '../../kit/BottomSheetModal';
import { FormattedMessage, type Message } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { Image } from '../../kit/Image';
import { Loader } from '../../kit/Loader';
import { failures, LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';

type Choice = { visible: boolean; onRequestClose: () => void; onSkip?: () => void };

type Props<T> = Choice & {
  heading: Message;
  skip: Message;
  rows: { key: string; label: string; value: T }[];
  mark: (value: T) => ReactNode;
  onSelect: (value: T) => void;
  /** Stands in the place of the rows. */
  children?: ReactNode;
};

function ChoiceModal<T>({ heading, skip, rows, mark, onSelect, onSkip, children, ...sheet }: Props<T>) {
  const styles = useStyles();
  return (
    <BottomSheetModal
      {...sheet}
      heading={heading}
      headerRight={
        onSkip && (
          <Touchable onPress={onSkip} style={styles.skip}>
            <FormattedMessage {...skip} style={styles.skipText} />
          </Touchable>
        )
      }
    >
      {children}
      {rows.map(({ key, label, value }, index) => (
        <Touchable
          key={key}
          onPress={() => sheet.visible && onSelect(value)}
          style={[styles.row, index > 0 && styles.ruled]}
        >
          {mark(value)}
          <Text style={styles.label}>{label}</Text>
        </Touchable>
      ))}
    </BottomSheetModal>
  );
}

const dealMessages = messagesOf('components.DealSelectionModal', {
  header: 'Select Deal',
  skip: 'Cancel',
  none: 'There is no offer to redeem here.',
});

type DealSelectionProps = Choice & {
  /** Which deals there are: the same as the screen asks for, so that nothing is loaded twice. */
  query: Omit<Parameters<typeof useAssociatedDeals>[0], 'detailId'>;
  onSelect: (deal: DealRecord) => void;
};

export function DealSelectionModal({ query, ...choice }: DealSelectionProps) {
  const styles = useStyles();
  const { data, fetching, error, reload } = useAssociatedDeals(query);
  return (
    <ChoiceModal
      {...choice}
      heading={dealMessages.header}
      skip={dealMessages.skip}
      rows={data.map((deal) => ({ key: String(deal.dealId), label: deal.title, value: deal }))}
      mark={({ image, sourceEntityLogo }) => <Image uri={image || sourceEntityLogo} style={styles.picture} />}
    >
      {fetching ? (
        <View style={styles.loader}>
          <Loader />
        </View>
      ) : error ? (
        <LoadFailure message={failures.deals} onRetry={reload} />
      ) : (
        !data.length && <NoResult message={dealMessages.none} />
      )}
    </ChoiceModal>
  );
}

const branchMessages = messagesOf('components.BranchSelectionModal', { header: 'Select Branch', skip: 'Cancel' });

type BranchChoice = { branchId: string; branchName: string };
type BranchSelectionProps = Choice & { data: BranchChoice[]; onSelect: (branch: BranchChoice) => void };

export function BranchSelectionModal({ data, ...choice }: BranchSelectionProps) {
  const styles = useStyles();
  return (
    <ChoiceModal
      {...choice}
      heading={branchMessages.header}
      skip={branchMessages.skip}
      rows={data.map((branch) => ({ key: branch.branchId, label: branch.branchName, value: branch }))}
      mark={() => <Icon name="map-pin" style={styles.pin} />}
    />
  );
}

const useStyles = themed((colors) => ({
  skip: { justifyContent: 'center', minHeight: 44 },
  skipText: { fontSize: textSize.body, fontWeight: '600', color: colors.accentColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space2x,
    minHeight: 56,
    marginHorizontal: Metrics.space2x,
    paddingVertical: Metrics.space1x,
  },
  ruled: { borderTopWidth: 1, borderTopColor: colors.primary2Color },
  label: { flex: 1, fontSize: textSize.text, lineHeight: 22, color: colors.textBlack },
  picture: { width: 40, height: 40, borderRadius: Metrics.radius2x },
  pin: { fontSize: textSize.heading, color: colors.accentColor },
  loader: { padding: Metrics.space4x },
}));
