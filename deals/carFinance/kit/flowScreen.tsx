import type { ComponentType } from 'react';
import type { Message } from '../../kit/FormattedMessage';
import { Screen } from '../../kit/Screen';
import { Text } from '../../kit/Text';
import { templateLoader } from '../../kit/templateLoader';
import type { ScreenProps } from '../../shell/navigation/types';
import { ExitButtons } from './ExitButtons';

/** A flow that only the partner bank's template has. Any other template shows a plain page with these texts. */
export function flowScreen(Flow: ComponentType<ScreenProps>, header: Message, body?: string) {
  const Placeholder = ({ navigation }: ScreenProps) => (
    <Screen testID="placeholder" navigation={navigation} title={header} headerThreshold={50} overlay={<ExitButtons />}>
      {body && <Text>{body}</Text>}
    </Screen>
  );
  return templateLoader<ScreenProps>('screen', { dovrin: Flow }, Placeholder);
}
