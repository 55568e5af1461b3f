import { number } from '@velmo/localisation';
import { powerliftingSafetyNotice } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { formatSuggestedLoad } from '../../../domain/basics/units/load-units';
import { loadSourceOfNext } from '../../../domain/workout/loads/load-source';
import { unsureWeightKg } from '../../../domain/workout/loads/missing-weight';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { Notice } from '../../../ui/controls/Notice';
import { Row } from '../../../ui/layout/Row';
import { LoadSourceLine } from '../../../ui/workout/LoadSourceLine';
import { useWorkoutActions } from '../live-workout';
import { firstAsksMore, firstSetText, reserveText } from './block-texts';
import type { CardFacts } from './use-card';

/** Where the next set's load comes from, and what keeps it safe. */
export function CardLoad({ card }: { readonly card: CardFacts }) {
  const display = useDisplay();
  const { block, exercise, isCalibrating, isFree, learnsToStop, repsAtLeast, sets, showsLoadSource, told } =
    card;
  const safety = powerliftingSafetyNotice(block);
  const source = loadSourceOfNext(block.loadSuggestion, sets);
  // With nothing heavier there, no first set finds a weight; and what it says of more reps is said once.
  const asksMore = isCalibrating && firstAsksMore(sets);
  const atLeast = asksMore ? undefined : repsAtLeast;
  return (
    <>
      {showsLoadSource && (
        <LoadSourceLine
          suggestion={source}
          exerciseId={exercise.id}
          reasons={source === block.loadSuggestion ? told.reasons : []}
          calibrating={
            isCalibrating && atLeast === undefined ? firstSetText(sets, display, isFree) : undefined
          }
          extra={
            exercise.logging === 'duration' || learnsToStop
              ? undefined
              : reserveText(block.targetRir, display, told.asksFewerReps ? 'fewer' : atLeast)
          }
        />
      )}
      <MissingWeight card={card} />
      {safety && <Notice tone="error" text={display.name(safety)} />}
    </>
  );
}

/** A way out where the next set asks for dumbbells that a home may not have. */
function MissingWeight({ card: { exercise, nextId, sets, unit } }: { readonly card: CardFacts }) {
  const { locale, text } = useDisplay();
  const { missWeight } = useWorkoutActions();
  const next = sets.find(({ id }) => id === nextId);
  const kg = useAppState((state) => unsureWeightKg(state, next));
  if (kg === null) return null;
  const load = formatSuggestedLoad(kg, unit, exercise.loadSemantics, text, (value) =>
    number(value, locale, 2),
  );
  return (
    <Row>
      <Chip
        title={text(`${load} مش عندي`, `I don't have ${load}`)}
        onPress={() => missWeight(exercise.id, kg)}
      />
    </Row>
  );
}
