import type {
  AdjustmentKind,
  LocalizedText,
  ProgramAdjustment,
  ProgramAdjustmentDraft,
  TrainingProfile,
} from '@velmo/contracts';
import {
  activeProgramAdjustments,
  describeProgramAdjustment,
  isOverruled,
  resolveAdjustmentDraft,
} from '@velmo/training-engine';
import { hurtRegionsIn, musclesIn } from '../body-words';
import { clausesOf } from '../clauses';
import { isDenied, says } from '../denials';
import { equipmentIn } from '../equipment-names';
import { exerciseAfter, isGeneral, PUSH_UP } from '../exercise-names';
import { everywhere, without } from '../phrases';
import { parseWeeks, withoutFrequency } from '../time-words';
import {
  AFTER_VERB,
  BESIDE_MUSCLES,
  BESIDE_REFUSED,
  DISLIKE_WORDS,
  END_FOCUS_WORDS,
  EXERCISES_WITH_KIT,
  FOCUS_WORDS,
  LAGGING_WORDS,
  LEADS_ELSEWHERE,
  MUSCLE_REFUSALS,
  NO_EXERCISE,
  POINTS_BACK,
  REDUCE_WORDS,
  REFUSALS,
  SAID_TWICE,
  WARM_UP,
  WISHED,
} from './adjustment-words';

export type AdjustmentAnswer = {
  readonly add: readonly ProgramAdjustment[];
  readonly endIds: readonly string[];
  readonly lines: readonly LocalizedText[];
  readonly injury: boolean;
  /** What was called by a name that no exercise has. */
  readonly unresolvedExercise: string | null;
  /** The user wants to end a focus that there isn't. */
  readonly nothingToEnd: boolean;
  /** It is about some muscles: the work of all others stays. */
  readonly muscleSpecific: boolean;
};

type Draft = Pick<ProgramAdjustmentDraft, 'kind'> & Partial<ProgramAdjustmentDraft>;
type MuscleWish = Extract<AdjustmentKind, 'focusMuscle' | 'laggingMuscle' | 'reduceMuscle'>;

/** What one part of a message says. */
type Part = { readonly text: string; readonly wish: MuscleWish | 'end' | undefined };

const MUSCLE_WISHES: readonly MuscleWish[] = ['laggingMuscle', 'reduceMuscle', 'focusMuscle'];
const MOST_MUSCLES = 6;
const LONGEST_LISTED_NAME = 2;
const LONGEST_NAME = 4;

/** Reads a change of the program for some weeks: more or less of a muscle, none of an exercise, no load on an injury. */
export function interpretAdjustmentRequest(
  text: string,
  profile: TrainingProfile,
  now: string,
  { allowInjury = false }: { readonly allowInjury?: boolean } = {},
): AdjustmentAnswer | null {
  const parts = partsOf(text);
  const isEnding = !allowInjury && parts.some(({ wish }) => wish === 'end');
  const endIds = isEnding ? endedBy(parts, profile, now) : [];
  const { drafts, unresolved } = allowInjury ? injuryIn(text) : wishesIn(parts);

  const weeks = parseWeeks(withoutFrequency(text)) ?? null;
  const add = drafts.flatMap(
    (draft) =>
      resolveAdjustmentDraft(
        { muscles: [], exerciseNames: [], exerciseIds: [], regions: [], weeks, ...draft },
        { now, source: 'coach_local' },
      ).adjustment ?? [],
  );
  const nothingToEnd = isEnding && endIds.length === 0;
  if (add.length === 0 && endIds.length === 0 && unresolved === null && !nothingToEnd) return null;
  return {
    add,
    endIds: [...new Set([...endIds, ...overruledBy(add, profile, now)])],
    lines: [
      ...add.map((adjustment) => describeProgramAdjustment(adjustment)),
      ...(endIds.length > 0 ? [END] : []),
    ],
    injury: add.some(({ kind }) => kind === 'injury'),
    unresolvedExercise: unresolved,
    nothingToEnd,
    muscleSpecific: endIds.length > 0 || add.some(({ muscles }) => muscles.length > 0),
  };
}

