import { round1, round2, type SetEvent } from '@velmo/contracts';
import { normalizeSetEvent } from '@velmo/training-engine';
import { typedNumber } from '../../basics/units/keypad-entry';
import { distanceIn, type LengthUnit, metersFrom } from '../../person/body/body-units';
import type { EntryFault } from '../entry/entered-set';

/** What stands in the fields of a bout of cardio, each as "12.5"; empty where there is nothing. */
export type CardioTexts = {
  /** Minutes, or seconds for a round of intervals. */
  readonly time: string;
  /** In km or miles. */
  readonly distance: string;
  readonly incline: string;
  readonly level: string;
  readonly heartRate: string;
  readonly rpe: string;
};

export type CardioUnits = { readonly intervals: boolean; readonly length: LengthUnit };

/** The fields of a bout as it stands. One that is still to do begins with what its plan, or the last time, says. */
export function cardioTexts(
  set: SetEvent,
  { intervals, length }: CardioUnits,
  aim: { readonly incline?: number | null | undefined; readonly level?: number | null | undefined } = {},
): CardioTexts {
  const isPlanned = set.completion === 'planned';
  const seconds = set.durationSeconds;
  const shown = (value: number | null | undefined, round = Math.round) =>
    typeof value === 'number' ? String(round(value)) : '';
  return {
    time: shown(seconds !== null && !intervals ? seconds / 60 : seconds, round1),
    distance: shown(set.distanceMeters && distanceIn(set.distanceMeters, length), round2),
    incline: shown(set.incline ?? (isPlanned ? aim.incline : null), round1),
    level: shown(set.level ?? (isPlanned ? aim.level : null)),
    heartRate: shown(set.avgHeartRate),
    rpe: shown(set.rpe),
  };
}

/** The seconds and metres that the fields hold, as far as they can be read. */
export function cardioAmounts(
  { time, distance }: Pick<CardioTexts, 'time' | 'distance'>,
  { intervals, length }: CardioUnits,
): { readonly seconds: number | null; readonly meters: number | null } {
  const amount = typedNumber(time, 0, intervals ? 3600 : 600);
  const far = typedNumber(distance, 0, 500);
  return {
    seconds: amount === null ? null : Math.round(intervals ? amount : amount * 60),
    meters: far === null ? null : Math.round(metersFrom(far, length)),
  };
}

/** The planned bout as the user typed it, done now. Its time is all that it needs. */
export function enteredCardio(
  planned: SetEvent,
  texts: CardioTexts,
  units: CardioUnits,
  now: string,
): SetEvent | EntryFault {
  const { seconds, meters } = cardioAmounts(texts, units);
  const isDownhill = /^\s*[-−]/.test(texts.incline);
  const slope = optional(texts.incline.replace(/^\s*[-−]/, ''), 0, isDownhill ? 10 : 40);
  const incline = slope && isDownhill ? -slope : slope;
  const level = optional(texts.level, 0, 100);
  const avgHeartRate = optional(texts.heartRate, 30, 250);
  const rpe = optional(texts.rpe, 1, 10);
  const isBad =
    !seconds ||
    (texts.distance.trim() !== '' && meters === null) ||
    [incline, level, avgHeartRate, rpe].includes(undefined);
  if (isBad) return 'numbers';

  const done: SetEvent = {
    ...planned,
    revision: planned.revision + 1,
    completion: 'completed',
    occurredAtUtc: now,
    recordedAtUtc: now,
    reps: null,
    durationSeconds: seconds,
    distanceMeters: meters,
    incline: incline ?? null,
    level: level ?? null,
    avgHeartRate: avgHeartRate ?? null,
    rpe: rpe ?? null,
    effortSource: rpe === null ? 'unknown' : 'reportedRpe',
  };
  return normalizeSetEvent(done, { now }).ok ? done : 'values';
}

/** Null for an empty field, undefined for one that can't be read. */
function optional(text: string, min: number, max: number): number | null | undefined {
  return text.trim() === '' ? null : (typedNumber(text, min, max) ?? undefined);
}
