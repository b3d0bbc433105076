/*
 * Two round header buttons, one opening the car search and one the search by photo. They take no
 * props, as each finds the navigation in the React context and passes it to goTo.
 */
import { useNavigation } from '@react-navigation/native';
import { messagesOf } from '../../../platform/messages';
import { HeaderButton } from '../../kit/HeaderButton';
import type { Navigation } from '../../shell/navigation/types';
import { goTo } from '../goTo';

const messages = messagesOf('carFinance.components.HeaderButton', {
  search: 'Search cars',
  recognition: 'Find a car by a photo',
});

export function CarSearchButton() {
  // The hook throws outside a navigator, so the button has to be drawn within one.
  const navigation = useNavigation<Navigation>();
  return <HeaderButton isRound icon="search" label={messages.search} onPress={() => goTo(navigation, 'CarSearch')} />;
}

export function CarRecognitionButton() {
  const navigation = useNavigation<Navigation>();
  return (
    <HeaderButton
      isRound
      icon="camera"
      label={messages.recognition}
      onPress={() => goTo(navigation, 'CarRecognition')}
    />
  );
}
