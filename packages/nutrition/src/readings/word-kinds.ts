/** Kinds of words beside the names of foods, folded. */

const setOf = (words: string): ReadonlySet<string> => new Set(words.split(/\s+/).filter(Boolean));

/** What joins a food to what is in it. */
export const JOINING_WORDS =
  setOf(`with and of in on a an the its some el al bel bil be bi b bl w wi we ma3 ma3a 3ala fi
  مع في من علي ع و ب او ال`);

/** How a food is made, where it is from and what it looks like, as `food-names` folds words: a name may lack it. */
export const MANNERS =
  setOf(`مشوي شو مقلي مسلوق محمر مطبوخ مدخن محمص فريش طازج طاز ساد بلدي مصري ابيض بيضا احمر حمرا اسمر سمرا اخضر
  خضرا خضر اصفر صفرا اسود سود ازرق بني جديد بارد ساقع سخن حار بيتي مشكل ني جاف ناشف معلب طبخ مصفي مقطع مهروس مفروم mashed mash smashed brai barbecued شرقي عربي شامي عادي
  مفلفل خالي دسم قليل لايت فيليه صينيه نيء نيي light skim skimed low fat fillet filet فيلي اصلي طبيعي كامل مقشر مجفف مجمد صيامي اسفنجي اسفنجيه سوتي خفيف تقيل حلو grilled fried boiled poached braised seared baked roasted roast cooked fresh plain white red brown
  green black yelow hot cold iced whole caned drained egyptian steamed home homemade toasted sliced cut choped diced dry dried raw uncoked lean
  large smal medium sticks grated wholemeal skiny slim semi rotiserie style traditional clasic regular normal natural unswetened salted mixed peri piri crispy عضم عظم bone chinese spicy tasty big real frozen crusty mushy
  bonele skinle batered jerk مستوي مستويه سبايسي عماني كويتي بحريني قطري اماراتي سعودي خليجي مغربي يمني لبناني`);

/** Those that make no other food of it: a loaf may be warm, and soup fresh. */
export const ANYHOW = setOf(
  'سخن حار بارد ساقع فريش طازج طاز ساد بيتي جديد مقطع grated sliced choped diced fresh hot cold warm plain home homemade real normal regular',
);

/** Vegetables that are stuffed, each by itself. */
export const STUFFED = setOf('كوسه بتنجان باذنجان فلفل كرنب طماطم بصل خس');

export const WITH = setOf('مع علي with on ma3 ma3a 3ala');
export const IN = setOf('في ب in be bi b bel bil bl fi fel');

/** An unknown one of these is none of its kind: an unknown juice is no orange juice. */
export const HEADS =
  /^(?:حلي|عصير|عصاير|سندوتش(?:ين|ات)?|شوربه|صوص|مربي|زيت|بودره|دوا|حبوب|مشروب|فيتامين|اكله?|جلوتين|gluten|juice|sauce|soup|oil|drink|powder|vitamins?|food|supplement|curry|pie|salad|sandwich(?:es)?|wraps?|toastie|casserole|stew|pudding|mousse)$/;

/** These are of one kind whatever is in them. */
export const FILLED =
  /^(?:فيروز|بيريل|فانتا|ميرندا|شويبس|شوربه|soup|scones?|bagels?|باتيه|كرواسون|فطيره?|كريب|بيتزا|طاجن|قطايف|سمبوس[كه]|برجر|حواوشي|كيكه?|بسكوي?ت|ايس|كريم|جيلاتي|سوربيه|تارت|مكرونه|كفته|كباب|فته|كبسه|مندي|برياني|شاورما|محشي|شكشوكه|اومليت|ثريد|تشريب|مجبوس|مكبوس|منسف|مقلوبه|هريس|رامن|سموذي|سموثي|muffins?|cakes?|cupcakes?|pie|smoothie|shake|milkshake|pancakes?|cookies?|tart|ice|wrap|sandwich|salad|burger|tacos?|burrito|enchiladas?|pizza|stew|kebab|biscuits?|lasagn[ea]|crumble|chill?i|ramen|fajita|stir|noodles|sushi|سوشي)$/;

