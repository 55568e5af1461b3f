/*
 * Holds the wording tables that turn the ways people tell of a meal, in Arabic and in English,
 * into plainer words for its foods and amounts. SPELLINGS gathers variants under one spelling. The
 * three Sayings tables hold a rule a line, a pattern left of the equals sign and its rewriting
 * right of it, where $1 puts back what the first bracketed part caught. SAID_AS_ONE is for phrases
 * that must stay whole, TALK for what stands beside the food, and PLAIN_WORDS for the wording left
 * by then. No phrase is matched here: the tables are built once, when the module loads, so a word
 * list must be declared above the table it is spliced into.
 */
import { meanings, type Sayings, sayings } from './sayings';
import { DISHES, GRILL_PLATES } from './sayings-of-dishes';
import { DRINKS } from './sayings-of-drinks';
import { BURGER_MEALS, SANDWICHES } from './sayings-of-sandwiches';
import { SWEETS } from './sayings-of-sweets';
import {
  ATE,
  BIRDS,
  BREADS,
  DIET,
  FLAVOURED,
  HOT_DRINK,
  IN_BREAD,
  PARTS,
  PEOPLE,
  SHARED,
  SIZE,
  SPOONS,
} from './spoken-words';

/**
 * Spliced without brackets into two rules of TALK for hot drinks, so it takes no number of its
 * own. Bracketing it there would shift $3 and $4, which hold the spoon and its size. With no spoon
 * told, the sweet word itself is replaced by بسكر: a hot drink followed by "بلبن محلي" comes out
 * as that drink with "بلبن بسكر". A word added here changes hot drinks only. The rule for juice
 * and lemonade writes out its own shorter list and drops the word instead, because the usual glass
 * of those has sugar in it already. Masculine and feminine forms are listed separately.
 */
const SWEETENED = 'محلي|محلاه|محلايه|محليه|متحلي|متحليه|مسكر|مسكره|حلو|حلوه';

/** Who can't have them has to see them. */
const NUTS = 'almond|pecan|walnut|pistachio|hazelnut|nut';
/**
 * A second flavour before "and" must not become a second food. With "muffin" as the flavoured
 * thing, "raspberry and white chocolate muffin" catches chocolate as $1 and muffin as $2, and
 * "chocolate muffin" is left; raspberry is matched without brackets and dropped. Each word of NUTS
 * is in this list too, which is why the rule for nuts stands above that one: "almond and cherry"
 * keeps its nut as "with 10 g almond" instead of losing it. In the rules for a drink beside
 * something eaten, the flavour caught from this list goes with the drink, behind the comma.
 */
const FLAVOURS =
  'chocolate|caramel|toffee|lemon|lime|orange|ginger|raspberry|strawberry|blueberry|cherry|blackcurrant|apple|banana|mango|passionfruit|peach|pear|almond|pecan|walnut|pistachio|hazelnut|coconut|cinnamon|vanilla|mint|date|fruit|nut|poppy|honey|fudge|berry|pineapple|cranberry|apricot|elderflower|rhubarb|carrot';

/** "كريب فراخ وموتزاريلا نصه" is half of the crêpe, and no half of its cheese. */
const PART_OF_IT_ALL = ['نص', 'ربع', 'تلت']
  .flatMap((part) => [
    `< (…)? (سندوتش|كريب|بيتزا|فطيره) (…) و !بطاطس|سلطه|عصير|بيبسي|كولا|شاي (_) ,? ${ATE}? ${part}ه|${part}ها بس|فقط? > = ${part} $2 $3 و $4`,
  ])
  .join('\n');

/**
 * Vegetables and leaves that are told as kinds of محشي. The rule with "من كل" puts the list in
 * brackets twice and gives both kinds the same count: "محشي كوسه و فلفل 3 من كل نوع" has كوسه as
 * $1, فلفل as $2 and 3 as $3, and becomes "3 محشي كوسه و 3 محشي فلفل". Each entry is a single
 * word, since a space would begin the next part of a pattern. That is why ورق stands here without
 * عنب, which MIXED_STUFFED allows for as an optional word of its own. Words with two spellings,
 * such as كوسه and كوسا, need both.
 */
const STUFFED = 'كوسه|كوسا|بتنجان|باذنجان|فلفل|كرنب|ورق|طماطم|بصل|خس';
/**
 * Makes four rules, one for each length of list from four kinds down to one, and joins them with
 * line breaks because the table takes a rule a line. "محشي مشكل من كوسه و فلفل و ورق عنب" fits the
 * rule for three kinds and becomes just "محشي مشكل", so the vegetables are not counted as plates
 * beside it. The longest list comes first for a reason: these patterns aren't tied to the end of
 * the phrase, so the rule for one kind also fits the beginning of a longer list and would leave "و
 * فلفل" standing as another food. Nothing is caught in brackets, as the result is the same for
 * each length.
 */
const MIXED_STUFFED = [4, 3, 2, 1]
  .map((kinds) => `محشي مشكل|ميكس من? ${Array(kinds).fill(`${STUFFED} عنب?`).join(' و ')} = محشي مشكل`)
  .join('\n');

/**
 * Cuts that are dropped when they are told of one of BIRDS, which are known only as a whole. The
 * list stands without brackets in those rules, so $1 and $2 stay free for the bird and for a count
 * or a word about it; a number before the cut becomes that many حصه of the bird. Where the cut
 * comes behind the bird, the rule refuses a following فراخ, دجاج or رومي, because the cut then
 * belongs to that next bird. Chicken has rules of its own that keep the cut. Duals such as وركين
 * aren't listed here, as their rule has to write the 2 itself.
 */
const CUTS = 'ورك|صدر|صدور|دبوس|جناح|فخد|فخده|فخذ';

/**
 * Dishes for which "for four" tells how many the dish serves. The list is needed where nothing
 * else in the phrase shows that it was shared; the rules with "i had half" behind a comma take a
 * dish of any name. A whole one counts as the eater's share, so "a vegetable lasagne for six" is
 * "1 portion vegetable lasagne". With a part told, the number served is divided: for half of a
 * beef lasagne for 4, the rule catches beef, lasagne and 4, and writes 4/2 portions, which is two.
 * A dish added here changes both readings. Both lasagne and lasagna are listed, as either may be
 * typed.
 */
const BAKED = 'lasagne|lasagna|pie|casserole|gratin|crumble|moussaka|stew|curry|chilli|paella';

/**
 * Flavours that mean ice cream when only a scoop of them is told; by itself such a word could name
 * a fruit or a drink. "2 scoops of mango" becomes "2 scoops mango ice cream", with the 2 left in
 * place before the match. Of two flavours, the second is matched without brackets and dropped, so
 * "scoops of vanilla and chocolate" stays one food under its first flavour. The rules step aside
 * where "ice" follows, which would otherwise be said twice, and the one for a single flavour also
 * before protein, whey, powder or shake, where the scoop is of powder. Its refusal of "and" leaves
 * pairs to the rule above it.
 */
const SCOOPED = 'vanilla|strawberry|chocolate|pistachio|caramel|mango|lemon|coffee|hazelnut|raspberry';

/**
 * Small numbers from two up, as digits and as words. One is left out on purpose: in the rule for
 * eggs with a single yolk the rest become $1-1 egg whites, so 5 eggs give 1 egg and 4 whites,
 * while 1 would leave none. Rules that make sense for one, such as "and a half", put it in front
 * themselves, and those for people sharing a dish add 8. Several right sides reckon with the word
 * as it was caught, so "three and a half" becomes three+0.5; a number word added here must be one
 * that such a sum can read.
 */
const FEW = '2|3|4|5|6|two|three|four|five|six';

/** "A quarter of a lasagne for 4" is one portion of it, and so is what each of the four had of "a lasagne for 4". */
const PART_OF_A_DISH_FOR = Object.entries({ half: 2, third: 3, quarter: 4 })
  .flatMap(([part, share]) => [
    `< (…) ,? family? size|sized? ,? serves|feeds (${FEW}|8|eight) people? , ,? i? had|ate|took a? ${part} > = $2/${share} portions $1`,
    `< (…) for (${FEW}|8|eight) people? , i? had|ate|took a? ${part} > = $2/${share} portions $1`,
    `a? ${part} of? a|an|the family? size|sized? (…)? (${BAKED}) for (${FEW}|8|eight) people? > = $3/${share} portions $1 $2`,
    `a? ${part} of? a|the dish|tray|pan|pot for (${FEW}|8|eight) people? > = $1/${share} portions`,
  ])
  .join('\n');

/**
 * Exceptions to the rule in PLAIN_WORDS that reads half of a tray, pan or pot as 2 portions. That
 * rule means a pot somebody cooked in, reckoned at four portions: a quarter of it is 1 and a third
 * is 1.33. "Half a pot of stew" therefore becomes "2 portions stew", while half a pot of yogurt is
 * half of a small tub and has to keep its own words. The check is on the word right behind "of",
 * which is why plain, natural and greek are listed beside the foods: in "half a pot of greek
 * yogurt" that word is greek. Both yogurt and yoghurt are needed.
 */
const IN_A_SMALL_POT =
  'plain|natural|greek|yogurt|yoghurt|skyr|hummus|houmous|custard|cream|noodles|jam|honey';

/** What is cut in pieces for once; a pizza and a cake have slices that are known. */
const CUT_UP =
  'quesadilla|pie|quiche|lasagne|lasagna|tart|sandwich|wrap|flatbread|omelette|frittata|naan|baguette';

/** Words that are written in many ways. */
export const SPELLINGS = meanings(`
  عصير: عصاير نكتار;
  قهوه: قهوتي;
  حبات: وحدات; فشار: بوبكورن; باللحمه: بلحمه; برتقال: برتقان; فستق: بستاشيو بيستاشيو; بولتين: بوليتين; سكرامبل: اسكرمبل سكرمبل اسكرامبل; مع: ويا وياه وياها وياهم;
  نص: نصايه;
  جيلاتي: جلاتو جيلاتو جيلاطي;
  small: wee sm sml;
  soup: soups;
  pasty: pasties;
  كشري: كوشري كشرى;
  كوبايه: كوبايتي كوبايت كوبيه كبيه كباييه;
  شوكولاته: شكلاطه شكولاطه شوكلاطه شكلاته شوكلاته شيكولاته شيكلاته;
  لقمه: قطمه عضه;
  لقمتين: قطمتين عضتين;
  لقم: قطم عضات;
  رشه: نتفه نقطه;
  كمثري: كمتري كمتره كمثره;
  رغيفين: رجيفين;
  سندوتش: سندوشت ساندوشت سندوتس سندوتج سدنوتش ساندوتش ساندويتش ساندويش ساندوش سندويتش سندويش سندوش سندويشه ساندويشه ساندويتشه صندوتش صاندوتش صندويتش;
  سندوتشات: ساندوتشات ساندويتشات ساندويشات سندويتشات سندويشات;
  سندوتشين: ساندوتشين ساندويتشين ساندويشين سندويتشين سندويشين سندويشتين ساندويشتين;
  معلقه: معلاقه معلجه ملعجه معلئه ملعئه;
  بالرز: برز بارز;
  مشويات: مشاوي;
  زلابيه: زلبيا زلبيه;
  بالساكارين: بسكرين بالسكرين;
  جمبري: شريمب شرمب شريمبس;
  بالجمبري: بالشريمب بالشرمب بالشريمبس;
  حبات: واحدات;
  رز: روز;
  فينو: فنو;
  بيريل: بيرل;
  about: bout abt abut arround aproximately aprox;
  بقسماط: بقسومات بقسمات بقصمات بوقسمات بقصماط;
  espresso: expresso;
  whole wheat: wholewheat;
  ice cream: icecream gelato;
  cookies: cookys;
  cauliflower: cauliflour;
  plate: plateful;
  plates: platefuls;
  bowl: bowlful;
  bowls: bowlfuls;
  mug: mugful;
  bite: forkful;
  bites: forkfuls;
  معالق: معالج;
  شوربه: شوربتي حساء شربه الحساء الشربه;
  سلطه: سلطتي سلطتها سلطته شلاده شلاضه;
  كبير: الكبير جامبو جمبو jumbo;
  كبيره: الكبيره;
  صغير: زغير الزغير الصغير صغنن صغنون صغيور;
  صغيره: الصغيره صغننه صغنونه صغيوره صغننين صغنونين;
  وسط: الوسط وسطايه وسطانيه;
  في: ف;
  ورك: اوراك وراك;
  برجر: برغر برقر بيرجر;
  همبرجر: همبرغر همبرقر هامبرجر هامبرغر هامبورجر هامبورغر همبورجر;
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
  سبرنج: اسبرنج اسبرينج سبرينج سبرينغ سبرنغ سبرنق سبرينق;
  قد: اد;
  دمبلنج: دامبلينج دمبلينج دامبلنج;
  زبادي: زبدي زباد;
  رغيف: رغيفا رجيف;
  ارغفه: ترغفه رغفه رغفان;
  اقراص: قراص تقراص;
  مانجو: منجه منجا منجو منغا;
  بالمانجو: بالمنجه بالمنجا بالمنجو;
  سوسيس: صوصيص سوسس صوسيس سوصيص;
  زيتون: زتون زيتونات زتونات زتونه;
  tomatoes: toms;
  potato: potatoe spud;
  potatoes: potatos spuds;
  broccoli: tenderstem;
  coffee: coffe cofee coffie cofffee cooffee;

  quarter: quater;
  honey: hunny huney honny;
  loaves: loafs;
  half: hal haf hlaf hafl;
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
  large: lge lrg lg;
  النهارده: انهارده انهرده نهارده;
  toast: toste tost;
  slices: slises slicies slc slcs;
  chicken: chk chkn;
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
  مكرونه: بينا فيتوتشيني فيتشيني فوتشيني فتوتشيني لينجويني تالياتيلي فوسيلي;
  with: w;
  chocolate: choc choccy;
  omelette: omlette omlet omellette omelete omlete;
  linguine: linguini fettuccine fettucine fetuccine tagliatelle penne fusilli rigatoni farfalle orecchiette;
`);

/**
 * What is one, though it is said in several words: "one and a half", "fruit and nut bar". It is read before an "and" or a
 * number in it could part or count the foods.
 */
