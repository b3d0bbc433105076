import { StyleSheet, View } from 'react-native';
import type { ImageTitle } from '../../images';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { InfoModal } from '../../kit/InfoModal';
import { metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { call } from '../../shell/deviceActions';
import type { PolicyDetailRecord } from '../policyDetail';
import { messages } from './messages';

type Props = { visible: boolean; agent: PolicyDetailRecord['agentDetails']; onRequestClose: () => void };

export function AgentModal({ visible, agent, onRequestClose }: Props) {
  const phone = String(agent.phone ?? '');
  return (
    <InfoModal visible={visible} heading={messages.heading} label={messages.ok} onRequestClose={onRequestClose}>
      {agent.name ? (
        <>
          <Row image="sendAdvisor" text={String(agent.name)} />
          <Row image="phone" text={phone} onPress={() => call(phone)} />
          <Row image="locateUs" text={String(agent.branchAddress ?? '')} />
        </>
      ) : (
        <FormattedMessage {...messages.noAgent} style={styles.text} />
      )}
    </InfoModal>
  );
}

function Row({ image, text, onPress }: { image: ImageTitle; text: string; onPress?: () => void }) {
  if (!text) return null;
  const content = (
    <>
      <Image title={image} style={styles.picture} />
      <Text style={[styles.text, onPress && styles.link]}>{text}</Text>
    </>
  );
  return onPress ? (
    <Touchable onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: metrics.space2x, minHeight: 44 },
  picture: { width: 28, height: 28 },
  text: { flexShrink: 1, fontSize: metrics.fontDescription, lineHeight: 20, color: colors.textBlack },
  link: { color: colors.accentColor },
});
