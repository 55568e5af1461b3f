/*
 * Maps exercise ids to a starting position, told in Egyptian Arabic first and in English second.
 * Positions that several ids share are constants placed above the table, one small function fills
 * in the texts that differ only in what is held, and the remaining ids carry their text inline. It
 * is all built once, when the module loads, so each constant has to stand above the table that
 * reads it. Ids that share a constant point to the same array and not to copies, so rewording it
 * changes the start of every id that uses it.
 */
import type { Phrase } from './phrases';

/**
 * Begins dataset_0491 and wger_1889. The Arabic has to say that the head is up, because it uses
 * the same word for a bench that slopes either way: dataset_0282 has the same "بنش مايل" with the
 * head down, and there the English is "decline bench". Drop the head from the Arabic and the two
 * positions can no longer be told apart, while the English would still be clear from "incline".
 * The hands hold the bench behind the head, so this start doesn't fit an exercise that needs them
 * free or holding a weight.
 */
const SLOPING_BENCH: Phrase = [
  'نام على بنش مايل وراسك فوق، وامسك طرفه ورا راسك وافرد رجليك.',
  'Lie on an incline bench with your head at the top, hold the bench behind your head and straighten your legs.',
];
/**
 * Begins dataset_0620 and everkinetic_99. It is SLOPING_BENCH without the slope and without the
 * place of the head, which needs no mention on a level bench. The two are written out separately
 * and not built from one template, so a change to the grip or to the legs has to be made in both,
 * and in both languages, if they are to stay alike. Neither text says how high the legs are, only
 * that they are straight, which leaves the height to the steps that follow.
 */
const FLAT_BENCH: Phrase = [
  'نام على بنش وامسك طرفه ورا راسك وافرد رجليك.',
  'Lie on a bench, hold its edge behind your head and straighten your legs.',
];
/**
 * Begins dataset_0353 and everkinetic_1009. One arm works here: "that elbow" is the elbow of the
 * hand with the dumbbell, so the dumbbell has to be mentioned before it in the English. The Arabic
 * can name it last, because it speaks of "your elbow" and "your hand". None of the phrases in
 * SIDES_NAMED occurs in this text, so forOneSide would return it without a side, even for a name
 * with "left" in it. dataset_0976 has a similar lean but rests both elbows and holds a band, so it
 * keeps its own text.
 */
const ELBOW_ON_THIGH: Phrase = [
  'اقعد على كورة التوازن وميّل لقدام، واسند كوعك على فخدك من جوه والدمبل في إيدك.',
  'Sit on a stability ball with a dumbbell in one hand. Lean forward and rest that elbow against the inside of your thigh.',
];

/**
 * Fills the name of the weight into one fixed sentence per language. The English already has "the"
 * before the gap, so held comes without an article: "dumbbells" gives "hold the dumbbells above
 * your chest with straight arms". The Arabic has no article before the gap, so heldAr has to be
 * definite by itself, as "الدمبلين" and "بار السميث" are. No other word in either sentence changes
 * with the weight, which is why one bar and two dumbbells can share it. The arguments go in
 * unchecked, and an empty one would leave a hole in the sentence.
 */
const aboveIncline = (heldAr: string, held: string): Phrase => [
  `اسند ضهرك على بنش مايل وارفع ${heldAr} فوق صدرك ودراعاتك مفرودة.`,
  `Lean back on an incline bench and hold the ${held} above your chest with straight arms.`,
];

/**
 * Begins wger_1795 and wger_1659. The hand is given by its distance from the cable and not as left
 * or right, so the sentence holds whichever way the person sits: with the cable on the left, the
 * right hand takes the handle, and after turning round the left one does. everkinetic_149 and
 * dataset_0216 also have the cable at the side but use the nearer hand, which makes the arm move
 * the other way. Keep "further" and "البعيدة" together when editing, or the two languages will
 * describe different exercises.
 */
const FAR_HAND_PULLDOWN: Phrase = [
  'اقعد وجنبك لكيبل عالي، وامسك المقبض بالإيد البعيدة عنه.',
  'Sit sideways to a high cable and hold the handle in the hand further from the cable.',
];
/**
 * Begins wger_197, dataset_0812 and dataset_0813. Two benches are involved, and the text tells
 * them apart by where they stand: the one behind carries the hands, the one in front the heels.
 * Both languages ask for a steady bench at the hands, where the arms hold the body up.
 * dataset_1744 is close to this but has the hands on a ball against a wall and no second bench, so
 * it isn't a case for this constant.
 */
const BETWEEN_BENCHES: Phrase = [
  'اسند كفوفك على حرف بنش ثابت ورا ضهرك، وكعبك على بنش تاني قدامك.',
  'Put your hands on the edge of a steady bench behind you and your heels on another bench in front.',
];
/**
 * Begins dataset_0148 and dataset_0219. The handles are already up at the shoulders although the
 * cables are low, so the steps that follow can start from there without a lift. That sets it apart
 * from two neighbours in the table: wger_1472 stands in the same place with a handle in each hand
 * but names no height for them, and wger_1458 crosses the cables by taking each handle in the
 * opposite hand. Nothing here says which hand takes which handle.
 */
const HANDLES_AT_SHOULDERS: Phrase = [
  'اقف بين كيبلين واطيين وامسك مقبض عند كل كتف.',
  'Stand between two low cables, holding a handle at each shoulder.',
];
/**
 * Begins wger_1186 and dataset_0189. The two languages reach the same position in a different
 * order: the Arabic bends first and then takes the handle, the English takes the handle and then
 * bends. The pair therefore has to be compared by where the person ends up and not clause by
 * clause. wger_1905 has the same stance but doesn't say how many hands hold the handle, so it
 * can't share this text, which says one hand in both languages.
 */
const BENT_AT_CABLE: Phrase = [
  'اقف قدام كيبل واطي وميّل من حوضك بضهر مفرود، وامسك المقبض بإيد واحدة.',
  'Stand facing a low cable and hold the handle in one hand. Bend forward from the hips with a flat back.',
];
/**
 * Begins wger_1771 and dataset_0247. The forearms lie on the thighs and the hands reach past the
 * knees, so that the wrists can bend with nothing under them. If the hands were left out, a reader
 * could rest them on the legs and have no room to move. The palms decide the exercise:
 * dataset_0210 is the same seat at the same cable with the palms down, and it has its own entry
 * for that reason. The Smith bar and the bands have entries with the same forearm position but
 * other equipment.
 */
const CABLE_WRISTS: Phrase = [
  'اقعد قدام كيبل واطي وامسك البار وكفوفك لفوق، واسند سواعدك على فخادك وإيديك قدام ركبك.',
  'Sit in front of a low cable and hold the bar with your palms up. Rest your forearms on your thighs with your hands past your knees.',
];
/**
 * Begins dataset_0651 and wger_1696. What matters is the grip: the palms face each other, while
 * dataset_2987 hangs with both palms towards the person and dataset_0627 with one each way. The
 * distance between the handles is left open, so an exercise that needs them close together takes
 * NARROW_PARALLEL. The still body and straight arms are part of the start, and the pull that
 * follows begins from a full hang.
 */
const PARALLEL_HANDLES: Phrase = [
  'اتعلق في مقبضين متوازيين وكفوفك باصة لبعض، ودراعاتك مفرودة وجسمك ثابت.',
  'Hang from two parallel handles with your palms facing each other. Keep your arms straight and your body still.',
];
/**
 * Begins dataset_0253 and everkinetic_383. It is PARALLEL_HANDLES with one more fact, that the
 * handles are close together. The sentence is written out in full and not derived, so a change to
 * how the hang is described has to be made in both constants. The distance is told of the handles
 * and not of the hands, because on fixed handles the person can't choose it. On a plain bar the
 * grip is what is close, as in dataset_2987.
 */
const NARROW_PARALLEL: Phrase = [
  'اتعلق في مقبضين متوازيين قريبين من بعض وكفوفك باصة لبعض، ودراعاتك مفرودة وجسمك ثابت.',
  'Hang from two parallel handles that are close together, with your palms facing each other. Keep your arms straight and your body still.',
];
/**
 * Begins wger_674, wger_959, dataset_0498 and dataset_0808, so a change here reaches four
 * exercises. The person leans back with the heels on the floor and hangs from the handles, which
 * puts the pull on the arms. wger_1266 also uses straps but faces away from where they are fixed
 * and leans forward onto the hands, so the load runs the opposite way and the text can't be
 * shared. The straight arms mark the bottom of the movement, where the body is furthest from the
 * handles.
 */
const UNDER_STRAPS: Phrase = [
  'امسك مقابض الحبال ودراعاتك مفرودة، وميّل لورا وجسمك خط واحد وكعبك على الأرض.',
  'Hold the handles of the straps and lean back with straight arms, your heels on the floor and your body in one line.',
];
/**
 * Begins everkinetic_957 and dataset_0850, which stand far apart in the table. The side of the
 * body lies on the ball, unlike in dataset_0835, where the stomach does and the weight is held in
 * the same way. The feet have to be fixed before the body moves, because the ball can roll.
 * Neither language says which side is down, and the wording differs from the "Lie on your side"
 * that SIDES_NAMED looks for, so forOneSide would leave it as it is.
 */
