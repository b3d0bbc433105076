/*
 * Holds the plans of both families, grouped by subject, and shapes them for the callers. One
 * result lists categories with short product entries, the other is a flat list with the full
 * texts; two lookups find a plan by its code whatever its family. Picture paths are put together
 * from subject and feature names, so these must match the keys in productPictures.ts. The order of
 * the catalogue carries through to both lists and also decides the category ids.
 */
import type { Letter } from './customers';

/**
 * The code is what policies and proposals store, so it must be unique across both letters: the
 * lookups by code do not ask for the family. Changing one leaves the samples in policies.ts
 * pointing to nothing.
 */
type Product = {
  code: string;
  name: string;
  headline: string;
  text: string;
  /** Names of feature pictures. */
  features: string[];
};
/**
 * The subject is written in lower case and serves twice: as part of the picture paths and, with a
 * capital, as the start of the category's name.
 */
type Category = { subject: string; products: Product[] };

/**
 * Features are the remaining arguments, so a plan may have none: VWS passes four texts and gets an
 * empty list, not undefined. Since all arguments are strings, a forgotten text would not be
 * noticed as long as a feature name moves up into its place.
 */
const product = (code: string, name: string, headline: string, text: string, ...features: string[]): Product => ({
  code,
  name,
  headline,
  text,
  features,
});

/**
 * Categories are listed in the order in which they are shown to callers. The families need not
 * match: marriage and women exist under C alone. A subject may occur in both, as savings does, and
 * then shares its pictures, but the codes differ.
 */
const catalogue: Record<Letter, Category[]> = {
  C: [
    {
      subject: 'savings',
      products: [
        product(
          'VSS',
          'Savings Select',
          'Save a little, often',
          'Put aside what suits you each month, quarter or year. Your savings grow in a fund of your choice, and your family is covered from the first day. After two years you can take out a part whenever you need it.',
          'cover',
          'growth',
          'withdraw',
          'tax',
        ),
        product(
          'VWB',
          'Wealth Builder',
          'For those who plan far ahead',
          'A long-term plan for larger savings. Loyalty additions reward every fifth year that you stay, and you may add single payments at any time.',
          'growth',
          'bonus',
          'topup',
        ),
        product(
          'VPS',
          'Premier Saver',
          'Pay for five years, be covered for twenty',
          'Premiums end after five years while savings and cover go on. A good choice when your income is high now and may change later.',
          'cover',
          'growth',
          'short',
        ),
      ],
    },
    {
      subject: 'education',
      products: [
        product(
          'VED',
          'Bright Future',
          'University, whatever happens',
          'Builds a fund for the years in which your child studies. Should you die or be disabled, we go on paying the premiums, and the fund is ready on the day you planned.',
          'education',
          'waiver',
          'growth',
          'tax',
        ),
        product(
          'VEP',
          'Education Plus',
          'From the first school day to the degree',
          'Pays a part at the start of school, college and university, so that fees never come as a surprise.',
          'education',
          'income',
          'waiver',
        ),
      ],
    },
    {
      subject: 'protection',
      products: [
        product(
          'VTL',
          'Term Shield',
          'High cover for a small premium',
          'Pure protection for ten to thirty years. There are no savings in it, which is why it costs so little.',
          'cover',
          'accident',
          'tax',
        ),
        product(
          'VFP',
          'Family Protector',
          'An income for those who rely on you',
          'Instead of one large sum your family receives a monthly income until the youngest child is grown up.',
          'cover',
          'income',
          'accident',
        ),
        product(
          'VCC',
          'Critical Care',
          'Time to get well',
          'Pays on the diagnosis of any of 35 serious illnesses. The money is yours to use: for treatment, for travel, or to replace your income meanwhile.',
          'health',
          'cover',
        ),
      ],
    },
    {
      subject: 'retirement',
      products: [
        product(
          'VRT',
          'Golden Years',
          'Keep the life you are used to',
          'Save while you work and draw a monthly income afterwards, for as long as you live. You choose the age at which it starts, from 50 to 70.',
          'income',
          'growth',
          'bonus',
          'tax',
        ),
      ],
    },
    {
      subject: 'marriage',
      products: [
        product(
          'VMR',
          'Wedding Saver',
          'A day without worries about money',
          'A savings plan that ends when the wedding is due. If the day comes sooner, so can the money.',
          'growth',
          'waiver',
          'withdraw',
        ),
      ],
    },
    {
      subject: 'women',
      products: [
        product(
          'VWC',
          'Her Care Plan',
          'Cover made for women',
          'Life cover together with benefits for illnesses that affect women, and for complications of pregnancy.',
          'health',
          'cover',
        ),
        product(
          'VWS',
          'Her Savings Plan with Profit and Maternity Benefit',
          'Independence, saved up',
          'Savings in your own name, with a lower premium for the same cover and a pause in payments after the birth of a child.',
        ),
      ],
    },
  ],
  T: [
    {
      subject: 'savings',
      products: [
        product(
          'SBS',
          'Barkat Savings',
          'Savings in keeping with your faith',
          'Your contributions are invested in Shariah-compliant funds only. A part goes to a pool from which participants help one another, and what is left over there is shared out.',
          'shariah',
          'growth',
          'surplus',
          'tax',
        ),
        product(
          'SAM',
          'Amanat Builder',
          'Entrusted to us, built up for you',
          'A long-term plan for larger contributions with additions for loyalty.',
          'shariah',
          'growth',
          'bonus',
        ),
      ],
    },
    {
      subject: 'education',
      products: [
        product(
          'SIL',
          'Ilm Education',
          'Knowledge is a right',
          'Builds a fund for your child’s studies. If you can no longer contribute, the participants’ pool does it for you.',
          'shariah',
          'education',
          'waiver',
        ),
      ],
    },
    {
      subject: 'protection',
      products: [
        product(
          'SHF',
          'Hifazat Cover',
          'Protection shared by many',
          'High cover for ten to thirty years at a small contribution. Surplus of the pool comes back to you.',
          'shariah',
          'cover',
          'surplus',
        ),
        product(
          'SKF',
          'Kafalat Family',
          'An income for those who rely on you',
          'Your family receives a monthly income from the participants’ pool until the youngest child is grown up.',
          'shariah',
          'income',
          'accident',
        ),
      ],
    },
    {
      subject: 'retirement',
      products: [
        product(
          'SSK',
          'Sukoon Retirement',
          'Peace of mind for later',
          'Contribute while you work, and draw a halal income afterwards for as long as you live.',
          'shariah',
          'income',
          'growth',
        ),
      ],
    },
  ],
};

