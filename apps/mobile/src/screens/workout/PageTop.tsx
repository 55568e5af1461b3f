/*
 * Draws the top of the page from the state of the workout: the latest answer, the note, the next
 * step of a group, chips or the care card, the ways back, and a tip for the very first set. The
 * session, its sets and the next step come from the page, while actions, scroll and the care flags
 * come from the shared context. One hook ends the first-set tip a moment after a set is done, and
 * another scrolls once the question about pain is out of the way. A plan without exercises gets a
 * prompt to add one in place of chips and tip.
 */
import type { ChooseText, SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { suggestSupersets, type WorkoutSession } from '@velmo/training-engine';
import { memo, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isDone } from '../../domain/basics/log/workout-sets';
import { isHome } from '../../domain/person/places/place-icons';
import { careSessionAdvice } from '../../domain/training/care/care-session-advice';
import { hasLoadField, isTimedExercise } from '../../domain/training/exercises/how-to-log';
import { groupRestText } from '../../domain/training/session-plan/plan-texts';
import type { TrainingSetStep } from '../../domain/workout/set-order';
import { useAppActions, useAppState } from '../../store/app-context';
import { CareSessionCard } from '../../ui/care/CareSessionCard';
import { Chip } from '../../ui/controls/Chip';
import { Pressable } from '../../ui/controls/Pressable';
import { endAfter } from '../../ui/for-a-while';
import { EmptyState } from '../../ui/guide/EmptyState';
import { InlineTip } from '../../ui/guide/InlineTip';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useIsTight } from '../../ui/text/use-is-tight';
import { useTheme } from '../../ui/theme/use-theme';
import { useLiveWorkout, useWorkoutActions } from './live-workout';
import { Message, Undos } from './Notices';
import { useTimeStatus } from './time-status';
import { VoiceEntry } from './VoiceEntry';
import type { Visit } from './visit';

/**
 * The fields of the visit are handed in one by one, so `memo` compares each by itself and a change
 * to another field of the visit need not draw this again.
 */
export type PageTopProps = Pick<Visit, 'message' | 'removed' | 'setsGone' | 'shortening' | 'phrase'> & {
  readonly session: WorkoutSession;
  readonly liveSets: readonly SetEvent[];
  /**
   * Undefined when no set is left to do. Voice entry and its chip then go away too, as there is
   * nothing to log to.
   */
  readonly next: TrainingSetStep | undefined;
  readonly isCrowded: boolean;
};

/** What stands above the exercises. */
export const PageTop = memo(function PageTop({
  session,
  liveSets,
  next,
  isCrowded,
  message,
  removed,
  setsGone,
  shortening,
  phrase,
}: PageTopProps) {
  const { largeMode, text } = useDisplay();
  const { actions, isCare: care, isHeldUp } = useLiveWorkout();
  const { plan } = session;
  // Tells an empty plan from a finished one: neither has a `next`, but only the finished one may
  // say that all sets are logged or skipped.
  const hasExercises = plan.blocks.length > 0;
  // The first row to tick stays in sight.
  const isFirstSet = useIsFirstSet(liveSets.some(isDone));
  // When space is tight the chips wait until the first set's tip is over, as they would push the
  // first row down. In care, large mode also makes the tip do without its mood, tight or not.
  const isTight = useIsTight();
  useFirstRowInSight(isHeldUp, session);
  return (
    <View style={{ gap: 12 }}>
      <Message message={message} />
      <SessionNote note={session.note ?? ''} />
      {plan.ramadanDemand === 'lighter' && (
        <Label subtle size={14}>
          {text('تمرين أخف في رمضان، زي ما اخترت.', 'Your workout is lighter for Ramadan, as you chose.')}
        </Label>
      )}
      {next?.group && <NextInGroup next={next} />}
      {!next && hasExercises && (
        <Label weight="semibold">
          {text('كل المجموعات اتسجّلت أو اتخطّت.', 'All sets are logged or skipped.')}
        </Label>
      )}
      {!care && next && phrase !== undefined && <VoiceEntry key={phrase} phrase={phrase} />}
      {!care && hasExercises && !(isFirstSet && isTight) && (
        <SessionChips
          session={session}
          liveSets={liveSets}
          canSpeak={next !== undefined && phrase === undefined}
          isCrowded={isCrowded}
        />
      )}
      {care && <CareSessionCard session={session} />}
      <Undos removed={removed} setsGone={setsGone} shortening={shortening} />
      {hasExercises && !isHeldUp && (
        <FirstSetTip next={next} isFirstSet={isFirstSet} isTight={isTight || (care && largeMode)} />
      )}
      {!hasExercises && (
        <EmptyState
          mood="idle"
          icon="add-circle"
          title={text('ضيف أول تمرين', 'Add your first exercise')}
          body={text(
            'هنقترحلك الوزن والعدّات لكل تمرين تضيفه.',
            'We suggest the weight and reps for every exercise you add.',
          )}
          primary={text('ضيف تمرين', 'Add exercise')}
          onPrimary={() => actions.openSheet({ kind: 'add' })}
        />
      )}
    </View>
  );
});

