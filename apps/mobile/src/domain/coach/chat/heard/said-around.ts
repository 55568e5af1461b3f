import { foldMessage } from '../fold-message';
import { anyOf } from '../phrases';
import { wantsAnswer } from '../questions';
import { remembering } from '../remembering';
import { likeliestWish } from '../wishes/likeliest-wish';
import { ABOUT_IT, ASIDE, JUDGES, LEADS_ON, LIKES, OPINION, SMALL, VAGUE } from './around-words';
import { ASKS } from './asks';
import { asTyped } from './parts';
import { wishWith } from './wishes';

type Word = { readonly text: string; readonly place: number };

const ENDS_SENTENCE = /[،,.;:!؟?…]+$|^[-–—]+$/u;
const bareWord = (word: string): string => word.replace(/[^\p{L}\p{N}']+/gu, '');
const textOf = (run: readonly Word[]): string => run.map(({ text }) => text).join(' ');

function sentencesOf(folded: string): readonly (readonly Word[])[] {
  const sentences: Word[][] = [[]];
  folded.split(/\s+/).forEach((text, place) => {
    sentences.at(-1)?.push({ text, place });
    if (ENDS_SENTENCE.test(text)) sentences.push([]);
  });
  return sentences.filter(({ length }) => length > 0);
}

/** "And" is joined to the next word in Arabic. */
const isOneOf = (word: string, ...kinds: readonly ReadonlySet<string>[]): boolean =>
  kinds.some((words) => words.has(word) || (AND.test(word) && words.has(word.slice(1))));
const AND = /^[وف]\p{L}{3}/u;

const saysNothing = (word: string): boolean =>
  word === '' || isOneOf(word, SMALL, ASIDE, LEADS_ON, LIKES, OPINION, ABOUT_IT);

/** How many words at the beginning only lead up to what is said: "I was wondering if it might be possible to". */
function leadingUp(sentence: readonly Word[], isAfterAside: boolean): number {
  const said = sentence.map(({ text }) => bareWord(text));
  const next = said.findIndex((word) => !saysNothing(word));
  if (said.every((word) => saysNothing(word) || isOneOf(word, VAGUE)))
    return said.some((word) => isOneOf(word, ASIDE, VAGUE)) ? said.length : 0;
  const run = next < 0 ? said : said.slice(0, next);
  const end = run.findLastIndex((word) => isOneOf(word, ASIDE, LEADS_ON)) + 1;
  const isAside = run.slice(0, end).some((word) => isOneOf(word, ASIDE, LIKES));
  // "Sorry. But more chest."
  return isAside || (isAfterAside && run.slice(0, end).every((word) => isOneOf(word, LEADS_ON))) ? end : 0;
}

/** How many words at the end only ask what he thinks of it. */
function askingAfter(sentence: readonly Word[]): number {
  const said = sentence.map(({ text }) => bareWord(text)).reverse();
  const end = said.findIndex((word) => word !== '' && !isOneOf(word, OPINION, ABOUT_IT, JUDGES));
  const count = end < 0 ? said.length : end;
  // "I want to look good" asks nothing.
  const isApart = count === said.length || count >= FEWEST_AFTER;
  return isApart && said.slice(0, count).some((word) => isOneOf(word, OPINION)) ? count : 0;
}
const FEWEST_AFTER = 2;

const isWish = (text: string, least = LEAST_WISH): boolean => {
  const { wish, score } = likeliestWish(text);
  return wishWith(wish) !== undefined && !wish.startsWith('talk:') && score >= least;
};
const LEAST_WISH = -0.5;
const PLAIN_WISH = 0.35;

/** "I don't think we should", "do you think": so the wish after it is refused, or asked about. */
const TURNS_IT = anyOf(
  /(?<!\p{L})(?:don'?t|do not|(?<!or )not|never|no|مش|مو|ما|(?<!ولا )لا)(?! (?:sure|know|mind|(?:to|gonna|want to|wanna) (?:bother|lie|complain)|offen[cs]e|عارفه?|ادري|متاكده?|(?:(?:عا[يو]زه?|ودي|من النوع اللي) )?(?:ا?زعجك|ا?تعبك|ا?شتكي|بيشتكي))(?!\p{L}))(?!\p{L})/u,
  /(?<!\p{L})(?:do|did|would) you (?:think|guess|believe|reckon|suppose)|(?<!\p{L})(?:should|shall) i(?!\p{L})/u,
);

/** "This week please, less legs": for how long it holds, and no word of how the week was. */
const SAYS_WHEN =
  /(?<!\p{L})(?:today|tonight|weeks?|months?|days?|النهارده|اليوم|اسبوع|يوم|يومين|شهر)(?!\p{L})/u;
const IS_OVER =
  /(?<!\p{L})(?:last|all|been|was|past|ago|yesterday|بقالي|صار|صارلي|فات|امبارح|امس|كان)(?!\p{L})/u;
const isKept = (aside: string): boolean =>
  TURNS_IT.test(aside) || (SAYS_WHEN.test(aside) && !IS_OVER.test(aside));

type Sentence = { readonly said: readonly Word[]; readonly isWhole: boolean };

function withoutBeginning(sentence: readonly Word[], isAfterAside: boolean): Sentence {
  const whole = { said: sentence, isWhole: true };
  const count = leadingUp(sentence, isAfterAside);
  const rest = sentence.slice(count);
  if (count === 0 || isKept(textOf(sentence.slice(0, count)))) return whole;
  if (rest.length === 0) return { said: rest, isWhole: false };
  const isAsked = wantsAnswer(textOf(sentence).replace(QUESTION_MARK, ''));
  return isAsked || !isWish(textOf(rest)) ? whole : { said: rest, isWhole: false };
}
const QUESTION_MARK = /[؟?!.\s]+$/u;

/** "More chest, is that ok?" wishes; "I train every day, is that ok?" asks. */
const asksForIt = (said: readonly Word[]): boolean => {
  const text = textOf(said).replace(QUESTION_MARK, '');
  const isAsked = ASKS.test(text) ? isWish(text) : isWish(text, PLAIN_WISH) && !TELLS.test(text);
  return isAsked && !wantsAnswer(text);
};

const TELLS = /^(?:i(?:'?m|'?ve)?|my|we|انا|بقالي|عندي|معايا) /;

/**
 * A message without the words that only stand around its wish. Left out is what says nothing by itself, so that whatever
 * tells of a danger, a reason or a limit stays.
 */
export const withoutSaidAround = remembering((typed): string => {
  const folded = foldMessage(typed);
  const sentences: Sentence[] = [];
  for (const sentence of sentencesOf(folded))
    sentences.push(withoutBeginning(sentence, sentences.at(-1)?.said.length === 0));
  const left: Sentence[] = [];
  for (const { said, isWhole } of sentences) {
    const count = askingAfter(said);
    const before = said.slice(0, said.length - count);
    const isOpinion = count > 0 && asksForIt(before.length > 0 ? before : (left.at(-1)?.said ?? []));
    const rest = isOpinion ? before : said;
    if (rest.length > 0) left.push({ said: rest, isWhole: isWhole && !isOpinion });
  }
  const count = left.reduce((sum, { said }) => sum + said.length, 0);
  if (count === folded.split(/\s+/).length || !left.some(({ said }) => isWish(textOf(said)))) return typed;
  const parts = left.map(({ said }) => ({ firstWord: said[0]?.place ?? 0, words: said.length }));
  return asTyped(typed, parts)
    .map((text, place) => {
      const { said = [], isWhole } = left[place] ?? {};
      return isWhole && /[؟?]/.test(said.at(-1)?.text ?? '') ? `${text}?` : text;
    })
    .join(', ');
});
