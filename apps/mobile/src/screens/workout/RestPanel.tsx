/*
 * Draws the panel between two sets: a bar and a clock count the rest down, beside them stands what
 * comes next, and below them the keys that change or skip the rest. The rest itself lives in the
 * session as an end time and a pause time, so the keys go through the workout actions and the
 * panel follows when the session changes. The phase and the pause together pick the colours, the
 * mascot's mood and whether notes and tips have a place. The next set's figures also listen to a
 * store of their own, apart from the session.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { number, spokenLabel } from '@velmo/localisation';
import type { WorkoutSession } from '@velmo/training-engine';
import { memo, useMemo, useSyncExternalStore } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { setsOfWorkout } from '../../domain/basics/log/workout-in-log';
import { restMascotMood } from '../../domain/basics/mascot-moods';
import { indexOfSet } from '../../domain/workout/live/exercise-rows';
import {
  lastDoneSet,
  otherBandDue,
  restTotalSeconds,
  setJustChanged,
} from '../../domain/workout/live/workout-moment';
import { useAppActions, useAppState } from '../../store/app-context';
import { Clock } from '../../ui/clock/Clock';
import { durationClock } from '../../ui/dates';
import { InlineTip } from '../../ui/guide/InlineTip';
import { LateAlerts } from '../../ui/guide/LateAlerts';
import { useKivoOn } from '../../ui/guide/persona';
import { useSeenTips } from '../../ui/guide/use-seen-tips';
import { Row } from '../../ui/layout/Row';
import { Mascot } from '../../ui/mascot/Mascot';
import { openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { reasonLines } from '../../ui/text/reason-lines';
import { signed } from '../../ui/text/signed';
import { OnHero } from '../../ui/theme/OnHero';
import { useTheme } from '../../ui/theme/use-theme';
import { useAlertsMayBeLate } from '../../ui/use-notifications-allowed';
import { PadKey } from '../../ui/workout/PadKey';
import { RestBar } from '../../ui/workout/RestBar';
import type { RestPhase } from '../../ui/workout/rest-phase';
import { askedFigures } from '../../ui/workout/set-texts';
import { useLiveWorkout, useWorkoutActions } from './live-workout';

export type RestPanelProps = {
  readonly session: WorkoutSession;
  readonly liveSets: readonly SetEvent[];
  readonly next: SetEvent | undefined;
  /**
   * Comes from the owner of the panel, which is not told the seconds themselves. The panel tells
   * 'last' and 'running' apart from the rest.
   */
  readonly phase: RestPhase;
};

