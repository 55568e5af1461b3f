import { isArabicWord } from '../search/normalize-food-search';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { AND_A_PART, typedAmount } from '../search/typed-amount';
import { COMPANY, FAMILY } from './own-share';
import { ATE, inUsualWords, isPlace } from './plainly-said';
import { weightsInDigits } from './spelled-weights';

const BETWEEN_FOODS = /[,،+;\n]/;
const BETWEEN_WORDS = /[\s,،+;]+/;
/** A tea with milk is one drink, with a little of it. */
const JOINING_WORD =
  /(\s*\b(?:(?<!\b(?:mac|macaroni|ben|fish|sweet|hot|cookies) )and|plus|then|alongside|(?<!\b(?:tea|coffee) )with|with(?! (?:milk|sugar)\b)|on(?= (?:\S+ )*(?:toast|bread|rye|rice)\b))\b\s*|(?:^|\s+)(?:و|وي|ويا|ويه|w|wa|wi|we)(?=\s+\S)|(?:^|\s+)و?(?:مع|ma3a?|معاه|معاها|معه|معها|جوه|جوا|عليه|عليها|فوقه|فوقيه|فوقها|فوقيها|جنبه|جنبها|جمبه|جمبها|بعدين|كمان)\s+)/;
const SUGAR_IN_DRINK =
  /(شاي|قهوه|نسكافيه|كابتشينو|لاتيه|tea|coffee|cappuccino|latte) (?:with |ب)?((?:\d+ |نص |half )?(?:معلقه|معلقتين|معالق)|\d+|two|one)(?: of)? (?:سكر|sugars?)(?= |$)/g;
const PLAIN_DRINKS: ReadonlyMap<string, string> = new Map([['قهوه', 'قهوه ساده']]);
/** "الفطار: …" */
const HEADING = /(^|\n)([^:\n\d]{1,20}|(?!\d)[a-z\d ]{1,24}):(?=([^,،+;\n]*))/gi;
/** "Beef mince 90/10" */
const LEAN_SHARE = /\b\d{2}\/\d{1,2}\b/g;
/** How fat a milk is: no amount. */
const PERCENT = /[\d٠-٩][\d٠-٩.,٫]* ?[%٪](?: ?(?:دهن|دهون|دسم|fat)(?= |$))?/g;
/** Words that begin with the letter of "and": a middle size, leaves, thighs, whey, waffles, wings. */
const OWN_AND = new Set([
  'وسط',
  'ورق',
  'ورقه',
  'ورج',
  'ورك',
  'وركين',
  'وراك',
  'واي',
  'وافل',
  'وينجز',
  'وايت',
  'واحد',
  'واحده',
  'وجبه',
  'ودجز',
  'ويدجز',
  'ويفر',
  'ويكه',
  'وعاء',
  'وزن',
  'وزنه',
  'وزنها',
  'وحده',
  'وقت',
  'وش',
  'والد',
  'والدتي',
  'وصط',
  'وردي',
  'ورد',
]);

/** How a food was joined to the one before it. */
export type Joint = 'and' | 'with';

/** A food with its amount, folded. */
export type MealPhrase = { readonly text: string; readonly joint?: Joint | undefined };

/** A part of a text with what stood before it. */
type Part = MealPhrase & { readonly before: string };

const MOST_JOINED = 4;

/**
 * The foods of a typed meal. What is one food although a word such as "with" stands in it, `isOne` tells, by the whole
 * and its parts.
 */
export const mealPhrases = (
  text: string,
  isOne: (whole: string, parts: readonly string[]) => boolean = () => false,
): readonly MealPhrase[] =>
  text
    .replace(/(?<![\d.])0 ?%(?: fat)?/g, ' fat free ')
    .replace(PERCENT, ' ')
    .replace(LEAN_SHARE, ' ')
    .replace(/&|(?<=[a-z]) ['‘’]?n['‘’]? (?=[a-z])/gi, ' and ')
    .replace(/\bw\/(o?)(?= ?[a-z])/gi, (_, out: string) => ` with${out && 'out'} `)
    .replace(HEADING, (_, before: string, heading: string, behind: string) =>
      isAmount(behind) ? `${before}${heading} ` : before,
    )
    .split(BETWEEN_FOODS)
    .flatMap((piece) =>
      together(partsOf(inArabicOrder(weightsInDigits(normalizeKeepingDecimals(piece)))), isOne),
    )
    .map(({ text: said, joint }) => ({ text: said.replace(SUGAR_FREE, ''), joint }))
    .map(({ text: said, joint }) => ({
      text: AND_A_PART.test(said.split(' ', 1)[0] ?? '') ? said.slice(1) : said,
      joint,
    }))
    .map((phrase, place, all) => {
      const [filled = ''] = FILLED.exec(inUsualWords(all[place - 1]?.text ?? '')) ?? [];
      const kind = isArabicWord(filled) ? filled : 'سندوتش';
      const more = phrase.text.replace(ANOTHER, `1 ${kind} `).replace(MORE_OF_THEM, `$1 ${kind} `);
      return filled ? { ...phrase, text: more } : phrase;
    })
    .filter(({ text: said }) => said && !NO_FOOD.test(said) && !isPlace(said));

