/*
 * Rewrites what people say about sandwiches, burgers, pizzas and restaurant food into wording with
 * clear amounts and fillings. It builds two tables while the module loads: BURGER_MEALS splits a
 * meal into burger, fries and drink, and SANDWICHES holds the rest. The word lists are pasted into
 * the rules as text, and IN_A_ROLL is even generated from one of them, so an edit to a list
 * changes each rule that names it. They must stay bare choices: brackets inside a list would shift
 * the $ numbers of the rules around it. Each constant has to be set before the template that reads
 * it runs.
 */
import { type Sayings, sayings } from './sayings';
import { ATE, BREADS, IN_BREAD, PARTS, SIZE, WITH_RICE } from './spoken-words';

/**
 * Breads that may be named at the end of a sandwich with two fillings. The list stands outside
 * brackets there, so the bread is dropped, and the و between the fillings becomes مع, which keeps
 * both in one sandwich. After عيش, خبز or رغيف the kind is optional; in the rule with only في or
 * علي it is required, as nothing else there shows that bread is meant.
 */
const LOAVES =
  'سن|فينو|بلدي|شامي|اسمر|ابيض|بر|صامولي|صمون|صمولي|توست|لبناني|عربي|صاج|تورتيلا|باجيت|كيزر|شوفان';
/**
 * Used twice in the rule for two sandwiches with a different filling each: سندوتشين واحد فول و
 * واحد طعميه becomes سندوتش فول و سندوتش طعميه, so the count of two turns into one of each. Both
 * fillings must be listed here for that. The list is separate from IN_A_LOAF, and neither contains
 * the other: eggplant is only there, cheese and tuna only here.
 */
const FILLINGS = 'كبده|سجق|فول|طعميه|فلافل|كفته|شاورما|بانيه|بطاطس|بيض|جبنه|تونه|لانشون|حلاوه|مربي|بسطرمه';
/**
 * Does two jobs. Split at the bars, it yields two generated rules for each filling, 18 for these
 * nine, so it must stay single words without brackets or spaces. In brackets it serves the
 * whole-loaf rules, where رغيف فول becomes سندوتش كبير فول and رغيفين فول becomes 2 سندوتش كبير
 * فول. Shawarma and kofta are left out because their own loaf rules give a sandwich without كبير;
 * adding them here would make two rules claim the same phrase with different sizes.
 */
const IN_A_LOAF = 'كبده|سجق|فول|طعميه|فلافل|بطاطس|بتنجان|باذنجان|بيض';
/**
 * Single words that can open the name of a burger or of fried chicken; in mealsOf the optional (…)
 * takes the rest of a longer name. Some, like big and tasty, are everyday words, which does no
 * harm as long as each rule with this list also asks for a word for a meal, as they do now. The
 * half-meal rule scales both parts: نص وجبه برجر becomes 0.5 حصه برجر و 0.5 باكت بطاطس, with no
 * drink guessed.
 */
const BURGERS =
  'mac|big|tasty|whopper|burger|cheeseburger|hamburger|zinger|twister|nuggets|ماك|تشيكن|رويال|بيج|بيق|تيستي|وابر|برجر|زنجر|زينجر|تويستر|ناجتس|مسحب|بروست|بروستد|كنتاكي';
/**
 * Places whose name is taken out of a phrase once the food is known. The rules put this list
 * outside brackets, so the name never has a $ number, while the food and the count of pieces do:
 * "wings", a place and "6 pieces" leave "wings 6 pieces". Some names are here with and without
 * their final s, and the rule that starts with the place also accepts a lone s after it.
 */
const RESTAURANTS =
  'البيك|كنتاكي|ماكدونالدز|هرفي|كودو|هارديز|صبواي|ستاربكس|دومينوز|بازوكا|كوستا|بوبايز|نادوز|ماركت|kfc|mcdonalds|mcdonald|hardees|hardee|subway|starbucks|costa|dominos|domino|popeyes|popeye|nandos|nando|jollibee|albaik';
/**
 * Words that do not count as a dish when they stand right before a restaurant at the end of the
 * phrase. "Fries" before a place is reduced to "fries", but with "meal", "large" or "from" the
 * same rule would throw away the name and keep a word that tells nothing, so those are banned.
 * "Chicken" is banned too, and so keeps the place's name beside it. The imported lists are joined
 * in with bars because the ban covers one unbroken choice; a space would end it early.
 */
