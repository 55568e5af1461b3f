/*
 * Checks the finished list of imported exercises and the English and Arabic texts made for them.
 * Some tests pin single records by id, from a whole record down to its kit and load; others sweep
 * the full list for form, order and coverage. The sweeps gather the offenders first and compare
 * them with an empty list, so a failure shows which rows are wrong. The last tests look for
 * telling phrases in the instructions of chosen exercises, which guards the choice of text without
 * fixing its full wording.
 */
import { EQUIPMENT, MUSCLES } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { SOURCE_CONTENT_FIXES, SOURCE_IDENTITY_FIXES } from './identity-repair';
import { IMPORTED_EXERCISES } from './imported-exercises';
import { CATALOG_IMPORTED_PATCHES } from './imported-patches';

/**
 * A repeated id would overwrite the earlier row here and leave the map smaller than the list; the
 * form test relies on that to prove ids unique.
 */
const byId = new Map(IMPORTED_EXERCISES.map((row) => [row.id, row]));

describe('imported exercises', () => {
  // A bench with an EZ bar is neither barbell nor dumbbells nor bodyweight alone, so the load
  // comes out as `unknown` while logging stays `repsLoad`. Author and licence differ from the
  // defaults for wger, so they come from the fact itself. The instructions are only checked to be
  // arrays, as the texts have tests of their own.
  it('turn a fact of a source into a full record', () => {
    expect(byId.get('wger_246')).toEqual({
      id: 'wger_246',
      name: { ar: 'Skullcrusher SZ-bar', en: 'Skullcrusher SZ-bar' },
      aliases: ['Skullcrusher SZ-bar', 'التراي', 'بنش', 'بار زجزاج'],
      instructions: { ar: expect.any(Array), en: expect.any(Array) },
      cues: { ar: '', en: '' },
      pattern: 'source_unspecified',
      modality: 'resistance',
      equipmentAlternatives: [['bench', 'ez_bar']],
      muscles: [
        {
          muscleId: 'triceps',
          role: 'direct',
          setCredit: 1,
          fatigueCredit: 1,
          confidence: 'low',
          reviewerId: null,
          rationale:
            'Source muscle assignment; normalized to the app taxonomy, not independently technique-reviewed.',
        },
      ],
      unilateral: false,
      skillTier: 'intermediate',
      loadSemantics: 'unknown',
      logging: 'repsLoad',
      setupSeconds: 45,
      rampSeconds: 60,
      defaultDurationSeconds: 30,
      progressionFamily: 'source_unspecified',
      reviewStatus: 'sourceImported',
      media: null,
      provenance: {
        author: 'wger.de',
        license: 'CC-BY-SA-3.0',
        evidenceCategory: 'H',
        technicalReviewRequired: true,
        sourceUrl: 'https://wger.de/api/v2/exerciseinfo/246/',
        sourceId: 'wger:246',
        instructionLanguage: 'ar,en',
        rawTargets: ['Triceps brachii'],
      },
    });
  });

  it('read the load from the equipment', () => {
    const load = (id: string) => {
      const row = byId.get(id);
      return [row?.equipmentAlternatives, row?.loadSemantics, row?.logging];
    };
    // A bench beside the barbell doesn't change the load, since the barbell is looked for anywhere
    // in the kit.
    expect(load('wger_48')).toEqual([[['barbell', 'bench']], 'barTotal', 'repsLoad']);
    expect(load('wger_348')).toEqual([[['dumbbells']], 'perDumbbell', 'repsLoad']);
    // Logging drops the load only when bodyweight is the whole kit.
    expect(load('wger_1551')).toEqual([[['bodyweight']], 'bodyweightOnly', 'reps']);
    // The source names no equipment here, which would make it an exercise without a load.
    expect(load('wger_371')).toEqual([[['source_machine']], 'unknown', 'repsLoad']);
    // The ball stands in the name only.
    expect(load('dataset_1293')).toEqual([[['dumbbells', 'stability_ball']], 'perDumbbell', 'repsLoad']);
  });

  it('need what only their name tells', () => {
    // Joins just the first alternative; an unknown id gives undefined and fails the comparison.
    const kit = (id: string) => byId.get(id)?.equipmentAlternatives[0]?.join('+');
    expect(kit('dataset_0047')).toBe('adjustable_bench+barbell');
    expect(kit('dataset_0282')).toBe('decline_bench');
    expect(kit('dataset_0195')).toBe('cable+preacher_bench');
    expect(kit('dataset_0808')).toBe('suspension_trainer');
    expect(kit('dataset_0279')).toBe('bodyweight');
  });

  it('come by source: two by number, the last by name', () => {
    const sources = IMPORTED_EXERCISES.map(({ id }) => id.replace(/_.*/, ''));
    expect([...new Set(sources)]).toEqual(['wger', 'everkinetic', 'dataset']);
    // The set above only proves where each source first appears. The order wger, everkinetic,
    // wger, dataset would pass it but fails here, where each source must form one unbroken block.
    expect(sources).toEqual([
      ...sources.filter((source) => source === 'wger'),
      ...sources.filter((source) => source === 'everkinetic'),
      ...sources.filter((source) => source === 'dataset'),
    ]);
    for (const source of ['wger', 'everkinetic']) {
      const numbers = IMPORTED_EXERCISES.filter(({ id }) => id.startsWith(source)).map(({ id }) =>
        Number(id.split('_')[1]),
      );
      // Sorted as numbers, since as text 1012 would come before 9. The copy matters because `sort`
      // works in place and would otherwise order the very list under test.
      expect(numbers).toEqual([...numbers].sort((a, b) => a - b));
    }
    const names = IMPORTED_EXERCISES.filter(({ id }) => id.startsWith('dataset')).map(({ name }) => name.en);
    // The plain `sort` goes by character code, so capitals come before small letters; a
    // locale-aware order could differ.
    expect(names).toEqual([...names].sort());
  });

  it('keep to the form in every row', () => {
    const equipment = new Set(EQUIPMENT.map(({ id }) => id));
    const muscles = new Set(MUSCLES.map(({ id }) => id));
    const wrong = IMPORTED_EXERCISES.filter((row) => {
      // The default lets a row without any alternative fail on its empty kit instead of throwing.
      // Imported rows must have exactly one alternative.
      const [kit = [], ...more] = row.equipmentAlternatives;
      const tracked = row.muscles.map(({ muscleId }) => muscleId);
      return (
        !/^(?:wger_[1-9]\d*|everkinetic_[1-9]\d*|dataset_\d{4})$/.test(row.id) ||
        more.length > 0 ||
        kit.length === 0 ||
        kit.some((id) => !equipment.has(id)) ||
        new Set(tracked).size < tracked.length ||
        tracked.some((id) => !muscles.has(id)) ||
        !/^(?:CC-BY-SA-[34]\.0|CC0-1\.0|MIT)$/.test(row.provenance.license) ||
        row.provenance.author === ''
      );
    });
    expect(wrong.map(({ id }) => id)).toEqual([]);
    expect(byId.size).toBe(IMPORTED_EXERCISES.length);
    // A floor rather than an exact count: rows may be added, but a large loss fails.
    expect(IMPORTED_EXERCISES.length).toBeGreaterThan(2350);
  });

  it('hold every exercise that is repaired or patched', () => {
    // `Object.keys` can be passed as it is, because it ignores the index and array that `flatMap`
    // also hands over.
    const named = [SOURCE_IDENTITY_FIXES, SOURCE_CONTENT_FIXES, CATALOG_IMPORTED_PATCHES].flatMap(
      Object.keys,
    );
    // Repairs and patches are keyed by id, so one whose id is missing from the list would silently
    // do nothing.
    expect(named.filter((id) => !byId.has(id))).toEqual([]);
  });
});

