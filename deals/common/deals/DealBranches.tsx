/*
 * Lists the branches of one deal as buttons that open the branch screen. The map of ids to names
 * is turned into sorted pairs on every render, and a local flag decides whether the first few or
 * the whole list is drawn. The flag is only ever set to true, so the list doesn't fold again while
 * the component stays mounted.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { Button } from '../../kit/Button';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { WidgetProps } from '../../kit/widget';
import { goTo } from '../../shell/navigation/types';
import type { DealRecord } from './record';

const messages = messagesOf('app.components.DealDetail', { showMore: 'Show More ....' });

/**
 * Serves both as the fold limit and as the cycle of the entrance delays. `index % 3` gives 200,
 * 400 and 600, then the fourth branch starts at 200 again. The link to the rest waits until 800,
 * so it comes after the third button.
 */
const FIRST = 3;

/**
 * Sorts the pairs by name, not by id, with a plain comparison that puts capitals before small
 * letters. Equal names give 0 and keep their order.
 */
const branchesByName = (targetBranches: DealRecord['targetBranches']) =>
  Object.entries(targetBranches).sort(([, a], [, b]) => (a < b ? -1 : Number(a > b)));

/** The branches where a deal holds: the first ones, and the others when they are asked for. */
export function DealBranches({ deal, navigation }: Pick<WidgetProps, 'navigation'> & { deal: DealRecord }) {
  const styles = useStyles();
  const [isExpanded, setIsExpanded] = useState(false);
  const branches = branchesByName(deal.targetBranches);
  const { targetEntityId: entityId, targetEntityName: entityName } = deal;
  return (
    <View style={styles.list}>
      {(isExpanded ? branches : branches.slice(0, FIRST)).map(([branchId, branchName], index) => (
        <Appear key={branchId} from="below" delay={200 * ((index % FIRST) + 1)}>
          <Button
            icon="map-pin"
            label={branchName}
            onPress={() =>
              goTo(navigation, 'branchDetail', { entityId, entityName, branchId, branchName, source: 'DEAL_DETAIL' })
            }
          />
        </Appear>
      ))}
      {branches.length > FIRST && !isExpanded && (
        <Appear delay={800}>
          <Touchable onPress={() => setIsExpanded(true)} style={styles.more}>
            <FormattedMessage {...messages.showMore} style={styles.moreText} />
          </Touchable>
        </Appear>
      )}
    </View>
  );
}

const useStyles = themed((colors) => ({
  list: { gap: Metrics.space2x, paddingHorizontal: Metrics.space2x, paddingVertical: Metrics.space1x },
  more: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  moreText: { fontSize: textSize.text, fontWeight: '600', color: colors.textBlack },
}));
