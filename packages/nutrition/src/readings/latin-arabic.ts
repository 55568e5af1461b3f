/*
 * Turns Arabic that was typed in Latin letters into Arabic words, so that the rest of the reading
 * can go on in one script. Each word is looked up in a fixed table first; what is left and isn't
 * an amount or another known word is matched by sound with the words of the foods. For that both
 * scripts are brought down to the same consonants, which find the candidates, and the vowels
 * between them, which choose one. Whole food names of several words are then preferred to single
 * words, and prefixes are joined on last. isLatinArabic is a separate test that changes nothing.
 */
import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import {
  MEAL_TEXT_NUMBER_WORDS,
  MEASURE_WORDS,
  PART_WORDS,
  VOLUME_WORDS,
  WEIGHT_WORDS,
} from '../search/amount-words';
import { isArabicWord, normalizeFoodSearch } from '../search/normalize-food-search';
import { searchTexts } from '../search/search-text';
import { EVERYDAY_WORDS } from './everyday-words';
import { foodNames } from './food-names';
import { isJoint, type Word } from './joints';
import { SIZE_WORDS } from './meal-text-words';
import { meanings } from './sayings';
import { JOINING_WORDS, MANNERS } from './word-kinds';

/** Arabic words as people type them in Latin letters, folded. What is an English word too stays out. */
const WORDS = meanings(`
  // amounts and what joins foods
  فته: fatta fattah fattet fetta fette; بط: bat batt; بطه: batta batah; كوارع: kawere3 kaware3 kawara3; قلقاس: 2olqas 2ol2as 2ul2as 2olkas kolkas; يوسفي: yostafandy yosfandy; توت: toot tut; مشمش: meshmesh mishmish; هاخد: ha5od ha5ud hakhod; هاكل: hakol ha2kol; زبده: zebda zebdet zebdit zibda zebde; تورته: torta tortet; زبادو: zabado; كابوريا: kabouria kaboria;
  تقريبا: taqreban ta2reban tqreban; نصها: nosaha nos-ha nosha; نصه: noso noss-o;
  نص: nos noss nus; واحده: wa7de wahde wa7da wahda; ربع: rob3 robo3 rub3 ro3; تلت: tilt tolt;
  رغيف: reghif ragheef rgheef raghif regheef ra8eef ra8ef; رغيفين: reghifeen ragheefen raghefeen re8efeen;
  كوبايه: kobaya kobayet kobbayet kobbaya kobayt kubayet; معلقه: ma3la2a ma3la2et ma3le2et ma3l2et ma3la2t ma3le2t ma3la2it;
  معلقتين: ma3la2ten ma3la2teen ma3l2teen; طبق: taba2 tabaa2 tab2; حته: 7eta 7etta 7etet 7ettet; حبه: 7aba 7abba 7abet 7abbet; شيبسي: shibsy shebsy shibsi shebsi shipsi shepsi;
  معالق: m3ale2 ma3ale2 m3la2 ma3la2; افراد: afrad; طعميات: ta3mayat;
  شقه: sho2a sho2et; حتتين: 7etteen 7eteten 7etetein; صوابع: sawabe3 sawabi3 swabe3; صباع: soba3 saba3;
  لقمه: lo2ma lo2met le2ma le2met lu2ma lu2met lokma lokmet; كيس: kees keess; ازازه: ezaza ezazet 2ezaza 2ezazet ezezet; كوز: kooz;
  سيخ: seek seeks seekh see5 sikh si5; نيه: nayye nayyeh nayeh niyye; تمن: tomn tomen tumn; باكو: bako; علبه: 3elba 3elbet 3elbit; علب: 3elab 3alab 3olab alab elab; من: men mn; ديال: dyal dial; رايب: raib rayeb rayib; تفايه: tfaya;
  خبزه: khobza khobzat khoubza; سيزر: kaysar kayser sezar seezar; كسكس: couscous kosksi seksu;
  حوت: hout 7out; حليب: hlib 7lib; رقاق: ro2a2 ro2ak roqa2 ro2aq ruqaq; غير: 8er gher gheir 8eir; مع: ma3 ma3a m3;
  و: w wa wi we wel wil fa o; بصل: basal; بصله: basala; مقلوبه: maklouba makloube ma2louba ma2loube m2louba m2loubeh m2loube magloobeh maglooba; ارنب: arnab araneb; كعك: kaak ka3k ka3ek; كمشه: kamshe kamsheh kamsha; كشك: koshk koshkh; سبانخ: sabanekh sabane5 sabanikh;
  بدون: bala bla bdoun bidoun bedoon bidun; في: f fi; كامله: kamla kamela; كامل: kamel kamil;
  كبير: kebir kebeer kbeer kber kbir; كبيره: kebira kebeera kbeera; صغير: zghir zgheer sogayar soghair so8ayar soghayar sghayar so8yar;
  صغيره: so8ayara soghayra soghayara sogayara soghyra sghayra; شويه: shwayet shwayt shewayet shwaya;
  // how it is made
  مشوي: mishwi mishwiyeh meshwiye mashwiye mchwi mechwi mashwy mashwi mashwya mashweya mashwia mashwiya;
  مقلي: m2ly me2ly me2lieh me2liye ma2liye ma2ly ma2li ma2leya ma2leyya ma2leyeen ma2liyeen ma2lyeen;
  مسلوق: masloo2 maslo2 maslu2 masloo2a maslo2a mesla2 mesla2a masloo2een maslo2een maslou2 maslo2in;
  محمر: me7ammar me7amar m7amar me7ammara ma7ammara me7amara m7amara mehammara;
  اسمر: asmar; تبوله: tabbola tabola tabboola taboola tabbouli;
  محشي: ma7shy ma7shi mahshy mahshi; بالفرن: belforn; بلدي: balady baladi;
  // what one tells of it
  تلات: talat talaat; تربعه: terba3o terba3oh tirba3o; بيني: beni beyni bini; بين: ben bein been; جوزي: gozy gozi;
  تلاته: talata; مرتين: marten marteen mareten marrteen; كتير: keteer ketir kteer ktir kteir;
  ماكلتش: makaltesh makaltsh makalt4 maklt4 ma2akaltesh;
  كان: kan kanet; بتاع: bta3 beta3 bita3; تقريبا: ta2reban ta2riban takriban; بطاطا: batata betata; انا: ana ena; اكلت: akalt kalt; كلت: kalet kalat; امي: ommy omy;
  شربت: shrebt sherebt shrbt shribt; اتعشيت: et3ashet et3asheet it3ashet;
  اتغديت: etghadet et8adet etghadeet taghadeit taghadet t8adet; خلاص: khalas 5alas 5las khlas; كله: kollo kolloh kolo kullo kulluh; معلش: ma3lesh m3lesh maalesh ma3lish; لسه: lesa lessa lissa; واكل: wakel wakla; بره: barra bara; حصل: 7asal; خير: kheir 5eir kher; فطرت: fetert fetart fitirt; اكلنا: akalna kalna; بس: bas; كنت: kont;
  من غير: menghair mengheir mengher men8eir men8er mn8er; حجم: 7agm; اختي: okhty okhti o5ty o5ti;
  اخويا: akhoya akhouya a5oya a5ouya; مراتي: meraty merati mraty; قسمتها: 2asamtaha 2asamtha 2smtaha asamtaha;
  صاحبي: sa7by sa7bi so7aby so7abi sa7eby; قسمناها: 2smnaha 2asamnaha 2asemnaha; شلت: shelt;
  قلايه: galayet galayit 2alayet; كل: kol; يوم: youm yom; باكل: bakol ba2kol; عارف: 3aref 3arf aref;
  ايه: eh; سبت: sebt; مش: mesh mish msh mosh; هاكل: hakol ha2kol; الباقي: elba2y elba2i; جعان: ga3an;
  الصبح: sob7 elsob7; غدا: ghada 8ada ghadda; فطار: fetar fitar ftar; عشا: 3asha; حلو: 7elw 7elwa;
  // what it is
  ام: om omm; علي: 3aly 3ali 3ala; عيون: o3yoon 3eyoon 3yoon 3oyoun 3oyoon; توميه: tomeya toomeya toumeya toum;
  بانيه: panee pane bane banee panne; عصير: 3aseer 3asir aseer 3aser; خضار: khodra lkhodra khodar khudar 5odar 5odra;
  فينو: feeno fino; اخضر: akhdar a5dar; احمر: ahmar a7mar;
  شكشوكه: sha2shou2a sha2shouka shakshooka shakshoka; دجاج: diyay deyay dyay dajaj djaj djej dijaj dajaaj dejaj;
  لحم: laham la7am la7m lham l7am lhem l7em; خبز: khubz khobez khoubez 5obez khebez khebz khobz khubez 5ubz 5ebez 5obz kobz khobs kobs;
  صحن: sahen sa7en sahn sa7n; جبن: jibne jebne jebneh jibneh jibn jeben; فطيره: feteera fetera ftira;
  منقوشه: man2oushe man2oushi man2ouche manoushe manousheh manaeesh mna2ish;
  مشلتته: mshaltta mshaltet meshaltta; حواوشي: 7awawshy 7awawshi hawawshy hawawshi;
  فراخ: ferakh feraakh firakh frakh farakh fera5 fra5 feraa5 fira5; فرخه: farkha far5a ferkha fer5a;
  لحمه: la7ma lahma lahme lahmeh; كبده: kebda kibda; سجق: sogo2 sogoq sogok sugu2; كفته: kofta kefta; كباب: kabab kabaab; كيلو: kilo kelo;
  سمك: samak; سمكه: samaka; بلطي: bolty bolti bulti; جمبري: gambary gambari;
  بيض: beid beed bayd baid bid bed; بيضه: bida beida beeda bayda beda beyda baida;
  بيضتين: beidten beidteen beidtein bedteen bedten beedteen; عيش: 3eish 3esh 3eesh; شامي: shamy shami;
  كاكاو: kakaw kakao kakaaw;
  رز: roz ros rouz ruz rozz riz; مكرونه: makarona macarona makrona makaroona; بشاميل: bechamel beshamel bashamel;
  بطاطس: batates batatis batat; شوربه: shorbetha shorbetho shorba shorbet shorbit; عدس: 3ads; لبن: laban lbn lebn leban lban;
  بيبسي: bebsy bebsi pebsi; زيت: zeit zet zit; زيتون: zatoon zaytoon zaytoun zeitoun zatoun; زعتر: za3tar;
  طحينه: ta7ina to7ina te7ina tehina t7ina; ايس: ays aiss; هندي: hendy; سوداني: sodany sudany soudany; فانيليا: vanilia vanillia; شوكولاته: shokolata shocolata chokolata;
  جيلاتي: ayskrim aiskrim iskrim gelaty gelati jelaty jelati; بوله: bola boola; بولتين: bolten bolteen boleten; لب: lib leb lob; ترمس: turmus termes tormos tirmis; لوبيا: lobya lobia lubia; قرنبيط: 2arnabeet arnabeet 2arnabit arnabit;
  فاكهه: fakha fakeha fakiha; دسم: dasam desem dassam; الدسم: eldasam eldesem eldassam; خالي: khaly 5aly khali 5ali;
  دايت: diet dayet; زيرو: zero ziro; لايت: light; مكسرات: mokassarat mksrat mkasarat;
  طاجن: tagen tagin tageen; خس: khas khass 5as 5ass;
  لبنه: lebnah labnah lebna; زبادي: zabady zabadi zebady zebadi; عسل: 3asal;
  قصب: asab 2asab; تين: teen; ليمونه: lamoona lamouna lemoona; سكر: sokar sokkar sukkar; جبنه: gebna gibna;
  قريش: areesh 2areesh arish; رومي: romy roomy roomi rumi; طماطم: tamatem tamatim;
  خيار: khyar 5yar khiar 5iar; سلطه: salata; خضرا: khadra 5adra; طرشي: tor4i tor4y torshi torshy; مخلل: m5alel me5alel mkhalel mekhalel;
  طعميه: ta3meya ta3mia ta3miya taameya; بتنجان: betengan betingan bedengan; موز: moz mooz;
  موزه: moza mozaya mooza; برتقان: borto2an bortoqan; برتقانه: borto2ana borto2anaya;
  تفاح: toffa7 tofa7 tufa7; تفاحه: toffa7a tofa7a tofa7aya; بلح: bala7 balah; بلحات: bala7at balahat;
  تمرات: tamrat tamarat; تمره: tamra; تمرتين: tamrten tamrteen tamreten; لوزه: loza loozaya; زيتونه: zatoona zaytoona; مثلث: mosallas mosalas;
  مثلثين: mosallasen mosalasen; وركين: werken wirken; يوسفيه: yosfeya; جوافه: gawafa guafa; خياره: khyara 5yara; بطيخ: bate5 batee5 batteekh bateekh; شاي: shay shai; قهوه: 2ahwa ahwa; ساده: sada;
  شاورما: shawarma shawerma shawrma shwarma shawirma; صاروخ: saroukh sarookh saro5 sarou5;
  بيتزا: pizza bitza; سمبوسه: samosa sambosa sambousa; كنافه: knefe knefeh knafe knafeh kenafa konafa;
  بندوره: banadoura banadura; كشري: koshary koshari koshry kushari;
  ملوخيه: molokheya molokhia mlo5eya molo5eya mloukhia; باميه: bamya bamia; كرنب: koronb kromb koromb;
  برتقان: bordo2an bordoan burdu2an; فاصوليا: fasolya fasolia fasoulia fasulya fassolya; سلته: salta saltah; كبه: kobba kobeba kibba kebba; ورق: wara2 waraq warak waraa wra2; عنب: 3enab enab; فخده: fakhda fakhdet fa5da; ورك: werk wirk wark;
  سندوتش: sandawetsh sandwetsh sandawitsh sandwitsh; سندوتشين: sandawetshein sandwetsheen;
  سندوتشات: sandwetshat sandawetshat sandwichat;
`);
/** "be3asal" */
const JOINED_ON = /^b[ei]?l?(?=\d[a-z])|^b[ei]l(?=[^aeiou]..)|^bl(?=[^aeiouy]..)/;
/** "Blahma" */
const isJoinedKnown = (word: string): boolean =>
  /^b[^aeiou]...|^b\d/.test(word) && !WORDS.has(word) && WORDS.has(word.slice(1));
