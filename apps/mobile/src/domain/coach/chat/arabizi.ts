import { ARABIC_WORDS, ENGLISH_WORDS } from './known-words.generated';
import { remembering } from './remembering';
import { ARABIC_IN_LATIN, soundOf } from './word-sounds';

/** Too short to be known by their sound, or written without one of their letters. */
const SMALL_WORDS: ReadonlyMap<string, string> = new Map(
  (
    '5ft:5-ft 6ft:6-ft ya2es:يايس ya2sa:يايسه yaes:يايس ya2s:ياس amal:امل feyya:فيا menny:مني el:ال al:ال w:و we:و wel:وال ya:يا fe:في fi:في f:في fa:ف fel:في-ال fil:في-ال bel:بال bil:بال lel:لل lil:لل ' +
    '3al:علي-ال 3ala:علي 3:علي law:لو lw:لو itha:اذا etha:اذا ma5rag:مخرج makhrag:مخرج baro7:بروح haydba7ni:هيذبحني haydba7ny:هيذبحني byethbe7ni:بيذبحني asef:اسف asfa:اسفه fadlak:فضلك fadlek:فضلك fadlik:فضلك eh:ايه eih:ايه ezay:ازاي ezzay:ازاي zay:زي zayy:زي zy:زي coca:كوكا tayara:طياره tayyara:طياره cola:كولا elly:اللي elli:اللي b:ب l:ل mn:من men:من min:من la:لا ' +
    'la2:لا be:ب 7ases:حاسس 7asses:حاسس hases:حاسس hasses:حاسس 7asa:حاسه 7assa:حاسه alby:قلبي albo:قلبه 2albo:قلبه alboh:قلبه 2alboh:قلبه albaha:قلبها 2albaha:قلبها gamb:جنب ader:قادر adra:قادره fag2a:فجاه faga2a:فجاه fg2a:فجاه a2wa:اقوي aqwa:اقوي sabt:سبت makan:مكان makano:مكانه makanha:مكانها makanoh:مكانه badal:بدل badalha:بدلها aywa:ايوه awy:اوي awi:اوي ana:انا bs:بس msh:مش mesh:مش mo:مو mu:مو ' +
    'basal:بصل bassal:بصل basla:بصله tom:توم tum:توم thom:توم felfel:فلفل filfil:فلفل bedengan:بدنجان mo5alel:مخلل me5alel:مخلل mekhalel:مخلل mokh:مخ mo5:مخ amh:قمح ney:ني neyy:ني rekhees:رخيص rekhis:رخيص r5ees:رخيص r5is:رخيص rage3:راجع raage3:راجع rag3a:راجعه rage3a:راجعه bala4:بلاش balash:بلاش ' +
    '2allel:قلل 2alel:قلل gallel:قلل galel:قلل gallil:قلل zaghar:صغر zaghhar:صغر zghar:صغر zaggher:صغر a2allel:اقلل a2alel:اقلل 2alelo:قلله 2allelo:قلله nazel:نزل nazzel:نزل nazelo:نزله zawedo:زوده 5affefo:خففه 2asaro:قصره 2assaro:قصره asaro:قصره 2asarha:قصرها 2assarha:قصرها sot:صوت soot:صوت 2olayel:قليل olayel:قليل olayela:قليله toom:ثوم ' +
    '2alelly:قللي 2allelly:قللي alelly:قللي 2alely:قللي taweel:طويل tawil:طويل tawel:طويل ' +
    '2emshi:امشي emshi:امشي emshy:امشي amshi:امشي ' +
    'baddi:بدي badde:بدي badi:بدي bade:بدي biddi:بدي bidde:بدي bala:بلا bla:بلا ared:ارض ard:ارض akel:اكل 2akel:اكل shi:شي hek:هيك heik:هيك addeh:قديش adde:قديش eshrab:اشرب may:مي mayy:مي marra:مره ghayyer:غير tghayyer:تغير mabsout:مبسوط mabsouta:مبسوطه ' +
    'seeb:سيب seib:سيب siib:سيب sibo:سيبه seebo:سيبه sebo:سيبه sibha:سيبها seebha:سيبها momken:ممكن mumken:ممكن neghayar:نغير nghayar:نغير n8ayar:نغير ne8ayar:نغير ella:الا illa:الا ela:الا byes:بايسبس tryes:ترايسبس ' +
    '7asesiye:حساسيه 7asesiyye:حساسيه 7asesiyeh:حساسيه 7asasiye:حساسيه 7asasiyye:حساسيه 7asasiyeh:حساسيه 7asesye:حساسيه 7asasye:حساسيه ' +
    'nente7er:ننتحر nentaher:ننتحر nnta7er:ننتحر nenta7er:ننتحر 7alib:حليب 7aleeb:حليب haleeb:حليب ' +
    'nbid:نبيد nebid:نبيد nbeed:نبيد mbattal:مبطل mbatal:مبطل mebattal:مبطل ' +
    'celiac:سيلياك coeliac:سيلياك panadol:بنادول brufen:بروفين profen:بروفين aspirin:اسبرين cataflam:كتافلام ketofan:كيتوفان paracetamol:باراسيتامول ibuprofen:ايبوبروفين ' +
    '7abbayet:حبايه 7abbayit:حبايه 7abayet:حبايه 7abayit:حبايه habbayet:حبايه habayet:حبايه 7abayat:حبايات 7abbayat:حبايات 7abbat:حبات 7abbet:حبه 7abet:حبه dayman:دايما dayma:دايما targee3:ترجيع gamby:جنبي shereet:شريط shreet:شريط sherit:شريط ' +
    'at3amren:اتمرن at3amran:اتمرن atmaren:اتمرن atmarran:اتمرن atmrn:اتمرن agal:اقل agall:اقل aqal:اقل aqall:اقل a2al:اقل a2all:اقل tah:طاح ta7:طاح ta7at:طاحت tahat:طاحت te3eesh:تعيش te3ish:تعيش t3eesh:تعيش t3ish:تعيش meen:مين mein:مين ragl:رجل regl:رجل rgl:رجل ' +
    'nmout:نموت nmoutt:نموت nmot:نموت nemout:نموت n9tel:نقتل ne9tel:نقتل nqtel:نقتل rassi:راسي rasi:راسي dar:دار ddar:الدار bzaf:بزاف bzzaf:بزاف bezzaf:بزاف salle:جيم pompes:ضغط khayba:خايبه khayb:خايب drari:دراري lwja3:الوجع ' +
    'simana:سيمانه semana:سيمانه simane:سيمانه lyom:اليوم elyom:اليوم lyoum:اليوم zouj:زوج jouj:جوج rab3a:ربعه dyal:ديال n7eyed:نشيل 7eyed:شيل 7ayed:شيل nna7i:نشيل nna77i:نشيل ' +
    'creatine:كرياتين creatin:كرياتين kreatin:كرياتين machine:جهاز machines:اجهزه dumbbell:دمبل dumbbells:دمبل dumbell:دمبل dumbells:دمبل notification:اشعار notifications:اشعارات diet:دايت calories:سعرات workout:تمرين workouts:تمارين breakfast:فطار lunch:غدا dinner:عشا snack:سناك snacks:سناك deload:ديلود ' +
    'carb:كارب carbs:كارب protein:بروتين proteen:بروتين cardio:كارديو lal:لل ejren:رجلين ijrein:رجلين ijren:رجلين ejreyn:رجلين iyyem:ايام ayyem:ايام ' +
    'tanen:اتنين tnen:اتنين talata:تلات tleta:تلات jem3a:جمعه jom3a:جمعه jum3a:جمعه ' +
    'ayami:ايامي seif:صيف saif:صيف sief:صيف ma3ada:ما-عدا ma3da:ما-عدا ma3dah:ما-عدا 5amis:خميس khamis:خميس khamees:خميس 5amees:خميس ' +
    'wallahy:والله wallahi:والله walahy:والله walahi:والله wallah:والله ezayak:ازيك ezayek:ازيك ezzayak:ازيك ezzayek:ازيك nha2i:نهايي nhaa2i:نهايي neha2y:نهايي nha2y:نهايي ' +
    'hwa:هو howa:هو hya:هي heya:هي ser3:سريع saree3:سريع sari3:سريع adat:عدات 3adat:عدات 3addat:عدات bet:بيت mobtade2:مبتدي mobtade2a:مبتديه ' +
    'fagr:فجر fagre:فجر fajr:فجر fajer:فجر shokran:شكرا shukran:شكرا gedan:جدا net:نت da8t:ضغط daght:ضغط 8oda:غده ghoda:غده gada:غده 8odda:غده gym:جيم doctor:دكتور reps:عدات sets:مجموعات coach:كوتش captain:كابتن'
  )
    .split(' ')
    .map((pair) => {
      const [latin = '', arabic = ''] = pair.split(':');
      return [latin, arabic.replace('-', ' ')];
    }),
);

