/*
 * Draws one request as a card: who it went to, its status, the question, any reply and the buttons
 * that the status allows. Reply shows what the dietitian said, and Answers offers what can be done
 * about it. The buttons only call the shared review state. That state swaps in the changed record,
 * and the card redraws from its new status. Notices about this request appear here because they
 * are told under the review's id.
 */
import type { LocalizedText, NutritionReviewReply, NutritionReviewStatus } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import type { NutritionReviewRecord } from '../../../domain/cloud/trainer/nutrition-reviews';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { QuietPill, type QuietPillProps } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { Row } from '../../../ui/layout/Row';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { Bullets } from './Bullets';
import { changeLines } from './change-lines';
import { ToldHere } from './ToldHere';
import type { Reviews } from './use-reviews';

type ReviewCardProps = {
  readonly review: NutritionReviewRecord;
  /**
   * Shared with the rest of the screen, so a running request on one card also holds up the buttons
   * of the others.
   */
  readonly state: Reviews;
};

/** A request to a dietitian, with the reply once there is one. */
export function ReviewCard({ review, state }: ReviewCardProps) {
  const { text } = useDisplay();
  // An empty displayName falls back to a translated word for the role. Only a real name is marked
  // literal, as the fallback is the app's own text.
  const { displayName, status, question, reply } = review;
  const { ar, en, tone } = STATUSES[status];
  return (
    <Section testID={`dietitian.review.${status}`}>
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        <Label literal={displayName !== ''} weight="semibold" style={{ flex: 1 }}>
          {displayName || text('أخصائي تغذية', 'Dietitian')}
        </Label>
        <QuietPill small title={text(ar, en)} tone={tone} />
      </Row>
      {question && (
        <Label literal subtle size={15}>
          {question}
        </Label>
      )}
      {reply && <Reply reply={reply} />}
      <ToldHere place={review.id} state={state} />
      {reply && <Answers review={review} reply={reply} state={state} />}
      <Button
        compact
        variant="ghost"
        icon="trash-outline"
        title={text('امسح الطلب', 'Delete this request')}
        disabled={state.busy}
        onPress={() => state.remove(review)}
      />
    </Section>
  );
}

/**
 * The verdict comes first, in the error colour when it is see_doctor. The two food lists and the
 * box of changes are each left out when they have nothing to say.
 */
function Reply({
  reply: { verdict, note, eatMore, eatLess, changes },
}: {
  readonly reply: NutritionReviewReply;
}) {
  const { locale, text } = useDisplay();
  const { error, ink } = useTheme();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  // Can be empty even when there are changes: a dislike with neither keywords nor foods gives no
  // line. The box therefore goes by the lines.
  const lines = changeLines(changes, text, locale, unit);
  // Each item is isolated before joining, so the comma between items stays outside them and
  // follows the app's language.
  const listed = (items: readonly string[]) => ({ items: items.map(isolated).join(text('، ', ', ')) });
  return (
    <>
      <Label bold size={18} color={verdict === 'see_doctor' ? error : ink}>
        {text(VERDICTS[verdict].ar, VERDICTS[verdict].en)}
      </Label>
      <Label literal>{note}</Label>
      {eatMore.length > 0 && <Label>{filled('زوّد: {items}', 'Eat more: {items}', listed(eatMore))}</Label>}
      {eatLess.length > 0 && <Label>{filled('قلّل: {items}', 'Eat less: {items}', listed(eatLess))}</Label>}
      {lines.length > 0 && (
        <Section tone="raised">
          <Label weight="semibold">{text('التعديلات المقترحة على خطتك:', 'Suggested plan changes:')}</Label>
          <Bullets lines={lines} />
        </Section>
      )}
    </>
  );
}

/** What the user can make of a reply. */
function Answers({
  review,
  reply,
  state: { busy, apply, undo, dismiss },
}: ReviewCardProps & { readonly reply: NutritionReviewReply }) {
  const { text } = useDisplay();
  // A reply may be advice only. Then there is nothing to apply, and the one button just closes it.
  const hasChanges = reply.changes.length > 0;
  // An applied reply offers undo and nothing else. Once undone, the record that comes back decides
  // which buttons follow.
  if (review.status === 'applied') {
    return (
      <Button
        secondary
        icon="arrow-undo"
        title={text('رجّعه زي ما كان', 'Undo')}
        busy={busy}
        testID="dietitian.undo"
        onPress={() => undo(review)}
      />
    );
  }
  // Replied is the only other status with answers. A dismissed request keeps showing its reply,
  // but without buttons to act on it; deleting stays possible because that button is outside this
  // component.
  if (review.status !== 'replied') return null;
  // With changes there are two ways on, apply or "No thanks". Without them, dismiss alone remains
  // and reads "Got it". Both labels call the same dismiss.
  return (
    <>
      {hasChanges && (
        <Button
          icon="checkmark"
          title={text('طبّق التعديلات', 'Apply changes')}
          busy={busy}
          testID="dietitian.apply"
          onPress={() => apply(review)}
        />
      )}
      <Button
        compact
        variant="ghost"
        title={hasChanges ? text('لا شكراً', 'No thanks') : text('تمام', 'Got it')}
        disabled={busy}
        onPress={() => dismiss(review)}
      />
    </>
  );
}

/**
 * Keyed by the whole status type, so a new status doesn't compile until it has words and a tone
 * here. Standing below the components is fine, as they read it only when they render.
 */
const STATUSES: Readonly<
  Record<NutritionReviewStatus, LocalizedText & { readonly tone: QuietPillProps['tone'] }>
> = {
  pending: { ar: 'مستني الرد', en: 'Waiting for reply', tone: 'muted' },
  replied: { ar: 'وصل الرد', en: 'Reply received', tone: 'accent' },
  applied: { ar: 'اتطبّق', en: 'Applied', tone: 'success' },
  dismissed: { ar: 'اتقفل', en: 'Closed', tone: 'muted' },
};

/**
 * Likewise complete for each verdict a reply can carry.
 */
const VERDICTS: Readonly<Record<NutritionReviewReply['verdict'], LocalizedText>> = {
  looks_good: { ar: 'كويس كده', en: 'Looks good' },
  adjust: { ar: 'محتاج تعديل', en: 'Needs changes' },
  see_doctor: { ar: 'روح لدكتور', en: 'See a doctor' },
};
