import { weekdayOf } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { isCareFirst, textList } from '@velmo/training-engine';
import type { TodayHints } from '../../domain/coach/chat/today-hints';
import { STYLE_SHORT } from '../../domain/training/style/training-labels';
import { weekdayName } from '../../domain/training/week/adherence';
import { useAppState } from '../../store/app-context';
import type { ChangeLine } from './ChangeList';
import type { ReplyLanguage } from './turn';
import { type ReplyWords, useReplyLocale } from './use-reply-words';

/** Of more days off it is enough how many they are. */
const MOST_NAMED = 3;
const weekdaysOf = (days: readonly string[]) => textList(days.map((day) => weekdayName(weekdayOf(day))));

/** What would be different in one workout, a line each. */
export function useHintLines(
  { durationMinutes, energy, soreness, sleep, crowded, painPatterns, makeUpDay, restDays, style }: TodayHints,
  language: ReplyLanguage,
  words: ReplyWords,
): ChangeLine[] {
  const locale = useReplyLocale(language);
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  const sore = MUSCLES.filter(({ id }) => soreness.some(({ muscleId }) => muscleId === id));
  const lines: readonly (readonly [ChangeLine['icon'], string | false | undefined])[] = [
    [
      'time-outline',
      durationMinutes !== null &&
        words(
          { ar: 'مدة التمرين: {minutes}', en: 'Duration: {minutes}' },
          { minutes: countMessage('minutes', durationMinutes, locale) },
        ),
    ],
    ['battery-half-outline', energy !== null && words(ENERGY[energy])],
    [
      'body-outline',
      sore.length > 0 &&
        words(
          {
            ar: 'عضلات متكسّرة ({muscles}): مجموعات أقل وأخف، والتمارين الأساسية زي ما هي',
            en: 'Sore ({muscles}): fewer and lighter sets, but your main lifts stay',
          },
          { muscles: words(textList(sore.map(({ name }) => name))) },
        ),
    ],
    [
      'moon-outline',
      sleep === 'poor' &&
        words({
          ar: 'نومك كان وحش: في التمارين التقيلة وقّف قبل المعتاد بعدّة واحدة',
          en: 'You slept badly: on heavy lifts, stop one rep earlier than usual',
        }),
    ],
    [
      'people-outline',
      crowded &&
        words({
          ar: 'الجيم زحمة: التمارين الأساسية زي ما هي، والباقي تقدر تبدّله ببديل جاهز',
          en: 'Crowded gym: your main lifts stay, the rest can be swapped',
        }),
    ],
    [
      'medkit-outline',
      painPatterns.length > 0 &&
        words(
          isInCare
            ? { ar: 'مجموعة واحدة من كل تمرين', en: 'One set of each exercise' }
            : {
                ar: 'هنشيل الحركات اللي بتحمّل على مكان الألم',
                en: 'Without movements that load the painful area',
              },
        ),
    ],
    [
      'calendar-outline',
      makeUpDay !== null &&
        words({ ar: 'يوم تعويض: {day}', en: 'Catch-up day: {day}' }, { day: words(weekdaysOf([makeUpDay])) }),
    ],
    [
      'calendar-outline',
      restDays.length > 0 &&
        words(
          { ar: 'من غير تمرين: {days}', en: 'No training: {days}' },
          {
            days:
              restDays.length > MOST_NAMED
                ? countMessage('days', restDays.length, locale)
                : words(weekdaysOf(restDays)),
          },
        ),
    ],
    [
      'barbell-outline',
      style !== null &&
        words(
          { ar: 'أسلوب التمرين ده: {style}', en: "This workout's style: {style}" },
          { style: words(STYLE_SHORT[style]) },
        ),
    ],
  ];
  return lines.flatMap(([icon, text]) => (text ? [lineOf(icon, text)] : []));
}

/** "Low energy: fewer sets": the reason is only named, the change is what counts. */
function lineOf(icon: ChangeLine['icon'], text: string): ChangeLine {
  const colon = text.indexOf(': ');
  return colon < 0 ? { icon, text } : { icon, about: text.slice(0, colon), text: text.slice(colon + 2) };
}

const ENERGY = {
  low: {
    ar: 'طاقتك قليلة: مجموعات أقل، وكل مجموعة تقف بدري',
    en: 'Low energy: fewer sets, and you stop each one earlier',
  },
  high: { ar: 'طاقتك عالية النهارده', en: 'High energy today' },
  normal: { ar: 'طاقة عادية', en: 'Normal energy' },
} as const;
