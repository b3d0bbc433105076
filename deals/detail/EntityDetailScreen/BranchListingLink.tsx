import { messagesOf } from '../../../platform/messages';
import { type EntityRecord, firstBranchOf } from '../../common/entities/record';
import { ActionCard } from '../../kit/ActionCard';
import { Appear } from '../../kit/Appear';
import { Icon } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';
import type { WidgetProps } from '../../kit/widget';
import { openBrowser } from '../../shell/communications';
import { useCurrentLocation } from '../../shell/location';
import { goTo } from '../../shell/navigation/types';
import { isEntityOnline } from '../../shell/utils';

const messages = messagesOf('app.components.BranchListingLink', {
  webDescription: 'Visit Online',
  countDescription: '{count, number} {count, plural, one {Branch} other {Branches}} in {city}',
  label: 'Check Now',
});

/** Leads to the branches of a place, or to the site of one that has none. */
export function BranchListingLink({ entity, navigation }: WidgetProps & { entity: EntityRecord }) {
  const currentLocation = useCurrentLocation();
  const styles = useStyles();
  const { entityId, name: entityName, totalBranches: count = 0, website, nearestBranchName } = entity;
  const isOnline = isEntityOnline(entity);
  const open = () => {
    if (isOnline) return void openBrowser(website, { value: 'website', entityName, entityId });
    const branchId = count === 1 ? firstBranchOf(entity) : undefined;
    if (!branchId) return goTo(navigation, 'branchListing', { entityId, entityName });
    goTo(navigation, 'branchDetail', { entityId, entityName, branchId, branchName: nearestBranchName });
  };
  return (
    <Appear from="below">
      <ActionCard
        fullWidth={false}
        heading={
          isOnline
            ? messages.webDescription
            : { ...messages.countDescription, values: { count, city: currentLocation.city, name: entityName } }
        }
        actionLabel={messages.label}
        onPress={open}
        backdrop={<Icon name={isOnline ? 'globe' : 'map-pin'} size={72} style={styles.glyph} />}
      />
    </Appear>
  );
}

const useStyles = themed((colors) => ({ glyph: { margin: Metrics.space2x, opacity: 0.1, color: colors.textBlack } }));
