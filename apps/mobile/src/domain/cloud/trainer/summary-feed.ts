import type { AppState } from '../../../state/app-state';
import type { CoachLink } from './coach-access';
import type { CoachSummaries } from './coach-summaries';

/** Sends summaries whenever something that they tell has changed, one run at a time. */
export function createSummaryFeed(sync: CoachSummaries['syncCoachSummaries']) {
  let seen: readonly unknown[] = [];
  let isUnderWay = false;

  return async (state: AppState, links: readonly CoachLink[]): Promise<void> => {
    const { cloudOwnerId, sessions, sets, bodyweights, meals, targets, careCheckIns, profile } = state;
    const parts = [
      cloudOwnerId,
      links,
      sessions,
      sets,
      bodyweights,
      meals,
      targets,
      careCheckIns,
      profile.daysPerWeek,
    ];
    const isSame = parts.every((part, index) => part === seen[index]);
    seen = parts;
    if (isSame || !cloudOwnerId || links.length === 0 || isUnderWay) return;
    isUnderWay = true;
    await sync(cloudOwnerId, state, links).finally(() => {
      isUnderWay = false;
    });
  };
}

/** The same for all trainers of whoever is signed in, whom it asks the server about. */
export function createSummaryAutoSync(summaries: CoachSummaries) {
  const feed = createSummaryFeed(summaries.syncCoachSummaries);
  /** Whose trainers were asked for; undefined where that failed, so that the next change asks again. */
  let ownerId: AppState['cloudOwnerId'] | undefined = null;
  let latest: AppState | undefined;

  async function send(): Promise<void> {
    if (latest?.cloudOwnerId) await feed(latest, summaries.knownCoachLinks(latest.cloudOwnerId));
  }

  return async (state: AppState): Promise<void> => {
    latest = state;
    if (state.cloudOwnerId !== ownerId) {
      ownerId = state.cloudOwnerId;
      const askAgain = () => {
        ownerId = undefined;
      };
      if (ownerId) await summaries.loadCoachLinks(ownerId).catch(askAgain);
    }
    await send();
  };
}
