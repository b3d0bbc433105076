import { messagesOf } from '../../platform/messages';
import { useFormattedMessage } from './FormattedMessage';
import { Icon } from './Icon';
import { Touchable } from './Touchable';
import { themed } from './theme';

const messages = messagesOf('app.components.EntityListingScreen', { search: 'Search' });

type Props = {
  onPress: () => void;
  /** On a ground of its own, for a header without colours. */
  isRound?: boolean;
};

/** Leads from a header to the search. */
export function SearchButton({ onPress, isRound = false }: Props) {
  const styles = useStyles();
  return (
    <Touchable
      ripple
      onPress={onPress}
      accessibilityLabel={useFormattedMessage(messages.search)}
      hitSlop={isRound ? 4 : 0}
      style={isRound ? styles.round : styles.search}
    >
      <Icon name="search" style={isRound ? styles.darkGlyph : styles.glyph} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  search: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  round: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.primary2Color,
  },
  darkGlyph: { fontSize: 18, color: colors.textBlack },
  glyph: { fontSize: 20, color: colors.headerForeground },
}));
