import { showAlert } from '../../platform/dialog/alert';
import type { FlowStatus } from './useAuthenticationFlows';

/** Asks whether to go where the check of an id leads. */
export function askAboutUser(status: FlowStatus, onYes: () => void) {
  const [title, question] =
    status === 'register'
      ? ['User Does Not  Exist!', 'Do you want to Register Now?']
      : ['User Already Exists!', 'Do you want to Login Now ?'];
  showAlert(title, question, [
    { text: 'No', style: 'cancel' },
    { text: 'Yes', onPress: onYes },
  ]);
}
