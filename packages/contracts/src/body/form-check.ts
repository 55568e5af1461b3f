/*
 * Sets the limits and shapes of a form check: the request with its frames, the output expected of
 * a model, and the result that adds status, group, view and safety text to that output. Separate
 * helpers turn a movement family into a group, turn a group into a camera view, and screen the
 * wording of notes. The schemas do not call these helpers, so a text can fit its schema and still
 * be refused by `formTextIsAllowed`.
 */
import * as z from 'zod/mini';
import { languageTagSchema } from '../coach/coach-memory';
import { closedRecord, integerIn, type LocalizedText, listOf, text, uuidSchema } from '../ground/schema';

/**
 * The minimum and maximum also bound `framesUsed` in the result, and the maximum bounds the frame
 * numbers in a note. Changing either one changes requests and results together.
 */
export const FORM_CHECK_MIN_FRAMES = 3;
export const FORM_CHECK_MAX_FRAMES = 8;
/**
 * Counted in base64 characters, not bytes. Four characters carry three bytes, so 900,000
 * characters hold about 675,000 bytes of JPEG.
 */
export const FORM_CHECK_FRAME_MAX_CHARS = 900_000;
/** Of all frames together; fewer than eight frames of the largest size. */
export const FORM_CHECK_TOTAL_MAX_CHARS = 4_400_000;

/** Shown with every result. */
export const FORM_CHECK_SAFETY: LocalizedText = Object.freeze({
  ar: 'دي ملاحظات على الحركة اللي باينة في الصور بس، مش تشخيص ولا نصيحة طبية. لو فيه ألم، وقّف الحركة واسأل دكتور أو أخصائي علاج طبيعي.',
  en: "These notes are only about the movement in the pictures. They aren't a diagnosis or medical advice. If something hurts, stop and ask a doctor or physiotherapist.",
});

/** What a note is about. */
export const formCueKeySchema = z.enum([
  'range_of_motion',
  'depth',
  'bar_path',
  'knee_position',
  'torso_angle',
  'back_position',
  'hip_hinge',
  'lockout',
  'tempo',
  'elbow_path',
  'shoulder_position',
  'foot_position',
  'balance',
  'setup',
  'head_neck',
  'symmetry',
  'other',
]);
export type FormCueKey = z.infer<typeof formCueKeySchema>;

/** Movements that are judged, and best filmed, alike. */
export const formCheckGroupSchema = z.enum([
  'squat',
  'hinge',
  'lunge',
  'hip_thrust',
  'horizontal_press',
  'overhead_press',
  'vertical_pull',
  'row',
  'arm_isolation',
  'shoulder_isolation',
  'machine_legs',
  'core',
  'olympic',
  'general',
]);
export type FormCheckGroup = z.infer<typeof formCheckGroupSchema>;

export const formCheckViewSchema = z.enum(['side', 'front', 'angle']);
export type FormCheckView = z.infer<typeof formCheckViewSchema>;

/** An observation, a suggestion, or something worth checking. */
export const formSeveritySchema = z.enum(['info', 'tip', 'check']);
export type FormSeverity = z.infer<typeof formSeveritySchema>;

export const formConfidenceSchema = z.enum(['low', 'medium', 'high']);
export type FormConfidence = z.infer<typeof formConfidenceSchema>;

const localeSchema = z.enum(['ar', 'en']);

/**
 * The total is checked apart from the single frames because both limits can't be reached at once:
 * four full frames make 3,600,000 characters and pass, five make 4,500,000 and fail, and eight
 * frames must average 550,000 or less. `movementFamily` takes lowercase letters and underscores
 * only, but it is not compared with the known families; an unknown one ends up in the `general`
 * group.
 */
export const formCheckRequestSchema = closedRecord({
  requestId: uuidSchema,
  exerciseId: text(1, 100),
  movementFamily: z.optional(text(1, 40).check(z.regex(/^[a-z_]+$/))),
  view: formCheckViewSchema,
  /** Bare base64 JPEG data, in time order. */
  frames: listOf(text(1, FORM_CHECK_FRAME_MAX_CHARS), FORM_CHECK_MIN_FRAMES, FORM_CHECK_MAX_FRAMES),
  locale: localeSchema,
  languageTag: z.optional(languageTagSchema),
}).check(
  z.refine(
    ({ frames }) => frames.reduce((chars, frame) => chars + frame.length, 0) <= FORM_CHECK_TOTAL_MAX_CHARS,
    'frames too large',
  ),
);
export type FormCheckRequest = z.infer<typeof formCheckRequestSchema>;

/**
 * `frames` may be empty, for a note that belongs to no single picture. Its numbers are held to the
 * general maximum of 8, since this schema does not see how many frames a request had.
 */
export const formObservationSchema = closedRecord({
  cueKey: formCueKeySchema,
  text: text(1, 220),
  severity: formSeveritySchema,
  confidence: formConfidenceSchema,
  /** Where the point shows, counted from 1. */
  frames: listOf(integerIn(1, FORM_CHECK_MAX_FRAMES), 0, FORM_CHECK_MAX_FRAMES),
});
export type FormObservation = z.infer<typeof formObservationSchema>;

/**
 * The part of a result that describes the movement itself. It holds no status or safety text;
 * those come in with the extended schema below, so output in this shape alone does not pass as a
 * result.
 */
export const formCheckModelOutputSchema = closedRecord({
  canAssess: z.boolean(),
  /** Whether the filmed movement is the named exercise. */
  exerciseMatches: z.boolean(),
  observations: listOf(formObservationSchema, 0, 6),
  notVisible: listOf(text(1, 140), 0, 6),
  summary: text(1, 300),
});

