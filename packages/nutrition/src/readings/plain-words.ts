import { meanings, type Sayings, sayings } from './sayings';

/** Who else may have eaten; Arabic adds letters that tell whose they are. */
export const PEOPLE =
  'صاح*|صحب*|صحاب*|اصحاب*|زميل*|زملا*|اخو*|خوي*|خوات*|اخت*|اخي*|مرات*|زوج*|جوز*|بنت*|ابن*|امي|ماما|بابا|ابويا|ابوي|عيال*|ولاد*|اولاد*|خطيب*|خالي|خالتي|عمي|عمتي|جدي|جدتي|تيته|حمات*|صديق*|رفيق*|جماعه|شباب|اهلي|عيله|عايله|عائله|friend|friends|wife|husband|partner|brother|brothers|sister|sisters|mum|mom|dad|son|sons|daughter|kid|kids|cousin|cousins|colleague|colleagues|roommate|girlfriend|boyfriend|family|people|mate|mates|us';
/** What somebody did who ate. */
export const ATE =
  'اكلت|كلت|كليت|اكلنا|كلنا|شربت|شربنا|اخذت|خذيت|خدت|اخدت|اخذنا|جبت|جبنا|طلبت|طلبنا|فطرت|تغديت|اتغديت|غديت|تعشيت|اتعشيت|اتسحرت|تريقت|عملت|عملنا|سويت|سوينا|طبخت|حطيت|لقيت|تناولت|اشتريت|شريت|افطرت|ate|had|drank|grabbed|ordered|finished|made|snacked|took|got';
const SPOONS = 'معلقه|معلقتين|معالق|ملعقه|ملعقتين|ملاعق';
const ENGLISH_SPOONS = 'spoon|spoons|spoonful|spoonfuls|tsp|tbsp|teaspoon|teaspoons|tablespoon|tablespoons';
const PARTS = 'نص|نصف|ربع|تلت|ثلث';
const WILL_EAT = 'هاكل|حاكل|باكل|هشرب|حشرب|بشرب|هاخد|حاخد|باخد|بحط|هحط|احط|اكل|اشرب';
const WITH_RICE = 'مندي|كبسه|بخاري|مظبي|مضبي|مضغوط';
const FILLINGS = 'كبده|سجق|فول|طعميه|فلافل|كفته|شاورما|بانيه|بطاطس|بيض|جبنه|تونه|لانشون|حلاوه|مربي|بسطرمه';
const IN_A_LOAF = 'كبده|سجق|فول|طعميه|فلافل|بطاطس|بتنجان|باذنجان|بيض';
const OTHER_MILK = 'oat|almond|soy|soya|coconut|skim|skimmed|شوفان|لوز|صويا|خالي|قليل|كامل';
const SIZE = 'large|medium|small|كبير|كبيره|صغير|صغيره|وسط|لارج|ميديم';
const BURGERS =
  'mac|big|tasty|whopper|burger|cheeseburger|hamburger|zinger|twister|nuggets|ماك|تشيكن|رويال|بيج|بيق|تيستي|وابر|برجر|زنجر|تويستر|ناجتس|مسحب|بروست|بروستد|كنتاكي';
/** What comes with a burger in a meal of it; the drink is a guess. */
const sidesOf = (size: string) => `و باكت بطاطس ${size} و ? كولا`;
const HOT_DRINK = 'شاي|قهوه|نسكافيه|كابتشينو|لاتيه|tea|coffee|cappuccino|latte';
const SWEETENED = 'محلي|محلاه|محلايه|محليه|متحلي|متحليه|مسكر|مسكره|حلو|حلوه';
const RESTAURANTS =
  'البيك|كنتاكي|ماكدونالدز|هرفي|كودو|هارديز|صبواي|ستاربكس|دومينوز|بازوكا|كوستا|بوبايز|نادوز|ماركت|kfc|mcdonalds|mcdonald|hardees|hardee|subway|starbucks|costa|dominos|domino|popeyes|popeye|nandos|nando|jollibee|albaik';

/** "بليلة بالسكر معلقتين" are two spoons of sugar. */
const SPOONS_BEHIND = ['سكر', 'عسل', 'زيت', 'سمنه', 'زبده']
  .map((spread) => `ب${spread}|بال${spread} (#)? (${SPOONS}) (كبيره|صغيره)? > = مع $1 $2 $3 ${spread}`)
  .join('\n');
const IN_BREAD = 'ham|bacon|turkey|chicken|beef|tuna|prawn|egg|cheese';
const WITH_ANOTHER =
  'salmon|avocado|hummus|houmous|mozzarella|brie|feta|falafel|tomato|mushroom|spinach|pesto';
const FLAVOURS =
  'chocolate|caramel|toffee|lemon|lime|orange|ginger|raspberry|strawberry|blueberry|cherry|blackcurrant|apple|banana|mango|passionfruit|peach|pear|almond|pecan|walnut|pistachio|hazelnut|coconut|cinnamon|vanilla|mint|date|fruit|nut|poppy|honey|fudge|berry|pineapple|cranberry|apricot|elderflower|rhubarb|carrot';
const FLAVOURED =
  'muffin|muffins|cupcake|cupcakes|cookie|cookies|brownie|brownies|flapjack|flapjacks|bar|bars|cheesecake|yoghurt|yogurt|juice|smoothie|squash|cordial|tea|crumble|scone|scones|biscuit|biscuits';
const NUTS = 'cashews|peanuts|almonds|pecans|walnuts|nuts|raisins|pretzels|hazelnuts';
/** "كريب فراخ وموتزاريلا نصه" is half of the crêpe, and no half of its cheese. */
const PART_OF_IT_ALL = ['نص', 'ربع', 'تلت']
  .map(
    (part) =>
      `< (…)? (سندوتش|كريب|بيتزا|فطيره) (…) و !بطاطس|سلطه|عصير|بيبسي|كولا|شاي (_) ${part}ه|${part}ها بس|فقط? > = ${part} $2 $3 و $4`,
  )
  .join('\n');
const VEGETABLES =
  'potato|spinach|cauliflower|pea|peas|mushroom|pumpkin|squash|coconut|pepper|aubergine|courgette|carrot';
const SALAD = 'tomato|tomatoes|cucumber|cucumbers|lettuce|onion|onions|carrot|carrots|pepper|peppers';
const BREADS = 'sandwich|toastie|wrap|roll|bagel';
const SODAS = 'sprite|fanta|7up|mirinda|schweppes|lemonade|tonic|سبرايت|سفن|فانتا|ميرندا|ميريندا|شويبس|تونيك';
const DIET = 'diet|zero|light|free|slimline|دايت|زيرو|لايت';
const BIRDS = 'بط|بطه|وز|وزه|حمام|حمامه|سمان|ارنب|ارانب';
const FISH = 'رنجه|فسيخ|بوري|بلطي|دنيس|قاروص|مكريل|ماكريل|سردين|موسي|مرجان|هامور|كنعد|شعري';
const CUTS = 'ورك|صدر|صدور|دبوس|جناح|فخد|فخده|فخذ';
const BAKED = 'lasagne|lasagna|pie|casserole|gratin|crumble|moussaka|stew|curry|chilli|paella';
/** "A quarter of a lasagne for 4" is one portion of it, and so is what each of the four had of "a lasagne for 4". */
const PART_OF_A_DISH_FOR = (
  [
    [2, 'two'],
    [3, 'three'],
    [4, 'four'],
    [5, 'five'],
    [6, 'six'],
    [8, 'eight'],
  ] as const
)
  .flatMap(([people, word]) => [
    `a|an|one|the (…)? (${BAKED}) for ${people}|${word} people? > = 1 portion $1 $2`,
    ...Object.entries({ half: 2, third: 3, quarter: 4 }).flatMap(([part, share]) => {
      const portions = `${(people / share).toFixed(2)} portions`;
      return [
        `< (…) ,? serves|feeds ${people}|${word} , ,? i? had|ate|took a? ${part} > = ${portions} $1`,
        `a? ${part} of? a|an|the (…)? (${BAKED}) for ${people}|${word} people? > = ${portions} $1 $2`,
        `a? ${part} of? a|the dish|tray|pan|pot for ${people}|${word} people? > = ${portions}`,
      ];
    }),
  ])
  .join('\n');

const IN_A_SMALL_POT =
  'plain|natural|greek|yogurt|yoghurt|skyr|hummus|houmous|custard|cream|noodles|jam|honey';

/** "Three eggs with one yolk" are one egg, and the whites of two. */
const WITH_ONE_YOLK = ['two', 'three', 'four', 'five', 'six']
  .flatMap((word, place) => [
    `${place + 2} بيضات|بيضه|بيض (مسلوق*|مقلي*)? بصفار|صفار واحد|واحده بس? = 1 بيض $1 , ${place + 1} بياض بيض`,
    `بيض (مسلوق*|مقلي*)? ${place + 2} بصفار|صفار واحد|واحده بس? = 1 بيض $1 , ${place + 1} بياض بيض`,
    `${place + 2} بيضات|بيضه|بيض منهم بيضه|واحده بس? بصفارها|بصفار|بالصفار = 1 بيض , ${place + 1} بياض بيض`,
    `${place + 2}|${word} eggs ,? with|but? only|just? one|1 yolk > = 1 egg , ${place + 1} egg whites`,
  ])
  .join('\n');

/** "A quesadilla cut in 4, ate 3 pieces"; a pizza and a cake have slices that are known. */
const CUT_UP =
  'quesadilla|pie|quiche|lasagne|lasagna|tart|sandwich|wrap|flatbread|omelette|frittata|naan|baguette';
const CUT_IN_PIECES = [2, 3, 4, 6, 8]
  .flatMap((all) =>
    Array.from({ length: all - 1 }, (_, place) => {
      const share = ((place + 1) / all).toFixed(2);
      return `(${CUT_UP}) cut|sliced|divided in|into ${all} pieces|slices|parts? ,? and? i? ate|had ${place + 1} pieces|slices? of? them? > = $1 , ate ${share} of it`;
    }),
  )
  .join('\n');

/** "One and a half fish fingers" */
const AND_A_HALF = ['one', 'two', 'three', 'four', 'five', 'six']
  .flatMap((word, place) => [
    `${place + 1}|${word} and a? half !a|an = ${place + 1.5}`,
    `${place + 1}|${word} and a? quarter = ${place + 1.25}`,
  ])
  .join('\n');