const LATIN_WORD = /(?<![\p{L}\d'])(?:[37]')?[a-z\d]*[a-z][a-z\d']*(?![\p{L}'])/gu;
const AND = /(?<!\p{L})([وف]) (?=[ء-ي])/gu;
const JOINED = /(?<!\p{L})(و?ال|بال|لل|[بل]) (?=[ء-ي])/gu;

/**
 * "Rokbety btewga3ny" as "ركبتي بتوجعني". English stays, but for its slips. Words may be guessed, unless only those are
 * wanted that nobody doubts.
 */
export function fromArabizi(text: string, most = MOST_UNLIKE): string {
  if (!isArabic(text)) return most < MOST_UNLIKE ? text : text.replace(LATIN_WORD, corrected);
  return text
    .replace(UNTIL, 'لحد')
    .replace(
      LATIN_WORD,
      (word) =>
        SMALL_WORDS.get(word) ??
        (isEnglish(word) || ENDS_IN_ENGLISH.test(word) ? word : arabicOf(word, most)),
    )
    .replace(AND, '$1')
    .replace(JOINED, '$1');
}

/** "Le 7ad el sabt" is until Saturday, and "le 7ad" alone to Sunday. */
const UNTIL = /(?<![\p{L}\d'])l[ei]? ?7a?d(?= (?:el|ma|youm|yom|akher|a5er|bokra)(?!\p{L}))/gu;

/** "Matching" and "equipment" are no Arabic, however few have written them here. */
const ENDS_IN_ENGLISH = /^[a-z]{3,}(?:ing|tion|sion|ness|ment|ally|able|ful|ous)$/;

const STRANGE_SHARE = 0.4;
/** No Arabic is written with these, however strange the words beside them: "he ate rat poison". */
const ONLY_ENGLISH =
  /(?<![\p{L}\d'])(?:i'?m|i've|my|your|our|the|he|she|his|her|they|this|that|is|was|are|has|have|had(?! w )|from|with|of)(?![\p{L}\d'])/u;

function isArabic(text: string): boolean {
  const words = text.match(LATIN_WORD) ?? [];
  if (words.length === 0) return false;
  const strange = words.filter((word) => !isEnglish(word) && /\p{L}{2}/u.test(word)).length;
  const isStrange = strange > 1 && strange > STRANGE_SHARE * words.length && !ONLY_ENGLISH.test(text);
  return strange > 0 && (isStrange || ARABIC_IN_LATIN.test(text));
}

/** Words by the consonants that they share, the most usual first. */
type Words = {
  readonly known: ReadonlySet<string>;
  readonly bySound: ReadonlyMap<string, readonly string[]>;
};

function wordsOf(lines: string): Words {
  const bySound = new Map(
    lines.split('\n').map((line) => {
      const [sound = '', ...words] = line.split(' ');
      return [sound, words] as const;
    }),
  );
  return { bySound, known: new Set([...bySound.values()].flat()) };
}

let arabic: Words | undefined;
let english: Words | undefined;

function isEnglish(word: string): boolean {
  english ??= wordsOf(ENGLISH_WORDS);
  return english.known.has(word);
}

/** What an Arabic word may have before it. */
const PREFIX = /^[وف]?(?:[بلك]?ال|لل|[بل])?(?=\p{L}{3})/u;

function isKnownInArabic(word: string): boolean {
  arabic ??= wordsOf(ARABIC_WORDS);
  return arabic.known.has(word) || arabic.known.has(word.replace(PREFIX, ''));
}

/** Whether people write it to the chat. */
export const isKnownWord = (word: string): boolean => isEnglish(word) || isKnownInArabic(word);

const WITH_JEEM = /[ء-ي]*ج[ء-ي]*/g;
const FEMININE = /(?<=[ء-ي]{4})ه$/;

/** "دقيقه" for "دجيجه": Upper Egypt writes a "ق" as it says it. */
export const withQaf = (text: string): string =>
  text.replace(WITH_JEEM, (word) => {
    const ways = [word, word.replaceAll('ج', 'ق')];
    return ways.find((way) => isKnownInArabic(way) || isKnownInArabic(way.replace(FEMININE, ''))) ?? word;
  });

/** Farther from a word than this, another is meant. */
const MOST_UNLIKE = 2.2;
/** From here on a word is only guessed: "ro3'", a slip in "quarter", sounds a little like "foam". */
export const SURELY_ALIKE = 1.7;
/** Many leave out a "2", or write "h" for "7". */
const LEFT_OUT = 0.5;
const RARER = 0.25;

const arabicOf = (word: string, most: number): string => {
  const found = likeliestArabic(word);
  return found.unlike < most ? found.word : word;
};

const likeliestArabic = remembering((word): Nearest => {
  const found = asWritten(word);
  return found.unlike < MOST_UNLIKE ? found : (inflected(word) ?? found);
});

/** What stands around a verb, or behind a noun: "ma-" and "-sh" for "not", when, who, and whose or whom. */
const INFLECTED =
  /^(?<no>ma?(?=.+sh$))?(?<time>[bh][aei]?(?=[tyn])|ba)?(?<who>[tyn][ei]?)?(?<stem>.{3,}?)(?<whom>ha|hom|hum|ni|ny|na)?(?<end>sh)?$/;
const AROUND: Readonly<Record<string, string>> = {
  ...{ m: 'م', b: 'ب', h: 'ه', t: 'ت', y: 'ي', n: 'ن' },
  ...{ ha: 'ها', hom: 'هم', hum: 'هم', ni: 'ني', ny: 'ني', na: 'نا', sh: 'ش' },
};
/** In which forms the same verb may be known. */
const KNOWN_FORMS = [
  ['', /^/],
  ['a', /^ا/],
  ['ye', /^ي/],
  ['te', /^ت/],
  ['beye', /^بي/],
  ['bete', /^بت/],
] as const;

/** "Mabtakolsh" where only "بياكل" is known. */
function inflected(word: string): Nearest | undefined {
  const { no = '', time = '', who = '', stem = '', whom = '', end = '' } = INFLECTED.exec(word)?.groups ?? {};
  if (stem === '' || stem === word) return undefined;
  let best: Nearest | undefined;
  for (const [latin, arabicForm] of KNOWN_FORMS) {
    const { word: found, unlike } = asWritten(latin + stem);
    if (!arabicForm.test(found) || unlike + OF_OTHER_FORM >= (best?.unlike ?? MOST_UNLIKE)) continue;
    const before = [no, time, who].map((each) => AROUND[each.charAt(0)] ?? '').join('');
    const after = `${AROUND[whom] ?? ''}${AROUND[end] ?? ''}`;
    const bare = found.replace(arabicForm, '').replace(before === '' ? /^$/ : /^ا(?=\p{L}{3})/u, '');
    // "Mas7ash" ends in a vowel that only the last letter of a word writes so.
    const written = `${before}${after === '' ? bare : bare.replace(/ه$/, whom === '' ? 'ا' : '')}${after}`;
    best = { word: written, unlike: unlike + OF_OTHER_FORM };
  }
  return best;
}
const OF_OTHER_FORM = 0.4;

const asWritten = remembering((word): Nearest => {
  arabic ??= wordsOf(ARABIC_WORDS);
  const { consonants, vowels } = soundOf(word);
  const ways = [{ consonants, vowels, unlike: 0 }];
  if (/^[aeiou]/.test(word))
    ways.push({ consonants: `2${consonants}`, vowels: ['', ...vowels], unlike: LEFT_OUT });
  for (const [typed, meant] of [
    ['h', '7'],
    ['k', '2'],
    // Gulf and Upper Egypt say "gallel".
    ['g', '2'],
  ] as const)
    if (consonants.includes(typed))
      ways.push({ consonants: consonants.replaceAll(typed, meant), vowels, unlike: LEFT_OUT });
  // The "2" of "n2agel" is only the seat of its alef.
  if (HAMZA.test(word)) ways.push({ ...soundOf(word.replace(HAMZA, '')), unlike: LEFT_OUT });
  // West of Egypt a "9" is a "q".
  if (word.includes('9')) ways.push({ ...soundOf(word.replaceAll('9', 'q')), unlike: LEFT_OUT });
  const found = nearest(word, ways, arabic, MOST_UNLIKE);
  // "Yshel" is what he lifts and "beyakol" what he eats, not "I", whichever people write more often.
  if (word.startsWith('y')) return { ...found, word: found.word.replace(/^ا(?=\p{L}{2})/u, 'ي') };
  return HE_DOES.test(word) ? { ...found, word: found.word.replace(I_DO, 'بي') } : found;
});

const HAMZA = /(?<=[a-z])2(?=a)|(?<=a)2(?=[a-z])/;

const HE_DOES = /^b[ei]?y/;
const I_DO = /^ب(?:ت(?=[تطد]))?(?!ا?ي)(?=\p{L}{3})/u;

type Heard = ReturnType<typeof soundOf> & { readonly unlike: number };
type Nearest = { readonly word: string; readonly unlike: number };

function nearest(word: string, ways: readonly Heard[], { bySound }: Words, most: number): Nearest {
  let best = { word, unlike: most };
  for (const way of ways) {
    bySound.get(way.consonants)?.forEach((other, place) => {
      const unlike =
        way.unlike + RARER * Math.log2(place + 1) + unlikeness(way.vowels, soundOf(other).vowels);
      if (unlike < best.unlike) best = { word: other, unlike };
    });
  }
  return best;
}

/** Words of food and health that few write here, but that have a meaning of their own: who asks about pepper means no paper. */
const NO_SLIPS: ReadonlySet<string> = new Set(
  (
    'areesh batter bitter camote carton celiac celiacs cheerios cloves coeliacs compote copper cowpeas cracker creamy ' +
    'crepes crispy crumbs currant dukkah fatayer fattah flower grilling haricot herring jameed kunefe livers malted ' +
    'matcha passata pepper pieces plaice poached polenta saltah seaweed sheets spices stewed stewing strips sundae ' +
    'filter filters kennel painting paused paving raking ' +
    'tabboule tawook tawouk tinned toasted topping triple'
  ).split(' '),
);
const SHORTEST_MISSPELLED = 6;
const MOST_MISSPELLED = 1.1;

/** "Workuots" as "workouts", where nothing but the vowels went wrong. */
const corrected = remembering((word): string => {
  const isMeant = word.length < SHORTEST_MISSPELLED || NO_SLIPS.has(word) || /\d/.test(word);
  if (isMeant || isEnglish(word.replace(/'s$/, '')) || !english) return word;
  const { word: found } = nearest(word, [{ ...soundOf(word), unlike: 0 }], english, MOST_MISSPELLED);
  return found.charAt(0) === word.charAt(0) ? found : word;
});

/** "Oghma" ends in the letter that is also an "i". */
const ENDS_IN_MAQSURA = 0.6;
/** Who writes "e" rarely hears a long one. */
const SHORT_FOR_LONG = 0.4;

/** Arabic leaves out short vowels, but neither long ones nor the last. */
function unlikeness(latin: readonly string[], arabic: readonly string[]): number {
  const last = arabic.length - 1;
  return arabic.reduce((sum, written, place) => {
    const heard = latin[place] ?? '';
    if (place === 0 && (heard === '' || written === '')) return sum + (heard === written ? 0 : 0.7);
    const [short, known] = [heard, written].map((vowels) => vowels.replace(/(.)\1+/g, '$1')) as [
      string,
      string,
    ];
    if (place === last && place > 0 && short === 'a' && known === 'i') return sum + ENDS_IN_MAQSURA;
    let shared = 0;
    // Any vowel may begin with an alef.
    let shortened = 0;
    for (const vowel of short) {
      const isShort = vowel === 'e' && known[shared] === 'i';
      const isSame = known[shared] === vowel || isShort || (place + shared === 0 && known[0] === 'a');
      if (isSame) shared += 1;
      if (isSame && isShort) shortened += SHORT_FOR_LONG;
    }
    const ofExtra = place === last ? 0.9 : short === heard ? 0.25 : 0.7;
    return sum + shortened + 0.8 * (known.length - shared) + ofExtra * (short.length - shared);
  }, 0);
}
