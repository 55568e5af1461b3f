import { MEASURE_WORDS, PART_WORDS, VOLUME_WORDS, WEIGHT_WORDS } from '../search/amount-words';
import { isArabicWord } from '../search/normalize-food-search';
import { oneOfTwo } from '../search/typed-amount';
import { isBase, withDishInPart } from './dish-in-part';
import { EVERYDAY_WORDS } from './everyday-words';
import { foodNamed, type Pantry } from './food-named';
import { foodNames } from './food-names';
import { bareOf, endOf, isJoint, isJointAt, startOf, textOf, type Word } from './joints';
import { SIZE_WORDS } from './meal-text-words';
import { numberOf, partOf } from './numbers-said';
import { isAmountWord } from './phrase-words';
import { inPlainWords, type Match, matchIn, saidIn, sayings } from './sayings';
import { BIRDS, CUTS_OF_BIRDS, HOT_DRINK, PEOPLE, SHARED } from './spoken-words';
import { isOfOthers } from './told-of-food';
import { withPeopleCounted } from './who-shared';
import { isVerb, PROTEINS } from './word-kinds';

/** What somebody did with food that was there; who made, ordered or bought half of something had all of that. */
export const ATE_OF_IT = 'اكلت|كلت|قطعت|خدت|اخدت|اخذت|شربت|خلصت|ate|had|drank|finished|took';
export const LEFT = 'حفظت|خزنت|سبت|سابت|سيبت|تركت|خليت|فضل|رميت|left|saved|kept|froze';
export const PART = 'نص|نصف|ربع|تلت|ثلث|half|quarter|third|most';
/** "نصها" */
export const PART_OF_IT = 'نصه|نصها|نصهم|نصو|ربعه|ربعها|ربعهم|تلته|تلتها|معظمه|معظمها';

/** "نص الصحن" is half of what was on it. */
const SERVED_IN = 'الطبق|الصحن|العلبه|الكيس|الكوبايه|الوجبه|الكميه';

/** Nobody shares with more: "ام علي 250" is a weight. */
const MOST_PEOPLE = 20;
const DIGITS = Array.from({ length: MOST_PEOPLE }, (_, place) => place + 1).join('|');
const COUNT = `${DIGITS}|اتنين|اثنين|تلاته|ثلاثه|اربعه|خمسه|سته|سبعه|تمانيه|عشره|تلات|ثلاث|اربع|خمس|ست|سبع|تمن|عشر|two|three|four|five|six`;

/**
 * What is said of who ate how much, and the share that it leaves: a part, what is left of a part, or one of so many.
 * Of what stood on the table for all everybody had a plate of rice or soup of their own.
 */
