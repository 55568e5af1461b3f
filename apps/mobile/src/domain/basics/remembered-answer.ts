import type { AppState } from '../../state/app-state';
import { hourOf } from './hour';

/**
 * A rule that gives its last answer again as long as the moment and all that it reads of the state are the same:
 * screens ask after every change, and most changes concern something else. `isSameTime` may let an answer hold longer.
 */
export function rememberedAnswer<Key extends keyof AppState, Answer>(
  keys: readonly Key[],
  rule: (state: Pick<AppState, Key>, now: string) => Answer,
  isSameTime: (state: Pick<AppState, Key>, before: string, now: string) => boolean = (_state, before, now) =>
    before === now,
): (state: Pick<AppState, Key>, now: string) => Answer {
  let last:
    | { readonly state: Pick<AppState, Key>; readonly now: string; readonly answer: Answer }
    | undefined;
  return (state, now) => {
    const known = last;
    const isKnown =
      known && keys.every((key) => state[key] === known.state[key]) && isSameTime(state, known.now, now);
    if (isKnown) return known.answer;
    const answer = rule(state, now);
    last = { state, now, answer };
    return answer;
  };
}

/**
 * For what is counted in days and weeks: it holds until the next hour begins. Whoever asks has to give a time that is no
 * older than the state, since an answer without the last set would hold as long.
 */
export const withinTheHour = (_state: unknown, before: string, now: string): boolean =>
  hourOf(before) === hourOf(now);