const NO_FOOD_OF_THEIRS = `${ATE}|${PARTS}|half|quarter|#|${SIZE}|من|في|عند|حصه|حصتين|وجبه|وجبتين|كومبو|بوكس|علبه|قطع|قطعه|قطعتين|فراخ|دجاج|سندوتش|سندوتشات|فطار|فطور|غدا|غداء|عشا|عشاء|سحور|a|an|the|some|from|at|chicken|breakfast|lunch|dinner|meal|box`;
/**
 * Fillings added to IN_BREAD for the first of two joined by "and". The second may be any one word
 * and is moved behind the sandwich: "avocado and egg wrap" becomes "avocado wrap with egg", and
 * "brie and bacon baguette" becomes "brie sandwich with bacon". So the egg stays in the wrap and
 * is not left standing as food of its own. The rule for three fillings uses IN_BREAD alone, so a
 * word added only here does not work there.
 */
const WITH_ANOTHER =
  'salmon|avocado|hummus|houmous|mozzarella|brie|feta|falafel|tomato|mushroom|spinach|pesto|ful|foul|kofta|kebab|liver|sausage|shawarma|halloumi|labneh|eggplant';
/**
 * Vegetables that together are nothing more than a plain salad. "Tomato and cucumber salad" and
 * "tomato, cucumber and onion salad" both become "salad", so the vegetables are not counted again
 * beside it. The list stands at each place in the two rules, which lets them come in any order.
 * Anything with more to it, such as tuna, must stay out, or it would vanish from the meal.
 */
const SALAD = 'tomato|tomatoes|cucumber|cucumbers|lettuce|onion|onions|carrot|carrots|pepper|peppers';

/** What comes with a burger in a meal of it, as it is told; the drink is a guess. */
function mealsOf(meal: string, fries: string, and: string): string {
  // Adds two groups, the burger as $1 and the rest of its name as $2, so the size after it is $3.
  // In the last rule the size comes first and the numbers move up by one. "Cheeseburger meal
  // large" and "large cheeseburger meal" therefore both give "cheeseburger , portion fries large ,
  // ? cola": the size goes to the fries, not to the drink. The middle rules leave out the refused
  // drink or fries, while any other refusal stays with the burger, as in "burger without onions".
  // A group added here means renumbering all five replacements.
  const burger = `(${BURGERS}) (…)? ${meal}`;
  return `
  ${burger} ,? (${SIZE})? > !!fries|chips|بطاطس|بطاطا = $1 $2 ${and} ${fries} $3 ${and} ? cola
  ${burger} (${SIZE})? ${WITHOUT} ${DRINK} > = $1 $2 ${and} ${fries} $3
  ${burger} (${SIZE})? ${WITHOUT} fries|chips|بطاطس > = $1 $2 ${and} ? cola
  ${burger} (${SIZE})? (no|without|بدون) the? (_) > = $1 $2 $4 $5 ${and} ${fries} $3 ${and} ? cola
  (${SIZE}) ${burger} > !!fries|chips|بطاطس|بطاطا = $2 $3 ${and} ${fries} $1 ${and} ? cola`;
}
/**
 * Covers two words of speech: first no, without, بدون or من, then an optional the or غير. That is
 * how "without the fries" and من غير بطاطس fit the same rule. Because of the space it cannot go
 * inside brackets as one choice. mealsOf reads it only when called, so it may stand below that
 * function, but it has to stay above BURGER_MEALS, whose template makes the calls during loading;
 * otherwise the import fails with a ReferenceError.
 */
const WITHOUT = 'no|without|بدون|من the|غير?';
/**
 * Refusing one of these takes the guessed cola away: "burger meal no drink" becomes "burger ,
 * portion fries". A drink not listed falls to the broader rule in mealsOf, which keeps the refusal
 * beside the burger and still adds the cola, so "burger meal no juice" gives "burger no juice ,
 * portion fries , ? cola". Like WITHOUT, it must be set before BURGER_MEALS is built.
 */
const DRINK = 'drink|cola|coke|pepsi|soda|مشروب|كولا|بيبسي';

/** A burger's meal in its parts, before somebody tells that they left half of the fries. */
export const BURGER_MEALS: Sayings = sayings(`
  ${mealsOf('combo|meal', 'portion fries', ',')}
  ${mealsOf('وجبه|كومبو', 'باكت بطاطس', 'و')}
  // "لارج وكومبو"
  (شاورما) (…)? و? كومبو (${SIZE})? > !!فرايز|بطاطس|بطاطا = $1 $2 و باكت بطاطس $3 و ? كولا
  (${BURGERS}) (…)? و كومبو (${SIZE})? > !!فرايز|بطاطس|بطاطا = $1 $2 و باكت بطاطس $3 و ? كولا
  نص|نصف وجبه (${BURGERS}) (${BURGERS})? !!بطاطس|بطاطا|فرايز = 0.5 حصه $1 $2 و 0.5 باكت بطاطس
  (وجبه|كومبو) (${BURGERS}) (_)? ${WITHOUT} ${DRINK} > = $2 $3 و باكت بطاطس
  (وجبه|كومبو) (${BURGERS}) !!بطاطس|بطاطا|فرايز (…)? (${SIZE})? > = $2 $3 و باكت بطاطس $4 و ? كولا
`);

