/*
 * Checks that codes are matched whole or by the part before the colon, and that others get the
 * general text.
 */
import { expect, test } from 'vitest';
import { coachIssueText } from './issue-texts';

const OTHER = 'outside the safe limits, or your settings changed';

// `constructor` is a name that plain objects inherit, so it shows that the lookup finds only
// listed codes.
test.each([
  ['NO_DELOAD', 'no lighter week is running'],
  ['UNKNOWN_PLACE:club', "that place isn't saved"],
  ['SCHEMA:change.targetRir', OTHER],
  ['constructor', OTHER],
  ['', OTHER],
])('"%s" reads "%s"', (code, text) => {
  expect(coachIssueText(code).en).toBe(text);
});
