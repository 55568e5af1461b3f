import {
  type PhysiqueCheckRequest,
  type PhysiqueCheckResult,
  physiqueCheckRequestSchema,
  type TrainingProfile,
} from '@velmo/contracts';

type Question = Pick<
  PhysiqueCheckRequest,
  'requestId' | 'current' | 'baseline' | 'baselineDays' | 'locale'
> & {
  readonly profile: Pick<TrainingProfile, 'goal' | 'experience'>;
  readonly sex?: PhysiqueCheckRequest['sex'] | undefined;
  readonly phase?: PhysiqueCheckRequest['phase'] | undefined;
  readonly languageTag?: string | undefined;
};

const LANGUAGE_TAG = /^[a-z]{2,3}(-[A-Za-z0-9]{2,8})*$/;

/** What the analysis is asked; null when it would be refused, as for photos that are too large. */
export function buildPhysiqueRequest({
  requestId,
  current,
  baseline,
  baselineDays,
  profile,
  sex = 'unspecified',
  phase = 'unknown',
  locale,
  languageTag,
}: Question): PhysiqueCheckRequest | null {
  const request = physiqueCheckRequestSchema.safeParse({
    requestId,
    current,
    baseline,
    baselineDays: baseline.length > 0 ? baselineDays : null,
    goal: profile.goal,
    experience: profile.experience,
    sex,
    phase,
    locale,
    ...(languageTag !== undefined && LANGUAGE_TAG.test(languageTag) && { languageTag }),
  });
  return request.success ? request.data : null;
}

/** What the usage statistics learn of a result: counts, and nothing of the body but its overall change. */
export const physiqueResultStats = ({
  hasBaseline,
  canAssess,
  muscles,
  lagging,
  overallChange,
}: PhysiqueCheckResult) => ({
  baseline: hasBaseline,
  can_assess: canAssess,
  items: muscles.length,
  lagging: lagging.length,
  change: overallChange ?? 'none',
});
