import { remembering } from './remembering';

/** Arabic in Latin letters: what matters most for whoever is hurt, and what people say of today. */
const WORDS: Readonly<Record<string, string>> = {
  مش: 'msh mesh mish mosh',
  قادر: '2ader 2adra ader',
  عارف: '3aref 3arfa',
  اتنفس: 'atnafes atnafs',
  اخد: 'a5od akhod',
  بيوجعني: 'byewga3ny bywg3ny bewga3ny',
  بتوجعني: 'btewga3ny btwg3ny',
  واجعني: 'wage3ny wag3ny',
  واجعاني: 'wag3any',
  وجع: 'waga3',
  الم: 'alam',
  صدري: 'sadry sedry',
  قلبي: 'alby 2alby',
  دايخ: 'dayekh day5 daye5 dayekha',
  بستفرغ: 'brag3 barag3 baragga3',
  بدوخ: 'badoo5 bado5 badookh badokh',
  ركبتي: 'rokbety rokbty rekbety',
  ضهري: 'dahry dahri',
  كتفي: 'ketfy katfy',
  كوعي: 'koo3y ko3y',
  رقبتي: 'ra2abty ra2bty',
  رجل: 'regl',
  رجلي: 'regly',
  راسي: 'rasy rassy',
  دماغي: 'dema8y demaghy',
  بطني: 'batny',
  ايدي: 'eedy edy',
  دراعي: 'dera3y dra3y',
  حاسس: '7ases 7ass',
  حاسه: '7assa 7asa',
  دوخه: 'dou5a dokha do5a doukha',
  سخونيه: 'so5oneya sokhoneya',
  حراره: '7arara',
  وقعت: 'we2e3t wa2a3t',
  وقع: 'we2e3 wa2e3 wa2a3 w2e3',
  تتكلم: 'tetklm tetkallem tetkalem',
  وشها: 'weshha',
  بيفوق: 'byfoo2 beyfoo2 byfo2',
  بيرد: 'byrod beyrod',
  السخنه: 'so5na sokhna',
  اتعورت: 'et3awart at3awart',
  وارمه: 'warma',
  عيان: '3ayan',
  عيانه: '3ayana',
  مخنوق: 'ma5noo2 makhnou2',
  طبيعيه: 'tabi3eya tabe3eya tab3eya',
  عمليه: '3amaleya',
  عامل: '3amel 3amla 3amly',
  عمال: '3ammal 3amal 3amally 3ammaly',
  حامل: '7amel',
  اموت: 'amoot amot',
  اعيش: 'a3esh a3ish',
  // Without the digit it would sound like "another".
  انتحر: 'ante7er anta7er',
  سكر: 'sokar sokkar',
  ضغط: 'daght da8t',
  فاشل: 'fashel',
  نفسيا: 'nafsyan nafseyan',
  نفسي: 'nafsy',
  تعبان: 'ta3ban',
  تعبانه: 'ta3bana',
  منمتش: 'manemtesh manmtsh',
  زحمه: 'za7ma zahma',
  عايز: '3ayz 3ayez 3ayza 3awz 3awez',
  عندي: '3andy',
  معنديش: 'ma3andeesh m3ndesh',
  معايا: 'm3aya ma3aya',
  مسافر: 'msafer mesafer',
  نص: 'nos noss',
  ساعه: 'sa3a',
  مفيش: 'mafeesh mafish mafesh',
  ولا: 'wala',
  في: 'fe fel',
  صدر: 'sadr',
  راح: 'ra7',
  تقيل: 'te2eel ta2eel t2eel tay2eel',
  خلاص: '5alas khalas',
  حاجه: '7aga',
  جلطه: 'galta',
  مبقاش: 'mab2ash maba2ash',
  ضيق: 'dee2',
  نفس: 'nafas',
  تنميل: 'tanmeel',
  نزيف: 'nazeef',
  اغمي: 'aghma a8ma',
  عليا: '3alaya',
  مرتاح: 'merta7 mertah',
  عرقان: '3ar2an',
  ساقع: 'sa2e3',
  صداع: 'soda3',
  عادي: '3ady',
  اسوا: 'aswa2',
  يوجعني: 'yewga3ny yowga3ny',
  مبطلش: 'mabatalsh',
  سنه: 'sana',
  عمري: '3omry',
  النهارده: 'enaharda elnaharda naharda enharda',
  بكره: 'bokra',
  امبارح: 'embare7 mbar7',
  العب: 'al3ab',
  اتمرن: 'atmarn atmaran',
  تمرين: 'tamreen tamrin',
  خفيف: '5afif khafif',
  اخس: 'a5es akhes',
  اتخن: 'atkhan at5an',
  فكرني: 'fakarny fakkarny',
  ميه: 'maya mayya mayah',
  اشرب: 'ashrab',
  بس: 'bas bs',
  ايام: 'ayam ayyam',
  اسبوع: 'esbo3 osboo3 esboo3',
  يومين: 'yomen youmeen',
  تلات: 'talat tlat',
  اربع: 'arba3',
  خمس: 'khamas 5amas',
  خميس: '5amees khamees 5amis khamis',
  فراخ: 'fera5 ferakh',
  سمك: 'samak',
  تونه: 'tona',
  بيض: 'beed beid beyd bayd',
  لبن: 'laban',
  حليب: '7alib 7aleeb halib haleeb',
  قمح: '2am7 qam7 qamh',
  مكسرات: 'mekassarat mkassarat mokassarat',
  سوداني: 'sodany soudany soodany sudani',
  حساسيه: '7asaseya 7asasiya 7asasya hasaseya hasasiya hasasya',
  جبنه: 'gebna',
  كبده: 'kebda',
  زبادي: 'zabady',
  شوفان: 'shofan',
  اوي: 'awy awi',
  تمام: 'tamam',
  كيف: 'keef',
  الحال: 'el7al el7aal',
  جعان: 'ga3an gaa3an ga3ana',
  اسمك: 'esmak',
  خلصت: '5alast khalast',
  شكرا: 'shokran shukran',
  ازيك: 'ezayak ezzayak ezayek izayak',
  ربع: 'rob3',
  انام: 'anam anaam',
};

/** However its vowels are written: "rokbety", "rokbty" and "rukbaty" are one word. A first vowel counts. */
export const soundOf = (word: string): string =>
  word
    .replace(/^[aeiou]/, 'a')
    .replace(/(?<!^)[aeiouy]/g, '')
    .replace(/(.)\1+/g, '$1');

/** A short word counts only as it is written: many an English one has the same consonants. */
const SHORTEST_SOUND = 3;
const SHORTEST_WORD = 5;

const bySpelling = new Map<string, string>();
const bySound = new Map<string, string>();
for (const [arabic, spellings] of Object.entries(WORDS)) {
  for (const spelling of spellings.split(' ')) {
    bySpelling.set(spelling, arabic);
    const sound = soundOf(spelling);
    const isItsOwn = sound.length > SHORTEST_SOUND || (sound.length === SHORTEST_SOUND && /\d/.test(sound));
    if (isItsOwn && !bySound.has(sound)) bySound.set(sound, arabic);
  }
}

const arabicOf = remembering(
  (word): string =>
    bySpelling.get(word) ?? (word.length < SHORTEST_WORD ? undefined : bySound.get(soundOf(word))) ?? word,
);

/** "Rokbety btewga3ny" as "ركبتي بتوجعني". What isn't known stays as it is, like all English. */
export const fromArabizi = (text: string): string =>
  text.replace(/(?<![\p{L}\d'])[a-z\d]*[a-z][a-z\d]*(?![\p{L}'])/gu, (word) => arabicOf(word));
