import { messagesOf } from '../../platform/messages';
import { HeaderButton } from './HeaderButton';

const messages = messagesOf('app.components.EntityListingScreen', { search: 'Search' });

/** Leads from a header to the search. */
export const SearchButton = (props: { onPress: () => void; isRound?: boolean }) => (
  <HeaderButton {...props} icon="search" label={messages.search} />
);
