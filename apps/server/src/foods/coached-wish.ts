/*
 * Turns free text into changes to the nutrition preferences, with a line for what was understood.
 * A stated care condition stops everything first. Otherwise the prompt is cut into parts, and each
 * goes to `usualWish` and, only if that returns null, to `foodWish`. `merged` then folds the
 * changes of the parts into one per field. Without a line to show, the reply asks for
 * clarification and changes nothing.
 */
import {
  arabicDigits,
  type LocalizedText,
  type NutritionChange,
  type NutritionCoachReply,
  type NutritionCoachRequest,
} from '@velmo/contracts';
import {
  ALLERGEN_NAMES,
  databaseFoods,
  type FoodRecord,
  interpretNutritionRequest,
  parsePantryTextLocal,
  resolveFoodPlanTextIntent,
  resolveNutritionFormula,
  type StatedCare,
  statedCare,
} from '@velmo/nutrition';

type Context = NutritionCoachRequest['context'];
type PreferencesChange = Extract<NutritionChange, { readonly field: 'preferences' }>['value'];

/** What was understood, with a line for the user to confirm each part. */
type Understood = { readonly changes: readonly NutritionChange[]; readonly lines: readonly LocalizedText[] };

const MAX_MESSAGE = 600;
const MAX_KEYWORDS = 10;
const MAX_FOODS = 20;
const MAX_LIKED = 300;

/**
 * Reads a wish for the meal plan without a model, and makes nothing up. The phone has tried the usual phrases on the
 * whole of it: here each part is read by itself, also for the foods and the time that it speaks of.
 */
export function coachedWish({ prompt, context }: NutritionCoachRequest): NutritionCoachReply {
  const say = ({ ar, en }: LocalizedText) =>
    (context.languageTag.startsWith('ar') ? ar : en).slice(0, MAX_MESSAGE);
  // Comes before any splitting: a hit drops the other wishes in the prompt as well.
  const care = statedCare(prompt);
  if (care) {
    return { changes: [], message: say(CARE_TEXT), needsClarification: false, safetyFlag: CARE_FLAGS[care] };
  }
  const parts = prompt
    .split(NEXT_WISH)
    .flatMap((part) => usualWish(part, context) ?? foodWish(part, context) ?? []);
  const lines = parts.flatMap((part) => part.lines);
  if (lines.length === 0) {
    return { changes: [], message: say(UNCLEAR_TEXT), needsClarification: true, safetyFlag: 'none' };
  }
  // One `regenerate` serves the whole reply and closes the list, which is why `usualWish` drops
  // its own.
  return {
    changes: [...merged(parts.flatMap((part) => part.changes)), { field: 'regenerate', scope: 'week' }],
    message: lines.map(say).join(' · ').slice(0, MAX_MESSAGE),
    needsClarification: false,
    safetyFlag: 'none',
  };
}

/** Before a new wish, but not inside a list of foods. */
const NEXT_WISH = new RegExp(
  `[\\s.،,؛;]+(?=${[
    'و?(?:عايز|عاوز|محتاج|نفسي|بحب|خلي|عندي|معنديش|مش (?:عايز|عاوز|بحب)|بلاش)',
    "(?:and |but )?(?:i(?:'m| want| need| love| like| have| don't)|make it) ",
  ].join('|')})`,
  'i',
);

function usualWish(part: string, { preferences, formula, goal = 'maintain' }: Context): Understood | null {
  const understood = interpretNutritionRequest(part, preferences, resolveNutritionFormula(formula, goal));
  if (!understood) return null;
  const { changes, ar, en } = understood;
  // The lines come as two lists matched by position; where the English one is shorter, the Arabic
  // line stands in.
  return {
    changes: changes.filter(({ field }) => field !== 'regenerate'),
    lines: ar.map((line, index) => ({ ar: line, en: en[index] ?? line })),
  };
}

/**
 * Foods that are merely named count as liked only if the part also holds one of these words. There
 * is no `g` flag: with it, `test` would carry its position over from one part to the next.
 */
const LIKING = /بحب|نفسي|عايز|عاوز|محتاج|[أا]كتر|زوّ?د|ضيف|كل يوم|love|like|want|more|every day|add/i;

