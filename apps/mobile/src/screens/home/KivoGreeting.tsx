/*
 * Draws the coach's greeting on the home screen: a speech bubble that can be tapped, with or
 * without his figure. useGreeting gathers facts about the moment from the app state and the props
 * and hands them to homeMascot, which picks the mood and the line. The facts about time rest on
 * the same now, so they agree about which day it is. The bubble then opens either the question
 * about what hurts or the coach's page, as the chosen greeting asks.
 */
import { dayOrUtcDay, MS_PER_HOUR, shiftDate, weekdayOf } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { activeCareMode, isLightPlan, isTrainingStopped, type PlanDecision } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { localHour } from '../../domain/basics/clock/local-hour';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { MASCOT_NAME } from '../../domain/basics/mascot-moods';
import { isPainUntold, wasCutShort, wasLastPainful } from '../../domain/guide/done-today';
import { homeMascot } from '../../domain/guide/home-mascot';
import { greetingName, userFirstName } from '../../domain/guide/onboarding/person-facts';
import { keepsRamadan } from '../../domain/nutrition/meals/slot-now';
import { isInStrongPain } from '../../domain/person/health/strong-pain';
import { isOptional } from '../../domain/training/plans/optional-session';
import { asksWhatHurts } from '../../domain/training/plans/unplaced-pain';
import { isMeetDay } from '../../domain/training/powerlifting/meet-dates';
import { weekdayName } from '../../domain/training/week/adherence';
import type { TrainingToday } from '../../domain/training/week/today';
import { nextDueDay } from '../../domain/training/week/training-week';
import { workoutProgress } from '../../domain/workout/workout-progress';
import { useAppState } from '../../store/app-context';
import { LitMascot } from '../../ui/coach/LitMascot';
import { Pressable } from '../../ui/controls/Pressable';
import { useKivoOn } from '../../ui/guide/persona';
import { useEarned } from '../../ui/guide/use-earned';
import { Row } from '../../ui/layout/Row';
import { MascotAvatar } from '../../ui/mascot/MascotAvatar';
import { openPath } from '../../ui/open-path';
import { useTellWhatHurts } from '../../ui/plan/TellWhatHurts';
import { trackControl } from '../../ui/telemetry';
import { isolated } from '../../ui/text/isolated';
import { Label } from '../../ui/text/Label';
import { velmoThemes } from '../../ui/theme/palettes';
import { useTheme } from '../../ui/theme/use-theme';
import { useMissedDays, useMissedForToday } from './use-missed-days';

/**
 * Everything but compact describes the moment and is passed on to useGreeting; compact affects
 * just the layout.
 */
export type KivoGreetingProps = {
  readonly training: TrainingToday;
  readonly decision: PlanDecision;
  readonly firstDay: boolean;
  /**
   * An ISO instant. The local day and hour are derived from it with the user's timezone, so
   * callers pass no local time.
   */
  readonly now: string;
  /** Leaves the screen to the tour. */
  readonly compact?: boolean | undefined;
};

/** The coach greets the user, standing on the day's card. */
export function KivoGreeting({ compact = false, ...moment }: KivoGreetingProps) {
  // With the coach switched off neither figure is drawn, but the bubble and its line remain.
  const isKivoOn = useKivoOn();
  // The flag is absent from most greetings' point of view, so it falls back to false and the tap
  // leads to the coach.
  const { mood, line, asksWhatHurts = false } = useGreeting(moment);
  const { text } = useDisplay();
  // The full figure needs both the coach switched on and room for him; compact swaps him for a
  // small avatar.
  const isWhole = isKivoOn && !compact;
  return (
    <Row style={{ alignItems: isWhole ? 'flex-end' : 'center', gap: isWhole ? 6 : 10, zIndex: 1 }}>
      {isKivoOn && compact && <MascotAvatar size={34} />}
      <Bubble
        line={text(line.ar, line.en)}
        asksWhatHurts={asksWhatHurts}
        isCompact={compact}
        isBesideHim={isWhole}
      />
      {isWhole && (
        <View style={{ marginBottom: -FEET_ON_CARD, pointerEvents: 'box-none' }}>
          <LitMascot mood={mood} size={92} />
        </View>
      )}
    </Row>
  );
}

/** The gap to the card, and the empty canvas under his soles. */
const FEET_ON_CARD = 27;

/**
 * Collects the facts and decides nothing about the wording. A new fact belongs here, the choice
 * between greetings in homeMascot.
 */
