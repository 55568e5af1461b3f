import type { LocalizedText, ProgramAdjustment } from '@velmo/contracts';
import { textList } from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import type { TrainingNotice } from '../../../../state/records/notices';
import { exerciseNames, muscleNames } from '../../actions/named-lines';
import { noticePrefs } from '../notice-prefs';
import { outOfQuietHours } from '../out-of-quiet-hours';

type Told = Pick<AppState, 'profile' | 'timezone' | 'notificationPrefs'>;

const MOST_NAMES = 2;
const DAY_MS = 86_400_000;

/** When exercises come back that were kept out for some weeks, or muscles get their usual work again. */
export function endsTold(state: Told, now: string): TrainingNotice[] {
  const { profile, timezone } = state;
  return (profile.programAdjustments ?? []).flatMap((adjustment) => {
    const { id, kind, exerciseIds, muscles, startsAtUtc, endsAtUtc } = adjustment;
    if (endsAtUtc === null || Date.parse(endsAtUtc) <= Date.parse(now)) return [];
    // Who wanted it so for today alone knows that.
    if (Date.parse(endsAtUtc) - Date.parse(startsAtUtc) <= DAY_MS) return [];
    const back = exerciseIds.filter((exerciseId) => !profile.excludedExerciseIds.includes(exerciseId));
    const names =
      kind === 'avoidExercise' ? exerciseNames(back) : kind === 'reduceMuscle' ? muscleNames(muscles) : [];
    if (names.length === 0) return [];
    const notice: TrainingNotice = {
      id: `coach-ended-${id}`,
      atUtc: endsAtUtc,
      path: '/training',
      category: 'workout',
      ...textsOf(kind, textList(names.slice(0, MOST_NAMES))),
      reason: REASON,
    };
    return outOfQuietHours(notice, noticePrefs(state), timezone, now) ?? [];
  });
}

const textsOf = (kind: ProgramAdjustment['kind'], { ar, en }: LocalizedText) =>
  kind === 'avoidExercise'
    ? {
        title: { ar: 'رجع لخطتك', en: 'Back in your plan' },
        body: {
          ar: `الفترة اللي اتفقنا عليها خلصت: ممكن تلاقي ${ar} في تمارينك تاني.`,
          en: `The time we agreed on is over: ${en} may be in your workouts again.`,
        },
      }
    : {
        title: { ar: 'رجعنا للتمرين المعتاد', en: 'Back to your usual training' },
        body: {
          ar: `فترة تخفيف تمارين ${ar} خلصت.`,
          en: `The weeks with less work for ${en.toLowerCase()} are over.`,
        },
      };

const REASON: LocalizedText = {
  ar: 'تعديل مؤقت في برنامجك خلص.',
  en: 'A change to your program has ended.',
};
