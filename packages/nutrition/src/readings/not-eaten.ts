import { PART_WORDS } from '../search/amount-words';
import { oneOfTwo, saysHowMany } from '../search/typed-amount';
import { withDishInPart } from './dish-in-part';
import { withSomeOfSeveral } from './eaten-of-several';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodNames, foodWordKind, isJoinedOn } from './food-names';
import { bareOf, endOf, isJoint, startOf, textOf, WITH, type Word } from './joints';
import { PART, PART_OF_IT } from './own-share';
import { isAmountWord } from './phrase-words';
import { isFood } from './read-phrase';
import { inPlainWords, matchIn, saidIn, sayings } from './sayings';
import { ATE, CUTS_OF_BIRDS, PEOPLE } from './spoken-words';
import { HEADS, JOINING_WORDS, PROTEINS } from './word-kinds';

/** So much of what was named before */
const SOME_OF_IT =
  'واحده|واحد|حته|حتتين|قطعه|قطعتين|معلقه|معلقتين|لقمه|لقمتين|كوبايه|نص|نصه|نصها|ربع|تلت|شويه';

const WILL_EAT = 'هاكل|حاكل|باكل|هشرب|حشرب|بشرب|هاخد|حاخد|باخد|بحط|هحط|احط|اكل|اشرب';

const DID_NOT_HAVE = 'مكلتش|ماكلتش|ماكلت|مشربتش|ماشربتش|ماشربت|مخدتش|ماخدتش|ماخذت';

/** What somebody meant to eat before they ate otherwise, what they were told to, and what they never eat. */
const INTENDED = sayings(`
  فكرت|نويت|مفروض|حبيت|قررت اكل|اطلب|اشرب|اخد|اعمل …… بس|لكن|بعدين = ,
  دكتور*|مدرب|كوتش|اخصائي* قال*|نصح* اكل|اشرب|اخد …… (${ATE}) !# = , $1
  عزمو*|اتعزم*|عزمت* علي …… مكلتش|ماكلتش > = ,
  عندي حساسيه من|ضد (ال*) (${ATE}) = , $2
  // and had some of it all the same
  < _? منعني|منعتني|مانعني|ممنوع*|محروم* من? (ال*) بس|لكن|و ${ATE} (${SOME_OF_IT}) واحده? منه*? > = , $2 $$1
  < انا? مبحب*|مابحب*|مبطيق*|مابطيق* (ال*) بس|لكن|و ${ATE} (${SOME_OF_IT}) منه*? > = , $2 $$1
  < انا? مش بحب|باحب (ال*) بس|لكن|و ${ATE} (${SOME_OF_IT}) منه*? > = , $2 $$1
  مبحب*|مابحب*|مبطيق*|مابطيق*|بكره (ال*) بس|لكن|و? (${ATE}) = , $2
  i? don|do t|not like|eat|love …… but|so i? had|ate|tried|got? = ,
  i? hate|dislike …… but|so i? had|ate|tried|got? = ,
  i? thought it was|is a|an? …… and it was|is|turned out? = ,
  i? was? thought|said|wanted|planned|craved|craving|fancied|supposed|going|gonna …… but|so|, i|it? was|is|had|got|made|turned|ended|settled|went? up|out|for? having|eating|with? = ,
  i? meant to …… but|, i? had|ate = ,
  i? ordered|asked …… but i|they? got|received|brought|gave me? = ,
  i? was going to have|eat|order|get …… but i? didn|did t|not > =
  بدل|بدال|عوض ما اكل|اشرب|اطلب|اجيب|اخد|اعمل …… اكلت|كلت|شربت|خدت|طلبت|جبت|عملت = ,
  كنت|كان|قلت|قولت فاكر*|مفكر*|حاسب*|هاكل|هاخد|هجيب|هطلب|هشرب|عايز|عايزه|عاوز|عاوزه|ناوي|ناويه|مفروض|نفسي …… بس|لكن|بعدين طلع*? = ,
  قلت|قولت|كتبت …… بس|لكن طلع*|كان*|هو|هي = ,
  طلبت …… بس|لكن جابول*|جالي|جابلي|ادوني|بعتول* = ,
  كنت هاكل|هاخد|هجيب|هطلب|هشرب …… بس|لكن مكلتش|ماكلتش|مكلتوش|ماكلتوش|غيرت > =
  i? bought|made|cooked|got|ordered …… for my|the ${PEOPLE} and|but|, i? (had|ate) = , $1
  جبت|اشتريت|عملت|طلبت …… للعيال|للاولاد|للولاد|للضيوف|لولادي|لعيالي|لابني|لبنتي|لجوزي|لمراتي بس|لكن|و|, انا? (اكلت|كلت|شربت|خدت) = , $1
`);