/** What stands before "200 g" and a colon is the food, and no heading: "rice: 200 g". */
const isAmount = (text: string): boolean =>
  /\S/.test(text) && typedAmount(normalizeKeepingDecimals(text)).rest === '';

function partsOf(text: string): readonly Part[] {
  const pieces = text.split(JOINING_WORD);
  const isAnd = (place: number) => AND.test((pieces[place] ?? '').trim());
  return pieces.flatMap((piece, place) => {
    if (place % 2 === 1) return [];
    const before = pieces[place - 1] ?? '';
    // "Yogurt with honey and nuts" has both in it.
    const isBehindWith = pieces.some(
      (joining, at) => at % 2 === 1 && at < place && joining.trim() && !isAnd(at),
    );
    const joint = isAnd(place - 1) && !isBehindWith ? 'and' : 'with';
    return splitAtAnd(piece).map((said, at): Part => {
      // "كسكس بالخضر والدجاج" has both in it.
      const isIn =
        (WITH_THE.test(piece) && piece.includes(` وال${said.replace(/^ال/, '')}`)) ||
        (place > 0 && joint === 'with' && SALAD.test(pieces[0] ?? ''));
      if (at > 0) return { text: said, before: ' و', joint: isIn ? 'with' : 'and' };
      return { text: said, before, joint: place === 0 ? undefined : joint };
    });
  });
}

const WITH_THE = / بال\S/;
/** "سلطة فيها خيار وطماطم" has both in it. */
const SALAD = /(?:^|طبق )سلطه$/;
const AND = /^(?:and|plus|then|alongside|بعدين|كمان|وكمان|وبعدين|و|وي|ويا|ويه|w|wa|wi|we)$/;

/** The longest runs of parts that are one food. */
function together(
  parts: readonly Part[],
  isOne: (whole: string, parts: readonly string[]) => boolean,
): readonly MealPhrase[] {
  const phrases: MealPhrase[] = [];
  for (let start = 0; start < parts.length; ) {
    let run = parts.slice(start, start + MOST_JOINED);
    const whole = () => run.map(({ before, text }, place) => (place === 0 ? text : before + text)).join('');
    while (
      run.length > 1 &&
      !isOne(
        whole(),
        run.map(({ text }) => text),
      )
    )
      run = run.slice(0, -1);
    phrases.push({ text: whole(), joint: run[0]?.joint });
    start += run.length;
  }
  return phrases;
}

/** "مندي دجاج ربع" is a quarter of the chicken, and not of the plate. */
const RICE_OF_CHICKEN =
  /(?:رز )?(مندي|كبسه|بخاري|مظبي|مضغوط) دجاج (نصف?|ربع)(?: (?:حبه|دجاجه)(?= |$)|(?=$| و))/;

const BURGERS =
  'big (?:mac|tasty)|mc ?\\w+|whopper|quarter pounder|(?:\\w+ )?\\S*burger|zinger|twister|nuggets|بي[جق] (?:ماك|تيستي)|ماك (?:تشيكن|رويال|فيش)|تشيكن ماك|و?وابر|ووبر|كوارتر باوندر|(?:تشيكن |تشيز ?)?برجر(?: لحمه?| دجاج| فراخ| جبنه?)?|زنجر|تويستر|ناجتس|مسحب|بروستد?|(?:kfc )?\\d+ (?:pieces?|pcs?)|كنتاكي(?: \\d+ قطع)?';
const SIZE = '(?:large|medium|small|كبير[هة]?|صغير[هة]?|وسط|لارج|ميديم)';
/** It comes with fries, said or not, and its size is theirs. */
const FAST_FOOD_MEAL = new RegExp(
  `(?:(${SIZE}) )?(?:(${BURGERS}) (?:meal|combo|وجبه|كومبو)|(?:وجبه|كومبو) (${BURGERS}))(?: (${SIZE}))?(?= |$)(?!.*(?:fries|chips|بطاطس|بطاطا|فرايز))`,
);

