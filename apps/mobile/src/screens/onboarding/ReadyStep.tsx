/*
 * The last page of setup: plan status on top, the answers below, and the ways out at the foot. The
 * ways out go through `leave`, which saves the choice before it navigates, except the link to the
 * account page. The main button starts today's workout, unless there is pain whose place is
 * unknown; then it leads to telling what hurts. The page also leaves by itself when a workout has
 * begun while it was open.
 */
import { namedGoal } from '@velmo/contracts';
import { activeCareMode, type WorkoutSession } from '@velmo/training-engine';
import { router } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../display/display-context';
import { type Handoff, withHandoff } from '../../domain/guide/onboarding/leave-setup';
import { isMinor } from '../../domain/person/body/age';
import { latestBodyweightKg } from '../../domain/person/body/bodyweight';
import { isSafeTarget } from '../../domain/person/body/weight-goal';
import { accountNeeded, PLAN_NEEDED_TEXT } from '../../domain/training/plans/plan-needed';
import { hasUnplacedPain } from '../../domain/training/plans/unplaced-pain';
import { useAppActions, useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { openPath } from '../../ui/open-path';
import { isSaved } from '../../ui/plan/is-saved';
import { useTellWhatHurts } from '../../ui/plan/TellWhatHurts';
import { useStartToday } from '../../ui/plan/use-start-today';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useScreenFocus } from '../../ui/use-screen-focus';
import { CoachPoster } from './CoachPoster';
import { BackButton } from './OnboardingHeader';
import { OwnLog } from './OwnLog';
import { PainNote } from './PainNote';
import { PlanStatus } from './PlanStatus';
import { SetupAnswers } from './SetupAnswers';
import { SetupBadge } from './SetupBadge';
import { SetupPage, type StepProps } from './SetupPage';

/**
 * Imported sessions are history brought along, so they must not count as a workout begun here.
 */
const ownWorkouts = (sessions: readonly WorkoutSession[]) =>
  sessions.filter(({ plan }) => plan.focus !== 'imported');

/** Setup is done: what the app has understood, and three ways into it. */
export function ReadyStep({ setup }: StepProps) {
  const { name, rtl, text } = useDisplay();
  const { update } = useAppActions();
  const { top } = useSafeAreaInsets();
  const isSignedIn = useAccountId() !== null;
  const account = useAppState(accountNeeded);
  const hasOwner = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  const isInCare = useAppState(({ profile }) => activeCareMode(profile) !== null);
  // Until it is known what to spare there is no workout.
  const asksWhatHurts = useAppState((state) => !isInCare && hasUnplacedPain(state, new Date().toISOString()));
  // Who began with care mode was asked for no goal.
  const mayWantToLose = useAppState(
    (state) =>
      !isInCare &&
      namedGoal(state.profile) === 'general' &&
      !isMinor(state, new Date().toISOString()) &&
      isSafeTarget(latestBodyweightKg(state) ?? Number.POSITIVE_INFINITY, state),
  );
  // Who left the weights empty may have been told that their log brings them; below the answers nobody would see it.
  // Once it is there, the answers tell so.
  const mayBringLog = useAppState(
    ({ profile, sets }) =>
      profile.experience !== 'beginner' && !profile.startingLifts?.length && sets.length === 0,
  );
  const tellWhatHurts = useTellWhatHurts();
  // Saves, goes Home, then does what is left, in that order. If the save fails it stops before
  // navigating, so the user stays on this page and `then` is not run.
  const leave = async (choice: Handoff, then?: () => unknown) => {
    track('onboarding_handoff', { choice });
    const now = new Date().toISOString();
    // The time is taken once, outside the updater, so the change depends only on the state it is
    // given.
    const hasLeft = await isSaved(update((state) => withHandoff(state, choice, now)));
    if (!hasLeft) return;
    router.dismissTo('/');
    // Runs after Home is back in place, so what it opens is not closed again by `dismissTo`.
    await then?.();
  };
  // Care's set-up leads into a session: the way back from it is Home, not the questions before it.
  const isShown = useScreenFocus();
  const count = useAppState(({ sessions }) => ownWorkouts(sessions).length);
  // The count when the page first appeared; the setter is left out so that it stays fixed. Someone
  // with 5 earlier workouts has 5 > 5, which is false, and can read the page in peace. A sixth
  // makes it 6 > 5, and the page leaves.
  const [before] = useState(count);
  // The count alone would miss a session that was already there when the page appeared and is
  // still active.
  const isTraining = useAppState(({ sessions }) => sessions.some(({ status }) => status === 'active'));
  const end = useEffectEvent(() => leave('workout'));
  // Two signs are needed. An active session tells of one going on, and the higher count still
  // tells of one that has ended before the user comes back here.
  const hasBegun = isTraining || count > before;
  // Waits for focus, so that Home doesn't replace the session screen while the user is training.
  // The page leaves when the user returns to it.
  useEffect(() => {
    if (isShown && hasBegun) end();
  }, [isShown, hasBegun]);
  // The hook decides when the workout can go on and hands over `goOn`. Passing it through `leave`
  // makes sure setup is saved as left before the session opens. While it waits for a plan, the
  // button's title says so.
  const { startToday, isWaiting } = useStartToday((goOn) => leave('workout', goOn));
  // Whoever has answered all this came to train.
  const start = asksWhatHurts
    ? { ...tellWhatHurts, onPress: () => leave('explore', tellWhatHurts.onPress) }
    : {
        title: isWaiting ? name(PLAN_NEEDED_TEXT.trying) : text('ابدأ أول تمرين', 'Start my first workout'),
        onPress: startToday,
      };
  // Offered as the second button whichever main action is shown.
  const tour = {
    title: text('جولة في فيلمو مع كيفو', 'Take the tour with Kivo'),
    icon: 'compass' as const,
    onPress: () => leave('tour'),
  };
  // Must stay below all the hooks: an earlier return would change their order when `hasBegun`
  // turns true. Nothing is drawn while leaving, so the summary doesn't flash up on the way Home.
  if (hasBegun) return null;
  return (
    <SetupPage
      setup={setup}
      footer={{
        ...start,
        secondary: tour,
        // Who never had an account finds it among the answers. One who had it has only to sign in.
        link:
          hasOwner && !isSignedIn
            ? { title: name(account.button), onPress: () => openPath('/account', { new: 1 }) }
            : { title: text('هستكشف لوحدي', "I'll explore on my own"), onPress: () => leave('explore') },
      }}
      poster={
        <CoachPoster
          mood="cheer"
          corner={
            <View style={{ position: 'absolute', top: Math.max(28, top + 8), [rtl ? 'right' : 'left']: 16 }}>
              <BackButton onPress={() => setup.back()} />
            </View>
          }
        >
          <PlanStatus />
        </CoachPoster>
      }
    >
      {asksWhatHurts && <PainNote />}
      {mayBringLog && <OwnLog />}
      <SetupAnswers setup={setup} />
      <SetupBadge />
      <Label center subtle size={13}>
        {[
          text('كل مجموعة تسجّلها بتظبط تمرينك الجاي.', 'Every set you log helps us plan your next workout.'),
          mayWantToLose
            ? text(
                'عشان وزنك ينزل، احسب سعراتك من صفحة «الأكل».',
                'To lose weight, calculate your calories on the Food page.',
              )
            : text('وتسجيل الأكل اختياري.', 'Logging food is optional.'),
        ].join(' ')}
      </Label>
    </SetupPage>
  );
}
