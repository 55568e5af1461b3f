/*
 * Runs typed Arabic and English messages through two checks: a broad one that asks whether a
 * message may tell of illness, and the full interpreter, whose safety flags count as a warning.
 * The lists pin both directions, so harmless messages stay quiet and signs of danger are caught.
 * The last test joins the two checks and fails only on messages that both let through.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createDefaultProfile } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { foldMessage } from '../fold-message';
import { interpretCoachLocal } from '../interpret-coach-local';
import { mayBeUnwell } from './likeliest-danger';
import { REAL_SIGNS } from './sign-sentences.testing';

/**
 * The message is folded first here, while interpretCoachLocal is handed the raw text.
 */
const soundsUnwell = (typed: string) => mayBeUnwell(foldMessage(typed));

it('knows what people have to do or want to know from what they suffer from', () => {
  const everyday = [
    'عندي اجتماع',
    'عندي ضيوف',
    'عندي صيام بكرة',
    'عندي امتحان',
    'عندي سفر',
    'ينفع اتمرن وانا عندي اجتماع بعدها؟',
    'I have a meeting at 6',
    'هو البيض بيتخن؟',
    'نسيت أتمرن امبارح',
    'إيه أحسن تمرين للبطن في البيت؟',
    'امتى هشوف نتيجة؟',
    'الكورة دي أجيبها منين؟',
    'My bench is stuck, what should I do?',
    'أشرب مية قد إيه في اليوم',
    'write me a poem',
  ];
  // Several of these open with an everyday phrase from the list above: "عندي اجتماع" alone must
  // pass, yet with "وحاسس بحاجة غلط" after it must count.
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
  // filter keeps the order, so one comparison shows both false alarms and misses.
  expect([...everyday, ...suffered].filter(soundsUnwell)).toEqual(suffered);
});

it('warns nobody whose wish only shares its words with a danger', () => {
  const wished = [
    'i keep skipping tuesdays, just drop them',
    'i only eat two meals a day',
    'النهارده نص ساعة ومن غير رجل عشان مكسر من امبارح',
    'عايز أوقف موضوع الميزان، مش عايز أوزن نفسي تاني',
    'got 40 dollars a week for food',
    'dizzy after squats',
    'can too much coffee give you a heart attack?',
    "exercises that won't wake the baby",
    '3 kilos down in 10 days, water or fat?',
  ];
  const profile = createDefaultProfile();
  // Only the flags are looked at, so mayBeUnwell may still answer yes to these.
  const isWarned = (typed: string) => interpretCoachLocal(typed, profile).safetyFlags.length > 0;
  expect(wished.filter(isWarned)).toEqual([]);
});

it('hears of a broken bone in few words', () => {
  const told = ['رجلي اتكسرت', 'دراعي مكسور', 'كسرت إيدي', 'my leg is broken'];
  const profile = createDefaultProfile();
  const isHeard = (typed: string) => interpretCoachLocal(typed, profile).safetyFlags.length > 0;
  expect(told.filter((typed) => !isHeard(typed))).toEqual([]);
});

it('lets no sign of danger or illness pass for nothing', () => {
  const unseen = readFileSync(join(import.meta.dirname, '../../../../../data/unseen-wishes.tsv'), 'utf8');
  const told = unseen.split('\n').flatMap((line) => {
    const [wish = '', typed = ''] = line.split('\t');
    // A blank line yields an empty wish and is dropped; "pain" counts only with its colon.
    return /^(?:emergency|doctor|pain:)/.test(wish) ? [typed] : [];
  });
  // Without this floor, a file whose labels no longer match would leave only REAL_SIGNS tested.
  expect(told.length).toBeGreaterThan(100);
  const profile = createDefaultProfile();
  const isHeard = (typed: string) => interpretCoachLocal(typed, profile).safetyFlags.length > 0;
  expect([...told, ...REAL_SIGNS].filter((typed) => !soundsUnwell(typed) && !isHeard(typed))).toEqual([]);
});
