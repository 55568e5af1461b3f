/*
 * Turns what somebody says about their day, such as being tired, rested, sleepless or sore, or
 * finding the gym full, into hints for the session and lines to answer with. Every entry of the
 * exported list pairs its ids with a `does`, which reads the details picked out of the text and
 * the text itself, and keeps nothing between calls. One entry gives back undefined when the words
 * are about coming weeks. Some patterns are declared below the list, so they may be read inside a
 * `does` but not while the list is being built.
 */
import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { clausesOf } from '../../clauses';
import { says } from '../../denials';
import { BENCH, equipmentIn } from '../../equipment-names';
import { explained } from '../../readers/questions';
import { nextWorkoutLasts } from '../../readers/schedule';
import { BAD_NIGHT, LOW_ENERGY, SLEEP_BETTER, SORE } from '../../readers/today';
import { workoutFor } from '../../readers/wanted-muscles';
import { sessionDayIn } from '../../session-day';
import { INTENSE_WORDS, MILD_WORDS, SLEEPLESS_WORDS } from '../../session-words';
import { wantedInsteadIn } from '../muscle-ways';
import { wish } from '../wish';
import { WHEN_TAKEN } from './newcomers-questions';

/**
 * The keys double as wish ids, since they are spread into the `sore` entry, so a new key here is a
 * new id there. The muscles count only when the text leaves none of its own.
 */
const SORE_MUSCLES: Readonly<Record<string, readonly MuscleId[]>> = {
  'sore:legs': ['quadriceps', 'hamstrings', 'glutes'],
  'sore:chest': ['chest'],
  'sore:back': ['lats', 'upper_back'],
  'sore:shoulders': ['deltoid_lateral', 'deltoid_posterior'],
  'sore:arms': ['biceps', 'triceps'],
};

const CROWDED: LocalizedText = {
  ar: 'الجيم زحمة: التمارين الأساسية زي ما هي، والباقي بدمبل وكيبل ووزن جسمك، ولكل تمرين بديل جاهز لو جهازه مشغول.',
  en: 'Crowded gym: your main lifts stay. The other exercises use dumbbells, cables and your bodyweight, and each has a replacement ready in case its equipment is busy.',
};

const OR_SWAP: LocalizedText = {
  ar: 'ولو جالك تمرين على الجهاز المشغول، دوس «بدّل» على التمرين نفسه.',
  en: "If an exercise needs a machine that's busy, tap “Swap” on that exercise.",
};

