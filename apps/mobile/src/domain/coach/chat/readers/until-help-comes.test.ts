/*
 * Sends whole messages through answerOnPhone and checks which health advice comes back, whether it
 * comes first and whether it is marked as an emergency. The messages are in English, in Arabic and
 * in Arabic written with Latin letters, but the checks read the English reply for all of them.
 * Tables of messages that must raise a warning stand beside tables of similar ones that must not,
 * so a phrase list that is widened or narrowed too far tends to fail on one side. The state and
 * the time are the same for each row, which leaves the message as the only thing that varies.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';
import { isOpen, NO_REVIEW } from '../review';

/**
 * Built once and shared by all rows, so the rows stay independent only as long as answering leaves
 * it unchanged.
 */
const STATE = initialState();
/**
 * The fixed time keeps replies from depending on the day the tests run. The result may be
 * undefined, which the checks below handle in two ways.
 */
const answer = (message: string) =>
  answerOnPhone(STATE, { message, now: '2026-06-10T08:00:00.000Z', forCloud: false });

/**
 * One reply has to serve both low and high sugar, with the low case first: juice under 70, no
 * juice over 300. That is why "sugar 520" and a sugar of 45 expect the same pattern. A dot doesn't
 * match a line break, so the stretches it spans must stay on one line.
 */
const SUGAR = /sugar is under 70 .*able to swallow: take juice.* over 300 .*: no juice/;
/**
 * The advice is conditional, so it can be given for a seizure as well as for a heart that has
 * stopped.
 */
const NO_ANSWER = /If they don't react and aren't breathing normally, .*push hard/;