/** "فينو ببطاطس" is a small sandwich, and no roll beside a plate of fries. */
const IN_A_ROLL = IN_A_LOAF.split('|')
  .flatMap((filling) => [
    `(#|نص|نصف)? فينو ${filling}|ب${filling}|بال${filling} = $1 سندوتش ${filling}`,
    `(نص|نصف|ربع|تلت)? رغيف بال${filling} = $1 رغيف ${filling}`,
  ])
  .join('\n');

/** What is in or on bread, burgers and their meals, pizzas, and what restaurants sell. */
const KINDS_OF_BREAD = 'wheat|white|wholemeal|brown|multigrain|sourdough|rye';
/**
 * Breads that are not two slices from a loaf. After a kind of bread they replace it, so "on whole
 * wheat bagel" becomes "with bagel" and the kind is dropped. They also go into NO_SLICES, so a
 * bread added here is at once kept out of the rules that count slices.
 */
const OTHER_BREAD =
  'crispbread|crispbreads|cracker|crackers|pita|pitta|roll|rolls|bun|buns|bagel|ciabatta|baguette|muffin|tortilla|wrap';
/**
 * Words that may not follow the kind of bread in the slice rules. The word bread is optional
 * there, so without this ban "cheese on brown rice" would read as "cheese with 2 slices brown
 * bread", and "ham on rye crackers" would gain two slices as well. Most of those rules put toast
 * in front of the list, because it has to be refused there too; the general "on … bread" rule
 * accepts toast as part of its own phrase.
 */
const NO_SLICES = `rice|pasta|pizza|${OTHER_BREAD}`;
/**
 * Fillings passed on without a weight: "ham on rye" becomes "ham with 2 slices rye bread", and
 * half of it "half ham with 1 slice rye bread". Turkey, beef and chicken have their own rules,
 * which give 80 g for a whole sandwich and 40 g for half. One of these may join them: "half a
 * turkey and cheese on rye" becomes "1 slice rye bread with 40 g turkey and half cheese". There
 * cheese is $3 and rye $4, since the optional roast or smoked holds $1 even when nobody says it.
 */
const SLICED =
  'ham|pastrami|salami|bologna|luncheon|tuna|cheese|swiss|cheddar|provolone|pickle|pickles|mayo|salad|lettuce|tomato|mustard|bacon';

/**
 * Many rules add an amount that was not told, so changing a number here changes what is counted: a
 * hummus wrap gets 60 g, and a double chicken burger counts as 1.5, not 2, because both pieces
 * share one roll. A group may be used twice, as in "3 cheeseburgers without the bun", which
 * becomes "3 burger without bun with 3 slice cheddar", so the cheese grows with the burgers. Rules
 * with an empty right side remove words that add no food, such as "in a waffle cone" or "side of".
 */
