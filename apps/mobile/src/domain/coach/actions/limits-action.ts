/*
 * Checks and applies what the user wants left out of workouts or allowed again: impact, floor work
 * and whole movement patterns. Every refusal that concerns protection comes before the first
 * write. The edit then grows in up to two steps, one for the limits and one for the patterns, and
 * a part that wasn't asked for isn't written. The sentences for what is left out also serve to
 * list the limits that hold now.
 */
import { adaptiveLimitsSchema, type LocalizedText, type TrainingProfile } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import { patternName } from '../../training/program/excluded-patterns';
import { type ActionCheck, isEmpty, refused } from './action-check';
import { type LineOf, listLines } from './named-lines';
import { startEdit, write } from './profile-edit';
import { guardedPatterns, isCaredFor, PROTECTED } from './protections';

export const checkLimits: ActionCheck<'limits'> = (action, { now, running: { profile } }) => {
  // For the two switches null means untouched, true leaves something out and false allows it
  // again.
  const { noImpact, noFloor, avoidPatterns, allowPatterns } = action;
  if (isEmpty([noImpact, noFloor, avoidPatterns, allowPatterns])) return refused('EMPTY');
  if (![...avoidPatterns, ...allowPatterns].every(isPattern)) return refused('UNKNOWN_PATTERN');
  if (avoidPatterns.some((pattern) => allowPatterns.includes(pattern))) return refused('CONFLICT');
  // Only loosening is held back while a body heals; a stricter limit may be set at any time. For
  // patterns the check is narrower: just the guarded ones can't be allowed.
  if ((noImpact === false || noFloor === false) && isCaredFor(profile, now)) return refused(PROTECTED);
  const guarded = guardedPatterns(profile, now);
  if (allowPatterns.some((pattern) => guarded.has(pattern))) return refused(PROTECTED);

  let edit = startEdit(profile);
  if (noImpact !== null || noFloor !== null) {
    // Later spreads win: the default, then what is saved, then the wish. With `noImpact` saved as
    // true and `noFloor` asked for, both are true afterwards. A switch that is null spreads
    // nothing and so keeps its saved value.
    const limits = adaptiveLimitsSchema.safeParse({
      seatedOnly: false,
      ...profile.adaptiveLimits,
      ...(noImpact !== null && { noImpact }),
      ...(noFloor !== null && { noFloor }),
    });
    if (!limits.success) return refused('LIMITS');
    edit = write(edit, { adaptiveLimits: limits.data });
  }
  if (avoidPatterns.length > 0 || allowPatterns.length > 0) {
    // The set keeps a pattern from being listed twice when it is avoided again. No pattern can be
    // both added and deleted here, as that was refused as a CONFLICT.
    const restricted = new Set([...profile.restrictedPatterns, ...avoidPatterns]);
    for (const pattern of allowPatterns) restricted.delete(pattern);
    edit = write(edit, { restrictedPatterns: [...restricted] });
  }
  return {
    edit,
    lines: [
      ...(noImpact === null ? [] : [noImpact ? NO_IMPACT : IMPACT]),
      ...(noFloor === null ? [] : [noFloor ? NO_FLOOR : FLOOR]),
      ...listLines(avoidPatterns.map(patternName), KEPT_OUT),
      ...listLines(allowPatterns.map(patternName), ALLOWED),
    ],
  };
};

/** What is left out of all workouts until the user wants it back. */
export const limitLines = ({
  adaptiveLimits,
  restrictedPatterns,
}: Pick<TrainingProfile, 'adaptiveLimits' | 'restrictedPatterns'>): readonly LocalizedText[] => [
  ...(adaptiveLimits?.noImpact ? [NO_IMPACT] : []),
  ...(adaptiveLimits?.noFloor ? [NO_FLOOR] : []),
  ...listLines(restrictedPatterns.map(patternName), KEPT_OUT),
];

/**
 * Built at the first check and kept from then on, so the catalog is gone through once. It relies
 * on the catalog staying as it is while the app runs.
 */
let patterns: ReadonlySet<string> | undefined;

function isPattern(name: string): boolean {
  patterns ??= new Set(EXERCISES.map(({ pattern }) => pattern));
  return patterns.has(name);
}

const NO_IMPACT: LocalizedText = {
  ar: 'من غير نط ولا جري ولا حركات عنيفة على المفاصل',
  en: "No jumping, no running and nothing else that's hard on your joints",
};
/**
 * Said only when a limit is lifted, so `limitLines`, which tells what holds, has no use for it.
 */
const IMPACT: LocalizedText = { ar: 'النط والجري مسموحين تاني', en: 'Jumping and running allowed again' };
const NO_FLOOR: LocalizedText = { ar: 'من غير تمارين على الأرض', en: 'No floor exercises' };
const FLOOR: LocalizedText = { ar: 'تمارين الأرض مسموحة تاني', en: 'Floor exercises allowed again' };
/**
 * Shared by the answer to a change and the list of what holds, so new wording shows in both.
 */
const KEPT_OUT: LineOf = (names) => ({
  ar: `حركات متشالة من خطتك: ${names.ar}`,
  en: `Movements left out: ${names.en}`,
});
const ALLOWED: LineOf = (names) => ({
  ar: `حركات رجعت مسموحة: ${names.ar}`,
  en: `Movements allowed again: ${names.en}`,
});
