/*
 * Lays out the whole check of one exercise, from filming through the self-check to the AI review
 * and its notes. A single `useFormCheck` call holds what the steps share, so a clip from the film
 * step also reaches the self-check. FormCheck keys this component by the exercise's id, so another
 * exercise starts with fresh state.
 */
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { router } from 'expo-router';
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { useAppState } from '../../store/app-context';
import { ListRow } from '../../ui/controls/ListRow';
import { Section } from '../../ui/controls/Section';
import { InlineTip } from '../../ui/guide/InlineTip';
import { ExerciseMedia } from '../../ui/media/ExerciseMedia';
import { Label } from '../../ui/text/Label';
import { AiReview } from './AiReview';
import { FilmStep } from './FilmStep';
import { FormCheckPage } from './FormCheckPage';
import { KeepInMind } from './KeepInMind';
import { Notes } from './Notes';
import { SelfCheck } from './SelfCheck';
import { useFormCheck } from './use-form-check';

export function FormCheckFor({ exercise }: { readonly exercise: ExerciseRecord }) {
  const { text } = useDisplay();
  const check = useFormCheck(exercise);
  const { cues, filmed, plan, result } = check;
  const scroller = useRef<ScrollView>(null);
  // A ref rather than state, as it is read only on a tap and needs no new render. Before the first
  // layout it is 0, the top of the page.
  const filmStepTop = useRef(0);
  // The notes stand well below the film step, so the page also scrolls up to where the user goes
  // on.
  const filmAgain = () => {
    check.filmAgain();
    scroller.current?.scrollTo({ y: filmStepTop.current });
  };
  return (
    <FormCheckPage scrollerRef={scroller}>
      <Chosen exercise={exercise} />
      <InlineTip
        id="formcheck.first"
        body={text(
          'صوّر نفسك وانت بتعمل مجموعة واحدة، وراجع الفيديو جنب الشرح. المراجعة بالـAI اختيارية.',
          'Film yourself doing one set, then compare your video with the demo. The AI check is optional.',
        )}
      />
      {cues.length > 0 && <KeepInMind cues={cues} />}
      <View
        onLayout={({ nativeEvent }) => {
          // `y` counts from the parent view. If the step were wrapped in one more view, this would
          // no longer serve as a scroll offset.
          filmStepTop.current = nativeEvent.layout.y;
        }}
      >
        <FilmStep check={check} />
      </View>
      <SelfCheck exerciseId={exercise.id} plan={plan} clip={filmed?.clip} />
      <AiReview check={check} />
      {result && <Notes result={result} onFilmAgain={filmAgain} />}
      <Label subtle size={14}>
        {text(
          'مش تشخيص. لو حسيت بألم حاد أو في المفصل، وقّف التمرين واسأل دكتور أو أخصائي علاج طبيعي.',
          'Not a diagnosis. If you feel sharp pain, or pain in a joint, stop the exercise and ask a doctor or physiotherapist.',
        )}
      </Label>
    </FormCheckPage>
  );
}

/** Leads back to the choice of an exercise. */
function Chosen({ exercise: { id, name } }: { readonly exercise: ExerciseRecord }) {
  // Kept whole because its `name` function would clash with the exercise's `name`.
  const display = useDisplay();
  const { text } = display;
  const isInWorkout = useAppState(
    (state) => activeWorkout(state)?.plan.blocks.some(({ exerciseId }) => exerciseId === id) === true,
  );
  const place = isInWorkout
    ? text('من تمرينك الشغّال', 'From your current workout')
    : text('التمرين', 'Exercise');
  // Clearing `id` makes FormCheck show the picker again, which unmounts this check along with its
  // state.
  return (
    <Section style={{ paddingVertical: 6 }}>
      <ListRow
        chevron
        leading={<ExerciseMedia dimmed silent variant="thumb" exerciseId={id} />}
        title={display.name(name)}
        subtitle={`${place} • ${text('غيّر التمرين', 'Change exercise')}`}
        onPress={() => router.setParams({ id: undefined })}
      />
    </Section>
  );
}
