import { type LocalizedText, MS_PER_DAY, mondayOf, shiftDate } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { isTrainingStopped, remembered } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import type { TrainingNotice } from '../../state/records/notices';
import { isBodySpared } from '../body/pregnancy';
import { freshFeedback } from '../progress/check-in';
import { deloadNeed } from '../progress/deload-need';
import type { LocalTime } from '../progress/physique/physique-notices';
import { isAhead, todayOf, wasShownSince } from './notice-days';
import { noticePrefs } from './notice-prefs';

const SHORTEST_BLOCK_WEEKS = 4;
const MORNING = '10:00';

/** Once a training block: that a lighter week could help. */
export function deloadNotice(state: AppState, now: string, at: LocalTime): TrainingNotice | undefined {
  if (!noticePrefs(state).recovery || isTrainingStopped(state) || isBodySpared(state)) return undefined;
  const today = todayOf(state, now);
  const advice = adviceFor(
    state.sets,
    state.sessions,
    state.profile,
    freshFeedback(state, now),
    state.id,
    at(today, '23:59'),
  );
  const blockMs = Math.max(SHORTEST_BLOCK_WEEKS, advice.hardWeeks) * 7 * MS_PER_DAY;
  const wasTold = wasShownSince(state, 'deload', Date.parse(now) - blockMs);
  if (advice.level !== 'recommended' || wasTold) return undefined;
  const todayAt = at(today, MORNING);
  return {
    id: `deload-${mondayOf(today)}`,
    atUtc: isAhead(todayAt, now) ? todayAt : at(shiftDate(today, 1), MORNING),
    path: '/recovery',
    category: 'recovery',
    title: { ar: 'ممكن أسبوع تخفيف يفيدك', en: 'A lighter week could help' },
    body: advice.message,
    reason: reasonFor(advice.hardWeeks),
  };
}

/** The assessment reads weeks of sets: once a day will do. */
const adviceFor = remembered(
  (
    sets: AppState['sets'],
    sessions: AppState['sessions'],
    profile: AppState['profile'],
    feedback: AppState['feedback'] | undefined,
    id: string,
    endOfDay: string,
  ) => deloadNeed({ id, profile, sessions, sets }, feedback, endOfDay),
);

const reasonFor = (hardWeeks: number): LocalizedText =>
  hardWeeks > 0
    ? {
        ar: `فحص أسبوع التخفيف: ${countMessage('hardWeeks', hardWeeks, 'ar-EG')}، واتجاه أوزانك وإحساسك. مرة واحدة في المرحلة.`,
        en: `Lighter-week check: ${countMessage('hardWeeks', hardWeeks, 'en')} plus your lift trends and check-ins. Once per block.`,
      }
    : {
        ar: 'فحص أسبوع التخفيف من اتجاه أوزانك وإحساسك. مرة واحدة في المرحلة.',
        en: 'Lighter-week check from your lift trends and check-ins. Once per block.',
      };
