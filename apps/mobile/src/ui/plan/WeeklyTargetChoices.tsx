/*
 * Offers fixed choices for two weekly targets, cardio minutes and mobility sessions. A pick is
 * written to the mix through k.set, and the chosen value is read back from k.mix.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { ChoiceRow } from './ChoiceRow';
import type { MixControls } from './use-mix-controls';

export function WeeklyTargetChoices({ k }: { readonly k: MixControls }) {
  const { text, locale } = useDisplay();
  // The cardio steps are 0.5, 1, 1.5 and 2 times the 150 minutes named in the label.
  return (
    <>
      <ChoiceRow
        label={text('دقايق كارديو (منظمة الصحة العالمية: ١٥٠)', 'Cardio minutes (WHO guideline: 150)')}
        values={[75, 150, 225, 300]}
        value={k.mix.weeklyCardioMinutes}
        format={k.min}
        onPick={(minutes) => k.set('weeklyCardioMinutes', minutes)}
      />
      <ChoiceRow
        label={text('جلسات مرونة', 'Mobility sessions')}
        values={[1, 2, 3, 4]}
        value={k.mix.weeklyMobilitySessions}
        format={(sessions) => number(sessions, locale)}
        onPick={(sessions) => k.set('weeklyMobilitySessions', sessions)}
      />
    </>
  );
}
