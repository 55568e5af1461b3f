import { FORM_CHECK_MAX_FRAMES, FORM_CHECK_MIN_FRAMES } from '@velmo/contracts';

/** How many stills to take of a clip: one every two seconds, and two more. */
export const frameCountFor = (seconds: number): number => inLimits(Math.round(seconds / 2) + 2);

/** The seconds at which to take them: spread evenly, without the steps to and from the phone at both ends. */
export function frameTimes(seconds: number, count = 6): readonly number[] {
  if (!Number.isFinite(seconds) || seconds <= 0) return [];
  const stills = inLimits(Math.round(count));
  const start = START * seconds;
  const step = ((END - START) * seconds) / (stills - 1);
  return Array.from({ length: stills }, (_, place) => Math.round((start + step * place) * 100) / 100);
}

const START = 0.08;
const END = 0.92;

const inLimits = (count: number): number =>
  Math.min(FORM_CHECK_MAX_FRAMES, Math.max(FORM_CHECK_MIN_FRAMES, count));