/** "L3oud", "lkhobz" */
const JOINED_THE = /^l(?=[^aeiou][a-z\d]{2})/;
/**
 * One Latin letter is enough. Bare numbers, commas and words in Arabic have none and are left as
 * they are.
 */
const IN_LATIN = /[a-z]/;
/** "bel la7ma" and "b tamatem" are one word each in Arabic. */
const PREFIXES = meanings('بال: bel bil bl; ال: el il al; ب: be bi b');
/**
 * English uses these too, so they are changed only when an Arabic word follows.
 */
const BOTH: Readonly<Record<string, string>> = { sandwich: 'سندوتش', burger: 'برجر', cake: 'كيكه' };

/** "M9li" has a ق in the Maghreb, and a ص elsewhere. */
const MAGHREB = new Set(['MA', 'DZ', 'TN', 'LY']);

/** Arabic in Latin letters, in its own. */
export function inArabicLetters(
  words: readonly Word[],
  foods: readonly FoodRecord[],
  country: string | undefined,
): readonly Word[] {
  // Both halves of a split word keep the place of the typed one, so several words can share a
  // place from here on.
  const split = words.flatMap((typed) => {
    // Two letters in a row are needed, so the 9 of "9" or "9g" remains a number while "m9li"
    // becomes "mqli".
    const isQaf = country && MAGHREB.has(country) && /[a-z]{2}/.test(typed.text);
    const word = isQaf ? { ...typed, text: typed.text.replace(/9/g, 'q') } : typed;
    // The pattern gives what to cut off, and a word it misses is cut after its "b" if the rest is
    // in the table. The first half is a plain "b" whatever was cut: "bel3asal" becomes "b" and
    // "3asal", without the article.
    const [joined = isJoinedKnown(word.text) ? 'b' : ''] = JOINED_ON.exec(word.text) ?? [];
    return joined
      ? [
          { ...word, text: 'b' },
          { ...word, text: word.text.slice(joined.length) },
        ]
      : word;
  });
  const typed = split.map(({ text }) => text);
  // The table goes first, so a word in it is translated even if it is an amount as well. The other
  // amounts must not be guessed by sound. The result has one entry for each typed word, as nameAt
  // cuts both lists at the same places.
  const heard = typed.map(
    (word) => WORDS.get(word) ?? (!IN_LATIN.test(word) || isAmount(word) ? word : inArabic(word, foods)),
  );
  const said: Word[] = [];
  // The step is the length that nameAt gives, which is at least 1; with 0 the loop would never
  // end.
  for (let start = 0; start < typed.length; ) {
    const { name, length } = nameAt(typed, heard, start, foods);
    const { place = 0 } = split[start] ?? {};
    // A name of several words covers all that was typed for it, so each of its Arabic words gets
    // the whole span, even when their numbers differ.
    const until = split[start + length - 1]?.place ?? place;
    for (const text of name.split(' ')) said.push({ text, place, until });
    start += length;
  }
  // Parts are joined before prefixes. Both passes look at neighbours in the list as it was before
  // the pass, so a word still sees the prefix that is being dropped.
  return withPartsJoined(said).flatMap((word, at, said) => {
    const { text } = word;
    // A comma is ruled out by itself, or a prefix before it would be dropped and stuck to the
    // comma.
    const isArabic = (word = '') => isArabicWord(word) && word !== ',';
    const before = PREFIXES.get(said[at - 1]?.text ?? '');
    // The prefix goes, and the next word takes it on in its own turn: "bel" and لحمه end as
    // باللحمه.
    if (PREFIXES.has(text) && isArabic(said[at + 1]?.text)) return [];
    if (PREFIXES.has(text) && /^\d/.test(said[at + 1]?.text ?? '')) return { ...word, text: 'ب' };
    if (BOTH[text] && isArabic(said[at + 1]?.text)) return { ...word, text: BOTH[text] };
    return { ...word, text: before && isArabic(text) ? before + text : text };
  });
}

