/*
 * Checks which messages count as asking to keep one's own exercises, in Arabic and English, and
 * that the change of setting is offered just to those who don't have it yet.
 */
import { expect, it } from 'vitest';
import { foldMessage } from '../fold-message';
import { keptExercisesAsked } from './kept-exercises-asked';

it('hears who wants to go on with the exercises that they know, and offers it unless it is so', () => {
  // Folds the message first, because the pattern is written for folded spelling.
  const asked = (message: string, varietyPreference: 'balanced' | 'consistent' = 'balanced') =>
    keptExercisesAsked({ varietyPreference }, foldMessage(message));
  for (const message of [
    'ينفع اكمل على نفس تماريني؟',
    'أفضل على تماريني القديمة؟',
    'أقدر أكمل بتماريني؟',
    'Can I keep my own exercises?',
  ]) {
    expect(asked(message)?.line.en).toMatch(/^Yes\./);
    expect(asked(message)?.settings?.change).toEqual({ varietyPreference: 'consistent' });
    expect(asked(message, 'consistent')?.settings).toBeNull();
  }
  // Near misses: another verb, no asking to keep, or something added, which the pattern's anchored
  // end refuses.
  for (const message of [
    'ينفع ألعب نفس التمارين كل يوم؟',
    'عايز نفس التمارين',
    'كمل تماريني',
    'Can I keep my phone on?',
    'Can I keep my exercises with a sore shoulder?',
    'بعد الإصابة ينفع أكمل على تماريني؟',
  ]) {
    expect(asked(message)).toBeUndefined();
  }
});
