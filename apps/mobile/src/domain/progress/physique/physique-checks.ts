import { MS_PER_DAY } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { PhysiqueCheckRecord, PhysiqueSettings } from '../../../state/records/physique';
import { isMinor } from '../../person/body/age';
import { isPregnant } from '../../person/body/pregnancy';

export const DEFAULT_PHYSIQUE_SETTINGS: PhysiqueSettings = Object.freeze({ everyWeeks: 4, reminders: true });

/** How often photos can be taken, as the choices stand. */
export const PHYSIQUE_EVERY_WEEKS = Object.freeze([2, 3, 4, 6] as const);

/** Check-ins that the phone keeps, the newest ones. */
export const PHYSIQUE_HISTORY_MAX = 60;

export const PHYSIQUE_POSES = Object.freeze(['front', 'side', 'back'] as const);

/** When the next photos are due; null before the first ones. */
export type PhysiqueDue = {
  readonly lastAt: string | null;
  readonly dueAt: string | null;
  readonly daysLeft: number | null;
  readonly overdue: boolean;
};

type Checks = readonly PhysiqueCheckRecord[] | undefined;

/** The user's choices, and the usual ones for the rest. */
export const physiqueSettings = (state: Pick<AppState, 'physiqueSettings'>): PhysiqueSettings => ({
  ...DEFAULT_PHYSIQUE_SETTINGS,
  ...state.physiqueSettings,
});

/** The check-ins whose photos could be read, oldest first. */
export const assessedChecks = (checks: Checks): PhysiqueCheckRecord[] =>
  (checks ?? [])
    .filter(({ result }) => result.canAssess)
    .sort((a, b) => Number(a.date > b.date) - Number(a.date < b.date));

export const latestAssessed = (checks: Checks): PhysiqueCheckRecord | null =>
  assessedChecks(checks).at(-1) ?? null;

export function physiqueDue(
  state: Pick<AppState, 'physiqueChecks' | 'physiqueSettings'>,
  now: string,
): PhysiqueDue {
  const last = latestAssessed(state.physiqueChecks);
  if (!last) return { lastAt: null, dueAt: null, daysLeft: null, overdue: false };
  const dueMs = Date.parse(last.date) + physiqueSettings(state).everyWeeks * 7 * MS_PER_DAY;
  const daysLeft = Math.ceil((dueMs - Date.parse(now)) / MS_PER_DAY);
  return { lastAt: last.date, dueAt: new Date(dueMs).toISOString(), daysLeft, overdue: daysLeft <= 0 };
}

type Body = Pick<AppState, 'profile' | 'nutritionBody' | 'physiqueSettings' | 'pregnancy'>;

/** Whether the user's own photos may be analysed. What an account allows for photos of food isn't enough. */
export const mayAnalyzePhotos = (state: Body, now: string): boolean =>
  physiqueSettings(state).acknowledgedAt !== undefined && !isPregnant(state) && !isMinor(state, now);
