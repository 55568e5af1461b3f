/*
 * Shows one stored answer in two ways: as a question card with two buttons and as a section with a
 * switch. Both work out from the app state and the current time whether they have anything to
 * show, and return null if not. Yes, No and the switch all go through the hook at the bottom,
 * which writes to the store; the two components never talk to each other, but follow the state
 * that comes back.
 */
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { trendEvidence } from '../../../domain/nutrition/reviews/trend-evidence';
import {
  needsTrendConsentPrompt,
  setTrendConsent,
  trendAllowed,
  trendEligibleState,
} from '../../../domain/nutrition/targets/trend-consent';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useNow } from '../../../ui/use-now';
import { EvidenceBars } from '../EvidenceBars';

/** Asks once whether the weight's trend may lead to suggestions. */
export function TrendPrompt() {
  const { text } = useDisplay();
  const now = useNow();
  const answer = useTrendAnswer();
  // The card keeps no dismissed flag. No is written to the store just as Yes is, and the card goes
  // once this selector turns false for the new state.
  const isAsked = useAppState((state) => needsTrendConsentPrompt(state, now));
  if (!isAsked) return null;
  return (
    <Section>
      <Label bold size={17}>
        {text(
          'نقترح عليك تعديل السعرات حسب اتجاه وزنك؟',
          'Suggest calorie changes based on your weight trend?',
        )}
      </Label>
      <Label size={15}>
        {text(
          'سجّل وزنك أسبوعين على الأقل، وأكّد الأيام اللي سجّلت فيها كل أكلك. لو وزنك مش ماشي ناحية هدفك، هنقترح تعديل صغير (غالباً ١٠٠ سعرة). مفيش حاجة بتتغيّر من غير موافقتك، وتقدر تتراجع عن أي تعديل.',
          "Log your weight for at least two weeks, and confirm the days when you logged all your food. If your weight isn't moving towards your goal, we'll suggest a small change (usually 100 kcal). Nothing changes without your OK, and you can undo any change.",
        )}
      </Label>
      <Row style={{ flexWrap: 'wrap', gap: 10 }}>
        <Button
          compact
          icon="checkmark"
          title={text('أيوه، اقترح عليّا', 'Yes, suggest changes')}
          onPress={() => answer(true)}
        />
        <Button compact secondary title={text('لا شكراً', 'No, thanks')} onPress={() => answer(false)} />
      </Row>
    </Section>
  );
}

/** The answer, which can be changed at any time, and what the next suggestion waits for. */
export function TrendSuggestions() {
  const { text } = useDisplay();
  const now = useNow();
  const answer = useTrendAnswer();
  // Eligibility, consent and evidence are each worked out from the whole state, so no narrower
  // selector would do.
  const state = useAppState((whole) => whole);
  const isEligible = trendEligibleState(state, now);
  const isOn = trendAllowed(state, now);
  // Whoever has a stored answer keeps the section even when no longer eligible, with the switch
  // disabled and the reason under it. For example, a user who answered and later set their own
  // numbers still sees it, while one who isn't eligible and never answered sees nothing.
  if (!isEligible && !state.nutritionReview?.settings.trendConsent) return null;
  return (
    <Section>
      <ToggleRow
        title={text('اقتراحات من اتجاه وزنك', 'Suggestions from your weight trend')}
        value={isOn}
        disabled={!isEligible}
        testID="targets.trend"
        onValueChange={answer}
      />
      <Label subtle size={14}>
        {isEligible
          ? text(
              'مفيش حاجة بتتغيّر لوحدها: كل اقتراح بيستنى موافقتك وتقدر تتراجع عنه.',
              'Nothing changes on its own: every suggestion waits for your OK and can be undone.',
            )
          : text(
              'الاقتراحات دي مش متاحة ليك دلوقتي بسبب سنك أو صحتك، أو عشان حددت أرقامك بنفسك.',
              "We can't give you these suggestions now, because of your age or health, or because you set your own numbers.",
            )}
      </Label>
      {isOn && (
        <View style={{ gap: 8 }}>
          <EvidenceBars {...trendEvidence(state, now)} />
          <Label subtle size={13}>
            {text('في آخر ٢١ يوم.', 'In the last 21 days.')}
          </Label>
        </View>
      )}
      <Button
        compact
        variant="ghost"
        icon="trending-up"
        title={text('راجع أهدافك', 'Check your targets')}
        onPress={linkTo('/nutrition-review')}
      />
    </Section>
  );
}

/** The store tells by itself when an answer couldn't be saved. */
function useTrendAnswer() {
  const { update } = useAppActions();
  // The time is taken inside the updater, when the answer is applied, not when the component
  // rendered. The result is dropped with void, so callers can't wait for the save.
  return (granted: boolean) =>
    void isSaved(update((state) => setTrendConsent(state, granted, new Date().toISOString())));
}
