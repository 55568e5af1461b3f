/** All weekdays by number; 0 is Sunday. */
export const WEEKDAYS: readonly number[] = Object.freeze([0, 1, 2, 3, 4, 5, 6]);

export const nextWeekday = (weekday: number): number => (weekday + 1) % 7;
export const previousWeekday = (weekday: number): number => (weekday + 6) % 7;

/** Days between two weekdays the shorter way round the week, 0 to 3. */
export function weekdayDistance(a: number, b: number): number {
  const ahead = (b - a + 7) % 7;
  return Math.min(ahead, 7 - ahead);
}

/** Days to the nearest of the others; 7 when there are none. */
export const distanceToNearest = (weekday: number, others: readonly number[]): number =>
  Math.min(7, ...others.map((other) => weekdayDistance(weekday, other)));

/** So many of the weekdays, in order, with the widest gaps between them. */
export function spreadWeekdays(weekdays: readonly number[], count: number): number[] {
  const days = WEEKDAYS.filter((day) => weekdays.includes(day));
  if (count >= days.length) return days;
  let best: number[] = [];
  for (const choice of dayChoices(days, count)) {
    if (best.length === 0 || smallestGap(choice) > smallestGap(best)) best = choice;
  }
  return best;
}

/** Every way to take `count` of the days, those with the first days first. */
export function dayChoices(days: readonly number[], count: number): number[][] {
  if (count <= 0) return [[]];
  return days.flatMap((day, place) =>
    dayChoices(days.slice(place + 1), count - 1).map((rest) => [day, ...rest]),
  );
}

const smallestGap = (days: readonly number[]): number =>
  Math.min(...days.map((day, place) => ((days[place + 1] ?? days[0] ?? day) - day + 7) % 7 || 7));
