/*
 * Turns the tiles that getShortcuts returns into buttons in one row, where a press hands the
 * tile's route to goTo. The list is read again on each render and nothing is kept here. A tile
 * whose route is null or missing gets no press handler.
 */
import { View } from 'react-native';
import { Metrics } from '../../kit/metrics';
import { ShortcutButton } from '../../kit/ShortcutButton';
import { themed } from '../../kit/theme';
import type { WidgetProps } from '../../kit/widget';
import type { DealsRouteName as RouteName } from '../../shell/navigation/types';
import { goTo } from '../../shell/navigation/types';
import { getShortcuts, shortcutMessages } from './shortcuts';

/** A row of tiles for the searches that are often wanted. */
export function ExploreShortcuts({ navigation }: Pick<WidgetProps, 'navigation'>) {
  const styles = useStyles();
  const shown = getShortcuts();
  // An empty row would still take up its bottom padding. With four tiles, flex comes to 1 / 4 -
  // 0.02 = 0.23 for each, 0.92 together.
  if (!shown.length) return null;
  return (
    <View style={styles.row}>
      {shown.map(({ id, icon, iconFont, image, route }, index) => (
        <ShortcutButton
          key={id}
          icon={icon}
          iconFont={iconFont}
          image={image}
          index={index}
          flex={1 / shown.length - 0.02}
          label={shortcutMessages[id as keyof typeof shortcutMessages]}
          onPress={route ? () => goTo(navigation, route.routeName as RouteName, route.params) : undefined}
        />
      ))}
    </View>
  );
}

const useStyles = themed(() => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Metrics.space2x,
    paddingBottom: Metrics.space2x,
  },
}));