function useGreeting({ training, decision, firstDay, now }: Omit<KivoGreetingProps, 'compact'>) {
  const { text } = useDisplay();
  const { streakWeeks, isWeekLost, endedWeeks } = useEarned();
  const session = useAppState(activeWorkout);
  const isStopped = useAppState(isTrainingStopped);
  // It goes through the whole log, so only who has just trained is asked.
  const isRecent = training.daysSinceLast !== undefined && training.daysSinceLast <= 1;
  // Splits the question about pain in two: after today's workout it is about that workout,
  // otherwise about pain not yet told.
  const { doneToday } = training;
  // Strong pain counts whenever the last workout was. The other checks need training today or
  // yesterday: with daysSinceLast at 2, or with no workout at all, they are skipped.
  const isHurt = useAppState(
    (state) =>
      isInStrongPain(state, now) ||
      (isRecent && (doneToday ? wasLastPainful(state) : isPainUntold(state, now))),
  );
  // Tested just when today's workout is done, so an older one that was cut short does not colour
  // today's greeting.
  const isCutShort = useAppState((state) => doneToday && wasCutShort(state));
  const isInCare = useAppState(({ profile }) => activeCareMode(profile) !== null);
  // The plan exists on a workout decision alone, so the kind has to be tested before it is read.
  const isExtra = useAppState(
    ({ profile }) => decision.kind === 'workout' && isOptional(decision.plan, profile, now),
  );
  const log = useAppState((state) => state.sets);
  const excluded = useAppState(({ profile }) => profile.excludedExerciseIds);
  const timezone = useAppState((state) => state.timezone);
  // The user's own first name comes first, and the greeting name is used just when that is null or
  // undefined.
  const firstName = useAppState((state) => userFirstName(state) ?? greetingName(state, text));
  const startedAt = useAppState((state) => state.onboardingStartedAtUtc);
  // The user's calendar day, which can differ from the UTC date in now. The comparisons with
  // yesterday, the next workout and the first day all use it.
  const day = dayOrUtcDay(now, timezone);
  // Without a running session both counts are 0, so exercisesLeft comes to 0 and isWholeDone stays
  // undefined. With 6 exercises and 2 done, 4 are left.
  const {
    exercises = 0,
    exercisesDone = 0,
    isWholeDone,
  } = session ? workoutProgress(session, log, excluded) : {};
  const missedDays = useMissedDays(now);
  // Turned into a yes or no here, as the greeting does not need to know which workout was missed.
  const canMakeUp = useMissedForToday(now) !== undefined;
  // From eleven at night on, that is tomorrow's fast.
  const isBeforeFast = useAppState((state) => keepsRamadan(state, inAnHour(now)));
  // This may be today itself or undefined. In both cases no weekday is passed on below, so the
  // line does not announce today as the next workout day.
  const nextDay = useAppState((state) => nextDueDay(state, day));
  // The training facts are spread first, so a field named below wins over one of the same name in
  // them.
  return homeMascot({
    ...training,
    isStopped,
    isHurt,
    isCutShort,
    activeWorkout: session !== undefined,
    // Until something was trained the screen is a newcomer's, who may have come days ago.
    firstDay: firstDay && (startedAt === undefined || dayOrUtcDay(startedAt, timezone) === day),
    restDay: decision.kind === 'rest',
    hasWorkout: decision.kind === 'workout',
    isLight: decision.kind === 'workout' && isLightPlan(decision.plan),
    isExtra,
    isMeet: isMeetDay(decision),
    isInCare,
    inPain: decision.kind === 'rest' && asksWhatHurts(decision.reasons),
    day,
    hour: localHour(now, timezone),
    isBeforeFast,
    // Nobody is praised on a week's last day for a run that ends with it.
    streakWeeks: isWeekLost ? 0 : streakWeeks,
    endedWeeks,
    exercisesLeft: exercises - exercisesDone,
    isWholeDone,
    missedYesterday: missedDays.includes(shiftDate(day, -1)),
    canMakeUp,
    nextWorkoutDay: nextDay && nextDay !== day ? weekdayName(weekdayOf(nextDay)) : undefined,
    firstName: firstName && isolated(firstName),
  });
}

/**
 * Adds an hour to the instant, not to a local clock: 23:30 becomes 00:30 of the next day in the
 * user's timezone.
 */
const inAnHour = (now: string): string => new Date(Date.parse(now) + MS_PER_HOUR).toISOString();

type BubbleProps = {
  readonly line: string;
  readonly asksWhatHurts: boolean;
  readonly isCompact: boolean;
  readonly isBesideHim: boolean;
};

/**
 * The bubble and its tap. The whole surface is one button, and its spoken label joins name, line
 * and action, so the name is also heard where compact hides it.
 */
function Bubble({ line, asksWhatHurts, isCompact, isBesideHim }: BubbleProps) {
  const { onPress: tellWhatHurts } = useTellWhatHurts();
  const { rtl, text } = useDisplay();
  const theme = useTheme();
  const name = text(MASCOT_NAME.ar, MASCOT_NAME.en);
  // Next to the full figure all four corners keep the radius of 22. Otherwise the top corner at
  // the end of the line shrinks to 6, on the left in right-to-left layouts and on the right in
  // others.
  const corner = isBesideHim ? {} : { [rtl ? 'borderTopLeftRadius' : 'borderTopRightRadius']: 6 };
  // The corner is spread last, because it must override the general borderRadius.
  const words = (
    <View style={{ gap: 2, padding: 14, borderRadius: 22, backgroundColor: theme.surface, ...corner }}>
      {!isCompact && (
        <Label bold size={14} color={theme === velmoThemes.light ? '#4F6510' : '#D9EF78'}>
          {name}
        </Label>
      )}
      <Label size={isCompact ? 15 : 16}>{line}</Label>
    </View>
  );
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${name}: ${line} ${text('كلّم كيفو', 'Talk to Kivo')}`)}
      testID="home.kivo"
      onPress={() => {
        // Tracked before the branch, so both outcomes of a tap count as the same control.
        trackControl('home_kivo_bubble');
        // When the line asks about pain, the tap has to answer that question, so it does not go to
        // the coach's page.
        if (asksWhatHurts) tellWhatHurts();
        else openPath('/coach');
      }}
      style={({ pressed }) => ({ flex: 1, opacity: pressed ? 0.85 : 1 })}
    >
      {words}
    </Pressable>
  );
}
