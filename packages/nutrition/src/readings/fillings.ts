import { foodNamed, type Pantry } from './food-named';
import { FILLED, PROTEINS } from './word-kinds';

/** What stands bare behind a food is eaten beside it: "برجر بطاطس بيبسي". */
export const SIDE =
  /^(?:موزه|تفاحه|برتقانه|برتقاله|خوخه|باميه|ملوخيه|بسله|فاصوليا|لوبيا|قلقاس|مسقعه|سلطه|مخلل|طرشي|بيبسي|كولا|كوكا|كوكاكولا|سفن|سبرايت|ميرندا|شاي|قهوه|ميه|مياه|عصير|شوربه|توميه|رز|زبادي|coke|cola|pepsi|soup|salad|crisps|chips|coleslaw|tea|coffee|juice|water)$/;

/** What each kind of food is filled with or tastes of, where its name alone stands behind: "بيتزا تونة", and no "برجر موز". */
const FILLINGS: readonly (readonly [filled: RegExp, groups: RegExp])[] = [
  [/^مكرون/, /^$/],
  [/^(?:فيروز|بيريل|فانتا|ميرندا|شويبس)$/, /^$/],
  [/^(?:كفته|كباب|شاورما|حواوشي|برجر)$/, /^(?:meat|poultry|fish_seafood)$/],
  [
    /^(?:كبسه|مندي|برياني|مجبوس|مكبوس|منسف|مقلوبه|هريس|ثريد|تشريب|فته)$/,
    /^(?:meat|poultry|fish_seafood|main)$/,
  ],
  [/^محشي/, /^vegetables$/],
  [
    /^(?:بسكو|كيك|ايس|كريم|جيلاتي|سوربيه|تارت|muffin|cake|cupcake|cookie|tart|ice|cream|biscuit|pancake|scone|crumble|smoothie|shake|milkshake)/,
    /^(?:fruits|sweets|nuts_seeds|dairy|grains|spices_herbs|drinks)$/,
  ],
  [/./, /^(?:meat|poultry|fish_seafood|cheese|vegetables|eggs|legumes|nuts_seeds|condiments)$/],
];

const GRILLED = /^(?:كفته|كباب|برجر)$/;
const GRILLED_BESIDE = /^(?:كبده|سجق)$/;

/** Whether a food that stands bare beside a pizza or a cake tells which one it is. */
export function isFilling(text: string, filled: string, pantry: Pantry): boolean {
  if (!FILLED.test(filled) || SIDE.test(text) || (GRILLED_BESIDE.test(text) && GRILLED.test(filled)))
    return false;
  // A chicken by itself may be a dish of its own.
  const isMeat = /^(?:chicken|beef|fish|sausage|turkey)$/.test(PROTEINS.get(text) ?? '');
  const group = isMeat ? 'meat' : foodNamed(text, pantry)?.food.meta?.group;
  const groups = FILLINGS.find(([head]) => head.test(filled))?.[1];
  return group === undefined || groups?.test(group) === true;
}
