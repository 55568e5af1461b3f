/*
 * Lays out the controls with sample content, in groups, so that their looks can be compared on one
 * page. Each group is a component that wraps its examples in `Specimens` and passes most of its
 * words to `useSample` as an English and Arabic pair. Most handlers do nothing; only the muscle
 * chips and the time span in `Choices` hold state and react to a press.
 */
import { number } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { Button, type ButtonVariant } from './Button';
import { Chip } from './Chip';
import { Divider } from './Divider';
import { ExpandLink } from './ExpandLink';
import { HeroCard } from './HeroCard';
import { IconButton } from './IconButton';
import { InlineAction } from './InlineAction';
import { ListRow } from './ListRow';
import { OptionChip } from './OptionChip';
import { Pill, type PillTone } from './Pill';
import { ProgressBar } from './ProgressBar';
import { RadioGroup } from './RadioGroup';
import { Section } from './Section';
import { SectionTitle } from './SectionTitle';
import { Segmented } from './Segmented';
import { StatTile } from './StatTile';
import { TextLink } from './TextLink';

/**
 * The type rejects a name that `ButtonVariant` lacks, but doesn't notice one missing from this
 * list, so a new variant has to be added by hand. The order here is the order on the page.
 */
const VARIANTS: readonly ButtonVariant[] = ['primary', 'secondary', 'accent', 'danger', 'ghost'];
/**
 * As with the variants, a new tone appears only once it is listed. Each name is also the React key
 * of its pill, so none may occur twice.
 */
const TONES: readonly PillTone[] = ['accent', 'primary', 'success', 'muted', 'error'];
/**
 * Stands in for every handler whose result the page doesn't show. Many of these controls change
 * their look or role when they have a handler, so leaving it out would show a different specimen.
 */
const nothing = () => {};

/**
 * A fragment adds no view of its own, so whatever holds the gallery decides the space between the
 * groups.
 */
export function ControlsGallery() {
  return (
    <>
      <Cards />
      <Buttons />
      <Choices />
      <Figures />
      <Rows />
    </>
  );
}

/**
 * Shows the two ways to use a hero card, one with a button inside and one that is pressed as a
 * whole, then the plain, raised and food sections.
 */
function Cards() {
  const sample = useSample();
  // Text on a hero card gets this colour by hand at each `Label`; the card is not relied on to
  // pass it down.
  const { onHero } = useTheme();
  // The card pressed as a whole carries its own `accessibilityLabel`, here just its title without
  // the line below. The segmented control in the section stays on "table", because its value is
  // fixed and its handler does nothing.
  return (
    <Specimens name="Cards">
      <HeroCard>
        <Row>
          <Pill title={sample('TODAY', 'النهارده')} />
        </Row>
        <Label bold size={30} color={onHero}>
          {sample('Push day', 'يوم الدفع')}
        </Label>
        <Label color={onHero}>{sample('6 exercises · 55 minutes', '٦ تمارين · ٥٥ دقيقة')}</Label>
        <Button
          variant="accent"
          icon="play"
          title={sample('Start workout', 'ابدأ التمرين')}
          onPress={nothing}
        />
      </HeroCard>
      <HeroCard onPress={nothing} accessibilityLabel={sample('Plan your meals', 'خطّط أكلك')}>
        <Label bold size={22} color={onHero}>
          {sample('Plan your meals', 'خطّط أكلك')}
        </Label>
        <Label color={onHero}>{sample('Made for your training', 'على مقاس تمرينك')}</Label>
      </HeroCard>
      <Section>
        <SectionTitle
          title={sample('This week', 'الأسبوع ده')}
          action={sample('See all', 'شوف الكل')}
          onAction={nothing}
        />
        <Label subtle>{sample('Three workouts down, one to go.', 'خلّصت ٣ تمارين، وفاضل واحد.')}</Label>
        <Segmented
          onCard
          value="table"
          onChange={nothing}
          options={[
            { id: 'table', title: sample('Table', 'جدول') },
            { id: 'chart', title: sample('Chart', 'رسم') },
          ]}
        />
        <Divider />
        <InlineAction title={sample('Plan next week', 'خطّط الأسبوع الجاي')} onPress={nothing} />
      </Section>
      <SectionTitle size={19} title={sample('Breakfast', 'الفطار')} />
      <Section tone="raised">
        <Label>{sample('A raised card', 'كارت بارز')}</Label>
      </Section>
      <Section tone="food">
        <Label>{sample('A card about food', 'كارت الأكل')}</Label>
      </Section>
    </Specimens>
  );
}

