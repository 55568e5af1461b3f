export {
  calisthenicsOneRepMax,
  systemLoadKg,
  type WeightedTwin,
  weightedTwinLevel,
} from '../styles/calisthenics/bodyweight-load';
export {
  applyCheckIn,
  type CalisthenicsCheckIn,
  type CalisthenicsCheckInAnswer,
  CHECK_IN_DAYS,
  calisthenicsCheckIn,
  STALLED_SESSIONS,
} from '../styles/calisthenics/check-in';
export {
  HYBRID_PATTERN_LADDERS,
  HYBRID_PATTERN_TEXT,
  HYBRID_PATTERNS,
  type HybridPattern,
  type HybridSessionKind,
  hybridGroupName,
  hybridGroupOfLadder,
  hybridGymFilter,
  hybridLadders,
} from '../styles/calisthenics/hybrid-groups';
export {
  describeHybridCoachChange,
  HYBRID_LAYOUT_TEXT,
  HYBRID_MIXED_MAX_SKILLS,
  HYBRID_MIXED_SKILL_MINUTES,
  type HybridLayout,
  type HybridSettings,
  hybridDayKind,
  hybridSessionKind,
  hybridSettings,
  validateHybridCoachChange,
} from '../styles/calisthenics/hybrid-settings';
export { ladderDose, MAX_LADDER_SETS } from '../styles/calisthenics/ladder-dose';
export { ladderStepId } from '../styles/calisthenics/ladder-exercises';
export { ALMOST_READY_SHARE } from '../styles/calisthenics/ladder-gates';
export { kitAvailable } from '../styles/calisthenics/ladder-kit';
export { ladderPairRest } from '../styles/calisthenics/ladder-pairs';
export type { LadderPosition, LadderPositions } from '../styles/calisthenics/ladder-position';
export { type LadderInput, ladderPositions, lockedSteps } from '../styles/calisthenics/ladder-positions';
export { calisthenicsOverview, type LadderOverview } from '../styles/calisthenics/overview';
export {
  type LadderSteps,
  LEVEL_CHECK_DAYS,
  type LevelCheck,
  levelCheckDue,
  type PlacementAnswers,
  placementLevels,
  weightedSteps,
} from '../styles/calisthenics/placement';
export { PLACEMENT_QUESTIONS, type PlacementQuestion } from '../styles/calisthenics/placement-questions';
export { CALISTHENICS_CUE_CODES, CALISTHENICS_FIXED_DOSE_CODES } from '../styles/calisthenics/reason-codes';
export { calisthenicsGroups, groupTimeDelta } from '../styles/calisthenics/session-groups';
export { calisthenicsSessionSignals, type SessionSignals } from '../styles/calisthenics/session-signals';
export { calisthenicsSettings, type ResolvedCalisthenicsSettings } from '../styles/calisthenics/settings';
export { calisthenicsSimilarity } from '../styles/calisthenics/similarity';
export { type SkillPlan, skillBlocks, skillHoldBudget } from '../styles/calisthenics/skill-practice';
export { isStraightArmSkill, MAX_STRAIGHT_ARM_SKILLS } from '../styles/calisthenics/skills';
export { staleLadders } from '../styles/calisthenics/stale-ladders';
export { type CalisthenicsFocus, calisthenicsStepSpec, isTimedStep } from '../styles/calisthenics/step-spec';
