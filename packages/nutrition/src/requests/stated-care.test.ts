/*
 * Checks which sentences make `statedCare` name a condition, and which that only sound alike leave
 * it undefined.
 */
import { expect, it } from 'vitest';
import { statedCare } from './stated-care';

// Near misses guard the patterns: "١٥" is an age before "سنة" but not before "كيلو", and kidney
// beans are food.
it.each([
  ['أنا حامل وعايزة أخس أسرع', 'pregnancy'],
  ["I'm pregnant, new plan please", 'pregnancy'],
  ['مرضعة وعايزة خطة أرخص', 'breastfeeding'],
  ['بقيت أتقيأ بعد الأكل، عندي اضطراب أكل', 'eating_disorder'],
  ['عندي السكر وعايز نشويات أقل', 'medical'],
  ['أكل مناسب للكلى', 'medical'],
  ['عندي ١٥ سنة وعايز أخس بسرعة', 'minor'],
  ["I'm 16 and want more protein", 'minor'],
  ['مش حامل، عايزة بروتين أكتر', undefined],
  ['عندي ١٥ كيلو زيادة', undefined],
  ["I'm 17 kg over my goal", undefined],
  ['أكلي كله سكريات، خليها أرخص', undefined],
  ['من غير سكر', undefined],
  ['عندي سكر وزيت ودقيق أعمل إيه', undefined],
  ['I have kidney beans at home, what can I cook?', undefined],
])('%s: %s', (said, care) => {
  expect(statedCare(said)).toBe(care);
});
