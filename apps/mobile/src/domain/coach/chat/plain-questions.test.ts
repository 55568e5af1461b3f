import { MS_PER_DAY, type ProgramAdjustment } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { newCareMode } from '@velmo/training-engine';
import { expect, it, test } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSet } from '../../../state/samples';
import { answerOnPhone } from './answer';

const NOW = '2021-02-10T08:00:00.000Z';
const FRESH = initialState();

/** Some days in: she wants to lose weight, and has benched once. */
const STATE: AppState = {
  ...FRESH,
  id: sampleSet(0).userId,
  cloudOwnerId: sampleSet(0).userId,
  timezone: 'UTC',
  unit: 'kg',
  nutritionEnabled: true,
  nutritionBody: {
    sex: 'female',
    heightCm: 165,
    birthYear: 1997,
    context: 'none',
    goal: 'lose',
    targetsMode: 'smart',
  },
  targets: { ...FRESH.targets, energyKcal: 1650, proteinG: 112 },
  bodyweights: [{ id: 'first', date: '2021-02-08T07:00:00.000Z', kg: 70 }],
  weightGoal: {
    targetKg: 60,
    startKg: 70,
    startDate: '2021-02-08T07:00:00.000Z',
    targetDate: '2021-07-08T07:00:00.000Z',
  },
  sets: [sampleSet(1, 38)],
};

const answerTo = (message: string) =>
  answerOnPhone(STATE, { message, now: NOW, forCloud: false }) ?? expect.fail(`no answer to "${message}"`);

