/*
 * Draws the top of the workout page: title, elapsed time, an estimate of the time left, a progress
 * bar and the strip of exercises. The figures are worked out from the session and its live sets at
 * each render, and nothing is stored here. The time parts are components of their own, so their
 * refresh does not redraw the whole header. Leaving only navigates away, while finishing is handed
 * to the owner of the page.
 */
import type { SetEvent } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { countedText, type WorkoutSession } from '@velmo/training-engine';
import { router } from 'expo-router';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isDone, logicalSets, pendingLogicalSets } from '../../domain/basics/log/workout-sets';
import { sessionInBreak } from '../../domain/workout/live/session-in-break';
import { Clock } from '../../ui/clock/Clock';
import { Button } from '../../ui/controls/Button';
import { IconButton } from '../../ui/controls/IconButton';
import { Pressable } from '../../ui/controls/Pressable';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { useNow } from '../../ui/use-now';
import { ExerciseStrip, type ExerciseStripProps } from './ExerciseStrip';
import { useLiveWorkout } from './live-workout';
import { REFRESH_MS, useTimeStatus } from './time-status';
import { useOpenTarget } from './WorkoutDock';

export type WorkoutHeaderProps = {
  readonly session: WorkoutSession;
  readonly liveSets: readonly SetEvent[];
  readonly nextExerciseId: string | undefined;
  /**
   * Gives the finish button its main look; until then it is secondary, but can be pressed all the
   * same.
   */
  readonly isAllDone: boolean;
  readonly onFinish: () => void;
};

/** Always in sight: how long it has been, how far one has come, and the way out. */
export const WorkoutHeader = memo(function WorkoutHeader({
  session,
  liveSets,
  nextExerciseId,
  isAllDone,
  onFinish,
}: WorkoutHeaderProps) {
  const { largeMode, name, text } = useDisplay();
  const { plan } = session;
  return (
    <View style={styles.header}>
      <Row style={{ gap: 4, minHeight: 56 }}>
        <IconButton
          name="chevron-down"
          size={26}
          label={text('صغّر صفحة التمرين', 'Minimise workout page')}
          onPress={leave}
        />
        <View style={{ flex: 1, paddingVertical: 4 }}>
          <Label bold size={17} role="heading" numberOfLines={1}>
            {name(plan.title)}
          </Label>
          <Row style={{ flexWrap: 'wrap', rowGap: 0, columnGap: 6 }}>
            <WorkoutClock session={session} liveSets={liveSets} />
            {/* Where one line hardly holds both, it would with some digits, and the page would jump with them. */}
            {largeMode && <View style={{ width: '100%' }} />}
            <TimeStatus session={session} liveSets={liveSets} />
          </Row>
        </View>
        <Button
          compact
          secondary={!isAllDone}
          icon="flag"
          title={text('خلّص', 'Finish')}
          testID="workout.finish"
          onPress={onFinish}
        />
      </Row>
      <Progress session={session} liveSets={liveSets} />
      <Pictures plan={plan} liveSets={liveSets} nextExerciseId={nextExerciseId} />
    </View>
  );
});

/** Whoever opened the app right here has nothing behind it. */
function leave(): void {
  if (router.canGoBack()) router.back();
  else router.replace('/');
}

function WorkoutClock({ session, liveSets }: Pick<WorkoutHeaderProps, 'session' | 'liveSets'>) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const nowMs = Date.parse(useNow(REFRESH_MS));
  // The session as it counts at this moment, which may be in a break; that is why the current time
  // goes in. Pause time that is missing counts as 0.
  const { pausedAt, startedAt, pausedDurationMs = 0 } = sessionInBreak(session, liveSets, nowMs);
  // Moving the start forward by the paused time takes the pauses out: started at 10:00 with 5
  // minutes paused, the clock counts from 10:05 and shows 25 minutes at 10:30.
  return (
    <>
      <Icon name={pausedAt === null ? 'time-outline' : 'pause'} size={14} color={muted} />
      <Clock
        size={13}
        weight="semibold"
        color={muted}
        label={text('مدة التمرين', 'Duration')}
        startedAt={Date.parse(startedAt) + pausedDurationMs}
        pausedAt={pausedAt}
      />
    </>
  );
}

