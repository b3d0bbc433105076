/*
 * Draws the policies as rows with square check boxes and reports each press through a callback. It
 * holds no selection itself: the caller passes the chosen numbers and decides what a press
 * changes, so the same list serves a choice of one and a choice of several. During a fetch a
 * loader stands above whatever rows are already there. A fetch that ends with no rows gives way to
 * a notice whose press loads again.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import type { DomainEntry } from '../../platform/store';
import { CheckBox } from '../kit/CheckBox';
import { colors } from '../kit/colors';
import { FormattedMessage } from '../kit/FormattedMessage';
import { Loader } from '../kit/Loader';
import { metrics } from '../kit/metrics';
import { Notice } from '../kit/Notice';
import { Text } from '../kit/Text';
import type { UserPolicy } from '../policies/userPolicies';

const messages = messagesOf('app.screens.PolicySelection', {
  selectPolicyTitle: 'Select Policy(s)',
  noData: 'Something went wrong! No Policy(s) found',
});

type Props = {
  /**
   * Without `reload` the notice for an empty list has no press handler.
   */
  policies: DomainEntry<UserPolicy[]> & { reload?: () => void };
  /**
   * Policy numbers as strings. The rows convert theirs with `String` before they compare or
   * report, so 123 in the data matches '123' here; a number in this list would match nothing.
   */
  selected: string[];
  onSelect: (policyNumber: string) => void;
};

/** The customer's policies, to choose from for a request. */
export function PolicyChoice({ policies: { fetching, data, reload }, selected, onSelect }: Props) {
  return (
    <View style={styles.list}>
      <FormattedMessage {...messages.selectPolicyTitle} accessibilityRole="header" style={styles.title} />
      {fetching ? (
        <View style={styles.loader}>
          <Loader />
        </View>
      ) : (
        data.length === 0 && <Notice message={messages.noData} onPress={reload} />
      )}
      {data.map((policy) => (
        <PolicySelectItem
          key={policy.policyNumber}
          data={policy}
          active={selected.includes(String(policy.policyNumber))}
          onSelectPolicy={() => onSelect(String(policy.policyNumber))}
        />
      ))}
    </View>
  );
}

type ItemProps = { data: UserPolicy; active?: boolean; onSelectPolicy: () => void };

/**
 * A press only calls `onSelectPolicy`; the tick and the border follow once the caller's `selected`
 * contains the number.
 */
const PolicySelectItem = ({ data, active = false, onSelectPolicy }: ItemProps) => (
  <View style={[styles.item, active && styles.active]}>
    <CheckBox
      shape="square"
      active={active}
      onPress={onSelectPolicy}
      label={() => (
        <>
          <Text style={styles.number}>{data.policyNumber}</Text>
          {data.productName ? <Text style={styles.product}>{data.productName}</Text> : null}
        </>
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  list: { gap: metrics.space1x, margin: metrics.space2x },
  title: { marginBottom: metrics.space1x, fontSize: metrics.fontHeading, fontWeight: '500', color: colors.textBlack },
  loader: { height: 200, justifyContent: 'center' },
  item: {
    paddingVertical: metrics.space1x,
    paddingHorizontal: metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: metrics.radius3x,
  },
  active: { borderColor: colors.accentColor, backgroundColor: colors.inputBackground },
  number: { fontSize: 20, color: colors.textBlack },
  product: { fontSize: metrics.fontDescription, color: colors.textGrey },
});
