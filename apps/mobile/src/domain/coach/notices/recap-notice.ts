/*
 * Builds the notice that follows a finished workout, from the best news it holds. A personal
 * record comes first, then an achievement earned with that workout, then a lift that has just
 * begun to improve; without any of these there is no notice. The text helpers return undefined
 * when they have nothing to tell, which passes the choice on to the next. Loads are converted to
 * the user's unit only for the text.
 */
import { arabicDigits, type LocalizedText, MS_PER_DAY, round1 } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { interpolateMessage } from '@velmo/localisation';
import {
  type ConsistencyRecord,
  countedText,
  eventsOfUser,
  recordsInSessions,
  tellsOfMax,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { LB_PER_KG } from '../../person/body/measures';
import { isPregnant } from '../../person/body/pregnancy';
import { liftAssessments, liftAssessmentsBefore, liftsThat } from '../../progress/strength/lift-assessments';
import { wasShownSince, workoutsOfGoal } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';

/**
 * Spread into the notice as it is; without a reason here, the one of the kind in `notice-kinds.ts`
 * can serve.
 */
type Texts = { readonly title: LocalizedText; readonly body: LocalizedText; readonly reason?: LocalizedText };

/** The phone needs a moment to take a notice for now. */
const SOON_MS = 5000;

/** What a workout of the last day achieved; nothing where it was one like the others, which its user knows. */
export function recapNotice(
  state: AppState,
  consistency: ConsistencyRecord,
  now: string,
): NoticeOfKind | undefined {
  const session = consistency.latestSession;
  // A workout finished exactly a day ago still counts; one without an end doesn't.
  if (!session?.finishedAt || Date.parse(now) - Date.parse(session.finishedAt) > MS_PER_DAY) return undefined;
  // The time of finishing is part of the id, so a receipt holds for this session with this end
  // only.
  const id = `completed:${session.id}:${session.finishedAt}` as const;
  if (state.trainingNoticeReceipts?.[id]) return undefined;
  // An achievement belongs to this workout when both carry the very same timestamp; of several,
  // the last in the list is told.
  const achievement = consistency.achievements.findLast(
    ({ earnedAtUtc }) => earnedAtUtc === session.finishedAt,
  );
  // Loads are no aim in a pregnancy.
  const lifter = isPregnant(state) ? undefined : state;
  // The order is the ranking, and `??` stops at the first news, so the lift assessments run only
  // when the other two have none. In a pregnancy only an achievement can lead to a notice.
  const texts =
    (lifter && recordTexts(lifter, session.id, now)) ??
    (achievement && { title: achievement.title, body: weekOf(consistency) }) ??
    (lifter && improvementTexts(lifter, session.id, now));
  // The time is counted from now, not from the end of the workout, so it is still ahead when the
  // phone gets it.
  return (
    texts && {
      id,
      atUtc: new Date(Date.parse(now) + SOON_MS).toISOString(),
      path: '/progress',
      category: 'progress',
      ...texts,
    }
  );
}

function recordTexts({ unit, id, sets: log }: AppState, sessionId: string, now: string): Texts | undefined {
  const records = recordsInSessions(eventsOfUser(log, id), new Set([sessionId]), now);
  // Only the first record is told in full; the rest are just counted.
  const [record] = records;
  const name = record && exerciseById(record.exerciseId)?.name;
  // An exercise that the catalog doesn't know gives no text, and the caller moves on to the
  // achievement.
  if (!record || !name) return undefined;
  const factor = unit === 'lb' ? LB_PER_KG : 1;
  // As on the page of the result.
  const values = { before: round1(record.beforeKg * factor), after: round1(record.e1rmKg * factor) };
  // Three records leave two others: "And 2 more records."
  const others = records.length - 1;
  const more = others === 1 ? ONE_MORE : others > 1 ? moreRecords(others) : NO_MORE;
  const [unitAr, unitEn] = [unit === 'lb' ? 'رطل' : 'كجم', unit];
  // The 0 is never shown: `before` is used only where `beforeReps` is defined.
  const sets = { kg: round1(record.kg * factor), reps: record.reps, before: record.beforeReps ?? 0 };
  // Without a load there is no "kg × reps" to show, so the repetitions stand alone.
  const lifted =
    record.kg > 0
      ? {
          ar: interpolateMessage(`{kg} ${unitAr} × {reps}`, sets, 'ar-EG'),
          en: interpolateMessage(`{kg} ${unitEn} × {reps}`, sets, 'en'),
        }
      : countedText(record.reps, 'reps');
  // The plainest comparison wins. With earlier repetitions it reads like "100 kg × 8 (was × 6)";
  // otherwise the estimated max before and after is given, if it is meaningful and the gain is
  // known; failing that, just the set itself.
  const gain =
    record.beforeReps !== undefined
      ? {
          ar: `${lifted.ar} ${interpolateMessage('(كان × {before})', sets, 'ar-EG')}`,
          en: `${lifted.en} ${interpolateMessage('(was × {before})', sets, 'en')}`,
        }
      : tellsOfMax(record.e1rmKg) && !record.isGainUnknown
        ? {
            ar: `${interpolateMessage('أقصى وزن متوقع لعدّة واحدة من {before} لـ{after}', values, 'ar-EG')} ${unitAr}`,
            en: `${interpolateMessage('estimated max from {before} to {after}', values, 'en')} ${unitEn}`,
          }
        : lifted;
  return {
    title: { ar: 'رقم شخصي جديد!', en: 'New personal record!' },
    body: {
      ar: `${name.ar}: ${gain.ar}. ${more.ar}`.trimEnd(),
      en: `${name.en}: ${gain.en}. ${more.en}`.trimEnd(),
    },
    reason: {
      ar: 'بنقارن أرقامك في نفس التمرين وبنفس نوع الوزن بس.',
      en: 'We only compare your numbers for the same exercise and the same kind of weight.',
    },
  };
}

/**
 * Empty text leaves a space at the end of the body, which `trimEnd` removes.
 */
const NO_MORE: LocalizedText = { ar: '', en: '' };
const ONE_MORE: LocalizedText = { ar: 'ورقم تاني كمان.', en: 'And one more record.' };
const moreRecords = (count: number): LocalizedText => ({
  ar: `وكمان أرقام جديدة: ${arabicDigits(count)}.`,
  en: `And ${count} more records.`,
});

/** Of a lift that has begun to improve with this workout; among many one always does, which is no news after each. */
function improvementTexts(state: AppState, sessionId: string, now: string): Texts | undefined {
  // Any "completed" notice of the last seven days silences this one, also one about a record or an
  // achievement.
  if (wasShownSince(state, 'completed', Date.parse(now) - 7 * MS_PER_DAY)) return undefined;
  const improving = liftsThat(liftAssessments(state, now), 'improving');
  if (improving.length === 0) return undefined;
  // The comparison with the state before this session leaves only lifts that are newly improving;
  // if all of them were improving already, no name is found and nothing is told.
  const before = liftsThat(liftAssessmentsBefore(state, sessionId, now), 'improving');
  const name = exerciseById(improving.find((id) => !before.includes(id)) ?? '')?.name;
  return (
    name && {
      title: { ar: 'تمرينك اتحسب!', en: 'Workout recorded!' },
      body: {
        ar: `أداؤك بيتحسّن في ${name.ar}. شوف تقدّمك وسجلك.`,
        en: `Getting stronger: ${name.en}. See your progress and your log.`,
      },
    }
  );
}

function weekOf(consistency: ConsistencyRecord): LocalizedText {
  // After a walk or some stretching in a week that has only begun.
  if (consistency.weeklyDays === 0) return WELL_DONE;
  // With 2 workouts done of 3 wanted this reads "2 of 3 workouts this week."; with 4 done it names
  // just the 4.
  const workouts = workoutsOfGoal(consistency);
  return {
    ar: `تمارين الأسبوع ده: ${workouts.ar}. الراحة جزء من التمرين.`,
    en: `${workouts.en} this week. Rest is part of training.`,
  };
}

/**
 * Makes no mention of a count, which would be zero here.
 */
const WELL_DONE: LocalizedText = { ar: 'عاش! شوف كل أوسمتك.', en: 'Well done! See all your badges.' };