/**
 * The literal `unconfirmed` means that no other status can be parsed, whatever confidence the
 * notes carry. Unknown keys stay refused after the extension, so an added score makes the whole
 * result fail.
 */
export const formCheckResultSchema = z.extend(formCheckModelOutputSchema, {
  schemaVersion: z.literal(1),
  status: z.literal('unconfirmed'),
  exerciseId: z.string(),
  group: formCheckGroupSchema,
  view: formCheckViewSchema,
  framesUsed: integerIn(FORM_CHECK_MIN_FRAMES, FORM_CHECK_MAX_FRAMES),
  locale: localeSchema,
  /** How many notes were removed for what they claimed. */
  withheld: z.int().check(z.gte(0)),
  safety: z.string(),
});
export type FormCheckResult = z.infer<typeof formCheckResultSchema>;

/**
 * A family should stand in one group only: the map built from this table keeps the last entry for
 * a repeated key, without an error. `general` has no row because it is the fallback. Names alone
 * don't decide the group; `hack_squat` is with the leg machines and `front_lever` with the
 * vertical pulls.
 */
const FAMILIES_BY_GROUP: readonly (readonly [FormCheckGroup, readonly string[]])[] = [
  ['squat', ['squat', 'front_squat', 'thruster', 'wall_ball']],
  [
    'hinge',
    [
      'deadlift',
      'trap_bar_deadlift',
      'sumo_deadlift',
      'rdl',
      'good_morning',
      'kb_swing',
      'back_extension',
      'reverse_hyper',
    ],
  ],
  ['lunge', ['lunge']],
  ['hip_thrust', ['hip_thrust', 'glute_kickback']],
  [
    'horizontal_press',
    [
      'flat_press',
      'incline_press',
      'decline_press',
      'close_grip_press',
      'dip',
      'bench_dip',
      'push_up',
      'chest_fly',
    ],
  ],
  ['overhead_press', ['overhead_press', 'push_press', 'landmine_press']],
  ['vertical_pull', ['vertical_pull', 'pullover', 'straight_arm_pulldown', 'front_lever']],
  ['row', ['row_supported', 'row_free', 'upright_row', 'shrug', 'rear_delt']],
  ['arm_isolation', ['curl', 'hammer_curl', 'triceps_extension', 'wrist']],
  ['shoulder_isolation', ['lateral_raise', 'front_raise', 'external_rotation', 'scapular']],
  [
    'machine_legs',
    [
      'hack_squat',
      'leg_press',
      'leg_curl',
      'leg_extension',
      'calf_raise',
      'tibialis_raise',
      'hip_abduction',
      'hip_adduction',
    ],
  ],
  ['core', ['crunch', 'leg_raise', 'plank', 'rotation', 'carry', 'planche']],
  ['olympic', ['olympic_clean', 'olympic_snatch', 'turkish_getup']],
];

/**
 * Turns the table round for lookup, giving pairs such as `rdl` to `hinge`. A Map is used rather
 * than a plain object, so a family named `constructor` finds nothing instead of an inherited
 * property.
 */
const GROUP_BY_FAMILY: ReadonlyMap<string, FormCheckGroup> = new Map(
  FAMILIES_BY_GROUP.flatMap(([group, families]) => families.map((family) => [family, group] as const)),
);

/** The group of an exercise's movement family. */
export function formGroupForFamily(family?: string): FormCheckGroup {
  // A missing family is looked up as the empty string, which is not in the table, so it takes the
  // same path to `general` as an unknown name.
  return GROUP_BY_FAMILY.get(family ?? '') ?? 'general';
}

/** From where to film a movement of this group. */
export function recommendedFormView(group: FormCheckGroup): Exclude<FormCheckView, 'angle'> {
  // Groups not named here are filmed from the side, and that includes `general` and a group added
  // later. `angle` is a valid view in a request but is never recommended, which the return type
  // also states.
  return group === 'lunge' || group === 'shoulder_isolation' ? 'front' : 'side';
}

/** Diagnoses, claims of injury and promises of safety, none of which a few frames can support. */
const REFUSED_CLAIMS: readonly RegExp[] = [
  /diagnos/i,
  /herniat/i,
  /\bslipped disc\b/i,
  /\btorn\b/i,
  /\btear\b/i,
  /fractur/i,
  /\binjur/i,
  /sciatica/i,
  /tendini?t/i,
  /\bguarantee/i,
  /\b(100%|completely|perfectly|totally) safe\b/i,
  /\byou('re| are) safe\b/i,
  /\bsafe to\b/i,
  /\bwill prevent\b/i,
  /تشخيص/,
  /غضروف/,
  /ديسك/,
  /انزلاق/,
  /تمزق/,
  /قطع في/,
  /كسر/,
  /[إأا]صاب(ة|ه|ات)/,
  // Not the fingers, which are spelt almost alike.
  /ت?تصاب(?!ع)/,
  /اتصاب(?!ع)/,
  /عرق النسا/,
  /التهاب/,
  /مضمون/,
  /آمن(ة)? ?(تمام|١٠٠|100)/,
  /مفيش خطر/,
];

/** Whether a note on a movement keeps to the movement. */
export function formTextIsAllowed(text: string): boolean {
  // One match is enough to refuse the text. The patterns have no `g` flag, so `test` keeps no
  // position between calls and the shared list can be reused. In JavaScript `\b` knows only ASCII
  // word characters, which is why the Arabic patterns do without it and match inside longer words.
  // `physiqueTextIsAllowed` calls this function too, so a pattern added here also narrows the
  // physique notes.
  return !REFUSED_CLAIMS.some((claim) => claim.test(text));
}
