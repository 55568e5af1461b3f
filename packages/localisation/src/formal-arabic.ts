import { COUNT_MESSAGES } from './count-messages';
import { FORMAL_PHRASES } from './formal-arabic-phrases';
import { MSA_CATALOG } from './formal-texts';
import { COUNTED, governed } from './governed-duals';
import { activePackTag, isInPack, moreInEgyptian, packText, packTextOfEgyptian } from './language-pack';
import { movementTexts } from './movement-texts';

export { MSA_CATALOG };

/** Nobody who speaks the language has gone over the Standard Arabic texts yet. */
export const MSA_REVIEW_STATUS = 'pending-native-arabic-review';

/** The Standard Arabic for a text that was written in Egyptian Arabic and English. */
export const neutralArabic = (egyptian: string, english: string): string =>
  governed(
    withPages(
      withSunday(
        writtenArabic(egyptian, english) ??
          ofListItem(egyptian, english) ??
          ofParts(egyptian, english) ??
          bySentences(egyptian, english) ??
          listOfWritten(egyptian, english) ??
          afterLabel(egyptian, english) ??
          withDot(egyptian, english) ??
          withoutDot(egyptian, english) ??
          formalizeEgyptianArabic(egyptian).replace(DUAL_ALONE, dualEnding),
        english,
      ),
      egyptian,
      english,
    ),
  );

/** «الحد» is a limit too: only the English tells which. */
const withSunday = (standard: string, english: string): string =>
  /\bSun(?:days?)?\b/.test(english) ? standard.replace(SUNDAY, 'الأحد') : standard;
const SUNDAY = /(?<=(?<!\p{L})و?)الحد(?![\p{L}\p{M}])/gu;

/** The way to a page, as in «هنا: الإعدادات ← الأكل ← أهدافي.», names each step as the page itself is headed. */
function withPages(standard: string, egyptian: string, english: string): string {
  const ways = egyptian.match(WAY) ?? [];
  const inEnglish = english.match(ENGLISH_WAY) ?? [];
  if (ways.length !== inEnglish.length) return standard;
  return ways.reduce((text, way, at) => {
    const named = wayInStandard(way, inEnglish[at] ?? '');
    return named === undefined ? text : text.replace(formalizeEgyptianArabic(way), () => named);
  }, standard);
}
const WAY = /(?<=: |، |^)[^:.،]+ ← [^:.،]+/g;
const ENGLISH_WAY = /(?<=: |, |^)[^:.,]+ → [^:.,]+/g;

function wayInStandard(egyptian: string, english: string): string | undefined {
  const [own, steps] = [egyptian.split(' ← '), english.split(' → ')];
  if (own.length < 2 || own.length !== steps.length) return undefined;
  return own.map((step, index) => neutralArabic(step, steps[index] ?? '')).join(' ← ');
}

/** What somebody wrote for this text. Without its Egyptian, only what no English word would be left in. */
function writtenArabic(egyptian: string | undefined, english: string): string | undefined {
  const fromPack = activePackTag() === 'ar' ? packText(english) : undefined;
  if (fromPack !== undefined && !hasEnglishLeft(fromPack, egyptian ?? '', english))
    return arabicQuotes(fromPack).replace(COMMA_OF_NAMES, LIST_COMMA);
  const written = Object.hasOwn(MSA_CATALOG, english) ? MSA_CATALOG[english] : movementText(english);
  if (written !== undefined || !fromPack || egyptian === undefined) return written;
  // With an exercise's English name in it, say: the Egyptian text has the name in Arabic.
  let takesTooMuch = false;
  const text = packTextOfEgyptian(egyptian, english, (value) => {
    // A gap at the end takes in all that follows, and others may end within a sentence after their own.
    const isEnd = egyptian.endsWith(value) || egyptian.endsWith(`${value}.`);
    // A sentence of its own was written as such.
    takesTooMuch ||= /[\p{L}\p{M}] /u.test(value) && egyptian.startsWith(`${value}. `);
    const isCut = !/[.!?؟:]$/.test(value) && !egyptian.includes(`«${value}»`);
    takesTooMuch ||= /[.!?؟]\s/.test(value) && (isEnd || isCut);
    // "Since {date}" is no "Since you started: 12 workouts".
    takesTooMuch ||= isEnd && /\p{L}: /u.test(value) && !egyptian.includes(`: ${value}`);
    // Nor is "Allergies: {names}" all of "Allergies: nuts, Left out: fish".
    takesTooMuch ||= isEnd && /^[^:]+، [^:،]+: /.test(value) && endsWithWritten(egyptian, english);
    const quoted = /^«([^«»]+)»$/.exec(value)?.[1];
    const names = (quoted ?? value).split(LIST_COMMA);
    const said = names.map((name) => formalizeEgyptianArabic(name)).join(LIST_COMMA);
    return quoted === undefined ? said : `«${said}»`;
  });
  return takesTooMuch ? undefined : text?.replace(DUAL_ALONE, dualEnding);
}

