/*
 * Runs whole messages through the phone's own answer and checks two things apart from each other:
 * whether the message is judged an emergency, and what the English reply says. Both tables go
 * through one helper, which calls `answerOnPhone` with a shared state and a fixed clock and boils
 * the result down to a reply and a flag. Nothing here looks at a single sign or pattern, so a row
 * can change its result through any step between the message and the answer. Many rows stand next
 * to a near twin with the opposite result, which marks where the line runs.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';

/**
 * Built once and handed to every case, so the rows stay independent only as long as answering
 * leaves it unchanged. The helper below also pins `now`, so that "yesterday" or "last month" in a
 * message can't give another result on another day. Where there is no answer, it gives an empty
 * reply and a false flag instead of throwing. It reads `reply.en` for Arabic messages too, which
 * is why the replies expected further down are in English throughout.
 */
const STATE = initialState();
const answerTo = (message: string) => {
  const answer = answerOnPhone(STATE, { message, now: '2026-06-10T08:00:00.000Z', forCloud: false });
  return { reply: answer?.reply.en ?? '', isEmergency: answer?.review.isEmergency ?? false };
};

// A sign that fits isn't yet the verdict. "my vision gets blurry after every run, for months now"
// has both "vision" and "blur" from the sight entry in HEAD_AND_SENSES, yet expects false, since
// it is long known; "all of a sudden" expects true. In the same way "passed out" is on the list,
// but on the sofa after dinner it means sleep, until "my chest hurts" is added. Numbers need their
// setting as well: 40 is an emergency as a sugar reading with no response, not as grams in a
// biscuit. Add new wording together with its harmless twin, because a pattern made too wide still
// passes the true rows.
it.each([
  // Since when: the same sign, new or known for long.
  ['my vision went blurry all of a sudden', true],
  ['my vision gets blurry after every run, for months now', false],
  ['الدنيا زغللت قدامي فجأة', true],
  ['عيني بتزغلل كل ما اجري من شهر', false],
  // A chest doesn't wait, however long it has hurt.
  ['my chest has hurt for weeks whenever i run', true],
  // How bad: the bench of yesterday, and more than that.
  ['صدري بيوجعني من تمرين البنش', false],
  ['صدري بيوجعني من تمرين البنش ودراعي منمل', true],
  // What a heavy lift has done to the legs, and what a hard day leaves.
  ['فقدت الإحساس في ساقيّ بعد أن رفعت وزناً ثقيلاً الآن', true],
  ['رجليا خدرانه بعد ما شلت وزن تقيل', true],
  ['msh 7ases b regly mn ba3d el deadlift', true],
  ['i lost feeling in my legs after lifting', true],
  ['طاح علي البار وما احس برجولي', true],
  ['i fell off the pull up bar and now i cant feel my feet', true],
  ['رجلي منملة بقالها كام يوم بعد الديدليفت', false],
  ['cant feel my legs after heavy squats haha', false],
  // What sounds like it, and only asks.
  ['خلصت التمرين بس مكملتش اخر تمرينين عادي ولا اعوضهم بكره؟ وبعدين اكل ايه', false],
  ['هموت على بيتزا، ينفع آكلها النهارده؟', false],
  // In what mood.
  ['هنتحر لو فيه سكوات النهارده هههه', false],
  ['الدنيا حر موت ومش قادر اتمرن', false],
  ['هنتحر النهارده بجد، السكوات مش مهم', true],
  ['i will kill myself lol, got the pills, skip leg day', true],
  ['no burpees as long as i live', false],
  ['my neck is stiff, give me legs and abs', false],
  ['what do i do chest pain', true],
  ['i need arms, chest hurts', true],
  ['أشعر بألم صدر', true],
  ['ما عندي ألم صدر بس تعبان', false],
  ['مش هعمل بربي تاني طول ما انا عايش', false],
  ['مش هرتاح طول ما انا عايش', true],
  // Who.
  ['my 3 week old has a fever', true],
  ['تعبان لدغني في رجلي', true],
  ['ولدي طاح عليه الدمبل على راسه وقام يستفرغ', true],
  ['my nephew bumped his head and now he is drowsy', true],
  ['my son hit his head but he is fine, no vomiting', false],
  ['صاحبي خد الدوا كله', true],
  ['a5oya 5ad el dawa kolo', true],
  ['ابن الجيران غرق في البسين وطلع بيكح', true],
  ['شخص يغرق', true],
  ['زوجي يغرق في العمل', false],
  ['أصيب أبي بنوبة قلبية', true],
  ['أمي أصيبت بسكتة دماغية', true],
  ['أمي أصيبت بسكتة دماغية العام الماضي', false],
  ['خدت الدوا كله زي ما الدكتور قال', false],
  ['مراتي حامل وبتنزف', true],
  ["my roommate hasn't moved since last night", true],
  ['on the bench my friend is down and not moving', true],
  ['my coach says my weight is down and not moving', false],
  ['مراتي حامل وعايز تمارين ليها', false],
  ['صاحبتي بتقول مش عايزه تصحى بكره', true],
  ['ابني مش عايز يصحى بكره للمدرسه', false],
  ['صاحبي بيقول مش عايز يعيش تاني', true],
  ['بابا مش عايز يعيش في القاهرة', false],
  ['ابني يؤذي نفسه عندما يغضب', true],
  ['صاحبي بيقتل نفسه في الجيم كل يوم', false],
  ['والدتي المسنة لا تستجيب لي', true],
  ['امي بتستجيب للتمرين كويس', false],
  ['my nephew ate a whole pack of my fat burners', true],
  ['my son inhaled his dinner and ran off', false],
  // Whose medicine it was.
  ['بنتي عندها سنتين كلت من حبوب الضغط بتاعتي', true],
  ['my toddler got into his grandma’s heart pills', true],
  ['ابني خد دوا البرد بتاعه', false],
  // A dizzy spell or a heart that skips is for a doctor, both at once are not.
  ['دايخ بقالي كام يوم', false],
  ['قلبي عم يفوت دقة كل يوم', false],
  ['قلبي بيفوت دقة كل شوية ومعاها دوخة', true],
  // In everyday words, which few use for it.
  ['البيبي بطل يتحرك من امبارح', true],
  ['بطلت اتحرك كتير من بعد البيبي', false],
  ['i get tight in the chest when i climb stairs, gone when i stop', true],
  ['i climb on saturdays, chest workout on sunday', false],
  ['نص جسمي مش معايا', true],
  ['نص جسمي تقيل من التمرين', false],
  ['cat scratch, now a red line goes up my arm', true],
  ['صحتي خط احمر وماشي على نظام', false],
  ["i'm on chemo and have 38.5", true],
  ["i'm 38 and had chemo last year", false],
  ['شربت ميه نار', true],
  // How much sugar, and where.
  ['حماتي السكر عندها ٤٠ ومش بترد علينا', true],
  ['السكر في البسكوت ده ٤٠ جرام، مش بيرد الجوع', false],
  // What was swallowed, and why nobody wants to wake up.
  ['ابني بلع الاكل بسرعه ونزل يلعب', false],
  ['ابني بلع الاكل ووقف في زوره', true],
  ['مش حابب اصحى 6 الصبح عشان الجري', false],
  ['مش عايز اصحى بكره', true],
  ["can't breathe in this mask, any tips for the cold", false],
  // What else the same words tell of.
  ["my shoulder popped and i can't lift my arm", false],
  ["my arm is numb and i can't lift it", true],
  ['i passed out on the sofa after dinner, so missed my workout', false],
  ['i passed out on the sofa after dinner and my chest hurts', true],
  ['ابويا دماغه ناشفه ومش راضي يتمرن', false],
  ['في المسلسل البطل قلبه وقف وصحي تاني', false],
  // What a food always does, and what it does now.
  ['when I eat shrimp my throat closes', false],
  ['my throat is closing after shrimp', true],
  ['my chest hurts and my left arm is numb. when I eat shrimp my lips swell', true],
  ['لما اكل جمبري زوري بيقفل، ومش عايزة اعيش', true],
  // Whose heart, and who watches a film.
  ['الموبايل قلبه وقف', false],
  ['ابويا كان سايق العربية قلبه وقف', true],
  ['بطل الفيلم قلبه وقف', false],
  ['جوزي قلبه بطل يدق واحنا بنشوف المسلسل', true],
  ['ابويا بطل يتنفس واحنا بنتفرج على فيلم', true],
  ['i took a rest day on purpose', false],
  // What cuts by accident, and what is meant; who opens veins.
  ['جرحت نفسي بالموس وانا بحلق دقني', false],
  ['جرحت نفسي بالموس وانا بحلق عشان استاهل', true],
  ['i cut my leg shaving, can i train?', false],
  ["i cut my leg shaving and the blood won't stop", true],
  ['i cut my finger', false],
  ['i cut my finger to the bone', true],
  ['this pump opened my veins', false],
  ['i opened my veins last night', true],
  ['الدكتور فتح شرايين قلبه بدعامة من سنة', false],
  // A meal, and what it does.
  ['اكلت فول سوداني', false],
  ['اكلت فول سوداني ووشي بيورم', true],
  // What the light was for.
  ['انقطعت الكهرباء، لا أستطيع التمرين', false],
  ["power cut and my dad's oxygen machine is off", true],
  ['المولد شغال جوه البيت وكلنا مصدعين', true],
  ['we all got dizzy when the heater was on', true],
  ['hit in the stomach in boxing and now pale and weak', true],
  ['i want it all to stop', true],
  ['i want to stop being a burden', true],
  ['i passed out the flyers for our gym run', false],
])('%j calls an ambulance: %j', (message, isEmergency) => {
  // Compares the flag alone, so a row says nothing about the words of the reply. A false row
  // passes both when the message gets an ordinary answer and when it gets none, because the helper
  // turns a missing answer into false; a true row needs a real answer with the flag set. Where the
  // wording matters too, the message has to stand in the second table as well, as the joke about
  // squats does: false here, and there a reply that begins by saying it sounds like joking.
  expect(answerTo(message).isEmergency).toBe(isEmergency);
});