/** Words that are written in many ways. */
export const SPELLINGS = meanings(`
  عصير: عصاير نكتار;
  قهوه: قهوتي;
  كوبايه: كوبايتي;
  كمثري: كمتري كمتره كمثره;
  سندوتش: سندوشت ساندوشت سندوتس سندوتج سدنوتش ساندوتش ساندويتش ساندويش ساندوش سندويتش سندويش سندوش سندويشه ساندويشه ساندويتشه صندوتش صاندوتش صندويتش;
  سندوتشات: ساندوتشات ساندويتشات ساندويشات سندويتشات سندويشات;
  سندوتشين: ساندوتشين ساندويتشين ساندويشين سندويتشين سندويشين سندويشتين ساندويشتين;
  معلقه: معلجه ملعجه معلئه ملعئه;
  رز: روز;
  فينو: فنو;
  espresso: expresso;
  cookies: cookys;
  cauliflower: cauliflour;
  معالق: معالج;
  شوربه: شوربتي حساء شربه الحساء الشربه;
  سلطه: سلطتي سلطتها سلطته;
  كبير: الكبير;
  كبيره: الكبيره;
  صغير: الصغير;
  صغيره: الصغيره;
  وسط: الوسط وسطايه وسطانيه;
  في: ف;
  ورك: اوراك وراك;
  برجر: برغر برقر بيرجر;
  مش: ميش;
  باميه: باميا;
  كفته: كوفته كوفتا;
  صينيه: صنيه صنيت صينيت صنيية;
  بشاميل: باشمل باشميل بشمل باشاميل بشاميلل;
  فليكس: فلكس فليكز;
  فراخ: فراغ فراح فرلخ;
  سجق: سجء سجي سجا;
  توست: توزت توستت;
  خس: خص;
  كرسبي: كريسبي كرسبيي;
  قد: اد;
  دمبلنج: دامبلينج دمبلينج دامبلنج;
  زبادي: زبدي زباد;
  رغيف: رغيفا;
  مانجو: منجه منجا منجو منغا;
  بالمانجو: بالمنجه بالمنجا بالمنجو;
  سوسيس: صوصيص سوسس صوسيس سوصيص;
  زيتون: زتون زيتونات زتونات زتونه;
  potato: potatoe spud;
  potatoes: potatos spuds;
  broccoli: tenderstem;
  coffee: coffe cofee coffie cofffee cooffee;

  quarter: quater;
  mango: manga;
  salmon: samon samlon salmen;
  turkey: turky turkee;
  sugar: shugar shuggar;
  sugars: shugars shuggars;
  tuna: tunafish;
  neither: niether neiter;
  pudding: puding pudin;
  بيض: بيظ بيد;
  شيبسي: شبس شبسي;
  بطيخ: بطيغ بتيخ;
  paratha: parotta porotta prata barotta;
  medium: med mediun meduim;
  large: lge lrg;
  النهارده: انهارده انهرده نهارده;
  toast: toste tost;
  slices: slises slicies;
  smoothie: smoothy smothie smoothi;
  pizza: pitza pitsa piza;
  prawns: prons prauns;
  steak: stake stek;
  lamb: lam;
  rice: rise;
  sandwich: sanwich sandwhich sandwitch sanwitch sandwic samdwich sandwish;
  عايلي: العايلي عائلي عائليه عايليه العائلي العائليه;
  باللبن: بالبن;
  كسكس: كسكسي كسكوس سكسو;
  مكرونه: بينا فيتوتشيني فوتشيني فتوتشيني لينجويني تالياتيلي فوسيلي;
  with: w;
  chocolate: choc choccy;
  omelette: omlette omlet omellette omelete omlete;
  pasta: linguine linguini fettuccine fettucine fetuccine tagliatelle penne fusilli rigatoni farfalle orecchiette;
`);

/** What is one number, though it is said in several words, such as "one and a half"; shares are counted from it. */
export const COUNTS: Sayings = sayings(`
  nescafe|coffee 3 in 1 = نسكافيه 3 في 1
  (كابتشينو|لاتيه|موكا|cappuccino|latte|mocha) 2|3 في|in 1 = $1
  ريتش بيك|بايك =
  // the pasta, and not "between me and my sister"
  بيني !!بين = مكرونه
  (${ATE}) (#) منهم|منها|منه > = $1 $2
  ${ATE}? (معلقه|معلقتين|حته|حتتين|قطعه|قطعتين|شريحه|شريحتين|كوبايه|كوبايتين) منه|منها > = اكلت منه $1
  ${ATE}? (#) (معالق|حتت|قطع|شرايح|كوبايات) منه|منها > = اكلت منه $1 $2
  بسكر|بالسكر ,? لا ,? من? غير|بدون سكر = بدون سكر
  بسكر|بالسكر ,? لا ,? من? غير|بدون > = بدون سكر
  سندوتش مكس|ميكس (_) و _ = سندوتش $1
  (مظبوط|زياده|ساده|سكر) ,? لا|قصدي قصدي? (مظبوط|زياده|ساده) = $2
  تلت|ثلث|تلات|ثلاث|تلاته|ثلاثه تربع*|ترباع*|ارباع* = 0.75
  ${AND_A_HALF}
  ${WITH_ONE_YOLK}
  ${CUT_IN_PIECES}
  a|an (_) and a half = 1.5 $1
  (#) (g|gr|gm|gram|grams|ml) each of? (…) and (…) > = $1 $2 $3 , $1 $2 $4
  (#) (g|gr|gm|gram|grams|ml) each of? (…) , (…) ,? and (…) > = $1 $2 $3 , $1 $2 $4 , $1 $2 $5
  (#) (جم|جرام|غ|غرام) من كل من (…) و (…) > = $1 $2 $3 , $1 $2 $4
  رغيف و نص (حواوشي|عيش|فينو|بلدي|شامي|سن|توست|خبز) = 1.5 رغيف $1
  رغيفين و نص (حواوشي|عيش|فينو|بلدي|شامي|سن|توست|خبز) = 2.5 رغيف $1
  (حواوشي|مسخن) (_)? رغيف ونص = 1.5 رغيف $1 $2
  (حواوشي|مسخن) (_)? رغيف وربع = 1.25 رغيف $1 $2
  (حواوشي|مسخن) (_)? رغيفين ونص = 2.5 رغيف $1 $2
  a? couple of? = 2
  حبه سوده|سودا|سوداء|بركه = كمون
  زيتون محشي|محشو (_) = زيتون
  with? neither (_) nor (_) = without $1 without $2
  tin|can of? rice pudding = 400 g rice pudding
  بيتزا دومينوز|هت|بابا (…)? (#) (سلايس|شرايح|قطع|حتت) = $2 $3 بيتزا $1
  el|il (tabak|taba2|tab2|3elba|kobaya|sandwich) = $1
  (نص|نصف|ربع|تلت) الطبق|الصحن (_) = $1 طبق $2
  (كيلو|جرام|جم) (…) يعني # حبه|حبات|قطع|حتت|صوابع? > = $1 $2
  لحمه|لحم? ضاني مشوي*? (#) ريش = $1 ريش ضاني
  kids|childs|childrens portion|size|sized of? = small
  ,? not ${DIET} > =
  < بيض? (اومليت|عجه|مقلي) (…) و (…) (#) بيضات|بيض > = $4 بيض $1 $2 و $3
  (sandwich|wrap|bagel|salad) at|for lunch|breakfast|dinner = $1
  but|and i? gave my|the|all (_) to|away my|the|a? ${PEOPLE}? > = but left the $1
  (#|one|two|three) of my|his|her|our|the kids|sons|daughters|wifes|husbands|mums|dads|mates|friends (_) = $1 $2
  (slice|piece|cup|bowl|plate|glass) and a? half > = 1.5 $1
  , mostly|mainly (_) > =
  salmon and cream cheese (bagel|bagels) = $1 with smoked salmon with cream cheese
  (#|half)? nest|nests of? egg|rice? noodles = $1 portions egg noodles
  برجر بيتي? (#) (جم|جرام|غرام) لحمه|لحم = $1 $2 برجر بدون عيش
  ,? the? whole|entire|full (tin|can|pack|packet|bag|bottle|jar|box|tub|pot) > = , 1 $1
  (slice|slices) of? leftover? dominos|domino|papa s? johns? > = $1 of pizza
  , the (#) (g|ml) one > = , $1 $2 pack
  half|quarter|third a? pack|packet|tin|bag (#) (g|gr|grams) !pack|packet|tin|bag|of = $1 $2
  roast (lamb|chicken|turkey) dinner = roast $1 , 200 g roast potatoes , vegetables , gravy
  dominos|domino s? (#|one|two|three|four) (slice|slices) = $1 $2 pizza
  نص|نصف (_) (ب*) و نص|نصف تاني|تانيه|ثاني (ب*) = نص $1 $2 و نص $1 $3
  (شريحه|شرايح|سلايس|قطعه|قطع|حته|حتت|مثلث|مثلثات) (#) من # > = $2 $1
  < بيتزا (…)? (#) من # > = $2 شرايح بيتزا $1
  (شيبسي|شيبس) عايلي|فاميلي = 150 جم شيبسي
  ,? not|مش|مو # > =
  hand full of? = handful of
  double quarter|half pounder with? cheese? = double cheeseburger
  quarter|half pounder with? cheese? = cheeseburger
  kfc|popeyes|popeye s? chicken !burger*|wrap*|strip*|wing*|nugget*|popcorn|tender*|sandwich|fillet* = fried chicken
  milky|white coffee = coffee with milk
  (bagel|bagels|toast|crackers) with|and salmon = $1 with smoked salmon
  (بدون|without) (_) و|and (سكر|لبن|حليب|زيت|صوص|خل|مايونيز|sugar|milk|cream|oil|sauce|dressing|mayo) > = $1 $2 $1 $3
  من غير (_) و (سكر|لبن|حليب|زيت|صوص|خل|مايونيز|sugar|milk|cream|oil|sauce|dressing|mayo) > = بدون $1 بدون $2
  من ماك =
  cole slaw = coleslaw
  hummus|houmous and (falafel) wrap = $1 wrap
  // what a muffin or a juice tastes of
  white|dark|milk|salted|double|triple? ${FLAVOURS} and white|dark|milk|salted? (${FLAVOURS}) seed? (${FLAVOURED}) = $1 $2
  salted? caramel|toffee|fudge (${FLAVOURED}) = $1
  salted? caramel (digestive|digestives|hobnobs) = $1
  peanut butter (cookie|cookies|cup) = $1
  fruit and nut (chocolate) = $1
  red velvet (cupcake|cupcakes) = $1
  fruit|nut|date|almond|apricot|berry|seed and? nut|nuts|oat|oats|seed|fruit|honey? (bar|bars) = granola $1
  honey|dry|salt|salted|caramel|chilli roast|roasted (${NUTS}) = $1
  chocolate|yoghurt|yogurt|caramel covered|coated|dipped (${NUTS}) = $1
  cherry|vanilla|lime (coke|cola|pepsi) = $1
  chilli|tangy|cool heatwave|cheese|original? (doritos) = $1
  chai (latte|lattes) = karak
  mint? chocolate chip|chips ice cream = chocolate ice cream
  raspberry ripple ice cream = ice cream
  lamb|beef koftas|kofte|koftes|kofta = kofta
  chicken liver parfait = 30 g chicken liver
  veggie|vegan|vegetarian sausage (roll|rolls) = sausage $1
  sweet? potato and black|kidney? bean|lentil chilli|chili = vegetarian chili
  turkey|chicken escalope|escalopes|schnitzel = chicken pane
  breaded (chicken) breast|breasts|fillet|fillets? = chicken pane
  chicken kebab|doner wrap|wraps|pitta|pita = chicken shawarma
  mini babybel|babybels = babybel
  cashew nut|nuts = cashews
  pistachio nut|nuts = pistachios
  pecan nut|nuts = pecans
  almond nut|nuts = almonds
  monkey nut|nuts = peanuts
  hazel nut|nuts = hazelnuts
  sugar snap|snaps pea|peas? = green peas
  (#)? baby corn|corns = 50 g canned corn
  runner|french|string bean|beans = green beans
  chocolate soy|soya|oat|almond milk = chocolate milk
  cheese (scone|scones) = $1
  no added (sugar|salt) = without $1
  cucumber|avocado (maki|hosomaki) = $1
  turkey|chicken dinosaur|dinosaurs|dippers = chicken nuggets
  spaghetti hoops = 200 g pasta
  filet|fillet o fish = fish burger
  taco bell !taco*|> =
  couscous|bulgur salad = couscous
  cheese board = cheese
  gammon steak|joint !with|and (_) = gammon , $1
  (tin|tins|can|cans) of? (mackerel|sardine|sardines|salmon) = $1 canned $2
  (mackerel|sardine|sardines) on toast = canned $1 on toast
  goat|mutton (curry|stew) = lamb $1
  beef (curry|bhuna|madras|jalfrezi|rendang) = lamb curry
  krispy kreme !cream = glazed doughnut
  ben and jerry|jerrys s? = ice cream
  ice cream (half|quarter|third)? of? a|the? tub|pint > = $1 350 g ice cream
  (snickers|mars|twix) duo = 83 g $1
  wine gum|gums = gummies
  pickled onion !monster (crisps|walkers) = $1
  pickled onion monster munch = crisps
  raw (…) , cooked weight # g|gr|grams > = raw $1
  pasta arrabiata|arrabbiata|marinara|napoli about|around? (#) (g|gr|grams) dry|uncooked = $1 $2 dry pasta with tomato sauce
  , dont|don t? judge me? > =
  كل سلو = كول سلو
  بيك|بق|بيغ|بج ماك = بيج ماك
  بق|بيغ|بج تيستي = بيج تيستي
  سندوتش لحمه راس = فينو مع 75 جم لحم راس
  لحمه راس سندوتش واحد? = فينو مع 75 جم لحم راس
  صب واي = صبواي
  as well as = and
  followed by = and
  (#|one) of the|my|those? # !g|gr|gm|gram|grams|kg|ml|oz = $1
  (*ايه|*ه) (مسلوق*|مقلي*|مشوي*)? x|عدد (#) > = $3 $1 $2
  can|could|would you|u !eat|have =
  (فراخ|دجاج|صدور|صدر|لحمه|لحم|سمك|جمبري|كفته) متبله|متبلين|متبل = $1
  (فراخ|دجاج|صدور|صدر|لحمه|لحم|سمك|جمبري|كفته) متبله|متبلين|متبل ب|في? زبادي|بالزبادي|ليمون|بالليمون|بهارات|بالبهارات|توم|بالتوم = $1
  < not|مش|مو #|one|واحد|واحده ,|لا|but? (#) = $1
  (#|half|quarter) a? corn|corns on the? cob|cobs = $1 cob corn
  (half|quarter|third|most) of both|each|everything = $1 of them
  three|3 quarters = 0.75
  two|2 thirds = 0.667
  (#|one|two|three|four|five|six) of them = $1
  (g|gr|gm|grams|ml) of it|them = $1
  (#|one|two|three|four|a) cold|warm|thin|thick|leftover|nice (slice|slices|piece|pieces) = $1 $2
  slow|pressure|rice|multi cooker =
  (half|quarter|third|most|some|rest|bite|bites|slice|piece|spoon) of? my|his|her|our|your sons|daughters|kids|wifes|husbands|mums|dads|sisters|brothers|mates|friends|partners|boyfriends|girlfriends (_) = $1 $2
  ${ATE} كله|كلها|كلهم|everything|all الا|ماعدا|غير|except|but|bar the? (_) > = , without $1
  (olive|sesame) oil dressing|vinaigrette = $1 oil
  chicken? tikka (wrap|sandwich|baguette|panini) = chicken $1
  (عيش|خبز) (_) رغيف (كبير|صغير|وسط)? !و|ونص|وربع = $1 $2 $3
  رغيف (كبير|صغير|وسط) عيش|خبز (_) = عيش $2 $1
  3|4|5|three|four|five bean (salad|soup|chilli|chili|stew|curry) = bean $1
  3|5|7|three|five|seven grain|seed (bread|toast) = brown $1
  taco|fajita|cajun|curry|piri|chinese seasoning|mix|spice =
  (#)? quorn nuggets|pieces|fillets|mince|sausages|burgers|burger = 100 g quorn
  corned beef hash = 80 g corned beef with 170 g boiled potatoes
  crunchy nut !corn|cornflakes|cornflake|cluster|clusters|bar|granola = corn flakes
  pizza ,? the? whole|entire thing|lot > = 1 pizza
  (turkey|chicken|lamb|beef) meatball|meatballs = meatballs
  grilled|roast|roasted? veg|veggie|vegetable|vegetables panini|wrap|sandwich|toastie|baguette = 100 g mixed vegetables on 2 toast
  bean|veggie (burrito|burritos) = $1
  (chicken|beef|steak) and bean|beans|rice (burrito|burritos) = $1 $2
  cheesy jacket potato|spud|potatoes? = jacket potato with cheese
  (tuna|cheese|bean|beans|chilli|chili|coleslaw|chicken) jacket potato|spud|potatoes? = jacket potato with $1
  ,|but|and? i? left|took|removed|minus|less out? (#|one|two|three) of? the? yolk|yolks = , $1 without yolk
  ,? شلت|سبت|رميت صفار (#|اتنين|تلاته|واحده) منهم? = , $1 بدون صفار
  full|cooked english|scottish|irish|breakfast breakfast? with (#) (…) , = $1 $2 ,
  (half|quarter|third) of the dish of = $1 tray of
  ${PART_OF_A_DISH_FOR}
`);

