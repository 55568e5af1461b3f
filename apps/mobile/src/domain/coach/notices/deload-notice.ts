/*
 * Suggests a lighter week when the assessment of recent training recommends one and the user
 * hasn't been told within the current block. Cheap checks on preferences and on stopped or spared
 * training come first, then the assessment, then the look back at notices already shown. The
 * length of that look back depends on the assessment, so the two can't change places.
 */
import { type LocalizedText, MS_PER_DAY, mondayOf } from '@velmo/contracts';
import { isTrainingStopped, weeksWithoutLighter } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { LocalTime } from '../../basics/clock/wall-clock';
import { isBodySpared } from '../../person/body/pregnancy';
import { deloadNeed } from '../../progress/readiness/tiredness';
import { nextTime, todayOf, wasShownSince } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';
import { noticePrefs } from './notice-prefs';

const SHORTEST_BLOCK_WEEKS = 4;
const MORNING = '10:00';

/** Once a training block: that a lighter week could help. */
export function deloadNotice(state: AppState, now: string, at: LocalTime): NoticeOfKind | undefined {
  // Whoever turned recovery notices off, has stopped training or has to spare their body gets no
  // advice on training load.
  if (!noticePrefs(state).recovery || isTrainingStopped(state) || isBodySpared(state)) return undefined;
  const today = todayOf(state, now);
  // The assessment reads weeks of sets: once a day will do.
  const advice = deloadNeed(state, at(today, '23:59'));
  // The silence lasts as long as the block, but at least four weeks: 2 hard weeks give 28 days, 6
  // give 42.
  const blockMs = Math.max(SHORTEST_BLOCK_WEEKS, advice.hardWeeks) * 7 * MS_PER_DAY;
  const wasTold = wasShownSince(state, 'deload', Date.parse(now) - blockMs);
  if (advice.level !== 'recommended' || wasTold) return undefined;
  return {
    id: `deload-${mondayOf(today)}`,
    atUtc: nextTime(state, now, MORNING),
    path: '/recovery',
    category: 'recovery',
    title: { ar: 'ممكن أسبوع تخفيف يفيدك', en: 'A lighter week could help' },
    body: advice.message,
    reason: reasonFor(advice.hardWeeks),
  };
}

/**
 * With no hard weeks to name, the sentence leaves out the count instead of speaking of zero weeks.
 */
const reasonFor = (hardWeeks: number): LocalizedText =>
  hardWeeks > 0
    ? {
        ar: `من سجلك: ${weeksWithoutLighter(hardWeeks).ar}، واتجاه أوزانك، وإحساسك. التنبيه ده بييجي مرة بالكتير في كل مرحلة.`,
        en: `From your log: ${weeksWithoutLighter(hardWeeks).en}, how your lifts are going, and how you feel. You get this notice at most once in each training block.`,
      }
    : {
        ar: 'من سجلك: اتجاه أوزانك وإحساسك بالتمرين. التنبيه ده بييجي مرة بالكتير في كل مرحلة.',
        en: 'From your log: how your lifts are going, and how you feel. You get this notice at most once in each training block.',
      };
