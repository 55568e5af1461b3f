/*
 * Turns the judgement of a draft into what the user sees: a question, the first load, an error, or
 * nothing. verdictKind names the case, and StartingLiftSheet uses the same function for its Save
 * button, so that the two agree.
 */
import { startingLiftVariation } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import type { JudgedLift, LiftDraft } from '../../domain/guide/onboarding/lift-draft';
import { Notice } from '../controls/Notice';
import { useLongWait } from '../use-long-wait';
import { FirstLoad } from './FirstLoad';
import { UnusualLift } from './UnusualLift';

export type LiftVerdictProps = {
  readonly judged: JudgedLift;
  readonly draft: LiftDraft;
  readonly onConfirm: () => void;
};

/** What the entered numbers lead to: an error, a question, or the first load. */
export const verdictKind = ({ isWrong, isUnusual }: JudgedLift, { isConfirmed }: LiftDraft) =>
  isWrong ? 'wrong' : isUnusual && !isConfirmed ? 'doubt' : 'load';

export function LiftVerdict({ judged, draft, onConfirm }: LiftVerdictProps) {
  const { text } = useDisplay();
  const kind = verdictKind(judged, draft);
  // The "6" of a "60" is no mistake yet.
  const isWrongForLong = useLongWait(kind === 'wrong', 600);
  // Comes before the first load, so an unusual lift shows its question until the draft is
  // confirmed, even if a load is already worked out.
  if (kind === 'doubt') return <UnusualLift draft={draft} onConfirm={onConfirm} />;
  const { lift, first } = judged;
  if (first) {
    const isAssisted = startingLiftVariation(lift.exerciseId)?.variation.convention === 'assist';
    return <FirstLoad lift={lift} first={first} isAssisted={isAssisted} />;
  }
  // Until the wrong number has stood long enough, nothing takes the place of the error.
  if (!isWrongForLong) return null;
  return (
    <Notice
      tone="error"
      text={text(
        'الرقم شكله مش مظبوط. راجع الوزن والعدّات.',
        'That number looks wrong. Check the weight and reps.',
      )}
    />
  );
}
