import { groupBy, MS_PER_DAY } from '@velmo/contracts';
import { latestSetEvents } from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';

const SESSIONS_TO_JUDGE = 2;
const FEWEST_REPS = 6;
/** By then it is worth another try. */
const REMEMBERED_DAYS = 42;

/** What the user did only a few times in each of the last sessions. Where there is no load, it can't be made lighter. */
export function tooHardIds({ events, now }: Pick<PlanningRequest, 'events' | 'now'>): ReadonlySet<string> {
  const sinceMs = Date.parse(now) - REMEMBERED_DAYS * MS_PER_DAY;
  const done = latestSetEvents(events, now).filter(
    ({ kind, occurredAtUtc }) => kind === 'working' && Date.parse(occurredAtUtc) > sinceMs,
  );
  const ids = [...groupBy(done, ({ exerciseId }) => exerciseId)].flatMap(([id, sets]) => {
    const sessions = [...groupBy(sets, ({ sessionId }) => sessionId).values()].slice(-SESSIONS_TO_JUDGE);
    const reps = sessions.flat().flatMap((set) => set.reps ?? []);
    const isJudged = sessions.length === SESSIONS_TO_JUDGE && reps.length > 0;
    return isJudged && Math.max(...reps) < FEWEST_REPS ? [id] : [];
  });
  return new Set(ids);
}
