/*
 * Draws five groups of controls, each inside a named Specimens block, from sample data written in
 * place; nothing is loaded or saved here. The texts on the controls go through sample, which takes
 * an English and an Arabic wording side by side, so a change to one needs the same change to the
 * other. Settings, Choices and Steppers hold local state so that their controls answer a press.
 * That state lives in the group that draws it, so no group affects another, and each begins from
 * its first values when mounted again. Heads and Figures hold none.
 */
import { number } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { ExerciseHeader } from '../exercise/ExerciseHeader';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { signed } from '../text/signed';
import { useTheme } from '../theme/use-theme';
import { Button } from './Button';
import { ChoiceCard } from './ChoiceCard';
import { ChoiceTile } from './ChoiceTile';
import { CloseHeader } from './CloseHeader';
import { GroupLabel } from './GroupLabel';
import { IconButton } from './IconButton';
import { MetricBar } from './MetricBar';
import { MiniStat } from './MiniStat';
import { Notice } from './Notice';
import { RadioGroup } from './RadioGroup';
import { Section } from './Section';
import { StepDots } from './StepDots';
import { StepNumber } from './StepNumber';
import { Stepper } from './Stepper';
import { ToggleRow } from './ToggleRow';

/**
 * Fills the handlers of controls that have nothing to do here, such as closing, saving or opening
 * a menu. Pressing them changes no state, so what is on show stays the same.
 */
const nothing = () => {};

/** The controls of settings, of first steps and of goals. */
export function SettingsGallery() {
  // The fragment adds no box of its own, so the five groups are direct children of whatever holds
  // the gallery.
  return (
    <>
      <Heads />
      <Settings />
      <Choices />
      <Steppers />
      <Figures />
    </>
  );
}

/**
 * Varies one thing at a time: a header with and without an action on its right, with the default
 * or a back icon, and with the title at the start with and without a subtitle. The notices go from
 * no tone through success to error; the long error text shows how lines wrap, and the last notice
 * carries a button as its child.
 */
function Heads() {
  const sample = useSample();
  return (
    <Specimens name="Heads and notices">
      <CloseHeader
        title={sample('Edit the routine', 'عدّل الروتين')}
        onClose={nothing}
        right={<IconButton name="checkmark" label={sample('Save', 'احفظ')} onPress={nothing} />}
      />
      <CloseHeader icon="arrow-back" title={sample('Privacy', 'الخصوصية')} onClose={nothing} />
      <CloseHeader
        titleAtStart
        icon="arrow-back"
        title={sample('Coach Kivo', 'كابتن كيفو')}
        subtitle={sample('On the device · AI off', 'على الجهاز · AI مقفول')}
        onClose={nothing}
        right={<IconButton name="ellipsis-horizontal" label={sample('More', 'أكتر')} onPress={nothing} />}
      />
      <CloseHeader titleAtStart icon="arrow-back" title={sample('Friends', 'صحابي')} onClose={nothing} />
      <Notice text={sample('Your coach sees your workouts only.', 'مدربك بيشوف تمارينك بس.')} />
      <Notice tone="success" text={sample('Sharing has stopped.', 'المشاركة وقفت.')} />
      <Notice
        tone="error"
        text={sample(
          'The change could not be saved. Check your connection and try again.',
          'التغيير ما اتحفظش. اتأكد من النت وجرّب تاني.',
        )}
      />
      <Notice
        calm
        strong
        tone="error"
        text={sample('Stop here and call a doctor before you go on.', 'وقّف هنا وكلّم دكتور قبل ما تكمّل.')}
      >
        <Button
          secondary
          icon="refresh"
          title={sample('A doctor said I may go on', 'دكتور طمّني: كمّل')}
          onPress={nothing}
        />
      </Notice>
    </Specimens>
  );
}

