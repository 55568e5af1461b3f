/*
 * Supplies the main instruction text of each machine or bar variant in Arabic and English, looked
 * up by variant id. The table stores compact pairs, and the function turns a pair into an object
 * with named languages or throws when the id has no entry. When the exercises are built, variant
 * asks for one text per row and places it before a general line about asking a trainer and
 * stopping on new pain. A new variant row therefore needs an entry here under exactly the same id.
 * The new floor and target movements carry their own text and do not use this table.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { TextPair } from '../tables/text-pairs';

/** How to set up and move on the machine or with the bar that makes the variant. */
export function variantGuidance(variantId: string): LocalizedText {
  // Only the table's own keys count. A plain object also inherits names such as constructor and
  // toString, and indexing with one of those would return a function, which is truthy and would
  // pass the check below, giving a text with both languages undefined. With hasOwn such an id ends
  // up undefined like any unknown one. The explicit undefined also makes the type admit that an
  // entry may be absent, although the Record type by itself promises a pair for every string.
  const texts = Object.hasOwn(GUIDANCE, variantId) ? GUIDANCE[variantId] : undefined;
  // There is no fallback to the text of the basis, because setup differs from machine to machine.
  // For example, leg_press throws although horizontal_leg_press and vertical_leg_press have
  // entries. The id in the message shows which entry to add. Since variant calls this while the
  // list is being mapped, one missing text stops the whole build and no partial list is returned.
  // The check looks at the pair and not at its contents, so a pair of empty strings would still
  // pass.
  if (!texts) throw new Error(`Missing movement-specific guidance: ${variantId}`);
  // Position alone decides the language: index 0 is Arabic and index 1 is English. Both are
  // strings, so a pair written the other way round would compile and show each text under the
  // wrong language. Every call builds a new object, so a caller that changes the result leaves the
  // table as it was.
  return { ar: texts[0], en: texts[1] };
}

/**
 * Keys are matched to variant ids only at run time. The Record type accepts any string, so a
 * misspelt key compiles and shows up as the error for the id it should have served, while an entry
 * that no row asks for goes unnoticed. Key order has no effect on the exercises, whose order comes
 * from the rows. Both texts of a pair describe the same setup, movement and mistake to avoid, so
 * edit them together. The const stands below the function that reads it, which works because the
 * function is called after this module has loaded.
 */
