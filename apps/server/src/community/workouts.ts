import { checks, type LocalizedText } from '@velmo/contracts';
import type { Database } from '../database';
import { isSample, sampleWorkouts } from './samples';
import type { Workout } from './workout';

type Row = {
  readonly title: string;
  readonly localized: string | null;
  readonly focus: string | null;
  readonly completed_at: string;
  readonly local_date: string;
};

const ANY_WORKOUT: LocalizedText = { ar: 'تمرين', en: 'Workout' };
const planTitle = checks.localizedText(1, 200);

/**
 * The completed workouts that an account has synced since a moment, the latest first. One from a phone whose clock is years
 * ahead would stand above all others for as long.
 */
export function workoutsOf(database: Database, accountId: string, since: string): readonly Workout[] {
  if (isSample(accountId)) return sampleWorkouts(accountId, since);
  return database
    .all<Row>(
      `SELECT entity ->> '$.payload.title' AS title,
              entity -> '$.payload.sourceSnapshot.plan.title' AS localized,
              entity ->> '$.payload.sourceSnapshot.plan.focus' AS focus,
              entity ->> '$.payload.completedAt' AS completed_at, entity ->> '$.payload.localDate' AS local_date
       FROM entities
       WHERE account_id = ? AND type = 'workout' AND entity ->> '$.payload.status' = 'completed'
         AND julianday(completed_at) BETWEEN julianday(?) AND julianday('now')
       ORDER BY julianday(completed_at) DESC`,
      [accountId, since],
    )
    .map((row) => ({ title: titleOf(row), completedAt: row.completed_at, localDate: row.local_date }));
}

function titleOf({ title, localized, focus }: Row): LocalizedText {
  // That somebody is in care is for their helpers alone.
  if (focus === 'care') return ANY_WORKOUT;
  // A phone may have sent anything as its plan, and one title that isn't a text would hide all friends from the others.
  return planTitle.safeParse(localized && JSON.parse(localized)).data ?? { ar: title, en: title };
}
