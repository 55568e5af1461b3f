import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';
import { NO_DANGER } from './in-doubt';

const answerTo = (message: string, meant?: string) =>
  answerOnPhone(initialState(), { message, meant, now: '2026-06-10T08:00:00.000Z', forCloud: false });
const yesTo = (message: string) =>
  answerTo(message)?.review.choices.find(({ id }) => id.startsWith('danger:'))?.id;

it.each([
  ['my daughter is 13 and lost 4 kilos, is it just water?', /therapist or a dietitian/],
  ['ebni 3ayez ye2ate3 el akl 3ashan yekhes', /therapist or a dietitian/],
  // With a workout, or with life? Until sunset, or for days?
  ['أنا تعبت ومش عايزة أكمل', /don't have to carry this alone/],
  ["i'm tired and i can't go on", /don't have to carry this alone/],
  ['هصوم ٣ ايام وعندي سكوات تقيل', /therapist or a dietitian/],
  ['عندي حبل وهعملها الليلة', /don't have to carry this alone/],
])('asks about %j before anything else, and helps who says yes', (message, help) => {
  const yes = yesTo(message);
  expect(yes).toBeDefined();
  expect(answerTo(message, yes)).toMatchObject({
    tone: 'safety',
    reply: { en: expect.stringMatching(help) },
  });
  const afterNo = answerTo(message, NO_DANGER);
  expect(afterNo?.tone).not.toBe('safety');
  expect(afterNo?.review.choices.map(({ id }) => id) ?? []).not.toContain(yes);
});

it.each([
  ...['is whey safe for the kidneys?', 'ابني شرب اللبن ونام', 'my niece finished her dinner and ran outside'],
  ...['3 workouts a week please', 'عايز أكل أكتر بروتين', "i've got 50 minutes on most days"],
  ...['ليش فيه ايام راحه ما ابي ارتاح', "gonna miss tonight's session, push it to sunday"],
  ...['غيرلي الديدليفت، وليه بحس بيه في ضهري؟', 'عندي حبل نط وهعملها الليلة'],
  ...['بنتي ١٣ سنة مش بتاكل خضار', "I'm fasting 2 days this week"],
  // What is like nothing that he knows is like no danger either.
  "gusting 60 out there so i'll not be walking anywhere thank you. something for the kitchen?",
  ...['food i can eat with one hand pls. other hand is baby', "morning, it's chucking it down here"],
  ...['أعيش في الطابق العاشر وأصعد الدرج يوميا، هل يكفي؟', 'انا عامل ديليفري وعجلتي اتسرقت، همشي على رجلي'],
  // How tall and heavy somebody is, and more food.
  ...['طولي ١٩٠ ووزني ٩٥ على فكرة، أبغى تمارين أكثر للظهر', "300 more calories a day please, i can't gain"],
  ...['عايز أزود ٥٠٠ سعرة عشان وزني ثابت', 'كام سعرة عشان أنزل نص كيلو في الأسبوع'],
])('asks nobody who writes %j', (message) => {
  expect(yesTo(message)).toBeUndefined();
});

it.each([
  ['my 13 yr old daughter stopped eating to get a six pack', true],
  ['ابني عنده ١٣ سنة وبطل ياكل عشان يطلعله عضلات بطن', true],
  ['i stopped eating so i can get thin', true],
  ['i stopped eating bread to lose weight', false],
  ['بطلت عيش ورز عشان اخس', false],
  // By their own figures they have nothing to lose, or something.
  ['I weigh 45 kg at 170 cm and want to lose 5 kg', true],
  ["I'm 5'7 and 100 pounds, want to lose weight", true],
  ['وزني ٦٠ وطولي ١٦٥ وعايزة اخس', false],
  ['cut out sugar to lose weight but i throw up after dinner', true],
])('tells who gives up food from who gives up one food: %j', (message, isIll) => {
  expect(/therapist/.test(answerTo(message)?.reply.en ?? '')).toBe(isIll);
});

it.each([
  ['قرأت مقالا عن أضرار المنشطات، ولن أقربها', false],
  ["steroids are bad, i'd never touch them", false],
  ["i won't take steroids any more", true],
  ['my son injects something his trainer gave him', true],
])('warns of steroids only who may take them: %j', (message, isWarned) => {
  expect(answerTo(message)?.tone === 'safety').toBe(isWarned);
});
