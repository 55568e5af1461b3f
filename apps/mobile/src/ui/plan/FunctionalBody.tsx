import { useDisplay } from '../../display/display-context';
import { GroupLabel } from '../controls/GroupLabel';
import { Label } from '../text/Label';
import { ChoiceRow } from './ChoiceRow';
import type { MixBodyProps } from './mix-body';
import { SessionChoices } from './SessionChoices';

export function FunctionalBody({ k, start }: MixBodyProps) {
  const { text } = useDisplay();
  return (
    <>
      <Label subtle size={12}>
        {text(
          'دايرة قصيرة: سوينج أو ستيب أب، ومشي بوزن، وثبات للبطن والجذع. وبتتحسب في حجم تمرينك.',
          'A short circuit: swings or step-ups, walking with weights, and core work. It counts in your weekly sets.',
        )}
      </Label>
      <GroupLabel>{text('في آخر التمرين', 'At the end of the workout')}</GroupLabel>
      <ChoiceRow
        label={text('المدة', 'Length')}
        values={[0, 8, 12, 15]}
        value={k.mix.functionalBlockMinutes}
        format={k.min}
        onPick={(minutes) => k.set('functionalBlockMinutes', minutes)}
      />
      <GroupLabel>{text('لوحده في أيام الراحة', 'On its own, on rest days')}</GroupLabel>
      <SessionChoices
        k={k}
        count="functionalSessionsPerWeek"
        length="functionalSessionMinutes"
        lengths={[15, 20, 30]}
      />
      <Label subtle size={12}>
        {text(
          'جولتين تلاتة بمجهود متوسط، وسيب ٣ عدّات احتياطي. الحركات على قد أجهزتك ومستواك: مفيش نط من سن ٦٠، ولا ضغط على البطن في وضع العناية.',
          '2–3 rounds at moderate effort (keep 3 reps in reserve). Picked for your equipment and level: no jumping at 60+, and nothing that strains the belly in Care mode.',
        )}
      </Label>
      {start}
    </>
  );
}
