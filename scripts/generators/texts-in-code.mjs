import { parseSync } from 'vite';

/** The English texts of a source file, each of which a language pack can translate. */
export function textsIn(path, code) {
  return pairsIn(parse(path, code))
    .flatMap(({ en }) => textsOf(en))
    .map(numbered)
    .filter(isKey);
}

/**
 * The Arabic texts of a source file, each with its English: with each one, where only English has several forms. "{}"
 * stands for a value that has no name.
 */
export function textPairsIn(path, code) {
  return pairsIn(parse(path, code)).flatMap(({ ar, en }) => {
    const [arabic, english] = [textsOf(ar), textsOf(en)];
    return arabic.length === 1 && english.length > 1
      ? english.map((text) => ({ ar: arabic[0], en: text }))
      : arabic.map((text, index) => ({ ar: text, en: english[index] ?? english[0] ?? '' }));
  });
}

/**
 * The texts that code puts together, as keys of language packs, each with its Arabic, whose gaps have the same numbers:
 * "{value1} of {value2}" and «{value2}: {value1}».
 */
export function sameGapsIn(path, code) {
  return pairsIn(parse(path, code)).flatMap(({ ar, en }) => {
    const values = [];
    const mark = (source) => `{${values.push(namesIn(source)) - 1}}`;
    const marked = (half) =>
      textsOf(half, ({ start, end }) => mark(code.slice(start, end))).map((text) =>
        text.replace(NAMED, (_gap, name) => mark(name)),
      );
    const english = marked(en);
    return marked(ar).flatMap((text, index) => withGapsOf(english[index] ?? '', text, values) ?? []);
  });
}

/** Undefined for a text without gaps, or with several whose values can't be told from each other. */
function withGapsOf(english, arabic, values) {
  const [said, told] = [english, arabic].map((text) => [...text.matchAll(MARK)].map(([, at]) => values[at]));
  const places = [];
  for (const names of told) places.push(said.findIndex((each, at) => each === names && !places.includes(at)));
  const left = said.map((_, place) => place).filter((place) => !places.includes(place));
  // One value may have a name of its own in each language, however often it is said.
  const unknown = told.filter((_, at) => places[at] === -1);
  if (new Set(unknown).size === 1 && new Set(left.map((place) => said[place])).size === 1)
    places.forEach((place, at) => {
      if (place === -1) places[at] = left.shift() ?? -1;
    });
  if (said.length === 0 || said.length !== told.length || left.length > 0) return undefined;
  return {
    en: numbered(english.replace(MARK, '{}')),
    ar: arabic.replace(MARK, () => `{value${places.shift() + 1}}`),
  };
}
const MARK = /\{(\d+)\}/g;
const NAMED = /\{([A-Za-z_]\w*)\}/g;

/** What a value is, in whichever language: "reps" of `arabicNumber(reps)` and of `repsEn`. */
function namesIn(source) {
  const names = source.replace(/'[^']*'/g, '').match(/[A-Za-z_$][\w$]*/g) ?? [];
  const bare = names
    .map((name) => name.replace(LANGUAGE, '').toLowerCase())
    .filter((name) => !SAYS.test(name));
  return [...new Set(bare)].sort().join();
}
const LANGUAGE = /^(?:arabic|english)(?=[A-Z])|(?:Ar|En|Arabic|English)$/g;
const SAYS =
  /^(?:|ar|en|arabic|english|arnum|count(?:ed)?(?:message|text)|pluralmessage|(?:whole)?number|digits|text|string|tolowercase|locale)$/;

/** A text as the keys of language packs have it: "{value1} of {value2}". */
export function numbered(text) {
  let count = 0;
  return text.replace(/\{(?:[A-Za-z_]\w*)?\}/g, () => `{value${++count}}`);
}

function parse(path, code) {
  const isData = path.endsWith('.json');
  const { program, errors } = parseSync(isData ? `${path}.ts` : path, isData ? `(${code})` : code);
  if (errors.length > 0) throw new Error(`${path}: ${errors[0].message}`);
  return program;
}

/**
 * The halves of every `{ ar, en }`, also where they are called "noteAr" and "noteEn", and every Arabic text that its English
 * follows in a list or call.
 */
function pairsIn(node, found = []) {
  if (node === null || typeof node !== 'object') return found;
  if (node.type === 'ObjectExpression') {
    const nameOf = ({ key }) => String(key?.name ?? key?.value);
    const half = (name) => node.properties.find((property) => nameOf(property) === name)?.value;
    const about = node.properties.flatMap((property) => /^([a-z]{2,})Ar$/.exec(nameOf(property))?.[1] ?? []);
    // Beside an Egyptian text of its own, "ar" is the Standard Arabic.
    const egyptian = half('ar-EG') ? 'ar-EG' : 'ar';
    for (const [ar, en] of [[egyptian, 'en'], ...about.map((name) => [`${name}Ar`, `${name}En`])])
      if (half(ar) && half(en)) found.push({ ar: half(ar), en: half(en) });
  }
  const list = node.type === 'ArrayExpression' ? node.elements : (node.arguments ?? []);
  list.forEach((en, index) => {
    const ar = list[index - 1];
    if (index > 0 && says(en, isEnglish) && says(ar, isArabic)) found.push({ ar, en });
  });
  for (const child of Object.values(node)) pairsIn(child, found);
  return found;
}

const unnamed = () => '{}';

/** What an expression can say, with "{}" for each value that is filled in, or what else `gapOf` says of it. */
function textsOf(node, gapOf = unnamed) {
  switch (node?.type) {
    case 'Literal':
      return typeof node.value === 'string' ? [node.value] : [];
    case 'TemplateLiteral':
      return [
        node.quasis
          .map(({ value }, at) => value.cooked + (node.expressions[at] ? gapOf(node.expressions[at]) : ''))
          .join(''),
      ];
    case 'ConditionalExpression':
      return [node.consequent, node.alternate].flatMap((each) => textsOf(each, gapOf));
    case 'LogicalExpression':
      return [node.left, node.right].flatMap((each) => textsOf(each, gapOf));
    case 'BinaryExpression':
      if (node.operator !== '+') return [];
      return orValue(node.left, gapOf).flatMap((left) =>
        orValue(node.right, gapOf).map((right) => left + right),
      );
    case 'ObjectExpression':
      return node.properties.flatMap((property) => textsOf(property.value, gapOf));
    case 'ArrowFunctionExpression':
      return textsOf(node.body, gapOf);
    case 'ParenthesizedExpression':
    case 'TSAsExpression':
    case 'TSSatisfiesExpression':
      return textsOf(node.expression, gapOf);
    default:
      return [];
  }
}

function orValue(node, gapOf) {
  const texts = textsOf(node, gapOf);
  return texts.length > 0 ? texts : [gapOf(node)];
}

/** A pack can translate a text with a word of its own; beside values it takes two characters to find it again. */
function isKey(text) {
  const pieces = text.split(/\{value\d+\}/);
  return pieces.some((piece) => /[A-Za-z]/.test(piece) && (pieces.length === 1 || piece.trim().length > 1));
}

function says(node, test) {
  const texts = textsOf(node);
  return texts.length > 0 && texts.every(test);
}

function isArabic(text) {
  return /[\u0620-\u064a]/.test(text);
}

/** It may name a word in Arabic: "Type DELETE (or احذف)". */
function isEnglish(text) {
  const [latin, arabic] = [/[A-Za-z]/g, /[\u0620-\u064a]/g].map((letter) => text.match(letter)?.length ?? 0);
  return latin > 2 * arabic && /^\P{L}*[A-Za-z]/u.test(text);
}
