import { useDisplay } from '../../display/display-context';
import { GroupLabel } from '../controls/GroupLabel';
import { ToggleRow } from '../controls/ToggleRow';
import { Label } from '../text/Label';
import { ChoiceRow } from './ChoiceRow';
import { type MixBodyProps, STRETCH_MINUTES, USUAL_STRETCH_MINUTES } from './mix-body';
import { SessionChoices } from './SessionChoices';
import { StretchingGuide } from './StretchingGuide';

export function StretchBody({ k, start, isTitled = false }: MixBodyProps) {
  const { text } = useDisplay();
  const { cooldownMinutes } = k.mix;
  return (
    <>
      <GroupLabel>{text('في آخر التمرين', 'At the end of the workout')}</GroupLabel>
      <ToggleRow
        title={text('إطالة بعد التمرين', 'Stretching at the end')}
        {...(!isTitled && {
          icon: 'leaf',
          color: '#34D399',
          subtitle: text('للعضلات اللي مرّنتها في التمرين', 'For the muscles you just trained'),
        })}
        value={cooldownMinutes > 0}
        onValueChange={(isOn) => k.set('cooldownMinutes', isOn ? USUAL_STRETCH_MINUTES : 0)}
      />
      {cooldownMinutes > 0 && (
        <ChoiceRow
          label={text('مدة الإطالة', 'Stretching time')}
          values={STRETCH_MINUTES}
          value={cooldownMinutes}
          format={k.min}
          onPick={(minutes) => k.set('cooldownMinutes', minutes)}
        />
      )}
      <GroupLabel>{text('جلسات لوحدها في أيام الراحة', 'Separate sessions on rest days')}</GroupLabel>
      <SessionChoices
        k={k}
        count="stretchSessionsPerWeek"
        length="stretchSessionMinutes"
        lengths={[10, 15, 20]}
      />
      <Label subtle size={12}>
        {text(
          'عشان المرونة، وعشان جسمك ما يتخشبش. لو حاجة بتوجعك، وضع العناية أنسب.',
          'Stretching keeps you flexible. If something hurts, Care mode is the better choice.',
        )}
      </Label>
      {start}
      <StretchingGuide />
    </>
  );
}
