/*
 * Checks the names that exerciseNaming gives by country, in a text and as search aliases, mostly
 * on a small set of rows built once and shared by the tests. The last test reads the real catalog
 * instead, to keep English words out of standard Arabic names unless they are listed.
 */
import { describe, expect, it } from 'vitest';
import { EXERCISES } from '../catalog';
import { exerciseNameRows } from './exercise-name-rows';
import { exerciseNameForSource } from './exercise-names';
import { exerciseNaming } from './exercise-naming';

const exercise = (id: string, ar: string, en: string) => ({ id, name: { ar, en } });

const pushup = exercise('pushup', 'ضغط أرضي', 'Push-up');
const chinUp = exercise('chin_up', 'عقلة معكوسة', 'Chin-up');
/**
 * Two spaces or a hyphen fold to the same key, "chin up", so this import shares the country names
 * of chin_up. Such a shared name gets the import's own number, «(٣)», put behind it.
 */
const importedChinUp = exercise('wger_152', 'عقلة معكوسة (٣)', 'Chin  Up');
const plank = exercise('plank', 'بلانك', 'Plank');
const wallSlide = exercise('wall_slide', 'زحلقة الدراعين على الحيطة قاعد', 'Wall slide');
const calfRaise = exercise('dataset_1373', 'سمانة واقف', 'Standing bodyweight calf raise');
const press = exercise('dataset_0405', 'كتف دمبل قاعد', 'Seated dumbbell shoulder press');
const curl = exercise('everkinetic_1007', 'سكوات وباي دمبل', 'Dumbbell squat and curl');
const inclineBench = exercise('wger_1467', 'بنش بار مايل ضيق', 'Incline close-grip barbell bench press');
const benchCurl = exercise('incline_db_curl', 'باي دمبل على بنش مايل', 'Incline dumbbell curl');
const legPressCalf = exercise('leg_press_calf_raise', 'سمانة على الليج بريس', 'Leg press calf raise');
const hipThrust = exercise('db_hip_thrust', 'هيب ثرست دمبل', 'Dumbbell hip thrust');
/**
 * No name here repeats or holds Latin letters, so each row keeps the Arabic name given above.
 */
const rows = exerciseNameRows([
  pushup,
  chinUp,
  importedChinUp,
  plank,
  wallSlide,
  calfRaise,
  press,
  curl,
  inclineBench,
  benchCurl,
  legPressCalf,
  hipThrust,
]);
const naming = exerciseNaming(rows);

describe('arabicExerciseName', () => {
  // No country means standard Arabic, and so does YE, which has no table. SA keeps the short «باي»
  // while MA gets «بايسبس», as only SA is among SHORT_MUSCLE_COUNTRIES. In the leg press calf
  // raise, the words for the machine give way to the country's own name for leg_press.
  const cases: [typeof pushup, country: string | undefined, expected: string][] = [
    [pushup, 'EG', 'ضغط أرضي'],
    [pushup, 'SA', 'بوش أب'],
    [pushup, 'JO', 'ضغط أرضي'],
    [pushup, 'DZ', 'بومب'],
    [plank, 'MA', 'غيناج'],
    [plank, 'SA', 'بلانك'],
    [chinUp, 'KW', 'عقلة بقبضة معكوسة'],
    [importedChinUp, 'EG', 'عقلة معكوسة (٣)'],
    [importedChinUp, 'KW', 'عقلة بقبضة معكوسة (٣)'],
    [wallSlide, undefined, 'انزلاق الذراعين على الحائط جالسًا'],
    [wallSlide, 'YE', 'انزلاق الذراعين على الحائط جالسًا'],
    [calfRaise, 'SA', 'رفع السمانة واقفًا'],
    [press, 'SA', 'ضغط الكتف بالدمبل جالسًا'],
    [curl, 'SA', 'سكوات وباي بالدمبل'],
    [inclineBench, undefined, 'ضغط الصدر بالبار على مقعد مائل بقبضة ضيقة'],
    [inclineBench, 'SA', 'بنش بالبار على مقعد مائل بقبضة ضيقة'],
    [benchCurl, 'SA', 'باي بالدمبل على مقعد مائل'],
    [curl, 'MA', 'سكوات وبايسبس بالهالتير'],
    [chinUp, 'MA', 'تراكسيون بقبضة معكوسة'],
    [legPressCalf, undefined, 'رفع السمانة على جهاز دفع الساقين'],
    [legPressCalf, 'SA', 'رفع السمانة على ليق برس'],
    [hipThrust, 'YE', 'دفع الحوض بالدمبل'],
    [hipThrust, 'SA', 'هيب ثرست بالدمبل'],
  ];
  it.each(cases)('$name.en in %s', (named, country, expected) => {
    expect(naming.arabicExerciseName(named, country)).toBe(expected);
  });

  it('keeps the own name of an exercise that was renamed or is unknown', () => {
    // One capital is enough to count as renamed, since a row is matched to its exercise by the
    // exact names.
    const renamed = exercise('pushup', 'ضغط أرضي', 'Push-Up');
    // Without a row even «قاعد» stays, which the wall slide above turns into «جالسًا».
    const unknown = exercise('mine', 'تمريني وانا قاعد', 'Mine');
    expect(naming.arabicExerciseName(renamed, 'SA')).toBe('ضغط أرضي');
    expect(naming.arabicExerciseName(unknown, 'SA')).toBe('تمريني وانا قاعد');
  });
});

