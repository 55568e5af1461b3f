/**
 * The trained days of a week that its count of workouts leaves out: a walk or mobility between them. A workout of the night can
 * be the day before's on the calendar, and is no extra one for that.
 */
export function extraDays(
  week: readonly { readonly day: string; readonly done: boolean }[],
  counted: readonly string[],
): ReadonlySet<string> {
  const done = week.filter((cell) => cell.done).map(({ day }) => day);
  return new Set(done.length > counted.length ? done.filter((day) => !counted.includes(day)) : []);
}