/** "Kobaya w nos" is "كوباية ونص". */
function withPartsJoined(words: readonly Word[]): readonly Word[] {
  // A place here is an index in the list, not the place of a typed word. Beyond either end the
  // text is empty, so the first and last words need no check of their own.
  const textAt = (place: number) => words[place]?.text ?? '';
  const joins = (place: number) =>
    textAt(place) === 'و' && PART.test(textAt(place + 1)) && MEASURE_WORDS.has(textAt(place - 1));
  // At the و the joined word is given out, with a span from the و to the end of the part; at the
  // part itself nothing is, or it would be counted twice.
  return words.flatMap((word, at) => {
    const part = words[at + 1];
    if (part && joins(at))
      return { ...part, text: `و${part.text}`, place: word.place, until: part.until ?? part.place };
    return joins(at - 1) ? [] : word;
  });
}
/**
 * Whole words only, so نصها isn't joined.
 */
const PART = /^(?:نص|ربع|تلت)$/;

const MOST_IN_A_NAME = 4;

/** The words from a place on that are the name of a food in Latin letters, as Arabic calls it; or the next word. */
function nameAt(
  typed: readonly string[],
  heard: readonly string[],
  start: number,
  foods: readonly FoodRecord[],
): { readonly name: string; readonly length: number } {
  const { byText, rootsIn, rootOf } = foodNames(foods);
  // The longest run is tried first, or the first word of a name would be taken alone.
  for (let end = Math.min(typed.length, start + MOST_IN_A_NAME); end > start; end -= 1) {
    const words = typed.slice(start, end);
    const food = byText.get(words.join(' '))?.food;
    // The same words after the table and the matching by sound; those that neither of them knew
    // are still in Latin letters.
    const sounded = heard.slice(start, end);
    // "Man2oushe jebne" is no zaatar.
    const spoken = sounded.join(' ');
    // What was typed is no known name, but its Arabic is, so it can stand without asking what food
    // it belongs to.
    if (end > start + 1 && !food && byText.has(spoken)) return { name: spoken, length: end - start };
    // "Kosa" sounds like what it is, "besara" like some dates.
    const isSo = (word: string) => JOINING_WORDS.has(word) || (food && rootsIn(food).has(rootOf(word)));
    // A word counts as heard if its text has changed or if it is one of the known words that are
    // kept from guessing.
    const isHeard = (word: string, place: number) => word !== words[place] || isAmount(word);
    // "Chicken liver" is a name as it stands, and "كبد وقوانص" would be two foods.
    if (end > start + 1 && food && !sounded.some(isHeard))
      return { name: words.join(' '), length: end - start };
    // Part of a name became Arabic and part didn't. Such a mixture would match neither language,
    // so the food's own name replaces it.
    const isHalfHeard = end > start + 1 && !sounded.every(isHeard);
    // Without a food a shorter run is tried. The same goes for a food whose words all stayed as
    // typed or turned into words of that very food: what was heard is good enough then. Only a
    // word that turned into something foreign to the food, or a half-heard name, calls for the
    // food's Arabic name.
    if (!food || (!isHalfHeard && sounded.every((word, place) => word === words[place] || isSo(word))))
      continue;
    // The arEG name wins over the general one. An explanation in brackets is cut off, and the rest
    // is normalized like other search text.
    const name = normalizeFoodSearch((food.names.arEG ?? food.names.ar).replace(EXPLAINED, ''));
    return { name, length: end - start };
  }
  // No name starts here, so one word is used up, as it was heard.
  return { name: heard[start] ?? '', length: 1 };
}