/** What stands before a food that nobody ate, that somebody else did, or that was left of what is told before. */
const NOT_EATEN = sayings(`
  i? instead|rather of|than = gone
  بدل|بدلا|بدال|عوض من|عن? = gone
  there|they was|were|is|had no|none = gone
  لا? مش|مو|موش|mesh|mish|not = gone
  مش|مو|موش|mesh|mish عايز*|عاوز*|حابب*|ناوي*|قادر*|بحب|طايق* = gone
  < _? منعني|منعتني|مانعني|مانعاني من? = gone
  ممنوع*|محروم*|بطلت من? = gone
  ملقيتش|مالقيتش|ملقتش|مالقتش|مفيش|مافيش|مكانش|ماكانش|ماكنش في|فيه|عندهم? !!غير|الا|سوي = gone
  < i? skipped|missed = gone
  < ${DID_NOT_HAVE} !غير|الا|سوي|كتير|حاجه|كل* = first
  < i? didn|did t|not eat|have|drink any? !breakfast|lunch|dinner|much|anything|enough|the|my = first
  < لم اكل|اتناول|اشرب|اخذ !غير|الا|سوي|كثير*|شي*|اي|حتي = first
  ,|بس|لكن|but|and|و? swapped = swapped
  ,|and|but|و i? ate|finished|had|اكلت|خلصت all|كل of? the|my? = again
  و|,|بس|لكن ${DID_NOT_HAVE} !غير|الا|سوي|كتير|حاجه = several
  ,|and|but i? finished the|my = again
  without = several
  no !# = several
  بدون = several
  من غير|دون = several
  بس|لكن|but|and|و|, i? سبت|سيبت|تركت|خليت|شلت|رميت|left|skipped|removed|threw|binned out|away? = left
`);

