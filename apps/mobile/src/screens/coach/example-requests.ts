/*
 * Supplies ready-made requests in Arabic and English as constant data, with no logic of its own.
 * The general ones come in titled groups, while those about a single exercise form a flat list.
 * Several of the English sentences are sent word for word in coach.test.tsx, so a new wording here
 * leaves the tests on the old one.
 */
import type { LocalizedText } from '@velmo/contracts';

type ExampleGroup = {
  /**
   * A closed set: a group with another id doesn't compile until the id is added here.
   */
  readonly id: 'today' | 'program' | 'food' | 'app';
  readonly title: LocalizedText;
  /**
   * The two languages carry the same wish but not word for word: the Arabic request for a strength
   * plan says 3 months where the English says 12 weeks.
   */
  readonly requests: readonly LocalizedText[];
};

/**
 * Kept out of the groups below because "this exercise" means something only where one exercise is
 * being talked about.
 */
export const EXERCISE_EXAMPLES: readonly LocalizedText[] = [
  { ar: 'ليه التمرين ده؟', en: 'Why this exercise?' },
  { ar: 'التمرين ده صعب عليا', en: 'This exercise is too hard' },
];

/** What one can ask the coach. The phone answers every one of them by itself. */
export const EXAMPLES: readonly ExampleGroup[] = [
  {
    id: 'today',
    title: { ar: 'تمرين النهارده', en: "Today's workout" },
    requests: [
      { ar: 'معايا ٣٠ دقيقة بس النهارده', en: 'I only have 30 minutes today' },
      { ar: 'أنا تعبان النهارده', en: "I'm tired today" },
      { ar: 'ركبتي بتوجعني في السكوات', en: 'My knee hurts when I squat' },
      { ar: 'الجيم مفيهوش الجهاز ده', en: "My gym doesn't have this machine" },
      { ar: 'ليه تمرين النهارده كده؟', en: "Why is today's workout like this?" },
    ],
  },
  {
    id: 'program',
    title: { ar: 'برنامجي', en: 'My program' },
    requests: [
      { ar: 'عضلة الباي مش بتكبر', en: "My biceps aren't growing" },
      { ar: 'التمرين طويل اوي', en: 'The workouts are too long' },
      { ar: 'وقف الكارديو', en: 'Stop the cardio' },
      { ar: 'ركّز على القوة أكتر من الضخامة', en: 'Focus on strength over size' },
      { ar: 'عايز أكتاف أعرض', en: 'I want wider shoulders' },
      { ar: 'عايز خطة ٣ شهور للقوة', en: 'Build me a 12-week strength plan' },
      { ar: 'تعبان، عايز أسبوع خفيف', en: "I'm exhausted, give me a light week" },
      { ar: 'خطط المرحلة الجاية', en: 'Plan my next block' },
      { ar: 'عايز تنويع أكتر وكارديو مرتين في الأسبوع', en: 'More variety and cardio twice a week' },
      { ar: 'أسبوعي كان عامل إزاي؟', en: 'How was my week?' },
    ],
  },
  {
    id: 'food',
    title: { ar: 'أكل', en: 'Food' },
    requests: [
      { ar: 'أنا جعان على طول', en: "I'm always hungry" },
      { ar: 'عندي فراخ ورز وبيض بس', en: 'I only have chicken, rice and eggs' },
    ],
  },
  {
    id: 'app',
    title: { ar: 'التطبيق', en: 'The app' },
    requests: [
      { ar: 'إشعارات كتير', en: 'Too many notifications' },
      { ar: 'رجلي ضعيفة في الصور', en: 'My legs are lagging in the photos' },
    ],
  },
];
