/*
 * Turns talk of sweets, snacks and branded groceries, Arabic and English, into plainer food words.
 * `sayings` parses the text once, when the module loads, skips its `//` lines, and also adds the
 * told words to those `isInASaying` knows. A line's place doesn't matter, because `inPlainWords`
 * lets the more telling one hold and reads the result again: "جيلاتي كرتين" becomes "ايس كريم
 * كرتين", then "بولتين ايس كريم". Lines on parts of a cake count it as eight slices, so "half a
 * chocolate cake" gives "4 slices of chocolate cake". Word lists spliced into a left side have to
 * be joined by `|` without spaces, which would split them into separate items.
 */
import { type Sayings, sayings } from './sayings';
import { FLAVOURED, NUTS } from './spoken-words';

/** What is sold under a maker's name, and who makes it. */
const MADE =
  'زبادي|جبنه|جبن|فيتا|رايب|زبده|قشطه|كريمه|لبن|حليب|لبنه|شوفان|فليكس|مكرونه|تونه|فول|ميه|مياه|رز|ارز|قهوه|عسل|حلاوه|طحينه';
/**
 * Stands without brackets after `MADE` and up to two other words, so it is matched but not kept,
 * and the maker drops out: "زبادي فراوله دانون" becomes "زبادي فراوله", with `$3` empty. `MADE` is
 * that saying's key, so a maker without one of those products before it is left alone by it, and
 * `_` doesn't reach over a joint. Only single words can stand here, without "ال", which the match
 * strips from what was said; makers of two words, such as "عبور لاند", have lines of their own in
 * the table. Letters have to be as the search normalizes them, with "ه" at the end of "جهينه".
 */
const MAKERS =
  'جهينه|مراعي|نادك|صافي|سعوديه|ندي|بيتي|لمار|دانون|لبنيتا|لورباك|انكور|كويكر|كيلوجز|تمبو|ريجينا|ملكه|هارفست|دولفين|دساني|اكوافينا|حياه|نوفا|بركه|شاهين';