/** "مندي مع نص دجاجة" is half a chicken with its rice. */
const CHICKEN_OF_RICE =
  /(?:(?:نفر|صحن|طبق) )?(?:رز )?(مندي|كبسه|بخاري|مظبي|مضغوط)(?: دجاج)? (?:مع |و ?)(نصف?|ربع) (?:دجاجه?|فرخه|فراخ|حبه)(?: (?:دجاج|شوايه|مشوي\S*|محمره?))?(?= |$)/;

/** "Quinoa instead of rice" */
const IN_PLACE_OF =
  /(?:^| )(?:instead of|in place of|rather than|بدلا? (?:من |عن )?|بدال|عوض) ?(?:the |white )?\S+/g;
const IN_COMPANY = new RegExp(
  ` (?:مع (?:(?:ال)?(?:شباب|عيال|اولاد|اهل|عيله|عايله|عائله|زملاء?|صحاب|اصحاب)(?:ي|نا)?|${FAMILY}\\S*(?:ي|يا|نا)(?! (?:ال)?دسم))|with (?:my|the|an?) (?:family|${COMPANY}))(?= |$)`,
);
/** "But left the rice", "وسبت الرز" */
const LEFT_THE =
  /(?:^| )(?:(?:and|but) )?(?:(?:i )?(?:left|skipped|removed|(?:didn t|did not) (?:eat|have|touch)) (?:out )?(?:the|my)|not the|(?:(?:bs|bas|w) )?(?:shelt|sebt|ma ?a?kalte?sh) (?:el|al)) /g;
const LEFT_THE_AR =
  /(?:^| )(?:(?:بس|لكن) )?و?(?:سبت|سيبت|تركت|خليت|شلت|(?:ما ?|م)(?:ا?كلت|شربت)ش?) ال(?!ا |يوم|نهارده|صبح)(?=..)/g;
const WONT =
  '(?:(?:مش|مو|موش|ما|لن|لم) (?:راح |رح )?(?:ه|ح|ب)?|م(?=\\S+ش )ا?(?:ه|ح|ب))ا?(?:كل|شرب|خد|خذ|حط)ش?|(?:mesh|mish|msh|mosh) (?:ha|ba|7a)?(?:a?kol|shrab|akhod|a5od)';
/** "مش هاكل غير تفاحه" */
const WILL_ONLY = new RegExp(`(?:^| )(?:${WONT}) (?:حاجه )?(?:غير|الا|سوي|8er|gher|gheir) `, 'g');
/** "ومش هاكل حلو", "مبشربش بيبسي": up to what was eaten. */
const WONT_EAT = new RegExp(
  `(?:^| )(?:(?:انا|بس|لكن|ana|bas|bs|w) )*و?(?:${WONT}) (?!و)\\S+(?: (?!و|\\d|(?:في|علي|بس|لكن|ا?كلت|شربت|ا?خدت|فطرت|bas|bs|w|a?kalt) )\\S+)*`,
  'g',
);
/** "كنت هاكل بيتزا بس اكلت سلطه", "I was going to have pizza but had salad" */
const MEANT_TO_EAT = new RegExp(
  `(?:^| )(?:كنت (?:ه|ح|عا[يو]زه? |ناويه? )\\S+|كان نفسي في?|(?:i )?(?:was (?:going to|about to|gonna)|wanted(?: to)?|planned to|craved))(?:(?! (?:[وف]?(?:ا?كلت|شربت)|had|ate) ).)+ (?:بس|لكن|but) (?:i )?(?=(?:${ATE}|had|ate|drank|got) )`,
  'g',
);
/** "كبسة باللحم اكلت صحن وسط" */
const HOW_MUCH_I_ATE =
  /^(.{3,}) (?:ا?كلت|خدت|خذيت) ((?:(?:نصف?|ربع|\d+) )?(?:طبق|صحن|حته|قطعه|معلقه|معالق|ملاعق|حبه|حبات|قطع|شريحه|شرايح|م[تث]ل[تث](?:ات|ين)?)(?: وسط| كبيره?| صغيره?)?)$/;