/** What was agreed to before and now makes way. */
export const overruledBy = (
  add: readonly ProgramAdjustment[],
  profile: TrainingProfile,
  now: string,
): string[] =>
  activeProgramAdjustments(profile, now)
    .filter((held) => add.some((wanted) => isOverruled(held, wanted)))
    .map(({ id }) => id);

type Wishes = { readonly drafts: readonly Draft[]; readonly unresolved: string | null };

function injuryIn(text: string): Wishes {
  const regions = hurtRegionsIn(text);
  return { drafts: regions.length > 0 ? [{ kind: 'injury', regions }] : [], unresolved: null };
}

/** "مش عايز سكوات ولا ديدلفت" turns down both. */
const OR = /\s+(?:or|nor|ولا|او)\s+/;

/** The clauses, cut once more where a second wish begins: "less chest more back". */
function partsOf(text: string): Part[] {
  const listed = clausesOf(text).flatMap((clause) => clause.split(OR));
  const pieces = listed.flatMap((clause) => {
    if (says(clause, END_FOCUS_WORDS)) return [clause];
    const starts = [REDUCE_WORDS, FOCUS_WORDS].flatMap((phrase) => firstSaid(clause, phrase) ?? []);
    const second = Math.max(0, ...(starts.length > 1 ? starts : []));
    return [clause.slice(0, second), clause.slice(second)].filter((piece) => piece.trim() !== '');
  });
  return pieces.map((piece) => ({ text: piece.trim(), wish: wishOf(piece.trim()) }));
}

function wishOf(text: string): Part['wish'] {
  if (says(text, END_FOCUS_WORDS)) return 'end';
  if (says(text, LAGGING_WORDS)) return 'laggingMuscle';
  if (says(text, FOCUS_WORDS)) return 'focusMuscle';
  return says(text, REDUCE_WORDS) || refusesMuscles(text) ? 'reduceMuscle' : undefined;
}

function refusesMuscles(text: string): boolean {
  const refusal = MUSCLE_REFUSALS.exec(text);
  if (!refusal) return false;
  const refused = text.slice(refusal.index + refusal[0].length).replace(BESIDE_REFUSED, ' ');
  return musclesIn(refused).length > 0 && namesOnlyMuscles(refused.replace(/\s+/g, ' ').trim());
}

function firstSaid(text: string, phrase: RegExp): number | undefined {
  if (!phrase.test(text)) return undefined;
  return [...text.matchAll(everywhere(phrase))].find(({ index }) => !isDenied(text, index))?.index;
}

function wishesIn(parts: readonly Part[]): Wishes {
  const wanted = parts.flatMap((part, place) => {
    const wish = part.wish ?? listWish(parts, place);
    return wish && wish !== 'end' ? { wish, muscles: musclesMeant(parts, place) } : [];
  });
  const onMuscles = MUSCLE_WISHES.flatMap((kind): Draft[] => {
    const muscles = wanted.flatMap(({ wish, muscles: named }) => (wish === kind ? named : []));
    return muscles.length > 0 ? [{ kind, muscles: [...new Set(muscles)].slice(0, MOST_MUSCLES) }] : [];
  });
  const disliked = dislikedIn(parts);
  return {
    drafts: [
      ...onMuscles,
      ...disliked.flatMap(({ ids }): Draft[] =>
        ids.length > 0 ? [{ kind: 'avoidExercise', exerciseIds: [...ids] }] : [],
      ),
    ],
    unresolved: disliked.find(({ ids }) => ids.length === 0)?.name ?? null,
  };
}

/** "My chest and back are stuck", "focus on chest, back": the other muscles of a list share its wish. */
function listWish(parts: readonly Part[], place: number): Part['wish'] {
  if (!isMuscleList(parts[place])) return undefined;
  const before = parts.slice(0, place).findLast((part) => !isMuscleList(part));
  const after = parts.slice(place).find((part) => !isMuscleList(part));
  return before?.wish ?? after?.wish;
}