const endsWithWritten = (egyptian: string, english: string): boolean =>
  writtenArabic(egyptian.split(LIST_COMMA).at(-1), english.split(', ').at(-1) ?? '') !== undefined;

/** What was quoted in English has filled a gap. */
const arabicQuotes = (text: string): string =>
  text.includes('“')
    ? text.replace(
        /“([^“”]*)”(?:, (?=“)|)/g,
        (quote, said: string) => `«${said}»${quote.endsWith(' ') ? LIST_COMMA : ''}`,
      )
    : text;

const LIST_COMMA = '، ';

/** What was written for a text holds for an item of a list too. */
const ofListItem = (egyptian: string, english: string): string | undefined =>
  egyptian.startsWith(BULLET) && english.startsWith(BULLET) && !english.includes('\n')
    ? BULLET + neutralArabic(egyptian.slice(BULLET.length), english.slice(BULLET.length))
    : undefined;
const BULLET = '• ';

/** Facts in one line, as in "3 days a week · 60 min · Regular", are each a text of their own. */
function ofParts(egyptian: string, english: string): string | undefined {
  const [own, said] = [egyptian.split(PARTING), english.split(PARTING)];
  if (own.length < 2 || own.length !== said.length) return undefined;
  return own.map((part, index) => neutralArabic(part, said[index] ?? '')).join(PARTING);
}
const PARTING = ' · ';

/** Code puts answers together from sentences, of which each may have been written, alone or with its neighbours. */
function bySentences(egyptian: string, english: string): string | undefined {
  const mark = ['\n\n', '\n'].find((lines) => english.includes(lines)) ?? SENTENCE_END;
  const sentences = english.split(mark);
  if (sentences.length < 2) return undefined;
  const own = egyptian.split(mark);
  const space = mark === SENTENCE_END ? ' ' : String(mark);
  const said: string[] = [];
  // Where the Egyptian of the next sentence begins, as far as it is known.
  let place = 0;
  let isParallel = true;
  let isWritten = true;
  for (let from = 0, to = 0; from < sentences.length; from = to) {
    let written: string | undefined;
    for (to = sentences.length; to > from; to--) {
      const en = sentences.slice(from, to).join(space);
      const count = to - from + moreInEgyptian(en, mark);
      // However many sentences there are in each language, the last ones belong together.
      const begin = to === sentences.length ? Math.max(own.length - count, 0) : place;
      const ar = own.slice(begin, begin + count).join(space) || undefined;
      written = writtenArabic(ar, en) ?? withoutDot(ar, en);
      if (written === undefined) continue;
      isParallel &&= begin === place;
      place = begin + count;
      break;
    }
    if (written === undefined) {
      isWritten = false;
      written = neutralArabic(own[place] ?? '', sentences[from] ?? '');
      place += 1;
      to = from + 1;
    }
    said.push(written);
  }
  return isWritten || (isParallel && place === own.length) ? said.join(space) : undefined;
}
const SENTENCE_END = /(?<=[.!?؟]\)?) /;