const SHARES = sayings(`
  (#) of us بالنص|مناصفه = among $1
  بالنص|مناصفه مع? (#) of us = among $1
  بس|و|,? ${ATE_OF_IT} بس|حوالي|تقريبا? (نص|نصف|ربع|تلت|ثلث) !طبق|صحن|علبه|كيس|كيلو|رغيف|كوبايه (ال*) = part $1 $2
  each|apiece ,? we were (${COUNT}) of? us|people? = none
  لكل واحد|واحده|فرد فينا|مننا|منا? ,? و? احنا|كنا (${COUNT}) = none
  و? i? ${ATE_OF_IT} my|one|a own? share|portion|person|part s? share|portion? > = none
  و? انا? ${ATE_OF_IT} نصيبي|حصتي|نايبي > = none
  و? انا? ${ATE_OF_IT} نصيب|حصه|نايب واحد|واحده|فرد|شخص > = none
  و? ${LEFT} نص|نصف تانيه|تاني > = but 0.25
  نص|ربع|باقي تاني|تانيه (…)? > = none
  و? باقي رميته*|سبته*|سيبته*|شلته*|علبته*|كبيته*|حطيته*|خدته*|اديته* …? > = none
  و? رميت|كبيت|شلت|علبت|سبت|سيبت|حطيت|حفظت|خزنت باقي …? > = none
  و ${PEOPLE} # > = none
  و ${PEOPLE} كلوا|كلو|اكلوا|اكلو|خدوا|خدو|اخدوا|شربوا|شربو|خلصوا …? > = none
  و (#) friends كلوا|كلو|اكلوا|اكلو|خدوا|خدو|اخدوا|شربوا|شربو|خلصوا …? > = none
  but|and? i? gave the|my|a|an … to|away the|my|a? _? > = none
  and|but? i? ${LEFT}|put the? other? (${PART}) of? it? for|in|till|until … > = but $1
  the? other half|rest was|went? for|to|in|into … > = none
  and|but? i? ${LEFT}|put|threw the? rest … > = none
  the? other? (${PART}) went|is in|into … > = but $1
  و? ما|لم ${ATE_OF_IT} غير|الا|سوي (${PART}|${PART_OF_IT}) ${SERVED_IN}? > = part $1
  ما|مو|مش كملت|كملتش|خلصت|خلصتش (ال*) = half $1
  بس? ماكملتش|مكملتش|ماخلصتش|مخلصتش (ال*) = half $1
  i? did|could|didn|couldn t|not finish the|my (_) = half $1
  split|shared the|my (_) > = half $1
  بين|بيني و بين ${PEOPLE} = among 2
  لينا|لنا احنا? ال? (${COUNT}) افراد|اشخاص|انفار|واحد|ناس? > = among $1
  كلته*|اكلته*|كلناه*|اكلناه* مع|انا و? ${PEOPLE} > = among 2
  (${SHARED}) it? with|مع my|a|the? (${COUNT}) ${PEOPLE} = with $2
  (${SHARED}) انا? مع|و ${PEOPLE} (${COUNT}) = with $2
  (${SHARED}) it? مع|with (${COUNT}) > = with $2
  (${SHARED}) it? between|among|by the? (${COUNT}) of? us|people? = among $2
  (${SHARED}) it? with my|a|the? ${PEOPLE} = among 2
  (${SHARED}) بين|علي|احنا|علينا (${COUNT}) = among $2
  (${SHARED}) انا? علينا|عليا|علي|مع|بين|between|among|with? (#) of us = among $2
  (${SHARED}) انا? و? مع|و|علي|with? (#) friends = with $2
  كلته*|اكلته*|كلناه*|اكلناه* (#) of us = among $1
  كلته*|اكلته*|كلناه*|اكلناه* مع (#) friends = with $1
  بين|between (#) of us = among $1
  we|there? were? (#) of us = table $1
  (${SHARED}) علينا|عليا? انا? و? مع|و|علي? انا? و? ${PEOPLE} = among 2
  مع|with ${PEOPLE} (${SHARED}) = among 2
  (نص|نصف)? بالنص|مناصفه = among 2
  مع|with my|a? ${PEOPLE} نص|half|fifty|50 نص|half|fifty|50 = among 2
  نص|half|fifty|50 نص|half|fifty|50 مع|with my|a? ${PEOPLE} = among 2
  ,? split|divided in|into (${COUNT}) portions|meals|parts|boxes|containers? > = among $1
  ${SHARED} (${COUNT}) ways = among $1
  (${COUNT}) ways = among $1
  قسمنا*|اتقسم* (${COUNT}) > = among $1
  i? ${ATE_OF_IT} only|about|maybe|probably|around? (0.*) of? it|them? > = part $1
  , (half|quarter) a? portion|serving|helping > = part $1
  , a? (half|quarter|third|most) of? each|both > = part $1
  , about|only|just|maybe? a? (half|quarter|third|0.*) of? the tub|pack|packet|tin|box|bag|pot|can|bottle|plate|bowl|portion > = part $1
  , about|only|just|maybe a? (half|quarter|third|0.*) of? the|a plate|bowl|portion|dish > = part $1
  and|but|, i? gave a? (half|quarter|most|some) of? the|my (_) to … > = but $1 $2
  i? ${LEFT} only|about? a? (${PART}|some) of? the|my? !it|them (_) = but $1 $2
  ,? but|and only|just? (${PART}) of? the|my !it|them|bag|pack|tin|box|bowl|plate (…) > = part $1 $2
  , (${PART}) of? the|my !it|them|bag|pack|tin|box|bowl|plate (_) > = part $1 $2
  i? left|gave only|about? a? (${PART}) of? it|them? to? my|the? _? > = but $1
  most|معظم of? a|the? !it|them = next most
  (${PART_OF_IT}) ليا|لي|ليه|بس|فقط? > = part $1
  , all of it|them > = none
  معظمه|معظمها|معظمهم > = part 0.75
  و? ${PART_OF_IT} ل* > = none
  و? (${PART_OF_IT}) لسه|لسا|باقي|موجود*|بكره … > = but $1
  , a? (half|quarter|third) is? still|left in … > = but $1
  , a? (half|quarter|third) left|remaining > = but $1
  a? (half|quarter|third) of what i d? normally|usually have|eat > = part $1
  (نص|ربع|تلت) كميه|حصه|طبق اللي|الي? باكله*|معتاد*|عادي* > = part $1
  (نص|ربع|تلت) اللي|الي باكله*|بكله* عاده|دايما? > = part $1
  (نص|ربع|تلت) اللي|الي باكله*|بكله* عاده|دايما? من (ال*) > = part $1 $2
  (half|quarter|third) of? the|my portion|amount i usually? had|ate|have|eat yesterday|before|usually? > = part $1
  بين (${COUNT}) افراد|اشخاص|انفار|واحد = among $1
  بين (${COUNT}) > = among $1
  between|among the? (${COUNT}) of? us|people? = among $1
  و ${PEOPLE} كل*|اكل* معايا|معاي|معي > = among 2
  علي (اتنين|تلاته|اربعه|خمسه) > = among $1
  كنا|احنا (${COUNT}) عليه|عليها|فيه|فيها > = among $1
  ناقص|ناقصه (نص|ربع|تلت) > = but $1
  ناقص|ناقصه (${PART_OF_IT}) > = but $1
  (${SHARED})? it? between|among us|you (${COUNT}) = among $2
  over|across (${COUNT}) days|meals = among $1
  ع|علي يومين|وجبتين = among 2
  ع|علي (#|تلات|اربع|خمس) ايام|وجبات = among $1
  انا? ${ATE_OF_IT} من? كله|كلهم|كلها|كل حاجه|صنف|شي? شويه|حته|بسيط > = each 0.5
  شويه|حته|معلقه من كل حاجه|صنف|نوع|شي > = each 0.5
  ,? i? ${ATE_OF_IT}? a? little|bit|taste of each|everything|all > = each 0.5
  ,? all|each|just? small portions|helpings|amounts of? each|all|everything? > = each 0.7
  كميات|حصص|اطباق صغيره|قليله|بسيطه > = each 0.7
  ع|علي مرتين|دفعتين = none
  ع|علي #|تلات|اربع|خمس مرات|دفعات = none
  in #|two|three goes|sittings = none
  (${ATE_OF_IT}) مرتين|twice = none
  مرتين|twice !baked|cooked|fried = part 2
  (#) مرات|times = part $1
  , shared|مشاركه > = among 2
  تقاسم*|اتقاسم*|قسمناه*|اتشاركنا* مع|علي? سوا|بعض|بينا|بيننا? > = among 2
  بينا|بيننا احنا|نحن? اتنين|اثنين|الاتنين|الاثنين|2 > = among 2
  (naan|bread|pizza|starter|dessert|salad|side|chips|fries) shared > = half $1
  i? did|could|didn|couldn t|not finish it|them|all? = part half
  ما|مو|مش كملته*|كملتها*|خلصته*|خلصتها* = part half
  ع|علي (${COUNT}) افراد|اشخاص|انفار|واحد? > = table $1
  لشخصين|لفردين|لنفرين = table 2
  لفرد|لشخص واحد? = none
  ل (تنين|اتنين|اثنين|تلاته|ثلاثه|اربعه|خمسه|سته) > = table $1
  for (${COUNT}) of? us|people|persons? > = table $1
  ل (${COUNT}|خمستاشر|اتناشر) واحد|افراد|اشخاص|انفار? = table $1
  و? كلنا|اكلنا|اكلناه*|كلناه* احنا? ال? (${COUNT}) افراد|اشخاص|انفار? > = table $1
  كلنا|اكلنا احنا? (${COUNT}) افراد|اشخاص|انفار = table $1
  احنا|كنا (${COUNT}) افراد|اشخاص|انفار? = table $1
  we were (${COUNT}) of? us|people? = table $1
  there were (${COUNT}) of? us|people = table $1
  انا و ${PEOPLE} الاتنين|الاثنين|الثنتين = table 3
  انا و ${PEOPLE} الثلاث|الثلاثه|التلاته|التلات = table 4
  و? قسمنا|قسمناه|قسمناها|قسمناهم > = none
  مع|with (${COUNT}) of|من? my|the? ${PEOPLE} > = none
  // with nobody knows how many
  shared = next half
`);

