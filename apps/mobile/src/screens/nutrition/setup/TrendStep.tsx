/*
 * Asks whether the weight's trend may lead to suggestions and keeps the answer in `form.trend`.
 * That field has three states: undefined until a chip is pressed, then true or false.
 * `NutritionSetup` lets nobody past this step while it is undefined, and in the full set-up shows
 * the step only if `read.asksTrend` holds.
 */
import { useDisplay } from '../../../display/display-context';
import { Section } from '../../../ui/controls/Section';
import { Label } from '../../../ui/text/Label';
import { ChoiceChips } from '../ChoiceChips';
import type { SetupStepProps } from './step-props';

/** Whether the weight's trend may lead to suggestions. Neither answer is chosen beforehand. */
export function TrendStep({ form, onChange }: SetupStepProps) {
  const { text } = useDisplay();
  // Each chip compares the answer with its own boolean, so undefined matches neither and both
  // start unpressed. Replacing this by a truthiness test would show “No, thanks” as chosen before
  // the user has said anything, while the step still refused to go on.
  return (
    <Section>
      <Label bold size={17}>
        {text(
          'نقترح عليك تعديل السعرات حسب اتجاه وزنك؟',
          'Suggest calorie changes based on your weight trend?',
        )}
      </Label>
      {/* Below all of this the answers would be out of sight on a small phone. */}
      <ChoiceChips
        choices={[
          { id: 'yes', title: text('أيوه، اقترح عليّا', 'Yes, suggest changes'), icon: 'checkmark' },
          { id: 'no', title: text('لا شكراً', 'No, thanks'), icon: 'close' },
        ]}
        isChosen={(id) => form.trend === (id === 'yes')}
        onPress={(id) => onChange({ trend: id === 'yes' })}
      />
      <Label size={15}>
        {text(
          'لو وافقت، هنبص على وزنك وأكلك كل أسبوع تقريباً. محتاجين نشوف الوزن والأكل أسبوعين على الأقل، وبنحسب بس الأيام اللي أكّدت إنك سجّلت فيها كل أكلك. لو وزنك مش ماشي ناحية هدفك، هنقترح تعديل صغير (غالباً ١٠٠ سعرة).',
          "If you agree, we look at your weight and your food about once a week. We need at least two weeks of both, and only count days that you've confirmed as fully logged. If your weight isn't moving towards your goal, we suggest a small change (usually 100 kcal).",
        )}
      </Label>
      <Label size={15}>
        {text(
          'مفيش حاجة بتتغيّر لوحدها: كل اقتراح بيستنى موافقتك، وتقدر تتراجع عنه. ومش هننزل أبداً عن الحد الآمن للسعرات.',
          'Nothing changes on its own: every suggestion waits for your OK, and you can undo it. We never go below a safe number of calories.',
        )}
      </Label>
      <Label subtle size={14}>
        {text(
          'تقدر تغيّر رأيك في أي وقت من «مراجعة الأهداف».',
          'You can change your mind any time in “Target check”.',
        )}
      </Label>
    </Section>
  );
}
