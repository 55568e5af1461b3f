/*
 * Chooses what the workout route shows: the stopped workout, the live one, or an empty page that
 * leads elsewhere. It remembers the last session it saw, because a workout that was stopped may no
 * longer be the active one. The stop is therefore checked before the lack of a session.
 */
import { isTrainingStopped } from '@velmo/training-engine';
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { nameExercisesByCountry } from '../../domain/basics/exercise-names';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { SAFETY_STOP_TEXT } from '../../domain/training/care/safety-stop';
import { isWorkoutStopped } from '../../domain/workout/live/stopped-workout';
import { useAppState } from '../../store/app-context';
import { EmptyState } from '../../ui/guide/EmptyState';
import { standOnce } from '../../ui/open-path';
import { Page } from '../../ui/page/Page';
import { LiveWorkout } from './LiveWorkout';
import { StoppedWorkout } from './StoppedWorkout';

/** The running workout, from its first set to its end. */
export function WorkoutScreen() {
  const session = useAppState(activeWorkout);
  useEffect(() => standOnce('/workout'), []);
  const { focusNext, voice } = useLocalSearchParams<{ focusNext?: string; voice?: string }>();
  const [shown, setShown] = useState(session);
  // Setting state while rendering makes React render again at once with the new session. The
  // comparison keeps that from looping, and an undefined session doesn't wipe the remembered one.
  if (session && session !== shown) setShown(session);
  const isStopped = useAppState((state) => shown !== undefined && isWorkoutStopped(state, shown));
  if (shown && isStopped) return <StoppedWorkout session={shown} />;
  if (!session) return <NoWorkout />;
  // A notice of the rest may open the app right here.
  nameExercisesByCountry();
  // The key gives each workout a fresh `LiveWorkout`, so nothing held in its state passes from one
  // session to the next.
  return <LiveWorkout key={session.id} session={session} focusNext={focusNext} voice={voice} />;
}

function NoWorkout() {
  const { name, text } = useDisplay();
  // `replace` is used on both empty pages, so going back doesn't return to them.
  if (useAppState(isTrainingStopped)) {
    return (
      <Page>
        <EmptyState
          mood="concern"
          icon="medkit"
          title={name(SAFETY_STOP_TEXT.title)}
          body={name(SAFETY_STOP_TEXT.body)}
          primary={text('افتح وضع العناية', 'Open Care mode')}
          onPrimary={() => router.replace('/care')}
        />
      </Page>
    );
  }
  return (
    <Page>
      <EmptyState
        mood="idle"
        icon="barbell"
        title={text('مفيش تمرين شغّال', 'No active workout')}
        body={text(
          'ابدأ تمرين النهارده من الرئيسية، أو شوف تمرينك الجاي.',
          "Start today's workout from Home or see your next one.",
        )}
        primary={text('شوف تمرينك الجاي', 'View your next workout')}
        onPrimary={() => router.replace('/training')}
      />
    </Page>
  );
}
