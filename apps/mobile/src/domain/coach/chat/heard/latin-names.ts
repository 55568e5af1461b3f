import { soundOf } from '../arabizi';
import { remembering } from '../remembering';

/** What wishes name. It is looked for by its consonants, in messages that are Arabic beyond doubt; what tells of danger is read as it stands. */
const NAMED =
  'حد خميس اتنين تلات اربع خميس جمعه سبت دقيقه دقايق مره مرتين شهر اكتر اقل زود قلل شيل غيرلي بدلي رجعلي بديل ابطا ' +
  'سكوات ضهر كتاف كتافي بطن موخره سمانه دراعات فخاد عضل لحمه لحوم جمبري بصل طماطم بطاطس مكرونه عدس فول بدنجان ' +
  'حساسيه اجهزه مشايه عقله عجله بيت اشعارات تنبيهات رسايل سعرات بروتين ارخص غالي وزني ميزان قوه تضخيم';

const CONSONANTS: Readonly<Record<string, string>> = Object.fromEntries(
  'بb تt ثs جg ح7 خ5 دd ذz رr زz سs شsh صs ضd طt ظz ع3 غ8 فf ق2 كk لl مm نn هh ء2 ئ2 ؤ2'
    .split(' ')
    .map((pair) => [pair.charAt(0), pair.slice(1)]),
);
/** As `soundOf` leaves the same word in Latin letters. */
const soundOfArabic = (word: string): string =>
  (/^ا/.test(word) ? 'a' : '') +
  [...word.replace(/ه$/, '').replace(/^[وي]/, (first) => (first === 'و' ? 'w' : ''))]
    .map((letter) => CONSONANTS[letter] ?? (letter === 'w' ? letter : ''))
    .join('')
    .replace(/(.)\1+/g, '$1');

const namedBySound = new Map(NAMED.split(' ').map((word) => [soundOfArabic(word), word]));
const SHORTEST_NAMED_SOUND = 2;

const namedOf = remembering((word): string => {
  const spelled = SPELLED.get(word);
  if (spelled) return spelled;
  const sound = soundOf(word.replace(/kh/g, '5').replace(/gh/g, '8'));
  const isPlain =
    sound.length > SHORTEST_NAMED_SOUND || (sound.length === SHORTEST_NAMED_SOUND && /\d/.test(sound));
  return (isPlain && namedBySound.get(sound)) || word;
});

/** Too short to be known by their consonants. */
const SPELLED: ReadonlyMap<string, string> = new Map(
  Object.entries({
    ليل: 'leil lail leel',
    صبح: 'sob7 sobh sobe7',
    عصر: '3asr',
    مغرب: 'ma8reb maghreb',
    ضهر: 'dohr',
    اكل: 'akl',
    رز: 'roz rozz',
    لحمه: 'la7ma lahme',
    عيش: '3eesh 3esh',
    فول: 'ful foul fool',
    بيض: 'beid beed',
    لبنه: 'labneh labne',
    فطار: 'fetar fetaar',
    غدا: '8ada ghada',
    عشا: '3asha',
    وجبه: 'wagba',
    وجبات: 'wagbat wajbat',
  }).flatMap(([word, spellings]) => spellings.split(' ').map((spelling) => [spelling, word] as const)),
);

const LATIN_WORD = /(?<![\p{L}\d'])[a-z\d]*[a-z][a-z\d]*(?![\p{L}'])/gu;
/** Digits stand for letters, or its small words do. */
const IS_ARABIC = /[a-z][23578][a-z]|(?<!\p{L})[2357][a-z]{2,}|(?<!\p{L})(?:el|w|ana|ely|mn)(?!\p{L})/u;
const AND_A_HALF = / w (?=(?:نص|ربع|تلت)(?!\p{L}))/gu;
const ARTICLE = /(?<!\p{L})(w |we )?(?:el|al) (?=[ء-ي])/gu;
const WITH_ARTICLE = /(?<!\p{L})(?:bel|bil) (?=[ء-ي])/gu;

/** "El 7ad w el 5amees" as "الحد والخميس". */
export const withNamesInArabic = (text: string): string =>
  IS_ARABIC.test(text)
    ? text
        .replace(LATIN_WORD, (word) => namedOf(word))
        .replace(AND_A_HALF, ' و')
        .replace(WITH_ARTICLE, 'بال')
        .replace(ARTICLE, (_found, and?: string) => (and ? 'وال' : 'ال'))
    : text;