/** The same, said at length. */
const LEFT_SO = sayings(`
  حضرت|عملت|طبخت|جهزت عشا|غدا|فطار|اكل|سندوتشات? للعيال|للولاد|للاولاد|لولادي|لعيالي …… و|,|بس|لكن ماكلتش|مكلتش غير = , كلت
  ${PEOPLE} رفض*|مرضي* ياكل|تاكل|يكمل|تكمل (ال*) فكلته*|فاكلته*|كلته*|اكلته* انا? > = كلت $1
  عزمت*|غديت|عشيت|وكلت|سقيت ${PEOPLE} علي? … ,|و انا? (${ATE}) = , $1
  // "كنت هعمل بيض لقيته خلص فعملت جبنة"
  كنت هعمل|هاكل|هطبخ|هشرب|هاخد … لقيت* خلص*|باظ*|بايظ*|محروق* = ,
  ${PEOPLE} رفض*|مرضي*|مكمل* ياكل|تاكل|يكمل|تكمل? طبق*|اكله|اكلها = ,
  (…) for me ,|and … for him|her|them|my|the? ${PEOPLE}? > = $1
  … for him|her|them|my|the ${PEOPLE}? ,|and (…) for me > = $1
  ${DID_NOT_HAVE} منه|منها|منهم غير|الا|سوي = اكلت منه
  ${DID_NOT_HAVE} من (ال*) غير|الا|سوي (…) > = اكلت $2 $1
  و|,|بس|لكن و? اديت|عطيت|اعطيت (ال*) (_)? ل* > = , سبت $1 $2
  و|,|بس|لكن ${PEOPLE} سابول*|سابتل*|سيبول*|خلول* (#|نص|ربع|حته|حتتين|قطعه|قطعتين|واحده|اتنين) (_)? > = , اكلت $1 $2
  ,|and|but my|the? ${PEOPLE} left|saved|gave me|us (#|half|a|an|one|two|three) (_)? > = , i ate $1 $2
  ${ATE} كله|كلها|كلهم|everything|all الا|ماعدا|غير|except|but|bar the? (_) > = , without $1
  , everything except|but|bar the? (…) > = , without $1
  ,|but|and? i? left|took|removed|minus|less out? (#|one|two|three) of? the? yolk|yolks = , $1 without yolk
  ,|and i? threw|binned|discarded away|out? (#|one|two|three) of? the? yolk|yolks away|out? > = , $1 without yolk
  ,|and|but i? ate|finished|had all|most of? the? _ in|from it|there > =
  ,? شلت|سبت|رميت صفار (#|اتنين|تلاته|واحده) منهم? = , $1 بدون صفار
  i? didn|did t|not drink|touch the|my|any (_) > = without $1
  i? didn|did t|not eat|have breakfast|lunch|dinner|anything > =
  i? forgot|skipped|missed to? eat|have? breakfast|lunch|dinner > =
  i? couldn|didn|can t face|fancy|manage|want any|my? breakfast|lunch|dinner|food > =
  ما? لحقتش|ملحقتش|مالحقتش|معرفتش|ماعرفتش|مقدرتش|ماقدرتش افطر|اتغدي|اتعشي|اتسحر|اكل|اشرب فطار|غدا|عشا|سحور|حاجه? غير|الا|سوي? = ,
  من غير|دون فطار|فطور|غدا|غداء|عشا|عشاء|سحور|اكل =
  مش لاحق*|فاضي* افطر|اتغدي|اتعشي|اتسحر|اكل|اشرب فطار|غدا|عشا|سحور|حاجه? غير|الا|سوي? = ,
  ما? فطرتش|اتغديتش|اتعشيتش|اتسحرتش|متغديتش|متعشيتش|متسحرتش|ماتغديتش|ماتعشيتش|ماتسحرتش = ,
  مفيش|مافيش|ماكانش|مكانش|ملقيتش|مالقيتش|ملقتش|مالقتش فيه|في|عندي|عندنا|قدامي? بيت|تلاجه|ثلاجه|مطبخ? غير|الا|سوي = ,
`);

