import type { ImageTitle } from '../../images';

export type SliderType = 'currency' | 'year' | 'percent';

export type PlanInputRecord = {
  id: 'amount' | 'tenure' | 'rate' | 'roi';
  type: 'singleSlider';
  sliderType: SliderType;
  label: string;
  step: number;
  range: { min: number; max: number };
};

export type NeedPlanRecord = {
  id: string;
  name: string;
  /** Heads the page with its sliders. */
  title: string;
  inputs: PlanInputRecord[];
};

export type LifeStageRecord = { id: string; title: string; image: { title: ImageTitle }; plans: NeedPlanRecord[] };

type Limits = [min: number, max: number, step?: number];

const input =
  (id: PlanInputRecord['id'], sliderType: SliderType, usualLabel: string, usual: [number, number, number]) =>
  (label = usualLabel, [min, max, step = usual[2]]: Limits = usual): PlanInputRecord => ({
    id,
    type: 'singleSlider',
    sliderType,
    label,
    step,
    range: { min, max },
  });

const amount = input('amount', 'currency', 'Amount you would like to invest today?', [50_000, 10_000_000, 10_000]);
const tenure = input('tenure', 'year', 'After how many years?', [10, 50, 1]);
const roi = input('roi', 'percent', 'Expected Investment Return', [10, 15, 1]);
const rate = input('rate', 'percent', 'Expected Inflation Rate', [5, 10, 1]);

const plan = (id: string, name: string, title: string, ...inputs: PlanInputRecord[]): NeedPlanRecord => ({
  id,
  name,
  title,
  inputs,
});

const IP = plan('IP', 'Investment', 'Investment for the future', amount(), tenure(), rate());
const SVP = plan(
  'SVP',
  'Saving',
  'Saving for yourself',
  amount('How much saving would you like in future, disregarding inflation?', [200_000, 50_000_000]),
  tenure(),
  rate(),
  roi(),
);
const PRT = plan(
  'PRT',
  'Protection',
  'Protection for family',
  amount('Estimated Protection Required for 10 years?', [500_000, 10_000_000]),
);
const HS = plan(
  'HS',
  'Build your dream house',
  'Build a house',
  amount('Estimated Current House Value', [5_000_000, 40_000_000]),
  tenure(),
  rate(),
  roi(),
);
const LN = plan(
  'LN',
  'Loan Protection',
  'Loan Protection',
  amount('Amount of loan you need cover for?', [500_000, 25_000_000]),
  tenure(undefined, [5, 25, 5]),
  rate('Interest Rate', [0, 20, 5]),
);
const RT = plan(
  'RT',
  'Retirement Planning',
  'Retirement fund',
  amount('Desired Retirement Income Per Month (if you were to retire today)', [30_000, 500_000]),
  tenure('After how many years you will retire', [5, 40]),
  rate(),
  roi(),
);
const EP = plan(
  'EP',
  'Child Education Plan',
  'Child Education Plan',
  amount('Current fees per annum (assuming 4 years of education)', [100_000, 1_000_000]),
  tenure(undefined, [10, 25]),
  rate(),
  roi(),
);
const MP = plan(
  'MP',
  'Child Marriage Plan',
  'Child Marriage Plan',
  amount('Wedding Expenses if it was held today', [1_000_000, 5_000_000]),
  tenure(undefined, [10, 25]),
  rate(),
  roi(),
);

/** The stages of life, and what somebody at each may save or insure for. */
export const needAnalysisCatalogue: LifeStageRecord[] = [
  { id: 'YS', title: 'Single', image: { title: 'youngSingleIcon' }, plans: [IP, SVP, PRT] },
  { id: 'YM', title: 'Married', image: { title: 'youngMarriedIcon' }, plans: [IP, SVP, PRT, HS, LN] },
  {
    id: 'MK',
    title: 'Married with Kids',
    image: { title: 'marriedKidsIcon' },
    plans: [EP, MP, IP, SVP, PRT, HS, RT, LN],
  },
  { id: 'NR', title: 'Nearing Retirement', image: { title: 'nearingRetirementIcon' }, plans: [IP, RT, LN] },
];
