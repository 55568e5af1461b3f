/*
 * Lets the user choose cardio at the end of a workout and cardio on days of its own. It keeps no
 * state: the amounts come from `k`, a pick goes straight back through `k`, and the next render
 * shows the result. Style and session length appear once there is at least one cardio day. `start`
 * is drawn last, as the caller gave it.
 */
import { useDisplay } from '../../display/display-context';
import { GroupLabel } from '../controls/GroupLabel';
import { Segmented } from '../controls/Segmented';
import { Label } from '../text/Label';
import { ChoiceRow } from './ChoiceRow';
import type { MixBodyProps } from './mix-body';
import type { MixControls } from './use-mix-controls';

/**
 * The two amounts take different ways. The finisher is read from `k.finisher` and written with
 * `k.setFormula`, while the days are read from `k.mix` and written with `k.set`. Reading and
 * writing must stay matched, or a pick would not show on its own row.
 */
export function CardioBody({ k, start }: MixBodyProps) {
  const { text } = useDisplay();
  return (
    <>
      <GroupLabel>{text('في آخر التمرين', 'At the end of the workout')}</GroupLabel>
      <ChoiceRow
        label={text('المدة', 'Duration')}
        values={[0, 5, 10, 15, 20]}
        value={k.finisher}
        format={k.min}
        onPick={(minutes) => k.setFormula('cardioFinisherMinutes', minutes)}
      />
      <GroupLabel>{text('جلسات لوحدها في أيام الراحة', 'Separate sessions on rest days')}</GroupLabel>
      <ChoiceRow
        label={text('كام يوم في الأسبوع؟', 'How many days a week')}
        values={[0, 1, 2, 3, 4]}
        value={k.mix.cardioDaysPerWeek}
        format={k.times}
        onPick={(days) => k.set('cardioDaysPerWeek', days)}
      />
      {k.mix.cardioDaysPerWeek > 0 && <CardioDays k={k} />}
      {start}
    </>
  );
}

/**
 * Mounted while the days are above 0. Picking 0 hides these choices, but the pick itself passes on
 * just the number of days, not a style or a length.
 */
function CardioDays({ k }: { readonly k: MixControls }) {
  const { text } = useDisplay();
  // The note below the switch follows `cardioStyle`: 'zone2' has its own text and every other
  // value gets the one for intervals, so a third style would need a branch there.
  const { cardioStyle, cardioSessionMinutes } = k.mix;
  return (
    <>
      <Segmented
        testID="mix.cardioStyle"
        value={cardioStyle}
        onChange={(style) => k.set('cardioStyle', style)}
        options={[
          { id: 'zone2', title: text('هادي (تقدر تتكلم)', 'Steady (you can still talk)') },
          { id: 'intervals', title: text('فترات', 'Intervals') },
        ]}
      />
      <Label subtle size={12}>
        {cardioStyle === 'zone2'
          ? text(
              'إيقاع تقدر تتكلم فيه من غير ما تنهج. ده أخف كارديو عليك.',
              'Go at a pace that still lets you talk. This kind of cardio tires you least.',
            )
          : text(
              'دقيقة بمجهود عالي، وبعدها من دقيقة ونص لدقيقتين على الهادي. وعمرنا ما بنحط الفترات دي قبل تمرين الرجلين بيوم.',
              'Hard for 1 minute, then easy for 1.5–2 minutes. Never on the day before you train your legs.',
            )}
      </Label>
      <ChoiceRow
        label={text('مدة جلسة الكارديو', 'Cardio session length')}
        values={[20, 30, 45]}
        value={cardioSessionMinutes}
        format={k.min}
        onPick={(minutes) => k.set('cardioSessionMinutes', minutes)}
      />
    </>
  );
}
