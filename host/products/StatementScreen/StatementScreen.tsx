/*
 * Shows the result of the tax calculation: the figures it rests on, the total credit, and buttons
 * to go back or ask for an advisor. The statement comes from the calculator's shared state, is
 * copied once at the first render, and without one the user is sent to the calculator's first
 * form. The result scrolls, while a footer below it stays put and opens one of two explanatory
 * texts in a single modal. The card leaves out any figure that cannot be read.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { colors } from '../../kit/colors';
import { FooterButtons } from '../../kit/FooterButtons';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { FormattedNumber } from '../../kit/FormattedNumber';
import { InfoModal } from '../../kit/InfoModal';
import { metrics } from '../../kit/metrics';
import { OutlineButton } from '../../kit/OutlineButton';
import { Screen } from '../../kit/Screen';
import { Touchable } from '../../kit/Touchable';
import { Redirect } from '../../shell/navigation/Redirect';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { readFigure } from '../figures';
import { type TaxStatement, useTaxSaving } from '../taxSaving';
import { messages } from './messages';

/** The tax calculator's last step: the credit as the server worked it out. */
export default function StatementScreen({ navigation }: ScreenProps) {
  // Only the first render's value counts, since `useState` below ignores its argument afterwards.
  // A result that changes or is emptied later does not alter an open page.
  const { success } = useTaxSaving();
  // The calculator is emptied when its form goes, which may be while this page is still on its way out.
  const [statement] = useState(success);
  // One state for both texts, so they can't be open at once: the value chooses heading and body,
  // and undefined closes the modal.
  const [info, setInfo] = useState<'detail' | 'disclaimer'>();
  // Reached when the page opens with no calculation done. It has to stay below the hooks, which
  // React needs to run in the same order on each render.
  if (!statement) return <Redirect navigation={navigation} to="taxCalculatorEmploymentStatus" />;
  return (
    <Screen
      testID="statementScreen"
      navigation={navigation}
      iconType="home"
      onMenuIconPress={() => goTo(navigation, 'home')}
      headerTitle={messages.header}
      useScrollView={false}
    >
      <ScrollView bounces={false} style={styles.body}>
        <StatementCard {...statement} />
        <FooterButtons
          backLabel={messages.backButtonLabel}
          onBackPress={navigation.goBack}
          onNextLabel={messages.sendAdvisorButtonLabel}
          nextEnabled
          onNextPress={() => goTo(navigation, 'sendAdvisor')}
        />
      </ScrollView>
      <View style={styles.footer}>
        <OutlineButton label={messages.footerButtonLabel} onPress={() => setInfo('detail')} />
        <View style={styles.disclaimer}>
          <FormattedMessage {...messages.footerTextLabel} style={styles.footerText} />
          <Touchable accessibilityRole="link" onPress={() => setInfo('disclaimer')} style={styles.link}>
            <FormattedMessage {...messages.footerTextButtonLabel} style={[styles.footerText, styles.linkText]} />
          </Touchable>
        </View>
      </View>
      <InfoModal
        visible={Boolean(info)}
        heading={messages[info === 'detail' ? 'detailHeading' : 'disclaimerHeading']}
        label={messages.gotIt}
        onRequestClose={() => setInfo(undefined)}
      >
        <ScrollView bounces={false} style={styles.info}>
          <FormattedMessage
            {...messages[info === 'detail' ? 'importantDetail' : 'disclaimer']}
            style={styles.infoText}
          />
        </ScrollView>
      </InfoModal>
    </Screen>
  );
}

/**
 * The order of the rows on the card. Each name is a key both of the statement and of `messages`,
 * which `as const` lets the compiler check, so a new row needs an entry in both.
 */
const rows = ['annualIncome', 'monthlyIncome', 'insurancePremium', 'taxCreditPercentage'] as const;

/**
 * Walks through `rows` and draws those that apply to this user and have a readable figure, then
 * the total on a coloured strip. Each row is judged by itself, so one missing figure doesn't
 * affect the others.
 */
function StatementCard(statement: TaxStatement) {
  // The income row to leave out, not the one to show: a salaried user sees the monthly income and
  // anyone else the annual one.
  const otherIncome = statement.salaried ? 'annualIncome' : 'monthlyIncome';
  // Read apart from the rows because it has its own strip, which is left out altogether when there
  // is no figure.
  const total = readFigure(statement.totalTaxCredit);
  return (
    <Card heading={messages.cardHeading}>
      {rows.map((name) => {
        // Compared with undefined below rather than tested for truth, so a figure of 0 still gets
        // its row.
        const figure = readFigure(statement[name]);
        if (name === otherIncome || figure === undefined) return null;
        // The percentage comes as a whole number, while the percent style expects a fraction: 20
        // is passed on as 0.2 and shown as 20%. The other rows are passed on unchanged as
        // decimals.
        const isShare = name === 'taxCreditPercentage';
        return (
          <View key={name} style={styles.row}>
            <FormattedMessage {...messages[name]} style={styles.label} />
            <FormattedNumber
              value={isShare ? figure / 100 : figure}
              numberStyle={isShare ? 'percent' : 'decimal'}
              style={styles.figure}
            />
          </View>
        );
      })}
      {total !== undefined && (
        <View style={styles.total}>
          <FormattedMessage {...messages.cardFooterTitle} style={styles.totalLabel} />
          <FormattedNumber value={total} style={styles.totalFigure} />
        </View>
      )}
    </Card>
  );
}

/**
 * `body` takes the height that the footer leaves, which keeps the footer at the bottom while the
 * card scrolls. In `total`, the negative margin cancels the card's padding at the sides and
 * bottom, `marginTop` overrides it to keep a gap below the rows, and the lower corners are rounded
 * to follow the card. `info` may shrink, so a long text scrolls within the modal instead of
 * outgrowing it.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: metrics.space2x,
    paddingVertical: metrics.space2x,
    borderBottomWidth: 1,
    borderBottomColor: colors.primary1Color,
  },
  label: { flexShrink: 1, fontSize: metrics.fontDescription, color: colors.textGrey },
  figure: { fontSize: metrics.fontInput, fontWeight: '500', color: colors.textBlack },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    // To the edges of the card.
    margin: -metrics.space2x,
    marginTop: metrics.space2x,
    padding: metrics.space3x,
    borderBottomLeftRadius: metrics.radius3x,
    borderBottomRightRadius: metrics.radius3x,
    backgroundColor: colors.buttonPrimary,
  },
  totalLabel: { fontSize: metrics.fontInput, color: colors.white },
  totalFigure: { fontSize: 28, fontWeight: '700', color: colors.white },
  footer: {
    alignItems: 'center',
    paddingTop: metrics.space2x,
    borderTopWidth: 1,
    borderTopColor: colors.primary2Color,
  },
  disclaimer: { flexDirection: 'row', alignItems: 'center' },
  footerText: { fontSize: 12, color: colors.textGrey },
  link: { minHeight: 44, justifyContent: 'center' },
  linkText: { textDecorationLine: 'underline', color: colors.accentColor },
  info: { flexShrink: 1 },
  infoText: { fontSize: metrics.fontDescription, lineHeight: 22, color: colors.textBlack },
});
