/*
 * Lets the user choose the exercise to check, by search or from their workout. A tap sets the
 * route's `id` on this same screen; FormCheck reads it and shows the check in place of the picker.
 * Both lists use the same rows, and an empty list draws nothing.
 */
import { type ExerciseRecord, exerciseById, searchExercises } from '@velmo/exercise-catalog';
import { router } from 'expo-router';
import { useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { REGULAR_PLAN } from '../../domain/training/plans/plan-cache';
import { useAppState } from '../../store/app-context';
import { ListRow } from '../../ui/controls/ListRow';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { KivoLine } from '../../ui/guide/KivoLine';
import { SearchField } from '../../ui/list/SearchField';
import { ExerciseMedia } from '../../ui/media/ExerciseMedia';
import { usePlan } from '../../ui/plan/use-plan';
import { Label } from '../../ui/text/Label';
import { FormCheckPage } from './FormCheckPage';

const MOST_FOUND = 12;

export function ExercisePicker() {
  const { text } = useDisplay();
  const [typed, setTyped] = useState('');
  // Deferring keeps typing smooth while the results catch up. Trimming makes mere spaces count as
  // no query, so they bring up neither results nor the line that nothing was found.
  const query = useDeferredValue(typed).trim();
  const found = useMemo(() => (query ? searchExercises(query).slice(0, MOST_FOUND) : []), [query]);
  const search = text('دوّر على تمرين', 'Search exercises');
  return (
    <FormCheckPage>
      <KivoLine
        icon="videocam"
        text={text('تحب تراجع أنهي تمرين؟', 'Which exercise do you want to check?')}
      />
      <SearchField label={search} placeholder={search} value={typed} onChange={setTyped} />
      {query !== '' && found.length === 0 && (
        <Label subtle>
          {text(
            'مش لاقيين التمرين ده. جرّب اسم تاني أو اكتبه بالإنجليزي.',
            "We couldn't find that exercise. Try another name.",
          )}
        </Label>
      )}
      <Exercises exercises={found} />
      <FromWorkout />
    </FormCheckPage>
  );
}

/** Most want to look at what they are doing today. */
function FromWorkout() {
  const { text } = useDisplay();
  const active = useAppState(activeWorkout);
  const today = usePlan(false, REGULAR_PLAN, undefined, active !== undefined);
  // A workout under way goes first. Today's plan counts only if its kind is 'workout'; otherwise
  // `plan` is undefined and the whole section is left out.
  const plan = active?.plan ?? (today.kind === 'workout' ? today.plan : undefined);
  // An exercise in several blocks is listed once, at its first place: a, b, a gives a, b. This
  // also keeps the row keys unique. Ids unknown to the catalogue become an empty array, which
  // flatMap drops. Without a plan the Set is simply empty.
  const exercises = useMemo(
    () =>
      [...new Set(plan?.blocks.map(({ exerciseId }) => exerciseId))].flatMap((id) => exerciseById(id) ?? []),
    [plan],
  );
  if (exercises.length === 0) return null;
  return (
    <View style={{ gap: 8 }}>
      <SectionTitle
        size={19}
        title={
          active
            ? text('من تمرينك الشغّال', 'From your current workout')
            : text('من تمرين النهارده', "From today's workout")
        }
      />
      <Exercises exercises={exercises} />
    </View>
  );
}

function Exercises({ exercises }: { readonly exercises: readonly ExerciseRecord[] }) {
  const { name } = useDisplay();
  if (exercises.length === 0) return null;
  return (
    <View>
      {exercises.map((exercise) => (
        <ListRow
          key={exercise.id}
          chevron
          leading={<ExerciseMedia dimmed silent variant="thumb" exerciseId={exercise.id} />}
          title={name(exercise.name)}
          onPress={() => router.setParams({ id: exercise.id })}
        />
      ))}
    </View>
  );
}
