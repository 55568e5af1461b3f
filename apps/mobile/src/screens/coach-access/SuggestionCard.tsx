/*
 * Shows one pending suggestion as the lines it would change in the user's program, with a button
 * for yes and one for no. The lines come from coachSuggestionPlan, worked out from the suggestion,
 * the profile in the app's state and the moment of the last load. Nothing is applied here: accept
 * and decline on the trainers object do the work, and their notices come back under the entry's
 * id.
 */
import { toLocaleDigits } from '@velmo/localisation';
import { useMemo } from 'react';
import { useDisplay } from '../../display/display-context';
import type { CoachSuggestionEntry } from '../../domain/cloud/trainer/coach-access';
import { coachSuggestionPlan } from '../../domain/cloud/trainer/suggestion-plan';
import { useAppState } from '../../store/app-context';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { ProposedLines } from '../../ui/coach/ProposedLines';
import { Button } from '../../ui/controls/Button';
import { QuietPill } from '../../ui/controls/QuietPill';
import { Section } from '../../ui/controls/Section';
import { useLocaleText } from '../../ui/guide/use-locale-text';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useSenderLine } from './use-sender-line';
import type { Trainers } from './use-trainers';

type SuggestionCardProps = { readonly entry: CoachSuggestionEntry; readonly trainers: Trainers };

/** What a trainer would change, shown before the user says yes or no. */
export function SuggestionCard({ entry, trainers }: SuggestionCardProps) {
  const { locale, text } = useDisplay();
  const shown = useLocaleText();
  const senderLine = useSenderLine(trainers.access?.links);
  const profile = useAppState((state) => state.profile);
  const { suggestion } = entry;
  // The busy flag is shared by the whole screen, so a request from another card holds back both
  // buttons here too.
  const { busy, suggestionsJudgedAt } = trainers;
  // The moment is that of the last load and not the present one, which would differ at each render
  // and defeat the memo. What is shown is a preview: accept works the plan out again from the
  // profile and time at the press.
  const { lines, skipped } = useMemo(
    () => coachSuggestionPlan(suggestion, profile, suggestionsJudgedAt),
    [suggestion, profile, suggestionsJudgedAt],
  );
  // Decides the wording of the whole card. A suggestion whose exercises are all unknown to this
  // app has no lines, so it reads as a note, with “Got it” instead of “Apply” and the remark about
  // what was left out. Accept makes its own choice through changesProgram, so the two must agree
  // for the button to say what it does.
  const hasLines = lines.length > 0;
  const note = `«${suggestion.note}»`;
  return (
    <Section testID="trainer.suggestion">
      <QuietPill small tone="accent" title={text('اقتراح من مدربك', 'From your trainer')} />
      <Label subtle size={14}>
        {senderLine(entry)}
      </Label>
      {suggestion.note !== '' && <Label literal>{note}</Label>}
      {hasLines ? (
        <ProposedLines lines={lines.map((line) => toLocaleDigits(shown(line), locale))} />
      ) : (
        <Label weight="semibold" size={15}>
          {text('ملاحظة بس، مفيش تغيير في البرنامج.', "A note only; your program won't change.")}
        </Label>
      )}
      {skipped.length > 0 && (
        <Label size={14}>
          {text(
            'شلنا من الاقتراح تمارين مش موجودة في نسخة التطبيق اللي عندك.',
            "Some exercises aren't in your app version and were left out.",
          )}
        </Label>
      )}
      {hasLines && (
        <Label subtle size={13}>
          {text(
            'مفيش حاجة هتتغيّر غير لما توافق، وتقدر تتراجع بعدها. قواعد الأمان والألم بتفضل شغّالة.',
            'Nothing changes until you accept, and you can undo it. Safety and pain rules always stay on.',
          )}
        </Label>
      )}
      <TaskNotice task={trainers} place={entry.id} />
      <Row wrap>
        <Button
          secondary={!hasLines}
          title={hasLines ? text('طبّق', 'Apply') : text('تمام', 'Got it')}
          busy={busy}
          style={{ flexGrow: 1 }}
          onPress={() => trainers.accept(entry)}
        />
        <Button
          variant="ghost"
          title={text('لا شكراً', 'No thanks')}
          disabled={busy}
          onPress={() => trainers.decline(entry)}
        />
      </Row>
    </Section>
  );
}
