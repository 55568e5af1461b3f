/*
 * Rewrites imported exercises that CrossFit uses, so they carry its names, kit and technique while
 * keeping their id, muscles and review status. On load, each full row becomes a patch, and a few
 * short hand-written patches join them in one frozen table. Promotion looks an exercise up by id,
 * lays the patch over it and merges the aliases; without a patch the exercise is returned
 * untouched. The breathing texts must stay above the table, because building it already reads
 * them.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { distinct } from '../../distinct';
import type { ImportedPatch } from '../authored';
import { CROSSFIT_WORDS, textOf } from './crossfit-exercises';
import type { ImportedCrossfitRow } from './crossfit-row';
import { IMPORTED_ROWS } from './imported-rows';
import { BARBELL_FROM_RACK } from './kit-alternatives';

/**
 * Also the fallback for any loaded row that isn't cardio, including one whose load is 'unknown'.
 */
const LIFT_BREATHING: LocalizedText = {
  ar: 'خد نفس وشد بطنك قبل كل عدّة، وطلّع النفس بعد الجزء الصعب.',
  en: 'Breathe in and tighten your belly before each rep; breathe out after the hard part.',
};
const ENGINE_BREATHING: LocalizedText = {
  ar: 'اتنفس بإيقاع ثابت مع الحركة، وما تكتمش نفسك.',
  en: "Breathe in a steady rhythm with the movement; don't hold your breath.",
};
const BODY_BREATHING: LocalizedText = {
  ar: 'طلّع النفس في الجزء الصعب وخد نفس وانت راجع، وما تكتمش نفسك.',
  en: 'Breathe out on the hard part and in on the way back; keep breathing.',
};

/** Further imports of movements that are described already. */
const TWINS: Readonly<Record<string, ImportedPatch>> = {
  dataset_2142: { equipmentAlternatives: [['ski_erg']], aliases: ['سكي إرج'], autoPlan: false },
  dataset_3305: {
    name: { ar: 'ثرستر بالبار', en: 'Barbell thruster' },
    equipmentAlternatives: BARBELL_FROM_RACK,
    aliases: ['ثرستر'],
    autoPlan: false,
  },
  wger_57: { aliases: ['bear crawl', 'مشي الدب'], autoPlan: false },
  wger_599: { aliases: ['snatch', 'سناتش'], autoPlan: false },
  wger_441: { aliases: ['overhead squat', 'أوفرهيد سكوات'], autoPlan: false },
};

/**
 * The twins are spread last, so a twin would replace a full row with the same id. The freeze
 * covers the table itself, not the patches within it.
 */
export const CROSSFIT_IMPORTED_PATCHES: Readonly<Record<string, ImportedPatch>> = Object.freeze({
  ...Object.fromEntries(Object.entries(IMPORTED_ROWS).map(([id, row]) => [id, patchFrom(row)])),
  ...TWINS,
});

/** Gives imported movements of workouts of the day their names, kit and technique. */
export function promoteCrossfitImported(exercise: ExerciseDraft): ExerciseDraft {
  // Uses the exercise's id alone; its name plays no part in finding a patch.
  const patch = patchOf(exercise.id);
  if (!patch) return exercise;
  // A twin such as dataset_3305 has a new name that isn't among its aliases, so the names are
  // added here. For patches made from rows they are there already, and distinct drops the repeats.
  const newNames = patch.name ? [patch.name.en, patch.name.ar] : [];
  // Order matters: aliases and provenance come after the patch, or the patch's aliases would
  // replace the old ones and the exercise could no longer be found by them. The import itself
  // isn't changed.
  return {
    ...exercise,
    ...patch,
    aliases: distinct([...exercise.aliases, exercise.name.en, ...newNames, ...(patch.aliases ?? [])]),
    provenance: { ...exercise.provenance, technicalReviewRequired: true },
  };
}

/**
 * Only own keys count, so an id like 'toString' gives undefined instead of a method inherited from
 * Object.prototype.
 */
const patchOf = (id: string): ImportedPatch | undefined =>
  Object.hasOwn(CROSSFIT_IMPORTED_PATCHES, id) ? CROSSFIT_IMPORTED_PATCHES[id] : undefined;

/**
 * Logging, modality and unilateral are spread in only when the row has them. Written as plain keys
 * they would be undefined when absent, and laying the patch over the import would wipe out its own
 * values. Muscles are left out on purpose of the patch's shape: the import's remain.
 */
function patchFrom(row: ImportedCrossfitRow): ImportedPatch {
  return {
    name: { ar: row.ar, en: row.en },
    breathing: breathingOf(row),
    aliases: [row.ar, row.en, ...row.aka, ...CROSSFIT_WORDS],
    pattern: row.pattern,
    equipmentAlternatives: row.eq,
    skillTier: row.tier,
    loadSemantics: row.load,
    ...(row.logging && { logging: row.logging }),
    ...(row.modality && { modality: row.modality }),
    ...(row.uni && { unilateral: true }),
    ...textOf(row),
    autoPlan: false,
    progressionFamily: 'crossfit',
  };
}

/**
 * Reads the row, not the import, so a cardio import whose row leaves out modality isn't seen as
 * cardio here. Cardio is tested first: the ski erg has load 'unknown' and would otherwise get the
 * lifting text. The bear crawl is calisthenics with 'bodyweightOnly' and gets the bodyweight one.
 */
function breathingOf({ modality, load }: ImportedCrossfitRow): LocalizedText {
  if (modality === 'cardio') return ENGINE_BREATHING;
  return load === 'bodyweightOnly' ? BODY_BREATHING : LIFT_BREATHING;
}
