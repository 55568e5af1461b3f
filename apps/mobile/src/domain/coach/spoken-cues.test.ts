/*
 * Checks what the coach says aloud: the text of a cue, the language of the voice that reads it,
 * and how it reaches the browser's speech functions. The language pack and the stubbed globals are
 * shared by the whole module, so they are reset after each test.
 */
import { setLanguagePack } from '@velmo/localisation';
import { afterEach, expect, test, vi } from 'vitest';
import { type NextSet, nextSetCue, speakCue, speechCue } from './spoken-cues';

afterEach(() => {
  setLanguagePack(null);
  vi.unstubAllGlobals();
});

const TEN = { ar: 'فاضل عشر ثواني', en: 'Ten seconds' };
const SQUAT = { ar: 'سكوات', en: 'Squat' };

test('a text is read by a voice of its own language', () => {
  expect(speechCue(TEN, 'ar-EG', 'ar-EG')).toEqual({ text: TEN.ar, language: 'ar-EG' });
  expect(speechCue(TEN, 'en', 'en-GB')).toEqual({ text: TEN.en, language: 'en-GB' });
  // No voice knows Egyptian Arabic by its own code.
  expect(speechCue(TEN, 'ar-EG', 'arz').language).toBe('ar-EG');
  // The same words in both fields mark a text that was written in the user's language already, so
  // it keeps the French voice without a translation.
  const reply = 'Bravo !';
  expect(speechCue({ ar: reply, en: reply }, 'en', 'fr')).toEqual({ text: reply, language: 'fr' });
});

test('a language without a translation hears the English text in English', () => {
  const pack = { v: 1 as const, tag: 'fr', coverage: 1, messages: { 'Ten seconds': 'Dix secondes' } };
  // With no entry for the cue the English words remain, and a French voice must not read them.
  setLanguagePack({ ...pack, messages: {} });
  expect(speechCue(TEN, 'en', 'fr')).toEqual({ text: 'Ten seconds', language: 'en' });
  setLanguagePack(pack);
  expect(speechCue(TEN, 'en', 'fr')).toEqual({ text: 'Dix secondes', language: 'fr' });
});

// A time wins over reps when a set has both, as in the second case, and a load of 0 is left out
// instead of being read as zero kilos.
test.each<[Omit<NextSet, 'name' | 'unit'>, string, string]>([
  [{ reps: 8, load: 60 }, 'Next: Squat, 8 reps at 60 kilos.', 'الجاي: سكوات، ٨ عدّات بوزن ٦٠ كيلو.'],
  [
    { seconds: 30, reps: 8, side: 'left' },
    'Next: Squat, left side, 30 seconds.',
    'الجاي: سكوات، الناحية الشمال، ٣٠ ثانية.',
  ],
  [{ reps: 12, load: 0 }, 'Next: Squat, 12 reps.', 'الجاي: سكوات، ١٢ عدّة.'],
])('announces %o', (set, en, ar) => {
  expect(nextSetCue({ name: SQUAT, unit: 'kg', ...set })).toEqual({ ar, en });
});

test('speaks instead of what is being said, and does without a voice', async () => {
  // No speech function has been stubbed yet, so the answer is false and nothing is thrown.
  expect(await speakCue(TEN, 'en')).toBe(false);

  const said: string[] = [];
  class Utterance {
    lang = '';
    rate = 0;
    constructor(readonly text: string) {}
  }
  vi.stubGlobal('SpeechSynthesisUtterance', Utterance);
  vi.stubGlobal('speechSynthesis', {
    cancel: () => said.push('stop'),
    speak: ({ text, lang, rate }: Utterance) => said.push(`${text} ${lang} ${rate}`),
  });
  expect(await speakCue(TEN, 'ar-EG', 'ar-EG')).toBe(true);
  expect(await speakCue(TEN, 'en', 'en')).toBe(true);
  // Each cue stops the one before it first, and Arabic is read a little slower than English.
  expect(said).toEqual(['stop', `${TEN.ar} ar-EG 0.95`, 'stop', 'Ten seconds en 1']);
});
