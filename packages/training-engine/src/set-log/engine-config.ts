/** The version of these rules, stamped into every plan made with them. */
export const ENGINE_VERSION = '0.14.0';

export type EngineConfig = {
  readonly version: string;
  readonly provenance: string;
  /** Hours in which the fatigue of a set halves; 12 to 48. */
  readonly halfLifeHours: number;
  /** How fast readiness falls with fatigue; above 0 and at most 0.2. */
  readonly sensitivity: number;
  /** The most working sets a week for one muscle. */
  readonly maxWeeklyExposure: number;
  readonly maxSessionExposure: number;
  readonly generalWarmupSeconds: number;
  readonly bufferSeconds: number;
};

/** Assumptions of a model, not measurements. */
export const DEFAULT_CONFIG: EngineConfig = Object.freeze({
  version: 'heuristic-v4-prescription-limits',
  provenance: 'experimental_heuristic_v1',
  halfLifeHours: 24,
  sensitivity: 0.08,
  maxWeeklyExposure: 18,
  maxSessionExposure: 6,
  generalWarmupSeconds: 180,
  bufferSeconds: 60,
});
