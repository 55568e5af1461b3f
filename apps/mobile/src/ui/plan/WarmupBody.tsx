/*
 * Switches the warm-up on or off and sets its length. One number in the mix holds both: 0 is off
 * and more than 0 is on, so no separate flag has to be kept in step. Switching on writes 5
 * minutes, even if 8 were set before it was switched off. The row of lengths is there only while
 * the number is above 0.
 */
import { useDisplay } from '../../display/display-context';
import { ToggleRow } from '../controls/ToggleRow';
import { ChoiceRow } from './ChoiceRow';
import { type MixBodyProps, STRETCH_MINUTES, USUAL_STRETCH_MINUTES } from './mix-body';

/**
 * With isTitled the icon, colour and subtitle are dropped, as the row above shows them. The title
 * stays, since the toggle still needs a label.
 */
export function WarmupBody({ k, isTitled = false }: Pick<MixBodyProps, 'k' | 'isTitled'>) {
  const { text } = useDisplay();
  const { warmupMinutes } = k.mix;
  return (
    <>
      <ToggleRow
        title={text('تسخين قبل التمرين', 'Warm-up before training')}
        {...(!isTitled && {
          icon: 'flame',
          color: '#FF7A1A',
          subtitle: text(
            'حركات خفيفة للعضلات والمفاصل اللي هتشتغل',
            "Light exercises for the muscles and joints you'll use",
          ),
        })}
        value={warmupMinutes > 0}
        onValueChange={(isOn) => k.set('warmupMinutes', isOn ? USUAL_STRETCH_MINUTES : 0)}
      />
      {warmupMinutes > 0 && (
        <ChoiceRow
          label={text('مدة التسخين', 'Warm-up length')}
          values={STRETCH_MINUTES}
          value={warmupMinutes}
          format={k.min}
          onPick={(minutes) => k.set('warmupMinutes', minutes)}
        />
      )}
    </>
  );
}