/** What is left of such talk when the foods that are told by themselves are gone: something of a dish, or nothing at all. */
const LEFT_OUT = sayings(`
  < ماكلتش|مكلتش|مفطرتش|مافطرتش صبح|نهارده|امبارح|فطار|حاجه? > = ,
  و (ال*) شلته*|شيلته*|رميته*|سبته*|سيبته* = , بدون $1
  < مش|مو|ما … ,? كان|كانت|ده|دي = ,
  i? skipped breakfast|lunch|dinner and|but|so? i? = ,
  مبشربش|مباكلش|مهاكلش|مهشربش|مبحطش _ = ,
  مش|مو|موش|ما|لن|لم راح? ${WILL_EAT} _ = ,
  مكلتش|ماكلتش|ماكلت كتير|كثير|اوي|قوي بس|غير? = ,
  مكلتش|ماكلتش|ماكلت حاجه|شي? اليوم|نهارده|صبح? غير|الا|سوي (نص|نصف|ربع|تلت) !منه|منها|منهم (_) (_) = , $1 $2 $3
  لسه? ${DID_NOT_HAVE} حاجه|شي? اليوم|نهارده|صبح|امبارح? غير|الا|سوي !${PART}|${PART_OF_IT} = ,
  ما|لم اكلت|كلت حاجه|شي? غير|الا|سوي !${PART}|${PART_OF_IT} = ,
  لا اكلت|كلت|شربت (_) = بدون $1
  لم|ما اتناول|اكل|افطر|اتغد|اتعش|اتعشي|اتغدي فطور|افطار|غداء|عشاء|فطار|غدا|عشا|شي|شييا|اي? > = ,
  و? مكلتش|ماكلتش|مشربتش|ماشربتش !غير|الا|سوي (_) = , بدون $1
  كان|كانت? فيه|فيها|معاه|معاها? (_) بس? مكلته*|مكلتو*|ماكلته*|ماكلتو*|مشربته* = بدون $1
  بس|لكن? سبت|سيبت|تركت|خليت|شلت|رميت !اليوم|النهارده|الصبح|باقي (ال*) = , بدون $1
  ماكلتش|مكلتش|ماكلت !اليوم|النهارده|الصبح (ال*) = , بدون $1
  but|and? i? left|skipped|removed out? the|my !last|final|other (_) = , without $1
  but|and|,? i? threw|binned away|out? the|my (_) away|out? = , without $1
  but|and? i? didn|did t|not eat|have|touch the|my (_) = , without $1
  but|and|, i? didn|did t|not eat|have|drink any? !time|much|anything|enough|a|an|the|my|breakfast|lunch|dinner (_) = , without $1
  i? didn|did t|not eat|have|drink … but i? = ,
  ${DID_NOT_HAVE} … بس|لكن|لكني = ,
  ${DID_NOT_HAVE} … و لا … بس|لكن|لكني = ,
`);

const HABIT = sayings(`
  بفطر|بتغدي|بتعشي|باكل|بشرب = x
  كل يوم|مره = x
  دايما|دائما|عاده|غالبا|usually|normally|always = x
  every day|morning = x
  امبارح|امس|yesterday = x
`);
/** How somebody goes on who did otherwise for once. */
const FOR_ONCE = sayings(`
  ,|بس|لكن|but|و|and ,? النهارده|اليوم|المرادي|today !!زودت|ضفت|added = x
  but|بس|لكن i? had|ate|اكلت|كلت|شربت|خدت = x
`);

/** "I usually have porridge, but today two eggs" is two eggs. */
function withoutHabits(words: readonly Word[]): readonly Word[] {
  for (const saying of saidIn(words, HABIT)) {
    const habit = matchIn(words, saying);
    const otherwise =
      habit && saidIn(words, FOR_ONCE).flatMap((once) => matchIn(words, once, habit.end) ?? [])[0];
    if (!otherwise) continue;
    const start = words.slice(0, habit.start).findLastIndex(({ text }) => text === ',') + 1;
    const comma = { ...(words[otherwise.start] as Word), text: ',' };
    return withoutHabits([...words.slice(0, start), comma, ...words.slice(otherwise.end)]);
  }
  return words;
}

/** What was all that somebody ate of several things. */
const ONE_ONLY = sayings(`
  ,|but|and? i? only ate|had the|my (_) > = x
  ,|but|and? i? ate|had only|just? the|my (_) only > = x
  ,|بس|و? كلت|اكلت (ال*) بس|فقط > = x
`);

/** "Wrap with chips, ate the wrap only" is a wrap. */
function withOneOnly(words: readonly Word[]): readonly Word[] {
  for (const saying of saidIn(words, ONE_ONLY)) {
    const match = matchIn(words, saying);
    const name = bareOf(match?.kept[0]?.[0]?.text ?? '');
    const at = words.findIndex(({ text }, place) => place < (match?.start ?? 0) && bareOf(text) === name);
    if (!match || at < 0) continue;
    const before = words.slice(0, at).findLastIndex(({ text }) => text === ',') + 1;
    return withOneOnly([
      ...words.slice(0, before),
      ...words.slice(startOf(words, at), Math.min(endOf(words, at), match.start)),
      ...words.slice(match.end),
    ]);
  }
  return words;
}