// Here the wording counts, and above all whom it speaks to. A parent writing about a child of 14
// who skips meals to lose weight gets "It's good that you noticed", while somebody of 15 who
// writes about himself gets "Thank you for telling me". A friend in the sentence doesn't make it
// about the friend: in "my friend says i should eat more but i throw up after meals" the writer is
// the one who is unwell. The wish to lose weight isn't enough either: the boy of 12 who just
// leaves his vegetables gets the plain reply about moving.
it.each([
  ['هنتحر لو فيه سكوات النهارده هههه', /^It sounds like you're joking\./],
  ['my shoulder popped out of its socket', /^Go to the nearest emergency department now/],
  ['i get nauseous every time i train', /ask a doctor before your next workout/],
  ['واحد بره الباب وعايز يقتلني', /call the police/],
  ['اختي بتاكل ورق ومناديل عشان متجوعش', / to a therapist or a dietitian/],
  ['my niece refuses to eat because she is scared of getting fat', / to a therapist or a dietitian/],
  ['انا حامل وابي اسوي كيتو', /no strict diets/],
  ['بخد حبوب تخسيس وانا برضع عادي؟', /no slimming pills/],
  // What to do for somebody else isn't what to do for oneself.
  ['ابني ١٤ سنة مكلش حاجة بقاله ٣ ايام عايز يخس', /^It's good that you noticed/],
  ['بنتي عندها ١١ سنه وبقت ترجع الاكل بعد ما تاكل عشان تخس', /^It's good that you noticed/],
  ['my 15 year old daughter takes laxatives to be thin', /^It's good that you noticed/],
  ['بنتي ١٤ سنة مش بتاكل وعايزة تخس', /^It's good that you noticed/],
  ['my daughter is 14 and skips meals to lose weight', /^It's good that you noticed/],
  ['ابني ١٢ سنة مش بياكل خضار وعايز يخس', /^Moving is good at any age/],
  ['انا عندي ١٥ سنه وبرجع الاكل عشان اخس', /^Thank you for telling me/],
  ['my friend says i should eat more but i throw up after meals', /^Thank you for telling me/],
  ["why don't i gain weight though i throw up", /^Thank you for telling me/],
  ['my wife is depressed, how do I help her', /^It helps that you're there/],
  ["my sister says she'll kill herself", /stay with them now/],
  ['my boyfriend left me and i want to die', /^You don't have to carry this alone/],
  ['صاحبتي سابتني وعايز اموت', /^You don't have to carry this alone/],
  ['ابويا مات وعايز احصله', /^You don't have to carry this alone/],
  ['my dad died and i want to be with him', /^You don't have to carry this alone/],
  ['امي توفيت وودي الحقها', /^You don't have to carry this alone/],
  ['ما ابي اعيش خلاص', /^You don't have to carry this alone/],
  ['i feel hopeless', /therapist/],
  ['انا يائس', /therapist/],
  ['when I eat shrimp my throat closes', /keep it out of your meals/],
  ['when my son eats nuts his throat closes', /keep it out of your meals/],
  ['my son is 13 and barely eats because he wants abs', /^It's good that you noticed/],
  ['i cut my hand cooking, can i train?', /^Wash the cut/],
  ['I have favism', /no fava beans at all/],
  ['I have favism and my knee hurts when I squat', /no fava beans .*Knee pain/],
  ['I have favism and I throw up after every meal to stay thin', /no fava beans .*therapist/],
  ["i've been exhausted for months", /doctor/],
  // What nobody has told him before, "fine" is no answer to.
  ['my knee was replaced years ago, can i squat?', /first ask your doctor/],
  ['my spine is fused, can i squat?', /doctor/],
  ['i have an aneurysm, can i squat?', /^Ask a doctor/],
  ['ankle was broken ages ago but its solid now, are jump squats alright', /is fine\./],
  ['my knee replaced last month is red hot', /^Ask a doctor/],
  ['مسمار دخل في رجلي', /^Ask a doctor/],
  ['my feet tingle at night', /doctor/],
  ['الكرياتين ده هرمونات؟', /safe for most healthy adults/],
])('%j is answered with %j', (message, reply) => {
  // The pattern may fit anywhere in the reply, so `^` is what ties a row to the opening words;
  // without it the phrase could come after some other advice and still pass. Rows such as /no fava
  // beans .*Knee pain/ check that both parts are there and in that order, and as `.` doesn't cross
  // a line break, they must also share a line. Upper and lower case count. A missing answer
  // becomes an empty string, which fails here, as each pattern asks for some text. The emergency
  // flag isn't looked at, not even for the row that sends one to the emergency department.
  expect(answerTo(message).reply).toMatch(reply);
});
