/*
 * Holds the wording of the notification categories, in Arabic and English, as data in groups. Each
 * row is tied to the preference it switches through a field name that the compiler checks against
 * the saved preferences, so a misspelt or removed preference fails type checking. The weekly row's
 * subtitle carries a placeholder for a day's name in both languages, which has to be filled in
 * before the text is shown.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { NotificationPrefs } from '../../state/records/notices';

/**
 * Works out the names of the boolean preferences: each key maps to its own name when its value is
 * a boolean and to never otherwise, and indexing with all the keys turns the result into a union.
 * So workout stays in, while maxPerDay, a number, and reminderTime, a text, drop out.
 */
type Switch = {
  [Key in keyof NotificationPrefs]: NotificationPrefs[Key] extends boolean ? Key : never;
}[keyof NotificationPrefs];

export type CategoryText = {
  /**
   * smartTime is a boolean too, but it chooses how the reminder time is found and is set in the
   * time sheet, so it may not become a category row. The type does not demand a row for each
   * remaining switch: a new boolean preference compiles without one and has to be added to the
   * groups by hand to be listed.
   */
  readonly field: Exclude<Switch, 'smartTime'>;
  readonly title: LocalizedText;
  /** "{day}" is the last day of the user's week. */
  readonly subtitle: LocalizedText;
  /**
   * The fuller account of what sets the notices off. For water the subtitle says a glass before
   * training, while this text adds the 90 minutes, midday on rest days and the Ramadan rule. Such
   * numbers are plain words here, so they have to be changed along with the scheduling rules they
   * describe.
   */
  readonly why: LocalizedText;
};

export type CategoryGroup = {
  /**
   * A closed set, so a new group needs its id added here first.
   */
  readonly id: 'training' | 'food' | 'progress' | 'people';
  readonly title: LocalizedText;
  /**
   * Shown in this order; a group may hold a single row, as food does.
   */
  readonly rows: readonly CategoryText[];
};

/** What can be told, in the order of the page. */
export const CATEGORY_GROUPS: readonly CategoryGroup[] = [
  {
    id: 'training',
    title: { ar: 'التمرين والراحة', en: 'Training & rest' },
    rows: [
      {
        field: 'workout',
        title: { ar: 'تذكير التمرين', en: 'Workout reminders' },
        subtitle: {
          ar: 'لما تمرينك يجهز أو تغيب كام يوم',
          en: 'When your workout is ready or after missed days',
        },
        why: {
          ar: 'لما تمرينك يكون جاهز، أو تغيب كام يوم، أو تنسى عضلة أو الكارديو',
          en: "When your workout is ready, when you've been away for a few days, or when you forget a muscle or your cardio",
        },
      },
      {
        field: 'recovery',
        title: { ar: 'الراحة والتعب', en: 'Rest & fatigue' },
        subtitle: { ar: 'يوم راحة أو نوم قليل', en: "On rest days, or when you've slept too little" },
        why: {
          ar: 'يوم راحة، أيام تمرين كتير ورا بعض، نوم قليل أو عضلات متكسّرة جامد',
          en: 'Rest days, many training days in a row, little sleep or very sore muscles',
        },
      },
      {
        field: 'hydration',
        title: { ar: 'المية', en: 'Water' },
        subtitle: { ar: 'كوباية مية قبل التمرين', en: 'A glass of water before training' },
        why: {
          ar: 'كوباية مية قبل التمرين بساعة ونص، أو وقت الضهر في أيام الراحة. في رمضان بعد الفطار بس.',
          en: 'A glass of water 90 minutes before training, or at midday on rest days. In Ramadan, only after iftar.',
        },
      },
    ],
  },
  {
    id: 'food',
    title: { ar: 'الأكل', en: 'Food' },
    rows: [
      {
        field: 'nutrition',
        title: { ar: 'الأكل', en: 'Nutrition' },
        subtitle: {
          ar: 'لو ما سجّلتش أكلك، أو أكلك ناقصه حاجة',
          en: "When you don't log your food, or get too little of a nutrient",
        },
        why: {
          ar: 'تنبيه لو ما سجّلتش أكلك، أو ناقصك بروتين أو فيتامين د أو زنك أو حديد أو كالسيوم أو ألياف، ونصيحة أكل كل أسبوع',
          en: "When you don't log your food, or when you get too little protein, vitamin D, zinc, iron, calcium or fibre, plus a food tip each week",
        },
      },
    ],
  },
  {
    id: 'progress',
    title: { ar: 'التقدّم', en: 'Progress' },
    rows: [
      {
        field: 'progress',
        title: { ar: 'الأرقام الشخصية والتقدّم', en: 'Records & progress' },
        subtitle: {
          ar: 'أرقام شخصية جديدة، ونصايح لو تمرين وقف مكانه',
          en: 'New records, and tips when a lift stalls',
        },
        why: {
          ar: 'أرقامك الشخصية الجديدة، ونصايح لو تمرين وقف مكانه، والفرق بين الناحيتين، وصور المتابعة',
          en: 'New personal records, tips when a lift stalls, differences between left and right, and progress photos',
        },
      },
      {
        field: 'motivation',
        title: { ar: 'تشجيع أسبوعي', en: 'Weekly motivation' },
        subtitle: { ar: 'تشجيع كل يوم أربع', en: 'Encouragement every Wednesday' },
        why: {
          ar: 'جملة تشجيع واحدة في الأسبوع، يوم الأربع الصبح',
          en: 'One encouraging line every Wednesday morning',
        },
      },
      {
        field: 'weekly',
        title: { ar: 'ملخص الأسبوع', en: 'Weekly summary' },
        subtitle: { ar: 'الصبح، في آخر يوم من أسبوعك: {day}', en: 'On the last morning of your week: {day}' },
        why: {
          ar: 'ملخص قصير لأسبوعك، الصبح في آخر يوم منه',
          en: 'A short summary of your week, on its last morning',
        },
      },
    ],
  },
  {
    id: 'people',
    title: { ar: 'كيفو والصحاب', en: 'Kivo & friends' },
    rows: [
      {
        field: 'coach',
        title: { ar: 'رسايل كيفو', en: 'Messages from Kivo' },
        subtitle: {
          ar: 'بعد تعديل اتفقت عليه • مرة في اليوم بالكتير',
          en: 'After a change you agreed to • at most once a day',
        },
        why: {
          ar: 'كيفو بيسألك عن تعديل وافقت عليه: بالكتير مرة في اليوم و٣ مرات في الأسبوع، ومش في ساعات الهدوء',
          en: "After a change you agreed to, Kivo asks how it's going: at most once a day and three times a week, never in quiet hours",
        },
      },
      {
        field: 'social',
        title: { ar: 'صاحب فاضي يتمرن معاك', en: 'A friend is free to train with you' },
        subtitle: { ar: 'مرة في الأسبوع بالكتير', en: 'At most once a week' },
        why: {
          ar: 'مرة في الأسبوع بالكتير، لو صاحب ليك فاضي في ميعاد تمرينك',
          en: 'At most once a week, when a friend is free at the time you train',
        },
      },
    ],
  },
];
