/*
 * Turns what people say about drinks into plainer wording. DRINKS is one template string, handed
 * to `sayings` while the module loads. Each rule has the spoken phrase left of the equals sign and
 * its replacement right of it, where $1, $2 and so on put back what the brackets caught; nothing
 * on the right drops the phrase. The rules tie sugar and milk to their drink, bring sugar-free
 * sodas to a diet one, and supply a cup or glass that was not told. The notes starting with
 * slashes stand inside the template, so they are part of the text that `sayings` receives.
 */
import { type Sayings, sayings } from './sayings';
import { ATE, DIET, HOT_DRINK, PARTS, SPOONS } from './spoken-words';

/**
 * The rule for English sugar uses this list twice. In its brackets it catches the spoon as $3, so
 * "coffee two spoons of sugar" becomes "coffee with two spoons sugar" and the sugar stays with its
 * drink. After the word sugar it is a ban: if a number or spoon follows, that amount may be the
 * sugar's own, and the rule holds back. Words are matched whole, so singular, plural and short
 * forms each need an entry.
 */
const ENGLISH_SPOONS = 'spoon|spoons|spoonful|spoonfuls|tsp|tbsp|teaspoon|teaspoons|tablespoon|tablespoons';
/**
 * Caught as $1 to move the milk behind its drink: "oat milk latte" becomes "latte with oat milk",
 * and the Arabic rule keeps the word after حليب. Both languages can share the list because the
 * fixed words around it decide which rule fits. The rules for "oat latte" and "oat flat white",
 * where nobody says milk, spell out five kinds of their own, so a kind added here does not reach
 * them.
 */
const OTHER_MILK = 'oat|almond|soy|soya|coconut|skim|skimmed|شوفان|لوز|صويا|خالي|قليل|كامل';
/**
 * Sodas other than cola, which has its own rules ending in كولا دايت. The three rules with this
 * list all give صودا دايت, so which soda it was is lost on purpose of the replacement: "sugar free
 * tonic water" becomes just صودا دايت. Names of two words are listed by their first word, and the
 * rules allow the second, اب or water, as an optional word after it.
 */
const SODAS = 'sprite|fanta|7up|mirinda|schweppes|lemonade|tonic|سبرايت|سفن|فانتا|ميرندا|ميريندا|شويبس|تونيك';