const GUIDANCE: Readonly<Record<string, TextPair>> = {
  ez_curl: [
    'امسك البار الزجزاج من الجزء المايل وكفوفك لقدام، وكوعك جنب جسمك. ارفع البار لصدرك ونزّله بالراحة لحد ما دراعاتك تتفرد. ما تمرجحش جسمك عشان تكمّل العدّة.',
    "Hold the EZ bar by its angled parts, with your palms facing forward and your elbows at your sides. Raise the bar to your chest and lower it slowly until your arms are straight. Don't swing your body to finish a rep.",
  ],
  ez_skullcrusher: [
    'امسك البار من الجزء المايل ونام على البنش، والبار فوق صدرك ودراعاتك مفرودة. اتني كوعك ونزّل البار ورا جبهتك شوية، وافرد دراعاتك تاني. ابدأ بوزن خفيف وحد جنبك يسندك، وخلّي كوعك باصص لفوق.',
    'Lie on the bench with the bar over your chest, your arms straight and your hands on the angled parts. Bend your elbows to lower the bar to just behind your forehead, then straighten your arms again. Start with a light weight, have someone beside you who can help, and keep your elbows pointing up.',
  ],
  safety_bar_squat: [
    'حط حواجز الأمان أوطى شوية من آخر نقطة بيوصلها البار وهو نازل. حط البار على كتافك ومخداته على جنبين رقبتك، وامسك المقابض وارفعه من الراك وخد خطوتين لورا. انزل بالراحة وصدرك مرفوع، وزق الأرض بوسط قدمك واطلع، وما تسيبش البار يميّلك لقدام.',
    "Set the safety arms a little below the lowest point the bar will reach. Rest the bar on your shoulders with a pad on each side of your neck, hold the handles, lift the bar off the rack and take two steps back. Squat under control with your chest up, push up from the middle of your feet, and don't let the bar tip you forward.",
  ],
  trap_bar_deadlift: [
    'اقف في نص البار السداسي، واتني ركبك وانزل وضهرك مفرود، وامسك المقابض من النص. شد بطنك وزق الأرض برجليك لحد ما تقف معدول، ونزّل البار بالراحة. لما تقف، ما تميلش بضهرك لورا.',
    "Stand inside the trap bar, then bend your knees and hips with a flat back and hold each handle in the middle. Tighten your belly and push the floor away until you stand tall, then lower the bar under control. Don't lean back at the top.",
  ],
  smith_squat: [
    'قبل ما تبدأ، اظبط ارتفاع مساند الأمان. حط البار على أعلى ضهرك وقدّم رجليك شوية، ولف البار عشان تفكه من الخطاف. انزل بتحكم وكعبك على الأرض، واطلع من غير ما تفرد ركبك بعنف في الآخر. رجّع البار على الخطاف كويس لما تخلّص.',
    'Set the safety stops first. Rest the bar on your upper back with your feet slightly forward, and turn the bar to free it from the hooks. Squat with your heels down, and stand up without snapping your knees straight. Hook the bar back in place when you finish.',
  ],
  smith_bench: [
    'ثبّت البنش تحت بار السميث بحيث البار ينزل على نص صدرك، وحط مساند الأمان عشان ما تتحبسش تحت البار. نام على البنش ولف البار عشان تفكه، ونزّله بتحكم وزقه لفوق. ما ترزعش البار على صدرك، ورجّعه على الخطاف كويس لما تخلّص.',
    "Put the bench under the Smith bar so that the bar comes down to the middle of your chest, and set the safety stops so that you can't get stuck under the bar. Lie on the bench, unhook the bar, lower it under control and press it up. Don't bounce the bar off your chest, and hook it back in place when you finish.",
  ],
  smith_shoulder_press: [
    'حط بنش ضهره شبه قايم تحت البار، بحيث البار يعدّي قدام وشك بشوية، وحط مساند الأمان في مستوى دقنك. اقعد ولف البار عشان تفكه من الخطاف، وزقه لفوق راسك ونزّله بتحكم. شد بطنك وما تتنيش ضهرك لورا. رجّع البار على الخطاف كويس لما تخلّص.',
    "Set an almost upright bench under the bar so that the bar passes just in front of your face, and put the safety stops at chin height. Sit down, unhook the bar, press it overhead and lower it under control. Tighten your belly and don't arch your back. Hook the bar back in place when you finish.",
  ],
  hack_squat: [
    'حط طارات متساوية في الناحيتين. لزّق ضهرك وكتافك في المساند، وحط رجليك في نص المنصة على عرض كتافك. فك الأمان وانزل بتحكم لحد ما فخدك يقرب يوازي المنصة، وزق المنصة من غير ما تفرد ركبك بعنف. ما ترفعش كعبك، وما تاخدش دفعة من تحت.',
    "Put the same weight on both sides. Press your back and shoulders into the pads, with your feet shoulder-width apart in the middle of the platform. Release the locks, go down under control until your thighs are nearly parallel with the platform, and push up without straightening your knees suddenly. Keep your heels down and don't bounce at the bottom.",
  ],
  pendulum_squat: [
    'حط طارات متساوية في الناحيتين واظبط مسند الأمان. ادخل تحت مساند الكتف وضهرك لازق في المسند ورجليك في نص المنصة. انزل بالراحة واطلع بتحكم. ما ترتدّش من تحت.',
    "Put the same weight on both sides and set the safety stop. Get under the shoulder pads, with your back against the backrest and your feet in the middle of the platform. Go down slowly and push back up under control. Don't bounce at the bottom.",
  ],
  belt_squat: [
    'حط الحزام على عضم الحوض مش على بطنك. اطلع على المنصة ورجليك على عرض كتافك، واربط الحزام في الجهاز. فك الأمان وانزل وصدرك مرفوع كأنك بتقعد بين ركبك، واطلع بتحكم. امسك المقابض للتوازن بس، مش عشان تشد نفسك.',
    'Put the belt around your hips, not your belly. Stand on the platform with your feet shoulder-width apart and clip the belt to the machine. Release the lock, squat down with your chest up as if sitting between your knees, and stand up under control. Use the handles for balance, not to pull yourself up.',
  ],
  v_squat: [
    'حط طارات متساوية في الناحيتين. لزّق ضهرك في المسند، وحط كتافك تحت المخدات ورجليك في نص المنصة. فك الأمان وانزل بتحكم، وزق بوسط قدمك واطلع. ما تفردش ركبك بعنف في الآخر.',
    "Put the same weight on both sides. Put your shoulders under the pads and your feet in the middle of the platform, and press your back into the backrest. Release the lock, squat down under control and push yourself back up through the middle of your feet. Don't snap your knees straight at the top.",
  ],
  horizontal_leg_press: [
    'اظبط الكرسي بحيث تبدأ وركبك متنية حوالي ٩٠ درجة وضهرك كله مسنود. زق المنصة بوسط قدمك وارجع بتحكم. وقّف قبل ما مؤخرتك تترفع عن الكرسي أو ضهرك يسيب المسند.',
    'Set the seat so that your knees start bent at about 90 degrees and your whole back is supported. Push the platform away with the middle of your feet, then return under control. Stop before your hips lift off the seat or your back leaves the pad.',
  ],
  vertical_leg_press: [
    'خلّي حد جنبك، وراجع الأقفال ومساند الأمان قبل ما تدخل تحت المنصة. نام على الجهاز وأسفل ضهرك لازق في المسند، وحط رجليك في نص المنصة. فك الأمان، ونزّل المنصة بالراحة، وزقها من غير ما تفرد ركبك على الآخر. خلّي حوضك لازق في مخدة الجهاز.',
    'Have someone beside you, and check the locks and the safety stops before you get under the platform. Lie with your lower back on the pad and your feet in the middle of the platform. Release the lock, lower the platform slowly and press it up without fully straightening your knees. Keep your hips on the pad.',
  ],
  seated_leg_curl: [
    'اظبط ضهر الكرسي بحيث ركبك تبقى قصاد النقطة اللي الجهاز بيلف عليها، والمسند ورا رجليك فوق الكعب بشوية، والمخدة متثبتة فوق فخادك. اتني ركبك بتحكم وارجع بالراحة. خلّي حوضك لازق في الكرسي.',
    "Set the backrest so that your knees line up with the point where the machine's arm turns, with one pad behind your legs just above the heels and the other firm on your thighs. Bend your knees under control and return slowly. Keep your hips on the seat.",
  ],
  standing_leg_curl: [
    'اسند جسمك على الجهاز وركبتك قصاد النقطة اللي الجهاز بيلف عليها، والمسند ورا رجلك، فوق الكعب على طول. اتني ركبة واحدة وارفع كعبك ناحية مؤخرتك، ونزّله بالراحة من غير ما تتني ضهرك لورا. خلّص العدّات وبدّل الرجل.',
    "Lean against the machine with your knee in line with the point where the machine's arm turns, and the pad behind your leg, just above the heel. Bend one knee to bring your heel towards your glutes, then lower it slowly without arching your back. Finish your reps and switch legs.",
  ],
  lying_leg_curl: [
    'نام على بطنك وركبك برا حرف المخدة شوية وقصاد النقطة اللي الجهاز بيلف عليها، والمسند فوق كعبك. اتني ركبك واسحب المسند ناحية مؤخرتك، وارجع بالراحة. خلّي حوضك لازق في مخدة الجهاز.',
    "Lie face down with your knees just off the edge of the pad and in line with the machine's pivot, the roller above your heels. Bend your knees to bring the roller towards your glutes, then let it come back slowly. Keep your hips on the pad.",
  ],
  seated_calf_raise: [
    'اقعد ومشط رجليك على المنصة، والمسند على فخادك فوق الركبة بشوية، وفك الأمان. نزّل كعبك لحد ما تحس بشد، وارفعه لأعلى نقطة واثبت لحظة. ما تنترش الوزن وكعبك في أوطى نقطة.',
    "Sit with the balls of your feet on the platform and the pad on your thighs just above the knees, then release the lock. Lower your heels until you feel a stretch, raise them as high as you can and pause. Don't bounce at the bottom.",
  ],
  standing_calf_raise: [
    'حط كتافك تحت مخدات الجهاز ومشط رجليك على حرف المنصة وركبك شبه مفرودة. نزّل كعبك بالراحة واطلع لأعلى نقطة واثبت لحظة. ما تتنيش ركبك عشان ترفع الوزن.',
    "Put your shoulders under the pads and the balls of your feet on the edge of the platform, knees almost straight. Lower your heels slowly, rise as high as you can and pause. Don't bend your knees to move the weight.",
  ],
  donkey_calf_raise: [
    'ميّل لقدام واسند على دراعاتك، ومشط رجليك على حرف المنصة، والمخدة على حوضك مش على ضهرك. نزّل كعبك بالراحة واطلع لأعلى نقطة. خلّي ضهرك مفرود، وما تتنططش لما كعبك يوصل لأوطى نقطة.',
    "Stand with the balls of your feet on the edge of the platform, then bend forward and rest on your arms, with the pad on your hips, not on your back. Lower your heels slowly, then rise as high as you can. Keep your back flat and don't bounce at the bottom.",
  ],
  machine_hip_thrust: [
    'اظبط المسند ورا أعلى ضهرك والحزام أو المخدة على حوضك، وحط رجليك بحيث قصبة رجلك تبقى عمودية لما ترفع حوضك. ارفع حوضك وشد مؤخرتك لحظة، ونزّل حوضك بتحكم. ما تتنيش ضهرك لورا عشان تكمّل الرفعة.',
    "Set the pad behind your upper back and the belt or cushion on your hips, with your feet placed so your shins are upright at the top. Raise your hips, squeeze your glutes for a moment and come down under control. Don't finish the lift by arching your back.",
  ],
  machine_glute_kickback: [
    'اسند صدرك على الجهاز وامسك المقابض وحوضك قصاد النقطة اللي الجهاز بيلف عليها، وحط رجل واحدة على المسند. زق رجلك لورا بتحكم لحد ما فخدك يبقى على امتداد جسمك، من غير ما تقوّس ضهرك، ورجّعها بالراحة. خلّص العدّات وبدّل الرجل.',
    'Rest your chest on the machine with your hip in line with the point where its arm turns, hold the handles and put one foot on the pad. Push your leg back steadily until your thigh is in line with your body, without arching your back, then return slowly. Finish your reps and switch legs.',
  ],
  pec_deck_fly: [
    'اظبط الكرسي بحيث كوعك يبقى تحت مستوى كتفك شوية، واسند ضهرك كله. ضم دراعاتك قدام صدرك بتحكم، واثبت لحظة، وافتحها بالراحة. ما ترجّعش دراعاتك لورا أكتر من اللي بيريّح كتافك.',
    "Set the seat so your elbows are slightly below shoulder height, and rest your whole back on the pad. Bring your arms together smoothly in front of your chest, pause, then open them slowly. Don't let your arms go back further than is comfortable for your shoulders.",
  ],
  reverse_pec_deck_fly: [
    'اقعد وصدرك على المسند، وامسك المقابض في مستوى كتفك وكوعك متني شوية. افتح دراعاتك لورا بتحكم واثبت لحظة وارجع بالراحة. ما ترفعش كتافك ناحية ودانك.',
    "Sit with your chest against the pad and hold the handles at shoulder height, with your elbows slightly bent. Open your arms out and back under control, pause and return slowly. Don't shrug your shoulders towards your ears.",
  ],
  incline_machine_press: [
    'اظبط الكرسي بحيث المقابض تبدأ عند أعلى صدرك، واسند ضهرك. زق المقابض لفوق ولقدام من غير ما تفرد كوعك بعنف، وارجع بتحكم. خلّي لوحين كتافك لازقين في المسند.',
    'Set the seat so the handles start at your upper chest, and lean back against the pad. Press the handles up and forward without snapping your elbows straight, then let them come back under control. Keep your shoulder blades on the pad.',
  ],
  plate_chest_press: [
    'حط طارات متساوية في الناحيتين واظبط الكرسي لحد ما المقابض تبقى في مستوى نص صدرك. زق المقابض لقدام بتحكم وارجع لحد ما تحس بشد خفيف في صدرك. ما تفتحش كوعك على الجناب للآخر، وما تسيبش الوزن يخبط.',
    "Put the same weight on both sides and set the seat so the handles are level with the middle of your chest. Press the handles forward under control, then let them come back until you feel a light stretch in your chest. Don't let your elbows point straight out to the sides, and don't let the weight bang down at the end.",
  ],
  plate_shoulder_press: [
    'حط طارات متساوية في الناحيتين، واظبط الكرسي لحد ما المقابض تبقى في مستوى كتفك، واسند ضهرك. زق المقابض لفوق ونزّلها بتحكم. شد بطنك وما تتنيش ضهرك لورا.',
    "Put the same weight on both sides, set the seat so the handles are at shoulder height, and rest your back on the pad. Press the handles up and lower them under control. Tighten your belly and don't arch your back.",
  ],
  machine_lateral_raise: [
    'اظبط الكرسي بحيث المساند تبقى على دراعاتك من برا، وكتافك قصاد النقطة اللي الجهاز بيلف عليها. ارفع كوعك على الجنب لمستوى كتفك ونزّله بالراحة. ما ترفعش كتافك ناحية ودانك وما ترفعش الوزن بنترة.',
    "Set the seat so the pads rest on the outside of your arms and your shoulders line up with the points where the machine turns. Raise your elbows to shoulder height and lower them slowly. Don't shrug your shoulders or throw the weight.",
  ],
  plate_row: [
    'حط طارات متساوية في الناحيتين واظبط مسند الصدر بحيث توصل للمقابض ودراعاتك مفرودة. اسحب كوعك لورا وضم لوحين كتافك، وارجع بتحكم. خلّي صدرك لازق في المسند.',
    'Put the same weight on both sides and set the chest pad so you can just reach the handles with straight arms. Pull your elbows back, squeeze your shoulder blades together and return under control. Keep your chest on the pad.',
  ],
  plate_pulldown: [
    'حط طارات متساوية في الناحيتين، وثبّت فخادك تحت المسند وامسك المقابض فوق راسك. اسحب كوعك لتحت جنب جسمك، وسيب المقابض تطلع بتحكم. ما ترجعش بضهرك لورا وما تسيبش الوزن يشدك فجأة.',
    "Put the same weight on both sides, sit with your thighs under the pads and hold the handles above your head. Pull your elbows down beside your body, then let the handles rise under control. Don't lean back, and don't let the weight pull your arms up suddenly.",
  ],
  high_row: [
    'اظبط الكرسي بحيث المقابض تبقى أعلى من كتافك، وثبّت فخادك تحت المسند أو اسند صدرك على مسند الصدر، وامسك المقابض. اسحب كوعك لتحت ولورا وضم لوحين كتافك على بعض، وارجع بتحكم. ما تتمرجحش بضهرك.',
    "Set the seat so the handles are above your shoulders, put your thighs under the pad or your chest against the chest pad, and take the handles. Pull your elbows down and back, squeeze your shoulder blades together and return under control. Don't rock back and forth.",
  ],
  low_row: [
    'اظبط الكرسي لحد ما المقابض تبقى في مستوى بطنك، واسند صدرك على المسند وامسك المقابض. اسحب كوعك لورا قريب من جنبك وضم لوحين كتافك، وارجع بتحكم. خلّي كتافك نازلة وما ترفعهاش ناحية ودانك.',
    'Set the seat so the handles are level with your belly, then rest your chest on the pad and take hold of the handles. Pull your elbows back close to your sides, squeeze your shoulder blades together and return under control. Keep your shoulders down instead of shrugging.',
  ],
  supported_machine_row: [
    'نام بصدرك على المسند المايل وثبّت رجليك على القاعدة وامسك المقابض. اسحب كوعك لورا وضم لوحين كتافك، ورجّع المقابض بالراحة. خلّي صدرك لازق في المسند طول العدّة.',
    'Lie with your chest on the sloped pad, set your feet firmly on the base and hold the handles. Pull your elbows back, squeeze your shoulder blades together and let the handles return slowly. Keep your chest on the pad for the whole rep.',
  ],
  t_bar_row: [
    'اتأكد إن البار متثبت كويس قبل ما تحط الطارات، ولو الجهاز فيه مسند صدر استخدمه. ميّل من حوضك بضهر مفرود واسحب المقبض ناحية بطنك، ونزّله بالراحة. ما ترفعش ضهرك عشان تحرّك الوزن.',
    "Check that the bar sits firmly before you put plates on it, and use the chest pad if the machine has one. Bend from your hips with a flat back, pull the handle towards your stomach and lower it under control. Don't swing your upper body up to move the weight.",
  ],
  machine_biceps_curl: [
    'اظبط الكرسي لحد ما أعلى دراعاتك يبقى كله على المسند، وكوعك قصاد مفصل الجهاز. اتني كوعك وارفع المقابض بتحكم، ونزّلها بالراحة لحد ما دراعاتك تتفرد تقريباً. ما ترفعش كوعك عن المسند.',
    "Set the seat so that your upper arms rest fully on the pad, with your elbows in line with the machine's pivot. Bend your elbows to raise the handles under control, then lower them slowly until your arms are almost straight. Keep your elbows on the pad.",
  ],
  machine_triceps_extension: [
    'اظبط الكرسي لحد ما كوعك يبقى قصاد النقطة اللي دراع الجهاز بيلف حواليها، واسند أعلى دراعاتك على المسند. افرد دراعاتك بتحكم وارجع بالراحة. ما تفردش كوعك بعنف وما ترفعش كتافك.',
    "Set the seat so your upper arms rest on the pad and your elbows line up with the point where the machine's arm turns. Straighten your arms under control and return slowly. Don't straighten your elbows suddenly or shrug your shoulders.",
  ],
  machine_dip: [
    'اقعد وضهرك مسنود، واربط الحزام على فخادك لو موجود، وامسك المقابض جنب جسمك. زق المقابض لتحت لحد ما دراعاتك تتفرد، وسيبها تطلع بتحكم. خلّي كتافك نازلة وبعيدة عن ودانك.',
    'Sit with your back supported, fasten the belt if there is one, and hold the handles beside your body. Push the handles down until your arms are straight, then let the handles rise under control. Keep your shoulders down, away from your ears.',
  ],
  machine_ab_crunch: [
    'اظبط الكرسي لحد ما مفصل الجهاز ييجي عند وسطك، والمسند على صدرك أو ورا كتافك. قرّب صدرك من حوضك وانت بتطلّع النفس، وارجع بتحكم. اسحب ببطنك، مش بإيديك ولا برقبتك.',
    "Set the seat so that the machine's pivot is level with your waist and the pad rests on your chest or behind your shoulders. Curl your chest towards your hips as you breathe out, then return under control. Pull with your abs, not with your arms or neck.",
  ],
};
