/*
 * Turns words that name another food abroad, or a fuller amount of it, into the words Egypt has
 * for them. `ELSEWHERE` pairs the countries with lines of sayings, and `wordsOf` joins the entries
 * that name a country into one table, made at its first use and kept in `tables`. `nameMeantIn`
 * puts a single food name through French words, then through that table, and takes off an amount
 * that the table may have added. The country groups and word lists have to stand above
 * `ELSEWHERE`, as its template strings read them while the module loads.
 */
import { typedAmount } from '../search/typed-amount';
import { outOfFrench } from './french-words';
import { MEAL_TEXT_LOAVES } from './meal-text-words';
import { inPlainWords, type Sayings, sayings } from './sayings';
import { ATE } from './spoken-words';

/**
 * Country codes are two capital letters with a space between them, and the groups are joined in
 * the same way, as in `${GULF} IQ`. `wordsOf` looks for a code inside the joined string: without
 * the spaces, the end of one code and the start of the next could pass for a third. IQ is not in
 * this group and is added where it shares a word. YE is in it, so an entry that isn't meant for YE
 * has to spell out the others, as the one about cheese and sauce does.
 */
const GULF = 'SA AE KW QA BH OM YE';
/**
 * No country here is in `GULF` or `MAGHREB`, and the entries count on that: "لبن" becomes "زبادي"
 * for this group, and "رايب" for the Gulf, IQ and the Maghreb. A country put into two of these
 * groups would get both lines. What part of the group says alone has its own entry, such as
 * "لوبيا" for green beans in LB and SY.
 */
const LEVANT = 'SY LB JO PS';
/**
 * What all four say stands in one long entry, and what fewer of them say in narrower ones behind
 * it. Bread shows why they are apart: "خبز" at the end of a phrase is "خبز مغربي" in MA, while "نص
 * خبز" is "نص باجيت" in DZ and TN. A line moved up into the shared entry would reach LY too.
 */
const MAGHREB = 'MA DZ TN LY';
/**
 * Only what these five agree on may go under this name. "Chips" has to stay in narrower entries:
 * it becomes "crisps" for US and CA, and "fries" for GB and IE, with 160 g where it is the whole
 * phrase. NZ and ZA are not in the group; they are named in the entry about tomato sauce alone.
 */
const ENGLISH = 'GB IE US CA AU';
/**
 * What may follow "خبز" while it still means the plain bread of the country. The lines for the
 * Levant with the Gulf, and for MA, put these into a group and bring the word back as $1: "خبز
 * بزبده" becomes "خبز عربي بزبده" in SY and "خبز مغربي بزبده" in MA. Each word carries its "ب", so
 * the bare name of a cheese or a jam behind the bread isn't matched by it.
 */
const SPREAD = 'بزبده|بالزبده|بزيت|بالزيت|بعسل|بالعسل|بجبن*|بالجبن*|بمربي|بالمربي|بسمن*|بالسمن*';
/**
 * Rice dishes that the Gulf orders by the person or with a whole, half or quarter chicken: "نفرين
 * مندي" becomes "طبقين كبير مندي". The lines put this list in parentheses of their own and call it
 * by its place, $1 where it is the first group and $2 where "نص" or "ربع" is caught before it. So
 * it holds words and bars but no parentheses, and has no bar at either end. A dish that is added
 * here gets all of those lines at once.
 */
const RICE = 'كبسه|مندي|مظبي|مضغوط|بخاري|مدفون|حنيذ|برياني|مجبوس|مكبوس|زربيان';

