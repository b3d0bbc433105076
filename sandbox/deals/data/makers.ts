const names = ['Noorsa', 'Kelvi', 'Tabaan', 'Oriel Home', 'Pamir', 'Zephra', 'Luma', 'Indigo Works'];

/** Who makes what the catalogues sell. */
export const makers = names.map((name, index) => ({
  id: index + 1,
  name,
  logo: `/brisko/media/maker-${index + 1}.svg`,
}));

export type Maker = (typeof makers)[number];
