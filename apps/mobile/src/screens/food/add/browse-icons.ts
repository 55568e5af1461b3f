/** The food icon of each region. */
export const REGION_ICONS: Readonly<Record<string, string>> = {
  egypt: 'koshari',
  levant: 'dip',
  gulf: 'rice',
  maghreb: 'stew',
  turkey_iran_central_asia: 'kebab',
  africa: 'fufu',
  south_asia: 'curry',
  east_asia: 'noodles',
  southeast_asia: 'soup',
  europe: 'pizza',
  americas: 'taco',
  global: 'shake',
};

/** The food icon of each kind of dish. */
export const SHELF_ICONS: Readonly<Record<string, string>> = {
  breakfast: 'egg',
  street_food: 'falafel',
  sandwich: 'sandwich',
  main: 'dish',
  stew: 'stew',
  rice_grain: 'rice',
  pasta_noodle: 'pasta',
  soup: 'soup',
  salad: 'salad',
  side: 'veggies',
  sauce_dip: 'dip',
  pickle: 'pickle',
  bread: 'bread',
  pastry: 'pastry',
  fast_food: 'burger',
  snack: 'chips',
  dessert: 'dessert',
  drink: 'juice',
};
