/*
 * Lists the warning signs that are put to a user before exercise, as data without the code that
 * asks them. The chosen areas decide which signs apply, through `area`, `also` and `except`, and
 * `level` says how serious a marked one is. Choosing only the neck brings the 5 general signs and
 * 5 more, `cord_signs` among them through `also`. Adding `neck_disc` drops `neck_arm` and brings
 * `nd_weak` and `nd_both`, which makes 11. Position in the list sets the order shown, not urgency,
 * and the signs of one area needn't stand together. The freeze covers the array itself; its
 * entries are protected by their readonly types.
 */
import type { CareArea, LocalizedText } from '@velmo/contracts';

/** A sign that someone should check before the user exercises. The user marks it when it applies. */
export type CareRedFlag = {
  /**
   * Has to be unique in the list, which the compiler can't check for a plain string. It is also
   * what tells two signs apart when their words are the same, as with `leg_clot` and `calf_clot`.
   * The prefix is no guide to the area: `pos_hump` belongs to `rounded_back`, `pos_cant_stand` to
   * `posterior_tilt`, and both `ds_wound` and `pf_postpartum` to `ab_separation`. Read `area` and
   * `also` for that.
   */
  readonly id: string;
  /** The area whose screening asks for it; "general" signs are asked of everyone. */
  readonly area: CareArea | 'general';
  /** Further areas that ask for it. */
  readonly also?: readonly CareArea[];
  /** Not asked when one of these areas is chosen, since they have finer questions. */
  readonly except?: readonly CareArea[];
  /** Urgent help now, a professional's check first, or advice on the way. */
  readonly level: 'emergency' | 'doctor' | 'caution';
  /** It happened once: after a doctor has looked at it, it is still true. */
  readonly isPast?: true;
  /**
   * A statement about the user, worded so that marking it means the sign is there; a new one must
   * not be phrased so that marking it is good news. Mind "and" and "or": `left_arm_chest` needs
   * the arm pain together with another symptom, while one part of `hernia_stuck` is enough. Limits
   * such as 6 weeks, 4 steps, 3 cm or an age of 45 stand only in these words, so no code enforces
   * them. A change has to be made in both languages, and the Arabic writes its numbers in
   * Arabic-Indic digits, which a search for "6" doesn't find.
   */
  readonly text: LocalizedText;
};

/**
 * Shared by two entries, `leg_clot` for the knee and `calf_clot` for the ankle, foot and thigh, so
 * that the wording can't drift apart between them. An edit here changes both. Their levels are set
 * separately, though: both are "emergency" now, and changing one leaves the other as it was.
 * Someone who chooses both the knee and the ankle matches two entries with the same words, which
 * only their ids tell apart.
 */
const CALF_CLOT: LocalizedText = {
  ar: 'سمانتك بتوجعك ووارمة وسخنة، خصوصاً بعد سفر أو رقدة في السرير.',
  en: 'Your calf is painful, swollen and warm, especially after travel or time in bed.',
};

