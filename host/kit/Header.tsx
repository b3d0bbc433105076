import { StyleSheet, View } from 'react-native';
import { useBackKey } from '../../platform/history/useBackKey';
import { messagesOf } from '../../platform/messages';
import { useCurrentUser } from '../account/authentication';
import { config } from '../shell/config';
import { type Navigation, openOver } from '../shell/navigation/types';
import { canChooseFamily } from '../shell/preferences';
import { colors } from './colors';
import { elevation } from './elevation';
import { FittedText } from './FittedText';
import { useFormattedMessage } from './FormattedMessage';
import { type HeaderIconType, HeaderLeftIcon } from './HeaderLeftIcon';
import { Icon, type IconName } from './Icon';
import { metrics } from './metrics';
import { NotificationBell } from './NotificationBell';
import type { Words } from './Text';
import { Touchable } from './Touchable';
import { useAccentBackgroundColor, useAccentForegroundColor } from './theme';
import { useBackStep, useRouteName } from './useBackStep';
import { tutorialNames, WithTutorial } from './WithTutorial';

const messages = messagesOf('app.components.Screen.Header', {
  preferenceTutorial: 'Tap to select Insurance type',
  menuTutorial: 'Tap to view Menu ',
  preference: 'Insurance type',
  back: 'Back',
  menu: 'Menu',
  home: 'Home',
});

export type HeaderProps = {
  navigation?: Navigation;
  title?: Words;
  showActions?: boolean;
  onMenuIconPress?: () => void;
  onBackPress?: () => void;
  backIcon?: IconName;
  iconType?: HeaderIconType;
  showBackground?: boolean;
  /** Answers the hardware back key. */
  isActive?: boolean;
  showDrawer?: boolean;
};

export function Header({
  navigation,
  title,
  showActions = true,
  onMenuIconPress,
  onBackPress,
  backIcon,
  iconType = 'back',
  showBackground = true,
  isActive = true,
  showDrawer = false,
}: HeaderProps) {
  const isHome = useRouteName() === config.initialRouteName;
  const { status } = useCurrentUser();

  const leadsSomewhere = Boolean(navigation || onBackPress || onMenuIconPress);
  const goBack = useBackStep(navigation, onBackPress);
  useBackKey(
    () => {
      // A screen beneath the shown one may have registered later.
      if (navigation?.isFocused?.() === false) return false;
      goBack();
      return true; // always, or the app would close
    },
    { isOn: isActive, turn: showDrawer }, // an opened drawer's own listener must come after this one
  );

  const bar = useAccentBackgroundColor([styles.bar, elevation(2), styles.unclipped]);
  const titleStyle = useAccentForegroundColor(styles.title);
  const leftLabel = useFormattedMessage(messages[iconType]);
  const preferenceLabel = useFormattedMessage(messages.preference);
  return (
    <View style={showBackground ? bar : styles.bar}>
      <WithTutorial
        tutorialName={tutorialNames.MENU}
        dependency={tutorialNames.PREFERENCE}
        showTutorial={isHome && Boolean(onMenuIconPress)}
        heading={messages.menuTutorial}
        styles={{ tutorialContainer: styles.menuCallout, arrow: styles.menuArrow }}
      >
        {leadsSomewhere ? (
          <Touchable onPress={onMenuIconPress ?? goBack} accessibilityLabel={leftLabel} style={styles.left}>
            <HeaderLeftIcon iconType={iconType} backIcon={backIcon} isOnPicture={!showBackground} />
          </Touchable>
        ) : (
          <View style={styles.left} />
        )}
      </WithTutorial>
      <View style={styles.middle}>
        {title ? (
          <FittedText accessibilityRole="header" style={titleStyle}>
            {title}
          </FittedText>
        ) : null}
      </View>
      {showActions && navigation && <NotificationBell onPress={() => openOver(navigation, 'notifications')} />}
      {showActions && navigation && canChooseFamily(status) && (
        <WithTutorial
          tutorialName={tutorialNames.PREFERENCE}
          dependency={tutorialNames.GET_STARTED}
          showTutorial={isHome}
          heading={messages.preferenceTutorial}
          styles={{ tutorialContainer: styles.preferenceCallout, arrow: styles.preferenceArrow }}
        >
          <Touchable
            onPress={() => navigation.push('preference', { sustain: true })}
            accessibilityLabel={preferenceLabel}
            style={styles.action}
          >
            <Icon name="more-vertical" style={styles.actionIcon} />
          </Touchable>
        </WithTutorial>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    height: metrics.headerHeight,
    paddingTop: metrics.statusBarHeight,
    paddingRight: metrics.space1x,
  },
  unclipped: { overflow: 'visible' }, // callouts hang out of the bar
  left: { width: 56, height: 55, alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1, flexDirection: 'row', paddingRight: metrics.space1x },
  title: { flexShrink: 1, fontSize: 22 },
  action: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  actionIcon: { color: colors.white, fontSize: 22 },
  menuCallout: { left: 10 },
  menuArrow: { marginLeft: -54 },
  preferenceCallout: { right: 0 },
  preferenceArrow: { marginLeft: 57 },
});