/** Tea and its sugar, coffee and its milk, juices, sodas and shakes. */
export const DRINKS: Sayings = sayings(`
  (${HOT_DRINK}) (بلبن|باللبن|بحليب|بالحليب)? خفيف|تقيل|ثقيل? سكر (#)? (${SPOONS}) = $1 $2 و $3 $4 سكر
  !#|ب|من|كل|${PARTS}|${ATE} (_) (#|${PARTS})? (${SPOONS}) (كبيره|صغيره)? سكر !${SPOONS} = $1 مع $2 $3 $4 سكر
  !#|a|an|one|two|three|half|of|each|${ATE} (_) (#|a|an|one|two|three|half) (${ENGLISH_SPOONS}) of? sugar !#|${ENGLISH_SPOONS} = $1 with $2 $3 sugar
  مضروب|مضروبه|مضروبين|مخلوط|مخلوطه|مخلوطين في? خلاط|بالخلاط =
  (${HOT_DRINK}) بنعناع|بالنعناع|فتله|اخضر|احمر|ساده|كبير|صغير سكر (#)? (${SPOONS}) = $1 مع $2 $3 سكر
  (${SPOONS}) بن = كوبايه قهوه
  شربت|شربنا|بشرب بعده|بعدها|بعديها|وراه|وراها|عليه|عليها|معاه|معاها|كمان? (قرفه|جنزبيل|زنجبيل|حلبه|نعناع|كراويه|شمر) = كوبايه $1
  < (…) سكر في|علي (شاي|قهوه|نسكافيه) = $2 و $1 سكر
  < سكر (…) في|علي (شاي|قهوه|نسكافيه) = $2 و $1 سكر
  قهوه ستاربكس|كوستا = قهوه امريكانو
  عصير فيمتو = فيمتو
  (قهوه) (مظبوط*|ساده|زياده)? بوش|بوشها|وش = $1 $2
  (نعناع|قرفه|حلبه|شمر|كراويه|بابونج) سخن|سخنه|دافي|دافيه|مغلي|مغليه = كوبايه $1
  شربت|شربنا|بشرب (نعناع|قرفه) > = كوبايه $1
  (تانج|فيمتو|tang|vimto) فراوله|مانجو|مانجا|برتقال|برتقان|ليمون|اناناس|تفاح|خوخ|orange|mango|strawberry|lemon|pineapple = $1
  (كوبايه|كوب|مج|كاس|cup|mug) of? كاكاو|cocoa !بودره|خام|powder = $1 هوت شوكليت
  كبسوله (قهوه|اسبريسو) = 1 $1
  كبسولتين (قهوه|اسبريسو) = 2 $1
  < شويه|نقطه|حبه (لبن|حليب) علي|في (شاي|قهوه|نسكافيه) > = $$2 مع لبن
  < (…) (sugar|sugars|milk|cream|honey) in my|the? (tea|coffee) = $3 with $1 $2
  (tea|coffee|latte|cappuccino|americano) (_)? (#|one|two|three) (sugar|sugars) = $1 $2 with $3 $4
  (tea|coffee) with _ sugar|sugars and milk = $1 with milk and sugar
  (${HOT_DRINK}) !بدون|من|بلا (_)? سكر (#) > = $1 $2 مع $3 معلقه سكر
  (${HOT_DRINK}) ب (#) سكر = $1 مع $2 معلقه سكر
  (${HOT_DRINK}) (بلبن|باللبن|بحليب|بالحليب|كشري|فتله|اخضر|احمر|بنعناع|بالنعناع)? (#) سكر = $1 $2 مع $3 معلقه سكر
  < (#) سكر > = $1 معلقه سكر
  < (#|one|two|three) sugar|sugars > = $1 tsp sugar
  milk (#|one|two|three) sugar|sugars > = milk and $1 tsp sugar
  (#|two|three|four) (tea|teas|coffee|coffees) with 1|one|a spoon|teaspoon|tsp of? sugar = $1 $2 each 1 tsp sugar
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
  سكره|سكرها|سكرهم (#) > = مع $1 معلقه سكر
  (ميه|مياه|مويه|ماء) (ب*) و جنزبيل|زنجبيل|نعناع|خيار|قرفه = $1 $2
  < (#|one|two|three)? (كانز|كانزين|كانزات) > = ? $1 $2 كولا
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
  ${SODAS} اب|water? ${DIET} = صودا دايت
  !free ${DIET} (${SODAS}) اب? water? = صودا دايت
  sugar free (${SODAS}) water? = صودا دايت
  (مياه|ميه|مشروب) غازيه|غازي ${DIET} = كولا دايت
  واي بروتين بالميه بلبن|باللبن|بحليب|بالحليب = واي بروتين بلبن
  (واي|كازين) بروتين? (سكوب|سكوبين)? بلبن|باللبن|بحليب|بالحليب = $2 واي بروتين مع كوبايه لبن
  (orange|lemon|blue|red|cherry|grape|berry|tropical) (gatorade|powerade|lucozade|fanta|tango) = $2
  قهوه سريعه|سريعة = نسكافيه
  (كوبايه|كوب|مج) لبن|حليب و|مع|معا*|علي*|في* معلقه|معلقتين نسكافيه = $1 نسكافيه بلبن
  معلقه|معلقتين نسكافيه علي|في|مع (كوبايه|كوب|مج) لبن|حليب = $1 نسكافيه بلبن
  (كوبايه|كوب|مج) (لبن|حليب) (كامل|خالي|قليل|نص) (دسم)? و|مع|معا*|علي*|في* معلقه|معلقتين نسكافيه = $1 $2 $3 $4 مع 2 جم نسكافيه ساده
  skinny (latte|cappuccino|mocha|flat) (white)? = $1 $2 with skimmed milk
  !free ${DIET} orange|lemon|blackcurrant|fruit|apple? squash|cordial|ribena|robinsons = orange squash without sugar
  sugar|zero free|sugar orange|lemon|blackcurrant|fruit|apple? squash|cordial|ribena|robinsons = orange squash without sugar
  (كوبايه|كوبايتين|كوب|كاس) عناب = $1 كركديه بسكر
  عصير (…) جهينه|لمار|بيتي|راني > = عصير $1
  // nobody knows of which fruit
  عصير جهينه|لمار|بيتي|مراعي|بست|راني > = ? علبه عصير مانجا
  عصير جهينه|لمار|بيتي|مراعي|بست|راني|كارتونه (_) = علبه عصير $1
  (glass|glasses|cup|pint|mug) of? squash = $1 orange squash
  < جهينه|بيتي|لمار|بست (مانجو|مانجا|جوافه|برتقال|برتقان|تفاح|اناناس|كوكتيل|عنب|خوخ) = علبه عصير $1
  حليب|لبن نيدو = حليب
  // "لبن شوفان" is made of them
  (حليب|لبن) بالشوفان|بشوفان = $1 مع شوفان
  (بيبسي|كولا|كوكاكولا|سفن|فانتا|ميرندا|سبرايت) زجاج = ازازه صغيره $1
  root|ginger beer|ale = cola
  (كوبايه|كوب|كاس|كاسه) ليمون|ليمونه = $1 عصير ليمون
  (كوبايه|كوبايتين|كوبايات|كاس|كاسه|كاسين|كاستين) (مانجا|مانجو|مانجه|برتقال|برتقان|فراوله|جوافه|قصب|رمان|تفاح|اناناس) !مقطع*|متقطع*|مكعبات|شرايح|سموذي|سموثي|شيك|لاسي = $1 عصير $2
  // nobody presses a glass from each
  < (كوبايه|كوب|كاس)? (عصير) (برتقان|برتقال)? (فريش|طبيعي|طازج)? من # (برتقان|برتقال|برتقانات|برتقالات) > = 1 $2 $5
  fresh? (juice) of|from # (oranges) > = 1 glass $2 $1
  (latte|cappuccino|mocha|coffee) (#)? (oz|ml)? with? (oat|almond|soy|soya|coconut) !milk|latte|biscuit|biscuits|cookie|cookies|bar|cake|croissant = $1 $2 $3 with $4 milk
  عصر (مانجا|مانجو|برتقال|برتقان|ليمون|فراوله|جوافه|تفاح|قصب|رمان|بطيخ|كوكتيل|جزر) = عصير $1
  (فيروز|بيريل|فانتا|ميرندا|شويبس) تفاح|اناناس|رمان|خوخ|ليمون|مانجا|مانجو|توت|فراوله|كمثري|برتقان|برتقال = $1
  لبن حامض = لبن رايب
  < 2 لبن > = 2 كوبايه لبن
  (كوبايه|كوبايتين) حمص > = $1 حمص الشام
  قهوه بدون > = قهوه ساده
  // hardly any sugar
  قهوه تركي|تركيه? ع|علي? ريحه|عالريحه = قهوه مظبوطه
  (مانجا|مانجو|موز|فراوله|توت|اناناس) (سموذي|سموثي) = $2 $1
  cherry|vanilla|lime (coke|cola|pepsi) = $1
`);
