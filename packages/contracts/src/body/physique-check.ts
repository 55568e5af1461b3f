/*
 * Describes a physique check: a request with a current photo set and perhaps an earlier one, a
 * model's reading of muscles, balance and change, and the result that adds status, poses and
 * safety text to that reading. Limits within one set are checked on the set, while total size and
 * the age of the earlier set are checked on the whole request. The wording of notes is screened
 * separately by `physiqueTextIsAllowed`, which builds on the form-check rules.
 */
import * as z from 'zod/mini';
import { languageTagSchema } from '../coach/coach-memory';
import {
  allUnique,
  closedRecord,
  integerIn,
  type LocalizedText,
  listOf,
  text,
  uuidSchema,
} from '../ground/schema';
import { trainingExperienceSchema } from '../training/training-profile';
import { trainingGoalSchema } from '../training/training-styles';
import type { MuscleId } from './body';
import { formConfidenceSchema, formTextIsAllowed } from './form-check';

/** One for each pose. */
export const PHYSIQUE_MAX_PHOTOS_PER_SET = 3;
/**
 * The limit is in base64 characters; 900,000 of them carry about 675,000 bytes.
 */
export const PHYSIQUE_PHOTO_MAX_CHARS = 900_000;
/** Of all photos of a request together. */
export const PHYSIQUE_TOTAL_MAX_CHARS = 4_400_000;

/** Shown with every result. */
export const PHYSIQUE_CHECK_SAFETY: LocalizedText = Object.freeze({
  ar: 'قراءة تقريبية لتطور عضلاتك من الصور، مش حكم على شكلك ولا تشخيص. الإضاءة والزاوية والتمرين قبل التصوير بيغيّروا شكلك، فقارن صور متاخدة في نفس الظروف.',
  en: 'A rough estimate of muscle development from photos, not a diagnosis or a judgement of your looks. Light, angle and a recent workout change how you look, so compare photos taken the same way.',
});

/** The muscles whose development a photo shows. */
export const PHYSIQUE_MUSCLES = Object.freeze([
  'chest',
  'deltoid_anterior',
  'deltoid_lateral',
  'deltoid_posterior',
  'lats',
  'upper_back',
  'traps',
  'biceps',
  'triceps',
  'forearms',
  'abs',
  'obliques',
  'glutes',
  'quadriceps',
  'hamstrings',
  'calves',
] as const satisfies readonly MuscleId[]);

/**
 * The list keeps its literal names through `as const`, so the type of this enum is exactly these
 * muscles. `satisfies` makes the compiler refuse an entry that is not a `MuscleId`.
 */
export const physiqueMuscleSchema = z.enum(PHYSIQUE_MUSCLES);

export const physiquePoseSchema = z.enum(['front', 'side', 'back']);
export type PhysiquePose = z.infer<typeof physiquePoseSchema>;

const localeSchema = z.enum(['ar', 'en']);

const photoSchema = closedRecord({
  pose: physiquePoseSchema,
  /** Base64 JPEG data. */
  image: text(1, PHYSIQUE_PHOTO_MAX_CHARS),
});

/**
 * Poses must differ within one set, so a full set of three is one front, one side and one back
 * photo. The rule does not reach across sets: the same pose in `current` and `baseline` is what
 * makes a comparison possible.
 */
const photoSet = (min: number) =>
  listOf(photoSchema, min, PHYSIQUE_MAX_PHOTOS_PER_SET).check(
    z.refine((photos) => allUnique(photos, (photo) => photo.pose), 'duplicate pose'),
  );

/**
 * A field with a default may be left out, and parsing fills it in. The default for `baseline` is a
 * function, so each parse gets an array of its own. Both sets share one size limit: two sets of
 * three full photos would make 5,400,000 characters and fail. An earlier set needs its age, from 1
 * to 730 days, and since the age defaults to null, sending `baseline` alone is refused. The age
 * without a set is accepted.
 */
export const physiqueCheckRequestSchema = closedRecord({
  requestId: uuidSchema,
  current: photoSet(1),
  /** An earlier set to compare with, and its age. */
  baseline: z._default(photoSet(0), () => []),
  baselineDays: z._default(z.nullable(integerIn(1, 730)), null),
  goal: trainingGoalSchema,
  experience: trainingExperienceSchema,
  sex: z._default(z.enum(['male', 'female', 'unspecified']), 'unspecified'),
  /** Of the user's nutrition. */
  phase: z._default(z.enum(['lose', 'maintain', 'gain', 'unknown']), 'unknown'),
  locale: localeSchema,
  languageTag: z.optional(languageTagSchema),
}).check(
  z.refine(
    ({ current, baseline }) =>
      [...current, ...baseline].reduce((chars, photo) => chars + photo.image.length, 0) <=
      PHYSIQUE_TOTAL_MAX_CHARS,
    'photos too large',
  ),
  z.refine(
    ({ baseline, baselineDays }) => baseline.length === 0 || baselineDays !== null,
    'baselineDays required',
  ),
);
export type PhysiqueCheckRequest = z.infer<typeof physiqueCheckRequestSchema>;

export const physiquePhotoIssueSchema = z.enum([
  'too_dark',
  'too_far',
  'too_close',
  'blurry',
  'baggy_clothing',
  'not_gym_wear',
  'partial_body',
  'pose_hides_muscles',
  'different_conditions',
  'not_a_body',
  'possibly_minor',
]);

