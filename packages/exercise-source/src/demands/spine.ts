/*
 * Reads from the name words and the text, and in two cases from the pattern, how an exercise moves
 * the spine, chest and head. The answers are independent and one sign is enough, so a sit-up both
 * rounds the spine and lifts the head.
 */
import { anyOf, type Judged, textOf, wordPattern, wordsOf } from './words';

// Which way the spine bends or turns, by itself or under a load.

const ROUNDED_WORDS = wordPattern(`
  knee_to_chest seated_flexion <child forward_fold toe_touch inchworm squat_to_stand cat_cow cat_stretch curl_up sit_up
  situp <crunch v_up hollow roll_up rollup
`);
/**
 * The lookbehind skips warnings such as "without rounding your back" or "don't round your back",
 * which ask for the opposite.
 */
const ROUNDS = anyOf([
  /(?<!(?:\bnot|\bwithout|n't) )\bround(?:ing)? your (?:upper |lower )?back\b/,
  /\blet your (?:back round|head hang)\b/,
  /\bfold forward\b|\breach for your toes\b|\bbend down and touch\b/,
]);
const ARCHED_WORDS = wordPattern(`
  cobra prone_press_up prone_on_elbows prone_lying back_extension superman camel upward_facing
`);
/**
 * "Lift your chest" alone is a common posture cue, so it needs the legs or the hips on the floor
 * beside it.
 */
const ARCHES =
  /\blift your chest(?:, arms)? and legs\b|\blift your chest,? (?:slowly with your )?hips on the floor\b/i;
const TWISTED_WORDS = wordPattern(`
  spinal_twist trunk_rotation trunk_twist torso_twist russian_twist windmill
`);
const TWISTS = /\blower both knees (?:slowly )?to one side\b/i;
const TURNED_WORDS = wordPattern(`
  open_book thoracic_rotation thread_the_needle
`);
const TURNS_CHEST = /\bturn your chest\b(?! away)|\blet your chest turn\b/i;
const HEAD_WORDS = wordPattern(`
  curl_up head_lift chin_tuck_lift hollow sit_up situp bicycle_crunch v_up oblique_crunch heel_touch
`);
/**
 * "Lift your shoulders straight up" describes a shrug, in which the head isn't raised from a
 * support.
 */
const LIFTS_HEAD = /\b(?:lift|curl) (?:only )?your (?:head|shoulders)\b(?! straight)/i;

export const roundsSpine = (exercise: Judged): boolean =>
  exercise.pattern === 'trunk_flexion' ||
  ROUNDED_WORDS.test(wordsOf(exercise)) ||
  ROUNDS.test(textOf(exercise));

export const archesSpine = (exercise: Judged): boolean =>
  ARCHED_WORDS.test(wordsOf(exercise)) || ARCHES.test(textOf(exercise));

export const twistsSpine = (exercise: Judged): boolean =>
  exercise.pattern === 'trunk_rotation' ||
  TWISTED_WORDS.test(wordsOf(exercise)) ||
  TWISTS.test(textOf(exercise));

export const turnsChest = (exercise: Judged): boolean =>
  TURNED_WORDS.test(wordsOf(exercise)) || TURNS_CHEST.test(textOf(exercise));

export const liftsHead = (exercise: Judged): boolean =>
  HEAD_WORDS.test(wordsOf(exercise)) || LIFTS_HEAD.test(textOf(exercise));
