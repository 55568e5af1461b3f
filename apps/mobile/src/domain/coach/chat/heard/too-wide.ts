import type { LocalizedText } from '@velmo/contracts';
import { AT_GYM_PHRASES, AT_HOME_PHRASES } from '../actions/place-requests';
import { usualExercisesIn } from '../exercise-nicknames';
import { foundAt, placeWith } from '../readers/app-places';
import type { Message } from '../reading';
import { changesForGood } from './together';
import type { Done } from './wish';
import { subjectOf, wishWith } from './wishes';

/** "Squats with 2 sets only", "legs on Sunday": what holds for all training was asked for a part of it. */
export function tooWide(id: string, done: Done, { text, muscles }: Message): Done | undefined {
  const uses = wishWith(id)?.uses ?? [];
  const isOnlyTold = Object.keys(done.asks ?? {}).join() === 'reply';
  if (subjectOf(id) !== 'training' || !changesForGood(done) || isOnlyTold) return undefined;
  const places = placeWith('equipment');
  if (places && uses.includes('weekdays') && HOME.test(text) && GYM.test(text))
    return foundAt(places, PLACE_BY_DAY);
  const isOfOne =
    (!uses.includes('exercises') && usualExercisesIn(text).length > 0) ||
    (!uses.includes('muscles') && muscles.length > 0);
  const place = isOfOne ? placeWith('routines') : undefined;
  return place && foundAt(place, ONE_BY_ONE);
}

const HOME = new RegExp(`${AT_HOME_PHRASES.source}|(?<![a-z])home(?![a-z])`);
const GYM = new RegExp(`${AT_GYM_PHRASES.source}|(?<![a-z])gym(?![a-z])|جيم|نادي`);

const ONE_BY_ONE: LocalizedText = {
  ar: 'ده بيتغيّر لكل التمارين مع بعض. عشان تختار تمارين يوم معيّن، ومجموعات وعدّات كل تمرين، اعمل روتين ليك هنا: {path}.',
  en: 'That changes for all exercises at once. To choose the exercises of a day, with the sets and reps of each, make a routine of your own here: {path}.',
};
const PLACE_BY_DAY: LocalizedText = {
  ar: 'أيام تمرينك مش مربوطة بمكان. قبل ما تبدأ، اختار المكان من فوق في صفحة التمرين، والتمرين بيتظبط على أجهزته. ضيف أماكنك هنا: {path}.',
  en: 'Your training days have no place of their own. Before you start, choose the place at the top of the Workout tab, and the workout follows its equipment. Add your places here: {path}.',
};
