// @vitest-environment node
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { EXERCISES } from '../packages/exercise-catalog/src/index.ts';
import { formalizeEgyptianArabic } from '../packages/localisation/src/formal-arabic.ts';
import { COUNT_MESSAGES, localized, MSA_CATALOG } from '../packages/localisation/src/index.ts';
import { movementTexts } from '../packages/localisation/src/movement-texts.ts';
import { databaseFoods } from '../packages/nutrition/src/foods/food-database.ts';
import { mealTemplates } from '../packages/nutrition/src/foods/meal-templates.ts';
import { sourceFiles, sourceFolders } from './generators/source-files.mjs';
import { numbered, sameGapsIn, textPairsIn } from './generators/texts-in-code.mjs';
import { ROOT } from './root.mjs';

const TEXTS = sourceFolders()
  .flatMap(sourceFiles)
  .filter((path) => !path.includes('.generated.'))
  .map((path) => ({ path, code: readFileSync(join(ROOT, path), 'utf8') }))
  .filter(({ code }) => /[\u0620-\u064a]/.test(code))
  .flatMap(({ path, code }) => textPairsIn(path, code).map((text) => ({ path, ...text })))
  // Patterns that find Arabic words are nothing to read, and codes such as "for_time" no English.
  .filter(({ ar, en }) => !/\(\?|\\|\|/.test(ar) && !/^[a-z]+(?:_[a-z]+)+$/.test(en));

const word = (pattern) => new RegExp(String.raw`(?<![\p{L}\p{M}])(?:${pattern})(?![\p{L}\p{M}])`, 'u');

/** "{count} تمارين" fits 3 to 10 alone; these forms are the count messages' own. */
const FEW = Object.values(COUNT_MESSAGES).flatMap((noun) => [noun['ar-EG'].few, noun.ar.few]);
const COUNTED_FEW = word(
  String.raw`\{\w*\} (?:${FEW.map((form) => form.replace('{count} ', '')).join('|')})`,
);

const SETS_AS_LADIES = word('[وفبلك]?(?:ال)?ست(?:ين|ات\\p{L}*)?');
const DONE_AND_NOUN = word('[وف]?[يه]?[يت]?تم(?: \\p{L}+)');
const LATIN_COMMA = /\p{Script=Arabic}[,;?]|[,;?] ?\p{Script=Arabic}/u;
const PERCENT = /[\d٠-٩}] ?%/;
/** Codes such as "RPE 8", "V2", "2-0-X-0" and "3-1-1-0" keep theirs. */
const CODE = /\d(?:-\d){3}|\{\w*\}|[A-Za-z][\w-]* ?\d[\d.]*|\d[\d-]*[A-Za-z][\w-]*/g;

/** One thing has one word all over the app; these are the others: بكرة، عشان، انت، شغّل، موبايلك، ضيف، شيل … */
const OTHER_WORDS = word(
  '[وفبلك]?(?:ال)?(?:بكره|علشان|إنت|أنت|[أيتن]?فعّل\\p{L}*|جهازك|أضف|إزالة|جارٍ|تعذّر|كابل|دامبل|غالبًا|جدًا|تقريبًا|فورًا|تقدم|معينة|امتى|مكمّلات|دولة|عدّ?اد الراحة|الخدمة|تعافي|مقعد|جسم كامل|هل|سنجل|حدّد هدفك|مكسّر\\p{L}*)',
);

/** Single words may be what a reader looks for in messages. */
const isPhrase = (text) => text.includes(' ');

/** The setting that chooses between them. */
const BOTH_DIGITS = '١٢٣ أو 123';