/** How somebody begins to tell what there was to eat, and what they had of it. */
const MENU = sayings(`
  كان|كانت|كنا في|فيه|عندنا|موجود = any
  ${PEOPLE} عامله|عامل|عاملين|طابخه|طابخ|محضره|محضر = any
  عملنا|طبخنا|طلبنا = ours
  we ordered|made|cooked|got = ours
  the? menu|buffet was|had|with = any
  they|there had|served|was|were = any
  الاكل|الغدا|العشا|الفطار|الفطور|العزومه|السفره|المنيو نهارده|اليوم|امبارح|عندنا? كان|كانت|فيها|فيه|فيهم = its
  lunch|dinner|breakfast|brunch was = its
  < فطرنا|اتغدينا|تغدينا|اتعشينا|تعشينا|طلبنا = its
`);
const HAD_OF_IT = sayings(`
  ,|بس|لكن|but|and|و انا|i? بس? ${ATE}|دقت|تذوقت|ate|had بس|فقط|only|just? = x
  ,|but|and i only|just ${ATE}|tried|tasted = x
  و انا اكلت|كلت|خدت|اخدت = x
  and i only|just? had|ate = x
  انا? بس? اكلت|كلت|خدت|اخدت = x
`);
const ONLY = new Set(['بس', 'فقط', 'only', 'just']);
const A_PART_OF_IT = new RegExp(`^(?:${CUTS_OF_BIRDS}|leg|breast|thigh|wing)$`);

/** "There was rice, duck and stuffed cabbage, I only had the cabbage" is the cabbage. */
function withoutMenu(words: readonly Word[], pantry: Pantry): readonly Word[] {
  for (const saying of saidIn(words, MENU)) {
    const menu = matchIn(words, saying);
    const had = menu && saidIn(words, HAD_OF_IT).flatMap((one) => matchIn(words, one, menu.end) ?? [])[0];
    if (!menu || !had) continue;
    // "الغدا كان سمك كلت سمكتين"
    const comma = { text: ',', place: words[had.start]?.place ?? 0 };
    if (![had.start - 1, had.start].some((at) => isJoint(words[at]?.text) || ONLY.has(words[at]?.text ?? '')))
      return withoutMenu([...words.slice(0, had.start), comma, ...words.slice(had.start)], pantry);
    const offered = words.slice(menu.end, had.start);
    const eaten = namedIn(words.slice(had.end, endOf(words, had.end)));
    const [first] = eaten.filter(({ text }) => !EVERYDAY_WORDS.has(text));
    if (!first || !isNamed(eaten, pantry)) continue;
    const { rootOf } = foodNames(pantry.foods);
    const at = offered.findIndex(({ text }) => rootOf(text) === rootOf(oneOfTwo(first.text) ?? first.text));
    // Who had fruit after a lunch of rice had both.
    if (at < 0 && !A_PART_OF_IT.test(bareOf(first.text)) && !saying.meant.includes('any')) continue;
    // "Breakfast was eggs and toast, I had two eggs" tells how many.
    const told = words.slice(had.start, endOf(words, had.end));
    const isCounted = told.some(({ text }) => saysHowMany(text)) || oneOfTwo(first.text) !== undefined;
    if (at >= 0 && isCounted && saying.meant.includes('its') && !told.some(({ text }) => ONLY.has(text))) {
      const same = menu.end + at;
      return [...words.slice(0, startOf(words, same)), ...words.slice(endOf(words, same))];
    }
    // "محشي كوسة وفراخ، كلت ٤ كوسة": they are stuffed.
    const kind = at > 0 ? offered.slice(startOf(offered, at), at) : [];
    const behind = words.slice(had.end).flatMap((word) => (word === first ? [...kind, word] : word));
    const clause = words.slice(0, menu.start).findLastIndex(({ text }) => text === ',') + 1;
    const isTold = words.slice(clause, menu.start).some((word) => isNamed([word], pantry));
    return [...words.slice(0, isTold ? menu.start : clause), { ...first, text: ',' }, ...behind];
  }
  return words;
}

