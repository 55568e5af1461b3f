import { describe, expect, it } from 'vitest';
import { EXERCISES, exerciseById } from './catalog';
import { normalizeSearch } from './normalize-search';
import { searchExercises } from './search';

const ids = (query: string) => searchExercises(query).map(({ id }) => id);

describe('normalizeSearch', () => {
  it.each([
    [' Élévation ', 'elevation'],
    ['أَستيك مُقاوَمة', 'استيك مقاومه'],
    ['پول أوڤر', 'بول اوفر'],
    ['ﻻ ی ک ـــ', 'لا ي ك'],
    ['مؤخرة', 'موخره'],
    ['لبره ولجوه، فبرها', 'لبرا ولجوا، فبرها'],
    ['٣ 3', '٣ 3'],
  ])('folds %j to %j', (text, folded) => {
    expect(normalizeSearch(text)).toBe(folded);
  });
});

describe('searchExercises', () => {
  it('finds an exercise by name, alias, target muscle and kit, however Arabic is spelled', () => {
    expect(ids('push up')).toContain('pushup');
    expect(ids('pushup')).toContain('pushup');
    expect(ids('استيك تجديف')).toContain('band_row');
    expect(ids('اسكوات')).toEqual(ids('سكوات'));
    expect(ids('السمانه')).toContain('calf_raise');
    expect(ids('المجنص')).toContain('lat_pulldown');
    expect(ids('crossfit').length).toBeGreaterThanOrEqual(59);
  });

  it.each([
    ['squats', 'barbell_squat'],
    ['push-ups', 'pushup'],
    ['dumbell curls', 'db_curl'],
    ['بنش برس', 'barbell_bench'],
    ['تمارين ظهر', 'cable_row'],
    ['أكتاف', 'db_shoulder_press'],
    ['رفرفة جانبية', 'db_lateral_raise'],
    ['lats', 'lat_pulldown'],
    ['chestpress', 'chest_press'],
    ['brabell squat', 'barbell_squat'],
    ['بينش بريس', 'barbell_bench'],
    ['شولدر برس', 'db_shoulder_press'],
    ['sa7b', 'lat_pulldown'],
    ['ديد ليفت روماني', 'barbell_rdl'],
    ['الاب دكتور', 'hip_abduction'],
    ['تمرين القرفصاء', 'barbell_squat'],
    ['سمانه قاعد', 'seated_calf_raise'],
    ['لف الكتف لبره', 'wger_142'],
    ['calf raises machine', 'standing_calf_raise'],
    ['سحب أرضي قبضة ضيقة', 'cable_row'],
    ['كارديو', 'treadmill_walk'],
    ['box jumps', 'wger_1373'],
    ['one-armed push-ups', 'one_arm_pushup'],
  ])('finds for %j what is meant', (query, first) => {
    expect(ids(query).slice(0, 8)).toContain(first);
  });

  it('shows the app’s own exercises first, and what is done with a bench after the bench press', () => {
    const found = searchExercises('dumbbell press').map(
      ({ provenance }) => provenance.sourceId === undefined,
    );
    expect(found.lastIndexOf(true)).toBeLessThan(found.indexOf(false));
    expect(ids('bench').slice(0, 2)).toEqual(['barbell_bench', 'db_bench']);
    expect(ids('bench').indexOf('single_db_row')).toBeGreaterThan(ids('bench').indexOf('close_grip_bench'));
  });

  it.each([
    ['full squat', 'squat'],
    ['سكوات كامل', 'سكوات'],
    ['full pull up', 'pull up'],
    ['full front lever', 'front lever'],
  ])('seeks for %j no other exercise than for %j', (query, plain) => expect(ids(query)).toEqual(ids(plain)));

  it.each(['Front lever', 'L-sit', 'Barbell deadlift', 'Dumbbell fly', 'إل سيت', 'ماسل أب', 'متوازي'])(
    'shows what is called %s before what only has it in its name',
    (query) => expect(Object.values(searchExercises(query)[0]?.name ?? {})).toContain(query),
  );

  it.each([
    ['تمرين الضغط', 'pushup'],
    ['الرفعة المميتة', 'barbell_deadlift'],
    ['تمديد الساقين', 'leg_extension'],
  ])('shows first what Standard Arabic calls %s', (query, id) => expect(ids(query)[0]).toBe(id));

  it('shows the nearest where no exercise has every word, and nothing where none has any', () => {
    expect(ids('bench press qqqqq').slice(0, 2)).toEqual(['barbell_bench', 'db_bench']);
    expect(ids('qqqqq')).toEqual([]);
  });

  it('leaves out what bears the very name of a better exercise, and finds that one by the names of both', () => {
    const all = searchExercises('  ـ ');
    expect(all).toEqual(EXERCISES.filter(({ doubleOf }) => !doubleOf));
    expect(all.map(({ name }) => name.en)).toHaveLength(new Set(all.map(({ name }) => name.en)).size);
    expect(exerciseById('everkinetic_447')?.doubleOf).toBeDefined();
    expect(ids('جسر الجلوتس')).toContain('glute_bridge');
    expect(ids('رفع رجل')[0]).toBe('lying_leg_raise');
    // This one is called in Arabic what another one that goes like it is called.
    expect(ids('One-arm cable triceps extension')).toContain('wger_1969');
  });

  it('calls a double that is only numbered in Arabic as the first is called in English, and finds it by its old name', () => {
    const trained = new Set(['dataset_0586']);
    const found = searchExercises('Lever lying leg curl', EXERCISES, trained);
    expect(found.find(({ id }) => id === 'dataset_0586')?.name.en).toBe(
      exerciseById('lying_leg_curl')?.name.en,
    );
    expect(EXERCISES.filter(({ name }) => / v\. \d|^Lever /.test(name.en))).toEqual([]);
  });

  it('still finds the double of a better exercise for who has trained it', () => {
    const trained = new Set(['wger_9']);
    const idsFor = (query: string) => searchExercises(query, EXERCISES, trained).map(({ id }) => id);
    expect(idsFor('kettlebell swing').slice(0, 5)).toContain('wger_9');
    expect(idsFor('')).toHaveLength(searchExercises('').length + 1);
    expect(ids('two-handed kettlebell swing')).not.toContain('wger_9');
  });

  it('searches exercises that the catalog lacks', () => {
    const plank = exerciseById('plank');
    const own = plank && { ...plank, id: 'own', aliases: ['moonwalk'] };
    expect(searchExercises('moonwalk', own ? [own] : []).map(({ id }) => id)).toEqual(['own']);
  });
});
