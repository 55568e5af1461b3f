/*
 * Ranks micronutrient assessments by how grave they are. Each status becomes a risk level, which
 * is compared with the level of the same nutrient in the period before; what is neither worrying
 * nor improved is dropped. The order of `RISK_LEVELS` decides the filter, the trend and the
 * sorting, so moving a level changes all three.
 */
import { round2 } from '@velmo/contracts';
import type { MicronutrientAssessment, MicronutrientStatus } from '../intakes/assess-micronutrients';
import type { ReferenceNutrient } from '../intakes/reference-table';

/** The gravest first. */
const RISK_LEVELS = ['high', 'moderate', 'watch', 'low', 'unknown'] as const;
export type RiskLevel = (typeof RISK_LEVELS)[number];

export type DeficiencyRisk = {
  readonly nutrient: ReferenceNutrient;
  readonly status: MicronutrientStatus;
  readonly risk: RiskLevel;
  /** Against the period before; absent where one of the two isn't known. */
  readonly trend?: 'better' | 'worse' | 'same';
  readonly percentOfTarget: number;
  readonly coverage: number;
};

const RISKS: Readonly<Record<MicronutrientStatus, RiskLevel>> = Object.freeze({
  above_upper_limit: 'high',
  possibly_low: 'moderate',
  high_sodium: 'moderate',
  borderline: 'watch',
  not_enough_data: 'unknown',
  likely_adequate: 'low',
});

/** How grave an assessment's status is. */
export const riskOf = (status: string): RiskLevel =>
  Object.hasOwn(RISKS, status) ? RISKS[status as MicronutrientStatus] : 'low';

/** What deserves a look, the gravest first, and what has become better. */
export function deficiencyRiskInsights(
  current: readonly MicronutrientAssessment[],
  previous: readonly MicronutrientAssessment[] = [],
): DeficiencyRisk[] {
  // A nutrient missing here counts as unknown and gets no trend; without a previous period nothing
  // can be "better".
  const before = new Map(previous.map(({ nutrient, status }) => [nutrient, riskOf(status)]));
  // The trend has to be known before filtering: a nutrient that went from moderate to low stays in
  // as "better". Within a level the smaller share of the target comes first, 30% before 45%.
  return current
    .filter(({ nutrient }) => nutrient !== 'omega3Ala')
    .map(({ nutrient, status, percentOfTarget, coverage }): DeficiencyRisk => {
      const risk = riskOf(status);
      const trend = trendOf(risk, before.get(nutrient) ?? 'unknown');
      return {
        nutrient,
        status,
        risk,
        ...(trend && { trend }),
        percentOfTarget: Math.round(percentOfTarget),
        coverage: round2(coverage),
      };
    })
    .filter(({ risk, trend }) => orderOf(risk) <= orderOf('watch') || trend === 'better')
    .sort(
      (one, other) => orderOf(one.risk) - orderOf(other.risk) || one.percentOfTarget - other.percentOfTarget,
    );
}

function trendOf(now: RiskLevel, before: RiskLevel): DeficiencyRisk['trend'] {
  // "unknown" stands last in the list, so without this line going from moderate to unknown would
  // pass for an improvement.
  if (now === 'unknown' || before === 'unknown') return undefined;
  if (now === before) return 'same';
  return orderOf(now) > orderOf(before) ? 'better' : 'worse';
}

const orderOf = (risk: RiskLevel): number => RISK_LEVELS.indexOf(risk);
