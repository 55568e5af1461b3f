import { CARE_DISCLAIMER, type PlanBlock, type ReasonToken, type SessionPlan } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { planCounts, planTimeText } from '../../domain/training/session-plan/plan-texts';
import { WhyLink } from '../../ui/guide/WhyLink';
import { Row } from '../../ui/layout/Row';
import { TodayWhySheet } from '../../ui/plan/TodayWhySheet';
import { Label } from '../../ui/text/Label';
import { reasonLines } from '../../ui/text/reason-lines';
import { useUnbroken } from '../../ui/text/use-unbroken';

export type PlanSummaryProps = {
  readonly plan: SessionPlan;
  readonly reasons: readonly ReasonToken[];
};

const SHOWN_REASONS = 2;

/** What the workout is, how long it takes and why. */
export function PlanSummary({ plan, reasons }: PlanSummaryProps) {
  const { locale, name, text } = useDisplay();
  const unbroken = useUnbroken();
  const [isOpen, setIsOpen] = useState(false);
  const summary = [...planCounts(plan, text), planTimeText(plan, text, locale)].map(unbroken).join(' • ');
  const details = [
    reasonLines(reasons.slice(0, SHOWN_REASONS), text).join(' • '),
    plan.blocks.some(isOffFloor)
      ? text(
          'الحركات اللي بتتعمل وانت نايم أو مادد رجلك، اعملها على سريرك أو كنبة ناشفة، مش على الأرض.',
          'For exercises where you lie down or stretch out your legs, use your bed or a firm sofa, not the floor.',
        )
      : '',
    plan.focus === 'care' ? name(CARE_DISCLAIMER) : '',
  ].filter(Boolean);
  return (
    <View style={{ gap: 4 }}>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label bold size={24} role="heading" style={{ flexShrink: 1 }}>
          {name(plan.title)}
        </Label>
        <WhyLink label={text('ليه ده؟', 'Why this?')} onPress={() => setIsOpen(true)} />
      </Row>
      <Label size={15}>{summary}</Label>
      {details.map((line) => (
        <Label key={line} subtle size={13}>
          {line}
        </Label>
      ))}
      <TodayWhySheet
        plan={plan}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        // Of a care session it tells what each area is for; the rest stands above.
        reasons={plan.focus === 'care' ? reasons.slice(SHOWN_REASONS) : reasons}
      />
    </View>
  );
}

const isOffFloor = ({ reasons }: PlanBlock): boolean =>
  reasons.some(({ code }) => code === 'ADAPTIVE_ON_BED');
