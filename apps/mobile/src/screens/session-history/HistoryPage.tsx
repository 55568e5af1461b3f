/*
 * Puts together the page of one finished workout: from a session id it works out the workout out
 * of the store's records, then shows its figures, note, exercises and corrections, or an empty
 * state when there is nothing to show. One `edits` object is made at the top and handed down, so
 * the header's toggle, the notices and the exercises share one mode and one pending change. The
 * workout is derived and never kept as state: when the records it is selected from change, it is
 * worked out again.
 */
import { countMessage, number } from '@velmo/localisation';
import { eventsOfUser, recordSetIds } from '@velmo/training-engine';
import { router } from 'expo-router';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { sessionMinutes } from '../../domain/progress/history/session-figures';
import { type FinishedWorkout, finishedWorkout } from '../../domain/workout/history/finished-workout';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { formatDayAndClock } from '../../ui/dates';
import { ScreenNav } from '../../ui/exercise/ScreenNav';
import { StatBox } from '../../ui/exercise/StatBox';
import { EmptyState } from '../../ui/guide/EmptyState';
import { WhySheet } from '../../ui/guide/WhySheet';
import { Row } from '../../ui/layout/Row';
import { goBack } from '../../ui/open-path';
import { DockedPage } from '../../ui/page/DockedPage';
import { useTopWhenTold } from '../../ui/page/use-top-when-told';
import { useTheme } from '../../ui/theme/use-theme';
import { useWeight } from '../../ui/use-weight';
import { PlanAndCorrections, UndoList } from './Corrections';
import { HistoryExercise } from './HistoryExercise';
import { HistoryNote } from './HistoryNote';
import { type HistoryEdits, useHistoryEdits } from './use-history-edits';

/** A finished workout, set by set. What was logged wrongly is put right here, and nothing is lost by it. */
export function HistoryPage({ sessionId }: { readonly sessionId: string }) {
  const { locale, name, text } = useDisplay();
  const zoneNow = useAppState((state) => state.timezone);
  const edits = useHistoryEdits(sessionId);
  const workout = useFinishedWorkout(sessionId);
  // The session's own timezone comes first, so a workout done while travelling keeps the clock it
  // was done by. The present timezone stands in when there is no workout or the session names
  // none.
  const timezone = workout?.session.timezone ?? zoneNow;
  const { isEditing, message } = edits;
  // A change that was made shows where it was made; of one that wasn't, only the notice at the top tells.
  const scroller = useTopWhenTold(message?.tone === 'error' && message);

  // Stays undefined when there is no workout. Spreading undefined adds no props, so the page is
  // then drawn without a title or subtitle.
  const heading = workout && {
    title: name(workout.session.plan.title),
    subtitle: [
      formatDayAndClock(workout.session.startedAt, locale, timezone),
      countMessage('exercises', workout.exercises, locale),
    ].join(' • '),
  };
  return (
    <DockedPage
      {...heading}
      gap={18}
      scrollerRef={scroller}
      header={
        <ScreenNav
          title={text('سجل التمارين', 'Workout history')}
          onBack={() => goBack('/progress')}
          right={
            workout && (
              <Button
                compact
                secondary
                icon={isEditing ? 'checkmark' : 'pencil'}
                title={isEditing ? text('تمام', 'Done') : text('صحّح', 'Edit')}
                testID="history-edit-toggle"
                onPress={edits.toggle}
              />
            )
          }
        />
      }
    >
      {workout ? <Workout workout={workout} timezone={timezone} edits={edits} /> : <NotFound />}
    </DockedPage>
  );
}

function useFinishedWorkout(sessionId: string): FinishedWorkout | undefined {
  // Picks just the records that the workout is worked out from. The last two lists may be missing
  // from the state, and are then left out as keys instead of being passed on as undefined.
  const state = useAppState(({ id, sessions, sets, bodyweights, setCorrections, syncConflicts }) => ({
    id,
    sessions,
    sets,
    bodyweights,
    ...(setCorrections && { setCorrections }),
    ...(syncConflicts && { syncConflicts }),
  }));
  // The current time is read only when the records or the session id change. Read in the render
  // itself and listed as a dependency, it would differ each time and defeat the memo.
  return useMemo(() => finishedWorkout(state, sessionId, new Date().toISOString()), [state, sessionId]);
}

/**
 * Stands in for the body of the page. The button replaces this route instead of pushing another,
 * so going back from the history doesn't lead here again.
 */
function NotFound() {
  const { text } = useDisplay();
  return (
    <EmptyState
      mood="idle"
      icon="document-text"
      title={text('التمرين ده مش متاح', "This workout isn't available")}
      body={text('افتح من سجلك تمرين خلّصته.', 'Open a completed workout from your history.')}
      primary={text('سجل التمارين', 'Workout history')}
      onPrimary={() => router.replace('/progress?tab=history')}
      testID="history-not-found"
    />
  );
}