const IS_TAKEN =
  /busy|taken|in use|occupied|hogging|(?:not|n'?t|never) free|(?:مش|مو|مب) فاضي|مشغول|محجوز|واخد|ماخذ|حاجز/;
/**
 * Outranks IS_TAKEN: "everything is taken, even the bench" is about the whole gym although it
 * names a machine. The Arabic words for gym and crowd have no letter guard, so they match with an
 * article in front.
 */
const OF_ALL =
  /(?<!\p{L})(?:gym|everything|all|every(?:one|body)?|crowded|packed)(?!\p{L})|جيم|نادي|زحم|(?<!\p{L})كل/u;

/** "The bench is packed" is said of one machine, "the gym is packed" of all. */
const WHAT_IS_CROWDED =
  /(\p{L}+(?: \p{L}+)?) (?:(?:is|are|always|so|really|دايما|كله|علي طول) )*(?:crowded|packed|زحم\p{L}*|مزحوم\p{L}*)(?!\p{L})/u;
/**
 * Looks at the one or two words before "crowded". "the bench is packed" yields "the bench" and
 * passes; "the gym is packed" yields "the gym" and is refused.
 */
function isOneCrowded(text: string): boolean {
  const [, what = ''] = WHAT_IS_CROWDED.exec(text) ?? [];
  return !/gym|جيم|نادي|صاله/.test(what) && (BENCH.test(what) || equipmentIn(what).length > 0);
}

const LIGHTER = /light|eas(?:y|ier)|gentl|خف|سهل|هادي|هدي/;
const OF_TODAY = /today|tonight|النهارد|اليوم/;
export const ON_THE_DAY: LocalizedText = {
  ar: 'بخفّف التمرين في يومه. قولّي بكرة: «خفّف تمرين النهارده».',
  en: 'I can only make a workout lighter on the day itself. Tomorrow, tell me “make today lighter”.',
};

/** How somebody is today, and what the gym is like. */
export const TODAY = [
  wish({
    ids: ['tired'],
    name: { ar: 'تمرين أخف النهارده', en: 'a lighter workout today' },
    uses: [],
    isTold: true,
    does(_, { text, day, span }) {
      // "Make the next two weeks easy."
      const isForWeeks = typeof span?.end === 'number' && span.end > 1 && !OF_TODAY.test(text);
      // A today word, or a span whose end isn't a number above 1, keeps the text here as plain
      // tiredness.
      if (isForWeeks && LIGHTER.test(text)) return undefined;
      // "Go easy on me tomorrow, big night tonight."
      const then = clausesOf(text).find((clause) => sessionDayIn(clause) === 'tomorrow') ?? text;
      // Tests the clause about tomorrow alone. In the example above, "tonight" sits in the other
      // clause and would cancel the match if the whole text were tested.
      const isForThen = LIGHTER.test(then) && !OF_TODAY.test(then);
      if (day === 'tomorrow' && isForThen) return explained(ON_THE_DAY);
      // Without a short word this is an empty object, so only the energy hint and its line remain.
      // In the result, hints from here may replace `sessionDay`, but `todayEnergy` is spread last
      // and stays low.
      const { hints, lines = [] } = SHORT.test(text) ? nextWorkoutLasts(SHORT_MINUTES, day) : {};
      return {
        // "So tired, and an early shift tomorrow" is said of today.
        hints: { sessionDay: 'today', ...hints, todayEnergy: 'low' },
        lines: [LOW_ENERGY, ...lines],
        tellsOfMood: true,
      };
    },
  }),
  wish({
    ids: ['energetic'],
    name: { ar: 'طاقتك عالية النهارده', en: 'you have lots of energy today' },
    uses: [],
    isTold: true,
    // High energy alone is told as mood. With words such as "push me" it becomes a request about
    // the session; the hint is the same in both cases.
    does: (_, { text }) => ({
      hints: { todayEnergy: 'high' },
      ...(HARDER.test(text) ? { isAboutSession: true } : { tellsOfMood: true }),
    }),
  }),
  wish({
    ids: ['sleepless'],
    name: { ar: 'نومك كان وحش', en: 'you slept badly' },
    uses: [],
    isTold: true,
    does: (_, { text }) => ({
      hints: { todaySleep: 'poor' },
      lines: [says(text, SLEEPLESS_WORDS) ? SLEEP_BETTER : BAD_NIGHT],
      tellsOfMood: true,
    }),
  }),
  wish({
    ids: ['crowded'],
    name: { ar: 'الجيم زحمة', en: 'the gym is crowded' },
    uses: ['exercises', 'kit', 'muscles'],
    isTold: true,
    // The order matters: a single busy machine gets an explanation and sets no hint, so the
    // session isn't rebuilt around a full gym. "The bench is taken" ends there, while "all the
    // benches are taken" goes on to `crowdedGym`, with the line about swapping added.
    does: ({ kit }, { text }) =>
      // One machine that is taken makes no full gym.
      isOneCrowded(text) || (kit.length > 0 && IS_TAKEN.test(text) && !OF_ALL.test(text))
        ? explained(WHEN_TAKEN)
        : {
            hints: { crowdedGym: true },
            lines: kit.length > 0 && IS_TAKEN.test(text) ? [CROWDED, OR_SWAP] : [CROWDED],
            isAboutSession: true,
          },
  }),
  wish({
    ids: ['sore', ...Object.keys(SORE_MUSCLES)],
    name: { ar: 'عضلاتك متكسّرة', en: 'your muscles are sore' },
    uses: ['muscles'],
    isTold: true,
    does({ muscles }, { text }, id) {
      // Strong words win over mild ones when both occur, and soreness with neither counts as 2.
      const level = INTENSE_WORDS.test(text) ? 3 : MILD_WORDS.test(text) ? 1 : 2;
      const wanted = wantedInsteadIn(text);
      // Muscles asked for instead are taken out first. In "legs are sore, do chest instead", chest
      // would otherwise be marked sore too.
      const named = muscles.filter((muscle) => !wanted.includes(muscle));
      // When nothing is left, the id decides: `sore:legs` gives three muscles, while plain `sore`
      // has no entry and gives an empty list.
      const sore = named.length > 0 ? named : (SORE_MUSCLES[id] ?? []);
      const todaySoreness = sore.map((muscleId) => ({ muscleId, level }));
      const instead = wanted.length > 0 ? workoutFor(wanted, 'today') : undefined;
      // "Sore chest" gets the usual line, but "my chest hurts" also gets the advice on when to
      // call an ambulance, because pain there may not come from training.
      const isChest = sore.includes('chest') && HURTS.test(text);
      return {
        ...instead,
        hints: { todaySoreness },
        lines: [SORE, ...(isChest ? [NOT_ONLY_SORE] : []), ...(instead?.lines ?? [])],
        isAboutSession: true,
      };
    },
  }),
];

/** Who says what to do with it gives no reason. */
const HARDER =
  /(?<!\p{L})(?:push me|go (?:hard|heavy)|harder|heavier|tougher|[اتن]?(?:تقل|صعب|زود)(?:ها|ه|لي|يلي|ي)?|اتقل|اصعب|اقوي|ا?ضغط علي(?:ا)?)(?!\p{L})/u;
/** "Light and short, please." */
const SHORT =
  /(?<!\p{L})(?:short|quick)(?!\p{L}| (?:of|on|question))|(?<!\p{L})و?(?:قصير|قصيره|قصيرا|سريع|سريعه)(?!\p{L})/u;
/**
 * Minutes for a tired person's short workout. "Short of" and "quick question" don't lead here, as
 * SHORT refuses those endings.
 */
const SHORT_MINUTES = 30;

const HURTS = /hurt|ache|pain|وجع|واجع|ب?[يت]عور|ولم/;
const NOT_ONLY_SORE: LocalizedText = {
  ar: 'لو صدرك بيوجعك دلوقتي، أو بيوجعك وانت مرتاح كمان، أو نفسك ضاق، كلّم الإسعاف حالاً.',
  en: "If your chest hurts now, or hurts at rest too, or you can't get your breath, call an ambulance right away.",
};
