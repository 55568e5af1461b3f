/*
 * Shows a switch that follows the store, and puts a question between the switch and any change.
 * Flipping it, or arriving with the route parameter, opens one of two sheets, and the yes on that
 * sheet is what updates the state. The sheet closes once the save has succeeded. Who sees the
 * switch depends on sex and age, unless a pregnancy is already on or the user was led here.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { withPregnancyOver, withPregnancyTold } from '../../domain/nutrition/targets/tell-pregnancy';
import { ageFromBody } from '../../domain/person/body/age';
import { isAgeForPregnancy, isPregnant } from '../../domain/person/body/pregnancy';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { Sheet } from '../../ui/page/Sheet';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

/** Tells the whole app of a pregnancy, or that it is over. Why it is over is nobody's business. */
export function PregnancyField() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const isOn = useAppState(isPregnant);
  // The nutrition details come first, and the body facts fill in when those hold no sex.
  const sex = useAppState(({ nutritionBody, bodyFacts }) => nutritionBody?.sex ?? bodyFacts?.sex);
  // Decides whether the sheets speak of calories, which would mean nothing to a user without
  // nutrition details.
  const hasTargets = useAppState(({ nutritionBody }) => nutritionBody !== undefined);
  // The coach leads here when a message tells of a pregnancy, or of its end.
  const { pregnancy: isLed } = useLocalSearchParams<{ pregnancy?: string }>();
  // Read at the first render alone, so closing the sheet does not bring it back while the
  // parameter is still in the route. Somebody led here with a pregnancy on is asked about its end,
  // and anybody else about its beginning.
  const [question, setQuestion] = useState<'begin' | 'end' | undefined>(
    isLed ? (isOn ? 'end' : 'begin') : undefined,
  );
  const close = () => setQuestion(undefined);
  // A failed save leaves the sheet open, so the same button can be pressed again.
  const save = async (change: (state: AppState) => AppState) => {
    if (await isSaved(update(change))) close();
  };
  const age = useAppState((state) => ageFromBody(state.nutritionBody, state, new Date().toISOString()));
  // An unspecified sex is asked as well, but a sex that was never told is undefined and is not.
  // These checks do not hide a pregnancy that is on, or the switch would be gone when it is time
  // to end it.
  const mayBe = (sex === 'female' || sex === 'unspecified') && isAgeForPregnancy(age);
  // Nobody else is asked.
  if (!isOn && !isLed && !mayBe) return null;
  // The switch shows the stored state and not the finger's: after a flip it stays where it was
  // until a yes is saved, and going back needs no undoing.
  return (
    <>
      <ToggleRow
        title={text('حمل', 'Pregnancy')}
        subtitle={
          isOn
            ? text('كل تمارينك هادية.', 'All your workouts are gentle.')
            : text('كل تمارينك هتبقى هادية.', 'All your workouts become gentle.')
        }
        value={isOn}
        onValueChange={(isWanted) => setQuestion(isWanted ? 'begin' : 'end')}
      />
      <Sheet visible={question === 'begin'} title={text('انتي حامل؟', 'Are you pregnant?')} onClose={close}>
        <Label>
          {text(
            'هنخلّي تمارينك هادية، من غير نط ولا أوزان تقيلة جداً. اسألي دكتورك أو دكتورتك قبل ما تكمّلي تمارينك.',
            'Your workouts become gentle, without jumps or very heavy weights. Check with your doctor or midwife before you carry on training.',
          )}
        </Label>
        {hasTargets && (
          <Label>
            {text(
              'دكتورك هو اللي هيحدد سعراتك، وهنشيل خطة الأكل اللي عملناها.',
              'Your doctor sets your calories, and we remove the meal plan we made.',
            )}
          </Label>
        )}
        <Button title={text('أيوه، أنا حامل', "Yes, I'm pregnant")} onPress={() => save(withPregnancyTold)} />
        <Button secondary title={text('رجوع', 'Back')} onPress={close} />
      </Sheet>
      <Sheet
        visible={question === 'end'}
        title={text('ترجعي لتمارينك المعتادة؟', 'Back to your usual workouts?')}
        onClose={close}
      >
        <Label>
          {text(
            'ارجعي لتمارينك المعتادة بعد ما دكتورك يوافق. لحد وقتها اتمرني بهدوء.',
            'Go back to your usual workouts once your doctor agrees. Until then, train gently.',
          )}
        </Label>
        {hasTargets && (
          <Label>
            {text(
              'السعرات بتفضل زي ما هي لحد ما تغيّريها من أهداف الأكل.',
              'Your calories stay as they are until you change them in your food targets.',
            )}
          </Label>
        )}
        <Button
          title={text('أيوه، تماريني المعتادة', 'Yes, my usual workouts')}
          onPress={() => save(withPregnancyOver)}
        />
        <Button secondary title={text('خلّي تماريني هادية', 'Keep my workouts gentle')} onPress={close} />
      </Sheet>
    </>
  );
}
