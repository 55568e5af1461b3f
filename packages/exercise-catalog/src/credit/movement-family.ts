import type { MuscleId } from '@velmo/contracts';

export type Confidence = 'low' | 'medium' | 'high';

/** A group of exercises that load the muscles in the same proportions. */
export type MovementFamilyId =
  | 'flat_press'
  | 'incline_press'
  | 'decline_press'
  | 'close_grip_press'
  | 'dip'
  | 'bench_dip'
  | 'push_up'
  | 'overhead_press'
  | 'lateral_raise'
  | 'front_raise'
  | 'chest_fly'
  | 'pullover'
  | 'straight_arm_pulldown'
  | 'vertical_pull'
  | 'row_supported'
  | 'row_free'
  | 'rear_delt'
  | 'upright_row'
  | 'shrug'
  | 'squat'
  | 'front_squat'
  | 'hack_squat'
  | 'leg_press'
  | 'lunge'
  | 'deadlift'
  | 'trap_bar_deadlift'
  | 'sumo_deadlift'
  | 'rdl'
  | 'good_morning'
  | 'hip_thrust'
  | 'glute_kickback'
  | 'reverse_hyper'
  | 'back_extension'
  | 'lumbar_extension'
  | 'kb_swing'
  | 'leg_curl'
  | 'leg_extension'
  | 'curl'
  | 'hammer_curl'
  | 'wrist'
  | 'triceps_extension'
  | 'calf_raise'
  | 'tibialis_raise'
  | 'crunch'
  | 'oblique_crunch'
  | 'leg_raise'
  | 'plank'
  | 'side_plank'
  | 'bird_dog'
  | 'anti_rotation_press'
  | 'reverse_plank'
  | 'rollout'
  | 'side_bend'
  | 'rotation'
  | 'carry'
  | 'hip_abduction'
  | 'hip_adduction'
  | 'planche'
  | 'front_lever'
  | 'back_lever'
  | 'human_flag'
  | 'handstand_hold'
  | 'l_sit'
  | 'scapular'
  | 'external_rotation'
  | 'olympic_clean'
  | 'olympic_snatch'
  | 'push_press'
  | 'thruster'
  | 'wall_ball'
  | 'burpee'
  | 'mountain_climber'
  | 'jumping'
  | 'bear_crawl'
  | 'turkish_getup'
  | 'landmine_press'
  | 'sled'
  | 'ball_slam'
  | 'overhead_squat'
  | 'lockout_press'
  | 'stone_load'
  | 'tire_flip'
  | 'yoke_carry'
  | 'front_carry'
  | 'viking_press';

export type MuscleCredit = {
  /** Share of one set that counts for the muscle's volume, 0 to 1. */
  readonly set: number;
  /** Weight of one set in the muscle's fatigue, 0 to 1.1. */
  readonly fatigue: number;
  readonly confidence: Confidence;
  /** Why this muscle counts as it does, where the family's reason doesn't say it. */
  readonly why?: string;
};

export type MovementFamily = {
  readonly label: string;
  /** Always listed first, as a directly trained muscle. */
  readonly lead: MuscleId;
  readonly why: string;
  readonly muscles: Readonly<Partial<Record<MuscleId, MuscleCredit>>>;
};

/** A family for every exercise whose plain English name the pattern finds. */
export type FamilyNameRule = readonly [name: RegExp, family: MovementFamilyId];

/** A correction for variants that their plain English name gives away; null takes the muscle out. */
export type VariantRule = {
  readonly families: readonly MovementFamilyId[];
  readonly match: RegExp;
  readonly patch: Readonly<Partial<Record<MuscleId, Partial<MuscleCredit> | null>>>;
};

type CreditMaker = (set: number, fatigue: number, why?: string) => MuscleCredit;

const creditOf =
  (confidence: Confidence): CreditMaker =>
  (set, fatigue, why) => ({ set, fatigue, confidence, ...(why !== undefined && { why }) });

export const high = creditOf('high');
export const medium = creditOf('medium');
export const low = creditOf('low');