const SIDE_ON_BALL_WITH_WEIGHT: Phrase = [
  'اسند جنبك على كورة التوازن وثبّت رجليك، وانت ماسك وزن على صدرك.',
  'Lie sideways over a stability ball with your feet firmly in place, holding a weight to your chest.',
];
/**
 * Begins dataset_3314 and dataset_3315. Only the hands and arms are placed: the text says nothing
 * of the legs or of how the body gets off the floor, so the steps that follow have to say it. The
 * width is given against the shoulders and with "much", in both languages, to keep it apart from
 * the usual placement just outside them. The hands are beside the hips and not under the
 * shoulders, so this isn't a push-up position, and the texts for those can't replace it.
 */
const WIDE_ARMS: Phrase = [
  'حط إيديك على الأرض جنب حوضك وأوسع من كتافك بكتير، ودراعاتك مفرودة.',
  'Put your hands on the floor beside your hips, much wider than your shoulders, with straight arms.',
];
/**
 * Begins wger_1138. wger_1635 has the same bench and cable but a close grip, and has its text
 * inline, so a change to the bench or to the cable has to be made in both places. The grip is left
 * open here, and an exercise that depends on its width needs a text of its own. The arms already
 * reach up towards the cable, which means that the movement starts with the cable pulling on
 * straight arms.
 */
const UNDER_HIGH_CABLE: Phrase = [
  'اسند ضهرك على بنش مايل قدام كيبل عالي، وامسك البار ودراعاتك مفرودة لفوق.',
  'Lean back on an incline bench in front of a high cable and hold the bar with your arms reaching up.',
];
/**
 * Begins everkinetic_983 and dataset_0182. Where the cable stands decides the direction of the
 * pull: here it is past the feet, so the bar is drawn towards them. dataset_0184 lies on the same
 * kind of bench with a low cable behind the head, and the pull comes from the opposite end. If
 * "your feet towards a low cable" were shortened to "at a low cable", a reader could lie down the
 * wrong way round. The close grip belongs to both exercises that use this text.
 */
const CABLE_AT_FEET: Phrase = [
  'نام على ضهرك على بنش ورجليك ناحية كيبل واطي، وامسك بار الكيبل بقبضة ضيقة ودراعاتك مفرودة.',
  'Lie on your back on a bench with your feet towards a low cable, holding its bar with a close grip and straight arms.',
];

/**
 * Begins everkinetic_152 and dataset_0215. The Arabic gives a rule, each cable in the hand further
 * from it, and the English gives the result: the left cable is further from the right hand, so the
 * right hand takes it, and the other way round. The cables therefore cross in front of the body.
 * The words "left" and "right" in the text don't make it one half of an exercise, as forOneSide
 * looks for them in the name. dataset_0225 and wger_1709 cross the cables in the same way but
 * stand, so their texts are separate.
 */
const SEATED_CROSSED: Phrase = [
  'اقعد بين كيبلين وامسك كل كيبل بالإيد البعيدة عنه.',
  'Sit between two cables, and hold the left one in your right hand and the right one in your left.',
];
/**
 * Begins dataset_0969, dataset_0981 and dataset_1014. The band is fixed behind the head, so it
 * pulls the hands back and resists when they come forward. dataset_1002 also lies on the back with
 * straight legs, but its band is fixed low and goes round the feet, so the legs do the work. The
 * place of the anchor is the fact that must survive any rewording. No height is given for it, and
 * none of the three exercises can rely on one being named here.
 */
const BAND_BEHIND_HEAD: Phrase = [
  'نام على ضهرك ورجليك مفرودة، وامسك أستيك متثبت ورا راسك.',
  'Lie on your back with your legs straight and hold a band that is attached to something solid behind your head.',
];
/**
 * Begins dataset_0873 and dataset_0242. The Arabic straps the cable on before lying down, in the
 * order the person does it, while the English describes the finished position in one sentence.
 * Both have to end with bent knees and the cable at the ankles. The arms aren't mentioned, so a
 * step that needs them somewhere has to say so. The cable pulls on the legs here, unlike in
 * CABLE_AT_FEET, where it stands at the same end but is held in the hands.
 */
const CABLE_AT_ANKLES: Phrase = [
  'اربط كيبل واطي في رجليك عند الكاحل، ونام على ضهرك وركبك متنية.',
  'Lie on your back with your knees bent and a low cable strapped to your ankles.',
];
/**
 * Begins dataset_1730, dataset_1737, dataset_0394 and wger_1703, so it has to suit four exercises
 * and names no direction for the palms. The upper arms stay along the sides, which leaves the
 * elbows as the joint that moves. dataset_0398 is the same seat with one dumbbell and speaks of
 * one arm, so it can't use the plural here. wger_1098 leans in the same way but doesn't fix the
 * upper arms, which matters if its arms are to rise as a whole.
 */
const SEATED_LEAN: Phrase = [
  'امسك دمبل في كل إيد واقعد على حرف بنش، وميّل لقدام من حوضك. خلّي أعلى دراعاتك جنب جسمك.',
  'Sit on the edge of a bench with a dumbbell in each hand and bend forward from the hips. Keep your upper arms along your sides.',
];
/**
 * Begins dataset_1739, dataset_1741 and dataset_0420. It keeps the upper arms where SEATED_LEAN
 * does, but the person stands, and the flat back is named because no bench holds the body.
 * dataset_1740 is the version with one dumbbell and has its own singular text. dataset_1728 has
 * the same lean with cables in place of dumbbells. Those texts are all written separately, so a
 * better way to put the lean has to be carried to each of them by hand.
 */
const STANDING_LEAN: Phrase = [
  'اقف وفي كل إيد دمبل، وميّل لقدام وضهرك مفرود وأعلى دراعاتك جنب جسمك.',
  'Stand with a dumbbell in each hand. Lean forward with a flat back and keep your upper arms along your sides.',
];
/**
 * Begins dataset_0248, everkinetic_984 and wger_510. The bench is high in both languages, because
 * the arms hang straight down from it and the bar needs room above the floor. Without that word a
 * reader could choose an ordinary bench and have the bar lie on the ground. wger_1925 ends with
 * the same words about the bar, but the person stands bent over and no bench carries the chest, so
 * the back has to hold the position and the text says that it is flat.
 */
const BAR_UNDER_BENCH: Phrase = [
  'نام على بطنك على بنش عالي، والبار في إيديك ودراعاتك نازلة لتحت.',
  'Lie face down on a high bench and let the bar hang from straight arms.',
];

/**
 * Begins everkinetic_365, dataset_1299 and dataset_1479, the last three entries of the table. The
 * pad and the handles are spoken of as "the", so the text counts on the exercise being done on a
 * machine that has them, and it never names one. The back is against the pad. dataset_0601 has the
 * chest against it and the handles in front, so the two texts can't be exchanged although both sit
 * at a pad. The hands start beside the upper chest, close to the body, which leaves the arms room
 * to push away.
 */
const SLOPING_PAD: Phrase = [
  'اقعد وضهرك لازق في المسند المايل، وامسك المقابض جنب أعلى صدرك.',
  'Sit back against the sloping pad and hold the handles beside your upper chest.',
];

/**
 * Begins wger_367 and everkinetic_477. Take care with the number: wger_477 is a different entry,
 * where the knees rest on the pad, so the prefix is part of the id and can't be dropped. One leg
 * stands and the other has the pad behind it, so "other" counts from the standing leg. The phrases
 * in SIDES_NAMED that start from one leg go straight on to the other one, while here the machine
 * comes between, so forOneSide would name no side. wger_365 has the pad at both ankles and lies
 * face down.
 */
const PAD_BEHIND_ANKLE: Phrase = [
  'اقف على رجل واحدة في الجهاز، والمخدة ورا كاحل الرجل التانية، وامسك المقابض.',
  'Stand on one leg on the machine with the pad behind your other ankle, and hold the handles.',
];

/**
 * Begins dataset_1587 and wger_1845. The width is left to the person in both languages, as how far
 * the legs open differs from one to the next, and no angle or distance is given. wger_1396 uses
 * the same measure standing up. wger_1847 sits with the legs wide too, but puts the hands on the
 * floor between them and asks for straight legs, which this text doesn't. If a step relies on
 * straight knees, it has to say so itself.
 */
const WIDE_SEAT: Phrase = [
  'اقعد على الأرض وافتح رجليك على قد ما يريّحك وضهرك مفرود.',
  'Sit on the floor with your legs as wide as is comfortable and your back straight.',
];

/** How exercises begin that differ from their family in their first position alone. */
const BAR_IN_ARM_BLASTER: Phrase = [
  'علّق مسند الكوع في رقبتك، وبعدين اقف ورجليك بعرض حوضك، وامسك البار وكفوفك لقدام.',
  'Hang the arm blaster from your neck and stand with your feet hip-width apart, holding the bar with your palms facing forward.',
];
/**
 * Begins dataset_2401 and dataset_2403. The direction of the palms is left out, unlike in
 * BAR_IN_ARM_BLASTER, where they face forward. dataset_2402 needs them facing each other and so
 * has a full text of its own, which repeats the first half of this one. The Arabic puts the arm
 * blaster first and joins the rest with "then", since it has to hang from the neck before the
 * hands are full. The cable versions, dataset_2405 and dataset_2406, follow the same order and add
 * that the elbows rest against it.
 */
