import type { LocalizedText, TrainingStyle } from '@velmo/contracts';
import type { AppPath } from '../../../domain/basics/navigation/paths';

/** How the screen presents a style. */
export type StyleDetails = {
  /** Its picture stands for the style. */
  readonly exerciseId: string;
  readonly line: LocalizedText;
  readonly whoFor: LocalizedText;
  readonly changes: LocalizedText;
  /** The style's own settings. */
  readonly settings: AppPath;
  readonly settingsLabel: LocalizedText;
};

export const STYLE_DETAILS: Readonly<Record<TrainingStyle, StyleDetails>> = Object.freeze({
  weightlifting: {
    exerciseId: 'barbell_bench',
    line: {
      ar: 'أوزان وأجهزة: البرنامج العادي في أي جيم.',
      en: 'Weights and machines: the regular program in any gym.',
    },
    whoFor: {
      ar: 'لأي حد عايز عضل أو قوة أو لياقة. أحسن بداية.',
      en: 'Anyone who wants muscle, strength or fitness. The best place to start.',
    },
    changes: {
      ar: 'ده الأسلوب العادي. هدفك وأيامك وتقسيمتك بتختارهم من «البرنامج والأيام».',
      en: 'This is the standard style. You choose your goal, days and split under “Program & schedule”.',
    },
    settings: '/program',
    settingsLabel: { ar: 'اظبط البرنامج والأيام', en: 'Set up program & schedule' },
  },
  calisthenics: {
    exerciseId: 'muscle_up',
    line: {
      ar: 'مهارات وتمارين بوزن جسمك، بمستويات بتطلعها خطوة خطوة.',
      en: 'Bodyweight exercises, one level harder at a time, plus skills.',
    },
    whoFor: {
      ar: 'للي بيتمرن في البيت أو في جنينة، أو نفسه في وقفة إيدين أو ماسل أب.',
      en: 'Anyone who trains at home or in a park, or wants to learn a handstand or muscle-up.',
    },
    changes: {
      ar: 'هدفك هيبقى «كالستنكس»، والتقسيمة على حسب أيامك. وهتبدأ باختبار مستوى في دقيقتين.',
      en: 'Your goal changes to Calisthenics, and your split depends on how many days you train. You start with a 2-minute level check.',
    },
    settings: '/calisthenics',
    settingsLabel: { ar: 'المهارات والسلالم', en: 'Skills and ladders' },
  },
  hybrid_calisthenics: {
    exerciseId: 'pullup',
    line: {
      ar: 'تمارين بوزن جسمك على مستويات، ومعاها حديد، في برنامج واحد.',
      en: 'One program that combines lifting with bodyweight exercises that get harder level by level.',
    },
    whoFor: {
      ar: 'للي عايز يتدرّج في العقلة والضغط، ويمرّن رجليه بالحديد.',
      en: 'Anyone who wants to build up pull-ups and push-ups level by level, and to train their legs with weights.',
    },
    changes: {
      ar: 'بتختار أنهي عضلات تمرّنها بوزن جسمك وأنهي بالحديد، في نفس اليوم أو في يومين مختلفين.',
      en: 'You choose which muscles to train with bodyweight and which with weights, on the same day or on different days.',
    },
    settings: '/hybrid-calisthenics',
    settingsLabel: { ar: 'إعدادات الهايبرد', en: 'Hybrid settings' },
  },
  crossfit: {
    exerciseId: 'wger_1100',
    line: {
      ar: 'كل تمرين: قوة أو مهارة، وبعدها جزء سريع وقصير بالوقت (الـWOD).',
      en: 'Each workout: strength or a skill, then a short, fast part against the clock (the WOD).',
    },
    whoFor: {
      ar: 'للي بيحب التمرين الجامد والتنوع، أو بيتمرن في جيم كروس فت.',
      en: 'Anyone who likes hard and varied workouts, or trains at a CrossFit gym.',
    },
    changes: {
      ar: 'أول تمرينين قصيرين وخفاف، وبعدهم كل تمرين على مستواك.',
      en: 'The first two workouts are short and light. After that, each one is made for your level.',
    },
    settings: '/crossfit',
    settingsLabel: { ar: 'الـWOD والمستوى والبنشمارك', en: 'WOD, level and benchmarks' },
  },
  powerlifting: {
    exerciseId: 'barbell_deadlift',
    line: {
      ar: 'سكوات وبنش وديدلفت تقيل للقوة.',
      en: 'Heavy squat, bench and deadlift for strength.',
    },
    whoFor: {
      ar: 'للي عايز يرفع أتقل، أو عنده بطولة.',
      en: 'Anyone who wants to lift heavier or has a meet coming up.',
    },
    changes: {
      ar: 'التمرين بيبدأ بالرفعات التلاتة، وأوزانك محسوبة من الماكس بتاعك.',
      en: 'Workouts start with the three lifts; your weights come from your maxes.',
    },
    settings: '/powerlifting',
    settingsLabel: { ar: 'الماكس والبطولة ونقط الضعف', en: 'Maxes, meet and weak points' },
  },
});
