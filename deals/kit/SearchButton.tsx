import { messagesOf } from '../../platform/messages';
import { HeaderButton } from './HeaderButton';
import { useTemplate } from './templateLoader';

const messages = messagesOf('app.components.EntityListingScreen', { search: 'Search' });

type Props = {
  onPress: () => void;
  /** Draws a disc behind the glyph; by default where the screens' headers have no colours. */
  isRound?: boolean;
};

/** Leads from a header to the search. */
export function SearchButton({ onPress, isRound }: Props) {
  const isPlain = useTemplate('screen') === 'dovrin';
  return <HeaderButton icon="search" label={messages.search} onPress={onPress} isRound={isRound ?? isPlain} />;
}