function Settings() {
  const sample = useSample();
  // One flag drives three rows. At first it is true, so Wi-Fi and the quiet row are on and Sound,
  // which shows the opposite, is off. Switching Sound on passes true, which is stored as false:
  // Sound then reads on and the other two go off. The disabled row has a fixed value and stays out
  // of this.
  const [isOn, setIsOn] = useState(true);
  return (
    <Specimens name="Settings">
      <GroupLabel icon="film">{sample('Videos', 'الفيديوهات')}</GroupLabel>
      <Section style={{ gap: 0 }}>
        <ToggleRow
          icon="wifi"
          title={sample('Wi-Fi only', 'على الواي فاي بس')}
          subtitle={sample('Saves your mobile data', 'بيوفر باقة الموبايل')}
          value={isOn}
          onValueChange={setIsOn}
          testID="wifi-only"
        />
        <ToggleRow
          title={sample('Sound', 'الصوت')}
          value={!isOn}
          onValueChange={(sound) => setIsOn(!sound)}
        />
        <ToggleRow
          quiet
          title={sample('Pause by itself', 'يقف لوحده')}
          value={isOn}
          onValueChange={setIsOn}
        />
        <ToggleRow
          disabled
          icon="lock-closed"
          title={sample('Locked', 'مقفول')}
          value={false}
          onValueChange={nothing}
        />
      </Section>
    </Specimens>
  );
}

function Choices() {
  const sample = useSample();
  // Shared by both sets of goal cards below, so a choice made in the list also moves the selection
  // in the stacked pair. It must start as one of the ids in goals, or no card would be selected.
  const [goal, setGoal] = useState('muscle');
  // Built on each render because the titles come from sample, a value of the hook. The written
  // type lets the second goal go without a subtitle and checks each icon against IconName. The id
  // is split off before the rest is spread, as it serves as the key and the choice, not as a prop
  // of the card.
  const goals: readonly { id: string; icon: IconName; title: string; subtitle?: string }[] = [
    {
      id: 'muscle',
      icon: 'barbell',
      title: sample('Build muscle', 'ابني عضل'),
      subtitle: sample('More size, steady progress', 'حجم أكبر وتقدم ثابت'),
    },
    { id: 'health', icon: 'heart', title: sample('Stay healthy', 'حافظ على صحتك') },
  ];
  // Here "as const" does the work of a written type: it keeps each icon as its literal name, where
  // a plain array would widen them all to string. Only the first place has a subtitle, which puts
  // tiles of unequal content in one wrapping row.
  const places = [
    {
      id: 'gym',
      icon: 'business',
      title: sample('Gym', 'الجيم'),
      subtitle: sample('All machines', 'كل الأجهزة'),
    },
    { id: 'home', icon: 'home', title: sample('Home', 'البيت') },
    { id: 'outside', icon: 'leaf', title: sample('Calisthenics', 'كاليسثنكس') },
    { id: 'travel', icon: 'airplane', title: sample('On the road', 'على السفر') },
  ] as const;
  // Kept apart from the goal, so picking a tile leaves the cards above as they are.
  const [place, setPlace] = useState('gym');
  return (
    <Specimens name="Choice cards and tiles">
      <RadioGroup label={sample('Your goal', 'هدفك')}>
        {goals.map(({ id, ...card }) => (
          <ChoiceCard key={id} {...card} selected={goal === id} onPress={() => setGoal(id)} />
        ))}
      </RadioGroup>
      <Row role="radiogroup" aria-label={sample('Your goal', 'هدفك')} style={{ alignItems: 'stretch' }}>
        {goals.map(({ id, ...card }) => (
          <ChoiceCard
            key={id}
            {...card}
            stacked
            selected={goal === id}
            onPress={() => setGoal(id)}
            style={{ flex: 1 }}
          />
        ))}
      </Row>
      <ChoiceCard
        compact
        selected={false}
        title={sample('Without an icon', 'من غير أيقونة')}
        onPress={nothing}
      />
      <Row style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 10 }}>
        {places.map(({ id, ...tile }) => (
          <ChoiceTile key={id} {...tile} selected={place === id} onPress={() => setPlace(id)} />
        ))}
      </Row>
    </Specimens>
  );
}