/**
 * Flattens family, category and plan into one list, C before T. The subject is copied into each
 * plan because the grouping is lost here; the letter is not kept, so a caller who needs it must
 * have it from elsewhere. Built once when the module loads, so later changes to the catalogue's
 * lists would not show.
 */
const all = Object.values(catalogue)
  .flat()
  .flatMap(({ subject, products }) => products.map((one) => ({ ...one, subject })));

/**
 * For lookups that need no more than the name: VED leads to Bright Future. An unknown code gives
 * undefined.
 */
export const productNames = new Map(all.map(({ code, name }) => [code, name]));

/**
 * Returns the plan with its subject, or undefined for an unknown code. Upper and lower case count,
 * so ved finds nothing. The object belongs to the shared list and must not be changed by the
 * caller.
 */
export const findProduct = (code: string) => all.find((one) => one.code === code);

/**
 * Changes the first letter alone: savings becomes Savings. An empty text stays empty.
 */
const titled = (subject: string) => subject.charAt(0).toUpperCase() + subject.slice(1);

/**
 * Ids follow the position in the catalogue, from 1 for C and from 101 for T, so the two families
 * do not collide while C has at most 100 categories. Retirement is fourth in both and gets 4 as
 * "Retirement Plans" and 104 as "Retirement Takaful". A category inserted in the middle renumbers
 * those after it; add new ones at the end if ids must last. The products carry their code as id,
 * and those of one category share an icon.
 */
export const productCategories = (letter: Letter) =>
  catalogue[letter].map(({ subject, products }, index) => ({
    id: index + (letter === 'C' ? 1 : 101),
    name: letter === 'C' ? `${titled(subject)} Plans` : `${titled(subject)} Takaful`,
    image: `/media/category-${subject}.svg`,
    products: products.map(({ code, name }) => ({ id: code, name, icon: `/media/icon-${subject}.svg` })),
  }));

/**
 * Drops the grouping but keeps its order, with the longer texts that productCategories leaves out.
 * Cover pictures belong to the subject, so VTL, VFP and VCC show the same one, cover-protection.
 * Feature names turn into paths, such as /media/feature-tax.svg for tax, and a plan without
 * features gets an empty list. The document path uses the code in lower case: VSS leads to
 * /media/vss.pdf.
 */
export const productList = (letter: Letter) =>
  catalogue[letter].flatMap(({ subject, products }) =>
    products.map(({ code, name, headline, text, features }) => ({
      prod_id: code,
      prod_name: name,
      prod_image: `/media/cover-${subject}.svg`,
      prod_header: headline,
      prod_description: text,
      prod_features: features.map((feature) => `/media/feature-${feature}.svg`),
      prod_file_url: `/media/${code.toLowerCase()}.pdf`,
    })),
  );