/** What begins to tell of what was eaten. */
const NEXT = new RegExp(`^(?:but|so|i|it|was|بس|لكن|انا|كان|كانت|طلع|طلعت|[فو]?(?:${ATE}))$`);

/** "ما اكلتش" is written in one word too. */
const withNotJoined = (words: readonly Word[]): readonly Word[] =>
  words.flatMap((word, place) => {
    const isNot = (at: number) => words[at]?.text === 'ما' && /^\S{2,}تش$/.test(words[at + 1]?.text ?? '');
    if (isNot(place)) return [];
    return isNot(place - 1) ? { ...word, text: `ما${word.text.replace(/^ا/, '')}` } : word;
  });

/** "Eggs instead of a plate of beans", "مش عايز رز اكلت سلطة", "rice and fried eggs, left the fried eggs" */
export function withoutUneaten(words: readonly Word[], pantry: Pantry): readonly Word[] {
  let eaten = withOneOnly(
    withoutMenu(
      withSomeOfSeveral(
        withoutHabits(inPlainWords(inPlainWords(withNotJoined(words), LEFT_SO), INTENDED)),
        pantry,
      ),
      pantry,
    ),
  );
  for (const saying of saidIn(eaten, NOT_EATEN))
    for (let match = matchIn(eaten, saying); match; match = matchIn(eaten, saying, match.start + 1)) {
      const first = endOfFood(eaten, match.end, pantry);
      const said = eaten.slice(match.end, first);
      const end = /gone|first/.test(saying.meant.join()) ? endOfOthers(eaten, first, pantry) : first;
      const food = namedIn(said);
      const isLeft = saying.meant.includes('left');
      // What is told before may have been eaten without it.
      if (saying.meant.includes('first') && isNamed(eaten.slice(0, match.start), pantry)) continue;
      // One thing may be left out of the dish before it, or be one of those that were named.
      const isSeveral = saying.meant.includes('several');
      const named = isSeveral ? placeOf(food, eaten.slice(0, match.start)) : undefined;
      // "Milk, coffee without milk" has the milk.
      const isTold = named?.[1] === match.start || eaten[match.end]?.text === 'the';
      const isOwn = named !== undefined && isTold && !WITH.has(eaten[named[0] - 1]?.text ?? '');
      if (isSeveral && !isOwn && !isOfSeveral(food, pantry)) continue;
      // Who left half of the rice ate the other one.
      if (!isNamed(food, pantry) || (isLeft && said.some(({ text }) => PART_WORDS.has(text)))) continue;
      const comma = { text: ',', place: food[0]?.place ?? 0 };
      const before = eaten.slice(0, match.start);
      // "Steak and chips, finished all the steak"
      const isAgain = saying.meant.includes('again');
      const isSwapped = saying.meant.includes('swapped');
      const place = isLeft || isAgain || isSwapped ? placeOf(food, before) : isOwn ? named : undefined;
      // "Noodle soup, finished the noodles"
      if (isAgain && !place && withDishInPart(before, food.at(-1)?.text ?? '', 1, pantry)) {
        eaten = [...before, comma, ...eaten.slice(end)];
        continue;
      }
      if ((isLeft || isAgain) && !place) continue;
      // The fries of a burger are in it.
      if (isSwapped && !place) {
        const without = { ...(eaten[match.end - 1] as Word), text: 'without' };
        eaten = [...before, without, ...eaten.slice(match.end)];
        continue;
      }
      const told = isAgain ? undefined : place;
      eaten = [
        ...before.slice(0, told?.[0]),
        comma,
        ...before.slice(told?.[1] ?? before.length),
        comma,
        ...eaten.slice(end),
      ];
    }
  return inPlainWords(eaten, LEFT_OUT);
}

