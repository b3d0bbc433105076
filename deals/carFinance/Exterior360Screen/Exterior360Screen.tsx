import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import type { CarId } from '../catalogue';
import { ExitButtons } from '../kit/ExitButtons';
import { MediaOf } from '../kit/MediaOf';
import { Image360Viewer } from './Image360Viewer';

const messages = messagesOf('carFinance.screens.Exterior360Screen', { header: 'Exterior' });

/** A car to turn around. */
export function Exterior360Screen({ navigation, route }: ScreenProps<CarId>) {
  return (
    <Screen
      testID="exterior360Screen"
      navigation={navigation}
      title={messages.header}
      useScroll={false}
      contentContainerStyle={styles.body}
      overlay={<ExitButtons />}
    >
      <MediaOf params={route.params} kind="360">
        {(pictures) => <Image360Viewer imageURLs={pictures} />}
      </MediaOf>
    </Screen>
  );
}

const styles = StyleSheet.create({ body: { paddingTop: Metrics.headerHeight, paddingBottom: 0 } });
