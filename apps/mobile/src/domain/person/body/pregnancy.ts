import { MS_PER_DAY } from '@velmo/contracts';
import type { NutritionBody } from '@velmo/nutrition';
import type { Pregnancy } from '../../../state/records/pregnancy';

/** All that tells of a pregnancy. */
export type ToldPregnancy = {
  readonly nutritionBody?: Partial<Pick<NutritionBody, 'context'>> | undefined;
  readonly pregnancy?: Pregnancy | undefined;
};

/** From the first weeks on, it reaches until six weeks after the birth. */
const LONGEST_MS = 42 * 7 * MS_PER_DAY;
/** What ends sooner was told by mistake, or has changed no training yet. */
const SHORTEST_MS = 7 * MS_PER_DAY;
/** So long a body needs at least, and so far back lifts are compared. */
const SPARED_MS = 56 * MS_PER_DAY;

/** Beyond it a pregnancy is so rare that a question about one only puzzles. */
const OLDEST_ASKED = 54;

/** Whether to ask somebody of this age about a pregnancy, or somebody who hasn't told theirs. */
export const isAgeForPregnancy = (age: number | null): boolean => age === null || age <= OLDEST_ASKED;

/** Told where the daily targets are set up, or else elsewhere. */
export function isPregnant({ nutritionBody, pregnancy }: ToldPregnancy): boolean {
  if (nutritionBody) return nutritionBody.context === 'pregnancy';
  // One that has ended is over, also where the clock was wrong then.
  return pregnancy !== undefined && pregnancy.endedAtUtc === undefined && Date.now() < endMs(pregnancy);
}

/** What foods and supplements have to mind. */
export const lifeContext = (state: ToldPregnancy): NutritionBody['context'] =>
  state.nutritionBody?.context ?? (isPregnant(state) ? 'pregnancy' : 'none');

/**
 * Whether a pregnancy lasts, or ended only weeks ago. Nobody is told then that their lifts stall or fall, urged towards
 * another weight, or called to train.
 */
export function isBodySpared(state: ToldPregnancy): boolean {
  if (isPregnant(state)) return true;
  const { pregnancy } = state;
  if (!pregnancy) return false;
  const sinceMs = Date.now() - endMs(pregnancy);
  return sinceMs < SPARED_MS && endMs(pregnancy) - Date.parse(pregnancy.toldAtUtc) >= SHORTEST_MS;
}

/** Whether the muscles of the belly may still be parted after a birth: in the weeks after it, and as long as she nurses. */
export const isTummyHealing = (state: ToldPregnancy): boolean =>
  !isPregnant(state) && (state.nutritionBody?.context === 'lactation' || isBodySpared(state));

const endMs = ({ toldAtUtc, endedAtUtc }: Pregnancy): number =>
  endedAtUtc === undefined ? Date.parse(toldAtUtc) + LONGEST_MS : Date.parse(endedAtUtc);

/** Keeps in mind when a pregnancy was told, or when it ended, wherever the user has changed that. */
export function withPregnancyDates<State extends ToldPregnancy>(
  before: ToldPregnancy,
  after: State,
  isNow: boolean = isPregnant(after),
): State {
  if (isNow === isPregnant(before)) return after;
  const now = new Date().toISOString();
  if (isNow) return { ...after, pregnancy: { toldAtUtc: now } };
  // Of one that was told before there were dates only the end is known: it has lasted.
  const toldAtUtc = after.pregnancy?.toldAtUtc ?? new Date(Date.parse(now) - SHORTEST_MS).toISOString();
  return { ...after, pregnancy: { toldAtUtc, endedAtUtc: now } };
}
