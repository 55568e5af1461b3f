/*
 * Offers automatic warm-up sets or none, and explains below what the current setting means.
 * Choosing off writes 0 into the formula; choosing auto passes undefined, so that the usual rule
 * applies again. The new setting comes back through `k`, which moves the selected segment and
 * changes the explanation.
 */
import { countMessage, interpolateMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Segmented } from '../controls/Segmented';
import { Label } from '../text/Label';
import type { MixControls } from './use-mix-controls';

export function WarmupSetsBody({ k }: { readonly k: MixControls }) {
  const { text } = useDisplay();
  // The formula can also hold a fixed number of sets, for which there is no segment. It shows as
  // 'smart' here, and only the text below tells the two apart.
  return (
    <>
      <Segmented
        testID="mix.warmupSets"
        value={k.warmupSetsOff ? 'off' : 'smart'}
        onChange={(choice) => k.setFormula('warmupSets', choice === 'off' ? 0 : undefined)}
        options={[
          { id: 'smart', title: text('تلقائي', 'Auto') },
          { id: 'off', title: text('مقفول', 'Off') },
        ]}
      />
      <Label subtle size={12}>
        {useExplanation(k)}
      </Label>
    </>
  );
}

/**
 * This is a hook, so its call must stay unconditional in the component's markup. Off is tested
 * first and the automatic rule second, which leaves the fixed number for the end.
 */
function useExplanation({ warmupSetsOff, formula }: MixControls): string {
  const { text, locale } = useDisplay();
  if (warmupSetsOff) {
    return text(
      'مفيش مجموعات إحماء. لو احتجت واحدة، ضيفها من خيارات التمرين وانت بتتمرن.',
      'No warm-up sets. You can still add one yourself from the exercise menu during the workout.',
    );
  }
  if (formula.smartWarmupSets) {
    return text(
      'مجموعات خفيفة بعدّات قليلة قبل التقيل، في أول تمرين لكل عضلة بس. لو العضلة سخنة أصلاً، بتبدأ بالتقيل على طول. وتقدر تزوّد أو تشيل مجموعات وقت التمرين.',
      'Light sets of a few reps before heavy lifts, only on the first exercise for each muscle. If that muscle is already warm, you go straight to the heavy sets. You can add or remove sets during the workout.',
    );
  }
  // Only a fixed number gets here. It is made into a phrase first, and the placeholder must be
  // spelt {sets} in both languages, as either message is filled from the same object.
  const sets = countMessage('sets', formula.warmupSets, locale);
  return interpolateMessage(
    text(
      'إحماء قبل أول تمرين لكل عضلة: {sets}، حسب معادلة تمرينك.',
      'Warm-up before the first exercise for each muscle: {sets}, as chosen in your workout formula.',
    ),
    { sets },
    locale,
  );
}
