/*
 * Lets the user pick a dietitian, see what will be sent, add a question and send it. The packet is
 * built once from the week's insights and the app state, then goes to both the preview and the
 * send call. The choice and the question live here, while sending, the busy flag and the notice
 * belong to the shared review state. Sending stays off until enough days are logged.
 */
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { CoachLink } from '../../../domain/cloud/trainer/coach-access';
import { buildReviewPacket, packetParts } from '../../../domain/nutrition/reviews/review-packet';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { linkTo } from '../../../ui/open-path';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { ChoiceChips } from '../ChoiceChips';
import { ENOUGH_DAYS, useWeeklyInsights } from '../use-weekly-insights';
import { PacketPreview } from './PacketPreview';
import { ToldHere } from './ToldHere';
import { PLACES, type Reviews } from './use-reviews';

/**
 * In characters, and enforced by the field itself, which takes no more typing past it.
 */
const MAX_QUESTION = 500;

type SendCardProps = {
  /** At least one. */
  readonly reviewers: readonly CoachLink[];
  /**
   * Provides send, and busy, which is also true while another part of the screen has a request
   * running.
   */
  readonly state: Reviews;
};

/** Sends the week's food to one of the user's dietitians, and says before what that is. */
export function SendCard({ reviewers, state }: SendCardProps) {
  const { text } = useDisplay();
  // Preview and send button use this one object, which is what lets the card say "Exactly what
  // they get".
  const packet = usePacket();
  // Undefined until a chip is pressed. The id is kept rather than the link, because a reload
  // replaces the link objects.
  const [chosenId, setChosenId] = useState<string>();
  // Cleared only by the callback that send runs after success, so a refused request leaves the
  // words in the field to try again.
  const [question, setQuestion] = useState('');
  // Falls back to the first reviewer both before any choice and when the chosen one is gone. With
  // B chosen, a reload that returns only A selects A, so the request can't go to somebody no
  // longer listed.
  const chosen = reviewers.find(({ coachId }) => coachId === chosenId) ?? reviewers[0];
  // Too few days disables sending and brings up the button to the food log: the tests have two
  // days refused and three accepted.
  const isEnough = packet.loggedDays >= ENOUGH_DAYS;
  return (
    <Section style={{ gap: 14 }}>
      <Label weight="semibold">{text('هتبعت لمين؟', 'Send to')}</Label>
      <ChoiceChips
        choices={reviewers.map(({ coachId, coachName }) => ({
          id: coachId,
          title: coachName || text('من غير اسم', 'No name'),
        }))}
        isChosen={(id) => id === chosen?.coachId}
        onPress={setChosenId}
      />
      <Label weight="semibold">{text('اللي هيوصله بالظبط:', 'Exactly what they get:')}</Label>
      <PacketPreview packet={packet} />
      <Label subtle size={14}>
        {text(
          'من غير صور ولا مواعيد وجبات ولا ملاحظات. تقدر تمسح الطلب في أي وقت، ولو وقّفت المشاركة، كل الطلبات بتتمسح.',
          "Photos, meal times and notes aren't sent. You can delete a request any time, and if you stop sharing, all your requests are deleted.",
        )}
      </Label>
      <Field
        inColumn
        multiline
        style={{ minHeight: 96, textAlignVertical: 'top' }}
        maxLength={MAX_QUESTION}
        aria-label={text('سؤالك', 'Your question')}
        placeholder={text(
          'سؤالك (اختياري)، مثلاً: «أنا بتعب بعد التمرين، أكلي كفاية؟»',
          'Your question (optional), such as “I feel very tired after training. Am I eating enough?”',
        )}
        value={question}
        onChangeText={setQuestion}
      />
      <ToldHere place={PLACES.sending} state={state} />
      <Button
        icon="send"
        title={text('ابعت للمراجعة', 'Send for review')}
        busy={state.busy}
        disabled={!chosen || !isEnough}
        testID="dietitian.send"
        onPress={() => chosen && state.send(chosen.coachId, packet, question, () => setQuestion(''))}
      />
      {!isEnough && (
        <Button
          compact
          secondary
          icon="add"
          title={text('الأول سجّل أكلك ٣ أيام', 'Log 3 days of food first')}
          onPress={linkTo('/food')}
        />
      )}
      <Label subtle size={13}>
        {text(
          'بالكتير ٤ طلبات في الأسبوع، وطلب واحد بس مفتوح مع كل شخص.',
          'Up to 4 requests a week, and only one at a time to each person.',
        )}
      </Label>
    </Section>
  );
}

/**
 * Selects the app state through packetParts, the companion of buildReviewPacket, rather than
 * taking the whole of it.
 */
function usePacket() {
  const { today, insights } = useWeeklyInsights();
  const state = useAppState(packetParts);
  // The time of building isn't a dependency. It is taken when the state, insights or day change,
  // not at the press of the button, so typing a question doesn't rebuild the packet while those
  // three stay the same.
  return useMemo(
    () => buildReviewPacket(state, insights, today, new Date().toISOString()),
    [state, insights, today],
  );
}
