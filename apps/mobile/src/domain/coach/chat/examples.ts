import type { LocalizedText } from '@velmo/contracts';

/** One thing to ask, and the wishes that it names; none for what is heard before all wishes, or by other pages. */
export type Example = LocalizedText & {
  readonly wishes: readonly string[];
  /** Who would never ask it: in care instead of training, without machines, or training to get fit. */
  readonly notFor?: readonly ('care' | 'noMachines' | 'fitness')[];
};

type ExampleGroup = {
  readonly id: 'today' | 'program' | 'food' | 'app';
  readonly title: LocalizedText;
  readonly requests: readonly Example[];
};

export const EXERCISE_EXAMPLES: readonly Example[] = [
  { ar: 'ليه التمرين ده؟', en: 'Why this exercise?', wishes: ['whyexercise'] },
  { ar: 'التمرين ده صعب عليّا', en: 'This exercise is too hard', wishes: ['hard'] },
];

/** What texts of the app quote as something to tell him. */
export const QUOTED: readonly Example[] = [
  { ar: 'مش بحب السكوات', en: "I don't like squats", wishes: ['exclude'] },
  { ar: 'صدري مش بيكبر', en: "My chest isn't growing", wishes: ['grow:chest'] },
  {
    ar: 'أوزان أتقل وراحة أقصر',
    en: 'I want heavier weights and shorter rests',
    wishes: ['heavyload', 'restlength'],
  },
];

/** What one can ask the coach. The phone answers every one of them by itself. */
export const EXAMPLES: readonly ExampleGroup[] = [
  {
    id: 'today',
    title: { ar: 'تمرين النهارده', en: "Today's workout" },
    requests: [
      { ar: 'معايا ٢٠ دقيقة بس النهارده', en: 'I only have 20 minutes today', wishes: ['minutes'] },
      { ar: 'طاقتي قليلة النهارده', en: "I'm tired today", wishes: ['tired'] },
      { ar: 'ركبتي بتوجعني في السكوات', en: 'My knee hurts when I squat', wishes: [], notFor: ['care'] },
      {
        ar: 'الجيم مفيهوش الجهاز ده',
        en: "My gym doesn't have this machine",
        wishes: ['missing'],
        notFor: ['care', 'noMachines'],
      },
      { ar: 'ليه تمرين النهارده كده؟', en: "Why is today's workout like this?", wishes: ['whysession'] },
    ],
  },
  {
    id: 'program',
    title: { ar: 'برنامجي', en: 'My program' },
    requests: [
      {
        ar: 'عضلة الباي مش بتكبر',
        en: "My biceps aren't growing",
        wishes: ['grow:arms'],
        notFor: ['fitness'],
      },
      { ar: 'التمرين طويل أوي', en: 'The workouts are too long', wishes: ['long'] },
      { ar: 'وقّف الكارديو', en: 'Stop the cardio', wishes: ['nocardio'] },
      {
        ar: 'ركّز على القوة أكتر من الضخامة',
        en: 'Focus on strength over size',
        wishes: ['strength'],
        notFor: ['fitness'],
      },
      {
        ar: 'نفسي في كتاف أعرض',
        en: 'I want wider shoulders',
        wishes: ['grow:shoulders'],
        notFor: ['fitness'],
      },
      {
        ar: 'اعمل لي خطة ٣ شهور للقوة',
        en: 'Build me a 12-week strength plan',
        wishes: ['newplan'],
        notFor: ['fitness'],
      },
      {
        ar: 'جسمي تعبان، خلّي الأسبوع ده خفيف',
        en: "I'm exhausted, give me a light week",
        wishes: ['lighterweek'],
      },
      { ar: 'خطّط المرحلة الجاية', en: 'Plan my next block', wishes: ['newplan'] },
      {
        ar: 'تنويع أكتر، وكارديو مرتين في الأسبوع',
        en: 'More variety and cardio twice a week',
        wishes: ['variety', 'morecardio'],
      },
      { ar: 'أسبوعي كان عامل إزاي؟', en: 'How was my week?', wishes: ['week'] },
      { ar: 'رجلي ضعيفة في الصور', en: 'My legs are weak in the photos', wishes: [] },
    ],
  },
  {
    id: 'food',
    title: { ar: 'أكل', en: 'Food' },
    requests: [
      { ar: 'بجوع على طول', en: "I'm always hungry", wishes: ['hungry'] },
      { ar: 'عندي رز وعدس وطماطم بس', en: 'I only have rice, lentils and tomatoes', wishes: [] },
    ],
  },
  {
    id: 'app',
    title: { ar: 'التطبيق', en: 'The app' },
    requests: [{ ar: 'التنبيهات كتير', en: 'Too many notifications', wishes: ['fewernotices'] }],
  },
];
