/*
 * Tells the user that protein fell short on at least two of the last three days. It takes the days
 * that are logged well enough to judge, compares their intake with today's target, and gives the
 * average gap with some easy foods. The id carries the Monday of the current week, so each day of
 * a week yields the same id.
 */
import { arabicDigits, mondayOf, shiftDate } from '@velmo/contracts';
import { knownIntake, lacksProtein } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { LocalTime } from '../../basics/clock/wall-clock';
import { nameableList } from '../../nutrition/foods/allowed-foods';
import { PROTEIN_FOODS } from '../../nutrition/foods/protein-foods';
import { eatenAsPlanned } from '../../nutrition/reviews/eaten-as-planned';
import { wholeDays } from '../../nutrition/reviews/whole-days';
import { bodyForProtein } from '../../nutrition/targets/body-for-protein';
import { targetsForDay } from '../../nutrition/targets/planned-targets';
import { isStartingDay } from '../../nutrition/targets/starting-targets';
import { clockOutsideFast, isAhead, todayOf } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';

const FEWEST_DAYS = 2;

/** That the last days had too little protein. */
export function proteinNotice(state: AppState, now: string, at: LocalTime): NoticeOfKind | undefined {
  const { nutritionEnabled, meals } = state;
  const today = todayOf(state, now);
  const targets = targetsForDay(state, today);
  // Without a protein target, or on a starting day, there is nothing to measure against.
  if (!nutritionEnabled || !targets.proteinG || isStartingDay(state, today)) return undefined;
  const { updatedAtUtc } = state.nutritionPrefs ?? {};
  // Days before the target was set can't have missed it.
  const firstDay = updatedAtUtc ? todayOf(state, updatedAtUtc) : '';
  // Today is left out, as it isn't over. Days are ISO text, so comparing them as strings follows
  // the calendar; the day of the change itself still counts.
  const lastDays = [1, 2, 3].map((days) => shiftDate(today, -days)).filter((day) => day >= firstDay);
  // One number for each day that can be judged. Days eaten as planned are dropped, and so is a day
  // whose protein isn't known: it must not count as zero.
  const logged = wholeDays(state, lastDays)
    .map((day) => meals.filter(({ localDay }) => localDay === day))
    .filter((day) => !eatenAsPlanned(day))
    .map((day) => day.flatMap(({ components }) => components))
    .flatMap((day) => knownIntake(day, 'proteinG') ?? []);
  const body = bodyForProtein(state);
  const low = logged.filter((proteinG) => lacksProtein(proteinG, targets.proteinG, body));
  // Half past twelve, or on a day of fasting an hour after iftar: 18:05 gives 19:05.
  const atUtc = at(today, clockOutsideFast(state, today, '12:30'));
  // Once that time has passed, nothing comes for the rest of the day.
  if (low.length < FEWEST_DAYS || !isAhead(atUtc, now)) return undefined;
  // The gap is averaged over the low days alone: a target of 140 with days of 90 and 100 gives 140
  // - 95 = 45 g.
  const shortG = Math.round(targets.proteinG - low.reduce((sum, proteinG) => sum + proteinG, 0) / low.length);
  // May come back empty, and then the sentence about easy options is left out.
  const easy = nameableList(state, now, PROTEIN_FOODS);
  return {
    id: `nutrition-protein-${mondayOf(today)}`,
    atUtc,
    path: '/food',
    category: 'nutrition',
    title: { ar: 'البروتين أقل من هدفك', en: 'Protein is below your target' },
    body: {
      ar: `كان ناقصك حوالي ${arabicDigits(shortG)} جم بروتين في ${arabicDigits(low.length)} من آخر ٣ أيام.${easy ? ` حاجات سهلة: ${easy.ar}.` : ''}`,
      en: `Your protein was about ${shortG} g below your target on ${low.length} of the last 3 days.${easy ? ` Easy options: ${easy.en}.` : ''}`,
    },
  };
}
