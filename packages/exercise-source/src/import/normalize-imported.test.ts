import type { MuscleId } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { repairSourceIdentity } from './identity-repair';
import { IMPORTED_EXERCISES } from './imported-exercises';
import { importedPattern } from './imported-pattern';
import { normalizeImported } from './normalize-imported';

const imported = (id: string) => IMPORTED_EXERCISES.find((row) => row.id === id) as ExerciseDraft;

describe('importedPattern', () => {
  const cases: [string, MuscleId[], string][] = [
    ['Barbell Reverse Wrist Curl', [], 'wrist_extension'],
    ['cable kickback', [], 'elbow_extension'],
    ['cable kickback', ['triceps'], 'elbow_extension'],
    ['cable kickback', ['glutes'], 'hip_extension'],
    ['Bent Over Dumbbell Rows (Single Arm)', ['lats'], 'horizontal_pull'],
    ['Arnold Press', ['deltoid_anterior'], 'vertical_push'],
    ['Axe Hold', [], 'source_unspecified'],
  ];
  it.each(cases)('%s with %j is %s', (name, muscles, pattern) => {
    expect(importedPattern(name, muscles)).toBe(pattern);
  });
});

describe('repairSourceIdentity', () => {
  it('gives the true name and keeps the old ones findable, each once', () => {
    const row = imported('wger_2481');
    const repaired = repairSourceIdentity(row);
    expect(repaired.name).toEqual({ ar: 'رفرفة رجلين بلوح السباحة', en: 'Kick with board' });
    expect(repaired.aliases).toEqual([...row.aliases, 'رفرفة رجلين بلوح السباحة', 'Kick with board']);
    expect(repaired.instructions.en).toHaveLength(3);
    expect(repaired.cues.en).not.toBe('');
    expect(repaired.provenance).toBe(row.provenance);
  });

  it('keeps the texts of a row that only had a wrong name', () => {
    const row = imported('dataset_0138');
    expect(repairSourceIdentity(row).instructions).toBe(row.instructions);
  });

  it('hands back every other row', () => {
    const row = imported('wger_9');
    expect(repairSourceIdentity(row)).toBe(row);
  });
});

describe('normalizeImported', () => {
  it('settles the pattern and adds an Arabic name, also as an alias', () => {
    const row = imported('wger_9');
    const settled = normalizeImported(row);
    expect(settled).toMatchObject({
      name: { ar: 'ديدلفت كيتل بل (handed swing)', en: '2 Handed Kettlebell Swing' },
      pattern: 'hinge',
      progressionFamily: 'hinge',
      autoPlan: false,
    });
    expect(settled.aliases).toEqual([...row.aliases, 'ديدلفت كيتل بل (handed swing)']);
  });

  it('keeps the Arabic name of a repaired row, without a second alias', () => {
    const row = repairSourceIdentity(imported('wger_1521'));
    const settled = normalizeImported(row);
    expect(settled.name.ar).toBe('سكوات بندول');
    expect(settled.aliases).toBe(row.aliases);
  });

  it('trusts the import only for the pattern of cardio', () => {
    const wrong = { pattern: 'horizontal_pull' } as const;
    expect(normalizeImported({ ...imported('wger_76'), ...wrong }).pattern).toBe('horizontal_push');
    expect(normalizeImported({ ...imported('wger_1630'), ...wrong }).pattern).toBe('horizontal_pull');
  });

  it('names a cardio row by the muscles that its source gave', () => {
    const row = { ...imported('wger_1092'), pattern: 'source_unspecified' } as const;
    const settled = normalizeImported(row);
    expect(settled.muscles.every(({ setCredit }) => setCredit === 0)).toBe(true);
    expect(settled.pattern).toBe('conditioning');
  });

  it('leaves authored exercises alone', () => {
    const authored: ExerciseDraft = { ...imported('wger_9'), reviewStatus: 'editorialReviewed' };
    expect(normalizeImported(authored)).toBe(authored);
  });
});
