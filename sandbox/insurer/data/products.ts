import type { Letter } from './customers';

type Category = [name: string, ...products: [code: string, name: string][]];

const catalogue: Record<Letter, Category[]> = {
  C: [
    ['Savings', ['VSS', 'Savings Select'], ['VWB', 'Wealth Builder'], ['VPS', 'Premier Saver']],
    ['Education', ['VED', 'Bright Future'], ['VEP', 'Education Plus']],
    ['Protection', ['VTL', 'Term Shield'], ['VFP', 'Family Protector'], ['VCC', 'Critical Care']],
    ['Retirement', ['VRT', 'Golden Years']],
    ['Marriage', ['VMR', 'Wedding Saver']],
    ['Women', ['VWC', 'Her Care Plan'], ['VWS', 'Her Savings Plan']],
  ],
  T: [
    ['Savings', ['SBS', 'Barkat Savings'], ['SAM', 'Amanat Builder']],
    ['Education', ['SIL', 'Ilm Education']],
    ['Protection', ['SHF', 'Hifazat Cover'], ['SKF', 'Kafalat Family']],
    ['Retirement', ['SSK', 'Sukoon Retirement']],
  ],
};

export const productNames = new Map(
  Object.values(catalogue).flatMap((categories) => categories.flatMap(([, ...products]) => products)),
);

export const productCategories = (letter: Letter) =>
  catalogue[letter].map(([name, ...products], index) => ({
    id: index + (letter === 'C' ? 1 : 101),
    name: letter === 'C' ? `${name} Plans` : `${name} Takaful`,
    image: `/media/category-${name.toLowerCase()}.svg`,
    products: products.map(([id, label]) => ({ id, name: label, icon: `/media/icon-${name.toLowerCase()}.svg` })),
  }));
