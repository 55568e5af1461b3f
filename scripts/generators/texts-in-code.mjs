import { parseSync } from 'vite';

/** The English texts of a source file, each of which a language pack can translate. */
export function textsIn(path, code) {
  const isData = path.endsWith('.json');
  const { program, errors } = parseSync(isData ? `${path}.ts` : path, isData ? `(${code})` : code);
  if (errors.length > 0) throw new Error(`${path}: ${errors[0].message}`);
  return pairsIn(program).flatMap(englishTexts).map(numbered).filter(isKey);
}

/** The English half of every `{ ar, en }`, and of every Arabic text that its English follows in a list or call. */
function pairsIn(node, found = []) {
  if (node === null || typeof node !== 'object') return found;
  if (node.type === 'ObjectExpression') {
    const half = (name) => node.properties.find(({ key }) => (key?.name ?? key?.value) === name)?.value;
    if (half('ar') && half('en')) found.push(half('en'));
  }
  const list = node.type === 'ArrayExpression' ? node.elements : (node.arguments ?? []);
  list.forEach((text, index) => {
    if (index > 0 && says(text, isEnglish) && says(list[index - 1], isArabic)) found.push(text);
  });
  for (const child of Object.values(node)) pairsIn(child, found);
  return found;
}

/** What an expression can say, with "{}" for each value that is filled in. */
function englishTexts(node) {
  switch (node?.type) {
    case 'Literal':
      return typeof node.value === 'string' ? [node.value.replace(/\{[A-Za-z_]\w*\}/g, '{}')] : [];
    case 'TemplateLiteral':
      return [node.quasis.map((quasi) => quasi.value.cooked).join('{}')];
    case 'ConditionalExpression':
      return [node.consequent, node.alternate].flatMap(englishTexts);
    case 'LogicalExpression':
      return [node.left, node.right].flatMap(englishTexts);
    case 'BinaryExpression':
      if (node.operator !== '+') return [];
      return orValue(node.left).flatMap((left) => orValue(node.right).map((right) => left + right));
    case 'ObjectExpression':
      return node.properties.flatMap((property) => englishTexts(property.value));
    case 'ArrowFunctionExpression':
      return englishTexts(node.body);
    case 'ParenthesizedExpression':
    case 'TSAsExpression':
    case 'TSSatisfiesExpression':
      return englishTexts(node.expression);
    default:
      return [];
  }
}

function orValue(node) {
  const texts = englishTexts(node);
  return texts.length > 0 ? texts : ['{}'];
}

function numbered(text) {
  let count = 0;
  return text.replaceAll('{}', () => `{value${++count}}`);
}

/** A pack can translate a text with a word of its own; beside values it takes two characters to find it again. */
function isKey(text) {
  const pieces = text.split(/\{value\d+\}/);
  return pieces.some((piece) => /[A-Za-z]/.test(piece) && (pieces.length === 1 || piece.trim().length > 1));
}

function says(node, test) {
  const texts = englishTexts(node);
  return texts.length > 0 && texts.every(test);
}

function isArabic(text) {
  return /[\u0620-\u064a]/.test(text);
}

function isEnglish(text) {
  return /[A-Za-z]/.test(text) && !isArabic(text);
}
