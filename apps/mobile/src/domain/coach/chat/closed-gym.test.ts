/*
 * Checks the reply to a closed gym against a plan with workouts on Sunday, Tuesday and Thursday.
 * Each message is folded before it is read, and an expected undefined means that the message is
 * left to others.
 */
import { expect, it } from 'vitest';
import { onClosedGym } from './closed-gym';
import { foldMessage } from './fold-message';

const [SUN, TUE, THU] = [0, 2, 4];

it.each([
  ['أعمل إيه لو الجيم قفل يوم الحد؟', /Move my Sunday workout to Monday/],
  ['الجيم مقفول يوم الاتنين', /Monday is a rest day/],
  ['what should I do if my gym is closed on Tuesday?', /Move my Tuesday workout to Wednesday/],
  // These say what they want.
  ['الجيم مقفول يوم الحد انقل التمرين للاتنين', undefined],
  ['my gym is closed on Sunday, move it to Monday', undefined],
])('tells what to do when the gym is closed: "%s"', (message, answer) => {
  const said = onClosedGym(foldMessage(message), [SUN, TUE, THU])?.en;
  if (answer) expect(said).toMatch(answer);
  else expect(said).toBeUndefined();
});
