import { type CareArea, careAreaSchema, type LocalizedText } from '@velmo/contracts';
import { CARE_AREAS } from './care-areas';
import { CARE_PROGRAMS } from './care-programs';
import { CARE_EDUCATION } from './education';
import { CARE_PROGRAM_REVIEWERS, CARE_REVIEWER_LABELS, type CareReviewerRole } from './reviewers';

export type CareContentKind = 'drill' | 'program' | 'article';

/** A clinician's sign-off of one piece of content. */
export type CareClinicalReview = {
  readonly role: CareReviewerRole;
  readonly name: string;
  readonly reviewedAtUtc: string;
};

export type CareContentReview =
  | { readonly status: 'editorial'; readonly reviewers: readonly CareReviewerRole[] }
  | {
      readonly status: 'clinician_reviewed';
      readonly reviewers: readonly CareReviewerRole[];
      readonly reviewedBy: Pick<CareClinicalReview, 'role' | 'name'>;
      readonly reviewedAtUtc: string;
    };

type Reviews = Readonly<Record<string, CareClinicalReview>>;

const ANY_REVIEWER: readonly CareReviewerRole[] = ['physiotherapist'];

/** The sign-offs so far, by kind and id, such as "program:knee". */
export const CARE_CLINICAL_REVIEWS: Reviews = Object.freeze({});

/** Who should review a piece of content, and whether a clinician has. */
export function careContentReview(
  kind: CareContentKind,
  id: string,
  reviews: Reviews = CARE_CLINICAL_REVIEWS,
): CareContentReview {
  const reviewers = reviewersOf(kind, id);
  const review = reviews[`${kind}:${id}`];
  const name = review?.name.trim();
  if (!review || !name || Number.isNaN(Date.parse(review.reviewedAtUtc)))
    return { status: 'editorial', reviewers };
  const { role, reviewedAtUtc } = review;
  return { status: 'clinician_reviewed', reviewers, reviewedBy: { role, name }, reviewedAtUtc };
}

export function careReviewLabel(review: CareContentReview): LocalizedText {
  if (review.status === 'editorial') {
    const roles = review.reviewers.map((role) => CARE_REVIEWER_LABELS[role]);
    return {
      ar: `كتبه فريق فيلمو، ولسه ما راجعهوش ${roles.map(({ ar }) => ar).join(' أو ')}`,
      en: `Written by the Velmo team; not yet reviewed by ${roles.map(({ en }) => en).join(' or ')}`,
    };
  }
  const { role, name } = review.reviewedBy;
  const date = review.reviewedAtUtc.slice(0, 10);
  return {
    ar: `راجعه ${CARE_REVIEWER_LABELS[role].ar} (${name}) في ${date}`,
    en: `Reviewed by ${CARE_REVIEWER_LABELS[role].en} (${name}) on ${date}`,
  };
}

/** The reviewers of every program that has the drill, in the order of the areas. */
export function reviewersForDrill(drillId: string): readonly CareReviewerRole[] {
  const areas = CARE_AREAS.filter((area) => usesDrill(area, drillId));
  const roles = new Set(areas.flatMap((area) => CARE_PROGRAM_REVIEWERS[area]));
  return roles.size > 0 ? [...roles] : ANY_REVIEWER;
}

function reviewersOf(kind: CareContentKind, id: string): readonly CareReviewerRole[] {
  if (kind === 'drill') return reviewersForDrill(id);
  if (kind === 'article')
    return CARE_EDUCATION.find((article) => article.id === id)?.reviewers ?? ANY_REVIEWER;
  const area = careAreaSchema.safeParse(id);
  return area.success ? CARE_PROGRAM_REVIEWERS[area.data] : ANY_REVIEWER;
}

const usesDrill = (area: CareArea, drillId: string): boolean =>
  Object.values(CARE_PROGRAMS[area].stages).some(({ entries }) =>
    entries.some(({ id, alt }) => id === drillId || alt?.includes(drillId)),
  );
