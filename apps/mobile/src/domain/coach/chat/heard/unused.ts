/*
 * Lists what a message names that a result makes no use of. The result's changes and its English
 * explanation become one folded text, in which names are looked up as substrings, numbers by value
 * and weekdays by one pattern. A result that changes nothing gives an empty list.
 */
import { equipmentIn } from '../equipment-names';
import { usualExercisesIn } from '../exercise-nicknames';
import { foldMessage } from '../fold-message';
import type { CoachLocalResult } from '../local-result';
import type { Message } from '../reading';
import { detailsOf } from './details';
import { knownFoodsIn } from './foods';
import { changesAnything } from './is-same';

/** What a message names and a change of something else has no use for: a number, a day, an exercise, a muscle, kit or a food. */
export function unusedBy(result: CoachLocalResult, message: Message): readonly string[] {
  if (!changesAnything(result)) return [];
  const { proposal, hints, settings, actions, engine, swap, explanation, end } = result;
  const changes = [proposal?.patch, hints, settings, actions?.actions, actions?.lines, engine, swap];
  const told = foldMessage(JSON.stringify([...changes, explanation.en]));
  const { profile, text, muscles } = message;
  const { numbers, weekdays } = detailsOf(message);
  const { daysPerWeek, durationMinutes } = profile;
  // A number also counts as used in another unit or as a difference: 14 in the result covers 2
  // through 14 / 7, and 45 covers 10 when workouts take 55 minutes.
  const used = new Set(
    [...(told.match(/\d+(?:\.\d+)?/g) ?? []).map(Number), daysPerWeek, durationMinutes, Number(end)].flatMap(
      (number) => [
        number,
        number / 7,
        number / 30,
        number / 60,
        number - 12,
        Math.abs(number - durationMinutes),
      ],
    ),
  );
  const exercises = usualExercisesIn(text).flatMap(({ id, kind }) => (told.includes(kind) ? [] : id));
  // Beside a named exercise, muscles and kit are left out of the count.
  const isOfExercise = usualExercisesIn(text).length > 0;
  return [
    ...numbers.filter((number) => !used.has(number)).map(String),
    ...(weekdays.length > 0 && !WEEKDAYS.test(told) ? ['weekdays'] : []),
    ...[
      ...exercises,
      ...(isOfExercise ? [] : [...muscles, ...equipmentIn(text)]),
      ...knownFoodsIn(text),
    ].filter((name) => !told.includes(name)),
  ];
}
/**
 * An empty weekday list matches, but rest days need a first entry in quotes.
 */
const WEEKDAYS = /"weekdays":\[|"restdays":\["|"makeupday":"|(?:mon|tues|wednes|thurs|fri|satur|sun)day/;
