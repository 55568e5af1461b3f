import type { LocalizedText } from '@velmo/contracts';
import type { FitnessTest } from '../../state/records/fitness-assessment';

export type TestText = {
  readonly name: LocalizedText;
  readonly instruction: LocalizedText;
  /** What is counted. */
  readonly counter: LocalizedText;
};

export const TEST_TEXTS: Readonly<Record<FitnessTest, TestText>> = {
  pushups: {
    name: { ar: 'تمرين الضغط', en: 'Push-ups' },
    instruction: {
      ar: 'جسمك خط واحد من راسك لكعبك، وصدرك ينزل لحد ما يفضل بينه وبين الأرض قبضة إيد. وقّف أول ما الحركة تبوظ.',
      en: "Keep your body straight from head to heels, and lower your chest to a fist's height above the floor. Stop when you can't keep your body straight.",
    },
    counter: { ar: 'العدّات (أكتر عدد بأداء مظبوط)', en: 'Most reps with good form' },
  },
  sitToStand: {
    name: { ar: 'قيام من الكرسي', en: 'Standing up from a chair' },
    instruction: {
      ar: 'حط كرسي ثابت وضهره للحيطة، واقعد وإيديك متقاطعة على صدرك. قوم لحد ما تتفرد واقعد تاني، أكتر عدد تقدر عليه في ٣٠ ثانية. وعدّ كل مرة تقوم فيها.',
      en: 'Put a sturdy chair against a wall, sit down and cross your arms. Stand all the way up and sit down again, as many times as you can in 30 seconds. Count each time you stand up.',
    },
    counter: { ar: 'قمت كام مرة', en: 'How many times you stood up' },
  },
  plank: {
    name: { ar: 'بلانك', en: 'Plank' },
    instruction: {
      ar: 'كوعك تحت كتفك وجسمك مفرود. وقّف أول ما حوضك ينزل أو يطلع.',
      en: 'Keep your elbows under your shoulders and your body straight. Stop when your hips drop or rise.',
    },
    counter: { ar: 'ثواني', en: 'Seconds' },
  },
};
