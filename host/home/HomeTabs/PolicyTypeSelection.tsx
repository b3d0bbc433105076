import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { CloseButton } from '../../kit/CloseButton';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { Overlay } from '../../kit/Overlay';
import { goTo, type Navigation } from '../../shell/navigation/types';

const messages = messagesOf('app.screens.PolicyTypeSelection', {
  headerPitch: 'Please select an option',
  proposalHeading: 'View Proposals',
  policyHeading: 'View Policies',
});

type Props = { navigation: Navigation; visible?: boolean; onRequestClose: () => void };

/** Lets a customer with open proposals choose between them and the policies. */
export function PolicyTypeSelection({ navigation, visible = false, onRequestClose }: Props) {
  const open = (name: 'userProposals' | 'userPolicies') => () => {
    onRequestClose();
    goTo(navigation, name);
  };
  return (
    <Overlay visible={visible} onRequestClose={onRequestClose} style={styles.panel}>
      <FormattedMessage {...messages.headerPitch} style={styles.pitch} accessibilityRole="header" />
      <Button
        large
        icon="arrow-right"
        trailingIcon
        type="secondary"
        label={messages.proposalHeading}
        onPress={open('userProposals')}
      />
      <Button large icon="arrow-right" trailingIcon label={messages.policyHeading} onPress={open('userPolicies')} />
      <View style={styles.close}>
        <CloseButton onPress={onRequestClose} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'stretch',
    marginTop: 'auto', // at the foot of the screen
    borderRadius: 0,
    gap: metrics.space1x,
    padding: metrics.space3x,
    paddingBottom: metrics.space4x + metrics.bottomSpacing,
    borderTopLeftRadius: metrics.radius5x,
    borderTopRightRadius: metrics.radius5x,
  },
  pitch: {
    marginVertical: metrics.space1x,
    fontSize: metrics.fontHeading,
    textAlign: 'center',
    color: colors.textGrey,
  },
  close: { marginTop: metrics.space2x },
});