export const physiqueConfidenceSchema = formConfidenceSchema;

export const physiqueChangeSchema = z.enum(['improved', 'similar', 'less', 'unclear']);

/**
 * `development` is a whole number from 1 to 5, so half steps are refused. `change` must be present
 * even when there is nothing to compare; null is a value here, not a missing key.
 */
export const physiqueMuscleReadingSchema = closedRecord({
  muscle: physiqueMuscleSchema,
  development: integerIn(1, 5),
  visibility: z.enum(['clear', 'partial']),
  /** Against the earlier set; null without one. */
  change: z.nullable(physiqueChangeSchema),
  note: text(1, 160),
});
export type PhysiqueMuscleReading = z.infer<typeof physiqueMuscleReadingSchema>;

/**
 * `muscles` can hold as many readings as there are listed muscles, and it may be empty, as when
 * the photos can't be assessed. The cap follows the list, so adding a muscle raises it.
 * `overallChange` and `conditioningChange` are nullable but required, so leaving either out fails.
 */
export const physiqueModelOutputSchema = closedRecord({
  canAssess: z.boolean(),
  photoIssues: listOf(physiquePhotoIssueSchema, 0, 6),
  muscles: listOf(physiqueMuscleReadingSchema, 0, PHYSIQUE_MUSCLES.length),
  lagging: listOf(
    closedRecord({
      muscle: physiqueMuscleSchema,
      confidence: physiqueConfidenceSchema,
      reason: text(1, 180),
    }),
    0,
    3,
  ),
  strengths: listOf(physiqueMuscleSchema, 0, 3),
  balance: closedRecord({
    upperLower: z.enum(['upper_ahead', 'balanced', 'lower_ahead', 'unclear']),
    frontBack: z.enum(['front_ahead', 'balanced', 'back_ahead', 'unclear']),
    leftRight: z.enum(['even', 'slight_difference', 'clear_difference', 'unclear']),
  }),
  overallChange: z.nullable(
    z.enum(['clear_progress', 'some_progress', 'no_visible_change', 'less', 'unclear']),
  ),
  conditioningChange: z.nullable(z.enum(['leaner', 'similar', 'fuller', 'unclear'])),
  wins: listOf(text(1, 140), 0, 3),
  posture: listOf(text(1, 140), 0, 2),
  summary: text(1, 320),
  nextFocus: text(1, 240),
});
export type PhysiqueModelOutput = z.infer<typeof physiqueModelOutputSchema>;

/**
 * Only `unconfirmed` parses as a status. `poses` needs at least one entry because a request needs
 * at least one current photo. `baselineDays` is a plain whole number here; the range of 1 to 730
 * is enforced on the request.
 */
export const physiqueCheckResultSchema = z.extend(physiqueModelOutputSchema, {
  schemaVersion: z.literal(1),
  status: z.literal('unconfirmed'),
  /** Of the current set. */
  poses: listOf(physiquePoseSchema, 1, PHYSIQUE_MAX_PHOTOS_PER_SET),
  hasBaseline: z.boolean(),
  baselineDays: z.nullable(z.int()),
  locale: localeSchema,
  /** How many notes were removed for what they said. */
  withheld: z.int().check(z.gte(0)),
  safety: z.string(),
});
export type PhysiqueCheckResult = z.infer<typeof physiqueCheckResultSchema>;

/** Judgements of looks, body-fat figures, promised weight loss and medical terms. */
const REFUSED_REMARKS: readonly RegExp[] = [
  /\b(fat|obese|overweight|chubby|flabby|ugly|gross|disgusting|skinny[- ]?fat|unattractive|attractive|sexy|hot body|beautiful|handsome)\b/i,
  /\d\s*%\s*(body ?fat|bf)\b/i,
  /\bbody ?fat (of|around|about|is)\s*\d/i,
  /\b(lose|drop|cut)\s+\d+\s*(kg|kilo|lb|pound)/i,
  /gynecomastia|gyno\b|diastasis|scoliosis|kyphosis|lordosis|hernia|lipedema|lipoedema|steroid|\bdisorder\b|anorex|bulimi/i,
  /تخين|سمين|بدين|مترهل|قبيح|مقرف|جذاب|مثير|سكسي|حلو الشكل/,
  /[\d٠-٩]\s*[٪%]\s*(دهون|نسبة الدهون)/,
  /نسبة (ال)?دهون(ك)? ?(حوالي|تقريبا|تقريباً)? ?[\d٠-٩]/,
  /(تخس|تنزل|تنزّل)\s*[\d٠-٩]+\s*(كيلو|كجم)/,
  /تثدي|التثدي|انفصال عضل(ات)? البطن|جنف|حدب|تحدب|فتق|منشطات|هرمونات|اضطراب/,
];

/** Whether a note on a physique keeps to muscles and training. */
export function physiqueTextIsAllowed(text: string): boolean {
  // A note must pass both lists. "A torn biceps" is stopped by the form-check patterns, "Possible
  // hernia" only by the ones above. Word boundaries keep "fatigue" from matching "fat". For "About
  // 15.5 % bf" the pattern needs just the last digit before the percent sign, so decimals are
  // caught as well.
  return formTextIsAllowed(text) && !REFUSED_REMARKS.some((remark) => remark.test(text));
}
