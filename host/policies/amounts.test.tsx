/*
 * Renders one amount through AmountText and PaymentSummaryFooter and expects the same figure in
 * both.
 */
import { render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { AmountText } from './AmountText';
import { PaymentSummaryFooter } from './PaymentSummaryFooter';

// Whole amounts carry no decimals and others carry two, judged after rounding: 999.999 reads
// 1,000.
test.each([
  [1_204_900.055, '1,204,900.06'],
  [331_600, '331,600'],
  [750.5, '750.50'],
  [0.1 + 0.2, '0.30'],
  [999.999, '1,000'],
  [Number.NaN, 'N/A'],
])('an amount of %s reads as %s, also in a total', (value, text) => {
  render(
    <IntlProvider locale="en">
      <AmountText message={{ id: 'x', defaultMessage: 'FAP: {amount, number}' }} value={value} testID="amount" />
      <PaymentSummaryFooter totalAmount={value} />
    </IntlProvider>,
  );
  // NaN is expected as N/A, without the prefix of a number.
  const isKnown = !Number.isNaN(value);
  expect(screen.getByTestId('amount')).toHaveTextContent(isKnown ? `FAP: ${text}` : text);
  expect(screen.getByTestId('totalAmount')).toHaveTextContent(isKnown ? `Rs. ${text}` : text);
});
