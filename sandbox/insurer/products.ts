/*
 * Answers for the product catalogue, the tax and needs calculators and the contact forms, and
 * makes the brochures. Calculator input arrives as unchecked JSON, is turned into numbers here,
 * and goes on to the functions that do the sums. Input that fails a check gets status N with a
 * reason, while the HTTP status stays 200. The contact forms are only checked for completeness;
 * nothing from them is stored.
 */
import { Hono } from 'hono';
import { bodyOf } from '../bench';
import { pdf } from '../pdf';
import type { Letter } from './data/customers';
import { featureName } from './data/productPictures';
import { findProduct, productCategories, productList } from './data/products';
import { ageOn, calendarDay } from './dates';
import { withAddresses } from './information';
import { recommend, taxCredit } from './productFigures';
import { refuse } from './sessions';

type Body = Record<string, unknown>;

/** An amount as the calculators take it: digits, with a decimal point at most. */
const figure = (value: unknown) => (/^\d+(\.\d+)?$/.test(String(value ?? '').trim()) ? Number(value) : Number.NaN);
/**
 * An empty text counts as zero, but a field that is missing altogether becomes NaN, which the
 * caller's checks turn down.
 */
const optional = (value: unknown) => (value === '' ? 0 : figure(value));

/** This service gives its reasons as `msg`. */
const no = (msg: string) => ({ status: 'N', msg });

/**
 * Blanks alone don't count as filled, while the number 0 does, because it is tested as the text
 * "0".
 */
const filled = (body: Body, ...names: string[]) => names.every((name) => String(body[name] ?? '').trim());

/** The catalogue, the planning tools, and the forms that lead to the insurer's people. */
export function productRoutes() {
  const app = new Hono();

  app.get('/products/category/:letter{[CT]}', (c) =>
    c.json(withAddresses({ status: 'Y', data: productCategories(c.req.param('letter') as Letter) }, c.req.url)),
  );

  app.get('/products/:letter{[CT]}/type', (c) => {
    const products = withAddresses(productList(c.req.param('letter') as Letter), c.req.url);
    // `prod_features` is taken out of the rest so that the array can be sent as one text, or as
    // null when there are none.
    const data = products.map(({ prod_features, ...product }) => ({
      ...product,
      // This list has a blank after each comma, as the insurer's own does.
      prod_features: prod_features.length ? prod_features.join(', ') : null,
    }));
    return c.json({ status: 'Y', data });
  });

  const statement = (body: Body, isSalaried: boolean) => {
    const income = figure(isSalaried ? body.monthly_income : body.annual_income);
    const premium = figure(body.annual_insurance_premium);
    const allowances = optional(body.existing_annual_tax_allowance);
    const bonuses = isSalaried ? optional(body.annual_bonuses) : 0;
    // A salary of 100,000 a month with bonuses of 50,000 makes 1,250,000 a year. The other form
    // gives its income by the year already.
    const annualIncome = isSalaried ? income * 12 + bonuses : income;
    // Written as a negated condition because every comparison with NaN is false: an amount that
    // couldn't be read is refused here too. It also keeps a premium of zero away from the division
    // in `taxCredit`.
    if (!(annualIncome > 0 && premium > 0 && allowances >= 0)) return no('Please check the amounts');
    const { total, percentage } = taxCredit({ annualIncome, allowances, premium, isSalaried });
    // The two calculators were written at different times: one sends numbers, one texts as they would be printed.
    const sent = (amount: number) => (isSalaried ? amount : amount.toLocaleString('en'));
    return {
      status: 'Y',
      response: {
        annual_income: sent(annualIncome),
        monthly_income: sent(isSalaried ? income : Math.round(income / 12)),
        premium: sent(premium),
        taxcredit_percentage: isSalaried ? percentage : String(percentage),
        total_tax_credit: sent(total),
      },
    };
  };
  app.post('/taxcalculator', async (c) => c.json(statement(await bodyOf(c), true)));
  app.post('/taxcalculator/nonsalaried', async (c) => c.json(statement(await bodyOf(c), false)));

  app.post('/needanalysis', async (c) => {
    const body = await bodyOf(c);
    if (!filled(body, 'rfullname', 'rgender', 'rcontact', 'rcity', 'remail')) return c.json(no('Details are missing'));
    const age = ageOn(calendarDay(0), String(body.rage));
    // Both ends are included, and an age that came out as NaN is refused as well.
    if (!(age >= 18 && age <= 70)) return c.json(no('We insure people between 18 and 70'));
    // The form may name its period `year` or `term`; `year` wins when both are there. Rates that
    // are left out count as zero.
    const response = recommend({
      plan: String(body.plan),
      amount: figure(body.amount),
      years: Number(body.year ?? body.term),
      rate: Number(body.rate ?? 0),
      investmentReturn: Number(body.investmentReturn ?? 0),
      age,
    });
    // `recommend` gives undefined for a plan it has no case for, and that becomes the refusal.
    return c.json(response ? { status: 'Y', response: { name: body.rfullname, ...response } } : no('Unknown plan'));
  });

  app.post('/contactus/sendadvisor', async (c) => {
    const body = await bodyOf(c);
    const isComplete = filled(body, 'userName', 'dob', 'contactNo', 'userEmail', 'city');
    return c.json(isComplete ? { status: 'Y' } : no('Details are missing'));
  });

  app.post('/contactus/feedback', async (c) => {
    const isComplete = filled(await bodyOf(c), 'userName', 'contactNo', 'userEmail', 'feedback');
    return c.json(isComplete ? { status: 'Y', message: 'Feedback received' } : refuse('Details are missing'));
  });

  return app;
}

/** What a product's "Download" opens. */
export function brochure(code: string) {
  // Codes are looked up in capitals, so the case in the address doesn't matter. An unknown code
  // gives undefined, which the caller has to handle. A product without features gets no empty
  // section for them.
  const product = findProduct(code.toUpperCase());
  if (!product) return;
  return pdf(product.name, [
    { heading: product.headline, text: product.text },
    ...(product.features.length
      ? [{ heading: 'What it offers', text: product.features.map((one) => `– ${featureName(one)}`).join('\n') }]
      : []),
    {
      heading: 'Who can have it',
      rows: [
        ['Age at the start', '18 to 60 years'],
        ['Term', '10 to 30 years'],
      ],
    },
    { text: 'Ask for an advisor in the app to learn what it would cost you.' },
  ]);
}
