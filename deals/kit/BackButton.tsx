import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onBackKey } from '../../platform/history/backKey';
import { messagesOf } from '../../platform/messages';
import { useLatest } from '../../platform/useLatest';
import { exitToHost } from '../shell/exit';
import { useFormattedMessage } from './FormattedMessage';
import { Icon, type IconName } from './Icon';
import { Touchable } from './Touchable';
import { templateLoader } from './templateLoader';
import { usePalette } from './theme';

const messages = messagesOf('app.components.BackButton', { label: 'Back' });

export type Navigation = Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;

export type BackButtonProps = {
  /** Without `navigation` and `onPress` no button is drawn, and only the back key works. */
  navigation?: Navigation;
  /** Takes the place of going back. */
  onPress?: () => void;
  dark?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** One screen back, and from the first one to the host. */
export const stepBack = (navigation: Navigation): void => (navigation.canGoBack() ? navigation.goBack() : exitToHost());

/** Goes back one screen, and from the first one to the host. The back key does the same on the screen in view. */
export function useBack({ navigation, onPress }: BackButtonProps = {}): () => void {
  const holder = useContext(NavigationContext);
  const back = () => {
    if (onPress) return onPress();
    const stack = holder ?? navigation;
    if (!stack?.canGoBack()) return exitToHost();
    (navigation ?? stack).goBack();
  };
  const latest = useLatest(back);
  useEffect(
    () =>
      onBackKey(() => {
        // The screens below the one in view stay mounted: they must not take the back key.
        if (holder && !holder.isFocused()) return false;
        latest.current();
        return true;
      }),
    [holder],
  );
  return back;
}

type Look = { icon: IconName; color: string; backgroundColor?: string };

function Drawn({ look, onBack, style }: { look: Look; onBack: () => void; style?: StyleProp<ViewStyle> }) {
  const { icon, color, backgroundColor } = look;
  return (
    <Touchable
      ripple
      onPress={onBack}
      accessibilityLabel={useFormattedMessage(messages.label)}
      testID="backButton"
      style={[styles.button, style]}
    >
      <View style={[styles.disc, { backgroundColor }]}>
        <Icon name={icon} size={24} color={color} />
      </View>
    </Touchable>
  );
}

export function BackButtonDefault(props: BackButtonProps) {
  const { dark = false, style } = props;
  const colors = usePalette();
  const onBack = useBack(props);
  if (!props.navigation && !props.onPress) return null;
  const look: Look = {
    icon: 'chevron-left',
    color: dark ? colors.backButtonDarkForeground : colors.backButtonForeground,
    backgroundColor: dark ? colors.backButtonDarkBackground : colors.backButtonBackground,
  };
  return <Drawn look={look} onBack={onBack} style={style} />;
}

function BackButtonDovrin(props: BackButtonProps) {
  const { dark = false, color, style } = props;
  const colors = usePalette();
  const onBack = useBack(props);
  if (!props.navigation && !props.onPress) return null;
  const look: Look = {
    icon: 'arrow-left',
    color: color ?? (dark ? colors.accentColorReverse : colors.accentColorDark),
    backgroundColor: dark ? colors.backButtonDarkBackground : undefined,
  };
  return <Drawn look={look} onBack={onBack} style={style} />;
}

export const BackButton = templateLoader<BackButtonProps>('screen', { dovrin: BackButtonDovrin }, BackButtonDefault);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  // The visible disc is smaller than the area that can be pressed.
  disc: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: 17 },
});
