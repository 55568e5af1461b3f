/*
 * Works out what a trainer's suggestion would change for one user, without changing anything yet.
 * Focus, avoidance and a lighter week become drafts, which are resolved against the exercise
 * catalog. These adjustments and any new session settings form a patch, while new favourites are
 * kept beside it as ids. From the same values come the lines that the user reads before agreeing,
 * so text and effect belong together.
 */
import {
  arabicDigits,
  type CoachSuggestion,
  type LocalizedText,
  type MuscleId,
  type ProgramAdjustment,
  type ProgramAdjustmentDraft,
  type TrainingProfile,
} from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import {
  asWritten,
  describeProgramAdjustment,
  type PreferencePatch,
  type PreferenceProposal,
  resolveAdjustmentDraft,
  textList,
} from '@velmo/training-engine';

/** What a trainer's suggestion would change for this user. */
export type CoachSuggestionPlan = {
  /** Null when it changes no setting. */
  readonly patch: PreferenceProposal | null;
  /** Exercises that become favourites. */
  readonly preferIds: readonly string[];
  /** The changes, as the user reads them before the yes. */
  readonly lines: readonly LocalizedText[];
  /** Exercises that this app doesn't know. */
  readonly skipped: readonly string[];
};

/**
 * One adjustment of a lighter week takes up to this many muscles, so the twelve below need two. A
 * thirteenth would make the second one too long, as draftsOf splits the list only once.
 */
const MOST_MUSCLES = 6;

/** What a lighter week spares: the whole body. */
export const DELOAD_MUSCLES: readonly MuscleId[] = Object.freeze([
  'chest',
  'lats',
  'upper_back',
  'deltoid_lateral',
  'deltoid_posterior',
  'biceps',
  'triceps',
  'quadriceps',
  'hamstrings',
  'glutes',
  'calves',
  'abs',
]);

export function coachSuggestionPlan(
  suggestion: CoachSuggestion,
  profile: TrainingProfile,
  now: string,
  catalog: readonly ExerciseRecord[] = EXERCISES,
): CoachSuggestionPlan {
  const { avoidExerciseIds, preferExerciseIds } = suggestion;
  // Undefined for an id that the catalog doesn't have. Such ids never become favourites and end up
  // in skipped.
  const exerciseOf = (id: string) => catalog.find((exercise) => exercise.id === id);
  const preferIds = preferExerciseIds.filter(
    (id) => exerciseOf(id) && !profile.favoriteExerciseIds.includes(id),
  );
  // A draft that doesn't resolve gives an empty list here, so flatMap drops it and patchOf sees
  // only real adjustments.
  const adjustments = draftsOf(suggestion).flatMap(
    (draft) => resolveAdjustmentDraft(draft, { source: 'user', now, catalog }).adjustment ?? [],
  );
  const patch = patchOf(suggestion, profile, adjustments);
  const names = textList(preferIds.map((id) => exerciseOf(id)?.name ?? asWritten(id)));
  // An empty patch becomes null, since changesProgram takes any other patch for a change.
  // Favourites alone therefore leave the patch null but still count through preferIds.
  return {
    patch: Object.keys(patch).length > 0 ? proposalOf(patch, profile) : null,
    preferIds,
    lines: [
      ...settingLines(patch, profile),
      ...(suggestion.deloadWeek && adjustments.length > 0 ? [DELOAD_LINE] : []),
      ...adjustments
        .filter(({ kind }) => kind !== 'reduceMuscle')
        .map((adjustment) => describeProgramAdjustment(adjustment, catalog)),
      ...(preferIds.length > 0 ? [preferredLine(names)] : []),
    ],
    skipped: [...avoidExerciseIds, ...preferExerciseIds].filter((id) => !exerciseOf(id)),
  };
}

/** Without this it is a note, which one only reads. */
export const changesProgram = ({ patch, preferIds }: CoachSuggestionPlan): boolean =>
  patch !== null || preferIds.length > 0;

