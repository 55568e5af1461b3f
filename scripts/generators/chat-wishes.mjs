import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { ROOT } from '../root.mjs';
import { load } from './source-files.mjs';

const EXAMPLES = 'apps/mobile/data/wishes';
const CHAT = 'apps/mobile/src/domain/chat';
const MODULE = `${CHAT}/wishes/learned.generated.ts`;

/** What the coach chat learns from examples of how people say what they wish. */
export const chatWishes = {
  name: 'chat-wishes',
  takes: 'the chat learns its examples anew, for some 20 seconds',
  inputs: () => [
    ...exampleFiles(),
    ...['pieces', 'train', 'learned'].map((name) => `${CHAT}/wishes/${name}.ts`),
    ...['fold-message', 'arabizi', 'number-words'].map((name) => `${CHAT}/${name}.ts`),
  ],
  async make() {
    const [{ train }, { pack }, { foldMessage }] = await Promise.all(
      ['wishes/train', 'wishes/learned', 'fold-message'].map((name) => load(`${CHAT}/${name}.ts`)),
    );
    const examples = (await Promise.all(exampleFiles().map(examplesIn))).flat();
    const learned = pack(train(examples.map(({ wish, text }) => ({ wish, text: foldMessage(text) }))));
    const text = `import type { Packed } from './learned';

export const LEARNED: Packed = ${JSON.stringify(learned)};
`;
    return { [MODULE]: text };
  },
};

const exampleFiles = () => readdirSync(join(ROOT, EXAMPLES)).map((name) => `${EXAMPLES}/${name}`);

/** Each line holds a wish and, after a tab, how somebody said it. */
async function examplesIn(path) {
  const lines = (await readFile(join(ROOT, path), 'utf8')).trimEnd().split('\n');
  return lines.map((line) => {
    const [wish, text] = line.split('\t');
    return { wish, text };
  });
}