/** What code puts before a text, as in "“Plank”: It trains your core.", leaves it as it was written. */
function afterLabel(egyptian: string, english: string): string | undefined {
  const [own, said] = [egyptian.indexOf(': '), english.indexOf(': ')];
  if (own < 0 || said < 0) return undefined;
  const written = writtenArabic(egyptian.slice(own + 2), english.slice(said + 2));
  return written && `${neutralArabic(egyptian.slice(0, own), english.slice(0, said))}: ${written}`;
}

/**
 * Names, changes and ways that code lists one after the other, if each of them was written. Where both languages list as
 * many, one of them is enough.
 */
function listOfWritten(egyptian: string, english: string): string | undefined {
  const parts = english.split(', ');
  const own = egyptian.split(LIST_COMMA);
  if (parts.length < 2 || own.length < 2) return undefined;
  const isParallel = own.length === parts.length;
  const ways = egyptian.match(WAY) ?? [];
  const said: string[] = [];
  let isWritten = false;
  for (let from = 0, to = 0; from < parts.length; from = to) {
    let written: string | undefined;
    // A machine may be called like the exercise whose name will stand there.
    const isExercise = isParallel && NAME_GAP.test(own[from] ?? '');
    for (to = parts.length; to > from && !isExercise; to--) {
      const ar = isParallel ? own.slice(from, to).join(LIST_COMMA) : undefined;
      written = writtenArabic(ar, parts.slice(from, to).join(', '));
      if (written !== undefined) break;
    }
    if (written === undefined) {
      written = wayInStandard(ways.shift() ?? '', parts[from] ?? '');
      to = from + 1;
    }
    isWritten ||= written !== undefined;
    if (written === undefined && !isParallel) return undefined;
    said.push(written ?? formalizeEgyptianArabic(own[from] ?? ''));
  }
  return isWritten ? said.join(LIST_COMMA).replace(COMMA_OF_NAMES, LIST_COMMA) : undefined;
}
/** What the name of an exercise is put in the place of. */
const NAME_GAP = /^[\ue000-\uf8ff]\.?$/;
/** Names that somebody typed in Arabic stand in the English list too. */
const COMMA_OF_NAMES = /(?<=\p{Script=Arabic}), /gu;

/** What stands alone in a list has no full stop there. */
function withoutDot(egyptian: string | undefined, english: string): string | undefined {
  if (!english.endsWith('.')) return undefined;
  const written = writtenArabic(egyptian?.replace(/\.$/, ''), english.slice(0, -1));
  return written && `${written}.`;
}

/**
 * Egyptian has «تمرينين» everywhere; what begins a text, a sentence or a list is «تمرينان», as in «وتمرينان أيضًا». But
 * «مرتين» tells how often.
 */
const DUAL_ALONE = new RegExp(
  String.raw`(?<=(?:^|[:•!] |\(|بقي )و?(?:${COUNTED.join('|')}|بيضت|موزت)(?<!مرت))ين(?![\p{L}\p{M}])`,
  'gu',
);

/** «يومان», but «يوما تمرين». */
const dualEnding = (ending: string, at: number, text: string): string =>
  /^ (?:تمرين|مرونة)(?!\p{L})/u.test(text.slice(at + ending.length)) ? 'ا' : 'ان';

/** Nor has a sentence that names a choice. */
function withDot(egyptian: string, english: string): string | undefined {
  if (!english.includes(' ') || /[.!?:…]$/.test(english)) return undefined;
  return writtenArabic(`${egyptian}.`, `${english}.`)?.replace(/\.$/, '');
}

function movementText(english: string): string | undefined {
  if (!english.endsWith('.')) return undefined;
  movements ??= new Map(Object.entries(movementTexts()));
  return movements.get(english);
}
let movements: ReadonlyMap<string, string> | undefined;

/** Whether a value that was filled in stayed English, as in «الجانب left أضعف». Names and codes are Latin in all three. */
function hasEnglishLeft(standard: string, egyptian: string, english: string): boolean {
  if (isInPack(english)) return false;
  const own = new Set<string>(egyptian.match(LATIN_WORD));
  return standard.match(LATIN_WORD)?.some((word) => english.includes(word) && !own.has(word)) ?? false;
}
/** A gap is a word of its own: "{gems}" isn't "gems". */
const LATIN_WORD = /\{\w+\}|[A-Za-z]+/g;