const PARTS_OF_IT = new Set(PART_OF_IT.split('|'));
const OF_IT = new Set(['منه', 'منها', 'منهم']);
const TRAYS = new Set(['حله', 'صينيه', 'طاسه', 'كرتونه', 'قدر', 'طنجره', 'جدر']);
const EATEN = new Set(`${ATE_OF_IT}|اكلنا`.split('|'));
const DEEDS = new Set(`${ATE_OF_IT}|اكلنا|اشتريت|شريت|جبت|عملت|طبخت|bought|made`.split('|'));

/** "I shared a pizza with my wife" is a pizza, shared with her. */
const SHARED_LAST = sayings(`
  (#) of us (${SHARED}) !it|with|between|among|مع|بين|علي (……) = $3 between $1 of us
  ${PEOPLE} (${SHARED}) معايا|معاي|معي (…) > = $2 بالنص
  (كيلو) (……)? مع ${PEOPLE} و ${PEOPLE} (${COUNT}) > = $1 $2 بين $3+2
  (كيلو) (……)? مع ${PEOPLE} (${COUNT}) > = $1 $2 بين $3+1
  (كيلو) (……)? مع (${COUNT}) ${PEOPLE} > = $1 $2 بين $3+1
  (كيلو) (……)? مع ${PEOPLE} > = $1 $2 بين 2
  (kilo|kg) of? (……) with my|the? (${COUNT}) ${PEOPLE} > = $1 $2 between $3+1
  (kilo|kg) of? (……) with my|a|the? ${PEOPLE} > = $1 $2 between 2
  < (#) (_) with (…) and (…) each > = $1 $2 each with $3 each with $4
  < (…) in|into|to each of? my|the? (#) (…) > = $2 $3 each with $1
  < (…) في كل كوبايه|كوب|واحده|فنجان من|في ال*? (#) (…) > = $2 $3 كل واحده $1
  (${HOT_DRINK}) with (#|a|half) (…) ,? x (#) > = $4 $1 each with $2 $3
  (${HOT_DRINK}) with (#|a|half) (…) and|with (…) ,? x (#) > = $5 $1 each with $2 $3 each with $4
  < !#|a|an|the|one|half|my|tin|can|tub|pot|bag|pack|packet|box|jar (…) , i? ${ATE_OF_IT}? about|only|just|maybe? a? (half|quarter|third|0.*) of? the|a (can|tin|tub|packet|pack|bag|box|pot|jar) > = $2 $3 $1
  (${SHARED}) (…) بين|بيني و بين (${PEOPLE}) = $2 $1 مع $3
  (${SHARED}) (…) بين|between|among|with|مع? (#) of us = $2 $1 $3 of us
  i|we? (${SHARED}) مع|with my|the|a? (${PEOPLE}) (…) = $3 $1 مع $2
  < (…) , i? ate only|about|just? a? (half|quarter|third|0.*) of a|the (#) (g|gr|grams|ml) ready? meal|pack|packet|portion|box|tub|tin|bag|one? > = $2 of a $3 $4 pack of $1
  i|we? (${SHARED}) !it (…) مع|with my|the|a? (${COUNT})? (${PEOPLE}) = $2 $1 with $3 $4
`);

