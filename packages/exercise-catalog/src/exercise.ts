import type { LoadSemantics, LocalizedText, MuscleId } from '@velmo/contracts';
import type { Confidence, MovementFamilyId } from './credit/movement-family';

export type { Confidence, LoadSemantics };

/** Session plans record this as the catalog that they were made with. */
export const CATALOG_VERSION = 'licensed-library-v8-calisthenics';

/** Paragraphs or steps in both languages. */
export type LocalizedLists = { readonly ar: readonly string[]; readonly en: readonly string[] };

export type ExerciseModality =
  'resistance' | 'calisthenics' | 'cardio' | 'stability' | 'mobility' | 'stretch' | 'balance' | 'rehab';

/** What one set of an exercise records. */
export type ExerciseLogging = 'repsLoad' | 'reps' | 'duration' | 'distanceDuration';

export type SkillTier = 'beginner' | 'intermediate' | 'advanced';
export type SessionRole = 'warmup' | 'cooldown' | 'flow' | 'balance';
export type PressAngle = 'flat' | 'incline' | 'decline' | 'overhead';
export type Popularity = 'top' | 'everyday' | 'common';
export type ReviewStatus = 'draft' | 'editorialReviewed' | 'coachReviewed' | 'sourceImported';

export type Joint = 'ankles' | 'hips' | 'knees' | 'lumbar' | 'neck' | 'shoulders' | 'thoracic' | 'wrists';

export type MovementPattern =
  | 'anti_extension'
  | 'anti_lateral_flexion'
  | 'anti_rotation'
  | 'balance'
  | 'balance_drill'
  | 'care_drill'
  | 'carry'
  | 'compression'
  | 'conditioning'
  | 'cycling'
  | 'dip'
  | 'dorsiflexion'
  | 'dynamic_warmup'
  | 'elbow_extension'
  | 'elbow_flexion'
  | 'forearm_rotation'
  | 'getup'
  | 'grip_hold'
  | 'handstand'
  | 'hinge'
  | 'hip_abduction'
  | 'hip_adduction'
  | 'hip_extension'
  | 'hip_flexion'
  | 'horizontal_abduction'
  | 'horizontal_adduction'
  | 'horizontal_pull'
  | 'horizontal_push'
  | 'jump'
  | 'knee_extension'
  | 'knee_flexion'
  | 'lateral_hold'
  | 'locomotion'
  | 'lunge'
  | 'mobility_flow'
  | 'neck_control'
  | 'olympic_lift'
  | 'plantar_flexion'
  | 'rowing'
  | 'scapular_control'
  | 'scapular_depression'
  | 'scapular_elevation'
  | 'scapular_protraction'
  | 'shoulder_abduction'
  | 'shoulder_abduction_hold'
  | 'shoulder_extension'
  | 'shoulder_external_rotation'
  | 'shoulder_flexion'
  | 'shoulder_internal_rotation'
  | 'sled_push_pull'
  | 'source_unspecified'
  | 'squat'
  | 'squat_press'
  | 'squat_throw'
  | 'static_stretch'
  | 'straight_arm_pull'
  | 'straight_arm_push'
  | 'straight_arm_support'
  | 'support_hold'
  | 'swimming'
  | 'trunk_extension'
  | 'trunk_flexion'
  | 'trunk_lateral_flexion'
  | 'trunk_rotation'
  | 'vertical_pull'
  | 'vertical_push'
  | 'wrist_extension'
  | 'wrist_flexion';

/**
 * What an exercise asks of the body, for the rules that keep people from harm. Each is worked out when the app is
 * built, and set when in doubt.
 */
export type BodyDemand =
  /** Done on the feet, in a way that can't be done sitting. */
  | 'standing'
  /** One foot carries the body. */
  | 'onOneLeg'
  /** Done down on the floor, or with the hands on it. */
  | 'floor'
  /** Lying on the belly, or on the chest. */
  | 'onBelly'
  /** Lying flat on the back. */
  | 'onBack'
  /** A knee carries weight. */
  | 'kneeling'
  /** The hands carry weight, with bent wrists. */
  | 'weightOnHands'
  /** The arms move or hold the whole body. */
  | 'bodyOnArms'
  /** The body hangs from the hands or is held up by them. */
  | 'hanging'
  | 'bothHands'
  /** Can't be done on a chair or a machine's seat. */
  | 'leavingSeat'
  | 'legWork'
  | 'armWork'
  | 'impact'
  /** A jump, a throw or a drop under the load. */
  | 'explosive'
  /** A load on the shoulders or overhead, or one held bent forward with nothing under the chest. */
  | 'loadedSpine'
  /** The back bends far forward. */
  | 'roundedSpine'
  /** The back bends backwards. */
  | 'archedSpine'
  | 'twistedSpine'
  /** The upper back turns as far as it goes, which loosens up a sore back. */
  | 'turnedChest'
  /** Lying, the head comes off the floor: that pulls at the neck, and pushes at the tummy wall. */
  | 'liftedHead'
  | 'deepKneeBend'
  /** The upper arms are pulled high, or far behind the head. */
  | 'strainedShoulder'
  | 'strainedNeck'
  /** The trunk holds the body while the arms or legs reach far out. */
  | 'longReach'
  /** The inner thigh holds the body up. */
  | 'strainedGroin';

