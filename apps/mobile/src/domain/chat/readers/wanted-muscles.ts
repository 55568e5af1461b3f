import type { LocalizedText } from '@velmo/contracts';
import { BUILDER } from '../actions/kit-of-day';
import { musclesIn } from '../body-words';
import { clausesOf } from '../clauses';
import { says } from '../denials';
import { GROWTH_WORDS } from '../growth-words';
import { anyOf, without, wordOf } from '../phrases';
import { withoutQuestions } from '../questions';
import { joinTexts, type Message, type Reader } from '../reading';
import { TOMORROW } from '../session-day';
import { SORENESS_WORDS } from '../session-words';

/** "Chest today": the user picks the muscles of one workout on a screen of its own. */
export const readWantedMuscles: Reader = (message, { hints, adjustsMuscles, remaining, actions }) => {
  const { text, day, isAboutOneSession } = message;
  const isBuilt = actions?.reply?.en.includes(BUILDER.en) ?? false;
  const isOfOneDay =
    isAboutOneSession || hints.todayDurationMinutes !== null || INSTEAD.test(text) || A_WORKOUT.test(text);
  if (adjustsMuscles || !(isBuilt || isOfOneDay)) return undefined;
  const wanted = clausesOf(withoutQuestions(remaining)).filter(isWanted);
  if (wanted.length === 0) return undefined;
  return {
    ...(isBuilt && actions?.reply
      ? { actions: { ...actions, reply: joinTexts([actions.reply, PICK_THERE]) } }
      : { lines: [pickMuscles(day)] }),
    isAboutSession: true,
    remaining: wanted.reduce((rest, clause) => rest.replace(clause, ''), remaining),
  };
};

function isWanted(clause: string): boolean {
  // What is sore is told before the wish.
  const wish = SORENESS_WORDS.test(clause) ? clause.slice(clause.search(WISH)) : clause;
  return (
    musclesIn(wish).length > 0 &&
    !SORENESS_WORDS.test(wish) &&
    !REFUSED.test(wish) &&
    !GROWTH_WORDS.test(without(clause, FOCUS)) &&
    (says(wish, WISH) || namesOnlyMuscles(wish))
  );
}

const REFUSED = /(?<!\p{L})(?:ما|مو|مب) (?:ابي|ابغي|بدي|ودي)(?!\p{L})/u;
/** "Focus on chest today" asks for one workout. */
const FOCUS = anyOf(/focus(?:ing)?/, /[انت]?ركز|ال?تركيز/);
export const WISH = anyOf(
  FOCUS,
  /^(?:train|do|hit) /,
  wordOf('نلعب', 'نتمرن'),
  /(?:let'?s|lets|can (?:we|i)|i want to|wanna|gonna|i'?ll) (?:do|train|hit|work)|(?:i want|give me|gimme)(?! to)/,
  wordOf(/عا[يو]زه?/, 'ابي', 'ابغي', 'بدي', 'ودي', 'اريد', 'هلعب', 'نلعب', 'هتمرن', 'خليها', 'خلينا'),
  wordOf('ممكن', /اعمل(?:لي)?/, /هات(?:لي)?/, 'اجعل', 'خلي', 'اديني'),
);
/** One workout, and not the program. */
export const A_WORKOUT = anyOf(
  /(?:خلينا|يلا|تعالي) (?:نلعب|نتمرن|نعمل)/,
  /(?:give me|gimme|i want|need) something for|حاجه (?:لل|علي ال)/,
  /(?:give me|gimme|i want|need|make me) an? (?:[\p{L}\p{N}-]+ ){0,4}(?:workout|session)(?! (?:plan|program))/u,
  /(?:ممكن|عا[يو]زه?|اعمل(?:لي)?|هات(?:لي)?|اديني|اريد|احتاج(?: الي)?|محتاجه?|ابي|ابغي|بدي) تمرينا?(?!\p{L})/u,
);
const DAY = anyOf(wordOf('today', 'tonight', 'النهارده', 'اليوم', 'الليله', 'بكره', 'instead'), TOMORROW);
const BESIDE_MUSCLES = wordOf(
  'day',
  'is',
  'and',
  'pls',
  'please',
  "let's go",
  'lets go',
  'يوم',
  'تمرين',
  'و',
  'يلا',
);

/** "Back and biceps today pls", "النهارده كتف". */
const namesOnlyMuscles = (clause: string): boolean =>
  without(without(clause, DAY), BESIDE_MUSCLES)
    .split(' ')
    .every((word) => word === '' || musclesIn(word).length > 0);

const INSTEAD = anyOf(/ instead(?! of)/, wordOf('بدل', 'بدال'));

export const pickMuscles = (day: Message['day']): LocalizedText => {
  const isLater = day === 'tomorrow';
  return {
    ar: `عشان تختار عضلات ${isLater ? 'تمرين بكرة: افتح بكرة صفحة التمرين، دوس' : 'النهارده: من صفحة التمرين دوس'} «${BUILDER.ar}» وبعدين «ركّز على عضلات معينة». خطتك زي ما هي.`,
    en: `To choose the muscles of ${isLater ? "tomorrow's workout: open the Workout tab tomorrow" : 'today: on the Workout tab'}, tap “${BUILDER.en}”, then “Target muscle group”. Your plan stays the same.`,
  };
};
const PICK_THERE: LocalizedText = {
  ar: 'والعضلات تختارها من نفس الصفحة.',
  en: 'Pick the muscles on the same page.',
};
