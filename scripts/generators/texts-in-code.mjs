import { parseSync } from 'vite';

/** The English texts of a source file, each of which a language pack can translate. */
export function textsIn(path, code) {
  return pairsIn(parse(path, code))
    .flatMap(({ en }) => textsOf(en))
    .map(numbered)
    .filter(isKey);
}

/** The Arabic texts of a source file, each with its English. "{}" stands for a value that has no name. */
export function textPairsIn(path, code) {
  return pairsIn(parse(path, code)).flatMap(({ ar, en }) => {
    const english = textsOf(en);
    return textsOf(ar).map((text, index) => ({ ar: text, en: english[index] ?? english[0] ?? '' }));
  });
}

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

/** The halves of every `{ ar, en }`, and every Arabic text that its English follows in a list or call. */
function pairsIn(node, found = []) {
  if (node === null || typeof node !== 'object') return found;
  if (node.type === 'ObjectExpression') {
    const half = (name) => node.properties.find(({ key }) => (key?.name ?? key?.value) === name)?.value;
    const [ar, en] = [half('ar'), half('en')];
    if (ar && en) found.push({ ar, en });
  }
  const list = node.type === 'ArrayExpression' ? node.elements : (node.arguments ?? []);
  list.forEach((en, index) => {
    const ar = list[index - 1];
    if (index > 0 && says(en, isEnglish) && says(ar, isArabic)) found.push({ ar, en });
  });
  for (const child of Object.values(node)) pairsIn(child, found);
  return found;
}

/** What an expression can say, with "{}" for each value that is filled in. */
function textsOf(node) {
  switch (node?.type) {
    case 'Literal':
      return typeof node.value === 'string' ? [node.value] : [];
    case 'TemplateLiteral':
      return [node.quasis.map((quasi) => quasi.value.cooked).join('{}')];
    case 'ConditionalExpression':
      return [node.consequent, node.alternate].flatMap(textsOf);
    case 'LogicalExpression':
      return [node.left, node.right].flatMap(textsOf);
    case 'BinaryExpression':
      if (node.operator !== '+') return [];
      return orValue(node.left).flatMap((left) => orValue(node.right).map((right) => left + right));
    case 'ObjectExpression':
      return node.properties.flatMap((property) => textsOf(property.value));
    case 'ArrowFunctionExpression':
      return textsOf(node.body);
    case 'ParenthesizedExpression':
    case 'TSAsExpression':
    case 'TSSatisfiesExpression':
      return textsOf(node.expression);
    default:
      return [];
  }
}

function orValue(node) {
  const texts = textsOf(node);
  return texts.length > 0 ? texts : ['{}'];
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

function isEnglish(text) {
  return /[A-Za-z]/.test(text) && !isArabic(text);
}
