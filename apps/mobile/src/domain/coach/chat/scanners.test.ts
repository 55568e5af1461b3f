/*
 * Holds the scanners of a chat message to worked examples in English and several kinds of Arabic:
 * folding, splitting into clauses, body parts, injuries, weeks, frequencies and exercises. In most
 * tests the typed text is folded before a scanner sees it, since the word patterns are written for
 * folded text. Splitting into clauses and taking out a frequency get it as typed. Many rows are
 * near misses that have to stay unread.
 */
import { describe, expect, it, test } from 'vitest';
import { musclesIn, regionsIn, tellsOfInjury } from './body-words';
import { clausesOf } from './clauses';
import { exercisesNamedIn } from './exercise-names';
import { foldMessage as fold } from './fold-message';
import { parseWeeks, trainingFrequencyIn, withoutFrequency } from './time-words';

// The word patterns know one spelling: a stretched letter shrinks, a curly apostrophe becomes
// straight and capitals become small.
test('a message is folded as people type it', () => {
  expect(fold('أنا تعباااان')).toBe('انا تعبان');
  expect(fold('I can’t')).toBe("i can't");
});

// A number word turns into digits only where it counts something. "ست الكل" and "one more time"
// keep theirs, and a prefix stays on its number, as in "ل100".
test.each([
  ['تلات أيام', '3 ايام'],
  ['تمانيه اسابيع', '8 اسابيع'],
  ['خمسة وعشرين دقيقة', '25 دقيقه'],
  ['ساعة وعشر دقايق', 'ساعه و10 دقايق'],
  ['لمية كيلو', 'ل100 كيلو'],
  ['forty-five minutes', '45 minutes'],
  ['تلت ساعة', 'تلت ساعه'],
  ['ست الكل', 'ست الكل'],
  ['one more time', 'one more time'],
  ['لحد ٢٠ يناير', 'لحد 20 يناير'],
  ['ربعة ديال الايام فالسيمانة', '4 ايام في الاسبوع'],
  ['وننحي البلانك', 'وشيل البلانك'],
  ['أنا وحيد', 'انا وحيد'],
])('"%s" is read as "%s"', (typed, folded) => {
  expect(fold(typed)).toBe(folded);
});

// The dots of "142.5" and "p.m." end nothing. A "و" parts two statements, but not two muscles or
// "ساعة و نص".
test.each([
  ['squat max 142.5, rest', ['squat max 142.5', 'rest']],
  ['at 8 p.m. and no legs', ['at 8 p.m.', 'no legs']],
  ['ركبتي واجعاني و معنديش وقت', ['ركبتي واجعاني', 'معنديش وقت']],
  ['more chest. less legs', ['more chest', 'less legs']],
  ['ركبتي واجعاني ومعنديش غير ساعة و نص', ['ركبتي واجعاني', 'معنديش غير ساعة و نص']],
  ['صدري وكتفي', ['صدري وكتفي']],
])('"%s" comes apart', (text, clauses) => {
  expect(clausesOf(text)).toEqual(clauses);
});

// A short word inside a longer one is no muscle: "back" in "backpack", "core" in "score".
describe('the body', () => {
  test.each<[string, readonly string[]]>([
    ['rear delts', ['deltoid_posterior', 'deltoid_lateral']],
    ['chest back arms legs', ['chest', 'lats', 'upper_back', 'biceps', 'triceps', 'quadriceps']],
    ['backpack', []],
    ['ساعدني', []],
    ['score', []],
    ['عايز أكبّر صدري ورجليا', ['chest', 'quadriceps', 'hamstrings', 'glutes']],
  ])('"%s" names the muscles %j', (text, muscles) => {
    expect(musclesIn(fold(text))).toEqual(muscles);
  });

  // The order counts and isn't that of the message: "ضهري وكتفي" names the back first, yet the
  // shoulder comes first.
  test.each<[string, readonly string[]]>([
    ['وركبتي', ['knee']],
    ['my back, again', ['lower_back']],
    ['ضهري وكتفي', ['shoulder', 'lower_back']],
    ['الحوض', ['hip']],
  ])('"%s" names the places %j', (text, regions) => {
    expect(regionsIn(fold(text))).toEqual(regions);
  });

  // "Pulled" needs a body part and not a weight, and a knee wrap is gear.
  test.each([
    ['I pulled my hamstring', true],
    ['I pulled 140 kg', false],
    ['tweak my plan', false],
    ['عندي إصابة في الكتف', true],
    ['أصابعي', false],
    ['رباط ركبة', false],
  ])('"%s" tells of an injury: %s', (text, isInjury) => {
    expect(tellsOfInjury(fold(text))).toBe(isInjury);
  });
});

// A month counts as 4 weeks and 12 is the most, so 20 weeks give 12. Zero gives undefined, and so
// does "since last week", which tells when it began.
test.each([
  ['hurt my back for 2 weeks', 2],
  ['for 20 weeks', 12],
  ['0 weeks', undefined],
  ['2 months', 8],
  ['شهرين', 8],
  ['a month', 4],
  ['next week', 1],
  ['٣ أسابيع', 3],
  ['whenever', undefined],
  ['my shoulder has hurt since last week', undefined],
  ['كتفي بيوجعني من الأسبوع اللي فات', undefined],
])('"%s" lasts %s weeks', (text, weeks) => {
  expect(parseWeeks(fold(text))).toBe(weeks);
});

test.each([
  ['3 days a week', { days: 3, thisWeekOnly: false }],
  ['3 days this week', { days: 3, thisWeekOnly: true }],
  ['3x/week', { days: 3, thisWeekOnly: false }],
  ['٤ أيام في الأسبوع', { days: 4, thisWeekOnly: false }],
  ['مرتين في الأسبوع', { days: 2, thisWeekOnly: false }],
  ['8 days a week', undefined],
])('"%s" is a frequency', (text, frequency) => {
  expect(trainingFrequencyIn(fold(text))).toEqual(frequency);
});

// The "a week" of a frequency is no length of time, so it is taken out first and only "6 weeks" is
// left to read.
it('takes no frequency for a duration', () => {
  expect(parseWeeks(withoutFrequency('3 days a week for 6 weeks'))).toBe(6);
  expect(parseWeeks(withoutFrequency('one more day a week'))).toBeUndefined();
  expect(parseWeeks(withoutFrequency('رجل مره واحده ف الاسبوع'))).toBeUndefined();
});

// Lifts come in the order they are named, also those that are refused: "لا سكوات" still finds the
// squat. What is done with them is for the caller to decide.
it('finds exercises by what people call them', () => {
  const firstIn = (typed: string) => exercisesNamedIn(fold(typed)).map(([id]) => id);
  expect(firstIn('my legs')).toEqual([]);
  expect(firstIn('the bench please')).toEqual(['barbell_bench']);
  expect(firstIn('zorbo lift')).toEqual([]);
  expect(firstIn('لا سكوات ولا الديدلفت')).toEqual(['barbell_squat', 'barbell_deadlift']);
  expect(firstIn('دمبل برس بدل البنش')).toEqual(['db_bench', 'barbell_bench']);
  expect(firstIn('face pulls and lateral raises')).toEqual(['face_pull', 'db_lateral_raise']);
});
