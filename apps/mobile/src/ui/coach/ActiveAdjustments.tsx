import type { ProgramAdjustmentRollback } from '@velmo/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isProgramAdjustmentReviewDue } from '../../domain/coach/adjustments/accept-adjustment';
import { withoutAcceptedProposal } from '../../domain/coach/adjustments/applied-adjustments';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Notice } from '../controls/Notice';
import { Pill } from '../controls/Pill';
import { Section } from '../controls/Section';
import { formatWithYear } from '../dates';
import { Row } from '../layout/Row';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { ChangeLines } from './ChangeLines';

/** The changes of the program that the user has agreed to, each with its way back. */
export function ActiveAdjustments({ now }: { readonly now: string }) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const applied = useAppState((state) => state.programAdjustments) ?? [];
  const [isRefused, setIsRefused] = useState(false);
  const active = applied.filter(({ rolledBackAtUtc }) => rolledBackAtUtc === null);
  if (active.length === 0) return null;
  const undo = async (proposalId: string) => {
    setIsRefused(false);
    const change = update((state) => withoutAcceptedProposal(state, proposalId, new Date().toISOString()));
    setIsRefused(!(await isSaved(change)));
  };
  return (
    <View style={{ gap: 12 }}>
      {active.map((adjustment) => (
        <ActiveAdjustment
          key={adjustment.proposalId}
          adjustment={adjustment}
          now={now}
          onUndo={() => undo(adjustment.proposalId)}
        />
      ))}
      {isRefused && (
        <Notice
          tone="error"
          text={text(
            'الإعداد ده اتغيّر بعد التعديل، فمش هينفع نرجّعه. غيّره من «البرنامج والأيام».',
            "This setting has changed since the adjustment, so we can't put it back. Change it yourself under “Program & schedule”.",
          )}
        />
      )}
    </View>
  );
}

type ActiveAdjustmentProps = {
  readonly adjustment: ProgramAdjustmentRollback;
  readonly now: string;
  readonly onUndo: () => void;
};

function ActiveAdjustment({ adjustment, now, onUndo }: ActiveAdjustmentProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  const isDue = isProgramAdjustmentReviewDue(adjustment, now);
  const date = (instant: string) => ({ date: formatWithYear(instant, locale, timezone) });
  return (
    <Section>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label bold>{text('تعديل بنجرّبه', "A change we're trying")}</Label>
        {isDue ? (
          <Pill icon="alarm" title={text('جه وقت المراجعة', 'Time for a check')} />
        ) : (
          <Pill
            tone="muted"
            icon="calendar"
            title={filled('هنراجعه {date}', "We'll check it on {date}", date(adjustment.reviewAtUtc))}
          />
        )}
      </Row>
      <ChangeLines changes={adjustment.changes} />
      <Label subtle size={14}>
        {filled('من {date}', 'Since {date}', date(adjustment.appliedAtUtc))}
      </Label>
      {isDue && (
        <Label size={15}>
          {text(
            'جرّبت التعديل ده فترة كفاية. لو أداؤك ما اتحسّنش، تراجع عنه.',
            "You've tried this change long enough to judge it. If your lifts haven't improved, undo it.",
          )}
        </Label>
      )}
      <Button secondary icon="arrow-undo" title={text('تراجع عن التعديل', 'Undo change')} onPress={onUndo} />
    </Section>
  );
}