/** Those that come to nothing, such as an avoidance of unknown exercises alone, are dropped when they are resolved. */
function draftsOf({
  focusMuscles,
  avoidExerciseIds,
  deloadWeek,
  weeks,
}: CoachSuggestion): ProgramAdjustmentDraft[] {
  const nothing = { muscles: [], exerciseNames: [], exerciseIds: [], regions: [], weeks };
  // Two drafts, chest to biceps and triceps to abs, together cover the whole list.
  const spared = deloadWeek
    ? [DELOAD_MUSCLES.slice(0, MOST_MUSCLES), DELOAD_MUSCLES.slice(MOST_MUSCLES)]
    : [];
  // In the drafts for the lighter week, weeks comes after the spread and so replaces the
  // suggestion's own: with weeks at 3, a focus is drafted for three weeks but the lighter week for
  // one.
  return [
    { ...nothing, kind: 'focusMuscle', muscles: focusMuscles },
    { ...nothing, kind: 'avoidExercise', exerciseIds: avoidExerciseIds },
    ...spared.map((muscles) => ({ ...nothing, kind: 'reduceMuscle' as const, muscles, weeks: 1 })),
  ];
}

function patchOf(
  { sessionsPerWeek, durationMinutes }: CoachSuggestion,
  profile: TrainingProfile,
  adjustments: readonly ProgramAdjustment[],
): PreferencePatch {
  // Null means that the trainer suggests nothing for this setting. A value equal to the current
  // one is left out too, so that 3 sessions for a user who has 3 make no patch and no line.
  const isNew = <Value>(value: Value | null, old: Value): value is Value => value !== null && value !== old;
  return {
    ...(isNew(sessionsPerWeek, profile.daysPerWeek) && { daysPerWeek: sessionsPerWeek }),
    ...(isNew(durationMinutes, profile.durationMinutes) && { durationMinutes }),
    ...(adjustments.length > 0 && { programAdjustments: { add: adjustments } }),
  };
}

/**
 * Ties the patch to the user and to the version of the preferences it was worked out from, so that
 * it can be refused if either is different when it is applied.
 */
const proposalOf = (patch: PreferencePatch, profile: TrainingProfile): PreferenceProposal => ({
  schemaVersion: 1,
  basePreferenceVersion: profile.preferenceVersion,
  userId: profile.id,
  scope: 'preferences',
  patch,
});

function settingLines(
  { daysPerWeek, durationMinutes }: PreferencePatch,
  profile: TrainingProfile,
): LocalizedText[] {
  const lines: LocalizedText[] = [];
  // An absent key means no change. The patch holds the new value and the profile the old one, so
  // the lines must be written before the patch is applied.
  if (daysPerWeek !== undefined) {
    lines.push({
      ar: `التمارين في الأسبوع: ${arabicDigits(daysPerWeek)} بدل ${arabicDigits(profile.daysPerWeek)}`,
      en: `Workouts a week: ${profile.daysPerWeek} → ${daysPerWeek}`,
    });
  }
  if (durationMinutes !== undefined) {
    lines.push({
      ar: `مدة التمرين: ${arabicDigits(durationMinutes)} دقيقة بدل ${arabicDigits(profile.durationMinutes)}`,
      en: `Duration: ${profile.durationMinutes} → ${durationMinutes} min`,
    });
  }
  return lines;
}

/**
 * Stands once for both reduceMuscle adjustments, which coachSuggestionPlan leaves out of the
 * described ones. Otherwise the user would read the same week twice, in halves.
 */
const DELOAD_LINE: LocalizedText = Object.freeze({
  ar: 'أسبوع تخفيف: مجموعات أقل لكل العضلات لمدة أسبوع، وبعده خطتك ترجع لوحدها',
  en: 'Lighter week: fewer sets for every muscle for one week, then it ends by itself',
});

const preferredLine = (names: LocalizedText): LocalizedText => ({
  ar: `تمارين مفضلة (هتظهر أكتر): ${names.ar}`,
  en: `Favourites (picked more often): ${names.en}`,
});
