/*
 * Offers the choice between lifting alone and lifting with extras, and shows the workout time that
 * follows from it. Everything is read from `k`, so a change made elsewhere through the same `k`
 * shows here too. Two parts come and go by separate conditions: the question of how to count the
 * extras needs `k.extra` above 0, and the closing note needs `k.justLifting`.
 */
import { useDisplay } from '../../display/display-context';
import { workoutTimeText } from '../../domain/training/mix/mix-texts';
import { Segmented } from '../controls/Segmented';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import type { MixControls } from './use-mix-controls';

/** Whether there is anything beside the lifting, how long that makes a workout, and where its time comes from. */
export function MixPresetBody({ k }: { readonly k: MixControls }) {
  // The second switch turns a boolean of the mix into two ids and back: `extrasInsideDuration`
  // true shows as 'inside', and picking 'onTop' stores false. The ids must match those in
  // `options`, or no choice would be marked.
  const { name, text } = useDisplay();
  return (
    <>
      <Segmented
        testID="mix.preset"
        value={k.justLifting ? 'lifting' : 'extras'}
        onChange={k.choosePreset}
        options={[
          { id: 'lifting', title: text('تمرين بس', 'Just training') },
          { id: 'extras', title: text('تمرين + إضافات', 'Training + extras') },
        ]}
      />
      <Row style={{ gap: 8 }}>
        <Icon name="time" size={16} />
        <Label size={13} style={{ flex: 1 }}>
          {name(workoutTimeText(k))}
        </Label>
      </Row>
      {k.extra > 0 && (
        <>
          <Label size={13} weight="semibold">
            {text('وقت الإضافات يتحسب إزاي؟', 'How should we count the time for extras?')}
          </Label>
          <Segmented
            testID="mix.placement"
            value={k.mix.extrasInsideDuration ? 'inside' : 'onTop'}
            onChange={(place) => k.set('extrasInsideDuration', place === 'inside')}
            options={[
              { id: 'onTop', title: text('زيادة على وقت التمرين', 'On top of the duration') },
              { id: 'inside', title: text('من ضمن وقت التمرين', 'Included in the duration') },
            ]}
          />
        </>
      )}
      {k.justLifting && (
        <Label subtle size={12}>
          {text(
            'كل الإضافات مقفولة. شغّل اللي تحبه من تحت. وممكن تبدأ كارديو أو دايرة أو إطالة في أي وقت.',
            'All extras are off. Turn on what you like below, or start cardio, a circuit or stretching whenever you want.',
          )}
        </Label>
      )}
    </>
  );
}
