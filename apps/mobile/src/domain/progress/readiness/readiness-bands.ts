/*
 * Sorts muscles into bands of tiredness and holds the words, note and swatch scores that go with
 * the bands. The order of READINESS_BANDS carries meaning: the headline is found by walking it
 * from the front, so moving an entry changes which band wins. bandOf settles what a muscle without
 * a reading counts as, readinessGroups builds on it, and headlineBand builds on those groups.
 */
import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { byTiredness, type MuscleReadiness } from '@velmo/training-engine';

export type ReadinessBand = MuscleReadiness['band'];
export type ReadinessMap = Readonly<
  Partial<Record<MuscleId, Partial<Pick<MuscleReadiness, 'band' | 'score' | 'residual'>>>>
>;

/** What calls for the most care comes first. */
export const READINESS_BANDS = Object.freeze([
  'preferLighter',
  'somewhatTaxed',
  'likelyReady',
  'unknown',
] as const satisfies readonly ReadinessBand[]);

export const READINESS_WORDS: Readonly<Record<ReadinessBand, LocalizedText>> = Object.freeze({
  preferLighter: { ar: 'تعبان، خفّف', en: 'Tired, go lighter' },
  somewhatTaxed: { ar: 'تعبان شوية', en: 'Somewhat tired' },
  likelyReady: { ar: 'غالباً جاهز', en: 'Likely ready' },
  unknown: { ar: 'مفيش بيانات', en: 'No data' },
});

/** The score whose colour stands for a band. */
export const READINESS_SWATCH_SCORE = Object.freeze({
  preferLighter: 30,
  somewhatTaxed: 60,
  likelyReady: 90,
});

export const READINESS_NOTE: LocalizedText = Object.freeze({
  ar: 'تقدير من آخر تمارينك وإحساسك، مش قياس طبي. الألم حاجة، وتكسير العضل حاجة تانية.',
  en: "An estimate from your recent training and how you feel, not a medical test. Pain isn't the same as sore muscles.",
});

/**
 * Covers both gaps that ReadinessMap permits, a muscle that is absent and an entry without a band.
 */
export const bandOf = (readiness: ReadinessMap, muscle: MuscleId): ReadinessBand =>
  readiness[muscle]?.band ?? 'unknown';

/** The muscles of each band, the most tired first. */
export function readinessGroups(readiness: ReadinessMap): Readonly<Record<ReadinessBand, MuscleId[]>> {
  const groups: Record<ReadinessBand, MuscleId[]> = {
    preferLighter: [],
    somewhatTaxed: [],
    likelyReady: [],
    unknown: [],
  };
  // Walks the catalog rather than the map, so a muscle without a reading still gets a place, under
  // unknown.
  for (const { id } of MUSCLES) groups[bandOf(readiness, id)].push(id);
  for (const band of READINESS_BANDS) groups[band].sort((a, b) => byTiredness(readiness[a], readiness[b]));
  return groups;
}

/** The word of the day: one muscle to go lighter on makes a lighter day. */
export function headlineBand(readiness: ReadinessMap): ReadinessBand {
  // With one muscle in preferLighter and ten in likelyReady the answer is preferLighter. Unknown
  // is left for when no muscle has another band.
  const groups = readinessGroups(readiness);
  return READINESS_BANDS.find((band) => groups[band].length > 0 && band !== 'unknown') ?? 'unknown';
}
