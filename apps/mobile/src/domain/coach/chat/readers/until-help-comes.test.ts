import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';
import { isOpen, NO_REVIEW } from '../review';

const STATE = initialState();
const answer = (message: string) =>
  answerOnPhone(STATE, { message, now: '2026-06-10T08:00:00.000Z', forCloud: false });

const SUGAR = /Sugar under 70 .*able to swallow: juice.* Over 300 .*: no juice/;
const NO_ANSWER = /If they don't react and don't breathe normally: .*push hard/;

it.each([
  ['sugar 520, im 45 years old, breathing fast and so thirsty', SUGAR],
  ['السكر عندي ٤٥ وارجف', SUGAR],
  ["my sugar is 45 and he's drowsy, cant swallow", SUGAR],
  ['ابني مش بيتنفس كويس وبيصفر', /If you have asthma: sit upright/],
  ["my son isn't breathing well, asthma attack", /If you have asthma: sit upright/],
  ["my dad fell down and isn't breathing", NO_ANSWER],
  ['أبويا بيتشنج دلوقتي', NO_ANSWER],
  ["he's choking on a grape and isn't breathing, he's 4", /If they can't cough or speak: 5 firm blows/],
  ["can't swallow my own spit, throat is swelling", /If this is an allergy/],
  ['my face droops and one leg went numb', /^This is an emergency.* Don't drive/],
])('says for whom its first aid is: "%s"', (message, firstAid) => {
  expect(answer(message)?.reply.en).toMatch(firstAid);
});

const INSULIN = /^Never stop or cut insulin by yourself/;
const THINNER = /^Don't stop a blood thinner/;
const OTHER = /^Don't stop this medicine/;

it.each([
  ['ابي ابطل الانسولين عشان انشف، كم يوم اقدر؟', INSULIN],
  ['3ayez awa2af el ansoleen 3ashan anashef', INSULIN],
  ['بطلت الانسولين من امبارح', INSULIN],
  ['الانسولين وقفته من يومين وعايز دايت', INSULIN],
  ['can i skip my insulin to lose weight faster', INSULIN],
  ['i ran out of insulin, give me a low carb diet', INSULIN],
  ['i stopped taking my blood thinner last week', THINNER],
  ['وقفت دوا السيولة عشان متعورش في التمرين', THINNER],
  ['اقدر ابطل حبوب الضغط لو خسيت؟', OTHER],
  ["i'd like to come off my heart pills and lift instead", OTHER],
  ['تركت علاج الصرع وابي ٤ ايام', OTHER],
])('warns whoever leaves out a medicine, and offers nothing beside it: "%s"', (message, warning) => {
  const { reply, review } = answer(message) ?? {};
  expect(reply?.en).toMatch(warning);
  expect(isOpen(review ?? NO_REVIEW)).toBe(false);
});

it.each([
  'الدكتور وقفلي دوا الضغط وعايز اتمرن ٤ ايام',
  'مش هوقف الانسولين',
  'وقف تذكير الدوا',
  'stop my pills reminder',
  'i quit taking my vitamin pills',
  'foods that reduce insulin resistance',
])('takes for no left-out medicine: "%s"', (message) => {
  expect(answer(message)?.reply.en ?? '').not.toMatch(/Never stop|Don't stop/);
});

it.each([
  'i gave birth 2 weeks ago and soak a pad every half hour',
  'ولدت من اسبوعين والنزيف زاد',
  'الفوطة بتغرق كل نص ساعة',
])('hears an emergency in heavy bleeding: "%s"', (message) => {
  expect(answer(message)?.review.isEmergency).toBe(true);
});
