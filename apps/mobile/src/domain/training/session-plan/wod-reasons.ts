import type { PlanBlock } from '@velmo/training-engine';

// The workout of the day has no place of its own in a plan: its first block says what it is, and each of its movements
// says how much.
const MARKER = 'CROSSFIT_WOD';
const MOVE = 'CROSSFIT_MOVE';

/** A block in the place of another one, which takes over its part in the workout of the day. */
export function inWodPlaceOf(old: PlanBlock, block: PlanBlock): PlanBlock {
  const marker = reasonOf(old, MARKER);
  const oldMove = reasonOf(old, MOVE);
  if (!marker && !oldMove) return block;
  // The load belongs to the exercise that has left.
  const { load: _old, ...dose } = oldMove?.args ?? {};
  const move = oldMove && {
    code: MOVE,
    args: { from: old.exerciseId, ...dose, ...reasonOf(block, MOVE)?.args },
  };
  const others = block.reasons.filter(({ code }) => code !== MARKER && code !== MOVE);
  return { ...block, reasons: [...(marker ? [marker] : []), ...(move ? [move] : []), ...others] };
}

/**
 * The blocks that are left without one of them: what it said of the workout of the day, the next movement says now. One that
 * goes by the clock lasts as long with fewer movements.
 */
export function withWodOf(removed: PlanBlock, left: readonly PlanBlock[]): PlanBlock[] {
  const marker = reasonOf(removed, MARKER);
  const heir = reasonOf(removed, MOVE) && left.find((block) => reasonOf(block, MOVE));
  if (!heir) return [...left];
  const wod = marker ?? left.flatMap((block) => reasonOf(block, MARKER) ?? [])[0];
  const seconds = BY_THE_CLOCK.includes(wod?.args?.format ?? '') ? removed.estimatedSeconds : 0;
  return left.map((block) =>
    block === heir
      ? {
          ...block,
          estimatedSeconds: block.estimatedSeconds + seconds,
          reasons: marker ? [marker, ...block.reasons] : block.reasons,
        }
      : block,
  );
}

const BY_THE_CLOCK: readonly unknown[] = ['amrap', 'emom'];

const reasonOf = ({ reasons }: PlanBlock, wanted: string) => reasons.find(({ code }) => code === wanted);