function inArabic(word: string, foods: readonly FoodRecord[]): string {
  // "Lkhobz" becomes "khobz", which is in the table. "Laban" keeps its l, as a vowel follows.
  const bare = word.replace(JOINED_THE, '');
  // The table is asked without the article, but the matching by sound hears the word with it.
  const whole = WORDS.get(bare) ?? heardAs(word, foods);
  // "L3ds" are lentils, and not "القدس".
  if (bare === word || (whole && !EVERYDAY_WORDS.has(whole))) return whole ?? word;
  // An everyday word is the weaker guess: a match for the word without its article comes before
  // it, and the text as typed comes last.
  return heardAs(bare, foods) ?? whole ?? word;
}

/**
 * Takes the space before the bracket along, and only the first bracket of a name.
 */
const EXPLAINED = / ?\([^)]*\)/;

/**
 * Wider than amounts: joining words, everyday words and manners count too. These are words known
 * as they stand, which a match by sound could only spoil, and nameAt takes them as heard.
 */
const isAmount = (word: string): boolean =>
  MEASURE_WORDS.has(word) ||
  WEIGHT_WORDS.has(word) ||
  VOLUME_WORDS.has(word) ||
  PART_WORDS.has(word) ||
  MEAL_TEXT_NUMBER_WORDS.has(word) ||
  SIZE_WORDS.has(word) ||
  JOINING_WORDS.has(word) ||
  EVERYDAY_WORDS.has(word) ||
  MANNERS.has(word);

