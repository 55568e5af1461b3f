/*
 * Explains the A to E letter on foods in an inline tip with the fixed id `food.gradeLetter`, and
 * offers the longer `foodGrade` explanation behind a labelled question.
 */
import { useDisplay } from '../../display/display-context';
import { InlineTip } from '../guide/InlineTip';

/** Wherever somebody sees the letters for the first time. */
export function GradeTip() {
  const { text } = useDisplay();
  return (
    <InlineTip
      id="food.gradeLetter"
      body={text(
        'الحرف جنب الأكلة (من A لـE) تقييم لكل ١٠٠ جم، وأحسنه A.',
        'The letter by a food (A to E) is a grade per 100 g. A is best.',
      )}
      why={{ id: 'foodGrade', label: text('الحرف ده معناه إيه؟', 'What does the letter mean?') }}
    />
  );
}
