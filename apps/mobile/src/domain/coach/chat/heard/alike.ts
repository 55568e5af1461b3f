import { wishWith } from './wishes';

/** Before the id of a wish it stands for what is done where that is turned down. */
export const CONTRARY = '!';

/** Of these, what else is said tells which one is meant. */
const KINDS: readonly RegExp[] = [
  /^(?:easy|alleasy|heavyload|loadof)$/,
  /^(?:hard|allhard|lightload|loadof)$/,
  // "Enough focus on the chest" ends it.
  /^(?:asbefore|lessmuscle|grow.*)$/,
  // What is in force is listed to be ended.
  /^(?:asbefore|running)$/,
  // What there is to eat, and what is left of it, stand in one answer.
  /^(?:place:targets|number:(?:protein|calories))$/,
  /^number:(?:weight|goal)$/,
  // "Put on muscle" is both.
  /^(?:size|gain)$/,
  /^talk:/,
  // "I can't do incline push-ups."
  /^(?:hard|exclude)$/,
  // "5 days, but Friday off."
  /^(?:days|weekdays)$/,
];
/** Who is away tells what is there. */
const KIT = /^(?:nokit|missing|havekit|onlykit)$/;

/** Two labels of one wish, or two kinds of talk, are no rivals. */
export function isAlike(one: string, other: string): boolean {
  const [a, b] = [one.replace(CONTRARY, ''), other.replace(CONTRARY, '')];
  if (a === b || (KIT.test(a) && KIT.test(b) && [a, b].includes('nokit'))) return true;
  if (KINDS.some((kind) => kind.test(a) && kind.test(b))) return true;
  const wish = wishWith(a);
  return wish !== undefined && wish === wishWith(b);
}

/** One record reads all of these, yet "more protein, fewer carbs" are two wishes. */
const OF_FOOD = /^(?:protein|carbs|diet|kitchen|mealsize|mealsaday|quickfood|cheapfood|morefoodvariety)$/;
/** Two questions want two answers, and two pages are two ways. */
const OWN_ANSWER = /^(?:talk:ask:|place:|number:|why|what|nextworkout$|week$|memory$|foodfacts$|wrongset$)/;

/** Whether neighbours in a message speak of one wish. */
export const areOneWish = (one: string, other: string): boolean =>
  one === other ||
  (isAlike(one, other) &&
    !(OF_FOOD.test(one) && OF_FOOD.test(other)) &&
    !(OWN_ANSWER.test(one) || OWN_ANSWER.test(other)));
