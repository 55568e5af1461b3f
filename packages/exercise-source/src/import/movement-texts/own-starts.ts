import type { Phrase } from './phrases';

const SLOPING_BENCH: Phrase = [
  'نام على بنش مايل وراسك فوق، وامسك طرفه ورا راسك وافرد رجليك.',
  'Lie on a sloping bench with your head at the top, hold the bench behind your head and straighten your legs.',
];
const FLAT_BENCH: Phrase = [
  'نام على بنش وامسك طرفه ورا راسك وافرد رجليك.',
  'Lie on a bench, hold its edge behind your head and straighten your legs.',
];
const ELBOW_ON_THIGH: Phrase = [
  'اقعد على كورة التوازن وميّل لقدام، واسند كوعك على فخدك من جوه والدمبل في إيدك.',
  'Sit on a stability ball, lean forward and rest your elbow against the inside of your thigh, a dumbbell in that hand.',
];

/** How exercises begin that differ from their family in their first position alone. */
export const OWN_STARTS: Readonly<Record<string, Phrase>> = {
  dataset_0211: [
    'اقعد على كورة التوازن وجنبك للكيبل، وامسك المقبض بإيديك الاتنين.',
    'Sit on a stability ball sideways to the cable, holding the handle in both hands.',
  ],
  dataset_0221: [
    'اقف على كورة البوسو وجنبك للكيبل، وامسكه بالإيد القريبة.',
    'Stand on a Bosu ball sideways to the cable and hold it with the hand closer to it.',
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
    'نام على ضهرك وركبك متنية وبار السميث على وسطك فوق مخدة.',
    'Lie on your back with your knees bent and the Smith bar across your hips, on a cushion.',
  ],
  dataset_0849: [
    'اقعد على كورة التوازن ورجليك ثابتة على الأرض، وميّل لورا شوية والوزن في إيديك.',
    'Sit on a stability ball with your feet planted and lean back a little, the weight in your hands.',
  ],
  dataset_1548: [
    'حط كعبك على كرسي ثابت قدامك وركبتك شبه مفرودة.',
    'Rest one heel on a steady chair in front of you, knee straight but not locked.',
  ],
  dataset_1559: [
    'اقعد على كورة التوازن بالجنب، رجل متنية قدامك والتانية مفرودة لورا.',
    'Sit sideways on a stability ball with one leg bent in front and the other stretched back.',
  ],
  dataset_1560: [
    'اقعد على كورة التوازن وافرد رجل قدامك على كعبها.',
    'Sit on a stability ball with one leg straight in front, resting on its heel.',
  ],
  dataset_1637: [
    'اقعد على كورة التوازن بين كيبلين عاليين، مقبض في كل إيد ودراعاتك مفتوحة في مستوى كتفك.',
    'Sit on a stability ball between two high cables, a handle in each hand and your arms out at shoulder height.',
  ],
  dataset_1673: [
    'انزل على ركبك ورا كورة التوازن واسند أعلى دراعاتك عليها، ودمبل في كل إيد.',
    'Kneel behind a stability ball and rest the backs of your upper arms on it, a dumbbell in each hand.',
  ],
  dataset_1679: [
    'اقعد على كورة التوازن، رجل على الأرض والتانية مفرودة قدامك، وفي إيدك دمبل.',
    'Sit on a stability ball with one foot on the floor and the other leg straight in front, a dumbbell in one hand.',
  ],
  dataset_1705: [
    'اقف على كورة البوسو ورجليك بعرض حوضك.',
    'Stand on a Bosu ball with your feet hip-width apart.',
  ],
  dataset_1708: [
    'نام على ضهرك ورجل مفرودة لفوق وحبل أو فوطة حوالين مشطها، أو خلّي زميلك يمسكه.',
    'Lie on your back with one leg straight up and a rope or towel around the ball of that foot, or let a partner hold it.',
  ],
  dataset_1734: [
    'اقعد على كورة التوازن وميّل لقدام من حوضك، وأعلى دراعاتك جنب جسمك ودمبل في كل إيد.',
    'Sit on a stability ball, bend forward from the hips and keep your upper arms along your sides, a dumbbell in each hand.',
  ],
  dataset_1744: [
    'حط إيديك على كورة توازن مسنودة على حيطة وراك، وافرد رجليك قدامك.',
    'Put your hands on a stability ball that rests against a wall behind you, with your legs out in front.',
  ],
  dataset_1745: [
    'اقعد على كورة التوازن، وارفع دراع واتنيه لحد ما إيدك تنزل ورا راسك.',
    'Sit on a stability ball, raise one arm and bend it so the hand drops behind your head.',
  ],
  everkinetic_1009: ELBOW_ON_THIGH,
  everkinetic_143: [
    'ميّل لقدام وضهرك مستقيم وجبهتك مسنودة على بنش، ودمبل في كل إيد.',
    'Bend forward with a flat back and your forehead resting on a bench, a dumbbell in each hand.',
  ],
  everkinetic_99: FLAT_BENCH,
  wger_1022: [
    'خد وضع الضغط وإيد على الكيتل بيل والتانية على الأرض، ورجليك مفتوحة.',
    'Get into a push-up position with your feet wide, one hand on the kettlebell and the other on the floor.',
  ],
  wger_1089: [
    'اقعد وميّل لورا شوية وركبك متنية والكورة في إيديك.',
    'Sit and lean back a little with bent knees, the ball in your hands.',
  ],
  wger_1703: [
    'اقعد على حرف بنش وميّل لقدام من حوضك، وأعلى دراعاتك جنب جسمك ودمبل في كل إيد.',
    'Sit on the edge of a bench, bend forward from the hips and keep your upper arms along your sides, a dumbbell in each hand.',
  ],
  wger_161: [
    'نام بأعلى ضهرك على البنش بالعرض ورجليك ثابتة على الأرض، وفي كل إيد دمبل.',
    'Lie with your upper back across a bench and your feet planted, a dumbbell in each hand.',
  ],
  wger_1472: [
    'اقف بين كيبلين واطيين وفي كل إيد مقبض.',
    'Stand between two low cables with a handle in each hand.',
  ],
  wger_1735: [
    'نام على جنبك على كرسي الجهاز، وحط رجلك اللي فوق على اللوح.',
    'Lie on your side on the seat of the machine with your top foot on the plate.',
  ],
  wger_1889: SLOPING_BENCH,
  wger_1925: [
    'ميّل لقدام من حوضك وضهرك مستقيم، وامسك البار ودراعاتك نازلة لتحت.',
    'Bend forward from your hips with a flat back and let the bar hang from straight arms.',
  ],
  wger_2503: [
    'امسك طرفين فوطة متثبتة في باب مقفول في مستوى وشك، وميّل لورا ودراعاتك مفرودة.',
    'Hold both ends of a towel fixed in a closed door at face height, and lean back with straight arms.',
  ],
  wger_922: [
    'اقعد قدام الكيبل وضهرك مفرود، وامسك المقبض ودراعاتك مفرودة قدامك.',
    'Sit tall facing the cable and hold the handle with your arms straight out in front.',
  ],
  wger_976: [
    'نام على ضهرك ورجليك مفرودة والكورة في إيديك ورا راسك.',
    'Lie on your back with your legs straight and the ball in your hands overhead.',
  ],
  dataset_0160: [
    'اقعد على الأرض وضهرك مفرود، وثبّت رجليك وركبك متنية شوية، وامسك المقبض بقبضة واسعة.',
    'Sit tall on the floor with your feet braced and your knees slightly bent, holding the handle with a wide grip.',
  ],
  dataset_0196: [
    'اقف وضهرك لكيبل واطي وامسك الحبل بين رجليك.',
    'Stand with your back to a low cable and hold the rope between your legs.',
  ],
  dataset_0874: [
    'اقف وضهرك لكيبل عالي وامسك الحبل جنب راسك.',
    'Stand with your back to a high cable and hold the rope beside your head.',
  ],
  dataset_2963: [
    'اسند ساعدك وضهرك على مساند الجهاز وسيب رجليك نازلة.',
    'Rest your forearms and your back on the pads of the chair and let your legs hang.',
  ],
  dataset_3167: [
    'انزل سكوات ودراعاتك قدامك، وامسك طرفين فوطة ملفوفة على حاجة ثابتة.',
    'Sit into a squat with your arms out in front, holding the ends of a towel looped around something fixed.',
  ],
};
