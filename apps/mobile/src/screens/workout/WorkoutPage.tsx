/*
 * Draws the running workout as one scrolling column of exercise cards, with docks for the rest and
 * the number pad at its foot. The live sets are worked out once in the page and handed down, so
 * the header, cards, docks and finish questions agree on what is done and what comes next. Opened
 * cards, messages and the open sheet belong to the caller's visit, and the cards alter it only
 * through `change`. The scroll view's callbacks write its position and sizes into the `scroll`
 * object shared through the live workout.
 */
import type { WorkoutSession } from '@velmo/training-engine';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { isDone } from '../../domain/basics/log/workout-sets';
import { effectiveEquipment } from '../../domain/person/places/equipment-status';
import { bodyToday } from '../../domain/training/plans/body-today';
import { busyBackups } from '../../domain/training/plans/swap-options';
import { validExerciseGroups } from '../../domain/training/session-plan/exercise-groups';
import { planHasParts } from '../../domain/training/session-plan/part-headers';
import { countsReps } from '../../domain/training/session-plan/plan-parts';
import { isGymCrowded } from '../../domain/workout/live/crowded-gym';
import { lastDoneSet } from '../../domain/workout/live/workout-moment';
import { isWrittenAfterwards } from '../../domain/workout/live/written-afterwards';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { Page } from '../../ui/page/Page';
import { useTheme } from '../../ui/theme/use-theme';
import { ExerciseCard } from './card/ExerciseCard';
import { DoneEarlier } from './DoneEarlier';
import { FirstSave } from './FirstSave';
import { useLiveWorkout, useWorkoutActions } from './live-workout';
import { PassingNotice } from './Notices';
import { PageEnd } from './PageEnd';
import { PageTop } from './PageTop';
import { PartHeader } from './PartHeader';
import { SpokenRest } from './SpokenRest';
import { WorkoutSheets } from './sheets/WorkoutSheets';
import { useFinish } from './use-finish';
import { type LiveSets, useLiveSets } from './use-live-sets';
import { useNextInSight } from './use-next-in-sight';
import type { Visit } from './visit';
import { KeypadDock, RestDock } from './WorkoutDock';
import { WorkoutHeader } from './WorkoutHeader';

export type WorkoutPageProps = {
  readonly session: WorkoutSession;
  readonly visit: Visit;
  /**
   * Use the function form when the new value builds on the old one, as the sets of opened cards
   * do. The caller then needs no copy of the visit, and two quick changes don't overwrite each
   * other.
   */
  readonly change: (part: Partial<Visit> | ((visit: Visit) => Partial<Visit>)) => void;
  readonly focusNext: string | undefined;
};