/**
 * Runs through the variants first, then icons, text links, the busy and disabled states, a title
 * too long for one line, and the compact and icon buttons.
 */
function Buttons() {
  const sample = useSample();
  // One title for all variants, so that they differ in nothing but their style.
  const title = sample('Save the workout', 'احفظ التمرين');
  // The "Next" button combines `mirrorIcon` with `iconAfter`, as its arrow has to follow the
  // reading direction. The rows of small controls wrap, since their widths change with the
  // language and the text size.
  return (
    <Specimens name="Buttons">
      {VARIANTS.map((variant) => (
        <Button key={variant} variant={variant} title={title} onPress={nothing} />
      ))}
      <Button icon="arrow-forward" mirrorIcon iconAfter title={sample('Next', 'التالي')} onPress={nothing} />
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
        <TextLink title={sample('Not now', 'مش دلوقتي')} onPress={nothing} />
        <TextLink
          tone="muted"
          icon="help-circle-outline"
          title={sample('How does it work?', 'بتشتغل إزاي؟')}
          onPress={nothing}
        />
        <TextLink tone="error" title={sample('Remove', 'شيل')} onPress={nothing} />
        <ExpandLink isOpen={false} title={sample('Show all', 'شوف الكل')} onToggle={nothing} />
      </Row>
      <Button busy icon="save" title={sample('Saving', 'بيتحفظ')} onPress={nothing} />
      <Button disabled icon="save" title={sample('Disabled', 'متوقف')} onPress={nothing} />
      <Button
        secondary
        icon="swap-horizontal"
        title={sample(
          'Replace this exercise with another one for the same muscles',
          'بدّل التمرين ده بتمرين تاني لنفس العضلات وبنفس الأدوات',
        )}
        onPress={nothing}
      />
      <Row style={{ flexWrap: 'wrap' }}>
        <Button compact icon="add" title={sample('Add', 'ضيف')} onPress={nothing} />
        <Button compact secondary title={sample('Skip', 'عدّي')} onPress={nothing} />
        <IconButton name="close" label={sample('Close', 'اقفل')} onPress={nothing} />
        <IconButton filled name="heart" label={sample('Like', 'عجبني')} onPress={nothing} />
        <IconButton disabled filled name="trash" label={sample('Delete', 'امسح')} onPress={nothing} />
      </Row>
    </Specimens>
  );
}

/**
 * Puts controls that react beside fixed ones: chips and the span selector follow a press, while
 * the pain options and the digit selector keep their given choice.
 */
function Choices() {
  const sample = useSample();
  // Holds ids rather than titles, so a selection survives a change of language. Several muscles
  // may be selected at once, or none.
  const [muscles, setMuscles] = useState<readonly string[]>(['chest']);
  // Exactly one span is selected at a time, so a single id is enough; it has to match one of the
  // options below.
  const [span, setSpan] = useState('week');
  // Removes a muscle that is there and appends one that isn't: from ['chest'], pressing "back"
  // gives ['chest', 'back'], and pressing "chest" then leaves ['back']. It builds a new array each
  // time, because React skips the render when it gets the same one back.
  const toggle = (muscle: string) =>
    setMuscles(muscles.includes(muscle) ? muscles.filter((one) => one !== muscle) : [...muscles, muscle]);
  // Built during render because the titles come from `sample`, which is only at hand inside the
  // component. The ids stay the same in both languages and serve as keys and as entries of
  // `muscles`.
  const chips = [
    { id: 'chest', title: sample('Chest', 'صدر') },
    { id: 'back', title: sample('Back', 'ضهر') },
    { id: 'legs', title: sample('Legs and glutes', 'رجل ومؤخرة') },
    { id: 'arms', title: sample('Arms', 'دراع') },
  ];
  // The digit selector writes its titles directly instead of through `sample`: each option shows
  // its own digits in both languages, and `keepDigits` marks the one in Arabic digits.
  return (
    <Specimens name="Choices and tags">
      <Row wrap>
        {chips.map(({ id, title }) => (
          <Chip
            key={id}
            title={title}
            icon="body"
            selected={muscles.includes(id)}
            onPress={() => toggle(id)}
          />
        ))}
      </Row>
      <RadioGroup label={sample('Pain', 'ألم')} style={{ flexDirection: 'row' }}>
        <OptionChip flex selected title={sample('No', 'لأ')} onPress={nothing} />
        <OptionChip flex selected={false} title={sample('Yes', 'أيوه')} onPress={nothing} />
      </RadioGroup>
      <Segmented
        testID="span"
        value={span}
        onChange={setSpan}
        options={[
          { id: 'week', title: sample('Week', 'أسبوع') },
          { id: 'month', title: sample('Month', 'شهر') },
          { id: 'year', title: sample('Whole year', 'السنة كلها') },
        ]}
      />
      <Segmented
        value="arabic"
        onChange={nothing}
        options={[
          { id: 'arabic', title: '١٢٣', keepDigits: true },
          { id: 'western', title: '123' },
        ]}
      />
      <Row wrap>
        {TONES.map((tone) => (
          <Pill key={tone} tone={tone} icon="flash" title={sample('12 days', '١٢ يوم')} />
        ))}
      </Row>
    </Specimens>
  );
}