/** The words that say which food it is. */
const namedIn = (words: readonly Word[]): readonly Word[] =>
  words.filter(({ text }) => !isAmountWord(text) && !JOINING_WORDS.has(text));

function isNamed(words: readonly Word[], pantry: Pantry): boolean {
  const [first] = words;
  if (!first || NEXT.test(first.text) || isJoinedOn(first.text, pantry.foods)) return false;
  const isFoodWord = ({ text }: Word) => HEADS.test(text) || foodWordKind(text, pantry.foods) === 'food';
  // "Om ali" has no word that names a food by itself.
  return (!EVERYDAY_WORDS.has(first.text) && words.some(isFoodWord)) || isFood(textOf(words), pantry);
}

/** "Without boiled eggs", where "without milk" tells of the coffee */
const isOfSeveral = (food: readonly Word[], pantry: Pantry): boolean =>
  food.length > 1 &&
  isFood(textOf(food), pantry) &&
  food.some(({ text }) => foodWordKind(text, pantry.foods) !== 'manner');

/** Where the clause stands that names the same food. */
function placeOf(food: readonly Word[], before: readonly Word[]): readonly [number, number] | undefined {
  const nameOf = (words: readonly Word[]) =>
    namedIn(words)
      .map(({ text }) => bareOf(oneOfTwo(text) ?? text))
      .join(' ');
  const wanted = nameOf(food);
  for (let end = before.length; end > 0; end = startOf(before, end) - 1) {
    const start = startOf(before, end);
    if (nameOf(before.slice(start, end)) === wanted) return [start, end];
  }
  return undefined;
}

/** "Quinoa instead of rice with chicken" has chicken. */
const STAPLE = /^(?:رز|ارز|مكرونه|rice|pasta|noodles)$/;
const MOST_JOINED = 3;

/** Where a food ends that begins at a place; "ful with tomato and onion" is one. */
function endOfFood(words: readonly Word[], start: number, pantry: Pantry): number {
  const next = words.findIndex(({ text }, place) => place > start && NEXT.test(text));
  const last = next < 0 ? words.length : next;
  const first = Math.min(endOf(words, start), last);
  const isPlain = STAPLE.test(words[first - 1]?.text ?? '') && PROTEINS.has(words[first + 1]?.text ?? '');
  if (first === start || isPlain) return first;
  const ends = [first];
  for (let end = first; ends.length <= MOST_JOINED && end < last && words[end]?.text !== ','; ends.push(end))
    end = Math.min(endOf(words, end + 1), last);
  // "Without meat and two loaves" leaves out no loaf.
  const isFirstNamed = words.slice(start, first).some(isTold);
  const isMore = (end: number) => {
    const next = words[startOf(words, end)]?.text ?? '';
    return isFirstNamed && (isAmountWord(next) || oneOfTwo(next) !== undefined);
  };
  const isOne = (end: number) =>
    !isMore(end) && isFood(textOf(words.slice(start, end).filter(isTold)), pantry);
  return ends.findLast((end) => end > first && isOne(end)) ?? first;
}

/** "Neither bread nor rice": where the last of them ends. */
function endOfOthers(words: readonly Word[], end: number, pantry: Pantry): number {
  const joint = textOf(words.slice(end, end + 2));
  const length = joint === 'و لا' ? 2 : /^(?:ولا|or|nor) /.test(joint) ? 1 : 0;
  return length > 0 ? endOfOthers(words, endOfFood(words, end + length, pantry), pantry) : end;
}

const isTold = ({ text }: Word): boolean => !isAmountWord(text) && text !== 'of';
