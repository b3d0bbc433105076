import { messagesOf } from '../../../platform/messages';
import { branchStatus, type StatusOf } from './branchStatus';
import { Tag } from './Tag';

const messages = messagesOf('app.components.BranchStatusTag', { open: 'Open Now', closed: 'Closed' });

export function BranchStatusTag(props: StatusOf) {
  const status = branchStatus(props);
  return status ? <Tag type={status === 'open' ? 'open' : 'normal'} label={messages[status]} /> : null;
}
