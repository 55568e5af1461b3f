/*
 * Finds the muscles that someone wants to leave out of today's workout and passes them on as
 * soreness hints, without a patch to the program. The message must first concern today, a game
 * tomorrow or something just trained. Then only the clauses that leave something out are searched
 * for muscles.
 */
import { musclesIn } from '../body-words';
import { clausesOf } from '../clauses';
import { anyOf, wordOf } from '../phrases';
import type { Reader } from '../reading';

const AS_GOOD_AS_NONE = 3;

/** "Can't do legs today": the muscles are spared like very sore ones, and the program stays. */
export const readSparedMuscles: Reader = ({ text, day }) => {
  const isBeforeGame = day === 'tomorrow' && GAME.test(text);
  if (day !== 'today' && !isBeforeGame && !JUST_TRAINED.test(text)) return undefined;
  // Going clause by clause keeps a muscle named in another clause from being spared as well. The
  // set lists a muscle once even if two clauses name it.
  const spared = new Set(
    clausesOf(text)
      .filter((clause) => LEFT_OUT.test(clause))
      .flatMap(musclesIn),
  );
  if (spared.size === 0) return undefined;
  // Before a game, "tomorrow" is the day of the game and not of the workout, so sessionDay is set
  // to null.
  return {
    hints: {
      todaySoreness: [...spared].map((muscleId) => ({ muscleId, level: AS_GOOD_AS_NONE })),
      ...(isBeforeGame && { sessionDay: null }),
    },
    lines: [
      {
        ar: 'النهارده هنريّح العضلات دي على قد ما نقدر؛ برنامجك زي ما هو.',
        en: 'Today those muscles rest as far as possible; your program stays the same.',
      },
    ],
    isAboutSession: true,
  };
};

/** What was trained yesterday is to rest now. */
const JUST_TRAINED = anyOf(/yesterday|again/, wordOf('امبارح', 'مبارح', 'امس', 'تاني'));
/** Who plays tomorrow saves the legs today. */
const GAME = anyOf(
  wordOf('match', 'game', 'race', 'marathon', 'tournament'),
  wordOf('ماتش', /مبارا?ه/, 'سباق', 'ماراثون', 'كوره'),
);
/**
 * "not" counts only with one word and then "again" or "today" after it: "not legs today" matches,
 * "not my legs today" does not by this part.
 */
const LEFT_OUT = anyOf(
  /(?:can'?t|cannot|don'?t want to|dont wanna|won'?t) (?:do|train|hit|work)|(?:don'?t want|not) (?=\p{L}+ (?:again|today))/u,
  wordOf('no', 'skip', 'skipping', 'without'),
  /(?:go |take it )?(?:light|easy|easier|lighter) on/,
  wordOf('بلاش', 'بدون', /خفف(?:لي)?/, /ريح(?:لي)?/),
  /من غير|مش (?:عايزه?|عاوزه?|هقدر|قادره?|هلعب|هينفع)|مقدرش|لا (?:اريد|ارغب|استطيع)|(?:ما|مو|مب) (?:قادره?|اقدر|بقدر|فيني|ابي|ابغي|بدي|ودي)/,
);