const WEIGHTS = 'g|gr|gram|grams|kg|kilo|lb|oz';
const MANY = '3|4|5|6|8|10|three|four|five|six|eight|ten|تلاته|ثلاثه|اربعه|خمسه|سته|اربع|تلات|خمس|ست';
const COOKED = 'عملت|عملنا|طبخت|طبخنا|سويت|سوينا|made|cooked|did';
const STARCHES = 'pasta|spaghetti|rice|noodles|مكرونه|اسباجتي|سباجتي|رز|ارز';
const A_KILO = 'بكيلو|بنص|بنصف|بربع';

/** What went into a pot for several says nothing of a plate: "made a curry with 400 g of chicken for 4". */
const COOKED_FOR_SEVERAL = sayings(`
  ${COOKED}? a|an|some? (…) ,? made|cooked? with|using|from half? a? (#)? ${WEIGHTS} of? (…) ,? for|serves|served|feeds (${MANY}) of? us|people|persons? = 1 portion $1
  (${COOKED}) (#) ${WEIGHTS} of? (${STARCHES}) ,? for|between (${MANY}) of? us|people? = 1 portion $3
  ${COOKED}? (…) ${A_KILO} كيلو? (لحمه|لحم|فراخ|دجاج|سمك|جمبري)? ,? ل (${MANY}) افراد|اشخاص|انفار? = 1 حصه $1 $2
  ${COOKED} (نص|نصف|ربع|#)? كيلو (${STARCHES}) ,? ل (${MANY}) افراد|اشخاص|انفار? = 1 حصه $2
`);

const ONLY = new Set(['انا', 'بس', 'حوالي', 'i', 'about', 'only', 'just']);

/** "A kilo of oranges, I ate 3 of them" are 3 oranges. */
export const eatenOf = (words: readonly Word[], pantry: Pantry): readonly Word[] =>
  ofWhole(inPlainWords(words, COOKED_FOR_SEVERAL), pantry);

