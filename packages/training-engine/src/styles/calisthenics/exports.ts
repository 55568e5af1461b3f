export { calisthenicsOneRepMax, systemLoadKg, type WeightedTwin, weightedTwinLevel } from './bodyweight-load';
export {
  applyCheckIn,
  type CalisthenicsCheckIn,
  type CalisthenicsCheckInAnswer,
  CHECK_IN_DAYS,
  calisthenicsCheckIn,
  STALLED_SESSIONS,
} from './check-in';
export {
  HYBRID_PATTERN_LADDERS,
  HYBRID_PATTERN_TEXT,
  HYBRID_PATTERNS,
  type HybridPattern,
  type HybridSessionKind,
  hybridGroupOfLadder,
  hybridGymFilter,
  hybridLadders,
} from './hybrid-groups';
export {
  describeHybridCoachChange,
  HYBRID_LAYOUT_TEXT,
  type HybridChangeIssue,
  type HybridCoachChange,
  type HybridLayout,
  type HybridSettings,
  hybridSessionKind,
  hybridSettings,
  validateHybridCoachChange,
} from './hybrid-settings';
export { type LadderDose, ladderDose } from './ladder-dose';
export { ladderStepId } from './ladder-exercises';
export { ALMOST_READY_SHARE, type GateProgress, type RequirementProgress } from './ladder-gates';
export { kitAvailable } from './ladder-kit';
export { ladderPairRest } from './ladder-pairs';
export type { LadderPosition, LadderPositions, LadderStatus } from './ladder-position';
export { type LadderInput, ladderPositions, lockedSteps } from './ladder-positions';
export { calisthenicsOverview, type LadderOverview } from './overview';
export {
  type LadderSteps,
  LEVEL_CHECK_DAYS,
  type LevelCheck,
  levelCheckDue,
  type PlacementAnswers,
  placementLevels,
} from './placement';
export { PLACEMENT_QUESTIONS, type PlacementQuestion } from './placement-questions';
export { CALISTHENICS_CUE_CODES } from './reason-codes';
export { calisthenicsGroups, groupTimeDelta } from './session-groups';
export { calisthenicsSessionSignals, type SessionSignals } from './session-signals';
export { calisthenicsSettings, type ResolvedCalisthenicsSettings } from './settings';
export { calisthenicsSimilarity } from './similarity';
export { type SkillPlan, type SkillSession, skillBlocks, skillHoldBudget } from './skill-practice';
export { isStraightArmSkill, MAX_STRAIGHT_ARM_SKILLS } from './skills';
export { staleLadders } from './stale-ladders';
export { type CalisthenicsFocus, calisthenicsStepSpec } from './step-spec';
