/*
 * Builds a dark card that says how many branches are open and hands its press to the parent. It
 * doesn't check the count, so the parent has to mount it only when at least one branch is open.
 */
import { messagesOf } from '../../../platform/messages';
import type { EntityRecord } from '../../common/entities/record';
import { ActionCard } from '../../kit/ActionCard';
import { Icon } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';

/**
 * With a count of 1 the text says "1 open branch", with 4 "4 open branches".
 */
const messages = messagesOf('app.components.OpenNowPitch', {
  branches: 'Checkout {count, number} {count, plural, one {open branch} other {open branches}} of {entityName}',
  label: 'Check Now',
});

type Props = { entity: Pick<EntityRecord, 'name' | 'totalOpenBranches'>; onPress: () => void };

/** Tells how many branches of a place are open now, and leads to them. */
export function OpenNowPitch({ entity, onPress }: Props) {
  const styles = useStyles();
  // These keys must match the placeholders in the message.
  const values = { count: entity.totalOpenBranches, entityName: entity.name };
  return (
    <ActionCard
      type="dark"
      fullWidth={false}
      heading={{ ...messages.branches, values }}
      actionLabel={messages.label}
      onPress={onPress}
      backdrop={<Icon name="map-pin" size={72} style={styles.glyph} />}
    />
  );
}

const useStyles = themed((colors) => ({ glyph: { margin: Metrics.space2x, opacity: 0.2, color: colors.white } }));
