import type { AppState } from '../../state/app-state';

/**
 * A rule that gives its last answer again as long as the moment and all that it reads of the state are the same:
 * screens ask after every change, and most changes concern something else.
 */
export function rememberedAnswer<Key extends keyof AppState, Answer>(
  keys: readonly Key[],
  rule: (state: Pick<AppState, Key>, now: string) => Answer,
): (state: Pick<AppState, Key>, now: string) => Answer {
  let last:
    | { readonly state: Pick<AppState, Key>; readonly now: string; readonly answer: Answer }
    | undefined;
  return (state, now) => {
    const known = last;
    if (known?.now === now && keys.every((key) => state[key] === known.state[key])) return known.answer;
    const answer = rule(state, now);
    last = { state, now, answer };
    return answer;
  };
}
