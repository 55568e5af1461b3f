/*
 * Offers the rest between sets as chips, with the lit one found from the profile at `now`. The two
 * steps start from the resolved formula, so there are numbers to shorten or lengthen even where
 * the user saved none. Default sets both rests to undefined instead of writing the default
 * numbers.
 */
import { useDisplay } from '../../../display/display-context';
import { longerRests, restStyle, shorterRests } from '../../../domain/training/program/formula-choices';
import { FormulaChips } from './FormulaChips';
import type { FormulaChoiceProps } from './formula-choice';

/** How long to rest between sets. Each tap of "Shorter" or "Longer" takes another step. */
export function RestChoices({ profile, resolved, now, change }: FormulaChoiceProps) {
  const { text } = useDisplay();
  const style = restStyle(profile, now);
  return (
    <FormulaChips
      title={text('الراحة بين المجموعات', 'Rest between sets')}
      change={change}
      chips={[
        {
          title: text('عادي', 'Default'),
          selected: style === 'auto',
          patch: { compoundRestSeconds: undefined, isolationRestSeconds: undefined },
        },
        { title: text('أقصر', 'Shorter'), selected: style === 'short', patch: shorterRests(resolved) },
        { title: text('أطول', 'Longer'), selected: style === 'long', patch: longerRests(resolved) },
      ]}
    />
  );
}