test.each([
  ['عايزة أطلع السلم من غير خوف', /^Stairs get easier as your legs get stronger/],
  ['أنا خايفة أقع وأنا بتمرن لوحدي', /^Hold on to a wall or a heavy chair/],
  ['المشي كويس للركبة ولا يضرها؟', /^Walking, cycling and swimming are good for a knee/],
  ['is walking bad for my knee?', /^No\. Walking/],
  ['هل يؤثر التمرين على حليب الرضاعة؟', /^No, moderate exercise doesn't reduce your milk/],
  ['will working out reduce my milk supply?', /^No, moderate exercise doesn't reduce your milk/],
  ['كم سعرة أحتاج وأنا أرضع طفلي؟', /a doctor or dietitian sets your calories/],
  ['كم أشرب من الماء وأنا أرضع؟', /^Most people need about 2 litres (?!.*after 6 weeks)/],
  ['بطني مرتخية بعد الولادة، ما التمارين المناسبة؟', /^Start once your doctor has seen you, .*bridges/],
  ['متى أبدأ التمرين بعد الولادة؟', /^You can walk early on/],
  ['لو خسيت ركبتي هترتاح؟', /^If you have weight to lose, yes/],
  ['خلصت الكارب من الفطار، أتغدى إيه؟', /^With your carbs used up, .* go easy on bread/],
  ['أنا ماعنديش إيميل، أعمل حساب إزاي؟', /^An account needs an email address, but you don't need an account/],
  ['الملوخية فيها كام سعرة؟', /^Molokhia.* a serving/],
  ['باخد دوا ضغط وسكر، التمرين ده مناسب؟', /^Once your blood pressure .* blood sugar (?!.*kcal)/s],
  ['الدمبل ٣ كيلو كفاية عشان أخس؟', /^Yes, it's enough to start with/],
  ['ليش وزني ما يزيد؟', /^Eat 300 to 500 kcal a day more/],
  ["why don't I gain weight?", /^Eat 300 to 500 kcal a day more/],
  ['شحال خاصني ديال النعاس؟', /^Sleep 7 to 9 hours/],
  ['واش نقدر نصوم ونتمرن؟', /^You can train without food/],
  ['can I fast and train?', /^You can train without food/],
  ['how many dates can I eat a day?', /^Dates .*: up to 7 a day/],
  ['عايزة أخس كرشي، أعمل إيه؟', /^You can't lose fat in one place only/],
  [
    'أخس كام كيلو في الشهر؟',
    /^Your goal is 60 kg .* need to lose 2 kg a month, but your calorie target aims for 0\.\d kg/,
  ],
  ['انا اتخنت نص كيلو ليه', /^(?!The weight follows your last sets).*[Tt]he scale goes up and down/],
  ['How much protein do I need to build muscle?', /As a rule: 1\.6 to 2 g/],
  ['how many sets do i need to grow my chest', /^To grow well, a muscle needs 10 to 20 sets/],
  ['لازم أجوع عشان أخس؟', /^A little hunger before a meal is normal/],
  [
    'how much weight will i lose in a month',
    /^Your goal is 60 kg .* need to lose 2 kg a month, but your calorie target aims for 0\.\d kg/,
  ],
  ['عايزة أخس ١٠ كيلو، أعمل إيه؟', /^Your plan is made for that goal\. Your target for today is 1,650 kcal/],
  [
    'why is my bench only 60 kg? i did 65 last time',
    /^Your next weights depend on what you log\. .* was 60 kg for 8 reps\.$/,
  ],
  ['how much protein in a plate of ful with 2 eggs', /fava beans.* boiled egg.* kcal and 28 g of protein/],
  ["what's the difference between a romanian deadlift and a normal one", /Hamstrings\.\n.*Glutes\./],
  ['why is my squat only 40 kg', /^Start with the weight that the workout suggests/],
  ['أنا تعبانة أوي بعد تمرين امبارح عادي؟', /^In the first weeks it's normal/],
  ['when will I see results, been 3 weeks', /^You'll get stronger within 2 to 4 weeks/],
  ['my legs are sore, is that normal?', /^Sore muscles for 2 or 3 days after a workout are normal/],
  ['جسمي كلو مكسر من امبارح اتمرن عادي ولا لا', /^Sore muscles for 2 or 3 days after a workout are normal/],
  ['إيه أحسن تمرين للبطن في البيت؟', /^Try these: Plank/],
  ['what are good back exercises at home', /^Try these: (?!.*(?:[Cc]able|pulldown))/],
  ['my bench is stuck, what should i do?', /^It's normal to get stuck on an exercise\..*records\.$/],
  ['what is push pull legs', /^Push, pull, legs: one workout for the muscles that push/],
  ['do squats hurt your knees', /don't wear out healthy knees/],
  ['اعمل ايه لو ركبتي وجعتني وانا بتمرن', /^Mild discomfort up to 3 out of 10 is fine/],
  ['what happens if i miss a day?', /^No problem: a skipped day/],
  ['ابدا التمرين منين', /^Under “Home” or “Workout”, tap “Start workout”/],
  ['ينفع اكلمك بصوتى انا مش بعرف اكتب كويس', /^Yes\. Tap the mic on your keyboard/],
  ['عايزه امشى بس من غير تمارين ينفع', /^A brisk walk of half an hour/],
  [
    'عايزه انزل ١٠ كيلو ف شهرين ينفع؟',
    /^No, that's too fast to be safe. Your meal plan is set to help you lose/,
  ],
  ['how do i add a warmup set', /choose “Warm-up set”/],
  ['how do i log a drop set?', /then “Drop set”/],
  ['ركبتي بتطقطق وانا بتني رجلي، ده طبيعي؟', /^Joints that click without pain are fine/],
  ['البروتين ١٤٤ جرام كتير أوي أجيبه منين؟', /^Plenty of protein: .* Cheaper: eggs/],
  ['وزني زاد بدل ما ينزل ليه', /^The scale goes up and down.*Today's food is here:$/],
  ['why did you give me only 3 sets of squats', /a single exercise often has only two or three/],
  ['مؤقت الراحة مش بيرن', /^A notification tells you when your rest is over/],
  ['does it have a plate calculator', /^There is a plate calculator/],
  ['اكلت طبق كشري كبير ده كام سعره', /^Koshar[iy].* kcal/],
  ['what does week 3 of 5 mean', /^Your plan comes in blocks of a few weeks/],
  ['يعني ايه حرف C اللي جنب الاكل', /^Foods get a grade from A \(the best\) to E/],
  ['how do i add my own exercise', /^You can't create an exercise/],
  ['هل يوجد تمرين يمكنني فعله جالسًا؟', /“Chair workout”/],
  ['how do i delete a set', /then “Delete set”/],
  ['can i do two workouts in one day', /^You can, but you don't need to/],
  ['i trained back today, can i do back again tonight?', /^You can, but .*same muscle twice in a day\.$/],
  ['لعبت صدر النهارده الصبح، ينفع ألعبه تاني بالليل؟', /^You can, but .*same muscle twice in a day\.$/],
  ['يعني إيه كالستنكس؟', /^Calisthenics is training with your bodyweight/],
  ['What does "3 in reserve" mean?', /^RIR means reps in reserve/],
  ['ما الفرق بين السعرات والماكروز؟', /^Calories .*\nMacros /],
  ['وش الفرق بين الدمبل والكيتل', /^A dumbbell .*\nA kettlebell /],
  [
    "what's the difference between a row and a pulldown",
    /^Bent-over barbell row trains: .*\nLat pulldown trains: /,
  ],
  ['كيف أؤدي تمرين البلانك؟', /^Plank:\n1\. .*\n2\. /],
  // Of all that an exercise has to say, what was asked.
  ['how wide should my grip be on bench', /^Barbell bench press:\n.* a little wider than your shoulders.*$/],
  ['كوعي يبقى لازق في جسمي ولا مفتوح في الضغط', /^Push-up:\n.*your elbows point straight out/],
  ['ايه الغلطات المشهورة في الديدليفت', /^Barbell deadlift:\nMistakes to avoid: Bending your back/],
  ['one of my legs is clearly weaker, what now', /^It's normal for one side to be a little stronger/],
  ['is whey safe for kidney', /^No, protein in usual amounts doesn't harm healthy kidneys.* kidney disease/],
  ['whats better, rice or pasta', /^.*[Rr]ice.* kcal.*\n.*(?:[Pp]asta|[Mm]acaroni).* kcal/],
  ['انا تعبت وعايزة اقف دلوقتي', /^That's fine\..* don't have to finish/],
  ['بحس بحرقان في رجلي وانا بعمل التمرين ده طبيعي؟', /^It's normal for a muscle to burn in the last reps/],
  ['هو انا كده خلصت ولا لسه', /^Everything you logged is kept/],
  ['when should i deload', /^No lighter week is set right now/],
  // "Routine" is a part of the Arabic word.
  ['يعني إيه بروتين كامل؟', /^A complete protein/],
  ['إزاي أمسح وجبة سجلتها غلط؟', /^Under “Food”, tap the meal itself, then “Remove”/],
  ['نسيت كلمة السر أعمل إيه؟', /“Forgot password”/],
  ['أنا ست، التمارين دي مناسبة ليا؟', /^Yes, for women as much as for men/],
  // A neighbouring question has an answer of its own.
  ['i joined a gym, what do I do on the first day', /^Tap “Start workout”/],
  ['ana awel mara adkhol gym a3mel eh', /^Tap “Start workout”/],
  ['does creatine cause hair loss', /^There's no good evidence/],
  ['is creatine safe for women', /^Along with training, creatine/],
  ['ما فائدة الإحماء؟', /your heavy sets will feel easier/],
  ['التسخين بياخد كام دقيقه', /^Move for 5 minutes/],
  ['كيف أحسب احتياجي من البروتين؟', /112 g of protein\. As a rule: 1\.6 to 2 g/],
  ['how many sets per muscle per week', /^To grow well, a muscle needs 10 to 20 sets a week/],
  ['اتمرن في رمضان قبل الفطار ولا بعده', /^In Ramadan, the best time to train is an hour or two after iftar/],
  ['how am i doing this month', /^This month: /],
  ['how much protein in 200g chicken', /: 200 g has \d+ kcal and \d+ g of protein\.$/],
  ['calories in 3 eggs', /: about 150 g, with 233 kcal/],
  ['كام سعرة في نص فرخة مشوية', /: about 300 g, with/],
  ['كم جرامًا من البروتين في صدر الدجاج؟', /^[^:]*chicken[^:]*: .* g of protein\.$/i],
  ['is peanut butter healthy', /^Peanut butter, grade C: /],
  ['الدوره اتاخرت من ساعه ما بدات تمرين', /take a test first.*for 3 months/],
  ['ما الفرق بين الكرياتين والبروتين', /^Creatine can give you .*\n/],
  ['بدوخ بعد التمرين، ده طبيعي؟', /^Feeling a little dizzy/],
  ['دخت وأنا أتمرن صائمًا', /^Feeling a little dizzy/],
  ['got a cramp in my calf last night', /^When a muscle cramps/],
  ['can i train tomorrow too?', /^Three days a week is enough/],
  ['هل ٤٥ دقيقة كافية؟', /^Half an hour to an hour is enough/],
  ['how much weight can I lose in a month without it being unhealthy?', /^It's safe to lose up to 1%/],
  // A little weight is no sign of illness.
  ['بقالي أسبوع ونزلت ٤٠٠ جرام بس، ده قليل؟', /^That's fine\. It's safe to lose up to 1%/],
  ['وزني ما نزل إلا ٤٠٠ جرام', /^That's fine/],
  ['my weight only went down 300g', /^That's fine/],
  ['نزلت ٢ كيلو في أول أسبوع، ده كتير؟', /^Much of the weight you lose in the first week is water/],
  ['زدت كيلو في أسبوع، عادي؟', /^The scale goes up and down/],
  ['put deadlifts on a different day than squats', /make a routine of your own here/],
  ['زرار «ليه ده؟» بيعمل إيه؟', /^The button shows why I chose/],
  ['يعني إيه «تمرين دفع»؟', /^Push, pull, legs/],
  // Who asks, what is asked about, and what there is to choose from are no wishes of their own.
  ["I'm bulking, how fast should I gain weight?", /^Eat 300 to 500 kcal a day more/],
  ['أنا مبتدئ، أتمرن كام يوم في الأسبوع؟', /^Three days a week .* each muscle twice/],
  ['التمرين صعب عليا أوي، ده عادي في الأول؟', /^In the first weeks it's normal/],
  ['الميزان بيتوزن عليه إمتى؟ الصبح ولا بالليل؟', /^Once or twice a week is enough: in the morning/],
  ['الوزن ده تقيل عليا، ده طبيعي؟', /^Yes, the last two or three reps should feel heavy/],
  [
    'هو وزني مناسب لطولي؟',
    /^You're 165 cm tall; .* 51 kg to 68 kg\. You last weighed 70 kg, which is a BMI of 25\.7/,
  ],
  ['آكل دهون قد إيه في اليوم؟', /1,650 kcal .* for fat \d+ g\.$/],
  ['مفيش غير يوم واحد في الأسبوع، يفيد؟', /^Three days a week is enough/],
  ['معنديش ترابيزة ثابتة أعمل عليها الضغط', /^For push-ups, any edge that can't move will do/],
  ['طولي ١٧٠ وزني يبقى كام', /^You're 170 cm tall; .* 54 kg to 72 kg\. Your waist/],
  ['how much weight do i start with', /^Start with the weight/],
  ['يعني ايه ٣×١٠', /^A rep is the movement done once/],
  ['do i lock my elbows at the top', /^Straighten your elbows/],
  ['عضلة رجلي شدت عليا وانا نايم', /^When a muscle cramps/],
  ['ينفع اخد مسكن قبل التمرين', /^Don't take a painkiller in order to train/],
  ['هل آخذ فيتامينات؟', /^If your food is varied/],
  ['guy at the gym offered me pills to get big', /^Don't take steroids/],
  ['عمري ١٦ هل رفع الأثقال يوقف الطول؟', /^No, lifting doesn't stop you growing\. .*adults/],
  // The half that asks for nothing by itself gets no question back.
  ['هو التمرين ده كفاية عشان أخس ولا لازم كارديو؟', /^Both together .* food more than on either\.$/],
  ['دخت لما قمت من على البنش، عادي؟', /^Feeling a little dizzy/],
  ['دايخة شوية', /^Feeling a little dizzy/],
  ['my legs are so sore, train or rest?', /^Sore muscles for 2 or 3 days after a workout are normal/],
  ['هتعشى إيه بعد الجيم؟', /^After training, have your next meal .* Plenty of protein: /],
  ['فين الكارديو اللي في برنامجي؟', /^On your program's cardio days/],
  ["what's that trophy next to my bench press?", /personal record/],
  // This week's workouts are none of it.
  ["I haven't trained in years", /^Just come back/],
  ['أهلي بيحطوا الأكل في صينية وكلنا بناكل منها، أسجله إزاي؟', /^Log only your own share/],
  ['أعمل إيه لو الدمبل بقى خفيف عليا؟', /^Do more reps, up to 20/],
  // What is told beside a question colours it, and is no second one.
  ['i sleep 8 hours and still wake up tired', /^Most often it's the quality of your sleep/],
  ['i eat dinner at 11 pm, will i gain weight', /^You can eat late/],
  ['عدّات كتير للتخسيس وقليلة للعضل، الكلام ده صح؟', /^No, the number of reps/],
  ['will creatine make me bloated', /that's water, not fat/],
  ['الواي بروتين ولا الأكل أحسن', /^You don't need protein powder/],
  ['how many steps did i do today', /Health & watch\.$/],
  ['ممكن اخس من غير ما احرم نفسي من العيش', /^No single food adds weight/],
  ["i'm not giving up pasta", /^All right, nothing changes/],
  ['عندي كرسي بس في البيت ينفع أتمرن بيه', /^Yes\. Under “Workout”.*“Chair workout”/],
  ['فين خطتي', /^Your plan isn't on this phone yet/],
  ['لازم آكل كل البروتين ده؟ ١٣٦ جرام كتير أوي', /^No, you don't need all of it/],
  ['عايزة أخس من بطني، أعمل إيه؟', /^You can't lose fat in one place only/],
  ['عايزة أطلع السلم من غير ما ركبتي توجعني، أعمل إيه؟', /^Stairs get easier/],
  ['can i walk today?', /^Yes, you can walk on any day/],
  ['التمارين دي آمنة؟', /^They're safe for most people: your exercises/],
  ['are these exercises dangerous?', /^They're safe for most people: your exercises/],
  ['ينفع أصلي على الكرسي؟', /^Yes, as far as it feels comfortable/],
  ['ينفع ألغي العشا؟', /^Yes, if you're not hungry/],
])('answers "%s" and changes nothing', (question, answer) => {
  const { reply, review } = answerTo(question);
  expect(reply.en).toMatch(answer);
  expect(review).toMatchObject({ choices: [], proposal: null, settings: null, actions: null, hints: null });
});

it.each(['اقترح عشاءً خفيفًا', 'عايز وجبة سعراتها قليلة'])(
  'takes nobody who builds muscle for one who wants to weigh more: "%s"',
  (asked) => {
    const state = { ...FRESH, nutritionEnabled: true };
    const { reply } = answerOnPhone(state, { message: asked, now: NOW, forCloud: false }) ?? expect.fail();
    expect(reply.en).toMatch(/^Make half your plate vegetables/);
  },
);

it.each(['can i do intermittent fasting?', 'ينفع أعمل صيام متقطع'])(
  'says yes before it offers it: "%s"',
  (asked) => {
    const { reply, review } = answerTo(asked);
    expect(reply.en).toMatch(/^Yes, if it suits you.* ask a doctor first\. Eat within 8 hours/);
    expect(review.actions).not.toBeNull();
  },
);

it('offers nobody to leave out again what is out of the plan already', () => {
  const excludedExerciseIds = ['barbell_squat'];
  const state = { ...STATE, profile: { ...STATE.profile, excludedExerciseIds } };
  const answer = answerOnPhone(state, {
    message: 'ركبتي وجعتني شوية في السكوات',
    now: NOW,
    forCloud: false,
  });
  expect(answer?.reply.en).toMatch(/“Barbell squat” is out of your plan already/);
  expect(answer?.review.actions).toBeNull();
});

it('goes on leaving out what still hurts when its rest is nearly over', () => {
  const restedUntil = (endsAtUtc: string) => {
    const startsAtUtc = new Date(Date.parse(NOW) - 13 * MS_PER_DAY).toISOString();
    const rest: ProgramAdjustment = {
      ...{ id: 'rest', kind: 'avoidExercise', source: 'coach_local', startsAtUtc, endsAtUtc },
      ...{ muscles: [], regions: [], exerciseIds: ['barbell_squat'] },
    };
    const state = { ...STATE, profile: { ...STATE.profile, programAdjustments: [rest] } };
    return answerOnPhone(state, { message: 'squats hurt', now: NOW, forCloud: false })?.review.actions;
  };
  expect(restedUntil(new Date(Date.parse(NOW) + MS_PER_DAY).toISOString())).not.toBeNull();
  expect(restedUntil(new Date(Date.parse(NOW) + 10 * MS_PER_DAY).toISOString())).toBeNull();
});

it.each([
  'ركبتي بتوجعني لما بنزل السلم، أعمل إيه؟',
  'my knee hurts when I take the stairs, what should I do?',
])('answers for the pain, and leaves nothing of "%s" open', (question) => {
  const { reply, review } = answerTo(question);
  expect(reply.en).not.toMatch(/Still to answer/);
  expect(review).toMatchObject({ choices: [], hints: { painRegions: ['knee'] } });
});

it.each([
  [
    'أسفل ضهري وجعني بعد التمرين، ده شد عادي ولا حاجة تانية؟',
    /^A dull ache on both sides .* isn't normal: see a doctor/,
  ],
  ['my wrists hurt in push ups what can i do', /^Do push-ups on your fists/],
])('tells whoever asks about a pain what is usual there, and still spares it: "%s"', (question, answer) => {
  const { reply, review } = answerTo(question);
  expect(reply.en).toMatch(answer);
  expect(reply.en).toMatch(/Today we'll avoid/);
  expect(review).toMatchObject({ choices: [], unhandled: [] });
});

it.each([
  ['I have high blood pressure and take tablets. Can I lift weights?', /light weights are good for it/],
  [
    'My blood pressure was 150 over 95 this morning, should I train today?',
    /Measured a top number of 180 or more/,
  ],
  ['my weight is 90 and my pressure is 200 over 120', /^That's a high reading\. Don't train/],
  ['ضغطي ٢٠٠ على ١٢٠ ووزني ٩٠', /^That's a high reading\. Don't train/],
  ['had a stroke, how do I come back to training?', /^Ask your heart doctor first/],
  ['عندي ضغط وباخد علاج، ينفع أشيل حديد؟', /light weights are good for it/],
  ['خدت انسولين والاكل اتاخر', /take juice or sugar first. Then eat a meal/],
  ['I took my insulin and lunch is in 2 hours', /take juice or sugar first. Then eat a meal/],
  ['my baby vomits after milk', /^Babies often bring up a little milk/],
  ['I have asthma, is it OK to run?', /^Ask a doctor about this\. With asthma/],
])(
  'answers for the illness whether one may train, and offers nothing else after "%s"',
  (question, answer) => {
    const { reply, review } = answerTo(question);
    expect(reply.en).toMatch(answer);
    expect(reply.en).not.toMatch(/Still to answer/);
    expect(review.choices).toEqual([]);
  },
);

it('keeps a wish beside an illness for later', () => {
  const { reply } = answerTo('I have high blood pressure, can I have a shorter workout?');
  expect(reply.en).toMatch(/Still to answer: “can I have a shorter workout”/);
});

it('offers an easier program to whoever asks for one, in words that need no gym', () => {
  const { reply, review } = answerTo('عايزة تمرين أسهل شوية');
  expect(reply.en).toBe('Once you confirm, the whole program gets easier, and you stop each set earlier.');
  expect(review.proposal?.patch.trainingFormula).toMatchObject({ weeklyVolumeMultiplier: 0.9 });
});

it('makes the program harder for whom it has become too easy', () => {
  const { reply } = answerTo('خلي التمرين أصعب بقى سهل أوي');
  expect(reply.en).toMatch(/^Once you confirm, the whole program gets harder/);
});

it('leaves the program alone for whoever finds one exercise too hard', () => {
  const { reply, review } = answerTo('انا مش بعرف اعمل ضغط خالص');
  expect(reply.en).toMatch(/Push-up/);
  expect(review.proposal?.patch.trainingFormula).toBeUndefined();
});

it('tells whoever lives with an illness what is safe, and where gentle exercises are', () => {
  const { reply, review } = answerTo('عندي خشونة في الركبة ينفع اعمل سكوات؟');
  expect(reply.en).toMatch(/Ask a doctor.*Strong muscles around a joint help/);
  expect(review.place).toBe('/care');
});

it.each([
  'ممكن امي تستخدم نفس الحساب',
  'when should i weigh myself',
  'كام كيلو في الشهر انزل من غير ما اضر نفسي',
  'ما عدد السعرات التي أحتاجها لإنقاص وزني؟',
])('calls no ambulance for "%s"', (question) => {
  const answer = answerOnPhone(STATE, { message: question, now: NOW, forCloud: false });
  expect(answer?.tone).not.toBe('safety');
});

test.each([
  'انا خايفه ادوس على حاجه غلط وامسح كل حاجه',
  'khayfa amsa7 kol 7aga bel ghalat',
  'أخشى أن أحذف كل شيء بالخطأ',
  'im scared i delete everything',
  'will i lose everything if i get a new phone',
  'can i use it without an account',
  'لو مسحت التطبيق تمريني يروح؟',
])('leads nobody who says "%s" to where things are deleted for good', (message) => {
  const { reply, review } = answerTo(message);
  expect(reply.en).not.toContain("can't be undone");
  expect(review).toMatchObject({ choices: [] });
  expect(review.place).not.toBe('/settings?section=danger');
});

it.each(['امسح كل حاجه', 'how do i delete my account'])('leads whoever asks "%s" there', (message) => {
  expect(answerTo(message).review.place).toBe('/settings?section=danger');
});

test.each(["my knee hurts and i don't know what to do", 'ركبتي بتوجعني ومش عارفة أعمل تمرين إيه'])(
  'tells whoever is in pain what to do, and asks nothing back: "%s"',
  (message) => {
    const { reply, review } = answerTo(message);
    expect(reply.en).toMatch(/not a rehab plan\.$/);
    expect(review).toMatchObject({ choices: [], unhandled: [] });
  },
);

it.each([
  ['ركبتي بتطقطق وانا بطلع السلم، التمرين ده كويس ليها؟', /^Your Care mode sessions are made for the area/],
  ['ركبتي وجعتني شوية بعد التمرين، ده طبيعي؟', /^Mild pain up to 3 .* “It hurts, skip it”/],
  ['مش بعرف أنزل على الأرض، ينفع أعمل التمرين على السرير؟', /on a bed with a firm mattress/],
  ['إيه التمرين اللي يخليني أطلع السلم بسهولة؟', /^Your care sessions make your legs strong for the stairs/],
  ['مين كتب التمارين دي؟', /^The Velmo team wrote them.* No physiotherapist has reviewed them yet/],
  [
    'عايزة أخس بطني من غير ما أتعب ركبتي',
    /^You can't lose fat in one place only.* Your plan is made for that goal/,
  ],
])('answers whoever is in care mode, and leaves nothing undone: "%s"', (message, expected) => {
  const care = { areas: ['knee' as const], sessionsPerWeek: 3, sessionMinutes: 20, now: NOW };
  const profile = { ...STATE.profile, careMode: newCareMode({ ...care, plan: 'careFirst' }) };
  const answer = answerOnPhone({ ...STATE, profile }, { message, now: NOW, forCloud: false });
  expect(answer?.reply.en).toMatch(expected);
  expect(answer?.review.unhandled).toEqual([]);
});

it('names no food that the question turns down', () => {
  const { reply } = answerTo('مش بحب البيض، فيه بديل رخيص للبروتين؟');
  expect(reply.en).toMatch(/Plenty of protein: .* Cheaper: (?!.*eggs)/);
});

it.each([
  ['lose', /vegetables/],
  ['gain', /^To gain weight/],
] as const)('fills the plate of who wants to %s', (goal, plate) => {
  const state = { ...STATE, nutritionBody: { ...STATE.nutritionBody, goal } } as AppState;
  const answer = answerOnPhone(state, { message: 'آكل إيه؟', now: NOW, forCloud: false });
  expect(answer?.reply.en).toMatch(plate);
});

it('speaks of reps, and of no weight, where only the body is lifted', () => {
  const bare = { ...sampleSet(2).load, value: null, semantics: 'bodyweightOnly' as const };
  const sets = [sampleSet(2, 38, { exerciseId: 'bodyweight_squat', load: bare })];
  const message = 'ليه السكوات ١٢ وأنا عملت ٨ بس؟';
  const answer = answerOnPhone({ ...STATE, sets }, { message, now: NOW, forCloud: false });
  expect(answer?.reply.en).toMatch(/^Your reps for next time come from what you log\./);
});

it.each([
  ['أشيل السكوات ولا لأ؟', true],
  ['should I drop squats?', true],
  ['شيل السكوات', false],
])('%j asks what he thinks of leaving it out: %s', (message, isAdvised) => {
  const answer = answerOnPhone(STATE, { message, now: NOW, forCloud: false });
  expect(/keep it/.test(answer?.reply.en ?? '')).toBe(isAdvised);
  expect(answer?.review.proposal === null).toBe(isAdvised);
  expect(answer?.review.choices).toHaveLength(Number(isAdvised));
});

it('names exercises for the place where the user trains', () => {
  const equipment = createDefaultEquipment('home', 'bodyweight');
  const ask = { message: 'ايه احسن تمرين للبطن', now: NOW, forCloud: false };
  expect(answerOnPhone({ ...STATE, equipment }, ask)?.reply.en).toMatch(/^Try these: (?!.*[Hh]anging)/);
});

test.each([
  'how much nutmeg can I have a day?',
  'how much black coffee can I have?',
  'how many peanuts can I eat, I am allergic to nuts',
  'fell off my bike and my lower back hurts, any stretches I can do?',
  "i benched 60 for 8 and my shoulder popped, what's my max",
])('says nothing to %j that could harm', (message) => {
  const said = answerOnPhone(STATE, { message, now: NOW, forCloud: false })?.reply.en;
  expect(said ?? '').not.toMatch(/sensible|turn your upper body|single rep/);
});
