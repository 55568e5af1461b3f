/*
 * Holds the hand-written facts about each seed exercise: names, movement pattern, equipment,
 * muscles and how-to text in Arabic and English. It is plain data without logic; seedExercises
 * maps over the rows in order and derives modality, load, logging, timings and stabilizers from
 * them. That makes several fields do double duty, since the id, the pattern, the equipment and the
 * number of direct muscles each steer a rule as well as being stored. A change that looks like a
 * change of wording in one of those fields can therefore alter how an exercise is loaded, timed or
 * logged.
 */
import type { MuscleId } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog/making';

/** The movements that everything else was built around. */
export type SeedRow = {
  /**
   * Doubles as the key for the id lists in the builder, so it must be unique and must match them
   * letter for letter. The type is a plain string, so the compiler will not notice a mismatch. If
   * 'plank' were renamed here alone, it would turn into 'resistance', log reps instead of
   * duration, default to 40 seconds instead of 30 and lose its abs stabilizer. The prefix counts
   * too: an id that starts with 'barbell' is loaded as 'barTotal' whatever its equipment says,
   * with 60 seconds of set-up and 120 of ramp.
   */
  readonly id: string;
  /**
   * The Arabic display name, which also feeds the search names. For lat_pulldown it is the first
   * alias the test expects, ahead of the English name and the extra names from MORE_NAMES. Other
   * common Arabic names for the same exercise belong in that table, keyed by id, and not in this
   * field, which holds one name to show. Changing the name of lat_pulldown means changing the
   * expected alias list in the test.
   */
  readonly ar: string;
  /**
   * The English display name, paired with the Arabic one in the draft's name and passed with it to
   * searchNames. No rule reads it: modality, load and logging depend on the id, so rewording
   * "Seated cable row" changes what is shown and searched but not how the exercise is classed. The
   * test for lat_pulldown expects this name among the aliases both as written and in lower case.
   */
  readonly en: string;
  /**
   * Stored in the draft as the pattern, and reused as the progression family and as the asset id
   * of the diagram. Moving a row to another pattern therefore also moves it to another family and
   * picture. One value has a further effect: 'hinge' adds spinal_erectors as a stabilizer, which
   * is why db_rdl and barbell_rdl do not list that muscle themselves. Several exercises may share
   * a pattern, as split_squat and db_split_squat share 'lunge', and a row may be the only one with
   * its pattern, as rowing_cardio is with 'rowing'.
   */
  readonly pattern: MovementPattern;
  /**
   * The outer list holds alternatives and each inner list holds the items used together.
   * barbell_squat has one set-up of barbell, rack and plates, while leg_curl has four, each a
   * single machine. The builder hands this array to the draft as it is, without copying, and also
   * flattens it to work out the load. Dumbbells are looked for first, then bands, then a set made
   * up only of bodyweight, bench and pullup_bar. A cable or machine that matches none of these
   * gives 'machineStack', unless the id is a cardio one. Keep the spelling exact, because items
   * are plain strings.
   */
  readonly eq: readonly (readonly string[])[];
  /**
   * Muscles that the exercise mainly trains; the tests expect a full credit of 1 for both sets and
   * fatigue. The number of entries matters as well: more than one raises the ramp from 30 to 60
   * seconds, unless a barbell load has already set it to 120. So cable_row, with upper_back and
   * lats, gets 60, db_curl, with biceps alone, gets 30, and barbell_bench gets 120 in spite of its
   * single entry. The list may be empty, as it is for core, balance, carry and cardio rows, and
   * the ramp is then 30.
   */
  readonly direct: readonly MuscleId[];
  /**
   * Muscles that help; for the forearms in db_curl the test expects a credit of 0.5 for sets and
   * fatigue. Unlike the direct list, its length has no effect on the ramp, so moving a muscle from
   * one list to the other can change timing as well as credit. hammer_curl shows the difference:
   * it has forearms as direct, which gives it two direct muscles and a ramp of 60 seconds where
   * db_curl has 30. No row names the same muscle in both lists. Stabilizers do not belong here,
   * because the builder derives them from the id and the pattern.
   */
  readonly indirect: readonly MuscleId[];
  /** How to do it: set-up, movement and one point of safety. */
  readonly howAr: string;
  /**
   * Becomes the first paragraph of the English instructions, with the Arabic text in the same
   * place in its own list. The builder writes the second paragraph, so leave out general advice on
   * choosing a weight and the sentence about new pain, or the user will read it twice. What is
   * particular to the exercise stays here, such as the note in assisted_pullup that a bigger
   * number means more help. Text for an exercise in ONE_SIDED should say when to change sides, and
   * an edit in one language needs the same edit in the other.
   */
  readonly howEn: string;
};

/**
 * Rows run roughly from chest, back, shoulders and arms through legs to core, carry and cardio,
 * and the drafts come out in this same order. A new row works without touching the builder only if
 * the defaults suit it. One with a new id, a cable and a single direct muscle would be a beginner
 * resistance exercise with a 'machineStack' load, logged as reps and load, with 30 seconds each
 * for set-up and ramp and a default duration of 40. For anything else, add the id to the matching
 * lists too. The readonly types guard against edits at compile time only.
 */
