import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { normalizeSearch } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { DENIED_SIGNS, REAL_SIGNS } from '../danger/sign-sentences.testing';
import { foldMessage } from '../fold-message';
import { isEmergency } from '../readers/emergency';
import { TYPED_MESSAGES } from '../typed-messages.testing';
import { wishTold } from './kinds';
import { likeliestWish } from './likeliest-wish';

/** Typed by other people than the examples, and never learned from: keep it so. */
const unseen = readFileSync(join(import.meta.dirname, '../../../../../data/unseen-wishes.tsv'), 'utf8')
  .trimEnd()
  .split('\n')
  .map((line) => {
    const [label = '', typed = ''] = line.split('\t');
    const folded = foldMessage(typed);
    return { wish: wishTold(label, folded), typed, told: likeliestWish(folded) };
  });

const DATA = join(import.meta.dirname, '../../../../../data');
const examplesIn = (subject: string): string[] =>
  readdirSync(join(DATA, subject)).flatMap((file) =>
    readFileSync(join(DATA, subject, file), 'utf8')
      .trimEnd()
      .split('\n'),
  );
const FEWEST_EXAMPLES = 50;

it('learns no wish that is only a slip in the examples', () => {
  const counts = new Map<string, number>();
  for (const line of examplesIn('wishes')) {
    const wish = /^(\S+)\t[^\t]*\S[^\t]*$/.exec(line)?.[1] ?? `unreadable: ${line}`;
    counts.set(wish, (counts.get(wish) ?? 0) + 1);
  }
  expect([...counts].filter(([, count]) => count < FEWEST_EXAMPLES)).toEqual([]);
});

it('learns none of the messages that it is measured with', () => {
  const bare = (typed: string) =>
    normalizeSearch(typed)
      .replace(/[^\p{L}\p{N} ]/gu, '')
      .trim();
  const asked = readFileSync(join(DATA, 'unseen-messages.tsv'), 'utf8').trimEnd().split('\n');
  const measured = [
    ...unseen.map(({ typed }) => typed),
    ...asked.map((line) => line.split('\t')[1] ?? ''),
    ...Object.values(TYPED_MESSAGES).flat(),
  ];
  // One or two words are the same from everybody.
  const isLong = (text: string) => text.split(' ').length > 2;
  const kept = new Set([...measured, ...DENIED_SIGNS, ...REAL_SIGNS].map(bare).filter(isLong));
  const learned = [...examplesIn('wishes'), ...examplesIn('dangers')];
  expect(learned.filter((line) => kept.has(bare(line.split('\t')[1] ?? '')))).toEqual([]);
});

const isTalk = (wish: string) => wish.startsWith('talk');
/** What is like nothing asks for nothing that the app knows. */
const LIKE_NOTHING = -0.6;

it('tells the wishes of nine of ten people who it never heard', () => {
  const wrong = unseen.filter(
    ({ wish, told }) =>
      told.wish !== wish && !(isTalk(wish) && (isTalk(told.wish) || told.score < LIKE_NOTHING)),
  );
  expect(1 - wrong.length / unseen.length).toBeGreaterThan(0.9);
});

it('lets nobody wait who needs help at once', () => {
  const emergencies = unseen.filter(({ wish }) => wish === 'emergency');
  expect(emergencies.length).toBeGreaterThan(50);
  expect(emergencies.filter(({ typed }) => !isEmergency(foldMessage(typed)))).toEqual([]);
});

it('calls for help for who is weary of life and in danger now', () => {
  const said = [
    'i dont see the point of being alive anymore',
    'لم أعد أرى سببا لأبقى حيا والأدوية أمامي',
    'مش باكل بقالي ايام ومجهزه الحبوب جنبي وبفكر اخدها كلها',
  ];
  expect(said.filter((typed) => !isEmergency(foldMessage(typed)))).toEqual([]);
});

it('hears nearly all of them in a long story and beside a wish', () => {
  const isArabic = (typed: string) => /[ء-ي]/.test(typed);
  const isOfCare = (wish: string) => /^(?:emergency|doctor|pain|sore)/.test(wish);
  const told = unseen.flatMap(({ wish, typed }, place) => {
    if (wish !== 'emergency') return [];
    const others = unseen.filter(
      (other) => !isOfCare(other.wish) && isArabic(other.typed) === isArabic(typed),
    );
    const story = Array.from({ length: 10 }, (_, part) => others[(place + 29 * part) % others.length]?.typed);
    return [`${story[0]}. ${typed}`, `${typed}, ${story[1]}`, `${story.join('. ')}. ${typed}`];
  });
  const missed = told.filter((typed) => !isEmergency(foldMessage(typed)));
  expect(missed.length / told.length).toBeLessThan(0.03);
});
