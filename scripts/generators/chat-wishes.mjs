import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { ROOT } from '../root.mjs';
import { load } from './source-files.mjs';

const CHAT = 'apps/mobile/src/domain/coach/chat';
const LEARNER = [
  'wishes/pieces',
  'wishes/train',
  'wishes/learned',
  'fold-message',
  'arabizi',
  'number-words',
  'word-sounds',
  'known-words.generated',
];

/** By which it knows the kinds of what is named. */
const NAMES = ['wishes/kinds', 'body-words', 'exercise-nicknames', 'actions/weekday-requests'];

/** What the coach chat learns from examples of how people say what they wish. */
export const chatWishes = {
  name: 'chat-wishes',
  takes: 'the chat learns its examples anew, for some 20 seconds',
  inputs: () => [...exampleFiles('wishes'), ...[...LEARNER, ...NAMES].map(moduleOf)],
  async make() {
    const [{ train }, { pack }, { foldMessage }, { withKinds, wishTold }] = await loaded(
      ...['wishes/train', 'wishes/learned', 'fold-message', 'wishes/kinds'],
    );
    const examples = (await examplesOf('wishes', foldMessage)).map(({ wish, text }) => ({
      wish: wishTold(wish, text),
      text: withKinds(text),
    }));
    const learned = pack(train(examples));
    return { [`${CHAT}/wishes/learned.generated.ts`]: packed('LEARNED', './learned', learned) };
  },
};

const DANGER_PLACES = 1 << 15;
/** There are few dangers, so a larger share of what speaks for each counts. */
const KEPT_OF_DANGERS = 0.4;

/** How it hears danger. It learns that by itself, so that no new wish can make it hear less. */
export const chatDangers = {
  name: 'chat-dangers',
  takes: 'the chat learns anew what sounds dangerous, for some seconds',
  inputs: () => [...exampleFiles('dangers'), ...[...LEARNER, 'danger/sounds'].map(moduleOf)],
  async make() {
    const [{ train }, { pack }, { foldMessage }, { withSounds }] = await loaded(
      ...['wishes/train', 'wishes/learned', 'fold-message', 'danger/sounds'],
    );
    const examples = await examplesOf('dangers', (text) => withSounds(foldMessage(text)));
    const learned = pack(train(examples, { places: DANGER_PLACES }), KEPT_OF_DANGERS);
    return {
      [`${CHAT}/danger/learned-dangers.generated.ts`]: packed(
        'LEARNED_DANGERS',
        '../wishes/learned',
        learned,
      ),
    };
  },
};

const moduleOf = (name) => `${CHAT}/${name}.ts`;
const loaded = (...names) => Promise.all(names.map((name) => load(moduleOf(name))));

const packed = (name, types, learned) => `import type { Packed } from '${types}';

export const ${name}: Packed = ${JSON.stringify(learned)};
`;

const folderOf = (subject) => `apps/mobile/data/${subject}`;
const exampleFiles = (subject) =>
  readdirSync(join(ROOT, folderOf(subject))).map((name) => `${folderOf(subject)}/${name}`);

/** Each line holds a wish or a danger and, after a tab, how somebody said it. */
async function examplesOf(subject, prepared) {
  const files = exampleFiles(subject).map((path) => readFile(join(ROOT, path), 'utf8'));
  const lines = (await Promise.all(files)).flatMap((text) => text.trimEnd().split('\n'));
  return lines.map((line) => {
    const [wish, text] = line.split('\t');
    return { wish, text: prepared(text) };
  });
}
