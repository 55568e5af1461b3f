import { useDisplay } from '../../display/display-context';
import { ChoiceRow } from './ChoiceRow';
import type { MixControls } from './use-mix-controls';

type CountField = 'functionalSessionsPerWeek' | 'mobilitySessionsPerWeek' | 'stretchSessionsPerWeek';
type LengthField = 'functionalSessionMinutes' | 'mobilitySessionMinutes' | 'stretchSessionMinutes';

const COUNTS: readonly number[] = [0, 1, 2, 3];

/** How many sessions of a kind the week has on rest days, and how long they are. */
export function SessionChoices({
  k,
  count,
  length,
  lengths,
}: {
  readonly k: MixControls;
  readonly count: CountField;
  readonly length: LengthField;
  readonly lengths: readonly number[];
}) {
  const { text } = useDisplay();
  return (
    <>
      <ChoiceRow
        label={text('عدد الجلسات', 'How many sessions')}
        values={COUNTS}
        value={k.mix[count]}
        format={k.times}
        onPick={(sessions) => k.set(count, sessions)}
      />
      {k.mix[count] > 0 && (
        <ChoiceRow
          label={text('مدة الجلسة', 'Session length')}
          values={lengths}
          value={k.mix[length]}
          format={k.min}
          onPick={(minutes) => k.set(length, minutes)}
        />
      )}
    </>
  );
}
