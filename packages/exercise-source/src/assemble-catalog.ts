import type { ExerciseDraft, ExerciseRecord } from '@velmo/exercise-catalog/making';
import {
  classifyFamily,
  exerciseNameRows,
  exerciseNaming,
  numberDuplicateNames,
} from '@velmo/exercise-catalog/making';
import { applyContributionModel } from './credit/contribution-model';
import { withDemands } from './demands/with-demands';
import { distinct } from './distinct';
import { withCardioDose } from './import/cardio-dose';
import { withClearName } from './import/clear-name';
import { withHeldSeconds } from './import/held-still';
import { repairSourceIdentity } from './import/identity-repair';
import { IMPORTED_EXERCISES } from './import/imported-exercises';
import { promoteCatalogImported } from './import/imported-patches';
import { normalizeImported } from './import/normalize-imported';
import { withToldKit } from './import/told-kit';
import { withToldSides } from './import/told-sides';
import { withImpliedKit } from './kit/implied-kit';
import { withKnownLoad } from './kit/known-load';
import { withKitStandIns } from './kit/stand-ins';
import { agreedNames } from './naming/agreed-words';
import { withEgyptianName } from './naming/with-egyptian-name';
import { withEnglishName } from './naming/with-english-name';
import { withOneImplement } from './one-implement';
import { isPelvicFloorDrill } from './pelvic-floor';
import { withPopularity } from './popularity';
import { markRepeatedNames } from './repeated-names';
import { calisthenicsExercises } from './tables/calisthenics/calisthenics-exercises';
import { promoteCalisthenicsImported } from './tables/calisthenics/imported-calisthenics';
import { withCalisthenics } from './tables/calisthenics/with-calisthenics';
import { careExercises } from './tables/care/care-exercises';
import { crossfitExercises } from './tables/crossfit/crossfit-exercises';
import { promoteCrossfitImported } from './tables/crossfit/imported-crossfit';
import { mobilityExercises } from './tables/drills/mobility-exercises';
import { promotePowerliftingImported } from './tables/powerlifting/imported-powerlifting';
import { powerliftingExercises } from './tables/powerlifting/powerlifting-exercises';
import { seedExercises } from './tables/seed/seed-exercises';
import { EVIDENCE_PICKS } from './tables/staples/evidence-picks';
import { PRESS_ANGLES } from './tables/staples/press-angles';
import { stapleExercises } from './tables/staples/staple-exercises';
import { authoredInstructionLookup } from './texts/authored-instructions';
import { withContentStatus } from './texts/content-status';
import { correctContent } from './texts/correct-content';
import { withTechnique } from './texts/technique';
import { UNVERIFIED_MEDIA_IDS } from './texts/unverified-media';
import { expandedExercises } from './variants/expanded-exercises';

/** Seed exercises that are preferred when several fit. */
const STAPLE_SEEDS: readonly string[] = [
  'barbell_bench',
  'db_bench',
  'incline_db_press',
  'lat_pulldown',
  'pullup',
  'cable_row',
  'db_shoulder_press',
  'barbell_squat',
  'goblet_squat',
  'leg_press',
  'barbell_rdl',
  'db_rdl',
  'leg_extension',
  'lying_leg_curl',
  'db_curl',
  'triceps_pushdown',
  'db_lateral_raise',
];

/** A sport that the source files under exercises. */
const NOT_AN_EXERCISE = 'wger_1114';

/**
 * Puts the whole catalog together from the project's own tables and the open datasets. It runs when the app is
 * built. The order of the steps matters: later ones read what earlier ones set.
 */
export function assembleCatalog(): ExerciseRecord[] {
  const authored = authoredExercises();
  const imported = importedExercises(authoredInstructionLookup(authored));
  const judged = numberDuplicateNames([...authored, ...imported]).map((exercise) =>
    withContentStatus(correctContent(withCalisthenics(applyContributionModel(exercise)))),
  );
  const named = judged.map(withEnglishName);
  const { arabicExerciseName, exerciseCountryAliases } = exerciseNaming(
    exerciseNameRows(named, agreedNames(named)),
  );
  const exercises = judged
    .map((exercise): ExerciseRecord => {
      const evidencePick = EVIDENCE_PICKS[exercise.id];
      const marked = evidencePick ? { ...exercise, evidencePick } : exercise;
      // Sides come last: a weight that both hands hold is one weight, whichever side it is for.
      const equipped = withToldSides(withOneImplement(withKitStandIns(withPopularity(marked))));
      // What the rules read in a name is read by now.
      const named = withEnglishName(equipped);
      const family = classifyFamily(equipped);
      return {
        ...withDemands(equipped),
        ...(family && { family }),
        name: { ...named.name, ar: arabicExerciseName(named, 'EG') },
        aliases: distinct([...named.aliases, named.name.ar, ...exerciseCountryAliases(named)]),
        ...(UNVERIFIED_MEDIA_IDS.has(exercise.id) && { autoPlan: false, autoPrep: false }),
      };
    })
    .filter((exercise) => !isPelvicFloorDrill(exercise));
  return markRepeatedNames(exercises, new Map(judged.map(({ id, name }) => [id, name.ar])));
}

function authoredExercises(): ExerciseDraft[] {
  const seeds = seedExercises();
  return [
    ...[...seeds, ...expandedExercises(seeds)].map(withSeedMarks),
    ...stapleExercises(),
    ...mobilityExercises(),
    ...careExercises(),
    ...calisthenicsExercises(),
    ...crossfitExercises(),
    ...powerliftingExercises(),
  ].map((exercise) => withKnownLoad(withTechnique(exercise)));
}

function withSeedMarks(exercise: ExerciseDraft): ExerciseDraft {
  const angle = PRESS_ANGLES[exercise.id];
  return {
    ...exercise,
    media: null,
    ...(STAPLE_SEEDS.includes(exercise.id) && { staple: true }),
    ...(angle && { angle }),
  };
}

function importedExercises(withAuthoredTexts: (exercise: ExerciseDraft) => ExerciseDraft): ExerciseDraft[] {
  const steps = [
    repairSourceIdentity,
    withClearName,
    normalizeImported,
    withEgyptianName,
    withImpliedKit,
    promoteCalisthenicsImported,
    promoteCrossfitImported,
    promotePowerliftingImported,
    promoteCatalogImported,
    withKnownLoad,
    withCardioDose,
    withHeldSeconds,
    withAuthoredTexts,
    withToldKit,
  ];
  return IMPORTED_EXERCISES.filter(
    (exercise) => exercise.id !== NOT_AN_EXERCISE && !isPelvicFloorDrill(exercise),
  ).map((exercise) => steps.reduce((changed, step) => step(changed), exercise));
}
