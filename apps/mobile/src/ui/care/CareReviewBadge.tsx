/*
 * Shows the review status of a piece of care content as a small line with an icon: a ribbon in the
 * success colour once a clinician has reviewed it, a muted document for any other status. The kind
 * and the id together look up the review.
 */
import type { LocalizedText } from '@velmo/contracts';
import { type CareContentKind, careContentReview, careReviewLabel } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type CareReviewBadgeProps = {
  readonly kind: CareContentKind;
  /** Of the care area, the exercise or the article. */
  readonly id: string;
};

/**
 * Joined on after a full stop and a space, for programs not yet reviewed; the label before it
 * therefore has to come without a full stop of its own.
 */
const SHOW_THEM: LocalizedText = {
  ar: 'بتتابع مع دكتور أو أخصائي؟ وريه التمارين دي الأول.',
  en: 'Seeing a doctor or physiotherapist? Show them these exercises first.',
};

/** Who wrote or reviewed a care text, program or drill. */
export function CareReviewBadge({ kind, id }: CareReviewBadgeProps) {
  const { name } = useDisplay();
  const { muted, success } = useTheme();
  const review = careContentReview(kind, id);
  const isReviewed = review.status === 'clinician_reviewed';
  return (
    <Row style={{ alignItems: 'flex-start', gap: 6 }}>
      <Icon name={isReviewed ? 'ribbon' : 'document-text'} size={14} color={isReviewed ? success : muted} />
      <Label subtle size={13} style={{ flex: 1 }}>
        {name(careReviewLabel(review))}
        {!isReviewed && kind === 'program' && `. ${name(SHOW_THEM)}`}
      </Label>
    </Row>
  );
}
