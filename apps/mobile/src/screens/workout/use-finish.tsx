/*
 * Leads the user out of a workout through at most one question at a time. The `finish` it returns
 * checks for an empty workout, then for unsaved numbers, then for sets left over, and last for the
 * pain check-in. A confirmed question goes on with the steps after it and doesn't start over,
 * until `save` or `discard` closes the session. The page is left once that has been stored.
 */
import type { SetEvent } from '@velmo/contracts';
import { careCheckInFor, type WorkoutSession } from '@velmo/training-engine';
import { type Href, router } from 'expo-router';
import { type ReactNode, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { activeDurationMs } from '../../domain/basics/log/session-clock';
import { isDone } from '../../domain/basics/log/workout-sets';
import { hasMainWork } from '../../domain/progress/history/main-work';
import { useAppActions, useAppState } from '../../store/app-context';
import { CareAfterSheet } from '../../ui/care/CareAfterSheet';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { useWorkoutActions } from './live-workout';
import { AskSheet } from './sheets/AskSheet';

type Question = 'painAfter' | 'unsaved' | 'unfinished' | 'nothingDone';

/** The way out of a workout: into its recap, or away with one in which nothing was done. */
export function useFinish(
  session: WorkoutSession,
  liveSets: readonly SetEvent[],
  hasWorkLeft: boolean,
): { readonly finish: () => void; readonly questions: ReactNode } {
  const { text } = useDisplay();
  const { discardWorkout, finishWorkout } = useAppActions();
  const { hasUnsavedChange, tell } = useWorkoutActions();
  const checkIn = useAppState((state) => careCheckInFor(state, session.id));
  const [question, setQuestion] = useState<Question>();
  const close = () => setQuestion(undefined);
  const done = liveSets.filter(isDone);
  const doneCount = done.length;
  const { id, plan } = session;
  const crossfit = useAppState(({ profile }) => profile.crossfit);
  // Judged by main work and not by the number of done sets: with two warm-up sets logged,
  // doneCount is 2 and the workout can still count as empty. The title of that question tells the
  // two cases apart.
  const isEmpty = !hasMainWork(session, done, { crossfit });

  const save = async () => {
    close();
    track('workout_finished', {
      minutes: Math.round(activeDurationMs(session) / 60_000),
      sets_done: doneCount,
      sets_planned: liveSets.length,
      exercises: plan.blocks.length,
    });
    // The route is replaced, not pushed, so that going back doesn't lead into the finished
    // workout. If saving fails, the user stays on this page.
    if (await isSaved(finishWorkout(id))) router.replace(`/workout-review?id=${id}` as Href);
  };
  const discard = async () => {
    close();
    track('ui_action', { control: 'workout_discarded_empty', route: '/workout' });
    if (await isSaved(discardWorkout(id))) router.replace('/training');
    else tell(text('التمرين ما اتقفلش. جرّب تاني.', "Couldn't end the workout. Try again."));
  };
  const end = () => {
    // Null means a check-in whose answer after the workout is still open. Without a check-in the
    // value is undefined, which isn't null, so the workout is saved straight away.
    const asksPain = checkIn?.painAfter === null;
    return asksPain ? setQuestion('painAfter') : save();
  };
  const leave = () => (hasWorkLeft ? setQuestion('unfinished') : end());
  // The order matters: an empty workout is discarded, so neither unsaved numbers nor open sets
  // need a question. Keeping the old numbers goes on to `leave`, which can still ask about open
  // sets.
  const ask = () => {
    if (isEmpty) return setQuestion('nothingDone');
    return hasUnsavedChange() ? setQuestion('unsaved') : leave();
  };
  // It stays the same, so that what holds its button isn't drawn anew.
  const latest = useRef(ask);
  // Runs after every render, without a dependency list, so that the unchanging `finish` calls the
  // newest `ask`. Otherwise it would go on deciding by the sets and the question of the first
  // render.
  useLayoutEffect(() => {
    latest.current = ask;
  });
  const finish = useCallback(() => latest.current(), []);

  return {
    finish,
    questions: (
      <>
        <AskSheet
          visible={question === 'unsaved'}
          title={text('فيه رقم ما اتحفظش', "A change hasn't been saved")}
          body={text(
            'غيّرت أرقام مجموعة متسجّلة. ارجع ودوس ✓ جنبها، أو خلّي الأرقام القديمة.',
            'You changed the numbers of a logged set. Go back and tap ✓ next to it, or keep the old numbers.',
          )}
          confirm={text('خلّي الأرقام القديمة', 'Keep the old numbers')}
          onConfirm={() => leave()}
          onClose={close}
        />
        <AskSheet
          visible={question === 'unfinished'}
          title={text('مجموعات لسه ما اتسجّلتش', 'Unfinished sets')}
          body={text(
            'لو قفلت التمرين دلوقتي، المجموعات دي مش هتتحسب، وتمرين النهارده يبقى خلص.',
            "If you end now, these sets won't count, and today's workout is over.",
          )}
          confirm={text('اقفل التمرين', 'End workout')}
          goOn={text('كمّل التمرين', 'Resume workout')}
          onConfirm={() => end()}
          onClose={close}
        />
        <AskSheet
          visible={question === 'nothingDone'}
          title={
            doneCount > 0
              ? text('اتسجّل التسخين بس', "You've only logged your warm-up")
              : text('مفيش مجموعات متسجّلة', 'No sets logged')
          }
          body={text(
            'عملت مجموعات؟ ارجع ودوس ✓ جنبها. لو قفلت دلوقتي، التمرين مش هيتحسب.',
            "Did you do any sets? Go back and tap ✓ next to them. If you end now, the workout won't count.",
          )}
          confirm={text('اقفل التمرين', 'End workout')}
          variant="danger"
          onConfirm={discard}
          onClose={close}
        />
        {checkIn && (
          <CareAfterSheet visible={question === 'painAfter'} sessionId={id} onDone={save} onClose={close} />
        )}
      </>
    ),
  };
}