/** "5 of 8 slices", "٥ من ٨ شرايح" */
const OF_THE_SLICES =
  /(?<=^| )(\d+) (?:out )?(?:of|من) (?:(?:the|its|اصل) )?\d+ (slices|pieces|شرايح|شرائح|سلايس|قطع|حتت)(?= |$)/g;
/** "مش عارف كام بالظبط بس حوالي ١٥٠ جرام" */
const NOT_SURE =
  /(?:^| )(?:(?:انا )?(?:مش|مو|ما|msh|mesh|mish) ?(?:عارف|متاكد|فاكر|متذكر|[اب]?عرف|ادري|3aref|aref|fakra?)\S*|(?:i (?:m|am) )?not sure|(?:i )?(?:don t|do not|dunno|can t) (?:know|remember)?) ?(?:(?:كام|كم|قد ايه|قديش|شقد|ال(?:كميه|وزن)|ب(?:ال)?(?:ظبط|ضبط)|bezabt|kam|how much|how many|exactly|the (?:exact )?(?:amount|weight)|of the weight) ?)+(?:(?:بس|لكن|يمكن|but|maybe|bas|bs) )+(?=\S)/g;
/** "والنص التاني لأخويا" */
const GIVEN_AWAY = new RegExp(
  `(?:^| )و?(?:ال)?(?:نصف?|ربع|باقي|تاني) (?:(?:ال)?(?:تاني|ثاني|تانيه|باقي) )?(?:\\S*(?:ديت|عطيت|سبت)\\S* )?ل(?:ال)?${FAMILY}\\S*(?= |$)|(?:^| )(?:and )?(?:the )?(?:other half|rest) (?:was |went )?(?:for|to) (?:my |the )?(?:${COMPANY})(?= |$)`,
  'g',
);
const SKIPPED_A_MEAL = /(?:^| )(?:i )?skipped (?:breakfast|lunch|dinner) (?:and|but|so) (?:i )?/g;
const NOT_HUNGRY = /(?:^| )(?:وانا |انا )?(?:مش|مو) (?:جعان|جوعان)\S*(?: بس)?(?= )/g;
/** "كان فيه كفته مكلتهاش" */
const ATE_NONE_OF_IT =
  /(?:^| )(?:و?كان(?:ت)? (?:فيه?|فيها|معاه?|معاها) )?و?(?:ال)?(\S+) (?:بس |لكن )?(?:ما ?|م)ا?(?:كل|شرب|لمس|دق)ت(?:ها|هم|ه|و)و?ش?(?= |$)/g;
/** "ومكلتش عيش" */
const NOR_ATE = /(?<=\S) و(?:لا (?:ا?كلت|شربت)|(?:ما ?|م)(?:ا?كلت|شربت)ش) (?:ال)?(?!(?:غير|الا|سوي|حاجه) )/g;
/** "But I ate the chicken" */
const ONLY_ATE = /(?<=ما ?ا?كلت(?:ش)? ال\S+)(?:\s+و)? ا?كلت (?:ال)?/g;
const BUT_ATE = / (?:بس|لكن|but) (?:i )?(?:اكلت|كلت|شربت|ate|had) (?:ال|the )?/g;

/** Any but the usual one. */
const MILKS =
  '(?:(?:oat|almond|soya?|coconut|lactose free|(?:semi )?skim(?:med)?|low fat|fat free) milk|(?:حليب|لبن) (?:ال)?(?:شوفان|لوز|صويا|جوز هند|(?:خالي|قليل|نص|كامل) (?:ال)?دسم))';
/** "Oat milk latte" */
const MILKY_DRINK = new RegExp(`(${MILKS}) ((?:flat white|latte|cappuccino|mocha|porridge)\\b)`, 'g');
const OTHER_MILK = new RegExp(`(?: (?:made )?with | ب(?:ال)?)(${MILKS})`, 'g');

const FILLINGS =
  '(?:كبده|سجق|فول|طعميه|فلافل|كفته|شاورما|بانيه|بطاطس|بيض|جبنه|تونه|kebda|sogo2|fo?ul|ta3m[ie]ya|kofta|batates|beid|gebna|tuna)';
/** "سندوتشين فول وطعمية" */
const ONE_OF_EACH = new RegExp(
  `(^| )(?:س\\S*دو\\S*شين|(?:2|اتنين) (?:س\\S*دو\\S*ش(?:ات)?|sand\\S+)) (${FILLINGS}) (?:و|w |we |and )(${FILLINGS})(?= |$)`,
);

