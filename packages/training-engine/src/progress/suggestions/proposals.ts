import { DAY_MS } from '../../basics/numbers';
import { type ReasonToken, token } from '../../basics/reason-token';
import { DEFAULT_CONFIG } from '../../set-log/engine-config';
import { isStandstill, LEAST_ADHERENCE, type PerformanceAssessment } from '../strength/assessment';

/** Days between two prompts about recovery, and between two changes of the programme. */
const COOLDOWN_DAYS = 14;
const MOST_REVIEWS = 2;
/** With fewer weekly sets than these, one more is a jump. */
const FEWEST_SETS_TO_ADD = 7;

export type PerformanceRecommendation = {
  readonly id: string;
  readonly category: 'recovery' | 'training';
  readonly exerciseIds: readonly string[];
  readonly reasons: readonly ReasonToken[];
  readonly action: 'considerLighterWeek' | 'recoveryCheckIn' | 'reviewLogging';
};

export type VolumeAdjustmentProposal = {
  readonly kind: 'hold' | 'shorterPlan' | 'lighterWeek' | 'smallVolumeIncrease';
  /** Whole sets a week, negative for fewer. */
  readonly weeklySetDelta: number;
  readonly reviewDays: 7 | 14 | 28;
  readonly reasons: readonly ReasonToken[];
};

/** What stalled exercises ask for: one look at recovery when there are many, else at how they are logged. */
export function assessProgressRecommendations({
  assessments,
  now,
  lastRecoveryPromptUtc,
}: {
  readonly assessments: readonly {
    readonly exerciseId: string;
    readonly assessment: PerformanceAssessment;
  }[];
  readonly now: string;
  readonly lastRecoveryPromptUtc?: string | null | undefined;
}): PerformanceRecommendation[] {
  const stalled = assessments.filter(({ assessment }) => isStalled(assessment));
  const rising = assessments.filter(({ assessment }) => assessment.status === 'improving').length;
  if (isStandstill(stalled.length, rising) && !isRecent(lastRecoveryPromptUtc, now)) {
    const declines = stalled.filter(({ assessment }) => assessment.status === 'performanceDecline').length;
    return [
      {
        id: 'recovery-wide-performance-v1',
        category: 'recovery',
        exerciseIds: stalled.map(({ exerciseId }) => exerciseId),
        reasons: [token('RECOVERY_CONTEXT_CHECKIN')],
        action: declines >= 2 ? 'considerLighterWeek' : 'recoveryCheckIn',
      },
    ];
  }
  return stalled.slice(0, MOST_REVIEWS).map(({ exerciseId, assessment }) => ({
    id: `performance-review-${exerciseId}`,
    category: 'training',
    exerciseIds: [exerciseId],
    reasons: assessment.reasons,
    action: 'reviewLogging',
  }));
}

/** The one change of the programme that a muscle's progress asks for, if any. */
export function proposeProgramAdjustment({
  now,
  lastAdjustmentUtc,
  adherence,
  fatigueHigh,
  assessment,
  belowTarget,
  weeklySets,
}: {
  readonly now: string;
  readonly lastAdjustmentUtc?: string | null | undefined;
  /** Share of the planned sessions that were done. */
  readonly adherence: number;
  readonly fatigueHigh: boolean;
  readonly assessment: Pick<PerformanceAssessment, 'status'>;
  /** The muscle gets fewer sets than its weekly target. */
  readonly belowTarget: boolean;
  readonly weeklySets: number;
}): VolumeAdjustmentProposal {
  if (isRecent(lastAdjustmentUtc, now)) return proposal('hold', 0, 14, 'ADJUSTMENT_COOLDOWN');
  if (adherence < LEAST_ADHERENCE) return proposal('shorterPlan', 0, 14, 'ADHERENCE_BEFORE_VOLUME');
  if (fatigueHigh || assessment.status === 'performanceDecline') {
    return proposal('lighterWeek', -Math.max(1, Math.floor(weeklySets / 3)), 7, 'RECOVERY_CONTEXT_CHECKIN');
  }
  const hasRoom = belowTarget && weeklySets < DEFAULT_CONFIG.maxWeeklyExposure;
  if (assessment.status !== 'possiblePerformancePlateau' || !hasRoom) {
    return proposal('hold', 0, 28, 'NOT_ENOUGH_COMPARABLE_DATA');
  }
  const addedSets = weeklySets >= FEWEST_SETS_TO_ADD ? 1 : 0;
  return proposal('smallVolumeIncrease', addedSets, 28, 'MONITORED_ONE_LEVER_ADJUSTMENT');
}

const isStalled = ({ status }: PerformanceAssessment): boolean =>
  status === 'performanceDecline' || status === 'possiblePerformancePlateau';

const isRecent = (atUtc: string | null | undefined, now: string): boolean =>
  typeof atUtc === 'string' && Date.parse(now) - Date.parse(atUtc) < COOLDOWN_DAYS * DAY_MS;

const proposal = (
  kind: VolumeAdjustmentProposal['kind'],
  weeklySetDelta: number,
  reviewDays: VolumeAdjustmentProposal['reviewDays'],
  code: string,
): VolumeAdjustmentProposal => ({ kind, weeklySetDelta, reviewDays, reasons: [token(code)] });
