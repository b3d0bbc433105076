import { useNavigation } from '@react-navigation/native';
import { messagesOf } from '../../../platform/messages';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon, type IconName } from '../../kit/Icon';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { Navigation } from '../../shell/navigation/types';
import { goTo } from '../goTo';

const messages = messagesOf('carFinance.components.HeaderButton', {
  search: 'Search cars',
  recognition: 'Find a car by a photo',
});

function HeaderButton({ icon, label, onPress }: { icon: IconName; label: keyof typeof messages; onPress: () => void }) {
  const styles = useStyles();
  const name = useFormattedMessage(messages[label]);
  return (
    <Touchable accessibilityLabel={name} hitSlop={4} onPress={onPress} style={styles.disc}>
      <Icon name={icon} size={18} style={styles.icon} />
    </Touchable>
  );
}

export function CarSearchButton() {
  const navigation = useNavigation<Navigation>();
  return <HeaderButton icon="search" label="search" onPress={() => goTo(navigation, 'CarSearch')} />;
}

export function CarRecognitionButton() {
  const navigation = useNavigation<Navigation>();
  return <HeaderButton icon="camera" label="recognition" onPress={() => goTo(navigation, 'CarRecognition')} />;
}

const useStyles = themed((colors) => ({
  disc: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.primary2Color,
  },
  icon: { color: colors.textBlack },
}));
