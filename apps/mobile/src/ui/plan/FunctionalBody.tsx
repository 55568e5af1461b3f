/*
 * Lets the user choose a functional block at the end of a workout and functional sessions on rest
 * days, between two texts on what the exercises are and how hard to go. It holds no state: `k`
 * gives the amounts and takes the picks. `start` closes the list, as the caller gave it.
 */
import { useDisplay } from '../../display/display-context';
import { GroupLabel } from '../controls/GroupLabel';
import { Label } from '../text/Label';
import { ChoiceRow } from './ChoiceRow';
import type { MixBodyProps } from './mix-body';
import { SessionChoices } from './SessionChoices';

/**
 * The block's minutes are read and written here, with 0 among the choices. For the separate
 * sessions `SessionChoices` gets `k` and the names of two fields of the mix, not their values, so
 * renaming a field means changing the strings here too.
 */
export function FunctionalBody({ k, start }: MixBodyProps) {
  const { text } = useDisplay();
  return (
    <>
      <Label subtle size={12}>
        {text(
          'تمارين ورا بعض: مرجحة وزن أو طلوع على درجة، ومشي بوزن، وثبات للبطن والجذع. وبتتحسب في مجموعات الأسبوع.',
          'A few exercises in a row: swinging a weight or stepping up and down, walking with weights, and core exercises. They count towards your weekly sets.',
        )}
      </Label>
      <GroupLabel>{text('في آخر التمرين', 'At the end of the workout')}</GroupLabel>
      <ChoiceRow
        label={text('المدة', 'Duration')}
        values={[0, 8, 12, 15]}
        value={k.mix.functionalBlockMinutes}
        format={k.min}
        onPick={(minutes) => k.set('functionalBlockMinutes', minutes)}
      />
      <GroupLabel>{text('جلسات لوحدها في أيام الراحة', 'Separate sessions on rest days')}</GroupLabel>
      <SessionChoices
        k={k}
        count="functionalSessionsPerWeek"
        length="functionalSessionMinutes"
        lengths={[15, 20, 30]}
      />
      <Label subtle size={12}>
        {text(
          'جولتين تلاتة بمجهود متوسط: وقّف كل حركة وانت لسه قادر على ٣ عدّات. الحركات على قد أجهزتك ومستواك: مفيش نط من سن ٦٠، ولا ضغط على البطن في وضع العناية.',
          "2–3 rounds at moderate effort: stop each exercise while you could still do 3 more reps. The exercises fit your equipment and level: no jumping if you're 60 or over, and in Care mode nothing that strains the belly.",
        )}
      </Label>
      {start}
    </>
  );
}
