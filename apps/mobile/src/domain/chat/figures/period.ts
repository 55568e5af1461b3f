import { type LocalizedText, localDay, mondayOf, shiftDate } from '@velmo/contracts';
import { anyOf, wordOf } from '../phrases';

/** Days that a question is about, in the user's own time. */
export type Period = {
  /** The first and the last day; open where there is no end to them. */
  readonly from?: string;
  readonly to?: string;
  readonly name: LocalizedText;
};

const NEXT_TO_LAST = '(?:اللي فات\\p{L}*|الماضي\\p{L}*|السابق\\p{L}*|المنصرم)';

const LAST_WEEK = anyOf(
  /last week|past week/,
  new RegExp(`(?:ال)?اسبوع ${NEXT_TO_LAST}|الاسبوع القديم`, 'u'),
);
const LAST_MONTH = anyOf(/last month|past month/, new RegExp(`(?:ال)?شهر ${NEXT_TO_LAST}`, 'u'));
const YESTERDAY = wordOf('yesterday', 'امبارح', 'مبارح', 'امس');
const TODAY = wordOf('today', 'النهارده', 'النهاردا', 'اليوم');
const THIS_WEEK = anyOf(/this week/, wordOf('الاسبوع'), /اسبوعي(?!\p{L})/u);
const THIS_MONTH = anyOf(/this month/, wordOf('الشهر'));
const THIS_YEAR = anyOf(/this year/, wordOf('السنه', 'العام'));

/** What a question is about when it names no time. */
export const EVER: Period = { name: { ar: 'من أول ما بدأت', en: 'Since you started' } };

export function periodIn(text: string, now: string, timezone: string): Period {
  const today = localDay(now, timezone);
  const monday = mondayOf(today);
  const firstOfMonth = `${today.slice(0, 7)}-01`;
  const lastOfMonth = shiftDate(firstOfMonth, -1);
  const periods: readonly (readonly [RegExp, Period])[] = [
    [
      LAST_WEEK,
      {
        from: shiftDate(monday, -7),
        to: shiftDate(monday, -1),
        name: { ar: 'الأسبوع اللي فات', en: 'Last week' },
      },
    ],
    [
      LAST_MONTH,
      {
        from: `${lastOfMonth.slice(0, 7)}-01`,
        to: lastOfMonth,
        name: { ar: 'الشهر اللي فات', en: 'Last month' },
      },
    ],
    [
      YESTERDAY,
      { from: shiftDate(today, -1), to: shiftDate(today, -1), name: { ar: 'امبارح', en: 'Yesterday' } },
    ],
    [TODAY, { from: today, name: { ar: 'النهارده', en: 'Today' } }],
    [THIS_WEEK, { from: monday, name: { ar: 'الأسبوع ده', en: 'This week' } }],
    [THIS_MONTH, { from: firstOfMonth, name: { ar: 'الشهر ده', en: 'This month' } }],
    [THIS_YEAR, { from: `${today.slice(0, 4)}-01-01`, name: { ar: 'السنة دي', en: 'This year' } }],
  ];
  return periods.find(([words]) => words.test(text))?.[1] ?? EVER;
}

/** This week and the last one, or the months. */
export const periodsToCompare = (question: string, now: string, timezone: string): readonly Period[] =>
  (/month|شهر/.test(question) ? ['this month', 'last month'] : ['this week', 'last week']).map((name) =>
    periodIn(name, now, timezone),
  );

export const isWithin = (day: string, { from = '', to = day }: Period): boolean => day >= from && day <= to;