/** "Three cups of tea, two spoons of sugar in each" */
const SUGAR_IN_EACH =
  /^(\S+) (\S+) (?:of )?(شاي|قهوه|نسكافيه|tea|coffee)(?: .*?)? (?:كل (?:كوبايه|كبايه|فنجان|واحده?) (?:فيها |فيه |ب)?|with )(معلقه|معلقتين|\d|an?|one|two|three)(?: معالق)? (?:سكر|sugars?)(?: each)?$/;
const isOfEach = (text: string) => / كل (?:كوبايه|كبايه|فنجان|واحد)| each$/.test(text);

function withSugarInEach(text: string): string {
  const [, count = '', cups = '', drink = '', spoons = ''] =
    (isOfEach(text) && SUGAR_IN_EACH.exec(text)) || [];
  if (!drink) return text;
  const each = typedAmount(`${spoons} سكر`).quantity;
  return `${count} ${cups} ${drink} و ${typedAmount(`${count} …`).quantity * each} معلقه سكر`;
}

/** "٢ توست بالجبنة" */
const TOPPED_TOAST = /^(?:([2-6]) توست|توست(?=.* [2-6]$)) ب(?:ال)?(\D+?)(?: ([2-6]))?$/;

/** "Turkey on wheat", and the bacon beside an egg */
const ON_WHEAT =
  /\b(on (?:whole ?)?(?:wheat|white|wholemeal|brown|multigrain|sourdough))(?: bread| toast)?(?= |$)/;
const BACON_EGG = /\b(bacon|ham|steak|turkey) (?=eggs?(?: |$))/;
/** "كنت في عيد ميلاد أكلت تورتة" */
const WAS_THERE = new RegExp(`^(?:انا )?كن(?:ت|ا) (?:في|عند|علي|مع) (?:\\S+ ){1,4}?[وف]?(?=(?:${ATE}) )`);
/** "صايمة مأكلتش غير تمرتين" */
const WAS_FASTING = /^(?:انا )?(?:كنت )?(?:صا[يئ]م|جعان)ه? (?:و|بس )?(?=(?:ما|م|لم )\S*(?:كل|شرب|ذق)ت)/;
/** "مكرونة بالفراخ والخضار ٣٠٠ جم" */
const WEIGHED_WITH_BOTH =
  /^([^\s\d]+ بال\S+(?: ال\S+)?) وال([^\s\d]+) (\d+ (?:جم|جرام|غم?|غرام)|(?:نصف? |ربع )?(?:طبق|صحن)(?: (?:صغير|كبير|وسط))?)$/;
/** "وسبت الباقي" */
const LEFT_THE_REST = /(?:^| )و?(?:سبت|سيبت|تركت|خليت|رميت) (?:ال)?(?:باقي|بقيه)\S*(?= |$)/;
/** "شاي فيه معلقتين سكر" */
const HELD_IN =
  /(?<=^|\s)((?:شاي|قهوه|نسكافيه|سلطه|زبادي|شوربه|رز|مكرونه|طاجن)(?: (?!و?كان)[^\s\d]+)?) في(?:ه|ها) (?=\S)/;
const HELD_IN_BREAD = /(سندوتش|ساندوتش|ساندويتش|رغيف|فينو|كريب|توست) في(?:ه|ها) (?=\S)/;
/** "حواوشي اسكندراني نص رغيف" */
const FILLED_LOAF = /^(حواوشي(?: [^\s\d]+)?) ((?:نصف?|ربع|تلت) رغيف)$/;
/** "بلاليط مع بيض صحن صغير" is a small plate of them, and no small egg. */
const PLATE_OF_BOTH =
  /^((?!(?:نصف?|ربع|طبق|صحن) )\D+? مع \D+?) ((?:طبق|صحن|سلطانيه|زلافه)(?: (?:صغير|كبير|وسط)ه?)?)$/;

const A_SIDE_OF = /(^| )(?:an? )?(?:side|side order|order|serving) of (?=\S)/g;

/** "بيضة ونص مسلوقة" */
const AND_HALF_OF_ONE =
  /(?<=^| )(\S+) (و(?:نصف?|ربع|تلت|ثلث)) ((?:مسلوق|مقلي|مشوي|محمر|مخبوز|اخضر|خضر|احمر|حمر)\S*)(?= |$)/g;

