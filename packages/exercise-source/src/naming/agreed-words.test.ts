import { exerciseNameRows, exerciseNaming } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { agreedNames } from './agreed-words';

describe('agreedNames', () => {
  it.each([
    ['خلفيات جهاز نايم (٢)', 'رجل خلفي جهاز وانت نايم (٢)', 'ثني الساقين بالجهاز منبطحًا (٢)'],
    ['رفرفة كيبل أمامي', 'رفرفة أمامية بالكيبل', 'رفرفة أمامية بالكيبل'],
    ['رفرفة خلفي دمبل قاعد', 'رفرفة كتف خلفي بالدمبل وانت قاعد', 'رفرفة خلفية بالدمبل جالسًا'],
    ['رفع رجل متعلق', 'رفع الرجلين وانت متعلق', 'رفع الساقين معلّقًا'],
    [
      'بلانش بركب متنية وضهر مفرود',
      'بلانش وركبك متنية وضهرك مفرود',
      'الثبات الأفقي على اليدين والركبتان مثنيتان والظهر مفرود',
    ],
    ['باي زجزاج ضيق معكوس', 'باي بار زجزاج بقبضة ضيقة معكوسة', 'بايسبس بالبار المتعرّج بقبضة ضيقة معكوسة'],
    ['ليج بريس واسع', 'ليج بريس ورجليك مفتوحة', 'دفع الساقين بالجهاز والقدمان متباعدتان'],
    ['باي دمبل قاعد', 'باي دمبل قاعد', 'بايسبس بالدمبل جالسًا'],
  ])('%s', (ar, egyptian, standard) => {
    const exercise = { id: 'any', name: { ar, en: 'Any' } };
    const { arabicExerciseName } = exerciseNaming(exerciseNameRows([exercise], agreedNames([exercise])));
    expect(arabicExerciseName(exercise, 'EG')).toBe(egyptian);
    expect(arabicExerciseName(exercise, 'standard')).toBe(standard);
  });
});
