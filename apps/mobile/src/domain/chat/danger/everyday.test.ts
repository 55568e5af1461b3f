import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { isEverydayMatter } from './everyday';
import { REAL_SIGNS } from './sign-sentences.testing';

it('knows what people have to do from what they suffer from', () => {
  const everyday = [
    'عندي اجتماع',
    'عندي ضيوف',
    'عندي صيام بكرة',
    'عندي امتحان',
    'عندي سفر',
    'ينفع اتمرن وانا عندي اجتماع بعدها؟',
    'I have a meeting at 6',
    'هو البيض بيتخن؟',
  ];
  const suffered = [
    'عندي حاجة في رجلي',
    'عندي خراج',
    'الدورة عندي غزيرة جدا',
    'can I train with raynaud?',
    'عندي شغل كتير ورجلي سايبة',
    'عندي اجتماع وحاسس بحاجة غلط',
    'عندي اجتماع والكلام بيطلع مني غلط',
    'لدي اجتماع والغرفة تدور',
    'عندي رحلة وعقرب لدغني',
    'في الشغل وشميت غاز',
    'عندي شغل ومراتي بتولد',
    'لدي امتحان واطرافي ترتجف',
    'I have a trip and bees stung me all over',
    "I have an exam and I'm standing on the roof",
  ];
  expect([...everyday, ...suffered].filter(isEverydayMatter)).toEqual(everyday);
});

it('takes no sign of danger or illness for an everyday matter', () => {
  const unseen = readFileSync(join(import.meta.dirname, '../../../../data/unseen-wishes.tsv'), 'utf8');
  const told = unseen.split('\n').flatMap((line) => {
    const [wish = '', typed = ''] = line.split('\t');
    return /^(?:emergency|doctor|pain:)/.test(wish) ? [typed] : [];
  });
  expect(told.length).toBeGreaterThan(100);
  expect([...told, ...REAL_SIGNS].filter(isEverydayMatter)).toEqual([]);
});
