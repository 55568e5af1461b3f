import type { LocalizedText } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { number, parseNumeric, spokenLabel } from '@velmo/localisation';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { liftsToAimAt } from '../../../domain/progress/goals/new-goal';
import { bestSetOf, loadForOtherReps } from '../../../domain/progress/strength/best-set';
import { loadKindOf } from '../../../domain/training/exercises/how-to-log';
import { LOAD_WORDS } from '../../../domain/training/exercises/load-words';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { SearchField } from '../../../ui/list/SearchField';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { MEDIA_THUMB } from '../../../ui/media/media-tile';
import { Field } from '../../../ui/page/Field';
import { pressedBySpaceBar } from '../../../ui/space-bar';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useWeightParts } from '../../../ui/use-weight';
import type { GoalFormProps } from './goal-form';

const USUAL_REPS = 5;

/** A load to lift for some repetitions. */
export function LiftForm({ draft, onChange }: GoalFormProps) {
  const { name, text } = useDisplay();
  const { exerciseId, query, reps } = draft;
  const sets = useAppState((state) => state.sets);
  const found = useMemo(() => liftsToAimAt({ query, exerciseId }, sets), [query, exerciseId, sets]);
  const placeholder = text('دوّر على تمرين', 'Search exercises');
  const chosen = exerciseById(exerciseId);
  return (
    <>
      <SearchField
        label={placeholder}
        placeholder={placeholder}
        value={query}
        onChange={(typed) => onChange({ query: typed })}
      />
      <View role="radiogroup" aria-label={text('هدف وزن في تمرين', 'Lift goal')} style={{ gap: 4 }}>
        {found.map((exercise) => (
          <LiftChoice
            key={exercise.id}
            exercise={exercise}
            selected={exercise.id === exerciseId}
            onPress={() => onChange({ exerciseId: exercise.id })}
          />
        ))}
      </View>
      <Label subtle size={14}>
        {name(chosen ? noteOn(chosen) : OTHER_LOADS)}
      </Label>
      <BestSet exerciseId={exerciseId} reps={parseNumeric(reps, 1, 1000) ?? USUAL_REPS} />
    </>
  );
}

/** They stay in sight, whatever the list of lifts holds. */
export function LiftNumbers({ draft: { load, reps }, onChange }: GoalFormProps) {
  const { text } = useDisplay();
  const { unit } = useWeightParts();
  return (
    <Row style={{ alignItems: 'flex-start' }}>
      <Field
        label={unit}
        keyboardType="decimal-pad"
        value={load}
        onChangeText={(typed) => onChange({ load: typed })}
      />
      <Field
        label={text('عدّات', 'Reps')}
        keyboardType="number-pad"
        value={reps}
        onChangeText={(typed) => onChange({ reps: typed })}
      />
    </Row>
  );
}

/** What to type for a load. */
function noteOn(exercise: ExerciseRecord): LocalizedText {
  const { goal, guidance, tip } = LOAD_WORDS[loadKindOf(exercise)];
  return goal ?? (guidance ? OTHER_LOADS : tip);
}
const OTHER_LOADS: LocalizedText = {
  ar: 'سجّل الوزن دايماً بنفس الطريقة وعلى نفس الجهاز. الأجهزة المختلفة مش بتتقارن ببعض.',
  en: "Always use the same machine and log the weight in the same way. Numbers from different machines can't be compared.",
};

type LiftChoiceProps = {
  readonly exercise: ExerciseRecord;
  readonly selected: boolean;
  readonly onPress: () => void;
};

function LiftChoice({ exercise, selected, onPress }: LiftChoiceProps) {
  const { name } = useDisplay();
  const { primary } = useTheme();
  const title = name(exercise.name);
  return (
    <Pressable
      role="radio"
      aria-label={spokenLabel(title)}
      aria-checked={selected}
      onPress={onPress}
      {...pressedBySpaceBar}
      style={({ pressed }) => ({
        padding: 6,
        borderWidth: 1.5,
        borderRadius: 16,
        borderColor: selected ? primary : 'transparent',
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ gap: 10 }}>
        <ExerciseMedia dimmed silent variant="thumb" exerciseId={exercise.id} size={MEDIA_THUMB.strip} />
        <Label weight={selected ? 'semibold' : 'regular'} style={{ flex: 1 }}>
          {title}
        </Label>
        {selected && <Icon name="checkmark" size={20} color={primary} />}
      </Row>
    </Pressable>
  );
}

/** What the user lifts now, so that the goal isn't taken out of the air. */
function BestSet({ exerciseId, reps }: { readonly exerciseId: string; readonly reps: number }) {
  const { locale } = useDisplay();
  const { success } = useTheme();
  const filled = useFilledText();
  const { amount, unit } = useWeightParts();
  const log = useAppState(({ id, sets }) => ({ id, sets }));
  const best = useMemo(() => bestSetOf(log, exerciseId, new Date().toISOString()), [log, exerciseId]);
  if (!best) return null;
  return (
    <Row style={{ gap: 8 }}>
      <Icon name="bulb" size={20} color={success} />
      <Label size={15} style={{ flex: 1 }}>
        {filled(
          'أحسن رقم ليك: {load} {unit} × {reps} (يعني حوالي {atReps} × {goalReps})',
          'Your best now: {load} {unit} × {reps} (equal to about {atReps} × {goalReps})',
          {
            load: amount(best.loadKg),
            unit,
            reps: best.reps,
            atReps: amount(loadForOtherReps(best, reps)),
            goalReps: number(reps, locale),
          },
        )}
      </Label>
    </Row>
  );
}
