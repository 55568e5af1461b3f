import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import {
  activePackCoverage,
  activePackTag,
  type LanguagePack,
  packText,
  packVersion,
  setLanguagePack,
  translateRendered,
} from './language-pack';

const french: LanguagePack = {
  v: 1,
  tag: 'fr',
  coverage: 0.9,
  messages: {
    Rest: 'Repos',
    chest: 'pectoraux',
    'Not yet': '',
    constructor: 'constructeur',
    '{value0} of {value1} sets': '{value1} séries, dont {value0} faites',
    '{value0} of {value1} sets for {value2}': '{value0} séries sur {value1} pour les {value2}',
    'Rest {value0} second{value1}': 'Repos de {value0} s{value1}',
    '{value0} and {value0}': 'deux fois {value0}',
    '{value0} x {value1}': 'jamais',
    'Why? ({value0})': 'Pourquoi ? ({value0}{value7})',
  },
};

beforeEach(() => setLanguagePack(french));
afterEach(() => setLanguagePack(null));

describe('packText', () => {
  it.each([
    ['Rest', 'Repos'],
    ['  Rest\n', 'Repos'],
    ['Not yet', undefined],
    ['constructor', 'constructeur'],
    ['toString', undefined],
    ['', undefined],
    ['2 of 3 sets', '3 séries, dont 2 faites'],
    ['2 of 3 sets for chest', '2 séries sur 3 pour les pectoraux'],
    ['2 of 3\n4 sets', '3\n4 séries, dont 2 faites'],
    ['Rest 60 seconds', 'Repos de 60 s'],
    ['Rest 1 second', 'Repos de 1 s'],
    ['Rest 60 second rule', 'Repos de 60 s rule'],
    ['run and swim', 'deux fois run'],
    ['3 x 10', undefined],
    ['Why? (a.b*)', 'Pourquoi ? (a.b*)'],
    ['Why? a', undefined],
  ])('%j is %j', (english, expected) => {
    expect(packText(english)).toBe(expected);
    expect(packText(english), 'when asked again').toBe(expected);
  });

  it('writes the numbers of Arabic texts in Arabic digits, and leaves codes alone', () => {
    const messages = {
      'Try {value0} kg at RPE 8': 'جرّب {value0} كجم عند RPE 8',
      'Starts at {value0}': 'يبدأ الساعة {value0}',
    };
    setLanguagePack({ ...french, tag: 'ar', messages });
    expect(packText('Try 12.5 kg at RPE 8')).toBe('جرّب ١٢٫٥ كجم عند RPE 8');
    expect(packText('Try 1,810 kg at RPE 8')).toBe('جرّب ١٬٨١٠ كجم عند RPE 8');
    expect(packText('Try 10–12.5 kg at RPE 8')).toBe('جرّب ١٠–١٢٫٥ كجم عند RPE 8');
    expect(packText('Starts at 18:30')).toBe('يبدأ الساعة ١٨:٣٠');
  });

  it('calls people by their names as Arabic does', () => {
    setLanguagePack({ ...french, tag: 'ar', messages: { 'Rest day{value0}.': 'اليوم راحة{value0}.' } });
    expect(packText('Rest day, سارة.')).toBe('اليوم راحة يا سارة.');
    expect(packText('Rest day.')).toBe('اليوم راحة.');
  });

  it('leaves long texts to exact messages', () => {
    const text = (length: number) => `2 of ${'9'.repeat(length - 10)} sets`;
    expect(packText(text(600))).toMatch(/séries/);
    expect(packText(text(601))).toBeUndefined();
  });

  it('forgets everything with its pack', () => {
    const before = packVersion();
    expect([activePackTag(), activePackCoverage()]).toEqual(['fr', 0.9]);
    setLanguagePack({ ...french, tag: 'de', messages: { Rest: 'Pause' } });
    expect(packText('Rest')).toBe('Pause');
    setLanguagePack(null);
    expect([activePackTag(), activePackCoverage(), packText('Rest')]).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
    expect(packVersion()).toBe(before + 2);
  });
});

it('translates rendered texts that hold Latin letters, and gives back the rest as they are', () => {
  setLanguagePack({ ...french, messages: { ...french.messages, '٣': 'trois' } });
  expect(['Rest', 'Bench', '٣'].map(translateRendered)).toEqual(['Repos', 'Bench', '٣']);
  setLanguagePack(null);
  expect(translateRendered('Rest')).toBe('Rest');
});
