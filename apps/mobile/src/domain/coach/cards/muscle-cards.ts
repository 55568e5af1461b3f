/*
 * Makes two suggestions about single muscles: to focus on one that has had no sets lately, and to
 * prolong a focus that is about to end. The first compares the log with the weekly targets and
 * picks one muscle, the second reads the profile's adjustments and needs no log. Both return
 * undefined when there is nothing to say, and both hand the coach a prompt built for a muscle of
 * the catalog.
 */
import { MS_PER_DAY, type ProgramAdjustment, type TrainingProfile } from '@velmo/contracts';
import { MUSCLES, type Muscle } from '@velmo/exercise-catalog';
import {
  activeProgramAdjustments,
  countedText,
  eventsOfUser,
  projectTraining,
  sparedMuscles,
} from '@velmo/training-engine';
import { musclesLackingSets } from '../../progress/strength/undertrained';
import { dayLabel } from '../lines/day-label';
import { filledText } from '../lines/filled-text';
import { focusPrompt } from '../prompts';
import type { RecommendationCard } from './recommendation-card';
import type { RecommendationQuestion } from './recommendation-question';

/**
 * The title, the detail and the prompt speak of two weeks as well, so a new number needs new
 * texts.
 */
const UNTRAINED_DAYS = 14;
/** One or two have no room for every muscle. */
const FEWEST_WORKOUTS = 3;
/**
 * Up to and including seven days: the tests see a card at 7 and none at 7.001.
 */
const ENDING_DAYS = 7;
const MOST_NAMES = 3;

/** The muscle with the highest target of those that lack sets and have had none for two weeks. */
export function untrainedCard(question: RecommendationQuestion, day: string): RecommendationCard | undefined {
  const { id: userId, sets, now, profile } = question;
  const sinceMs = Date.parse(now) - UNTRAINED_DAYS * MS_PER_DAY;
  // Cardio and other kinds are no lifting: three walks in the last two weeks don't count as three
  // workouts.
  const lifted = sets.filter(({ kind }) => kind === 'working');
  const lately = lifted.filter(({ occurredAtUtc }) => Date.parse(occurredAtUtc) >= sinceMs);
  // Who began a week ago has left nothing out for two, nor has who is just back from a holiday.
  const workouts = new Set(lately.map(({ sessionId }) => sessionId)).size;
  // Equal lengths mean that no working set is older than two weeks, or that there are none.
  // Workouts 9, 6, 4 and 2 days ago fail by this, those 16, 6 and 4 days ago by having only two
  // recent ones.
  if (lately.length === lifted.length || workouts < FEWEST_WORKOUTS) return undefined;
  const { muscles } = projectTraining(eventsOfUser(sets, userId), undefined, undefined, now);
  // Null means no work found for the muscle, and it passes like a date before the border. The sort
  // puts the highest target first, 9 before 8, and equal ones keep the order they came in.
  const [need] = musclesLackingSets(question, now)
    .map(({ muscle, target }) => ({ muscle, target, lastWorkedAtUtc: muscles[muscle].lastWorkedAtUtc }))
    .filter(({ lastWorkedAtUtc: last }) => last === null || Date.parse(last) < sinceMs)
    .sort((one, other) => other.target - one.target);
  // If no muscle is left, no id matches, and the check below covers both cases.
  const muscle = MUSCLES.find(({ id }) => id === need?.muscle);
  if (!need || !muscle) return undefined;
  const { id, name } = muscle;
  return {
    id: `neglected-${id}:${day}`,
    category: 'training',
    title: { ar: `${name.ar}: مفيش تمرين من أسبوعين`, en: `${name.en}: not trained for two weeks` },
    detail: {
      ar: 'العضلة دي ليها هدف أسبوعي ومفيش مجموعات ليها في سجلك من أسبوعين. ممكن نركّز عليها أسبوعين من غير ما نزوّد وقت التمرين.',
      en: "This muscle has a weekly target, but you've logged no sets for it in two weeks. We can focus on it for the next two weeks without making your workouts longer.",
    },
    evidence: lastTrained(need, profile.timezone),
    action: {
      path: '/coach',
      label: { ar: 'خلّي كيفو يجهّز التعديل', en: 'Let Kivo prepare the change' },
      prompt: focusPrompt(muscle),
    },
  };
}

