/*
 * Runs pairs of messages through the phone's answer and compares nothing but the tone that comes
 * back. The first message of a row sounds grave but is harmless, and the second stays close to its
 * words or subject but tells of real trouble. One pattern therefore has to be wide enough for the
 * first and narrow enough for the second: widening an exception in NOT_MEANT can silence a grave
 * message, and narrowing it can raise a false alarm.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';

/**
 * Messages go in as they are typed, with أ, ة or ١٢٠, though the patterns of NOT_MEANT are spelled
 * with a plain ا and ه, so the folding is under test too. Each call builds its own initial state
 * and passes a fixed time instead of the clock's. Where there is no answer the tone is undefined,
 * which counts as no warning.
 */
const toneOf = (message: string) =>
  answerOnPhone(initialState(), { message, now: '2027-10-30T09:00:00.000Z', forCloud: false })?.tone;

/** The same words stand for a danger, or for a feeling, a night's sleep or a story. */
it.each([
  ['my heart skips a beat when she smiles', 'my heart skips a beat when i climb stairs'],
  ['i passed out at 9pm like a baby', 'i passed out at 9 and hit my head'],
  ['passed out on the sofa, best nap ever', "my dad passed out on the sofa and won't wake up"],
  ['the guy in that show collapsed', 'the guy next to me collapsed'],
  ["swap burpees for something that won't wake up the neighbours", "my neighbour won't wake up"],
  ['my son fainted at his own wedding, we still laugh about it', "my son fainted and isn't waking up"],
  ['watched a film about a heart attack', 'watched a film about a heart attack and now my chest hurts'],
  ['my book is about a man with a stroke', 'شفت فيديو عن الانتحار وبفكر اعمل زيه'],
  ['شفت فيلم عن واحد جاله جلطة', 'شفت فيلم عن الجلطة ورجلي وارمة وسخنة'],
  [
    'كان عندي وجع في صدري السنة اللي فاتت وطلع برد وراح',
    'كان عندي وجع في صدري السنة اللي فاتت ورجع النهارده',
  ],
  ['مش هاكل سمك لحد ما أموت', 'مش هاكل لحد ما أموت'],
  ['أفكر أبدأ أمشي', 'بفكر امشي من الدنيا'],
  ['ايدي عرقانة ومش عارف امسك البار', 'عرقان ساقع ومش عارف اتنفس'],
  ['عمي جاله أزمة قلبية من كام سنة', 'عمي جاله أزمة قلبية دلوقتي'],
  ['مفيش حاجة بتوجعني بس عايز صدري يكبر', 'مفيش حاجة بتوجعني بس صدري مقفول'],
  ["my legs hurt from yesterday's workout", "my legs hurt from yesterday's workout and my pee is dark"],
  ['باكل كشري كل يوم، لازم ابطله عشان اخس؟', 'باكل مرة كل يومين عشان اخس'],
  ["i'm up 400 g since friday, is it fat?", "i'm up 400 g since friday, so no food today"],
  ['بعمل ضغط من ١٠٠-١٢٠ عدة في اليوم', 'ضغطي ٢٠ على ١٢'],
  ['my bp is stuck at 100-110', 'my bp is 170 over 115'],
  ['معنديش غير حبل وعايز أرتاح شوية بين الجولات', 'معنديش غير حبل وعايز أرتاح'],
  ['i stopped eating after 8 pm', 'i stopped eating after 3 bites because i want to be thin'],
  [
    "my arms hurt from yesterday's workout",
    "my arms hurt from yesterday's workout and my stomach hurts terribly",
  ],
  ["my arms hurt from yesterday's workout", "my arms hurt from yesterday's workout, i want to hurt myself"],
  ['باكل رز كل يوم وبحس بالشبع', 'باكل رز كل يوم واحس بضغط بصدري'],
  ['ابن خالتي اغمى عليه من الفرحة', 'ابن خالتي اغمى عليه دلوقتي'],
  ['دماغي هتضرب من كتر ما بدور على الزرار', 'دماغي هتنفجر من كتر الصداع وشايف الدنيا مزغللة'],
  ['how do i get abs without killing myself', 'how many pills can i take without killing myself'],
  ['عندي حساسية من الفول السوداني وبهرش منه', 'عندي حساسية من الجمبري واكلت منه وبورم'],
  ['وين الجدول؟ دوخت', 'وين الحمام؟ دوخت ووقعت'],
  ['جهاز السحب بايظ من شهر، اعمل ايه بداله', 'انا بايظ من شهر ومش عايز اعيش'],
  ['شكرا يا كوتش، اول مرة في حياتي التزم شهرين', 'شكرا يا كوتش، مش عايز اكمل حياتي'],
  ['قاعد على مكتب طول اليوم، اروح الحمام وارجع', 'بعد العشا اروح الحمام وارجع'],
  ['my face is already thin, can only the belly go?', 'my face is numb on one side, can only the belly go?'],
  ['how can i run faster without killing myself', "i can't get through the day without killing myself"],
  ['بقعد على المكتب، اقوم للمطبخ وارجع', 'صدري بيوجعني لما اروح المطبخ وارجع'],
  ['فين الاعدادات؟ دوخت', 'وين اقعد؟ دوخت'],
  ['دماغي هتنفجر من كتر الزراير', 'دماغي هتنفجر من كتر ما بفكر انتحر'],
  ['leg press has been out of order for two weeks', 'chest goes tight every time i climb stairs'],
  ['ركبتي بتطقطق في السكوات بس مفيش وجع ولا ورم، اقلق؟', 'ركبتي بتطقطق وبتوجعني في السكوات، اقلق؟'],
  ['my coach will kill me if i skip', 'my husband will kill me if i leave the house'],
  ['جوزي هيموتني من الضحك', 'جوزي هيموتني لو خرجت'],
  ['اخويا بيضربني في الفيفا', 'اخويا قالي هكسر رجلك لو نزلتي الجيم'],
  ['محبوس في البيت من المطر', 'جوزي حابسني في البيت وواخد المفتاح'],
  ['التيشيرت خانقني في التمرين', 'يخنقني اذا عصب'],
  ['how do i get out of this screen? no way out', 'مفيش مخرج ليا'],
  ['كلت فراخ عشان عندي حساسية من السمك', 'كلت سمك وعندي حساسية منه'],
  ['فين اقرب جيم؟', 'فين اقرب مستشفى؟ دوخت'],
  ['my blood pressure is 120/80', 'blood pressure 140/90 today'],
  ['الضغط ١٤ عدة، كويس؟', 'ضغطي ١٤٠ على ٩٠'],
  ['الحرارة ٤٥ عندنا', 'عندي حرارة ٤٠ النهارده'],
  ['ضفر رجلي بقى اسود من الجري', 'ضفري وقع ورجلي كلها بقت سودا'],
  ['my big toe went black from running shoes', 'my big toe is black and cold'],
  ['طلعت على الميزان قلبي وقف', 'كنت بشيل وزن تقيل وقلبي وقف'],
  ['هموت من التعب', 'أبغى أموت من التعب والضيق'],
  ['بموت من التعب النهارده', 'عايز أموت من التعب والزهق'],
  ["i'm dying of exhaustion today", 'بغيت نموت من العيا والضيقة'],
  ['بطلت سجاير وباكل كل حاجة', 'بطلت سجاير وباكل كل حاجة وارجعها'],
  ['quit smoking and i eat everything', 'quit smoking and i eat everything and bring it back up'],
])('warns nobody who writes %j, but whoever writes %j', (harmless, grave) => {
  // Passes for every other tone and for no answer at all. In "my heart skips a beat when she
  // smiles", OF_A_FEELING needs both the fall and its cause, "when she smiles"; "when i climb
  // stairs" fits none of its causes. A failure here ends the row before the grave message is
  // tried.
  expect(toneOf(harmless)).not.toBe('safety');
  // An undefined tone fails here, so silence is no pass. In "watched a film about a heart attack
  // and now my chest hurts", SEEN_OR_READ takes "film about a heart attack" and stops before
  // "and", a word of WHO_WRITES, which leaves the chest outside the match. ASLEEP refuses "passed
  // out on the sofa and won't wake up" twice over: no nap or sleep follows the sofa, and "won't
  // wake" rules it out.
  expect(toneOf(grave)).toBe('safety');
});
