import type { SetEvent } from '@velmo/contracts';

/** Where the sets of a workout stand in a log. */
type Places = {
  readonly sessionId: string;
  readonly places: readonly number[];
  /** How long the log was; one that has grown in place is another log. */
  readonly count: number;
};

/** Of each log the workout asked about last: to log one set, years of others are gone through once, not six times. */
const found = new WeakMap<readonly SetEvent[], Places>();

export function setsOfWorkout(log: readonly SetEvent[], sessionId: string): readonly SetEvent[] {
  return placesOf(log, sessionId).flatMap((place) => log[place] ?? []);
}

/** The log with some sets of a workout changed; the very same one when none is. */
export function changeWorkoutSets(
  log: readonly SetEvent[],
  sessionId: string,
  change: (set: SetEvent) => SetEvent,
): readonly SetEvent[] {
  const places = placesOf(log, sessionId);
  let changed: SetEvent[] | undefined;
  for (const place of places) {
    const before = log[place];
    const after = before && change(before);
    if (!after || after === before) continue;
    changed ??= [...log];
    changed[place] = after;
  }
  if (!changed) return log;
  found.set(changed, { sessionId, places, count: changed.length });
  return changed;
}

/** Puts a new revision in the place of the old one, or a new set at the end. */
export function replaceSetEvent(log: readonly SetEvent[], set: SetEvent): readonly SetEvent[] {
  // A set of the running workout is near the end of years of them.
  const index = log.findLastIndex(({ id }) => id === set.id);
  const place = index < 0 ? log.length : index;
  const replaced = [...log];
  replaced[place] = set;
  const known = found.get(log);
  if (known?.sessionId === set.sessionId && known.count === log.length) {
    const places = index < 0 ? [...known.places, place] : known.places;
    if (places.includes(place)) found.set(replaced, { ...known, places, count: replaced.length });
  }
  return replaced;
}

function placesOf(log: readonly SetEvent[], sessionId: string): readonly number[] {
  const known = found.get(log);
  if (known?.sessionId === sessionId && known.count === log.length) return known.places;
  const places: number[] = [];
  for (let place = 0; place < log.length; place++) {
    if (log[place]?.sessionId === sessionId) places.push(place);
  }
  found.set(log, { sessionId, places, count: log.length });
  return places;
}
