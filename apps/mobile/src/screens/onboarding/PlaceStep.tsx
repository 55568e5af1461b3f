/*
 * Asks for the place and then finishes the setup, either by itself or by the button at the foot. A
 * tap goes through `answer`, which passes the choice on and decides whether the step may lead on
 * alone. If it may, a timer calls `finish`; if the place raises more questions, the button and the
 * extra parts appear instead. Either way `finishSetup` has to succeed before `setup.next()` is
 * called.
 */
import { resolveTrainingStyle, type TrainingGoal } from '@velmo/contracts';
import type { EquipmentTemplate } from '@velmo/exercise-catalog';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { saysPain } from '../../domain/training/care/told-pain';
import { useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { Label } from '../../ui/text/Label';
import { CalisthenicsTip } from './CalisthenicsTip';
import { ExtraAreas } from './ExtraAreas';
import { KitReview } from './KitReview';
import { PlaceCards } from './PlaceCards';
import { SetupPage, type StepProps } from './SetupPage';
import { useFinishSetup } from './use-finish-setup';
import { usePlace } from './use-place';
import { ANSWER_SHOWN_MS } from './use-setup';

const STRENGTH_GOALS: readonly TrainingGoal[] = ['hypertrophy', 'strength'];

/** Their weights are asked for before the plan is made. */
const HOMES: readonly EquipmentTemplate[] = ['home', 'home_gym'];

/** Where the user trains, which decides what can be planned. It is the last question. */
export function PlaceStep({ setup }: StepProps) {
  const { text } = useDisplay();
  const finishSetup = useFinishSetup(setup);
  const style = useAppState(({ profile }) => resolveTrainingStyle(profile));
  // Ladders of skills are nothing for who wants to lose weight.
  const wantsStrength = useAppState(({ profile }) => STRENGTH_GOALS.includes(profile.goal));
  const hasPain = useAppState((state) => saysPain(state, new Date().toISOString()));
  const [isFinishing, setIsFinishing] = useState(false);
  const [leadsOn, setLeadsOn] = useState(false);
  const { place, choose } = usePlace(setup);
  // All three are needed: a lifter with a strength goal and no pain told. It makes `bodyweight` a
  // place that asks more, and shows the tip for it.
  const mayClimb = style === 'weightlifting' && wantsStrength && !hasPain;
  const asksMore = (chosen: EquipmentTemplate) =>
    HOMES.includes(chosen) || (chosen === 'bodyweight' && mayClimb);
  // Stays true only while nothing is chosen or the choice leads on. Choosing `gym` first keeps it
  // true, so no button flashes up during the wait. Choosing `home` first turns it false, which
  // brings the button and the kit review.
  const turnsByAnswer = setup.turnsByAnswer && (!place || leadsOn);

  // The button stays busy after a success, as the step is being left; only a failure frees it for
  // another try.
  const finish = async () => {
    setIsFinishing(true);
    if (await finishSetup()) setup.next();
    else setIsFinishing(false);
  };
  // Lets the timer call the latest `finish` without the effect depending on it. `finish` is a new
  // function on each render, so as a dependency it would restart the wait every time.
  const goOn = useEffectEvent(finish);
  // Another choice meanwhile begins the wait anew.
  useEffect(() => {
    if (!leadsOn || !place) return;
    const timer = setTimeout(goOn, ANSWER_SHOWN_MS);
    // Also runs when the step goes away, so a late timer can't finish a setup the user has stepped
    // back from.
    return () => clearTimeout(timer);
  }, [leadsOn, place]);
  const answer = (chosen: EquipmentTemplate) => {
    choose(chosen);
    // Reads `turnsByAnswer` as it was before this tap. Once a place has brought up the button, a
    // later choice of `gym` gives false too, and the user goes on by the button.
    setLeadsOn(turnsByAnswer && !asksMore(chosen));
  };
  return (
    <SetupPage
      setup={{ ...setup, turnsByAnswer }}
      footer={{
        title: text('جهّز خطتي', 'Build my plan'),
        icon: 'flash',
        busy: isFinishing,
        disabled: !place,
        reason: text('الأول: بتتمرن فين؟', 'First: where do you train?'),
        onPress: finish,
      }}
    >
      <KivoBubble
        spokenFirst
        mood="think"
        text={text('بتتمرن فين؟', 'Where do you train?')}
        why={{
          lines: [
            text(
              'مكانك بيحدد تمارينك. الجهاز اللي مش عندك عمره ما هيظهر في خطتك.',
              "Where you train decides which exercises you get. Your plan never needs equipment that isn't there.",
            ),
          ],
        }}
      />
      <PlaceCards style={style} place={place} onChoose={answer} />
      {!turnsByAnswer && place && (
        <>
          {place === 'bodyweight' && mayClimb && <CalisthenicsTip />}
          {(place === 'gym' || place === 'powerlifting_gym') && <ExtraAreas />}
          {place !== 'bodyweight' && <KitReview />}
          <Label subtle size={13}>
            {text(
              'بتتمرن في مكان تاني كمان؟ ضيفه بعدين من «التمرين ← المكان».',
              'Train in another place too? Add it later in Workout → Place.',
            )}
          </Label>
        </>
      )}
    </SetupPage>
  );
}
