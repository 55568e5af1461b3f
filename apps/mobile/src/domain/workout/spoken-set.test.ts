import { expect, test } from 'vitest';
import { parseVoiceSet, type VoiceSet } from './spoken-set';

const KG = { unit: 'kg' } as const;

test.each<[string, VoiceSet | null]>([
  ['١٠ عدات ٣٠ كيلو', { reps: 10, load: 30, ...KG }],
  ['10 reps 30 kilos', { reps: 10, load: 30, ...KG }],
  ['Ten reps, thirty kilos.', { reps: 10, load: 30, ...KG }],
  ['100kg', { load: 100, ...KG }],
  ['50 lbs for 8', { reps: 8, load: 50, unit: 'lb' }],
  ['7.5 kg', { load: 7.5, ...KG }],
  ['٧٫٥ كيلو، ١٢ عدة', { reps: 12, load: 7.5, ...KG }],
  ['٢٢,٥ كيلو ٨ عدات', { reps: 8, load: 22.5, ...KG }],
  ['عشر عدات بستين كيلو', { reps: 10, load: 60, ...KG }],
  ['١٠ عدات ب٦٠ كيلو', { reps: 10, load: 60, ...KG }],
  ['6 reps rpe 8', { reps: 6, rir: 2 }],
  ['60 kg 8', { reps: 8, load: 60, ...KG }],
  ['60 kg 8 10', { load: 60, ...KG }],
  ['10 reps 60', { reps: 10, load: 60 }],
  ['٦٠ ١٠ تكرارات', { reps: 10, load: 60 }],
  ['8', { reps: 8 }],
  ['5 x 100', { reps: 5, load: 100 }],
  ['5×100', { reps: 5, load: 100 }],
  ['3x10', { reps: 3, load: 10 }],
  ['100 for 5', { reps: 5, load: 100 }],
  ['forty for five', { reps: 5, load: 40 }],
  ['250 reps 60 kg', { load: 60, ...KG }],
  ['250 reps', null],
  ['1200 kg', null],
  ['11 left', null],
  ['hello', null],
  [' ', null],
])('reads "%s"', (phrase, set) => {
  expect(parseVoiceSet(phrase)).toEqual(set);
});

test.each([
  ['twenty five reps', 'reps', 25],
  ['twenty-five reps', 'reps', 25],
  ['six reps', 'reps', 6],
  ['تمن عدات', 'reps', 8],
  ['one hundred kilos', 'load', 100],
  ['a hundred and twenty five kilos', 'load', 125],
  ['two hundred ten kilos', 'load', 210],
  ['ميه وعشرين كيلو', 'load', 120],
  ['مية وخمسة وعشرين كيلو', 'load', 125],
  ['ميتين وخمسين كيلو', 'load', 250],
  ['خمسة وعشرين كيلو', 'load', 25],
  ['100 وعشرين كيلو', 'load', 120],
  ['ten and a half kilos', 'load', 10.5],
  ['12 ونص كيلو', 'load', 12.5],
  ['١٢ كيلو ونص', 'load', 12.5],
  ['45 seconds', 'seconds', 45],
  ['٣٠ دقيقة', 'seconds', 1800],
  ['one and a half minutes', 'seconds', 90],
  ['1 minute 30 sec', 'seconds', 90],
] as const)('the number of "%s" is %s: %f', (phrase, field, value) => {
  const { unit: _, ...numbers } = parseVoiceSet(phrase) ?? {};
  expect(numbers).toEqual({ [field]: value });
});

test('Arabic numbers without "and" between them are two', () => {
  expect(parseVoiceSet('ستين كيلو تمانية')).toEqual({ load: 60, ...KG, reps: 8 });
  expect(parseVoiceSet('تمانية ستين')).toEqual({ reps: 8, load: 60 });
});

test.each([
  '8 reps 2 left',
  '8 reps two left',
  '8 reps with 2 reps in reserve',
  '8 reps rir 2',
  '٨ عدات فاضل ٢',
  '٨ عدات فاضل اتنين',
  '٨ فاضل ٢',
  '٢ فاضل ٨ عدات',
  'فاضل ٢ وعملت ٨ عدات',
])('"%s" leaves two of ten', (phrase) => {
  expect(parseVoiceSet(phrase)).toEqual({ reps: 8, rir: 2 });
});

test('takes what changed since the last time with it', () => {
  for (const phrase of [
    'same as last time',
    'same as the last',
    'زي المرة اللي فاتت',
    'نفس اللي فات',
    'مثل المرة السابقة',
  ]) {
    expect(parseVoiceSet(phrase), phrase).toEqual({ sameAsLast: true });
  }
  expect(parseVoiceSet('same as last one but 12 reps')).toEqual({ sameAsLast: true, reps: 12 });
});
