import type { DailyNudge } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isBodySpared, type ToldPregnancy } from '../../person/body/pregnancy';
import { isEveningLeft } from '../../training/week/today';
import { currentNudge } from '../../training/week/training-week';
import { weeklyQuest } from './weekly-quest';

type Nudged = Parameters<typeof currentNudge>[0] & Pick<AppState, 'equipment'> & ToldPregnancy;

/** What to suggest today beside the plan. A walk is said to bring the week's cardio nearer, so none follows once that is done. */
export function nudgeOfToday(state: Nudged, now: string): DailyNudge | null {
  const nudge = isBodySpared(state) ? null : currentNudge(state, now);
  // Past midnight the workout of the evening may still stand on the page.
  if (nudge?.kind !== 'post_lift_walk') return nudge && !isEveningLeft(state, now) ? nudge : null;
  const cardio = weeklyQuest(state, now).items.find(({ id }) => id === 'cardio');
  return cardio && cardio.done < cardio.target ? nudge : null;
}