/** Once the advice is there. */
const ADVICE_MS = 100;

/**
 * In large text the advice that follows the question about pain would push the first row to tick out of sight. Whoever is
 * to go easy reads that first.
 */
function useFirstRowInSight(isAsked: boolean, session: WorkoutSession): void {
  const { scroll } = useLiveWorkout();
  const isToRead = useAppState((state) => careSessionAdvice(state, session) === 'gentle');
  // Starts with the present value, so opening the screen with no question pending doesn't count as
  // one just answered.
  const wasAsked = useRef(isAsked);
  useEffect(() => {
    // True only on the change from asked to not asked. The ref is updated after this comparison;
    // the other way round it would never be true.
    const isFree = wasAsked.current && !isAsked;
    wasAsked.current = isAsked;
    // What is returned becomes the effect's cleanup, so leaving the screen within the 100 ms
    // cancels the scroll.
    return isFree ? endAfter(ADVICE_MS, isToRead ? scroll.showTop : () => scroll.showNext()) : undefined;
  }, [scroll, isAsked, isToRead]);
}

/**
 * On screen the note is cut to two lines, but the label for screen readers carries it whole.
 */
function SessionNote({ note }: { readonly note: string }) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const { openSheet } = useWorkoutActions();
  if (note === '') return null;
  return (
    <Pressable
      role="button"
      aria-label={`${text('ملاحظة التمرين', 'Workout note')}: ${note}`}
      onPress={() => openSheet({ kind: 'sessionNote' })}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 44, opacity: pressed ? 0.7 : 1 })}
    >
      <Row style={{ gap: 8 }}>
        <Icon name="document-text-outline" size={16} color={muted} />
        <Label literal size={14} numberOfLines={2} style={{ flex: 1 }}>
          {note}
        </Label>
      </Row>
    </Pressable>
  );
}

function NextInGroup({ next: { event, group, round } }: { readonly next: TrainingSetStep }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const exercise = exerciseById(event.exerciseId);
  // Without a catalogue entry there is no name to show, so the whole line is left out.
  if (!exercise || !group) return null;
  // An empty side is dropped by the filter below, so no stray dot stands between the other parts.
  const side =
    event.side === 'left' ? text('شمال', 'Left') : event.side === 'right' ? text('يمين', 'Right') : '';
  const title = name(exercise.name);
  // Rounds count from 0 and are shown from 1: round 2 reads as 3. A negative round still reads as
  // 1.
  const which = number(Math.max(1, round + 1), locale);
  return (
    <View aria-live="polite">
      <Label size={14} weight="medium">
        {[
          filled('الجاي: {title} • جولة {which}', 'Next: {title} • Round {which}', { title, which }),
          side,
          groupRestText(group, text, locale),
        ]
          .filter(Boolean)
          .join(' • ')}
      </Label>
    </View>
  );
}

type SessionChipsProps = Pick<PageTopProps, 'session' | 'liveSets' | 'isCrowded'> & {
  readonly canSpeak: boolean;
};

/** What can make the workout fit the gym and the day. */
function SessionChips({ session, liveSets, ...rest }: SessionChipsProps) {
  return (
    <Row wrap>
      <LastingChips plan={session.plan} {...rest} />
      <SupersetChip session={session} liveSets={liveSets} />
    </Row>
  );
}

/**
 * Leaves out the sets and takes the plan in place of the session, so a newly logged set gives
 * `memo` equal props as long as the plan is the same object.
 */
type LastingChipsProps = Omit<SessionChipsProps, 'session' | 'liveSets'> & Pick<WorkoutSession, 'plan'>;

/** Those that no logged set changes. */
const LastingChips = memo(function LastingChips({ plan, canSpeak, isCrowded }: LastingChipsProps) {
  const { text } = useDisplay();
  // `toggleCrowded` is given the state as it is now, not the wanted one.
  const { openPhrase, toggleCrowded } = useWorkoutActions();
  const isAtHome = useAppState(({ equipment }) => isHome(equipment));
  // Needs at least one main exercise that isn't cardio; a block without a role counts as main. The
  // lookup before the comparison matters: an unknown id has an undefined modality, which also
  // differs from 'cardio' and would let the chip appear.
  const canBeCrowded =
    !isAtHome &&
    plan.focus !== 'chair' &&
    plan.blocks.some(
      ({ exerciseId, role = 'main' }) =>
        role === 'main' && exerciseById(exerciseId) && exerciseById(exerciseId)?.modality !== 'cardio',
    );
  return (
    <>
      {canSpeak && (
        <Chip icon="mic-outline" title={text('سجّل بالكلام', 'Log by voice')} onPress={() => openPhrase()} />
      )}
      {canBeCrowded && (
        <Chip
          icon="people-outline"
          selected={isCrowded}
          title={text('الجيم زحمة', 'Gym is crowded')}
          onPress={() => toggleCrowded(isCrowded)}
        />
      )}
    </>
  );
});

/**
 * Inclusive: a plan of 35 minutes counts as short, one of 36 doesn't.
 */
