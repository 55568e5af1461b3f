import type { CareArea, LocalizedText } from '@velmo/contracts';
import type { CareReviewerRole } from './reviewers';

export type CareEducationArticle = {
  readonly id: string;
  /** With none, and no other mark, the article is for every user. */
  readonly areas: readonly CareArea[];
  readonly forOlder?: true;
  /** For users with adaptive limits. */
  readonly forAdaptive?: true;
  readonly reviewers: readonly CareReviewerRole[];
  readonly title: LocalizedText;
  readonly paragraphs: readonly LocalizedText[];
};

/** The articles for a user, in the order of the list. */
export function careEducationFor({
  areas,
  adaptive = false,
  older = false,
}: {
  readonly areas: readonly CareArea[];
  readonly adaptive?: boolean;
  readonly older?: boolean;
}): CareEducationArticle[] {
  return CARE_EDUCATION.filter(
    (article) =>
      (article.areas.length === 0 && !article.forAdaptive) ||
      article.areas.some((area) => areas.includes(area)) ||
      (article.forAdaptive && adaptive) ||
      (article.forOlder && older),
  );
}

export const CARE_EDUCATION: readonly CareEducationArticle[] = Object.freeze([
  {
    id: 'hurt_vs_harm',
    areas: [],
    reviewers: ['physiotherapist'],
    title: { ar: 'الوجع مش دايماً معناه ضرر', en: "Pain doesn't always mean harm" },
    paragraphs: [
      {
        ar: 'لما الألم يطوّل، الجسم بيبقى حساس زيادة. ممكن حركة توجعك من غير ما تأذيك.',
        en: 'When pain lasts, the body becomes extra sensitive. A movement can hurt even though nothing is being damaged.',
      },
      {
        ar: 'الوجع الخفيف (لحد ٣ من ١٠) عادي لو بيهدى خلال يوم. لو الألم حاد أو بيزيد أو بينتشر، وقّف. ولو ما هديش، روح لدكتور.',
        en: "Discomfort up to 3 out of 10 is fine if it's gone within a day. If pain is sharp, gets worse or spreads, stop. If it doesn't settle, see a doctor.",
      },
      {
        ar: 'الحركة الهادية المنتظمة بتقلل حساسيتك للألم واحدة واحدة. شوية كل مرة أحسن من كتير مرة واحدة.',
        en: 'Regular gentle movement makes you less sensitive to pain, bit by bit. Moving a little and often helps more than doing a lot at once.',
      },
    ],
  },
  {
    id: 'flare_plan',
    areas: [],
    reviewers: ['physiotherapist'],
    title: { ar: 'تعمل إيه لما الألم يزيد', en: 'What to do when the pain gets worse' },
    paragraphs: [
      {
        ar: 'طبيعي الألم يزيد من وقت للتاني، وده مش معناه إنك رجعت للأول. الحركة الخفيفة، زي مشي قصير وأسهل التمارين، بتفيد أكتر من الرقدة في السرير.',
        en: "It's normal for pain to get worse now and then, and you don't lose what you've gained. Light movement helps more than bed rest: short walks and your easiest exercises.",
      },
      {
        ar: 'لو الألم من ٤ لـ٦ من ١٠ قبل الجلسة، هنخلّيها أهدى وأقصر: مجموعة واحدة من كل تمرين ومشي أقل. ولو ٧ أو أكتر، ارتاح ومفيش جلسة.',
        en: 'If your pain is 4 to 6 out of 10 before a session, we make it gentler and shorter: one set of each exercise and less walking. At 7 or more, rest: there is no session.',
      },
      {
        ar: 'لو الألم ما هديش في كام يوم، أو ظهرت أعراض جديدة، روح لدكتور أو أخصائي علاج طبيعي.',
        en: "If the pain doesn't ease within a few days, or a new symptom appears, see a doctor or physiotherapist.",
      },
    ],
  },
  {
    id: 'pacing',
    areas: [],
    reviewers: ['physiotherapist'],
    title: { ar: 'شوية شوية', en: 'A little at a time' },
    paragraphs: [
      {
        ar: 'سهل تعمل كل حاجة في اليوم الحلو وتدفع تمنها أيام ألم وراحة. لو يوم بتزوّدها ويوم مش بتعمل حاجة خالص، الألم بيطوّل.',
        en: "It's easy to do everything on a good day and pay for it with days of pain and rest. Too much one day and nothing the next makes pain last longer.",
      },
      {
        ar: 'خلّي مجهود جلسات الأسبوع قد بعض تقريباً، وزوّده شوية كل أسبوع طول ما الألم هادي. مراحل العناية ماشية كده.',
        en: 'In any one week, do about the same amount in every session. Do a little more each week, as long as the pain stays low. The care stages work this way.',
      },
    ],
  },
  {
    id: 'when_to_see',
    areas: [],
    reviewers: ['physiotherapist', 'doctor'],
    title: { ar: 'إمتى تروح لدكتور أو أخصائي علاج طبيعي؟', en: 'When to see a doctor or physiotherapist' },
    paragraphs: [
      {
        ar: 'اطلب مساعدة فوراً لو عندك ألم في الصدر أو ضيق نفس، أو ضعف أو تنميل جديد بينتشر، أو تنميل بين رجليك، أو بقيت مش بتتحكم في البول أو البراز، أو عندك فتق ناشف أو مش بيرجع لجوه. كلّم الإسعاف (١٢٣ في مصر) أو روح الطوارئ.',
        en: "Get help straight away for chest pain or trouble breathing, new weakness or numbness that is spreading, numbness between your legs, loss of bladder or bowel control, or a hernia that is hard or won't go back in. Call an ambulance (123 in Egypt), or go to an emergency department.",
      },
      {
        ar: 'احجز كشف في أقرب وقت لو الألم بيزيد، أو بيصحّيك كل ليلة، أو بدأ بعد وقعة أو خبطة، أو معاه سخونية أو نزول في الوزن من غير سبب.',
        en: 'See a doctor soon if pain keeps getting worse, wakes you every night, began after a fall or blow, or comes with fever or unexplained weight loss.',
      },
      {
        ar: 'لو مفيش تحسن بعد حوالي ٦ أسابيع من الجلسات المنتظمة، خلّي دكتور أو أخصائي علاج طبيعي يكشف عليك. هنفكّرك وقتها.',
        en: "If nothing has improved after about 6 weeks of regular sessions, see a doctor or physiotherapist. We'll remind you when the time comes.",
      },
    ],
  },
  {
    id: 'posture_next',
    areas: [
      'rounded_back',
      'anterior_tilt',
      'posterior_tilt',
      'winged_scapula',
      'uneven_posture',
      'neck',
      'upper_back',
    ],
    reviewers: ['physiotherapist'],
    title: { ar: 'غيّر قعدتك كل شوية', en: 'Change position often' },
    paragraphs: [
      {
        ar: 'مفيش وضع واحد صح للكل. اللي بيتعب الجسم هو إنك تفضل على نفس الوضع وقت طويل، حتى لو شكله مظبوط.',
        en: 'No single posture is right for everyone. What tires the body is staying in one position for a long time, however good it looks.',
      },
      {
        ar: 'غيّر وضعك كل ٣٠ لـ٤٥ دقيقة: قوم أو اتمشى أو اسند ضهرك بشكل تاني. والتمارين بتقوّيك عشان ترتاح في أوضاع كتير.',
        en: 'Change position every 30 to 45 minutes: stand up, walk a little, or sit another way. The exercises make you strong enough to be comfortable in many positions.',
      },
    ],
  },
  {
    id: 'falls_home',
    areas: ['gentle_strength', 'stenosis'],
    forOlder: true,
    reviewers: ['physiotherapist', 'occupational_therapist'],
    title: { ar: 'عشان ما تقعش في البيت', en: 'Fewer falls at home' },
    paragraphs: [
      {
        ar: 'تمارين التوازن والقوة مرتين أو تلاتة في الأسبوع بتقلل الوقعات. خلّي جنبك حيطة أو كرسي ثابت تمسك فيه.',
        en: 'Balance and strength exercises two or three times a week make falls less likely. Keep a wall or a steady chair within reach to hold on to.',
      },
      {
        ar: 'شيل السجاجيد اللي بتتزحلق والأسلاك من طريقك، ونوّر الطريق للحمام بالليل. ركّب مقابض في الحمام وحط فيه دوّاسة مش بتزحلق، والبس جزمة ماسكة في رجلك.',
        en: 'Clear away loose rugs and cables, and light the way to the bathroom at night. In the bathroom, put up grab rails and lay a non-slip mat. Wear shoes that hold your feet firmly.',
      },
      {
        ar: 'اكشف على نظرك كل سنة، واسأل دكتورك أو الصيدلي لو دوا من أدويتك بيدوّخك أو بينيّمك.',
        en: 'Have your eyes checked every year, and ask your doctor or pharmacist whether any of your medicines can make you dizzy or sleepy.',
      },
      {
        ar: 'لو وقعت، خد نفسك بهدوء وشوف فيه إصابة ولا لأ. لو مفيش، لف على جنبك، اسند على إيديك وركبك، ازحف لكرسي ثابت، امسك فيه، حط رجلك الأقوى قدام وقوم بالراحة، وبعدين اقعد ارتاح. لو الوجع جامد أو ما عرفتش تقوم، خليك مكانك واطلب مساعدة. ولو راسك اتخبطت، روح لدكتور في نفس اليوم حتى لو مفيش وجع.',
        en: "After a fall, take a few calm breaths and check whether you're hurt. If you're all right, roll onto your side and get onto your hands and knees. Crawl to a steady chair and hold on to it. Put your stronger foot flat on the floor in front of you and rise slowly, then sit down and rest. If you're in bad pain or can't get up, stay where you are and call for help. If you hit your head, see a doctor the same day, even if nothing hurts.",
      },
    ],
  },
  {
    id: 'adaptive_training',
    areas: [],
    forAdaptive: true,
    reviewers: ['physiotherapist', 'occupational_therapist'],
    title: { ar: 'التمرين لو حركتك محدودة', en: 'Training with limited movement' },
    paragraphs: [
      {
        ar: 'بنشيل التمارين اللي فيها حاجة قلت إنها مش مناسبة ليك، زي الوقوف أو تمارين الأرض أو النط أو استخدام الإيدين الاتنين.',
        en: "We leave out what your limits don't allow, such as standing, floor exercises, jumping, or moves that need both hands.",
      },
      {
        ar: 'التمارين اللي على ناحية واحدة بتمرّن الناحية اللي بتقدر تستخدمها بس. ده مفيد لوحده، فما تجبرش الناحية التانية تلحقها.',
        en: "One-sided exercises train only the side you can use. That's worth doing in itself, so don't force the other side to keep up.",
      },
      {
        ar: 'على الكرسي المتحرك: خليك على أرض مستوية، وشد الفرامل، واقعد لورا للآخر، واربط حزام لو وسطك مش ثابت. خفّف الضغط عن مؤخرتك كل شوية، وبص على جلدك بعد التمرين.',
        en: "In a wheelchair: lock the brakes, stay on level ground, sit well back, and wear a strap if you can't sit steadily. Take the pressure off your buttocks often, and check your skin afterwards.",
      },
      {
        ar: 'لو عندك إصابة في الحبل الشوكي عند مستوى الصدر أو أعلى: صداع شديد فجأة مع عرق أو احمرار في الوش ممكن يكون ارتفاع خطير في الضغط. وقّف، اقعد معدول، فك أي حاجة ضاغطة، اتأكد إن المثانة مش مليانة والقسطرة مش مسدودة، وكلّم الإسعاف (١٢٣ في مصر).',
        en: "If you have a spinal cord injury at chest level or higher: a sudden pounding headache with sweating or a flushed face can mean dangerously high blood pressure. Stop, sit upright and loosen anything tight. Check that your bladder isn't full and your catheter isn't blocked, and call an ambulance (123 in Egypt).",
      },
      {
        ar: 'أخصائي العلاج الطبيعي أو الوظيفي يقدر يظبطلك الكرسي والمقابض والأحزمة، ويعدّل التمارين على جسمك.',
        en: 'A physiotherapist or occupational therapist can fit your chair, grips and straps, and adjust the exercises to your body.',
      },
    ],
  },
] satisfies CareEducationArticle[]);
