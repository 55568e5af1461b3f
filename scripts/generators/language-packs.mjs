import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from '../root.mjs';
import { load, sourceFiles, sourceFolders } from './source-files.mjs';

const OUTPUT = 'apps/mobile/assets/l10n';
const FORMAL_ARABIC = 'packages/localisation/src/formal-texts.ts';

/** The code's English texts, which are the keys of language packs, and the Standard Arabic pack made from them. */
export const languagePacks = {
  name: 'language-packs',
  inputs: () => ['scripts/generators/texts-in-code.mjs', ...filesWithTexts()],
  async make() {
    const [{ numbered, sameGapsIn, textPairsIn, textsIn }, { MSA_CATALOG }] = await Promise.all([
      import('./texts-in-code.mjs'),
      load(FORMAL_ARABIC),
    ]);
    const keys = [...new Set(filesWithTexts().flatMap((path) => textsIn(path, read(path))))].sort();
    const hash = createHash('sha256').update(JSON.stringify(keys)).digest('hex').slice(0, 12);
    const standard = withNumberedGaps(MSA_CATALOG, numbered);
    const egyptian = filesWithTexts()
      .flatMap((path) => [...sameGapsIn(path, read(path)), ...textPairsIn(path, read(path)).filter(isUneven)])
      .filter(({ en }) => Object.hasOwn(standard, en))
      .map(({ ar, en }) => [ar, keys.indexOf(en)]);
    return {
      [`${OUTPUT}/keys.l10n`]: lines({ hash }, 'texts', keys),
      [`${OUTPUT}/ar.l10n`]: pack('ar', keys, hash, standard, { egyptian: [...new Map(egyptian)] }),
    };
  },
};

/** Whether a text without gaps has more sentences in one language than in the other. */
const isUneven = ({ ar, en }) =>
  !en.includes('{') && ar.split(SENTENCE_END).length !== en.split(SENTENCE_END).length;
const SENTENCE_END = /(?<=[.!?؟]\)?) /;

/** "{done} of {all}" may be filled before it is translated; then its gaps have no names. */
function withNumberedGaps(translations, numbered) {
  // What the English doesn't tell can't be put into a text that was filled before.
  const isTold = ([english, translation]) =>
    (translation.match(GAP) ?? []).every((gap) => english.includes(gap));
  return Object.fromEntries(
    Object.entries(translations)
      .filter(isTold)
      .map(([english, translation]) => {
        const names = english.match(GAP) ?? [];
        return [
          numbered(english),
          translation.replace(GAP, (gap) => (names.includes(gap) ? `{value${names.indexOf(gap) + 1}}` : gap)),
        ];
      }),
  );
}
const GAP = /\{[A-Za-z_]\w*\}/g;

/** Every text stands in the code in Arabic and English. */
function filesWithTexts() {
  const files = sourceFolders().flatMap(sourceFiles);
  return files.filter((path) => !path.includes('.generated.') && /[\u0620-\u064a]/.test(read(path)));
}

function pack(tag, keys, hash, translations, more) {
  const values = keys.map((key) => (Object.hasOwn(translations, key) ? translations[key] : null));
  const translated = values.filter(Boolean).length;
  const coverage = Number((translated / keys.length).toFixed(4));
  return lines({ v: 2, tag, keys: keys.length, keysHash: hash, coverage, ...more }, 'values', values);
}

/** JSON with one text a line. */
function lines(head, name, texts) {
  const list = texts.map((text) => JSON.stringify(text)).join(',\n');
  return `${JSON.stringify(head).slice(0, -1)},"${name}":[\n${list}\n]}\n`;
}

function read(path) {
  return readFileSync(join(ROOT, path), 'utf8');
}
