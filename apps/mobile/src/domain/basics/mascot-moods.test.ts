/*
 * Pins the rules by which the coach's figure picks his mood: for taps, in the chat, during a rest,
 * on the tour, and whether he is shown at all.
 */
import { expect, it } from 'vitest';
import {
  type CoachMoment,
  coachMascotMood,
  type MascotMood,
  mascotEnabled,
  restMascotMood,
  tapReaction,
  tourMascotMood,
} from './mascot-moods';

// The current mood is left out of cheer, wave, curl, and the tap count picks from what remains. In
// cheer, tap 1 takes place 1 of wave and curl, which is curl, and tap 2 wraps round to wave.
it.each<[MascotMood, MascotMood[]]>([
  ['cheer', ['curl', 'wave', 'curl', 'wave']],
  ['wave', ['curl', 'cheer', 'curl', 'cheer']],
  ['curl', ['wave', 'cheer', 'wave', 'cheer']],
  ['idle', ['wave', 'curl', 'cheer', 'wave']],
  ['sleep', ['wave', 'curl', 'cheer', 'wave']],
])('taps on a figure in %s show %j', (mood, reactions) => {
  expect([1, 2, 3, 4].map((taps) => tapReaction(mood, taps))).toEqual(reactions);
});

const moment: CoachMoment = { busy: false, typing: false, justReplied: false, hasReply: false };

// Several rows also meet a later condition, such as typing during a warning, so they fix the order
// in which the conditions are asked.
it.each<[string, Partial<CoachMoment>, MascotMood]>([
  ['greets where nothing was asked', {}, 'wave'],
  ['thinks while he works, whatever he said before', { busy: true, hasReply: true, tone: 'error' }, 'think'],
  ['cares while a warning stands there', { hasReply: true, typing: true, tone: 'safety' }, 'concern'],
  ['nods over a new reply', { hasReply: true, justReplied: true, typing: true, tone: 'ok' }, 'nod'],
  ['nods over no mere notice', { hasReply: true, justReplied: true, tone: 'info' }, 'idle'],
  ['warms up while the user types', { hasReply: true, typing: true, tone: 'ok' }, 'curl'],
])('in the chat he %s', (_, changes, mood) => {
  expect(coachMascotMood({ ...moment, ...changes })).toBe(mood);
});

it('knows his mood at the edges of a rest and at stops he has never heard of', () => {
  // Ten seconds is already close enough to warm up, and a rest that has run over stays so.
  expect([11, 10, -3].map(restMascotMood)).toEqual(['idle', 'curl', 'curl']);
  // A name that plain objects inherit must count as an unknown stop too.
  expect(['finish', 'toString'].map(tourMascotMood)).toEqual(['cheer', 'wave']);
});

it('is there until he is switched off', () => {
  // A missing setting counts as on; just an explicit false hides him.
  expect([{}, { mascot: true }, { mascot: false }].map(mascotEnabled)).toEqual([true, true, false]);
});
