/*
 * Checks how a first name becomes the Latin start of a username. Arabic words are looked up in
 * tables of known names and spelled by rules only when they are missing there, so the cases state
 * the source as well as the letters. The tables are checked too, since a key in another spelling
 * would not be found.
 */
import { usernameCandidates } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { COMMON_FIRST_NAMES, FIRST_NAMES_ABROAD } from './common-first-names';
import { nameScript, normalizeArabicName, transliterateArabic, usernameBase } from './name-script';

// No more than two consonants may stand together: مدرسه gives m, d, r, s, a, then one "a" goes in
// after m and another before s, which makes "madrasa".
it.each([
  ['كتاب', 'katab'],
  ['مدرسه', 'madrasa'],
  ['يوم', 'yom'],
  ['شجره', 'shagra'],
  ['عين', 'ain'],
  ['مستشفي', 'mastashfi'],
  ['سؤال', 'sal'],
  ['هو', 'ho'],
])('%s is spoken "%s"', (word, latin) => {
  expect(transliterateArabic(word)).toBe(latin);
});

// A base needs three letters, so "Al" and ع end up neutral.
it.each([
  ['Gym Rat', 'gym_rat', 'latin'],
  ["D'Arcy-Lee", 'darcylee', 'latin'],
  ['Al', '', 'neutral'],
  ['منى', 'mona', 'dictionary'],
  ['مُنَى', 'mona', 'dictionary'],
  ['فاطمة الزهراء', 'fatma', 'dictionary'],
  ['عبد  الرحمن محمد', 'abdelrahman', 'dictionary'],
  ['بب', 'bab', 'rules'],
  ['شاهيناز 7', 'shahinaz', 'rules'],
  ['ع', '', 'neutral'],
  ['7', '', 'neutral'],
  ['Ольга', '', 'neutral'],
  [' ', '', 'neutral'],
])('"%s" begins a username with "%s" (%s)', (name, base, source) => {
  expect(usernameBase(name)).toEqual({ base, source });
});

// For MA and SA a listed name takes its spelling from abroad, while one made by rules turns "g"
// into "j", except in "gh".
it.each([
  ['هشام', 'hesham', 'hicham', 'hisham'],
  ['منى', 'mona', 'mona', 'mona'],
  ['شجاع', 'shagaa', 'shajaa', 'shajaa'],
])('%s is spelled as in the country: %s, %s, %s', (name, ...spelled) => {
  expect(['EG', 'MA', 'SA'].map((country) => usernameBase(name, country).base)).toEqual(spelled);
});

it('knows 322 names, each in the spelling that is looked up and each with its own', () => {
  const names = Object.entries(COMMON_FIRST_NAMES);
  expect(names).toHaveLength(322);
  expect(names.filter(([arabic]) => arabic.startsWith('عبدال'))).toHaveLength(18);
  expect(new Set(Object.values(COMMON_FIRST_NAMES)).size).toBe(322);
  for (const [arabic, latin] of names) {
    expect(normalizeArabicName(arabic)).toBe(arabic);
    expect(arabic).toMatch(/^[\u0621-\u064A]{2,9}$/);
    expect(latin).toMatch(/^[a-z]{3,11}$/);
    expect(usernameCandidates(latin)[0], arabic).toBe(latin);
  }
  for (const [arabic, spelled] of Object.entries(FIRST_NAMES_ABROAD)) {
    expect(COMMON_FIRST_NAMES).toHaveProperty(arabic);
    expect(spelled.map((latin) => usernameCandidates(latin)[0])).toEqual(spelled);
  }
});

it('tells scripts apart', () => {
  // One Arabic character decides, so the mixed name counts as Arabic.
  expect(['Nour', 'نور', 'Nour نور', '7', ''].map(nameScript)).toEqual([
    'latin',
    'arabic',
    'arabic',
    'other',
    'other',
  ]);
});