type WorkoutProps = {
  readonly workout: FinishedWorkout;
  readonly timezone: string;
  readonly edits: HistoryEdits;
};

/**
 * Draws the exercises in the order of `exerciseIds`, giving each only its own sets; `isFirst` and
 * `isLast` come from that same order, so with three exercises they fall to index 0 and index 2.
 * The note is keyed by its own text: once a changed note is stored, the component is mounted
 * afresh, which also closes its editor.
 */
function Workout({ workout, timezone, edits }: WorkoutProps) {
  const { text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  const bodyweights = useAppState((state) => state.bodyweights);
  const recordIds = useRecordIds(workout.session.id);
  // One sheet serves the whole page. Rows only ask for it to be opened, so the explanation isn't
  // mounted once for each set.
  const [isExplaining, setIsExplaining] = useState(false);
  // `corrections` feeds the full history, while `undoable` holds those offered as undo buttons;
  // the two must not be swapped.
  const { session, sets, exerciseIds, corrections, undoable, isInConflict } = workout;
  const { isEditing, message } = edits;
  return (
    <>
      <Figures workout={workout} />
      <HistoryNote key={session.note} session={session} />
      {isEditing && (
        <Notice
          text={text(
            'وضع التصحيح: صحّح أو شيل أي مجموعة، أو رتّب الحركات. وتقدر تتراجع عن أي تغيير.',
            'Edit mode: correct or remove any set, or reorder exercises. Every change can be undone.',
          )}
        />
      )}
      {message && <Notice tone={message.tone} text={message.text} />}
      {isInConflict && (
        <Notice
          tone="error"
          text={text(
            'السجل ده اتغيّر من موبايل تاني. افتح حسابك واختار النسخة اللي هتفضل، وبعدها عدّل.',
            'Another phone changed this log. In your account, choose which version to keep before you edit it.',
          )}
        />
      )}
      {sets.length === 0 && (
        <Notice
          text={text(
            'السجل ده ما بقاش فيه مجموعات. الخطة الأصلية محفوظة.',
            'This workout has no logged sets any more. Its plan is still here.',
          )}
        />
      )}
      {exerciseIds.map((exerciseId, index) => (
        <HistoryExercise
          timezone={timezone}
          key={exerciseId}
          exerciseId={exerciseId}
          sets={sets.filter((set) => set.exerciseId === exerciseId)}
          recordIds={recordIds}
          oneRepMaxes={workout.oneRepMaxes}
          loads={{ unit, bodyweights }}
          isFirst={index === 0}
          isLast={index === exerciseIds.length - 1}
          edits={edits}
          onExplainEstimate={() => setIsExplaining(true)}
        />
      ))}
      <UndoList corrections={undoable} edits={edits} />
      <PlanAndCorrections session={session} corrections={corrections} />
      <WhySheet id="e1rm" visible={isExplaining} onClose={() => setIsExplaining(false)} />
    </>
  );
}

/** The sets that were the best ever when they were done. */
function useRecordIds(sessionId: string): ReadonlySet<string> {
  const userId = useAppState((state) => state.id);
  const sets = useAppState((state) => state.sets);
  // A record can only be told by comparison with other workouts, so the user's sets from the whole
  // log go in and not just those of this session. The memo keeps that pass over the log from being
  // repeated when only the page's mode or a notice changes.
  return useMemo(
    () => recordSetIds(eventsOfUser(sets, userId), sessionId, new Date().toISOString()),
    [sets, sessionId, userId],
  );
}

/**
 * The box for the weight lifted is left out when the volume is 0, while the count of working sets
 * is shown even at 0.
 */
function Figures({ workout: { session, sets, volume, workingSets } }: { readonly workout: FinishedWorkout }) {
  const { locale, text } = useDisplay();
  const { primary, success } = useTheme();
  const weight = useWeight();
  // Null means that no duration can be given, and shows as a dash. It is compared with null
  // outright, so a duration of 0 still reads as 0; 47.6 minutes are rounded to 48.
  const minutes = sessionMinutes(session, sets);
  return (
    <Row wrap style={{ alignItems: 'stretch' }}>
      <StatBox
        icon="time"
        color={primary}
        value={minutes === null ? '—' : `${number(Math.round(minutes), locale)} ${text('د', 'min')}`}
        label={text('المدة', 'Duration')}
      />
      {volume > 0 && (
        <StatBox
          icon="barbell"
          color={success}
          value={weight(volume, 0)}
          label={text('مجموع اللي رفعته', 'Weight lifted')}
        />
      )}
      <StatBox
        icon="layers"
        color={success}
        value={number(workingSets, locale)}
        label={text('مجموعات أساسية', 'Working sets')}
      />
    </Row>
  );
}
