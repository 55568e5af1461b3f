/*
 * Lets the user choose mobility work at the end of a workout and in sessions on rest days, reading
 * and writing through `k` and ending with the caller's `start`.
 */
import { useDisplay } from '../../display/display-context';
import { GroupLabel } from '../controls/GroupLabel';
import { ChoiceRow } from './ChoiceRow';
import type { MixBodyProps } from './mix-body';
import { SessionChoices } from './SessionChoices';

export function MobilityBody({ k, start }: MixBodyProps) {
  // `SessionChoices` is told which two fields of the mix it serves by name, so those strings must
  // match the mix.
  const { text } = useDisplay();
  return (
    <>
      <GroupLabel>{text('جوه التمرين (في آخره)', 'In the workout (at the end)')}</GroupLabel>
      <ChoiceRow
        label={text('المدة', 'Duration')}
        values={[0, 3, 5, 8]}
        value={k.mix.mobilityBlockMinutes}
        format={k.min}
        onPick={(minutes) => k.set('mobilityBlockMinutes', minutes)}
      />
      <GroupLabel>{text('جلسات لوحدها في أيام الراحة', 'Separate sessions on rest days')}</GroupLabel>
      <SessionChoices
        k={k}
        count="mobilitySessionsPerWeek"
        length="mobilitySessionMinutes"
        lengths={[10, 15, 20]}
      />
      {start}
    </>
  );
}