function ofWhole(words: readonly Word[], pantry: Pantry): readonly Word[] {
  const ate = words.findIndex(
    ({ text }, place) =>
      EATEN.has(text) &&
      place > 0 &&
      (OF_IT.has(words[place + 1]?.text ?? '') ||
        !isJoint(words[place - 1]?.text) ||
        isHowMuch(words, place + 1)),
  );
  if (ate < 1) return words;
  const isOf = OF_IT.has(words[ate + 1]?.text ?? '');
  const from = ate + (isOf ? 2 : 1);
  const end = endOf(words, from);
  const eaten = words.slice(from, end).filter(({ text }) => !ONLY.has(text));
  // "واخدت منه مراتي معلقتين"
  if (eaten.some(({ text }) => isOfOthers(text))) return words;
  const before = words.slice(0, ate);
  const until = before.findLastIndex(({ text }) => !isJoint(text) && !ONLY.has(text)) + 1;
  // "Soup of carrots and potatoes, I ate two plates"
  const soup = before.findLastIndex(({ text }) => text === 'شوربه');
  const isOfMany = soup >= 0 && before.slice(soup, until).some(({ text }) => /^ب(?!طاط|صل|سل)/.test(text));
  const start = isOfMany ? soup : startOf(before, until);
  // A small pot is no small food.
  const dish = before
    .slice(start, until)
    .filter(
      ({ text }, place, all) =>
        !DEEDS.has(text) && !(SIZE_WORDS.has(text) && TRAYS.has(all[place - 1]?.text ?? '')),
    );
  const [part] = eaten;
  // What one tells to have eaten was shared with nobody.
  const withOwn = (own: readonly Word[]) => [
    ...words.slice(0, start),
    ...own.map((word) => ({ ...word, share: 1 })),
    ...words.slice(end),
  ];
  // Half of a litre of cola, of a kabsa for two, and of some shrimps
  const isOne =
    dish.some(({ text }) => ONE_THING.test(bareOf(text)) || TRAYS.has(text)) &&
    !dish.some(({ text }) => isManyOrMuch(text));
  const isPart = part && (PARTS_OF_IT.has(part.text) || (eaten.length === 1 && PART_WORDS.has(part.text)));
  if (isPart && !isOne) {
    const share = shareOf('part', part.text);
    // "Curry with rice, only ate half", "رز ومكرونة أكلت نصهم"
    const isOfAll = !/(?:ه|ها|و)$/.test(part.text);
    const first = isOfAll ? before.slice(0, start).findLastIndex(({ text }) => text === ',') + 1 : start;
    return [
      ...words.slice(0, first),
      ...[...words.slice(first, start), ...dish].map((word) => ({ ...word, share })),
      // "اكلت نصه بعيش"
      ...eaten.slice(1).flatMap((word) => (/^ب../.test(word.text) ? [{ ...word, text: 'مع' }, word] : [])),
      ...words.slice(end),
    ];
  }
  if (part && PARTS_OF_IT.has(part.text))
    return withOwn([{ ...part, text: part.text.replace(/(?:ها|هم|ه|و)$/, '') }, ...dish]);
  const isAmount = eaten.length > 0 && eaten.every(({ text }) => isAmountWord(text));
  const isHeading = ({ text }: Word) =>
    !SIZE_WORDS.has(text) &&
    (isAmountWord(text) || TRAYS.has(text) || EVERYDAY_WORDS.has(text) || text === 'of');
  const named = dish.slice(dish.findIndex((word) => !isHeading(word)));
  // A large plate or cake has no large pieces.
  const isServed = dish.some(({ text }) => MEASURE_WORDS.has(text) || TRAYS.has(text) || CAKE.test(text));
  // How many the whole has says no more.
  const last = named.findLastIndex((word) => !isHeading(word));
  // "Fish fingers" are called after a measure.
  const told = named.slice(0, named.findLastIndex(({ text }) => !EVERYDAY_WORDS.has(text)) + 1);
  const isName = (_: Word, at: number) => foodNames(pantry.foods).byText.has(textOf(told.slice(at)));
  const name = last < told.length - 1 ? told.findIndex(isName) : -1;
  const bare = (name < 0 ? named.slice(0, last + 1) : told.slice(name))
    .filter(({ text }) => SIZE_WORDS.get(text) !== 'عايلي' && !(isServed && SIZE_WORDS.has(text)))
    .map((word) => ({ ...word, text: oneOfTwo(word.text) ?? word.text }));
  // "4 slices of pizza, ate 2" are 2 slices, "a box of biscuits, ate 2" are 2 biscuits.
  const served = dish.flatMap((word, place) => {
    const measure = MEASURE_WORDS.get(word.text);
    if (measure && /.ين$/.test(word.text)) return [{ ...word, text: measure }];
    return measure && numberOf(dish[place - 1]?.text ?? '') > 1 ? [word] : [];
  });
  const isBareNumber = eaten.every(({ text }) => numberOf(text) > 0 || /^و(?:نص|ربع)$/.test(text));
  // "A pot of stuffed vegetables, of which I ate 8 zucchini"
  const isNamed = eaten.some(
    ({ text }) => !isAmountWord(text) && dish.some((word) => word.text.includes(bareOf(text))),
  );
  // "A tray of potatoes with chicken, of which I took a leg"
  const isPartOfIt = isOf && eaten.some(({ text }) => IN_A_DISH.test(text) || PROTEINS.has(bareOf(text)));
  // The leg of a duck is no chicken's.
  const bird = isPartOfIt && eaten.some(({ text }) => CUT.test(text)) ? dish.find(isOtherBird) : undefined;
  if (isPartOfIt && !isNamedFirst(dish, eaten))
    return ofWhole(withOwn(bird ? [...eaten, bird] : eaten), pantry);
  if (!isAmount && !(isOf && eaten.length > 1)) return words;
  if (dish.every(({ text }) => isAmountWord(text) || EVERYDAY_WORDS.has(text))) return words;
  return ofWhole(withOwn([...eaten, ...(isBareNumber ? served : []), ...(isNamed ? [] : bare)]), pantry);
}

