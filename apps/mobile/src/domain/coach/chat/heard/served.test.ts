/*
 * Measures how often real typed messages get what they ask for, using a table of messages with
 * their expected wishes. Each message ends up served at once, after a question, only after a miss,
 * or not at all, and the shares of these have to stay above fixed limits.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { interpretCoachLocal, optionsOf } from '../interpret-coach-local';
import { localContext } from '../local-context';
import type { CoachLocalResult } from '../local-result';
import { type Message, messageOf } from '../reading';
import { resultOf } from '../result-of';
import { choicesFor } from '../which-is-meant';
import { askedIn } from './asked';
import { changesAnything, holds } from './is-same';
import { piecesIn } from './parts';
import { pickedTogether } from './understand';
import { partOf } from './wished';

const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
const STATE = { ...FRESH, nutritionPrefs: nutritionPrefs(FRESH, NOW) };

/** Typed by other people than the examples: a message, and before it its wishes, each with what else would serve. */
const messages = readFileSync(join(import.meta.dirname, '../../../../../data/unseen-messages.tsv'), 'utf8')
  .trimEnd()
  .split('\n')
  .map((line) => {
    // Wishes joined by " + " are all needed, while ids parted by a space are alternatives. "a b +
    // c" becomes [[a, b], [c]]: c, and either a or b.
    const [wishes = '', typed = ''] = line.split('\t');
    return { typed, wishes: wishes.split(' + ').map((each) => each.split(' ')) };
  });

/** Whether a result has what would come of a wish, whichever part of the message speaks of it. */
function serves(result: CoachLocalResult, wish: string, parts: readonly Message[]): boolean {
  // For talk, apart from the two kinds named here, the right result is one that changes nothing.
  if (/^talk(?!:ask|:sad)/.test(wish)) return !changesAnything(result);
  return parts.some((part) => {
    // Works out what the expected wish would give for this part and looks for that in the result.
    // Where it changes nothing, the same explanation or the same place is enough.
    const found = pickedTogether(wish, part);
    const one = found && resultOf(found, part);
    if (!one || changesAnything(one)) return one !== undefined && holds(result, one);
    return result.explanation.en.includes(one.explanation.en) || (one.place && one.place === result.place);
  });
}

it('serves most of what strangers ask for, two wishes at once too', () => {
  const served = messages.map(({ typed, wishes }) => {
    const context = localContext(STATE, NOW);
    const message = askedIn(messageOf(typed, STATE.profile, context));
    const parts = [message, ...piecesIn(message.text).map(({ text }) => partOf(message, text))];
    const isServed = (result: CoachLocalResult) =>
      wishes.every((ways) => ways.some((wish) => serves(result, wish, parts)));
    // Only the first three options count. If there are any, the message was answered with a
    // question, and the direct answer isn't tried.
    const options = optionsOf(typed, STATE.profile, context).slice(0, 3);
    if (options.length > 0) return options.some(({ result }) => isServed(result)) ? 'afterQuestion' : 'no';
    const result = interpretCoachLocal(typed, STATE.profile, context);
    if (isServed(result)) return 'atOnce';
    const others = choicesFor({ message: typed, state: STATE, context });
    const isNear = others.some(({ id }) =>
      isServed(interpretCoachLocal(typed, STATE.profile, { ...context, meant: id, isAgreed: true })),
    );
    return isNear ? 'onceMissed' : 'no';
  });
  // With 72 of 100 at once and 8 after a question, the first two limits hold: 0.72 and 0.80. Fewer
  // than 14 may then be "no".
  const share = (how: string) => served.filter((each) => each === how).length / served.length;
  expect(share('atOnce')).toBeGreaterThan(0.7);
  expect(share('atOnce') + share('afterQuestion')).toBeGreaterThan(0.78);
  // "That's not what I meant" leads to it.
  expect(1 - share('no')).toBeGreaterThan(0.86);
});