/** Puts Standard Arabic words and phrases in the place of the Egyptian ones. */
export function formalizeEgyptianArabic(text: string): string {
  // Within a text it may be a limit, as in «الحد الآمن».
  if (text === 'الحد') return 'الأحد';
  // Above or below a number.
  if (text === 'فاضل') return 'المتبقي';
  let formal = '';
  let done = 0;
  for (const { 0: word, index } of text.matchAll(WORD)) {
    if (index < done) continue;
    const phrase = PHRASES_FROM.get(word)?.find((candidate) => standsAt(index, candidate, text));
    if (phrase === undefined) continue;
    const [negated, tense] = (phrase === 'مش' && NEGATED_VERB.exec(text.slice(index))) || [phrase];
    const not = tense === 'ه' ? 'لن ' : 'لا ';
    formal += text.slice(done, index) + (tense ? not : FORMAL_PHRASES.get(phrase));
    done = index + negated.length;
  }
  formal += text.slice(done);
  return formal
    .replaceAll('اً', 'ًا')
    .replaceAll('جرام', 'غرام')
    .replaceAll('كيتل بل', 'كيتلبل')
    .replaceAll('جلايسينات', 'غلايسينات')
    .replace(SECONDS_OR_NIGHTS, '$1ٍ')
    .replace(UP_TO, 'إلى ')
    .replace(ELEVEN_TO_99, '$&ًا');
}

/** «٣ ثوانٍ أخرى», but «ثواني الراحة» and «٣ ثواني راحة». */
const SECONDS_OR_NIGHTS =
  /(?<![\p{L}\p{M}])(ثوان|ليال)ي(?![\p{L}\p{M}])(?:(?<=[\d٠-٩] \p{L}+)(?! راحة)|(?! \p{L}))/gu;

/** «يومًا», «جهازًا». */
const MANY = Object.values(COUNT_MESSAGES).flatMap(({ ar }) => /^\{count\} (\S+)ًا$/.exec(ar.many)?.[1] ?? []);

/** «آخر ٢١ يوم». */
const ELEVEN_TO_99 = new RegExp(
  String.raw`(?<![\d٠-٩.,٫٬])(?:[\d٠-٩]+[,٬])*[\d٠-٩]*(?!10|١٠)[1-9١-٩][\d٠-٩] (?:شهر|${MANY.join('|')})(?! (?:تمرين|احتياطي))(?![\p{L}\p{M}])`,
  'gu',
);

/** «من ٤٠ لـ٤٥», and «من 2.5 كجم لـ5 كجم». */
const UP_TO = /(?<=(?:^| )من [^ ،]*[^ ،.] (?:[^ ،]*[^ ،.] )?)لـ ?(?=[\d٠-٩])/g;

/** «مش بيتغيّر» and «مش هيتغيّر»: the verb's first letter tells the time, and Standard Arabic has it in the "not". */
const NEGATED_VERB = /^مش ([به])(?=[يتن][\p{L}\p{M}]{2})(?!ين |يانات|يت |نفس|نسبة|نا |تمرين|تكرار)/u;

/** A vowel sign or a doubling sign belongs to its word: "حد" is no part of "حدّد". */
const WORD = /[\p{L}\p{M}\p{N}]+/gu;
const WORD_CHARACTER = /[\p{L}\p{M}\p{N}]/u;

const PHRASES_FROM = byFirstWord(FORMAL_PHRASES);

/** The Egyptian phrases by their first word, the longest first. */
function byFirstWord(phrases: ReadonlyMap<string, string>): ReadonlyMap<string, readonly string[]> {
  const found = new Map<string, string[]>();
  for (const phrase of [...phrases.keys()].sort((a, b) => b.length - a.length)) {
    const [firstWord = ''] = phrase.split(' ');
    found.set(firstWord, [...(found.get(firstWord) ?? []), phrase]);
  }
  return found;
}

function standsAt(index: number, phrase: string, text: string): boolean {
  return text.startsWith(phrase, index) && !WORD_CHARACTER.test(text.charAt(index + phrase.length));
}
