import { resolveTrainingStyle, type TrainingGoal } from '@velmo/contracts';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { saysPain } from '../../domain/training/care/told-pain';
import { useAppActions, useAppState } from '../../store/app-context';
import { account } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { CalisthenicsTip } from './CalisthenicsTip';
import { ExtraAreas } from './ExtraAreas';
import { KitReview } from './KitReview';
import { PlaceCards } from './PlaceCards';
import { SetupPage, type StepProps } from './SetupPage';
import { useFinishSetup } from './use-finish-setup';
import { usePlace } from './use-place';

const STRENGTH_GOALS: readonly TrainingGoal[] = ['hypertrophy', 'strength'];

/** Where the user trains, which decides what can be planned. It is the last question. */
export function PlaceStep({ setup }: StepProps) {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const finishSetup = useFinishSetup(setup);
  const style = useAppState(({ profile }) => resolveTrainingStyle(profile));
  // Ladders of skills are nothing for who wants to lose weight.
  const wantsStrength = useAppState(({ profile }) => STRENGTH_GOALS.includes(profile.goal));
  const hasPain = useAppState((state) => saysPain(state, new Date().toISOString()));
  const [isFinishing, setIsFinishing] = useState(false);
  const [place, choose] = usePlace(setup);
  const isSignedIn = useAccountId() !== null;
  const needsAccount = !isSignedIn && account.getAuthConfiguration().configured;

  const finish = async () => {
    setIsFinishing(true);
    const isRepeated = current().onboardingDone;
    if (!(await finishSetup())) return setIsFinishing(false);
    setup.next();
    // The way back from there leads to the last page.
    if (needsAccount && !isRepeated) openPath('/account', { new: 1 });
  };
  return (
    <SetupPage
      setup={setup}
      footer={{
        title: text('جهّز خطتي', 'Build my plan'),
        icon: 'flash',
        busy: isFinishing,
        note: needsAccount
          ? text(
              'بعدها: حساب لو تحب، أو كمّل من غيره',
              'Next: create an account if you like, or go on without one',
            )
          : undefined,
        onPress: finish,
      }}
    >
      <KivoBubble
        spokenFirst
        mood="think"
        text={text(
          'بتتمرن فين؟ اختار الأجهزة اللي متأكد إنها موجودة بس، والباقي هنعرفه مع الوقت.',
          "Where do you train? Pick only the equipment you're sure is there; we'll find out the rest over time.",
        )}
        why={{
          lines: [
            text(
              'مكانك بيحدد تمارينك. الجهاز اللي مش عندك عمره ما هيظهر في خطتك.',
              "Where you train decides which exercises you get. Your plan never needs equipment that isn't there.",
            ),
          ],
        }}
      />
      <PlaceCards style={style} place={place} onChoose={choose} />
      {place === 'bodyweight' && style === 'weightlifting' && wantsStrength && !hasPain && (
        <CalisthenicsTip />
      )}
      {(place === 'gym' || place === 'powerlifting_gym') && <ExtraAreas />}
      {place !== 'bodyweight' && <KitReview />}
      <Label subtle size={13}>
        {text(
          'بتتمرن في مكان تاني كمان؟ ضيفه بعدين من «التمرين ← المكان».',
          'Train in another place too? Add it later in Workout → Place.',
        )}
      </Label>
    </SetupPage>
  );
}
