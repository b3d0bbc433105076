/** The sums behind the planning tools. Every amount is in whole rupees. */

type Bracket = [from: number, tax: number, rate: number];

const salariedBrackets: Bracket[] = [
  [6_000_000, 1_095_000, 0.35],
  [3_600_000, 435_000, 0.275],
  [2_400_000, 165_000, 0.225],
  [1_200_000, 15_000, 0.125],
  [600_000, 0, 0.025],
];
const businessBrackets: Bracket[] = [
  [4_000_000, 765_000, 0.35],
  [3_000_000, 465_000, 0.3],
  [2_400_000, 315_000, 0.25],
  [1_200_000, 75_000, 0.2],
  [800_000, 15_000, 0.15],
  [600_000, 0, 0.075],
];

function taxOn(income: number, brackets: Bracket[]) {
  const [from, tax, rate] = brackets.find(([start]) => income > start) ?? [0, 0, 0];
  return tax + (income - from) * rate;
}

type Income = { annualIncome: number; allowances: number; premium: number; isSalaried: boolean };

/** (A/B) x C: the average rate of tax on what of the premium counts. */
export function taxCredit({ annualIncome, allowances, premium, isSalaried }: Income) {
  const taxable = Math.max(annualIncome - allowances, 0);
  const tax = taxOn(taxable, isSalaried ? salariedBrackets : businessBrackets);
  const counted = Math.min(premium, taxable * 0.2, 1_500_000);
  const credit = taxable ? (tax / taxable) * counted : 0;
  return { total: Math.round(credit), percentage: Math.round((credit / premium) * 1000) / 10 };
}

export type Need = {
  plan: string;
  amount: number;
  /** Years to save for, or of cover. */
  years: number;
  /** Percent a year: inflation, or the interest of a loan. */
  rate: number;
  /** Percent a year that savings earn. */
  investmentReturn: number;
  age: number;
};

const grown = (amount: number, percent: number, years: number) => amount * (1 + percent / 100) ** years;

/** What to pay in at the start of every year to have an amount after so many. */
function savedYearly(target: number, percent: number, years: number) {
  const factor = 1 + percent / 100;
  return target / (((factor ** years - 1) / (factor - 1)) * factor);
}

/** The price of cover rises with the age. */
const coverYearly = (amount: number, age: number) => amount * 0.0012 * 1.07 ** Math.max(age - 20, 0);

const rupees = (amount: number) => `PKR ${Math.round(amount).toLocaleString('en')}`;
const toHundreds = (amount: number) => Math.ceil(amount / 100) * 100;

const payments = (yearly: number) => ({
  annualValue: rupees(toHundreds(yearly)),
  halfyearValue: rupees(toHundreds(yearly * 0.52)), // paying twice costs a little more
});

/** The recommendation for a need; braces mark what matters. Nothing for a plan that doesn't exist. */
export function recommend({ plan, amount, years, rate, investmentReturn, age }: Need) {
  const saveFor = (what: string, today: number) => {
    const target = grown(today, rate, years);
    return {
      description: `${what} {${rupees(today)}} today will cost {${rupees(target)}} in {${years} years}. Start saving now, and your family has the whole amount even if something happens to you.`,
      ...payments(savedYearly(target, investmentReturn, years) + coverYearly(target, age)),
    };
  };
  switch (plan) {
    case 'IP': {
      const later = grown(amount, 12, years);
      return {
        description: `{${rupees(amount)}} invested today may grow to {${rupees(later)}} in {${years} years}. With prices rising by ${rate}% a year that is worth {${rupees(later / (1 + rate / 100) ** years)}} in today’s money.`,
      };
    }
    case 'SVP':
      return saveFor('What you can buy for', amount);
    case 'HS':
      return saveFor('A house worth', amount);
    case 'MP':
      return saveFor('A wedding that costs', amount);
    case 'EP':
      return saveFor('Four years of education for', amount * 4);
    case 'RT': {
      const income = grown(amount, rate, years);
      const fund = income * 12 * 15;
      return {
        description: `To live as you would on {${rupees(amount)}} a month today, you will need {${rupees(income)}} a month in {${years} years}. A fund of {${rupees(fund)}} pays that for fifteen years.`,
        ...payments(savedYearly(fund, investmentReturn, years)),
      };
    }
    case 'PRT':
      return {
        description: `Your family would receive {${rupees(amount)}} if you died within the next {${years} years}.`,
        ...payments(coverYearly(amount, age)),
      };
    case 'LN':
      return {
        description: `If you died within the next {${years} years}, we would repay what is left of your loan of {${rupees(amount)}} with its interest of ${rate}%.`,
        // What is owed shrinks year by year: slower when the interest is high.
        ...payments(coverYearly(amount, age) * (0.55 + rate / 100)),
      };
  }
}
