/*
 * Checks what is offered beside the first reading of a message: further choices, a hedged reply,
 * or nothing more. `ask` goes through answerOnPhone and `namesFor` through notUnderstood, both
 * with the same clock and profile. Where a choice is offered, its id is sent back with the same
 * message to see what picking it does.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';
import { notUnderstood } from '../not-understood';
import { isOpen, NO_REVIEW } from '../review';

const FRESH = initialState();
/** A Wednesday. */
const NOW = '2026-06-10T08:00:00.000Z';
const STATE = {
  ...FRESH,
  profile: { ...FRESH.profile, durationMinutes: 45, scheduledWeekdays: [1, 3, 4, 6] },
};
/**
 * `meant` carries the id of a choice from an earlier answer. Left out, the message is read afresh.
 */
const ask = (message: string, meant?: string) =>
  answerOnPhone(STATE, { message, now: NOW, forCloud: false, meant, isAgreed: false })?.review ?? NO_REVIEW;

// "At most 35 minutes" is first taken for one workout, as a hint. The choice beside it is the
// lasting duration, and picking it moves the 35 into the patch of the program.
it('has the next likely reading beside an offer that is not sure', () => {
  const message = 'at most 35 minutes';
  const { hints, choices } = ask(message);
  expect([hints?.durationMinutes, choices.map(({ name }) => name.en)]).toEqual([
    35,
    ['Duration in minutes: 35'],
  ]);
  expect(ask(message, choices[0]?.id)).toMatchObject({ proposal: { patch: { durationMinutes: 35 } } });
});

it.each([
  'النهاردة ٣٥ دقيقة وبس يا كابتن',
  'no more lunges, they kill my balance',
  'bigger chest but keep the same exercises',
  'مش عايز تذكير المية',
])('%j is offered alone, since nothing else is near', (message) => {
  const review = ask(message);
  expect([isOpen(review), review.choices]).toEqual([true, []]);
});

it('names what an answer is about that may be beside the question', () => {
  const message = 'السعرات بتاعة اكل البيت بتتعرف منين';
  const said = answerOnPhone(STATE, { message, now: NOW, forCloud: false });
  expect(said?.reply.en).toMatch(
    /^I'm not sure I got that\. The closest I know is this: how calories are counted\.\n\nYou/,
  );
  // Although a closest answer is given, the whole message still counts as unhandled.
  expect(said?.review.unhandled).toEqual([message]);
});

const namesFor = (message: string) =>
  notUnderstood(message, 'consent', STATE).review.choices.map(({ name }) => name.en);

it('offers nothing that is hardly like any wish and rests on no name or number', () => {
  expect(isOpen(ask('السواق ده فاكر نفسه في سباق ادعولي'))).toBe(false);
});

// "The weights have become child's play" names no wish but hints at one, so a harder program is
// suggested. The second message just passes on an opinion.
it('asks who names no wish but sounds like one, and listens to who only talks', () => {
  expect(namesFor('الاوزان بقت لعب عيال')).toContain('a harder program');
  expect(namesFor('my girlfriend says cardio is pointless lol')).toEqual([]);
});

// The first reading spares the arms and leaves the worn-out shoulders over, which become the
// choice. Picking it must extend the list: biceps and triceps stay, and the two shoulder heads
// follow them.
it('has what an answer leaves of a long message beside it, and adds just that', () => {
  const message =
    'shoulders feel worn out from painting the ceiling, can we train anything that is not arms today';
  const soreIn = (review: typeof NO_REVIEW) => review.hints?.soreness.map(({ muscleId }) => muscleId);
  // `choices` is split off here, so the rest lacks that field and needs the cast before soreIn
  // accepts it.
  const { choices, ...review } = ask(message);
  expect(soreIn(review as typeof NO_REVIEW)).toEqual(['biceps', 'triceps']);
  expect(choices[0]?.name.en).toBe('Easier today: side delts, rear delts');
  expect(soreIn(ask(message, choices[0]?.id))).toEqual([
    'biceps',
    'triceps',
    'deltoid_lateral',
    'deltoid_posterior',
  ]);
});

// The first message is the end of the long one above. Without the shoulders nothing is left over,
// so no choice may appear.
it.each([
  'can we train anything that is not arms today',
  'thanks a lot captain, you made my whole day with that',
])('asks for nothing more after %j', (message) => expect(ask(message).choices).toEqual([]));
