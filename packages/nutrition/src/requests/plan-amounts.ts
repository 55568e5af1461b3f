/*
 * Turns wishes about budget, protein, meals, snacks and the pace of weight loss into new values
 * for the plan. A rule returns its change together with lines to confirm it in both languages, or
 * undefined when the text doesn't concern it or asks for too much or too little. Relative wishes
 * such as "cheaper" or "more protein" start from the values in the request, which already hold
 * what earlier rules changed. Nothing is stored here, so the caller has to carry a change on to
 * the next rule. Sums of money are read from the text as typed, other wishes from the folded text.
 */
import { arabicDigits, clamp, type LocalizedText } from '@velmo/contracts';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import type { NutritionRequest, PaceText, Rule, Understood } from './nutrition-request';
import { parseNumber } from './pantry-words';
import { mentions, phrases, says, speaksOfLoss } from './said';

/** What money is called, with the currencies that go by the name. */
const MONEY: readonly (readonly [name: string, currencies: readonly string[]])[] = [
  ['جنيه|جنيهات|ج|egp|le', ['EGP', 'SDG']],
  ['pounds?', ['EGP', 'GBP', 'SDG', 'SYP', 'LBP']],
  ['ريال|ريالات', ['SAR', 'QAR', 'OMR', 'YER']],
  ['درهم|دراهم', ['AED', 'MAD']],
  ['دينار|دنانير', ['KWD', 'BHD', 'JOD', 'IQD', 'TND', 'DZD', 'LYD']],
  ['دولار|dollars?|usd', ['USD', 'CAD', 'AUD']],
  ['يورو|euros?|eur', ['EUR']],
];
/**
 * The lookahead refuses a letter after the name, so "le" isn't found in "left". It also makes the
 * pattern go on from "جنيه" to "جنيهات" where the longer word stands.
 */
const ANY_MONEY = `(${MONEY.map(([name]) => name).join('|')})(?![a-zء-ي])`;
/**
 * Anchored at the start, because they are tested against what directly follows a sum.
 */
const PERIODS: readonly (readonly [days: number, words: RegExp])[] = [
  [1, /^(?:في اليوم|كل يوم|يوميا|لليوم|a day|per day|daily)/],
  [7, /^(?:(?:في |ل)?ال?اسبوع|كل اسبوع|اسبوعيا|a week|per week|weekly|every week)/],
  [30, /^(?:(?:في |ل)?ال?شهر|كل شهر|شهريا|a month|per month|monthly|every month)/],
];
/**
 * The currency may stand on either side of the number. The lookbehind keeps a match from starting
 * inside a number, such as at the 5 of "1.5". A following "on food" is swallowed so that the
 * period comes next, and `matchAll` needs the "g" flag.
 */
const SUM = new RegExp(
  `(?:(?<![a-zء-ي])${ANY_MONEY} *)?(?<![\\d.])(\\d+(?:\\.\\d+)?) *(?:${ANY_MONEY})? *(?:(?:on|for) food *|لل?اكل *)?`,
  'g',
);
/**
 * Lets a sum without a currency count as a budget: "spend 150 a day" does, a bare "150 a day"
 * doesn't.
 */
const SPENDING = phrases('spend|budget', '[اب]صرف|انفق|ميزاني|[اب]دفع');
const MAX_PER_DAY = 100_000;

/**
 * "غالي" after "يا" addresses somebody dear and says nothing of prices, hence the lookbehind.
 */
const CHEAPER = phrases(
  'cheaper|cheap (?:meals?|food|recipes?)|(?:less|too) expensive|lower budget|(?:tight|small|low) budget|budget (?:is |got )?(?:tight|low|small)|on a budget|save money|cost less|broke(?! my| a sweat)|can ?t afford',
  'ارخص|رخيص|اوفر|ميزانيه اقل|(?:مش معايا|معيش|مفيش|معنديش|ما عندي) فلوس|(?<!يا )غالي|مكلف|توفير|(?:ميزانيتي|فلوسي|ميزانيه) (?:قليل|محدود|ضيق|علي القد)|علي قد(?:ي| الايد)|مفلس',
);
const ROOMIER = phrases(
  "money (?:is )?no (?:issue|problem)|budget doesn't matter",
  'مش فارقه الفلوس|(?<=ال)فلوس مش (?:مشكله|فارقه)|ميزانيه مفتوحه',
);