const DUMBBELLS_IN_ARM_BLASTER: Phrase = [
  'علّق مسند الكوع في رقبتك، وبعدين اقف ورجليك بعرض حوضك، وفي كل إيد دمبل.',
  'Hang the arm blaster from your neck and stand with your feet hip-width apart, holding a dumbbell in each hand.',
];
/**
 * Begins everkinetic_899 and dataset_0067. The bar has to be close to the shins before the person
 * bends, so its place comes first in both languages. The hand goes to the middle of the bar,
 * because a bar held anywhere else would tip towards its longer end when it leaves the floor. Hips
 * and knees bend together while the back stays flat. The text ends with the grip, so the lift
 * itself is left to the steps that follow.
 */
const SNATCH_WITH_ONE_HAND: Phrase = [
  'اقف وقصبة رجلك قريبة من البار. ميّل من حوضك واتني ركبك وضهرك مفرود، وامسك البار كويس من نصه بإيد واحدة.',
  'Stand with the bar close to your shins. Bend your hips and knees, keep your back flat and grip the middle of the bar firmly.',
];

/**
 * Keys join a prefix and a number, and both parts count. An id without an entry gives undefined at
 * run time although the type says Phrase, so a lookup has to allow for that. Some texts are
 * repeated inline, such as dataset_0826, dataset_3012 and wger_1808, and have to be edited
 * together. Angles are written twice, as in wger_925: "15" in English and "١٥" in Arabic. Wording
 * can matter elsewhere: given dataset_0544 and a name with "left", forOneSide turns "on one leg
 * with the other" into "on your left leg with the other", but only while the phrase matches
 * exactly.
 */