function TimeStatus({ session, liveSets }: Pick<WorkoutHeaderProps, 'session' | 'liveSets'>) {
  const { locale, text } = useDisplay();
  const { error } = useTheme();
  const { actions, isCare } = useLiveWorkout();
  const status = useTimeStatus(session, liveSets);
  // With nothing left to do there is nothing to shorten either.
  if (!status || status.remainingSeconds === 0) return null;
  // Nobody who goes easy on a joint is told to hurry.
  if (status.status !== 'behind' || isCare) {
    // Rounded to the nearest minute, but never below one: 150 seconds give 3, and 20 seconds give
    // 1 instead of "0 min left".
    const left = Math.max(1, Math.round(status.remainingSeconds / 60));
    return (
      <Label subtle size={13}>
        {text(`فاضل حوالي ${number(left, locale)} د`, `about ${left} min left`)}
      </Label>
    );
  }
  // Rounded up, so that being late by a few seconds already reads as 1 minute, and 61 seconds as
  // 2.
  const over = Math.ceil(status.overrunSeconds / 60);
  return (
    <Pressable
      role="button"
      hitSlop={14}
      onPress={() => actions.openSheet({ kind: 'shorten' })}
      style={({ pressed }) => pressed && { opacity: 0.6 }}
    >
      <Label size={13} weight="semibold" color={error}>
        {text(`متأخر ${number(over, locale)} د • اختصر`, `${over} min over • shorten`)}
      </Label>
    </Pressable>
  );
}

/** A piece for each exercise, filled as far as that has come. */
function Progress({ session: { plan }, liveSets }: Pick<WorkoutHeaderProps, 'session' | 'liveSets'>) {
  const { locale, rtl, text } = useDisplay();
  const { success, surface2 } = useTheme();
  const all = logicalSets(liveSets);
  // Whatever is not pending counts as done: of 8 with 3 pending, 5. The screen reader gets these
  // totals, while the pieces below have their own shares.
  const done = all - pendingLogicalSets(liveSets);
  // A plan without blocks gets a single piece for the whole workout. Both branches give 0 when
  // there is nothing to count, because 0 / 0 would put NaN into the width.
  const shares =
    plan.blocks.length === 0
      ? [{ key: 'all', share: all === 0 ? 0 : done / all }]
      : plan.blocks.map(({ exerciseId }) => {
          // Warm-ups are left out, so they do not fill the piece. With 4 other sets and 1 of them
          // done the share is 0.25, drawn as a width of 25%.
          const own = liveSets.filter((set) => set.exerciseId === exerciseId && set.kind !== 'warmup');
          return { key: exerciseId, share: own.length === 0 ? 0 : own.filter(isDone).length / own.length };
        });
  // The direction is set by hand for both the row and the filling, so that in a right-to-left
  // language the first exercise is on the right and fills from there.
  return (
    <View
      accessible
      role="progressbar"
      aria-label={text(
        `المجموعات: ${number(done, locale)} من ${number(all, locale)}`,
        `${done} of ${countedText(all, 'sets').en}`,
      )}
      aria-valuemin={0}
      aria-valuemax={all}
      aria-valuenow={done}
      style={{ flexDirection: rtl ? 'row-reverse' : 'row', gap: 4, paddingHorizontal: 4 }}
    >
      {shares.map(({ key, share }) => (
        <View
          key={key}
          style={{
            flex: 1,
            flexDirection: rtl ? 'row-reverse' : 'row',
            overflow: 'hidden',
            height: 4,
            borderRadius: 2,
            backgroundColor: surface2,
          }}
        >
          <View style={{ width: `${100 * share}%`, borderRadius: 2, backgroundColor: success }} />
        </View>
      ))}
    </View>
  );
}

/** On a low phone the row that is typed needs their room. */
function Pictures(strip: ExerciseStripProps) {
  // A window 667 high loses the strip while a number is typed and gets it back when the pad
  // closes; at 700 or more it stays. With a single exercise there is no strip at any height.
  const isLow = useWindowDimensions().height < 700;
  const isTyping = useOpenTarget(strip.liveSets) !== undefined;
  if (strip.plan.blocks.length <= 1 || (isLow && isTyping)) return null;
  return <ExerciseStrip {...strip} />;
}

/**
 * The same greatest width as the keypad's, so on a wide screen both stay centred in one column.
 */
const styles = StyleSheet.create({
  header: {
    alignSelf: 'center',
    gap: 4,
    width: '100%',
    maxWidth: 760,
    paddingHorizontal: 8,
    paddingBottom: 4,
  },
});