/**
 * A stated sum is tried first, then "cheaper", then "roomier". A sum that is out of range ends the
 * rule without trying the others.
 */
export const budget: Rule = (request) => {
  const { text, prefs } = request;
  const { amount, money, days } = sumIn(moneyText(request)) ?? {};
  if (amount !== undefined && days !== undefined && (money !== undefined || mentions(text, SPENDING))) {
    // 5000 a month is 5000 / 30, rounded to 167. A daily amount keeps its decimals.
    const perDay = days === 1 ? amount : Math.round(amount / days);
    // Amounts aren't converted. "pounds" suits a user with EGP or GBP, but "usd" for either leaves
    // the whole request unclear.
    if (money !== undefined && !isCalled(prefs.budget.currency, money)) return 'unclear';
    // Rounding can reach zero: 10 a month is 0.33 a day, which becomes 0 and is turned down.
    if (perDay <= 0 || perDay >= MAX_PER_DAY) return undefined;
    return budgetOf(request, { perDay }, perDayLine(perDay));
  }
  const { tier, perDay } = prefs.budget;
  if (mentions(text, CHEAPER)) {
    // 150 becomes 120. Where rounding would give 0, the exact value stays: 0.5 becomes 0.4.
    // Without a daily amount none is made up, and only the tier goes down.
    const less = perDay === undefined ? {} : { perDay: Math.round(0.8 * perDay) || 0.8 * perDay };
    return budgetOf(request, { tier: Math.max(1, tier - 1), ...less }, CHEAPER_LINE);
  }
  // Tiers run from 1 to 5, so a step beyond either end stays at that end.
  if (mentions(text, ROOMIER)) return budgetOf(request, { tier: Math.min(5, tier + 1) }, ROOMIER_LINE);
  return undefined;
};

/** "150 a day", "5000 جنيه في الشهر". */
function sumIn(text: string) {
  // Passes over numbers without a period: in "5 meals, 150 a day" the 5 is skipped and 150 is
  // taken.
  for (const match of text.matchAll(SUM)) {
    const [sum, before, amount, after] = match;
    const rest = text.slice(match.index + sum.length);
    const days = PERIODS.find(([, words]) => words.test(rest))?.[0];
    if (days !== undefined) return { amount: Number(amount), money: before ?? after, days };
  }
  return undefined;
}

/** The folded text, with the signs for money and days as words and no commas in thousands. */
const moneyText = ({ typed }: NutritionRequest): string =>
  normalizeKeepingDecimals(
    typed
      .replace(/([\d٠-٩])[,٬](?=[\d٠-٩]{3}(?![\d٠-٩]))/g, '$1')
      .replaceAll('$', ' usd ')
      .replace(/\/ *day/gi, ' a day'),
  );

/**
 * A currency may have several names, as EGP goes by "جنيه" and "pounds". One that is missing from
 * the table matches no name, so a sum with a named currency is then unclear.
 */
const isCalled = (currency: string, money: string): boolean =>
  MONEY.some(
    ([name, currencies]) => currencies.includes(currency) && new RegExp(`^(?:${name})$`).test(money),
  );

/**
 * Puts the change over the whole current budget, so that the currency and whatever else isn't
 * changed survive.
 */
const budgetOf = (
  { prefs }: NutritionRequest,
  change: Partial<NutritionRequest['prefs']['budget']>,
  line: LocalizedText,
): Understood => ({ preferences: { budget: { ...prefs.budget, ...change } }, lines: [line] });

/**
 * Arabic writes its decimal sign as "٫", so 0.5 reads "٠٫٥".
 */
const arabicNumber = (value: number): string => arabicDigits(value).replace('.', '٫');

const perDayLine = (perDay: number): LocalizedText => ({
  ar: `ميزانية الأكل: ${arabicNumber(perDay)} في اليوم`,
  en: `Food budget: ${perDay} a day`,
});
const CHEAPER_LINE = { ar: 'خطة بأكلات أرخص', en: 'A plan with cheaper foods' };
const ROOMIER_LINE = { ar: 'ميزانية أوسع', en: 'A bigger budget' };

/**
 * "البروتين عالي" states that the protein is high and isn't a request for more, so the article
 * rules it out.
 */