/**
 * The order counts, as the first ending that leads to a known stem wins. "Mozteen" fits the first
 * two: the first leaves "moz" and gives موزتين, while the second would leave "mozt".
 */
const ENDINGS: readonly (readonly [latin: RegExp, arabic: string])[] = [
  [/t(?:ee|ei|e|i)n$/, 'تين'],
  [/(?:ee|ei|ey)n$/, 'ين'],
  [/a?y?at$/, 'ات'],
  [/aya$/, 'ايه'],
  [/(?:a|ah|eh|et|it)$/, 'ه'],
];

/** Whether words are Arabic in Latin letters, by those that no English text has. */
export const isLatinArabic = (words: readonly Word[]): boolean =>
  words
    .map(({ text }) => text.replace(JOINED_THE, ''))
    .some(
      (word) =>
        ((WORDS.has(word) || isTwoOfKnown(word) || isJoinedKnown(word)) && !IN_ENGLISH_TOO.test(word)) ||
        SOUND_DIGIT.test(word),
    );

/** "Mozten" */
const isTwoOfKnown = (word: string): boolean => {
  // The stem may lack the a of the single form: "feteerteen" leaves "feteer", and the table has
  // "feteera".
  const one = word.replace(/t(?:ee|ei|e)n$/, '');
  // Two letters are too few to go by: "often" would leave "of".
  return one.length > 2 && one !== word && (WORDS.has(one) || WORDS.has(`${one}a`));
};