/**
 * Shows tiles with and without an action, a line below the figure or a bar inside, and then bars
 * on their own.
 */
function Figures() {
  // Bare numbers are written by `number` for this locale; figures with a unit are given as
  // finished text in both languages.
  const { locale } = useDisplay();
  const sample = useSample();
  // The first row stretches its tiles to one height although their content differs. The second may
  // wrap, so a tile whose words need more room moves to another line. The last bar gets 1.7,
  // beyond the full 1, to show that it stops at its end.
  return (
    <Specimens name="Figures">
      <Row style={{ alignItems: 'stretch' }}>
        <StatTile
          label={sample('Bodyweight', 'الوزن')}
          value={sample('82.5 kg', '٨٢٫٥ كجم')}
          sub={sample('−0.4 kg this week', '−٠٫٤ كجم الأسبوع ده')}
          onPress={nothing}
        />
        <StatTile label={sample('Volume', 'الحجم')} value={number(12480, locale)}>
          <ProgressBar value={0.62} />
        </StatTile>
      </Row>
      <Row style={{ flexWrap: 'wrap', alignItems: 'stretch' }}>
        <StatTile label={sample('Sets', 'مجموعات')} value={number(18, locale)} />
        <StatTile label={sample('Streak', 'أيام ورا بعض')} value={number(5, locale)} />
        <StatTile label={sample('Protein', 'بروتين')} value={sample('140 g', '١٤٠ جم')} />
      </Row>
      <ProgressBar value={0.35} />
      <ProgressBar value={1.7} height={12} />
    </Specimens>
  );
}

/**
 * Sets a row that leads somewhere against one that only informs, and ends with an inline action
 * outside a card.
 */
function Rows() {
  const sample = useSample();
  // The section drops its gap so that the rows and the divider touch. The second row has no
  // `onPress` and so is no button; its long title shows how a name breaks over lines beside a
  // trailing text.
  return (
    <Specimens name="Rows">
      <Section style={{ gap: 0 }}>
        <ListRow
          chevron
          leading={<Icon name="barbell" />}
          title={sample('Barbell bench press', 'بنش بالبار')}
          subtitle={sample('3 × 10 · 80 kg', '٣ × ١٠ · ٨٠ كجم')}
          onPress={nothing}
        />
        <Divider />
        <ListRow
          leading={<Icon name="bicycle" />}
          title={sample(
            'A long name that needs more than a single line on a phone',
            'اسم طويل محتاج أكتر من سطر واحد على شاشة الموبايل',
          )}
          subtitle={sample('Without an action', 'من غير فعل')}
          trailing={<Label subtle>{sample('20 min', '٢٠ د')}</Label>}
        />
      </Section>
      <View>
        <InlineAction
          icon="add-circle-outline"
          title={sample('Add an exercise', 'ضيف تمرين')}
          onPress={nothing}
        />
      </View>
    </Specimens>
  );
}
