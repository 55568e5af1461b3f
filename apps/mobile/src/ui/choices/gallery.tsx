/*
 * Shows the choice controls with sample texts, grouped by kind. Each group keeps the values of its
 * own controls in local state, so that they answer a press as they would on a screen, while
 * nothing is stored. Actions that have no value to show get an empty handler.
 */
import { number } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { Section } from '../controls/Section';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Icon } from '../icon/Icon';
import { Label } from '../text/Label';
import { CheckRow } from './CheckRow';
import { Confirm } from './Confirm';
import { Fold } from './Fold';
import { LargeStepper } from './LargeStepper';
import { OptionGroup, OptionTile } from './OptionTile';
import { PainScale } from './PainScale';
import { SlotPicker } from './SlotPicker';

/**
 * For required handlers whose outcome isn't part of the specimen.
 */
const nothing = () => {};

export function ChoicesGallery() {
  return (
    <>
      <Tiles />
      <Ticks />
      <Amounts />
      <UnderTheThumb />
    </>
  );
}

/**
 * Five tiles show a line that isn't full: three and two, or two, two and one in large mode. One is
 * disabled and one is a danger, so that both looks stand beside the plain one.
 */
function Tiles() {
  // Takes the English text first and the Arabic one second, the other way round from text() of
  // useDisplay. Swapped texts would still compile.
  const sample = useSample();
  // The union ties the slots to the state: an id outside it doesn't compile, since setSlot
  // couldn't take it. Four slots are the most that SlotPicker keeps out of columns; a fifth would
  // change the layout shown here.
  const [slot, setSlot] = useState<'breakfast' | 'lunch' | 'dinner' | 'snack'>('lunch');
  return (
    <Specimens name="Tiles and slots">
      <OptionGroup title={sample('Swap', 'بدّل')}>
        <OptionTile
          icon="swap-horizontal"
          title={sample('Replace exercise', 'بدّل بتمرين تاني')}
          onPress={nothing}
        />
        <OptionTile
          icon="construct"
          title={sample('Machine missing or busy', 'الجهاز مش موجود أو مشغول')}
          onPress={nothing}
        />
        <OptionTile
          icon="trending-down"
          title={sample('Too hard • easier option', 'صعب عليّا • بديل أسهل')}
          onPress={nothing}
        />
        <OptionTile disabled icon="arrow-up" title={sample('Move up', 'طلّعه لفوق')} onPress={nothing} />
        <OptionTile danger icon="trash" title={sample('Remove', 'شيل')} onPress={nothing} />
      </OptionGroup>
      <SlotPicker
        label={sample('Log to:', 'في:')}
        value={slot}
        onChange={setSlot}
        slots={[
          { id: 'breakfast', icon: 'sunny', title: sample('Breakfast', 'فطار') },
          { id: 'lunch', icon: 'partly-sunny', title: sample('Lunch', 'غدا') },
          { id: 'dinner', icon: 'moon', title: sample('Dinner', 'عشا') },
          { id: 'snack', icon: 'cafe', title: sample('Snack', 'سناك') },
        ]}
      />
    </Specimens>
  );
}

/**
 * One row starts ticked with a subtitle, the other unticked without, so both states are seen
 * before a press. The Fold gets no open state from here, because it keeps its own, unlike
 * SettingRow.
 */
function Ticks() {
  const sample = useSample();
  const [isAdult, setAdult] = useState(true);
  const [again, setAgain] = useState(false);
  return (
    <Specimens name="Ticks, folds and a last question">
      <CheckRow
        checked={isAdult}
        title={sample("I'm 18 or older", 'عندي ١٨ سنة أو أكتر')}
        subtitle={sample('Velmo is made for adults.', 'فيلمو معمول للكبار.')}
        onPress={() => setAdult(!isAdult)}
      />
      <CheckRow
        checked={again}
        title={sample("Don't suggest it again", 'ما تقترحوش تاني')}
        onPress={() => setAgain(!again)}
      />
      <Section style={{ paddingVertical: 6 }}>
        <Fold
          leading={<Icon name="bookmark" size={20} />}
          title={sample('Original plan and correction history', 'الخطة الأصلية وسجل التصحيحات')}
          value={sample('2 corrections', 'تصحيحين')}
        >
          <Label subtle>{sample('The original plan', 'الخطة وقت الإنشاء')}</Label>
        </Fold>
      </Section>
      <Confirm
        question={sample('Remove this set from the log?', 'تشيل المجموعة من السجل؟')}
        detail={sample(
          "What you remove won't count towards your progress any more. You can undo this, and the plan itself stays.",
          'اللي تشيله مش هيتحسب في تقدّمك. تقدر تتراجع، والخطة نفسها زي ما هي.',
        )}
        confirm={sample('Yes, remove from the log', 'أيوه، شيلها من السجل')}
        onConfirm={nothing}
        onCancel={nothing}
      />
    </Specimens>
  );
}

function Amounts() {
  const sample = useSample();
  // Starts at 2 to show a filled circle. The type allows null because PainScale does, though a
  // pick only ever sets a number.
  const [pain, setPain] = useState<number | null>(2);
  // The max of 150 leaves room for a figure of three digits.
  const [rounds, setRounds] = useState(7);
  // Starts as undefined to show a stepper without a value. The highlight depends on just that, so
  // it goes out with the first step.
  const [stands, setStands] = useState<number>();
  return (
    <Specimens name="Amounts">
      <Section>
        <Label bold size={20}>
          {sample('How much pain right now?', 'ألمك دلوقتي كام؟')}
        </Label>
        <PainScale value={pain} onPick={setPain} />
      </Section>
      <Section>
        <LargeStepper
          label={sample('Full rounds', 'جولات كاملة')}
          value={rounds}
          min={0}
          max={150}
          onChange={setRounds}
        />
        <LargeStepper
          stacked
          highlight={stands === undefined}
          label={sample('Stands', 'عدد القومات')}
          value={stands}
          min={0}
          max={60}
          onChange={setStands}
        />
      </Section>
    </Specimens>
  );
}

/** Each press brings another key to the same place. */
function UnderTheThumb() {
  const { locale } = useDisplay();
  const sample = useSample();
  const [meal, setMeal] = useState(1);
  // Formatted once for both languages, so that the Arabic title gets the digits of its locale.
  const which = number(meal, locale);
  return (
    <Specimens name="A double tap presses one key, not the next one as well">
      <Button
        secondary
        title={sample(`Log meal ${which}`, `سجّل وجبة ${which}`)}
        onPress={() => setMeal(meal + 1)}
      />
    </Specimens>
  );
}