/** Words that name another food than in Egypt, where they are said. */
const ELSEWHERE: readonly (readonly [countries: string, words: string])[] = [
  [
    GULF,
    `
    < (وجبه)? بروست > = 4 قطع بروست
    حراق|حراقه !اصبعه|اصباعه =
    < حبه رز? (${RICE}) دجاج|دياي|فراخ = طبقين كبير $1 دجاج
    < (نص|نصف|ربع) رز? (${RICE}) دجاج|دياي|فراخ? > = $1 حبه $2 دجاج
    خبز? تميس كامل|كامله = حبه تميس
    (نص|نصف|ربع) حبه (فحم|مشوي*|محمر*|مقلي*) = $1 حبه دجاج $2
    حبه كامله? فحم = دجاجه كامله فحم
    < مربين > = مجبوس ربيان
    خبز|عيش حب = خبز بر
    عدس حب = عدس
    < رز مكبوس|مجبوس > = مجبوس دجاج
    عصير جح|حبحب = عصير بطيخ
    < ريوق|فطور? بيض و طماطم|طماط > = شكشوكه
    (كوب|كوبايه|كاس|مج|قلاص) قهوه > = $1 امريكانو
    < (_)? (فنجان|فنجال|فنجالين|فنجانين|فناجيل|فناجين) قهوه > = $1 $2 قهوه عربيه
    < قهوه > = قهوه عربيه
    < قهوه (فنجان|فنجال|فنجالين|فنجانين) > = $1 قهوه عربيه
    < حبه (شوايه|بروستد|دجاج) > = 1 $1 كامله
    خيار بلبن|باللبن = زبادي بالخيار
    ~دهن > = ~سمنه
    سلطه حاره|حار = دقوس
    < كفته > = كفته مشويه
    < سلطه > = سلطه بلدي
    مع شباب|الشباب =
    < شباب = جباب
    لبن زبادي = زبادي
    مفروكه موز? = معصوب
    كباب نخي = فلافل
    رقاق (بيض|جبن|جبنه|لبنه|عسل) = خبز رقاق مع $1
    سمبوسه بف = باتيه
    ~لبن مراعي|صافي|نادك = ~رايب
    تمر عجوه = تمر
    خبز مهياوه = خبز مع صوص سمك
    مهياوه = صوص سمك
    عجوه = تمر
    خبز? صامولي = صمون
    شاورما (_)? عربي (_)? و بطاطس|بطاطا صغير|وسط|كبير? = شاورما عربي
    نفر رز? (${RICE}) = طبق كبير $1
    نفرين رز? (${RICE}) = طبقين كبير $1
    < رز? (${RICE}) (_)? (نص|نصف|#)? نفر > = $3 طبق كبير $1 $2
    ادام|ايدام|صالونه (باميه|باميا) !بدجاج|بالدجاج|بسمك|بالسمك = باميه باللحمه
    ادام|ايدام|صالونه (باميه|باميا) = باميه
    (تونه|كبده|فاصوليا) (بال*)? قلابه = $1 $2 مع طماطم
    قلابه (تونه|كبده|فاصوليا) = $1 مع طماطم
    قلابه بيض = شكشوكه
    < بليله = طبق حمص مسلوق
    ادام|ايدام (كوسا|كوسه) = كوسه بالصلصه`,
  ],
  [
    'IQ',
    `
    مرقه|مرق باذنجان|بيتنجان|بتنجان = مسقعه باللحمه
    و يا = مع
    شربت زبيب = عصير زبيب
    ~جبير = ~كبير
    كلاص|كلاس = كوبايه
    < بيض و طماطه|طماطم > = شكشوكه
    مرقه|مرق > = صالونه`,
  ],
  [
    `${GULF} IQ`,
    `
    ~مرقه|مرق !دجاج|لحم|فراخ|سمك (_) = $1
    مرقه|مرق بزاليا|بازاليا|بازلاء|بسله > = بسله باللحمه`,
  ],
  [
    LEVANT,
    `
    < (طبق|صحن)? مغربيه > = $1 مغربيه لبنانيه
    زهره (مقلي|مقليه|مشوي|مشويه|مسلوقه) = قرنبيط $1
    < سوس > = عرقسوس
    (منقوشه|منقوشتين|مناقيش) عكاوي|حلوم|قشقوان|لبنه = $1 جبنه
    (منقوشه|منقوشتين|مناقيش) سبانخ|سبانغ|بسبانخ|بالسبانخ = فطيره سبانخ
    (منقوشه|منقوشتين|مناقيش) بيض|سجق|دجاج|كوكتيل = ? $1 جبنه
    كوسا (و|مع|بزيت|بالزيت) = كوسه بالصلصه $1
    محشي كوسا و = محشي كوسه و
    يخنه كوسا|كوسه = كوسه بالصلصه
    كفته ببطاطا|وبطاطا|ببطاطس = صينيه كفته بالبطاطس
    كفته نيه|نييه = كبه نيه
    خيار بلبن|باللبن = زبادي بالخيار
    و خضرا|خضره > = و سلطه
    جاط = طبق
    زرب (دجاج|لحم)? = مندي $1
    < (#)? بيض|بيضه و بطاط* > = $1 بطاطس بالبيض
    بيض و بطاط* مفركه = بطاطس بالبيض
    بطاطا|بطاطس بحمض|بالحمض و? كزبره|كزبرا|ثوم|توم? = بطاطا حاره
    ~حمض = ~ليمون
    ~لبن !عيران|رايب|لوز|جوز|مكثف|مبخر|محلي = ~زبادي
    صاج (زعتر|جبنه|جبن|لبنه|لحمه|لحم) = منقوشه $1
    ~جاج = ~دجاج
    ~جاجه = ~دجاجه
    كعك|كعكه !عيد|بتمر|محشي|شوكولاته|فانيليا|جزر|ليمون|برتقال = سميط`,
  ],
  [`${LEVANT} IQ`, '< قهوه > = قهوه ساده'],
  // green beans there, with oil or with meat
  ['BH KW QA', '< رز? محمر > = رز مع 20 جم دبس تمر'],
  [LEVANT, '< محمره > = محمره جوز'],
  ['LB SY', '~لوبيا|لوبيه !بزيت|بالزيت|بيضا|ناشفه|جافه|يابسه|مسلوقه|خضرا|خضراء = ~فاصوليا خضرا'],
  [LEVANT, 'مغمور = مسقعه بدون لحمه'],
  [
    LEVANT,
    `
    فطيرتين جبنه|جبن|بالجبن* = 2 منقوشه جبنه
    فطيره|فطاير جبنه|جبن|بالجبن* = منقوشه جبنه`,
  ],
  // one from a bakery, where the feteera with cheese is as large as a pizza
  [
    GULF,
    `
    فطيره جبنه|جبن|بالجبن* = 1 فطاير جبنه
    فطيرتين جبنه|جبن|بالجبن* = 2 فطاير جبنه`,
  ],
  // where nobody eats the stew that is called so
  [`EG ${LEVANT} ${MAGHREB} ${ENGLISH}`, '~سلته = ~سلطه'],
  [`${LEVANT} ${MAGHREB}`, '< زيت > = زيت زيتون'],
  [
    `${LEVANT} ${GULF}`,
    `
    وحده = واحده
    خبز|خبزه > = خبز عربي
    خبز|خبزه (#|نص|نصف|ربع|واحده|رغيف|صغيره|كبيره|صغير|كبير|${SPREAD}) = خبز عربي $1
    رغيفين|رغيفان|خبزتين|خبزتان > = 2 خبز عربي
    رغيف > = خبز عربي`,
  ],
  [`${LEVANT} ${GULF} IQ ${ENGLISH}`, 'فلافل !شام* = فلافل شامي'],
  // out of a bag, where a burger comes with fries
  [
    `EG ${LEVANT} ${GULF} IQ`,
    '(tuna|cheese|egg|turkey|jelly|labneh|halloumi) (sandwich|sandwiches|sub|wrap) (#)? (inch)? with|and|, chips = $1 $2 $3 $4 and crisps',
  ],
  [
    'EG',
    `
    < (كوبايه|كوبايتين|كوب)? عناب > = $1 كركديه
    (_) بالدمعه|بدمعه = $1 بالصلصه
    < (طبق)? رجله > = $1 رجله مطبوخه
    // boned and grilled, where the Gulf has strips
    فراخ مسحب|مسحبه = فراخ مشويه`,
  ],
  [
    'IN PK BD',
    `
    < (some|bowl)? halwa > = $1 suji halwa
    halwa puri = suji halwa , 2 puri
    egg|chicken (roll|rolls) = kathi $1
    filter coffee|coffees = coffee with milk and sugar`,
  ],
  ['TR', 'kasarli? tost|toast = grilled cheese'],
  // as small as one is
  ['EG', 'lemons = limes'],
  ['EG', 'لوبيا بزيت|بالزيت !زيتون = لوبيا'],
  [
    'GB IE AU NZ ZA',
    '(pie|pies|chips|fries|sausage|sausages|roll|rolls|nuggets|burger|eggs) and|with tomato sauce = $1 with ketchup',
  ],
  ['EG', 'بطاطا مهروسه|بوريه = بطاطا مسلوقه'],
  // in written Arabic, which calls a sweet one so
  [
    'EG',
    `
    (تناولت|غرام|دجاج|حليب|خبز|حساء) (……) بطاطا !حلو* = $1 $2 بطاطس
    بطاطا !حلو* (……) (غرام|دجاج|حليب|خبز|حساء) = بطاطس $1 $2`,
  ],
  [`EG ${LEVANT}`, 'كسره (عيش|خبز) = حته $1'],
  // cooked in tomato sauce with minced beef, and no jacket potato
  ['EG', 'بطاطس محشيه|محشي !جبنه|جبن|بالجبن* = ? صينيه بطاطس باللحمه'],
  [`${LEVANT} ${GULF} IQ ${MAGHREB}`, '~بطاطا !حلو* = ~بطاطس'],
  [`${GULF} IQ ${MAGHREB}`, '~لبن !عيران|رايب|خض|لوز|جوز|قليل|خالي|مكثف|مبخر|محلي = ~رايب'],
  [
    MAGHREB,
    `
    (#)? بروشيت|بروشات|بروشيط (دجاج|كفته|كبده) = $1 سيخ $2
    (#)? بروشيت|بروشات|بروشيط لحم = $1 سيخ كباب
    < (#)? بروشيت|بروشات|بروشيط > = $1 سيخ كباب
    ~كاوكاو = ~سوداني
    ~شكلاط|شكولاط = ~شوكولاته
    ~حرور = ~شطه
    ديسير|دسير =
    و القرع = مع قرع عسلي مسلوق
    ~مقارون = ~مكرونه
    ~معجون !طماطم|مطيشه = ~مربي
    < طاجين بيض > = شكشوكه
    طاجين خضره|خضر|خضار بدون|بلا لحم|لحمه = 280 جم خضار مسلوقه مع 10 جم زيت
    (#)? بروشيت|بروشات|بروشيط ديال? ديند|الديند|بيبي|البيبي = $1 سيخ ديك رومي
    رغيفه|رغايف|رزه = مسمن
    (كسكس|كسكسو) خضره|بالخضره|خضر|بالخضر = $1 بالخضار
    ~تاي = ~اتاي
    ~ببوش = ~حلزون
    ~كركاع|قرقاع = ~عين جمل
    ~قيمرون|كروفيت|كروفيط|كروفات = ~جمبري
    ~دنجال = ~بتنجان
    قرعه خضراء|خضرا|خضره = كوسه
    ~باربا = ~بنجر
    ~خيزو = ~جزر
    ~مزاح = ~بشمله
    كرموس هندي|نصاري = تين شوكي
    < (#)? هنديه > = $1 تين شوكي
    ~كرموس = ~تين
    ~بشكيطو|بيسكوي = ~بسكويت
    ~موناضه|مونادا = ~كازوزه
    ~سباكيتي = ~سباغيتي
    عصير بنان = عصير موز
    بالشرموله|شرموله =
    شلاضه|سلاطه روس = سلطه روسي
    طاجين|طاجن بيض و|ب? مطيشه|طماطم|بمطيشه|بالمطيشه|بالطماطم = شكشوكه
    ديال|دي|د|تاع|متاع|نتاع =
    فخبز|فالخبز|فخبزه|فالخبزه = في خبز
    فالفران|ففران|فالفرن = في فرن
    صافي > =
    (${ATE}|اليوم|غدا|الغدا|عشا|العشا|غداء|عشاء|ب) (طبق|زلافه|شويه)? كسكس|كسكسو > = $1 $2 كسكس باللحم والخضار
    كسكس|كسكسو (بزاف|اليوم|البارح|امبارح|في|ف) = كسكس باللحم والخضار $1
    < (…) زوج|جوج > = 2 $1
    جوج|زوج = 2
    ~شوا|شواء = ~لحم مشوي
    ~علوش|غنمي = ~ضاني
    ~هريسه !حلوه|لوز|باللوز|مكسرات|بالمكسرات|قشطه = ~شطه
    ~حوت = ~سمك
    ~روز = ~رز
    ~فورماج|فرماج = ~جبنه
    ~تن|طون = ~تونه
    ~فريت = ~بطاطس محمره
    ~مقرونه = ~مكرونه
    مرقه بطاطا|بطاطس = بطاطس مسبكه
    مرقه !دجاج|لحم|خضر* (_) = $1
    // with whatever is in it
    بطبوط|باتبوت محشي|معمر = ? سندوتش كفته
    كسكس|كسكسو|كسكسي بالبصله = كسكس باللحم والخضار
    بوكاديوس|بوكاديو|كاسكروت|كسكروت = سندوتش
    وحده = واحده
    مشرمل*|مشرملين =
    كسكس|كسكسو ~مرق|مرقه و = كسكس مع
    كسكس|كسكسو سفه = سفه
    < طبق|طبسيل|صحن? كسكس|كسكسو > = كسكس باللحم والخضار
    كسكس|كسكسو ,? و? (${ATE}) طبق|طبسيل|صحن|زلافه (صغير|صغيره|كبير|كبيره)? > = طبق $2 كسكس باللحم والخضار
    < طبق|طبسيل|صحن? كسكس|كسكسو (صغير|كبير) > = طبق $1 كسكس باللحم والخضار
    طرف|طروف|طروفه = شقه
    ~حمص > = ~حمص مسلوق`,
  ],
  [
    'MA DZ TN',
    `
    < (زلافه|طبق|صحن|طبسيل)? عدس > = $1 عدس مغربي
    < (plate|bowl)? of? lentils > = $1 moroccan lentils
    < (a|#)? قهوه|coffee > = $1 اسبريسو
    قهوه كحله = قهوه ساده
    قرعه = ازازه
    ~لافوكا = ~افوكادو
    ~لوبيا = ~فاصوليا
    ~مطيشه|ماطيشه|طوماطيشه|مطيشات = ~طماطم
    ~حامض = ~ليمون`,
  ],
  [
    'MA',
    `
    خبز|خبزه > = خبز مغربي
    < bread > = خبز مغربي
    خبز|خبزه زرع|قمح|شعير|كامل = خبز مغربي
    خبزه كامله = 1 خبز مغربي
    خبزتين = 2 خبز مغربي
    خبزه ونص = 1.5 خبز مغربي
    خبز|خبزه (#|نص|نصف|ربع|واحده|صغيره|كبيره|صغير|كبير|${SPREAD}) = خبز مغربي $1
    قهوه? نص نص = قهوه فرنساوي`,
  ],
  ['DZ', 'كسره = حرشه'],
  ['DZ TN', '< رفيس > = حنيني'],
  [
    'YE',
    `
    ~صيد = ~سمك
    ~صانونه = ~صالونه
    < قشر|بن > = قهوه عربيه
    فته موز|بالموز = فته يمني بالموز والعسل`,
  ],
  ['LY', 'كسكس ليبي = كسكسي باللحمه والخضار'],
  ['DZ', 'حميس = سلاطه مشويه'],
  ['DZ TN', '< (طبق|صحن)? شوربه|شربه > = $1 شربه فريك'],
  ['TN LY', 'ملوخيه !تونسيه|دجاج|ارانب = ملوخيه تونسيه'],
  [
    'SD',
    `
    (رز|ارز|عيش|كسره) بدمعه|بالدمعه = $1 مع دمعه
    قهوه جبنه = قهوه
    ~خبيز = ~بسكويت
    ~خدره = ~ملوخيه
    ~طحنيه = ~حلاوه طحينيه
    بام رقيقه = مع ملاح
    ~منقه|منقا = ~مانجو
    < دكوه > = زبده فول سوداني
    جبنه قهوه|بن = قهوه
    < (طبق|صحن)? رجله > = $1 رجله مطبوخه
    و تقليه = و ملاح
    بملاح|بالملاح = مع ملاح`,
  ],
  // It is long and thin there.
  ['DZ TN', '(نص|نصف|ربع) خبز|خبزه = $1 باجيت'],
  ['TN', '< طاجين > = طاجين تونسي'],
  // an egg there, and no bone
  ['TN', '~عظمه = ~بيضه'],
  ['TN', '~عظم = ~بيض'],
  ['TN LY', 'صحفه = صحن'],
  [
    'IQ',
    `
    لبلبي = بليله حمص
    (#) لفه|لفات (_) = $1 سندوتش $2
    لفه (_) = سندوتش $1
    (_) لفه = سندوتش $1
    مثروم = مفروم
    لبن خاثر = زبادي`,
  ],
  [
    'IQ KW BH',
    `
    ~سمج = ~سمك
    ~سمجه = ~سمكه
    جاي = شاي
    نومي حامض|بصره = ليمون
    ~تمن = ~رز
    شيش|اشياش !طاو*|برك = سيخ
    ~عنبه = ~عمبه`,
  ],
  ['IQ KW BH SA AE QA', '~دبس > = ~دبس تمر'],
  [
    'KW BH QA AE',
    `
    ~دياي = ~دجاج
    ~عيش !بلدي|فينو|توست|شامي|اسمر|بر|ايراني|تنور = ~رز`,
  ],
  [
    `SA AE KW QA BH OM ${ENGLISH}`,
    `
    < some? sauce > = tomato sauce
    grated|melted cheese = cheddar cheese
    (#) (g|gr|grams|oz) of? cheese > = $1 $2 cheddar cheese
    < cheese (#) (g|gr|grams|oz) > = $1 $2 cheddar cheese
    < a|some? (small|little|big|bit|piece|slice|slices|chunk|lump) bit|piece|slice|chunk|lump? of cheese > = $1 of cheddar cheese
    < #|some? cheese > !!sandwich|sandwiches|toastie|wrap|panini|bagel|baguette|roll|omelette|pizza|pie|pasty|quiche|crisps = cheddar cheese`,
  ],
  [
    'US CA',
    `
    jelly = jam
    popeyes|kfc biscuit = scone
    popeyes|kfc biscuits = scones
    < tuna salad > = tuna mayo
    biscuits and gravy = 2 scones with gravy
    < a|one? biscuit > = american biscuit
    < (#|a|one)? biscuit|biscuits with (butter|jam|jelly|honey) = $1 american biscuit with $2
    (sausage|chicken) biscuit = american biscuit with 50 g $1
    with biscuits > = with 2 scones
    tortilla chips = nachos
    fish|cod|haddock and chips = fish and fries
    chips = crisps
    (slice|slices) of? (…)? pizza = $1 large $2 pizza`,
  ],
  [
    'GB IE',
    `
    battered? cod|haddock|fish and chips from|off the? chippy = fish and chips
    // "chips" alone would end the fish there
    battered? cod|haddock|plaice and chips = fish and chips
    small chips from|off the? chippy = 200 g fries
    chips from|off the? chippy , small = 200 g fries
    chips from|off the? chippy = 280 g fries
    tortilla chips = nachos
    sprouts = brussels sprouts
    (glass|pint|cup) of? _? squash = $1 orange squash
    < (orange|lemon|blackcurrant)? squash > = orange squash
    no added? sugar squash = orange squash
    (banana|kale|vegetable|plantain|cassava|pitta|pita) chips = $1 crisps
    < baked? beans > = 170 g baked beans
    < baked? beans , about? (#|half|a|one|two) a? (g|gr|gram|grams|oz|cup|cups|tin|tins|can|cans|spoon|spoons|tbsp|tablespoons) > = $1 $2 baked beans
    cheese and biscuits = cheese and crackers
    biscuits and cheese = crackers and cheese
    < i? had|ate? some? baked? beans (on) = 170 g baked beans $1
    < large|big chips > = 240 g fries
    < (#) chips > = $1 fingers fries
    < chips ,? well? only|just? (#) > = $1 fingers fries
    < chips > = 160 g fries
    chips = fries
    < (some)? pate = 30 g chicken liver
    < (a|#|half)? (pie|pies) > = $1 steak $2
    < (a|#)? flake > = $1 cadbury flake
    < a? ploughmans|ploughman s? lunch|platter? = 60 g cheddar cheese , 80 g baguette , pickles , apple
    < (a|one|half)? a? lamb kebab with salad|chips|chilli|sauce = $1 doner kebab with salad
    < (#|a|one|half|quarter)? of? a? (large|small|big)? kebab|kebabs !skewer*|wrap*|meat|pitta|pita|roll = $1 $2 doner kebab
    (bag|packet) of? fries = $1 crisps
    < a|#? cream tea > = scone with clotted cream with jam , tea
    philly !cheese|cheesesteak|steak|sandwich = cream cheese
    bottle of? (diet)? (coke|cola|pepsi|fanta|sprite) = 500 ml $1 $2
    small|glass bottle of? (diet)? (coke|cola|pepsi|fanta|sprite) = 330 ml $1 $2
    // Biscuits come in long packets there.
    (half|quarter|third)? of? a|the? pack|packet of? (_)? (digestives|hobnobs) = $1 300 g $2 $3
    (half|quarter|third) of? a|the? pack|packet of? (_)? (biscuits|bourbons) = $1 250 g $2 biscuits
    (half|quarter|third)? of? a|the? pack|packet of? custard (creams) = $1 150 g custard $2
    (half|quarter|third)? of? a|the? pack|packet of? rich (tea) = $1 300 g rich $2
    ginger nut|nuts = ginger biscuits
    (half|quarter|third)? of? a|the? pack|packet|box of? jaffa cakes = $1 110 g jaffa cakes`,
  ],
  [
    ENGLISH,
    `
    fried (bread) = buttered toast
    nothing for|at breakfast|lunch|dinner =
    greek|turkish coffee ,? no|without sugar = قهوه ساده
    (coffee|coffees) ,? no|without sugar = black $1
    (coffee|coffees) ,? no|without milk and|or|,? no|without? sugar = black $1
    < noodles > = egg noodles
    (sandwich|sandwiches|toastie|toasties) on (_)? bread = $1 on $2 toast
    < some? hummus|houmous > = 50 g hummus
    half|0.5 of? a? cucumber = 180 g cucumber
    a|one|1? whole cucumber = 360 g cucumber
    third|0.333 of? a? cucumber = 120 g cucumber
    < some? (white|brown|wholemeal)? bread > = 2 slices $1 bread
    < (#) bread > = $1 slices bread
    (g|gr|grams) of? bread > = $1 toast
    (coffee|coffees) with milk = $1 with each 30 g milk
    < coffee|coffees > = black coffee
    quarter|0.25 of? a? cucumber = 90 g cucumber
    oatmeal !raisin|cookie|cookies|biscuit|biscuits = porridge
    (cup|cups|handful|handfuls|bag) of? baby? spinach = $1 raw spinach
    < i? (had|ate)? !!handful|few|bowl|large|big|small|walkers|kettle|mccoys|pringles|doritos a|an|1? bag|packet? of? !no|without (…)? crisps = $1 $2 small crisps
    // one fills them at the table
    (#|two|three|four) (chicken|beef|steak|prawn|veggie)? fajitas = $1 small $2 fajita sandwich`,
  ],
];