/** English has taken them over. */
const IN_ENGLISH_TOO =
  /^(?:diet|zero|light|fetta|fatta|fattah|kilo|bed|bid|bat|couscous|pizza|samosa|kofta|kefta|tahina|kosh[ae]r[iy]|kushari|molokhia|baladi|taameya|shami|lebnah|labneh|bechamel|men|romy|rumi|kenafa|konafa|hawawshi|shawarma|shakshouka|om|w|wa|wi|we)$/;

/**
 * Finds the digits that stand for Arabic sounds. A word needs two letters and a digit from 2 to 9
 * after a letter or at its start, so "3asal" counts and "b12" doesn't. Units and "7up" are
 * excepted, and so is "blt" from the words in "bl".
 */
const SOUND_DIGIT =
  /^(?:bel|bil|men|fel)$|^bl(?!t$)[^aeiouy]|^(?=.*[a-z].*[a-z])(?:.*[a-z]{1,}(?<!in)[2-9]|[2-9](?!up|oz|lb|kg|gm|gr|ml|cm|in\d)[a-z]{2})/;

/** The Arabic word that sounds as somebody spelled it: "toffa7a" is "تفاحه". */
function heardAs(word: string, foods: readonly FoodRecord[]): string | undefined {
  // "Ta3meyat" are several of what "ta3meya" is.
  const one = WORDS.get(word.replace(/at$/, 'a'));
  // "Ta3meyat" is looked up as "ta3meya", which gives طعميه and so طعميات. A word that doesn't end
  // in ه stays as the table has it.
  if (one) return one.replace(/ه$/, 'ات');
  const whole = soundingLike(word, foods);
  // "Bala7a" is a date, and not "بقالها".
  if (whole && !EVERYDAY_WORDS.has(whole)) return whole;
  // Reached when nothing sounds like the whole word, or only an everyday word does.
  for (const [latin, arabic] of ENDINGS) {
    const stem = word.replace(latin, '');
    // "Samaketen" leaves "samake". That isn't in the table, but "samaka" is, so the e is exchanged
    // for an a.
    const known = WORDS.get(stem) ?? WORDS.get(`${stem.replace(/e$/, '')}a`);
    const found = stem !== word && stem.length > 1 ? (known ?? soundingLike(stem, foods)) : undefined;
    // The ه of the single form makes room for the ending: سمكه becomes سمكتين.
    if (found && !EVERYDAY_WORDS.has(found)) return found.replace(/ه$/, '') + arabic;
  }
  // An everyday word after all, or undefined if nothing was found.
  return whole;
}