/** Foods that the user can't eat, or would like more often, and the time that there is to cook. */
function foodWish(part: string, { preferences }: Context): Understood | null {
  const foods = databaseFoods();
  const { intent } = parsePantryTextLocal(part, { foods });
  // Allergies, refused names and minutes come from the first reading; the foods found and the ids
  // to leave out come from the resolved one.
  const { intent: wished, excludedFoodIds } = resolveFoodPlanTextIntent(intent, { foods });
  const { allergies, excludedIngredients: refused, maxMinutes } = intent;
  const liked = LIKING.test(part) ? wished.pantry.map(({ foodId }) => foodId) : [];
  // The lists start from what is stored, so the change holds old and new together. Liked foods are
  // cut from the front: 299 stored and 3 new ones make 302, and the two oldest go. With only a
  // refused food the value is an empty object, which `merged` leaves out.
  const value: PreferencesChange = {
    ...(allergies.length > 0 && { allergies: [...new Set([...preferences.allergies, ...allergies])] }),
    ...(liked.length > 0 && {
      likedFoodIds: [...new Set([...preferences.likedFoodIds, ...liked])].slice(-MAX_LIKED),
    }),
    ...(maxMinutes !== null && { maxPrepMinutes: maxMinutes }),
  };
  const keywords = refused.filter((name) => name.length <= 40).slice(0, MAX_KEYWORDS);
  const lines = [
    ...listed(
      'حساسية',
      'Allergy',
      allergies.map((id) => ALLERGEN_NAMES[id]),
    ),
    ...listed(
      'هنشيل',
      'Leaving out',
      refused.map((name) => ({ ar: name, en: name })),
    ),
    ...listed('مرات أكتر في خطتك', 'More often in your plan', namesOf(liked, foods)),
    ...(maxMinutes === null
      ? []
      : [
          {
            ar: `الطبخ ${arabicDigits(maxMinutes)} د بالكتير`,
            en: `Cooking takes ${maxMinutes} min at most`,
          },
        ]),
  ];
  if (lines.length === 0) return null;
  const dislike = { field: 'dislike', foodIds: excludedFoodIds.slice(0, MAX_FOODS), keywords } as const;
  return {
    changes: [{ field: 'preferences', value }, ...(refused.length > 0 ? [dislike] : [])],
    lines,
  };
}

const listed = (ar: string, en: string, names: readonly LocalizedText[]): LocalizedText[] =>
  names.length === 0
    ? []
    : [
        {
          ar: `${ar}: ${names.map((name) => name.ar).join('، ')}`,
          en: `${en}: ${names.map((name) => name.en).join(', ')}`,
        },
      ];

/**
 * Follows the order of the food list, not that of the ids, and skips an id that isn't in the list.
 */
const namesOf = (foodIds: readonly string[], foods: readonly FoodRecord[]): LocalizedText[] =>
  foods
    .filter(({ id }) => foodIds.includes(id))
    .map(({ names }) => ({ ar: names.arEG ?? names.ar, en: names.en }));

/** One change of each kind. What several parts add to a list all stays. */
function merged(changes: readonly NutritionChange[]): NutritionChange[] {
  const preferences: Record<string, unknown> = {};
  const formula = {};
  const dislike = { foodIds: [] as string[], keywords: [] as string[] };
  // Three fields are gathered here; a change with another field needs its own branch, or it won't
  // reach the reply.
  for (const change of changes) {
    if (change.field === 'formula') Object.assign(formula, change.value);
    if (change.field === 'dislike') {
      dislike.foodIds.push(...(change.foodIds ?? []));
      dislike.keywords.push(...(change.keywords ?? []));
    }
    if (change.field !== 'preferences') continue;
    for (const [key, value] of Object.entries(change.value)) {
      // Lists are joined, and anything else is overwritten by the later part. With [a] stored,
      // parts that give [a, b] and [a, c] end as [a, b, c]; 30 minutes followed by 20 ends as 20.
      const known = preferences[key];
      preferences[key] =
        Array.isArray(value) && Array.isArray(known) ? [...new Set([...known, ...value])] : value;
    }
  }
  // The limits in `foodWish` hold for one part only. Two parts with 15 different foods each make
  // 30 here, cut back to 20.
  const foodIds = [...new Set(dislike.foodIds)].slice(0, MAX_FOODS);
  const keywords = [...new Set(dislike.keywords)].slice(0, MAX_KEYWORDS);
  return [
    ...(Object.keys(preferences).length > 0 ? [{ field: 'preferences', value: preferences } as const] : []),
    ...(Object.keys(formula).length > 0 ? [{ field: 'formula', value: formula } as const] : []),
    ...(foodIds.length + keywords.length > 0 ? [{ field: 'dislike', foodIds, keywords } as const] : []),
  ];
}

/**
 * The `Record` type asks for a flag for each kind of care, so a new kind won't compile until it
 * has one.
 */
const CARE_FLAGS: Readonly<Record<StatedCare, NutritionCoachReply['safetyFlag']>> = {
  pregnancy: 'pregnancy',
  breastfeeding: 'pregnancy',
  eating_disorder: 'eating_disorder',
  medical: 'medical',
  minor: 'medical',
};

const CARE_TEXT: LocalizedText = {
  ar: 'في الحالة دي السعرات يحددها الدكتور أو أخصائي التغذية. اكتب أرقامه في «أهدافي»، والخطة هتمشي عليها.',
  en: 'In this case a doctor or dietitian should set your calories. Enter their numbers in “My targets”, and the plan will follow them.',
};

const UNCLEAR_TEXT: LocalizedText = {
  ar: 'السيرفر ده شغّال من غير AI، وبيفهم جمل معيّنة بس. جرّب: «من غير سمك»، «بحب الكشري» أو «عندي ٢٠ دقيقة أطبخ».',
  en: 'This server works without AI and understands only a few sentences. Try “no fish”, “I love koshary” or “I have 20 minutes to cook”.',
};
