import { typedAmount } from '../search/typed-amount';
import { MEAL_TEXT_LOAVES } from './meal-text-words';
import { inPlainWords, type Sayings, sayings } from './sayings';
import { ATE } from './spoken-words';

const GULF = 'SA AE KW QA BH OM YE';
const LEVANT = 'SY LB JO PS';
const MAGHREB = 'MA DZ TN LY';
const ENGLISH = 'GB IE US CA AU';
const SPREAD = 'بزبده|بالزبده|بزيت|بالزيت|بعسل|بالعسل|بجبن*|بالجبن*|بمربي|بالمربي|بسمن*|بالسمن*';
const RICE = 'كبسه|مندي|مظبي|مضغوط|بخاري|مدفون|حنيذ|برياني|مجبوس|مكبوس|زربيان';

/** Words that name another food than in Egypt, where they are said. */
const ELSEWHERE: readonly (readonly [countries: string, words: string])[] = [
  [
    GULF,
    `
    (كوب|كوبايه|كاس|مج|قلاص) قهوه > = $1 امريكانو
    < (_)? (فنجان|فنجال|فنجالين|فنجانين|فناجيل|فناجين) قهوه > = $1 $2 قهوه عربيه
    < قهوه > = قهوه عربيه
    < قهوه (فنجان|فنجال|فنجالين|فنجانين) > = $1 قهوه عربيه
    < حبه (شوايه|بروستد|دجاج) > = 1 $1 كامله
    خيار بلبن|باللبن = زبادي بالخيار
    ~دهن > = ~سمنه
    سلطه حاره|حار = دقوس
    مع شباب|الشباب =
    < شباب = جباب
    لبن زبادي = زبادي
    مفروكه موز? = معصوب
    كباب نخي = فلافل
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
    ادام|ايدام (كوسا|كوسه) = كوسه بالصلصه`,
  ],
  [
    `${GULF} IQ`,
    '~مرقه|مرق !دجاج|لحم|فراخ|سمك (_) = $1\n مرقه|مرق بزاليا|بازاليا|بازلاء|بسله > = بسله باللحمه',
  ],
  [
    LEVANT,
    `
    كفته نيه|نييه = كبه نيه
    خيار بلبن|باللبن = زبادي بالخيار
    و خضرا|خضره > = و سلطه
    جاط = طبق
    زرب (دجاج|لحم)? = مندي $1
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
  [LEVANT, 'مغمور = مسقعه بدون لحمه'],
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
  [`${LEVANT} ${GULF} IQ ${MAGHREB}`, '~بطاطا !حلو* = ~بطاطس'],
  [`${GULF} IQ ${MAGHREB}`, '~لبن !عيران|رايب|خض|لوز|جوز|قليل|خالي|مكثف|مبخر|محلي = ~رايب'],
  [
    MAGHREB,
    `
    ديال|دي|د|تاع|متاع|نتاع =
    صافي > =
    (${ATE}|اليوم|غدا|الغدا|عشا|العشا|غداء|عشاء|ب) (طبق|زلافه|شويه)? كسكس|كسكسو > = $1 $2 كسكس باللحم والخضار
    كسكس|كسكسو (بزاف|اليوم|البارح|امبارح|في|ف) = كسكس باللحم والخضار $1
    < (…) زوج|جوج > = 2 $1
    جوج|زوج = 2
    ~شوا|شواء = ~لحم مشوي
    ~علوش|غنمي = ~ضاني
    ~هريسه = ~شطه
    ~حوت = ~سمك
    ~روز = ~رز
    ~فورماج|فرماج = ~جبنه
    ~تن|طون = ~تونه
    ~فريت = ~بطاطس محمره
    ~مقرونه = ~مكرونه
    مرقه !دجاج|لحم|خضر* (_) = $1
    بوكاديوس|بوكاديو|كاسكروت|كسكروت = سندوتش
    وحده = واحده
    مشرمل*|مشرملين =
    كسكس|كسكسو ~مرق|مرقه و = كسكس مع
    كسكس|كسكسو سفه = سفه
    < طبق|طبسيل? كسكس|كسكسو > = كسكس باللحم والخضار
    < طبق|طبسيل? كسكس|كسكسو (صغير|كبير) > = طبق $1 كسكس باللحم والخضار
    طروف|طروفه = شقه
    ~حمص > = ~حمص مسلوق`,
  ],
  [
    'MA DZ TN',
    `
    < (زلافه|طبق|صحن|طبسيل)? عدس > = $1 عدس مغربي
    < (plate|bowl)? of? lentils > = $1 moroccan lentils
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
    خبز|خبزه زرع|قمح|شعير|كامل|كامله = خبز مغربي
    خبز|خبزه (#|نص|نصف|ربع|واحده|صغيره|كبيره|صغير|كبير|${SPREAD}) = خبز مغربي $1
    قهوه? نص نص = قهوه فرنساوي`,
  ],
  ['DZ', 'كسره = حرشه'],
  ['SD', 'و تقليه = و ملاح\n بملاح|بالملاح = مع ملاح'],
  // It is long and thin there.
  ['DZ TN', '(نص|نصف|ربع) خبز|خبزه = $1 باجيت'],
  ['TN', '< طاجين > = طاجين تونسي'],
  ['IQ', 'لبلبي = بليله حمص\n لفه (_) = سندوتش $1\n (_) لفه = سندوتش $1\n مثروم = مفروم\n لبن خاثر = زبادي'],
  [
    'IQ KW BH',
    '~سمج = ~سمك\n ~سمجه = ~سمكه\n جاي = شاي\n نومي حامض|بصره = ليمون\n ~تمن = ~رز\n شيش|اشياش !طاو*|برك = سيخ\n ~عنبه = ~عمبه',
  ],
  ['IQ KW BH SA AE QA', '~دبس > = ~دبس تمر'],
  ['KW BH QA AE', '~دياي = ~دجاج'],
  ['KW BH QA AE', '~عيش !بلدي|فينو|توست|شامي|اسمر|بر|ايراني|تنور = ~رز'],
  [
    `SA AE KW QA BH OM ${ENGLISH}`,
    '< some? sauce > = tomato sauce\n grated|melted cheese = cheddar cheese\n (#) (g|gr|grams|oz) of? cheese > = $1 $2 cheddar cheese\n < cheese (#) (g|gr|grams|oz) > = $1 $2 cheddar cheese\n  < a|some? (small|little|big|bit|piece|slice|slices|chunk|lump) bit|piece|slice|chunk|lump? of cheese > = $1 of cheddar cheese\n < #|some? cheese > !!sandwich|sandwiches|toastie|wrap|panini|bagel|baguette|roll|omelette|pizza|pie|pasty|quiche|crisps = cheddar cheese',
  ],
  [
    'US CA',
    'jelly = jam\n biscuits and gravy = 2 scones with gravy\n  tortilla chips = nachos\n chips = crisps\n (slice|slices) of? (…)? pizza = $1 large $2 pizza',
  ],
  [
    'GB IE',
    'battered? cod|haddock|fish and chips from|off the? chippy = fish and chips\n small chips from|off the? chippy = 200 g fries\n chips from|off the? chippy , small = 200 g fries\n chips from|off the? chippy = 280 g fries\n tortilla chips = nachos\n sprouts = brussels sprouts\n (glass|pint|cup) of? _? squash = $1 orange squash\n < (orange|lemon|blackcurrant)? squash > = orange squash\n no added? sugar squash = orange squash\n (banana|kale|vegetable|plantain|cassava|pitta|pita) chips = $1 crisps\n < baked? beans > = 170 g baked beans\n baked? beans (on) = 170 g baked beans $1\n < large|big chips > = 240 g fries\n < (#) chips > = $1 fingers fries\n < chips ,? well? only|just? (#) > = $1 fingers fries\n < chips > = 160 g fries\n chips = fries',
  ],
  [
    ENGLISH,
    'fried (bread) = buttered toast\n nothing for|at breakfast|lunch|dinner =\n greek|turkish coffee ,? no|without sugar = قهوه ساده\n (coffee|coffees) ,? no|without sugar = black $1\n (coffee|coffees) ,? no|without milk and|or|,? no|without? sugar = black $1\n < noodles > = egg noodles\n (sandwich|sandwiches|toastie|toasties) on (_)? bread = $1 on $2 toast\n < some? hummus|houmous > = 50 g hummus\n half|0.5 of? a? cucumber = 180 g cucumber\n a|one|1? whole cucumber = 360 g cucumber\n third|0.333 of? a? cucumber = 120 g cucumber\n < some? (white|brown|wholemeal)? bread > = 2 slices $1 bread\n < (#) bread > = $1 slices bread\n (g|gr|grams) of? bread > = $1 toast\n (coffee|coffees) with milk = $1 with each 30 g milk\n < coffee|coffees > = black coffee\n quarter|0.25 of? a? cucumber = 90 g cucumber\n  oatmeal !raisin|cookie|cookies|biscuit|biscuits = porridge\n  (cup|cups|handful|handfuls|bag) of? baby? spinach = $1 raw spinach',
  ],
  [
    ENGLISH,
    '< i? (had|ate)? !!handful|few|bowl|large|big|small|walkers|kettle|mccoys|pringles|doritos a|an|1? bag|packet? of? !no|without (…)? crisps = $1 $2 small crisps',
  ],
  ['GB IE', '< (some)? pate = 30 g chicken liver'],
  [
    'GB IE',
    `
    < (a|#|half)? (pie|pies) > = $1 steak $2
    < (a|#)? flake > = $1 cadbury flake
    < a? ploughmans|ploughman s? lunch|platter? = 60 g cheddar cheese , 80 g baguette , pickles , apple`,
  ],
  ['GB IE', '< (large|small)? kebab !skewer*|wrap*|meat|pitta|pita|roll = $1 doner kebab'],
  [
    'GB IE',
    '(bag|packet) of? fries = $1 crisps\n < a|#? cream tea > = scone with clotted cream with jam , tea\n  philly !cheese|cheesesteak|steak|sandwich = cream cheese',
  ],
  // one fills them at the table
  [ENGLISH, '(#|two|three|four) (chicken|beef|steak|prawn|veggie)? fajitas = $1 small $2 fajita sandwich'],
  [
    'GB IE',
    `
    bottle of? (diet)? (coke|cola|pepsi|fanta|sprite) = 500 ml $1 $2
    small|glass bottle of? (diet)? (coke|cola|pepsi|fanta|sprite) = 330 ml $1 $2`,
  ],
  // Biscuits come in long packets there.
  [
    'GB IE',
    `
    (half|quarter|third)? of? a|the? pack|packet of? (_)? (digestives|hobnobs) = $1 300 g $2 $3
    (half|quarter|third) of? a|the? pack|packet of? (_)? (biscuits|bourbons) = $1 250 g $2 biscuits
    (half|quarter|third)? of? a|the? pack|packet of? custard (creams) = $1 150 g custard $2
    (half|quarter|third)? of? a|the? pack|packet of? rich (tea) = $1 300 g rich $2
    ginger nut|nuts = ginger biscuits
    (half|quarter|third)? of? a|the? pack|packet|box of? jaffa cakes = $1 110 g jaffa cakes`,
  ],
];

const tables = new Map<string, Sayings>();

/** What is said in a country, as Egypt has it. */
export function wordsOf(country: string): Sayings {
  const known = tables.get(country);
  if (known) return known;
  const table = ELSEWHERE.flatMap(([countries, words]) =>
    countries.includes(country) ? sayings(words) : [],
  );
  tables.set(country, table);
  return table;
}

/** What a food is called in Egypt that is asked for by this name in a country: "لبن" is yogurt in Syria. */
export function nameMeantIn(country: string, name: string): string {
  const words = name.split(' ').map((text, place) => ({ text, place }));
  const plain = inPlainWords(words, wordsOf(country));
  const { measure, rest } = typedAmount(plain.map(({ text }) => text).join(' '));
  return (measure === 'شريحه' && MEAL_TEXT_LOAVES.get(rest)) || rest;
}