export const SAID_AS_ONE: Sayings = [
  ...BURGER_MEALS,
  ...GRILL_PLATES,
  ...sayings(`
  chicken|turkey sausage|sausages !roll|rolls|sandwich|pizza|pasta = chicken frankfurters
  كبده|كبد و قوانص (فراخ)? بالعيش|بعيش|بالخبز = كبده و قوانص و عيش
  كباب|كفته و كفته|كباب بالعيش|بعيش|بالخبز = كباب و كفته و عيش
  شاورما (لحمه|لحم|فراخ|دجاج)? فته = فته شاورما $1
  // theirs are small
  (cheeseburger|cheeseburgers|hamburger|hamburgers) from|at? mcdonalds|mcdonald = small $1
  (cheeseburger|cheeseburgers|hamburger|hamburgers) (……) from|at mcdonalds|mcdonald = small $1 $2
  mcdonalds|mcdonald (cheeseburger|cheeseburgers|hamburger|hamburgers) = small $1
  (تشيز)? برجر من? ماك|ماكدونالدز > = $1 برجر صغير
  // what is sold as one at night
  chicken kebab from|at the|a|my? kebab? shop|takeaway|takeout|van|place = chicken shawarma
  (kebab|kebabs) from|at the|a|my? kebab? shop|takeaway|takeout|van|place = doner kebab
  (kebab|kebabs) with|and|,? chilli|chili|garlic sauce|mayo = doner kebab
  < a|one? (kebab) and|with|, chips = doner kebab and fries
  و سوتيه > = و خضار سوتيه
  non alcoholic|alcohol beer|beers = malt drink
  alcohol free beer|beers = malt drink
  بيره من? غير|بدون|بلا كحول = مشروب شعير
  turkey|chicken|halal ham = smoked turkey
  beef ham = pastrami
  // "penne" is written so too
  مكرونه كولادا = بيناكولادا
  ,? thin|thick|deep|stuffed crust =
  in? a? small|large? tupperware =
  // so many breads, each with some of it
  < رغيف بالبيض|ببيض (#) > = رغيف مع $1 بيض
  < عيش? (توست|فينو|كرواسون|وافل|رغيف) !بالبيض (بال*) (#) > = $3 $1 $2
  < عيش? توست قطعتين|شريحتين (بال*) > = 2 توست $1
  < عيش? (توست|فينو|كرواسون|وافل|رغيف) (بال*) (رومي|شيدر|بيضا|فلمنك|موتزاريلا|قديمه|كيري|لايت|ابيض|اسود|تركي) (#) > = $4 $1 $2 $3
  // half of what one usually has, and no half of one
  < (_) (_)? (نص|نصف|ربع|تلت) كميه|الكميه|الحصه > = $3 حصه $1 $2
  (half|quarter|third) of my !pizza|lunch|dinner|breakfast|meal|food|plate|bowl|box|sandwich|portion|fries|it (_) (_)? > = $1 a serving of $2 $3
  (شوربه|مربي) زياده|دايت|لايت > = $1
  هوت دوج زياده|دايت|لايت > = هوت دوج
  (سمك|فراخ|لحمه|دجاج) (مشوي*|مسلوق*) دايت = $1 $2
  < ام علي مرتين = 2 ام علي
  ليا|لي|ليه و ${PEOPLE.replace(/(?<=^|\|)(?=[\u0600-\u06ff])/g, 'ل')} = بيني و بين صاحبي
  في البيت|الشغل|المطعم (#) (جم|جرام|غرام) (ب*) = $1 $2 $3
  فطير|فطيره بالجبنه و سجق|بسطرمه|لانشون|لحمه > = فطيره مشكل
  من غيط|جنينه =
  < (فول|طعميه|بطاطس|بيض|كبده|سجق) و (بتنجان|باذنجان|طعميه|بطاطس|بيض|سلطه) في رغيف واحد? > = سندوتش $1 مع 40 جم $2
  بان كيك موز|بالموز و شوفان|الشوفان|بالشوفان = بان كيك شوفان
  بان كيك شوفان|الشوفان|بالشوفان و موز|الموز|بالموز (#)? (قطع|قطعه|حبات)? > = $1 $2 بان كيك شوفان
  بان كيك شوفان|الشوفان|بالشوفان و بيض|البيض و موز|الموز (#)? (قطع|قطعه|حبات)? > = $1 $2 بان كيك شوفان
  (زبادي) (يوناني|لايت)? و جرانولا > = $1 $2 مع 35 جم جرانولا
  (كريم|جيلاتي|جلاتي) (مانجا|مانجو|فراوله|شوكولاته|فستق|توت) و لبن|حليب > = $1 $2
  اومليت|عجه (#) بياض بيض? و (#) كامل|كاملين|كامله = $1 بياض بيض و $2 بيض مقلي
  (#) بياض بيض? و (#) كامل|كاملين|كامله (اومليت)? = $1 بياض بيض و $2 بيض
  عسل اسود? و طحينه = عسل بطحينه
  طحينه و عسل اسود? !ابيض|نحل = عسل بطحينه
  بعسل|بالعسل اسود? و طحينه = مع عسل بطحينه
  بطحينه|بالطحينه و عسل اسود? !ابيض|نحل = مع عسل بطحينه
  < (طبق|صحن)? كبد|كبده و قوانص > = $1 كبده بالقوانص
  // the crust of a loaf is a small one
  (رغيف|رغيفين|فينو|عيش|خبز) (_)? من غير لبابه|لباب|لب = $1 $2 صغير
  (رغيف|رغيفين|فينو|عيش|خبز) (_)? بدون|بلا لبابه|لباب|لب = $1 $2 صغير
  sweet potato mash = mashed sweet potato
  مشكل محشي = محشي مشكل
  صدور رومي = صدر ديك رومي
  عدس (احمر|اصفر|بجبه)? شوربه = شوربه عدس
  سندوتش (_) (صغير|كبير|وسط) و واحد (كبده|سجق|فول|طعميه|فلافل|بطاطس|بيض|جبنه|كفته|تونه|شاورما) = سندوتش $1 $2 و سندوتش $3
  (نص|نصف|ربع)? كوب|كوبايه (لوز|كاجو|فستق|بندق|سوداني) و (لوز|كاجو|فستق|بندق|سوداني|زبيب) = $1 كوب مكسرات
  محشي (${STUFFED}) و (${STUFFED}) (#) من كل واحد|واحده|نوع|صنف = $3 محشي $1 و $3 محشي $2
  // which vegetables it was of, and no plates of them beside it
  ${MIXED_STUFFED}
  kids|childrens|childs portion of? (…) and chips|fries = small $1 and small fries
  مكرونه|معكرونه بالبشاميل و لحمه|اللحمه|لحم مفرومه|المفرومه? = مكرونه بشاميل
  لبن|زبادي|ياغورت دانون? للشرب = زبادو
  (سندوتشين|سندوتشات) من (_) و (_) = $1 $$2 و $$3
  سندوتشين شاورما (لحمه|لحم|فراخ|دجاج) و (لحمه|لحم|فراخ|دجاج) = 1 سندوتش شاورما $1 , 1 سندوتش شاورما $2
  // the half is of the bread, and not of what is with it
  (رغيف|رغيفين|سندوتش|سندوتشين|طبق|توست|فينو) و (نص|نصف|ربع|تلت) (ب*) = $1 و$2 $3
  // a cut of a bird and half of one more
  (صدر|ورك|دبوس|جناح|فخد) و (نص|نصف) (${BIRDS}|فراخ|فرخه|دجاج|دجاجه)? = 1.5 $1 $3
  // what became of it says how it was made
  (_) سلقته|سلقتها|سلقتهم|سلقناه|سلقناها|سلقناهم = $1 مسلوق
  (_) شويته|شويتها|شويتهم|شويناه|شويناها|شويناهم = $1 مشوي
  (_) قليته|قليتها|قليتهم|قليناه|قليناها|قليناهم|حمرته|حمرتها|حمرتهم = $1 مقلي
  // what is pressed out of so many
  عصير (#) برتقالات|برتقانات|برتقاله|برتقانه|برتقانايات = $1/3.5 كوبايه عصير برتقان
  عصير برتقالتين|برتقانتين = 0.57 كوبايه عصير برتقان
  عصير (#|نص|نصف) (ليمون*|لمون*) = $1 $2
  juice of|from (#|two|three|four) oranges = $1/3.5 cup orange juice
  juice of|from (#|a|one|half|quarter) a? (lemon|lime|lemons|limes) = $1 $2
  متوسط|متوسطه حلاوه = مظبوط
  سموثي|سموذي بروتين = سكوب واي بروتين بلبن
  < !mac|macaroni|fish (_) and (_) , about? (#|a|one|half) (cup|spoon|spoonful|handful|slice|plate|bowl|portion) each|of? each? > = $3 $4 $1 , $3 $4 $2
  with (_) and (_) , about? a|one plate|bowl|portion > = with $1 and $2
  (_) with (_) and (_) , about? (half|quarter) a? (plate|bowl|portion) > = $4 portion $1 with $4 portion $2 with $4 portion $3
  < !mac|macaroni|fish (_) and (_) , about? a|one (cup|spoon|spoonful|handful|slice|plate|bowl|portion) and a half each|of? each? > = 1.5 $3 $1 , 1.5 $3 $2
  // all that is in it is told
  a|the|my? (_)? smoothie with|of (…) , (…) ,? and (…) > = , $2 , $3 , $4
  a|the|my? (_)? smoothie with|of (…) , (…) , (…) ,? and (…) > = , $2 , $3 , $4 , $5
  و? قلت|قولت|قلنا لا ل* (_)? > =
  and|but? i? said no to the|any? (_) (_)? > =
  // who couldn't finish theirs left it to somebody
  < my|the|our? (${PEOPLE}) didn|did|couldn t|not finish|eat|want their|his|her|the (…) so|and? i ended|finished|wound up with (#|a|one|two|three|half) = , $3 $2
  // what somebody brought is eaten of
  < my|the|our? _ brought|handed|passed|offered me|us? round|over|in|out|me|us? (a|an|some) = , $1
  but|and the|our? canteen|cafe|shop|restaurant|buffet|cafeteria|they only|just had|served|did (…) > = but i had $1
  (${PEOPLE}|مطعم|بره|برا) مشويات = $1 , مشويات
  an|a|my? (_)? (omelette|omelet) , (#|two|three|four) egg|eggs > = $3 egg $1 $2
  (اومليت|عجه) , (#) (بيضات|بيض) > = $2 $3 $1
  (اومليت|عجه) , بيضتين > = 2 بيض $1
  < the|our? canteen|cafe|shop|restaurant|buffet|cafeteria|they only|just had|served|did (…) > = , $1
  (protein) shake|smoothie with|of|, (#|two|three) (scoop|scoops) = $2 $3 $1 powder
  عصير (برتقا*|يوسف*) فريش|طازه|طبيعي? من برتقالتين|برتقانتين|يوسفيتين|حبتين = 0.57 كوبايه عصير $1
  عصير (برتقا*) فريش|طازه|طبيعي? من (#) برتقا*|حبات? = $2/3.5 كوبايه عصير $1
  // as large as this or that
  (_) (_)? قد|بحجم|حجم ال? بلحه|تمره|جوزه|البلحه|التمره|الجوزه > = 15 جم $1 $2
  (_) (_)? قد|بحجم|حجم ال? بيضه|البيضه > = 50 جم $1 $2
  (_) (ب*) و (ال*) (حته|قطعه) (قد) = $4 $1 $2 $5
  (حليب|لبن) بالقهوه|بقهوه = قهوه باللبن
  i? ran|run|was|were out of the? (_) ,? so|and? i? = ,
  < (#|a|one|two)? bap|baps|barm with = $1 bread roll with
  (بقسماط) سن|اسمر|بلدي = $1
  معلقه شوربه (_) = معلقه كبيره $1
  معلقتين شوربه (_) = معلقتين كبيره $1
  // one or two
  بيضه|تمره|بلحه|موزه|تفاحه|معلقه|حته|قطعه|شريحه|رغيف|كوبايه|صباع|قرص و? لا|ولا|او (*ين) = $1
  // each of several had as much
  انا و? (#|تلات*|اربع*|اتنين)? ${PEOPLE} ,? و? كل واحد|واحده منا|فينا|مننا? خد|اخد|كل|اكل (*ين|#) (_)? > = , اكلت منها $2 $3
  (${HOT_DRINK}) (_)? (معلقه|معلقتين) و (نص|نصف|ربع) سكر = $1 $2 ب$3 و$4 سكر
  ${ATE} قد|ييجي|يجي (نص|نصف|ربع|تلت) = اكلت $1
  an|a|my? (omelette|omelet|frittata) made? with|of|from? (#|two|three|four|five) egg? whites = $2 egg whites
  // what nobody could refuse was eaten
  و? ما|لم قدرت|قدرتش|اقدر اقول|ارفض|اقاوم لا? علي|قدام|ل? = و اكلت
  مقدرتش|ماقدرتش|ومقدرتش|وماقدرتش|مقاومتش|ماقاومتش|مرفضتش|مارفضتش اقول|ارفض|اقاوم لا? علي|قدام|ل? = و اكلت
  // who left it, before somebody else ate it
  < (${PEOPLE}) ساب*|سيب*|مكملش|ماكملش|مكملتش|ماكملتش (نص|نصف|ربع|تلت|حته)? (ال*) بتاع*? كلت*|اكلت* انا? = $2 $$3
  // how many of the eggs had their yolk
  (بيضتين) (مسلوق*|مقلي*)? ,? بس? واحده|واحد منهم|فيهم? من|بدون|بلا غير? صفار* = 1 بيض $2 , 1 بياض بيض
  (بيضتين) (مسلوق*|مقلي*)? ,? بس? سبت|شلت|رميت صفار بتاع*|من? واحده = 1 بيض $2 , 1 بياض بيض
  // a segment is a tenth of it
  (#) فصوص|فص (برتقال*|يوسف*|مندرين*|ماندرين*|كلمنتين*|جريب*) = $1/10 $2
  فصين (برتقال*|يوسف*|مندرين*|ماندرين*|كلمنتين*|جريب*) = 0.2 $1
  فص (برتقال*|يوسف*|مندرين*|ماندرين*|كلمنتين*|جريب*) = 0.1 $1
  (#) segment|segments of? a|an? (orange|mandarin|tangerine|clementine|satsuma|grapefruit) = $1/10 $2
  سن|سنه|سنين|سنان (توم|ثوم) = فص $1
  قلب|قلوب (خس|خرشوف) = $1
  // a row of a bar, and no strip of chicken
  a|one|1? row|strip|line|stick of? my|the? (dark|milk|white)? (chocolate|galaxy|cadbury|lindt|dairy) = 25 g $1 $2
  2|two rows|strips|lines|sticks of? (dark|milk|white)? (chocolate|galaxy|cadbury|lindt|dairy) = 50 g $1 $2
  // what was in it is told behind it
  (half|quarter|third) of? the|a|my (sandwich|wrap|toastie|burger|pizza) , it was (_) = $1 $3 $2
  (نص|نصف|ربع|تلت) السندوتش|الساندوتش|سندوتش بس|فقط? , كان|كانت (_) = $1 سندوتش $2
  (نص|نصف|ربع|تلت) (البيتزا|الكريب|البرجر) بس|فقط? , كان|كانت (_) = $1 $$2 $3
  قسمت|قطعت (ال*) (#) قطع|حتت|شرايح? و? كلت|اكلت منها|منه? (#) = $3/$2 $$1
  < (…) اتقطعت|اتقسمت|مقطوعه|مقسومه (#) قطع|حتت|شرايح? و? كلت|اكلت منها|منه? (#) = $3/$2 $1
  // of what is sold whole, and not of what one eats at once
  وجبه (فراخ|دجاج) (مشوي*|شوايه|محمر*)? (نص|نصف|ربع) فرخه|دجاجه|فراخ? = $3 فرخه $2
  وجبه (نص|نصف|ربع) (فرخه|دجاجه|فراخ|دجاج) = $1 $2
  ${PART_OF_IT_ALL}
  cous cous = couscous
  pb|peanut|chocolate|caramel|vanilla|cookie|cookies butter? protein (bar|bars) = protein $1
  // what it came on, where it was made and how large it was, where that is nothing special
  في طبق|علبه|كوبايه|كيس ورق|بلاستيك|فويل =
  صناعه منزليه|بيتيه|يدويه =
  حجم|حجمه عادي|متوسط|طبيعي > =
  من غير|بدون اي حاجه|شي|اضافات معاه|معاها|تاني|خالص? > =
  بس? كان|كانت ناقص|ناقصه ملح|سكر|شطه|ليمون =
  on a paper plate|napkin =
  light|minimal seasoning =
  , pretty? standard|normal|average > =
  , medium|normal|average|regular sized > =
  straight|cold? from the fridge|freezer =
  // places, people and compliments that are called after food
  // so many out of the oven, and no bakery called so
  في فرن (#) > = بالفرن $1
  (فراخ|دجاج) بالليمون? في? فرن|بالفرن (ورك|وركين|صدر|صدرين|دبوس|دبوسين) = $2 $1 مشويه
  في|قدام|جنب|ورا|عند|من !ال* سوق|محل|شارع|مزرعه|حديقه|كشك|مصنع|ميدان|مهرجان|سوبر|فرن !ماركت _ > =
  في|بعد|قبل|وقت|رحت|روحت|عند الكشك|البريك|الحديقه|المصنع|السوق =
  رحت|روحت|نزلت|قعدت في|علي|ع? القهوه =
  < في القهوه =
  !سكر|لبن|حليب|عسل|كريمه|مبيض|بسكوت|بسكويت|بقسماط|كيك|كيكه|معلقه (_) في القهوه > = $1
  رحت|روحت|نزلت ال* و (${ATE}) = $1
  before|after|at|to|from|in the club|desert|barbecue|bbq|mountains|fair !sandwich|sauce =
  < i? went to the|a _ and i? (${ATE}) = $1
  (اكلت|كلت|خدت) (طبق|حته|قطعه|شريحه) (صغير|صغيره|كبير|كبيره)? منه|منها = $1 منها $2 $3
  دخلت|فتحت|رحت|روحت علي|في? التلاجه|المطبخ = ,
  with the? skin off|removed = without skin
  الغدا|العشا|الفطار|الاكل بتاع امبارح|امس = ,
  < كان|كانوا? عندنا|عندي|معانا ${PEOPLE}|ناس و? = ,
  كباب|كفته و كفته|كباب ,? انا? و? (${ATE}) حوالي|تقريبا? منهم? (ربع|نص|نصف) كيلو = $2 كيلو كباب وكفته
  شلت جلد من ال* و (${ATE}) (صدر|صدور|ورك|دبوس) = $2 فراخ بدون جلد
  (سويت|عملت|جبت|طلبت) لي|ليا (_) = $1 $2
  (slice|slices) of? whole wheat > = $1 brown toast
  (#) (ml) semi skimmed > = $1 $2 semi skimmed milk
  (#) (ml) skimmed|skim > = $1 $2 skimmed milk
  (bagel|bagels|toast) with cream cheese and salmon = $1 with cream cheese with smoked salmon
  حجم|بحجم (كبير|كبيره|وسط|متوسط|صغير|صغيره) = $1
  (بيض|بيضه|بيضتين|بيضات) بلدي = $1
  ام علي (طاجن|طبق|كاسه) = $1 ام علي
  شاورما (فراخ|دجاج|لحمه|لحم)? سوري (كبير|وسط|صغير) = شاورما $1 $2
  شاورما (فراخ|دجاج|لحمه|لحم)? عربي صحن|طبق = صحن شاورما عربي $1
  (2|3|4)? توست بني|اسمر بزبده|بالزبده فول|الفول سوداني|السوداني = $1 توست اسمر مع زبده فول سوداني
  a whole (pita|pitta|naan|bagel|avocado|cucumber) = 1 $1
  with extra (daqqa|dakka|shatta) =
  زي سكر|عسل|فل|شهد|قشطه|قمر|لوز|شربات =
  يا عسل|سكر|قمر|فل|قشطه|شربات|باشا|جماعه =
  عندي|عنده|عندها|مريض|مريضه|بسبب|علي سكر|ضغط عالي|واطي|مرتفع|منخفض? > =
  تمام كده|كدا|كدة? > =
  at|near|outside|under|behind|opposite the _ > =
  at|near|outside|under|behind|opposite the _ !${SHARED} _ > =
  at|in (pizza|pasta|burger|chicken|noodle|curry|sushi) express|hut|king|house|factory|bar|place|shop =
  on|in _ street|road|avenue|lane|park|square =
  on turkey|pancake day =
  in a nutshell =
  couch potato day? =
  my date and i|me = me and my friend
  < honey|sweetie|hubby|wifey (made|cooked|gave|brought) = mum $1
  (شاي|ينسون|سحلب|حلبه|كركديه|زنجبيل) من القهوه = $1
  خلال المحاضر*|الاجتماع*|الشغل|الدوام|اليوم|النهار|الطريق|السفر =
  !!طبخ*|اكل من|عند ابو|عم|الحاج|الحاجه|المعلم _ > =
  (مرقه|شوربه) ضاني = $1 لحمه
  (لبن|حليب|ميه|مايه) (بقري|جاموسي)? مغلي|مغليه = $1 $2
  بيتزا فراخ تكا = بيتزا فراخ
  (كاليماري|سبيط|جمبري|سمك|قرنبيط) بانيه = $1 مقلي
  (كوسه|بتنجان|باذنجان|بروكلي|مشروم) بانيه = $1 مقلي مع 20 جم بقسماط
  جبنه بانيه = mozzarella sticks
  لحمه|لحم بانيه = اسكالوب لحمه
  علي|ع البخار|بخار = مسلوق
  baked|air fried? fish !with|and|cake|cakes|finger|fingers|pie = grilled fish
  محشي ورق عنب صيامي = ورق عنب صيامي
  بلاك|فلتر كوفي = قهوه امريكاني
  (كينوا|سيزر|جرين|فروت|باستا|تونه) سلات = سلطه $1
  مكون*|عباره من|عن (…) = , $1
  // as menus have it
  (فراخ|دجاج|تشيكن)? (تكا|رانش|باربكيو|سوبريم|مارجريتا|بيبروني|مشروم) بيتزا = بيتزا $1 $2
  (cooked|raw|dry) weight = $1
  no bits|pulp =
  pita|pitta chips = ? crisps
  // soured milk goes into none of these, in whatever country
  (رز|ارز|قرفه|حلبه|كاكاو|سحلب|شاي|قهوه|نسكافيه|بليله|شوفان|موز|فراوله|كورن|فليكس|شعريه) بلبن|باللبن = $1 بحليب
  ربع كيلو و? # جم|جرام|غرام = ? 250 جم
  نص|نصف كيلو و? # جم|جرام|غرام = ? 500 جم
  multigrain|wholegrain|seeded (bagel|pita|pitta|roll|wrap|tortilla|croissant|pizza|pasta|noodles|crackers) = whole wheat $1
  // its shape tells of no sauce
  linguine pasta? > = boiled pasta
  linguine = pasta
  // a pair of nothing are walnuts
  < جوز > = عين جمل
  (زوج) بيض = 2 بيض
  (تشيكن|تيستي|رويال|زنجر|برجر|ماك) ميل = $1 وجبه
  سموكي (برجر|برجرين) = $1
  فطيره|فطاير (بعجوه|بالعجوه) = قرص $1
  < _ عزمنا|عزمني|عزمتنا|عزمتني علي = ,
  // how many eggs are in it is told behind it
  (بيضه|بيضتين|بيضات|بيض) (مسلوق*|مقلي*)? الا|ماعدا صفار* = $1 $2 بدون صفار
  و زيهم|زيه|زيها|قدهم|قده|قدها (_) > = و $1
  // a fist of what is scooped, and what a hand holds of the rest
  قد? قبضه ايدي|ايد|يدي|يد|كف (رز|ارز|مكرونه|كسكس|برغل|كينوا|بطاطس|خضار) = كوبايه $1
  قبضه ايدي|ايد|يدي|يد|كف = حفنه
  علي قدي|قدنا =
  ربع فرخه|فراخ|دجاجه|دجاج صدر = 1 صدر فراخ
  فطيره بيتزا = بيتزا
  // sold from one pan, and weighed together
  كبد|كبده و قوانص = كبده فراخ و قوانص
  كبد|كبده و قلوب فراخ? = كبده فراخ و قلوب فراخ
  (عدس) بشعريه|بالشعريه = $1
  (سمك|سمكه|بلطي|بوري|مشوي|مشويه) رده = $1 بالرده
  (بروست|بروستد) (#) قطع مسحب = $2 قطع مسحب
  // how much of it there was, told with its name again
  < فطير (مشلتت)? (……) (ربع|نص|نصف|تلت|تمن) فطيره > = $3 فطيره $1 $2
  (كبده) (فراخ)? و (قوانص|قلوب|سجق|كلاوي|مخ) مشكل|مكس|ميكس? (#|ربع|نص|نصف) (كيلو|جم) = $1 $2 و $3 $4 $5 مشكل
  (small|medium|large) fry = $1 fries
  subway (…)? (footlong) = $2 $1
  footlong (chicken) teriyaki|tikka !sub|subs|sandwich = 460 g grilled $1 sandwich
  footlong (turkey|tuna|chicken|steak|beef|meatball|veggie) marinara? !sub|subs|sandwich|teriyaki|tikka|marinara = footlong $1 sandwich
  half of? a? footlong (_) = 230 g $1
  footlong (_) = 460 g $1
  < footlong > = 460 g turkey sandwich
  mince and tatties = 180 g mince and mashed potatoes
  beans|bean (stew) = white bean $1
  (black|kidney|pinto) beans|bean stew = boiled $1 beans
  green|string|french|runner beans|bean stew = فاصوليا خضرا باللحمه
  (#) (g|gr|gm|gram|grams) of? (_) ,? and? maybe|about|probably|roughly (#) of (_) = $1 $2 $3 , $4 $2 $5
  lump|chunk|hunk|wedge of (cheese|bread|cake|cheddar|brie|feta|meat) = piece of $1
  و? غصبت*|غصبو*|خلتني|خلوني|اجبر*|عزمت*|الحت|اصرت علي|عليا|عليه? ان*? اخد|اكل|اشرب|اجرب|ادوق = و اكلت
  لحسه|لحستين (_) = معلقه صغيره $1
  (#|half|quarter) c of? (_) = $1 cup $2
  (1|one|${FEW}) n a? half = $1+0.5
  // what was on that plate is told behind it
  < full|cooked english? breakfast? , (#|a|an|two|three) (egg|eggs|sausage|sausages|bacon|rashers|toast|mushrooms|hash) = $1 $2
  // a cup and a half of one, a cup of the other
  !#|نص|ربع (_) (_)? (كوبايه|معلقه|طبق|علبه) و نص (_) (كوبايه|معلقه|طبق|علبه) > = 1.5 $3 $1 $2 , 1 $5 $4
  < (rotisserie|roast|grilled|fried) (chicken|turkey|duck) , (#|a|one|two) (leg|legs|thigh|thighs|breast|wing|wings|drumstick|drumsticks) = , $3 $2 $4
  < (فراخ|دجاج) (مشوي*|محمر*|مسلوق*|مقلي*) , (وركين|صدرين|دبوسين|جناحين|ورك|صدر|دبوس|جناح) = , $3 $1 $2
  < the|my? whole chicken > = 1 roast chicken
  انا و (${PEOPLE}) اكلنا|كلنا|شربنا|طلبنا|خدنا|جبنا !من* = انا و $1
  me|i and|with my|the? (${PEOPLE}) had|ate|ordered|got|drank = me and $1
  < my|the? (${PEOPLE}) and i|me had|ate|ordered|got|drank = me and $1
  < the|my? whole (rotisserie|roast|grilled|fried|boiled)? (chicken|duck) = 1 $1 $2
  < (rotisserie|roast|grilled|fried|boiled) (chicken|duck) (between|among) (#|two|three|four|five|six) of? us|people? > = 1 $1 $2 $3 $4
  between two|2 (slices|pieces) of? (bread|toast) = on 2 $1 $2
  a|the? (rotisserie|roast|grilled|whole)? (chicken|turkey|duck) , i? ate|had|took (#|a|one|two) (leg|legs|thigh|thighs|breast|wing|wings|drumstick|drumsticks) = , $3 $2 $4
  (فراخ|فرخه|دجاج|دجاجه|بط|بطه|بطيخ|افوكادو) (مشوي*|محمر*|مسلوق*|شوايه|فحم)? , (نص|نصف|ربع) > = $3 $1 $2
  (فراخ|دجاج) (مشوي*|محمر*|مسلوق*|محشي*|شوايه|فحم)? ربعها > = ربع فرخه $2
  (فراخ|دجاج) (مشوي*|محمر*|مسلوق*|محشي*|شوايه|فحم)? نصها|نصفها > = نص فرخه $2
  < (grilled|roast|roasted|boiled|rotisserie)? (chicken|duck|watermelon|avocado) , a? (half|quarter) > = $3 $1 $2
  a|one|whole small|medium|large|big|huge? (chicken|duck|watermelon|melon) , and? i? (ate|had) a? (half|quarter|third) of? it? > = $3 $1
  // a quarter of a chicken, called after the cut in it
  ربع (ورك|صدر) = 1 $1
  (سندوتش|سندوتشين) بطاطس بوريه|مهروسه = $1 بطاطس
  فته عدس = شوربه عدس و عيش
  حمص و (سوداني|لب|ترمس|فشار|فستق|كاجو|لوز|مكسرات) = حمص محمص و $1
  < (كيس|حفنه|شويه)? فول? (سوداني|لب|ترمس|فشار|فستق|كاجو|لوز|مكسرات) و حمص = $1 $2 و حمص محمص
  شوربه (فراخ|دجاج|لحمه) و لسان عصفور = شوربه لسان عصفور
  (egg|eggs) on (muffin|muffins) = $1 on english muffin
  egg and cheese muffin|mcmuffin = english muffin with fried egg and 1 slice processed cheese
  bacon and? egg and cheese muffin|mcmuffin = english muffin with fried egg and bacon and 1 slice processed cheese
  (turkey|chicken) sausage and? egg muffin|mcmuffin = english muffin with fried egg and 1 $1 sausage
  egg and? (turkey|chicken) sausage muffin|mcmuffin = english muffin with fried egg and 1 $1 sausage
  egg and? sausage muffin|mcmuffin = english muffin with fried egg and 50 g sausage
  egg and? bacon muffin|muffins|mcmuffin|mcmuffins = english muffin with fried egg and bacon
  من غير (ال*) و (ال*) > = بدون $$1 بدون $$2
  // a whole cake has some eight pieces
  ربع|quarter of? the|a? (كيكه|تورته|cake) = ? 2 حته $1
  نص|half of? the|a? (كيكه|تورته|cake) = ? 4 حته $1
  (one|a) (_) each for me|us and? my|the? ${PEOPLE}? = $1 $2
  نصه|نصها|نصهم صبح|ضهر|دلوقتي? و نصه|نصها|نصهم بالليل|ليل|ضهر|بعدين|عشا > =
  between|among the (#|two|three|four|five) of us = between $1 of us
  من غير|دون ما اكمل*|اخلص* > = مكملتوش
  امبارح و النهارده|نهارده > =
  , half now|first|earlier ,? and? half later|after|tonight|now > =
  مكلتش|ماكلتش من (…) غير|الا نصه|نصها|نصهم > = نص $$1
  مكلتش|ماكلتش من (…) غير|الا ربعه|ربعها|ربعهم > = ربع $$1
  مكلتش|ماكلتش من (…) غير|الا تلته|تلتها|تلتهم > = تلت $$1
  بس|لكن (ال*) كان|كانت = , $1
  ,|and|but? i? should|could ve|have had|eaten|stopped …? > = ,
  مقربتش|ماقربتش من|ل (ال*) = مكلتش $1
  مقربت*ش|ماقربت*ش !من|ل = مكلتهاش
  ملمستش|مالمستش|مدقتش|مادقتش (ال*) = مكلتش $1
  سندوتشات , انا? ${ATE} (#|واحد) (_) (_)? و (#|واحد) (_) = , $1 سندوتش $2 $3 , $4 سندوتش $5
  مكرونه|معكرونه (اندومي) = $1
  with noodles (large|small|medium)? (bowl|plate|portion)? > = with $1 $2 egg noodles
  (tiny|teeny) fish = $1 fish
  tiny|teeny !fish = small
  my|our nan|nana|nans|gran|granny|grandad = my mum
  < i? met …? for a? coffee|tea|drinks|lunch|dinner|brunch , = ,
  mother|father|sister|brother|daughter|son in law|laws = mum
  // what went into the pot weighs more when it is done
  (#|a|one|half) (cup|cups|g|gr|grams|kg) of? (_) uncooked|raw|dry !a|an|the made|makes|gave|became|is|was (#|half) (cup|cups|g|gr|grams|kg) cooked? = $4 $5 cooked $3
  (#|a|one|half) (cup|cups|g|gr|grams|kg) of? uncooked|raw|dry (_) made|makes|gave|became|is|was (#|half) (cup|cups|g|gr|grams|kg) cooked? = $4 $5 cooked $3
  (كوبايه|كوبايتين|كوب) (_) ناشف|ني|نيه عملت|طلعت|بقت|بقوا|ادت (#) (كوبايات|اكواب|كوبايه|جم|جرام) = $3 $4 $2
  بس|لكن مش|مو كتير|كثير اوي|قوي? > = اكلت من كله شويه
  < صوص|sauce > = ? كاتشب
  egg bhurji|burji = scrambled eggs
  بس|لكن ${ATE} شويه|حبه صغير*|قليل*|بسيط*? > = اكلت من كله شويه
  ,? well? more like (#) = , no $1
  نسكافيه|قهوه|nescafe|coffee 3|تلاته|ثلاثه في|in? 1|واحد = coffee mix
  3|تلاته|ثلاثه في|in 1|واحد (نسكافيه|قهوه|nescafe|coffee)? = coffee mix
  نسكافيه|قهوه|nescafe|coffee 2|اتنين في|in 1|واحد = نسكافيه بلبن
  (كابتشينو|لاتيه|موكا|cappuccino|latte|mocha) 2|3 في|in 1 = $1
  ريتش بيك|بايك =
  // who had two of a pizza had two slices
  < بيتزا (…)? ,? و? انا? بس? اكلت|كلت|خدت|اخدت منها|منه? !0.* (#|اتنين|تلاته) بس? > = $2 شرايح بيتزا $1
  < !!#|slice|slices|piece|pieces a|an|the? (…)? pizza ,? and|but? i? only|just? ate|had|took !0.* (#|two|three|four) > = $2 slices of $1 pizza
  < a|an|the? (small|medium|large|frozen)? pizza i? only|just? ate|had|took !0.* (#|two|three|four) > = $2 slices of $1 pizza
  في|فيه|فيها|فيهم? كام|كم سعره|سعرات|كالوري|كالوريز|بروتين في|فيه|فيها? =
  هل (…) صحي|صحيه|مفيد|مفيده > = $1
  رز|روز بيف = روست بيف
  < ام و|اند? ام > = ماندمز
  // thin ones, with a little of it in each
  crispy? aromatic? duck pancake|pancakes = 80 g duck with 4 mini tortilla
  (#) crispy? aromatic? duck pancake|pancakes = 80 g duck with $1 mini tortilla
  نص|نصف دسته|دزينه|درزن = 6
  < a? 99 with? a? flake? > = ice cream cone
  to share|sharing ,? for|between|among? (${FEW}|8|eight) of? us|people? = for $1 people
  (pint|pints|half) of? bitter = $1 lager
  bitter (chocolate|choc) = dark $1
  ,|and the other one|slice|toast|half? with = and one with
  a whole|entire|full pack|packet of? (_)? (biscuits|cookies) = 250 g $1 $2
  a whole|entire|full (pack|packet|tin|can|bag|box|bar|tub|jar) = a $1
  (scoop|scoops) of? mint? chocolate chip|chips !ice|cookie|cookies = $1 chocolate ice cream
  (scoop|scoops) of? (${SCOOPED}) and ${SCOOPED} !ice = $1 $2 ice cream
  (scoop|scoops) of? (${SCOOPED}) !ice|protein|whey|powder|shake|and = $1 $2 ice cream
  (2|3|4|5|6) بيضات|بيضه|بيض (مسلوق*|مقلي*)? منهم (#) بياض بس? = $1-$3 بيض $2 , $3 بياض بيض
  (2|3|4|5|6) بيضات|بيضه|بيض (مسلوق*|مقلي*)? (#) منهم بياض بس? = $1-$3 بيض $2 , $3 بياض بيض
  وجبتين نهارده|يوم|امبارح =
  # وجبات نهارده|يوم|امبارح =
  # meals today|yesterday =
  < i? skipped|missed|had|ate|only (#|two|three)? small|big|large|proper|main|good|other? meals > =
  i? swapped|switched|replaced|changed the|my? (…) for|with a|an|some? (…) > = swapped $1 , $2
  و? بدلت|استبدلت|واستبدلت|غيرت (ال*) (ب*) = swapped $1 , $2
  < (sandwich|toastie) with (cheese|ham|tuna|chicken|egg|turkey|beef|jam|cheddar) > = $2 $1
  (a|an|the|my|one|two|half|quarter|small|large|big|little|toasted|plain|had|ate|#) (sandwich|toastie) with (cheese|ham|tuna|chicken|egg|turkey|beef|jam|cheddar) > = $1 $3 $2
  < (sandwich|toastie) with (cheese|tuna|chicken|egg|turkey|beef|cheddar) and (cheese|tuna|chicken|egg|turkey|beef|cheddar|salad|tomato|lettuce) > = $2 $1 with $3
  (a|an|the|my|one|two|half|quarter|small|large|big|little|toasted|plain|had|ate|#) (sandwich|toastie) with (cheese|tuna|chicken|egg|turkey|beef|cheddar) and (cheese|tuna|chicken|egg|turkey|beef|cheddar|salad|tomato|lettuce) > = $1 $3 $2 with $4
  // the pasta, and not "between me and my sister"
  بيني !!بين = مكرونه
  (${ATE}) (#) منهم|منها|منه > = $1 $2
  ${ATE}? (معلقه|معلقتين|حته|حتتين|قطعه|قطعتين|شريحه|شريحتين|كوبايه|كوبايتين) منه|منها > = اكلت منه $1
  ${ATE}? (#) (معالق|حتت|قطع|شرايح|كوبايات) منه|منها > = اكلت منه $1 $2
  و|and انا|i (${ATE}) = , $1
  (#|two|three|four) bits = $1 pieces
  (طبق|صحن|سلطانيه) مليان|مليانه = $1 كبير
  (طبق|صحن|سلطانيه) (…) مليان|مليانه = $1 $2 كبير
  (كوبايه|علبه|معلقه) مليان|مليانه = $1
  < (…)? pizza ,? i? left (#) of the? (#) slices|pieces = $3-$2 slices of $1 pizza
  نص سندوتش|رغيف (…) و نص تاني ب? (…) > = نص سندوتش $1 , نص سندوتش $2
  the? whole (#) (g|gr|gm|gram|grams|ml) tin|can|pack|packet|bag|box|tub > = $1 $2
  لا? غيرت راي|رايي = لا
  , changed my mind = , no
  scratch|strike|forget|ignore that|it = no
  , معلش|غلط|غلطت ,? = , لا ,
  سندوتش مكس|ميكس (_) و _ = سندوتش $1
  (مظبوط|زياده|ساده|سكر) ,? لا|قصدي قصدي? (مظبوط|زياده|ساده) = $2
  تلت|ثلث|تلات|ثلاث|تلاته|ثلاثه تربع*|ترباع*|ارباع* = 0.75
  (1|one|${FEW}) and a? half !a|an = $1+0.5
  (1|one|${FEW}) and a? quarter = $1+0.25
  // one egg, and the whites of the others
  (2|3|4|5|6) بيضات|بيضه|بيض (مسلوق*|مقلي*)? بصفار|صفار واحد|واحده بس? = 1 بيض $2 , $1-1 بياض بيض
  بيض (مسلوق*|مقلي*)? (2|3|4|5|6) بصفار|صفار واحد|واحده بس? = 1 بيض $1 , $2-1 بياض بيض
  (2|3|4|5|6) بيضات|بيضه|بيض منهم|فيهم بيضه|واحده بس? بصفارها|بصفار|بالصفار = 1 بيض , $1-1 بياض بيض
  (3|4|5|6|7|8) بيضات|بيضه|بيض مسلوق*|مقلي*? منهم|فيهم (2|3|4|5|اتنين|تلاته) بس? بصفارهم|بصفار|بالصفار = $2 بيض , $1-$2 بياض بيض
  (${FEW}) hard|soft? boiled|fried|poached|scrambled? eggs ,? with|but? only|just? one|1 yolk only|just? > = 1 egg , $1-1 egg whites
  (${CUT_UP}) cut|sliced|divided in|into (#) pieces|slices|parts? ,? and? i? ate|had (#) pieces|slices? of? them? > = $1 , ate $3/$2 of it
  a|an (_) and a half !of = 1.5 $1
  a|an (_) and a quarter !of = 1.25 $1
  a|an (_) and a half of !a|an|the|my = 1.5 $1 of
  a|an (_) and a quarter of !a|an|the|my = 1.25 $1 of
  (#) (g|gr|gm|gram|grams|ml) each of? (…) and (…) > = $1 $2 $3 , $1 $2 $4
  (#) (g|gr|gm|gram|grams|ml) each of? (…) , (…) ,? and (…) > = $1 $2 $3 , $1 $2 $4 , $1 $2 $5
  (#) (جم|جرام|غ|غرام) من كل من (…) و (…) > = $1 $2 $3 , $1 $2 $4
  (نص|ربع|تلت|#) كيل|كيله|كليو|كلو|ك (_) = $1 كيلو $2
  ${ATE}|خلصت|كملت (العلبه|الطبق|الصحن|الكيس|الكوبايه|الازازه) كله|كلها (_) = 1 $$1 $2
  // nobody makes a salad beside them
  عملت|عملنا|سويت? سلطه فيها|من (*تين) = $1
  عملت|عملنا|سويت? سلطه فيها|من (#) (خيار*|طماطم*|جزر*|فلفل*|بصل*) = $1 $2
  salad made? of|from|with (#|two|three) (tomatoes|cucumbers|carrots|peppers) and = $1 $2 and
  (سندوتشين) !شاورما (_) واحد !ب*|بس|كبير|صغير|وسط|في|من|مع (_) = $1 $2 و 1 سندوتش $3
  سندوتش و نص (كبده|سجق|فول|طعميه|فلافل|كفته|شاورما|بانيه|بطاطس|بيض|جبنه|تونه|لانشون) = 1.5 سندوتش $1
  رغيف و نص (حواوشي|عيش|فينو|بلدي|شامي|سن|توست|خبز) = 1.5 رغيف $1
  رغيفين و نص (حواوشي|عيش|فينو|بلدي|شامي|سن|توست|خبز) = 2.5 رغيف $1
  (حواوشي|مسخن) (_)? رغيف ونص = 1.5 رغيف $1 $2
  (حواوشي|مسخن) (_)? رغيف وربع = 1.25 رغيف $1 $2
  (حواوشي|مسخن) (_)? رغيفين ونص = 2.5 رغيف $1 $2
  a? pair of = 2
  double (scoop|scoops) = 2 scoops
  triple (scoop|scoops) = 3 scoops
  < (…) ,? a? half of? the|a dish|tray|pan|pot > = 2 portions $1
  < (…) ,? a? third of? the|a dish|tray|pan|pot > = 1.33 portions $1
  < (…) ,? a? quarter of? the|a dish|tray|pan|pot > = 1 portion $1
  < (#|a|one|half|0.*) a? (small|medium|large)? pepper|capsicum > = $1 $2 green bell pepper
  ended up having|eating|with (#|one|two|three|four|five|six) = actually $1
  بيضتين بياض = 2 بياض بيض
  (#) بيضات|بيض بياض = $1 بياض بيض
  حبه سوده|سودا|سوداء|بركه = كمون
  with? neither (_) nor (_) = without $1 without $2
  tin|can of? rice pudding = 400 g rice pudding
  بيتزا دومينوز|هت|بابا (…)? (#) (سلايس|شرايح|قطع|حتت) = $2 $3 بيتزا $1
  el|il (tabak|taba2|tab2|3elba|kobaya|sandwich) = $1
  (نص|نصف|ربع|تلت) الطبق|الصحن (_) = $1 طبق $2
  (كيلو|جرام|جم) (…) يعني # حبه|حبات|قطع|حتت|صوابع? > = $1 $2
  لحمه|لحم? ضاني مشوي*? (#) ريش = $1 ريش ضاني
  kids|childs|childrens portion|size|sized of? = small
  ,? not|مش|مو ${DIET} خالص|اوي|قوي? > =
  مش|مو زي كل مره|يوم =
  // "كشري مش صحي", where "عيش مش" is a cheese
  !لا|قطعه|حته|معلقه|معلقتين|طبق|علبه|جبنه|شويه|كيلو|جم|جرام|#|ربع|نص (_) مش|مو !ب*|*ين|#|نص|ربع|بس|فول|رز|عيش _ خالص|اوي|قوي|جدا|كويس|كفايه|زياده? > = $1
  minus|except|bar a|the? couple|few|last? of? bite|bites|mouthful|mouthfuls|spoonful|spoonfuls > =
  وجبه اولي|تانيه|ثانيه|تالته|ثالثه|رابعه|اخيره = ,
  < so|ugh|omg|ok|okay|anyway|yeah|right|طيب|المهم|تمام ,? so? =
  of my|the diet|plan|cut !coke|cokes|cola|pepsi|soda|sprite|lemonade|drink|tonic =
  whole wheat|grain (bagel|bagels|cracker|crackers|baguette|muffin|muffins|roll|rolls|bun|buns|croissant|naan) = wholemeal $1
  whole grain (pasta|spaghetti|pita|pitta|bread|toast|wrap|tortilla) = whole wheat $1
  egg (white|whites) (#|one|two|three|a) whole? (egg|eggs) = egg $1 , $2 $3
  < (فطير|feteer|feter) (بالعسل|بعسل|بالجبنه|with)? (honey|cheese|molasses)? , a? (quarter|half|ربع|نص) of? it? > = $4 $1 $2 $3
  (oats|oat|porridge|cereal|muesli|cornflakes|granola) with (_) , (milk|almond) (milk)? > = $1 with $3 $4 , $2
  < (عصير) (#) (مل|ملي|لتر) (قصب|مانجا|مانجو|برتقان|برتقال|تفاح|جوافه|فراوله|ليمون|رمان|كوكتيل|اناناس|بطيخ|جزر|عنب|كركديه) > = $1 $4 $2 $3
  < (شوربه) (#) (مل|ملي|لتر) (عدس|خضار|فراخ|دجاج|طماطم|مشروم|بصل|لحمه|شوفان|كوارع) > = $1 $4 $2 $3
  < (juice) (#) (ml|l) of? (orange|mango|apple|guava|strawberry|lemon|pomegranate|cocktail|pineapple|grape|carrot) > = $4 $1 $2 $3
  < (soup) (#) (ml|l) of? (lentil|vegetable|chicken|tomato|mushroom|onion|beef) > = $4 $1 $2 $3
  < (pizza) with (_) , a? (half|quarter) of? it? > = $3 $2 $1
  roast beef dinner with !!potatoes|potato|roasties|mash|veg|vegetables|carrots|peas|broccoli = roast dinner with
  // which has in it what is told
  (roast) (lamb|chicken|turkey) dinner with (potatoes|carrots|vegetables|veg|roast|mash|peas|broccoli) = $1 $2 with $3
  oven (roast|roasted) (chicken|beef|turkey|lamb) (sandwich|sandwiches|wrap|wraps) = $1 $2 $3
  soft|hard boiled (egg|eggs) (sandwich|sandwiches|salad) = $1 $2
  (#|two|three|four|five|six) (small|large|big|little|medium|mini) ones > = $1 $2
  (sausage) link = $1
  (sausage) links = sausages
  rice with vermicelli = vermicelli rice
  < بيض? (اومليت|عجه|مقلي) (…) و (…) (#) بيضات|بيض > = $4 بيض $1 $2 و $3
  (sandwich|wrap|bagel|salad) at|for lunch|breakfast|dinner = $1
  (#|one|two|three) of my|his|her|our|the kids|sons|daughters|wifes|husbands|mums|dads|mates|friends (_) = $1 $2
  , mostly|mainly (_) > =
  salmon and cream cheese (bagel|bagels) = $1 with smoked salmon with cream cheese
  (#|half)? nest|nests of? egg|rice? noodles = $1 portions egg noodles
  برجر بيتي? (#) (جم|جرام|غرام) لحمه|لحم = $1 $2 برجر بدون عيش
  ,? the? whole|entire|full (tin|can|pack|packet|bag|bottle|jar|box|tub|pot) > = , 1 $1
  (slice|slices) of? leftover? dominos|domino|papa s? johns? > = $1 of pizza
  , the (#) (g|ml) one > = , $1 $2 pack
  half|quarter|third a? pack|packet|tin|bag (#) (g|gr|grams) !pack|packet|tin|bag|of = $1 $2
  subway , (tuna|turkey|chicken|steak|meatball|veggie) teriyaki|tikka? = $1 sandwich
  بزياده|زياده (تقليه|حمص|عدس|صلصه|دقه|شطه|توم|ليمون|بصل) =
  roast (lamb|chicken|turkey) dinner = roast $1 , 200 g roast potatoes , vegetables , gravy
  roast (lamb|chicken|turkey) dinner ,? no|without the? potatoes|potato|roasties > = roast $1 , vegetables , gravy
  ~ملح و فلفل !اخضر|الوان|رومي|احمر|محشي = ~ملح
  dominos|domino s? (#|one|two|three|four) (slice|slices) = $1 $2 pizza
  دومينوز|دومينوس|dominos|domino (${SIZE}) > = بيتزا $1
  dominos|domino s? !pizza (…) (#|one|two|three|four) (slice|slices) > = $2 $3 $1 pizza
  (لحمه|لحم) مفرومه? عملتها|عملناها (كفته|برجر) ,? (اكلت|كلت) منها = $2 $3 منها
  (${SIZE}) دومينوز|دومينوس|dominos|domino !pizza|بيتزا|wings = $1 pizza
  < a|an? دومينوز|دومينوس|dominos|domino > = pizza
  نص|نصف (_) (ب*) و نص|نصف تاني|تانيه|ثاني (ب*) = نص $1 $2 و نص $1 $3
  (شريحه|شرايح|سلايس|قطعه|قطع|حته|حتت|مثلث|مثلثات) (#) من # > = $2 $1
  < بيتزا (…)? (#) من # > = $2 شرايح بيتزا $1
  (شيبسي|شيبس) حجم? عايلي|فاميلي = 150 جم شيبسي
  ,? not|مش|مو # > =
  hand full of? = handful of
  quarter|half pounder with? cheese? = cheeseburger
  (piece|pieces) of kfc|popeyes|popeye|albaik = $1 fried chicken
  kfc|popeyes|popeye|albaik s? chicken !burger*|wrap*|strip*|wing*|nugget*|popcorn|tender*|sandwich|fillet* = fried chicken
  milky|white coffee = coffee with milk
  (bagel|bagels|toast|crackers) with|and salmon = $1 with smoked salmon
  (بدون|without) (_) و|and (سكر|لبن|حليب|زيت|صوص|خل|مايونيز|sugar|milk|cream|oil|sauce|dressing|mayo) > = $1 $2 $1 $3
  من غير (_) و (سكر|لبن|حليب|زيت|صوص|خل|مايونيز|توم|ثوم|بصل|شطه|ليمون|كاتشب|دقه|طحينه|sugar|milk|cream|oil|sauce|dressing|mayo) > = بدون $1 بدون $2
  من ماك =
  hummus|houmous and (falafel) wrap = $1 wrap
  // what a muffin or a juice tastes of
  (${NUTS}) and white|dark|milk|salted? (${FLAVOURS}) seed? (${FLAVOURED}) = $2 $3 with 10 g $1
  white|dark|milk|salted|double|triple? ${FLAVOURS} and white|dark|milk|salted? (${FLAVOURS}) seed? (${FLAVOURED}) = $1 $2
  // which nobody makes of a banana or a chocolate, and who had "an apple" ate it
  (banana|date|chocolate|almond|nut|honey|pecan|walnut) and (${FLAVOURS}) (juice|squash|cordial|tea) = $1 , $2 $3
  (a|an) (apple|orange|pear|peach|mango|banana) and (${FLAVOURS}) (juice|squash|cordial|tea|yogurt|yoghurt) = $1 $2 , $3 $4
  salted|milk|dark|plain? caramel|chocolate (digestive|digestives|hobnob|hobnobs) = $1
  // which is in them or on them, and none that one eats beside them
  (manakish|manakeesh|manousheh|manoushe|kunafa|knafeh|konafa|fatayer|sambousek|sambousak|sambosa|sambusa|samosa|samosas|feteer|croissant|croissants|fries|paratha|naan) with cheese = cheese $1
  nachos with|and cheese = nachos with cheese sauce
  fruit and nut (chocolate) = $1
  fruit and fibre|fiber cereal = muesli
  fruit|nut|date|almond|apricot|berry|seed and? nut|nuts|oat|oats|seed|fruit|honey? (bar|bars) = granola $1
  mint? chocolate chip|chips ice cream = chocolate ice cream
  lamb|beef koftas|kofte|koftes|kofta = kofta
  sweet? potato and black|kidney? bean|lentil chilli|chili = vegetarian chili
  (#)? baby corn|corns = 50 g canned corn
  no added (sugar|salt) = without $1
  spaghetti hoops = 200 g pasta
  taco bell !taco*|> =
  couscous|bulgur salad = couscous
  cheese board = cheese
  gammon steak|joint !with|and (_) = gammon , $1
  (tin|tins|can|cans) of? (mackerel|sardine|sardines|salmon|chickpeas) = $1 canned $2
  beef (curry|bhuna|madras|jalfrezi) = ? lamb curry
  beef (chilli|chili) = $1
  with beef chilli|chili !con|sauce = with chilli con carne
  ice cream (half|quarter|third)? of? a|the? tub|pint > = $1 350 g ice cream
  (snickers|mars|twix) duo = 83 g $1
  pickled onion !monster (crisps|walkers) = $1
  pickled onion monster munch = crisps
  raw (…) , cooked weight # g|gr|grams > = raw $1
  pasta arrabiata|arrabbiata|marinara|napoli about|around? (#) (g|gr|grams) dry|uncooked = $1 $2 dry pasta with tomato sauce
  , don t? judge me? > =
  , feeling|felt so|very|really? guilty|good|bad|full|sick|bloated|great|better > =
  w|with my|some|a|the? few|work? mates|friends|colleagues|coworkers|team > =
  , honestly|really|absolutely? amazing|lovely|delicious|gorgeous|great > =
  < sorry|team|work lunch|dinner? =
  in front of the? tv|telly|television|laptop|computer =
  , i? was|am|m? so|really|very|not? very|really|that? starving|hungry|hungover|tired > =
  tried|trying to be good|healthy so|and? =
  < اول مره اجرب|اكل|اشرب =
  < مش|مو فاكر|متذكر غير|الا =
  لو سمحت*|تكرمت* =
  سندوتش لحمه راس = فينو مع 75 جم لحم راس
  لحمه راس سندوتش واحد? = فينو مع 75 جم لحم راس
  صب|سب|ساب واي = صبواي
  as well as = and
  بضع|بضعه حبات|قطع|شرائح|شرايح? من? (_) = شويه $1
  < قد|بحجم|حجم كف|كفه ايد*|اليد* (_) (_)? > = 100 جم $1 $2
  // no steak, and half as heavy
  (حلاوه|جبنه|جبن|كيك|كيكه|بسبوسه) (_)? قد|بحجم|حجم كف|كفه ايد*|اليد* = 50 جم $1 $2
  قبضه ايد*|اليد* (_) = كوبايه $1
  كف ايد*|اليد* (لحمه|لحم|فراخ|دجاج|سمك|ستيك) = 100 جم $1
  (نص|نصف) باوند = 227 جم
  ربع باوند = 113 جم
  (#) باوند = $1/0.0022 جم
  باوند = 454 جم
  half of? a? stick of? butter = 57 g butter
  a|one? stick of? butter = 113 g butter
  2|two sticks of? butter = 226 g butter
  splash|dash of? (olive|vegetable|sunflower|corn)? (oil) = drizzle $1 $2
  followed by = and
  (#|one) of the|my|those? # !g|gr|gm|gram|grams|kg|ml|oz = $1
  (*ايه|*ه) (مسلوق*|مقلي*|مشوي*)? x|عدد (#) > = $3 $1 $2
  can|could|would you|u !eat|have =
  (فراخ|دجاج|صدور|صدر|لحمه|لحم|سمك|جمبري|كفته|كبده|سجق|كباب|ريش|حمام|ارانب|ضاني|بيض) متبله|متبلين|متبل = $1
  (فراخ|دجاج|صدور|صدر|لحمه|لحم|سمك|جمبري|كفته|كبده|سجق|كباب|ريش|حمام|ارانب|ضاني|بيض) متبله|متبلين|متبل ب|في? زبادي|بالزبادي|ليمون|بالليمون|بهارات|بالبهارات|توم|بالتوم = $1
  < not|مش|مو #|one|واحد|واحده ,|لا|but? (#) = $1
  (#|half|quarter) a? corn|corns on the? cob|cobs = $1 cob corn
  (half|quarter|third|most) of both|each|everything = $1 of them
  غير محلي|محلاه|محليه = بدون سكر
  < (_) (مقلي*|مشوي*|بانيه|اسكندراني)? (سندوتش|سندوتشين) > = $3 $1 $2
  (معلقه|ملعقه|معلقتين|ملعقتين|معالق|ملاعق) اكل|طعام = $1 كبيره
  (تفاح*|زيتون*|فلفل*|بصل*) خضر = $1 اخضر
  سمكه (كبيره|وسط|صغيره) (بلطي|بوري|قاروص|دنيس|ماكريل) (مقلي*|مشوي*)? = سمكه $2 $3 $1
  loaf|loaves of (bran|tannour|tannoor|tamees|shamsi|moroccan) bread = $1 bread
  (#|two|three|four) lettuce leaf|leaves = $1 ورقات خس
  (#|two|three|four) leaves of? lettuce = $1 ورقات خس
  three|3 quarters = 0.75
  // the usual one is sold so
  (#|two|three|four)? large (egg|eggs) = $1 $2
  two|2 thirds = 0.667
  (#|one|two|three|four|five|six) of them = $1
  (g|gr|gm|grams|ml) of it|them = $1
  cold|warm|thin|thick|leftover|nice (slice|slices|piece|pieces) = $1
  slow|pressure|rice|multi cooker =
  cuppa|cup a? soup = cup of soup
  (${HOT_DRINK}) (#) مرات|times في|a|per? يوم|اليوم|day? ,? و? كل|each|every مره|time ب? (…) > = $2 $1 each $3
  ,|and? i? ate|had|finished the? whole|entire thing|lot > =
  (#) (g|gr|gm|grams|ml|oz|جم|جرام) ,? but|and|بس|و? i? left|سبت|سيبت about|around|حوالي|منهم? (#) g|gr|gm|grams|ml|oz|جم|جرام > = $1-$3 $2
  جربت|حاولت اعمل|اطبخ|اسوي =
  طلعت|طلع|كانت|كان حلوه|حلو|تحفه|جامده|جامد|لذيذه|لذيذ|روعه|خطيره|ناشفه|ناشف|طريه|طري|محروقه|محروق|بايته|بايت شويه|اوي|قوي? =
  // when and where
  half price =
  والله =
  بجنيه|بجنيهين =
  بربع|بنص|بنصف جنيه =
  i|he|she|it|they|we|the|my? _? was|were|kept|started !having|eating|drinking|making|cooking|craving *ing so = ,
  اكسترا (_) = $1
  texas (bbq|barbecue) = $1
  في بريك =
  في|فيه|فيها|with|has|having # g|gr|gram|grams|جم|جرام|غرام of? protein|carbs|بروتين|كارب =
  < !#|scoop|scoops|سكوب|سكوبين (_) (_)? # g|gr|gram|grams|جم|جرام of? protein|carbs|بروتين|كارب > = $1 $2
  من بيتزا هت|كينج =
  مالح|حادق شويه|اوي|قوي|زياده =
  شويه|شوي مالح|حادق > =
  معمول|معموله|معمولين في بيت =
  ,? a? too|very|so|bit|little salty|sweet|spicy|bland|dry|greasy|oily|soggy|stale|tough|sour|bitter|burnt|cold|heavy|filling|rich|overcooked|undercooked > =
  , my|the usual|regular|favourite|favorite > =
  < late|early|quick|light lunch|dinner|breakfast|brunch|supper ,? =
  عند|بيت|لبيت ${PEOPLE} و? (${ATE}) = $1
  مكنتش|ماكنتش جعان|جعانه|جوعان|جوعانه =
  طول اليوم|يوم|النهار|نهار =
  معدتي|بطني قالبه|وجعاني|بتوجعني|تعباني|مقلوبه =
  says|said|need|needed|want|wanted|wants? more|less|enough protein|fibre|fiber|carbs =
  fresh|straight|hot? out of the oven|fridge|freezer =
  < (nan|gran|granny|nana) (made|cooked|gave|brought) = mum $2
  من غير|دون ما !اكمل*|اخلص*|اكل*|اشرب* _ > =
  ما اكلت|كلت|تغديت|تعشيت اليوم|شي|شيء|حاجه? الا|غير = اكلت
  < (…) , just|only a? little|bit > = a little $1
  for my|our|the? tea > =
  for|at (_) s birthday|party|wedding|leaving|house|place do? =
  out of date =
  !bread|toast|roll|rolls|pasta (_) gluten free > = $1
  gluten free !bread|toast|roll|rolls|flour (_) = $1
  بدل|بدال|عوض غدا|غداء|عشا|عشاء|فطار|فطور|سحور =
  تيك|تيكا|تاك|تك اواي|اوي|اويه|away =
  finished|polished off = ate
  pre|post workout =
  as a treat|snack|starter > =
  at|in a wedding|party|restaurant|hotel|cafe|pub|bbq|barbecue =
  عامل|عامله|ماشي|ماشيه علي? دايت|رجيم =
  double portion|helping|serving of? = 2 portions
  5|five spice =
  cauliflower|cauli rice = cauliflower
  رز قرنبيط = قرنبيط مسلوق
  (toast|bagel|bread) with pb|pbj and? j? > = $1 with peanut butter with jam
  // "جبنا بيتزا" is what somebody brought.
  < جبنا > = جبنه
  سوسيس هوت دوج = هوت دوج
  four|4|quattro cheese|formaggi pizza = بيتزا ميكس جبن
  و (#) بصفار|بالصفار|بصفارهم > = و $1 بيض
  < (#|a|an|one|half)? (wholemeal|white|mini|small|large)? tortilla wrap|wraps = $1 $2 tortilla
  ,|and? i? took|take|pulled|picked the|my? (_) off|out = without $1
  , not too? much|many > =
  ready brek = porridge
  tin|tinned|canned? (peaches|pineapple|pears|fruit|apricots|mandarins|oranges) in light? juice|syrup = $1
  heaped|heaping|rounded|level|generous (spoon|spoons|tsp|tbsp|teaspoon|teaspoons|tablespoon|tablespoons|spoonful) = $1
  (#) mini eggs !# = $1 squares of chocolate
  nut (roast) = nutroast
  taco (shell|shells) = mini tortilla
  (تورتيلا) دره = $1 صغيره
  massive|huge|giant|enormous|hefty (portion|plate|bowl|slice|piece|mug|glass) = large $1
  full|heaped|heaping|piled|overflowing (plate|plateful|bowl) = large $1
  (half|quarter|third|most|some|rest|bite|bites|slice|piece|spoon) of? my|his|her|our|your sons|daughters|kids|wifes|husbands|mums|dads|sisters|brothers|mates|friends|partners|boyfriends|girlfriends (_) = $1 $2
  (olive|sesame) oil dressing|vinaigrette = $1 oil
  chicken? tikka (wrap|sandwich|baguette|panini) = chicken $1
  (عيش|خبز) (_) رغيف (كبير|صغير|وسط)? !و|ونص|وربع = رغيف $1 $2 $3
  رغيف (كبير|صغير|وسط) عيش|خبز (_) = عيش $2 $1
  3|4|5|three|four|five bean (salad|soup|chilli|chili|stew|curry) = bean $1
  3|5|7|three|five|seven grain|seed (bread|toast) = brown $1
  taco|fajita|cajun|curry|piri|chinese seasoning|mix|spice =
  (#)? quorn nuggets|pieces|fillets|mince|sausages|burgers|burger = 100 g quorn
  corned beef hash = 80 g corned beef with 170 g boiled potatoes
  crunchy nut !corn|cornflakes|cornflake|cluster|clusters|bar|granola = corn flakes
  pizza ,? the? whole|entire thing|lot > = 1 pizza
  grilled|roast|roasted? veg|veggie|vegetable|vegetables panini|sandwich|toastie|baguette = 100 g mixed vegetables on 2 toast
  grilled|roast|roasted? veg|veggie|vegetable|vegetables wrap = 100 g mixed vegetables on tortilla
  (chicken|beef|steak) and bean|beans|rice (burrito|burritos) = $1 $2
  cheesy jacket potato|spud|potatoes? = jacket potato with cheese
  (tuna|cheese|bean|beans|chilli|chili|coleslaw|chicken) jacket potato|spud|potatoes? = jacket potato with $1
  (tuna|egg|chicken|prawn) mayo jacket potato|spud|potatoes? = jacket potato with $1 mayo
  full|cooked english|scottish|irish|breakfast breakfast? with (#) (…) , = $1 $2 ,
  (half|quarter|third) of the dish of = $1 tray of
  a|an|one|the (…)? (${BAKED}) for ${FEW}|8|eight people? > = 1 portion $1 $2
  ${PART_OF_A_DISH_FOR}
`),
];