describe('exerciseNameForSource', () => {
  it('knows an exercise by both of its names only', () => {
    expect(naming.exerciseNameForSource('ضغط أرضي', 'Push-up', 'AE')).toBe('بوش أب');
    // Each name exists, but they belong to two exercises, and the look-up key joins both
    // languages.
    expect(naming.exerciseNameForSource('ضغط أرضي', 'Plank', 'AE')).toBeUndefined();
    expect(naming.exerciseNameForSource('حفظ', 'Save', 'AE')).toBeUndefined();
  });
});

it('finds the exercises that a text names in both languages', () => {
  // Cuts the text at the returned positions, so that wrong offsets fail as well as wrong names.
  const within = (ar: string, en: string) =>
    naming.exerciseNamesWithin(ar, en, 'KW').map(({ start, end, name }) => [ar.slice(start, end), name]);
  // Longer names are tried first, so the number belongs to the match, and the search goes on
  // behind it.
  expect(within('واقف: «عقلة معكوسة (٣)»، ضغط أرضي.', 'Stalled: “Chin  Up”, Push-up.')).toEqual([
    ['عقلة معكوسة (٣)', 'عقلة بقبضة معكوسة (٣)'],
    ['ضغط أرضي', 'بوش أب'],
  ]);
  // The Arabic words are there, but the English text names no push-up.
  expect(within('ضغط أرضي الجيران', 'The pressure of the ground')).toEqual([]);
  // Names are looked up by their whole first word, and «بلانكات» is another word than «بلانك».
  expect(within('بلانكات', 'Planks')).toEqual([]);
  expect(within('ضغط أرضي', 'Push-up bars')).toEqual([]);
  // Here the Arabic name is only part of the text, so the English decides: without "push-up bar"
  // no push-up is left.
  expect(within('البيت من غير ضغط أرضي', 'Home, no push-up bar')).toEqual([]);
});

describe('exerciseCountryAliases', () => {
  it('lists every name once, from near to far', () => {
    // The Egyptian name comes first, then the extra aliases, the Gulf and Maghreb names and last
    // the regional English. The Levantine name equals the first one and drops out as a repeat.
    const names = ['ضغط أرضي', 'pompes', 'بومبات', 'ضغط', 'بوش أب', 'بومب', 'Press-up'];
    expect(naming.exerciseCountryAliases(pushup)).toEqual(names);
  });

  it('has only English names for an exercise without a row', () => {
    // GB and IE both say "press-up", which is listed once; the unchanged English name is left out.
    expect(naming.exerciseCountryAliases(exercise('mine', 'ضغط', 'My push-up'))).toEqual(['My press-up']);
  });
});

/**
 * The list must match exactly: a word that no catalog name uses any more fails the test just as a
 * new one does.
 */
const SOUND_ENGLISH = [
  // What gyms and newspapers write from Riyadh to Rabat, as no Arabic word is as clear.
  'سكوات لانج ديدلفت بلانك كرنش بربي كارديو بايسبس ترايسبس كلين سناتش جيرك دمبل كيتلبل كيبل سميث',
  // Arabic has these too: places, animals, games.
  'روماني هندي كوبنهاجن برونكو أطلس كوبرا غوريلا بولينج تنس',
  // "Close" and "burpee" only sound like them.
  'جالس بأربع',
].flatMap((words) => words.split(' '));

/** The consonants that a word has in either script: "hammer" and «هامر» are both "hmr". */
const consonants = (word: string): string =>
  [
    [/sh|ch|c(?=[ei])|[szسزصش]/g, 'S'],
    [/th|[dتثطدض]/g, 't'],
    [/ph|[vفڤ]/g, 'f'],
    [/[pب]/g, 'b'],
    [/[cqgjxقكجغ]/g, 'k'],
    [/[هح]/g, 'h'],
    [/ل/g, 'l'],
    [/م/g, 'm'],
    [/ن/g, 'n'],
    [/ر/g, 'r'],
    [/[^Stfbkhlmnr]|(.)(?=\1)/g, ''],
  ].reduce((letters, [found, letter]) => letters.replace(found as RegExp, letter as string), word);

it('calls an exercise in Arabic by an English word only where that is what everybody says', () => {
  const english = EXERCISES.flatMap(({ name }) => {
    // "squat" and «سكوات» both come down to "Skt", which is how a borrowed word is recognised.
    const sounds = new Set((name.en.toLowerCase().match(/[a-z]+/g) ?? []).map(consonants));
    const words = exerciseNameForSource(name.ar, name.en, 'standard')?.match(/\p{L}+/gu) ?? [];
    // Takes off a leading «و» and the article, then skips words of one or two consonants, which
    // match too easily: «بار» is just "br".
    return words
      .map((word) => word.replace(/^و?(?:ب?ال|لل)?/, ''))
      .filter((word) => consonants(word).length > 2 && sounds.has(consonants(word)));
  });
  expect(new Set(english)).toEqual(new Set(SOUND_ENGLISH));
});
