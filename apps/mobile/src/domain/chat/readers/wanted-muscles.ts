import type { LocalizedText } from '@velmo/contracts';
import { musclesIn } from '../body-words';
import { clausesOf } from '../clauses';
import { says } from '../denials';
import { GROWTH_WORDS } from '../growth-words';
import { anyOf, without, wordOf } from '../phrases';
import type { Reader } from '../reading';
import { SORENESS_WORDS } from '../session-words';

/** "Chest today": the user picks the muscles of one workout on a screen of its own. */
export const readWantedMuscles: Reader = (message, { hints, adjustsMuscles, remaining }) => {
  const { text, day, isAboutOneSession } = message;
  const isOfToday = isAboutOneSession || hints.todayDurationMinutes !== null || INSTEAD.test(text);
  if (day === 'tomorrow' || !isOfToday || adjustsMuscles) return undefined;
  const wanted = clausesOf(remaining).filter(isWanted);
  return wanted.length > 0
    ? {
        lines: [PICK_MUSCLES],
        isAboutSession: true,
        remaining: wanted.reduce((rest, clause) => rest.replace(clause, ''), remaining),
      }
    : undefined;
};

const isWanted = (clause: string): boolean =>
  musclesIn(clause).length > 0 &&
  !SORENESS_WORDS.test(clause) &&
  !GROWTH_WORDS.test(clause) &&
  (says(clause, WISH) || namesOnlyMuscles(clause));

const WISH = anyOf(
  /(?:let'?s|lets|can (?:we|i)|i want to|wanna|gonna|i'?ll) (?:do|train|hit|work)/,
  wordOf(/عا[يو]زه?/, 'ابي', 'ابغي', 'بدي', 'ودي', 'اريد', 'هلعب', 'نلعب', 'هتمرن', 'خليها', 'خلينا'),
);
const DAY = wordOf('today', 'tonight', 'النهارده', 'اليوم', 'الليله');
const BESIDE_MUSCLES = wordOf(
  'day',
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

const PICK_MUSCLES: LocalizedText = {
  ar: 'عشان تختار عضلات النهارده: من صفحة التمرين اضغط «كيفو يكوّنلك» وبعدين «ركّز على عضلات معينة». خطتك زي ما هي.',
  en: 'To choose the muscles of today: on the Workout tab, tap “Kivo builds one”, then “Target muscle group”. Your plan stays the same.',
};
