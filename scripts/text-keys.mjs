/**
 * Gathers the English texts of the code, which are the keys of language packs, and makes from them the
 * Standard Arabic pack that ships with the app.
 *
 *   node scripts/text-keys.mjs           renews both files
 *   node scripts/text-keys.mjs --check   fails when one of them is stale
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { tsImport } from 'tsx/esm/api';
import { parseSync } from 'vite';

const ROOT = fileURLToPath(new URL('..', import.meta.url));
const OUTPUT = join(ROOT, 'apps/mobile/assets/l10n');

const { MSA_CATALOG } = await tsImport('../packages/localisation/src/formal-arabic.ts', import.meta.url);
const keys = [...new Set(sourceFiles().flatMap(textsInFile))].sort();
const hash = createHash('sha256').update(JSON.stringify(keys)).digest('hex').slice(0, 12);
const files = { 'keys.l10n': lines({ hash }, 'texts', keys), 'ar.l10n': pack('ar', MSA_CATALOG) };

const stale = Object.keys(files).filter((name) => files[name] !== current(name));
if (process.argv.includes('--check')) {
  if (stale.length > 0) {
    console.error(`Stale: ${stale.join(', ')}. Renew with: node scripts/text-keys.mjs`);
    process.exitCode = 1;
  }
} else {
  mkdirSync(OUTPUT, { recursive: true });
  for (const name of stale) writeFileSync(join(OUTPUT, name), files[name]);
  console.log(`${keys.length} texts, ${stale.length > 0 ? `renewed ${stale.join(', ')}` : 'nothing new'}`);
}

function current(name) {
  const path = join(OUTPUT, name);
  return existsSync(path) ? readFileSync(path, 'utf8') : undefined;
}

function pack(tag, translations) {
  const values = keys.map((key) => (Object.hasOwn(translations, key) ? translations[key] : null));
  const translated = values.filter(Boolean).length;
  const coverage = Number((translated / keys.length).toFixed(4));
  return lines({ v: 2, tag, keys: keys.length, keysHash: hash, coverage }, 'values', values);
}

/** JSON with one text a line, so that a change shows as one. */
function lines(head, name, texts) {
  const list = texts.map((text) => JSON.stringify(text)).join(',\n');
  return `${JSON.stringify(head).slice(0, -1)},"${name}":[\n${list}\n]}\n`;
}

function sourceFiles() {
  return ['packages', 'apps'].flatMap((folder) =>
    readdirSync(join(ROOT, folder)).flatMap((name) => {
      const source = join(ROOT, folder, name, 'src');
      if (!existsSync(source)) return [];
      const paths = readdirSync(source, { recursive: true }).map((path) => join(source, path));
      return paths.filter((path) => /\.(tsx?|json)$/.test(path) && !/\.test\.tsx?$/.test(path));
    }),
  );
}

function textsInFile(path) {
  const code = readFileSync(path, 'utf8');
  if (!isArabic(code)) return [];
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