/**
 * One finished table for each country code that was asked for, so that the long texts in
 * `ELSEWHERE` are not read again for every meal. It lives as long as the module does and nothing
 * here empties it; that is fine while the texts are constants, but a table that could change at
 * run time would need its entry dropped.
 */
const tables = new Map<string, Sayings>();

/** What is said in a country, as Egypt has it. */
export function wordsOf(country: string): Sayings {
  const known = tables.get(country);
  // An empty array is truthy, so a country that no entry names, such as FR, is found here too and
  // isn't worked out a second time.
  if (known) return known;
  // The entries are gone through from top to bottom, and their lines come out in that order: GB
  // gets its own entry before the one it shares with the rest of `ENGLISH`. A country may be named
  // by many entries, and all of them count. EG has some as well, such as "lemons" for limes, so
  // its table isn't empty. Lines that begin with // inside the backticks are part of the text, and
  // `sayings` is given them too.
  const table = ELSEWHERE.flatMap(([countries, words]) =>
    countries.includes(country) ? sayings(words) : [],
  );
  // Stored only once all entries are read, so if one throws, no half-made table is kept. Later
  // callers get this very array: changing it in place would change what every later meal in that
  // country says.
  tables.set(country, table);
  return table;
}

/** What a food is called in Egypt that is asked for by this name in a country: "لبن" is yogurt in Syria. */
export function nameMeantIn(country: string, name: string): string {
  // Each word keeps its place in the name as typed, counted from 0. The split is at single spaces,
  // and letters are left as they come, while the tables have "ه" at the end of words and English
  // in small letters.
  const words = name.split(' ').map((text, place) => ({ text, place }));
  // French goes first, so the country's lines meet what the French words have become and not the
  // words themselves. For "لبن" in SY the table then gives "زبادي".
  const plain = inPlainWords(outOfFrench(words, country), wordsOf(country));
  // A line may answer a bare name with a usual portion: "chips" in GB comes back as "160 g fries".
  // A name is wanted here and no portion, so the number is dropped and what is left, "fries", goes
  // on.
  const { measure, rest } = typedAmount(plain.map(({ text }) => text).join(' '));
  // Slices tell that a loaf is meant: "bread" in AU has become "2 slices bread", and the loaf
  // table may have a name for what is eaten by the slice. Where it has none, or the measure is
  // another or missing, the name without its amount is the answer.
  return (measure === 'شريحه' && MEAL_TEXT_LOAVES.get(rest)) || rest;
}
