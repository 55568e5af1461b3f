import { groupBy, type LocalizedText, type Weeks } from '@velmo/contracts';
import { isMobilityWorkout } from '../../basics/mobility-workout';
import { type DatedSession, monthOfWeek, type TrainingWeek, weeksOfMonth } from './training-weeks';

export type Achievement = {
  readonly id: string;
  readonly title: LocalizedText;
  /** The end of the workout that earned it. */
  readonly earnedAtUtc: string;
};

const FIRST_CARDIO_SECONDS = 300;
const CARDIO_WEEK_SECONDS = 150 * 60;

/** What can be earned. */
export const ACHIEVEMENT_TITLES = {
  'sessions-1': { ar: 'أول تمرين خلّصته', en: 'First workout' },
  'goal-week': { ar: 'أول أسبوع كامل خلّصت كل تمارينه', en: 'First full week with every workout done' },
  'first-mobility': { ar: 'أول جلسة مرونة', en: 'First mobility session' },
  'first-cardio': { ar: 'أول كارديو', en: 'First cardio session' },
  'sessions-10': { ar: 'خلّصت ١٠ تمارين', en: '10 completed workouts' },
  'four-consistent-weeks': { ar: '٤ أسابيع التزام ورا بعض', en: 'Four consistent weeks' },
  'consistent-month': { ar: 'شهر خلّصت فيه كل تمارينك', en: 'A month with every workout done' },
  'cardio-150-week': { ar: '١٥٠ دقيقة كارديو في أسبوع', en: '150 cardio minutes in a week' },
  'sessions-25': { ar: 'خلّصت ٢٥ تمرين', en: '25 completed workouts' },
  'twelve-consistent-weeks': { ar: '١٢ أسبوع التزام ورا بعض', en: 'Twelve consistent weeks' },
  'sessions-50': { ar: 'خلّصت ٥٠ تمرين', en: '50 completed workouts' },
  'three-consistent-months': { ar: '٣ شهور التزام ورا بعض', en: 'Three consistent months' },
  'sessions-100': { ar: 'خلّصت ١٠٠ تمرين', en: '100 completed workouts' },
} as const satisfies Readonly<Record<string, LocalizedText>>;

export type AchievementId = keyof typeof ACHIEVEMENT_TITLES;

const SESSION_COUNTS = [1, 10, 25, 50, 100] as const;

/**
 * What the user has earned. The order is a promise: a notice about a workout names the last achievement that it
 * earned.
 */
export function achievementsOf(
  sessions: readonly DatedSession[],
  weeks: readonly TrainingWeek[],
  profile: Weeks,
): readonly Achievement[] {
  const goalWeeks = weeks
    .filter(({ isShort, metAtUtc }) => !isShort || metAtUtc !== undefined)
    .map(({ metAtUtc }) => metAtUtc);
  const goalMonths = [...groupBy(weeks, ({ week }) => monthOfWeek(week))].map(([month, ofMonth]) =>
    whenMonthWasMet(ofMonth, weeksOfMonth(month, profile).length),
  );
  const firstWith = (isEnough: (session: DatedSession) => boolean) => sessions.find(isEnough)?.finishedAt;
  return [
    ...SESSION_COUNTS.flatMap((count) => earned(`sessions-${count}`, sessions[count - 1]?.finishedAt)),
    ...earned(
      'first-cardio',
      firstWith(({ cardioSeconds }) => cardioSeconds >= FIRST_CARDIO_SECONDS),
    ),
    ...earned(
      'first-mobility',
      firstWith(({ mobilitySeconds, session }) => isMobilityWorkout(mobilitySeconds, session.plan)),
    ),
    ...earned('cardio-150-week', whenCardioWeekWasMet(sessions)),
    ...earned('four-consistent-weeks', whenRunWasMet(goalWeeks, 4)),
    ...earned('goal-week', weeks.find(isWhole)?.metAtUtc),
    ...earned('twelve-consistent-weeks', whenRunWasMet(goalWeeks, 12)),
    ...earned('consistent-month', whenRunWasMet(goalMonths, 1)),
    ...earned('three-consistent-months', whenRunWasMet(goalMonths, 3)),
  ];
}

const earned = (id: AchievementId, earnedAtUtc: string | undefined): readonly Achievement[] =>
  earnedAtUtc === undefined ? [] : [{ id, title: ACHIEVEMENT_TITLES[id], earnedAtUtc }];

function whenCardioWeekWasMet(sessions: readonly DatedSession[]): string | undefined {
  let week = '';
  let seconds = 0;
  return sessions.find((session) => {
    seconds = session.cardioSeconds + (session.week === week ? seconds : 0);
    week = session.week;
    return seconds >= CARDIO_WEEK_SECONDS;
  })?.finishedAt;
}

/** Who began in the middle of a week has done what was left of it. */
const isWhole = ({ goal, asked, metAtUtc }: TrainingWeek): boolean =>
  metAtUtc !== undefined && asked === goal;

/** A month is met with the last of its weeks, if all of them are, apart from a short one. */
function whenMonthWasMet(weeks: readonly TrainingWeek[], length: number): string | undefined {
  const whole = weeks.filter(({ isShort }) => !isShort);
  return weeks.length === length && whole.every(isWhole) ? whole.at(-1)?.metAtUtc : undefined;
}

/** When so many goals in a row were met for the first time, from the moment of each that was met. */
function whenRunWasMet(goals: readonly (string | undefined)[], length: number): string | undefined {
  let run = 0;
  return goals.find((metAtUtc) => {
    run = metAtUtc === undefined ? 0 : run + 1;
    return run === length;
  });
}
