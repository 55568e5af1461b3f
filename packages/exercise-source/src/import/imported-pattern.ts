/*
 * Guesses an imported exercise's movement pattern from its English name, with its direct muscles
 * as a tie-breaker. The name is run against an ordered rule table, and the patterns that match are
 * then checked against a second table of muscles. Both tables are constants declared below the
 * function, so it may only be called once this module has finished loading.
 */
import type { MuscleId } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog/making';
import { GYM_NAMES, namePattern } from '@velmo/exercise-catalog/making';
import { norm } from '../naming/norm';

/** The movement that an English name speaks of, told apart by the muscles when it speaks of several. */
export function importedPattern(englishName: string, directMuscles: readonly MuscleId[]): MovementPattern {
  // The rules spelled out below are in lower case and have no i flag, so they are tested against
  // the normalized name, not the raw one.
  const name = norm(englishName);
  // The filter keeps the table's order, so named[0] is the preferred reading. “reverse wrist curl”
  // gives wrist_extension, wrist_flexion, elbow_flexion, in that order. A pattern with two rules,
  // such as knee_extension, may turn up twice, which doesn't change what find returns.
  const named = IMPORTED_PATTERN_RULES.filter(([rule]) => rule.test(name)).map(([, pattern]) => pattern);
  // Takes the first matched pattern that shares at least one muscle with the exercise. “glute
  // kickback” matches elbow_extension first and hip_extension second; with glutes as the direct
  // muscle the first fails on triceps and hip_extension wins. A pattern without an entry in
  // PATTERN_MUSCLES is passed over here, and an empty muscle list makes nothing plausible.
  const plausible = named.find((pattern) =>
    PATTERN_MUSCLES[pattern]?.some((muscleId) => directMuscles.includes(muscleId)),
  );
  // Muscles only choose among patterns that the name matched; they never add one or veto the last
  // one left. “leg curl” with only chest fits neither knee_flexion nor elbow_flexion, so the
  // first, knee_flexion, stands. Without any matching rule the result is source_unspecified,
  // whatever the muscles are.
  return plausible ?? named[0] ?? 'source_unspecified';
}

/** What the words of an imported exercise's name say of its movement; rules stand in order of preference. */
const IMPORTED_PATTERN_RULES: readonly (readonly [RegExp, MovementPattern])[] = [
  [
    /\b(reverse|back|palms?[- ]down|extensor)\b.*\bwrist\b|\bwrist\b.*\b(extension|reverse)\b/,
    'wrist_extension',
  ],
  [/\bwrist (curls?|flexion|roller)\b/, 'wrist_flexion'],
  [/\breverse nordic\b/, 'knee_extension'],
  [/\bnordic\b|\b(leg|hamstrings?|knee) curls?\b|\bhamstrings?\b.*\bcurls?\b|\blying curl\b/, 'knee_flexion'],
  [/\b(calf|calves|toe press|heel raises?)\b/, 'plantar_flexion'],
  [/\blower back curl\b|\bback extensions?\b|\bhyperextensions?\b|\bsuperman\b/, 'trunk_extension'],
  [/\bupright\b.*\brows?\b/, 'shoulder_abduction'],
  [
    /\brear (delt|deltoid)s?\b.*\b(rows?|fl(y|ys|ies|yes)|raises?)\b|\b(reverse|back) fl(y|ys|ies|yes)\b|\bface pulls?\b|\bpull[- ]aparts?\b/,
    'horizontal_abduction',
  ],
  [/\b(lateral|side) raises?\b/, 'shoulder_abduction'],
  [/\bfront raises?\b/, 'shoulder_flexion'],
  [/\bshrugs?\b/, 'scapular_elevation'],
  [/\b(leg|knee) raises?\b|\bknee tucks?\b|\bknee ups?\b/, 'hip_flexion'],
  [/\bleg extensions?\b/, 'knee_extension'],
  [/\b(hip )?abduct(ion|or)s?\b/, 'hip_abduction'],
  [/\b(hip )?adduct(ion|or)s?\b/, 'hip_adduction'],
  [/\bpullovers?\b|\bstraight[- ]arm (pull ?downs?|pushdowns?)\b/, 'shoulder_extension'],
  [/\b(tricep|triceps|pushdowns?|skull ?crushers?|kickbacks?)\b/, 'elbow_extension'],
  [/\bdips?\b/, 'dip'],
  [/\b(split squats?|lunges?|step[- ]?ups?)\b/, 'lunge'],
  [/\b(squats?|leg press|hack squat)\b/, 'squat'],
  [/\b(deadlifts?|good mornings?|swings?|rdl)\b/, 'hinge'],
  [/\b(hip thrusts?|glute bridges?|bridges?|glute kickbacks?|kickbacks?)\b/, 'hip_extension'],
  [/\b(pull ?downs?|pull-?ups?|chin-?ups?)\b/, 'vertical_pull'],
  [/\b(fl(y|ys|ies|yes)|pec deck|butterfly|crossovers?)\b/, 'horizontal_adduction'],
  [/\brows?\b/, 'horizontal_pull'],
  [/\b(bench press|push-?ups?|chest press|floor press)\b/, 'horizontal_push'],
  [namePattern('\\b(?:shoulder|military|overhead|push) press\\b', GYM_NAMES.rotatingPress), 'vertical_push'],
  [/\bcurls?\b/, 'elbow_flexion'],
  [/\bside planks?\b/, 'anti_lateral_flexion'],
  [/\b(planks?|roll ?outs?|dead bugs?)\b/, 'anti_extension'],
  [/\b(twists?|wood ?chops?|russian)\b/, 'trunk_rotation'],
  [/\b(crunch(es)?|sit-?ups?)\b/, 'trunk_flexion'],
];

/** The muscles that make a pattern plausible when a name fits several. */
const PATTERN_MUSCLES: Readonly<Partial<Record<MovementPattern, readonly MuscleId[]>>> = {
  wrist_flexion: ['forearms'],
  wrist_extension: ['forearms'],
  knee_flexion: ['hamstrings'],
  knee_extension: ['quadriceps'],
  plantar_flexion: ['calves'],
  trunk_extension: ['spinal_erectors', 'glutes', 'hamstrings'],
  shoulder_abduction: ['deltoid_lateral', 'traps'],
  horizontal_abduction: ['deltoid_posterior', 'upper_back'],
  shoulder_flexion: ['deltoid_anterior'],
  scapular_elevation: ['traps'],
  hip_flexion: ['abs', 'obliques'],
  hip_abduction: ['hip_abductors', 'glutes'],
  hip_adduction: ['adductors'],
  shoulder_extension: ['lats'],
  elbow_extension: ['triceps'],
  dip: ['triceps', 'chest'],
  lunge: ['quadriceps', 'glutes'],
  squat: ['quadriceps', 'glutes', 'adductors'],
  hinge: ['hamstrings', 'glutes', 'spinal_erectors'],
  hip_extension: ['glutes', 'hamstrings'],
  vertical_pull: ['lats', 'biceps', 'upper_back'],
  horizontal_adduction: ['chest'],
  horizontal_pull: ['upper_back', 'lats', 'deltoid_posterior', 'traps'],
  horizontal_push: ['chest', 'triceps', 'deltoid_anterior'],
  vertical_push: ['deltoid_anterior', 'deltoid_lateral', 'triceps'],
  elbow_flexion: ['biceps', 'forearms'],
  anti_lateral_flexion: ['obliques'],
  anti_extension: ['abs'],
  trunk_rotation: ['obliques', 'abs'],
  trunk_flexion: ['abs'],
};
