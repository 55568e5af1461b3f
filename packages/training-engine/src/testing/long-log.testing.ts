import type { SetEvent } from '@velmo/contracts';
import { HOUR_MS } from '../basics/numbers';
import { createSetEvent } from '../set-log/set-log';

const FIRST_MS = Date.parse('2021-01-04T17:00:00.000Z');
const SETS_A_SESSION = 25;
const HOURS_BETWEEN = 42;

const DAYS: readonly (readonly string[])[] = [
  ['barbell_bench', 'incline_db_press', 'db_lateral_raise', 'triceps_pushdown', 'plank'],
  ['barbell_deadlift', 'lat_pulldown', 'cable_row', 'db_curl', 'treadmill_run'],
  ['barbell_squat', 'leg_press', 'leg_curl', 'single_leg_rdl', 'db_calf_raise'],
];

/**
 * Years of training for benchmarks: four sessions a week, the loads rising slowly. One exercise is done side by
 * side, and one set in a hundred was deleted after it.
 */
export function longLog(count: number): { readonly events: SetEvent[]; readonly now: string } {
  const events = Array.from({ length: count }, (_, index): SetEvent => {
    const session = Math.floor(index / SETS_A_SESSION);
    const exercises = DAYS[session % DAYS.length] ?? [];
    const exerciseId = exercises[Math.floor((index % SETS_A_SESSION) / 5)] ?? 'barbell_bench';
    const startMs = FIRST_MS + session * HOURS_BETWEEN * HOUR_MS;
    const occurredMs = startMs + (index % SETS_A_SESSION) * 150_000;
    const set = createSetEvent({
      id: idOf(index),
      sessionId: idOf(count + session),
      exerciseId,
      occurredAtUtc: new Date(occurredMs).toISOString(),
      reps: exerciseId === 'plank' || exerciseId === 'treadmill_run' ? null : 6 + (index % 5),
      durationSeconds: exerciseId === 'plank' ? 45 : exerciseId === 'treadmill_run' ? 600 : null,
      rir: index % 4,
      restBeforeSeconds: 150,
      side: exerciseId === 'single_leg_rdl' ? (index % 2 === 0 ? 'left' : 'right') : 'bilateral',
    });
    const loaded = { ...set, load: { ...set.load, value: 40 + Math.floor(session / 20) * 1.25 } };
    if (index % 100 !== 50) return loaded;
    const deletedAtUtc = new Date(occurredMs + 60_000).toISOString();
    return { ...loaded, revision: 2, recordedAtUtc: deletedAtUtc, deletedAtUtc };
  });
  return {
    events,
    now: new Date(Date.parse(events.at(-1)?.occurredAtUtc ?? '') + 12 * HOUR_MS).toISOString(),
  };
}

/** As with real ids, the first digits tell most of them apart. */
function idOf(number: number): string {
  const digits = [...String(number).padStart(12, '0')].reverse().join('');
  return `${digits.slice(0, 8)}-${digits.slice(8)}-4000-8000-${digits}`;
}