const MORE_PROTEIN = phrases(
  'more protein|high(?:er)? (?:in )?protein|protein.?rich|(?:increase|raise|boost) (?:my |the )?protein|protein higher',
  'بروتين (?:اكت?ث?ر|اعلي|زياده)|(?:زود|زودلي|كتر|زد|ارفع|كثر) (?:ال)?بروتين|(?<!ال)بروتين عالي',
);
const LESS_PROTEIN = phrases('(?:less|lower) (?:in )?protein', 'بروتين اقل|(?:قلل|قللي) (?:ال)?بروتين');

export const protein: Rule = ({ text, formula }) => {
  const step = says(text, MORE_PROTEIN) ? 0.2 : says(text, LESS_PROTEIN) ? -0.2 : 0;
  if (step === 0) return undefined;
  // Rounding removes floating-point noise, as 1.4 + 0.2 gives 1.5999999999999999. The limits come
  // last: 2.5 + 0.2 ends at 2.6.
  const proteinGPerKg = clamp(rounded(formula.proteinGPerKg + step, 1), 1.2, 2.6);
  return {
    formula: { proteinGPerKg },
    lines: [
      {
        ar: `بروتين ${arabicNumber(proteinGPerKg)} جم لكل كيلو من وزنك`,
        en: `Protein: ${proteinGPerKg} g per kg of your weight`,
      },
    ],
  };
};

export const mealsPerDay: Rule = ({ text }) => {
  const meals = countOf(text, /meals?|وجبات|وجبه|اكلات/, /وجبتين/);
  // A count outside 2 to 6 is left unanswered, not moved to the nearest limit.
  if (meals === undefined || meals < 2 || meals > 6) return undefined;
  return {
    preferences: { mealsPerDay: meals },
    lines: [{ ar: `الوجبات في اليوم: ${arabicDigits(meals)}`, en: `${meals} meals a day` }],
  };
};

const NO_SNACKS = phrases(
  '(?:no|without|remove|skip|drop|cut) (?:the |my |all )?snack',
  '(?:من غير|بدون|بلاش|شيل|شيلي|الغي|احذف|مش عايز|مش عايزه|مش عاوز|لا اريد) (?:ال)?(?:سناك|تصبير|وجبات (?:ال)?خفيفه)',
);

const MORE_SNACKS = phrases(
  '(?:add|more|another|extra|want) (?:a |an |some )?snack',
  '(?:ضيف|ضف|اضف|زود|حط|عايز|عايزه|محتاج|اريد)(?:لي)? (?:كمان )?(?:ال)?(?:سناك|تصبير)|(?:سناك|تصبيره) (?:زياده|كمان|تاني)',
);
const MOST_SNACKS = 3;

/**
 * A number wins over the other wordings and is the new total: "add 2 snacks" sets 2, whatever the
 * count was before. Zero is accepted.
 */
export const snacks: Rule = ({ text, prefs }) => {
  const count = countOf(text, /snacks?|سناكس|سناك|تصبيرات|تصبيره/, /سناكين|تصبيرتين/);
  if (count !== undefined) {
    if (count > MOST_SNACKS) return undefined;
    return {
      preferences: { snacks: count },
      lines: [{ ar: `السناكس في اليوم: ${arabicDigits(count)}`, en: `Snacks a day: ${count}` }],
    };
  }
  if (says(text, MORE_SNACKS)) {
    // Somebody who already has three stays at three.
    const more = Math.min(MOST_SNACKS, prefs.snacks + 1);
    return {
      preferences: { snacks: more },
      lines: [{ ar: 'سناك زيادة في اليوم', en: 'One more snack a day' }],
    };
  }
  if (!mentions(text, NO_SNACKS)) return undefined;
  return { preferences: { snacks: 0 }, lines: [{ ar: 'من غير سناكس', en: 'No snacks' }] };
};

/** How many of a thing the text first asks for, as a whole number. */
function countOf(text: string, things: RegExp, two: RegExp): number | undefined {
  // The lookbehind demands a space or the start of the text, since `\b` doesn't know Arabic
  // letters. A leading "و" is left out of the number where it can be.
  const counted = new RegExp(`(?<![^ ])و?(\\d+(?:\\.\\d+)?|[a-zء-ي]+) *(${things.source})`, 'g');
  for (const [, number = '', thing] of text.matchAll(counted)) {
    // The thing counted goes along because "تلت" before the plural "وجبات" is 3, not a third.
    const count = parseNumber(number, thing);
    // A word that is no number, like "my" in "my meals", lets the search go on to the next match.
    // Fractions are rounded, so 2.5 gives 3.
    if (count !== undefined) return Math.round(count);
  }
  // The Arabic dual holds its own number, so "وجبتين" needs no word before it.
  return two.test(text) ? 2 : undefined;
}

