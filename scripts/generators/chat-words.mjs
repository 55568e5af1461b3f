import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from '../root.mjs';
import { load } from './source-files.mjs';

const CHAT = 'apps/mobile/src/domain/coach/chat';
const DATA = 'apps/mobile/data';
const FEWEST = { arabic: 4, english: 3 };
/** So many words that sound alike are told apart by their vowels; rarer ones aren't meant. */
const MOST_ALIKE = 10;

/** The words that people write to the chat, by which it knows Arabic in Latin letters. */
export const chatWords = {
  name: 'chat-words',
  inputs: () => [...exampleFiles(), `${CHAT}/word-sounds.ts`],
  async make() {
    const [{ soundOf, ARABIC_IN_LATIN }, { normalizeSearch }] = await Promise.all([
      load(`${CHAT}/word-sounds.ts`),
      load('packages/exercise-catalog/src/index.ts'),
    ]);
    const counts = { arabic: new Map(), english: new Map(), latin: new Map() };
    const count = (words, word) => words.set(word, (words.get(word) ?? 0) + 1);
    for (const text of examples().map(normalizeSearch)) {
      const isLatin = !/[ء-ي]/.test(text);
      for (const word of text.match(/(?<![\p{L}\d'])[\p{L}\d']*\p{L}[\p{L}\d']*/gu) ?? []) {
        if (!isLatin) {
          if (/^[ء-ي]+$/.test(word)) {
            count(counts.arabic, word);
            if (/^ال..../.test(word)) count(counts.arabic, word.slice(2));
          }
        } else count(ARABIC_IN_LATIN.test(text) ? counts.latin : counts.english, word);
      }
    }
    const usual = (words, least, isMeant = () => true) =>
      [...words]
        .filter(([word, times]) => times >= least && isMeant(word, times))
        .sort(([a, m], [b, n]) => n - m || (a < b ? -1 : 1))
        .map(([word]) => word);
    const isEnglish = (word, times) => times > 0.7 * (counts.latin.get(word) ?? 0);
    const bySound = (words, most) => {
      const alike = new Map();
      for (const word of words) {
        const { consonants } = soundOf(word);
        const others = alike.get(consonants) ?? [];
        if (others.length < most) alike.set(consonants, [...others, word]);
      }
      return [...alike].map(([sound, found]) => `${sound} ${found.join(' ')}`).sort();
    };
    const arabic = bySound(usual(counts.arabic, FEWEST.arabic), MOST_ALIKE);
    const english = bySound(usual(counts.english, FEWEST.english, isEnglish), Number.POSITIVE_INFINITY);
    return {
      [`${CHAT}/known-words.generated.ts`]: `/** Each line begins with the consonants that its words share; the most usual word comes first. */
export const ARABIC_WORDS = ${JSON.stringify(arabic.join('\n'))};
export const ENGLISH_WORDS = ${JSON.stringify(english.join('\n'))};
`,
    };
  },
};

const exampleFiles = () =>
  ['wishes', 'dangers'].flatMap((subject) =>
    readdirSync(join(ROOT, DATA, subject)).map((name) => `${DATA}/${subject}/${name}`),
  );

const examples = () =>
  exampleFiles().flatMap((path) => {
    const lines = readFileSync(join(ROOT, path), 'utf8').trimEnd().split('\n');
    return [...new Set(lines)].map((line) => line.slice(line.indexOf('\t') + 1));
  });