/** The bread of what is nothing else but whatever is told of it, as in "wrap: chicken, lettuce". */
export const breadOf = (holder: string): readonly string[] | undefined =>
  BREAD_OF.find(([form]) => form.test(holder))?.[1];
const BREAD_OF: readonly (readonly [holder: RegExp, bread: readonly string[]])[] = [
  [/^(?:sandwich|toastie)$/, ['2', 'toast']],
  [/^(?:wraps?|burrito)$/, ['tortilla']],
  [/^سا?ند[او]?و?[يت]*ش$/, ['فينو']],
];

/** What comes beside a food that it is not made of. */
export const SPREADS =
  /^(?:ب|بال|ال|و|وال)?(?:عسل|نوتيلا|مربي|قشطه|زيت|سمنه|زبده|سكر|طحينه|لبن|حليب|صوص|كاتشب|مايونيز|honey|nutella|jam|cream|oil|ghee|butter|sugar|milk|ketchup|mayo|syrup)$/;

/** "عملت", "طلبنا", "فأكلته", "بعتتلي", "ماعجبتنيش": what somebody did, or didn't. */
export const isVerb = (word: string): boolean =>
  /^(?:\S{2,}(?:ت|نا|وا|ته|تها|تهم|ناه|ناها|ناهم|تلي|تلنا)|ما\S{3,}ش)$/.test(word);

/** "موزه" is one, where "موز" may be a juice or an ice cream of it. */
export const isOneFruit = (word: string): boolean => /(?<!فراول|جواف)ه$/.test(word);

/** What makes another food of it wherever it stands: a burger of soya is no beef. */
export const TURNING = /^(?:صويا|نباتي\S*|vegan|vegetarian|vegg?ie|soya?|tofu)$/;

const byWord = (table: Readonly<Record<string, string>>): ReadonlyMap<string, string> =>
  new Map(
    Object.entries(table).flatMap(([kind, words]) => words.split(/\s+/).map((word) => [word, kind] as const)),
  );

/** What is of an animal, by its kind. */
const ANIMALS = byWord({
  chicken: 'فراخ فرخه دجاج دجاجه ديك chicken',
  beef: 'لحم لحمه لحوم beef meat',
  lamb: 'ضاني ضان خروف غنم lamb mutton',
  veal: 'بتلو عجل veal',
  camel: 'جملي حاشي',
  goat: 'goat',
  turkey: 'turkey',
  duck: 'بط بطه duck',
  pigeon: 'حمام سمان',
  rabbit: 'ارانب ارنب rabbit',
  fish: `سمك سمكه سمكتين سمكات تونه سالمون سلمون سردين جمبري ربيان روبيان قريدس كابوريا كاليماري سبيط
    fish tuna salmon sardine sardines cod shrimp shrimps prawn prawns crab squid calamari seafood`,
  offal: 'كبده كرشه كوارع فشه liver tripe',
  sausage: 'سجق sausage sausages',
});
export const isMeat = (word: string): boolean => ANIMALS.has(word);

/** One of them is no other: a burrito of beans is no beef. */
export const PROTEINS: ReadonlyMap<string, string> = new Map([
  ...ANIMALS,
  ...byWord({
    beef: 'kebab kofta كفته كباب',
    beans: 'فاصوليا فول bean beans عدس lentil lentils حمص chickpea hummus',
    sausage: 'سوسيس',
    turkey: 'رومي',
    egg: 'بيض egg eggs',
  }),
]);

/** "لحمه" for "باللحمه" and "ولحمه". Only what leaves a word of these tables was joined on: "بيض" is no "يض" with a letter before it. */
export function unjoined(word: string): string {
  const isKnown = (one: string) => PROTEINS.has(one) || HEADS.test(one);
  const bare = word.replace(/^(?:وال|بال|لل|ال|[بو])(?=..)/, '');
  return !isKnown(word) && isKnown(bare) ? bare : word;
}