/** What one may take out of a dish by itself. */
const IN_A_DISH = new RegExp(`^(?:ال)?(?:${CUTS_OF_BIRDS}|فرخه|دجاجه|فراخ|دجاج|رز|ارز|بطاطس)$`);

const CUT = new RegExp(`^(?:ال)?(?:${CUTS_OF_BIRDS})$`);
const OTHER_BIRD = new RegExp(`^(?:ال)?(?:${BIRDS}|رومي)$`);
const isOtherBird = ({ text }: Word): boolean => OTHER_BIRD.test(text);

/** "A kilo of kofta, of which I ate four fingers of kofta" */
const isNamedFirst = (dish: readonly Word[], eaten: readonly Word[]): boolean => {
  const first = dish.find(({ text }) => !isAmountWord(text) && !TRAYS.has(text))?.text;
  return first !== undefined && eaten.some(({ text }) => bareOf(text) === bareOf(first));
};

const CAKE = /^(?:تورته|كيكه?|جاتوه|cake|tart)$/;

/** What is known as a whole, and half of which is more than half of what one usually eats. */
const ONE_THING = /^(?:بيتزا|فرخه|دجاجه|بطه|سمكه|بطيخه|شمامه|كانتالوبه|رغيف|pizza|loaf)$/;

const isManyOrMuch = (word: string): boolean =>
  numberOf(word) > 1 || WEIGHT_WORDS.has(word) || VOLUME_WORDS.has(word) || oneOfTwo(word) !== undefined;

/** Whether no more than an amount follows, as in "and I ate a small plate". */
const isHowMuch = (words: readonly Word[], start: number): boolean => {
  const said = words.slice(start, endOf(words, start));
  return (
    said.some(({ text }) => isAmountWord(text) && !PART_WORDS.has(text) && !/^(?:0\..*|an?)$/.test(text)) &&
    said.every(({ text }) => isAmountWord(text) || ONLY.has(text))
  );
};

const SHARING = sayings(`i|we? ${SHARED} = shared`);
const WITH_WHOM = sayings(`
  with|مع my|a|the|our? (${COUNT}) ${PEOPLE} = with
  with|مع my|a|the|our? ${PEOPLE} = with
`);

/** "We split two pizzas and a salad with my sister": all of them were shared. */
function withSeveralShared(words: readonly Word[]): readonly Word[] {
  const [sharing] = SHARING;
  const verb = sharing && matchIn(words, sharing);
  const whom = verb && WITH_WHOM.map((saying) => matchIn(words, saying, verb.end)).find(Boolean);
  const told = whom ? words.slice(verb.end, whom.start) : [];
  const isSeveral = told.some((_, place) => place > 0 && isJointAt(told, place));
  if (!verb || !whom || !isSeveral || told.some(({ text }) => DEEDS.has(text))) return words;
  const share = shareOf('with', whom.kept[0]?.[0]?.text ?? '1');
  return [
    ...words.slice(0, verb.start),
    ...told.flatMap((word, place) => asShared(told, place, { share, ...word })),
    ...words.slice(whom.end),
  ];
}

/** Each word with the share of it that was eaten, without those that say so. */
export function withShares(words: readonly Word[], pantry: Pantry): readonly Word[] {
  let said = inPlainWords(withSeveralShared(withPeopleCounted(words)), SHARED_LAST);
  for (const saying of saidIn(said, SHARES))
    for (let match = matchIn(said, saying); match; match = matchIn(said, saying)) {
      said = shared(said, match, saying.meant, pantry);
    }
  return said;
}

/** Of "didn't finish it", "a little of everything" and "left some", which tell of no part. */
const GUESSED_SHARES = /^(?:half|each|about)$/;

