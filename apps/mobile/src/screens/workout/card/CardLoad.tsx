import { powerliftingSafetyNotice } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { loadSourceOfNext, reasonsForFewerReps } from '../../../domain/workout/loads/load-source';
import { asksFewerReps } from '../../../domain/workout/reps-of-last-time';
import { Notice } from '../../../ui/controls/Notice';
import { LoadSourceLine } from '../../../ui/workout/LoadSourceLine';
import { firstSetText, reserveText } from './block-texts';
import type { CardFacts } from './use-card';

/** Where the next set's load comes from, and what keeps it safe. */
export function CardLoad({ card }: { readonly card: CardFacts }) {
  const display = useDisplay();
  const { block, exercise, isCalibrating, past, sets, showsLoadSource } = card;
  const safety = powerliftingSafetyNotice(block);
  const source = loadSourceOfNext(block.loadSuggestion, sets);
  const isFewerReps = asksFewerReps(sets, block, past);
  const reasons = source === block.loadSuggestion ? block.reasons : [];
  return (
    <>
      {showsLoadSource && (
        <LoadSourceLine
          suggestion={
            source && isFewerReps ? { ...source, reasons: reasonsForFewerReps(source.reasons) } : source
          }
          exerciseId={exercise.id}
          reasons={isFewerReps ? reasonsForFewerReps(reasons) : reasons}
          calibrating={isCalibrating ? firstSetText(sets, display) : undefined}
          extra={
            exercise.logging === 'duration' ? undefined : reserveText(block.targetRir, display, isFewerReps)
          }
        />
      )}
      {safety && <Notice tone="error" text={display.name(safety)} />}
    </>
  );
}