function Steppers() {
  // Needed for the digits of the rest time, which are formatted from a live number; the other
  // texts here are fixed samples.
  const { locale } = useDisplay();
  const sample = useSample();
  // Starts inside its range of 1 to 10, so there is room to step both ways.
  const [sets, setSets] = useState(3);
  // Starts close to the upper bound on purpose of showing it: a full step of 15 from 590 would
  // give 605, past the maximum of 600. It is also no multiple of 15, so the steps run 590, 575,
  // 560 on the way down.
  const [rest, setRest] = useState(590);
  return (
    <Specimens name="Steppers">
      <Section>
        <Row style={{ flexWrap: 'wrap' }}>
          <Stepper label={sample('Sets', 'المجموعات')} value={sets} min={1} max={10} onChange={setSets} />
          <Stepper
            label={sample('Rest', 'الراحة')}
            value={rest}
            min={0}
            max={600}
            step={15}
            onChange={setRest}
            format={(seconds) => `${number(seconds, locale)} ${sample('s', 'ث')}`}
          />
        </Row>
      </Section>
      <StepDots count={5} index={2} />
      <Row style={{ alignItems: 'flex-start' }}>
        <StepNumber n={1} />
        <Label style={{ flex: 1 }}>
          {sample('Lie down and plant your feet on the floor.', 'نام على البنش وثبت رجلك على الأرض.')}
        </Label>
      </Row>
    </Specimens>
  );
}

/**
 * The three bars cover a value below its target (7 of 12), one above it (14 of 12) and a target of
 * zero, where a share cannot be worked out by dividing. Each valueLabel is written by hand and not
 * derived from the numbers beside it, so both have to be changed together.
 */
function Figures() {
  const sample = useSample();
  // Colours come from the theme, so the figures follow it: success marks a good value or icon, and
  // surface is the ground of the tiles that stand outside a Section.
  const { success, surface } = useTheme();
  return (
    <Specimens name="Targets and figures">
      <Section>
        <MetricBar
          title={sample('Chest', 'الصدر')}
          value={7}
          target={12}
          valueLabel={sample('7 of 12 sets', '٧ من ١٢ مجموعة')}
        />
        <MetricBar
          title={sample('Back', 'الضهر')}
          value={14}
          target={12}
          valueLabel={sample('14 of 12 sets', '١٤ من ١٢ مجموعة')}
        />
        <MetricBar
          title={sample('Calves', 'السمانة')}
          value={3}
          target={0}
          valueLabel={sample('No target', 'من غير هدف')}
        />
      </Section>
      <Section>
        <Row style={{ alignItems: 'flex-start' }}>
          <MiniStat
            icon="flame"
            value={sample('12,480 kg', '١٢٬٤٨٠ كجم')}
            label={sample('Volume', 'الحجم')}
          />
          <MiniStat
            icon="time"
            color={success}
            value={sample('55 min', '٥٥ د')}
            label={sample('Time under the bar', 'وقت التمرين')}
          />
          <MiniStat value={sample('7.5', '٧٫٥')} label={sample('Effort', 'المجهود')} />
        </Row>
      </Section>
      <Row style={{ alignItems: 'stretch', gap: 8 }}>
        <MiniStat ground={surface} value={sample('54', '٥٤')} label={sample('minutes', 'دقيقة')} />
        <MiniStat ground={surface} value={sample('19', '١٩')} label={sample('sets', 'مجموعة')} />
        <MiniStat
          ground={surface}
          valueColor={success}
          value={signed('+', sample('10', '١٠'))}
          label={sample('gems', 'جوهرة')}
        />
      </Row>
      <View>
        <ExerciseHeader
          exerciseId="barbell_bench"
          title={sample('Barbell bench press', 'بنش بالبار')}
          subtitle={sample('3 × 10 · 80 kg', '٣ × ١٠ · ٨٠ كجم')}
          trailing={<IconButton name="ellipsis-vertical" label={sample('More', 'أكتر')} onPress={nothing} />}
        />
      </View>
    </Specimens>
  );
}