export const OWN_STARTS: Readonly<Record<string, Phrase>> = {
  wger_468: [
    'نام على بطنك على بنش مايل وسيب دراعاتك نازلة لتحت.',
    'Lie face down on an incline bench and let your arms hang straight down.',
  ],
  dataset_2401: DUMBBELLS_IN_ARM_BLASTER,
  dataset_2402: [
    'علّق مسند الكوع في رقبتك، وبعدين اقف ورجليك بعرض حوضك، وفي كل إيد دمبل وكفوفك باصة لبعض.',
    'Hang the arm blaster from your neck and stand with your feet hip-width apart, holding a dumbbell in each hand with your palms facing each other.',
  ],
  dataset_2403: DUMBBELLS_IN_ARM_BLASTER,
  dataset_2404: BAR_IN_ARM_BLASTER,
  dataset_2405: [
    'علّق مسند الكوع في رقبتك، وبعدين اقف قدام كيبل عالي، والمقبض في إيديك وكوعك ساند على المسند.',
    'Hang the arm blaster from your neck and stand facing a high cable, holding the handle. Keep your elbows against the arm blaster.',
  ],
  dataset_2406: [
    'علّق مسند الكوع في رقبتك، وبعدين اقف قدام كيبل عالي، وامسك البار وكفوفك لفوق وكوعك ساند على المسند.',
    'Hang the arm blaster from your neck and stand facing a high cable, holding the bar with your palms facing up. Keep your elbows against the arm blaster.',
  ],
  dataset_2407: BAR_IN_ARM_BLASTER,
  everkinetic_899: SNATCH_WITH_ONE_HAND,
  dataset_0067: SNATCH_WITH_ONE_HAND,
  dataset_1727: [
    'اقف وضهرك للكيبل، وامسك المقبض بإيد واحدة بحيث كفك يبقى لورا لما ترفع دراعك، وخد خطوة لقدام.',
    'Stand with your back to the cable, holding the handle in one hand so that your palm faces back when your arm is overhead. Take a step forward.',
  ],
  dataset_1738: [
    'اقعد على بنش وضهرك مفرود ورجليك ثابتة، وامسك دمبل بإيد واحدة. لما ترفعه فوق راسك، خلّي كفك لورا.',
    'Sit tall on a bench with your feet flat on the floor, holding a dumbbell in one hand. When you raise it overhead, keep your palm facing back.',
  ],
  dataset_1747: [
    'امسك البار، واسند كتافك وأعلى ضهرك على كورة التوازن وارفع حوضك.',
    'Rest your shoulders and upper back on a stability ball with your hips lifted, holding the bar.',
  ],
  dataset_0397: [
    'امسك دمبل في كل إيد واقعد واسند سواعدك على فخادك، وإيديك قدام ركبك وصباعك الكبير لفوق.',
    'Sit with a dumbbell in each hand. Rest your forearms on your thighs, with your thumbs up and your hands past your knees.',
  ],
  dataset_1415: [
    'اقعد وامسك دمبل، واسند ساعدك على فخدك وإيدك قدام ركبتك وصباعك الكبير لفوق.',
    'Sit and hold a dumbbell with your thumb up. Rest your forearm on your thigh with your hand past your knee.',
  ],
  dataset_1426: [
    'اقعد وامسك بار السميث وكفوفك لفوق، واسند سواعدك على فخادك وإيديك قدام ركبك.',
    'Sit holding the Smith bar with your palms up, your forearms on your thighs and your hands past your knees.',
  ],
  dataset_0544: [
    'اقف على رجل واحدة والتانية مفرودة قدامك، والكيتل بل عند صدرك.',
    'Stand on one leg with the other leg straight out in front of you, holding a kettlebell at your chest.',
  ],
  dataset_0533: [
    'اقف وامسك الكيتل بل بإيديك الاتنين قدام صدرك وكوعك قريب من ضلوعك.',
    'Stand and hold a kettlebell in both hands in front of your chest, with your elbows close to your ribs.',
  ],
  dataset_0050: aboveIncline('البار', 'bar'),
  dataset_0328: aboveIncline('الدمبلين', 'dumbbells'),
  dataset_0759: aboveIncline('بار السميث', 'Smith bar'),
  dataset_3203: [
    'نام على ضهرك وركبك متنية وإيديك ورا راسك.',
    'Lie on your back with your knees bent and your hands behind your head.',
  ],
  dataset_3021: ['خد وضع الضغط ودراعاتك مفرودة.', 'Get into a push-up position with straight arms.'],
  wger_1902: [
    'خد وضع الضغط وجسمك خط واحد، وخلّي حد يحط طارة على أعلى ضهرك.',
    'Get into a push-up position with your body in one line, and have somebody put a weight plate on your upper back.',
  ],
  dataset_0604: [
    'اقف عند الجهاز وامسك المقابض ودراعاتك وضهرك مفرودين.',
    'Stand tall at the machine and hold the handles with straight arms.',
  ],
  dataset_3132: [
    'اقف وضهرك لبنش أو صندوق، وامسك بإيديك في حاجة ثابتة قدامك.',
    'Stand with your back to a bench or box and hold on to something steady in front of you.',
  ],
  dataset_1434: [
    'اقف ورجليك بعرض كتافك، وبار السميث على كتافك من ورا، أوطى شوية من العادي.',
    'Stand with your feet shoulder-width apart and the Smith bar on the back of your shoulders, a little lower than usual.',
  ],
  dataset_0593: [
    'نام ببطنك على الجهاز وحوضك على حرف المسند، وامسك المقابض.',
    'Lie with your stomach on the machine and your hips at the edge of the pad, and hold the handles.',
  ],
  dataset_0675: [
    'نام ببطنك وحوضك على كورة التوازن، واسند إيديك على الأرض قدامك.',
    'Lie with your stomach and hips on a stability ball and put your hands on the floor in front of you.',
  ],
  dataset_3194: [
    'اقف والبار على كتافك من قدام ودراعاتك مفرودة قدامك.',
    'Stand with the bar on the front of your shoulders and your arms straight out in front of you.',
  ],
  wger_925: [
    'اسند ضهرك على بنش بميل خفيف، حوالي ١٥ درجة، وامسك بار السميث.',
    'Lean back on a bench set to a low incline, about 15 degrees, and hold the Smith bar.',
  ],
  wger_1508: [
    'اسند ضهرك على بنش بميل كبير، حوالي ٦٠ درجة، وامسك بار السميث.',
    'Lean back on a bench set to a steep incline, about 60 degrees, and hold the Smith bar.',
  ],
  dataset_0747: [
    'اقعد على بنش تحت بار السميث وضهرك مفرود، وامسك البار بقبضة أوسع من كتافك.',
    'Sit tall on a bench under the Smith bar and hold it with your hands wider than your shoulders.',
  ],
  dataset_2364: [
    'امسك المقابض بقبضة أوسع من كتافك ودراعاتك مفرودة، واسند ركبك على مخدة الجهاز.',
    "Kneel on the machine's pad and hold the handles with your hands wider than your shoulders and your arms straight.",
  ],
  wger_1298: [
    'اقف بين كيبلين عاليين وامسك كل كيبل بالإيد البعيدة عنه، وكوعك لازق في جنبك.',
    'Stand between two high cables and take each handle in the opposite hand, keeping your elbows tight to your sides.',
  ],
  dataset_1735: [
    'نام على ضهرك على بنش ورجليك ثابتة على الأرض، وامسك دمبل واحد بإيديك الاتنين.',
    'Lie on your back on a bench with your feet flat on the floor, holding one dumbbell with both hands.',
  ],
  dataset_1341: [
    'اقعد أو انزل على ركبك قدام كورة التوازن، وميّل لقدام ودراعاتك ممدودة عليها.',
    'Sit or kneel in front of a stability ball and lean forward with your arms stretched out on it.',
  ],
  wger_1952: [
    'اقعد على الأرض والكورة تحت ناحية واحدة من مؤخرتك، واسند على إيديك عشان تخفف الضغط.',
    'Sit on the floor with the ball under one glute, and take some of your weight on your hands.',
  ],
  wger_1269: [
    'امسك مقابض الحبال جنب جسمك وارفع نفسك ودراعاتك مفرودة وكتافك لتحت.',
    'Hold the handles of the straps at your sides and push yourself up until your arms are straight, with your shoulders down.',
  ],
  wger_1275: [
    'اقعد وافرد رجل واحدة، ولف أستيك حوالين مشطها.',
    'Sit with one leg straight and a band around the ball of that foot.',
  ],
  wger_124: [
    'اقف ورجليك بعرض حوضك، وامسك الطارة بإيديك الاتنين قدام صدرك.',
    'Stand with your feet hip-width apart, holding the plate in both hands at your chest.',
  ],
  wger_1415: [
    'نام على ضهرك وركبك متنية، وامسك دمبل على صدرك بإيديك الاتنين.',
    'Lie on your back with your knees bent and hold a dumbbell on your chest with both hands.',
  ],
  wger_1528: [
    'اسند أعلى ضهرك على مسند الجهاز والحزام على حوضك، واتني ركبك.',
    'Rest your upper back against the pad of the machine, with the belt across your hips and your knees bent.',
  ],
  wger_1882: [
    'اقف وجنبك لكيبل في مستوى حوضك، وامسك المقبض بإيدك البعيدة.',
    'Stand sideways to a cable at hip height and hold its handle in the hand further from the cable.',
  ],
  wger_1971: [
    'اقف قدام جهاز السحب وامسك البار بقبضة ضيقة وكفوفك ناحيتك، واقعد وثبّت فخادك تحت المسند.',
    'Sit at the pulldown with your thighs under the pad, holding the bar with a close grip and your palms facing you.',
  ],
  dataset_0980: [
    'اقف ووشك لأستيك متثبت تحت وطرفه حوالين كاحلك. اسند على رجلك التانية وميّل لقدام، وامسك في حاجة ثابتة.',
    'Attach a band near the floor in front of you and loop the other end around one ankle. Stand on your other leg, lean forward and hold on to something steady.',
  ],
  dataset_1758: [
    'نام على ضهرك وركبك متنية وزميلك ماسك رجليك.',
    'Lie on your back with your knees bent while a partner holds your feet.',
  ],
  dataset_1375: [
    'اقف قدام كيبل واطي وامسك المقبض، ومشط رجليك على حرف درجة ثابتة وكعوبك في الهوا.',
    'Stand facing a low cable and hold its handle, with the balls of your feet on the edge of a steady step and your heels hanging off it.',
  ],
  dataset_1376: [
    'اقف على رجل واحدة قدام كيبل واطي، ومشطها على حرف درجة ثابتة وكعبها في الهوا، وامسك المقبض.',
    'Stand on one leg facing a low cable and hold its handle, with the ball of your foot on the edge of a steady step and your heel hanging off it.',
  ],
  dataset_1770: [
    'اقعد وميّل لقدام واسند كوعك على فخدك من جوه، وامسك قصبة رجلك التانية بنفس الإيد.',
    'Sit, lean forward and rest one elbow against the inside of the thigh on the same side. With that hand, hold the shin of your other leg.',
  ],
  dataset_0248: BAR_UNDER_BENCH,
  dataset_0862: [
    'اقف وجنبك لكيبل عالي ورجليك بعرض كتافك، وامسك المقبض بإيديك الاتنين.',
    'Stand sideways to a high cable with your feet shoulder-width apart, holding the handle in both hands.',
  ],
  dataset_0627: [
    'اتعلق في العقلة وكف ناحيتك والتاني لقدام، ودراعاتك مفرودة وجسمك ثابت.',
    'Hang from the bar with one palm facing you and the other facing away. Keep your arms straight and your body still.',
  ],
  dataset_2987: [
    'اتعلق في العقلة بقبضة ضيقة وكفوفك ناحيتك ودراعاتك مفرودة وجسمك ثابت.',
    'Hang from the bar with a close grip and your palms facing you. Keep your arms straight and your body still.',
  ],
  dataset_3011: [
    'خد وضع الضغط وإيديك على بنش ثابت ودراعاتك مفرودة.',
    'Get into a push-up position with your hands on a steady bench and your arms straight.',
  ],
  dataset_0002: [
    'اسند جنب حوضك على بنش الضهر المايل وثبّت رجليك.',
    'Rest the side of your hip on a sloping back-extension bench with your feet firmly in place.',
  ],
  wger_1138: UNDER_HIGH_CABLE,
  everkinetic_984: BAR_UNDER_BENCH,
  dataset_0742: [
    'اقف ووشك للجهاز وميّل عليه وجسمك خط واحد وكتافك تحت المساند، ومشط رجليك على حرف المنصة وكعوبك في الهوا.',
    'Stand facing the machine with the balls of your feet on the edge of the platform and your heels hanging off it. Keep your body straight and lean in with your shoulders under the pads.',
  ],
  wger_1635: [
    'اسند ضهرك على بنش مايل قدام كيبل عالي، وامسك البار بقبضة ضيقة ودراعاتك مفرودة لفوق.',
    'Lean back on an incline bench in front of a high cable and hold the bar with a close grip and your arms reaching up.',
  ],
  wger_1927: [
    'اقف قدام جهاز السحب وامسك المقابض وكفوفك ناحيتك، واقعد وثبّت فخادك تحت المسند.',
    'Sit at the pulldown with your thighs under the pad, holding the handles with your palms facing you.',
  ],
  dataset_1349: [
    'اقف والبار بين رجليك وميّل من حوضك بضهر مفرود، وامسك المقابض وكفوفك لقدام.',
    'Stand over the bar and bend forward from the hips with a flat back, holding the handles with your palms facing forward.',
  ],
  wger_1719: [
    'انزل على ركبة واحدة قدام كيبل عالي، وامسك المقبض بإيد واحدة ودراعك مفرود لفوق.',
    'Kneel on one knee in front of a high cable and reach up to hold the handle in one hand.',
  ],
  everkinetic_983: CABLE_AT_FEET,
  dataset_0182: CABLE_AT_FEET,
  dataset_0148: HANDLES_AT_SHOULDERS,
  dataset_0219: HANDLES_AT_SHOULDERS,
  dataset_0014: [
    'اقعد وركبك متنية والكورة في إيديك وزميلك ماسك رجليك، وميّل لورا شوية وضهرك مفرود.',
    'Sit with your knees bent and a ball in your hands while a partner holds your feet. Lean back a little, keeping your spine straight.',
  ],
  dataset_0636: [
    'اقف وامسك البار من المقبضين المتوازيين، وكفوفك باصة لبعض.',
    'Stand and hold the bar by its two parallel handles, with your palms facing each other.',
  ],
  dataset_2363: [
    'اسند نفسك على المتوازي ودراعاتك مفرودة وإيديك أوسع من كتافك.',
    'Support yourself on the bars with straight arms and your hands wider than your shoulders.',
  ],
  dataset_0184: [
    'نام على ضهرك على بنش ورجليك ثابتة على الأرض، وامسك حبل الكيبل الواطي اللي ورا راسك.',
    'Lie on your back on a bench with your feet flat on the floor, a low cable behind your head and the rope in your hands.',
  ],
  dataset_0601: [
    'اقعد وصدرك لازق في مسند الجهاز، وامسك المقابض قدامك وكفوفك باصة لبعض.',
    'Sit with your chest against the pad and hold the handles in front of you with your palms facing each other.',
  ],
  dataset_0015: [
    'امسك المقبضين القريبين من بعض وكفوفك باصة لبعض، واسند ركبك على مخدة الجهاز.',
    "Hold the two handles that are close together, with your palms facing each other, and rest your knees on the machine's pad.",
  ],
  dataset_1728: [
    'اقف قدام كيبلين واطيين وامسك مقبض في كل إيد، وميّل لقدام وضهرك مفرود وأعلى دراعاتك جنب جسمك.',
    'Stand facing two low cables with a handle in each hand. Lean forward with a flat back and keep your upper arms along your sides.',
  ],
  dataset_0379: [
    'ميّل لقدام وضهرك مفرود وجبهتك مسنودة على بنش، ودمبل في كل إيد.',
    'Hold a dumbbell in each hand. Bend forward with a flat back and rest your forehead on a bench.',
  ],
  everkinetic_149: [
    'اقف وجنبك لكيبل في مستوى كوعك، وامسك المقبض بالإيد القريبة منه وكوعك متني جنبك.',
    'Stand sideways to a cable at elbow height and hold the handle in the nearer hand, with that elbow bent at your side.',
  ],
  dataset_0216: [
    'اقعد والكيبل على جنبك في مستوى كوعك، وامسك المقبض بالإيد القريبة منه، وكوعك متني جنبك.',
    'Sit sideways to a cable at elbow height. Hold the handle in the hand nearer to the cable, with that elbow bent at your side.',
  ],
  everkinetic_152: SEATED_CROSSED,
  dataset_0215: SEATED_CROSSED,
  dataset_0225: [
    'اقف بين كيبلين عاليين وامسك كل كيبل بالإيد البعيدة عنه.',
    'Stand between two high cables, and hold the left one in your right hand and the right one in your left.',
  ],
  everkinetic_939: [
    'نام على ضهرك على بنش ورجليك ثابتة على الأرض وامسك البار وكفوفك ناحية راسك.',
    'Lie on your back on a bench with your feet flat on the floor, holding the bar with your palms facing your head.',
  ],
  dataset_2187: [
    'نام على البنش ورجليك ثابتة على الأرض، وامسك البار على عرض كتافك وكفوفك ناحية راسك.',
    'Lie on your back on a bench with your feet flat on the floor, holding the bar at shoulder width with your palms facing your head.',
  ],
  dataset_1626: [
    'نام على بنش مايل وراسك لتحت، وثبّت رجليك وامسك بار السميث على عرض كتافك وكفوفك ناحية راسك.',
    'Lie on a decline bench with your feet hooked under the pads, holding the Smith bar at shoulder width with your palms facing your head.',
  ],
  dataset_1624: [
    'نام على ضهرك على بنش ورجليك ثابتة على الأرض، وفي كل إيد دمبل وكفوفك ناحية راسك.',
    'Lie on your back on a bench with your feet flat on the floor, holding a dumbbell in each hand with your palms facing your head.',
  ],
  dataset_1643: [
    'اقعد بين كيبلين عاليين، ومقبض في كل إيد ودراعاتك مفرودة على الجنبين في مستوى كتافك.',
    'Sit between two high cables with a handle in each hand and your arms out to the sides at shoulder height.',
  ],
  dataset_0969: BAND_BEHIND_HEAD,
  dataset_0981: BAND_BEHIND_HEAD,
  dataset_1014: BAND_BEHIND_HEAD,
  dataset_0971: [
    'انزل على ركبك والأستيك حوالين وسطك ومتثبت وراك، وامسك عجلة البطن على الأرض تحت كتافك.',
    'Fix a band behind you and put it around your waist. Kneel and hold the ab wheel on the floor under your shoulders.',
  ],
  dataset_0972: [
    'لف الأستيك حوالين رجليك، ونام على ضهرك وإيديك ورا ودانك، وارفع رجليك.',
    'Lie on your back with your hands behind your ears, your legs lifted and a band around your feet.',
  ],
  dataset_1408: [
    'نام على ضهرك وركبك متنية والأستيك على حوضك، وثبّت طرفيه على الأرض بإيديك.',
    'Lie on your back with your knees bent and a band across your hips, and hold its ends down on the floor.',
  ],
  dataset_1002: [
    'ثبّت أستيك في حاجة واطية ودخّل رجليك فيه، ونام على ضهرك ورجليك مفرودة.',
    'Attach a band to something low. Lie on your back with your feet towards it, your legs straight and the band around your feet.',
  ],
  dataset_0058: [
    'نام على ضهرك وركبك متنية، والبار على حوضك وبينهم مخدة.',
    'Lie on your back with your knees bent and the bar across your hips, with a cushion under the bar.',
  ],
  dataset_3562: [
    'نام على ضهرك على الأرض وكعوبك على بنش، والبار على حوضك وتحته مخدة.',
    'Lie on your back on the floor with your heels on a bench and the padded bar across your hips.',
  ],
  dataset_0112: [
    'اقف ورجليك بعرض كتافك والبار على أعلى ضهرك.',
    'Stand with your feet shoulder-width apart and the bar on your upper back.',
  ],
  wger_1376: [
    'اظبط الكرسي بحيث ركبتك تبقى متنية شوية والبدال في أبعد نقطة عنك.',
    'Set the seat so that your knee is slightly bent when the pedal is furthest from you.',
  ],
  dataset_2298: [
    'انزل تحت بنش عالي ومتين وامسكه من الناحيتين، وجسمك مفرود وكعبك على الأرض.',
    'Lie under a high, strong bench, then hold its edges and hang under it with your body straight and your heels on the floor.',
  ],
  dataset_3544: [
    'خد وضع البلانك الجانبي وساعدك على بنش ثابت وكوعك تحت كتفك، ورجليك فوق بعض.',
    'Get into a side plank with your forearm on a steady bench, your elbow under your shoulder and one foot on top of the other.',
  ],
  dataset_1771: [
    'انزل على ركبك وحط إيديك على بار واطي، وميّل لقدام وضهرك مفرود.',
    'Kneel, put your hands on a low bar and lean forward with a straight back.',
  ],
  dataset_2400: [
    'انزل على ركبك فوق كرسي جهاز السحب وضهرك للجهاز، وكعبك تحت المخدات.',
    'Kneel on the seat of the pulldown machine, facing away from it, with your heels under its pads.',
  ],
  dataset_0496: [
    'انزل على ركبك على حاجة طرية، وثبّت كعبك تحت بنش تقيل وثابت.',
    'Kneel on something soft with your heels held under a heavy, steady bench.',
  ],
  dataset_1328: [
    'نام على بطنك على بنش مايل، وفي كل إيد دمبل.',
    'Lie face down on an incline bench, holding a dumbbell in each hand.',
  ],
  dataset_0873: CABLE_AT_ANKLES,
  everkinetic_1040: [
    'اقعد قدام كيبل عالي وامسك الحبل جنب راسك.',
    'Sit at a high cable and hold the rope beside your head.',
  ],
  dataset_0242: CABLE_AT_ANKLES,
  dataset_0282: [
    'ثبّت رجليك ونام على بنش مايل وراسك لتحت، وإيديك جنب ودانك.',
    'Lie back on a decline bench with your feet hooked under the pads and your hands beside your ears.',
  ],
  dataset_3670: [
    'ثبّت رجليك ونام على بنش مايل وراسك لتحت، وانت ماسك وزن على صدرك.',
    'Lie back on a decline bench with your feet hooked under the pads, holding a weight on your chest.',
  ],
  dataset_1730: SEATED_LEAN,
  dataset_1737: SEATED_LEAN,
  dataset_0394: SEATED_LEAN,
  dataset_0398: [
    'اقعد على حرف بنش وفي إيدك دمبل، وميّل لقدام من حوضك. خلّي أعلى دراعك جنب جسمك.',
    'Sit on the edge of a bench with a dumbbell in one hand. Bend forward from the hips and keep that upper arm along your side.',
  ],
  dataset_1739: STANDING_LEAN,
  dataset_1741: STANDING_LEAN,
  dataset_0420: STANDING_LEAN,
  dataset_1740: [
    'اقف وميّل لقدام وضهرك مفرود، وأعلى دراعك جنب جسمك وفي إيدك دمبل.',
    'Stand with a dumbbell in one hand. Lean forward with a flat back and keep that upper arm along your side.',
  ],
  dataset_0359: [
    'ميّل لقدام وضهرك مفرود واسند إيد على حاجة ثابتة، وامسك دمبل بالإيد التانية.',
    'Bend forward with a flat back and rest one hand on something steady, holding a dumbbell in the other.',
  ],
  dataset_1742: [
    'امسك دمبل في كل إيد، وارفع رجل وميّل لقدام وضهرك مفرود وكوعك متني جنب جسمك.',
    'Hold a dumbbell in each hand. Stand on one leg, lean forward with a flat back and keep your elbows bent by your sides.',
  ],
  dataset_0826: [
    'ارفع جسمك على المتوازي ودراعاتك مفرودة على الآخر وكتافك لتحت.',
    'Support yourself on parallel bars with straight arms and your shoulders down.',
  ],
  dataset_3012: [
    'ارفع جسمك على المتوازي ودراعاتك مفرودة على الآخر وكتافك لتحت.',
    'Support yourself on parallel bars with straight arms and your shoulders down.',
  ],
  wger_1282: [
    'امسك العقلة وكفوفك ناحيتك، واسحب جسمك لفوق لحد ما دقنك تعدّيها.',
    'Hold the bar with your palms facing you and pull yourself up until your chin is over it.',
  ],
  dataset_0494: [
    'حط كفوفك على بنش أو صندوق ثابت وصوابعك ناحية رجليك، وافرد جسمك على خط واحد.',
    'Put your hands on a steady bench or box with your fingers pointing towards your feet, and keep your body in one straight line.',
  ],
  dataset_3239: [
    'خد وضع تمرين الضغط على ركبك، وجسمك خط واحد من راسك لركبك.',
    'Get into a push-up position on your knees, with your body in one line from head to knees.',
  ],
  dataset_2334: [
    'نام على الليج بريس ومشط رجليك على الطرف التحتاني للمنصة وركبك شبه مفرودة.',
    'Lie back in the leg press with the balls of your feet on the lower edge of the platform and your knees nearly straight.',
  ],
  dataset_0746: [
    'اقف وبار السميث ورا فخادك، وامسكه وكفوفك لورا.',
    'Stand with the Smith bar behind your thighs and hold it with your palms facing back.',
  ],
  dataset_0840: [
    'اسند أسفل ضهرك على كورة التوازن، وامسك وزن ورا راسك ودراعاتك مفرودة.',
    'Lie with your lower back on a stability ball and hold a weight behind your head with straight arms.',
  ],
  dataset_3759: [
    'اقعد على الجهاز ورجليك مفتوحة والمسند على أعلى ضهرك.',
    'Sit in the machine with your feet wide and the pad on your upper back.',
  ],
  dataset_1587: WIDE_SEAT,
  wger_1845: WIDE_SEAT,
  wger_1847: [
    'اقعد ورجليك مفرودة ومفتوحة، وحط كفوفك على الأرض بينهم.',
    'Sit with your legs straight and wide apart, and your hands on the floor between them.',
  ],
  dataset_3314: WIDE_ARMS,
  dataset_3315: WIDE_ARMS,
  wger_2524: [
    'اقف ورجليك أوسع من كتافك وركبك متنية شوية، والبار على أعلى ضهرك.',
    'Stand with the bar on your upper back, your feet wider than your shoulders and your knees slightly bent.',
  ],
  everkinetic_957: SIDE_ON_BALL_WITH_WEIGHT,
  dataset_1582: [
    'نام على ضهرك ولف حبل حوالين مشط رجلك.',
    'Lie on your back and loop a rope around the ball of one foot.',
  ],
  dataset_0211: [
    'اقعد على كورة التوازن وجنبك للكيبل، وامسك المقبض بإيديك الاتنين.',
    'Sit on a stability ball with your side to the cable, holding the handle in both hands.',
  ],
  dataset_0221: [
    'اقف على كورة البوسو وجنبك للكيبل، وامسك المقبض بإيدك القريبة منه.',
    'Stand on a Bosu ball, sideways to the cable, and hold the handle in the hand nearer the cable.',
  ],
  dataset_0353: ELBOW_ON_THIGH,
  dataset_0362: [
    'اقعد على بنش وضهرك مفرود وفي إيدك دمبل.',
    'Sit tall on a bench, holding a dumbbell in one hand.',
  ],
  dataset_0491: SLOPING_BENCH,
  dataset_0620: FLAT_BENCH,
  dataset_0640: [
    'اقف ورجليك بعرض كتافك وارفع الكورة فوق راسك بإيد واحدة.',
    'Stand with your feet shoulder-width apart and raise the ball overhead in one hand.',
  ],
  dataset_0691: [
    'اقعد على الأرض وضهرك لازق في حيطة، وحط إيد ورا راسك.',
    'Sit on the floor with your back against a wall and a hand behind your head.',
  ],
  dataset_0756: [
    'نام على ضهرك وركبك متنية، وبار السميث على حوضك وبينهم مخدة.',
    'Lie on your back with your knees bent, the Smith bar across your hips and a cushion under the bar.',
  ],
  dataset_0849: [
    'اقعد على كورة التوازن ورجليك ثابتة على الأرض، وميّل لورا شوية والوزن في إيديك.',
    'Sit on a stability ball with your feet flat on the floor, hold a weight in your hands and lean back a little.',
  ],
  dataset_1548: [
    'حط كعبك على كرسي ثابت قدامك وركبتك شبه مفرودة.',
    'Rest one heel on a steady chair in front of you, with that knee almost straight.',
  ],
  dataset_1559: [
    'اقعد بالجنب على كورة التوازن، ورجل متنية قدامك والتانية مفرودة لورا.',
    'Sit sideways on a stability ball with one leg bent in front of you and the other stretched out behind you.',
  ],
  dataset_1560: [
    'اقعد على كورة التوازن وافرد رجل قدامك وكعبها على الأرض.',
    'Sit on a stability ball with one leg straight in front of you and that heel on the floor.',
  ],
  dataset_1637: [
    'اقعد على كورة التوازن بين كيبلين عاليين، وفي كل إيد مقبض، ودراعاتك مفتوحة في مستوى كتفك.',
    'Sit on a stability ball between two high cables, with a handle in each hand and your arms out at shoulder height.',
  ],
  dataset_1673: [
    'امسك دمبل في كل إيد وانزل على ركبك ورا كورة التوازن، واسند عليها ضهر دراعاتك.',
    'Hold a dumbbell in each hand. Kneel behind a stability ball and rest the backs of your upper arms on it.',
  ],
  dataset_1679: [
    'اقعد على كورة التوازن، رجل على الأرض والتانية مفرودة قدامك، وفي إيدك دمبل.',
    'Hold a dumbbell in one hand and sit on a stability ball, with one foot on the floor and the other leg straight out in front of you.',
  ],
  dataset_1705: [
    'اقف على كورة البوسو ورجليك بعرض حوضك.',
    'Stand on a Bosu ball with your feet hip-width apart.',
  ],
  dataset_1734: [
    'اقعد على كورة التوازن وميّل لقدام من حوضك، وأعلى دراعاتك جنب جسمك ودمبل في كل إيد.',
    'Hold a dumbbell in each hand and sit on a stability ball. Bend forward from the hips and keep your upper arms along your sides.',
  ],
  dataset_1744: [
    'حط إيديك على كورة توازن مسنودة على حيطة وراك، وافرد رجليك قدامك.',
    'Put your hands behind you on a stability ball that rests against a wall, and stretch your legs out in front of you.',
  ],
  dataset_1745: [
    'اقعد على كورة التوازن، وارفع دراع واتنيه لحد ما إيدك تنزل ورا راسك.',
    'Sit on a stability ball, raise one arm and bend it so the hand drops behind your head.',
  ],
  everkinetic_1009: ELBOW_ON_THIGH,
  everkinetic_143: [
    'ميّل لقدام وضهرك مفرود وجبهتك مسنودة على بنش، ودمبل في كل إيد.',
    'Hold a dumbbell in each hand. Bend forward with a flat back and rest your forehead on a bench.',
  ],
  everkinetic_99: FLAT_BENCH,
  wger_1022: [
    'خد وضع الضغط وإيد على الكيتل بل والتانية على الأرض، ورجليك مفتوحة.',
    'Get into a push-up position with your feet wide, one hand on the kettlebell and the other on the floor.',
  ],
  wger_1089: [
    'اقعد وميّل لورا شوية وركبك متنية والكورة في إيديك.',
    'Sit with your knees bent and the ball in your hands, and lean back a little.',
  ],
  wger_1703: SEATED_LEAN,
  wger_173: [
    'انزل على ركبك قدام كيبل عالي وامسك الحبل جنب راسك.',
    'Kneel at a high cable and hold the rope beside your head.',
  ],
  wger_222: [
    'اقف قدام كيبل متثبت في مستوى وشك، وامسك طرفين الحبل.',
    'Face a cable attached at head height, holding both ends of its rope.',
  ],
  wger_161: [
    'اسند أعلى ضهرك على البنش بالعرض ورجليك ثابتة على الأرض، وفي كل إيد دمبل.',
    'Lie with your upper back across a bench, your feet flat on the floor and a dumbbell in each hand.',
  ],
  wger_1472: [
    'اقف بين كيبلين واطيين وفي كل إيد مقبض.',
    'Stand between two low cables with a handle in each hand.',
  ],
  wger_1735: [
    'نام على جنبك على كرسي الجهاز، وحط رجلك اللي فوق على المنصة.',
    'Lie on your side on the seat of the machine with your top foot on the platform.',
  ],
  wger_1889: SLOPING_BENCH,
  wger_1925: [
    'ميّل لقدام من حوضك بضهر مفرود، والبار في إيديك ودراعاتك نازلة لتحت.',
    'Bend forward from your hips with a flat back and let the bar hang from straight arms.',
  ],
  wger_2503: [
    'اعقد فوطة من نصها، وحط العقدة في مستوى وشك ورا باب بيتفتح لبرا بعيد عنك، واقفله عليها. امسك طرفيها وميّل لورا ودراعاتك مفرودة.',
    'Knot a towel in the middle and shut it in a door that opens away from you, with the knot at face height on the other side. Hold both ends and lean back with straight arms.',
  ],
  wger_922: [
    'اقعد قدام الكيبل وضهرك مفرود، وامسك البار بإيديك الاتنين ودراعاتك مفرودة قدامك.',
    'Sit tall facing the cable and hold the bar in both hands, with your arms straight out in front of you.',
  ],
  wger_976: [
    'نام على ضهرك ورجليك مفرودة والكورة في إيديك ورا راسك.',
    'Lie on your back with your legs straight and the ball in your hands behind your head.',
  ],
  dataset_0160: [
    'اقعد على الأرض قدام كيبل واطي وضهرك مفرود، وثبّت رجليك وركبك متنية شوية، وامسك البار بقبضة واسعة.',
    'Sit tall on the floor in front of a low cable with your feet firmly in place and your knees slightly bent, holding the bar with a wide grip.',
  ],
  dataset_0196: [
    'اقف وضهرك لكيبل واطي، وامسك الحبل بين رجليك.',
    'Stand with your back to a low cable and hold the rope between your legs.',
  ],
  dataset_0874: [
    'اقف وضهرك لكيبل عالي وامسك الحبل جنب راسك.',
    'Stand with your back to a high cable and hold the rope beside your head.',
  ],
  dataset_3167: [
    'امسك طرفين فوطة ملفوفة حوالين حاجة ثابتة، وانزل سكوات ودراعاتك قدامك.',
    'Loop a towel around something fixed, hold both ends and sit into a squat with your arms out in front.',
  ],
  wger_365: [
    'نام على بطنك على الجهاز والمخدة ورا كاحلك.',
    'Lie face down on the machine with the pad behind your ankles.',
  ],
  wger_367: PAD_BEHIND_ANKLE,
  everkinetic_477: PAD_BEHIND_ANKLE,
  wger_477: [
    'امسك مقابض الجهاز واسند ركبك على المخدة.',
    "Hold the machine's handles and rest your knees on the pad.",
  ],
  wger_505: [
    'اقعد على الكرسي الروماني ورجليك تحت المخدات، وارجع لورا بالراحة.',
    'Sit on the Roman chair with your feet under the pads and lean back slowly.',
  ],
  wger_510: BAR_UNDER_BENCH,
  wger_674: UNDER_STRAPS,
  wger_959: UNDER_STRAPS,
  dataset_0498: UNDER_STRAPS,
  dataset_0808: UNDER_STRAPS,
  wger_1001: [
    'حط كفوفك على الأرض تحت كتافك وافرد جسمك على خط واحد من راسك لكعبك.',
    'Put your hands on the floor under your shoulders and keep your body in one straight line from head to heels.',
  ],
  wger_1266: [
    'اقف وضهرك لمكان تثبيت الحبال، وامسك المقابض قدامك، وميّل لقدام وجسمك مفرود ووزنك على إيديك.',
    'Face away from the point where the straps are fixed and hold the handles in front of you. Lean forward with a straight body and your weight on your hands.',
  ],
  wger_1396: [
    'اقف وافتح رجليك على قد ما يريّحك، وضهرك مفرود.',
    'Stand with your legs as wide as is comfortable and your back straight.',
  ],
  wger_1426: ['اقف مفرود وإيد واحدة ورا راسك.', 'Stand tall with one hand behind your head.'],
  wger_1458: [
    'اقف بين كيبلين واطيين وامسك كل مقبض بالإيد البعيدة عنه.',
    'Stand between two low cables and hold each handle in the opposite hand.',
  ],
  wger_1461: [
    'نام على ضهرك على بنش، وفي كل إيد دمبل.',
    'Lie on your back on a bench with a dumbbell in each hand.',
  ],
  wger_1463: [
    'ميّل من حوضك بضهر مفرود وركبك متنية، وامسك دمبلين على الأرض وكفوفك لقدام.',
    'Bend forward at your hips with a flat back and bent knees, and grip two dumbbells on the floor with your palms facing forward.',
  ],
  wger_1470: [
    'انزل على ركبة واحدة قدام كيبل عالي، وامسك المقبض بإيد واحدة ودراعك مفرود لفوق.',
    'Kneel on one knee in front of a high cable and hold the handle in one hand, with that arm stretched up.',
  ],
  wger_193: [
    'اقعد واسند ضهرك على بنش شبه قايم، وامسك البار.',
    'Lean back on a steep incline bench, holding the bar at shoulder height.',
  ],
  wger_197: BETWEEN_BENCHES,
  dataset_0812: BETWEEN_BENCHES,
  dataset_0813: BETWEEN_BENCHES,
  wger_804: [
    'اتعلق وكفوفك فوق العقلة من غير ما تقفل صوابعك حواليها.',
    'Hang with your palms over the top of the bar, without closing your fingers around it.',
  ],
  wger_1186: BENT_AT_CABLE,
  dataset_0189: BENT_AT_CABLE,
  dataset_0210: [
    'اقعد قدام كيبل واطي وامسك البار وكفوفك لتحت، واسند سواعدك على فخادك وإيديك قدام ركبك.',
    'Sit in front of a low cable and hold the bar with your palms down. Rest your forearms on your thighs, with your hands past your knees.',
  ],
  wger_1771: CABLE_WRISTS,
  dataset_0247: CABLE_WRISTS,
  dataset_0253: NARROW_PARALLEL,
  everkinetic_383: NARROW_PARALLEL,
  dataset_0651: PARALLEL_HANDLES,
  wger_1696: PARALLEL_HANDLES,
  dataset_0490: [
    'اسند كفوفك قريبة من بعض على بنش أو صندوق ثابت، وافرد جسمك على خط واحد.',
    'Put your hands close together on a steady bench or box and keep your body in one straight line.',
  ],
  dataset_0660: [
    'اسند إيديك على دمبلين ثابتين قريبين من بعض وافرد جسمك على خط واحد.',
    'Place two steady dumbbells close together, put your hands on them and keep your body in one straight line.',
  ],
  dataset_0794: ['اقف وارفع دراع فوق راسك.', 'Stand and reach one arm overhead.'],
  dataset_0975: [
    'عدّي الأستيك على أعلى ضهرك وطرفيه تحت كفوفك. قرّب إيديك من بعض وافرد جسمك على خط واحد.',
    'Put the band across your upper back and its ends under your hands. Set your hands close together and keep your body in one straight line.',
  ],
  dataset_2328: [
    'حط رجليك على كورة التوازن، وكفوفك على الأرض قريبة من بعض.',
    'Put your feet on a stability ball and your hands close together on the floor.',
  ],
  dataset_2398: [
    'اسند على ركبك وكفوفك قريبة من بعض على الأرض، وجسمك خط واحد من راسك لركبك.',
    'Rest on your knees with your hands close together on the floor and your body in one line from head to knees.',
  ],
  dataset_1431: [
    'اقف على منصة الجهاز وامسك العقلة وكفوفك ناحيتك.',
    "Stand on the machine's step and hold the bar with your palms facing you.",
  ],
  dataset_1432: [
    'اقف على منصة الجهاز وامسك العقلة وكفوفك لقدام.',
    "Stand on the machine's step and hold the bar with your palms facing forward.",
  ],
  wger_1755: [
    'اقف قدام كيبلين واطيين وفي كل إيد مقبض.',
    'Stand facing two low cables with a handle in each hand.',
  ],
  wger_1795: FAR_HAND_PULLDOWN,
  wger_1877: [
    'ثبّت الأستيك قدامك في مستوى صدرك، وامسك طرفيه ودراعاتك مفرودة.',
    'Attach the band in front of you at chest height and hold both ends with straight arms.',
  ],
  dataset_0157: [
    'اقف ومقبض كيبل واطي بين رجليك. رجّع حوضك لورا واتني ركبك، وامسك المقبض وضهرك مفرود.',
    'Stand over the handle of a low cable. Keep your back flat, push your hips back, bend your knees and grip the handle firmly.',
  ],
  wger_1476: [
    'نام على ضهرك ولزّق باطن رجليك في بعض وافتح ركبك.',
    'Lie on your back with the soles of your feet together and your knees out to the sides.',
  ],
  wger_1487: [
    'نام على بطنك على بنش تمارين الضهر، وفي كل إيد طارة خفيفة جداً.',
    'Lie face down on the back-extension bench with a very light plate in each hand.',
  ],
  wger_1591: ['اقف أو اقعد مرتاح وحط إيد على بطنك.', 'Stand or sit comfortably with one hand on your belly.'],
  wger_1659: FAR_HAND_PULLDOWN,
  wger_1709: [
    'اقف بين كيبلين وامسك كل كيبل بالإيد البعيدة عنه.',
    'Stand between two cables, and hold the left one in your right hand and the right one in your left.',
  ],
  wger_1808: [
    'ارفع جسمك على المتوازي ودراعاتك مفرودة على الآخر وكتافك لتحت.',
    'Support yourself on parallel bars with straight arms and your shoulders down.',
  ],
  wger_1870: [
    'نام على ضهرك ولف أستيك حوالين مشط رجلك.',
    'Lie on your back and loop a band around the ball of one foot.',
  ],
  wger_1879: [
    'نام على بطنك على بنش مايل، وفي كل إيد دمبل.',
    'Lie face down on an incline bench, holding a dumbbell in each hand.',
  ],
  wger_1886: [
    'نام على ضهرك وركبك متنية ورجليك على الأرض. ثبّت دمبل خفيف على كل فخد من برا.',
    'Lie on your back with your knees bent and your feet on the floor. Hold a light dumbbell against the outside of each thigh.',
  ],
  wger_1905: [
    'اقف قدام كيبل واطي وميّل من حوضك بضهر مفرود، وامسك المقبض.',
    'Stand facing a low cable and hold the handle. Bend forward from the hips with a flat back.',
  ],
  wger_1915: [
    'انزل على إيديك وركبك والأستيك حوالين فخادك.',
    'Get on your hands and knees with a band around your thighs.',
  ],
  wger_1922: [
    'اقعد على بنش بين كيبلين، وفي كل إيد مقبض.',
    'Sit on a bench between two cables with a handle in each hand.',
  ],
  dataset_3117: [
    'ثبّت الأستيك في مكان عالي واقعد قدامه، وامسك الطرفين ودراعاتك مفرودة لفوق.',
    'Attach the band high up, sit facing it and hold its ends with your arms reaching up.',
  ],
  dataset_3122: [
    'اقعد معدول على نص الأستيك، وامسك الطرفين.',
    'Sit tall on the middle of the band and hold both ends.',
  ],
  wger_1374: [
    'اظبط الكرسي على طولك واقعد وضهرك مفرود، وامسك المقابض.',
    'Set the seat to your height and sit tall, holding the handles.',
  ],
  dataset_3123: [
    'اقعد معدول والأستيك تحت فخادك، وامسك الطرفين ودراعاتك مفرودة جنبك.',
    'Sit tall with the band under your thighs and hold its ends with your arms straight at your sides.',
  ],
  everkinetic_222: [
    'عدّي الأستيك ورا مسند بنش مايل، واسند ضهرك وامسك طرفين الأستيك عند صدرك.',
    "Lean back on an incline bench with the band behind its backrest, holding the band's ends at your chest.",
  ],
  dataset_0976: [
    'اقعد ودوس على نص الأستيك وامسك طرفيه. ميّل لقدام واسند كل كوع على فخد من جوه.',
    'Sit with your feet on the middle of the band, holding both ends. Lean forward and rest your elbows against the inside of your thighs.',
  ],
  dataset_0987: [
    'دوس على الأستيك برجلك اللي قدام وحط مشط رجلك اللي ورا على بنش، وامسك طرف الأستيك بإيد واحدة.',
    'Stand on the band with your front foot, rest your back foot on a bench and hold one end of the band in one hand.',
  ],
  dataset_0990: [
    'اقعد وضهرك مفرود ورجليك ممدودة قدامك وركبك متنية شوية، ولف الأستيك حوالين مشط رجليك وامسك الطرفين بإيد واحدة.',
    'Sit tall with your legs out in front of you, your knees slightly bent and the band around the balls of your feet, holding both ends in one hand.',
  ],
  dataset_0994: [
    'اقعد ودوس على نص الأستيك، وامسك الطرفين وكفوفك لتحت. اسند سواعدك على فخادك وإيديك قدام ركبك.',
    'Sit with your feet on the middle of the band and hold both ends with your palms down. Rest your forearms on your thighs, with your hands past your knees.',
  ],
  dataset_0999: [
    'اقف على رجل واحدة ومشطها على حرف درجة ثابتة وكعبها في الهوا. خلّي نص الأستيك تحت مشط رجلك وامسك الطرفين.',
    'Stand with the ball of one foot on the edge of a steady step and your heel hanging off it. Keep the middle of the band under that foot and hold both ends.',
  ],
  dataset_1000: [
    'حط نص الأستيك على حرف درجة ثابتة ودوس عليه بكعب رجل واحدة، وامسك الطرفين.',
    'Stand on one leg with your heel on the edge of a steady step and the middle of the band under your foot, holding both ends.',
  ],
  dataset_1001: [
    'دوس على نص الأستيك برجلك اللي قدام وامسك طرفيه، وحط رجلك اللي ورا على بنش.',
    "Stand with your front foot on the middle of the band and your back foot on a bench, holding the band's ends.",
  ],
  dataset_1003: [
    'ثبّت الأستيك قدامك في مستوى وسطك، وامسك الطرفين ودراعاتك مفرودة.',
    'Attach the band in front of you at waist height and hold both ends with straight arms.',
  ],
  dataset_1008: [
    'حط نص الأستيك على بنش أو صندوق ثابت ودوس عليه برجلك كلها، وامسك طرفين الأستيك.',
    'Lay the middle of the band on a steady bench or box, put your whole foot on it and take an end in each hand.',
  ],
  dataset_1016: [
    'اقعد ودوس على نص الأستيك وامسك طرفيه وكفوفك لفوق. اسند سواعدك على فخادك وإيديك قدام ركبك.',
    'Sit with your feet on the middle of the band. Hold both ends and rest your forearms on your thighs, with your palms up and your hands past your knees.',
  ],
  dataset_1254: [
    'عدّي الأستيك من تحت بنش، ونام على البنش على ضهرك ورجليك ثابتة على الأرض، وامسك طرفين الأستيك عند صدرك.',
    "Run the band under a bench, lie back on the bench with your feet flat on the floor and hold the band's ends at your chest.",
  ],
  dataset_3007: [
    'اقعد على كرسي، ولف الأستيك حوالين كاحلك وثبّته في رجل الكرسي اللي ورا.',
    'Sit on a chair with the band around your ankles and attached to a back leg of the chair.',
  ],
  wger_1603: [
    'ثبّت الأستيك في حاجة واطية وراك ولفّه حوالين رجليك عند الكاحل، ونام على بطنك.',
    'Attach the band near the floor behind you, loop it around your ankles and lie face down.',
  ],
  dataset_1369: [
    'حط نص الأستيك على حرف درجة سلم ثابتة، ودوس عليه بمشط رجليك، وكعوبك في الهوا، وامسك الطرفين.',
    'Lay the middle of the band over the edge of a steady step. Stand on it with the balls of your feet, let your heels hang off and hold both ends of the band.',
  ],
  dataset_3144: [
    'اقعد وضهرك مفرود وركبك متنية شوية، ولف الأستيك حوالين مشط رجليك وامسك الطرفين.',
    'Sit tall with your knees slightly bent and the band around the balls of your feet, holding both ends.',
  ],
  wger_1098: [
    'اقعد على حرف بنش وميّل لقدام وضهرك مفرود، وفي كل إيد دمبل.',
    'Sit on the edge of a bench with a dumbbell in each hand and bend forward with a flat back.',
  ],
  dataset_0356: [
    'اقف جنب حاجة ثابتة وامسكها بإيد، وامسك دمبل بالإيد التانية.',
    'Stand beside something steady. Hold on to it with one hand, and hold a dumbbell in the other.',
  ],
  dataset_2206: [
    'نام على ضهرك واتني ركبك على الفوم رولر، وازنقه بين سمانتك وفخادك من ورا.',
    'Lie on your back and squeeze the foam roller between your calves and the backs of your thighs.',
  ],
  dataset_0638: [
    'امسك العقلة بإيد واحدة وكفك ناحيتك، وساعد بالتانية على قد ما تحتاج.',
    'Hold the bar with one hand, palm facing you, and help with the other hand as needed.',
  ],
  dataset_0845: [
    'اقعد وميّل لورا شوية وضهرك مفرود، وركبك متنية ورجليك مرفوعة عن الأرض.',
    'Sit and lean back a little with a straight back, your knees bent and your feet off the floor.',
  ],
  wger_1208: [
    'اقف ورجليك بعرض حوضك وإيديك ورا راسك.',
    'Stand with your feet hip-width apart and your hands behind your head.',
  ],
  wger_1648: [
    'نام على ضهرك وركبك متنية، وامسك وزن على صدرك بإيديك الاتنين.',
    'Lie on your back with your knees bent and hold a weight on your chest with both hands.',
  ],
  dataset_0835: [
    'نام ببطنك على كورة التوازن وامسك وزن على صدرك، ورجليك ثابتة على الأرض أو في الحيطة.',
    'Lie with your stomach on a stability ball and your feet on the floor or against a wall, and hold a weight to your chest.',
  ],
  dataset_0850: SIDE_ON_BALL_WITH_WEIGHT,
  dataset_1334: [
    'نام ببطنك على كورة التوازن ورجليك ثابتة على الأرض أو على الحيطة. حط إيديك ورا راسك من غير ما تشد رقبتك.',
    'Lie with your stomach on a stability ball and your feet on the floor or against a wall. Put your hands behind your head without pulling on your neck.',
  ],
  dataset_2297: [
    'نام بأسفل ضهرك على كورة التوازن، وثبّت رجليك على الأرض. حط إيديك ورا راسك من غير ما تشد رقبتك.',
    'Lie with your lower back on a stability ball and your feet flat on the floor. Put your hands behind your head without pulling on your neck.',
  ],
  wger_1217: [
    'اسند على أطراف صوابعك تحت كتافك وافرد جسمك على خط واحد من راسك لكعبك.',
    'Support yourself on your fingertips under your shoulders, with your body in one straight line from head to heels.',
  ],
  wger_1913: [
    'اقعد على الأرض واسند أعلى ضهرك على بنش ثابت، ورجل على الأرض والتانية مرفوعة.',
    'With your upper back against a steady bench, sit on the floor with one foot flat and the other leg raised.',
  ],
  wger_1234: [
    'اقعد على الأرض واسند أعلى ضهرك على بنش ثابت، وحط الدمبل على حوضك، ورجل على الأرض والتانية مرفوعة.',
    'Sit on the floor with your upper back against a steady bench, a dumbbell on your hips, one foot flat and the other leg raised.',
  ],
  dataset_0591: [
    'اقعد على الجهاز وامسك المقابض وكفوفك لتحت وكوعك متني ورا جسمك.',
    'Sit at the machine and hold the handles with your palms down and your elbows bent behind you.',
  ],
  everkinetic_365: SLOPING_PAD,
  dataset_1299: SLOPING_PAD,
  dataset_1479: SLOPING_PAD,
};
