import { COACH_NOTICE_POLICY, MS_PER_DAY } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import type { CoachNotice } from '../../../../state/records/notices';
import { coachNoticeRecord } from './notice-schedule';

type Noticed = Pick<AppState, 'coachNotices' | 'coachNoticeLog'>;

const LOG_DAYS = 30;
const LONGEST_LOG = 30;
const LOGGED_ID_LENGTH = 80;

/** Keeps messages of the coach until their time, in place of earlier ones with their ids, and logs them. */
export function withCoachNotices<State extends Noticed>(
  state: State,
  notices: readonly CoachNotice[],
  now: string,
): State {
  const isSince = (days: number) => (notice: { readonly atUtc: string }) =>
    Date.parse(notice.atUtc) > Date.parse(now) - days * MS_PER_DAY;
  const ids = notices.map(({ id }) => id);
  const waiting = (state.coachNotices ?? []).filter(
    (notice) => isSince(1)(notice) && !ids.includes(notice.id),
  );
  const logged = (state.coachNoticeLog ?? []).filter(isSince(LOG_DAYS));
  return {
    ...state,
    coachNotices: [...waiting, ...notices].slice(-COACH_NOTICE_POLICY.maxQueued),
    coachNoticeLog: [...logged, ...notices.map(coachNoticeRecord)].slice(-LONGEST_LOG),
  };
}

/** Takes messages back, also out of the log: they count toward no limit. */
export function withoutCoachNotices<State extends Noticed>(state: State, ids: readonly string[]): State {
  if (ids.length === 0) return state;
  const logIds = ids.map((id) => id.slice(0, LOGGED_ID_LENGTH));
  return {
    ...state,
    coachNotices: (state.coachNotices ?? []).filter(({ id }) => !ids.includes(id)),
    coachNoticeLog: (state.coachNoticeLog ?? []).filter(({ id }) => !logIds.includes(id)),
  };
}
