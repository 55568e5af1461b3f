import { readFile } from 'node:fs/promises';
import { localized, MSA_CATALOG, setLanguagePack } from '@velmo/localisation';
import { expect, it, vi } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { loadLanguagePack } from '../../guide/region/language-packs';
import { answerOnPhone } from './answer';

/** No server gives the files that ship with the app, such as the language pack. */
vi.mock('../../../device/assets', () => ({ readTextAsset: (path: string) => readFile(`.${path}`, 'utf8') }));

/** What he says to them is put together of texts, labels and lists. */
const MESSAGES = ['لماذا هذا الوزن؟', 'no dairy no gluten', 'why outdoor running?'];

const wordsOf = (text: string) => text.replace(/\p{M}/gu, '').match(/\p{L}+/gu) ?? [];
/** «هيتغيّر», «بتمرّنها»; but «بيانات» too, which the written texts tell apart. */
const EGYPTIAN =
  /^[وف]?(?:[هب][يتن]\p{L}{2,}|(?<!ف)يت\p{L}{3,}|اللي|ده|دي|كده|عشان|لسه|مش|إزاي|ليه|فين|إيه|دلوقتي|النهارده|كمان|ليك|شوية)$/u;

it.each(MESSAGES)('answers "%s" in Standard Arabic with nothing Egyptian left', async (message) => {
  setLanguagePack(await loadLanguagePack('ar'));
  const standard = new Set(Object.values(MSA_CATALOG).flatMap(wordsOf));
  const answer = answerOnPhone(initialState(), { message, now: '2026-06-10T08:00:00.000Z', forCloud: false });
  if (!answer) throw new Error('No answer');
  const { reply, review } = answer;
  const shown = [reply, ...review.choices.map(({ name }) => name), ...(review.engine?.lines ?? [])];
  const words = shown.flatMap(({ ar, en }) => wordsOf(localized(ar, en, 'ar')));
  expect(words.filter((word) => EGYPTIAN.test(word) && !standard.has(word))).toEqual([]);
});
