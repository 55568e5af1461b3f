/** The trained days of a week that its count of workouts leaves out: a walk or mobility between them. */
export const extraDays = (
  week: readonly { readonly day: string; readonly done: boolean }[],
  counted: readonly string[],
): ReadonlySet<string> =>
  new Set(week.flatMap(({ day, done }) => (done && !counted.includes(day) ? day : [])));
