/*
 * Replays the last sixty days of a year of sample training and prints a line of JSON for each day:
 * what the app derives from the state as it stood then. Each pass starts from the sets of the pass
 * before, adds those that came since and at random corrects, drops, deletes or backdates one. So
 * the order of the passes matters, as does that of the calls to `random`, which share one seed.
 */
import { recordSets } from '@velmo/training-engine';
import { deriveTrainingNotices } from '../../apps/mobile/src/domain/coach/notices/training-notices';
import { deriveWeeklyReview } from '../../apps/mobile/src/domain/coach/weekly-review';
import { progressMetrics } from '../../apps/mobile/src/domain/progress/progress-metrics';
import { REGULAR_PLAN } from '../../apps/mobile/src/domain/training/plans/plan-cache';
import { planForState } from '../../apps/mobile/src/domain/training/plans/todays-plan';
import { withYears } from '../../apps/mobile/src/screens/developer/sample-years';
import type { AppState } from '../../apps/mobile/src/state/app-state';
import { initialState } from '../../apps/mobile/src/state/initial-state';

let seed = 7;
/**
 * The mask keeps the seed at 31 bits and never negative, so results lie between 0 and 1, in the
 * same order in each run.
 */
const random = () => {
  seed = (Math.imul(seed, 1103515245) + 12345) & 0x7fffffff;
  return seed / 0x7fffffff;
};
const fresh = initialState();
let state: AppState = withYears(
  {
    ...fresh,
    onboardingDone: true,
    notifications: true,
    nutritionEnabled: true,
    timezone: 'Africa/Cairo',
    profile: { ...fresh.profile, birthYear: 1990, goal: 'hypertrophy', experience: 'intermediate' },
  },
  1,
);
const days = 60;
const all = state;
const DAY = 86400000;
const end = Date.parse(all.sets.at(-1)!.occurredAtUtc);
for (let day = days; day >= 0; day--) {
  const upTo = end - day * DAY + 4 * 3600_000;
  const now = new Date(upTo).toISOString();
  const had = new Set(state === all ? [] : state.sets.map(({ id }) => id));
  const fresh = all.sets.filter((s) => Date.parse(s.occurredAtUtc) <= upTo && !had.has(s.id));
  // The first pass takes the sets as they are. Later ones vary: 8 reps become 6 to 10, a load of
  // 100 becomes 85 to 115, and a load of zero or none stays.
  let sets =
    state === all
      ? fresh
      : [
          ...state.sets,
          ...fresh.map((s) => ({
            ...s,
            reps: (s.reps ?? 0) > 0 ? Math.max(1, (s.reps ?? 1) + Math.round(random() * 4 - 2)) : s.reps,
            load: { ...s.load, value: s.load.value && Math.round(s.load.value * (0.85 + random() * 0.3)) },
          })),
        ];
  // Corrections, deletions, late ones.
  if (random() < 0.5 && sets.length > 50) {
    // Of 200 sets, this mostly picks one of the last 30 or so, and three times in ten one from
    // nearly the whole history.
    const i = sets.length - 1 - Math.floor(random() * (random() < 0.3 ? sets.length - 1 : 30));
    const s = sets[i]!;
    sets = sets.map((e, k) =>
      k === i ? { ...s, revision: s.revision + 1, recordedAtUtc: now, reps: (s.reps ?? 5) + 1 } : e,
    );
  }
  // Leaves no trace, unlike the deletion below: a set of the sample year is then missing from
  // `had` and comes in again the next day.
  if (random() < 0.3) {
    const i = sets.length - 1 - Math.floor(random() * 40);
    sets = sets.filter((_, k) => k !== i);
  }
  if (random() < 0.3) {
    const i = sets.length - 1 - Math.floor(random() * 40);
    const s = sets[i]!;
    sets = sets.map((e, k) =>
      k === i ? { ...s, revision: s.revision + 1, recordedAtUtc: now, deletedAtUtc: now } : e,
    );
  }
  if (random() < 0.3) {
    const s = sets.at(-1 - Math.floor(random() * 200))!;
    sets = [
      ...sets,
      {
        ...s,
        id: `late${day}`,
        occurredAtUtc: new Date(Date.parse(s.occurredAtUtc) + 1000).toISOString(),
        recordedAtUtc: now,
        side: random() < 0.5 ? 'left' : s.side,
      },
    ];
  }
  // Only sets carry their changes over. A session without an end parses to NaN, which fails the
  // comparison and keeps it out.
  state = {
    ...all,
    sets,
    sessions: all.sessions.filter((s) => Date.parse(s.finishedAt ?? '') <= upTo),
    meals: all.meals.filter((m) => Date.parse(m.occurredAt) <= upTo),
  };
  const out = {
    day,
    notices: deriveTrainingNotices(state, now),
    review: deriveWeeklyReview({ ...state, now } as never),
    metrics: progressMetrics(state, now),
    records: recordSets(state.sets, now),
    plan: planForState(state, now, false, REGULAR_PLAN),
  };
  console.log(JSON.stringify(out));
}
