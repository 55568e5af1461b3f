/*
 * Rewrites the many ways of telling a cooked meal, in Arabic and English, into set wordings. Both
 * exported tables are one string with a saying on each line, the wording heard before the = and
 * its replacement behind it, which goes through sayings(). The word lists are bare alternatives
 * joined by | and spliced into those strings while the module loads, so a list has to be declared
 * above what uses it. They hold no parentheses, because the groups of a saying are numbered as $1,
 * $2 and so on, and one more group inside a list would shift the numbers behind it. Notes inside
 * the template strings are part of the string, not TypeScript comments.
 */
import { type Sayings, sayings } from './sayings';
import { NUTS, PARTS, SPOONS, WITH_RICE } from './spoken-words';

/** "بليلة بالسكر معلقتين" are two spoons of sugar, and "رز بسمنة ١٠ جرام" has as much ghee. */
const SPOONS_BEHIND = 'سكر عسل زيت سمنه زبده شوفان طحينه مربي قشطه كاكاو نوتيلا شيا جرانولا'
  .split(' ')
  .flatMap((spread) => [
    `ب${spread}|بال${spread} (#)? (${SPOONS}) (كبيره|صغيره)? > = مع $1 $2 $3 ${spread}`,
    // more is what all of it weighs
    `ب${spread}|بال${spread} (5|10|15|20|25|30) (جم|جرام|ج|غ|غرام|مل) > = مع $1 $2 ${spread}`,
  ])
  .join('\n');
/**
 * Vegetables that are told first in a dish named after two things, and can be left out of its
 * name. The saying puts this list in its first group and returns $2 $3, so "mushroom and chicken
 * risotto" becomes "chicken risotto", and "sweet potato and chicken curry" becomes "chicken
 * curry", the word sweet being optional before the list. Without it the vegetable would stay in
 * front of a dish that is already told by its second part. Plurals are words of their own, as pea
 * and peas show. Dishes such as "spinach and lamb stew" have a separate saying higher up that
 * keeps the vegetable instead.
 */
const VEGETABLES =
  'potato|spinach|cauliflower|pea|peas|mushroom|pumpkin|squash|coconut|pepper|aubergine|courgette|carrot';
/** What is fried with eggs, where "بيض مع تونة" has them boiled beside it. */
const FRIED_WITH_EGGS = 'بصل فلفل سبانخ كوسه جزر مشروم فطر خضار كرات بسله لانشون مرتديلا سوسيس نقانق كبده'
  .split(' ')
  .flatMap((thing) => [`ب${thing}`, `بال${thing}`])
  .join('|');
/**
 * Foods that are eaten by the piece and may be told before their number. Two sayings near the end
 * of DISHES move the number to the front: "بيتزا 3 قطع فراخ" becomes "3 قطع بيتزا فراخ", and "كبه
 * حبتين لحم" becomes "حبتين كبه لحم". The food is $1 in both and comes back behind the count, so
 * that the count belongs to the food and the kind stays next to it. English has a saying of the
 * same shape with its own words for pizza, sushi and the rest, so a food added here is not added
 * there.
 */
const IN_PIECES = 'بيتزا|كفته|كباب|فطيره|فطير|سمبوسه|سمبوسك|محشي|سوشي|مناقيش|كبه';
/**
 * Words for a piece, a slice, a finger or a skewer that follow a written number. The word is
 * captured as $3 and kept, since a slice and a skewer don't weigh the same: "كباب 2 سيخ لحم"
 * becomes "2 سيخ كباب لحم". Singular and plural both stand here because people use either behind a
 * number. Duals such as قطعتين or سيخين are left to the next saying, as they carry the number two
 * in themselves and have no number before them; put here, they would still wait for one.
 */
const PIECES = 'قطع|قطعه|شرايح|شريحه|سلايس|حبات|حبه|حتت|حته|صوابع|صباع|اسياخ|سيخ';
/**
 * What a food told in pieces is made of or filled with. The group is required in both sayings that
 * use it and stands last, so "سوشي 6 قطع سالمون" becomes "6 قطع سوشي سالمون", while "سوشي 6 قطع"
 * with no kind is not taken by them. Keeping the kind right behind the food matters, as a word
 * such as فراخ or جبنه could otherwise be read as a second food on the plate. Regional names for
 * one thing stand side by side, such as كرنب and ملفوف or جمبري and ربيان, and so do two spellings
 * of salmon, so that a new kind needs each of its usual forms.
 */
const KINDS =
  'فراخ|دجاج|لحمه|لحم|سجق|تونه|سالمون|سلمون|جمبري|ربيان|خضار|جبنه|جبن|كوسه|كرنب|ملفوف|فلفل|بتنجان|باذنجان';
/**
 * Words for a crisp coating on legs and wings. They are spliced in without a group, so the word
 * that was said is dropped and one wording stands for them: "3 دبابيس فراخ كرسبي" becomes "3 قطع
 * فراخ بروستد", and a leg told without a number becomes one piece. The saying for wings adds
 * |مقلي|مقليه right behind this list, which works because the list is one run of alternatives with
 * no space in it. An entry of two words would split that run, and its second half would be taken
 * for the next word of the saying.
 */
const FRIED_CRISP = 'بانيه|بروستد|بروست|كنتاكي|كرسبي|مقرمش|مقرمشه';
/**
 * Fish that are named without the word سمك and counted by the fish. One saying brings the number
 * forward and drops the word for fish: "سردين مشوي 3 سمكات" becomes "3 سردين مشوي". Another turns
 * the dual into a number, so "سردين سمكتين" is "2 سردين". A third takes away the bran the fish was
 * grilled in, as "بلطي بالرده" becomes "بلطي مشوي". The fish is $1 in these three, and its name is
 * kept, unlike with the list below. Both مكريل and ماكريل stand here because either spelling is
 * met.
 */
const FISH = 'رنجه|فسيخ|بوري|بلطي|دنيس|قاروص|مكريل|ماكريل|سردين|موسي|مرجان|هامور|كنعد|شعري';
/**
 * Fish that are told as the meat of a rice dish. The saying has one of six rice dishes before them
 * and returns the dish with the plain word سمك, so "مجبوس زبيدي" becomes "مجبوس سمك" and "كبسه سمك
 * هامور" becomes "كبسه سمك". The name of the fish is lost on purpose of that wording, since the
 * plate is one dish and the fish is no second food beside it. Four names are also in FISH, which
 * serves for counting and grilling; the lists are separate, so a new fish that is used both ways
 * belongs in both.
 */
const SEA_FISH = 'زبيدي|هامور|كنعد|شعري|صافي|ناجل|سيباس|دنيس';
/**
 * Birds, rabbits, tripe and squid that are cooked with a filling. The filling becomes a food of
 * its own with a fixed weight: "بط محشي" becomes "بط و 100 جم رز", and "ارنب محشي فريك" becomes
 * "ارنب و 100 جم فريك". Rice is assumed when no filling is named. The weight does not grow with
 * the count, so "سمان محشي 2" gives "2 سمان و 100 جم رز". A cut that is told moves before the
 * animal, as in "ورك بط". Without these sayings محشي could be read as stuffed vegetables. Stuffed
 * squid also has a saying higher up with 80 g, so the two weights have to be looked at together.
 */
const STUFFED_WHOLE = 'بط|بطه|وز|وزه|سمان|سمانه|ارنب|ارانب|كرشه|سبيط|كاليماري';
/**
 * Vegetables that are told together on a plate of mixed محشي. Three joined by و become one mixed
 * plate, as "طبق محشي كوسه و فلفل و كرنب" gives "طبق محشي مشكل". Two are enough when a count
 * follows: "محشي كوسه و فلفل 6 حبات" gives "6 محشي مشكل". The list is used without a group, so $1
 * is the plate in the first saying and the number in the second, and the ? written behind its
 * third use makes the whole list optional. Two vegetables with no count go to other sayings, which
 * give each half a plate and write out their vegetables themselves.
 */
const STUFFED = 'كوسه|فلفل|بتنجان|باذنجان|كرنب';

/**
 * Grilled things that come with bread beside them once they are weighed or counted. The measure
 * may stand on either side: "كيلو كفته بالعيش" becomes "كيلو كفته مع عيش", and "كبده ربع كيلو
 * بالعيش" becomes "كبده ربع كيلو مع عيش". Kofta, liver and sausage need that measure, because
 * without one the words may well mean a sandwich. Kebab and mixed grills have one more saying that
 * asks for no measure. شيش طاووق has a line of its own behind كيلو and the other measures, as it
 * is two words and an entry here is one.
 */
const GRILLED = 'كفته|كباب|كبده|سجق|طرب|مشويات|مشكل|شيش';
/**
 * Four ways to say "with bread", with and without the article and with either word for bread. Each
 * of the five sayings that use it ends with it and writes مع عيش in its place, so "كباب و كفته
 * بالخبز" becomes "كباب و كفته مع عيش" and the bread is a food beside the meat. It stands outside
 * the groups, since the replacement doesn't need the word that was said. Soups, lentils and beans
 * with bread are handled in sayings that spell out these forms themselves, so a form added here
 * does not reach them.
 */
const IN_BREAD = 'بالعيش|بعيش|بالخبز|بخبز';

/** Who has a quarter of a chicken in one has a plate of it. */
const WITH_A_BIRD = `${WITH_RICE}|سليق|برياني|مجبوس|مكبوس|مقلوبه|مسخن|منسف|مثلوثه|رفيسه`;
/** What has a plate of rice with one, where "نص حبه مسخن" is half a loaf. */
const RICE_WITH_A_BIRD = `${WITH_RICE}|سليق|برياني|مجبوس|مكبوس`;
/** What may have a chicken in it, and what has one on it. */
const MAYBE_WITH_A_BIRD = 'كسكس|طاجين|فريكه|كابلي|هريس|قرصان|مرقوق|مطازيز|ثريد';
/**
 * Grains and similar dishes that keep the bird as a separate portion. "جريش دجاج ربع دجاجه"
 * becomes "جريش مع ربع دجاجه", where a dish from the list above would become a plate with chicken,
 * or a large plate for half a bird. Moving a word between the two lists therefore changes how the
 * meat is told, not just where the word is found. The sayings for بربع and بنص join both lists
 * with WITH_A_BIRD and treat them alike: "برغل بالدجاج بنص دجاجه" becomes "برغل دجاج نص دجاجه".
 */
