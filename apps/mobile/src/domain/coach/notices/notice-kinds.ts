import type { LocalizedText } from '@velmo/contracts';
import type { TrainingNotice } from '../../../state/records/notices';

/** How early a kind comes among others of its day, and why it came where the notice doesn't say. */
type KindRule = { readonly priority: number; readonly reason: LocalizedText };

const rule = (priority: number, ar: string, en: string): KindRule => ({ priority, reason: { ar, en } });

const KINDS = {
  completed: rule(0, 'لسه مخلّص تمرين.', 'You just finished a workout.'),
  'workout-day': rule(
    1,
    'خطتك فيها تمرين في ميعاد التذكير.',
    'You have a workout planned, and this is the reminder time you chose.',
  ),
  return: rule(2, 'بييجي بس لو ما اتمرنتش لحد ميعاده.', "Only if you haven't trained by then."),
  fatigue: rule(
    2.5,
    'من سجل تمرينك ونومك وإحساس عضلاتك.',
    'From your training log, your sleep and how sore you are.',
  ),
  recovery: rule(3, 'خطتك فيها يوم راحة بعد آخر تمرين.', 'Your plan has a rest day after your last workout.'),
  deload: rule(
    3.2,
    'سجل تمرينك بيقول إن أسبوع تخفيف ممكن يفيدك.',
    'Your training log shows that a lighter week may help.',
  ),
  cardio: rule(3.5, 'هدفك في الكارديو الأسبوع ده.', 'Your cardio target for this week.'),
  plateau: rule(4, 'أرقامك في التمرين ده وقفت مكانها.', 'Your numbers on this lift have stopped going up.'),
  muscle: rule(
    4.2,
    'عضلة كنت بتمرنها وبقالها ١٠ أيام أو أكتر من غير تمرين.',
    'A muscle you usually train has had no work for 10 days or more.',
  ),
  imbalance: rule(
    4.5,
    'من المجموعات اللي سجّلتها لكل ناحية لوحدها.',
    'Based on the sets you logged one side at a time.',
  ),
  physique: rule(4.7, 'صور المتابعة.', 'Your progress photos.'),
  nutrition: rule(5, 'من سجل أكلك.', 'From your food log.'),
  partner: rule(
    5.5,
    'من مواعيد الجيم اللي صحابك شاركوها.',
    'From the training times your friends chose to share.',
  ),
  weekly: rule(6, 'الملخص الأسبوعي اللي شغّلته.', 'The weekly summary you turned on.'),
  hydration: rule(6.5, 'تذكير المية اللي شغّلته.', 'The water reminder you turned on.'),
  motivation: rule(7, 'التشجيع الأسبوعي اللي شغّلته.', 'The weekly encouragement you turned on.'),
} satisfies Record<string, KindRule>;

const RULES: ReadonlyMap<string, KindRule> = new Map(Object.entries(KINDS));

export const kindRule = (kind: string): KindRule => RULES.get(kind) ?? KINDS.nutrition;

type Subject = Exclude<keyof typeof KINDS, 'workout-day'> | 'workout';

/**
 * Its id begins with one of the kinds above; the id of a "workout-day" with "workout". One that tells what may stay so for
 * weeks is named in `FINDING` in `relevance.ts` too, or it comes each week.
 */
export type NoticeOfKind = TrainingNotice & { readonly id: Subject | `${Subject}${'-' | ':'}${string}` };
