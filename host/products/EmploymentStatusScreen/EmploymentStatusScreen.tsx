/*
 * Asks whether the customer is salaried and carries the answer to the income step as a route
 * parameter. Nothing is stored here: a press on either button navigates at once.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { Separator } from '../../kit/Separator';
import { goTo, type ScreenProps } from '../../shell/navigation/types';

/**
 * The header has the same wording as that of the income step, so that both pages read as one
 * calculator. They are separate entries, and a new wording has to be given in both.
 */
const messages = messagesOf('app.screens.EmploymentStatusScreen', {
  header: 'Tax Saving Calculator',
  heading: 'Employment Status',
  content:
    'Did you know buying insurance can reduce the taxes you have to pay? Complete the relevant details to find out the amount you can save by purchasing insurance policies.',
  tagTitle: 'Select Employment Status',
  salaried: 'Salaried',
  nonSalaried: 'Non Salaried',
});

/** The tax calculator's first step. */
export default function EmploymentStatusScreen({ navigation }: ScreenProps) {
  // Each button sets just one flag. The next step tests salaried === true alone, so { nonSalaried:
  // true } selects the other form merely by lacking salaried.
  return (
    <Screen
      testID="employmentStatusScreen"
      navigation={navigation}
      headerTitle={messages.header}
      screenTitle={messages.heading}
      screenSubtitle={messages.content}
    >
      <Separator label={messages.tagTitle} />
      <View style={styles.buttons}>
        <Button
          flex
          type="secondary"
          label={messages.salaried}
          onPress={() => goTo(navigation, 'taxCalculatorFinancialInfo', { salaried: true })}
        />
        <Button
          flex
          label={messages.nonSalaried}
          onPress={() => goTo(navigation, 'taxCalculatorFinancialInfo', { nonSalaried: true })}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', margin: metrics.space1x },
});