const UNDER_A_BIRD = 'جريش|بشاور|برغل|معمر';
/**
 * Rice dishes in Latin letters, with several spellings for one dish, such as kabsa and kabsah or
 * saleeg and saleeq. The sayings fold the bird into the plate, which is taken to come with a
 * quarter: "quarter chicken mandi" becomes "mandi chicken", one plate and no extra meat. Half a
 * bird gives 1.5 plates, as in "kabsa half a chicken", which becomes "1.5 kabsa chicken"; two
 * plates would double the rice too. The share may come before or behind the dish, and each order
 * has its own saying. The Arabic sayings write a large plate for half a bird where these write
 * 1.5.
 */
const RICE_IN_ENGLISH =
  'mandi|kabsa|kabsah|madfoon|mathbi|madhbi|machboos|majboos|bukhari|biryani|saleeg|saleeq|madghout|maqluba|mansaf';
/** What has a plate of rice beside it, where "محشي بالرز" is filled with it. */
const EATEN_WITH_RICE =
  'فراخ|فرخه|دجاج|دجاجه|بطه|لحمه|لحم|كباب|سمك|سمكه|جمبري|بانيه|كبده|بسله|بازلاء|فاصوليا|لوبيا|ملوخيه|باميه|سبانخ|قلقاس|خضار|عدس';

/**
 * Dishes whose meat is cooked in the same pot. DISHES builds four sayings from this list, one for
 * each meat in a small array, and joins them with line breaks because a saying takes one line.
 * Each ties the meat to the dish by putting بال before it: "مظبي دجاج" becomes "مظبي بالدجاج", and
 * "جريش لحم" becomes "جريش باللحم". Left as two bare words, the meat could count as a second food.
 * Some of these dishes also stand in the lists for a share of a bird, and the sayings there accept
 * both دجاج and بالدجاج, which should stay so.
 */
const COOKED_WITH_MEAT = 'مظبي|بخاري|مضغوط|مرقوق|قرصان|مطازيز|جريش|حنيذ|مدفون|زربيان|مسخن|مثلوثه|مموش';
/**
 * One thing from the grill, as it is told in Arabic. The space ends the first word, so this reads
 * as an optional شيش and then one of the names: "شيش طاووق", "طاووق" and شيش alone all fit.
 * GRILL_PLATES repeats it three times with و or a comma between, so "طبق مشويات كفته و كباب و
 * طاووق" becomes "طبق مشاوي مشكله". With two meats neither saying applies. It has to stay free of
 * groups, because $1 there is the plate, and the names of the meats are meant to drop out.
 */
const GRILLED_MEAT = 'شيش? كفته|كباب|شيش|طاووق|تكه|طرب|ريش|اوصال|شقف|سجق|فراخ|دجاج';
/**
 * One thing from the grill in English, made of three words in a row: an optional shish, one of the
 * meats from kofta to lamb, and an optional chops or cubes. The | binds closer than the space, so
 * "lamb chops" is not one entry: lamb closes the choice of meats, and chops opens the next word.
 * "shish tawook", "chicken cubes" and plain "lamb" all fit. A new meat has to go between kofta and
 * lamb, since behind cubes it would become one more word that may follow a meat.
 */
const GRILLED_ONE = 'shish? kofta|kofte|kafta|kefta|kebab|kebabs|tawook|tikka|chicken|lamb chops|cubes?';
/**
 * Three of those in a row, with a comma, an "and", both or neither between them. "mixed grill with
 * kofta, tawook and lamb chops" fits, and the whole of it becomes مشاوي مشكله, one plate with some
 * of each. Read one by one, the three names would count as three full portions. Two names are not
 * enough for a match. Nothing is captured here, and the two English sayings that use it return
 * fixed words, so neither the meats nor their order show in the result.
 */
const THREE_GRILLED = `${GRILLED_ONE} ,? and? ${GRILLED_ONE} ,? and? ${GRILLED_ONE}`;

/** A plate of several things from the grill has some of each, and no portion of every one. */
export const GRILL_PLATES: Sayings = sayings(`
  a|one? mixed? grill with|of|, ${THREE_GRILLED} = مشاوي مشكله
  a|one? mixed? grill? plate|platter with|of|, ${THREE_GRILLED} = مشاوي مشكله
  (طبق|صحن|نفر)? مشويات|مشاوي|مشكل مشويات|مشاوي|مشكل|مشكله? من|فيه|فيها|,? ${GRILLED_MEAT} و|, ${GRILLED_MEAT} و|, ${GRILLED_MEAT} = $1 مشاوي مشكله
  (طبق|صحن) من|فيه|,? ${GRILLED_MEAT} و|, ${GRILLED_MEAT} و|, ${GRILLED_MEAT} = $1 مشاوي مشكله
`);

/** What is cooked in one pot is one dish, though both are told: "صينية فراخ وبطاطس". */
const IN_ONE_POT = ['بطاطس', 'بطاطا', 'خضار', 'بصل', 'بسله', 'برقوق', 'زيتون']
  .map(
    (beside) =>
      `(صينيه|طاجن|طاجين) (فراخ|دجاج|لحمه|لحم|سمك|كفته|كباب) و ${beside} !محمر*|مقلي*|مشوي* = $1 $2 بال${beside}`,
  )
  .join('\n');

