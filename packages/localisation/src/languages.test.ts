import { afterEach, describe, expect, it } from 'vitest';
import { setLanguagePack } from './language-pack';
import { CORE_KEYS, catalogTag, catalogText, LANGUAGE_CATALOGS, languageCatalog } from './languages';

afterEach(() => setLanguagePack(null));

it.each([
  ['fr-CA', 'fr'],
  ['pt', 'pt'],
  ['pt-PT', 'pt'],
  ['pt-BR', 'pt-BR'],
  ['pt-Latn-BR', 'pt-BR'],
  ['fa-Arab', 'fa'],
  ['zh', 'zh-Hans'],
  ['zh-CN', 'zh-Hans'],
  ['zh-TW', 'zh-Hant'],
  ['zh-HK', 'zh-Hant'],
  ['zh-MO', 'zh-Hant'],
  ['zh-Hant-CN', 'zh-Hant'],
  ['zh-Latn', undefined],
  ['ms-Arab', undefined],
  ['sr-Latn', undefined],
  ['en-US', undefined],
  ['ar-EG', undefined],
  ['constructor', undefined],
])('the catalog of %s is %s', (tag, catalog) => {
  expect(catalogTag(tag)).toBe(catalog);
});

describe('catalogText', () => {
  it('takes a core text from the catalog, and the capital W of one button as the same text', () => {
    const french = catalogText('Start workout', 'fr');
    expect(french).toBe('Démarrer l’entraînement');
    expect(catalogText('Start Workout', 'fr')).toBe(french);
    expect(catalogText('start workout', 'fr')).toBeUndefined();
    expect(catalogText('toString', 'fr')).toBeUndefined();
    expect(catalogText('Settings', 'en-GB')).toBeUndefined();
  });

  it('prefers the installed pack of that very language', () => {
    const messages = { Settings: 'Optionen', 'Chest day': 'Brusttag' };
    setLanguagePack({ v: 1, tag: 'de', coverage: 0.1, messages });
    expect(catalogText('Settings', 'de-AT')).toBe('Optionen');
    expect(catalogText('Chest day', 'de-AT')).toBe('Brusttag');
    expect(catalogText('Save', 'de-AT')).toBe('Speichern');
    expect(catalogText('Settings', 'nl')).toBe('Instellingen');
  });
});

describe('the built-in catalogs', () => {
  const scripts: Record<string, RegExp> = {
    Latn: /\p{Script=Latin}/u,
    Cyrl: /\p{Script=Cyrillic}/u,
    Grek: /\p{Script=Greek}/u,
    Thai: /\p{Script=Thai}/u,
    Deva: /\p{Script=Devanagari}/u,
    Beng: /\p{Script=Bengali}/u,
    Arab: /\p{Script=Arabic}/u,
    Hebr: /\p{Script=Hebrew}/u,
    Hans: /\p{Script=Han}/u,
    Hant: /\p{Script=Han}/u,
    Jpan: /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u,
    Kore: /\p{Script=Hangul}/u,
  };

  it.each(Object.entries(LANGUAGE_CATALOGS))('%s is written in its own script', (_tag, catalog) => {
    const foreign = Object.values(catalog.messages).filter((text) => !scripts[catalog.script]?.test(text));
    expect(foreign).toEqual([]);
  });

  it('refuse a list that is short or has a blank', () => {
    const complete = CORE_KEYS.map(() => 'x');
    expect(() => languageCatalog('X', 'Xish', 'Latn', complete)).not.toThrow();
    for (const gappy of [complete.slice(1), [...complete.slice(1), ' ']]) {
      expect(() => languageCatalog('X', 'Xish', 'Latn', gappy)).toThrow(
        'Incomplete core language catalog: Xish',
      );
    }
  });
});
