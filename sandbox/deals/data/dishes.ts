/**
 * Picks seven dishes for a house from one of three fixed menus: its motif decides the menu and the
 * page number decides which half of it is shown.
 */
const menus: Record<string, string[]> = {
  table: [
    'Chicken Karahi',
    'Mutton Handi',
    'Seekh Kebab',
    'Beef Nihari',
    'Daal Makhani',
    'Palak Paneer',
    'Garlic Naan',
    'Chicken Biryani',
    'Malai Boti',
    'Raita',
    'Kachumber Salad',
    'Gajar Halwa',
    'Mint Lemonade',
    'Kashmiri Chai',
  ],
  west: [
    'Tomato Soup',
    'Caesar Salad',
    'Grilled Prawns',
    'Smash Burger',
    'Margherita',
    'Pasta al Limone',
    'Mushroom Risotto',
    'Half Chicken',
    'Sirloin Steak',
    'Fries',
    'Coleslaw',
    'Tiramisu',
    'Iced Tea',
    'Fresh Orange',
  ],
  sweet: [
    'Espresso',
    'Flat White',
    'Doodh Patti',
    'Karak Chai',
    'Hot Chocolate',
    'Butter Croissant',
    'Carrot Cake',
    'Chocolate Fondant',
    'Pistachio Kulfi',
    'Waffle with Berries',
    'Cheesecake',
    'Mango Lassi',
    'Cold Brew',
    'Cookies',
  ],
};

/** Seven lines of a menu that suits what a house is known for. */
export function dishes(motif: string, page: number) {
  // The sweet menu is also the fallback: a motif neither pattern knows, such as 'coffee' or
  // 'dress', ends there.
  const kind = /karahi|biryani|grill/.test(motif)
    ? 'table'
    : /burger|pizza|noodles|sushi|fish/.test(motif)
      ? 'west'
      : 'sweet';
  const list = menus[kind] ?? [];
  // Even pages take entries 0 to 6, odd ones 7 to 13: page 3 leaves 1, so slice(7, 14). A menu
  // needs fourteen lines to fill both.
  return list.slice((page % 2) * 7, (page % 2) * 7 + 7);
}
