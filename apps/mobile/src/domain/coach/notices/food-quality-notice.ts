/*
 * Builds one food tip for the coming Sunday from the days that were logged in full. The log has to
 * pass several gates first: enough whole days, meals that weren't simply the plan, and enough
 * foods that can be looked up. Only then are the shares of energy worked out and turned into
 * something to eat less of, more of, or both.
 */
import { type LocalizedText, mondayOf } from '@velmo/contracts';
import { dietQualitySummary, type EatLess, type EatMore, knowsFoods } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { LocalTime } from '../../basics/clock/wall-clock';
import { nameable } from '../../nutrition/foods/allowed-foods';
import { findFood } from '../../nutrition/foods/app-foods';
import { eatenAsPlanned } from '../../nutrition/reviews/eaten-as-planned';
import { insightWeek } from '../../nutrition/reviews/insight-week';
import { wholeDays } from '../../nutrition/reviews/whole-days';
import { clockOutsideFast, isAhead, nextWeekday, todayOf } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';

const SUNDAY = 0;
/**
 * With fewer whole days, one unusual meal would weigh too much.
 */
const FEWEST_DAYS = 4;
/**
 * A share of all energy, so 0.35 stands for 35 percent.
 */
const POOR_SHARE = 0.35;

/** A tip a week from what the user ate. */
export function foodQualityNotice(state: AppState, now: string, at: LocalTime): NoticeOfKind | undefined {
  const today = todayOf(state, now);
  const sunday = nextWeekday(today, SUNDAY);
  const atUtc = at(sunday, clockOutsideFast(state, sunday, '12:30'));
  if (!state.nutritionEnabled || !isAhead(atUtc, now)) return undefined;
  // Who logs half of a day may have had their vegetables with the other.
  const whole = wholeDays(state, insightWeek(today));
  const week = state.meals.filter(({ localDay }) => whole.includes(localDay));
  const days = whole.length;
  // Whoever ate what the plan said needs no tip on their choices.
  if (days < FEWEST_DAYS || eatenAsPlanned(week)) return undefined;
  const components = week.flatMap((meal) => meal.components);
  // Foods that can't be found drop out here, while components keeps them for the comparison below.
  const eaten = components.flatMap((component) => {
    const food = findFood(state, component.foodId);
    return food ? [{ component, food, grams: component.quantity.resolvedEdibleGrams }] : [];
  });
  const known = eaten.map(({ component }) => component);
  // The shares are worked out from the found foods alone, so too many missing ones would distort
  // them. That is why the found and the full list are compared first.
  if (!knowsFoods(known, components)) return undefined;
  const { energyShare, eatLess, eatMore } = dietQualitySummary(eaten, days);
  // D and E are added up: 0.2 and 0.16 make 0.36, which is poor, though neither reaches the limit
  // alone.
  const isPoor = energyShare.D + energyShare.E >= POOR_SHARE;
  // A suggestion passes only if every food it names may be named to this user; one that may not
  // drops the whole suggestion, and the next is tried.
  const more = eatMore.find(({ namedFoodIds }) => {
    const named = namedFoodIds.map((id) => ({ id }));
    return nameable(state, now, named).length === named.length;
  });
  const less = isPoor ? eatLess[0] : undefined;
  const body = tipFor(less, more);
  return (
    body && {
      id: `nutrition-quality-${less?.foodId ?? more?.code}-${mondayOf(sunday)}`,
      atUtc,
      path: '/food',
      category: 'nutrition',
      title: { ar: 'نصيحة أكل من سجلك', en: 'A food tip from your log' },
      body,
    }
  );
}

function tipFor(less: EatLess | undefined, more: EatMore | undefined): LocalizedText | undefined {
  if (less && more) {
    // The English suggestion is written as a sentence of its own, so its first letter is lowered
    // to follow the comma.
    return {
      ar: `الأسبوع ده: «${less.name.ar}» أقل شوية، و${more.ar}.`,
      en: `This week: a little less “${less.name.en}”, and ${more.en.charAt(0).toLowerCase()}${more.en.slice(1)}.`,
    };
  }
  if (less) {
    return {
      ar: `جزء كبير من سعراتك جه من «${less.name.ar}». جرّب بديل أخف من صفحة الأكل.`,
      en: `“${less.name.en}” was a big share of your calories. Try a lighter swap from the food page.`,
    };
  }
  return more && { ar: `فكرة للأسبوع ده: ${more.ar}.`, en: `Idea for this week: ${more.en}.` };
}
