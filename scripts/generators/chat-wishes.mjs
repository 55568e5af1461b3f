import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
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
  'meanings-by',
];

/** By which it knows the kinds of what is named, and what is meant. */
const NAMES = [
  'wishes/kinds',
  'wishes/wish-words',
  'body-words',
  'exercise-nicknames',
  'actions/weekday-requests',
];

/** What the coach chat learns from examples of how people say what they wish. */
export const chatWishes = {
  name: 'chat-wishes',
  takes: 'the chat learns its examples anew, for some 20 seconds',
  inputs: () => [...exampleFiles('wishes'), ...[...LEARNER, ...NAMES].map(moduleOf)],
  async make() {
    const [{ lessonOf }, { pack }, { foldMessage }, { asLearned, wishTold }] = await loaded(
      ...['wishes/train', 'wishes/learned', 'fold-message', 'wishes/kinds'],
    );
    const examples = (
      await examplesOf(exampleFiles('wishes'), foldMessage, { weight: WEIGHT_OF_SAID.wishes })
    ).map(({ wish, text }) => ({
      wish: wishTold(wish, text),
      text: asLearned(text),
    }));
    const lesson = lessonOf(examples);
    const learned = pack({ ...lesson, votes: await learnedTogether(lesson) });
    return { [`${CHAT}/wishes/learned.generated.ts`]: packed('LEARNED', './learned', learned) };
  },
};

/** Each thread learns some of the wishes; what else is made meanwhile needs the other half of the cores. */
async function learnedTogether(lesson, how = {}) {
  const { joined } = await load(moduleOf('wishes/train'));
  const { length } = lesson.wishes;
  const threads = Math.min(Math.ceil(availableParallelism() / 2), length);
  const start = (thread) => Math.floor((thread * length) / threads);
  const parts = Array.from({ length: threads }, async (_, thread) => {
    const workerData = { lesson, how: { ...how, first: start(thread), end: start(thread + 1) } };
    const learner = new Worker(new URL('train-apart.mjs', import.meta.url), { workerData });
    const [votes] = await once(learner, 'message');
    return votes;
  });
  return joined(await Promise.all(parts), lesson.rarity.length + 1);
}

/** Dangers are told in countless ways: what was learned by heart helps less than with wishes. */
const COST_OF_DANGERS = 0.3;
/** There are few dangers, so a larger share of what speaks for each counts. */
const KEPT_OF_DANGERS = 0.4;

/** Who wishes something is well, unless the wish tells of care. */
const dangerOf = (wish) => /^(?:emergency|doctor|pain|sore)(?=:|$)/.exec(wish)?.[0] ?? 'fine';

/** What is asked about a body has an answer of its own, and is neither a danger nor plainly none. */
const ASKS_OF_BODY =
  /^talk:ask:(?:aftertreatment|chestfat|cramps|dizzy|headache|pcos|periodlate|pregnanttrain|seedoctor|shinsplints|slimmingdrugs)$/;

const READ_FOR_DANGER = ['danger/as-learned', 'danger/sounds', 'danger/meanings', 'danger/meaning-words'];

/** How it hears danger. It learns that by itself, so that no new wish can make it hear less. */
export const chatDangers = {
  name: 'chat-dangers',
  takes: 'the chat learns anew what sounds dangerous, for some seconds',
  inputs: () => [
    'scripts/generators/chat-wishes.mjs',
    ...exampleFiles('dangers'),
    ...withoutCrowd(exampleFiles('wishes')),
    ...[...LEARNER, ...READ_FOR_DANGER].map(moduleOf),
  ],
  async make() {
    const [{ lessonOf }, { pack }, { foldMessage }, { asLearned }] = await loaded(
      ...['wishes/train', 'wishes/learned', 'fold-message', 'danger/as-learned'],
    );
    const read = eachOnce((text) => asLearned(foldMessage(text)));
    // What is said harmlessly counts once: more of it would drown the dangers.
    const typed = await examplesOf(withoutCrowd(exampleFiles('wishes')), (text) => text);
    const dangers = await examplesOf(exampleFiles('dangers'), read, {
      weight: WEIGHT_OF_SAID.dangers,
      saidAgain: besideWishes(typed),
    });
    const known = new Set(dangers.map(({ text }) => text));
    const told = typed.filter(({ wish }) => !ASKS_OF_BODY.test(wish));
    const wishes = told.map(({ wish, text }) => ({ wish: dangerOf(wish), text: read(text) }));
    const examples = [...dangers, ...wishes.filter(({ text }) => !known.has(text))];
    const lesson = lessonOf(examples);
    const learned = pack(
      { ...lesson, votes: await learnedTogether(lesson, { cost: COST_OF_DANGERS }) },
      KEPT_OF_DANGERS,
    );
    return {
      [`${CHAT}/danger/learned-dangers.generated.ts`]: packed(
        'LEARNED_DANGERS',
        '../wishes/learned',
        learned,
      ),
    };
  },
};

