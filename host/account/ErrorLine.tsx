import { defineMessages } from 'react-intl';
import { StyleSheet } from 'react-native';
import { useFormattedMessage } from '../kit/FormattedMessage';
import { metrics } from '../kit/metrics';
import { Text } from '../kit/Text';
import { colors } from '../kit/theme';

const { defaultError } = defineMessages({
  defaultError: {
    id: 'app.screen.ForgetPasswordScreen.defaultError',
    defaultMessage: 'Something went wrong please try again later! ',
  },
});

/** Why a request was refused: the text it was refused with, or a general one when it failed without words. */
export function ErrorLine({ error }: { error: unknown }) {
  const general = useFormattedMessage(defaultError);
  if (error === false || error === null) return null;
  return (
    <Text accessibilityRole="alert" accessibilityLiveRegion="polite" style={styles.error}>
      {typeof error === 'string' && error ? error : general}
    </Text>
  );
}

const styles = StyleSheet.create({
  error: {
    marginHorizontal: metrics.space2x,
    marginBottom: metrics.space2x,
    fontSize: metrics.fontDescription,
    lineHeight: 22,
    color: colors.errorBackground,
  },
});