/** The known Arabic word that sounds like one in Latin letters. */
function soundingLike(said: string, foods: readonly FoodRecord[]): string | undefined {
  // english has the words of the foods' English names, which makes a guess for any of them more
  // doubtful.
  const { bySound, english } = vocabularyOf(foods);
  // ع and ق are often left out in Latin letters, and nobody adds a 3 that isn't there.
  const ways = said.includes('3') ? [soundsOf(said)] : [soundsOf(said), withoutThroat(soundsOf(said))];
  // A word of vowels alone has no consonants to look up and is skipped. The second way is tried
  // only if the first finds nothing.
  for (const typed of ways.filter(({ bones }) => bones)) {
    // "Eggs" are no pears.
    const most = typed.bones.length > 2 ? 2 : 1;
    let best: { readonly word: string; readonly unlike: number } | undefined;
    for (const { word, vowels, foods: count } of bySound.get(typed.bones) ?? []) {
      // Two letters and a digit are no word of five.
      if (typed.bones.length < 3 && word.length > said.length + 1) continue;
      const off = vowelsOff(typed.vowels, vowels);
      // Each doubling of the count takes 0.15 off. A word in 16 foods that is 0.5 off comes to
      // -0.1 and beats an exact one in a single food, which has 0.
      const unlike = off - OFTEN * Math.log2(count);
      // "Said" is an English word as well, so only an exact match of the vowels with a word that
      // is common enough may replace it.
      if (english.has(said) && (off > 0 || count < OFTEN_NAMED)) continue;
      // The limit is on the vowels alone, so being common can't bring in a word that sounds too
      // different. On a tie the word that was filed first stays.
      if (off <= most && unlike < (best?.unlike ?? Number.POSITIVE_INFINITY)) best = { word, unlike };
    }
    if (best) return best.word;
  }
  return undefined;
}

/** Of two words that sound alike the one that more foods have is meant. */
const OFTEN = 0.15;
/**
 * In how many foods an Arabic word must be before it may replace one that the English names have
 * too.
 */
const OFTEN_NAMED = 3;

/**
 * Consonants are capitals and vowels small. "Toffa7a" has the text "ToFaHa", the bones "TFH" and
 * the vowels "", "o", "a" and "a".
 */
type Sounds = { readonly text: string; readonly bones: string; readonly vowels: readonly string[] };
type Heard = Sounds & {
  readonly word: string;
  readonly foods: number;
};

