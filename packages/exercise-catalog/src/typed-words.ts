/** What may stand in the catalog for a typed word, which is folded by `normalizeSearch`. */
export function formsOf(word: string): readonly string[] {
  const forms = [word, ...withoutEndings(word)];
  return [...new Set([...forms, ...forms.flatMap((form) => SAID_OTHERWISE.get(form) ?? [])])];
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
  const bare = word.replace(/^ال(?=...)/, '');
  // Foreign words that begin with two consonants are written with a vowel before them or without: "اسكوات", "سكوات".
  return [bare, bare.replace(/يه$/, 'ي'), bare.replace(/^ا(?=س.)/, '')];
}

/**
 * What people type, behind the word that the catalog has for it: English words are written in Arabic letters in many
 * ways, and who reads Standard Arabic types that.
 */
const SAID_OTHERWISE: ReadonlyMap<string, readonly string[]> = byTypedWord({
  arnold: 'ارنولد',
  box: 'بوكس',
  burpee: 'بيربي بيربيز بربي',
  calf: 'كالف',
  chest: 'تشيست',
  chin: 'تشن',
  'chin-up': 'chinup',
  climber: 'كلايمر كلايمبر',
  concentration: 'ارتكاز',
  crunch: 'كرنشز كرانشز',
  curl: 'كيرل كورل',
  deadlift: 'ميته مميته dedlift',
  decline: 'ديكلاين',
  down: 'داون',
  dip: 'dips',
  dumbbell: 'dumbell dumbel',
  erector: 'قطنيه قطني',
  extension: 'اكستنشن اكستنشين اكستنشان extention',
  farmer: 'فارمر فارمرز',
  fly: 'فلاي flys flies',
  front: 'فرونت',
  glute: 'موخره مقعده',
  hammer: 'شاكوش',
  hip: 'هيب',
  hyper: 'هايبر',
  incline: 'انكلاين عالي',
  jack: 'جاك',
  jump: 'جمب',
  jumping: 'جامبنج',
  kettlebell: 'كيتلبل',
  lateral: 'لاترال لاتيرال',
  lats: 'لات',
  leg: 'ليج لج legs',
  lift: 'رفعه',
  lunge: 'لانجز لنجز لانجس',
  mountain: 'ماونتن',
  preacher: 'ارتكاز',
  press: 'برس بريس',
  pull: 'بول',
  raise: 'ريز',
  roman: 'هايبر',
  romanian: 'رومانيان',
  rotating: 'ارنولد arnold',
  row: 'رو روينج rows',
  russian: 'رشن راشن روسيان',
  seated: 'سيتد',
  shoulder: 'شولدر sholder',
  shrug: 'شراجز شرجز شراج',
  sit: 'سيت',
  'sit-up': 'situp',
  skull: 'سكل فرنسي',
  squat: 'sqaut squatt',
  stretch: 'استرتش تمدد',
  thrust: 'ترست ثراست',
  thruster: 'ثراستر',
  twist: 'تويست',
  up: 'ups اب',
  walk: 'ووك',
  wall: 'وول',
  بترفلاي: 'باترفلاي',
  تحت: 'اسفل',
  جنب: 'بجانب',
  رجل: 'رجلين',
  سباح: 'عوم',
  ضهر: 'ظهر',
  غير: 'دون',
  فوق: 'اعلي',
  قدام: 'امام',
  كتف: 'اكتاف',
  كوع: 'مرفق',
  لف: 'ادر',
  متوازي: 'غطس',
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
