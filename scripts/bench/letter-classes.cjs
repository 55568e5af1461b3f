/**
 * Older builds of the phone's engine don't know the letters of all scripts in regular expressions, and what the app's
 * build makes of them for such engines is a hundred times as long. For benchmarks the scripts that the app reads will do.
 * It must be loaded before Babel.
 */
const Module = require('node:module');

const CLASSES = {
  L: 'A-Za-z\\u00C0-\\u024F\\u0620-\\u064A\\u0671-\\u06D3',
  N: '0-9\\u0660-\\u0669',
  Nd: '0-9\\u0660-\\u0669',
  M: '\\u0300-\\u036F\\u064B-\\u065F\\u0670',
  'Script=Arabic': '\\u0600-\\u06FF\\u0750-\\u077F',
};
const EMOJI = '\\u{1F1E6}-\\u{1FAFF}';

function withRanges(pattern) {
  let isInClass = false;
  return pattern.replace(/\\p\{([\w=]+)\}|\\.|[[\]]/g, (part, name) => {
    if (part.length === 1) isInClass = part === '[';
    if (!name) return part;
    const ranges = CLASSES[name] ?? EMOJI;
    return isInClass ? ranges : `[${ranges}]`;
  });
}

const plugin = () => ({
  visitor: {
    RegExpLiteral({ node }) {
      node.pattern = withRanges(node.pattern);
      delete node.extra;
    },
  },
});

const { _load: load } = Module;
Module._load = (name, ...others) =>
  name === '@babel/plugin-transform-unicode-regex' ? plugin : load.call(Module, name, ...others);