it.each([
  [
    'call sets ladies',
    ({ ar, en }) => /\bsets?\b/i.test(en) && !/\bwomen/.test(en) && SETS_AS_LADIES.test(ar),
  ],
  ['say "تم" with a noun', ({ ar }) => DONE_AND_NOUN.test(ar)],
  ['have a Latin comma or question mark', ({ ar }) => LATIN_COMMA.test(ar)],
  ['have Latin digits', ({ ar }) => /\d/.test(ar.replace(CODE, '').replace(BOTH_DIGITS, ''))],
  ['have a Latin percent sign', ({ ar }) => PERCENT.test(ar)],
  ['keep «لـ» apart from its number', ({ ar }) => /لـ (?=[٠-٩{])/.test(ar)],
  ['call a thing by another word', ({ ar }) => isPhrase(ar) && OTHER_WORDS.test(ar)],
  // «ميّل من حوضك وضهرك مستقيم» bends from the hips and from the back.
  ['join the back to the hips one bends from', ({ ar }) => /من (?:ال)?حوضك? و(?:ال)?ضهر/.test(ar)],
  ['put any number before a fixed plural', ({ ar }) => !FEW.includes(ar) && COUNTED_FEW.test(ar)],
])('no Arabic texts %s', (_, isWrong) => {
  expect(TEXTS.length).toBeGreaterThan(5000);
  expect(TEXTS.filter(isWrong)).toEqual([]);
});

it('calls Kivo by his name, since “your coach” may be a person', () => {
  const coach = /\b(?:the|this|AI|cloud) coach\b|(?<!Kivo, )\byour coach\b/i;
  expect(TEXTS.filter(({ en }) => coach.test(en))).toEqual([]);
});

it('says “most of all”, “for a few days” and “from age 60” in English', () => {
  const other = /\babove all\b|\bfor some (?:days|weeks)\b|\bfrom (?:age )?\d+ on\b/i;
  expect(TEXTS.filter(({ en }) => other.test(en))).toEqual([]);
});

it('quotes “like this” in English, with straight apostrophes', () => {
  expect(TEXTS.filter(({ en }) => /["’]/.test(en))).toEqual([]);
});

const NOT = word('[وف]?مش');
/** Pain and who to see, consent, deletion, money. */
const GRAVE = new RegExp(
  [
    'ألم(?!ان)|وجع|دكتور|أخصائي|مختص|طوارئ|إسعاف|دوخة|تنميل|إصابة',
    'موافق|بنبعت|بنجمع|سيرفر',
    '(?<!\\p{L})(?:ا|هن?[يت]?|ب[يتن]|ات|هيت|هتت|بيت|بتت)مسح|حذف',
    'فلوس|اشتراك|(?<!\\p{L})(?:ال)?(?:سعر|تمن)(?!\\p{L})',
  ].join('|'),
  'u',
);
const isSentence = (text) => text.split(' ').length > 2;
/** Sentences of some length, and questions that Standard Arabic begins with the word that asks: «تلبس إيه في التمرين». */
const isInvolved = (text) =>
  wordsOf(text).length > 11 ||
  (isPhrase(text) && /(?<!يعني) (?:إيه|إزاي|إمتى|ليه|فين|منين)(?!\p{L})/u.test(text));

/** What the rewriting word by word leaves Egyptian. */
const EGYPTIAN_WORD = word(
  [
    '[وفب]?(?:اللي|ده|دي|دول|كده|عشان|لسه|مش|إزاي|ليه|فين|إيه|دلوقتي|النهارده|كمان|عايز\\p{L}*|بتاع\\p{L}*)',
    'محتاجين|مقدر(?:نا)?ش|شيل\\p{L}*|خلّص|و?معا(?:ه|ها|ك|يا)|كفاية|لو|أحسن|عملت\\p{L}*|شغّال\\p{L}*|مقفول\\p{L}*|متسجّل\\p{L}*|مظبوط\\p{L}*|بقت|فات|ما [\\p{L}\\p{M}]+ش',
    '[وفب]?(?:ال)?(?:صحاب\\p{L}*|عيلة|عيلتك|ظب\\p{M}?ط\\p{L}*)|خلّص\\p{L}*',
  ].join('|'),
);
/** «هيوصلك», «بتاخد», «ويتفتح»; but «بيانات», «هندي» and «يتقدّم» too, which the written lines tell apart. */
const EGYPTIAN_VERB = /^[وف]?(?:[هب][يتن]\p{L}{2}|(?<!ف)يت\p{L}{3})/u;
const wordsOf = (text) => text.replace(/\p{M}/gu, '').match(/\p{L}+/gu) ?? [];
const STANDARD_WORDS = new Set(Object.values(MSA_CATALOG).flatMap(wordsOf));
const staysEgyptian = (egyptian) => {
  const standard = formalizeEgyptianArabic(egyptian);
  const isVerb = (word) => EGYPTIAN_VERB.test(word) && !STANDARD_WORDS.has(word);
  return EGYPTIAN_WORD.test(standard) || wordsOf(standard).some(isVerb);
};

it('has written Standard Arabic for what mustn’t be rewritten word by word', () => {
  // How exercises are done is put together of pieces; the next test reads what comes of them.
  const lacking = TEXTS.filter(({ path }) => !path.startsWith('packages/exercise-source/')).filter(
    ({ ar, en }) =>
      (NOT.test(ar) || (GRAVE.test(ar) && isSentence(ar)) || isInvolved(ar) || staysEgyptian(ar)) &&
      !Object.hasOwn(MSA_CATALOG, en) &&
      !Object.hasOwn(MSA_CATALOG, numbered(en)),
  );
  expect(lacking).toEqual([]);
});

/** Names, codes and letters that are Latin in Arabic books and on boxes too. Any other English word has an Arabic one. */
const LATIN_TOO = new Set(
  `Strong Hevy Excel Google Sheets Health Connect Wear OS Fitbit Samsung Garmin CSV QR AI USDA FoodData Central Open Food
  Facts ODbL DbCL MIT wger Everkinetic CC BY SA NHS NICE NG NIDDK Epley Mifflin Nutri Score IPF DOTS GL Wilks TRX GHD
  Anthropic OpenAI WOD Rx AMRAP EMOM HIIT RIR RPE RM PR BMR TDEE VO max e EZ EPA DHA BCAA DNP IU kg lb DELETE DE en GB ar EG Asia Kuwait
  ahmed A B E I L T V W X Y`.split(/\s+/),
);

it('has no English word in Standard Arabic', () => {
  // What begins with a small Latin letter is searched by, not read.
  const unwritten = TEXTS.filter(({ ar, en }) => !Object.hasOwn(MSA_CATALOG, en) && !/^[a-z]/.test(ar)).map(
    ({ ar }) => ar,
  );
  const shown = [...Object.values(MSA_CATALOG), ...Object.values(movementTexts()), ...unwritten];
  const english = (text) =>
    text
      .replace(/\{\w+\}/g, '')
      .match(/[A-Za-z]+/g)
      ?.some((word) => !LATIN_TOO.has(word));
  expect(shown.filter(english)).toEqual([]);
});

it('calls a button that is to be tapped what stands on it', () => {
  const names = (button) =>
    TEXTS.filter(({ en }) => en === button).map(({ ar }) => [
      ar,
      MSA_CATALOG[button] ?? formalizeEgyptianArabic(ar),
    ]);
  const tapped = TEXTS.flatMap(({ ar, en }) =>
    [...en.matchAll(/\b(?:tap|press|turn on|choose) “([^“”{}]+)”/gi)]
      .filter(([, button]) => names(button).length > 0)
      .map(([, button]) => ({ button, ar, standard: MSA_CATALOG[en] ?? MSA_CATALOG[numbered(en)] })),
  );
  expect(tapped.length).toBeGreaterThan(50);
  const misnamed = tapped.filter(
    ({ button, ar, standard }) =>
      !names(button).some(
        ([egyptian, formal]) =>
          ar.includes(`«${egyptian}»`) && (standard === undefined || standard.includes(`«${formal}»`)),
      ),
  );
  expect(misnamed).toEqual([]);
});

/** One fruit or vegetable is «مانجاية» in Egypt alone, and a cup no woman. */
const EGYPTIAN_PORTION =
  /(?<!كف)اية(?!\p{L})|عضم|تلج|كوب (?:صغيرة|كبيرة)|كحكة|[سد]و?ن[دت]و?تش|جمبري|باكو|سلطانية/u;

it('names no portion of a food in Egyptian to who reads Standard Arabic', () => {
  const portions = databaseFoods().flatMap((food) => food.portions ?? []);
  const shown = portions.map(({ names: { ar, arEG, en } }) =>
    arEG === undefined ? localized(ar, en, 'ar') : ar,
  );
  expect(shown.length).toBeGreaterThan(3000);
  expect([...new Set(shown)].filter((name) => EGYPTIAN_PORTION.test(name))).toEqual([]);
});

it('has written Standard Arabic for the names of foods and ready-made meals', () => {
  const meals = mealTemplates().map(({ names }) => names.en);
  expect(meals.length).toBeGreaterThan(100);
  expect(meals.filter((en) => !Object.hasOwn(MSA_CATALOG, en))).toEqual([]);

  // A food with one Arabic name is called so everywhere: rewriting makes a biceps of a «باي». It may have a note.
  const withoutNote = (name) => name.split(' (')[0];
  const alike = databaseFoods().filter(({ names }) => names.arEG === undefined);
  const rewritten = alike.filter(
    ({ names: { ar, en } }) => withoutNote(localized(ar, en, 'ar')) !== withoutNote(ar),
  );
  expect(rewritten.map(({ names }) => names.ar)).toEqual([]);

  // Nor does a sentence that names some change them: «كارب» is a fish there.
  const named = databaseFoods().map(({ names }) => withoutNote(names.ar));
  expect(named.filter((name) => formalizeEgyptianArabic(name) !== name)).toEqual([]);
});

it('says no value of a text twice in Standard Arabic, and another not at all', () => {
  const gapsOf = (text) => text.match(/\{\w+\}/g) ?? [];
  const mixedUp = Object.entries(MSA_CATALOG).filter(([en, standard]) => {
    const gaps = gapsOf(standard);
    return new Set(gaps).size < gaps.length && gapsOf(en).some((gap) => !gaps.includes(gap));
  });
  expect(mixedUp).toEqual([]);
});

it('has written Standard Arabic for all that tells how exercises are done, and for nothing else', () => {
  const shown = new Set(
    EXERCISES.flatMap(({ steps, instructions, setup, cues, breathing, mistakes, contentWarnings }) => [
      ...(steps ?? instructions).en,
      ...(mistakes?.en ?? []),
      ...[setup, cues, breathing, ...(contentWarnings ?? [])].map((text) => text?.en),
    ]).filter(Boolean),
  );
  const written = movementTexts();
  expect(shown.size).toBeGreaterThan(4000);
  expect([...shown].filter((en) => !Object.hasOwn(written, en) && !Object.hasOwn(MSA_CATALOG, en))).toEqual(
    [],
  );
  expect(Object.keys(written).filter((en) => !shown.has(en))).toEqual([]);
});

it('tells how exercises are done in as many steps in Arabic as in English', () => {
  const isUneven = (text) => text && text.ar.length !== text.en.length;
  const uneven = EXERCISES.filter((each) => [each.steps, each.instructions, each.mistakes].some(isUneven));
  expect(uneven.map(({ id }) => id)).toEqual([]);
});

it('keeps each Standard Arabic text in one file', () => {
  const tables = import.meta.glob('../packages/localisation/src/formal-texts/*.ts', { eager: true });
  const texts = Object.values(tables).flatMap((table) => Object.values(table).flatMap(Object.keys));
  expect(texts.length).toBeGreaterThan(3000);
  expect(texts.filter((text, index) => texts.indexOf(text) !== index)).toEqual([]);
  // A table that isn't joined with the others has no effect.
  expect(texts.filter((text) => !Object.hasOwn(MSA_CATALOG, text))).toEqual([]);
});

/** "{value1} weeks" gives the bare number, so the noun has to stand in the Arabic line. */
const COUNTED_NOUNS = [
  ['days', /يوم|أيام/],
  ['weeks', /أسبوع|أسابيع/],
  ['workouts', /تمرين|تمارين/],
  ['sets', /مجموع/],
  ['reps|times', /تكرار|مر[ةات]/],
  ['min|minutes', /دقيق|دقائق|(?<!\p{L})د(?!\p{L})/u],
];

it('says in Standard Arabic what a number counts', () => {
  const bare = COUNTED_NOUNS.flatMap(([nouns, arabic]) =>
    Object.entries(MSA_CATALOG).filter(([en, standard]) => {
      const gap = new RegExp(String.raw`(\{\w+\})[ -](?:${nouns})\b`).exec(en)?.[1];
      return gap && standard.includes(gap) && !arabic.test(standard);
    }),
  );
  expect(bare).toEqual([]);
});

it('leaves no gap of a Standard Arabic text open', () => {
  const gapsOf = (text) => text.match(/\{\w+\}/g) ?? [];
  const filled = (en) => gapsOf([en, ...TEXTS.filter((text) => text.en === en).map(({ ar }) => ar)].join(''));
  const open = Object.entries(MSA_CATALOG).filter(([en, standard]) =>
    gapsOf(standard).some((gap) => !en.includes(gap) && !filled(en).includes(gap)),
  );
  expect(open).toEqual([]);
});

it('knows which value of an Egyptian text is which of the English one', () => {
  const code = String.raw`[
    { ar: \`\${arabicNumber(done)} من \${name.ar}\`, en: \`\${name.en}: \${done} done\` },
    { ar: \`يوم \${dayAr}\`, en: \`On \${day}\` },
    { ar: \`\${counted} من \${all}، يعني \${counted}\`, en: \`\${days(n)} of \${all}, so \${days(n)}\` },
    { ar: \`\${first} و\${second}\`, en: \`\${one} and \${two}\` },
    { ar: 'وصلت لـ{toAr}', en: 'You move up to {toEn}' },
    { noteAr: \`فاضل \${days}\`, noteEn: \`\${days} left\` },
    { ar: 'حفظ', en: 'Save' },
  ]`.replaceAll('\\', '');
  expect(sameGapsIn('some.ts', code)).toEqual([
    { ar: '{value2} من {value1}', en: '{value1}: {value2} done' },
    { ar: 'يوم {value1}', en: 'On {value1}' },
    { ar: '{value1} من {value2}، يعني {value3}', en: '{value1} of {value2}, so {value3}' },
    { ar: 'وصلت لـ{value1}', en: 'You move up to {value1}' },
    { ar: 'فاضل {value1}', en: '{value1} left' },
  ]);
});

it('takes the Egyptian of a text that has both kinds of Arabic', () => {
  const code = "const late = { 'ar-EG': 'لسه', ar: 'ليس بعد', en: 'Not yet' };";
  expect(textPairsIn('some.ts', code)).toEqual([{ ar: 'لسه', en: 'Not yet' }]);
});