const FASTER = phrases(
  'lose (?:weight |fat )?(?:faster|fast|quickly|quicker)|faster (?:loss|cut)',
  '(?:اخس|انزل|انحف|خساره|نزول) (?:وزن |في الوزن |الوزن )?اسرع',
);
/**
 * Says nothing of weight by itself, so `lossRate` heeds it only where the text speaks of loss.
 */
const FAST = phrases('بسرعه');
const SLOWER = phrases(
  'slower|slow(?:ly)?(?: down)?|more slowly',
  'ب(?:ال)?راحه|واحده واحده|شويه شويه|بهدوء|ابطا(?![ء-ي])|خساره ابطا',
);

const SLOWEST_KG_PER_WEEK = 0.1;
const FASTEST_KG_PER_WEEK = 1;
const RATE_NAMED =
  /(?:(\d+(?:\.\d+)?)|(half|نص|نصف)|(ربع|quarter)|(?<![^ ])(?:a|one|واحد)?) ?(?:a )?(?:kgs?|kilos?|كيلو\S*|كجم) ?(?:a|per|each|every|في|كل|ب) ?(?:ال)?(?:week|اسبوع)/;

/** "Half a kilo a week". */
function rateNamedIn(text: string): number | undefined {
  const [found, number, half, quarter] = RATE_NAMED.exec(text) ?? [];
  if (found === undefined) return undefined;
  // A kilo without a number is one, as in "كيلو في الاسبوع".
  const kg = number ? Number(number) : half ? 0.5 : quarter ? 0.25 : 1;
  // "2 kg a week" comes down to 1, and "0 kg a week" goes up to 0.1.
  return clamp(kg, SLOWEST_KG_PER_WEEK, FASTEST_KG_PER_WEEK);
}

/**
 * A named rate comes before "faster", and "faster" before "slower". Outside a text about loss, a
 * named rate or "slower" changes nothing.
 */
export const lossRate: Rule = ({ text, formula, paceText }) => {
  const isLoss = speaksOfLoss(text);
  const named = isLoss ? rateNamedIn(text) : undefined;
  if (named !== undefined) return aimFor(named, paceText);
  if (says(text, FASTER) || (isLoss && says(text, FAST))) {
    // From 0.5 the next pace is 0.75, while 0.9 stops at 1.
    const rateKgPerWeek = Math.min(FASTEST_KG_PER_WEEK, rounded(formula.rateKgPerWeek + 0.25, 2));
    // Only the line is worded in the user's unit; the formula stays in kilograms.
    const pace = paceText(rateKgPerWeek);
    return {
      formula: { rateKgPerWeek },
      lines: [
        {
          ar: `تغيّر الوزن: ${pace.ar} في الأسبوع (جوه الحد الآمن)`,
          en: `Weight change: ${pace.en} a week (kept to a safe pace)`,
        },
      ],
    };
  }
  if (!isLoss || !says(text, SLOWER)) return undefined;
  // From 0.3 a step down would give 0.05, so the pace ends at 0.1.
  const rateKgPerWeek = Math.max(SLOWEST_KG_PER_WEEK, rounded(formula.rateKgPerWeek - 0.25, 2));
  return aimFor(rateKgPerWeek, paceText);
};

function aimFor(rateKgPerWeek: number, paceText: PaceText): Understood {
  const pace = paceText(rateKgPerWeek);
  return {
    formula: { rateKgPerWeek },
    lines: [{ ar: `تغيّر الوزن: ${pace.ar} في الأسبوع`, en: `Weight change: ${pace.en} a week` }],
  };
}

export const inKilograms: PaceText = (rateKgPerWeek) => ({
  ar: `${arabicNumber(rateKgPerWeek)} كجم`,
  en: `${rateKgPerWeek} kg`,
});

/**
 * Going through `toFixed` and back to a number drops trailing zeros, so "2.0" is shown as 2.
 */
const rounded = (value: number, decimals: number): number => Number(value.toFixed(decimals));
