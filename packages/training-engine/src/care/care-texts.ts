import { type CareMode, type LocalizedText, MS_PER_HOUR } from '@velmo/contracts';

/** For whoever trains in a pregnancy. */
export const PREGNANCY_ADVICE: LocalizedText = Object.freeze({
  ar: 'اسألي دكتورتك الأول. بعد أول ٣ شهور من الحمل، ما تناميش على ضهرك خالص في التمارين: اسندي ضهرك على مخدات أو نامي على جنبك.',
  en: "Check with your doctor or midwife first. After the first three months of pregnancy, don't lie flat on your back for an exercise: prop yourself up, or lie on your side.",
});

/** What to mind with a sign that doesn't stop the set-up, by the sign's id. */
export const CARE_CAUTION_ADVICE: Readonly<Record<string, LocalizedText>> = Object.freeze({
  falls: {
    ar: 'خلّي دكتورك يشوف انت بتقع ليه، واسند على حيطة أو كرسي في كل تمارين التوازن.',
    en: 'Ask your doctor to find out why you fall, and hold on to a wall or chair in every balance exercise.',
  },
  pregnant: PREGNANCY_ADVICE,
  osteoporosis: {
    ar: 'ما تميلش لقدام على الآخر وما تلفّش ضهرك وانت شايل وزن، واسأل دكتورك إيه المناسب ليك.',
    en: "Don't bend all the way forward, and don't twist while you hold a weight. Ask your doctor what's right for you.",
  },
  pos_scoliosis_known: {
    ar: 'التمارين العامة دي مناسبة ليك، بس مش هتعدّل الانحناء. أخصائي العلاج الطبيعي يقدر يضيف تمارين مخصوصة للجنف (زي طريقة شروث).',
    en: "These general exercises are fine for you, but they won't straighten the curve. A physiotherapist can add scoliosis-specific exercises (such as the Schroth method).",
  },
  si_inflammatory: {
    ar: 'ألم ضهرك ممكن يكون سببه التهاب، فاسأل عنه دكتور روماتيزم. والتمرين بيفيدك برضه.',
    en: 'Your back pain may be the inflammatory kind; ask a rheumatologist about it. Exercise still helps.',
  },
});

/** Right after the set-up nobody is asked again for what they have just denied there. */
const JUST_ASKED_MS = MS_PER_HOUR;

/** Asked before every care session; a yes stops it and pauses care. */
export function careSessionCheck(care: CareScreening | undefined, now: string): LocalizedText {
  // Another phone's profile may have come without any.
  if (!care) return SESSION_CHECK;
  const { areas, screenedAtUtc } = care;
  if (areas.includes('hernia')) return CHECK_WITH_HERNIA;
  const isJustAsked = Math.abs(Date.parse(now) - Date.parse(screenedAtUtc)) < JUST_ASKED_MS;
  return isJustAsked ? CHECK_AFTER_SETUP : SESSION_CHECK;
}
type CareScreening = Pick<CareMode, 'areas' | 'screenedAtUtc'>;

const CHECK_AFTER_SETUP: LocalizedText = Object.freeze({
  ar: 'وعندك تنميل أو ضعف بيزيد، أو مشكلة جديدة في البول أو البراز؟',
  en: "And do you have numbness or weakness that's getting worse, or new trouble with your bladder or bowels?",
});

const SESSION_CHECK: LocalizedText = Object.freeze({
  ar: 'فيه أي حاجة جديدة ظهرت عندك، زي تنميل أو ضعف بيزيد، أو مشكلة في البول أو البراز، أو ألم في الصدر؟',
  en: 'Anything new, such as spreading numbness or weakness, bladder or bowel changes, or chest pain?',
});

const CHECK_WITH_HERNIA: LocalizedText = Object.freeze({
  ar: 'عندك أي حاجة جديدة، زي تنميل أو ضعف بيزيد، أو مشكلة في البول أو البراز، أو ألم في الصدر، أو فتق مش بيرجع لجوه؟',
  en: "Anything new, such as spreading numbness or weakness, bladder or bowel changes, chest pain, or a hernia that won't go back in?",
});

/** What is left to say of it to who has agreed to the whole. */
export const CARE_REMINDER: LocalizedText = Object.freeze({
  ar: 'وضع العناية مش علاج ومش تشخيص. لو الألم شديد أو مستمر، روح لدكتور أو أخصائي علاج طبيعي.',
  en: 'Care mode is not treatment or a diagnosis. If the pain is severe or lasts, see a doctor or physiotherapist.',
});

export const CARE_DISCLAIMER: LocalizedText = Object.freeze({
  ar: 'فيلمو مش دكتور ولا أخصائي علاج طبيعي ولا كايروبراكتور، ووضع العناية مش تشخيص ولا علاج. دي تمارين عامة خفيفة بتعملها على مسؤوليتك. لو عندك ألم شديد أو بيزيد، أو أي أعراض جديدة، وقّف وروح لدكتور أو أخصائي علاج طبيعي وما تعتمدش على التطبيق. لو مختص إداك تمارين، تمارينه أولى.',
  en: "Velmo is not a doctor, physiotherapist or chiropractor, and Care mode is not a diagnosis or treatment. These are gentle, general exercises, and you do them at your own risk. If you have severe or worsening pain, or any new symptom, stop and see a doctor or physiotherapist. Don't rely on the app. If your doctor or physiotherapist gave you exercises, follow those rather than these.",
});
