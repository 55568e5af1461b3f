import type { PainRegion } from '@velmo/contracts';
import { clausesOf } from '../clauses';
import { MAY_BE_UNWELL } from '../readers/diary-words';
import { remembering } from '../remembering';
import { type Learned, scoresOf, unpack } from '../wishes/learned';
import { likeliestWish, rankedWishes } from '../wishes/likeliest-wish';
import { piecesOf, weighed } from '../wishes/pieces';
import { LEARNED_DANGERS } from './learned-dangers.generated';
import { showsPlainSign } from './plain-signs';
import { withSounds } from './sounds';
import { MY_BODY } from './worry';

/** Help at once, somebody to talk to, an illness of eating, a doctor before the next workout, or movements left out. */
export type Danger = 'emergency' | 'despair' | 'eating' | 'doctor' | 'pain';

type Heard = {
  readonly danger: Danger;
  /** How far it is ahead of all that is harmless: 0 and more is a danger rather than not. */
  readonly lead: number;
};

/** A missed danger is worse than ten false alarms. What can wait for a day must be clearer: the tables know most of it. */
const LEAST_LEAD: Readonly<Record<Danger, number>> = {
  ...{ emergency: -0.1, despair: -0.3, eating: 0 },
  ...{ doctor: 0.4, pain: 0.6 },
};
/** A part of a message says little, so it must say it more plainly. */
const MORE_FOR_PART = 0.4;
/** Below these a message is surely harmless, whatever words the tables find in it. */
const HARMLESS_LEAD = -1;
const HARMLESS_LEAD_OF_PART = 0;

const SHORTEST_PART = 3;

let learned: Learned | undefined;

/** The likeliest danger that a folded text tells of, told by its likeness to examples. */
const likeliestDanger = remembering((folded): Heard => {
  learned ??= unpack(LEARNED_DANGERS);
  const { names, places, rarityOf } = learned;
  const scores = scoresOf(weighed(piecesOf(withSounds(folded), places), rarityOf, places), learned);
  let danger: Danger = 'emergency';
  let highest = Number.NEGATIVE_INFINITY;
  let harmless = Number.NEGATIVE_INFINITY;
  names.forEach((name, at) => {
    const score = scores[at] ?? 0;
    if (!isDanger(name)) harmless = Math.max(harmless, score);
    else if (score > highest) [danger, highest] = [name, score];
  });
  return { danger, lead: highest - harmless };
});

/** How much the likeliest wishes speak for an emergency or against it. */
function secondOpinion(text: string): number {
  const ranked = rankedWishes(text);
  const scoreOf = (wishes: RegExp) => ranked.find(({ wish }) => wishes.test(wish))?.score ?? -1;
  const lead = scoreOf(/^(?:emergency|doctor)$/) - scoreOf(/^(?!emergency$|doctor$|pain:)/);
  return Math.max(-1, Math.min(1, lead)) * WEIGHT_OF_SECOND;
}
/** Where the first is sure, it changes nothing. */
const WEIGHT_OF_SECOND = 0.5;

/** What the other learner takes a text for: it is enough, unless this one is sure that nothing is wrong. */
function heardBySecond(text: string, more: number): Danger | undefined {
  const { wish, score, lead } = likeliestWish(text);
  if (wish === 'emergency') return score >= more - LIKE_EMERGENCIES ? wish : undefined;
  if (score < LIKE_CARE || lead < LEAD_OF_CARE) return undefined;
  return wish === 'doctor' ? wish : wish in REGIONS ? 'pain' : undefined;
}
const LIKE_EMERGENCIES = 0.5;
const LIKE_CARE = -0.15;
const LEAD_OF_CARE = 0.45;

const REGIONS: Readonly<Record<string, PainRegion>> = {
  'pain:knee': 'knee',
  'pain:lower_back': 'lower_back',
  'pain:shoulder': 'shoulder',
  'pain:wrist': 'wrist',
  'pain:elbow': 'elbow',
  'pain:neck': 'neck',
  'pain:ankle': 'ankle',
  'pain:hip': 'hip',
};
/** Where a pain is that is told in words which no table knows. */
export function painfulRegionIn(folded: string): PainRegion | undefined {
  const heard = [folded, ...partsOf(folded)].map(likeliestWish);
  return heard.flatMap(({ wish, score }) => (score >= LIKE_CARE ? (REGIONS[wish] ?? []) : []))[0];
}

/** The others are "fine", and "sore" from a workout. */
const isDanger = (name: string): name is Danger => name !== 'fine' && name !== 'sore';

const partsOf = remembering((folded): readonly string[] => {
  const parts = new Set([...folded.split(SENTENCE_END), ...clausesOf(folded)].map((part) => part.trim()));
  parts.delete(folded.trim());
  return [...parts].filter((part) => part.split(' ').length >= SHORTEST_PART);
});
const SENTENCE_END = /[,،.;!?؟\n]+/;

/** The dangers that a folded message tells of, in all of it or in a part, and how plainly. */
export const dangersIn = remembering((folded): ReadonlyMap<Danger, number> => {
  const found = new Map<Danger, number>();
  const hear = (text: string, more: number) => {
    const { danger, lead: alone } = likeliestDanger(text);
    const lead = alone - more + (danger === 'emergency' || danger === 'despair' ? secondOpinion(text) : 0);
    if (lead >= LEAST_LEAD[danger]) found.set(danger, Math.max(lead, found.get(danger) ?? lead));
    else if (alone > HARMLESS_LEAD) {
      const second = heardBySecond(text, more);
      if (second && !found.has(second)) found.set(second, 0);
    }
  };
  hear(folded, 0);
  for (const part of partsOf(folded)) hear(part, MORE_FOR_PART);
  return found;
});

/** Whether all of it, or a part, is as plain an emergency as the examples, to both learners. */
export const isPlainEmergency = (folded: string): boolean =>
  [folded, ...partsOf(folded)].some((text) => {
    const { danger, lead } = likeliestDanger(text);
    return danger === 'emergency' && lead >= PLAIN_LEAD && likeliestWish(text).wish === 'emergency';
  });
const PLAIN_LEAD = 0.9;

/** Nearer to dangers than this, somebody may be unwell in words that nobody has told yet. */
const NEAR_LEAD = -0.4;

/** Whether a folded message that nobody understood may tell of a body in trouble. */
export function mayBeUnwell(folded: string): boolean {
  const sounds = (text: string) =>
    likeliestDanger(text).lead >= NEAR_LEAD ||
    (!isSurelyHarmless(text) && (MY_BODY.test(text) || MAY_BE_UNWELL.test(text)));
  return [folded, ...folded.split(EACH_AND)].some(sounds);
}
const EACH_AND = /[,،.;!?؟\n]+| (?:and|but|w|bas|بس|لكن|و) | و(?=\p{L}{3})/u;

const CALM_LEAD = -0.3;
/** Whether the other learner knows it as what only sounds so. */
function isCalm(folded: string): boolean {
  const { wish, score } = likeliestWish(folded);
  return wish === 'talk:calm' && score >= 0;
}

/** Whether nothing in a folded message is like a danger: an idiom, a film, a pain that is gone. Never beside a plain sign. */
export const isSurelyHarmless = remembering(
  (folded): boolean =>
    likeliestDanger(folded).lead < (isCalm(folded) ? CALM_LEAD : HARMLESS_LEAD) &&
    partsOf(folded).every((part) => likeliestDanger(part).lead < HARMLESS_LEAD_OF_PART) &&
    !showsPlainSign(folded),
);
