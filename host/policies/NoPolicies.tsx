import { defineMessages } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCurrentUser } from '../account/authentication';
import { Button } from '../kit/Button';
import { colors } from '../kit/colors';
import { FormattedMessage } from '../kit/FormattedMessage';
import { metrics } from '../kit/metrics';
import { useAppType } from '../shell/preferences';
import { userPolicies } from './userPolicies';

const messages = defineMessages({
  noPolicy: { id: 'app.screens.UserPoliciesScreen.noPolicy', defaultMessage: 'No Policy(s) Found!' },
  retry: { id: 'app.components.NoPolicies.retry', defaultMessage: 'Try again' },
});

/** In place of the policies; when they could not be asked for, with the way to ask again. */
export function NoPolicies({ error }: { error: unknown }) {
  const { cnic } = useCurrentUser();
  const [type] = useAppType();
  const dispatch = useDispatch();
  return (
    <View style={styles.state}>
      <FormattedMessage {...messages.noPolicy} style={styles.text} />
      {hasFailed(error) && (
        <Button
          type="secondary"
          label={<FormattedMessage {...messages.retry} isFragment />}
          onPress={() => type && dispatch(userPolicies.fetch({ cnic, type, key: type }))}
        />
      )}
    </View>
  );
}

/** What the insurer itself says is a text. */
export const hasFailed = (error: unknown) => Boolean(error) && typeof error !== 'string';

const styles = StyleSheet.create({
  state: { margin: metrics.space5x, gap: metrics.space3x },
  text: { fontSize: metrics.fontInput, textAlign: 'center', color: colors.textGrey },
});