/** "An apple and a half" as Arabic has it, and the spoons of sugar in a drink as something beside it. */
const inArabicOrder = (text: string): string =>
  withSugarInEach(text)
    .replace(WEIGHED_WITH_BOTH, '$3 $1 بال$2')
    .replace(WAS_THERE, '')
    .replace(WAS_FASTING, '')
    .replace(LEFT_THE_REST, ' ')
    .replace(HELD_IN_BREAD, '$1 ب ')
    .replace(HELD_IN, '$1 مع ')
    .replace(FILLED_LOAF, '$2 $1')
    .replace(PLATE_OF_BOTH, '$2 $1')
    .replace(
      ONE_OF_EACH,
      (_, before: string, one: string, other: string) => `${before}سندوتش ${one} و سندوتش ${other}`,
    )
    .replace(A_SIDE_OF, '$1')
    .replace(ON_WHEAT, '$1 bread')
    .replace(/\b(?:battered )?(?:cod|haddock) (?=and chips\b)/, 'fish ')
    .replace(/(?<=ice cream.*) in an? (?:waffle )?cone\b/, '')
    .replace(/\bbuttered (toast|bread|bagels?|rolls?|crumpets?)\b/, '$1 with butter')
    .replace(/\b(eggs?) (?:over (?:easy|medium|hard)|sunny side up)\b/, 'fried $1')
    .replace(BACON_EGG, '$1 and ')
    .replace(AND_HALF_OF_ONE, '$1 $3 $2')
    .replace(IN_PLACE_OF, '')
    .replace(IN_COMPANY, '')
    .replace(NOT_SURE, ' ')
    .replace(HOW_MUCH_I_ATE, '$2 $1')
    .replace(/\bkol (?:youm|yom|el \w+) (?:bakol )?/g, '')
    .replace(MEANT_TO_EAT, ' ')
    .replace(GIVEN_AWAY, ' ')
    .replace(/^(.+ ب\S+ و\S+) (نص|ربع|تلت)(?:ه|ها)$/, '$2 $1')
    .replace(/(بيتزا(?: \S+)?) (?:بال|ب)?رانش(?= |$)/, '$1 مع رانش')
    .replace(/^(سلطه) (?:بسيطه )?من (?!غير|دون)(?=\S)/, '$1 ')
    .replace(/\b(\d|two|three|four) slices of (cheese|avocado|\w+ cheese) on toast\b/, '$1 toast with $2')
    .replace(OF_THE_SLICES, '$1 $2')
    .replace(SKIPPED_A_MEAL, ' ')
    // The carrots stand in the meat's place.
    .replace(/(بسله|بازلاء) ب(?:ال)?جزر(?= |$)(?!.*(?:لحم|فراخ|دجاج))/g, '$1 بدون لحمه')
    .replace(NOT_HUNGRY, '')
    .replace(WILL_ONLY, ' ')
    .replace(WONT_EAT, ' و ')
    .replace(ATE_NONE_OF_IT, ' و بدون $1')
    .replace(ONLY_ATE, ' و ')
    .replace(BUT_ATE, ' و ')
    .replace(LEFT_THE, ' and without ')
    .replace(NOR_ATE, ' و بدون ')
    .replace(LEFT_THE_AR, ' و بدون ')
    .replace(/( و بدون \S+) وال(?=\S+$)/, '$1 و بدون ')
    .replace(
      /(شاي|قهوه|نسكافيه)( ب(?:ال)?(?:لبن|حليب))? سكر ((?:\d+ )?(?:معلق|معالق|ملعق)\S*)(?=$| و)/,
      '$1$2 و $3 سكر',
    )
    .replace(/^(.*سكر) (?:في|علي) (?:ال)?(شاي|قهوه|نسكافيه)$/, '$2 و $1')
    .replace(/^(.*sugars?) in (?:my |the )?(tea|coffee)$/, '$2 with $1')
    .replace(MILKY_DRINK, '$2 مع $1')
    .replace(OTHER_MILK, ' مع $1')
    .replace(FAST_FOOD_MEAL, (_, size = '', before = '', behind = '', sizeBehind = '') =>
      `${before}${behind} و باكت بطاطس ${size}${sizeBehind}`.trim(),
    )
    .replace(/\bquarter pounder(?: with cheese)?\b/, 'cheeseburger')
    .replace(/زيت ليمون(?= |$)/, 'زيت وليمون')
    .replace(CHICKEN_OF_RICE, '$2 دجاجه $1')
    .replace(RICE_OF_CHICKEN, '$2 دجاجه $1')
    .replace(/((?:ربع|نصف?) (?:فرخه|فراخ|دجاجه?)) (?:بال|ب)(?=ا?رز(?: |$))/, '$1 مع ')
    .replace(/(^| )(?:حليب|لبن) وقهوه(?= |$)/, '$1قهوه بحليب')
    .replace(/ and (?:a half\b|half$)/g, ' ونص')
    .replace(/ (?:w|we|wi) noss?(?= (?:w|we|wi) |$)/g, ' ونص')
    .replace(/رغيف ونص (?=عيش|فينو|بلدي|شامي|سن |توست|خبز)/, '1.5 رغيف ')
    .replace(/(?<!fish) (?:and|with) chips\b/g, ' and fries')
    .replace(/ (without|no) chips\b/g, ' $1 fries')
    .replace(
      /\b(tea|coffee) with (?:an? )?(?:splash|dash|drop|bit|little)(?: bit)? (?:of )?milk\b/g,
      '$1 مع 30 ml milk',
    )
    .replace(/\b(tea|coffee) with \S+ sugars? and milk\b/g, '$1 with milk and sugar')
    .replace(
      /(شاي|نسكافيه) (?:ب|بال)(?:لبن|حليب) (?:وب?|ب)?(?=(?:\d+ )?(?:معلق|معالق|ملعق)\S* سكر)/g,
      '$1 بلبن من غير سكر مع ',
    )
    .replace(
      /(?:بيض )?(?:اومليت|اوملت)( (?:ب|بال)?جبنه)? (?:من |ب)?(\d+ بيض\S*|بيضتين)/g,
      (_, cheese: string | undefined, eggs: string) =>
        `${Number.parseInt(eggs, 10) || 2} بيض اومليت${cheese ?? ''}`,
    )
    // Its eggs are in it.
    .replace(
      /(شكشوكه|عجه) (?:من |ب)?(\d+|تلات|ثلاث|اربع|خمس)? ?(?:بيضات|بيضتين|بيضه|بيض)(?= |$)/g,
      (_, dish: string, eggs = '2') => `${eggs} بيض ${dish}`,
    )
    .replace(/\b(shakshuka|shakshouka) (?:with|of) (\d+|two|three|four) eggs?\b/g, '$2 eggs $1')
    .replace(
      /\b(cheese )?(?:omelette|omelet|omlet) (?:made )?(?:with |of |from )?(\d+|two|three|four) eggs?\b/g,
      '$2 egg $1omelette',
    )
    .replace(
      /\b(?:pb (?:and )?j|peanut butter and jelly)\b(?: sandwich)?/g,
      'peanut butter and jam on 2 toast',
    )
    // "Cheese and tomato sandwich"
    .replace(/\b(?!sandwich|wrap)(\w+) and (\w+) (sandwich|wrap|toastie|omelette)\b/g, '$1 $3 with $2')
    // Two slices of it, and no two sandwiches
    .replace(
      TOPPED_TOAST,
      (_, before = '', topping: string, behind = '') => `${before || behind} توست مع ${topping}`,
    )
    .replace(
      SUGAR_IN_DRINK,
      (_, drink: string, spoons: string) =>
        `${PLAIN_DRINKS.get(drink) ?? drink} مع ${spoons} ${/\d$|o|e$/.test(spoons) ? 'معلقه ' : ''}سكر`,
    )
    .replace(/(?<=(?:شاي|قهوه|نسكافيه) .*)(?<= )(\d+) سكر(?= |$)/, 'و $1 معلقه سكر');