export const SANDWICHES: Sayings = sayings(`
  ${IN_A_ROLL}
  قرصين برجر لحمه|لحم? = 2 قرص برجر
  برجر مجمد|مجمده (#) = $1 قرص برجر
  (#)? برجر مجمد|مجمده = $1 قرص برجر
  وجبه (2|3|4|5) قطع كنتاكي|بروست|بروستد|كرسبي|فراخ|دجاج? = وجبه بروست $1 قطع
  بيتزا رول|رولز (#) = $1 ميني بيتزا
  بيتزا رول|رولز = ميني بيتزا
  كريب ساده = 1 بان كيك
  فطاير|فطيره زعتر|بالزعتر = مناقيش زعتر
  فراخ|دجاج? (كنتاكي) بيتي|البيت = $1
  < توست بجبنه|بالجبنه (قريش|رومي|بيضا|فيتا|شيدر|كريمي|فلمنك)? > = 2 توست مع جبنه $1
  سندوتش برجر (فراخ|دجاج) = برجر $1
  (سندوتش|سندوتشين|سندوتشات) كبده فراخ|دجاج = $1 كبده
  سندوتش عسل بطحينه = فينو مع عسل بطحينه
  سندوتش (مربي|عسل) > !!قشطه|جبنه|زبده|طحينه = فينو مع $1
  سندوتشين (مربي|عسل) > !!قشطه|جبنه|زبده|طحينه = 2 فينو مع 2 معلقه $1
  < a? (jam|honey) sandwich > = 2 slices of toast with $1
  (سندوتش) (…) و (…) في عيش|خبز|رغيف ${LOAVES}? > = $1 $2 مع $3
  (سندوتش) (…) و (…) بعيش|بخبز|برغيف ${LOAVES}? > = $1 $2 مع $3
  (سندوتش) (…) و (…) في|علي ${LOAVES} > = $1 $2 مع $3
  (سندوتش) (_) (_)? و (_) فينو|بلدي|شامي > = $1 $2 $3 و $4
  // the whole loaf is more than a roll or half of one
  رغيفين (${IN_A_LOAF}) = 2 سندوتش كبير $1
  (#) رغيف|ارغفه (${IN_A_LOAF}) = $1 سندوتش كبير $2
  رغيف (${IN_A_LOAF}) = سندوتش كبير $1
  رغيف عيش|خبز|بلدي|شامي? فيه|جواه (${IN_A_LOAF}) = رغيف $1
  رغيفين (شاورما|كفته|برجر) = 2 سندوتش $1
  رغيف (شاورما|كفته|برجر) = سندوتش $1
  (شاورما) (_)? صاروخ (_)? = $1 $2 $3 كبير
  حواوشي (_)? (نص|ربع|تلت) رغيف = $2 رغيف حواوشي $1
  رغيف واحد حواوشي = رغيف حواوشي
  (منقوشه|مناقيش|منقوشتين) (زعتر|بزعتر|بالزعتر) و زيت !# = $1 $2
  حواوشي بالجبنه|بجبنه|جبنه > = حواوشي مع 30 جم جبنه
  سندوتشين واحد (${FILLINGS}) و واحد|تاني|اخر? (${FILLINGS}) = سندوتش $1 و سندوتش $2
  (شاي|قهوه|نسكافيه|سلطه|زبادي|شوربه|رز|مكرونه|طاجن|اومليت|عجه) (_)? فيه|فيها|فيهم = $1 $2 مع
  < (…) (#) (سندوتش|سندوتشات) فينو|بلدي|شامي|سن|عربي|صاج? > = $2 $3 $1
  < (#)? برجر|همبرجر|همبورجر|بيرجر فراخ|دجاج > = $1 زنجر
  < (#)? برجر لحمه|لحم جبن|جبنه|بالجبن|بالجبنه = $1 تشيز برجر
  (#|نص|نصف|ربع)? برجر لحمه|لحم|بيف !دبل|دوبل = $1 همبرجر
  (كبده|لحمه|لحم|كوارع|ريش|موزه|فخد|فخده) غنم = $1 ضاني
  (2|3|4|5|6) توست !بر|بلدي|بني|بريوش (ب*) = $1 توست مع $2
  توستين|توستايتين !بر|بلدي|بني|بريوش (ب*) = 2 توست مع $1
  (half|quarter|third|#|two|three) of? a|an? serving|servings|helping|helpings of = $1 portion
  a? side|order|serving|side of =
  a? side|order|serving of chilli|chili = chilli con carne
  < a? wrap with (#) (g|gr|gm|grams|slices) = tortilla with $1 $2
  < a? sandwich with (#) (g|gr|gm|grams|slices) = 2 toast with $1 $2
  (sandwich|sub|panini|toastie) on whole? wheat|white|wholemeal|brown|multigrain|sourdough|rye bread|toast? = $1
  (sandwich|sandwiches|sub|panini|toastie) whole? wheat|white|wholemeal|brown|multigrain|sourdough|rye bread|toast = $1
  on whole? (${KINDS_OF_BREAD}) bread|toast? !${NO_SLICES} = with $1 bread
  blt sandwich? = bacon sandwich
  on whole? ${KINDS_OF_BREAD} (${OTHER_BREAD}) = with $1
  // what is sold between two slices
  (${SLICED}) on whole? (${KINDS_OF_BREAD}) bread? !toast|${NO_SLICES} = $1 with 2 slices $2 bread
  (roast|smoked|corned)? (turkey|beef|chicken) on whole? (${KINDS_OF_BREAD}) bread? !toast|${NO_SLICES} = 2 slices $3 bread with 80 g $1 $2
  (roast|smoked|corned)? (turkey|beef|chicken) and (${SLICED}) on whole? (${KINDS_OF_BREAD}) bread? !toast|${NO_SLICES} = 2 slices $4 bread with 80 g $1 $2 and $3
  half a? (${SLICED}) on whole? (${KINDS_OF_BREAD}) bread? !toast|${NO_SLICES} = half $1 with 1 slice $2 bread
  half a? (roast|smoked|corned)? (turkey|beef|chicken) on whole? (${KINDS_OF_BREAD}) bread? !toast|${NO_SLICES} = 1 slice $3 bread with 40 g $1 $2
  half a? (roast|smoked|corned)? (turkey|beef|chicken) and (${SLICED}) on whole? (${KINDS_OF_BREAD}) bread? !toast|${NO_SLICES} = 1 slice $4 bread with 40 g $1 $2 and half $3
  chicken salad|mayo on|in a? (croissant|pita|pitta|bagel|roll|baguette|bun|toast|crackers) = 80 g chicken with mayonnaise with 1 $1
  (chicken) salad|mayo on whole? ${KINDS_OF_BREAD} bread? !toast|${NO_SLICES} = chicken mayo sandwich
  topped|mixed|dunked|drizzled|sprinkled|smothered|slathered|covered|coated|tossed|dressed|garnished|dipped|marinated with|in = with
  متغطي*|مغطي|مغطيه|مدهون|مدهونه|مغموس|مغموسه|مغمس|مغمسه|مضاف|مضافه|مرشوش|مرشوشه ليه|له|لها|في? =
  مغمس|مغمسه|مغموس|مغموسه في = مع
  مخلوط|مخلوطه|متبله|متبلين (ب*) = $1
  (#|two|three|four|five|six) new|baby potatoes = $1 pieces boiled potatoes
  (portion|bag|handful|tin) of? new|baby? potatoes = $1 boiled potatoes
  with chips = with fries
  !cod|haddock|fish (_) and chips = $1 and fries
  (cod|haddock|fish|plaice) in batter = battered $1
  battered? cod|haddock|fish and chips|fries = fish and chips
  battered cod|haddock|plaice|fish = portion fish fillet pane
  in a waffle? cone =
  (burger|burgers|hamburger|cheeseburger|patty) in|on a? brioche|sesame|seeded|toasted|white|soft? bun|buns|roll|rolls|bap|baps = $1
  < برطمان|ازازه|علبه|كيس (_) (معلقه|معلقتين) (صغيره|كبيره)? > = $2 $3 $1
  كورن دوج = هوت دوج
  (chicken|beef|tuna|falafel|halloumi|egg|turkey|veggie) tortilla (wrap|wraps) = $1 $2
  سندوتش شاورما (فراخ|دجاج|لحمه|لحم) سوري = شاورما سوري $1
  سندوتشين شاورما (فراخ|دجاج|لحمه|لحم) سوري = 2 شاورما سوري $1
  هوت دوج (#|واحد)? بعيش|بالعيش|بخبز|بالخبز = $1 سندوتش هوت دوج
  هوت دوج (#|واحد)? في عيش|خبز = $1 سندوتش هوت دوج
  in a? (pitta|pita|baguette) = in $1
  buttered (toast|bread|bagel|bagels|roll|rolls|crumpet|crumpets) = $1 with butter
  (toast|bread|bagel|bagels|roll|rolls|crumpet|crumpets) buttered = $1 with butter
  buttered (toast|bread|bagel|bagels|roll|rolls|crumpet|crumpets) x (#) = $2 $1 with butter
  (دجاج|فراخ)? مسحب (حار|عادي)? سندوتش = سندوتش مسحب
  (wrap|sandwich|pita|burger) with (_) , (_) ,? and (_) > = $1 with $2 with $3 with $4
  < wrap with (falafel|halloumi|egg|eggs|kofta|beef|steak|turkey|cheese|hummus|vegetables|shrimp|liver) = $1 wrap
  (a|an|the|my|one|half|small|large|big) wrap with (falafel|halloumi|egg|eggs|kofta|beef|steak|turkey|cheese|hummus|vegetables|shrimp|liver) = $1 $2 wrap
  kofta|kebab (wrap|wraps) = kofta sandwich
  hummus wrap = tortilla with 60 g hummus
  shrimp|prawn wrap = tortilla with 80 g shrimp
  (fajita|fajitas|taco|tacos|quesadilla) ,|and|with (#) tortilla|tortillas = $1
  فاهيتا (فراخ|لحمه)? و|مع عيش? تورتيلا (#)? = فاهيتا $1
  دينر|دنر رول = خبز برجر صغير
  وجبه (البيك|كنتاكي|بروست|بروستد|كرسبي) (#) (حبات|حبه|قطع) !!بطاطس|فرايز = $2 قطع بروستد و باكت بطاطس
  (egg|eggs) over|sunny easy|medium|hard|side up? = fried $1
  (bacon|ham|gammon|steak|turkey) (egg|eggs) = $1 and $2
  (omelette|omelettes) (bacon|ham) = $1 with $2
  peanut|pb butter? and jelly|jam|j !on|sandwich = peanut butter and jam on 2 toast
  peanut|pb butter? and? jelly|jam|j sandwich !on = peanut butter and jam on 2 toast
  a|one pickle > = 1 pickled cucumber
  , pickle > = , 1 pickled cucumber
  pickle spear = 1 pickled cucumber
  pb and jelly|jam|j on = peanut butter and jam on
  peanut|pb butter? and jelly|jam|j on whole? (${KINDS_OF_BREAD}) bread|toast? = peanut butter and jam on 2 $1 toast
  pbj on whole? (wheat|white|wholemeal|brown|rye) bread|toast? = peanut butter and jam on 2 $1 toast
  peanut|pb butter? and jelly|jam|j sandwich on whole? (wheat|white|wholemeal|brown) bread|toast? = peanut butter and jam on 2 $1 toast
  pbj sandwich? = peanut butter and jam on 2 toast
  (cheese)? omelette|omelet made? with|of|from? (#|two|three|four) egg|eggs = $2 egg $1 omelette
  (mushroom|spinach|tomato|onion) omelette|omelet made? with|of|from? (#|two|three|four) egg|eggs = $2 egg omelette with 40 g $1
  veggie|veg|vegetable omelette|omelet made? with|of|from? (#|two|three|four) egg|eggs = $1 egg omelette with 40 g mixed vegetables
  ham|bacon and cheese (sandwich|sandwiches|toastie|toasties|omelette|quiche|panini|croissant) = cheese $1 with ham
  egg mcmuffin|mcmuffins = english muffin with fried egg and 1 slice processed cheese
  egg mcmuffin|mcmuffins no|without the? cheese = english muffin with fried egg
  sausage and? egg muffin|mcmuffin = english muffin with fried egg and 50 g sausage
  sausage muffin|mcmuffin = english muffin with 50 g sausage
  bacon mcmuffin|mcmuffins = english muffin with bacon
  bacon and? egg muffin|muffins|mcmuffin|mcmuffins = english muffin with fried egg and bacon
  (spinach|pumpkin|mushroom|beef|chicken) and _ (ravioli|tortellini) = $2
  spinach|pumpkin|mushroom and _ cannelloni = vegetable lasagna
  beef|chicken and _ (cannelloni) = $1
  chicken|prawn|tofu|beef (poke) = $1
  (${IN_BREAD}|${WITH_ANOTHER}) and (_) (sandwich|sandwiches|wrap|wraps|toastie|toasties|omelette) = $1 $3 with $2
  توست محمص = توست
  سندوتش (فراخ|دجاج) شيش طاووق? = سندوتش شيش طاووق
  (chicken|steak) teriyaki (sub|subs|sandwich|sandwiches|wrap) = $1 $2
  (egg|eggs|bacon|sausage) on a? toasted? (muffin|muffins) = $1 on english $2
  سب|صب|سندوتش (دجاج|فراخ) تيرياكي = سندوتش $1
  سب|صب (دجاج|فراخ|تونه|ديك|لحم) = سندوتش $1
  (chicken|beef|steak) fajita (wrap|wraps) = $1 $2
  sausage and? egg and? cheese? biscuit = buttermilk biscuit with fried egg and 40 g sausage
  (chicken) pesto (panini|sandwich|wrap|baguette|ciabatta) = $1 $2 with pesto
  < (salmon) and? (_)? (bagel|bagels) = $3 with smoked $1 with $2
  (salmon|turkey|cucumber|ham|beetroot) and cream cheese sandwich|roll|baguette = 2 toast with 50 g $1 with cream cheese
  cod|fish|haddock goujon|goujons = fish fingers
  (${IN_BREAD}|${WITH_ANOTHER}) and (_) panini|baguette|ciabatta = $1 sandwich with $2
  fish finger|fingers (${BREADS}|butty|bap) = 3 fish fingers with 2 toast
  corned beef (${BREADS}|butty|bap) = 60 g corned beef with 2 toast
  (${IN_BREAD}) , (_) ,? and (_) (sandwich|wrap|toastie|roll|baguette|panini) = $1 $4 with $2 and $3
  (${SALAD}) ,? and (${SALAD}) salad = salad
  (${SALAD}) , (${SALAD}) ,? and (${SALAD}) salad = salad
  (subs|sub|hoagie|hero|heros|butty|butties|sarnie|sarnies|bap|baps) = sandwich
  (half|quarter) of? a? sandwich with (_) = $1 $2 sandwich
  cheeseburger|cheeseburgers no|without the? cheese = hamburger
  a|an? burrito|poke|rice|chipotle|salad? bowl with (…) , = $1 ,
  strips|rashers of? (turkey|beef)? bacon = slices $1 bacon
  كريب (فراخ|دجاج) كرانشي|كرسبي|كريسبي = كريب $1
  من? (بروست|بروستد|كنتاكي) وجبه (#) (قطع) = $2 $3 $1
  وجبه (كنتاكي|بروست|بروستد|كرسبي) (#) (قطع) !!_ = $2 $3 $1 و باكت بطاطس
  (بروست|بروستد|كنتاكي) وجبه (#) (قطع) !!بطاطس|فرايز = $2 $3 $1 و باكت بطاطس
  (فراخ|دجاج|بانيه|برجر|زنجر|ستربس) سوبر? كرانشي = $1
  (فلافل|فراخ|دجاج|تونه|حلوم|لحمه) راب = سندوتش $1
  بيتزا توست (#)? = $1 توست مع 30 جم موتزاريلا
  شاورما دجاج|فراخ (…) بدون عيش|خبز = $1 فراخ مشويه
  برجر دبل|دوبل (لحمه|لحم)? تشيز|شيز|جبنه|جبن|بالجبن* = دبل تشيز برجر
  برجر (لحمه|لحم)? (#)? اطياب|حلواني|امريكانا|كوكي|فرج = $2 برجر بدون عيش
  (فرخه|دجاجه|بيتزا|بطه) (_)? كلتها|اكلتها|خلصتها? كلها = $1 كامله $2
  فيليه او فيش = برجر سمك
  (برجر|همبرجر) (لحمه|لحم)? دبل|دوبل بدون عيش|خبز = 2 $1 بدون عيش
  double cheeseburger no|without the? bun = 2 burger without bun with 2 slices cheddar
  (#)? cheeseburger|cheeseburgers no|without the? bun = $1 burger without bun with $1 slice cheddar
  cheese burger no|without the? bun = burger without bun with 1 slice cheddar
  double (burger|hamburger) no|without the? bun = 2 $1 without bun
  labneh and? zaatar (sandwich|wrap) = labneh $1 with 8 g zaatar
  سندوتش لبنه و? زعتر|بزعتر|بالزعتر = سندوتش لبنه مع 8 جم زعتر
  welsh rarebit = cheese on toast
  bean|chickpea burger = veggie burger
  pizza hut (_) !pizza = $1 pizza
  pizza? hut? personal|individual pan (_)? pizza? > = small $1 pizza
  (…) in|on a? bun|buns|bap|baps > = $1 in burger bun
  (…) on a roll > = $1 in burger bun
  < (#|a)? (bun|buns) > = $1 burger $2
  lettuce wrap|wraps = lettuce
  (سندوتش|سندوتشين|سندوتشات) (_) عيش|خبز? سن|بلدي|فينو|بني|اسمر = $1 $2
  // in a whole loaf
  (كبده|سجق|كفته) رغيف (كبير|صغير|وسط)? = سندوتش $1 $2
  (شاورما|حواوشي) (فراخ|دجاج|لحمه|لحم)? رغيف (كبير|صغير|وسط) = $1 $2 $3
  شقه (${IN_A_LOAF}) = سندوتش $1
  سندوتش (_) و _ مكس|ميكس = سندوتش $1
  في توست (اسمر|ابيض)? > = في 2 توست $1
  شقتين (${IN_A_LOAF}) = سندوتشين $1
  لفه (فلافل|شاورما) = سندوتش $1
  لفتين (فلافل|شاورما) = 2 سندوتش $1
  دومينوز|dominos|domino !!بيتزا|pizza|بطاطس|wings|ونجز|عيش|خبز (…) (قطعتين|سلايس) > = $2 بيتزا $1
  رقاقات|رقاقتين|رقاقه خبز|عيش = خبز رقاق
  كرواتون|كروتون|كروتونز = 15 جم توست
  croutons|crouton = 15 g toast
  caesar salad with croutons = caesar salad
  caesar salad with croutons and = caesar salad with
  من غير كرواتون|كروتون|كروتونز =
  بدون كرواتون|كروتون|كروتونز =
  hawawshi (half|quarter) a? loaf = $1 hawawshi
  برجر لحمه? دبل|دوبل بدون جبنه|جبن = برجر دورين
  // a double one has two pieces in one roll
  < سندوتش? برجر فراخ|دجاج كرسبي|مقرمش? دبل|دوبل|دابل = 1.5 زنجر
  < سندوتش? برجر دبل|دوبل|دابل فراخ|دجاج كرسبي|مقرمش? = 1.5 زنجر
  < سندوتش? زنجر|زينجر دبل|دوبل|دابل = 1.5 زنجر
  < a? double crispy|fried? chicken burger|zinger = 1.5 chicken burger
  سندوتش (بطاطس) سوري = سندوتش $1
  (بيض|بيضه|جبنه|جبن|تونه|لانشون|بانيه|كفته|سجق|كبده|برجر|فراخ|سوسيس) (…)? في سندوتش > = $1 $2 و فينو
  (توستايه|توستتين|توستايتين) ~جبنه|جبن = $1 و ~جبنه
  (رغيف|رغيفين|عيش|خبز|شامي|فينو|صمون|توست) فيه|فيها|فيهم (_) = $1 مع $2
  burger king (_) = $1
  lamb|beef kofta|kofte|kebab wrap|wraps|pitta|pita = kofta sandwich
  فطيره بيتزا = بيتزا
  (سندوتش|سندوتشين) (طعميه|فلافل|فول|بطاطس|جبنه) ببتنجان|بالبتنجان|بباذنجان|بالباذنجان = $1 $2 مع 40 جم بتنجان مقلي
  (رغيف|رغيفين|عيش|خبز|فينو|سندوتش|سندوتشين|بطبوط|كرواسون|توست|صمون|شامي) (_)? محشي|محشيه|محشيين (_) = $1 $2 ب $3
  (رغيف|عيش|خبز|فينو|سندوتش|بطبوط|كرواسون|توست|صمون|شامي) (#) محشي|محشيه|محشيين (_) = $1 $2 مع $3
  veggie (mince|nuggets|meatballs) = vegan $1
  (${WITH_RICE}|برياني|مجبوس|مكبوس|شاورما) لحمه|لحم بدون رز|ارز|خبز|عيش = لحمه مشويه
  (${WITH_RICE}|برياني|مجبوس|مكبوس|شاورما) دجاج|فراخ? بدون رز|ارز|خبز|عيش = فراخ مشويه
  !بطاط*|بروست*|بانيه|بيض*|بتنجان|باذنجان|بيتزا|برجر (ب*) و ثوم|توم = $1
  (chicken|beef|turkey) shawarma wrap|wraps|roll|pitta|pita = $1 shawarma
  lamb|mutton shawarma|doner wrap|roll|pitta|pita|sandwich? = beef shawarma
  شاورما ضاني|غنم = شاورما لحمه
  عيش|خبز محمص > = توست
  !وجبه|كومبو|فراخ|دجاج (_) ${RESTAURANTS} (#) (قطع|piece|pieces) = $1 $2 $3
  (تويستر|زنجر|ناجتس|ستربس|مسحب*|برجر|بطاطس) ${RESTAURANTS} = $1
  سندوتش رومي مدخن = سندوتش رومي مدخن بالجبنه
  !${ATE}|وجبه|من (_) من|from ${RESTAURANTS} > = $1
  // where it was bought
  !${NO_FOOD_OF_THEIRS} (_) ${RESTAURANTS} > = $1
  (كنتاكي|البيك|بروست|بروستد|بوبايز) حار|حاره|سبايسي|سبيسي|عادي|اوريجينال = بروستد
  صدر|صدور كنتاكي|البيك = صدر بروستد
  فراخ|دجاج كنتاكي|البيك (#) (قطع) حار|سبايسي|عادي? = $1 $2 بروستد
  مايتي (زنجر|زينجر) = $1
  كريب سجق|كفته|لحمه|لحوم|شاورما = كريب ميكس
  من|from|at|a? ${RESTAURANTS} s? (#)? (قطع|piece|pieces)? !#|قطع|قطعه|قطعتين|piece|pieces (_) = $1 $2 $3
  chicken kebab|doner wrap|wraps|pitta|pita = chicken shawarma
  turkey|chicken dinosaur|dinosaurs|dippers|balls = chicken nuggets
  filet|fillet o fish = fish burger
  (mackerel|sardine|sardines) on toast = canned $1 on toast
  بيك|بق|بيغ|بج ماك = بيج ماك
  بق|بيغ|بج تيستي = بيج تيستي
  (كشري|حواوشي|بيتزا|كريب|سندوتش|فول) لوكس|سوبر = $1
  رغيف بالزبده|بزبده = رغيف بلدي بالزبده
  لحمه راس سندوتشين = 2 فينو مع 150 جم لحم راس
  (#) cheese cubes = $1 cubes of cheese
  (سندوتش|سندوتشين|سندوتشات) جبنه|جبن فيتا|شيدر|كيري|نستو|مثلثات|اسطنبولي|براميلي|دمياطي|عكاوي|كريمي = $1 جبنه
  (#|two|three|four) (slice|slices) of? (marmite|jam|honey|marmalade|nutella|butter) (toast) > = $1 $2 $4 with $3
  tuna melt panini|toastie|sandwich|baguette = tuna melt
  !chicken (turkey|steak|beef|cheese|mozzarella|halloumi|salami) (panini) = $1 sandwich large
  turkey and cheese panini = turkey and cheese sandwich large
  mozzarella and|,? tomato|pesto panini = cheese sandwich large
  // a filled one is a third of the loaf
  (tuna|chicken|egg|cheese|turkey|prawn) mayo? baguette|baguettes = large $1 sandwich
  < hash brown > = 1 hash brown
`);