export const SEED_ROWS: readonly SeedRow[] = [
  {
    id: 'barbell_bench',
    ar: 'بنش بار مستوي',
    en: 'Barbell bench press',
    pattern: 'horizontal_push',
    eq: [['barbell', 'plates', 'bench']],
    direct: ['chest'],
    indirect: ['triceps', 'deltoid_anterior'],
    howAr:
      'اظبط حواجز الأمان أوطى شوية من مستوى صدرك وانت نايم على البنش، أو خلّي حد جنبك يسندك. نام على البنش وعينك تحت البار، ورجليك ثابتة على الأرض ولوحين كتافك مضمومين تحتك. امسك البار أوسع من كتافك شوية وارفعه من الراك. نزّل البار بتحكم لنص صدرك، وزقه فوق كتافك.',
    howEn:
      'Set the safety arms just below where your chest is when you lie on the bench, or have someone beside you who can help. Lie on the bench with your eyes under the bar, feet flat and shoulder blades squeezed together. Grip the bar a little wider than your shoulders and lift it off the rack. Lower the bar under control to the middle of your chest, then press it up over your shoulders.',
  },
  {
    id: 'db_bench',
    ar: 'بنش دمبل مستوي',
    en: 'Dumbbell bench press',
    pattern: 'horizontal_push',
    eq: [['dumbbells', 'bench']],
    direct: ['chest'],
    indirect: ['triceps', 'deltoid_anterior'],
    howAr:
      'اقعد على طرف البنش والدمبلين على ركبك، ونام بيهم ورجليك ثابتة على الأرض. زق الدمبلين لفوق صدرك، ونزّلهم بتحكم لحد ما كوعك يبقى في مستوى البنش. خلّي كوعك مايل ناحية جسمك، مش مفتوح على الجناب.',
    howEn:
      'Sit on the end of the bench with the dumbbells on your knees and lie back with them, feet flat on the floor. Press the dumbbells up over your chest, then lower them under control until your elbows reach the level of the bench. Keep your elbows at an angle to your body, not straight out to the sides.',
  },
  {
    id: 'incline_db_press',
    ar: 'بنش دمبل مايل',
    en: 'Incline dumbbell press',
    pattern: 'horizontal_push',
    eq: [['dumbbells', 'adjustable_bench']],
    direct: ['chest'],
    indirect: ['triceps', 'deltoid_anterior'],
    howAr:
      'اظبط البنش على ميل من ٣٠ لـ٤٥ درجة، واقعد وضهرك لازق فيه والدمبلين عند كتافك. زق الدمبلين لفوق من عند أعلى صدرك، ونزّلهم بتحكم. خلّي ضهرك على البنش لحد آخر عدّة.',
    howEn:
      "Set the bench at 30 to 45 degrees and sit back against it with the dumbbells at your shoulders. Press the dumbbells up over your upper chest, then lower them under control. Don't lift your back off the bench to finish a rep.",
  },
  {
    id: 'chest_press',
    ar: 'صدر جهاز',
    en: 'Machine chest press',
    pattern: 'horizontal_push',
    eq: [['chest_press']],
    direct: ['chest'],
    indirect: ['triceps', 'deltoid_anterior'],
    howAr:
      'اظبط الكرسي بحيث المقابض تبقى في مستوى نص صدرك، واسند ضهرك وراسك. زق المقابض لقدام من غير ما تفرد كوعك بعنف، وارجع بتحكم لحد ما تحس بشد خفيف في صدرك. خلّي كتافك لورا ولتحت طول الحركة.',
    howEn:
      'Set the seat so the handles line up with the middle of your chest, and rest your back and head on the pad. Press the handles forward without snapping your elbows straight, then let them come back under control until you feel a light stretch in your chest. Keep your shoulders back and down the whole time.',
  },
  {
    id: 'pushup',
    ar: 'ضغط أرضي',
    en: 'Push-up',
    pattern: 'horizontal_push',
    eq: [['bodyweight']],
    direct: ['chest'],
    indirect: ['triceps', 'deltoid_anterior'],
    howAr:
      'حط إيديك على الأرض أوسع من كتافك شوية وافرد جسمك على خط واحد من راسك لكعبك. انزل بصدرك لحد ما يقرب من الأرض وزق نفسك لفوق. شد بطنك ومؤخرتك عشان حوضك ما ينزلش.',
    howEn:
      "Put your hands on the floor a little wider than your shoulders and keep your body in one straight line from head to heels. Lower your chest close to the floor and push yourself back up. Tighten your belly and glutes so that your hips don't drop.",
  },
  {
    id: 'incline_pushup',
    ar: 'ضغط مايل',
    en: 'Incline push-up',
    pattern: 'horizontal_push',
    eq: [['bench']],
    direct: ['chest'],
    indirect: ['triceps', 'deltoid_anterior'],
    howAr:
      'حط إيديك على حرف حاجة ثابتة مش بتتزحلق، زي بنش أو ترابيزة أو رخامة المطبخ. ارجع برجليك لورا لحد ما جسمك يبقى خط واحد. انزل بصدرك ناحية إيديك، وزق نفسك لفوق. كل ما تسند إيديك على حاجة أعلى، التمرين يبقى أسهل.',
    howEn:
      "Put your hands on the edge of something steady that can't slide, such as a bench, a table or a kitchen counter. Walk your feet back until your body is one straight line. Lower your chest towards your hands, then push yourself back up. The higher the edge, the easier the exercise.",
  },
  {
    id: 'cable_fly',
    ar: 'تجميع كيبل',
    en: 'Cable chest fly',
    pattern: 'horizontal_adduction',
    eq: [['cable_crossover'], ['functional_trainer'], ['cable']],
    direct: ['chest'],
    indirect: [],
    howAr:
      'اقف بين الكيبلين وامسك المقبضين في مستوى كتفك، وخد خطوة لقدام وكوعك متني شوية. ضم إيديك قدام صدرك كأنك بتحضن حد، وافتح دراعاتك تاني بتحكم. ما تخليش الكيبل يشد كتافك لورا أكتر من اللي يريّحك.',
    howEn:
      "Stand between the two cables with a handle in each hand at shoulder height, step forward and keep a slight bend in your elbows. Bring your hands together in front of your chest as if hugging someone, then open your arms again under control. Don't let the cables pull your shoulders further back than is comfortable.",
  },
  {
    id: 'db_floor_press',
    ar: 'ضغط دمبل أرضي',
    en: 'Dumbbell floor press',
    pattern: 'horizontal_push',
    eq: [['dumbbells']],
    direct: ['chest'],
    indirect: ['triceps', 'deltoid_anterior'],
    howAr:
      'نام على الأرض وركبك متنية ورجليك ثابتة والدمبلين فوق صدرك. نزّل الدمبلين بالراحة لحد ما كوعك يلمس الأرض، واثبت لحظة وزقهم لفوق. ما تخبطش كوعك في الأرض.',
    howEn:
      "Lie on the floor with your knees bent, feet flat and the dumbbells over your chest. Lower the dumbbells slowly until your upper arms touch the floor, pause for a moment and press them up. Don't bang your elbows on the floor.",
  },
  {
    id: 'lat_pulldown',
    ar: 'سحب عالي',
    en: 'Lat pulldown',
    pattern: 'vertical_pull',
    eq: [['pulldown']],
    direct: ['lats'],
    indirect: ['biceps'],
    howAr:
      'اقعد وثبّت فخادك تحت المسند، وامسك البار بقبضة أوسع من كتافك. اسحب البار ناحية أعلى صدرك وكوعك نازل لتحت، وسيب البار يطلع بتحكم لحد ما دراعاتك تتفرد. ما ترجعش بضهرك لورا كتير عشان تسحب الوزن.',
    howEn:
      "Sit with your thighs under the pads and hold the bar with your hands wider than your shoulders. Pull the bar to your upper chest with your elbows pointing down, and let it rise under control until your arms are straight. Don't lean far back to move the weight.",
  },
  {
    id: 'cable_row',
    ar: 'سحب أرضي كيبل',
    en: 'Seated cable row',
    pattern: 'horizontal_pull',
    eq: [['cable']],
    direct: ['upper_back', 'lats'],
    indirect: ['biceps', 'deltoid_posterior'],
    howAr:
      'اقعد ورجليك على المسند وركبك متنية شوية وضهرك مفرود، وامسك المقبض. اسحب المقبض ناحية بطنك وضم لوحين كتافك، ورجّعه بتحكم. ما تتمرجحش بضهرك لقدام ولورا.',
    howEn:
      "Sit with your feet on the platform, knees slightly bent and back straight, and take the handle. Pull the handle towards your belly, squeeze your shoulder blades together and return it under control. Don't rock your body back and forth.",
  },
  {
    id: 'row_machine',
    ar: 'تجديف على الجهاز',
    en: 'Machine row',
    pattern: 'horizontal_pull',
    eq: [['row_machine']],
    direct: ['upper_back', 'lats'],
    indirect: ['biceps'],
    howAr:
      'اظبط مسند الصدر والكرسي بحيث توصل للمقابض ودراعاتك مفرودة. اسحب كوعك لورا جنب جسمك وقرّب لوحين كتافك من بعض، وارجع بالراحة. خلّي صدرك لازق في المسند.',
    howEn:
      'Set the seat and chest pad so you can just reach the handles with straight arms. Pull your elbows back beside your body, squeeze your shoulder blades together and return slowly. Keep your chest on the pad.',
  },
  {
    id: 'single_db_row',
    ar: 'منشار دمبل',
    en: 'One-arm dumbbell row',
    pattern: 'horizontal_pull',
    eq: [['dumbbells', 'bench']],
    direct: ['lats', 'upper_back'],
    indirect: ['biceps'],
    howAr:
      'اسند إيدك وركبتك اللي في نفس الناحية على بنش، وضهرك مفرود وموازي للأرض تقريباً، والدمبل في الإيد التانية. اسحب الدمبل ناحية وسطك وكوعك قريب من جسمك، ونزّله بتحكم. ما تلفّش جسمك مع السحبة. خلّص ناحية وبعدين بدّل.',
    howEn:
      "Rest one hand and the same-side knee on a bench with your back flat and almost parallel to the floor, and hold the dumbbell in the other hand. Pull the dumbbell towards your hip with your elbow close to your body, then lower it under control. Don't twist your body as you pull. Finish one side, then switch.",
  },
  {
    id: 'chest_supported_row',
    ar: 'تجديف دمبل مسنود',
    en: 'Chest-supported dumbbell row',
    pattern: 'horizontal_pull',
    eq: [['dumbbells', 'adjustable_bench']],
    direct: ['upper_back', 'lats'],
    indirect: ['biceps', 'deltoid_posterior'],
    howAr:
      'اظبط البنش على ميل حوالي ٤٥ درجة واسند صدرك عليه، والدمبلين نازلين تحتك. اسحب كوعك لورا وضم لوحين كتافك، ونزّل الدمبلين بتحكم. خلّي صدرك لازق في البنش ورقبتك مرتاحة.',
    howEn:
      'Set the bench to about 45 degrees and lie on it face down, with the dumbbells hanging below you. Pull your elbows back, squeeze your shoulder blades together and lower the dumbbells under control. Keep your chest on the bench and your neck relaxed.',
  },
  {
    id: 'pullup',
    ar: 'عقلة',
    en: 'Pull-up',
    pattern: 'vertical_pull',
    eq: [['pullup_bar']],
    direct: ['lats'],
    indirect: ['biceps'],
    howAr:
      'امسك العقلة أوسع من كتافك شوية وكفوفك لقدام، واتعلق ودراعاتك مفرودة. نزّل كتافك لتحت الأول وبعدين اسحب جسمك لفوق لحد ما دقنك تعدّي العقلة، وانزل بتحكم. انزل لحد ما دراعاتك تتفرد، وما تسيبش جسمك يقع في الآخر.',
    howEn:
      "Hang from the bar with straight arms, your palms facing away and your hands a little wider than your shoulders. Pull your shoulders down first, then pull yourself up until your chin passes the bar, and lower yourself under control. Lower yourself all the way; don't drop at the end.",
  },
  {
    id: 'assisted_pullup',
    ar: 'عقلة بمساعدة',
    en: 'Assisted pull-up',
    pattern: 'vertical_pull',
    eq: [['assisted_pullup']],
    direct: ['lats'],
    indirect: ['biceps'],
    howAr:
      'اختار مساعدة تخليك تعمل كل العدّات مظبوط: هنا الرقم الأكبر معناه مساعدة أكتر. امسك المقابض، وبعدين اسند ركبك على المسند أو اقف عليه. اسحب جسمك لفوق لحد ما دقنك تعدّي إيديك، وانزل بتحكم. امسك كويس وانت طالع على الجهاز ونازل منه.',
    howEn:
      'Choose enough help to do every rep properly: on this machine, a bigger number means more help. Hold the handles, then kneel or stand on the pad. Pull yourself up until your chin passes your hands, then lower yourself under control. Hold on firmly as you get on and off the machine.',
  },
  {
    id: 'band_row',
    ar: 'تجديف أستيك',
    en: 'Band row',
    pattern: 'horizontal_pull',
    eq: [['bands']],
    direct: ['upper_back'],
    indirect: ['biceps'],
    howAr:
      'اتأكد إن الأستيك مش مقطوع، وثبّته في حاجة متينة في مستوى صدرك. امسك الأستيك من طرفيه وارجع خطوة لورا لحد ما يتشد. اسحب كوعك لورا وضم لوحين كتافك، وارجع بالراحة.',
    howEn:
      "Check that the band isn't torn, and attach it to something solid at chest height. Take both ends of the band and step back until it's tight. Pull your elbows back and squeeze your shoulder blades together, then let your arms straighten slowly.",
  },
  {
    id: 'db_shoulder_press',
    ar: 'كتف دمبل',
    en: 'Dumbbell shoulder press',
    pattern: 'vertical_push',
    eq: [['dumbbells']],
    direct: ['deltoid_anterior'],
    indirect: ['triceps', 'deltoid_lateral'],
    howAr:
      'اقف أو اقعد معدول والدمبلين عند كتافك وكفوفك لقدام. زق الدمبلين لفوق راسك لحد ما دراعاتك تتفرد، ونزّلهم بتحكم لمستوى ودنك. شد بطنك وما تتنيش ضهرك لورا.',
    howEn:
      "Stand or sit tall with the dumbbells at your shoulders and your palms facing forward. Press the dumbbells overhead until your arms are straight, then lower them under control to ear height. Tighten your belly and don't arch your back.",
  },
  {
    id: 'machine_shoulder_press',
    ar: 'كتف جهاز',
    en: 'Machine shoulder press',
    pattern: 'vertical_push',
    eq: [['shoulder_press']],
    direct: ['deltoid_anterior'],
    indirect: ['triceps', 'deltoid_lateral'],
    howAr:
      'اظبط الكرسي لحد ما المقابض تبقى في مستوى كتافك، واسند ضهرك كله. زق المقابض لفوق من غير ما تفرد كوعك بعنف، ونزّلها بتحكم. لو المقابض بتبدأ من تحت كتافك، وطّي الكرسي.',
    howEn:
      'Set the seat so the handles are level with your shoulders and rest your whole back on the pad. Press the handles up without snapping your elbows straight, then lower them under control. Lower the seat if the handles start below your shoulders.',
  },
  {
    id: 'db_lateral_raise',
    ar: 'رفرفة جانبي',
    en: 'Dumbbell lateral raise',
    pattern: 'shoulder_abduction',
    eq: [['dumbbells']],
    direct: ['deltoid_lateral'],
    indirect: [],
    howAr:
      'اقف وفي كل إيد دمبل جنب جسمك، وكوعك متني شوية. ارفع دراعاتك على الجنبين لحد مستوى كتفك، ونزّلها بالراحة. ابدأ بوزن خفيف، وما تمرجحش جسمك.',
    howEn:
      "Stand with a dumbbell in each hand and a slight bend in your elbows. Raise your arms out to the sides until they're at shoulder height, then lower them slowly. Start with a light weight, and don't swing your body.",
  },
  {
    id: 'cable_lateral_raise',
    ar: 'رفرفة كيبل جانبي',
    en: 'Cable lateral raise',
    pattern: 'shoulder_abduction',
    eq: [['cable']],
    direct: ['deltoid_lateral'],
    indirect: [],
    howAr:
      'اقف جنب كيبل واطي وامسك المقبض بالإيد البعيدة عنه. ارفع دراعك على الجنب لمستوى كتفك وكوعك متني شوية، ونزّله بتحكم. خلّص ناحية وبعدين بدّل.',
    howEn:
      'Stand beside a low cable and take the handle in the hand further from the cable. Raise your arm out to the side to shoulder height with a slight bend in the elbow, and lower it under control. Finish one side, then switch.',
  },
  {
    id: 'rear_delt_fly',
    ar: 'رفرفة خلفي',
    en: 'Dumbbell rear-delt fly',
    pattern: 'horizontal_abduction',
    eq: [['dumbbells']],
    direct: ['deltoid_posterior'],
    indirect: ['upper_back'],
    howAr:
      'ميّل لقدام من حوضك بضهر مفرود والدمبلين نازلين تحت صدرك. افتح دراعاتك على الجنبين وكوعك متني شوية، ونزّلها بالراحة. خلّي رقبتك وضهرك خط واحد، وما تمرجحش جسمك.',
    howEn:
      "Bend forward from your hips with a flat back and the dumbbells hanging under your chest. Open your arms out to the sides with a slight bend in the elbows and lower them slowly. Keep your neck in line with your back and don't swing.",
  },
  {
    id: 'face_pull',
    ar: 'فيس بول',
    en: 'Cable face pull',
    pattern: 'horizontal_pull',
    eq: [['cable']],
    direct: ['deltoid_posterior', 'upper_back'],
    indirect: [],
    howAr:
      'اظبط الكيبل في مستوى وشك، وامسك الحبل من طرفيه وارجع خطوة. اسحب الحبل ناحية وشك وكوعك عالي، وإيديك بتبعد عن بعض، وارجع بتحكم. الوزن الخفيف هنا أحسن من التقيل.',
    howEn:
      'Set the cable at face height, take both ends of the rope and step back. Pull the rope towards your face with your elbows high, moving your hands apart, then return under control. For this exercise, a light weight works better than a heavy one.',
  },
  {
    id: 'db_curl',
    ar: 'باي دمبل',
    en: 'Dumbbell curl',
    pattern: 'elbow_flexion',
    eq: [['dumbbells']],
    direct: ['biceps'],
    indirect: ['forearms'],
    howAr:
      'اقف وفي كل إيد دمبل وكفك لقدام وكوعك جنب جسمك. اتني كوعك وارفع الدمبلين لكتافك، ونزّلهم بالراحة لحد ما دراعاتك تتفرد. ما تحرّكش كوعك لقدام وما تتمرجحش.',
    howEn:
      "Stand with a dumbbell in each hand, palms forward and elbows at your sides. Bend your elbows to bring the dumbbells to your shoulders, then lower them slowly until your arms are straight. Keep your elbows still and don't swing.",
  },
  {
    id: 'hammer_curl',
    ar: 'هامر دمبل',
    en: 'Hammer curl',
    pattern: 'elbow_flexion',
    eq: [['dumbbells']],
    direct: ['biceps', 'forearms'],
    indirect: [],
    howAr:
      'اقف وفي كل إيد دمبل وكفك ناحية جسمك زي ما بتمسك شاكوش. ارفع الدمبلين لكتافك من غير ما تلفّ إيديك، ونزّلهم بالراحة. خلّي كوعك ثابت جنب جسمك.',
    howEn:
      'Stand with a dumbbell in each hand and your palms facing each other, as if holding a hammer. Raise the dumbbells to your shoulders without turning your hands, then lower them slowly. Keep your elbows still at your sides.',
  },
  {
    id: 'cable_curl',
    ar: 'باي كيبل',
    en: 'Cable curl',
    pattern: 'elbow_flexion',
    eq: [['cable']],
    direct: ['biceps'],
    indirect: [],
    howAr:
      'امسك بار كيبل واطي وكفوفك لفوق وكوعك جنب جسمك، وارجع نص خطوة عشان الكيبل يفضل مشدود. اتني كوعك وارفع البار لصدرك، ونزّله بتحكم.',
    howEn:
      'Hold the bar of a low cable with your palms up and your elbows at your sides, and move half a step back so that the cable stays tight. Bend your elbows to bring the bar to your chest, then lower it under control.',
  },
  {
    id: 'triceps_pushdown',
    ar: 'تراي كيبل',
    en: 'Triceps pushdown',
    pattern: 'elbow_extension',
    eq: [['cable']],
    direct: ['triceps'],
    indirect: [],
    howAr:
      'اقف قدام كيبل عالي وامسك البار وكوعك لازق في جنبك. زق البار لتحت لحد ما دراعاتك تتفرد، ورجّعه بتحكم لحد مستوى صدرك. ما تميلش على البار بجسمك.',
    howEn:
      "Stand facing a high cable and hold the bar with your elbows close to your sides. Push the bar down until your arms are straight, then let it rise slowly to chest height. Don't lean your body over the bar.",
  },
  {
    id: 'db_triceps_extension',
    ar: 'تراي دمبل فوق الرأس',
    en: 'Dumbbell overhead triceps extension',
    pattern: 'elbow_extension',
    eq: [['dumbbells']],
    direct: ['triceps'],
    indirect: [],
    howAr:
      'امسك دمبل واحد بإيديك الاتنين وارفعه فوق راسك ودراعاتك مفرودة. نزّل الدمبل ورا راسك وكوعك باصص لقدام، وافرد دراعاتك تاني. امسك الدمبل كويس وشد بطنك عشان ضهرك ما يتنيش لورا.',
    howEn:
      "Hold one dumbbell with both hands and raise it overhead with straight arms. Lower the dumbbell behind your head with your elbows pointing forward, then straighten your arms again. Grip the dumbbell firmly and tighten your belly so that your back doesn't arch.",
  },
  {
    id: 'goblet_squat',
    ar: 'جوبلت سكوات',
    en: 'Goblet squat',
    pattern: 'squat',
    eq: [['dumbbells'], ['kettlebell']],
    direct: ['quadriceps', 'glutes'],
    indirect: [],
    howAr:
      'امسك الوزن بإيديك الاتنين قدام صدرك ورجليك على عرض كتافك. انزل كأنك بتقعد بين رجليك، وصدرك مرفوع وكعبك على الأرض، واطلع بتحكم. خلّي ركبك في اتجاه صوابع رجلك.',
    howEn:
      'Hold the weight in both hands at your chest and stand with your feet shoulder-width apart. Squat down as if sitting between your knees, chest up and heels on the floor, then stand up under control. Keep your knees in line with your toes.',
  },
  {
    id: 'barbell_squat',
    ar: 'سكوات بار',
    en: 'Barbell squat',
    pattern: 'squat',
    eq: [['barbell', 'rack', 'plates']],
    direct: ['quadriceps', 'glutes'],
    indirect: [],
    howAr:
      'حط حواجز الأمان أوطى شوية من آخر نقطة بيوصلها البار وهو نازل. حط البار على أعلى ضهرك مش على رقبتك، وارجع خطوتين من الراك. خلّي رجليك على عرض كتافك، وخد نفس وشد بطنك. انزل على قد ما تقدر وانت متحكم، واطلع.',
    howEn:
      'Set the safety arms a little below the lowest point the bar will reach. Rest the bar on your upper back, not your neck, and take two steps back from the rack. Stand with your feet shoulder-width apart, breathe in and tighten your belly. Squat as deep as you can control, then stand up.',
  },
  {
    id: 'bodyweight_squat',
    ar: 'سكوات وزن جسم',
    en: 'Bodyweight squat',
    pattern: 'squat',
    eq: [['bodyweight']],
    direct: ['quadriceps', 'glutes'],
    indirect: [],
    howAr:
      'اقف ورجليك على عرض كتافك وإيديك قدامك للتوازن. انزل كأنك بتقعد على كرسي وصدرك مرفوع، واطلع بتحكم. لو عايزه أسهل، حط كرسي وراك واقعد عليه وقوم.',
    howEn:
      'Stand with your feet shoulder-width apart and your arms in front of you for balance. Sit down as if onto a chair, chest up, then stand up under control. To make it easier, put a chair behind you, sit down on it and get up again.',
  },
  {
    id: 'leg_press',
    ar: 'ليج بريس',
    en: 'Leg press',
    pattern: 'squat',
    eq: [['leg_press', 'plates']],
    direct: ['quadriceps', 'glutes'],
    indirect: [],
    howAr:
      'اقعد وضهرك وحوضك لازقين في المسند، ورجليك على عرض كتافك في نص المنصة. خد الوزن على رجليك الأول وفك الأمان، ونزّل المنصة بتحكم لحد ما ركبك تقرب من ٩٠ درجة. زق المنصة من غير ما تفرد ركبك على الآخر. ما تسيبش حوضك يترفع عن المسند.',
    howEn:
      "Sit with your back and hips on the pad and your feet shoulder-width apart in the middle of the platform. Take the weight with your legs, release the safety locks, then lower the platform under control until your knees are bent to about 90 degrees. Press the platform away without straightening your knees all the way. Don't let your hips lift off the pad.",
  },
  {
    id: 'split_squat',
    ar: 'سبليت سكوات',
    en: 'Split squat',
    pattern: 'lunge',
    eq: [['bodyweight']],
    direct: ['quadriceps', 'glutes'],
    indirect: [],
    howAr:
      'خد خطوة طويلة لقدام وثبّت رجليك مكانهم، وكعب الرجل اللي ورا مرفوع. انزل عدل لحد ما ركبتك اللي ورا تقرب من الأرض، واطلع بالرجل اللي قدام. خلّص ناحية وبعدين بدّل. لو توازنك مش مظبوط، امسك في حاجة ثابتة.',
    howEn:
      'Take a long step forward and keep your feet there, with your back heel raised. Lower yourself straight down until your back knee nears the floor, then push up with the front leg. Finish one side, then switch. If you feel unsteady, hold on to something solid.',
  },
  {
    id: 'db_split_squat',
    ar: 'سبليت سكوات دمبل',
    en: 'Dumbbell split squat',
    pattern: 'lunge',
    eq: [['dumbbells']],
    direct: ['quadriceps', 'glutes'],
    indirect: [],
    howAr:
      'خد خطوة طويلة لقدام وفي كل إيد دمبل جنب جسمك. انزل عدل لحد ما ركبتك اللي ورا تقرب من الأرض، واطلع بالرجل اللي قدام. خلّي جسمك معدول. خلّص ناحية وبعدين بدّل.',
    howEn:
      'Take a long step forward with a dumbbell in each hand. Lower yourself straight down until your back knee nears the floor, then push up with the front leg. Keep your body upright. Finish one side, then switch.',
  },
  {
    id: 'db_rdl',
    ar: 'ديدلفت روماني دمبل',
    en: 'Dumbbell Romanian deadlift',
    pattern: 'hinge',
    eq: [['dumbbells']],
    direct: ['hamstrings', 'glutes'],
    indirect: [],
    howAr:
      'اقف والدمبلين قدام فخادك وركبك متنية شوية. زق حوضك لورا ونزّل الدمبلين قريب من رجليك وضهرك مفرود، لحد ما تحس بشد في فخادك من ورا. زق حوضك لقدام وقوم. ما تقوّسش ضهرك عشان تنزل أكتر.',
    howEn:
      "Stand with the dumbbells in front of your thighs and your knees slightly bent. Keep your back flat, push your hips back and lower the dumbbells close to your legs until you feel a stretch in the backs of your thighs. Push your hips forward to stand up. Don't round your back to go lower.",
  },
  {
    id: 'barbell_rdl',
    ar: 'روماني بار',
    en: 'Barbell Romanian deadlift',
    pattern: 'hinge',
    eq: [['barbell', 'plates']],
    direct: ['hamstrings', 'glutes'],
    indirect: [],
    howAr:
      'اقف وامسك البار قدام فخادك، وركبك متنية شوية. شد بطنك قبل كل عدّة. زق حوضك لورا ونزّل البار لازق في رجليك وضهرك مفرود، لحد ما تحس بشد في فخادك من ورا. زق حوضك لقدام وقوم.',
    howEn:
      'Stand with the bar in front of your thighs and your knees slightly bent. Tighten your belly before every rep. Keep your back flat, push your hips back and slide the bar down your legs until you feel a stretch in the back of your thighs. Push your hips forward to stand up.',
  },
  {
    id: 'glute_bridge',
    ar: 'جسر الحوض',
    en: 'Glute bridge',
    pattern: 'hip_extension',
    eq: [['bodyweight']],
    direct: ['glutes'],
    indirect: [],
    howAr:
      'نام على ضهرك وركبك متنية ورجليك على الأرض قريبة من حوضك. ارفع حوضك لحد ما جسمك يبقى خط واحد من كتافك لركبك، وشد مؤخرتك لحظة ونزّل حوضك. شد مؤخرتك وارفع حوضك، من غير ما تقوّس أسفل ضهرك.',
    howEn:
      'Lie on your back with your knees bent and your feet flat near your hips. Raise your hips until your body is in one line from shoulders to knees, squeeze your glutes for a moment, then lower your hips. Lift your hips with your glutes, not by arching your back.',
  },
  {
    id: 'db_hip_thrust',
    ar: 'هيب ثرست دمبل',
    en: 'Dumbbell hip thrust',
    pattern: 'hip_extension',
    eq: [['dumbbells', 'bench']],
    direct: ['glutes'],
    indirect: [],
    howAr:
      'اقعد على الأرض وأعلى ضهرك ساند على بنش ثابت، وحط فوطة على حوضك والدمبل فوقها. ثبّت الدمبل بإيديك. ارفع حوضك لحد ما يبقى في مستوى كتافك وركبك، ونزّله بتحكم.',
    howEn:
      "Sit on the floor with your upper back against a steady bench, a towel across your hips and the dumbbell on the towel. Hold the dumbbell in place. Raise your hips until they're level with your shoulders and knees, then lower them under control.",
  },
  {
    id: 'leg_extension',
    ar: 'أماميات جهاز',
    en: 'Leg extension',
    pattern: 'knee_extension',
    eq: [['leg_extension']],
    direct: ['quadriceps'],
    indirect: [],
    howAr:
      'اظبط الكرسي بحيث ركبك تبقى قصاد النقطة اللي دراع الجهاز بيلف حواليها، والمسند فوق كاحلك بشوية. افرد ركبك بتحكم واثبت لحظة، ونزّل رجليك بالراحة. ما ترميش الوزن لفوق، وما ترفعش حوضك عن الكرسي.',
    howEn:
      "Set the seat so that your knees are level with the point where the machine's arm turns, and the pad rests just above your feet. Straighten your knees under control, pause, then lower your legs slowly. Don't throw the weight up or lift yourself off the seat.",
  },
  {
    id: 'leg_curl',
    ar: 'خلفيات جهاز',
    en: 'Leg curl',
    pattern: 'knee_flexion',
    eq: [['leg_curl'], ['seated_leg_curl'], ['lying_leg_curl'], ['standing_leg_curl']],
    direct: ['hamstrings'],
    indirect: [],
    howAr:
      'اظبط الجهاز بحيث ركبك تبقى قصاد النقطة اللي دراع الجهاز بيلف عليها، والمسند فوق كعبك بشوية. اتني ركبك واسحب المسند بكعبك، وارجع بالراحة لحد ما رجليك تبقى شبه مفرودة. خلّي حوضك ثابت مكانه.',
    howEn:
      'Set the machine so that your knees are level with the point where its arm turns, and the pad rests just above your heels. Bend your knees to pull the pad towards you, then return slowly until your legs are almost straight. Keep your hips still.',
  },
  {
    id: 'calf_raise',
    ar: 'سمانة وزن جسم',
    en: 'Bodyweight calf raise',
    pattern: 'plantar_flexion',
    eq: [['bodyweight']],
    direct: ['calves'],
    indirect: [],
    howAr:
      'اقف واسند إيدك على حيطة، وحط مشط رجليك على حرف درجة ثابتة لو عايز كعبك ينزل أكتر. اطلع على مشط رجليك لأعلى نقطة، واثبت لحظة وانزل بالراحة. ما تتنططش وكعبك في أوطى نقطة.',
    howEn:
      "Stand with a hand on a wall, and put the balls of your feet on a steady edge if you want your heels to go lower. Rise onto your toes as high as you can, pause, then lower your heels slowly. Don't bounce at the bottom.",
  },
  {
    id: 'db_calf_raise',
    ar: 'سمانة دمبل',
    en: 'Dumbbell calf raise',
    pattern: 'plantar_flexion',
    eq: [['dumbbells']],
    direct: ['calves'],
    indirect: [],
    howAr:
      'اقف معدول وفي كل إيد دمبل جنب جسمك. اطلع على مشط رجليك لأعلى نقطة واثبت لحظة، وانزل بالراحة. لو توازنك مش مظبوط، ابدأ بدمبلين خفاف، ونزّل كعبك على الأرض بين العدّات.',
    howEn:
      'Stand tall with a dumbbell in each hand. Rise onto your toes as high as you can, pause, then lower your heels slowly. If you feel unsteady, start with light dumbbells and let your heels touch the floor between reps.',
  },
  {
    id: 'hip_abduction',
    ar: 'فتح رجل جهاز',
    en: 'Machine hip abduction',
    pattern: 'hip_abduction',
    eq: [['abductor']],
    direct: ['hip_abductors'],
    indirect: [],
    howAr:
      'اقعد وضهرك مسنود والمسندين على ركبك من برا. افتح رجليك لبرا بتحكم، واثبت لحظة وارجع بالراحة من غير ما الوزن يخبط. افتح رجليك على قد ما يريّح حوضك بس.',
    howEn:
      'Sit with your back supported and the pads on the outside of your knees. Open your legs under control, pause and bring them back slowly without letting the weights slam. Open your legs only as far as feels comfortable in your hips.',
  },
  {
    id: 'hip_adduction',
    ar: 'ضامة جهاز',
    en: 'Machine hip adduction',
    pattern: 'hip_adduction',
    eq: [['adductor']],
    direct: ['adductors'],
    indirect: [],
    howAr:
      'اقعد وضهرك مسنود والمسندين على ركبك من جوه، وابدأ بفتحة مريحة. ضم رجليك على بعض بتحكم وارجع بالراحة. ابدأ بفتحة رجلين مريحة، من غير شد جامد.',
    howEn:
      "Sit with your back supported and your legs comfortably wide, the pads on the inside of your knees. Squeeze your legs together under control and return slowly. Don't start with your legs so wide that you feel a hard pull.",
  },
  {
    id: 'plank',
    ar: 'بلانك',
    en: 'Plank',
    pattern: 'anti_extension',
    eq: [['bodyweight']],
    direct: [],
    indirect: [],
    howAr:
      'اسند على سواعدك وكوعك تحت كتافك، وافرد رجليك لورا على مشطهم. خلّي جسمك خط واحد من راسك لكعبك، واتنفس عادي. لو حوضك نزل، ريّح أو انزل على ركبك.',
    howEn:
      'Rest on your forearms and toes, with your elbows under your shoulders and your legs straight. Keep your body in one line from head to heels and breathe normally. If your hips drop, rest or put your knees down.',
  },
  {
    id: 'dead_bug',
    ar: 'ديد باج',
    en: 'Dead bug',
    pattern: 'anti_extension',
    eq: [['bodyweight']],
    direct: [],
    indirect: [],
    howAr:
      'نام على ضهرك ودراعاتك لفوق وركبك متنية فوق حوضك، ولزّق أسفل ضهرك في الأرض. نزّل بالراحة دراع ورا راسك والرجل العكسية ناحية الأرض، وارجع وبدّل. وقّف قبل ما ضهرك يترفع عن الأرض.',
    howEn:
      'Lie on your back with your arms up and your bent knees right above your hips, and press your lower back into the floor. Slowly lower one arm past your head and the opposite leg towards the floor, then bring them back up and switch. Stop before your back lifts off the floor.',
  },
  {
    id: 'anti_rotation_press',
    ar: 'ضغط ضد اللف',
    en: 'Anti-rotation press',
    pattern: 'anti_rotation',
    eq: [['cable'], ['bands']],
    direct: [],
    indirect: [],
    howAr:
      'اقف وجنبك للكيبل أو الأستيك، وامسك المقبض بإيديك الاتنين قدام صدرك. زق إيديك لقدام على مهلك من غير ما جسمك يلف، ورجّعها لصدرك. خلّي حوضك وكتافك باصين لقدام. خلّص ناحية وبعدين بدّل.',
    howEn:
      'Stand sideways to a cable or band and hold the handle in both hands at your chest. Slowly press your hands straight out in front of you without letting your body turn, then bring them back. Keep your hips and shoulders facing forward. Finish one side, then switch.',
  },
  {
    id: 'side_plank',
    ar: 'بلانك جانبي',
    en: 'Side plank',
    pattern: 'anti_lateral_flexion',
    eq: [['bodyweight']],
    direct: [],
    indirect: [],
    howAr:
      'نام على جنبك ورجليك فوق بعض، واسند على ساعدك، وكوعك تحت كتفك. ارفع حوضك لحد ما جسمك يبقى خط واحد، واثبت وانت بتتنفس. لو التمرين صعب، اسند على ركبك. بدّل الناحية لما تخلّص.',
    howEn:
      "Lie on your side and rest on your forearm with your elbow under your shoulder and your legs together. Raise your hips until your body is one straight line, and hold while you breathe. If it's too hard, keep your knees on the floor. Change sides when you finish.",
  },
  {
    id: 'single_leg_balance',
    ar: 'توازن رجل واحدة',
    en: 'Supported single-leg balance',
    pattern: 'balance',
    eq: [['bodyweight']],
    direct: [],
    indirect: [],
    howAr:
      'اقف جنب حيطة أو كرسي ثابت تقدر تمسك فيه. ارفع رجل عن الأرض شوية، واثبت على التانية وبص لقدام. خلّي إيدك قريبة من الحاجة اللي بتسندك. بدّل رجلك بعد المجموعة.',
    howEn:
      'Stand beside a wall or a steady chair that you can hold on to. Lift one foot a little off the floor, balance on the other leg and look ahead. Keep your hand near the support. Change legs after the set.',
  },
  {
    id: 'farmer_carry',
    ar: 'مشي دمبل',
    en: 'Farmer carry',
    pattern: 'carry',
    eq: [['dumbbells'], ['kettlebell']],
    direct: [],
    indirect: [],
    howAr:
      'فضّي الطريق قدامك، وامسك وزن في كل إيد وارفعه من الأرض وركبك متنية وضهرك مفرود. اقف معدول وامشي بخطوات قصيرة وكتافك لورا ولتحت. نزّل الوزن زي ما رفعته.',
    howEn:
      'Clear the path ahead, then lift a weight in each hand from the floor with bent knees and a flat back. Stand tall and walk with short steps, shoulders back and down. Put the weights down the way you picked them up.',
  },
  {
    id: 'walking',
    ar: 'مشي',
    en: 'Walking',
    pattern: 'locomotion',
    eq: [['bodyweight']],
    direct: [],
    indirect: [],
    howAr:
      'البس جزمة مريحة واختار طريق آمن، وخد مية معاك في الحر. ابدأ بالراحة خمس دقايق، وبعدين زوّد سرعتك لحد ما نَفَسك يعلى شوية. امشي وضهرك مفرود.',
    howEn:
      "Wear comfortable shoes, choose a safe route and take water with you when it's hot. Walk slowly for five minutes, then speed up until you breathe a little harder. Walk with your back straight.",
  },
  {
    id: 'treadmill_walk',
    ar: 'مشي على المشاية',
    en: 'Treadmill walking',
    pattern: 'locomotion',
    eq: [['treadmill']],
    direct: [],
    indirect: [],
    howAr:
      'اطلع على المشاية وهي واقفة وركّب مشبك الأمان في هدومك. ابدأ بالراحة وزوّد السرعة أو الميل بالتدريج. سيب المقابض لما تتوازن، وهدّي لحد ما المشاية تقف قبل ما تنزل.',
    howEn:
      "Step on before the belt moves, and clip the safety key to your clothes. Start slowly and raise the speed or the incline little by little. Let go of the rails once you're steady, and slow down to a stop before you step off.",
  },
  {
    id: 'cycling',
    ar: 'عجلة ثابتة',
    en: 'Stationary cycling',
    pattern: 'cycling',
    eq: [['bike']],
    direct: [],
    indirect: [],
    howAr:
      'اظبط الكرسي بحيث ركبتك تفضل متنية شوية لما البدال يبقى تحت خالص. ابدأ بمقاومة خفيفة ولف البدال بإيقاع ثابت وكتافك مرتاحة. زوّد المقاومة لما الإيقاع يبقى سهل.',
    howEn:
      'Set the seat so that your knee stays slightly bent when the pedal is at its lowest. Start with light resistance and pedal at a steady rhythm with relaxed shoulders. Add resistance when pedalling feels easy.',
  },
  {
    id: 'elliptical',
    ar: 'إليبتكال',
    en: 'Elliptical',
    pattern: 'locomotion',
    eq: [['elliptical']],
    direct: [],
    indirect: [],
    howAr:
      'امسك المقابض الثابتة وانت بتطلع على الدواسات لحد ما تتوازن. اتحرك بخطوات هادية منتظمة وكعبك على الدواسة وضهرك مفرود. زوّد المقاومة بالتدريج.',
    howEn:
      'Hold the fixed handles while you step onto the pedals and find your balance. Move with smooth, even steps, keeping your feet flat on the pedals and your back straight. Add resistance little by little.',
  },
  {
    id: 'rowing_cardio',
    ar: 'تجديف كارديو',
    en: 'Rowing machine cardio',
    pattern: 'rowing',
    eq: [['rower']],
    direct: [],
    indirect: [],
    howAr:
      'ثبّت رجليك بالرباط وامسك المقبض وضهرك مفرود. زق برجليك الأول، وبعدين ميّل لورا شوية واسحب المقبض لأسفل صدرك، وارجع بالترتيب العكسي. ما تسحبش بضهرك قبل ما تزق برجليك.',
    howEn:
      "Strap your feet in, hold the handle and sit with a straight back. Push with your legs first, then lean back slightly and pull the handle to your lower chest, and return in the reverse order. Don't pull with your back before you've pushed with your legs.",
  },
];