/** The foods before or behind some words with the share that these tell; the words themselves are gone. */
export function shared(
  words: readonly Word[],
  match: Match,
  meant: readonly string[],
  pantry: Pantry,
  isOfOne = false,
): readonly Word[] {
  const said = withShare(words, match, meant, pantry, isOfOne);
  const [kind = '', count = ''] = meant;
  const part = match.kept[Number(count.slice(1)) - 1]?.[0]?.text;
  if (!GUESSED_SHARES.test(kind) && part !== 'some') return said;
  const before = new Map(words.map(({ place, share }) => [place, share]));
  return said.map((word) =>
    word.share === before.get(word.place) ? word : { ...word, isShareGuessed: true },
  );
}

function withShare(
  words: readonly Word[],
  { start, end, kept }: Match,
  [kind, count = '', what]: readonly string[],
  pantry: Pantry,
  isOfOne: boolean,
): readonly Word[] {
  const rest = [...words.slice(0, start), ...words.slice(end)];
  // "Shared a pizza with my sister, had 3 slices"
  const isToldBehind = words.some(({ text }, at) => at >= end && DEEDS.has(text) && isHowMuch(words, at + 1));
  if (kind === 'none' || (isToldBehind && (kind === 'with' || kind === 'among'))) return rest;
  if (kind === 'half') return withoutRest(words, { start, end, kept: [[], ...kept] }, 0.5, pantry);
  const said = /^\$/.test(count) ? bareOf(kept[Number(count.slice(1)) - 1]?.[0]?.text ?? '') : count;
  const share = shareOf(kind, said);
  if (what) return withoutRest(words, { start, end, kept }, share, pantry);
  // "Burger and fries, left half of it" means the last of them, where Arabic doesn't say "of them".
  const isOfLast =
    isOfOne ||
    (/(?:ه|ها)$/.test(said) && PARTS_OF_IT.has(said)) ||
    words.slice(start, end).some(({ text }) => /^(?:قسم|اقتسم|تقاسم)(?:ته|ناه)$/.test(text));
  // "Rice and chicken, and drank tea twice" had two teas.
  const isBoundary = ({ text, isBracket }: Word, place: number) =>
    // "Rice 250 g (ate half)" tells of the rice alone.
    (text === ',' && !(isBracket && place === start - 1)) ||
    (isOfLast && text === 'و') ||
    (share > 1 && isJoint(text) && DEEDS.has(words[place + 1]?.text ?? ''));
  const comma = words.slice(0, start).findLastIndex(isBoundary) + 1;
  const isTold = (from: number, to: number) =>
    words.slice(from, to).some(({ text }) => !isJoint(text) && !EVERYDAY_WORDS.has(text));
  // "Pizza and fries, shared with my wife"
  const scope = () => {
    if (kind === 'next') return [end, endOf(words, end)] as const;
    if (kind === 'each') return isTold(0, start) ? ([0, start] as const) : ([end, words.length] as const);
    if (isTold(comma, start)) return [comma, start] as const;
    // "Rice, my brother and I had a chicken"
    const next = words.slice(end).findIndex(({ text }) => text === ',');
    const clause = next < 0 ? words.length : end + next;
    if (kind === 'table' && isTold(end, clause)) return [end, clause] as const;
    return isTold(0, start) ? ([0, start] as const) : ([end, words.length] as const);
  };
  const [from, to] = scope();
  const tray = words.findIndex(({ text }, place) => place >= from && place < to && TRAY.test(text));
  const isOfTray =
    (kind === 'part' || kind === 'about') &&
    tray >= 0 &&
    !words.slice(from, tray).some(({ text }) => isAmountWord(text) && !/^an?$/.test(text));
  const eaten = isOfTray ? share * SERVED_OF_TRAY : share;
  // Who ate half a sandwich and left half of it left the other one.
  if (kind === 'but' && words.slice(from, to).some(({ text }) => PART_WORDS.has(text))) return rest;
  return words.flatMap((word, place): Word | readonly Word[] => {
    if (place >= start && place < end) return [];
    if (place < from || place >= to) return word;
    const own =
      kind === 'table'
        ? { ...word, ofTable: word.ofTable ?? eaten }
        : { ...word, share: word.share ?? eaten };
    // Who had a little of everything had no half of a chicken.
    if (kind === 'each') return own;
    return place === end ? asShared(rest, start, own) : asShared(words, place, own);
  });
}

const SERVED_OF_TRAY = 4;
const TRAY = /^(?:صينيه|tray)$/;

