import { type CoachClientSummary, mondayOf, type SetEvent } from '@velmo/contracts';
import { estimatedOneRepMax, loadToKg, performedSets, setsSince, workoutDays } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { lastWeeks, summaryStartMs } from './summary-weeks';

const MAIN_LIFTS = ['barbell_squat', 'barbell_bench', 'barbell_deadlift', 'barbell_ohp', 'barbell_row'];
const MOST_LIFTS = 6;
/** Sets of more say too little about strength. */
const MOST_REPS = 12;
const MOST_KG = 1000;

type Lift = { readonly exerciseId: string; sets: number; readonly bestKg: Map<string, number> };

/** The best estimated one-rep maximum of each week, of the main lifts and then of what the user trains most. */
export function strengthSummary(
  { sets, timezone }: Pick<AppState, 'sets' | 'timezone'>,
  nowMs: number,
): NonNullable<CoachClientSummary['strength']> {
  const lifts = new Map<string, Lift>();
  const weekOf = weekFinder();
  const dayOf = workoutDays(timezone);
  const performed = performedSets(sets, new Date(nowMs).toISOString());
  for (const set of setsSince(performed, summaryStartMs(nowMs) + 1)) {
    const kg = oneRepMaxOf(set);
    if (kg === undefined) continue;
    const { exerciseId } = set;
    const lift = lifts.get(exerciseId) ?? { exerciseId, sets: 0, bestKg: new Map() };
    const week = weekOf(dayOf(set));
    lift.sets += 1;
    lift.bestKg.set(week, Math.max(kg, lift.bestKg.get(week) ?? 0));
    lifts.set(exerciseId, lift);
  }
  const shown = [...lifts.values()].sort(byImportance).slice(0, MOST_LIFTS);
  return {
    lifts: shown.map(({ exerciseId, bestKg }) => ({
      exerciseId,
      points: lastWeeks(bestKg).map(([week, kg]) => ({ week, e1rmKg: Math.round(kg * 2) / 2 })),
    })),
  };
}

/** A day has dozens of sets, and its Monday takes longer to find than all else about them. */
function weekFinder(): (day: string) => string {
  const weeks = new Map<string, string>();
  return (day) => {
    const week = weeks.get(day) ?? mondayOf(day);
    weeks.set(day, week);
    return week;
  };
}

/** Undefined for a set that says nothing of strength. */
function oneRepMaxOf({ kind, completion, reps, load }: SetEvent): number | undefined {
  if (kind !== 'working' || completion !== 'completed') return undefined;
  // More help is less strength.
  if (load.semantics === 'assistance') return undefined;
  const kg = loadToKg(load);
  if (!kg || reps === null || reps < 1 || reps > MOST_REPS) return undefined;
  return Math.min(MOST_KG, estimatedOneRepMax(kg, reps));
}

function byImportance(a: Lift, b: Lift): number {
  const order = rankOf(a) - rankOf(b) || b.sets - a.sets;
  return order || (a.exerciseId < b.exerciseId ? -1 : 1);
}

function rankOf({ exerciseId }: Lift): number {
  const place = MAIN_LIFTS.indexOf(exerciseId);
  return place < 0 ? MAIN_LIFTS.length : place;
}