/** "سندوتشين فول وواحد طعمية", "٣ سمبوسك جبنة و٢ لحمة" */
const ANOTHER = /^(?:واحد|واحده|wa7ed|wahed) (?=.)/;
const MORE_OF_THEM =
  /^([1-5]|اتنين|تلاته|etnen|etneen) (?=(?:سجق|كبده|فول|بطاطس|شاورما|بانيه|جبن|جبنه|تونه|لحمه?|فراخ|دجاج|سبانخ|زعتر|خضار|sogo2|kebda|fo?ul|batates|shawe?rma|gebna|tuna|la7ma)(?: |$))/;
/** What comes with this or that in it. */
const FILLED = /سندوتش|سمبوس\S*|فطاي?ير|مناقيش|باتيه|قطايف|كريب|sandwi?t?ch|sandaw/;
/** "No sugar coffee" is a coffee. */
const SUGAR_FREE = /^(?:no|zero) (?:added )?(?:sugar|fat|salt) (?=\S)/;
/** "اكلت" before "with the children" says nothing of what, nor does "Lunch" on a line of its own. */
const NO_FOOD =
  /^(?:و|اكلت|كلت|شربت|تغديت|اتغديت|تعشيت|اتعشيت|فطرت|(?:ال)?(?:فطار|فطور|غدا|غداء|عشا|عشاء|سحور)|breakfast|brunch|lunch|dinner)$/;