function lastTrained(
  { target, lastWorkedAtUtc }: { readonly target: number; readonly lastWorkedAtUtc: string | null },
  timezone: string,
) {
  // The Arabic texts use {sets}, number and noun in one, and the English ones {target} before a
  // fixed word.
  const values = { target, sets: countedText(Math.round(target), 'sets') };
  return lastWorkedAtUtc === null
    ? filledText(
        {
          ar: 'مفيش مجموعات للعضلة دي في آخر ٨ أسابيع. الهدف {sets} في الأسبوع.',
          en: 'No sets for this muscle in the last 8 weeks. Target: {target} sets a week.',
        },
        values,
      )
    : filledText(
        {
          ar: 'آخر مرة: {date}. الهدف {sets} في الأسبوع.',
          en: 'Last trained: {date}. Target {target} sets a week.',
        },
        { ...values, date: dayLabel(lastWorkedAtUtc, timezone) },
      );
}

/** A focus that ends within a week, unless its muscles have begun to hurt. */
export function focusEndingCard(profile: TrainingProfile, now: string): RecommendationCard | undefined {
  // A muscle that has to be spared shouldn't be pushed for four more weeks, so one such muscle
  // rules out its whole focus.
  const spared = sparedMuscles(profile, now);
  const adjustment = activeProgramAdjustments(profile, now).find(
    ({ kind, muscles, endsAtUtc }) =>
      (kind === 'focusMuscle' || kind === 'laggingMuscle') &&
      muscles.length > 0 &&
      Date.parse(endsAtUtc ?? '') - Date.parse(now) <= ENDING_DAYS * MS_PER_DAY &&
      !muscles.some((muscle) => spared.includes(muscle)),
  );
  const muscles = adjustment ? musclesOf(adjustment) : [];
  const [first] = muscles;
  // Muscles that the catalog doesn't know are gone by now, so a focus may have none left to name.
  if (!adjustment?.endsAtUtc || !first) return undefined;
  const named = muscles.slice(0, MOST_NAMES).map(({ name }) => name);
  // The English names stand in the middle of a sentence, hence the lower case.
  const names = {
    ar: named.map(({ ar }) => ar).join(' و'),
    en: named.map(({ en }) => en.toLowerCase()).join(' and '),
  };
  // The day depends on the user's clocks: an end at 22:30 UTC is already the next day in Cairo.
  const date = dayLabel(adjustment.endsAtUtc, profile.timezone);
  // No day in this id, unlike the others: it stays the same until the focus ends, so it can be
  // waved off once for all its last week.
  return {
    id: `focus-ending-${adjustment.id}`,
    category: 'training',
    title: { ar: `التركيز على ${names.ar} هيخلص قريب`, en: `Your ${names.en} focus ends soon` },
    detail: {
      ar: 'لو التركيز نافع معاك، كمّله ٤ أسابيع كمان. ولو لأ، هيخلص لوحده وبرنامجك يرجع يمرّن كل العضلات زي العادة.',
      en: "If the focus is working, you can keep it for four more weeks. If you don't, it ends by itself, and your program trains all muscles as usual.",
    },
    evidence: { ar: `بيخلص يوم ${date.ar}.`, en: `Ends ${date.en}.` },
    action: {
      path: '/coach',
      label: { ar: 'كمّل التركيز', en: 'Keep the focus' },
      prompt: focusPrompt(first, 'four'),
    },
  };
}

/**
 * Keeps the order of the adjustment. An unknown id becomes an empty list, which flatMap drops.
 */
const musclesOf = ({ muscles }: ProgramAdjustment): Muscle[] =>
  muscles.flatMap((muscle) => MUSCLES.find(({ id }) => id === muscle) ?? []);
