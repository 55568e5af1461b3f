import {
  type LocalizedText,
  MS_PER_MINUTE,
  type SocialProfile,
  type TogetherProgress,
} from '@velmo/contracts';
import type { Workout } from './workout';

const MS_PER_DAY = 24 * 60 * MS_PER_MINUTE;
const SETS = 18;
const MINUTES_PER_SET = 2;

type Sample = {
  readonly profile: SocialProfile;
  /** The days between two workouts, and what they are called. */
  readonly everyDays: number;
  readonly titles: readonly LocalizedText[];
};

const sample = (username: string, displayName: string): SocialProfile => ({
  username,
  displayName,
  timezone: 'Africa/Cairo',
  availability: [0, 1, 2, 3, 4, 5, 6].map((day) => ({ day, start: '17:00', end: '22:00' })),
  shareAvailability: true,
  shareWorkouts: true,
  shareStarts: true,
  receiveStarts: true,
  friendNudges: true,
  friendBoard: true,
});

const FULL_BODY: LocalizedText = { ar: 'تمرين الجسم كله', en: 'Full body' };

/** People who are there for whoever tries the app alone. They say yes to everything. */
const SAMPLES: ReadonlyMap<string, Sample> = new Map([
  [
    '5a3b1c00-0000-4000-8000-000000000001',
    {
      profile: sample('sample_sara', 'سارة (تجربة)'),
      everyDays: 2,
      titles: [FULL_BODY, { ar: 'رجلين وبطن', en: 'Legs and abs' }],
    },
  ],
  [
    '5a3b1c00-0000-4000-8000-000000000002',
    {
      profile: sample('sample_omar', 'عمر (تجربة)'),
      everyDays: 3,
      titles: [
        { ar: 'دفع', en: 'Push' },
        { ar: 'سحب', en: 'Pull' },
        { ar: 'رجل', en: 'Legs' },
      ],
    },
  ],
]);

export const isSample = (accountId: string): boolean => SAMPLES.has(accountId);

export const sampleProfiles = (): readonly (readonly [string, SocialProfile])[] =>
  [...SAMPLES].map(([id, { profile }]) => [id, profile]);

/** The latest first, each in the evening of its day. */
export function sampleWorkouts(accountId: string, since: string): readonly Workout[] {
  const { everyDays, titles } = SAMPLES.get(accountId) ?? { everyDays: 1, titles: [] };
  const today = Math.floor(Date.now() / MS_PER_DAY);
  const workouts: Workout[] = [];
  for (let day = today - 1; titles.length > 0; day--) {
    const completedAt = new Date((day + 0.75) * MS_PER_DAY).toISOString();
    if (completedAt < since) break;
    const turn = Math.floor(day / everyDays);
    if (day % everyDays === 0) {
      const title = titles[turn % titles.length] ?? FULL_BODY;
      workouts.push({ title, completedAt, localDate: completedAt.slice(0, 10) });
    }
  }
  return workouts;
}

/** One set every two minutes. */
export function sampleProgress(joinedAt: string): TogetherProgress {
  const minutes = Math.max(0, (Date.now() - Date.parse(joinedAt)) / MS_PER_MINUTE);
  const setsDone = Math.min(SETS, Math.floor(minutes / MINUTES_PER_SET));
  const finished = setsDone === SETS;
  return { setsDone, setsPlanned: SETS, exerciseId: finished ? null : 'barbell_squat', finished };
}