const LEFT_OUT =
  /^(no|without|ولا|لا|من غير|بدون|بلا|مفيش|مافيش|bala|bla|b[ie]?doun|men (?:8er|gh?eir|gher)) (?:ال|the )?(.+)$/;

const JOINED_TO = / (?:and|with|مع) | و(?=..)/;

/** "Chicken and rice, left the rice" is chicken, and "coffee, no sugar" a coffee without it. */
export function withoutLeftOut<Phrase extends MealPhrase>(phrases: readonly Phrase[]): readonly Phrase[] {
  let eaten: Phrase[] = [];
  for (const phrase of phrases) {
    const [, without = '', what = ''] = LEFT_OUT.exec(phrase.text) ?? [];
    const others = eaten.flatMap((other) => {
      const parts = other.text.split(JOINED_TO);
      const left = parts.filter((part) => !isJust(part, what));
      return left.length === parts.length ? other : left.map((text) => ({ ...other, text }));
    });
    const last = eaten.at(-1);
    if (!what) eaten.push(phrase);
    else if (others.some((other, place) => other !== eaten[place]) || others.length < eaten.length)
      eaten = others;
    else if (last) {
      const said = /^(?:no|with)/.test(without) ? without : 'بدون';
      eaten = [...eaten.slice(0, -1), { ...last, text: `${last.text} ${said} ${what}` }];
    }
  }
  return eaten;
}

const isJust = (text: string, what: string): boolean =>
  typedAmount(text).rest.replace(/^(?:ال|the )/, '') === what;

/** A phrase as the user wrote it. Folded, it would look like a spelling mistake of theirs. */
export function asTyped(phrase: string, text: string): string {
  const words = text.split(BETWEEN_WORDS).filter(Boolean);
  const folded = words.map(normalizeKeepingDecimals);
  for (const start of words.keys()) {
    let said = '';
    for (let end = start; end < words.length && said.length <= phrase.length; end += 1) {
      said = `${said} ${folded[end]}`.trim();
      const typed = words.slice(start, end + 1).join(' ');
      if (said === phrase) return typed;
      if (said === `و${phrase}`) return typed.slice(1);
    }
  }
  return longestOf(phrase, words, folded) ?? phrase;
}

const JOINED_ON = /^(?:وال|بال|ال|ب|و)(?=..)/;

/** The most words in a row that a phrase, which was read in other words, has from what was typed. */
function longestOf(phrase: string, words: readonly string[], folded: readonly string[]): string | undefined {
  const said = new Set(phrase.split(' '));
  const isSaid = (at: number) =>
    said.has(folded[at] ?? '') || said.has((folded[at] ?? '').replace(JOINED_ON, ''));
  let best: readonly string[] = [];
  for (const start of words.keys()) {
    let end = start;
    while (end < words.length && isSaid(end)) end += 1;
    if (end - start > best.length) best = words.slice(start, end);
  }
  const [first = '', ...others] = best;
  return first
    ? [said.has(normalizeKeepingDecimals(first)) ? first : first.replace(/^و/, ''), ...others].join(' ')
    : undefined;
}

/** Arabic writes "and" as a letter on the next word, as in "فول وبيض". It joins two foods only behind the first. */
function splitAtAnd(text: string): string[] {
  const phrases: string[] = [];
  let phrase = '';
  const words = text.trim().split(' ');
  for (const [place, word] of words.entries()) {
    const next = words[place + 1];
    // "رغيف ونص وبيضه" is a loaf and a half, "رغيف ونص فرخه" isn't.
    const isPart = AND_A_PART.test(word) && (next === undefined || isAnd(next));
    const joins = isAnd(word) && !isPart && hasFood(phrase);
    if (joins) phrases.push(phrase);
    phrase = joins ? word.slice(1) : `${phrase} ${word}`.trim();
  }
  return [...phrases, phrase];
}

/** Whether a word begins with the letter of "and". */
export const isAnd = (word: string): boolean => /^و./.test(word) && !OWN_AND.has(word);

/** Whether more than an amount and its lead-ins was said. */
const hasFood = (phrase: string): boolean => typedAmount(`${phrase} …`.trim()).rest !== '…';
