/*
 * Asks who cooks, in what kitchen, for how long, and how the day's meals are spread. Each answer
 * goes straight to the preferences through `onPrefs`, and the chips and switches are drawn from
 * what comes back in `form.prefs`. The step keeps no state of its own. The questions don't depend
 * on one another here, so an answer neither hides nor alters another.
 */
import { useDisplay } from '../../../display/display-context';
import { Section } from '../../../ui/controls/Section';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { ChoiceChips } from '../ChoiceChips';
import { Question } from './Question';
import type { SetupStepProps } from './step-props';

/** Who cooks, with what, and when the user eats. */
export function LifeStep(props: SetupStepProps) {
  const { text } = useDisplay();
  // Both are plain booleans, and each switch sends just its own key, so turning one on can't
  // overwrite the other.
  const { packedLunch, proteinPowder } = props.form.prefs;
  return (
    <>
      <Cooking {...props} />
      <Meals {...props} />
      <Section>
        <ToggleRow
          title={text('باخد غدايا معايا', 'I take my lunch with me')}
          value={packedLunch}
          onValueChange={(isOn) => props.onPrefs({ packedLunch: isOn })}
        />
        <ToggleRow
          title={text('عادي أستخدم واي بروتين', 'Protein powder is OK')}
          value={proteinPowder}
          onValueChange={(isOn) => props.onPrefs({ proteinPowder: isOn })}
        />
      </Section>
    </>
  );
}

/**
 * Each number is both the saved value and the figure in the label: 45 is stored as 45 and shown as
 * "45 min". The chips follow this order. A saved value that isn't in the list leaves all of them
 * unselected.
 */
const PREP_MINUTES = [15, 30, 45, 60, 90];

/**
 * Three single-answer questions, each with its own preference. Choosing a kitchen of 'none'
 * doesn't remove the cooking time question or change its saved answer.
 */
function Cooking({ form: { prefs }, onPrefs }: SetupStepProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  // Ids are compared with the saved preference by strict equality. A title can be reworded freely,
  // but changing an id would leave an earlier answer without a selected chip.
  return (
    <>
      <Question title={text('مين بيطبخ؟', 'Who cooks?')}>
        <ChoiceChips
          choices={[
            { id: 'family_home', title: text('أكل البيت', 'Family meals at home'), icon: 'home' },
            { id: 'cook_myself', title: text('بطبخ لنفسي', 'I cook for myself'), icon: 'flame' },
            {
              id: 'eat_out',
              title: text('أكل برا أو دليفري', 'Eating out or delivery'),
              icon: 'bicycle',
            },
            { id: 'mixed', title: text('من كله شوية', 'A mix'), icon: 'shuffle' },
            {
              id: 'dorm',
              title: text('سكن طلبة أو مطبخ على القد', 'Student housing or a small kitchen'),
              icon: 'bed',
            },
          ]}
          isChosen={(id) => id === prefs.eatingContext}
          onPress={(eatingContext) => onPrefs({ eatingContext })}
        />
      </Question>
      <Question title={text('المطبخ', 'Kitchen')}>
        <ChoiceChips
          choices={[
            { id: 'none', title: text('من غير طبخ', 'No cooking') },
            { id: 'microwave', title: text('مايكرويف بس', 'Microwave only') },
            { id: 'basic', title: text('بوتاجاز عادي', 'Basic stove') },
            { id: 'full', title: text('مطبخ كامل', 'Full kitchen') },
          ]}
          isChosen={(id) => id === prefs.kitchen}
          onPress={(kitchen) => onPrefs({ kitchen })}
        />
      </Question>
      <Question title={text('أقصى وقت للطبخة الواحدة', 'Longest cooking time for one meal')}>
        <ChoiceChips
          choices={PREP_MINUTES.map((minutes) => ({
            id: minutes,
            title: filled('{minutes} دقيقة', '{minutes} min', { minutes }),
          }))}
          isChosen={(minutes) => minutes === prefs.maxPrepMinutes}
          onPress={(maxPrepMinutes) => onPrefs({ maxPrepMinutes })}
        />
      </Question>
    </>
  );
}

/**
 * Saves the meal count, the snack count and the fasting style as separate preferences. Picking 4,
 * titled "3 meals + snack", doesn't touch `snacks`: with one snack already chosen, the result is
 * `mealsPerDay` 4 and `snacks` 1. Likewise, choosing a fast leaves both counts as they are.
 */
function Meals({ form: { prefs }, onPrefs }: SetupStepProps) {
  const { text } = useDisplay();
  // The counts are numbers, not strings, and are matched by strict equality. That matters for 0,
  // which is a real answer here: it selects "No snacks" and isn't treated as missing.
  return (
    <Question title={text('الوجبات', 'Meals')}>
      <ChoiceChips
        choices={[
          { id: 2, title: text('وجبتين', '2 meals') },
          { id: 3, title: text('٣ وجبات', '3 meals') },
          { id: 4, title: text('٣ وجبات وسناك', '3 meals + snack') },
        ]}
        isChosen={(count) => count === prefs.mealsPerDay}
        onPress={(mealsPerDay) => onPrefs({ mealsPerDay })}
      />
      <ChoiceChips
        choices={[
          { id: 0, title: text('من غير سناك', 'No snacks') },
          { id: 1, title: text('سناك واحد', '1 snack') },
          { id: 2, title: text('اتنين سناك', '2 snacks') },
        ]}
        isChosen={(count) => count === prefs.snacks}
        onPress={(snacks) => onPrefs({ snacks })}
      />
      <ChoiceChips
        choices={[
          { id: 'none', title: text('من غير صيام', 'Not fasting'), icon: 'moon-outline' },
          { id: 'ramadan', title: text('رمضان', 'Ramadan'), icon: 'moon-outline' },
          { id: 'window_16_8', title: text('صيام متقطع ١٦:٨', '16:8 fasting'), icon: 'moon-outline' },
        ]}
        isChosen={(id) => id === prefs.fasting}
        onPress={(fasting) => onPrefs({ fasting })}
      />
    </Question>
  );
}
