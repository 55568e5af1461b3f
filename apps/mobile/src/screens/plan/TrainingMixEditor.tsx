/*
 * Lays out all settings for the extras around lifting as a column of sections. One set of
 * controls, made for the given source, is handed to the bodies that change something, so they work
 * on the same mix. Sessions that can be started at once get their button from here, and the bodies
 * only decide where it goes. The weekly targets at the end can be left out.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type ExtraSessionKind, startNowText } from '../../domain/training-mix/extra-sessions';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { CardioBody } from '../../ui/plan/CardioBody';
import { FunctionalBody } from '../../ui/plan/FunctionalBody';
import { MixPresetBody } from '../../ui/plan/MixPresetBody';
import { MobilityBody } from '../../ui/plan/MobilityBody';
import { NudgeToggle } from '../../ui/plan/NudgeToggle';
import { StretchBody } from '../../ui/plan/StretchBody';
import { useMixControls } from '../../ui/plan/use-mix-controls';
import { WarmupBody } from '../../ui/plan/WarmupBody';
import { WarmupSetsBody } from '../../ui/plan/WarmupSetsBody';
import { WeeklyTargetChoices } from '../../ui/plan/WeeklyTargetChoices';
import { WeekStrip } from '../../ui/plan/WeekStrip';
import { Label } from '../../ui/text/Label';
import { useStartExtraSession } from './use-start-extra-session';

export type TrainingMixEditorProps = {
  /** Where the changes are made. "program" also offers to start a session at once. */
  readonly source: string;
  /**
   * Left out or undefined counts as true, so a caller has to pass false to hide the targets and
   * the nudge switch.
   */
  readonly showTargets?: boolean | undefined;
};

/** All choices of the extras around lifting, one below the other. */
export function TrainingMixEditor({ source, showTargets = true }: TrainingMixEditorProps) {
  const { name, text } = useDisplay();
  // Every body below shares this one object. The source goes in here once, so no body has to be
  // told where it is shown.
  const k = useMixControls(source);
  const { startNow, saving, active } = useStartExtraSession();
  // Two conditions must hold: the form belongs to the program, and no workout is active. The
  // buttons therefore vanish as soon as one of them has started a session.
  const canStart = source === 'program' && !active;
  // Gives false when nothing can be started, and React draws nothing for that, so the bodies can
  // place the result without a check. The title is worked out from the current mix and changes
  // with the chosen minutes. All of these buttons share one saving flag and look busy together.
  const start = (kind: ExtraSessionKind) =>
    canStart && (
      <Button
        secondary
        compact
        icon="play"
        busy={saving}
        title={name(startNowText(k.mix, kind))}
        onPress={() => startNow(kind)}
      />
    );
  // The warm-up stands in a bare Section without a title from here, unlike its neighbours, which
  // use Part. The strip of the week takes no controls, as it gets nothing from this form.
  return (
    <View style={{ gap: 12 }}>
      <Part title={text('إيه اللي يتعمل مع الحديد؟', 'What goes with your lifting?')}>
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

/**
 * The icon is optional, and without it the colour has no effect.
 */
type PartProps = {
  readonly title: string;
  readonly icon?: IconName;
  readonly color?: string;
  readonly children: ReactNode;
};

/**
 * The frame that the titled sections share. The title has the heading role, so screen readers can
 * jump from part to part, and it may shrink so that a long one wraps beside the icon.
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
