/*
 * Catches wishes that name one exercise, muscle or day while the setting behind them holds for the
 * whole plan, and answers with the page where the narrower thing can be done. tooWide goes through
 * its cases in order and the first match wins; undefined means that the wish can stand as it is.
 * forOneDay handles a wish meant for a single day: it sends food to the meal page and marks
 * anything else as ending after the day. Both build their answers from placeWith and foundAt, with
 * the texts at the end.
 */
import type { LocalizedText } from '@velmo/contracts';
import { AT_GYM_PHRASES, AT_HOME_PHRASES } from '../actions/place-requests';
import { ANY_WEEKDAY } from '../actions/weekday-requests';
import { usualExercisesIn } from '../exercise-nicknames';
import { anyOf } from '../phrases';
import { foundAt, IN_ORDER, placeWith } from '../readers/app-places';
import type { Message } from '../reading';
import { SPLIT_WORDS } from '../style-words';
import { changesForGood } from './together';
import type { Done } from './wish';
import { subjectOf, wishWith } from './wishes';

/** "Squats with 2 sets only", "legs on Sunday": what holds for all training was asked for a part of it. */
export function tooWide(id: string, done: Done, { text, muscles }: Message): Done | undefined {
  const uses = wishWith(id)?.uses ?? [];
  const places = placeWith('equipment');
  // This case and the next come before the check for a lasting change, so they answer even where
  // the wish itself changes nothing.
  if (places && uses.includes('weekdays') && HOME.test(text) && GYM.test(text))
    return foundAt(places, PLACE_BY_DAY);
  const routines = placeWith('routines');
  if (routines && subjectOf(id) !== 'food' && APART.test(text) && usualExercisesIn(text).length > 0)
    return foundAt(routines, ONE_BY_ONE);
  // changesForGood counts any asks as a change, so asks that hold nothing but a reply have to be
  // told apart here.
  const isOnlyTold = Object.keys(done.asks ?? {}).join() === 'reply';
  if (!changesForGood(done) || isOnlyTold) return undefined;
  const meals = placeWith('foodPlan');
  if (subjectOf(id) === 'food' && meals && SOME_DAYS.test(text)) return foundAt(meals, MEALS_ALL_DAYS);
  if (subjectOf(id) !== 'training') return undefined;
  // "A heavy day and a light one" names none.
  const dayNamed = /heavylight$/.test(id) ? ANY_WEEKDAY : DAY_NAMED;
  // An exercise or muscle counts only where the wish has no use for it itself. "Squats with 2 sets
  // only" is of one exercise, unless words of a split stand in the text.
  const isOfOne =
    (!uses.includes('exercises') && usualExercisesIn(text).length > 0 && !SPLIT_WORDS.test(text)) ||
    (uses.includes('weekdays') && HARD_OR_EASY.test(text) && dayNamed.test(text)) ||
    (!uses.includes('muscles') && muscles.length > 0 && !SPLIT_WORDS.test(text));
  const place = isOfOne ? placeWith('routines') : undefined;
  // "Legs on Sunday" has a muscle and a weekday and gets IN_ORDER; "squats with 2 sets only" has
  // no weekday and gets ONE_BY_ONE.
  return place && foundAt(place, muscles.length > 0 && ANY_WEEKDAY.test(text) ? IN_ORDER : ONE_BY_ONE);
}

/** Meals are swapped one by one; all else may end after the day. */
export function forOneDay(done: Done, subject: ReturnType<typeof subjectOf>): Done | undefined {
  const meals = placeWith('foodPlan');
  // With no foodPlan place, a food wish gives undefined rather than a change marked for one day.
  return subject === 'food' ? meals && foundAt(meals, MEALS_ALL_DAYS) : { ...done, isForOneDay: true };
}

/** "Deadlifts on another day than squats." */
const APART = anyOf(
  /(?<!\p{L})on (?:an? ?)?(?:other|different|separate) days?(?!\p{L})|not on the same day/u,
  /(?<!\p{L})(?:في |ف )?(?:يوم (?:غير|تاني غير|مختلف|منفصل|لوحده)|يومين (?:مختلفين|منفصلين)|(?:مش|مو|ليس) (?:في |ف )?نفس اليوم)(?!\p{L})/u,
);
const DAY_NAMED = anyOf(ANY_WEEKDAY, /weekends?|ويك ?اند|(?<!\p{L})(?:days?|يوم|ايام)(?!\p{L})/u);
const HARD_OR_EASY =
  /(?<!\p{L})(?:heavy|light|lighter|easy|hard|(?:ال)?(?:خفيف|تقيل|ثقيل|سهل|صعب)ه?)(?!\p{L})/u;
const SOME_DAYS = anyOf(
  /(?<!\p{L})(?:on|at|only|every) (?:the )?(?:weekdays|weekends?)(?!\p{L})|weekdays only/u,
  new RegExp(`(?:on|every|كل|يوم|ايام|في) (?:${ANY_WEEKDAY.source})`),
);
/**
 * Without the u flag \p{L} doesn't stand for a letter, so the added word is bounded by [a-z]:
 * "homemade" doesn't match it.
 */
const HOME = new RegExp(`${AT_HOME_PHRASES.source}|(?<![a-z])home(?![a-z])`);
const GYM = new RegExp(`${AT_GYM_PHRASES.source}|(?<![a-z])gym(?![a-z])|جيم|نادي`);

export const MEALS_ALL_DAYS: LocalizedText = {
  ar: 'نظام أكلك واحد لكل أيام الأسبوع. لو يوم معيّن عايز فيه أكلة تانية، بدّلها في اليوم نفسه هنا: {path}.',
  en: 'You have one way of eating for the whole week. For another meal on a certain day, swap it on that day here: {path}.',
};
export const ONE_BY_ONE: LocalizedText = {
  ar: 'ده مش بيتغيّر غير لكل التمارين مع بعض. عشان تختار تمارين يوم معيّن، ومجموعات وعدّات كل تمرين، اعمل روتين ليك هنا: {path}.',
  en: 'That can only be changed for all exercises together. To choose the exercises of a day, with the sets and reps of each, make a routine of your own here: {path}.',
};
const PLACE_BY_DAY: LocalizedText = {
  ar: 'أيام تمرينك مش مربوطة بمكان. قبل ما تبدأ، اختار المكان من فوق في صفحة التمرين، والتمرين بيتظبط على أجهزته. ضيف أماكنك هنا: {path}.',
  en: "Your training days aren't tied to a place. Before you start, choose the place at the top of the Workout tab, and the workout will use the equipment there. Add your places here: {path}.",
};
