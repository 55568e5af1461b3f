/*
 * Turns the generated facts of the open datasets into full exercise drafts, once, while the module
 * loads. Each fact has its muscles and kit mapped to the app's ids; load, logging and aliases
 * follow from these, and the rest gets cautious fixed values. Instructions come last and are
 * written from a repaired, renamed and categorized copy that is then dropped, so the draft itself
 * keeps the source's name. Only cardio exercises get a pattern of their own in the draft.
 */
import type { MuscleId } from '@velmo/contracts';
import type {
  ExerciseDraft,
  LoadSemantics,
  LocalizedLists,
  MovementPattern,
  Provenance,
} from '@velmo/exercise-catalog/making';
import { classifyFamily, MUSCLES } from '@velmo/exercise-catalog/making';
import { distinct } from '../distinct';
import { norm } from '../naming/norm';
import { draftMuscles } from '../tables/authored';
import { withClearName } from './clear-name';
import { FAMILY_PATTERN } from './family-pattern';
import { repairSourceIdentity } from './identity-repair';
import type { ImportedFact } from './imported-fact';
import { IMPORTED_FACTS } from './imported-facts.generated';
import { importedPattern } from './imported-pattern';
import { movementTexts } from './movement-texts';
import { normalizeCategory } from './normalize-category';
import { sourceKit } from './source-kit';
import { sourceMuscles } from './source-muscles';

/**
 * This and the other constants must stay above `IMPORTED_EXERCISES`, which is built at load time
 * and reads them through `importedExercise`.
 */
const SOURCE_RATIONALE =
  'Source muscle assignment; normalized to the app taxonomy, not independently technique-reviewed.';

/** Arabic gym words that help to find an exercise by its equipment. */
const KIT_WORDS: Readonly<Record<string, string>> = {
  adjustable_bench: 'بنش',
  bands: 'أستيك',
  barbell: 'بار',
  bench: 'بنش',
  bodyweight: 'وزن الجسم',
  cable: 'كابل',
  dip_bars: 'متوازي',
  dumbbells: 'دمبل',
  ez_bar: 'بار زجزاج',
  kettlebell: 'كيتل بل',
  medicine_ball: 'كورة طبية',
  plates: 'طارات',
  pullup_bar: 'عقلة',
  smith_machine: 'سميث',
  stability_ball: 'كورة توازن',
};

/** A chest fly that its source files under cardio. */
const NOT_CARDIO = 'wger_927';

/** Drills in the water whose names don't say so. */
const POOL_DRILLS: ReadonlySet<string> = new Set(['wger_2483']);

/** What the open datasets bring, in the app's form but as yet unrepaired; names and order count for later steps. */
export const IMPORTED_EXERCISES: readonly ExerciseDraft[] = Object.freeze(
  IMPORTED_FACTS.map(importedExercise),
);

function importedExercise(fact: ImportedFact): ExerciseDraft {
  const [id, name, primary, secondary, equipment, category] = fact;
  const normalName = norm(name);
  const direct = sourceMuscles(primary, normalName);
  // A muscle the source lists as both primary and secondary counts as direct only; otherwise it
  // would stand twice in the row.
  const indirect = sourceMuscles(secondary, normalName).filter((muscleId) => !direct.includes(muscleId));
  const kit = sourceKit(id, normalName, equipment);
  const loadSemantics = loadOf(kit);
  const cardio = category.toLowerCase() === 'cardio' && id !== NOT_CARDIO;

  const exercise: ExerciseDraft = {
    id,
    name: { ar: name, en: name },
    aliases: distinct([name, ...muscleNames(direct), ...kit.flatMap((item) => KIT_WORDS[item] ?? [])]),
    instructions: { ar: [], en: [] },
    cues: { ar: '', en: '' },
    pattern: 'source_unspecified',
    modality: cardio ? 'cardio' : 'resistance',
    equipmentAlternatives: [kit],
    muscles: draftMuscles({ direct, indirect }, SOURCE_RATIONALE),
    unilateral: false,
    skillTier: 'intermediate',
    loadSemantics,
    logging: loadSemantics === 'bodyweightOnly' ? 'reps' : 'repsLoad',
    setupSeconds: 45,
    rampSeconds: 60,
    defaultDurationSeconds: 30,
    progressionFamily: 'source_unspecified',
    reviewStatus: 'sourceImported',
    media: null,
    provenance: provenanceOf(fact),
  };
  // Strength rows keep `source_unspecified` here. The pattern worked out for their texts in
  // `instructionsFor` is not stored.
  const pattern = cardio ? cardioPattern(exercise) : exercise.pattern;
  const guessed = { ...exercise, pattern, progressionFamily: pattern };
  return { ...guessed, instructions: instructionsFor(guessed, direct) };
}