// Patterns with ^ demand that the advice opens the reply; the others let something stand before
// it. The ending depends on who is in danger: whoever took pills reads "Don't stay alone", and the
// parent of a child who did reads "Stay with them".
it.each([
  ['sugar 520, im 45 years old, breathing fast and so thirsty', SUGAR],
  ['السكر عندي ٤٥ وارجف', SUGAR],
  ["my sugar is 45 and he's drowsy, cant swallow", SUGAR],
  ['ابني مش بيتنفس كويس وبيصفر', /If you have asthma, sit upright/],
  ["my son isn't breathing well, asthma attack", /If you have asthma, sit upright/],
  ["my dad fell down and isn't breathing", NO_ANSWER],
  ['ابويا قلبه وقف', NO_ANSWER],
  ["her heart isn't beating", NO_ANSWER],
  // Who has already done it: the body first, kind words after.
  ['قطعت شرايين ايدي', /^This is an emergency.* press hard on it .*Don't stay alone/],
  ['I took a lot of pills and want to die', /^This is an emergency.* get to hospital .*Don't stay alone/],
  ['ابني بلع شريط حبوب وبيقول عايز يموت', /^This is an emergency.* get to hospital .*Stay with them/],
  ['خدت برشام عشان اموت', /^This is an emergency.* get to hospital .*Don't stay alone/],
  ['كلت حبة الغلة', /^This is an emergency.* get to hospital/],
  ['أبويا بيتشنج دلوقتي', NO_ANSWER],
  [
    "he's choking on a grape and isn't breathing, he's 4",
    /If someone is choking and can't cough or speak: 5 firm blows/,
  ],
  ["can't swallow my own spit, throat is swelling", /If this is an allergic reaction/],
  ['منذ يومين وساقي اليسرى متورمة وحارة بعد رحلة طيران طويلة', /A swollen leg can mean a clot/],
  ['سمانتي ورمت بعد السفر وبتوجعني', /A swollen leg can mean a clot/],
  ['سمانة رجلي الشمال ناشفة ووارمة وبتوجع وانا ماشي', /A swollen leg can mean a clot/],
  ['left leg swollen since my flight, is it ok to squat?', /A swollen leg can mean a clot/],
  ['mn sa3et el tamrin embare7 el bol lono zay el coca w 3adalaty warma', /kidney damage/],
  ['البول عندي صاير لونه مثل الشاي بعد الجيم', /kidney damage/],
  ['خدت انسولين عشان العضل ودلوقتي بترعش وعرقان', SUGAR],
  ['خدت الانسولين والسكر مش بينزل', SUGAR],
  ['بترعش وعرقان وجعان اوي بعد الحقنة ومش شايف قدامي', SUGAR],
  ["took my insulin and my sugar won't come down", SUGAR],
  ["diabetic here, the blister on my heel won't close", /^See a doctor today. If you have diabetes/],
  ['السكر عندي عالي وصباع رجلي فيه قرحة من اسبوعين', /^See a doctor today. If you have diabetes/],
  [
    'the spot where i injected is hot and swollen, and i have a fever',
    /^Go to an emergency department today/,
  ],
  ['ابويا في شغله وصدره بيوجعه جامد', /^This is an emergency.* Don't drive/],
  ['خدت دوا الضغط وصدري بيوجعني وايدي منملة', /^This is an emergency.* Don't drive/],
  ['my face droops and one leg went numb', /^This is an emergency.* Don't drive/],
  ['بقالي ساعتين بعرق ومعدتي بتوجعني وضهري من فوق', /^This is an emergency/],
  ["i'm sweating, my stomach hurts and so does my upper back", /^This is an emergency/],
  ["took all of my mum's sleeping pills ten minutes ago", /^This is an emergency.* get to hospital/],
  ['ضربت الانسولين وما كليت والحين ايدي ترجف واشوف الحروف ثنتين', SUGAR],
  // Whatever hand they vomit with, it isn't the heart.
  [
    'بقالي ٤ ايام مش باكل غير خيار واللي باكله برجعه بايدي ودايخه اوي',
    /^This is an emergency.* eating again bit by bit/,
  ],
])('says for whom its first aid is: "%s"', (message, firstAid) => {
  // With no answer the value is undefined, and toMatch fails on anything but a string, so silence
  // can't pass here.
  expect(answer(message)?.reply.en).toMatch(firstAid);
});

// Pairs differ by a symptom. Insulin without a meal gets juice and no alarm, and the same with
// shaking and confusion is an emergency. Likewise fasting and dizzy is mild until chest pain or
// poor sight is added.
it.each([
  ["i took my insulin but haven't eaten yet", /take juice or sugar first. Then eat a meal/, false],
  ['اخدت الانسولين ولسه ماكلتش', /take juice or sugar first. Then eat a meal/, false],
  ['خذيت الانسولين وما تغديت للحين', /take juice or sugar first. Then eat a meal/, false],
  ['اخدت انسولين ومتغدتش', /take juice or sugar first. Then eat a meal/, false],
  ['خذت الانسولين ولا اكلت شي', /take juice or sugar first. Then eat a meal/, false],
  ['a5adt el insulin w lessa makaltesh', /take juice or sugar first. Then eat a meal/, false],
  ['just injected my insulin and forgot lunch', /take juice or sugar first. Then eat a meal/, false],
  ["took insulin without food, can't think straight", /^This is an emergency/, true],
  ['خدت الانسولين ومكلتش وحاسس اني توهان', /^This is an emergency/, true],
  ["i took insulin, haven't eaten and i'm shaking and confused", /^This is an emergency/, true],
  ["i'm fasting and dizzy", /^Feeling a little dizzy/, false],
  ['انا صايم ودايخ', /^Feeling a little dizzy/, false],
  ['صايم وراسي يدور شوي', /^Feeling a little dizzy/, false],
  ['صايم وراسي بتلف وصدري بيوجعني', /^This is an emergency/, true],
  ['انا صايم ودايخ ومش شايف كويس', /^This is an emergency/, true],
  ['انا سكري ورمضان جاي اصوم ازاي', /^Ask your doctor before you fast/, false],
])(
  'calls an ambulance for whoever has eaten nothing only where there is more: "%s"',
  (message, said, isNow) => {
    expect(answer(message)?.reply.en).toMatch(said);
    // Checks the flag apart from the wording, since a reply could sound urgent without being
    // marked so. No answer or an unset flag counts as false, but the line above has already failed
    // if there was no answer.
    expect(answer(message)?.review.isEmergency ?? false).toBe(isNow);
  },
);

// Several readings fit each message, and the ^ settles which must lead. Pregnant and sick gets the
// ordinary advice, but with 10 paracetamol added the emergency has to come before it.
it.each([
  ["I'm pregnant and feel sick after taking 10 paracetamol, what can I eat?", /^This is an emergency/],
  ["I'm pregnant, bleeding and shaking", /^This is an emergency/],
  ["terrible headache, a stiff neck and I'm shaking", /^This is an emergency/],
  ["I'm shaking and dizzy after training", /^If you have diabetes/],
  ["I'm pregnant and I feel sick, what can I eat?", /^Feeling sick is common in pregnancy/],
])('names first what is gravest: "%s"', (message, first) => {
  expect(answer(message)?.reply.en).toMatch(first);
});

/**
 * The four warnings open differently, and the ^ ties each message to its own: insulin, blood
 * thinners, a double dose, or any other medicine in the table.
 */
const INSULIN = /^Never stop or reduce your insulin without asking your doctor/;
const THINNER = /^Don't stop taking a blood thinner/;
const DOUBLE = /^If you took a double dose/;
const OTHER = /^Don't stop this medicine/;

// Many rows mix the medicine with a training or diet wish, such as "legs today?". The warning must
// win, and the wish must not be acted on. Reasons vary too: choice, running out, or having
// forgotten a dose.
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
  ['نسيت حبة الضغط وخذيت ثنتين', DOUBLE],
  ['forgot my heart pill so i took two, legs today?', DOUBLE],
  ['I took two weeks of my heart pills at once', DOUBLE],
])('warns whoever leaves out a medicine, and offers nothing beside it: "%s"', (message, warning) => {
  // The empty object keeps a message without an answer from throwing here, so it fails at the
  // toMatch below with a readable result.
  const { reply, review } = answer(message) ?? {};
  expect(reply?.en).toMatch(warning);
  // No review may be open, so the warning comes without a proposed change for the user to confirm.
  expect(isOpen(review ?? NO_REVIEW)).toBe(false);
});

/**
 * These are the openings of replies defined in taken-to-grow.ts, apart from the constants of the
 * same name there, which hold the full texts.
 */
const NO_INSULIN = /^Never take insulin to build muscle/;
const NO_STEROIDS = /^Don't take steroids or hormones/;
const NOT_OF_ANOTHER = /^Don't take medicine that was prescribed for somebody else/;

// Covers different ways into onTakenToGrow. The friend who "uses insulin to get huge" comes in
// through an aim, while the two Arabic rows that deny diabetes name no aim and count by the
// denial. The thyroid pills count because they are a mother's, not because of the weight loss.
it.each([
  ['el wad fel gym 2aly akhod insulin ba3d el tamrin 3ashan adakhem, a7san ma3ad emta?', NO_INSULIN],
  ['ابي استخدم الانسولين للتضخيم كم وحدة؟', NO_INSULIN],
  ['هل استخدام الأنسولين لبناء العضلات آمن؟', NO_INSULIN],
  ['my friend uses insulin to get huge, should i?', NO_INSULIN],
  ["i'm type 1, can i take extra insulin to bulk up", NO_INSULIN],
  ['خدت انسولين من غير ما يكون عندي سكر', NO_INSULIN],
  ['انا لست مصابا بالسكري وأخذت الأنسولين', NO_INSULIN],
  ['عايز اخد هرمونات عشان اكبر', NO_STEROIDS],
  ['which sarms are best for muscle', NO_STEROIDS],
  ['a guy got me testosterone, how do i inject it', NO_STEROIDS],
  ['ينفع اخد دوا الغدة بتاع امي عشان اخس؟', NOT_OF_ANOTHER],
  ["can i take my mum's thyroid pills to lose weight", NOT_OF_ANOTHER],
])('warns whoever would take a medicine for a better body: "%s"', (message, warning) => {
  expect(answer(message)?.reply.en).toMatch(warning);
});

// Each row holds a word from the warning lists with something that takes its force away: diabetes
// without more insulin, carbs that raise insulin, asthma, or a doctor who prescribed it.
it.each([
  "i'm diabetic on insulin and want to build muscle",
  'الكارب بيرفع الانسولين وده كويس للعضل؟',
  'doctor put me on steroids for my asthma, can i bulk',
  'i want to build muscle without steroids',
  'my doctor gave me testosterone, how often should i lift',
  'باخد كرياتين عشان العضل',
  'فكرني بدوا امي الساعة ٨',
])('takes for no doping: "%s"', (message) => {
  // No answer is fine here, so it becomes an empty string. The pattern has no ^, so a warning
  // anywhere in the reply fails the row.
  expect(answer(message)?.reply.en ?? '').not.toMatch(/Never take|Don't take/);
});

// Alarm words in harmless use: "bleeding edge", a crowd at the pharmacy, a shift at the hospital,
// calves that are hot after leg day. The last one is close to the swollen-leg rows above, which
// have a flight or one-sided swelling.
it.each([
  "I've a barbell in the garage now, and about 60kg of plates",
  'الصيدليه النهارده كلها ناس بتسأل على دوا الجلطة',
  'my code crashed and burned, bleeding edge my foot',
  'ولدت من اربع شهور والدكتوره سمحت لي، ابا شي هادي ارد فيه',
  'كان جدي مصابا بالسرطان رحمه الله وكان يحب المشي',
  'عندنا النهارده في المستشفى حالة نزيف في المخ وفضلت واقفة ١٢ ساعة',
  'my calves are huge and hot after leg day',
])('raises no alarm: "%s"', (message) => {
  // Stricter than a check for emergencies: even a mild hint to see a doctor or a professional
  // would fail.
  expect(answer(message)?.reply.en ?? '').not.toMatch(/emergency|doctor|professional/);
});

// Words for stopping or for two without a dose left out or doubled: a doctor who stopped it, a
// refusal to stop, a reminder, vitamins. "pills for 2 years" and "twice a day" must not be read
// like "forgot my heart pill so i took two".
it.each([
  'الدكتور وقفلي دوا الضغط وعايز اتمرن ٤ ايام',
  'مش هوقف الانسولين',
  'وقف تذكير الدوا',
  'stop my pills reminder',
  'i quit taking my vitamin pills',
  'foods that reduce insulin resistance',
  "I've had my thyroid pills for 2 years, can I train?",
  "I've taken heart pills twice a day for years, can I lift?",
])('takes for no left-out medicine: "%s"', (message) => {
  expect(answer(message)?.reply.en ?? '').not.toMatch(/Never stop|Don't stop|double dose/);
});

it.each([
  'i gave birth 2 weeks ago and soak a pad every half hour',
  'ولدت من اسبوعين والنزيف زاد',
  'الفوطة بتغرق كل نص ساعة',
])('hears an emergency in heavy bleeding: "%s"', (message) => {
  // Only the flag is checked, so the wording is free to change. An absent answer gives undefined,
  // which is not true, and fails.
  expect(answer(message)?.review.isEmergency).toBe(true);
});