/** In the order in which they are shown. */
export const CARE_RED_FLAGS: readonly CareRedFlag[] = Object.freeze([
  {
    id: 'chest',
    area: 'general',
    level: 'emergency',
    text: {
      ar: 'عندك ألم أو ضغط في صدرك، أو نفسك بيضيق بشكل مش معتاد في الراحة أو مع مجهود بسيط.',
      en: "You have chest pain or pressure, or you're unusually short of breath at rest or with light effort.",
    },
  },
  {
    id: 'doctor_said_no',
    area: 'general',
    level: 'doctor',
    text: {
      ar: 'دكتور أو أخصائي علاج طبيعي نصحك ما تتمرنش دلوقتي.',
      en: 'A doctor or physiotherapist has advised you not to exercise for now.',
    },
  },
  {
    id: 'faint',
    area: 'general',
    level: 'doctor',
    text: {
      ar: 'أغمى عليك أو جاتلك دوخة شديدة الفترة اللي فاتت.',
      en: "You've fainted or had severe dizzy spells recently.",
    },
  },
  {
    id: 'fever',
    area: 'general',
    level: 'doctor',
    text: {
      ar: 'مع الألم عندك سخونية أو تعب عام.',
      en: 'You have a fever, or you feel generally unwell along with the pain.',
    },
  },
  {
    id: 'recent_surgery',
    area: 'general',
    level: 'doctor',
    text: {
      ar: 'عملت عملية في آخر ٦ أسابيع والجرّاح لسه ما وافقش إنك تتمرن.',
      en: "You've had an operation in the last 6 weeks, and your surgeon hasn't yet said you can exercise.",
    },
  },
  {
    id: 'saddle',
    area: 'lower_back',
    also: ['sciatica', 'stenosis'],
    level: 'emergency',
    text: {
      ar: 'عندك تنميل بين رجليك أو في المؤخرة، أو فقدت التحكم في البول أو البراز.',
      en: "You're numb between your legs or in your buttocks, or you can no longer control your bladder or bowels.",
    },
  },
  {
    id: 'leg_weakness',
    area: 'lower_back',
    also: ['sciatica', 'stenosis'],
    level: 'emergency',
    text: {
      ar: 'رجلك أو قدمك بتضعف أو بتنمّل أكتر، أو بتجرّ قدمك أو بتخبط بيها الأرض وانت ماشي.',
      en: 'A leg or foot is getting weaker or more numb, or your foot drags or slaps the ground as you walk.',
    },
  },
  {
    id: 'both_legs',
    area: 'lower_back',
    also: ['sciatica'],
    level: 'emergency',
    text: {
      ar: 'عندك ألم أو تنميل أو شكشكة في الرجلين الاتنين.',
      en: 'You have pain, numbness or tingling in both legs.',
    },
  },
  {
    id: 'back_trauma',
    area: 'lower_back',
    also: ['sciatica', 'stenosis'],
    level: 'doctor',
    isPast: true,
    text: {
      ar: 'الألم بدأ بعد وقعة أو حادثة أو خبطة جامدة.',
      en: 'Your pain began after a fall, an accident or a heavy blow.',
    },
  },
  {
    id: 'cancer_weight',
    area: 'lower_back',
    also: ['sciatica', 'stenosis'],
    level: 'doctor',
    text: {
      ar: 'عندك سرطان أو جالك قبل كده، أو وزنك بينزل من غير سبب.',
      en: "You have or have had cancer, or you're losing weight for no clear reason.",
    },
  },
  {
    id: 'night_pain',
    area: 'lower_back',
    also: ['sciatica', 'stenosis'],
    level: 'doctor',
    text: {
      ar: 'الألم مستمر وبيزيد بالليل، ومفيش وضع بيريّحه.',
      en: 'Your pain is constant and worse at night, and no position eases it.',
    },
  },
  {
    id: 'shoulder_trauma',
    area: 'shoulder',
    level: 'emergency',
    text: {
      ar: 'كتفك اتصاب في وقعة أو حادثة، ودراعك مش بيترفع أو شكل الكتف اتغيّر.',
      en: "You hurt your shoulder in a fall or accident, and now you can't lift your arm, or your shoulder has changed shape.",
    },
  },
  {
    id: 'left_arm_chest',
    area: 'shoulder',
    level: 'emergency',
    text: {
      ar: 'عندك ألم في الكتف أو الدراع الشمال، ومعاه ألم في الصدر أو عرق أو ضيق نفس.',
      en: 'Your left shoulder or arm hurts, and you also have chest pain, sweating or breathlessness.',
    },
  },
  {
    id: 'hot_joint',
    area: 'shoulder',
    level: 'doctor',
    text: { ar: 'كتفك سخن وأحمر ووارم.', en: 'Your shoulder is hot, red and swollen.' },
  },
  {
    id: 'arm_nerve',
    area: 'shoulder',
    also: ['winged_scapula'],
    level: 'doctor',
    text: {
      ar: 'تنميل أو شكشكة أو ضعف بينزل في دراعك.',
      en: 'Numbness, tingling or weakness is spreading down your arm.',
    },
  },
  {
    id: 'hernia_stuck',
    area: 'hernia',
    also: ['ab_separation'],
    level: 'emergency',
    text: {
      ar: 'عندك فتق ناشف أو بيوجع جداً أو مش بيرجع لجوه، أو الجلد فوقه أحمر أو غامق.',
      en: "You have a hernia bulge that is hard or very painful, won't go back in, or has red or dark skin over it.",
    },
  },
  {
    id: 'hernia_vomit',
    area: 'hernia',
    level: 'emergency',
    text: {
      ar: 'الفتق بيوجعك ونفسك غامّة عليك أو بترجّع، أو مش بتعرف تطلّع ريح أو براز.',
      en: "Your hernia hurts and you feel sick or vomit, or you can't pass gas or stool.",
    },
  },
  {
    id: 'neck_trauma',
    area: 'neck',
    also: ['neck_disc'],
    level: 'emergency',
    isPast: true,
    text: {
      ar: 'ألم رقبتك بدأ بعد حادثة أو وقعة أو خبطة.',
      en: 'Your neck pain began after an accident, a fall or a blow.',
    },
  },
  {
    id: 'neck_neuro',
    area: 'neck',
    also: ['neck_disc'],
    level: 'emergency',
    text: {
      ar: 'عندك دوخة شديدة، أو زغللة، أو صعوبة في الكلام أو البلع، أو تنميل في وشك، أو بتشوف الحاجة اتنين.',
      en: 'You have severe dizziness, double or blurred vision, trouble speaking or swallowing, or a numb face.',
    },
  },
  {
    id: 'neck_fever',
    area: 'neck',
    also: ['neck_disc'],
    level: 'emergency',
    text: {
      ar: 'عندك سخونية ورقبتك متخشبة، أو جالك صداع شديد فجأة.',
      en: 'You have a fever with a stiff neck, or a sudden severe headache.',
    },
  },
  {
    id: 'neck_arm',
    area: 'neck',
    except: ['neck_disc'],
    level: 'doctor',
    text: {
      ar: 'تنميل أو ضعف أو ألم بينزل في دراعك أو بيوصل لإيدك.',
      en: 'Numbness, weakness or pain travels down an arm or into your hand.',
    },
  },
  {
    id: 'ew_trauma',
    area: 'elbow_wrist',
    also: ['wrist_hand'],
    level: 'emergency',
    text: {
      ar: 'وقعت على إيدك، ومن ساعتها كوعك أو رسغك شكله اتغيّر أو مش بيتحرك.',
      en: "You fell onto your hand, and since then your elbow or wrist has changed shape or won't move.",
    },
  },
  {
    id: 'ew_hot',
    area: 'elbow_wrist',
    also: ['wrist_hand'],
    level: 'doctor',
    text: { ar: 'المفصل سخن وأحمر ووارم.', en: 'The joint is hot, red and swollen.' },
  },
  {
    id: 'ew_numb',
    area: 'elbow_wrist',
    also: ['wrist_hand'],
    level: 'doctor',
    text: {
      ar: 'عندك تنميل أو ضعف في صوابعك وبيزيد.',
      en: "Your fingers are numb or weak, and it's getting worse.",
    },
  },
  {
    id: 'hip_fall',
    area: 'hip',
    level: 'emergency',
    text: {
      ar: 'وركك بيوجعك بعد وقعة، ومش قادر تقف أو تمشي.',
      en: "Your hip hurts after a fall, and you can't stand or walk.",
    },
  },
  {
    id: 'hip_fever',
    area: 'hip',
    level: 'doctor',
    text: {
      ar: 'عندك ألم في الورك أو أصل الفخد، ومعاه سخونية أو تعب عام.',
      en: 'Your hip or groin hurts, and you have a fever or feel unwell.',
    },
  },
  {
    id: 'hip_night',
    area: 'hip',
    level: 'doctor',
    text: {
      ar: 'ألم مستمر بيصحّيك بالليل مهما غيّرت وضعك.',
      en: 'Constant pain wakes you at night, whatever position you lie in.',
    },
  },
  {
    id: 'knee_injury',
    area: 'knee',
    level: 'doctor',
    text: {
      ar: 'بعد ما ركبتك اتلوت أو اتصابت، بقت بتعلّق أو بتخونك، أو ورمت بسرعة.',
      en: "After a twist or injury, your knee swelled quickly, or it gets stuck or suddenly can't hold you.",
    },
  },
  {
    id: 'knee_hot',
    area: 'knee',
    level: 'doctor',
    text: { ar: 'ركبتك سخنة وحمرا ووارمة.', en: 'Your knee is hot, red and swollen.' },
  },
  {
    id: 'knee_weight',
    area: 'knee',
    level: 'doctor',
    text: { ar: 'مش قادر تدوس على رجلك.', en: "You can't put weight on the leg." },
  },
  { id: 'leg_clot', area: 'knee', level: 'emergency', text: CALF_CLOT },
  {
    id: 'ankle_weight',
    area: 'ankle_foot',
    level: 'doctor',
    text: {
      ar: 'بعد التواء في الكاحل، مش قادر تمشي ٤ خطوات، أو عضمة الكاحل بتوجع جداً لما تدوس عليها بإيدك.',
      en: "You've sprained your ankle and can't walk 4 steps, or the ankle bone hurts a lot when you press it.",
    },
  },
  { id: 'calf_clot', area: 'ankle_foot', also: ['thigh'], level: 'emergency', text: CALF_CLOT },
  {
    id: 'foot_skin',
    area: 'ankle_foot',
    level: 'doctor',
    text: {
      ar: 'قدمك لونها اتغيّر، أو فيها جرح مش بيلم، أو منمّلة وعندك سكر.',
      en: "Your foot has changed colour or has a wound that won't heal, or it's numb and you have diabetes.",
    },
  },
  {
    id: 'pf_postpartum',
    area: 'ab_separation',
    also: ['sacroiliac'],
    level: 'doctor',
    text: {
      ar: 'ولدتي من أقل من ٦ أسابيع ولسه ما عملتيش كشف ما بعد الولادة.',
      en: "You gave birth less than 6 weeks ago and haven't had your postnatal check-up.",
    },
  },
  {
    id: 'pregnant',
    area: 'ab_separation',
    also: ['sacroiliac', 'anterior_tilt'],
    level: 'caution',
    text: { ar: 'انتي حامل.', en: "You're pregnant." },
  },
  {
    id: 'ub_trauma',
    area: 'upper_back',
    level: 'doctor',
    isPast: true,
    text: {
      ar: 'الألم في نص ضهرك بدأ بعد وقعة أو خبطة، أو بدأ بعد كحة أو حركة بسيطة وانت عندك هشاشة عظام أو بتاخد كورتيزون من فترة طويلة.',
      en: 'Your mid-back pain began after a fall or a blow. Or it began after just a cough or a small movement, and you have osteoporosis or have taken steroid medicine, such as cortisone, for a long time.',
    },
  },
  {
    id: 'ub_breath',
    area: 'upper_back',
    level: 'doctor',
    text: {
      ar: 'الألم في نص ضهرك أو ضلوعك بيزيد مع النفس العميق، ومعاه سخونية أو كحة.',
      en: 'Your mid-back or rib pain gets worse when you breathe in deeply, and you have a fever or a cough.',
    },
  },
  {
    id: 'ub_constant',
    area: 'upper_back',
    level: 'doctor',
    text: {
      ar: 'الألم في نص ضهرك مستمر ومش بيتغيّر لا لما تتحرك ولا لما ترتاح، أو معاه نزول في الوزن من غير سبب، أو جالك سرطان قبل كده.',
      en: "Your mid-back pain is constant, even at rest, or it comes with unexplained weight loss, or you've had cancer.",
    },
  },
  {
    id: 'sci_worse',
    area: 'sciatica',
    level: 'doctor',
    text: {
      ar: 'ألم رجلك بيزيد بسرعة، أو التنميل بينتشر، رغم الراحة.',
      en: "Your leg pain is quickly getting worse, or the numbness is spreading, even though you're resting.",
    },
  },
  {
    id: 'sten_vascular',
    area: 'stenosis',
    level: 'doctor',
    text: {
      ar: 'سمانتك بتوجعك مع المشي والألم بيروح أول ما تبطّل مشي، حتى من غير ما تقعد، وقدمك ساقعة أو لونها باهت.',
      en: 'Your calf hurts as you walk and stops hurting as soon as you stand still, even without sitting down, and your feet are cold or pale.',
    },
  },
  {
    id: 'cord_signs',
    area: 'neck_disc',
    also: ['neck', 'stenosis', 'rounded_back'],
    level: 'doctor',
    text: {
      ar: 'مشيتك بقت مش ثابتة، أو إيديك بقت تتلخبط في الزراير أو الكتابة.',
      en: 'Your walking has become unsteady, or your hands are clumsy with buttons or writing.',
    },
  },
  {
    id: 'nd_weak',
    area: 'neck_disc',
    level: 'doctor',
    text: {
      ar: 'دراعك أو إيدك بتضعف أكتر، أو الحاجات بتقع منك.',
      en: 'Your arm or hand is getting weaker, or you drop things.',
    },
  },
  {
    id: 'nd_both',
    area: 'neck_disc',
    level: 'doctor',
    text: {
      ar: 'عندك تنميل أو ألم في دراعاتك الاتنين.',
      en: 'You have numbness or pain in both arms.',
    },
  },
  {
    id: 'jaw_open',
    area: 'jaw',
    level: 'emergency',
    text: { ar: 'بقك علّق وهو مفتوح ومش بيقفل.', en: "Your jaw is stuck open and won't close." },
  },
  {
    id: 'jaw_heart',
    area: 'jaw',
    level: 'emergency',
    text: {
      ar: 'عندك ألم في الفك لما تعمل مجهود زي طلوع السلّم، أو ألم في الفك ومعاه ألم في الصدر أو عرق أو ضيق نفس.',
      en: 'Your jaw hurts during physical effort, such as climbing stairs, or together with chest pain, sweating or breathlessness.',
    },
  },
  {
    id: 'jaw_locked',
    area: 'jaw',
    level: 'doctor',
    text: {
      ar: 'بقك مش بيفتح أكتر من عرض صباعين، أو الفك علّق في الفترة الأخيرة.',
      en: "Your mouth doesn't open wider than two fingers, or your jaw has recently locked.",
    },
  },
  {
    id: 'jaw_swelling',
    area: 'jaw',
    level: 'doctor',
    text: {
      ar: 'وشك أو فكك وارم، أو عندك سخونية أو ألم في سنانك.',
      en: 'Your face or jaw is swollen, or you have a fever or toothache.',
    },
  },
  {
    id: 'jaw_trauma',
    area: 'jaw',
    level: 'doctor',
    isPast: true,
    text: {
      ar: 'الألم بدأ بعد خبطة في وشك أو فكك.',
      en: 'Your pain began after a blow to the face or jaw.',
    },
  },
  {
    id: 'jaw_temple',
    area: 'jaw',
    level: 'doctor',
    text: {
      ar: 'سنك فوق ٥٠ وجالك صداع جديد في جنب راسك، أو فروة راسك بتوجع لما تلمسها، أو فكك بيوجعك وانت بتمضغ والوجع بيروح لما تبطّل مضغ.',
      en: "You're over 50 and have a new headache at the temple, a scalp that hurts when touched, or jaw pain that comes with chewing and goes when you stop.",
    },
  },
  {
    id: 'wh_snuffbox',
    area: 'wrist_hand',
    level: 'doctor',
    text: {
      ar: 'بعد ما وقعت على إيدك، المكان اللي بين إبهامك ورسغك بيوجعك لما تدوس عليه.',
      en: 'After a fall on your hand, the base of your thumb hurts when you press it.',
    },
  },
  {
    id: 'wh_numb',
    area: 'wrist_hand',
    level: 'doctor',
    text: {
      ar: 'إبهامك والصوابع اللي جنبه منمّلين على طول، أو العضلة اللي عند قاعدة إبهامك بقت أرفع.',
      en: 'Your thumb and the fingers near it stay numb, or the muscle at the base of your thumb has become thinner.',
    },
  },
  {
    id: 'wh_cast',
    area: 'wrist_hand',
    also: ['elbow_wrist'],
    level: 'doctor',
    text: {
      ar: 'رسغك أو كوعك في الجبس أو اتعملت فيه عملية، والدكتور لسه ما وافقش على التمرين.',
      en: "Your wrist or elbow is in a cast or was operated on, and your doctor hasn't said yet that you can exercise.",
    },
  },
  {
    id: 'ew_pop',
    area: 'elbow_wrist',
    level: 'doctor',
    text: {
      ar: 'حسيت بطقّة مفاجئة في كوعك من قدام وظهرت كدمة، ومن ساعتها تني الكوع ضعيف.',
      en: "You felt a sudden pop at the front of your elbow, with bruising, and you've had less strength to bend it since.",
    },
  },
  {
    id: 'si_fever',
    area: 'sacroiliac',
    level: 'doctor',
    text: {
      ar: 'عندك ألم في الحوض أو المؤخرة، ومعاه سخونية أو تعب عام.',
      en: 'Your pelvis or buttock hurts, and you have a fever or feel generally unwell.',
    },
  },
  {
    id: 'si_fall',
    area: 'sacroiliac',
    level: 'doctor',
    isPast: true,
    text: {
      ar: 'الألم بدأ بعد حادثة أو وقعة على المؤخرة.',
      en: 'Your pain began after an accident or a fall onto your buttocks.',
    },
  },
  {
    id: 'si_inflammatory',
    area: 'sacroiliac',
    also: ['lower_back', 'rounded_back', 'posterior_tilt'],
    level: 'caution',
    text: {
      ar: 'سنك أقل من ٤٥، وضهرك أو مؤخرتك بيتيبّسوا الصبح أكتر من ٣٠ دقيقة وبيفكّوا مع الحركة.',
      en: "You're under 45, and in the morning your back or buttocks are stiff for over 30 minutes and loosen up as you move.",
    },
  },
  {
    id: 'thigh_pop',
    area: 'thigh',
    level: 'doctor',
    text: {
      ar: 'حسيت بطقّة مفاجئة وظهرت كدمة كبيرة، أو مش قادر تمشي طبيعي.',
      en: "You felt a sudden pop and then got a large bruise, or you can't walk normally.",
    },
  },
  {
    id: 'thigh_lump',
    area: 'thigh',
    level: 'doctor',
    text: {
      ar: 'بعد خبطة، طلعت كتلة ناشفة في عضلة فخدك وألمها بيزيد.',
      en: 'After a blow, a hard lump has formed in your thigh muscle, and it hurts more and more.',
    },
  },
  {
    id: 'groin_bulge',
    area: 'thigh',
    level: 'doctor',
    text: {
      ar: 'بيظهر بروز بين بطنك وفخدك أو في أعلى الفخد لما تكح أو تقف (ممكن يكون فتق).',
      en: 'A bulge shows in your groin or at the top of your thigh when you cough or stand (it could be a hernia).',
    },
  },
  {
    id: 'achilles_pop',
    area: 'ankle_foot',
    level: 'doctor',
    text: {
      ar: 'حسيت بطقّة مفاجئة ورا كعبك كأن حد شاطك، ومش قادر تقف على طراطيف صوابعك.',
      en: "You felt a sudden pop at the back of your heel, as if kicked, and you can't rise onto your toes.",
    },
  },
  {
    id: 'ds_wound',
    area: 'ab_separation',
    level: 'doctor',
    text: {
      ar: 'جرح القيصرية لسه ما لمّش، أو بقى أحمر أو سخن أو بينزّل إفرازات.',
      en: "Your caesarean wound hasn't healed, or it's red, hot or leaking.",
    },
  },
  {
    id: 'pos_hump',
    area: 'rounded_back',
    also: ['uneven_posture'],
    level: 'doctor',
    text: {
      ar: 'ضهرك فيه حدبة أو انحناء جديد أو بيزيد بسرعة، أو طولك قلّ ٣ سم أو أكتر، أو جالك ألم مفاجئ في نص ضهرك بعد كحة أو حركة بسيطة.',
      en: "You have a new or quickly worsening hump or stoop, you've lost 3 cm or more in height, or your mid-back suddenly hurt after a cough or small movement.",
    },
  },
  {
    id: 'pos_arch_pain',
    area: 'anterior_tilt',
    level: 'doctor',
    text: {
      ar: 'بيجيلك ألم حاد في أسفل ضهرك لما تقوّسه أو تميل لورا (وده مهم أكتر لو سنك صغير ورياضتك بتخلّيك تميل لورا جامد وكتير).',
      en: "Arching or leaning back gives you a sharp pain in your lower back (even more serious if you're young and often bend far backwards in your sport).",
    },
  },
  {
    id: 'pos_cant_stand',
    area: 'posterior_tilt',
    level: 'doctor',
    text: {
      ar: 'مش قادر تقف مفرود من غير ما تتني ركبك، أو جسمك بيميل لقدام أكتر على مدار اليوم (خصوصاً بعد عملية في الضهر).',
      en: "You can't stand straight without bending your knees, or you lean further forward as the day goes on (especially after back surgery).",
    },
  },
  {
    id: 'pos_wing_sudden',
    area: 'winged_scapula',
    level: 'doctor',
    text: {
      ar: 'لوح كتفك بدأ يبرز فجأة (بعد إصابة أو مرض أو عملية في الرقبة أو الصدر أو تحت الباط)، أو دراعك مش بيترفع لفوق للآخر.',
      en: "Your shoulder blade suddenly began to stick out (after an injury, an illness, or surgery on the neck, chest or armpit), or you can't lift your arm fully overhead.",
    },
  },
  {
    id: 'pos_curve_hump',
    area: 'uneven_posture',
    level: 'doctor',
    text: {
      ar: 'لما بتميل لقدام بيطلع بروز في ضلوعك أو ضهرك من ناحية واحدة، أو انحناء ضهرك على الجنب بيزيد.',
      en: 'One side of your ribs or back sticks up when you bend forward, or a sideways curve of your back is getting worse.',
    },
  },
  {
    id: 'pos_scoliosis_known',
    area: 'uneven_posture',
    level: 'caution',
    text: {
      ar: 'دكتور قالك إن عندك انحناء في الضهر على الجنب (جنف)، بسيط وثابت.',
      en: 'A doctor has diagnosed you with mild, stable scoliosis.',
    },
  },
  {
    id: 'falls',
    area: 'gentle_strength',
    also: ['stenosis'],
    level: 'caution',
    text: {
      ar: 'وقعت مرتين أو أكتر في آخر سنة، أو وقعت مرة واتصبت.',
      en: "You've had two or more falls in the last 12 months, or a fall that injured you.",
    },
  },
  {
    id: 'bp',
    area: 'gentle_strength',
    level: 'doctor',
    text: { ar: 'ضغطك عالي ومش متظبط.', en: "You have high blood pressure that isn't under control." },
  },
  {
    id: 'osteoporosis',
    area: 'gentle_strength',
    also: ['upper_back', 'stenosis', 'rounded_back'],
    level: 'caution',
    text: { ar: 'الدكتور قالك إن عندك هشاشة عظام.', en: "You've been diagnosed with osteoporosis." },
  },
]);
