import { OWN_WORDS, WORDS_BY_SOUND } from './search-texts.generated';
import { soundOf } from './sound-of';

/**
 * What may stand in the catalog for a typed word, which is folded by `normalizeSearch`; two lists for two words in
 * one. A word that the app's own exercises don't know may be in the other script, or a slip.
 */
export function formsOf(word: string): readonly (readonly string[])[] {
  const forms = alike(word);
  if (forms.some(isKnown)) return [shortest(forms)];
  forms.push(...soundingLike(word));
  if (forms.some(isKnown)) return [shortest(forms)];
  const parts = splitInTwo(word);
  if (parts) return parts.map((part) => shortest(alike(part)));
  return [shortest([...forms, ...withOneSlip(word)])];
}

const isKnown = (form: string) => OWN_WORDS.includes(` ${form}`);
const isWholeWord = (form: string) => OWN_WORDS.includes(` ${form} `);

/** Whatever holds a word holds the shorter ones in it, too. */
const shortest = (forms: readonly string[]) =>
  [...new Set(forms)].filter((form) => !forms.some((other) => other !== form && form.includes(other)));

function alike(word: string): string[] {
  const forms = [word, ...withoutEndings(word)];
  return [...forms, ...forms.flatMap((form) => SAID_OTHERWISE.get(form) ?? [])];
}

function soundingLike(word: string): string[] {
  // "بيربيز" is "burpees".
  return [...alike(word), word.replace(/(...)[سز]$/, '$1')]
    .flatMap((form) => wordsBySound().get(soundOf(form)) ?? [])
    .flatMap(alike);
}

/** "Chestpress" is "chest" and "press". */
function splitInTwo(word: string): readonly string[] | undefined {
  const places = [...word].map((_, place) => place).slice(2, -1);
  return places
    .map((place) => [word.slice(0, place), word.slice(place)])
    .find((parts) => parts.every((part) => alike(part).some(isWholeWord)));
}

/** Own words with a letter more, one less or another one, or with two in the other order. */
function withOneSlip(word: string): string[] {
  if (word.length < 4) return [];
  return OWN_WORDS.split(' ').filter((known) => {
    let same = 0;
    while (same < word.length && word[same] === known[same]) same++;
    const [typed, meant] = [word.slice(same), known.slice(same)];
    return (
      typed.slice(1) === meant ||
      typed === meant.slice(1) ||
      typed.slice(1) === meant.slice(1) ||
      (typed.slice(2) === meant.slice(2) && typed[0] === meant[1] && typed[1] === meant[0])
    );
  });
}

/** Made on the first word that isn't known. */
let soundingWords: ReadonlyMap<string, readonly string[]> | undefined;

function wordsBySound(): ReadonlyMap<string, readonly string[]> {
  soundingWords ??= new Map(
    WORDS_BY_SOUND.split('\n').map((line) => {
      const [sound = '', ...words] = line.split(' ');
      return [sound, words];
    }),
  );
  return soundingWords;
}

/** They say that an exercise is sought, not which one. */
export const FILLER_WORDS: ReadonlySet<string> = new Set([
  'تمرين',
  'تمارين',
  'علي',
  'الي',
  'exercise',
  'exercises',
]);

/** "Squats" and "العقله" mean what "squat" and "عقله" mean; "جانبيه" is "جانبي" beside a feminine word. */
function withoutEndings(word: string): string[] {
  // Shorter ones would be found in too much: "lat" stands in "plate".
  if (/...[^s]s$/.test(word)) return [word.replace(/['’]?s$/, ''), word.replace(/es$/, '')];
  const bare = word.replace(/^(ال|بال|لل)(?=...)/, '');
  // Foreign words that begin with two consonants are written with a vowel before them or without: "اسكوات", "سكوات".
  return [
    bare,
    bare.replace(/يه$/, 'ي'),
    bare.replace(/ات$/, 'ه'),
    bare.replace(/(...[^ي])ات$/, '$1'),
    bare.replace(/^ا(?=س.)/, ''),
  ];
}

/** Other words that people type, behind the catalog's word for the same. */
const SAID_OTHERWISE: ReadonlyMap<string, readonly string[]> = byTypedWord({
  bell: 'بل',
  burpee: 'بربي',
  calf: 'كاف',
  chin: 'تشن شن',
  'chin-up': 'chinup',
  climber: 'كلايمر',
  concentration: 'ارتكاز',
  curl: 'كيرل كورل',
  deadlift: 'ميته مميته',
  dip: 'dips',
  down: 'داون',
  erector: 'قطني',
  farmer: 'فارمر',
  fly: 'فلاي flys',
  front: 'فرونت',
  glute: 'موخره مقعده',
  hammer: 'شاكوش',
  hip: 'هيب هب',
  hyper: 'هايبر',
  incline: 'عالي',
  jack: 'جاك',
  jump: 'جمب',
  lateral: 'لاتيرال',
  lats: 'لات',
  leg: 'ليج ليق ليغ لج لق legs',
  lift: 'رفعه',
  lunge: 'اندفاع لنجز لانجيز',
  preacher: 'ارتكاز',
  press: 'برس بريس مكبس',
  pull: 'بول بل',
  push: 'بوش',
  raise: 'ريز رايز',
  roman: 'هايبر',
  rotating: 'arnold ارنولد',
  row: 'رو روينج rows',
  russian: 'روسيان',
  shrug: 'شراجز شراج',
  sit: 'سيت',
  'sit-up': 'situp',
  skull: 'فرنسي',
  stretch: 'تمدد',
  't-bar': 'tbar',
  twist: 'تويست',
  up: 'ups اب ابس',
  walk: 'ووك',
  wall: 'وول',
  بطن: 'معده',
  تحت: 'اسفل',
  جنب: 'بجانب',
  ديدلفت: 'ديدليفت',
  رجل: 'رجلين',
  سباح: 'عوم',
  ضهر: 'ظهر',
  غير: 'دون',
  فوق: 'اعلي',
  قدام: 'امام',
  كتف: 'اكتاف',
  كيبل: 'كابل',
  كوع: 'مرفق',
  لف: 'ادر',
  متوازي: 'غطس',
  مشايه: 'سير',
  نص: 'نصف',
  ورا: 'خلف',
});

function byTypedWord(typed: Readonly<Record<string, string>>): ReadonlyMap<string, readonly string[]> {
  const found = new Map<string, string[]>();
  for (const [word, others] of Object.entries(typed)) {
    for (const other of others.split(' ')) found.set(other, [...(found.get(other) ?? []), word]);
  }
  return found;
}
