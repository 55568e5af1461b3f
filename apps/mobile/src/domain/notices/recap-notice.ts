import { arabicDigits, type LocalizedText, MS_PER_DAY } from '@velmo/contracts';
import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import { type ConsistencyRecord, detectPerformancePlateau } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import type { TrainingNotice } from '../../state/records/notices';
import { type RecordGain, sessionRecords } from './session-records';

type Texts = { readonly title: LocalizedText; readonly body: LocalizedText; readonly reason?: LocalizedText };

/** The phone needs a moment to take a notice for now. */
const SOON_MS = 5000;
const POUNDS_PER_KG = 2.20462;

/** What a workout of the last day achieved; once for each workout. */
export function recapNotice(
  state: AppState,
  consistency: ConsistencyRecord,
  now: string,
): TrainingNotice | undefined {
  const session = consistency.latestSession;
  if (!session?.finishedAt || Date.parse(now) - Date.parse(session.finishedAt) > MS_PER_DAY) return undefined;
  const id = `completed:${session.id}:${session.finishedAt}`;
  if (state.trainingNoticeReceipts?.[id]) return undefined;
  const achievement = consistency.achievements.findLast(
    ({ earnedAtUtc }) => earnedAtUtc === session.finishedAt,
  );
  const texts =
    recordTexts(state, sessionRecords(state, session.id, now)) ??
    improvementTexts(state, session.id, now) ??
    countTexts(consistency);
  return {
    id,
    atUtc: new Date(Date.parse(now) + SOON_MS).toISOString(),
    path: '/progress',
    category: 'progress',
    ...texts,
    ...(achievement && { title: achievement.title }),
  };
}

function recordTexts({ unit }: Pick<AppState, 'unit'>, record: RecordGain | null): Texts | undefined {
  const name = record && exerciseById(record.exerciseId)?.name;
  if (!record || !name) return undefined;
  const [before, after] = figures(record, unit === 'lb' ? POUNDS_PER_KG : 1);
  const others = record.count - 1;
  const more = others === 1 ? ONE_MORE : others > 1 ? moreRecords(others) : NO_MORE;
  return {
    title: { ar: 'رقم شخصي جديد!', en: 'New personal record!' },
    body: {
      ar: `${name.ar}: أقصى وزن متوقع لعدة واحدة من ${arabicDigits(before)} لـ${arabicDigits(after)} ${unit === 'lb' ? 'رطل' : 'كجم'}.${more.ar}`,
      en: `${name.en}: estimated 1-rep max ${before} → ${after} ${unit}.${more.en}`,
    },
    reason: {
      ar: 'الأرقام بتتقارن بنفس التمرين ونفس طريقة التحميل بس.',
      en: 'Records only compare the same lift with the same loading.',
    },
  };
}

/** Whole numbers, unless a small gain would be lost in them. */
function figures({ beforeKg, afterKg }: RecordGain, factor: number): readonly [string, string] {
  const [before, after] = [beforeKg * factor, afterKg * factor];
  const decimals = Math.round(before) === Math.round(after) ? 1 : 0;
  return [before.toFixed(decimals), after.toFixed(decimals)];
}

const NO_MORE: LocalizedText = { ar: '', en: '' };
const ONE_MORE: LocalizedText = { ar: ' ورقم تاني كمان.', en: ' Plus one more.' };
const moreRecords = (count: number): LocalizedText => ({
  ar: ` وأرقام تانية: ${arabicDigits(count)}.`,
  en: ` Plus ${count} more.`,
});

const RECORDED: LocalizedText = { ar: 'تمرينك اتحسب!', en: 'Workout recorded!' };

function improvementTexts(
  { sets: events }: Pick<AppState, 'sets'>,
  sessionId: string,
  now: string,
): Texts | undefined {
  const trained = new Set(events.filter((set) => set.sessionId === sessionId).map((set) => set.exerciseId));
  const improving = EXERCISES.filter(({ id }) => trained.has(id)).find(
    (exercise) => detectPerformancePlateau({ exercise, events, now }).status === 'improving',
  );
  return (
    improving && {
      title: RECORDED,
      body: {
        ar: `أداؤك بيتحسن في ${improving.name.ar}. شوف تقدمك وسجلّك.`,
        en: `Your ${improving.name.en} performance is improving. Open your progress and log.`,
      },
    }
  );
}

const countTexts = ({ completedSessions, weeklyDays, weeklyGoal }: ConsistencyRecord): Texts => ({
  title: RECORDED,
  body: {
    ar: `تمارين مكتملة: ${arabicDigits(completedSessions)}. أيام تمرينك الأسبوع ده: ${arabicDigits(weeklyDays)} من ${arabicDigits(weeklyGoal)}. الراحة جزء من الالتزام.`,
    en: `Completed workouts: ${completedSessions}. Training days this week: ${weeklyDays} of ${weeklyGoal}. Rest is part of consistency.`,
  },
});
