/*
 * Explains how to log an exercise's load, and works out plates for its next set. Both sheets look
 * up the exercise's bar from the equipment passed in and convert its weight to the user's unit, so
 * they agree on what the bar weighs. The first one leads on to other sheets, for the bar's weight
 * and for the plates, or closes and opens the exercise's page. The second only gathers starting
 * values and leaves the sums to the calculator.
 */
import type { SetEvent } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { adaptiveSide } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { barWeight, unitWord } from '../../../domain/basics/units/load-units';
import { implementFor } from '../../../domain/person/places/implements';
import { hasLoadField, howToLogTips, loadKindOf } from '../../../domain/training/exercises/how-to-log';
import { isPlanned } from '../../../domain/workout/live/workout-edit';
import { displayLoad, LOAD_GUIDANCE } from '../../../domain/workout/loads/load-texts';
import { hasPlates } from '../../../domain/workout/loads/plates';
import type { AppState } from '../../../state/app-state';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { PlateCalculator } from '../../../ui/exercise/PlateCalculator';
import { openPath } from '../../../ui/open-path';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useWorkoutActions } from '../live-workout';
import type { ExerciseSheetProps } from './MenuSheet';

type LogSheetProps = Pick<ExerciseSheetProps, 'exercise'> & {
  /**
   * Decides which bar implementFor finds, and also which load guidance the exercise gets.
   */
  readonly equipment: AppState['equipment'];
};

/** What the load of the exercise means, and what its bar has to do with it. */
export function HowToLogSheet({ exercise, equipment }: LogSheetProps) {
  const { locale, name, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  // The user's limits can change how sides are handled, so the note about logging each side goes
  // by adaptiveSide and not by the exercise record alone.
  const adaptiveLimits = useAppState(({ profile }) => profile.adaptiveLimits);
  const { closeSheet, openSheet } = useWorkoutActions();
  const { id: exerciseId } = exercise;
  const bar = implementFor(exercise, equipment);
  // The loose == null covers both no bar and a bar of unknown weight. The empty string is never
  // shown, because the sentence that uses it is drawn only where bar.kg isn't null.
  const weight = bar?.kg == null ? '' : number(barWeight(bar.kg, unit, bar.custom), locale, 2);
  // Joined to the known-weight sentence only: in the JSX below, + binds tighter than the
  // conditional, so the sentence about an unknown weight goes without it. A custom bar needs no
  // reminder to check the usual weight.
  const tail = bar?.custom
    ? ''
    : text(
        ' ده الوزن المعتاد؛ اتأكد إن البار اللي معاك بنفس الوزن.',
        " That's the usual weight; check that your bar weighs the same.",
      );
  return (
    <>
      <Label bold>{name(exercise.name)}</Label>
      {(hasLoadField(exercise)
        ? [LOAD_GUIDANCE[loadKindOf(exercise, equipment)]]
        : howToLogTips(exercise)
      ).map((line) => (
        <Label key={line.en}>{name(line)}</Label>
      ))}
      {bar && (
        <Label>
          {bar.kg === null
            ? text(
                'مش عارفين وزن البار ده. اكتبه عشان الاقتراحات والحاسبة يبقوا صح.',
                "We don't know this bar's weight. Enter it so that suggestions and the calculator are right.",
              )
            : text(
                `وزن البار (${weight} ${unitWord(unit, text)}) داخل في الرقم اللي بتسجّله.`,
                `The bar (${weight} ${unit}) is included in the number you log.`,
              ) + tail}
        </Label>
      )}
      {adaptiveSide(exercise, adaptiveLimits).sidePolicy === 'both' && (
        <Label>
          {text(
            'التمرين ده بيتعمل ناحية ناحية، وبتسجّل كل ناحية لوحدها.',
            'You do this exercise one side at a time, so you log each side separately.',
          )}
        </Label>
      )}
      {bar && (
        <Button
          secondary
          icon="barbell"
          title={
            bar.kg === null
              ? text('اكتب وزن البار', "Enter the bar's weight")
              : text('غيّر وزن البار', 'Change bar weight')
          }
          onPress={() => openSheet({ kind: 'bar', exerciseId, implementId: bar.id })}
        />
      )}
      {hasPlates(exercise) && (
        <Button
          secondary
          icon="disc"
          title={text('كام طارة في كل ناحية؟', 'Plates per side')}
          onPress={() => {
            track('plate_calculator_opened', { exercise: exerciseId });
            openSheet({ kind: 'plates', exerciseId });
          }}
        />
      )}
      <Button
        compact
        variant="ghost"
        title={text('طريقة الأداء بالتفصيل', 'Full instructions')}
        onPress={() => {
          // Closed before the route opens, so that the sheet isn't left over the exercise's page.
          closeSheet();
          openPath('/exercise/[id]', { id: exerciseId });
        }}
      />
    </>
  );
}

/** Which plates the next set takes. */
export function PlatesSheet({
  exercise,
  equipment,
  liveSets,
}: LogSheetProps & { readonly liveSets: readonly SetEvent[] }) {
  const unit = useAppState((state) => state.unit);
  // The order of liveSets decides: the first working set of this exercise that is still planned
  // and has a load wins. Warm-ups are passed over, and so are sets without a load value. A load of
  // 0 still counts, as the test is for null.
  const next = liveSets.find(
    (set) =>
      set.exerciseId === exercise.id && set.kind === 'working' && isPlanned(set) && set.load.value !== null,
  );
  // Converted from the unit the set was logged in to the one in use now. With no such set it stays
  // undefined, and the calculator starts from null instead of a number.
  const load = next && displayLoad(next.load.value, next.load.unit, unit);
  const bar = implementFor(exercise, equipment);
  return (
    <PlateCalculator
      initialTotal={load ? Number(load) : null}
      bar={bar?.kg == null ? null : barWeight(bar.kg, unit, bar.custom)}
      perSide={exercise.loadSemantics === 'plateLoadedPerSide'}
    />
  );
}
