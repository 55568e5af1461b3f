import { MAX_PROGRAM_ADJUSTMENTS, type ProgramAdjustment } from '@velmo/contracts';

/** Whether the program is changed at `now`; a change ends just before its end. */
export function isAdjustmentActive(adjustment: ProgramAdjustment, now: string): boolean {
  return Date.parse(adjustment.startsAtUtc) <= Date.parse(now) && endsAfter(adjustment, now);
}

/** The changes of the program that are in force. */
export const activeProgramAdjustments = (
  { programAdjustments = [] }: { readonly programAdjustments?: readonly ProgramAdjustment[] | undefined },
  now: string,
): ProgramAdjustment[] => programAdjustments.filter((adjustment) => isAdjustmentActive(adjustment, now));

/** The adjustment ended now; one that is still to start ends right after its start. */
export function endAdjustment(adjustment: ProgramAdjustment, now: string): ProgramAdjustment {
  const startMs = Date.parse(adjustment.startsAtUtc);
  const endsAtUtc = Date.parse(now) > startMs ? now : new Date(startMs + 1).toISOString();
  return { ...adjustment, endsAtUtc };
}

/** What to store of a list: nothing that has ended, in the order of their starts, the latest when they are too many. */
export function pruneProgramAdjustments(
  adjustments: readonly ProgramAdjustment[],
  now: string,
): ProgramAdjustment[] {
  return adjustments
    .filter((adjustment) => endsAfter(adjustment, now))
    .sort((a, b) => Date.parse(a.startsAtUtc) - Date.parse(b.startsAtUtc))
    .slice(-MAX_PROGRAM_ADJUSTMENTS);
}

const endsAfter = ({ endsAtUtc }: ProgramAdjustment, now: string): boolean =>
  endsAtUtc === null || Date.parse(endsAtUtc) > Date.parse(now);
