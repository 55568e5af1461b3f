import { load } from './source-files.mjs';

const CODES = 'packages/localisation/src/iso-language-codes.ts';
const MODULE = 'packages/localisation/src/language-names.generated.ts';

/** How each language is called in English and by its own speakers: a phone can't tell. */
export const languageNames = {
  name: 'language-names',
  inputs: () => [CODES],
  async make() {
    const { ISO_LANGUAGE_CODES } = await load(CODES);
    const rows = ISO_LANGUAGE_CODES.map((code) => {
      const english = nameOf(code, 'en') ?? code;
      return `  ${code}: [${JSON.stringify(english)}, ${JSON.stringify(ownNameOf(code) ?? english)}],\n`;
    });
    const text = `/** The English name of each language, and its own. */
export const LANGUAGE_NAMES: Readonly<Record<string, readonly [english: string, native: string]>> = {
${rows.join('')}};
`;
    return { [MODULE]: text };
  },
};

/** For a language that it doesn't know, `Intl` would answer in English. Many write their names small; a list doesn't. */
function ownNameOf(code) {
  if (Intl.DisplayNames.supportedLocalesOf(code).length === 0) return undefined;
  return nameOf(code, code)?.replace(/^[\p{Script=Latin}\p{Script=Cyrillic}]/u, (first) =>
    first.toLocaleUpperCase(code),
  );
}

const nameOf = (code, language) =>
  new Intl.DisplayNames(language, { type: 'language', fallback: 'none' }).of(code);
