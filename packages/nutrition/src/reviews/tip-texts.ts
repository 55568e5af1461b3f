/*
 * Words the tips in Arabic and English. tipTexts is called once with the kind of Arabic and
 * returns one function for each sort of tip, all of which share its listOf for naming foods. They
 * return a title and a body, and round the numbers they are given. Sentences that depend on having
 * foods to name are left out by `sentences`.
 */
import { arabicWholeNumber, type LocalizedText, wholeNumber } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';

/**
 * Without `arEG` the name in `ar` serves for both kinds of Arabic.
 */
type Names = LocalizedText & { readonly arEG?: string | undefined };
type Named = { readonly names: Names };
type Texts = { readonly title: LocalizedText; readonly body: LocalizedText };

/** What the tips say. Standard Arabic has names of its own for foods. */
export const tipTexts = (isStandardArabic = false) => {
  // The kind of Arabic changes the food names alone; the sentences around them stay the same. An
  // empty list gives an empty text, so callers have to make sure of a food or leave the sentence
  // out.
  const listOf = (foods: readonly Named[]): LocalizedText => ({
    ar: foods.map(({ names: { ar, arEG = ar } }) => (isStandardArabic ? ar : arEG)).join('، '),
    en: foods.map(({ names }) => names.en).join('; '),
  });
  // The results hold nothing but `title` and `body`, so spreading them into a tip leaves its other
  // fields alone.
  return {
    swap({
      food,
      uses,
      kcal,
      grade,
      better,
    }: {
      readonly food: Named;
      /**
       * Counted over the whole period, unlike `kcal`.
       */
      readonly uses: number;
      /**
       * A daily mean that the caller has worked out: 700 kcal over 7 days arrives as 100.
       */
      readonly kcal: number;
      readonly grade: string;
      readonly better: readonly Named[];
    }): Texts {
      // Needs at least one food, as the body ends with the list. swapTip gives up earlier if there
      // is none.
      const foods = listOf(better);
      const old = listOf([food]);
      return {
        title: { ar: `بدّل ${old.ar} من وقت للتاني`, en: `Swap ${old.en} now and then` },
        body: {
          ar: `أكلت «${old.ar}» ${countMessage('times', uses, 'ar-EG')} (${arabicWholeNumber(kcal)} سعرة في اليوم) وتقييمه ${grade}. جرّب مكانه في نفس الوجبة: ${foods.ar}.`,
          en: `You had “${old.en}” ${countMessage('times', uses, 'en')} (${wholeNumber(kcal)} kcal a day). Its grade is ${grade}. In the same meal, try this instead: ${foods.en}.`,
        },
      };
    },

    sugaryDrinks({ kcal, drinks }: { readonly kcal: number; readonly drinks: readonly Named[] }): Texts {
      // The names go in brackets after the amount, so this text expects at least one drink.
      const foods = listOf(drinks);
      return {
        title: { ar: 'السكر في المشروبات', en: 'Sugar in drinks' },
        body: {
          ar: `حوالي ${arabicWholeNumber(kcal)} سعرة في اليوم جاية من سكر المشروبات (${foods.ar}). اشرب نص الكمية بس، أو بدّل مشروب واحد كل يوم بمشروب من غير سكر.`,
          en: `About ${wholeNumber(kcal)} kcal a day come from sugar in drinks (${foods.en}). Drink half as much, or swap one drink a day for one without sugar.`,
        },
      };
    },

    fiber({ average, target, foods }: Measured & { readonly foods: readonly Named[] }): Texts {
      // `foods` may be empty here: the body then holds just the average and the target.
      const { ar, en } = listOf(foods);
      return {
        title: { ar: 'ألياف أكتر', en: 'More fibre' },
        body: sentences(
          {
            ar: `متوسطك ${arabicWholeNumber(average)} جم ألياف في اليوم، والهدف ${arabicWholeNumber(target)} جم.`,
            en: `On average you eat ${wholeNumber(average)} g of fibre a day; the target is ${wholeNumber(target)} g.`,
          },
          foods.length > 0 && {
            ar: `رخيص ومليان ألياف: ${ar}.`,
            en: `Cheap and high in fibre: ${en}.`,
          },
        ),
      };
    },

    eatMore({ advice, foods }: { readonly advice: LocalizedText; readonly foods: readonly Named[] }): Texts {
      // The title is the advice without its bracket, while the body keeps it whole. The advice
      // should come without a full stop, since one is added after it.
      const { ar, en } = listOf(foods);
      return {
        title: { ar: beforeBracket(advice.ar), en: beforeBracket(advice.en) },
        body: {
          ar: `${advice.ar}. مثلاً: ${ar}.`,
          en: `${advice.en}. For example: ${en}.`,
        },
      };
    },

    nutrientGap({
      nutrient,
      percent,
      foods,
    }: {
      readonly nutrient: LocalizedText;
      /**
       * On a scale of 100, so 45 and not 0.45. It is printed as it comes, apart from rounding.
       */
      readonly percent: number;
      readonly foods: readonly Named[];
    }): Texts {
      const { ar, en } = listOf(foods);
      return {
        title: { ar: `${nutrient.ar} قليل`, en: `${nutrient.en} is low` },
        body: {
          ar: `${nutrient.ar}: خدت حوالي ${arabicWholeNumber(percent)}٪ من احتياجك الأسبوع ده. هتلاقيه في: ${ar}.`,
          en: `${nutrient.en}: this week you got about ${wholeNumber(percent)}% of what you need. Foods that have it: ${en}.`,
        },
      };
    },

    // The average and the limit are in milligrams. The last sentence doesn't depend on `foods`, so
    // the reader gets something to do even when no single food stands out as salty.
    sodium({ average, target, foods }: Measured & { readonly foods: readonly Named[] }): Texts {
      return {
        title: { ar: 'ملح كتير', en: 'A lot of salt' },
        body: sentences(
          {
            ar: `متوسطك ${arabicWholeNumber(average)} مجم صوديوم في اليوم (الحد ${arabicWholeNumber(target)}).`,
            en: `You get ${wholeNumber(average)} mg of sodium a day on average (limit ${wholeNumber(target)}).`,
          },
          foods.length > 0 && {
            ar: `أكتر أكلات فيها ملح: ${listOf(foods).ar}.`,
            en: `Saltiest foods: ${foods.map(({ names }) => names.en).join(', ')}.`,
          },
          {
            ar: 'قلّل المخلل والجبنة المالحة والملح على الأكل.',
            en: 'Cut down on pickles, salty cheese and table salt.',
          },
        ),
      };
    },

    proteinShort({ average, target, foods }: Measured & { readonly foods: readonly Named[] }): Texts {
      // As with fibre, an empty list drops the sentence about sources and leaves the two figures.
      const { ar, en } = listOf(foods);
      return {
        title: { ar: 'البروتين أقل من هدفك', en: 'Protein below your target' },
        body: sentences(
          {
            ar: `متوسطك ${arabicWholeNumber(average)} جم بروتين في اليوم، والهدف ${arabicWholeNumber(target)} جم.`,
            en: `On average you eat ${wholeNumber(average)} g of protein a day; the target is ${wholeNumber(target)} g.`,
          },
          foods.length > 0 && {
            ar: `أرخص أكل فيه بروتين: ${ar}.`,
            en: `Cheapest sources of protein: ${en}.`,
          },
        ),
      };
    },

    /** Who eats no bread, eggs or milk is told of none. */
    proteinQuality({ percent, eatsAll }: { readonly percent: number; readonly eatsAll: boolean }): Texts {
      // proteinTips asks for this text when the share is below 75, which is what lets the sentence
      // say “only”.
      return {
        title: { ar: 'نوّع البروتين النباتي', en: 'Mix your plant proteins' },
        body: sentences(
          {
            ar: `${arabicWholeNumber(percent)}٪ بس من بروتينك فيه كل اللي عضلك محتاجه.`,
            en: `Only ${wholeNumber(percent)}% of your protein has everything your muscles need.`,
          },
          eatsAll
            ? {
                ar: 'كُل الفول أو العدس مع عيش أو رز، أو زوّد بيضة أو زبادي.',
                en: 'Eat beans or lentils with bread or rice, or add an egg or yogurt.',
              }
            : {
                ar: 'كُل بقوليات (فول، عدس) وحبوب (رز، عيش) في نفس اليوم.',
                en: 'Eat beans or lentils on the same day as bread or rice.',
              },
        ),
      };
    },
  };
};

/** Daily means. */
type Measured = { readonly average: number; readonly target: number };

/**
 * “More fish (twice a week)” becomes “More fish”, and a text without a bracket stays whole. The
 * fallback is there for the type of an indexed element, as split with this separator gives at
 * least one part.
 */
const beforeBracket = (text: string): string => text.split(' (')[0] ?? text;

/**
 * Takes `false` so that callers can write a condition before a sentence. Those parts are removed
 * before joining, which leaves no double space and no word “false” in the text. Both languages
 * keep the same sentences in the same order.
 */
function sentences(...parts: readonly (LocalizedText | false)[]): LocalizedText {
  const said = parts.filter((part) => part !== false);
  return { ar: said.map(({ ar }) => ar).join(' '), en: said.map(({ en }) => en).join(' ') };
}