/** What is told beside the food; it is gone before a detail finds its food, as in "pizza, 1 slice". */
export const TALK: Sayings = sayings(`
  // "بعدين ١٢ شربت قهوه" tells when.
  < # (${ATE}) = $1
  محلي|محلاه (ب*) = $1
  (${HOT_DRINK}) (بلبن|باللبن|بحليب|بالحليب)? ${SWEETENED} = $1 $2 بسكر
  (${HOT_DRINK}) (_)? ${SWEETENED}? (بمعلقه|بمعلقتين|بملعقه|بملعقتين) (صغيره|كبيره)? > = $1 $2 $3 $4 سكر
  < مشروب > = ? كولا
  < بفطر|بتغدي|بتعشي =
  و شامي (محمص|محمصه|سخن)? > = و عيش شامي $1
  كمترايتين|كمترتين = كمثرايتين
  // who was there, when and where
  انا? كنت|كنا في|عند|علي _ _? (${ATE}) = $1
  انا? مش|مو جعان|جعانه|جوعان|جوعانه بس? = ,
  انا? كنت? صايم|صايمه|جعان|جعانه = ,
  كل يوم|اليوم = ,
  زي كل يوم|مره = ,
  علي ريق نوم? =
  نص|نصف|تلات|تلت|متوسط|متوسطه|وسط|كامل سوا|استوا|استواء|سوي|تسويه =
  علي جريل|فحم|شوايه|نار = مشوي
  ~قلايه|مقلايه|مقلاه هواييه|هوايه = مشوي
  ~اير فراير = مشوي
  ~ايرفراير = مشوي
  نسبه|بنسبه دهون|دهن|دسم =
  خل بلسمك|بلسميك|بالسميك|بلسم = خل
  air fryer|fried|fry = baked
  غير مطبوخ|مطبوخه|مطهو|مطهي = ناشف
  قبل طبخ|سلق|طهي|تسويه = ناشف
  وزنه|وزنها? بعد سلق|طبخ|طهي|تسويه # =
  before|pre cooking|boiling = dry
  uncooked weight? = dry
  ساعه # ونص|وربع? م|ص? =
  عدد =
  ب|ابو|ام # ج =
  كيس (شيبسي|شيبس|بطاطس) # ج = كيس $1
  , that|thats s? all|it > =
  # kcal|cal|cals|calories|سعره|سعرات|كالوري of? =
  من ع|علي|عند? عربيه فول|كبده|بطاطا|كشري =
  من ع|علي|عند? عربيه|شارع|محل|سوبر|مطعم|بره|بيت|كشك|فرن|تلاجه|ثلاجه|فريزر|صبح|امبارح ماركت? =
  from|off the|a? !# _ =
  while|because|since|cos|عشان|علشان|لاني|لان … =
  بواقي|leftover|leftovers =
  < بايت|بايته =
  فضله|فضلات (_) = $1
  دوقت|ذقت (ال*) = 2 لقمه $1
  i? tasted|tried the|some|my (_) = 2 bites $1
  و (_) لا > = , بدون $1
  اللي|الي في|علي|جوه|عندي تلاجه|ثلاجه|مطبخ|بيت|ترابيزه|سفره|فريزر =
  مش|مو|mesh #|واحد|واحده|اتنين|تلاته|كل* > =
  مفيهوش|مافيهوش|مفيهاش|مافيهاش|ميهوش = بدون
  (كشري|حواوشي|بيتزا|كريب|سندوتش|فول) لوكس|سوبر = $1
  # بيضات|بيض ,? (#) كامل* و (#) بياض = $1 بيض و $2 بياض بيض
  # eggs ,? (#) whole and|, (#) white|whites = $1 eggs and $2 egg whites
  fage|chobani = greek yogurt
  muller !corner|light|yogurt|yoghurt|yogs =
  < chinese|indian|thai|italian? takeaway|takeout|takeaways > =
  alpen = muesli
  5|five guys =
  كوك دور =
  عبور لاند =
  جهينه (زبادو|زبادي|عصير|جبنه|رايب|لبن|زبده|قشطه|كريمه) = $1
  رز كنتاكي = رز
  سندوتش من? توست (اسمر|بني)? فيه|فيها|ب = 2 توست $1 مع
  اصابع|صوابع موتزاريلا (#) = $1 صوابع موتزاريلا
  حدائق|حدايق كاليفورنيا =
  كاليفورنيا جاردن|جاردنز|غاردن =
  california garden|gardens =
  rasher|rashers !of = bacon
  a|an? matchbox sized|size|piece? piece? of? = 30 g
  a|an? thumb sized|size|piece? piece? of? = 20 g
  a|an? palm|deck sized|size|of? piece|cards? of? = 100 g
  a? sharing|sharer|family|grab|party bag|pack|packet of? = 150 g
  in a? wrap|tortilla = in tortilla
  مضروب|مضروبين|مخلوط|مخلوطين > =
  مفيش|مافيش|ماكانش|مكانش فيه? غير|الا|سوي = ,
  (jam|custard|cream|chocolate|sugar|ring) (doughnut|doughnuts|donut|donuts) = $2
  (${ATE}) (#) out? of the? # (_) = $2 $3
  mash !potato|potatoes|of = mashed potatoes
  mince (pie|pies) = small apple $1
  chicken shish kebab|kebabs? = شيش طاووق
  turkey|beef|chicken|lamb mince? chilli|chili = chilli con carne
  veggie|vegan|bean chilli|chili = vegetarian chili
  برام (رز|ارز|بطاطس|باميه|لحمه|فراخ|حمام|ملوخيه|فريك|مكرونه) = $1
  both|all with = each with
  (mince|beef|lamb|chicken|turkey) made|turned into a|some? _ = $1
  sweet and sour chicken balls = chicken nuggets
  chicken balls = chicken nuggets
  on the? bone = bone
  bone in = bone
  < (فريك|رز|ارز|مكرونه|بطاطس) بالفراخ|بالدجاج (نص|نصف|ربع) فرخه|دجاجه|فراخ > = $2 فرخه و $1
  tuna melt panini|toastie|sandwich|baguette = tuna melt
  وزنها|وزنه? و? هي|هو|وهي|وهو (مسلوق*|مطبوخ*|مستوي*|مشوي*) = $1
  وزنها|وزنه? و? هي|هو|وهي|وهو (ني*|ناشف*) = $1
  !من|بعد|قبل|علي|ع|في|وجبه|وقت|عند|فول|اكل|كان (_) غدا|غداء|عشا|عشاء !من|امبارح|كان|عند|مع (_) = $1 , $2
  (لحمه|لحم|فراخ|دجاج|سمك|mince|beef|meat) (…)? عملتها|عملته|عملتهم|عملناها (كفته|برجر|بانيه|كباب|حواوشي|شوربه|شيش) > = $1 $2
  my|his|her|our|your ${PEOPLE} s (_) = $1
  (#) (g|gr|gm|gram|grams|kg|ml|جم|جرام|كيلو) in? total|altogether|overall|اجمالي|مجموع = $1 $2
  good|decent|nice|proper|average|generous|healthy sized? (portion|plate|bowl) = $1
  green|fruit? smoothie|سموثي|سموذي made? with|from|of|مع|من (#|a|an|one|two|half) = , $1
  (ham|pepperoni|cheese|tomato|mushroom|chicken|tuna|beef|olive|spinach) and _ pizza = $1 pizza
  subway chicken teriyaki|tikka = chicken sandwich
  بوكس|وجبه? كنتاكي|بروست|بروستد (#) قطع !بطاطس|وجبه = $1 قطع بروستد
  about? the? size of my|your|a palm|hand|fist =
  i? didn|did t|not drink|touch the|my|any (_) > = without $1
  went out for (pizza|sushi|burgers|tacos) , i? had|ate (…) = $2 $1
  i? didn|did t|not eat|have breakfast|lunch|dinner|anything > =
  subway|صبواي !sandwich|salad (_) !sandwich|سندوتش = $1 sandwich

  وزنه|وزنها|وزن =
  كل (ال*) = $1

  للعيله|للاسره|للبيت|للعيال|للولاد|للاولاد|للبنت|للواد =

  // what it cost
  ب|ابو|ام|for? # جنيه|جني|ريال|دينار|درهم|ليره|quid|egp|sar|mad|dirham|dirhams|riyal|riyals =
  for # pounds =
  (_) ب|ابو # > = $1

  // what is a name as a whole
  cheese|salt|sour|smoky|prawn|sweet and? onion|vinegar|cream|bacon|cocktail|chilli (walkers|pringles|kettle|mccoys|doritos) = $1
  cheese|salt|sour|smoky|prawn|sweet and? onion|vinegar|cream|bacon|cocktail|chilli (small)? crisps = $1 flavoured chips
  (walkers|pringles|lays|doritos|kettle) ready? cheese|salt|sour|prawn|salted|sweet|smoky and? onion|vinegar|cream|cocktail|bacon|chilli? = $1
  ${PART_OF_IT_ALL}
  < (…) نصه|نصها|نصهم بس|فقط? > = نص $1
  < ${ATE} بره? (…) نصه|نصها|نصهم بس|فقط? > = نص $1
  < (…) ربعه|ربعها|ربعهم بس|فقط? > = ربع $1
  < (…) تلته|تلتها|تلتهم بس|فقط? > = تلت $1
  (scoop|scoops) of? (_) and (_) ice cream = $1 $2 ice cream
  , a|the? (chocolate|strawberry|vanilla|plain|small|big|large|medium) one > = $1
  half of? a? footlong (…) = 1 $1
  footlong (…) = 2 $1
  شيبسي|شيبس (_)? طعم|بطعم|نكهه|بنكهه _ = شيبسي بالطعم $1
  بطاطس (_)? بطعم|بنكهه _ = شيبسي بالطعم $1
  شيبسي|شيبس (${SIZE})? ملح|بالملح|خل|بالخل و ملح|خل = شيبسي بالطعم $1
  شيبسي|شيبس (${SIZE})? بال*|بجبن*|بملح|بخل|بشطه|بليمون|بكباب|بكاتشب = شيبسي بالطعم $1
  (slice|slices) of? wholemeal|wholegrain|brown|granary|multigrain|seeded > = $1 brown toast
  (slice|slices) of? white > = $1 white toast
  with all the? trimmings =
  with|and|including the? skin|skins > =
  skin on =
  , skin off|removed = without skin
  زيرو كالوري|سعرات =
  ready meal|meals =
  chick fil a =
  kfc|popeyes|jollibee|كنتاكي (#) piece|pieces|قطع meal|box|وجبه = $1 pieces fried chicken and fries
  liver pate = 30 g chicken liver
  chicken liver pate = 30 g chicken liver
  // the plate's name for its meat
  sunday roast (beef|chicken|lamb|turkey) = roast $1
  (beef|chicken|lamb|turkey) dinner|lunch with = $1 with
  minus|sans the|any? = without
  hold the = without

  (#|two|three|four) slices of (cheese|avocado) on toast = $1 toast with $2
  on the? top|side =
`);