/** Between two sets: how long still, and what goes on the bar next. In the last seconds all of it turns lime. */
export const RestPanel = memo(function RestPanel({ session, liveSets, next, phase }: RestPanelProps) {
  const { locale, text } = useDisplay();
  const { accent, heroA, onAccent } = useTheme();
  const { width, height } = useWindowDimensions();
  const isKivoOn = useKivoOn();
  // Here current() is called while rendering, to get the workout's sets from the state as a whole;
  // liveSets would lack the deleted ones.
  const { current } = useAppActions();
  const { pausedAt, plan } = session;
  const isPaused = pausedAt !== null;
  // A pause outranks the phase: paused in the last seconds, the panel goes back to the hero colour
  // and the mascot sleeps. With both flags false, the change note and the tip stay away too, so
  // they show neither in a pause nor in the last seconds.
  const isLast = phase === 'last' && !isPaused;
  const isRunning = phase === 'running' && !isPaused;
  // A deleted set keeps its round in a superset.
  const plannedSeconds = restTotalSeconds(plan, setsOfWorkout(current().sets, session.id));
  // The larger of the two is the full length of the bar. With 90 planned and 80 left, 30 more
  // gives 110, and the bar is measured against 110. Take 15 away instead and 65 are given, but the
  // total stays 90, so the bar shows the rest as partly gone.
  const totalSeconds = Math.max(plannedSeconds, useSecondsGiven(session));
  // Counts completed sets only, so a set with another completion does not end the first rest. None
  // or one completed is still first; two are not.
  const isFirst = liveSets.filter(({ completion }) => completion === 'completed').length <= 1;
  // Undefined leaves each label its own colour. Only on the accent background does everything get
  // one ink, and then the caption is no longer subtle either.
  const ink = isLast ? onAccent : undefined;
  const caption = isPaused
    ? text('متوقف مؤقتاً', 'Paused')
    : `${text('راحة', 'Rest')} • ${text('من', 'of')} ${durationClock(totalSeconds, locale)}`;
  // The clock is given an end time rather than seconds, so it needs no new props as time passes. A
  // session without restEndsAt passes 0, a moment long gone, which leaves nothing to count down.
  return (
    <View testID="workout.rest-panel" style={[styles.panel, { backgroundColor: isLast ? accent : heroA }]}>
      <OnHero>
        <RestBar session={session} totalSeconds={totalSeconds} isLast={isLast} />
        <View style={styles.content}>
          <Row style={{ alignItems: 'flex-end', gap: 8 }}>
            <View style={{ flex: 1, gap: 2 }}>
              <Label subtle={!ink} size={13} color={ink}>
                {caption}
              </Label>
              <Row style={{ flexWrap: 'wrap', gap: 12 }}>
                <Clock
                  bold
                  size={width < 400 ? 60 : 70}
                  color={ink}
                  label={text('راحة', 'Rest')}
                  endsAt={session.restEndsAt ?? 0}
                  pausedAt={pausedAt}
                  announceAt={ANNOUNCED}
                />
                {next && <NextSet next={next} liveSets={liveSets} color={ink} />}
              </Row>
            </View>
            {isKivoOn && (
              <Mascot
                size={64}
                interactive={false}
                mood={isPaused ? 'sleep' : restMascotMood(isLast ? 10 : 11)}
              />
            )}
          </Row>
          {isRunning && <ChangeNote plan={plan} liveSets={liveSets} next={next} />}
          <RestKeys tone={isLast ? 'onAccent' : 'onHero'} />
          {isRunning && height >= ROOM_FOR_TIP && <RestTip isFirst={isFirst} />}
        </View>
      </OnHero>
    </View>
  );
});

/** How much was left when the rest was last set: it may have been made longer. */
const useSecondsGiven = ({ restEndsAt, pausedAt }: WorkoutSession): number =>
  useMemo(() => {
    // Running, this is the moment the memo is worked out; paused, it is the moment of the pause,
    // so the result does not depend on how long the pause has lasted. Both dependencies matter:
    // the value is measured afresh when the end moves or the pause changes, and otherwise stands
    // still while the clock runs down.
    const fromMs = pausedAt === null ? Date.now() : Date.parse(pausedAt);
    // Rounded up, so that the few milliseconds between setting the rest and drawing it cost no
    // second: 89.6 becomes 90. An end that has passed gives zero or less, and the planned length
    // then wins in the panel.
    return restEndsAt === null ? 0 : Math.ceil((Date.parse(restEndsAt) - fromMs) / 1000);
  }, [restEndsAt, pausedAt]);

/** On a lower phone a tip would cover the next set. */
const ROOM_FOR_TIP = 700;

/** A screen reader says the time by itself only when it gets short. */
const ANNOUNCED = [10];