/** Many a text stands among the examples several times, and reading it takes longer than finding it. */
function eachOnce(read) {
  const found = new Map();
  return (text) => {
    const known = found.get(text) ?? read(text);
    found.set(text, known);
    return known;
  };
}

const ASKS_FOR_NOTHING = /^(?:talk|emergency|doctor|pain|sore)(?=:|$)/;
const JOINED = { arabic: [' و', ' ', '، '], latin: [' and ', ' ', ', '] };
const scriptOf = (text) => (/[\u0620-\u064a]/.test(text) ? 'arabic' : 'latin');

/**
 * Many tell of a danger in passing, before or behind what they wish: every second time an example is read like that. Which
 * wish stands beside it hangs on the example alone, so that a new line moves nothing but what is like it.
 */
function besideWishes(examples) {
  const wishes = { arabic: [], latin: [] };
  for (const { wish, text } of examples)
    if (!ASKS_FOR_NOTHING.test(wish)) wishes[scriptOf(text)].push({ text, mark: markOf(text) });
  for (const all of Object.values(wishes)) all.sort((one, other) => one.mark - other.mark);
  return (text, time) => {
    if (time % 2 === 0) return text;
    const script = scriptOf(text);
    const mark = markOf(`${time} ${text}`);
    const both = [text, nextBehind(mark, wishes[script]).text];
    const joins = JOINED[script];
    return (time % 4 === 1 ? both : both.reverse()).join(joins[mark % joins.length]);
  };
}

/** A number that stays a text's own, whatever else is learned. */
const markOf = (text) => createHash('md5').update(text).digest().readUInt32LE();

function nextBehind(mark, sorted) {
  let first = 0;
  let end = sorted.length;
  while (first < end) {
    const middle = (first + end) >> 1;
    if (sorted[middle].mark < mark) first = middle + 1;
    else end = middle;
  }
  return sorted[first % sorted.length];
}

const moduleOf = (name) => `${CHAT}/${name}.ts`;
const loaded = (...names) => Promise.all(names.map((name) => load(moduleOf(name))));

const packed = (name, types, { parts, ...learned }) => `import type { Packed } from '${types}';

export const ${name}: Packed = {
  ...${JSON.stringify(learned)},
  parts: [
${parts.map((part) => `    () => '${part()}',`).join('\n')}
  ],
};
`;

const folderOf = (subject) => `apps/mobile/data/${subject}`;
const exampleFiles = (subject) =>
  readdirSync(join(ROOT, folderOf(subject))).map((name) => `${folderOf(subject)}/${name}`);
/** So many people who are well would drown the dangers. */
const withoutCrowd = (paths) => paths.filter((path) => !path.endsWith('/crowd.tsv'));

/** What people said themselves tells more than the many lines that were made from a few patterns. */
const SAID = /\/said\.tsv$/;
const WEIGHT_OF_SAID = { dangers: 8, wishes: 6 };

/** Each line holds a wish or a danger and, after a tab, how somebody said it. */
async function examplesOf(paths, prepared, { weight = 1, saidAgain = (text) => text } = {}) {
  const files = paths.map(async (path) => {
    const lines = (await readFile(join(ROOT, path), 'utf8')).trimEnd().split('\n');
    const times = SAID.test(path) ? weight : 1;
    return Array.from({ length: times }, (_, time) =>
      lines.map((line) => {
        const [wish, text] = line.split('\t');
        return { wish, text: prepared(saidAgain(text, time)) };
      }),
    ).flat();
  });
  return (await Promise.all(files)).flat();
}