/** Who shares a chicken or a pizza had a whole one. */
function asShared(words: readonly Word[], place: number, own: Word): readonly Word[] {
  const isWhole = WHOLE.has(bareOf(own.text)) && !isSized(words, place);
  const before = words[place - 1]?.text;
  return isWhole && (isJoint(before) || isVerb(before ?? ''))
    ? [own, { ...own, text: 'كامله' }].map((word) => ({ ...word, text: bareOf(word.text) }))
    : [own];
}

const WHOLE = new Set(['فرخه', 'دجاجه', 'بطه', 'فطيره', 'بيتزا', 'بطيخه', 'شمامه', 'كانتالوبه']);
/** A large pizza is known as such, and a large chicken is a whole one. */
function isSized(words: readonly Word[], place: number): boolean {
  const behind = words.slice(place + 1, place + 3).map(({ text }) => text);
  const isBaked = /^(?:بيتزا|فطيره)$/.test(bareOf(words[place]?.text ?? ''));
  const isSize = (text: string) => /^(?:كبير|وسط|صغير)/.test(text);
  const [next = ''] = behind;
  return (
    (next !== '' && next !== 'من' && isAmountWord(next) && (isBaked || !isSize(next))) ||
    behind.some((text) => text.startsWith('كامل') || (isBaked && isSize(text)))
  );
}

/** "Fish with chips, left half the chips" */
function withoutRest(words: readonly Word[], match: Match, share: number, pantry: Pantry): readonly Word[] {
  const { start, end, what } = wholeName(words, match, pantry);
  // What a thing is stands first in Arabic and last in English.
  const named = isArabicWord(what[0]?.text ?? '') ? what[0] : what.at(-1);
  const name = bareOf(named?.text ?? '');
  const before = words.slice(0, start);
  const at = before.findLastIndex(({ text }) => bareOf(text) === name);
  const whole: readonly Word[] = WHOLE.has(name) ? [{ text: 'كامله', place: what[0]?.place ?? 0 }] : [];
  if (at < 0) {
    // "كلت نص الفرخة" is half of the bird.
    const [thing, ...others] = what;
    if (thing && WHOLE.has(name))
      return [
        ...before,
        ...(isJoint(before.at(-1)?.text) ? [] : [{ ...thing, text: ',' }]),
        { ...thing, text: String(share) },
        { ...thing, text: name },
        ...others,
        ...words.slice(end),
      ];
    // Mashed potatoes are no part of a potato curry.
    const eaten = what.length > 1 && !isBase(name) ? undefined : withDishInPart(before, name, share, pantry);
    if (eaten) return [...eaten, ...words.slice(end)];
    const left = [...what, ...whole].map((word) => ({ ...word, share: word.share ?? share }));
    const last = before.at(-1);
    const [first] = left;
    // "Burger and half of the fries" are two foods.
    const isApart = last && first && !isJoint(last.text);
    return [
      ...before,
      ...(isApart ? [{ ...first, share: 1, text: 'and' }] : []),
      ...left,
      ...words.slice(end),
    ];
  }
  // Of "fish and chips" the chips are one half.
  const isPart = at > 0 && isJoint(before[at - 1]?.text) && !isJointAt(before, at - 1);
  const left = isPart ? (1 + share) / 2 : share;
  const from = startOf(before, at);
  const rest = before.map((word, place) => (place >= from && place <= at ? { ...word, share: left } : word));
  return [...rest, ...words.slice(end)];
}

/** A saying keeps the first word of a food: "didn't finish the sour cherries". */
function wholeName(words: readonly Word[], { start, end, kept }: Match, pantry: Pantry) {
  const [first, ...others] = kept[1] ?? [];
  const isNamed = (until: number) => {
    const name = [
      bareOf(first?.text ?? ''),
      ...[...others, ...words.slice(end, until)].map(({ text }) => text),
    ];
    const named = foodNamed(name.join(' '), pantry);
    return named !== undefined && named.cost < A_NAME;
  };
  let until = endOf(words, end);
  while (until > end && !isNamed(until)) until -= 1;
  const what = first ? [first, ...others, ...words.slice(end, until)] : [];
  const only = words.slice(until, endOf(words, until)).findIndex(({ text }) => !ONLY.has(text));
  return { start, end: only < 0 ? endOf(words, until) : until, what };
}
const A_NAME = 0.5;

function shareOf(kind: string | undefined, said: string): number {
  const part = partOf(said) ?? (Number(said) || 0.75);
  if (kind === 'part' || kind === 'about' || kind === 'next' || kind === 'each') return part;
  if (kind === 'but') return 1 - part;
  const count = numberOf(said) || numberOf(said.replace(/ه$/, '')) || 2;
  return 1 / (kind === 'with' ? count + 1 : count);
}