describe('movement texts', () => {
  const texts = (id: string) => byId.get(id)?.instructions.en.join(' ');

  it('are written out in both languages for every row', () => {
    const wrong = IMPORTED_EXERCISES.filter(({ instructions: { ar, en } }) => {
      // A whole line starts without a blank and ends in a full stop. Braces, double spaces or the
      // word "undefined" betray a template that was not filled in properly.
      const whole = (line: string) => /^\S.*[.]$/.test(line) && !/[{}]| {2}|undefined/.test(line);
      // Both languages need the same number of lines, two to four. English may hold no Arabic
      // letters; Arabic may hold no small Latin letters except v, while capitals pass.
      return (
        en.length < 2 ||
        en.length > 4 ||
        ar.length !== en.length ||
        !en.every((line) => whole(line) && !/[\u0600-\u06ff]/.test(line)) ||
        !ar.every((line) => whole(line) && !/[a-uw-z]/.test(line))
      );
    });
    expect(wrong.map(({ id, instructions }) => [id, instructions])).toEqual([]);
  });

  it.each([
    ['dataset_0294', ['Stand', 'holding a dumbbell in each hand', 'Curl the dumbbells']],
    ['dataset_0362', ['holding a dumbbell in one hand', 'change arms']],
    ['wger_1012', ['holding a dumbbell in each hand', 'Curl one dumbbell', 'Switch arms with every rep']],
    ['wger_1554', ['hands leave the floor']],
    ['dataset_1436', ['the bar on your upper back', 'thighs are parallel to the floor']],
    ['dataset_0383', ['bend forward', 'out to the sides']],
    ['wger_1239', ['a stretch in the calf of your back leg', 'Hold for 20 to 30 seconds']],
    ['wger_1093', ['Push with your legs first']],
    ['dataset_0841', ['Hang from the bar', 'around your hips']],
    // “Lateral” also names stretches.
    ['everkinetic_90', ['out to the sides to shoulder height']],
  ])('fit the exercise %s', (id, parts) => {
    // The lines are joined with a blank first, so a phrase may come from any of them. Upper and
    // lower case count.
    for (const part of parts) expect(texts(id)).toContain(part);
  });
});
