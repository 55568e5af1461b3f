import { groupBy } from '@velmo/contracts';
import { arabicDigits } from './arabic-digits';
import { fillTemplate, hasGaps, indexTemplates, openTemplate, type TemplateIndex } from './pack-templates';

/** The translation of the app's English texts into one language. */
export type LanguagePack = {
  readonly v: 1;
  readonly tag: string;
  /** Share of the app's texts that are translated, 0 to 1. */
  readonly coverage: number;
  /** From English text to translation. "{value0}" and the like stand for what code fills in. */
  readonly messages: Readonly<Record<string, string>>;
  /**
   * The Egyptian of texts with gaps, each with its translation, since what fills them is Arabic already; and of texts that
   * have more sentences in one language than in the other.
   */
  readonly egyptian?: readonly (readonly [egyptian: string, target: string])[];
};

/** Installs the pack of the shown language, or removes the installed one. */
export function setLanguagePack(pack: LanguagePack | null): void {
  translations.clear();
  version += 1;
  installed = pack ? compilePack(pack) : undefined;
}

export function activePackTag(): string | undefined {
  return installed?.tag;
}

export function activePackCoverage(): number | undefined {
  return installed?.coverage;
}

/** Rises whenever a pack is installed or removed, so that whoever remembers texts can tell them apart. */
export function packVersion(): number {
  return version;
}

export function packText(text: string): string | undefined {
  if (!installed || text === '') return undefined;
  const known = translations.get(text);
  if (known !== undefined) return known ?? undefined;

  const translation = lookUp(text, installed);
  if (translations.size >= MAX_TRANSLATIONS) translations.clear();
  translations.set(text, translation ?? UNTRANSLATED);
  return translation;
}

/**
 * A text that code has put together, with the values from its Egyptian Arabic. The English tells which text it is: «فاضل»
 * and a value begin many.
 */
export function packTextOfEgyptian(
  egyptian: string,
  english: string,
  translateValue: (value: string) => string,
): string | undefined {
  const target = installed && openTemplate(english, installed.templates)?.target;
  const forms = target === undefined ? undefined : installed?.egyptian.get(target);
  return forms && fillTemplate(egyptian, indexTemplates(forms), translateValue);
}

/** How many sentences the Egyptian of a text has more than its English: fewer, if the number is negative. */
export function moreInEgyptian(text: string, sentenceEnd: RegExp | string): number {
  if (!installed || text.length > MAX_TEMPLATE_TEXT) return 0;
  const exact = installed.exact.get(text);
  const known =
    exact === undefined ? openTemplate(text, installed.templates) : { english: text, target: exact };
  const egyptian = known && installed.egyptian.get(known.target)?.[0]?.[0];
  return known && egyptian !== undefined
    ? egyptian.split(sentenceEnd).length - known.english.split(sentenceEnd).length
    : 0;
}

/** Whether the pack has this very text, rather than one with gaps that the text fills. */
export const isInPack = (text: string): boolean => installed?.exact.has(text) ?? false;

/** Translates a text that code has already put together in English, values and all. */
export function translateRendered(text: string): string {
  return installed && LATIN_LETTER.test(text) ? (packText(text) ?? text) : text;
}

type EgyptianText = NonNullable<LanguagePack['egyptian']>[number];

type InstalledPack = {
  readonly tag: string;
  readonly coverage: number;
  readonly exact: ReadonlyMap<string, string>;
  readonly templates: TemplateIndex;
  /** By their translation. */
  readonly egyptian: ReadonlyMap<string, readonly EgyptianText[]>;
};

const UNTRANSLATED = null;
const MAX_TRANSLATIONS = 8000;
/** Longer texts are no templates; comparing them would take long. */
const MAX_TEMPLATE_TEXT = 600;
const LATIN_LETTER = /[A-Za-z]/;
/** A clock's time too, and a range. */
const PLAIN_NUMBER = /^\d+(?:,\d{3})*(?:[.:]\d+)?(?:–\d+(?:,\d{3})*(?:[.:]\d+)?)?$/;

let installed: InstalledPack | undefined;
let version = 0;
const translations = new Map<string, string | typeof UNTRANSLATED>();

function compilePack({ tag, coverage, messages, egyptian = [] }: LanguagePack): InstalledPack {
  const exact = new Map<string, string>();
  const templates: [string, string][] = [];
  for (const [english, target] of Object.entries(messages)) {
    if (!target) continue;
    if (hasGaps(english)) templates.push([english, target]);
    else exact.set(english, target);
  }
  return {
    tag,
    coverage,
    exact,
    templates: indexTemplates(templates),
    egyptian: groupBy(egyptian, ([, target]) => target),
  };
}

function lookUp(text: string, { tag, exact, templates }: InstalledPack): string | undefined {
  const translation = exact.get(text) ?? exact.get(text.trim());
  if (translation !== undefined || text.length > MAX_TEMPLATE_TEXT) return translation;
  return fillTemplate(text, templates, (value) => {
    if (tag !== 'ar') return exact.get(value);
    if (PLAIN_NUMBER.test(value)) return arabicDigits(value.replaceAll(',', '٬'));
    // A name that may be missing brings its comma along: "Rest day, Mona."
    return exact.get(value) ?? value.replace(/^, /, ' يا ');
  });
}
