import { latinDigits } from '@velmo/contracts';
import { normalizeSearch } from '@velmo/exercise-catalog';
import { fromArabizi, SURELY_ALIKE, withQaf } from './arabizi';
import { withDigits } from './number-words';
import { remembering } from './remembering';

/** The Emirates' "I want". */
const WANT = /(?<!\p{L})(و|ما?)?ابا(ه|ها|هم)?(?!\p{L})/gu;
/** The Gulf's "I don't want" and its like, written as one word. */
const JOINED_NOT = /(?<!\p{L})ما?(ابي|ابغي|اقدر|اعرف|احب|ودي)(?!\p{L})/gu;

/** What is said otherwise elsewhere. */
const OTHERWISE: readonly (readonly [RegExp, string])[] = [
  [/(?<!\p{L})(و|ف|ب|ل|ه|ها)?(ال)?سيمان(?:ه|ا)(?!\p{L})/gu, '$1$2اسبوع'],
  [/(?<!\p{L})فالاسبوع(?!\p{L})/gu, 'في الاسبوع'],
  // "وحيد" is lonely.
  [/(?<!\p{L})(و)?(?:[ان]?نحي|[ان]حيد)(لي)?(?!\p{L})|(?<!\p{L})حيد(?=(?:لي|و)? ال)/gu, '$1شيل$2'],
  [/(?<!\p{L})(?:هاد|هاذ|هاي|had) (?:ال)?(?=اسبوع)/gu, 'هذا ال'],
  [/(?<!\p{L})ال had(?!\p{L})/gu, 'الاحد'],
  [/(?<!\p{L})had(?= و?(?:ال)?(?:اتنين|تلات|ثلاث|اربع|خميس|سبت|جمعه))/gu, 'احد'],
  // "Drop them both" names no Monday.
  [/(?<=(?<!\p{L})\p{L}{2,}هم )(?:هما )?الاتنين(?= *(?:$|[،,.!؟?\n]))/gu, 'كلهم'],
  // In the Levant the week is called by its Friday.
  [
    /(?<=(?<!\p{L})(?:\p{N}|يومين|مرتين|مره)(?: (?:ايام|يوم|مرات))?) (?:بال|في ال|كل )جمعه(?!\p{L})/gu,
    ' في الاسبوع',
  ],
  [/(?<!\p{L})(و)?كليت(?!\p{L})/gu, '$1كلت'],
  [/(?<=(?<!\p{L})(?:ال)?(?:تمرين|تمارين|تمريني|حق|خله|خلها|اليوم و) ?)باكر(?!\p{L})/gu, 'بكره'],
  [/(?<!\p{L})(و)?(ال)?سلطات(?!\p{L})/gu, '$1$2سلطه'],
  // To live, not bread.
  [
    /(?<=(?<!\p{L})(?:استطيع|اقدر|قادره?|يمكنني|اريد|اود)(?: علي)? )العيش(?= (?:من غير|من دون|دون|بدون|بلا|مع|في|هكذا)(?!\p{L}))/gu,
    'ان اعيش',
  ],
  // "You gave me 12 push-ups": no blood pressure.
  [
    /(?<=(?<!\p{L})(?:حاطط?|كاتب|مديني?|حطيت|كتبت|[اتنيب]{0,2}عمل|[اتني]?سوي)(?:لي|ل?نا)?(?: لي| ليا)? (?:[1-9]|[1-4][0-9]) )ضغط(?!\p{L}| (?:دم|علي))/gu,
    'ضغطه',
  ],
  [/(?<!\p{L})م عدا(?!\p{L})/gu, 'ما عدا'],
  // "So" is joined to the "not" that it would hide.
  [/(?<!\p{L})ف(?=(?:مش|مو|مب|ما|لا) )/gu, ''],
  // As the Maghreb and the Levant shorten kilos.
  [/(?<=[0-9] ?)كل?غم?(?!\p{L})/gu, 'كجم'],
  // "Sunday and Tuesday", with "and" as a word of its own.
  [/(?<=[ء-ي] )و (?=[ء-ي]{2})/gu, 'و'],
  [/(?<!\p{L})(ال)?يووم(?!\p{L})/gu, '$1يوم'],
  [/(?<!\p{L})(?:النهادر|النهرد|النهاد|النهاردة?)[هاي]?(?= |$|[.,،!؟?])/gu, 'النهارده'],
  // As it is heard: "my whole body".
  [/(?<=[ء-ي] )كلو(?!\p{L})/gu, 'كله'],
  // "On the", and "3 days" as it is spoken.
  [
    /(?<!\p{L})عال(?=(?:سكوات|بنش|ديدلفت|ارض|صدر|ضهر|ظهر|كتف|بطن|باي|تراي|رجل|رجول|جهاز|سير|مشايه)(?!\p{L}))/gu,
    'علي ال',
  ],
  [/(?<=(?<!\p{L})(?:تلات|اربع|خمس|ست|سبع|تمن|تمان|تسع|عشر) )ت(?:يام|ايام|شهور)(?!\p{L})/gu, 'ايام'],
  [/(?<!\p{L})(?:جوج|زوج)(?: ديال| د| متاع)? (?:ال)?(?=ايام|مرات|حصص)/gu, '2 '],
  [/(?<!\p{L})(?:ربعه|ربع)(?: ديال| د| متاع)? (?:ال)?(?=ايام|مرات|حصص)/gu, '4 '],
  [/(?<=(?:تلاته|ثلاثه|خمسه|سته|\p{N})) (?:ديال|د|متاع) (?:ال)?(?=ايام|مرات|حصص|دقايق|دقيقه)/gu, ' '],
  // "At half past six, not seven", as they say there.
  [/(?<= )ماشي (?=\p{N})/gu, 'مش '],
  [/(?<!\p{L})مع (?:ال)?(?=\p{N}{1,2}(?: ونص| و?ربع| د | ديال| تاع| مش |$))/gu, 'الساعه '],
  // A run, and nobody's name.
  [/(?<=(?:^| )(?:ال|el) ?)gar[iy](?!\p{L})/gu, 'جري'],
  // "Only" in the Maghreb, elsewhere "other than".
  [/(?<=(?<!\p{L})(?:دير\p{L}{0,2}|عطي(?:ني)?|بغيت|كاين|نقدر|خليو?)(?: ليا| لي| لينا)? )غير(?= )/gu, 'بس'],
  [/(?<!\p{L})(?:جوج|زوز)(?!\p{L})/gu, '2'],
  [/(?<!\p{L})(?:ف|ب)?بلاص(?:ه|ت) (?=ال|ه)/gu, 'مكان '],
  [/(?<!\p{L})prot(?:ien|ine|iens|eins)(?!\p{L})/gu, 'protein'],
  [/(?<!\p{L})([وانت]?ن)طيب(?!\p{L})/gu, '$1طبخ'],
  [/(?<!\p{L})(و|ب|بال|ال)?حوت(?!\p{L})/gu, '$1سمك'],
  [/(?<!\p{L})(?:شكد|شقد|اشقد|شكثر|اشكثر|قديش|اديش)(?!\p{L})/gu, 'قد ايه'],
  [/(?<=(?<!\p{L})[اتينبم]?شرب )(?:ال)?(?:مي|ماي)(?!\p{L})/gu, 'ميه'],
  [/(?<=(?<!\p{L})(?:احد|حد|ا[تث]نين|تلات) و)اربعه(?! \p{L}*(?:ايام|تمارين|مرات))(?!\p{L})/gu, 'اربعاء'],
  [/(?<!\p{L})(?:ال)?(?:حليب|لبن) و(?:ال)?مشتقات\p{L}*/gu, 'منتجات الالبان'],
  [
    /(?<=(?:فطار|فطور|غدا|عشا|سناك|وجبه|اكل|اكله) )(?:مفهوش|مفيهوش|مفيهاش|مفهاش|ما فيه(?:ا|وش)?)(?!\p{L})/gu,
    'من غير',
  ],
  [/(?<!\p{L})و?(?:ميكونش|مايكونش|ما يكون|لا يكون) (?:فيه?ا?|فيهم)(?= (?:ال)?\p{L})/gu, 'ومن غير'],
  // As the object of a sentence, at whose beginning "جبنا" tells what we got.
  [/(?<=\S )(لحم|دجاج|سمك|خبز|بيض|ارز|حليب|جبن|عدس|فول)ا(?!\p{L})/gu, '$1'],
  // Who is dying for something wants it.
  [/(?<!\p{L})(?:i'?m |i am )?dying (?:for (?!real|help)|(?=to ))/gu, 'i want '],
  [/(?<!\p{L})i(?:'?d| would| could) kill for (?!real)/gu, 'i want '],
  [
    /(?<!\p{L})(و)?[هبح]ا?موت (?:علي (?!نفسي|روحي|حالي|ايد|يد)|و(?=ا(?:كل|شرب|جرب|دوق|لعب|تمرن|عرف|نام|شوف)(?!\p{L})))/gu,
    '$1عايز ',
  ],
  [/(?<!\p{L})(?:cut|give) (me|us) (?:some|a (?:little|bit of)) slack(?!\p{L})/gu, 'go easy on $1'],
  // In England "half 5" is half past five.
  [/(?<!\p{L})half (\p{N}{1,2})(?= *(?:$|[,.!?]|in the|pm|am|at|every|and))/gu, '$1:30'],
];

/** Between Arabic words in Latin letters "min" is "of". */
const MINUTES = /(?<=[0-9]) ?mins?(?![\p{L}\p{N}])/giu;

/** "أنهِ" and "ألغِ" are written "انهي" and "الغي" where vowels aren't. */
const SHORT_ENDING = /(?<!\p{L})([وف]?[أا](?!مس)\p{L}{2,3})\u0650(?!\p{L})/gu;

/** These letters only end words: what follows is another one. */
const NO_SPACE = /ة(?=[ء-ي]{2})|ى(?=[ء-ي]{3})/g;

const asSaidInEgypt = (text: string): string =>
  OTHERWISE.reduce((said, [word, usual]) => said.replace(word, usual), text);

/**
 * A message as all readers compare it: without marks, in one form of each letter, in lower case. Curly apostrophes are
 * straight, and a letter that was held down stands once, but for laughter: "تعباااان" is "تعبان". Arabic in Latin letters is Arabic, and
 * all digits are 0 to 9, also those of what is counted in words.
 */
export const foldMessage = remembering((text): string => asFolded(fromArabizi(spelled(text))));

/** The same without guesses of what a misspelled word may be, for what nobody should be told on a guess: of dangers. */
export const foldSurely = remembering((text): string => {
  const sure = fromArabizi(spelled(text), SURELY_ALIKE);
  return sure === fromArabizi(spelled(text)) ? foldMessage(text) : asFolded(sure);
});

const asFolded = (text: string): string => withDigits(asSaidInEgypt(withQaf(text)));

const spelled = remembering((text): string =>
  normalizeSearch(
    latinDigits(text)
      .replace(/[’‘ʼ`´]/g, "'")
      .replace(SHORT_ENDING, '$1ي')
      .replace(NO_SPACE, '$& ')
      .replace(MINUTES, ' minutes'),
  )
    .replace(/(\p{L})\1{2,}/gu, (_held, letter) => (letter === 'ه' ? 'ههه' : letter))
    .replace(WANT, '$1ابي$2')
    .replace(JOINED_NOT, 'ما $1')
    .replace(/[^\S\n]{2,}|[^\S\n ]/g, ' '),
);
