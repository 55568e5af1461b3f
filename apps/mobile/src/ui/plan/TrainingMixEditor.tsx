/*
 * Lays out the extras as one long column of cards, with the choices of all of them open at once. A
 * single `k` from useMixControls goes to each body that changes something, so they read the same
 * mix and report the same source. Functional training, cardio, mobility and stretching also get a
 * start button, or false where nothing may be started. The week strip takes no controls: it reads
 * the profile from the store and follows a change from there.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type ExtraSessionKind, startNowText } from '../../domain/training/mix/extra-sessions';
import { Button } from '../controls/Button';
import { Section } from '../controls/Section';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { CardioBody } from './CardioBody';
import { FunctionalBody } from './FunctionalBody';
import { MixPresetBody } from './MixPresetBody';
import { MobilityBody } from './MobilityBody';
import { NudgeToggle } from './NudgeToggle';
import { StretchBody } from './StretchBody';
import { useMixControls } from './use-mix-controls';
import { useStartExtraSession } from './use-start-extra-session';
import { WarmupBody } from './WarmupBody';
import { WarmupSetsBody } from './WarmupSetsBody';
import { WeeklyTargetChoices } from './WeeklyTargetChoices';
import { WeekStrip } from './WeekStrip';

export type TrainingMixEditorProps = {
  /** Where the changes are made. "program" also offers to start a session at once. */
  readonly source: string;
  /**
   * Left out or undefined it counts as true. Only an explicit false hides the weekly targets, and
   * the nudge toggle goes with them.
   */
  readonly showTargets?: boolean | undefined;
};

/** All choices of the extras around lifting, one below the other. */
export function TrainingMixEditor({ source, showTargets = true }: TrainingMixEditorProps) {
  const { name, text } = useDisplay();
  const k = useMixControls(source);
  const { startNow, active } = useStartExtraSession();
  // Both conditions are needed: the source keeps the buttons out of places such as onboarding, and
  // `active` takes them away once a workout runs, so that a second one isn't started beside it.
  const canStart = source === 'program' && !active;
  // Gives a button or false, which React draws as nothing. The title is made from the current mix,
  // so it changes along with the choices in the same card.
  const start = (kind: ExtraSessionKind) =>
    canStart && (
      <Button
        secondary
        compact
        icon="play"
        title={name(startNowText(k.mix, kind))}
        onPress={() => startNow(kind)}
      />
    );
  // The warm-up stands in a plain Section because its toggle row brings a title and an icon of its
  // own. In a Part it would be named twice.
  return (
    <View style={{ gap: 12 }}>
      <Part title={text('تحب تضيف إيه لتمرينك؟', 'What would you like to add to your training?')}>
        <MixPresetBody k={k} />
      </Part>
      <Section>
        <WarmupBody k={k} />
      </Section>
      <Part icon="barbell" title={text('مجموعات الإحماء', 'Warm-up sets')}>
        <WarmupSetsBody k={k} />
      </Part>
      <Part icon="fitness" color="#FBBF24" title={text('تمارين فانكشنال', 'Functional training')}>
        <FunctionalBody k={k} start={start('functional')} />
      </Part>
      <Part icon="bicycle" color="#FF7A1A" title={text('كارديو', 'Cardio')}>
        <CardioBody k={k} start={start('cardio')} />
      </Part>
      <Part icon="body" color="#34D399" title={text('مرونة وتوازن', 'Mobility & balance')}>
        <MobilityBody k={k} start={start('mobility')} />
      </Part>
      <Part icon="leaf" color="#A3E635" title={text('إطالة', 'Stretching')}>
        <StretchBody k={k} start={start('stretch')} />
      </Part>
      <Part title={text('أسبوعك', 'Your week')}>
        <WeekStrip />
      </Part>
      {showTargets && (
        <Part title={text('أهدافك الصحية في الأسبوع', 'Weekly health targets')}>
          <WeeklyTargetChoices k={k} />
          <NudgeToggle k={k} />
        </Part>
      )}
    </View>
  );
}

type PartProps = {
  readonly title: string;
  readonly icon?: IconName;
  /**
   * Has an effect only together with an icon; the title doesn't take it.
   */
  readonly color?: string;
  readonly children: ReactNode;
};

/**
 * Puts a heading row above the content of a card. The title may shrink, so a long one wraps beside
 * the icon instead of running out of the row.
 */
function Part({ title, icon, color, children }: PartProps) {
  return (
    <Section>
      <Row style={{ gap: 8 }}>
        {icon && <Icon name={icon} color={color} />}
        <Label weight="semibold" role="heading" style={{ flexShrink: 1 }}>
          {title}
        </Label>
      </Row>
      {children}
    </Section>
  );
}
