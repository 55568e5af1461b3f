import type { ProgramAdjustmentProposal } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { withAcceptedProposal } from '../../domain/coach/adjustments/applied-adjustments';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Notice } from '../controls/Notice';
import { Pill } from '../controls/Pill';
import { Section } from '../controls/Section';
import { formatWithYear } from '../dates';
import { ExerciseHeader } from '../exercise/ExerciseHeader';
import { Row } from '../layout/Row';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';
import { reasonLines } from '../text/reason-lines';
import { useFilledText } from '../text/use-filled-text';
import { accentEdge } from '../theme/edges';
import { useTheme } from '../theme/use-theme';
import { ChangeLines } from './ChangeLines';

/** A change of the program that is made only when the user says so. */
export function AdjustmentProposalCard({ proposal }: { readonly proposal: ProgramAdjustmentProposal }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const theme = useTheme();
  const { update } = useAppActions();
  const timezone = useAppState((state) => state.timezone);
  const [isRefused, setIsRefused] = useState(false);
  const { exerciseId, evidence, reviewDays, changes, reasons, explanation, reviewAtUtc } = proposal;
  const exercise = exerciseId === null ? undefined : exerciseById(exerciseId);
  const days = (count: number) => countMessage('days', count, locale);
  const apply = async () => {
    setIsRefused(false);
    const change = update((state) => withAcceptedProposal(state, proposal, new Date().toISOString()));
    setIsRefused(!(await isSaved(change)));
  };
  return (
    <Section style={{ borderWidth: 1.5, borderColor: accentEdge(theme) }}>
      <Row wrap>
        <Pill icon="options" title={text('اقتراح تعديل للبرنامج', 'Suggested program change')} />
        <Pill
          tone="muted"
          icon="calendar"
          title={filled('هنراجعه بعد {days}', "We'll check it after {days}", { days: days(reviewDays) })}
        />
      </Row>
      {exercise && (
        <ExerciseHeader
          exerciseId={exercise.id}
          title={name(exercise.name)}
          subtitle={filled('اتعمل {times} في {days}', 'done {times} in {days}', {
            times: countMessage('times', evidence.exposures, locale),
            exposures: evidence.exposures,
            days: days(Math.round(evidence.spanDays)),
          })}
        />
      )}
      <Label>{name(explanation)}</Label>
      <ChangeLines changes={changes} />
      <Label subtle size={14}>
        {reasonLines(reasons, text).join(' ')}
      </Label>
      <Label subtle size={14}>
        {filled(
          'هنراجعه يوم {date}. تقدر تتراجع عنه في أي وقت.',
          "We'll check it on {date}. You can undo it any time.",
          { date: formatWithYear(reviewAtUtc, locale, timezone) },
        )}
      </Label>
      {isRefused && (
        <Notice
          tone="error"
          text={text(
            'برنامجك اتغيّر بعد الاقتراح ده. ارجع وافتح الاقتراح تاني.',
            'Your program has changed since this suggestion was made. Go back and open the suggestion again.',
          )}
        />
      )}
      <Button icon="checkmark" title={text('طبّق التعديل', 'Apply change')} onPress={apply} />
    </Section>
  );
}