const SHORT_MINUTES = 35;

/** Offered when time is short. */
function SupersetChip({ session, liveSets }: Pick<PageTopProps, 'session' | 'liveSets'>) {
  const { locale, text } = useDisplay();
  const { pairUp } = useWorkoutActions();
  const { plan } = session;
  // Without a time status this is false, and the planned length decides alone.
  const isBehind = useTimeStatus(session, liveSets)?.status === 'behind';
  // To a beginner it is one more word to wonder about, until time really gets short.
  const isNew = useAppState(({ profile }) => profile.experience === 'beginner');
  // Names one id per done set, so an exercise with three done sets is listed three times.
  // Remembered until the plan or the sets change, as other renders can't alter the outcome.
  const { groups, savedSeconds } = useMemo(() => {
    const startedExerciseIds = liveSets.filter(isDone).map(({ exerciseId }) => exerciseId);
    return suggestSupersets({ plan, startedExerciseIds });
  }, [plan, liveSets]);
  // A 30-minute plan offers pairs at once, but to a beginner only when behind. A 60-minute plan
  // offers them to anyone only when behind.
  if (groups.length === 0 || !(isBehind || (plan.durationMinutes <= SHORT_MINUTES && !isNew))) return null;
  const count = groups.length;
  // 200 seconds round to 3 minutes; 20 seconds would round to 0 and are shown as 1.
  const minutes = Math.max(1, Math.round(savedSeconds / 60));
  return (
    <Chip
      icon="git-compare-outline"
      title={text(
        `اعمل ${count > 1 ? `${number(count, locale)} ` : ''}سوبرسِت • توفّر حوالي ${number(minutes, locale)} د`,
        `Pair exercises into ${count} superset${count > 1 ? 's' : ''} • saves ~${minutes} min`,
      )}
      onPress={() => pairUp(groups)}
    />
  );
}

/** By then the thumb has left the row, which moves up as the tip goes. */
const TIP_GONE_MS = 1500;

/** Whether nobody has saved a set here before this workout's first. */
function useIsFirstSet(isAnyDone: boolean): boolean {
  const { current } = useAppActions();
  const [isOver, setIsOver] = useState(false);
  // Undoing the set within the 1500 ms cancels the timer, and the tip stays. Once `isOver` is true
  // nothing sets it back while the screen is open.
  useEffect(() => (isAnyDone ? endAfter(TIP_GONE_MS, () => setIsOver(true)) : undefined), [isAnyDone]);
  // Asked once: the tip doesn't come back, and years of sets aren't gone through again.
  const isFirst = useMemo(() => !current().sets.some(isDone), [current]);
  // `isFirst` is still true after the first tick, so it is `isOver` that ends the tip.
  return isFirst && !isOver;
}

type FirstSetTipProps = Pick<PageTopProps, 'next'> & {
  readonly isFirstSet: boolean;
  readonly isTight: boolean;
};

function FirstSetTip({ next, isFirstSet, isTight }: FirstSetTipProps) {
  const { text } = useDisplay();
  const exercise = next && exerciseById(next.event.exerciseId);
  // Keeps the exercise that was next when the tip was first drawn. If that one had no weight field
  // and the present one has, as with a stretch before a barbell lift, the short text is enough.
  // With nothing next at the start it stays undefined, and the full advice is used.
  const [first] = useState(exercise);
  // Who skips the warm-up has just read the rest.
  const isSecond = first !== undefined && !hasLoadField(first) && exercise && hasLoadField(exercise);
  return (
    <InlineTip
      id="workout.firstSet"
      when={isFirstSet}
      mood={isTight ? undefined : 'think'}
      title={text('أول مجموعة:', 'First set:')}
      body={
        isSecond
          ? text('اكتب الوزن والعدّات ودوس ✓.', 'Enter weight and reps, then tap ✓.')
          : firstSetAdvice(exercise, text)
      }
    />
  );
}

/** A workout with weights may begin with a warm-up that has none. */
function firstSetAdvice(exercise: ExerciseRecord | undefined, text: ChooseText): string {
  // Weight is asked about before time, so an exercise with both a weight field and a timer gets
  // this text.
  if (exercise && hasLoadField(exercise)) {
    return text(
      'اكتب الوزن والعدّات ودوس ✓. مش عارف الحركة؟ دوس على اسمها.',
      'Enter weight and reps, then tap ✓. Not sure how to do the exercise? Tap its name.',
    );
  }
  if (exercise && isTimedExercise(exercise)) {
    return text(
      'الحركة إزاي؟ دوس على اسمها. خلّصت؟ دوس ✓.',
      "Not sure how? Tap the exercise's name. Done? Tap ✓.",
    );
  }
  // Also the answer for an undefined exercise, whether nothing is next or the catalogue doesn't
  // know it.
  return text(
    'الحركة إزاي؟ دوس على اسمها. خلّصت؟ اكتب عملت كام ودوس ✓.',
    "Not sure how? Tap the exercise's name. Done? Enter how many you did, then tap ✓.",
  );
}