/** The workout's head, the page with its exercises, and at the foot the rest or the number pad. */
export function WorkoutPage({ session, visit, change, focusNext }: WorkoutPageProps) {
  const { bg } = useTheme();
  const { scroll, isCare } = useLiveWorkout();
  const { endRest } = useWorkoutActions();
  const sets = useLiveSets(session);
  const equipment = useEquipment(session.id);
  // The clock is read inside the selector, so each run judges by the time of that run.
  const isCrowded = useAppState((state) => isGymCrowded(state, new Date().toISOString()));
  const { finish, questions } = useFinish(session, sets.all, sets.hasWorkLeft);
  // Height that the rest dock reports through `onRoom`. It becomes padding under the last card, so
  // the dock doesn't cover it: a room of 0 gives the minimum of 48, a room of 100 gives 112.
  const [room, setRoom] = useState(0);
  const next = sets.next?.event;
  const doneCount = sets.all.filter(isDone).length;
  const isAnyDone = doneCount > 0;
  // Having no next set isn't enough. A workout without sets, or one where everything was skipped,
  // has no next set either, but with 0 done it doesn't count as finished.
  const isAllDone = isAnyDone && next === undefined;
  useNextInSight(next, doneCount, focusNext);
  // What the rest was for may have been skipped or removed since.
  useEffect(() => {
    // The effect also runs on mount, so a finished workout that is opened again loses a leftover
    // rest too.
    if (isAllDone) endRest();
  }, [isAllDone, endRest]);

  return (
    <View style={{ flex: 1, backgroundColor: bg }}>
      <View style={{ flex: 1 }}>
        <Page
          gap={12}
          edges={EDGES}
          header={
            <WorkoutHeader
              session={session}
              liveSets={sets.all}
              nextExerciseId={next?.exerciseId}
              isAllDone={isAllDone}
              onFinish={finish}
            />
          }
          scroller={({ head, column }) => (
            <View style={{ flex: 1 }}>
              <ScrollView
                ref={(scroller) => {
                  // React passes null when the scroll view goes away, so the shared object doesn't
                  // hold on to a dead scroller.
                  scroll.scroller = scroller;
                }}
                automaticallyAdjustKeyboardInsets
                keyboardShouldPersistTaps="handled"
                scrollEventThrottle={16}
                onScroll={({ nativeEvent }) => {
                  // Written to a plain shared object rather than to state, so scrolling doesn't
                  // render the page again. With a throttle of 16 ms the value can trail the finger
                  // by about a frame.
                  scroll.offset = nativeEvent.contentOffset.y;
                }}
                onLayout={({ nativeEvent }) => scroll.resize(nativeEvent.layout.height)}
                onContentSizeChange={scroll.showWantedNext}
                maintainVisibleContentPosition={HOLD_CARDS}
                contentContainerStyle={[
                  column,
                  { gap: 12, paddingTop: 8, paddingHorizontal: 12, paddingBottom: Math.max(48, room + 12) },
                ]}
              >
                <View
                  onLayout={({ nativeEvent: { layout } }) => {
                    // The lower edge of the block above the cards: at y 8 and a height of 200 it
                    // is 208, and the first card starts 12 further down because of the gap. It is
                    // measured again whenever a note changes the block's height. Keep this block
                    // as the scroll view's first child, since `HOLD_CARDS` starts counting at
                    // index 1 to pass over it.
                    scroll.cardsTop = layout.y + layout.height;
                  }}
                  style={{ gap: 12 }}
                >
                  {head}
                  <PageTop
                    session={session}
                    liveSets={sets.all}
                    next={sets.next}
                    isCrowded={isCrowded}
                    message={visit.message}
                    removed={visit.removed}
                    setsGone={visit.setsGone}
                    shortening={visit.shortening}
                    phrase={visit.phrase}
                  />
                </View>
                <Exercises
                  session={session}
                  sets={sets}
                  equipment={equipment}
                  isCrowded={isCrowded}
                  visit={visit}
                  change={change}
                />
                <PageEnd
                  isPaused={session.pausedAt !== null}
                  hasExercises={session.plan.blocks.length > 0}
                  hasNote={Boolean(session.note)}
                  isAllDone={isAllDone}
                  asksEffort={!isCare && countsReps(session.plan)}
                  isAfterwards={isWrittenAfterwards(session.id, sets.all)}
                  onFinish={finish}
                />
              </ScrollView>
              <PassingNotice
                message={visit.message}
                removed={visit.removed}
                setsGone={visit.setsGone}
                shortening={visit.shortening}
                isCovered={visit.sheet !== undefined}
              />
              <FirstSave isAnyDone={isAnyDone} />
            </View>
          )}
        />
        <RestDock session={session} liveSets={sets.all} next={next} onRoom={setRoom} />
      </View>
      <KeypadDock session={session} liveSets={sets.all} />
      <SpokenRest session={session} next={next} />
      <WorkoutSheets sheet={visit.sheet} session={session} liveSets={sets.all} equipment={equipment} />
      {questions}
    </View>
  );
}

/**
 * The bottom edge is left out, because the docks stand at the foot of the screen. Being outside
 * the component, the array stays the same one on every render.
 */
const EDGES = ['top', 'left', 'right'] as const;

/** Notes that come and go above the exercises move none of them, unless the top of the page is in sight. */
const HOLD_CARDS = { minIndexForVisible: 1, autoscrollToTopThreshold: 40 };

/**
 * Equipment and crowding are handed in rather than worked out again here, since the sheets and the
 * page top show the same values.
 */
type ExercisesProps = Pick<WorkoutPageProps, 'session' | 'visit' | 'change'> & {
  readonly sets: LiveSets;
  readonly equipment: AppState['equipment'];
  readonly isCrowded: boolean;
};

/**
 * Goes through the plan's blocks in order and gives each card what concerns it. The next set and
 * the last done one reach only the card of their own exercise; the others get undefined. The
 * callbacks take the exercise's id, so one stable function serves all cards.
 */
