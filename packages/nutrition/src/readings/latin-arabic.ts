/** Arabic words as people type them in Latin letters, folded. What is an English word too stays out. */
const WORDS: ReadonlyMap<string, string> = new Map(
  Object.entries({
    // amounts and what joins foods
    نص: 'nos noss nus',
    ربع: 'rob3 robo3 rub3 ro3',
    تلت: 'tilt tolt',
    رغيف: 'reghif ragheef rgheef raghif regheef ra8eef ra8ef',
    رغيفين: 'reghifeen ragheefen raghefeen re8efeen',
    كوبايه: 'kobaya kobayet kobbayet kobbaya kobayt kubayet',
    معلقه: 'ma3la2a ma3la2et ma3le2et ma3l2et',
    معلقتين: 'ma3la2ten ma3la2teen ma3l2teen',
    طبق: 'taba2 tabaa2 tab2',
    حته: '7eta 7etta 7etet 7ettet',
    شقه: 'sho2a sho2et',
    حتتين: '7etteen 7eteten 7etetein',
    صوابع: 'sawabe3 sawabi3 swabe3',
    صباع: 'soba3 saba3',
    علبه: '3elba 3elbet 3elbit',
    من: 'men',
    غير: '8er gher gheir 8eir',
    مع: 'ma3 ma3a',
    كامله: 'kamla kamela',
    كبير: 'kebir kebeer kbeer kber kbir',
    كبيره: 'kebira kebeera kbeera',
    صغير: 'so8ayar soghayar sghayar so8yar',
    صغيره: 'so8ayara soghayra soghayara',
    شويه: 'shwayet shwayt shewayet shwaya',
    // how it is made
    مشوي: 'mashwy mashwi mashwya mashweya mashwia mashwiya',
    مقلي: 'ma2ly ma2li ma2leya ma2leyya ma2leyeen ma2liyeen ma2lyeen',
    مسلوق: 'masloo2 maslo2 maslu2 masloo2a maslo2a masloo2een maslo2een maslou2 maslo2in',
    محمر: 'me7ammar me7amar m7amar me7ammara ma7ammara me7amara m7amara mehammara',
    محشي: 'ma7shy ma7shi mahshy mahshi',
    بالفرن: 'belforn',
    بلدي: 'balady baladi',
    // what it is
    فراخ: 'ferakh feraakh firakh frakh farakh fera5 fra5 feraa5 fira5',
    فرخه: 'farkha far5a ferkha fer5a',
    لحمه: 'la7ma lahma',
    كبده: 'kebda kibda',
    سجق: 'sogo2 sogoq sogok sugu2',
    كفته: 'kofta kefta',
    سمك: 'samak',
    سمكه: 'samaka',
    بلطي: 'bolty bolti bulti',
    جمبري: 'gambary gambari',
    بيض: 'beid beed bayd baid',
    بيضه: 'beida beeda bayda beda',
    بيضتين: 'beidten beidteen beidtein bedteen bedten beedteen',
    عيش: '3eish 3esh 3eesh',
    شامي: 'shamy shami',
    رز: 'roz ruz rozz',
    مكرونه: 'makarona macarona makrona makaroona',
    بشاميل: 'bechamel beshamel bashamel',
    بطاطس: 'batates batatis',
    شوربه: 'shorba shorbet shorbit',
    عدس: '3ads',
    لبن: 'laban',
    زيت: 'zeit zet',
    زيتون: 'zatoon zaytoon zeitoun zatoun',
    زعتر: 'za3tar',
    طحينه: 'ta7ina to7ina te7ina',
    لبنه: 'lebnah labnah lebna',
    زبادي: 'zabady zabadi',
    عسل: '3asal',
    سكر: 'sokar sokkar sukkar',
    جبنه: 'gebna gibna',
    قريش: 'areesh 2areesh arish',
    رومي: 'romy roomy roomi rumi',
    طماطم: 'tamatem tamatim',
    خيار: 'khyar 5yar khiar 5iar',
    سلطه: 'salata',
    خضرا: 'khadra 5adra',
    طرشي: 'tor4i tor4y torshi torshy',
    طعميه: 'ta3meya ta3mia ta3miya taameya',
    بتنجان: 'betengan betingan bedengan',
    موز: 'moz mooz',
    موزه: 'moza mozaya mooza',
    برتقان: 'borto2an bortoqan',
    برتقانه: 'borto2ana borto2anaya',
    تفاح: 'toffa7 tofa7 tufa7',
    تفاحه: 'toffa7a tofa7a tofa7aya',
    بلح: 'bala7',
    بلحات: 'bala7at balahat',
    بطيخ: 'bate5 batee5 batteekh bateekh',
    شاي: 'shay shai',
    قهوه: '2ahwa ahwa',
    ساده: 'sada',
    كشري: 'koshary koshari koshry kushari',
    ملوخيه: 'molokheya molokhia mlo5eya molo5eya mloukhia',
    باميه: 'bamya bamia',
    كرنب: 'koronb kromb koromb',
    ورق: 'wara2',
    عنب: '3enab enab',
    فخده: 'fakhda fakhdet fa5da',
    ورك: 'werk wirk',
    سندوتش: 'sandawetsh sandwetsh sandawitsh sandwitsh',
    سندوتشين: 'sandawetshein sandwetsheen',
    سندوتشات: 'sandwetshat sandawetshat sandwichat',
  }).flatMap(([arabic, said]) => said.split(' ').map((word) => [word, arabic] as const)),
);
const IN_LATIN = /[a-z]/;
/** "bel la7ma" and "b tamatem" are one word each in Arabic. */
const WITH_THE = /(^| )(?:bel|bil|bl) (?=[؀-ۿ])/g;
const WITH = /(^| )(?:be|bi|b) (?=[؀-ۿ])/g;
const SANDWICH = /(^| )sandwich (?=[؀-ۿ])/g;

/** A folded phrase with its Arabic words in Arabic letters; an English one as it stands. */
export function inArabicLetters(phrase: string): string {
  if (!IN_LATIN.test(phrase)) return phrase;
  return phrase
    .split(' ')
    .map((word) => WORDS.get(word) ?? word)
    .join(' ')
    .replace(WITH_THE, '$1بال')
    .replace(WITH, '$1ب')
    .replace(SANDWICH, '$1سندوتش ');
}