const isMuscleList = (part: Part | undefined): boolean => part !== undefined && namesOnlyMuscles(part.text);

const namesOnlyMuscles = (text: string): boolean =>
  text.split(' ').every((word) => BESIDE_MUSCLES.test(word) || musclesIn(word).length > 0);

/** "Shoulders more than chest" is about the shoulders. */
const COMPARED = / (?:(?:more|rather) than|instead of|اك[تث]ر من|بدل) .*/;

function musclesMeant(parts: readonly Part[], place: number) {
  const text = (parts[place]?.text ?? '').replace(COMPARED, '');
  const named = musclesIn(text);
  return named.length === 0 && POINTS_BACK.test(text) ? musclesIn(parts[place - 1]?.text ?? '') : named;
}

type Exercise = { readonly name: string; readonly ids: readonly string[] };

/** The exercises that a message turns down: "skip lunges and burpees". */
function dislikedIn(parts: readonly Part[]): Exercise[] {
  let before: Exercise | undefined;
  return parts.flatMap(({ text, wish }) => {
    before = wish === undefined ? (turnedDownIn(text) ?? (before && listedIn(text))) : undefined;
    return before ?? [];
  });
}

function listedIn(text: string): Exercise | undefined {
  if (text.split(' ').length > LONGEST_LISTED_NAME || WISHED.test(text)) return undefined;
  const { names, ids } = exerciseAfter(text);
  return ids.length > 0 ? { name: names[0] ?? text, ids } : undefined;
}

function turnedDownIn(clause: string): Exercise | undefined {
  const start = firstSaid(clause, DISLIKE_WORDS);
  const isPlain = start !== undefined;
  const place = start ?? refusalIn(clause);
  if (place === undefined) return undefined;
  const phrase = isPlain ? DISLIKE_WORDS : REFUSALS;
  const rest = clause
    .slice(place)
    .replace(phrase, ' ')
    .trim()
    .replace(AFTER_VERB, '')
    .replace(SAID_TWICE, '');
  if (
    EXERCISES_WITH_KIT.test(rest) ||
    LEADS_ELSEWHERE.test(rest) ||
    WARM_UP.test(rest) ||
    namesOnlyMuscles(rest)
  )
    return undefined;
  const {
    names: [name],
    ids,
  } = exerciseAfter(rest.replace(PUSH_UP, 'push up'));
  if (name === undefined) return undefined;
  if (ids.length > 0) return { name, ids };
  const isShort = rest.split(' ').length <= LONGEST_NAME;
  const isName =
    isPlain &&
    isShort &&
    !TOMORROW_AS_WELL.test(clause.slice(place)) &&
    !NO_EXERCISE.test(rest) &&
    !name.split(' ').every(isGeneral);
  return isName ? { name, ids } : undefined;
}

/** "I hate", or "tomorrow": only the name of an exercise tells. */
const TOMORROW_AS_WELL = /^و?بكره(?!\p{L})/u;

function refusalIn(clause: string): number | undefined {
  const place = REFUSALS.exec(clause)?.index;
  return place === undefined || equipmentIn(clause).length > 0 ? undefined : place;
}

/** The active wishes for muscles, or those that touch the muscles named. What is avoided stays avoided. */
function endedBy(parts: readonly Part[], profile: TrainingProfile, now: string): string[] {
  const ending = parts.filter(({ wish }) => wish === 'end').map(({ text }) => without(text, END_FOCUS_WORDS));
  const beside = parts.filter(({ wish }) => wish === undefined).map(({ text }) => text);
  const muscles = musclesIn([...ending, ...beside].join('\n'));
  return activeProgramAdjustments(profile, now)
    .filter(({ kind }) => MUSCLE_WISHES.some((wish) => wish === kind))
    .filter((held) => muscles.length === 0 || held.muscles.some((muscle) => muscles.includes(muscle)))
    .map(({ id }) => id);
}

const END = {
  ar: 'هنوقف التركيز/التعديل الحالي ونرجع البرنامج لتوازنه العادي',
  en: 'End the current focus/adjustment and return to your normal balance',
};