function Exercises({ session, sets, equipment, isCrowded, visit, change }: ExercisesProps) {
  const { plan } = session;
  // `groupOf` hands out the objects of this list, which is why neighbours can be compared with
  // `===` below.
  const groups = useMemo(() => validExerciseGroups(plan), [plan]);
  const backups = useBackups(session, equipment, isCrowded);
  const body = useAppState((state) => bodyToday(state, new Date().toISOString()));
  // Copies the old ids into a new Set, so React sees a changed value and nobody's older visit is
  // altered. Opening the same card twice leaves one entry. Nothing here closes a card again.
  const open = useCallback(
    (exerciseId: string) =>
      change(({ openedExercises }) => ({ openedExercises: new Set([...openedExercises, exerciseId]) })),
    [change],
  );
  // Warm-ups are kept apart from exercises, so opening one doesn't open the other.
  const openWarmup = useCallback(
    (exerciseId: string) =>
      change(({ openedWarmups }) => ({ openedWarmups: new Set([...openedWarmups, exerciseId]) })),
    [change],
  );
  const setShowEffort = useCallback((showEffort: boolean) => change({ showEffort }), [change]);
  const hasParts = planHasParts(plan.blocks);
  // A place off either end, such as -1 before the first block, finds no block and gives undefined.
  // The first and last cards therefore need no case of their own.
  const groupOf = (place: number) => {
    const exerciseId = plan.blocks[place]?.exerciseId;
    return exerciseId === undefined
      ? undefined
      : groups.find(({ exerciseIds }) => exerciseIds.includes(exerciseId));
  };
  const next = sets.next?.event;
  const lastDone = useMemo(() => lastDoneSet(sets.all), [sets.all]);
  return (
    <>
      {plan.blocks.map((block, place) => {
        const { exerciseId } = block;
        const group = groupOf(place);
        // The check for undefined matters: two neighbours without a group would otherwise count as
        // equal and be drawn together. With A and B in a superset and C alone, A joins only after,
        // B only before, and C neither. A joining card's margin of -9 turns the gap of 12 into 3.
        const joinsBefore = group !== undefined && group === groupOf(place - 1);
        return (
          // The cards of a superset stand close together.
          <View key={exerciseId} style={{ gap: 12, marginTop: joinsBefore ? -9 : 0 }}>
            {hasParts && <PartHeader plan={plan} place={place} liveSets={sets.all} />}
            <ExerciseCard
              plan={plan}
              block={block}
              sets={sets.of(exerciseId)}
              group={group}
              equipment={equipment}
              body={body}
              nextId={next?.exerciseId === exerciseId ? next.id : undefined}
              backupId={backups[exerciseId]}
              answer={visit.answers[exerciseId]}
              showEffort={visit.showEffort}
              isOpened={visit.openedExercises.has(exerciseId)}
              isWarmupOpened={visit.openedWarmups.has(exerciseId)}
              onOpen={open}
              onOpenWarmup={openWarmup}
              onShowEffort={setShowEffort}
              lastDone={lastDone?.exerciseId === exerciseId ? lastDone : undefined}
              joinsBefore={joinsBefore}
              joinsAfter={group !== undefined && group === groupOf(place + 1)}
            />
          </View>
        );
      })}
      <DoneEarlier
        plan={plan}
        liveSets={sets.all}
        equipment={equipment}
        showEffort={visit.showEffort === true}
      />
    </>
  );
}

/** The kit of the place, with what is taken during this workout. */
function useEquipment(sessionId: string): AppState['equipment'] {
  const { equipment, timezone } = useAppState((state) => ({
    equipment: state.equipment,
    timezone: state.timezone,
  }));
  // The time isn't among the dependencies. It is read when the kit, the workout or the time zone
  // changes, and in between the result stays the same object, so `useBackups` isn't made to start
  // over on each render.
  return useMemo(
    () => effectiveEquipment(equipment, sessionId, new Date().toISOString(), timezone),
    [equipment, sessionId, timezone],
  );
}

/** What to do instead of each exercise, in a full gym. */
function useBackups(
  { plan }: WorkoutSession,
  equipment: AppState['equipment'],
  isCrowded: boolean,
): Readonly<Record<string, string | null>> {
  // `current()` reads the whole state at the moment of computing, without subscribing to it.
  // Logging a set that leaves the plan and the kit alone doesn't work the backups out again. The
  // kit passed in replaces the stored one, so backups fit what is there today. In Care mode or a
  // quiet gym the result is empty, and each card gets undefined.
  const { current } = useAppActions();
  const { isCare } = useLiveWorkout();
  return useMemo(
    () => (isCrowded && !isCare ? busyBackups({ ...current(), equipment }, { plan }) : {}),
    [current, plan, equipment, isCrowded, isCare],
  );
}
