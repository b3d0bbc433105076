import { messagesOf } from '../../../platform/messages';
import { Touchable } from '../../kit/Touchable';
import { openBrowser } from '../../shell/communications';
import type { EntityRecord } from '../entities/record';
import { Tag } from './Tag';

const messages = messagesOf('app.components.OnlineTag', { label: 'Online' });

/** Opens the website of a place that also sells there. */
export function OnlineTag({ entity }: { entity: EntityRecord }) {
  const { website, onlineServiceAvailable, name, entityId } = entity;
  if (!website || !onlineServiceAvailable) return null;
  return (
    <Touchable
      accessibilityRole="link"
      hitSlop={12}
      onPress={() => void openBrowser(website, { value: 'website', entityName: name, entityId })}
    >
      <Tag type="active" icon="globe" label={messages.label} />
    </Touchable>
  );
}