/** "Next set 3 • 62.5 kg × 8", the figures large: they are read from the floor. */
function NextSet({
  next,
  liveSets,
  color,
}: Pick<RestPanelProps, 'liveSets'> & { readonly next: SetEvent; readonly color: string | undefined }) {
  const { locale, name, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  const { shownSets } = useLiveWorkout();
  // The snapshot is looked up by the id of the next set, so it follows when another set comes up.
  // What `of` returns must keep its identity until it changes, or React would render again and
  // again.
  const typed = useSyncExternalStore(shownSets.subscribe, () => shownSets.of(next.id));
  const exercise = exerciseById(next.exerciseId);
  // Stands after all the hooks, whose order may not change between renders. An id that the
  // catalogue does not know shows no next set at all.
  if (!exercise) return null;
  // Before any set is done the left side is undefined, so the exercise is named. After a set of
  // the same exercise the title is just "Next set 3"; after another one it reads like "Next Squat
  // • set 1".
  const isSame = lastDoneSet(liveSets)?.exerciseId === next.exerciseId;
  const index = number(indexOfSet(next, liveSets), locale);
  const which =
    next.kind === 'warmup'
      ? text(`إحماء ${index}`, `warm-up ${index}`)
      : text(`مجموعة ${index}`, `set ${index}`);
  // The typed values go in beside the set, so the panel can show the figures as they are being
  // entered and not just as the set holds them.
  const { load, times, amount } = askedFigures(next, unit, { locale, text }, typed);
  // For the spoken label alone. Empty parts drop out before joining: '', '' and '12' give '12'
  // with no spaces in front.
  const figures = [load, times, amount].filter(Boolean).join(' ');
  const title = `${text('الجاي', 'Next')} ${isSame ? '' : `${name(exercise.name)} • `}${which}`;
  // One accessible element with one label, so a screen reader says title and figures as a single
  // sentence instead of stopping at each piece. An empty load also takes the times sign off the
  // screen.
  return (
    <View accessible aria-live="polite" aria-label={spokenLabel(`${title} • ${figures}`)} style={styles.next}>
      <Label subtle={color === undefined} size={14} color={color}>
        {title}
      </Label>
      <Row style={{ alignItems: 'baseline', gap: 5 }}>
        {load !== '' && (
          <>
            <Label bold size={24} color={color}>
              {load}
            </Label>
            <Label size={15} color={color}>
              {times}
            </Label>
          </>
        )}
        <Label bold size={24} color={color}>
          {amount}
        </Label>
      </Row>
    </View>
  );
}

/** Why the next set asks for something else, or should. */
function ChangeNote({
  plan,
  liveSets,
  next,
}: Pick<RestPanelProps, 'liveSets' | 'next'> & Pick<WorkoutSession, 'plan'>) {
  const { text } = useDisplay();
  const last = lastDoneSet(liveSets);
  // Checked first, and it ends the function: when another band is due, no second reason about
  // weight or reps appears beside it.
  const otherBand = otherBandDue(last, next, plan);
  if (otherBand) return <Label size={14}>{reasonLines([otherBand], text)}</Label>;
  const change = setJustChanged(last, next, plan);
  if (!change) return null;
  const { ar, en } = CHANGES[change];
  return <Label size={14}>{text(ar, en)}</Label>;
}

/**
 * The keys are the answers that setJustChanged can give. A new answer there needs its pair of
 * texts here, or the lookup in ChangeNote no longer type-checks.
 */
const CHANGES = {
  heavier: {
    ar: 'آخر مجموعة كانت سهلة، فزوّدنا الوزن.',
    en: 'The last set felt easy, so the weight goes up.',
  },
  allDone: {
    ar: 'كمّلت العدّات، فزوّدنا الوزن.',
    en: 'You did all your reps, so the weight goes up.',
  },
  outdone: {
    ar: 'المجموعة دي بتقول إنك تقدر على وزن أتقل.',
    en: 'That set shows that you can lift more.',
  },
  lighter: {
    ar: 'آخر مجموعة كانت تقيلة، فنزّلنا الوزن.',
    en: 'The last set was too heavy, so the weight comes down.',
  },
  moreReps: {
    ar: 'آخر مجموعة كانت سهلة، فزوّدنا العدّات.',
    en: 'The last set felt easy, so the next one has more reps.',
  },
  fewerReps: {
    ar: 'المجموعة الجاية عدّاتها أقل، عشان توقّف وانت لسه قادر على كام عدّة.',
    en: 'The next set has fewer reps, so that you stop while you could still do a few more.',
  },
  asMany: {
    ar: 'المجموعة الجاية بنفس العدّات اللي لسه عاملها.',
    en: 'The next set asks for as many reps as you just did.',
  },
  asDone: {
    ar: 'اعمل نفس العدّات تاني. لو الوزن تقيل، خفّفه.',
    en: 'Do as many reps as you just did. If the weight was too heavy, go lighter.',
  },
  asDoneUnloaded: {
    ar: 'اعمل نفس العدد تاني. لو التمرين صعب، بدّله.',
    en: 'Do as many as you just did. If that was too hard, swap the exercise.',
  },
} as const;

/** One at a time. That the alert may be late comes before the promise of one. */
function RestTip({ isFirst }: { readonly isFirst: boolean }) {
  const { text } = useDisplay();
  const { isSeen } = useSeenTips();
  // Together with isFirst this limits the explanation to the first rest while at most one session
  // is stored.
  const isFirstWorkout = useAppState(({ sessions }) => sessions.length <= 1);
  const mayBeLate = useAlertsMayBeLate();
  if (mayBeLate && !isSeen(LATE_ALERT)) return <LateAlerts tipId={LATE_ALERT} />;
  return (
    <InlineTip
      id="workout.firstRest"
      when={isFirst && isFirstWorkout}
      title={text('أول راحة ليك:', 'First rest:')}
      why={{ id: 'rest', label: text('ليه الراحة دي؟', 'Why this rest?') }}
      body={text(
        'الراحة بتبدأ لوحدها بعد كل مجموعة. هننبّهك لما تخلص.',
        "Rest starts on its own after each set. We'll tell you when it's over.",
      )}
    />
  );
}

/**
 * The same id is asked for in isSeen and handed to LateAlerts. Were the two to differ, having seen
 * the tip would not make way for the other one.
 */
const LATE_ALERT = 'workout.lateAlert';

/** The clock above them runs without them. */
const RestKeys = memo(function RestKeys({ tone }: { readonly tone: 'onHero' | 'onAccent' }) {
  const { locale, text } = useDisplay();
  const { moveRest, skipRest } = useWorkoutActions();
  // State without gameSaves counts as having none. Only the visible title changes with a saved
  // game; the spoken label stays the same.
  const hasGame = useAppState(({ gameSaves = {} }) => Object.keys(gameSaves).length > 0);
  // These are only the digits on the keys. The seconds are written again in the English labels and
  // in the moveRest calls, so a new step has to be changed in all three places.
  const [less, more] = [number(15, locale), number(30, locale)];
  return (
    <View style={{ gap: 4 }}>
      <Row style={{ gap: 8 }}>
        <PadKey
          tone={tone}
          style={styles.key}
          title={signed('−', less)}
          label={text(`قلّل ${less} ثانية`, '15 seconds less')}
          onPress={() => moveRest(-15)}
        />
        <PadKey
          tone={tone}
          style={styles.key}
          title={signed('+', more)}
          label={text(`زوّد ${more} ثانية`, '30 seconds more')}
          onPress={() => moveRest(30)}
        />
        <PadKey
          tone={tone}
          style={[styles.key, { flex: 1.5 }]}
          title={text('تخطّى', 'Skip')}
          label={text('تخطّى الراحة', 'Skip this rest')}
          testID="workout.skip-rest"
          onPress={skipRest}
        />
      </Row>
      <PadKey
        tone={tone}
        size={14}
        style={{ minHeight: 48, backgroundColor: 'transparent' }}
        title={
          hasGame
            ? text('العب في الراحة • لعبتك محفوظة', 'Play during rest • your game is saved')
            : text('العب لعبة وقت الراحة', 'Play a game while you rest')
        }
        label={text('العب لعبة وقت الراحة', 'Play a game while you rest')}
        onPress={() => openPath('/rest-games')}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', borderRadius: 28 },
  content: { gap: 10, padding: 12, paddingTop: 10 },
  next: { flexShrink: 1, paddingBottom: 6 },
  key: { flex: 1, borderRadius: 18 },
});