/** Cakes, ice cream, nuts, crisps and what else one snacks on. */
export const SWEETS: Sayings = sayings(`
  اوريو (مافن) = $1
  (كوكيز|كرواسون) محشي|محشيه !لحم*|جبن* = $1
  (حلاوه) بالشوكولاته|بشوكولاته|بالكاكاو = $1
  بسكوت|بسكويت العيد = بسكوت زبده
  كيك|كيكه بسبوسه = بسبوسه
  حلاوه رواني = بسبوسه
  ترافل شوكولاته (#) = $1 ليندور
  ترافل شوكولاته = ليندور
  زبادي يوناني بعسل|بالعسل = زبادي يوناني مع عسل
  بان كيك بعسل|بالعسل = بان كيك مع عسل
  جلاش (حته|حتتين|قطعه|قطعتين|طبق)? ~قشطه|كريمه|شوكولاته|نوتيلا|عسل|مهلبيه|شربات = $1 جلاش بالسكر
  كريب عليه|فيه|مع? ~نوتيلا|شوكولاته|لوتس|قشطه = كريب نوتيلا
  كريب عليه|فيه|مع? ~موز|فراوله = كريب نوتيلا بالموز
  كريب عليه|فيه|مع? ~نوتيلا|شوكولاته|لوتس|قشطه|عسل و? ~موز|فراوله = كريب نوتيلا بالموز
  كريب عليه|فيه|مع? ~موز|فراوله و? ~نوتيلا|شوكولاته|لوتس|قشطه|عسل = كريب نوتيلا بالموز
  كريب عليه|فيه|مع? ~عسل|مربي|سكر = كريب سكر
  crepe|crepes with jam|honey|sugar|syrup|lemon (and)? (sugar|lemon|honey)? = sugar crepe
  crepe|crepes with banana|bananas|strawberry|strawberries and nutella|chocolate = chocolate crepe with banana
  crepe|crepes with nutella|chocolate and banana|bananas|strawberry|strawberries = chocolate crepe with banana
  banana|strawberry and? nutella|chocolate crepe|crepes = chocolate crepe with banana
  (كحك) (#)? (ساده|سكر|بالسكر)? و (#) ملبن|عجميه|عجوه|مكسرات = $2 كحك و $4 كحك محشي
  < (كيك|كيكه) شوفان بموز|بالموز? = كيكه موز
  جيلاتي فواكه|مانجو|مانجا|ليمون = سوربيه
  ايسكريم|جلاس|جيلاتي|مثلجات = ايس كريم
  لبان من? غير|بدون سكر = لبان
  chilli|lime and lime|chilli (nuts|cashews|peanuts) = $1
  fruit|cheese (scone|scones) = $1
  a la mode = with ice cream
  // no grams
  parle g|gee = parleg
  vegan|vegetarian (cookie|cookies|cake|brownie|brownies|muffin|muffins|biscuit|biscuits|pancake|pancakes|chocolate|ice) = $1
  // more than the cup that one eats at once
  (نص|نصف|ربع|تلت) علبه (ايس|جيلاتي) = $1 350 جم $2
  coffee and walnut (cake) = $1
  (جيلي) فراوله|مانجو|برتقال|كريز|توت|موز|اناناس|تفاح|ليمون = $1
  strawberry|raspberry|orange|lime|lemon|blackcurrant|cherry (jelly) = $1
  whole|entire|full (avocado|cucumber|pepper|onion|lettuce|melon) = 1 $1
  بالايس|بايس كريم = مع بوله ايس كريم
  (nut|nuts) (bar|bars) = granola $2
  مقرمشات = شيبسي
  بسكوت|بسكويت? شمعدان = ويفر
  quarter of? a|the (…)? cake = 2 slices of $1 cake
  fifth|sixth|eighth|tenth of? a|the (…)? cake = 1 slice of $1 cake
  سدس|تمن كيك|كيكه|تورته = 1 قطعه كيكه
  ربع كيك|كيكه|تورته = 2 قطعه كيكه
  نص|نصف تورته = 4 قطعه كيكه
  مشروب شوكولاته = هوت شوكليت
  third of? a|the (…)? cake = 3 slices of $1 cake
  half a|the (birthday|chocolate|sponge|carrot|lemon) cake = 4 slices of $1 cake
  (bag|bags|packet|packets|pack|packs) of? (crisps) = small $1 $2
  حلي|حلا (كنافه|بسبوسه|بقلاوه|قطايف|لقيمات|مهلبيه|كاسترد|تشيز|ام) = $1
  كوب كيك = كب كيك
  (بسكوت|بسكويت|بقسماط|كيك|كيكه|كحك|قرص|فايش|شابوره) (…)? بالشاي|بشاي > = $1 $2 , شاي
  كعك|كعكه (شوكولاته|فانيليا|برتقال|جزر|ليمون|موز) = كيكه $$1
  عصيده شوفان = شوفان
  ايس كريم (_)? كرتين|كرتان = بولتين ايس كريم $1
  ايس كريم كورنيه|كورنيتو|كونو = ايس كريم
  (كنافه|بسبوسه|قطايف|بقلاوه) و جلاش > = $1 و جلاش حلو
  جلاش و (كنافه|بسبوسه|قطايف|بقلاوه) = جلاش حلو و $1
  // how much was scooped tells more than what it was in
  كاس|كوب|كوبايه|كوز|كورنيه|بسكوته|طبق ايس كريم (_)? (بولتين) = $2 ايس كريم $1
  كاس|كوب|كوبايه|كوز|كورنيه|بسكوته|طبق ايس كريم (_)? (#) (بوله|بولات) = $2 $3 ايس كريم $1
  قرصين|قرصتين بالعجوه|بعجوه|عجوه = 2 قرص بالعجوه
  (زبادو|اكتيفيا|دانيت) مشمش|خوخ|فراوله|توت|مانجو|مانجا|موز|اناناس = $1
  (كيك|كيكه) عسل|بالعسل = $1
  (تورته|كيكه|كيك|جاتوه) عيد ميلاد = $1
  تشيز كيك توت|لوتس|اوريو|كراميل|مانجو|مانجا|بلوبيري = تشيز كيك
  ياميش = مكسرات
  lemon drizzle cake? = lemon cake
  cheese|cream (crackers|cracker) = $1
  // so many of both
  (2|4|6|8) (pieces|قطع|حتت) of? (basbousa|konafa|kunafa|baklava|بسبوسه|كنافه|بقلاوه|جاتوه|هريسه) and|و (basbousa|konafa|kunafa|baklava|بسبوسه|كنافه|بقلاوه|جاتوه|هريسه) > = $1/2 $2 $3 , $1/2 $2 $4
  حتتين|قطعتين (بسبوسه|كنافه|بقلاوه|جاتوه|هريسه) و (بسبوسه|كنافه|بقلاوه|جاتوه|هريسه) > = 1 قطعه $1 , 1 قطعه $2
  birthday cake = ? chocolate cake
  bourbon (biscuit|biscuits|cream|creams) = chocolate cream biscuits
  ben and jerry|jerrys s? = ice cream
  (كيك|كيكه|تورته|بسكوت) شوكولاته بالمكسرات = $1 شوكولاته مع مكسرات
  بونبون|بنبون شوكولاته = شوكولاته
  (شوكولاته|كادبوري|جالاكسي) فواكه و مكسرات = شوكولاته بالمكسرات
  jam|jelly|custard (doughnut|doughnuts|donut|donuts) = $1
  كريم (فانيليا|فراوله|شوكولاته|مانجا|فستق|كراميل) كوب|كوبايه|كاس > = كريم $1
  كريم (فانيليا|فراوله|شوكولاته|مانجا|فستق|كراميل)? (#) بول|بوله|بولات|بولة = كريم $1 $2 كور
  strawberry shortcake = victoria sponge
  ice cream cookie dough = ice cream
  (chocolate) chip? cookie dough ice cream = $1 ice cream
  cookie dough ice cream = ice cream
  chocolate|choc chip|chips (pancake|pancakes|waffle|waffles|porridge) (#)? = $2 $1 with 15 g chocolate
  < i? had|ate|finished? a? (half|quarter|third|#|two)? of? a|the|my|whole|entire? tub|tubs|pint|pints of? (_)? ice cream = $1 350 g $2 ice cream
  small|little|mini tub of? (_)? ice cream = small $1 ice cream
  لقمه قاضي = زلابيه
  فطيره ~عسل|نوتيلا|مربي|قشطه|شوكولاته|كاسترد = فطيره حلو
  فطيره حلوه = فطيره حلو
  صوابع|اصابع زينب = بلح الشام
  (تودو|هوهوز) فراوله|شوكولاته|كراميل|فانيليا|بندق|كاكاو = $1
  (مولتو) فراوله|شوكولاته|كراميل|فانيليا|بندق|كاكاو|جبنه|جبن = $1
  (شيبسي|شيبس) (جبنه|جبن) متبله = $1 $2
  (packet|pack|bag) of? cheese|salt|ready and? onion|vinegar|salted > = $1 flavoured chips
  easter egg = 150 g chocolate
  creme|chocolate egg|eggs = 40 g chocolate
  !pea|peanut nut butter = almond butter
  rye crispbread|crispbreads = crispbread
  jelly baby|babies|beans|bears = gummies
  (caramel|vanilla|hazelnut) syrup = 20 g pancake syrup
  (#|a|one|two) pump|pumps of? caramel|vanilla|hazelnut|sugar? syrup? = $1 small spoon pancake syrup
  crunchy nut cornflakes|cornflake|corn flakes? = corn flakes
  eton mess = strawberries with 60 g heavy cream
  bread stick|sticks = breadsticks
  (noodles|bar|bars|shake|crisps) _ flavour|flavor|flavoured|flavored > = $1
  chicken|beef|prawn|shrimp|vegetable|curry flavour|flavor|flavoured|flavored (instant|noodles) = $1
  salted? caramel|toffee|fudge (${FLAVOURED}) = $1
  peanut butter (cookie|cookies) = $1
  red velvet (cupcake|cupcakes) = $1
  chocolate|yoghurt|yogurt|caramel covered|coated|dipped (${NUTS}) = $1
  chilli|tangy|cool heatwave|cheese|original? (doritos) = $1
  cookie|raspberry dough|ripple ice cream = ice cream
  cashew nut|nuts = cashews
  pistachio nut|nuts = pistachios
  pecan nut|nuts = pecans
  almond nut|nuts = almonds
  monkey nut|nuts = peanuts
  hazel nut|nuts = hazelnuts
  chocolate soy|soya|oat|almond milk = chocolate milk
  krispy kreme !cream = glazed doughnut
  شوكولاته بار (كيت|كيتكات|سنيكرز|مارس|تويكس|باونتي|جالاكسي|كادبوري) = $1
  sweet and? salty|salted (popcorn) = $1
  (popcorn) sweet and? salty|salted = $1
  wine gum|gums = gummies
  fage|chobani = greek yogurt
  alpen = muesli
  جهينه (زبادو|زبادي|عصير|جبنه|رايب|لبن|زبده|قشطه|كريمه) = $1
  (${MADE}) (_)? (_)? ${MAKERS} = $1 $2 $3
  (جبنه|جبن) (_)? عبور لاند = $1 $2
  تونه صن شاين = تونه
  // "لبن لوز" is made of them
  لوز بلبن|باللبن|بحليب|بالحليب = لوز مع لبن
  // no chocolate is under it
  (وافل) عسل|بعسل|بالعسل = $1 ساده مع عسل
  (شوفان|قهوه|مكسرات|لب|سوداني) ابو عوف = $1
  قهوه عبد المعبود = قهوه
  جبنه|جبن بوك = جبنه كريمي
  توست جبنه|جبن (كرافت|كيري) = توست مع جبنه $1
  (jam|custard|cream|sugar|ring) (doughnut|doughnuts|donut|donuts) = $2
  oreo|lotus|biscoff|cookie (milkshake|milkshakes) = cookies and cream $1
`);
