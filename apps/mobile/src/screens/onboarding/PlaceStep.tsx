import { resolveTrainingStyle } from '@velmo/contracts';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { finishSetup, setupSecondsBucket } from '../../domain/guide/onboarding/finish-setup';
import { accountNeeded } from '../../domain/training/plans/plan-needed';
import { useAppActions, useAppState } from '../../store/app-context';
import { account } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { openPath } from '../../ui/open-path';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { CalisthenicsTip } from './CalisthenicsTip';
import { ExtraAreas } from './ExtraAreas';
import { KitReview } from './KitReview';
import { PlaceCards } from './PlaceCards';
import { SetupPage, type StepProps } from './SetupPage';
import { usePlace } from './use-place';

/** Where the user trains, which decides what can be planned. It is the last question. */
export function PlaceStep({ setup }: StepProps) {
  const { name, text } = useDisplay();
  const { title } = useAppState(accountNeeded);
  const { current, update } = useAppActions();
  const style = useAppState(({ profile }) => resolveTrainingStyle(profile));
  const hasPain = useAppState(({ feedback }) => feedback.restRequested);
  const [isFinishing, setIsFinishing] = useState(false);
  const [place, choose] = usePlace(setup);
  const isSignedIn = useAccountId() !== null;
  const needsAccount = !isSignedIn && account.getAuthConfiguration().configured;

  const finish = async () => {
    setIsFinishing(true);
    const { feedback, onboardingDone, onboardingStartedAtUtc, profile } = current();
    const nowUtc = new Date().toISOString();
    const { weekdaysPicked, fitnessChecked } = setup.held;
    track('onboarding_completed', {
      seconds_bucket: sentBucket(setupSecondsBucket(onboardingStartedAtUtc, nowUtc)),
      skipped_count: setup.skippedCount,
      lifts_count: profile.startingLifts?.length ?? 0,
      fitness_check: fitnessChecked,
      pain: feedback.restRequested,
    });
    const isDone = await isSaved(
      update((state) => finishSetup(state, { weekdaysPicked, pain: state.feedback.restRequested, nowUtc })),
    );
    if (!isDone) return setIsFinishing(false);
    setup.next();
    // The way back from there leads to the last page.
    if (needsAccount && !onboardingDone) openPath('/account', { new: 1 });
  };
  return (
    <SetupPage
      setup={setup}
      footer={{
        title: text('جهّز خطتي', 'Build my plan'),
        icon: 'flash',
        busy: isFinishing,
        note: needsAccount ? name(title) : undefined,
        onPress: finish,
      }}
    >
      <KivoBubble
        spokenFirst
        mood="think"
        text={text(
          'بتتمرن فين؟ اختار اللي عندك أكيد، والباقي هنعرفه مع الوقت.',
          "Where do you train? Pick only what you're sure of; we'll find the rest over time.",
        )}
        why={{
          lines: [
            text(
              'مكانك بيحدد تمارينك. اللي مش عندك عمره ما هيظهر في خطتك.',
              "Your place decides which exercises you get. What it doesn't have never shows up in your plan.",
            ),
          ],
        }}
      />
      <PlaceCards style={style} place={place} onChoose={choose} />
      {place === 'bodyweight' && style === 'weightlifting' && !hasPain && <CalisthenicsTip />}
      {(place === 'gym' || place === 'powerlifting_gym') && <ExtraAreas />}
      {place !== 'bodyweight' && <KitReview />}
      <Label subtle size={13}>
        {text(
          'البيت أو جيم تاني؟ ضيفهم بعدين من «التمرين ← المكان».',
          'Add other places (home, another gym) later in Workout → Place.',
        )}
      </Label>
    </SetupPage>
  );
}

/** Statistics take no "<" and no "+". */
const sentBucket = (bucket: string): string => bucket.replace('<60', '0-59').replace('300+', '300-up');
