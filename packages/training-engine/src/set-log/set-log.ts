import { canonicalJson, MOBILITY_MODALITIES, type SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { localeOrder } from '../reasons/text-order';
import { firstById } from '../selection/eligibility';

const KG_PER_POUND = 0.453_592_37;

/** Reps in reserve that an effort in words stands for. */
const RIR_OF_LABEL = { easy: 4, moderate: 2, hard: 1 } as const;

type Load = SetEvent['load'];
type Effort = Pick<SetEvent, 'rir' | 'rpe' | 'effortLabel'>;
type NewSetEvent = Partial<SetEvent> & Pick<SetEvent, 'exerciseId' | 'occurredAtUtc'>;

/** A set with the usual values wherever none is given. */
export function createSetEvent(fields: NewSetEvent): SetEvent {
  const exercise = firstById(EXERCISES).get(fields.exerciseId);
  return {
    id: '',
    sessionId: '',
    userId: 'local',
    revision: 1,
    variantId: fields.exerciseId,
    equipmentInstanceId: null,
    recordedAtUtc: fields.occurredAtUtc,
    source: 'manual',
    kind: usualKind(exercise),
    completion: 'completed',
    side: 'bilateral',
    pairedSetId: null,
    reps: null,
    durationSeconds: null,
    load: {
      value: null,
      unit: 'kg',
      semantics: exercise?.loadSemantics ?? 'unknown',
      bodyweightKg: null,
      bandId: null,
      equipmentCalibrationId: null,
    },
    rir: null,
    rpe: null,
    effortLabel: null,
    effortSource: 'unknown',
    restBeforeSeconds: null,
    techniqueChange: null,
    painReported: false,
    note: null,
    parentClusterId: null,
    deletedAtUtc: null,
    ...fields,
  };
}

/**
 * The sets performed as of `now`, by time and then id. Of each set its newest revision counts; deleted and
 * planned sets are left out. The same records give the same answer in whatever order they come.
 */
export function latestSetEvents(events: readonly SetEvent[], now: string): SetEvent[] {
  const nowMs = Date.parse(now);
  return isFolded(events, nowMs) ? [...events] : fold(events, nowMs);
}

/** The load in kilograms, to the gram; null when none was recorded. */
export function loadToKg(load: Pick<Load, 'value' | 'unit'> | null | undefined): number | null {
  const value = load?.value;
  if (typeof value !== 'number' || !Number.isFinite(value) || value < 0) return null;
  return Math.round(value * (load?.unit === 'lb' ? KG_PER_POUND : 1) * 1000) / 1000;
}

/** Reps in reserve, however the user told the effort. */
export function rirOf({ rir, rpe, effortLabel }: Effort): number | null {
  if (Number.isFinite(rir)) return rir;
  if (typeof rpe === 'number' && Number.isFinite(rpe)) return 10 - rpe;
  return effortLabel ? RIR_OF_LABEL[effortLabel] : null;
}

/** Whether exercises of this modality prepare the body and don't train muscles. */
export const isMobilityModality = (modality: string | undefined): boolean =>
  (MOBILITY_MODALITIES as readonly (string | undefined)[]).includes(modality);

function usualKind(exercise: ExerciseRecord | undefined): SetEvent['kind'] {
  if (exercise?.modality === 'cardio') return 'cardio';
  return exercise?.modality === 'stability' || isMobilityModality(exercise?.modality) ? 'skill' : 'working';
}

/** The folded logs, each with the time of its last record: the app asks about the same one many times. */
const foldedUntil = new WeakMap<readonly SetEvent[], number>();

/** Most logs are stored folded; seeing that costs one pass. */
function isFolded(events: readonly SetEvent[], nowMs: number): boolean {
  const knownMs = foldedUntil.get(events);
  if (knownMs !== undefined) return knownMs <= nowMs;
  let lastMs = Number.NEGATIVE_INFINITY;
  const ids = new Set<string>();
  let previous: SetEvent | undefined;
  let previousMs = Number.NEGATIVE_INFINITY;
  for (const event of events) {
    const occurredMs = Date.parse(event.occurredAtUtc);
    const writtenMs = Math.max(occurredMs, recordedMs(event, occurredMs));
    if (!isPerformed(event) || !(writtenMs <= nowMs)) return false;
    lastMs = Math.max(lastMs, writtenMs);
    if (ids.has(event.id) || (previous && isBefore(event, occurredMs, previous, previousMs))) return false;
    ids.add(event.id);
    previous = event;
    previousMs = occurredMs;
  }
  foldedUntil.set(events, lastMs);
  return true;
}

function fold(events: readonly SetEvent[], nowMs: number): SetEvent[] {
  const chosen = new Map<string, SetEvent>();
  for (const event of events) {
    // A revision written later doesn't exist yet; one without a readable time never does.
    if (!(Date.parse(event.recordedAtUtc) <= nowMs)) continue;
    const rival = chosen.get(event.id);
    if (!rival || isNewer(event, rival)) chosen.set(event.id, event);
  }
  return [...chosen.values()]
    .map((event) => ({ event, occurredMs: Date.parse(event.occurredAtUtc) }))
    .filter(({ event, occurredMs }) => isPerformed(event) && occurredMs <= nowMs)
    .sort((a, b) => a.occurredMs - b.occurredMs || localeOrder(a.event.id, b.event.id))
    .map(({ event }) => event);
}

const isPerformed = (event: SetEvent): boolean => !event.deletedAtUtc && event.completion !== 'planned';

/** Most sets are recorded as they are done, and a date is costly to read. */
const recordedMs = (event: SetEvent, occurredMs: number): number =>
  event.recordedAtUtc === event.occurredAtUtc ? occurredMs : Date.parse(event.recordedAtUtc);

const isBefore = (event: SetEvent, eventMs: number, other: SetEvent, otherMs: number): boolean =>
  eventMs < otherMs || (eventMs === otherMs && localeOrder(event.id, other.id) < 0);

/** Two devices can write the same revision; then the later one counts, and of twins the greater text. */
function isNewer(event: SetEvent, rival: SetEvent): boolean {
  if (event.revision !== rival.revision) return event.revision > rival.revision;
  const laterMs = Date.parse(event.recordedAtUtc) - Date.parse(rival.recordedAtUtc);
  return laterMs === 0 ? canonicalJson(event) > canonicalJson(rival) : laterMs > 0;
}
