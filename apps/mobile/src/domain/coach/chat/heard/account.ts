import { onceEach } from '@velmo/contracts';
import { normalizeSearch } from '@velmo/exercise-catalog';
import { equipmentIn } from '../equipment-names';
import { usualExercisesIn } from '../exercise-nicknames';
import type { CoachLocalResult } from '../local-result';
import type { Message } from '../reading';
import { detailsOf } from './details';
import { knownFoodsIn } from './foods';
import { changesAnything } from './is-same';

/** How much of what a message names a change has no use for: numbers, days, exercises, muscles, kit and foods. */
export const unusedBy = (result: CoachLocalResult, message: Message): number =>
  changesAnything(result) ? usedOf(result, message).filter((isUsed) => !isUsed).length : 0;

/** Whether a part of a message names something, and a change has no use for any of it. */
export function usesNothingOf(result: CoachLocalResult, message: Message): boolean {
  const used = usedOf(result, message);
  return used.length > 0 && !used.includes(true);
}

/** Whether a change rests on what a message sounds like alone: it names nothing that could be changed. */
export function namesNothing(message: Message): boolean {
  const { numbers, weekdays, exercises, names } = namedIn(message);
  return [numbers, weekdays, exercises, names].every(({ length }) => length === 0);
}

/** Whether a change leaves none of the foods out that a part of a message names. */
export function usesAllFoodsOf(result: CoachLocalResult, { text }: Message): boolean {
  const told = normalizeSearch(saidBy(result));
  const foods = knownFoodsIn(text);
  return foods.length > 0 && foods.every((food) => told.includes(food));
}

/** "Three times a week": what a text counts. */
const COUNTED =
  /(?<![\p{L}\p{N}:.])(\p{N}+) ?(?:times?|days|sessions|min(?:ute)?s?|مرات|مره|ايام|دقيقه|دقايق|دقاءق)(?: (?:(?:a|per|each|in the|في|ف|كل) ?)?(?:week|day|ب?(?:ال)?اسبوع|(?:ال)?يوم))?(?!\p{L})/gu;

/** What a message counts, and a change has no use for. */
export function uncounted(resultOf: () => CoachLocalResult, message: Message): readonly RegExpMatchArray[] {
  const counted = [...message.text.matchAll(COUNTED)];
  const result = counted.length > 0 ? resultOf() : undefined;
  if (!result || !changesAnything(result)) return [];
  const used = numbersOf(result, message.profile);
  // Of "5 days are too many, make it 3" only the 3 is wished for.
  const { numbers } = detailsOf(message);
  return counted.filter(([, number]) => numbers.includes(Number(number)) && !used.has(Number(number)));
}

/** All that a change holds and says, to look for what a message names. */
export function saidBy(result: CoachLocalResult): string {
  const { proposal, hints, settings, actions, engine, swap, explanation } = result;
  const changes = [proposal?.patch, hints, settings, actions?.actions, actions?.lines, engine, swap];
  return JSON.stringify([...changes, explanation.en]);
}

function numbersOf(
  result: CoachLocalResult,
  { daysPerWeek, durationMinutes }: Message['profile'],
  said = saidBy(result),
): ReadonlySet<number> {
  const named = (said.replace(TIMES_AND_IDS, ' $1 ').match(/\d+(?:\.\d+)?/g) ?? []).map(Number);
  // "5 days, but not Monday."
  const days = /"weekdays":\[([\d,]+)\]/.exec(said)?.[1]?.split(',').length ?? 0;
  const free = /"restDays":\[([^\]]+)\]/.exec(said)?.[1]?.split(',').length ?? 0;
  return new Set(
    [...named, days, free, daysPerWeek, durationMinutes, Number(result.end)].flatMap((number) => [
      number,
      number / 7,
      number / 30,
      number / 60,
      number - 12,
      Math.abs(number - durationMinutes),
    ]),
  );
}

function usedOf(result: CoachLocalResult, message: Message): readonly boolean[] {
  const said = saidBy(result);
  const told = normalizeSearch(said);
  const { numbers, weekdays, exercises, names } = namedIn(message);
  const used = numbersOf(result, message.profile, said);
  return [
    ...numbers.map((number) => used.has(number)),
    ...(weekdays.length > 0 ? [WEEKDAYS.test(told)] : []),
    ...exercises.map(({ id, kind }) => told.includes(kind) || told.includes(id)),
    ...names.map((name) => told.includes(name)),
  ];
}

/** Of when something ends only the day is ever named, and of what is called "wger_12" no number. */
const TIMES_AND_IDS = /\d{4}-\d{2}-(\d{2})T[\d:.]+Z|[a-z]+_\d+|"id":"[^"]*"/g;

const namedIn = onceEach((message: Message) => {
  const { text, muscles } = message;
  const { numbers, weekdays } = detailsOf(message);
  const exercises = usualExercisesIn(text);
  const names = [...(exercises.length > 0 ? [] : [...muscles, ...equipmentIn(text)]), ...knownFoodsIn(text)];
  return { numbers, weekdays, exercises, names };
});

/** That a change, written in small letters, holds for certain days. */
export const WEEKDAYS =
  /"weekdays":\[|"restdays":\["|"makeupday":"|(?:mon|tues|wednes|thurs|fri|satur|sun)day/;