/** The sources file strength moves under cardio too; these keep their own pattern. */
function cardioPattern(exercise: ExerciseDraft): MovementPattern {
  if (POOL_DRILLS.has(exercise.id)) return 'swimming';
  // Matches whole words only: "Walking" does, "stepmill" doesn't.
  if (/\b(?:walk(?:ing)?|step|run)\b/i.test(exercise.name.en)) return 'locomotion';
  // Classified as if it were resistance work, so that a strength move filed under cardio can still
  // find its family. Without a family, or a pattern for it, the exercise is `conditioning`.
  const family = classifyFamily({ ...exercise, modality: 'resistance' });
  return (family && FAMILY_PATTERN[family]) ?? 'conditioning';
}

/** Instructions fit what the exercise turns out to be, so it is named and filed first. */
function instructionsFor(exercise: ExerciseDraft, direct: readonly MuscleId[]): LocalizedLists {
  const named = withClearName(repairSourceIdentity(exercise));
  // The pattern is read from the repaired, clear name, so the renaming has to come first. Cardio
  // keeps the pattern it already has.
  const pattern = exercise.modality === 'cardio' ? exercise.pattern : importedPattern(named.name.en, direct);
  return movementTexts(normalizeCategory({ ...named, pattern }));
}

function muscleNames(muscleIds: readonly MuscleId[]): string[] {
  // Filtering the catalog gives the names in its order, not in that of `muscleIds`.
  return MUSCLES.filter(({ id }) => muscleIds.includes(id)).map(({ name }) => name.ar);
}

function loadOf(kit: readonly string[]): LoadSemantics {
  // The first match wins: barbell and bench give `barTotal`. Bodyweight must be the only item, so
  // bodyweight with anything else is `unknown`, which is logged with a load.
  if (kit.includes('barbell')) return 'barTotal';
  if (kit.includes('dumbbells')) return 'perDumbbell';
  return kit.length === 1 && kit[0] === 'bodyweight' ? 'bodyweightOnly' : 'unknown';
}

function provenanceOf([id, , primary, , , , contributor, licence]: ImportedFact): Provenance {
  // `wger_246` gives the source `wger` and the number `246`, joined again as `wger:246`. The
  // number stays text, so `dataset_0001` keeps its zeros.
  const [source = '', number = ''] = id.split('_');
  const common = {
    evidenceCategory: 'H',
    technicalReviewRequired: true,
    sourceId: `${source}:${number}`,
    instructionLanguage: 'ar,en',
    rawTargets: primary,
  };
  // Only wger records carry their own credit and licence, each with its own default. The other
  // sources get one fixed credit, and any prefix but these two is taken for the dataset.
  if (source === 'wger') {
    return {
      author: contributor ?? 'wger.de contributors',
      license: licence ?? 'CC-BY-SA-4.0',
      ...common,
      sourceUrl: `https://wger.de/api/v2/exerciseinfo/${number}/`,
    };
  }
  return source === 'everkinetic'
    ? {
        author: 'Greg Priday / Everkinetic',
        license: 'CC-BY-SA-4.0',
        ...common,
        sourceUrl: 'https://github.com/everkinetic/data',
      }
    : {
        author: 'Hasan Emir Yıldırım',
        license: 'MIT',
        ...common,
        sourceUrl: 'https://github.com/hasaneyldrm/exercises-dataset',
      };
}