/** How much one set of an exercise counts for one muscle. */
export type MuscleContribution = {
  readonly muscleId: MuscleId;
  readonly role: 'direct' | 'indirect' | 'stabilizer';
  /** Share of a working set that counts for the muscle's volume, 0 to 1. */
  readonly setCredit: number;
  /** Weight of a set in the muscle's fatigue, 0 to 1.1. */
  readonly fatigueCredit: number;
  readonly confidence: Confidence;
  readonly reviewerId: string | null;
  readonly rationale: string;
};

/** What a drill works on when that isn't among the tracked muscles. */
export type Anatomy = {
  readonly primary: readonly LocalizedText[];
  readonly secondary?: readonly LocalizedText[];
  readonly note?: LocalizedText;
};

export type Provenance = {
  readonly author: string;
  readonly license: string;
  readonly evidenceCategory: string;
  readonly technicalReviewRequired: boolean;
  readonly sourceUrl?: string;
  readonly sourceId?: string;
  readonly instructionLanguage?: string;
  /** The source's own names of the muscles. */
  readonly rawTargets?: readonly string[];
};

export type ContentStatus = {
  readonly version: 'arabic-core-v1';
  readonly arabic: 'authored' | 'englishSource';
  readonly nativeArabicReview: 'pending';
  readonly techniqueReview: 'pending' | 'coachReviewed';
  readonly recommendedCore: boolean;
};

/** The rung of a calisthenics ladder that an exercise is. */
export type LadderRung = {
  readonly ladder: string;
  /** Counted from 0. */
  readonly step: number;
  readonly type: 'reps' | 'hold' | 'eccentric' | 'practice';
  /** Repetitions or seconds, lowest and highest. */
  readonly target: readonly [number, number];
  /** The best result that moves the user on. */
  readonly exit: number;
  readonly straightArm?: true;
  readonly optional?: true;
  readonly weighted?: true;
};

export type ExerciseRecord = {
  readonly id: string;
  readonly name: LocalizedText;
  readonly aliases: readonly string[];
  readonly instructions: LocalizedLists;
  readonly cues: LocalizedText;
  readonly setup?: LocalizedText;
  readonly steps?: LocalizedLists;
  readonly breathing?: LocalizedText;
  readonly mistakes?: LocalizedLists;
  readonly anatomy?: Anatomy;
  readonly contentWarnings?: readonly LocalizedText[];
  readonly pattern: MovementPattern;
  /** None for a movement that trains no muscle, or isn't known well enough. */
  readonly family?: MovementFamilyId;
  readonly angle?: PressAngle;
  /** Exercises of one family and one load form share their progression history. */
  readonly progressionFamily: string;
  readonly modality: ExerciseModality;
  readonly sessionRole?: SessionRole;
  readonly joints?: readonly Joint[];
  /** Any one inner list is enough; all of its items are needed. */
  readonly equipmentAlternatives: readonly (readonly string[])[];
  readonly muscles: readonly MuscleContribution[];
  readonly unilateral: boolean;
  readonly demands: readonly BodyDemand[];
  /** The least experience for which the exercise is chosen automatically. */
  readonly skillTier: SkillTier;
  readonly loadSemantics: LoadSemantics;
  /** One dumbbell or kettlebell held in both hands: its load counts once, not once a hand. */
  readonly oneImplement?: true;
  readonly logging: ExerciseLogging;
  readonly setupSeconds: number;
  readonly rampSeconds: number;
  readonly defaultDurationSeconds: number;
  readonly reviewStatus: ReviewStatus;
  /** Builders may fill it; the assembled catalog holds null and looks media up by id. */
  readonly media: { readonly kind: 'originalDiagram'; readonly assetId: string } | null;
  readonly provenance: Provenance;
  readonly contentStatus: ContentStatus;
  readonly calisthenics?: LadderRung;
  /** Share of the bodyweight that the movement moves. */
  readonly bodyweightFraction?: number;
  readonly startingLoadFraction?: number;
  /** Preferred when several exercises fit. */
  readonly staple?: true;
  /** False: never picked automatically. */
  readonly autoPlan?: boolean;
  readonly autoPrep?: false;
  readonly evidencePick?: 'favoured' | 'downgraded';
  readonly popularity?: Popularity;
  /** The better exercise of the same name: searches and imports lead there, while histories still know this one. */
  readonly doubleOf?: string;
};

/** An exercise before the assembly has judged its content and what it asks of the body. */
export type ExerciseDraft = Omit<ExerciseRecord, 'contentStatus' | 'demands'> & {
  readonly contentStatus?: ContentStatus;
};

export type EquipmentItem = {
  readonly id: string;
  readonly name: LocalizedText;
  /** Offered first. */
  readonly common: boolean;
  /** Any ordinary gym has it. */
  readonly everyGym?: true;
};
