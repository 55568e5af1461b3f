import { MS_PER_DAY, type MuscleId, mondayOf, type SetEvent } from '@velmo/contracts';
import { exerciseById, muscleText } from '@velmo/exercise-catalog';
import { countedText, performedSets, setsSince } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { musclesLackingSets } from '../../progress/strength/undertrained';
import { nextTime, todayOf } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';

const GAP_MS = 10 * MS_PER_DAY;
const LOOK_BACK_MS = 60 * MS_PER_DAY;
const DIRECT_CREDIT = 0.5;

/** Names the muscle that was left out longest, of those that lack sets. */
export function muscleGapNotice(state: AppState, now: string): NoticeOfKind | undefined {
  if (state.profile.careMode) return undefined;
  const ageMs = (instant: string) => Date.parse(now) - Date.parse(instant);
  const lastWork = lastDirectWork(state, now);
  const [longest] = musclesLackingSets(state, now)
    .flatMap(({ muscle: muscleId }) => {
      const last = lastWork.get(muscleId);
      return last && ageMs(last) >= GAP_MS ? [{ muscleId, ageMs: ageMs(last) }] : [];
    })
    .sort((a, b) => b.ageMs - a.ageMs);
  if (!longest) return undefined;

  const today = todayOf(state, now);
  const name = muscleText(longest.muscleId);
  const days = countedText(Math.floor(longest.ageMs / MS_PER_DAY), 'days');
  return {
    id: `muscle-gap-${longest.muscleId}-${mondayOf(today)}`,
    atUtc: nextTime(state, now, '13:00'),
    path: '/training',
    category: 'workout',
    title: { ar: `عضلة اتنست: ${name.ar}`, en: `A forgotten muscle: ${name.en}` },
    body: {
      ar: `بقالك ${days.ar} من غير تمرين للعضلة دي بالذات. ضيف تمرين ليها المرة الجاية، أو ركّز عليها من صفحة التمرين.`,
      en: `${days.en} without an exercise for this muscle. Add one to your next workout, or make the muscle your focus on the Workout tab.`,
    },
  };
}

/** When each muscle was last trained by itself, as far as two months back. */
function lastDirectWork(state: AppState, now: string): ReadonlyMap<MuscleId, string> {
  const last = new Map<MuscleId, string>();
  for (const { exerciseId, occurredAtUtc } of workSince(state, now, LOOK_BACK_MS)) {
    for (const muscleId of trainedBy(exerciseId)) last.set(muscleId, occurredAtUtc);
  }
  return last;
}

const workSince = ({ sets, id }: AppState, now: string, ms: number): SetEvent[] =>
  setsSince(performedSets(sets, now), Date.parse(now) - ms).filter(
    ({ completion, kind, userId }) => userId === id && completion === 'completed' && kind === 'working',
  );

const trainedBy = (exerciseId: string): MuscleId[] =>
  (exerciseById(exerciseId)?.muscles ?? [])
    .filter(({ role, setCredit }) => role === 'direct' && setCredit >= DIRECT_CREDIT)
    .map(({ muscleId }) => muscleId);
