/*
 * Shows the menu parts side by side with sample content, so that their variants can be compared at
 * a glance. `sample` is given an English and an Arabic wording for each text, and what it returns
 * is handed to the parts as their props. The buttons and pressable rows share one handler that
 * does nothing, so they look and respond as they do elsewhere but lead nowhere.
 */
import { Section } from '../controls/Section';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Row } from '../layout/Row';
import { GroupHeading } from './GroupHeading';
import { InitialDisc } from './InitialDisc';
import { KivoFace } from './KivoFace';
import { LevelAvatar } from './LevelAvatar';
import { MenuCard } from './MenuCard';
import { MenuRow } from './MenuRow';
import { NavRow, RowGroup } from './NavRow';
import { PROFILE_VIOLET } from './profile-violet';
import { SmallAction } from './SmallAction';
import { SourceTag } from './SourceTag';

/**
 * Passed rather than left out, because `MenuRow` draws its chevron and takes the button role only
 * when it has an `onPress`. As one constant it also stays the same between draws, which `memo` on
 * the rows relies on.
 */
const nothing = () => {};

/**
 * The variants are picked to reach different branches: a row without `onPress`, a badge, a danger
 * card, and a card inside a `Section` that gives up its own inset. The discs come in two sizes,
 * with dots of 12 points at size 44 and 17 at size 64.
 */
export function MenuGallery() {
  const sample = useSample();
  // The `null` and `false` among the rows stand for rows left out by a condition. `MenuCard` drops
  // them before it counts, so the first card shows three rows with two lines, and the `RowGroup`,
  // which is the same component, two rows with one line.
  return (
    <Specimens name="Menus">
      <Row style={{ flexWrap: 'wrap' }}>
        <LevelAvatar initials={sample('MH', 'م ح')} progress={0.65} label={sample('Level 4', 'مستوى ٤')} />
        <LevelAvatar
          size={48}
          initials={sample('A', 'أ')}
          progress={0.2}
          label={sample('Level 1', 'مستوى ١')}
        />
        <KivoFace />
        <SmallAction icon="create-outline" title={sample('Edit', 'عدّل')} onPress={nothing} />
      </Row>
      <GroupHeading
        icon="person"
        title={sample('You', 'انت')}
        action={sample('Edit', 'عدّل')}
        onAction={nothing}
      />
      <MenuCard>
        <MenuRow
          icon="barbell"
          color={PROFILE_VIOLET}
          title={sample('Your program', 'برنامجك')}
          subtitle={sample('Four days a week · strength first', '٤ أيام في الأسبوع · القوة الأول')}
          value={sample('Strength', 'قوة')}
          onPress={nothing}
        />
        <MenuRow
          icon="language"
          title={sample('Language', 'اللغة')}
          value={sample('English', 'العربية المصرية')}
          onPress={nothing}
        />
        {null}
        <MenuRow icon="time" title={sample('Member since', 'معانا من')} value={sample('2026', '٢٠٢٦')} />
      </MenuCard>
      <RowGroup>
        <NavRow
          icon="medkit-outline"
          title={sample('Care mode', 'وضع العناية')}
          badge={sample('On', 'شغّال')}
          subtitle={sample('Gentle staged exercises', 'تمارين هادية على مراحل')}
          onPress={nothing}
        />
        {false}
        <NavRow
          icon="calendar-outline"
          title={sample('Program & days', 'البرنامج والأيام')}
          onPress={nothing}
        />
      </RowGroup>
      <MenuCard tone="danger">
        <MenuRow danger icon="trash" title={sample('Delete account', 'امسح الحساب')} onPress={nothing} />
      </MenuCard>
      <Section>
        <MenuCard inSheet>
          <MenuRow
            icon="volume-mute"
            title={sample('Read replies aloud', 'اقرا الردود بصوت')}
            onPress={nothing}
          />
          <MenuRow
            icon="calendar"
            title={sample('Edit your program', 'عدّل البرنامج بنفسك')}
            onPress={nothing}
          />
        </MenuCard>
      </Section>
      <Row>
        <InitialDisc isAvailable name={sample('Omar', 'عمر')} />
        <InitialDisc name={sample('Salma', 'سلمى')} />
        <InitialDisc name={sample('Joe', 'يوسف')} />
        <InitialDisc isAvailable size={64} name={sample('Mazen', 'مازن')} />
      </Row>
      <SourceTag source="ai" />
      <SourceTag source="device" />
    </Specimens>
  );
}