/** Each letter or pair as a sound; vowels are small. */
const LATIN_SOUNDS: readonly (readonly [RegExp, string])[] = [
  [/sh|4|ch/g, 'X'],
  [/kh|5/g, 'J'],
  [/gh|8/g, 'R'],
  [/7|h/g, 'H'],
  [/6/g, 'T'],
  [/9/g, 'S'],
  [/3/g, 'A'],
  [/2|'/g, 'Q'],
  [/q|k|c/g, 'K'],
  [/ou|oo|u|w(?!a|e|i)/g, 'o'],
  [/ee|ei|ey|ai|ay|e|y(?!a|e|o|u)/g, 'i'],
  [/aa/g, 'a'],
];
/**
 * Letters that Latin spelling hardly tells apart share a sound, as ت and ط or س and ص. The
 * capitals are mere codes: ر is P because R is taken by غ. The Latin tables must use the same
 * codes, or nothing would match. A letter that isn't listed is dropped.
 */
const ARABIC_SOUNDS: Readonly<Record<string, string>> = {
  ا: 'a',
  ب: 'B',
  ت: 'T',
  ث: 'T',
  ج: 'G',
  ح: 'H',
  خ: 'J',
  د: 'D',
  ذ: 'Z',
  ر: 'P',
  ز: 'Z',
  س: 'S',
  ش: 'X',
  ص: 'S',
  ض: 'D',
  ط: 'T',
  ظ: 'Z',
  ع: 'A',
  ء: 'Q',
  ئ: 'Q',
  ؤ: 'Q',
  غ: 'R',
  ف: 'F',
  ق: 'Q',
  ك: 'K',
  ل: 'L',
  م: 'M',
  ن: 'N',
  ه: 'H',
  و: 'o',
  ي: 'i',
};
/**
 * For what LATIN_SOUNDS leaves over. P goes with b and v with f, so "pebsi" and "bebsi" sound the
 * same.
 */
const LATIN_LETTERS: Readonly<Record<string, string>> = {
  b: 'B',
  p: 'B',
  t: 'T',
  j: 'G',
  g: 'G',
  d: 'D',
  r: 'P',
  z: 'Z',
  s: 'S',
  f: 'F',
  v: 'F',
  l: 'L',
  m: 'M',
  n: 'N',
  w: 'o',
  y: 'i',
};

/**
 * A ه at the end is heard as an a. The Latin forms are replaced in the order of their table, so
 * "sh" is X before a lone h can become H. They match small letters and digits only, so a sound
 * already found isn't changed again.
 */
const soundsOf = (word: string): Sounds =>
  soundsIn(
    isArabicWord(word)
      ? [...word.replace(/ه$/, 'ا')].map((letter) => ARABIC_SOUNDS[letter] ?? '').join('')
      : [...LATIN_SOUNDS.reduce((said, [form, sound]) => said.replace(form, sound), word)]
          .map((letter) => LATIN_LETTERS[letter] ?? letter)
          .join(''),
  );

function soundsIn(text: string): Sounds {
  // Doubled sounds become one, as Arabic writes a doubled consonant once.
  const plain = text.replace(/(.)\1+/g, '$1');
  // The split at each consonant leaves one vowel entry more than there are consonants, empty where
  // none was written. So words with the same bones have lists that can be compared place by place.
  return { text: plain, bones: plain.replace(/[aio]/g, ''), vowels: plain.split(/[A-Z]/) };
}

/**
 * Goes through soundsIn again because the sounds on either side of a removed one may now be the
 * same and have to become one.
 */
const withoutThroat = ({ text }: Sounds): Sounds => soundsIn(text.replace(/[AQ]/g, ''));

/**
 * Adds up how far the typed vowels are from the known ones, with 0 for the same. "Tofa7a" against
 * تفاحه differs only in its o, which Arabic doesn't write, and comes to 0.3.
 */
function vowelsOff(typed: readonly string[], known: readonly string[]): number {
  return known.reduce((off, vowel, place) => {
    const said = typed[place] ?? '';
    // A word may begin with any of them.
    if (vowel === said || (place === 0 && vowel && said)) return off;
    const isEnd = place === 0 || place === known.length - 1;
    // Arabic leaves short vowels out, so a single one inside the word costs little. At either end,
    // or when there are several together, it costs 1.
    if (vowel === '') return off + (said && (isEnd || said.length > 1) ? 1 : said ? 0.3 : 0);
    if (said === '') return off + 1;
    // Vowels that partly agree cost 0.5. Quite different ones cost 2, which alone is too much for
    // a word of one or two consonants.
    return off + (said.startsWith(vowel) || vowel.startsWith(said) || said.endsWith(vowel) ? 0.5 : 2);
  }, 0);
}

const vocabularyOf = onceEach((foods: readonly FoodRecord[]) => {
  const english = new Set<string>();
  const counts = new Map<string, number>();
  // Needs the texts in the order of the foods, as the place is used to find the English name.
  searchTexts(foods).forEach((text, place) => {
    for (const word of normalizeFoodSearch(foods[place]?.names.en ?? '').split(' ')) english.add(word);
    // The set counts a word once for each food, however often its text repeats it.
    for (const word of new Set(text.split(/[|\n ]+/)))
      if (isArabicWord(word) && !isJoint(word) && !/^(?:بال|وال|لل|ال)/.test(word))
        counts.set(word, (counts.get(word) ?? 0) + 1);
  });
  // Measures, parts and sizes weigh as if 20 more foods had them, which is worth about 0.65 in
  // soundingLike.
  for (const word of [...MEASURE_WORDS.keys(), ...PART_WORDS.keys(), ...SIZE_WORDS.keys()])
    if (isArabicWord(word)) counts.set(word, (counts.get(word) ?? 0) + 20);
  // Everyday words come last and only if they aren't there yet. Their count of 1 gives them no
  // advantage.
  for (const word of EVERYDAY_WORDS)
    if (isArabicWord(word) && !isJoint(word) && !counts.has(word)) counts.set(word, 1);
  const bySound = new Map<string, Heard[]>();
  for (const [word, count] of counts) {
    const sounds = soundsOf(word);
    // "Makly" has a k for ق.
    const ways = [sounds, withoutThroat(sounds), soundsIn(sounds.text.replace(/Q/g, 'K'))];
    // قريش is filed under "QPX", "PX" and "KPX". Ways with the same bones are filed once, so a
    // word without ع or ق isn't listed three times.
    for (const way of new Map(ways.map((one) => [one.bones, one])).values()) {
      const heard = { ...way, word, foods: count };
      const alike = bySound.get(way.bones);
      if (alike) alike.push(heard);
      else bySound.set(way.bones, [heard]);
    }
  }
  return { bySound, english };
});