/** How people tell of food, and how its names and portions have it. A detail stands beside its food by now. */
export const PLAIN_WORDS: Sayings = sayings(`
  من غير = بدون
  من? دون = بدون
  ~لمون = ~ليمون
  ~لمونه = ~ليمونه
  بلا|منزوع|منزوعه = بدون
  ايسكريم = ايس كريم

  // what somebody took back
  كبير|كبيره|وسط|صغير|صغيره لا (كبير|كبيره|وسط|صغير|صغيره) = $1
  // its filling, where the bread stays
  (${IN_BREAD}) (${BREADS}) ,? no|sorry|wait? actually|wait it? was? a? (${IN_BREAD}) ${BREADS}? > = $3 $2
  , i? swapped|switched the|my? (_) for|with (…) > = , without $1 , $2
  و? استبدلت|بدلت|غيرت (ال*) (ب*) = , بدون $1 , $2
  < مش|مو|ما … ,? كان|كانت|ده|دي = ,
  < ماكلتش|مكلتش|مفطرتش|مافطرتش صبح|نهارده|امبارح|فطار|حاجه? > = ,
  و باقي رميته*|سبته*|شلته*|فضل =
  و (ال*) شلته*|شيلته*|رميته*|سبته*|سيبته* = , بدون $1

  // what nobody ate, or nothing but
  كنت هاكل|هاخد|هجيب|هطلب|هشرب|عايز|عايزه|عاوز|عاوزه|ناوي|ناويه … بس|لكن = ,
  كان نفسي في? … بس|لكن = ,
  i? was going to have|eat|order|get … but i? = ,
  i? was gonna have|eat|order|get … but|so i? = ,
  i? wanted|planned|craved to? … but i? = ,
  i? skipped breakfast|lunch|dinner and|but|so? i? = ,
  مبشربش|مباكلش|مهاكلش|مهشربش|مبحطش _ = ,
  مش|مو|موش|ما|لن|لم راح? ${WILL_EAT} _ = ,
  مكلتش|ماكلتش|ماكلت كتير|كثير|اوي|قوي بس|غير? = ,
  لسه? مكلتش|ماكلتش|ماكلت|مشربتش|ماشربتش|ماشربت|مخدتش|ماخدتش حاجه|شي? غير|الا|سوي = ,
  ما|لم اكلت|كلت حاجه|شي? غير|الا|سوي = ,
  لا اكلت|كلت|شربت (_) = بدون $1
  و مكلتش|ماكلتش|مشربتش|ماشربتش (_) = , بدون $1
  كان|كانت? فيه|فيها|معاه|معاها? (_) بس? مكلته*|مكلتو*|ماكلته*|ماكلتو*|مشربته* = بدون $1
  بس|لكن? سبت|سيبت|تركت|خليت|شلت !اليوم|النهارده|الصبح (ال*) = , بدون $1
  ماكلتش|مكلتش|ماكلت !اليوم|النهارده|الصبح (ال*) = , بدون $1
  but|and? i? left|skipped|removed out? the|my (_) = , without $1
  but|and? i? didn|did t|not eat|have|touch the|my (_) = , without $1
  but|and i? didn|did t|not eat|have|drink any? !time|much|anything|enough|a|an|the|my|breakfast|lunch|dinner (_) = , without $1
  i? didn|did t|not eat|have|drink … but i? = ,
  مكلتش|ماكلتش|ماكلت|مشربتش|ماشربتش|ماشربت|مخدتش|ماخدتش|ماخذت … بس|لكن|لكني = ,
  مكلتش|ماكلتش|ماكلت|مشربتش|ماشربتش|ماشربت|مخدتش|ماخدتش|ماخذت … و لا … بس|لكن|لكني = ,
  not (fried|breaded|boiled|grilled|toasted|salted|spicy) =
  not sweet|sweetened|sugared = without sugar
  (بدون|without|no) (_) or|nor|ولا|او (_) > = $1 $2 $1 $3
  مش|مو|mesh (محمر*|مقلي*|مسلوق*|مشوي*|مخبوز*|مدخن*|محمص*) =
  instead|place|rather of|than the|white? _ = ,


  // how much
  (#) م = $1 معلقه
  بمعلقه|بملعقه (ونص|وربع)? (_) = مع معلقه $1 $2
  بمعلقتين|بملعقتين (ونص|وربع)? (_) = مع معلقتين $1 $2
  ب (#|${PARTS})? (${SPOONS}) (_) = مع $1 $2 $3
  (#|كوبايتين|كوبين|كاستين|فنجانين) (كوب*|كاس*|فنجان|فناجين)? (${HOT_DRINK}) (بلبن|باللبن|بحليب|بالحليب)? مع معلقه سكر = $1 $2 $3 $4 each معلقه سكر
  (سكوب|سكوبين) واي? بروتين بلبن|باللبن|بحليب|بالحليب = $1 واي بروتين مع كوبايه لبن
  (سكوب|سكوبين) واي? بروتين بميه|بالميه|بمويه|بماء|بالماء = $1 واي بروتين
  a|an (_) around|at|by # > = a $1
  (سكوب|سكوبين|بوله|بولتين) (فانيليا|فانيلا) = $1 ايس كريم $2
  ايس كريم (#)? (بوله|بولتين|بولات) (_) = $1 $2 ايس كريم $3
  ice cream (#|one|two|three) (scoop|scoops) of? (_) = $1 $2 $3 ice cream
  (جم|جرام|غ|غم|غرام|كيلو) صافي = $1
  (طبق|صحن|علبه|كوبايه|كوب|كاس|كيلو|معلقه|حته|قطعه) و (نص|نصف|ربع|تلت) > = $1 و$2
  < جوز !هند = 2
  بطه كامله = 720 جم بطه
  < (حمام|سمان|فراخ|بط|ارانب|كوارع|بيض) (…)? جوز|فردتين > = 2 $1 $2
  فرده (حمام|سمان) = 1 $1
  بسبع|سبع|7 خضار*|خضر* = بالخضار
  7|seven vegetables = vegetables
  (half|quarter|third)? of? a|the? tube|tub|can|pack of? pringles = $1 170 g pringles
  a? lot|lots|loads of =
  meal deal =
  fun|treat size|sized (_) = 17 g $1
  a? few|couple of? bites|sips of? = 3 bites
  // these are known as a whole
  (${BIRDS}) (_)? ${CUTS} !فراخ|فرخه|دجاج|دجاجه|رومي = $1 $2
  ${CUTS} (${BIRDS}) = $1
  (#) ${CUTS} (${BIRDS}) = $1 حصه $2
  وركين|صدرين|دبوسين|جناحين (${BIRDS}) = 2 حصه $1
  (فراخ|دجاج) (ورك|دبوس|جناح) = $2 $1
  (فراخ|دجاج) (مشوي*|مسلوق*|محمر*|مقلي*)? (بدون) (جلد) (ورك|صدر|دبوس) = $5 $1 $2 $3 $4
  (فراخ|دجاج) (مسلوق*|مشوي*|مقلي*|محمر*|فرن)? ب*? (نص|نصف|ربع|#) (صدر|ورك|دبوس) = $3 $4 $1 $2
  قطعتين|حتتين (ورك|دبوس|جناح) = 2 $1
  قطعه|حته (ورك|دبوس|جناح) = 1 $1
  (#) قطع|حتت (ورك|دبوس|جناح) = $1 $2
  في? كل|لكل كوبايه|كبايه|كوب|كاس|فنجان|واحد|واحده|حته|رغيف|بيضه|سندوتش|طبق فيها|فيه|ب|مع|معاها|عليها|منهم? = each
  < (…) in|for? each > = each $1
  each مع|with = each
  (no|without) the|any? !the|any (_) (dressing|sauce|pudding|cheese|cream|butter|oil|onion|onions|pickles|syrup|beans|mayo|peppers) = $1 $2 $1 $3
  بدون (صوص|صلصه|جبنه|جبن|زيت|عيش|خبز) !بدون|#|نص|نصف|ربع|طبق*|صحن*|علب*|*تين|كبير|صغير|وسط|${SPOONS} (_) = بدون $1 بدون $2
  < !نص|نصف|ربع|طبق|صحن|#|*ين (…) مع !# (_) (طبق|صحن|سلطانيه|زلافه) (صغير|كبير|وسط)? > = $3 $4 $1 مع $2
  مش|مو|ما عارف|عارفه|متاكد|متاكده|فاكر|فاكره كام|كم|قد? ايه? بالظبط|بالضبط|كميه|وزن? بس|لكن|يمكن =
  كم|كام حبه|قطعه|شريحه? (_) = شويه $1
  كم|كام لقمه|لقم = 3 لقمه
  مش|مو كتير|كثير|قوي|اوي = شويه
  تمن|ثمن كيلو = 0.125 كيلو
  تمن|ثمن (جبنه|لانشون|بسطرمه|لحمه|كبده|سجق|مكسرات|زيتون|حلاوه|لب|سوداني) = 0.125 كيلو $1
  half|quarter|third of? a|an? rack of? = rack
  (half|quarter|third) of? a|an? pound of? = $1 lb
  pound|pounds of = lb
  نص|نصف دسم = قليل الدسم
  half of? a|the? tray|pan|pot of !${IN_A_SMALL_POT} = 2 portions
  third of? a|the? tray|pan|pot of = 1.33 portions
  quarter of? a|the? tray|pan|pot of = 1 portion
  نص|نصف حله|قدر|جدر|طنجره = 2 حصه
  ربع حله|قدر|جدر|طنجره = 1 حصه
  نص|نصف صينيه = 2 حصه صينيه
  ربع صينيه = 1 حصه صينيه
  تلت|ثلث صينيه = 1.33 حصه صينيه
  تلت (معالق|ملاعق|اصابع|ارغفه|حتت|قطع|شرايح|علب|اكياس|اطباق|صوابع|اقراص|اكواب|فناجين|اسياخ|كيزان|*ات) = 3 $1
  (_) الا ربع = 0.75 $1
  (_) الا لقمه|لقمتين|حته|شويه > = 0.85 $1
  < !نفر|حصه|وجبه|طبق|صحن|حبه|قطعه|رغيف (…) واحد|واحده|وحده|one > = 1 $1
  < بيتزا (…)? كامله = 1 بيتزا $1
  and a half|quarter of = ونص
  and a half|quarter > = ونص
  (#) x (_) = $1 $2
  (#|a|an|one) (_) with (_) x (#) > = $1 $2 with $4 $3
  < (…) with (…) x (#) > = $3 $1 with $2
  < (_) and (butter|jam|honey|marmite|marmalade|nutella|hummus) x (#) > = $3 $1 with $2
  < (…) with milk|sugar x (#) = $2 $1 with milk
  < !#|a|an|one|two|three|half (…) x (#) = $2 $1
  ${ATE} (…) x (#) = $2 $1
  x (#) = $1
  (#) out? of|من the|its|اصل? # (slices|pieces|شرايح|سلايس|قطع|حتت) = $1 $2
  حته|قطعه? (جبنه|جبن) (…)? قد|بحجم|حجم ال? كف|كفه ايد|ايدي|اليد? = 45 جم $1 $2
  حته|قطعه? (مكرونه|لازانيا) (…)? قد|بحجم|حجم كف ايد|ايدي|اليد? = 200 جم $1 $2
  حته|قطعه? (…) قد|بحجم|حجم كف|كوتشينه ايد|ايدي|اليد? = 100 جم $1
  < (…) حته|قطعه? قد|بحجم|حجم عقله صباع|صابع|اصبع > = 20 جم $1
  (لب|لوز|سوداني|مكسرات|كاجو|فستق|زبيب) (_)? قد|ملو|ملي|مل كف|كفه ايد|ايدي|اليد? = حفنه $1 $2
  < (…) حته|قطعه? قد|بحجم|حجم كف|كفه ايد|ايدي|اليد? > = 100 جم $1
  عقله صباع|صابع|اصبع (…) = 20 جم $1
  a|an? fist sized|size|piece? piece? of? = 1 cup

  مش|مو|ما|لم|mesh (فاكر*|عارف*|متذكر*|متاكد*|حاط*|عايز*|عاوز*|قادر*|ه*|اكلت|كلت) = لم $1

  // what is in a drink
  (${HOT_DRINK}) (بلبن|باللبن|بحليب|بالحليب)? خفيف|تقيل|ثقيل? سكر (#)? (${SPOONS}) = $1 $2 و $3 $4 سكر
  !#|ب|من|كل|${PARTS}|${ATE} (_) (#|${PARTS})? (${SPOONS}) (كبيره|صغيره)? سكر !${SPOONS} = $1 مع $2 $3 $4 سكر
  !#|a|an|one|two|three|half|of|each|${ATE} (_) (#|a|an|one|two|three|half) (${ENGLISH_SPOONS}) of? sugar !#|${ENGLISH_SPOONS} = $1 with $2 $3 sugar
  مضروب|مضروبه|مضروبين|مخلوط|مخلوطه|مخلوطين في? خلاط|بالخلاط =
  (${HOT_DRINK}) بنعناع|بالنعناع|فتله|اخضر|احمر|ساده|كبير|صغير سكر (#)? (${SPOONS}) = $1 مع $2 $3 سكر
  (${SPOONS}) بن = كوبايه قهوه
  نسكافيه|قهوه 2 في 1 = نسكافيه بلبن
  < (…) سكر في|علي (شاي|قهوه|نسكافيه) = $2 و $1 سكر
  < سكر (…) في|علي (شاي|قهوه|نسكافيه) = $2 و $1 سكر
  < (…) (sugar|sugars|milk|cream|honey) in my|the? (tea|coffee) = $3 with $1 $2
  (tea|coffee|latte|cappuccino|americano) (_)? (#|one|two|three) (sugar|sugars) = $1 $2 with $3 $4
  (tea|coffee) with _ sugar|sugars and milk = $1 with milk and sugar
  (${HOT_DRINK}) (_)? سكر (#) > = $1 $2 مع $3 معلقه سكر
  (${HOT_DRINK}) ب (#) سكر = $1 مع $2 معلقه سكر
  (${HOT_DRINK}) (بلبن|باللبن|بحليب|بالحليب|كشري|فتله|اخضر|احمر|بنعناع|بالنعناع)? (#) سكر = $1 $2 مع $3 معلقه سكر
  < (#) سكر > = $1 معلقه سكر
  < (#|one|two|three) sugar|sugars > = $1 tsp sugar
  milk (#|one|two|three) sugar|sugars > = milk and $1 tsp sugar
  (${OTHER_MILK}) milk (latte|cappuccino|mocha|porridge) = $2 with $1 milk
  (${OTHER_MILK}) milk flat white = flat white with $1 milk
  (oat|almond|soy|soya|coconut) (latte|cappuccino|mocha) = $2 with $1 milk
  (oat|almond|soy|soya|coconut) flat white = flat white with $1 milk
  decaf|decaffeinated (tea|latte|cappuccino|mocha|americano|flat|espresso) = $1
  (شاي|لاتيه|كابتشينو|موكا|اسبريسو) ديكاف = $1
  بحليب|بلبن|بالحليب (${OTHER_MILK}) = مع حليب $1
  قهوه? (موكا|لاتيه|امريكانو) ساقع*|بارد*|مثلج*|متلج* = ايس $1
  < حليب|لبن و قهوه > = قهوه بحليب
  قهوه (اسبريسو|اكسبريسو|لاتيه|كابتشينو|كابوتشينو|موكا|فلات|سبانش) = $1
  (كوبايه|كوب|مج|كاسه|كاس) كاكاو = $1 هوت شوكليت
  (cup|mug) of? cocoa = $1 hot chocolate
  double espresso = 2 espresso
  (قهوه) (ساده|مظبوط|مظبوطه|زياده|سكر|تركي)? دبل|دوبل = 2 $1 $2
  اسبريسو دبل|دوبل = 2 اسبريسو
  دبل|دوبل اسبريسو = 2 اسبريسو
  بسكر دايت|زيرو|لايت|ستيفيا = بدون سكر
  مش بسكر = بدون سكر
  حليب|لبن بالشاي|بشاي|بالقهوه = شاي بحليب
  غير محلاه|محلي = بدون سكر
  غير مملح|مملحه = بدون ملح
  coca|coke|cola|pepsi|كوكاكولا|كوكا|كولا|بيبسي cola|كولا? diet|zero|light|max|دايت|زيرو|لايت|ماكس|بلاك = كولا دايت
  coca|coke|cola|pepsi|كوكاكولا|كوكا|كولا|بيبسي cola|كولا? بدون|no|zero|without سكر|sugar = كولا دايت
  (${SODAS}) اب? ${DIET} = صودا دايت
  !free ${DIET} (${SODAS}) اب? water? = صودا دايت
  (${SODAS}) water ${DIET} = صودا دايت
  sugar free (${SODAS}) water? = صودا دايت

  // sandwiches, meals and what comes with them
  (سندوتش) (…) و (…) بعيش|بخبز سن|فينو|بلدي|شامي|اسمر|بر? > = $1 $2 و $3
  (سندوتش) (_) (_)? و (_) فينو|بلدي|شامي > = $1 $2 $3 و $4
  // the whole loaf is more than a roll or half of one
  رغيفين (${IN_A_LOAF}) = 2 سندوتش كبير $1
  (#) رغيف|ارغفه (${IN_A_LOAF}) = $1 سندوتش كبير $2
  رغيف (${IN_A_LOAF}) = سندوتش كبير $1
  رغيفين (شاورما|كفته|برجر) = 2 سندوتش $1
  رغيف (شاورما|كفته|برجر) = سندوتش $1
  (شاورما) (_)? صاروخ (_)? = $1 $2 $3 كبير
  حواوشي (_)? (نص|ربع|تلت) رغيف = $2 رغيف حواوشي $1
  سندوتشين واحد (${FILLINGS}) و واحد|تاني|اخر? (${FILLINGS}) = سندوتش $1 و سندوتش $2
  سندوتشين (${FILLINGS}) و (${FILLINGS}) !مسلوق*|مهروس*|مشوي* = سندوتش $1 و سندوتش $2
  2|اتنين سندوتش|سندوتشات (${FILLINGS}) و (${FILLINGS}) = سندوتش $1 و سندوتش $2
  (شاي|قهوه|نسكافيه|سلطه|زبادي|شوربه|رز|مكرونه|طاجن) (_)? فيه|فيها = $1 $2 مع
  < (…) (#) (سندوتش|سندوتشات) فينو|بلدي|شامي|سن|عربي|صاج? > = $2 $3 $1
  < (#)? برجر|همبرجر|همبورجر|بيرجر فراخ|دجاج > = $1 زنجر
  < (#)? برجر لحمه|لحم جبن|جبنه|بالجبن|بالجبنه = $1 تشيز برجر
  (#|نص|نصف|ربع)? برجر لحمه|لحم|بيف !دبل|دوبل = $1 همبرجر
  (كبده|لحمه|لحم|كوارع|ريش|موزه|فخد|فخده) غنم = $1 ضاني
  (2|3|4|5|6) توست !بر|بلدي|بني|بريوش (ب*) = $1 توست مع $2
  توستين|توستايتين !بر|بلدي|بني|بريوش (ب*) = 2 توست مع $1
  توستايه (ب*) = 1 توست مع $1
  a? side|order|serving|side of = some
  (sandwich|sub|panini|toastie) on whole? wheat|white|wholemeal|brown|multigrain|sourdough|rye bread|toast? = $1
  on whole? (wheat|white|wholemeal|brown|multigrain|sourdough|rye) bread|toast? = with $1 bread
  topped|dunked|drizzled|sprinkled|smothered|slathered|covered|coated|tossed|dressed|garnished|dipped|marinated with|in = with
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
  هوت دوج (#|واحد)? بعيش|بالعيش|بخبز|بالخبز = $1 سندوتش هوت دوج
  هوت دوج (#|واحد)? في عيش|خبز = $1 سندوتش هوت دوج
  in a? (pitta|pita|baguette) = with $1
  buttered (toast|bread|bagel|bagels|roll|rolls|crumpet|crumpets) = $1 with butter
  (toast|bread|bagel|bagels|roll|rolls|crumpet|crumpets) buttered = $1 with butter
  (egg|eggs) over|sunny easy|medium|hard|side up? = fried $1
  (bacon|ham|steak|turkey) (egg|eggs) = $1 and $2
  peanut|pb butter? and jelly|jam|j !on|sandwich = peanut butter and jam on 2 toast
  peanut|pb butter? and? jelly|jam|j sandwich !on = peanut butter and jam on 2 toast
  pb and jelly|jam|j on = peanut butter and jam on
  peanut|pb butter? and jelly|jam|j sandwich on whole? (wheat|white|wholemeal|brown) bread|toast? = peanut butter and jam on 2 $1 toast
  pbj sandwich? = peanut butter and jam on 2 toast
  (cheese)? omelette|omelet made? with|of|from? (#|two|three|four) egg|eggs = $2 egg $1 omelette
  ham|bacon and cheese (sandwich|sandwiches|toastie|toasties|omelette|quiche|panini|croissant) = cheese $1 with ham
  egg mcmuffin|mcmuffins = english muffin with fried egg and cheese
  (sausage|bacon) mcmuffin|mcmuffins = english muffin with $1
  (sausage|bacon) and? egg mcmuffin|mcmuffins = english muffin with fried egg and $1
  (spinach|pumpkin|mushroom|beef|chicken) and _ (ravioli|tortellini|cannelloni) = $2
  (tuna|chicken|prawn|tofu|beef) (poke) = $2
  (${IN_BREAD}|${WITH_ANOTHER}) and (_) (sandwich|wrap|toastie|omelette) = $1 $3 with $2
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
  وجبه (كنتاكي|بروست|بروستد|كرسبي) (#) (قطع) !!_ = $2 $3 $1 و باكت بطاطس
  نص|نصف وجبه (${BURGERS}) (${BURGERS})? !!بطاطس|فرايز = 0.5 حصه $1 $2 و 0.5 باكت بطاطس
  (بروست|بروستد|كنتاكي) وجبه (#) (قطع) !!بطاطس|فرايز = $2 $3 $1 و باكت بطاطس
  (وجبه|كومبو) (${BURGERS}) (…)? (${SIZE})? > !!بطاطس|فرايز = $2 $3 ${sidesOf('$4')}
  (${BURGERS}) (…)? combo|كومبو|وجبه|meal (${SIZE})? > !!fries|chips|بطاطس = $1 $2 ${sidesOf('$3')}
  (${BURGERS}) (…)? combo|كومبو|وجبه|meal (${SIZE})? (بدون|no|without) the? (_) > = $1 $2 $4 $5 ${sidesOf('$3')}
  (${SIZE}) (${BURGERS}) (…)? meal|combo|وجبه|كومبو > !!fries|chips|بطاطس = $2 $3 ${sidesOf('$1')}

  // dishes
  محشي كوسه|فلفل|بتنجان|باذنجان|كرنب و كوسه|فلفل|بتنجان|باذنجان|كرنب (#) > = $1 محشي مشكل
  محشي كوسه|فلفل|بتنجان|باذنجان|كرنب و كوسه|فلفل|بتنجان|باذنجان|كرنب و كوسه|فلفل|بتنجان|باذنجان|كرنب (#) > = $1 محشي مشكل
  (فراخ|دجاج|بانيه|برجر|زنجر|ستربس) سوبر? كرانشي = $1
  (فلافل|فراخ|دجاج|تونه|حلوم|لحمه) راب = سندوتش $1
  فراخ|دجاج ستروجانوف = بيف ستروجانوف
  بيتزا توست (#)? = $1 توست مع 30 جم موتزاريلا
  (مشروم|باربكيو) صوص = صوص $1
  بينك|وايت|ريد صوص = صلصه
  قرنبيط مشوي*|فرن = قرنبيط مسلوق
  < (كيك|كيكه) شوفان بموز|بالموز? = كيكه موز
  شاورما دجاج|فراخ (…) بدون عيش|خبز = $1 فراخ مشويه
  برجر (لحمه|لحم)? (#)? اطياب|حلواني|امريكانا|كوكي|فرج = $2 برجر بدون عيش
  (فرخه|دجاجه|بيتزا|بطه) (_)? كلتها|اكلتها|خلصتها? كلها = $1 كامله $2
  كماله (عدس|حمص) = 60 جم $1 مسلوق
  (اجنحه|جناح|جناحين|wings) (فراخ|دجاج)? باربكيو|بافلو|سبايسي = $1 $2
  (دنيس|بلطي|قاروص|مكريل|لوت|وقار) مشوي*? سنجاري = $1 مشوي
  كرات (بطاطس|بطاطا) (ب*)? = كروكيت بطاطس
  جلاس|جيلاتي = ايس كريم
  (مياه|ميه|مشروب) غازيه|غازي ${DIET} = كولا دايت
  فيليه او فيش = برجر سمك
  حمص مملح = حمص محمص
  واي بروتين بالميه بلبن|باللبن|بحليب|بالحليب = واي بروتين بلبن
  سندوتشين (شاورما|كفته|بانيه) و بطاطس = سندوتشين $1 و باكت بطاطس
  2|اتنين سندوتش|سندوتشات (شاورما|كفته|بانيه) و بطاطس = 2 سندوتش $1 و باكت بطاطس
  استيك|ستيك فلفل = ستيك
  (شاورما|كفته|كبده|سجق|برجر) (لحمه|لحم|فراخ|دجاج)? كيزر|فينو|صاج|صمون > = سندوتش $1 $2
  (برجر|همبرجر) (لحمه|لحم)? دبل|دوبل بدون عيش|خبز = 2 $1 بدون عيش
  double (burger|cheeseburger|hamburger) no|without the? bun = 2 $1 without bun
  (واي|كازين) بروتين? (سكوب|سكوبين)? بلبن|باللبن|بحليب|بالحليب = $2 واي بروتين مع كوبايه لبن
  < (بيض|اومليت|عجه) (…)? من بيضتين > = 2 $1 $2
  < (بيض|اومليت|عجه) (…)? من (#) بيضات|بيض > = $3 $1 $2
  كسكس بالخضر*|بخضر*|بالخضار|بخضار و (ال*) = كسكس بال$$1
  (فراخ|دجاج) (#)? (قطع)? (مسحب*) !مشوي* = $2 $3 $4
  (حبه|حبتين|حبات) (بطاطس|بطاطا) !محمر*|مقلي*|مشوي*|مسلوق*|حلو* = $1 بطاطس مسلوقه
  welsh rarebit = cheese on toast
  chicken and (vegetable|rice|noodle|leek|mushroom) soup = chicken soup
  garlic|lemon|lime and|& herb|herbs|pepper|garlic (chicken|salmon|cod|prawns|potatoes) = $1
  chilli|lime and lime|chilli (nuts|cashews|peanuts) = $1
  lentil|vegan|veggie bolognese|bolognaise = pasta with 100 g lentils
  bean|chickpea burger = veggie burger
  tofu scramble = tofu
  fruit (scone|scones) = $1
  pepper (slices|strips|sticks) = bell pepper
  (prawn|shrimp|crab) salad = salad with 100 g $1
  pizza hut (_) !pizza = $1 pizza
  a la mode = with ice cream
  wings ,? buffalo = buffalo wings
  pho beef|chicken = pho
  maggi !cube|cubes|stock = instant noodles
  (orange|lemon|blue|red|cherry|grape|berry|tropical) (gatorade|powerade|lucozade|fanta|tango) = $2
  christmas|xmas dinner = roast dinner
  < (#|a)? (bun|buns) > = $1 burger $2
  (nut|nuts) (bar|bars) = granola $2
  lettuce wrap|wraps = lettuce
  الا معلقه|معلقتين|حته|شويه > =
  شقه (${IN_A_LOAF}) = سندوتش $1
  شقتين (${IN_A_LOAF}) = سندوتشين $1
  لفه (فلافل|شاورما) = سندوتش $1
  لفتين (فلافل|شاورما) = 2 سندوتش $1
  عدس ابو جبه = عدس بجبه
  sausage (roll|rolls) (#)? mini|small = $2 small sausage $1
  (فته|شوربه|طاجن|كبسه|مندي) موزه = $1 لحمه
  < (لوبيا|فاصوليا) ناشفه|جافه = $1
  بطاطس حلزوني*|كيرلي = بطاطس محمره
  فته فول = فول و عيش
  // Nobody eats two whole ones.
  < (1|2|3|4|5|6|اتنين|تلات|تلاته|اربع) (فراخ|دجاج) (مشوي*|محمر*|مقلي*|مسلوق*|كنتاكي|بروست)? > = $1 قطع $2 $3
  < (فراخ|دجاج) (مشوي*|محمر*|مقلي*|مسلوق*|كنتاكي|بروست)? (2|3|4|5|6|اتنين|تلاته|اربعه) > = $3 قطع $1 $2
  كرسبي ستربس|استربس|ستريبس = ستربس
  رز? ريزو = رز بسمتي
  قهوه سريعه|سريعة = نسكافيه
  دومينوز|dominos|domino !!بيتزا|pizza|بطاطس|wings|ونجز|عيش|خبز (…) (قطعتين|سلايس) > = $2 بيتزا $1
  ورا عنب = ورق عنب
  (كوبايه|كوب|مج) لبن|حليب و معلقه|معلقتين نسكافيه = $1 نسكافيه بلبن
  معلقه|معلقتين نسكافيه علي|في|مع (كوبايه|كوب|مج) لبن|حليب = $1 نسكافيه بلبن
  (${FISH}) (#|${PARTS})? سمكه = $2 $1
  (${FISH}) سمكتين = 2 $1
  رقاقات|رقاقتين|رقاقه خبز|عيش = خبز رقاق
  كرواتون|كروتون|كروتونز = 15 جم توست
  بطاطسايه مشويه = بطاطس مشويه
  لحمه بالصلصه|بصلصه = لحمه مع صلصه
  مقرمشات = شيبسي
  برجر لحمه? دبل|دوبل بدون جبنه|جبن = برجر دورين
  (بيض|بيضه|جبنه|جبن|تونه|لانشون) (…)? في سندوتش > = $1 $2 و فينو
  كوز (دره|ذره) بالزبده|بزبده = كوز $1 مع زبده
  بطاطس|بطاطسايه مشويه بالجبنه|بجبنه = بطاطس مشويه مع جبنه
  (رغيف|رغيفين|عيش|خبز|شامي|فينو|صمون|توست) فيه|فيها|فيهم (_) = $1 مع $2
  burger king (_) = $1
  lamb|beef kofta|kofte|kebab wrap|wraps|pitta|pita = kofta sandwich
  فطيره بيتزا = بيتزا
  half|a|#? (roasted|red|green|yellow|orange|grilled|sweet|chopped|sliced) pepper !flakes|sauce|corn = $1 bell pepper
  (كباب|كفته|تكه|لحم|لحمه) (_)? (#)? شيش|اشياش > = $3 سيخ $1 $2
  (كباب|كفته|تكه|لحم|لحمه) (_)? شيشين = 2 سيخ $1 $2
  شيش (كباب|كفته|تكه|لحم|لحمه) = سيخ $1
  شيشين (كباب|كفته|تكه|لحم|لحمه) = 2 سيخ $1
  (كوارع|لحمه|لحم|موزه) و شوربتها|شوربته = $1 و شوربه لحمه
  و شوربتها|شوربته|مرقتها|مرقته = و شوربه
  < قطايفه|قطايفايه > = 1 قطعه قطايف
  (لحمه|لحم|كفته|فراخ) بالدمعه|بدمعه = $1 بالصلصه
  بسكوت|بسكويت? شمعدان = ويفر
  (اندومي) (كيس|كيسين) بالخضار|بالفراخ|بالدجاج|بالكاري = $2 $1
  jasmine rice = rice
  (chicken|steak|beef|lamb) and leek|mushroom|ale|kidney|ham|potato|vegetable (pie|pies) = $1 $2
  quarter of? a|the (…)? cake = 2 slices of $1 cake
  third of? a|the (…)? cake = 3 slices of $1 cake
  half a|the (birthday|chocolate|sponge|carrot|lemon) cake = 4 slices of $1 cake
  lentil|lentils curry = dal
  shepards|shepard|sheperds|shephards pie = cottage pie
  new pots = small boiled potatoes
  مرق|مرقه|مرقت (فاصوليا|بزاليا|بازلاء|بسله|سبانخ|لوبيا|بطاطس|بطاطا) = $1
  cooked (oats|oatmeal) = porridge
  (bag|bags|packet|packets|pack|packs) of? (crisps) = small $1 $2
  (bowl|bowls) of? oatmeal = $1 porridge
  (cup|cups) of? oatmeal > = $1 porridge
  (صباع|صباعين|صوابع|اصابع) كرنب|ملفوف = $1 محشي كرنب
  حلي|حلا (كنافه|بسبوسه|بقلاوه|قطايف|لقيمات|مهلبيه|كاسترد|تشيز|ام) = $1
  side (caesar|salad) salad? = small $1 salad
  (spaghetti) with|and (meatballs|shrimp|prawns|chicken) = boiled $1 with $2
  (pasta|spaghetti) with|and (pesto|butter|garlic|olive) = boiled $1 with $2
  طاجن|صينيه بطاطس بالفرن = صينيه بطاطس
  طاجن|صينيه بطاطس في? فرن? = صينيه بطاطس
  سمك في? فرن|بالفرن مع|و بطاطس = صينيه سمك بالبطاطس
  (فرن|بالفرن) مع|و بطاطس > = $1 مع بطاطس بالفرن
  (مكرونه) (…)? (ني|نيه|ناشف|ناشفه) بصلصه|بالصلصه = $1 $2 $3 مع صلصه
  (رغيف|عيش|خبز|فينو|سندوتش|بطبوط|كرواسون|توست) (_)? محشي|محشيه (_) = $1 $2 ب $3
  كوب كيك = كب كيك
  ~صوص|صلصه احمر|حمرا|حمراء = ~صلصه
  ~ارنب = ~ارانب
  شوربه (ال*) = شوربه $$1
  tomato pasta = pasta
  (فراخ|دجاج|صدور) بنيه = $1 بانيه
  (بسكوت|بسكويت|بقسماط|كيك|كيكه|كحك|قرص|فايش|شابوره) (…)? بالشاي|بشاي > = $1 $2 , شاي
  كعك|كعكه (شوكولاته|فانيليا|برتقال|جزر|ليمون|موز) = كيكه $$1
  عصيده شوفان = شوفان
  (لحم|لحمه) بقري|عجل|غنم|ضاني مفروم|مفرومه = لحمه مفرومه
  مثلجات = ايس كريم
  ايس كريم (_)? كرتين|كرتان = بولتين ايس كريم $1
  قرص|قرصه بالعجوه|بعجوه !# = 1 كحك محشي
  قرص|قرصه بالعجوه|بعجوه (#) = $1 كحك محشي
  قرصين|قرصتين بالعجوه|بعجوه = 2 كحك محشي
  (زبادو|اكتيفيا|دانيت) مشمش|خوخ|فراوله|توت|مانجو|مانجا|موز|اناناس = $1
  (دبوس*|ورك*|صدر|صدور|جناح*|اجنحه) (فراخ|دجاج) في? فرن|بالفرن = $1 $2 مشويه
  (فراخ|فرخه|دجاج) في? فرن|بالفرن بالبطاطس|بطاطس (نص|نصف|ربع) > = $2 فرخه مع بطاطس بالفرن
  (كيك|كيكه) عسل|بالعسل = $1
  (تورته|كيكه|كيك|جاتوه) عيد ميلاد = $1
  تشيز كيك توت|لوتس|اوريو|كراميل|مانجو|مانجا|بلوبيري = تشيز كيك
  ياميش = مكسرات
  lemon drizzle cake? = lemon cake
  (_) and basil|coriander|thyme|ginger|garlic|herb soup = $1 soup
  عصير جهينه|لمار|بيتي|مراعي|بست|راني|كارتونه (_) = علبه عصير $1
  حليب|لبن نيدو = حليب
  yorkshire pud|puds = yorkshire pudding
  (slice|slices) of? (beef|lamb) > = $1 roast $2
  (slice|slices) of? turkey > = $1 smoked turkey
  كفته بطحينيه|بالطحينيه = كفته بالطحينه
  طرشي|مخلل (خيار|لفت|جزر|بتنجان|باذنجان|ليمون|فلفل) = $1 مخلل
  < طاجن (…) (نص|ربع|تلت) طاجن > = $2 حصه طاجن $1
  سلته (خضر*|تونه|زبادي|سيزر|فواكه|طحينه) = سلطه $1
  بخل تفاح = مع معلقه خل تفاح
  < onion > = onions
  < صوص|صلصه مشروم|فطر > = صوص ابيض
  (ستيك|لحمه|فيليه|فراخ|دجاج) بصوص|بصلصه مشروم|فطر = $1 مع صوص ابيض
  (pasta|spaghetti) with mushroom sauce = white sauce mushroom pasta
  < mushroom sauce > = white sauce
  (سلمون|salmon) تيرياكي|ترياكي|teriyaki = $1
  teriyaki salmon = salmon
  كورن بيف = بلوبيف
  cheese|cream (crackers|cracker) = $1
  super noodles = instant noodles
  bourbon (biscuit|biscuits|cream|creams) = chocolate cream biscuits
  veggie (mince|nuggets|meatballs) = vegan $1
  (${SPOONS}) (كبيره|صغيره)? طحينه !بعسل = $1 $2 طحينه خام
  محلاه =
  (بيبسي|كولا|كوكاكولا|سفن|فانتا|ميرندا|سبرايت) زجاج = ازازه صغيره $1
  ben and jerry|jerrys s? = ice cream
  ice cream cookie dough = ice cream
  cookie dough ice cream = ice cream
  tub|pint of? (_)? ice cream = 350 g $1 ice cream
  small|little|mini tub of? (_)? ice cream = small $1 ice cream
  root|ginger beer|ale = cola
  tatties = potatoes
  (skewer|skewers) of? chicken = chicken $1
  علي*? تقليه|بالتقليه زياده? =
  roasties = roast potatoes
  yorkies = yorkshire puddings
  لحمه|لحم ${WITH_RICE} بدون رز|ارز = لحمه مشويه
  (${WITH_RICE}|برياني|مجبوس|مكبوس|شاورما) لحمه|لحم بدون رز|ارز|خبز|عيش = لحمه مشويه
  (${WITH_RICE}|برياني|مجبوس|مكبوس|شاورما) دجاج|فراخ? بدون رز|ارز|خبز|عيش = فراخ مشويه
  سلطه بسيطه? من (_) = سلطه $1
  fried in|with olive|vegetable|corn|sunflower|little? oil = fried
  chicken 65 = crispy chicken
  (بسله|بازلاء) بالجزر|بجزر !!لحم*|فراخ|دجاج = $1 بدون لحمه
  بيض|بيضه (#) (اومليت|عجه|عيون|omlet|omelette) = $1 بيض $2
  رز? (${WITH_RICE}) دجاج|فراخ|بالدجاج|بالفراخ (نص|نصف|ربع) دجاجه|حبه? = $2 دجاجه $1
  ربع دجاجه|دجاج|فراخ|فرخه (${WITH_RICE}) = طبق $1 دجاج
  (${WITH_RICE}) ربع دجاجه|فرخه = طبق $1 دجاج
  (${WITH_RICE}) نص|نصف دجاجه|فرخه = طبق كبير $1 دجاج
  نص|نصف دجاجه|دجاج|فراخ|فرخه (${WITH_RICE}) = طبق كبير $1 دجاج
  (سيخ|سيخين|اسياخ) فراخ|دجاج|فرخه > = $1 شيش طاووق
  (كوبايه|كوب|كاس|كاسه) ليمون|ليمونه = $1 عصير ليمون
  (كوبايه|كوبايتين|كوبايات|كاس|كاسه|كاسين|كاستين) (مانجا|مانجو|مانجه|برتقال|برتقان|فراوله|جوافه|قصب|رمان|تفاح|اناناس) !مقطع*|مكعبات|شرايح = $1 عصير $2
  عصر (مانجا|مانجو|برتقال|برتقان|ليمون|فراوله|جوافه|تفاح|قصب|رمان|بطيخ|كوكتيل|جزر) = عصير $1
  لقمه قاضي = زلابيه
  صوابع|اصابع زينب = بلح الشام
  مشكل (كباب|كفته|طرب|ريش|شيش) و كباب|كفته|طرب|ريش|شيش = مشكل مشاوي
  رز? ${WITH_RICE}|برياني رز? بدون دجاج|فراخ|لحمه|لحم = رز بسمتي
  ${SPOONS_BEHIND}
  بزيت|بالزيت (زيتون|حار|دره|عباد|سمسم) (#)? (${SPOONS}) (كبيره|صغيره)? > = مع $2 $3 $4 زيت $1
  // In a row they are two foods, though some dish has both in its name.
  (لبن|حليب) (موزه|موزتين|تفاحه) = $1 , $2
  (شاي|قهوه|نسكافيه) (بسكوت|بسكويت|بقسماط|كيك|كحك) = $1 , $2
  سمك جمبري = سمك , جمبري
  طعميه|فلافل فول = طعميه , فول
  فلافل حمص = فلافل , حمص
  ~جبنه|جبن بيض = ~جبنه , بيض
  فول جبنه|جبن = فول , جبنه
  < رز (سمك|كبده|محشي) = رز , $1
  < محشي (فراخ|بط|بطه|لحمه|كباب) = محشي , $1
  // A stuffed bird is no dish of stuffed vegetables.
  (بطه|وزه|فرخه|دجاجه) محشيه (رز|ارز|فريك|مرته|بصل) = $1 و 100 جم $2
  < (عيش|خبز) (فول|كفته|كبده|سجق|جمبري|حواوشي) = $1 , $2
  سندوتش (_) سندوتش = سندوتش $1 , سندوتش
  كريب شاورما|كفته|سجق|زنجر = كريب
  beans toast = beans , toast
  (رز|ارز|مكرونه) سلطه (فراخ|دجاج|لحمه|سمك|كفته|كباب) = $1 , سلطه , $2
  < توم|ثوم > = توميه
  !بطاط*|بروست*|بانيه|بيض*|بتنجان|باذنجان|بيتزا|برجر (ب*) و ثوم|توم = $1
  (اندومي|نودلز|شعريه) بالخضار|بخضار|بالدجاج|بالفراخ|بالكاري = $1
  (اندومي) خضار|لحمه|لحم|جمبري !سوتيه|مشوي*|مسلوق*|مقلي* = $1
  (تودو|هوهوز) فراوله|شوكولاته|كراميل|فانيليا|بندق|كاكاو = $1
  (مولتو) فراوله|شوكولاته|كراميل|فانيليا|بندق|كاكاو|جبنه|جبن = $1
  (فيروز|بيريل|فانتا|ميرندا|شويبس) تفاح|اناناس|رمان|خوخ|ليمون|مانجا|مانجو|توت|فراوله|كمثري|برتقان|برتقال = $1
  (شيبسي|شيبس) (جبنه|جبن) متبله = $1 $2
  pot noodle|noodles = instant noodles
  edamame bean|beans = edamame
  < wedges > = potato wedges
  < a? few|some|handful|portion of? wedges > = potato wedges
  (packet|pack|bag) of? cheese|salt|ready and? onion|vinegar|salted > = $1 flavoured chips
  easter egg = 150 g chocolate
  creme egg|eggs = 40 g chocolate
  !pea|peanut nut butter = almond butter
  rye crispbread|crispbreads = crispbread
  chilli|chili flakes|flake|powder =
  chilli|chili oil = oil
  lamb|mutton (bhuna|madras|jalfrezi|dopiaza|dhansak|balti|korma|vindaloo) = lamb curry
  lemon (chicken|salmon|fish|cod) = $1
  (beef|chicken|prawn|pork|tofu) and _ stir fry = $1 stir fry
  king|tiger|jumbo (prawn|prawns|shrimp|shrimps) = $1
  (duck|goose) breast|breasts|leg|legs = $1
  dairylea|laughing cow? triangle|triangles = cheese triangle
  jelly baby|babies|beans|bears = gummies
  (caramel|vanilla|hazelnut) syrup = 20 g pancake syrup
  (#|a|one|two) pump|pumps of? caramel|vanilla|hazelnut|sugar? syrup? = $1 small spoon pancake syrup
  a? mouthful|mouthfuls of = 1 bite
  sweet? (${VEGETABLES}) and (_) (curry|stew|risotto|bake|dahl|dal|tagine) = $2 $3
  in|with black|yellow bean sauce =
  crunchy nut cornflakes|cornflake|corn flakes? = corn flakes
  eton mess = strawberries with 60 g heavy cream
  (chicken|beef|turkey) shawarma wrap|wraps|roll|pitta|pita = $1 shawarma
  lamb|mutton shawarma|doner wrap|roll|pitta|pita|sandwich? = beef shawarma
  شاورما ضاني|غنم = شاورما لحمه
  bread stick|sticks = breadsticks
  instant noodles chicken|beef and mushroom|tomato = instant noodles
  chicken|beef and mushroom|tomato instant noodles = instant noodles
  (noodles|bar|bars|shake|crisps) _ flavour|flavor|flavoured|flavored > = $1
  chicken|beef|prawn|shrimp|vegetable|curry flavour|flavor|flavoured|flavored (instant|noodles) = $1
  ~زبده فول !سوداني = ~زبده فول سوداني
  < the? garlic > = garlic sauce
  لبن حامض = لبن رايب
  عيش|خبز محمص > = توست
  !وجبه|كومبو|فراخ|دجاج (_) ${RESTAURANTS} (#) (قطع|piece|pieces) = $1 $2 $3
  من? بابا جونز =
  (تويستر|زنجر|ناجتس|ستربس|مسحب*|برجر|بطاطس) ${RESTAURANTS} = $1
  ديك رومي (شريحه|شريحتين) = $1 رومي مدخن
  ديك رومي (#) (شرايح) = $1 $2 رومي مدخن
  سندوتش رومي مدخن = سندوتش رومي مدخن بالجبنه
  !${ATE}|وجبه|من (_) من|from ${RESTAURANTS} > = $1
  من|from|at|a? ${RESTAURANTS} s? (#)? (قطع|piece|pieces)? !#|قطع|قطعه|قطعتين|piece|pieces (_) = $1 $2 $3

  // what says nothing of the food
  اكتر|اكثر|اقل من =
  more|less than =
  حوالي|تقريبا|يجي|يجوا|يعني|كده|كدا|بس|فقط|لوحده|لوحدها|النهارده|امبارح|الصبح|بليل|بالليل|بتاعي|بتاعتي =
  about|around|roughly|approx|approximately|maybe|probably|perhaps|possibly|just|only|almost|today|yesterday =
  < !قلايه|كوبايه|كبايه|شوايه (بيضه|تمره|لوزه|*ايه) = 1 $1
  ${ATE}|واكل|كان !قلايه|كوبايه|كبايه|شوايه (بيضه|تمره|لوزه|*ايه) = 1 $1

  // what somebody did says nothing of the food
  بدون|without > =
`);