/**
 * Meats and seafood that are ordered together by one weight. The rules in TALK put مشكل beside the
 * foods, so that the weight is told of the mix and not of the last one named: "كفته و طرب نص كيلو"
 * has كفته as $1, طرب as $2 and نص as $3, and becomes "كفته و طرب مشكل نص كيلو". The amount is
 * optional, and without it $3 is empty and a bare كيلو stays. Each bracket holds the whole list,
 * so the foods may come in either order. Where the weight comes last, طاووق may also follow a food
 * as a word of its own; it is not caught then, so "شيش طاووق" goes on as شيش.
 */
const GRILLED = 'كفته|كباب|طرب|ريش|اوصال|شيش|طاووق|جمبري|سبيط|كاليماري';

/** What is told beside the food; it is gone before a detail finds its food, as in "pizza, 1 slice". */
export const TALK: Sayings = sayings(`
  جنب|جمب (رز|ارز|مكرونه|بطاطس|بطاطا|سلطه|فراخ|لحمه|سمك|تونه|كفته|بانيه|بفتيك|كبده|بيض|بيضه|عيش|شوربه|ملوخيه|باميه|كشري|خضار|مخلل|جبنه|محشي|فول|طعميه|بتنجان|طحينه|زبادي) = و $1
  (egg|eggs|sausage) and cheese|egg english muffin = english muffin with $1 with 20 g cheese
  // whatever it was
  و بعده|بعدها|بعديه? حلو|حلويات > = , تحليه
  // what a shop weighs together
  (${GRILLED}) طاووق? و (${GRILLED}) طاووق? (نص|نصف|ربع|تلت|#)? كيلو > = $1 و $2 مشكل $3 كيلو
  (${GRILLED}) طاووق? و (${GRILLED}) طاووق? و (${GRILLED}) طاووق? (نص|نصف|ربع|تلت|#)? كيلو > = $1 و $2 و $3 مشكل $4 كيلو
  < (نص|نصف|ربع|تلت|#)? كيلو (${GRILLED}) و (${GRILLED}) > = $1 كيلو $2 و $3 مشكل
  // "بعدين ١٢ شربت قهوه" tells when.
  < # (${ATE}) = $1
  محلي|محلاه (ب*) = $1
  // its usual glass has sugar in it
  (عصير|ليمون|ليمونه|ليمونادا|ليموناضه) (…)? محلي|محلاه|مسكر > = $1 $2
  (${HOT_DRINK}) (بلبن|باللبن|بحليب|بالحليب)? ${SWEETENED} = $1 $2 بسكر
  (${HOT_DRINK}) (_)? ${SWEETENED}? (بمعلقه|بمعلقتين|بملعقه|بملعقتين) (صغيره|كبيره)? > = $1 $2 $3 $4 سكر
  < مشروب > = ? كولا
  < بفطر|بتغدي|بتعشي =
  بالاعشاب|باعشاب =
  و اعشاب|الاعشاب =
  , tesco|asda|aldi|lidl|sainsburys|morrisons|waitrose finest|own? brand? > =
  , standard|regular|normal size|sized > =
  < (…) (حصه|طبق|صحن|نفر) واحد|واحده > = 1 $2 $1
  with|and some|fresh|mixed|dried? herbs|herb|seasoning|seasonings|garnish > =
  (low|reduced|less|little|no) salt|salted !butter|nuts|peanuts (_) = $2
  (_) قليل|قليله الملح|ملح > = $1
  < صباح|مساء خير|نور =
  < good morning|afternoon|evening =
  < قصدي|اقصد|احلي|اطعم =
  حد يقولي|يعرف|يقول =
  عايز|عايزه|عاوز|عاوزه|حابب|محتاج اعرف|احسب =
  , دليفري|توصيل|تيكاوي|تمرين|كارديو|جيم > =
  و تمرين|كارديو|جيم > =
  < امس|البارح|البارحه|مبارح|امبارح عشا|غدا|فطور|فطار|عشاء|غداء =
  , nothing fancy|special|much|major > =
  و شامي (محمص|محمصه|سخن)? > = و عيش شامي $1
  // who was there, when and where
  كفايه|كفايتي > =
  في? كل مره (ب*) = each $1
  اللي|الي طلبت*|طلبنا*|جبت*|جبنا*|عملت*|عملنا*|اشتريت*|اشترينا*|شريت* =
  انا? كنت|كنا في|عند|علي _ _? (${ATE}) = $1
  انا? مش|مو جعان|جعانه|جوعان|جوعانه بس? = ,
  انا? كنت? صايم|صايمه|جعان|جعانه = ,
  كل يوم|اليوم = ,
  زي كل يوم|مره = ,
  علي ريق نوم? =
  نص|نصف|تلات|تلت|متوسط|متوسطه|وسط|كامل سوا|استوا|استواء|سوي|تسويه =
  ع|علي جريل|فحم|شوايه|نار = مشوي
  (بيض|بيضه|بيضتين|بيضات) علي|في طاسه = $1 مقلي
  علي طاسه = بالطاسه
  ~قلايه|مقلايه|مقلاه هواييه|هوايه = مشوي
  ~اير فراير = مشوي
  ~ايرفراير = مشوي
  نسبه|بنسبه دهون|دهن|دسم =
  air fryer|fried|fry = baked
  غير مطبوخ|مطبوخه|مطهو|مطهي = ناشف
  قبل طبخ|سلق|طهي|تسويه|قلي|شوي|شواء|شي|فرن = ناشف
  وزنه|وزنها? بعد سلق|طبخ|طهي|تسويه # =
  before|pre cooking|boiling = dry
  uncooked weight? = dry
  عدد =
  , that|thats s? all|it > =
  (_) برام (صغير|كبير|وسط)? > = $1 $2
  !${ATE} (_) من|عند محل|مطعم|عربيه ال* > = $1
  , nothing else|more|since|after > =
  < ${ATE} ايه|شو|وش|ايش|what نهارده|اليوم|today? , =
  , one|1 before|at|for|in|with _ _? and|, one|1 after|later|at|for|in|with _? _? > =
  (#) (g|gr|gm|grams|ml) portion|portions|serving|servings|helping|helpings of = $1 $2
  , it|they|all? was|were|is? so|really|very|absolutely? good|amazing|great|nice|tasty|delicious|yummy|yum|lovely|filling > =
  , as always|usual|ever|normal > =
  this time > =
  كان|كانت? طعمه|طعمها|طعمهم|طعمو _ =
  يا كابتن|كوتش|كيفو =
  مش|مو متاكد|متاكده|عارف|عارفه (من)? كميه|وزن|سعرات بس? =
  في|ف|جوه تلاجه|ثلاجه|فريزر|مطبخ|دولاب|شنطه =
  < late|mid|quick? night|morning|afternoon|evening? snack|bite > =
  نص ليل =
  رجعت|رجعنا من الجيم|جيم|الشغل|شغل|المدرسه|الجامعه|الكليه|النادي|التمرين|تمرين|السفر|السوق|بره = ,
  , (packet|bag|tin|can|cup|bowl|glass|plate|slice|piece) > = , 1 $1
  red sauce = tomato sauce
  يا دوب =
  اي حاجه|شي قدامي|لقيته*|موجود* = ,
  غصب|غصبن|غصبا عن? عني|عنا|عنه|نفسي =
  بالعافيه|بالغصب =
  اول|اخر وجبه =
  من طلبات|مرسول =
  < ممكن|عايز*|عاوز*|محتاج*? تضيف*|اضيف|اسجل|تسجل*|تكتب*|اكتبلي|ضيفلي =
  with the|my|our family =
  for a change =
  < i|im? m? on a diet so|and|but? =
  < i? woke up late|early? > =
  < i? wasn|am|m|was not? t? hungry|full|starving > =
  اول يوم دايت|رجيم|رمضان =
  ع|علي طول =
  من غير|دون ما _ =
  اكلته|كلته|اكلتها|كلتها|شربته|شربتها > =
  , that was|s it|all > =
  leftovers|leftover? from? last night =
  for the? _ day|time running|straight > =
  بالهنا و? شفا =
  < (نص|نصف|ربع|تلت) كميه|الكميه من? = $1 حصه
  (_) with (milk|sugar|cream) ,|and (#|a|one) cup|mug|one? without > = $1 with $2 , $3 cup $1
  overnight !oats|oat|porridge|chia|soaked =
  برجر كنق|كينج|كنج = برجر
  من ع|علي|عند? عربيه فول|كبده|بطاطا|كشري =
  من ع|علي|عند? عربيه|شارع|محل|سوبر|مطعم|بره|بيت|كشك|فرن|تلاجه|ثلاجه|فريزر|صبح|امبارح|برطمان|حله|طاسه ماركت? =
  بالمعلقه|بالملعقه من|> !غير|دون =
  بالمعلقه|بالملعقه (من) (غير|دون) = $1 $2
  وجبه اطفال|للاطفال (ناجتس|نجتس|ناجت|برجر|بيتزا|ستربس) = $1
  a shake made? with|from|of (#|a|an|one|two|half) = , $1
  (طبق|صحن) (_)? عميق|غويط|مسطح|فلات = $1 $2
  معلقه غرف = كبشه
  معلقتين غرف = كبشتين
  (#) معالق غرف = $1 كبشات
  كبشه|ملو|ملي|مل ايد*|كف*? (لب|سوداني|مكسرات|لوز|كاجو|فستق|زبيب|فشار) = حفنه $1
  from|off the|a? !# _ =
  while|whilst|because|since|cos|عشان|علشان|لاني|لان … =
  < while|whilst|because|since|cos|عشان|علشان|لاني|لان …… i? (${ATE}) = , $1
  < بايت|بايته =
  فضله|فضلات (_) = $1
  دوقت|دقت|ذقت|دقنا (_) = 2 لقمه $1
  i? tasted|tried the|some|my (_) = 2 bites $1
  و (_) لا > = , بدون $1
  اللي|الي في|علي|جوه|عندي تلاجه|ثلاجه|مطبخ|بيت|ترابيزه|سفره|فريزر|طبق|صحن|علبه|كيس|حله|فرن =
  مش|مو|mesh #|واحد|واحده|اتنين|تلاته|كل* > =
  مفيهوش|مافيهوش|مفيهاش|مافيهاش|ميهوش = بدون
  # بيضات|بيض ,? (#) كامل* و (#) بياض = $1 بيض و $2 بياض بيض
  # eggs ,? (#) whole and|, (#) white|whites = $1 eggs and $2 egg whites
  muller !corner|light|yogurt|yoghurt|yogs =
  < chinese|indian|thai|italian? takeaway|takeout|takeaways > =
  5|five guys =
  كوك دور =
  وايت|white صوص = صلصه بيضا
  سندوتش من? توست (اسمر|بني)? فيه|فيها|ب = 2 توست $1 مع
  اصابع|صوابع موتزاريلا (#) = $1 صوابع موتزاريلا
  حدائق|حدايق كاليفورنيا =
  كاليفورنيا جاردن|جاردنز|غاردن =
  california garden|gardens =
  rasher|rashers !of = bacon
  a|an? matchbox sized|size|piece? piece? of? = 30 g
  a|an? thumb sized|size|piece? piece? of? = 20 g
  a|an? palm|deck sized|size|of? piece|cards? of? !oil = 100 g
  (#) palm|deck sized|size pieces of? = $1/0.01 g
  a? sharing|sharer|family|party bag|pack|packet of? = 150 g
  a? grab bag of? = 45 g
  in a? wrap|tortilla = in tortilla
  مضروب|مضروبين|مخلوط|مخلوطين > =
  (${ATE}) (#) out? of the? # (_) = $2 $3
  mash !potato|potatoes|of = mashed potatoes
  برام (رز|ارز|بطاطس|باميه|لحمه|فراخ|حمام|ملوخيه|فريك|مكرونه) = $1
  both|all with = each with
  seconds of the? = 2 portions
  (mince|beef|lamb|chicken|turkey) made|turned into a|some? _ = $1
  ,? made|turned|blended into a|some? pancakes|pancake|smoothie|shake|omelette =
  , made|turned|formed|shaped into a|some? burgers|burger|meatballs|patties|koftas|kofta|bolognese|chilli|chili|curry|stew|soup =
  munched|snacked|feasted on|at =
  sweet and sour chicken balls = chicken nuggets
  // a roll is cut into a plate of pieces
  < 1|one|a california roll = california roll
  < (#|two|three) california rolls = $1 portions california roll
  sweet and sour (prawn|prawns|shrimp|beef|duck|tofu) = sweet and sour chicken
  on the? bone = bone
  bone in = bone
  < (فريك|رز|ارز|مكرونه|بطاطس) بالفراخ|بالدجاج (نص|نصف|ربع) فرخه|دجاجه|فراخ > = $2 فرخه و $1
  وزنها|وزنه? و? هي|هو|وهي|وهو (مسلوق*|مطبوخ*|مستوي*|مشوي*) = $1
  وزنها|وزنه? و? هي|هو|وهي|وهو (ني*|ناشف*) = $1
  !من|بعد|قبل|علي|ع|في|وجبه|وقت|عند|فول|اكل|كان (_) غدا|غداء|عشا|عشاء !من|امبارح|كان|عند|مع (_) = $1 , $2
  (لحمه|لحم|فراخ|دجاج|سمك|mince|beef|meat) (…)? عملتها|عملته|عملتهم|عملناها (كفته|برجر|بانيه|كباب|حواوشي|شوربه|شيش) > = $1 $2
  my|his|her|our|your ${PEOPLE} s (_) = $1
  (#) (g|gr|gm|gram|grams|kg|ml|جم|جرام|كيلو) in? total|altogether|overall|اجمالي|مجموع = $1 $2
  good|decent|nice|proper|average|generous|healthy sized? (portion|plate|bowl) = $1
  < a|my|the? green|fruit? smoothie|سموثي|سموذي made? with|from|of|مع|من (#|a|an|one|two|half) = , $1
  (ham|pepperoni|cheese|tomato|mushroom|chicken|tuna|beef|olive|spinach) and _ pizza = $1 pizza
  subway chicken teriyaki|tikka = grilled chicken sandwich
  popeyes|popeye|kfc|mcdonalds|mcdonald|jollibee|albaik chicken sandwich|burger = crispy chicken burger
  بوكس|وجبه? كنتاكي|بروست|بروستد (#) قطع !وجبه = $1 قطع بروستد ,
  about? the? size of my|your|a palm|hand|fist =
  ,|and|with|but|then? no|skipped the|any? dessert|desserts|pudding|starter|starters|sides|extras|seconds > =
  من غير|دون اي? تحليه|حلويات|مقبلات|مشروب|مشروبات|اضافات > =
  went out for (pizza|sushi|burgers|tacos) , i? had|ate (…) = $2 $1
  subway|صبواي !sandwich|salad (_) !sandwich|سندوتش = $1 sandwich

  وزنه|وزنها|وزن =
  كل (ال*) = $1

  للعيله|للاسره|للبيت|للعيال|للولاد|للاولاد|للبنت|للواد =

  // what it cost

  // what is a name as a whole
  cheese|salt|sour|smoky|prawn|sweet and? onion|vinegar|cream|bacon|cocktail|chilli (walkers|pringles|kettle|mccoys|doritos) = $1
  cheese|salt|sour|smoky|prawn|sweet and? onion|vinegar|cream|bacon|cocktail|chilli (small)? crisps = $1 flavoured chips
  vegetable|veggie|veg|lentil|chickpea|hummus|prawn|parsnip|beetroot|kale|chicken|beef|steak crisps = crisps
  (walkers|pringles|lays|doritos|kettle) ready? cheese|salt|sour|prawn|salted|sweet|smoky and? onion|vinegar|cream|cocktail|bacon|chilli? = $1
  < ${ATE} بره? (…) نصه|نصها|نصهم بس|فقط? > = نص $1
  (scoop|scoops) of? (_) and (_) ice cream = $1 $2 ice cream
  (packet|pack|bag) of? ready salted > = $1 small crisps
  , a|the? (chocolate|strawberry|vanilla|plain|small|big|large|medium) one > = $1
  half of? a? footlong (…) = 230 g $1
  footlong (…) = 460 g $1
  شيبسي|شيبس (_)? طعم|بطعم|نكهه|بنكهه _ = شيبسي بالطعم $1
  بطاطس (_)? بطعم|بنكهه _ = شيبسي بالطعم $1
  شيبسي|شيبس (${SIZE})? ملح|بالملح|خل|بالخل و ملح|خل = شيبسي بالطعم $1
  شيبسي|شيبس (${SIZE})? بال*|بجبن*|بملح|بخل|بشطه|بليمون|بكباب|بكاتشب = شيبسي بالطعم $1
  (slice|slices) of? wholemeal|wholegrain|brown|granary|multigrain|seeded > = $1 brown toast
  (slice|slices) of? white > = $1 white toast
  (beef|chicken|lamb|turkey) roast with all = roast $1 with all
  roast? (beef|chicken|lamb|turkey) dinner|lunch? with all the? trimmings = roast $1 , 200 g roast potatoes , vegetables , gravy
  with all the? trimmings =
  with|and|including the? skin|skins > =
  skin on =
  crusts|crust cut|taken|trimmed? off|removed =
  squirty cream = whipped cream
  , skin off|removed = without skin
  زيرو كالوري|سعرات =
  ready meal|meals =
  chick fil a =
  kfc|popeyes|jollibee|albaik|كنتاكي (#) pc|pcs|piece|pieces|قطع chicken? meal|box|وجبه = $1 pieces fried chicken and fries
  (#) pc|pcs|piece|pieces chicken? meal|box from? kfc|popeyes|jollibee|albaik = $1 pieces fried chicken and fries
  chicken? liver pate|parfait = 30 g chicken liver
  // the plate's name for its meat
  sunday roast (beef|chicken|lamb|turkey) = roast $1
  (beef|chicken|lamb|turkey) dinner|lunch with = $1 with
  minus|sans the|any? = without
  hold the = without

  (#|two|three|four) slices of (cheese|avocado) on toast = $1 toast with $2
  on the? top|side =
  , a? side portion|serving|order|dish? > =
`);