/** Cooked dishes, meat, fish, vegetables and sauces. */
export const DISHES: Sayings = sayings(`
  ${IN_ONE_POT}
  بطاطس حلوه = بطاطا حلوه
  فشار تشيكن = فراخ ستربس
  buffalo cauliflower = fried cauliflower
  شوربه (…) مضروب*|بيوريه = شوربه $1
  (بيض|بيضه|بيضتين|بيضات) (${FRIED_WITH_EGGS}) !اسود|سوده = $1 عيون $2
  < ليمونه معصفره|مخلله = 1 ليمون مخلل
  (بيض|بيضه|بيضتين|بيضات) بلبن|باللبن|بحليب|بالحليب = $1 سكرامبل
  (بيض|بيضتين) مضروب|مخفوق = $1 سكرامبل
  (#) وراك|ورك|دبوس|دبابيس فراخ|دجاج? ${FRIED_CRISP} = $1 قطع فراخ بروستد
  وركين|دبوسين فراخ|دجاج? ${FRIED_CRISP} = 2 قطعه فراخ بروستد
  < ورك|دبوس فراخ|دجاج? ${FRIED_CRISP} = 1 قطعه فراخ بروستد
  (جناح|جناحين|اجنحه|جناحات|جوانح) فراخ|دجاج? ${FRIED_CRISP}|مقلي|مقليه = $1 فراخ مقليه
  ربع فرخه|فراخ|دجاجه|دجاج ورك مشوي*|محمر*|مسلوق*|شوايه = ربع فرخه ورك
  ربع ورك مشوي*|محمر*|مسلوق*|شوايه? > = ربع فرخه ورك
  موزه مشوي*|مسلوق*|محمر*|كندوز|بقري = موزه لحمه
  (لحم|لحمه) كندوز|عجالي = $1
  ~كندوز|عجالي = ~لحمه
  سمك? قشر بياض (مشوي*|مقلي*)? = سمك قاروص $1
  < موسي (مشوي*|مقلي*|بانيه) = سمك موسي $1
  < عدس بالرز|بالارز|برز > = مجدره
  // in its own pot, with what it is stewed with
  < طاجن فراخ|دجاج > = ? صينيه بطاطس بالفراخ
  طاجن خضار|خضروات = تورلي
  (بيض|بيضه|بيضتين) ملون|ملونه|ملونين = $1 مسلوق
  مقبلات مشكله|مشكل = ? سلطه طحينه , بابا غنوج
  < طحينه (معلقه|معلقتين) (كبيره|صغيره)? > = $1 $2 طحينه خام
  < طحينه (#) معالق|معلقه (كبيره|صغيره)? > = $1 معالق $2 طحينه خام
  (فراخ|دجاج) ديناميت|بوباي = $1 كرسبي
  فته عيش|خبز > = عيش
  كشري دوبل|دبل|دابل = كشري كبير
  (فطير|فطيره) (مشلتت*) (لوحدي)? النص = نص $1 $2
  (${WITH_RICE}) تيس|غنم|خروف|نعيمي|حري|عجل = $1 لحم
  بطاطس بالبشاميل|بالباشميل = جراتان البطاطس
  (دجاج|فراخ|لحم|لحمه) زرب = $1 مشوي
  لحم|لحمه? جدي|ماعز|تيس|غنم|خروف (مندي|مدفون|حنيذ|مظبي) = $1 لحم
  فلافل (#) حبات|حبه|قطع? حمص !محمص|مسلوق = $1 فلافل , حمص
  نودلز بالدجاج|بالفراخ = نودلز فراخ
  سجق فراخ|دجاج = سوسيس فراخ
  كرنب سلطه = سلطه كرنب
  (اومليت|عجه) كوسه|قرنبيط|بقدونس|كرات > = $1
  (اومليت|عجه) (بيضتين) بالبقدونس|بالشبت|بالكزبره|بالخضره|بالبصل > = $1 $2
  بطاطس مهروسه|بوريه|بيوريه باللحمه|بلحمه مفرومه|المفرومه? = صينيه بطاطس بوريه باللحمه المفرومه
  موزه (بالرز|بالارز|بالملوخيه|بالفته|بالباميه) = موزه لحمه $1
  وجبه (كفته|كباب|شيش|سمك|جمبري|بانيه|ستيك|فراخ|دجاج) (طاووق|مشوي*|مقلي*|محمر*|بانيه|فيليه)? , (رز|ارز|عيش|خبز|بطاطس|مكرونه|سلطه) = $1 $2 , $3
  وجبه (كفته|كباب|شيش|طاووق|مشويات|سمك|جمبري|بانيه|ستيك) (طاووق|مشوي*|مقلي*|بانيه|فيليه|و)? (كفته|كباب)? !!رز|ارز|عيش|خبز|بطاطس|مكرونه|سلطه > = $1 $2 $3 و ? رز و سلطه
  وجبه (فراخ|دجاج) (مشوي*|محمر*|بانيه|شوايه|فحم|جريل) !!رز|ارز|عيش|خبز|بطاطس|مكرونه|سلطه > = $1 $2 و ? رز و سلطه
  < (كفته|كباب|شيش|سمك|سمكه|جمبري|بانيه|ستيك|فراخ|دجاج) (طاووق|مشوي*|مقلي*|محمر*|بانيه|فيليه)? وجبه !!رز|ارز|عيش|خبز|بطاطس|مكرونه|سلطه > = $1 $2 و ? رز و سلطه
  وجبه شوايه !!رز|ارز|عيش|خبز > = شوايه و ? رز
  (stew|casserole|hotpot|goulash) with|and|,? (#|a|two|three|four)? (dumplings|dumpling) = $1 with $2 stew $3
  (chicken|beef) and|, dumplings = $1 stew with stew dumplings
  (عدس|شوربه) (خضار|طماطم|عدس|اصفر|احمر|بجبه)? بالعيش|بعيش|بالخبز|بخبز محمص|المحمص = $1 $2 مع توست
  (عدس|شوربه) (خضار|طماطم|عدس|اصفر|احمر|بجبه)? بالعيش|بعيش|بالخبز|بخبز !محمص|المحمص = $1 $2 مع عيش
  صينيه خضار سوتيه = خضار سوتيه
  soup with (rice|noodles|pasta) and (chicken|beef) = $2 soup with 50 g $1
  (#) صوابع|صباع|حبات|قطع محشي كوسه|بتنجان|باذنجان|فلفل و كوسه|بتنجان|باذنجان|فلفل = $1 محشي مشكل
  لحم|لحمه ضاني|غنم مشوي*? ريش = ريش ضاني
  (سلطه|سلاطه) (دجاج|فراخ) سيزر = سلطه سيزر بالدجاج
  (مشوي|مشويه|مشويين) رده|بالرده (#)? > = $1 $2
  // the meat is in the stew, and the rice beside it
  بازلا|بازيلا|بازيلاء و رز (باللحمه|باللحم|بالفراخ|بالدجاج|بالضاني) > = بسله $1 و رز
  بازلا|بازيلا|بازيلاء و رز = بسله و رز
  بازلا|بازيلا|بازيلاء (بلحم*|باللحم*|بدجاج|بالدجاج|بجزر|بالجزر) = بسله $1
  (بسله|سبانخ|فاصوليا|لوبيا|باميه|قلقاس|كوسه) و رز (باللحمه|باللحم|بالفراخ|بالدجاج|بالضاني) > = $1 $2 و رز
  // filled, and no stuffed vegetables
  (بانيه|برجر) محشي|محشيه (_) = $1 مع $2
  (كبه|دونات|كرواسون) (…)? محشي|محشيه|محشيين !# (_) = $1 $3 $2
  (سندوتش) (طعميه|فلافل) محشيه|محشي = $1 $2
  < (كبه) محشيه > = $1
  salmon|tuna|chicken|broccoli|mushroom|leek (quiche|quiches) = $1
  (#) بيض (مسلوق|مقلي)? (منهم|فيهم) صفار واحد > = 1 بيض $2 و $1-1 بياض بيض
  بيض (مسلوق|مقلي)? (#) (منهم|فيهم) صفار واحد > = 1 بيض $1 و $2-1 بياض بيض
  (مناقيش|منقوشه) (زعتر|جبنه) و لحمه|لحم = $1 $2 و منقوشه لحمه
  مكرونه باللحمه|بلحمه المفرومه|مفرومه? و البشاميل|بشاميل = مكرونه بشاميل
  (beef|steak|lamb|turkey|pork) strips = $1
  chicken? teriyaki bowl = chicken teriyaki with rice
  (beef|salmon|tofu|prawn) teriyaki bowl = $1 teriyaki with rice
  with teriyaki !chicken|salmon|beef|sauce = with 20 g soy sauce
  grilled|roast|roasted (veg|veggies|vegetables) !panini|sandwich|toastie|baguette|wrap = boiled vegetables with 5 g olive oil
  بيصاره بزيت العود|الزيتون = بيصاره
  فته شاورما لحم|لحمه = فته شاورما
  chicken tortilla soup = chicken soup
  // how much there was of the bird, and not of the dish
  (ملوخيه|باميه|بسله|فاصوليا|سبانخ|قلقاس|بطاطس|مكرونه|رز|كبسه|فته) بالفراخ|بالدجاج|بفراخ|بدجاج (ربع|نص|نصف) (فرخه|دجاجه) = $1 مع $2 $3
  (ملوخيه|باميه|بسله|فاصوليا|سبانخ|قلقاس|بطاطس|مكرونه|رز|فته|كشري) بالفراخ|بالدجاج|فراخ|دجاج ربع = $1 مع ربع فرخه
  (بطاطس) بربع فرخه|فراخ|دجاجه = $1 مع ربع فرخه
  (سبيط|كاليماري|كلماري|حبار) محشي رز|بالرز? = $1 مع 80 جم رز
  استيك|ستيك لحم|لحمه = ستيك
  كوارع و شوربه = كوارع و شوربتها
  (عرايس) (_)? (#) خبز عربي = $3/0.5 $1 $2
  (تونه) و دره|ذره !مشوي* = $1 مع ذره
  (سمبوسه|سمبوسك|فطاير|مناقيش|قطايف|باتيه) (#) (جبن|جبنه|لحم|لحمه|خضار|دجاج|فراخ|سبانخ|زعتر|بطاطس) = $2 $1 $3
  (فول|بصاره) ب (#) بيضه|بيضات|بيض = $1 مع $2 بيض
  stuffed (…) with rice and (meat|beef|lamb|mince) = stuffed $1 with 50 g minced beef
  // which meat is in the pot, and none beside it
  ${['دجاج', 'لحم', 'سمك', 'ربيان'].map((meat) => `(${COOKED_WITH_MEAT}) ${meat} = $1 بال${meat}`).join('\n')}
  (فول|بصاره|مسقعه|جبنه|بيض) (…)? بعيش|بالعيش|بخبز|بالخبز (بلدي|شامي|سن|فينو)? (#) > = $1 $2 مع $4 عيش $3
  فشار مايكروويف|ميكروويف|ميكرويف = فشار
  (زبادي) (يوناني|لايت)? بجرانولا|بالجرانولا !و > = $1 $2 مع 35 جم جرانولا
  (#)? كوز|كيزان|اكواز تين شوكي = $1 تين شوكي
  (عيش|خبز|رز|ارز|فول|مكرونه|توست) ببتنجان|بالبتنجان|بباذنجان|بالباذنجان = $1 مع بتنجان مقلي
  اومليت|عجه (#) بياض بيض? = $1 بياض بيض
  كشري (اصفر|اسكندراني) بالدقه|بدقه = كشري $1
  (شوفان) ناشف|جاف (باللبن|بلبن|بالحليب|بحليب) = $1 $2
  (عيش|خبز) مفتوت|مفتت = $1
  بالعيش|بالخبز مفتوت|المفتوت|المفتت = مع عيش
  سمك? بوري مملح = فسيخ
  قرصه|قرص ساده|فلاحي|بالسمنه|بسمنه = 1 قرص بالعجوه
  < (#|نص|نصف) قرصه > = $1 قرص بالعجوه
  قرصه|قرص مشلتت|مشلتته = حته فطير مشلتت
  متحمص|متحمصه|متحمصين = محمص
  // a dish of the breast, and no breast beside it
  صدر|صدور|فيليه (فراخ|دجاج) (كرسبي|تكا|تندوري|ستروجانوف|كوردون|بيكاتا|سويت|كاري|بالكاري|بالخضار|بالمشروم|بالكريمه|فاهيتا|بالكاجو) = $1 $2
  (كفته|برجر|كبيبه) محشيه|محشي جبنه|بالجبنه|بجبنه = $1 مع جبنه
  ~مسلي = ~سمنه
  < (بتنجان|باذنجان) عروس|رومي = $1
  (لحم|لحمه) هبر|هبره = $1
  (جمبري|سبيط|كابوريا|كاليماري) سنجاري = $1 مشوي
  شعريه|شعيريه باللبن|بلبن|بالحليب|بحليب = مكرونه باللبن
  طاجن رز بالقشطه|بقشطه|باللبن|بلبن|بالحليب = رز معمر
  (#) بيضات|بيض منهم|فيهم|منها صفار واحد|واحده = $1 بياض بيض و 1 صفار بيض
  سمك? تونه معلب|معلبه = تونه علبه
  زيتون متبل|مخلي|مخليه = زيتون
  سلطه جزر و كرنب = سلطه كول سلو
  سلطه كرنب و جزر = سلطه كول سلو
  بورك (فرخه|فراخ|دجاج|دجاجه) = مع ورك فراخ
  (ملوخيه|باميه|كرنب|سبانخ|كوسه|خبيزه) بوراني = $1
  شوربه ملوخيه = ملوخيه
  شوربه فاصوليا بيضا|بيضاء? = فاصوليا صيامي
  شوربه لوبيا = لوبيا
  جبنه ضاني|غنم|جاموسي|بقري|مالحه|حادقه|حادق = جبنه بيضا
  < (طبق|صحن)? سلطه كابوتشي|كابوتشا > = $1 سلطه
  < سلطه (حمص|فول|بيض|جمبري|كراب|افوكادو|سمك|جزر) > = سلطه مع 80 جم $1
  papa johns =
  uncle bens =
  anda|egg (paratha|parathas) = $1 with each egg
  puri bhaji = 3 puri , potato curry
  بوري باجي = 3 puri , potato curry
  < curry with? (goat|chicken|lamb|mutton|fish|prawn|prawns|shrimp|beef) = $1 curry
  < كاري مع? (فراخ|دجاج|لحم|لحمه|جمبري|سمك|خضار) = $1 بالكاري
  // nobody counts the zucchini of a mixed plate so far
  سمك? (ماكريل|بلطي|بوري|دنيس|قاروص|مكرونه) (_)? (نص|نصف|ربع|#) سمكه|سمكات (صغير*|كبير*)? > = $3 سمكه $1 $2 $4
  سمك (مكرونه) (_)? (#) سمكه|سمكات (صغير*|كبير*)? > = $3 سمكه $1 $2 $4
  (مجبوس|مكبوس|كبسه|مندي|برياني|صياديه) سمك? (${SEA_FISH}) = $1 سمك
  // who tells its size had one, and no part of it
  < (فسيخه|رنجه) (صغيره|كبيره|كامله) > = 1 $1 $2
  بوريه (مشويه|مقليه|سنجاري) = سمكه بوري $1
  < بوريه > = بطاطس بوريه
  كفته بالبطاطس|بالبطاطا|ببطاطس > = صينيه كفته بالبطاطس
  كفته (بطاطس|بطاطا) صينيه|بالصينيه|بالفرن = صينيه كفته بالبطاطس
  (اومليت|عجه) سبانخ = $1 مع 50 جم سبانخ مسلوقه
  spinach (omelette|omelettes) = $1 with 50 g boiled spinach
  جبنه? لبنه = لبنه
  < (طبق|صحن)? محشي و ورق عنب > = $1 محشي مشكل
  // a plate of both
  < طبق|صحن? محشي ورق عنب و (كوسه|بتنجان|باذنجان|فلفل|كرنب) > = نص طبق ورق عنب , نص طبق محشي $1
  < طبق|صحن? محشي (كوسه|بتنجان|باذنجان) و (فلفل|كرنب) > = نص طبق محشي $1 , نص طبق محشي $2
  < طبق|صحن? محشي (فلفل|كرنب) و (كوسه|بتنجان|باذنجان|فلفل|كرنب) > = نص طبق محشي $1 , نص طبق محشي $2
  < (طبق|صحن)? محشي ${STUFFED} و ${STUFFED} و ${STUFFED} > = $1 محشي مشكل
  < طبق|صحن? محشي (كوسه|بتنجان|باذنجان|فلفل|كرنب) و ورق عنب > = نص طبق محشي $1 , نص طبق ورق عنب
  مكرونه|اسباجتي|باستا (بالصلصه|بصلصه|حمرا)? و لحمه|لحم مفرومه|مفروم = مكرونه باللحمه المفرومه
  (كسكس|كسكسي|كسكسو) بالخضار|بالخضر و لحم|لحمه = $1 باللحم والخضار
  (كسكس|كسكسي|كسكسو) بالخضار|بالخضر و دجاج|فراخ = $1 بالدجاج والخضار
  برجر فراخ|دجاج جريل|جريلد = برجر فراخ مشوي
  (prawn|shrimp|seafood) linguine = $1 pasta
  (فراخ|دجاج|سمك|سمكه|لحمه|لحم) (بالليمون|بليمون|بالاعشاب|بالزبادي|بالتوم|بالثوم) في? فرن|بالفرن = $1 $2
  (قرنبيط|بروكلي) (مقلي*|مسلوق*|مشوي*)? (#) ورده|وردات|زهره|زهرات|حته|حتت = $3/0.04 جم $1 $2
  (#) ورده|وردات|زهره|زهرات (قرنبيط|بروكلي) = $1/0.04 جم $2
  كانيلوني|كانلوني سبانخ|بالسبانخ|خضار|بالخضار = لازانيا خضار
  ~لحمه|لحوم بارده = ~لانشون
  (_) متشوح|متشوحه|متشوحين|مشوح|مشوحه|مبشور|مبشوره > = $1
  (paella) with seafood|shellfish|shrimp|prawns|chicken (and)? (seafood|shellfish|shrimp|prawns|chicken)? = $1
  مكرونه قلم|صدف|خواتم|مقصوصه|هلاليه = مكرونه
  (مكرونه) بصوص|بصلصه طماطم|طماطه = $1 بالصلصه
  جبنه? موتزاريلا|موزاريلا|موزريلا|موتزريلا ستيكس|استيكس = صوابع موتزاريلا
  كف|سباطه|قرط موز = 5 موزات
  (5|6|7|8|9|10|11|12|15|20|دسته|اتناشر|عشره|خمستاشر|عشرين) محشي > = $1 صوابع محشي
  محشي ${STUFFED} و ${STUFFED} و? ${STUFFED}? (#) حبات|حبه|حتت|قطع|صوابع? > = $1 محشي مشكل
  فراخ|دجاج ستروجانوف = بيف ستروجانوف
  (مشروم|باربكيو) صوص = صوص $1
  بينك|وايت|ريد صوص = صلصه
  (قرنبيط|كوسه|بروكلي) مشوي*|جريل|فرن = $1 مسلوق
  grilled|roasted|roast (zucchini|courgette|courgettes) = boiled zucchini
  // the bran on its skin isn't eaten
  (${FISH}) مشوي*? بالرده|برده = $1 مشوي
  كماله (عدس|حمص) = 60 جم $1 مسلوق
  (اجنحه|جناح|جناحين|wings) (فراخ|دجاج)? باربكيو|بافلو|سبايسي = $1 $2
  (دنيس|بلطي|قاروص|مكريل|لوت|وقار) مشوي*? سنجاري = $1 مشوي
  كرات|كور (بطاطس|بطاطا) (ب*)? = كروكيت بطاطس
  // leeks are what is left
  (#) كرات !و|مع|في|من|مسلوق*|مفروم*|مقطع*|مشوي*|مقلي*|ني|لحم|لحمه|كفته (_) = $1 بوله $2
  كرتين !و|مع|في|من|لحم|لحمه|كفته (_) = 2 بوله $1
  كره|كرات (لبنه|جبنه|جبن|تمر|ايس|جيلاتي|بوظه) = بوله $1
  (ايس كريم|لبنه|جيلاتي|بوظه) (_)? (#) كرات = $3 بوله $1 $2
  (ايس كريم|لبنه|جيلاتي|بوظه) (_)? كرتين = 2 بوله $1 $2
  حمص مملح = حمص محمص
  سندوتشين (شاورما|كفته|بانيه) و بطاطس = سندوتشين $1 و باكت بطاطس
  2|اتنين سندوتش|سندوتشات (شاورما|كفته|بانيه) و بطاطس = 2 سندوتش $1 و باكت بطاطس
  استيك|ستيك فلفل = ستيك
  (كبده|سجق|كفته) بالدقه|بدقه = $1
  chickpea|chickpeas soup = ? lentil soup
  استيك|ستيك (فلتو|تندرلوين|انتركوت) = $1
  (طماطم|بصل) محشي|محشيه = محشي $1
  (شاورما|كفته|كبده|سجق|برجر) (لحمه|لحم|فراخ|دجاج)? كيزر|فينو|صاج|صمون > = سندوتش $1 $2
  < (بيض|اومليت|عجه) (…)? من بيضتين > = 2 $1 $2
  < (بيض|اومليت|عجه) (…)? من (#) بيضات|بيض > = $3 $1 $2
  (فراخ|دجاج) (#)? (قطع)? (مسحب*) !مشوي* = $2 $3 $4
  (حبه|حبتين|حبات) (بطاطس|بطاطا) !محمر*|مقلي*|مشوي*|مسلوق*|حلو* = $1 بطاطس مسلوقه
  (#) بيض|بيضات منهم|منها (#) كامل|كاملين|كامله|بصفارهم و الباقي|والباقي? بياض > = $2 بيض و $1-$2 بياض بيض
  (#) eggs ,? (#) whole ,? and? the? rest whites > = $2 eggs and $1-$2 egg whites
  chicken and (vegetable|noodle) soup = chicken $1 soup
  chicken soup with egg? noodles|vermicelli|pasta = chicken noodle soup
  chicken soup with vegetables|veg|veggies = chicken vegetable soup
  < (#|half)? cabbage roll|rolls = ? $1 stuffed cabbage
  < a? (bowl|cup|mug)? of? soup with (chicken|beef|lentils|fish|seafood) > = $1 $2 soup
  vegetable|veg soup with chicken = chicken vegetable soup
  noodle soup with chicken = chicken noodle soup
  chicken and (rice|leek|mushroom) soup = chicken soup
  garlic|lemon|lime and|& herb|herbs|pepper|garlic (chicken|salmon|cod|prawns|potatoes) = $1
  lentil|vegan|veggie bolognese|bolognaise = pasta with 100 g lentils
  tofu scramble = tofu
  (لحم|لحمه|دجاج|فراخ) (${WITH_RICE}) = $2 $1
  (ground|minced) (beef|lamb|turkey|chicken) (taco|tacos|burger|burgers|lasagne|lasagna|chilli|chili) = $2 $3
  مكرونه|مكرونا|باستا بزبده|بالزبده = مكرونه مسلوقه و معلقه صغيره زبده
  scrambled tofu = tofu
  pepper (slices|strips|sticks) = bell pepper
  (prawn|shrimp|crab) salad = salad with 100 g $1
  !spring|sushi (lobster|crab|prawn|shrimp) roll = a bread roll with 80 g $1
  (salmon|steak|beef|turkey|duck|lamb|tofu|mushroom) salad = salad with 80 g $1
  vegetable|veg|veggie|veggies salad = salad
  (اومليت) (بطاطس|كفته|فراخ|دجاج|لحمه|جمبري|سلمون|كبده|سجق) > = $1 مع 40 جم $2
  (اومليت) (_) و|مع (كفته|فراخ|دجاج|لحمه|لحم|جمبري|سلمون|كبده|سجق|لانشون|بسطرمه) > = $1 $2 مع 40 جم $3
  (سندوتش) (جبنه|بيض) و (لحمه|لحم|فراخ|دجاج) > = $1 $2 مع $3
  < شاورما (لحمه|لحم|فراخ|دجاج)? مع|علي|و رز|ارز > = رز بالشاورما
  < (chicken|beef|lamb)? shawarma with|over|on|and rice > = shawarma rice bowl
  رز|ارز بالكبده|بالقوانص و قوانص|كبده = رز بالكبد والقوانص
  بالخضره|بالخضار|بالخضروات في الفرن = بالخضار
  !egg|and|with|or (chicken|beef|lamb|turkey|salmon|tuna|shrimp|prawn|halloumi|sausage|avocado|steak|kofta) (omelette|omelettes) = $2 with 40 g $1
  wings ,? buffalo = buffalo wings
  pho beef|chicken = pho
  maggi !cube|cubes|stock = instant noodles
  christmas|xmas|thanksgiving|turkey dinner = roast dinner
  // what is on a plate has no bun
  sliced? hot dog|dogs slices|pieces = beef frankfurters
  sliced? hotdog|hotdogs slices|pieces = beef frankfurters
  (#) hot dog|dogs and|with|, (#|half|1.5)? (cup|cups)? (garlic|fried|white)? rice = $1 beef frankfurters and $2 $3 $4 rice
  (#) hotdog|hotdogs and|with|, (#|half|1.5)? (cup|cups)? (garlic|fried|white)? rice = $1 beef frankfurters and $2 $3 $4 rice
  hot dog and|with|, (#|half|1.5)? (cup|cups)? (garlic|fried|white)? rice = 1 beef frankfurter and $1 $2 $3 rice
  hotdog and|with|, (#|half|1.5)? (cup|cups)? (garlic|fried|white)? rice = 1 beef frankfurter and $1 $2 $3 rice
  rice and|with|, (#)? hot dog|dogs > = rice and $1 beef frankfurters
  rice and|with|, (#)? hotdog|hotdogs > = rice and $1 beef frankfurters
  (burger|burgers|nuggets|fingers|steak|sausage|sausages|schnitzel|wings|tenders|ribs|kebab|pie|cod) , chips = $1 and fries
  // who has nuts on it says so
  (زبادي) يوناني بعسل|بالعسل !!مكسرات|جوز|لوز|عين|بندق|كاجو = $1 يوناني مع عسل
  // a plate comes with a quarter of the bird
  quarter a? chicken (${RICE_IN_ENGLISH}) = $1 chicken
  (${RICE_IN_ENGLISH}) with|, quarter a? chicken = $1 chicken
  (${RICE_IN_ENGLISH}) quarter a? chicken = $1 chicken
  half a? chicken (${RICE_IN_ENGLISH}) = 1.5 $1 chicken
  (${RICE_IN_ENGLISH}) half a? chicken = 1.5 $1 chicken
  chicken (${RICE_IN_ENGLISH}) with|,? quarter a? chicken = $1 chicken
  chicken (${RICE_IN_ENGLISH}) with|,? half a? chicken = 1.5 $1 chicken
  (kadhi|chole|sambar|rasam) rice|chawal = $1 , rice
  (idli|vada|idlis|vadas) sambar = $1 , sambar
  idli vada = 2 idli , vada
  chole (kulche|kulcha|kulchas) = chole , kulcha
  hawawshi loaf|loaves = hawawshi
  aloo|bhaji (puri|poori) = 3 puri , potato curry
  // the one who made it says nothing of what it is
  haldirams|haldiram s? =
  bear brand (milk)? = milk
  almarai|nadec (milk|laban|yogurt|chocolate|strawberry|juice) = $1
  // sliced, and no loaf
  (#) pcs|pieces|pc|slices|slice of? loaf bread = $1 slices toast
  // which is in them
  (taco|tacos|burrito|burritos|lasagna|lasagne|enchiladas|cheeseburger|burger) with ground|minced beef|meat = $1
  (half|quarter) baladi !bread|salad|cheese|eggs = $1 loaf baladi bread
  (#) baladi !bread|salad|cheese|eggs = $1 baladi bread
  // the half weighs so much, and not the whole
  half|quarter a? chicken (#) (g|gr|gm|gram|grams) = $1 $2 roast chicken
  half|quarter a? (roast|grilled|fried|rotisserie|tandoori) chicken (#) (g|gr|gm|gram|grams) = $2 $3 $1 chicken
  // as a dish is called in India that was fried
  (chicken|fish|mutton|beef|brain|liver|prawn|prawns|shrimp|egg|okra|potato|aloo) fry > = fried $1
  < (#)? fry (chicken|fish|egg|eggs|rice|potato|potatoes) = $1 fried $2
  (_) filipino|pinoy|indian|pakistani|arabic|arab|egyptian|lebanese|syrian|chinese|alexandrian|home|restaurant|street style = $1
  paneer roll|rolls|wrap|frankie = roti with 100 g paneer
  biscuit|biscuits and|n gravy = 2 buttermilk biscuits with gravy
  الا معلقه|معلقتين|حته|شويه > =
  عدس ابو جبه = عدس بجبه
  sausage (roll|rolls) (#)? mini|small = $2 small sausage $1
  (فته|شوربه|طاجن|كبسه|مندي) موزه = $1 لحمه
  (باميه|ملوخيه|فاصوليا|لوبيا|بسله|بازلاء|بطاطس|فته|شوربه|قلقاس|كشك|رز) بالموزه|بموزه = $1 باللحمه
  عيشه (شمسي|بلدي|شامي|فينو|سن) = رغيف $1
  < (#|نص|نصف|ربع)? (طبق|صحن|سلطانيه|كبشه|معلقه|معلقتين|معالق|شويه)? (لوبيا|فاصوليا|ملوخيه|باميه) ناشفه|جافه|مجففه = $1 $2 $3
  بطاطس حلزوني*|كيرلي = بطاطس محمره
  فته فول = فول و عيش
  chickpea|chickpeas and (_) curry|stew|dahl|tagine = chana masala
  (_) and chickpea|chickpeas curry|stew|dahl|tagine = chana masala
  (باستا|مكرونه) ورديه = $1 بالصوص الوردي
  مكرونه? اسباجتي|سباجتي بالسي|سي فود = مكرونه بالسي فود
  (كتف|رقبه|فخده|فخد|ضلعه) ضاني محشي*|محشيه = $1 ضاني مع رز بالخلطه
  خروف محشي|محشيه = لحم ضاني مع رز بالخلطه
  veggie|vegan|vegetarian burger sandwich = veggie burger
  veggie|vegan|vegetarian|quorn sausage|sausages sandwich|bap|butty = vegetarian sausage with 2 toast
  < (فطير|فطيره) (…) (نص|نصف|ربع|تلت) فطيره > = $3 $1 $2
  // Nobody eats two whole ones.
  < (1|2|3|4|5|6|اتنين|تلات|تلاته|اربع) (فراخ|دجاج) (مشوي*|محمر*|مقلي*|مسلوق*|كنتاكي|بروست)? > = $1 قطع $2 $3
  < (فراخ|دجاج) (مشوي*|محمر*|مقلي*|مسلوق*|كنتاكي|بروست)? (2|3|4|5|6|اتنين|تلاته|اربعه) > = $3 قطع $1 $2
  كرسبي|زنجر|زينجر|سبايسي ستربس|استربس|ستريبس = ستربس
  رز? ريزو = رز بسمتي
  ورا عنب = ورق عنب
  (${FISH}) (مدخن*|مشوي*|مقلي*|مملح*)? (#|${PARTS})? سمكه|سمكات = $3 $1 $2
  (${FISH}) سمكتين = 2 $1
  بطاطسايه مشويه = بطاطس مشويه
  // who counts them had no fries
  بطاطستين !محمر*|مقلي*|مشوي*|مسلوق*|مهروس*|حلو*|في|بالفرن = 2 بطاطس مسلوقه
  لحمه بالصلصه|بصلصه = لحمه مع صلصه
  كوز (دره|ذره) بالزبده|بزبده = كوز $1 مع زبده
  بطاطس|بطاطسايه مشويه بالجبنه|بجبنه = بطاطس مشويه مع جبنه
  half|a|#? (roasted|red|green|yellow|orange|grilled|sweet|chopped|sliced) pepper !flakes|sauce|corn = $1 bell pepper
  (كباب|كفته|تكه|لحم|لحمه) (_)? (#)? شيش|اشياش > = $3 سيخ $1 $2
  (كباب|كفته|تكه|لحم|لحمه) (_)? شيشين = 2 سيخ $1 $2
  شيش (كفته|تكه|لحم|لحمه) = سيخ $1
  شيشين (كباب|كفته|تكه|لحم|لحمه) = 2 سيخ $1
  (كوارع|لحمه|لحم|موزه) و شوربتها|شوربته = $1 و شوربه لحمه
  (و|مع) شوربتها|شوربته|شوربتهم|مرقتها|مرقته = $1 شوربه
  (لحمه|لحم|كفته|فراخ) بالدمعه|بدمعه = $1 بالصلصه
  (اندومي) (كيس|كيسين) بالخضار|بالفراخ|بالدجاج|بالكاري = $2 $1
  jasmine rice = rice
  لحمه|لحم استيك|ستيك = ستيك
  // the fried ones, and no large Indian ones
  سمبوسه|سمبوسك بالخضار|خضروات|بطاطس|بالبطاطس = سمبوسك خضار
  chicken noodles !soup = chow mein
  // who tells it by the packet hasn't cooked it yet
  كيس|باكو مكرونه = 400 جم مكرونه ناشفه
  مكرونه كيس|باكو كامل = 400 جم مكرونه ناشفه
  half of? a|the? pack|packet|bag of (pasta|spaghetti) = 250 g dry $1
  quarter of? a|the? pack|packet|bag of (pasta|spaghetti) = 125 g dry $1
  rice pudding half a? tin|can = 200 g rice pudding
  (chicken|steak|beef|lamb) and leek|mushroom|ale|kidney|ham|potato|vegetable (pie|pies) = $1 $2
  lentil|lentils curry = dal
  shepards|shepard|sheperds|shephards pie = cottage pie
  new pots = small boiled potatoes
  مرق|مرقه|مرقت بطاطس|بطاطا = بطاطس باللحمه
  مرق|مرقه|مرقت (فاصوليا|بزاليا|بازلاء|بسله|سبانخ|لوبيا) = $1
  رز|ارز و كاري > = رز و فراخ بالكاري
  chicken? leg quarter = chicken leg
  chicken? leg quarters = 2 chicken legs
  زلال بيض = بياض بيض
  cooked (oats|oatmeal) = porridge
  (bowl|bowls) of? oatmeal = $1 porridge
  (cup|cups) of? oatmeal > = $1 porridge
  (صباع|صباعين|صوابع|اصابع) كرنب|ملفوف = $1 محشي كرنب
  (فول|لوبيا|فاصوليا|عدس|بسله|سبانخ|بطاطس|رز|مكرونه|كوسه|خضار|بصاره) (بالزيت|بزيت|بالسمنه|بسمنه|بالزبده) (حار|زيتون|بلدي)? (3|4|5|6|7|8|تلات|اربع|خمس|ست) (معالق|ملاعق) > = $4 $5 $1 $2 $3
  < (مكرونه|فتوتشيني|اسباجتي|باستا|رز|سلطه|كسكسي) (…) و (_) (نص|نصف|ربع|تلت) الطبق > = $4 طبق $1 $2 و $3
  لحم|لحمه (مندي|مدفون|حنيذ|مظبي|برياني|مضغوط) خروف|ضاني|غنم|بلدي = $1 لحم
  صباع (كوسه|بتنجان|باذنجان) !مقلي*|مشوي*|محمر*|مخلل*|ني* = 1 محشي $1
  صباعين (كوسه|بتنجان|باذنجان) !مقلي*|مشوي*|محمر*|مخلل*|ني* = 2 محشي $1
  (#) صوابع|اصابع (كوسه|بتنجان|باذنجان) !مقلي*|مشوي*|محمر*|مخلل*|ني* = $1 محشي $2
  بطاطس? ودجز|ويدجز (#) حتت|قطع|حبات = $1 شقق بطاطس ودجز
  (#) حتت|قطع|حبات? بطاطس? ودجز|ويدجز = $1 شقق بطاطس ودجز
  side (caesar|salad) salad? = small $1 salad
  (pasta|spaghetti) with|and (pesto|butter|garlic|olive) = boiled $1 with $2
  (pasta|spaghetti) pesto = $1 with pesto
  طاجن|صينيه بطاطس في? فرن|بالفرن? = صينيه بطاطس
  سمك في? فرن|بالفرن مع|و بطاطس = صينيه سمك بالبطاطس
  (فرن|بالفرن) مع|و بطاطس > = $1 مع بطاطس بالفرن
  (مكرونه) (…)? (ني|نيه|ناشف|ناشفه) بصلصه|بالصلصه = $1 $2 $3 مع صلصه
  ~صوص|صلصه احمر|حمرا|حمراء = ~صلصه
  شوربه (ال*) = شوربه $$1
  < (#|${PARTS}|طبق|صحن|حته|حتتين|قطعه|قطعتين|صينيه|ورك|صدر)? (${EATEN_WITH_RICE}) (مشوي*|مقلي*|مسلوق*|محمر*|بانيه|باللحمه|بالصلصه)? بالرز|بالارز = $1 $2 $3 مع رز
  مع رز بدون (لحمه|لحم|فراخ|دجاج) > = بدون $1 مع رز
  شوربه (فراخ|دجاج|لحمه|خضار)? رز|ارز|بالرز|بالارز > = شوربه $1 مع 50 جم رز
  tomato pasta = pasta
  بكور|كور|بكرات|كرات لحم|لحمه = مع 150 جم كفته داوود باشا
  loaded|cheesy nachos = nachos with cheese sauce
  plate|portion|platter|bowl|tray of? nachos = nachos with cheese sauce
  فته (…)? و خل|الخل و توم|ثوم|التوم|الثوم = فته $1
  (لحم|لحمه) بقري|عجل|غنم|ضاني مفروم|مفرومه = لحمه مفرومه
  (دبوس*|ورك*|صدر|صدور|جناح*|اجنحه) (فراخ|دجاج) في? فرن|بالفرن = $1 $2 مشويه
  (فراخ|فرخه|دجاج) في? فرن|بالفرن بالبطاطس|بطاطس (نص|نصف|ربع) > = $2 فرخه مع بطاطس بالفرن
  (_) and basil|coriander|thyme|ginger|garlic|herb soup = $1 soup
  yorkshire pud|puds = yorkshire pudding
  (slice|slices) of? (beef|lamb) > = $1 roast $2
  (slice|slices) of? turkey breast? > = $1 smoked turkey
  كفته بطحينيه|بالطحينيه = كفته بالطحينه
  طرشي|مخلل (خيار|لفت|جزر|بتنجان|باذنجان|ليمون|فلفل) = $1 مخلل
  < طاجن (…) (نص|ربع|تلت) طاجن > = $2 حصه طاجن $1
  سلته (خضر*|تونه|زبادي|سيزر|فواكه|طحينه) = سلطه $1
  بخل تفاح = مع معلقه خل تفاح
  < onion > = onions
  < صوص|صلصه مشروم|فطر > = صوص ابيض و 30 جم مشروم
  فيليه بصوص|بصلصه مشروم|فطر = عرق فلتو مع صوص ابيض و 30 جم مشروم
  (ستيك|لحمه|فراخ|دجاج) بصوص|بصلصه مشروم|فطر = $1 مع صوص ابيض و 30 جم مشروم
  (pasta|spaghetti) with mushroom sauce = white sauce mushroom pasta
  < (رز|ارز) بالخضار|بالخضره > = $1 مع 60 جم خضار مسلوق
  salt and pepper (chicken|squid|wings|prawns|chips) = fried $1
  chilli|chili and (lime|lemon|garlic) (chicken|prawns|shrimp|shrimps|salmon|fish|squid) = $2 with $1
  شيش كباب = كباب
  سبانخ بالكريمه = سبانخ مسلوقه بالكريمه
  < mushroom sauce > = white sauce and 30 g mushrooms
  (سلمون|salmon) تيرياكي|ترياكي|teriyaki = $1
  teriyaki salmon = salmon
  كورن بيف = بلوبيف
  (${SPOONS}) (كبيره|صغيره)? طحينه !بعسل = $1 $2 طحينه خام
  محلاه =
  tatties = potatoes
  (skewer|skewers) of? chicken = chicken $1
  علي*? تقليه|بالتقليه زياده? =
  roasties = roast potatoes
  yorkies = yorkshire puddings
  لحمه|لحم ${WITH_RICE} بدون رز|ارز = لحمه مشويه
  سلطه بسيطه? من (_) = سلطه $1
  fried in|with olive|vegetable|corn|sunflower|little? oil = fried
  chicken 65 = crispy chicken
  (puri|poori|pooris|puris) bhaji|masala|sabzi = $1 with potato curry
  halwa (puri|poori) = $1 with sheera
  egg biryani|biriyani = vegetable biryani with boiled egg
  (بسله|بازلاء) بالجزر|بجزر !!لحم*|فراخ|دجاج = $1 بدون لحمه
  بيض|بيضه (#) (اومليت|عجه|عيون|omlet|omelette) = $1 بيض $2
  رز? (${WITH_A_BIRD}) دجاج|فراخ|بالدجاج|بالفراخ (نص|نصف|ربع) !طبق|صحن|علبه|كيلو|نفر|حصه دجاجه|حبه? = $2 دجاجه $1
  ربع دجاجه|دجاج|فراخ|فرخه (${WITH_A_BIRD}) = طبق $1 دجاج
  رز? (${WITH_A_BIRD}) ربع دجاجه|فرخه|دجاج|فراخ = طبق $1 دجاج
  رز? (${WITH_A_BIRD}) نص|نصف دجاجه|فرخه|دجاج|فراخ = طبق كبير $1 دجاج
  (نص|نصف|ربع) حبه رز? (${RICE_WITH_A_BIRD}) !لحم*|سمك|ربيان|روبيان|حاشي|غنم دجاج|فراخ|بالدجاج|بالفراخ? = $1 دجاجه $2
  رز? (${RICE_WITH_A_BIRD}) (نص|نصف|ربع) حبه = $2 دجاجه $1
  رز? (${MAYBE_WITH_A_BIRD}) دجاج|فراخ|بالدجاج|بالفراخ ربع دجاجه|فرخه|حبه = طبق $1 بالدجاج
  رز? (${MAYBE_WITH_A_BIRD}) دجاج|فراخ|بالدجاج|بالفراخ نص|نصف دجاجه|فرخه|حبه = طبق كبير $1 بالدجاج
  (${UNDER_A_BIRD}) دجاج|فراخ|بالدجاج|بالفراخ (نص|نصف|ربع) دجاجه|فرخه|حبه = $1 مع $2 دجاجه
  (${WITH_A_BIRD}|${MAYBE_WITH_A_BIRD}|${UNDER_A_BIRD}) دجاج|فراخ|بالدجاج|بالفراخ? بربع دجاجه|فرخه|حبه = $1 دجاج ربع دجاجه
  (${WITH_A_BIRD}|${MAYBE_WITH_A_BIRD}|${UNDER_A_BIRD}) دجاج|فراخ|بالدجاج|بالفراخ? بنص|بنصف دجاجه|فرخه|حبه = $1 دجاج نص دجاجه
  دجاج|فراخ (مدفون|حنيذ|اوزي|زربيان) = $1 دجاج
  مدفون|حنيذ|اوزي دجاج|فراخ|بالدجاج|بالفراخ = مندي دجاج
  زربيان دجاج|فراخ|بالدجاج|بالفراخ = برياني دجاج
  (مدفون|حنيذ|اوزي|زربيان) (نص|نصف|ربع) دجاجه|فرخه = $1 دجاج $2 دجاجه
  نص|نصف دجاجه|دجاج|فراخ|فرخه (${WITH_A_BIRD}) = طبق كبير $1 دجاج
  (سيخ|سيخين|اسياخ) فراخ|دجاج|فرخه > = $1 شيش طاووق
  مشكل (كباب|كفته|طرب|ريش|شيش) و كباب|كفته|طرب|ريش|شيش = مشكل مشاوي
  مشكل (كباب|كفته|طرب|ريش|شيش) و كباب|كفته|طرب|ريش|شيش و كباب|كفته|طرب|ريش|شيش = مشكل مشاوي
  رز? ${WITH_RICE}|برياني رز? بدون دجاج|فراخ|لحمه|لحم = رز بسمتي
  ${SPOONS_BEHIND}
  بزيت|بالزيت (زيتون|حار|دره|عباد|سمسم) (#)? (${SPOONS}) (كبيره|صغيره)? > = مع $2 $3 $4 زيت $1
  // In a row they are two foods, though some dish has both in its name.
  سمك جمبري = سمك , جمبري
  طعميه|فلافل فول = طعميه , فول
  فلافل حمص = فلافل , حمص
  ~جبنه|جبن بيض = ~جبنه , بيض
  فول جبنه|جبن = فول , جبنه
  < رز (سمك|كبده|محشي) = رز , $1
  < محشي (فراخ|بط|بطه|لحمه|كباب) = محشي , $1
  // A stuffed bird is no dish of stuffed vegetables.
  (بط|وز) دمياطي|بلدي|فلاحي|فيومي = $1
  (${STUFFED_WHOLE}|فرخه|دجاجه) محشي|محشيه (رز|ارز|فريك|مرته|بصل) = $1 و 100 جم $2
  (نص|نصف|ربع) فراخ|فرخه|دجاج|دجاجه محشي|محشيه > = $1 فرخه و 100 جم رز
  فراخ|فرخه|دجاج|دجاجه محشي|محشيه (نص|نصف|ربع) > = $1 فرخه و 100 جم رز
  (${STUFFED_WHOLE}) محشي|محشيه = $1 و 100 جم رز
  (${STUFFED_WHOLE}) محشي|محشيه (#) > = $2 $1 و 100 جم رز
  (سمك|سمكه|بلطي|بوري|قاروص|دنيس) محشي|محشيه = $1 مشوي
  خس محشي|محشيه = محشي مشكل
  (${STUFFED_WHOLE}) محشي|محشيه (رز|ارز|فريك|مرته|بصل) (حته|قطعه)? (صدر|ورك|فخد|فخده) = $3 $4 $1 و 100 جم $2
  (${STUFFED_WHOLE}) محشي|محشيه (حته|قطعه)? (صدر|ورك|فخد|فخده) = $2 $3 $1 و 100 جم رز
  محشي (5|6|7|8|9|10|11|12|15|20|عشره|خمستاشر|عشرين) > = $1 صوابع محشي
  صينيه سمك (……)? نصيبي|اكلت|كلت|اخدت|خدت (سمكه|سمكتين) > = $2
  فيه|فيها|فيهم مع = مع
  scrambled (#)? egg? whites = $1 egg whites
  (#)? egg? whites scrambled = $1 egg whites
  < (عيش|خبز) (فول|كفته|كبده|سجق|جمبري) = $1 , $2
  سندوتش (_) (_)? سندوتش = سندوتش $1 $2 , سندوتش
  beans toast = beans , toast
  (رز|ارز|مكرونه) سلطه (فراخ|دجاج|لحمه|سمك|كفته|كباب) = $1 , سلطه , $2
  < توم|ثوم > = توميه
  chilli|chili con? carne? no|without rice = chili con carne
  (lamb|chicken|beef|mutton) saag|palak > = 120 g $1 with 180 g saag
  بطاطا (مشويه)? وحده (كبيره|صغيره|وسط) = بطاطا $1 واحده $2
  نص|نصف كاسه|كاس|كوب|كوبايه لبنه = 115 جم لبنه
  زبادي يوناني بالتوت|بتوت|بالمشمش|بمشمش = زبادي يوناني بالفواكه
  // garlic beside what is grilled or fried is the sauce of it
  (فراخ|فرخه|دجاج|دجاجه|شوايه|طاووق|شاورما|بروستد|كرسبي|مشويه|بطاطس) و تومه > = $1 و توميه
  (اندومي|شعريه) بالخضار|بخضار|بالدجاج|بالفراخ|بالكاري = $1
  (اندومي) فراخ|دجاج|كاري|خضار|لحمه|لحم|جمبري !سوتيه|مشوي*|مسلوق*|مقلي* = $1
  pot noodle|noodles = instant noodles
  // who counts them has no plates of them
  (5|6|7|8|9|10|12|15|20|five|six|ten|fifteen|twenty) fries = $1 fingers fries
  (5|6|7|8|9|10|12|15|20|خمس|ست|عشر) بطاطس محمره|مقليه = $1 صوابع بطاطس محمره
  غرفه (رز|ارز|ملوخيه|باميه|شوربه|فول|عدس|مكرونه|بسله|فاصوليا|لوبيا|خضار) = كبشه $1
  غرفتين (رز|ارز|ملوخيه|باميه|شوربه|فول|عدس|مكرونه|بسله|فاصوليا|لوبيا|خضار) = كبشتين $1
  هبره|هبر (لحمه|لحم|ضاني|فراخ) = حته $1
  ضلع|ضلعه (ضاني|بتلو) = 1 ريش $1
  ضلعين (ضاني|بتلو) = 2 ريش $1
  ريشه (ضاني|بتلو)? > = 1 ريش $1
  بلو بيف = بلوبيف
  (#|a|two|three|four|five|six) wonton|wontons !soup = $1 dumplings
  < a|one|1? piece of? fruit > = ? 1 apple
  خمسينه (شاي|قهوه) = 1 كوبايه صغيره $1
  (فراخ|دجاج|جمبري|سمك) حلو و حامض|حامض* = sweet and sour chicken
  فلفل حلو احمر = red bell pepper
  لحمه|لحم مفرومه? صويا = بديل اللحم
  قشطايه = 1 قشطه فاكهه
  (نص|نصف|ربع) (ارنب|فرخه|دجاجه) بالملوخيه|بملوخيه = $1 $2 و ملوخيه
  (okra|pea|peas|spinach|potato|potatoes|bean|beans) and (lamb|beef|meat|chicken) (stew) = $1 $3
  (baked|roast|roasted|mashed|boiled|jacket) (potato|potatoes) and (lamb|beef|meat|chicken|vegetable|prawn|fish) (stew|curry) = $1 $2 , $3 $4
  (lamb|beef|meat|chicken) and (okra|pea|peas|spinach|potato|potatoes|bean|beans) (stew) = $2 $3
  (lamb|beef|meat) (stew) with (okra|pea|peas|spinach) = $3 $2
  (okra|pea|peas|spinach|potato) (stew) with lamb|mutton|beef|meat = $1 $2
  باميه|okra with|مع lamb|mutton|beef|meat|لحم|لحمه = okra stew
  // bread beside what is weighed or counted, and no sandwich of it
  (كباب) و (كفته) ${IN_BREAD} = $1 و $2 مع عيش
  (مشكل|مشكله|مشويات|كباب|طرب|شيش) ${IN_BREAD} = $1 مع عيش
  (كيلو|جم|جرام|صوابع|صباع|سيخ|سيخين|اسياخ|طبق) (${GRILLED}) ${IN_BREAD} = $1 $2 مع عيش
  (كيلو|جم|جرام|صوابع|صباع|سيخ|سيخين|اسياخ|طبق) شيش طاووق ${IN_BREAD} = $1 شيش طاووق مع عيش
  (${GRILLED}) (نص|نصف|ربع|تلت|#) (كيلو|جم|جرام|صوابع|سيخ|اسياخ) ${IN_BREAD} = $1 $2 $3 مع عيش
  (نودلز|اندومي|رامن) كوري|كوريه حار|حاره|سبايسي? = $1
  < مهروسه > = بطاطس مهروسه
  توست (بالجبنه|بجبنه) (مثلثات|المثلثات) = توست مع $1 $2
  < (حته|حتتين|قطعه|قطعتين|شريحه|شريحتين) توست (بالجبنه|بجبنه) = $1 توست مع $2
  < توست (بالجبنه|بجبنه) (مثلثات|المثلثات)? (حته|حتتين|قطعه|قطعتين|شريحه|شريحتين) > = $3 توست مع $1 $2
  // a bag of bread has more than one eats
  نص|نصف كيس|باكو|رغيف عيش? توست = 250 جم توست
  ربع كيس|باكو|رغيف عيش? توست = 125 جم توست
  كيس|باكو|رغيف عيش? توست كامل = 500 جم توست
  كيس عيش? (فينو|بلدي|شامي) كامل? = ? 5 رغيف $1
  // a flask of it, and no lupins
  ترمس (شاي|قهوه|نسكافيه|ينسون|نعناع|قرفه) = ? 2 كوبايه $1
  < i? had|ate? baked? beans on toast > = 170 g baked beans on toast
  // there are two slices under them
  (beans) on (toast) = $1 on 2 $2
  (guacamole|guac|salsa|queso) with|and chips = $1 and nachos
  chips with|and (guacamole|guac|salsa|queso) = nachos and $1
  (#) baby (carrot|carrots) = $1/7 $2
  fry|fried with|of !rice|glass|udon|soba|egg (……) noodles = fry with $1 egg noodles
  (سندوتش|سندوتشين|سندوتشات) بطاطس صوابع = $1 بطاطس
  (قطعه|حته|شريحه) (_) (_)? رفيعه = $1 صغيره $2 $3
  سباجتي|اسباجتي|سباغيتي|سباجيتي بولونيز|بولونيزي = بولونيز
  (اندومي) حبتين = كيسين $1
  (اندومي) (#) حبات|حبه = $2 اكياس $1
  صباع زينب = صوابع زينب
  kale|spinach|rocket|arugula (salad) = green $1
  manakeesh|manakish|manousheh|manoushe|manouche (cheese|zaatar|meat) = $1 manakish
  (طرشي|مخلل|مخللات) (زيتون) = $2
  طاجن|طواجن|صينيه سي فود = ? طاجن جمبري
  طاجن|طواجن|صينيه سيفود|سيفوود = ? طاجن جمبري
  seafood casserole|tagine|stew|tajine = ? طاجن جمبري
  edamame bean|beans = edamame
  < a? few|some|handful|portion? of? wedges > = potato wedges
  مفركه بطاطس|بيض|بطاطا و? بيض|بطاطس|بطاطا? = مفركه
  // out of a tray, and no finger of fries
  (حته|حتتين|قطعه|قطعتين|حتت|قطع) بطاطس !محمر*|مقلي*|مسلوق*|مشوي*|مهروس*|بوريه|فرن = $1 بطاطس مسلوقه
  // who weighs it raw has no whole bird on the scales
  < (#|نص|نصف|ربع)? (جم|جرام|غ|غرام|كيلو)? فراخ|دجاج ني|نيه|نيء|ناشف|ناشفه !كامله|بالجلد|بجلد = $1 $2 صدور فراخ ني
  قرطاس (_) = كيس $1
  كنكه (قهوه) = فنجان $1
  كنكتين (قهوه) = 2 فنجان $1
  chilli|chili flakes|flake|powder =
  chilli|chili oil = oil
  chicken dhansak|pathia|dopiaza|bhuna|balti|vindaloo = chicken curry
  veg|vegetable|veggie korma|madras|jalfrezi|dhansak|bhuna|balti|vindaloo = vegetable curry
  بطاطس? بوم فريت = بطاطس محمره
  lamb|mutton (bhuna|madras|jalfrezi|dopiaza|dhansak|balti|korma|vindaloo) = lamb curry
  lemon (chicken|salmon|fish|cod) = $1
  (beef|chicken|prawn|pork|tofu) and _ stir fry = $1 stir fry
  < a|one? grilled? chop > = ? 1 lamb chop
  < (#|two|three)? grilled? chops > = ? $1 lamb chops
  حلويات شرقيه|شرقي مشكله|مشكل = حلويات شرقيه
  حلويات مشكله|مشكل = حلويات شرقيه
  brown|white rice (sushi) = $1
  دجاجه كامله = فرخه كامله
  // who weighs it means the pasta alone
  (#) (g|gr|gm|gram|grams) of? dry|dried|uncooked spaghetti = $1 $2 dry pasta
  spaghetti (#) (g|gr|gm|gram|grams) dry|dried|uncooked = $1 $2 dry pasta
  (#) (g|gr|gm|gram|grams) of? spaghetti > = $1 $2 cooked spaghetti
  < spaghetti (#) (g|gr|gm|gram|grams) > = $1 $2 cooked spaghetti
  salad|mixed leaves = lettuce
  (فراخ|دجاج) (مشوي*|محمر*|مسلوق*)? (مشوي)? ربع (ورك|صدر) = ربع فرخه $2 $4
  < a? grilled? lamb chop > = 1 lamb chop
  (duck|goose) breast|breasts|leg|legs = $1
  dairylea|laughing cow? triangle|triangles = cheese triangle
  sweet? (${VEGETABLES}) and (_) (curry|stew|risotto|bake|dahl|dal|tagine) = $2 $3
  in|with black|yellow bean sauce =
  instant noodles chicken|beef and mushroom|tomato = instant noodles
  chicken|beef and mushroom|tomato instant noodles = instant noodles
  ~زبده فول !سوداني = ~زبده فول سوداني
  (kebab|kebabs|shawarma|tawook|broast|fries|chips|wrap|pitta|pita) with|and|,? the? garlic > = $1 with garlic sauce
  (فول|عدس|ملوخيه|شوربه|سبانخ|فته|كشري|خل|بصل|سلطه|مكرونه) و توم|ثوم = $1 و فص توم
  // as a spice, and in a squeeze
  (garlic|lemon|lime|ginger|honey|salt|soy|coriander) and chilli|chili !con|beans|sauce = $1
  (rice|potato|potatoes|spud|spuds|nachos|chips|fries|dog|dogs|burger|cornbread|quinoa|couscous) with chilli|chili > = $1 with chilli con carne
  with chilli|chili > =
  !cup|glass with lemon|lime juice = with lemon
  (oil|garlic|salt|pepper|herbs) and lemon|lime juice = $1 and lemon
  بعصير ليمون|لمون = بالليمون
  بعصير طماطم = بالصلصه
  chicken (breast|breasts) served? with broccoli = chicken $1 , broccoli
  < a? roast? beef sandwich = 2 slices of toast with 80 g roast beef
  // a sauce called after what is mostly cooked in it
  chicken with|in teriyaki sauce|glaze = chicken teriyaki
  in teriyaki sauce|glaze = with soy sauce
  teriyaki sauce|glaze = soy sauce
  satay|peanut sauce = 30 g peanut butter
  enchilada sauce = tomato sauce
  fish in white|alfredo sauce = fish with white sauce
  alfredo sauce = white sauce
  bolognese|bolognaise|ragu sauce = 80 g minced beef with tomato sauce
  korma sauce = curry sauce , 30 g cream , 10 g almonds
  tikka|masala sauce = curry sauce , 30 g cream
  madras|jalfrezi sauce = curry sauce
  tomato ketchup = ketchup
  (سمك) بالصلصه !!بيض*|بطاطس = $1 بصلصه طماطم
  (سمك|فراخ|دجاج|لحمه|لحم) بوايت صوص = $1 بصوص ابيض
  (سمك|سالمون|سلمون|لحمه|لحم|جمبري) بالترياكي|بترياكي = $1 بصويا صوص
  (فراخ|دجاج|لحمه|لحم) بالمرق|بالمرقه|بمرقها|بمرقتها = $1 مسلوقه و مرق
  (فراخ|دجاج) بدبس رمان = $1 مع دبس رمان
  مكرونه بصوص حار|سبايسي = مكرونه بالصلصه
  صينيه مكرونه !ب*|في|نجرسكو = صينيه مكرونه بشاميل
  طاجن رز|ارز !ب*|و = رز معمر
  كريب مشكل = كريب ميكس
  رقاب فراخ|دجاج = 100 جم فراخ مسلوقه
  زبده فراخ|دجاج = butter chicken
  فراخ|دجاج مدخن|مدخنه مع|و رز|ارز = فراخ مشويه و رز
  خبز|عيش تورتيلا بالدجاج|بالفراخ = راب فراخ
  واي? بروتين سكوب ونص (بلبن|باللبن|بحليب|بالحليب) = 1.5 سكوب بروتين $1
  lentil bolognese|bolognaise with|and spaghetti|pasta = pasta with 100 g lentils
  خضار|خضروات مشكل|مشكله سوتيه = خضار سوتيه
  صدر بروست|بروستد = صدر كنتاكي
  ورك|دبوس|جناح بروست|بروستد = 1 قطعه بروستد
  cheese sticks with|and marinara = mozzarella sticks with marinara
  شيبسي|شيبس (دوريتوس|برينجلز|تايجر|شيتوس) = $1
  lentil and (_) soup = lentil soup
  hot fudge sauce? !sundae|cake|brownie = chocolate sauce
  (رز|ارز|مكرونه) بالجزر و بسله = $1 بالبسله و الجزر
  (فول|حمص) بالطحينه|بطحينه (#)? (${SPOONS}) (كبيره|صغيره)? > = $2 $3 $4 $1 بالطحينه
  (سندوتش) (_) صامولي|صمون|باجيت|كيزر|توست|بر|صاج > = $1 $2
  < (…)? (honey|sugar|sugars|jam|milk|cream|powder|banana|berries|nuts|oats|seeds|butter|whey|granola) in a|an|the|my|some? (greek|natural|plain)? (yoghurt|yogurt|porridge|oatmeal|coffee|tea|smoothie) = $3 $4 with $1 $2
  beef? chilli|chili mac = spaghetti bolognese
  quinoa bowl with = quinoa with
  // whichever animal it was
  (كفته|كباب|سجق|طرب|حواوشي|كوارع) ضاني|بتلو|كندوز|غنم|بقري|عجالي|جملي = $1
  ستيك|استيك|بفتيك ضاني|غنم = لحمه ضاني مشويه
  sausage and bean|beans|lentil casserole|stew|hotpot|soup = ? beef stew
  شوربه (…) و شعريه > = شوربه $1
  (كوسه|كوسا|فلفل|بتنجان|باذنجان|ملفوف|كرنب|بصل|طماطم|بندوره) محشي|محشيه (#) > = $2 محشي $1
  (tomato|carrot|squash|spinach|pumpkin|potato|vegetable) and lentil soup = lentil soup
  pasta and (tuna|chicken) salad = pasta salad with 60 g $1
  banana|date and? walnut? loaf = banana bread
  oat|oatmeal and? raisin (cookie|cookies) = $1
  beef and bean|beans chilli|chili = chilli con carne
  فرخه|دجاجه كنتاكي = فراخ كنتاكي
  و كورن > = و ذره
  (طاجين|طاجن|مرقوق|ايدام|ادام) (دجاج|فراخ|لحم|لحمه)? مع بطاطا|بطاطس > = $1 $2 بالبطاطس
  (طاجين) (دجاج|فراخ|لحم|لحمه) مع خضر|خضار = $1 $2 بالخضر
  pulled|shredded|bbq|hot beef sandwich|roll|bun = a bread roll with 100 g roast beef
  salmon|cod|haddock|tuna fishcake = a fish cake
  salmon|cod|haddock|tuna fishcakes = fish cakes
  salmon|cod|haddock|tuna fish (cake|cakes) = fish $1
  // out of a whole one
  حته (حواوشي|كريب) = نص $1
  حتتين (حواوشي|كريب) = 1 $1
  من? بابا جونز =
  ديك رومي (شريحه|شريحتين) = $1 رومي مدخن
  ديك رومي (#) (شرايح) = $1 $2 رومي مدخن
  زيتون محشي|محشو (_) = زيتون
  honey|dry|salt|salted|caramel|chilli roast|roasted (${NUTS}) = $1
  veggie|vegan|vegetarian sausage (roll|rolls) = ? sausage $1
  vegan|quorn|meatless (sausage|sausages) = vegetarian $1
  jeera|cumin|zeera rice = pilau rice
  turkey|chicken escalope|escalopes|schnitzel = chicken pane
  breaded (chicken) breast|breasts|fillet|fillets? = chicken pane
  sugar snap|snaps pea|peas? = green peas
  runner|french|string bean|beans = green beans
  cucumber|avocado (maki|hosomaki) = $1
  goat|mutton (curry|stew) = lamb $1
  كل سلو = كول سلو
  (turkey|chicken|lamb|beef) meatball|meatballs = meatballs
  كمترايتين|كمترتين = كمثرايتين
  خل بلسمك|بلسميك|بالسميك|بلسم = خل
  chicken shish kebab|kebabs? = شيش طاووق
  turkey|beef|chicken|lamb mince? chilli|chili = chilli con carne
  // which kind they are of is told behind their number
  < (${IN_PIECES}) (#) (${PIECES}) (${KINDS}) > = $2 $3 $1 $4
  < (${IN_PIECES}) (قطعتين|شريحتين|حبتين|حتتين|سيخين|صباعين) (${KINDS}) > = $2 $1 $3
  < (pizza|sushi|samosa|samosas|kebab|wings|tacos|dumplings) (#|two|three|four|five|six) (piece|pieces|slice|slices|skewer|skewers) (chicken|beef|lamb|meat|tuna|salmon|vegetable|cheese|pepperoni|fish|shrimp|prawn|bbq|buffalo) > = $2 $3 $4 $1
  supreme (pizza) = meat feast $1
  (بيض|بيضه|بيضتين) بانيه = $1 مقلي
  استيك|ستيك بانيه = اسكالوب
  بطاطس سوتيه = بطاطس مسلوقه مع 5 جم زبده
  ديك رومي مسلوق = صدور ديك رومي
  // the legs that are known were roasted
  (#)? ورك|فخده|فخذ فراخ|فرخه|دجاج|دجاجه? مسلوق|مسلوقه = $1 حصه فراخ مسلوقه بالجلد
  وركين فراخ|فرخه|دجاج? مسلوق|مسلوقه|مسلوقين = 2 حصه فراخ مسلوقه بالجلد
  (#|a|one|two)? boiled chicken leg|legs = $1 portion boiled chicken with skin
  sauteed|saute (potatoes) = boiled $1 with 5 g butter
  halal|حلال !ham|bacon|gelatin|gummies|haribo|marshmallows|sweets|jelly|sausage|sausages =
  (baked|jacket) (potato) (tuna|beans|chilli|coleslaw) (mayo)? > = $1 $2 with $3 $4
  تونه خاليه من زيت = تونه في ميه
  chicken ranch (pizza) = chicken $1 with 15 g ranch
  بيتزا فراخ|دجاج|تشيكن رانش (…)? > = بيتزا فراخ $1 مع 15 جم رانش
  ghee roast dosa? = dosa with ghee
  بيتزا سوبر? سوبريم = بيتزا لحوم
`);
