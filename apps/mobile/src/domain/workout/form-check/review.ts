import {
  FORM_CHECK_FRAME_MAX_CHARS,
  type FormCheckRequest,
  type FormCheckResult,
  type FormCheckView,
  type FormConfidence,
  type FormObservation,
  type FormSeverity,
  formCheckRequestSchema,
} from '@velmo/contracts';

export type FormCheckParts = {
  readonly requestId: string;
  readonly exerciseId: string;
  readonly family?: string | null | undefined;
  readonly view: FormCheckView;
  /** JPEGs in base64, in time order. */
  readonly frames: readonly string[];
  readonly locale: 'ar' | 'en';
  readonly languageTag?: string | null | undefined;
};

/** What asks for a review, or null when the server wouldn't take it. */
export function buildFormCheckRequest({
  family,
  languageTag,
  frames,
  ...parts
}: FormCheckParts): FormCheckRequest | null {
  const request = formCheckRequestSchema.safeParse({
    ...parts,
    ...(family && { movementFamily: family }),
    frames: frames
      .filter(({ length }) => length > 0 && length <= FORM_CHECK_FRAME_MAX_CHARS)
      .map((frame) => (frame.startsWith(DATA_PREFIX) ? frame.slice(DATA_PREFIX.length) : frame)),
    ...(languageTag && { languageTag }),
  });
  return request.success ? request.data : null;
}

const DATA_PREFIX = 'data:image/jpeg;base64,';

/** What is worth fixing first, and of that what is sure. */
export const sortObservations = (observations: readonly FormObservation[]): readonly FormObservation[] =>
  [...observations].sort(
    (a, b) =>
      SEVERITIES.indexOf(a.severity) - SEVERITIES.indexOf(b.severity) ||
      CONFIDENCES.indexOf(a.confidence) - CONFIDENCES.indexOf(b.confidence),
  );

const SEVERITIES: readonly FormSeverity[] = ['check', 'tip', 'info'];
const CONFIDENCES: readonly FormConfidence[] = ['high', 'medium', 'low'];

/** What the usage statistics hear of a review. */
export const formCheckResultStats = ({ canAssess, notVisible, observations }: FormCheckResult) => ({
  items: observations.length,
  not_visible: notVisible.length,
  low_confidence: observations.filter(({ confidence }) => confidence === 'low').length,
  can_assess: canAssess,
});
