import { useBackKey } from '../../../platform/history/useBackKey';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { Notice } from '../../kit/Notice';
import { useBackStep } from '../../kit/useBackStep';
import type { Navigation } from './types';

const messages = messagesOf('app.components.LoadFailed', {
  text: 'This page could not be loaded.',
  back: 'Back',
});

type Props = { onRetry: () => void; navigation?: Navigation; onBackPress?: () => void };

/** A failed page with the way to try again; one that has no header yet gets its `navigation` for the way back as well. */
export function LoadFailed({ onRetry, navigation, onBackPress }: Props) {
  return (
    <Notice message={messages.text} onPress={onRetry}>
      {navigation && <WayBack navigation={navigation} onBackPress={onBackPress} />}
    </Notice>
  );
}

function WayBack({ navigation, onBackPress }: { navigation: Navigation; onBackPress?: () => void }) {
  const goBack = useBackStep(navigation, onBackPress);
  useBackKey(() => {
    if (!navigation.isFocused()) return false;
    goBack();
    return true;
  });
  return <Button type="tertiary" label={messages.back} onPress={goBack} />;
}