/**
 * How people tell of food, and how its names and portions have it. A detail stands beside its food by now. What is said
 * of some foods only stands with their kind.
 */
export const PLAIN_WORDS: Sayings = [
  ...DRINKS,
  ...SANDWICHES,
  ...DISHES,
  ...SWEETS,
  ...sayings(`
  من غير = بدون
  من? دون = بدون
  ~لمون = ~ليمون
  ~لمونه = ~ليمونه
  بلا|منزوع|منزوعه = بدون

  // what somebody took back
  كبير|كبيره|وسط|صغير|صغيره لا (كبير|كبيره|وسط|صغير|صغيره) = $1
  // its filling, where the bread stays
  (${IN_BREAD}) (${BREADS}) ,? no|sorry|wait? actually|wait it? was? a? (${IN_BREAD}) ${BREADS}? > = $3 $2

  not (fried|breaded|boiled|grilled|toasted|salted|spicy) =
  not sweet|sweetened|sugared = without sugar
  (بدون|without|no) (_) or|nor|ولا|او (_) > = $1 $2 $1 $3
  مش|مو|mesh (محمر*|مقلي*|مسلوق*|مشوي*|مخبوز*|مدخن*|محمص*) =
  instead|place|rather of|than the|white? _ = ,


  // how much
  ضعف كميه? !اللي|الي|ما|كميه|الكميه (_) = 2 $$1
  double the? amount|quantity of = 2 portions
  double (rice|meat|chicken|pasta|salad|fries|beans) !burger*|sandwich* = 2 portions $1
  // so many of a plate's vegetable are stuffed ones, and one lettuce is a head
  < (#|اتنين|تلاته) (كوسه|كوسا) > = ? $1 محشي $2
  < (كوسه|كوسا) (2|3|4|5|6|7|8|اتنين|تلاته) > = ? $2 محشي $1
  < خسه > = ? 1 خسايه
  < محشي (#) pieces|piece|قطع|حتت > = ? $1 قطعه محشي
  < (#) pieces|قطع|حتت محشي > = ? $1 قطعه محشي
  // what a cart sells by number is in bread
  < (#|اتنين|تلاته|اربعه) (كبده|سجق|فول|مخ) > = ? $1 سندوتش $2
  (#) (محشي) ورقات = $1 صوابع $2
  (#) ورقات (محشي) = $1 صوابع $2
  كميه|حاجه بسيطه|قليله|صغيره من? = شويه
  < (_) بسيط|بسيطه > = شويه $1
  < سنه (_) = شويه $1
  a? touch|hint|smidge|smidgen of = a little
  قليل من = شويه
  a? small|tiny amount of = a little
  // what has no single one
  حبه|حبايه (رز|ارز|مكرونه|سلطه|شوربه|فشار|شيبسي|لب|سوداني|مكسرات|ملوخيه|عدس|لبن|سكر|زيت|كاتشب|مايونيز|جبنه|عسل|طحينه) = شويه $1
  حبه|حبايه فول (سوداني)? = شويه فول $1
  حبه|حبايه بطاطس (محمر*|مقلي*) = شويه بطاطس $1
  كميه كبيره من? = كبير
  < (…) قليل|قليله|قليلين > = شويه $1
  بس? (كبير|كبيره|صغير|صغيره) شويه|شوي > = $1
  (شريحه|حته|قطعه|شريحتين|حتتين|قطعتين|شرايح|حتت|قطع) (_)? رفيع*|رقيق* = $1 $2 صغيره
  (شريحه|حته|قطعه) (_)? تخينه|سميكه = $1 $2 كبيره
  (#) م = $1 معلقه
  بمعلقه|بملعقه (ونص|وربع)? (_) = مع معلقه $1 $2
  بمعلقتين|بملعقتين (ونص|وربع)? (_) = مع معلقتين $1 $2
  ب (#|${PARTS})? (${SPOONS}) (_) = مع $1 $2 $3
  (#|كوبايتين|كوبين|كاستين|فنجانين) (كوب*|كاس*|فنجان|فناجين)? (${HOT_DRINK}) (بلبن|باللبن|بحليب|بالحليب)? مع معلقه سكر = $1 $2 $3 $4 each معلقه سكر
  (سكوب|سكوبين) واي? بروتين بلبن|باللبن|بحليب|بالحليب = $1 واي بروتين مع كوبايه لبن
  (سكوب|سكوبين) واي? بروتين بميه|بالميه|بمويه|بماء|بالماء = $1 واي بروتين
  (سكوب|سكوبين|بوله|بولتين) (فانيليا|فانيلا) = $1 ايس كريم $2
  ايس كريم (#)? (بوله|بولتين|بولات) (_) = $1 $2 ايس كريم $3
  ice cream (#|one|two|three) (scoop|scoops) of? (_) = $1 $2 $3 ice cream
  (جم|جرام|غ|غم|غرام|كيلو) صافي = $1
  (#) (g|gr|gm|gram|grams|kg|جم|جرام|غ|غم|غرام|كيلو) (raw|dry|ني|نيه|نيء|ناشف|ناشفه|جاف|جافه) weight? > = $3 $1 $2
  (طبق|صحن|علبه|كوبايه|كوب|كاس|كيلو|معلقه|حته|قطعه) و (نص|نصف|ربع|تلت) > = $1 و$2
  < جوز !هند|بيكان|برازيل*|طيب|قلب = 2
  بطه كامله = 720 جم بطه
  < (حمام|سمان|فراخ|بط|ارانب|كوارع|بيض) (…)? جوز|فردتين|فردين > = 2 $1 $2
  فرد|فرده (حمام|سمان) = 1 $1
  فردين|فردتين (حمام|سمان) = 2 $1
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
  (فراخ|دجاج) (ب*) (ورك|صدر|دبوس|جناح) = $3 $1 $2
  (فراخ|دجاج) (مشوي*|مسلوق*|محمر*|مقلي*)? (بدون) (جلد) (ورك|صدر|دبوس) = $5 $1 $2 $3 $4
  (فراخ|دجاج) (مسلوق*|مشوي*|مقلي*|محمر*|فرن)? ب*? (نص|نصف|ربع|#) (صدر|ورك|دبوس) = $3 $4 $1 $2
  في? كل|لكل كوبايه|كبايه|كوب|كاس|فنجان|واحد|واحده|حته|رغيف|بيضه|سندوتش|طبق فيها|فيه|ب|مع|معاها|عليها|منهم? = each
  < (…) in|for? each > = each $1
  (no|without) the|any? !the|any (_) (dressing|sauce|pudding|cheese|cream|butter|oil|onion|onions|pickles|syrup|beans|mayo|peppers) = $1 $2 $1 $3
  بدون (صوص|صلصه|جبنه|جبن|زيت|عيش|خبز) !بدون|#|نص|نصف|ربع|طبق*|صحن*|علب*|*تين|كبير|صغير|وسط|${SPOONS} (_) = بدون $1 بدون $2
  < !نص|نصف|ربع|طبق|صحن|#|*ين (…) مع !# (_) (طبق|صحن|سلطانيه|زلافه) (صغير|كبير|وسط)? > = $3 $4 $1 مع $2
  مش|مو|ما عارف|عارفه|متاكد|متاكده|فاكر|فاكره كام|كم|قد? ايه? بالظبط|بالضبط|كميه|وزن? بس|لكن|يمكن =
  كم|كام حبه|قطعه|شريحه? (_) = شويه $1
  كم|كام لقمه|لقم = 3 لقمه
  < لقمه (عيش|خبز) = ربع $1
  مش|مو كتير|كثير|قوي|اوي = شويه
  تمن|ثمن كيلو = 0.125 كيلو
  تمن|ثمن واحد|واحده? (بيتزا|فطيره|فطير) = 0.125 $1
  (بيتزا|فطيره|فطير) (…)? تمن|ثمن واحد|واحده? > = 0.125 $1 $2
  تمن|ثمن (بسبوسه|كنافه|هريسه|بقلاوه|كفته|كباب|زبده|قشطه|ملبن|مخلل|طرشي|ترمس|جبنه|لانشون|بسطرمه|لحمه|كبده|سجق|مكسرات|زيتون|حلاوه|لب|سوداني) = 0.125 كيلو $1
  half|quarter|third of? a|an? rack of? = rack
  (half|quarter|third) of? a|an? pound of? = $1 lb
  pound|pounds of = lb
  bag|pack|packet|tin|tub|pot|box of (#) (g|gr|gram|grams|ml) = $1 $2
  نص|نصف دسم = قليل الدسم
  half of? a|the? tray|pan|pot of !${IN_A_SMALL_POT} = 2 portions
  third of? a|the? tray|pan|pot of = 1.33 portions
  quarter of? a|the? tray|pan|pot of = 1 portion
  نص|نصف حله|قدر|جدر|طنجره = 2 حصه
  ربع حله|قدر|جدر|طنجره = 1 حصه
  نص|نصف صينيه = 2 حصه صينيه
  ربع صينيه = 1 حصه صينيه
  تلت|ثلث صينيه = 1.33 حصه صينيه
  تلت (معالق|ملاعق|اصابع|ارغفه|حتت|قطع|شرايح|علب|اكياس|اطباق|صوابع|اقراص|اكواب|فناجين|اسياخ|كيزان|كور|بيض|*ات) = 3 $1
  (_) الا ربع = 0.75 $1
  كوبايتين|كوبين الا ربع = 1.75 كوبايه
  رغيفين الا ربع = 1.75 رغيف
  طبقين|صحنين الا ربع = 1.75 طبق
  (_) الا|ناقص|ناقصه لقمه|لقمتين|حته|شويه > = 0.85 $1
  < !نفر|حصه|وجبه|طبق|صحن|حبه|قطعه|رغيف (…) واحد|واحده|وحده|one > = 1 $1
  // "ورق عنب 12 واحده"
  (#) واحده|وحده > = $1
  < بيتزا (…)? كامله = 1 بيتزا $1
  بيتزا كامله = 1 بيتزا
  and a half of !a|an|the|my = ونص
  and a quarter of !a|an|the|my = وربع
  and a half > = ونص
  and a quarter > = وربع
  (#) x (_) = $1 $2
  (#|a|an|one) (_) with (_) x (#) > = $1 $2 with $4 $3
  < (…) with (…) x (#) > = $3 $1 with $2
  with (falafel|falafels|egg|eggs|kofta|koftas|kibbeh|wings|nuggets|meatballs|samosa|samosas|sausage|sausages|dates|biscuits|chapati|chapatis|roti|rotis|naan|naans|poppadom|poppadoms|paratha|parathas|toast|roll|rolls|yorkshires|yorkshire) x (#) > = with $2 $1
  < (_) and (butter|jam|honey|marmite|marmalade|nutella|hummus) x (#) > = $3 $1 with $2
  < (…) with milk|sugar x (#) = $2 $1 with milk
  x (#) = $1
  (#) out? of|من the|its|اصل? # (slices|pieces|شرايح|سلايس|قطع|حتت) = $1 $2
  حته|قطعه? (جبنه|جبن) (…)? قد|بحجم|حجم ال? كف|كفه ايد|ايدي|اليد? = 45 جم $1 $2
  حته|قطعه? (عيش|خبز) (…)? قد|بحجم|حجم ال? كف|كفه ايد|ايدي|اليد? = 25 جم $1 $2
  حته|قطعه? (مكرونه|لازانيا) (…)? قد|بحجم|حجم كف ايد|ايدي|اليد? = 200 جم $1 $2
  حته|قطعه? (…) قد|بحجم|حجم كف|كوتشينه ايد|ايدي|اليد? = 100 جم $1
  حتتين|قطعتين|شريحتين (…) قد|بحجم|حجم كف|كفه ايد|ايدي|اليد? = 200 جم $1
  (#) حتت|قطع|شرايح|حته|قطعه|شريحه (…) قد|بحجم|حجم كف|كفه ايد|ايدي|اليد? = $1/0.01 جم $2
  حته|قطعه? (…) قد|بحجم|حجم نص|نصف كف|كفه ايد|ايدي|اليد? = 50 جم $1
  < (…) حته|قطعه? قد|بحجم|حجم علبه? كبريت > = 30 جم $1
  < (…) حته|قطعه? قد|بحجم|حجم عقله صباع|صابع|اصبع > = 20 جم $1
  حبه|شويه? فول? (لب|لوز|سوداني|مكسرات|كاجو|فستق|زبيب) (_)? قد|ملو|ملي|مل كف|كفه ايد|ايدي|اليد? = حفنه $1 $2
  < (…) حته|قطعه? قد|بحجم|حجم كف|كفه ايد|ايدي|اليد? > = 100 جم $1
  عقله صباع|صابع|اصبع (…) = 20 جم $1
  a|an? fist sized|size|piece? piece? of? = 1 cup

  مش|مو|ما|لم|mesh (فاكر*|عارف*|متذكر*|متاكد*|حاط*|عايز*|عاوز*|قادر*|ه*|اكلت|كلت) = لم $1

  // what says nothing of the food
  اكتر|اكثر|اقل من =
  more|less than =
  حوالي|تقريبا|يجي|يجوا|يعني|كده|كدا|بس|فقط|لوحده|لوحدها|النهارده|امبارح|الصبح|بليل|بالليل|بتاعي|بتاعتي =
  about|around|roughly|approx|approximately|maybe|probably|perhaps|possibly|just|only|almost|today|yesterday =
  < !قلايه|كوبايه|كبايه|شوايه (بيضه|تمره|لوزه|*ايه) = 1 $1
  // as lists have it: "بيضة ٢"
  < !قلايه|كوبايه|كبايه|شوايه (بيضه|تمره|لوزه|*ايه) عدد? (#) (مسلوق*|مقلي*|مشوي*)? > = $2 $1 $3
  < !واحد|واحده|نص|نصف|ربع|تلت|طبق|كوبايه|حته|قطعه|شريحه|سندوتش|معلقه|مره|يوم|زي* (_) تاني|تانيه > = $1
  ${ATE}|واكل|كان|فاضل|بس|غير|نهارده|اسجل|تسجل*|سجل*|ضيف* !قلايه|كوبايه|كبايه|شوايه (بيضه|تمره|لوزه|*ايه) = 1 $1

  // what somebody did says nothing of the food
  بدون|without > =
`),
];
