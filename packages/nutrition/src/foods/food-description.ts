import type { LocalizedText } from '@velmo/contracts';
import type { FoodRecord, FoodState } from './food';
import type { FoodMeta } from './food-meta';
import { CATEGORY_NAMES, CUISINE_NAMES, GROUP_NAMES } from './food-names';

const STATE_NAMES: Readonly<Record<FoodState, LocalizedText>> = {
  raw: { en: 'raw', ar: 'من غير طبخ' },
  cooked: { en: 'cooked', ar: 'بعد الطبخ' },
  drained: { en: 'drained', ar: 'بعد التصفية' },
  dry: { en: 'dry', ar: 'قبل الطبخ' },
  as_sold: { en: 'as sold', ar: 'زي ما بيتباع' },
};

/** What is weighed before cooking as often as after it. */
const COOKED_GROUPS: ReadonlySet<string> = new Set([
  'poultry',
  'meat',
  'fish_seafood',
  'eggs',
  'legumes',
  'grains',
  'pasta_noodles',
  'breakfast_cereals',
  'vegetables',
]);

type Weighed = { readonly state: FoodState; readonly meta?: FoodMeta | undefined };

/** "Before cooking" says something of rice, and nothing of dates, salt or a sandwich. */
export function isStateTold({ state, meta }: Weighed): boolean {
  if (state === 'drained') return true;
  if (state === 'as_sold') return false;
  // The user's own foods have no group.
  if (!meta) return true;
  return meta.kind === 'dish' ? state === 'dry' : COOKED_GROUPS.has(meta.group);
}

const OWN_FOOD: LocalizedText = {
  en: 'A food you added yourself, with the values you entered.',
  ar: 'أكلة ضفتها بنفسك، بالقيم اللي كتبتها.',
};

const DISH: LocalizedText = { en: 'Dish', ar: 'طبق' };

/** Koshari is named by its lentils and pasta too, which weigh less than its sauce. */
const MAIN_INGREDIENTS = 5;

type Ingredient = NonNullable<FoodMeta['ingredients']>[number];

/**
 * One line that says what a food is and where its values come from. A dish is put together from names, each in the
 * Arabic that `arabicOf` gives it: the line as a whole stands in no list of texts.
 */
export function foodDescription(
  food: FoodRecord,
  arabicOf: (name: LocalizedText) => string = ({ ar }) => ar,
): LocalizedText {
  const { meta } = food;
  if (meta?.description) return meta.description;
  if (meta?.tier === 'reference') return referenceDescription(food);
  // A food that the user has only linked to a barcode has its own values, not those of the packet.
  const isFromLabel = food.barcode !== undefined && food.estimateBasis === 'label';
  if (food.source.id === 'openfoodfacts' || isFromLabel) return productDescription(food);
  if (meta?.ingredients?.length) return dishDescription(meta, meta.ingredients, arabicOf);
  return food.reviewStatus === 'user_owned' ? OWN_FOOD : plainDescription(food);
}

function referenceDescription(food: FoodRecord): LocalizedText {
  const group = groupName(food);
  const state = stateName(food);
  const lead = (language: 'ar' | 'en') => {
    if (!group) return state[language];
    return isStateTold(food) ? `${group[language]} (${state[language]})` : group[language];
  };
  const category = food.meta?.sourceCategory;
  const listed = category ? `, listed under "${category}"` : '';
  return {
    en: `${lead('en')}. Reference values from USDA FoodData Central${listed}.`,
    ar: `${lead('ar')}. قيم مرجعية من قاعدة بيانات وزارة الزراعة الأمريكية (USDA FoodData Central).`,
  };
}

/** The maker is the first alias, unless that is a barcode. */
function productDescription({ aliases, barcode }: FoodRecord): LocalizedText {
  const maker = aliases[0] && !/^\d+$/.test(aliases[0]) ? aliases[0] : undefined;
  const en = `Packaged product${maker ? ` by ${maker}` : ''}${barcode ? ` (barcode ${barcode})` : ''}`;
  const ar = `منتج معبّأ${maker ? ` من ${maker}` : ''}${barcode ? ` (باركود ${barcode})` : ''}`;
  return { en: `${en}. Values from the package label.`, ar: `${ar}. القيم من ملصق العبوة.` };
}

function plainDescription(food: FoodRecord): LocalizedText {
  const group = groupName(food);
  if (group && !isStateTold(food)) return { en: `${group.en}.`, ar: `${group.ar}.` };
  const state = stateName(food);
  return {
    en: `${group ? `${group.en}, ` : ''}${state.en}.`,
    ar: `${group ? `${group.ar}، ` : ''}${state.ar}.`,
  };
}

/** The heaviest first, but what it is cooked in last: koshari is rice, pasta and lentils before it is tomatoes and onions. */
export function mainIngredients(ingredients: readonly Ingredient[]): readonly Ingredient[] {
  const main = [...ingredients].sort((one, other) => other.g - one.g).slice(0, MAIN_INGREDIENTS);
  const isBase = ({ names: { en } }: Ingredient) => BASES.test(en);
  return [...main.filter((each) => !isBase(each)), ...main.filter(isBase)];
}
const BASES = /^(?:tomato purée|onions?|garlic|ghee|butter|ground )|\b(?:stock|oil)\b/i;

function dishDescription(
  meta: FoodMeta,
  ingredients: readonly Ingredient[],
  arabicOf: (name: LocalizedText) => string,
): LocalizedText {
  const main = mainIngredients(ingredients);
  const group = CATEGORY_NAMES[meta.group] ?? GROUP_NAMES[meta.group] ?? DISH;
  const cuisine = meta.cuisine === undefined ? undefined : CUISINE_NAMES[meta.cuisine];

  // One dish is no "main dishes made with rice", so its group stands as a label.
  const label = (nameOf: (name: LocalizedText) => string) =>
    `${nameOf(group)}${cuisine ? ` (${nameOf(cuisine)})` : ''}`;
  const arabicList = main.map(({ names: { ar, en } }) => arabicOf({ ar: ar || en, en })).join('، ');
  return {
    en: `${label(({ en }) => en)}: ${englishList(main)}.`,
    ar: `${label(arabicOf)}: ${arabicList}.`,
  };
}

function englishList(ingredients: readonly Ingredient[]): string {
  const names = ingredients.map(({ names: { en } }) => en.replace(/,.*/s, '').toLowerCase());
  const last = names.pop() ?? '';
  return names.length === 0 ? last : `${names.join(', ')} and ${last}`;
}

function groupName({ meta }: FoodRecord): LocalizedText | undefined {
  return meta && (CATEGORY_NAMES[meta.group] ?? GROUP_NAMES[meta.group]);
}

function stateName({ state }: FoodRecord): LocalizedText {
  return STATE_NAMES[state] ?? STATE_NAMES.as_sold;
}
