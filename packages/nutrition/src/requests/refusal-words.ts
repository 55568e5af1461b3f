/** What stands before a food that is to stay away, as a pattern of folded text. */
export const REFUSAL = [
  "(?:don't|do not|can't|can ?not) (?:like|want|eat|drink|stand)|(?:can't|can ?not) have|(?<!without )(?:cut(?:ting)?|leave|leaving) out|hate|stop (?:suggesting|giving me|sending me|adding|putting|recommending)|no more|no|without|(?<!(?:any|no)thing )except|remove",
  'مش (?:عايز|عايزه|عاوز|عاوزه) (?:اشوف|اكل|اشرب)|مش (?:عايز|عايزه|عاوز|عاوزه|بحب|باكل|بشرب|بقدر اكل|بقدر اشرب)|ما? ?(?:بحبش|باكلش|بكلش|بشربش)|(?:ما? ?ب?قدرش|ما ا?ب?قدر) (?:اكل|اشرب)|لا (?:استطيع|اقدر|يمكنني) (?:اكل|شرب|تناول)',
  'ما احب|لا (?:اريد|احب|اكل|اتناول|تضع|تضف|تقترح|تكتب)|اكره|بكره(?= ال)|بلاش|من غير|بدون|(?:من )?دون|خالي من',
  '(?:كل حاجه|كله) الا|(?<!مش \\S+ )اي حاجه الا|ما ?عدا|ممنوع(?: من)?|منعني من',
  'ما? ?(?:تحط|تجيب|تقترح|تدي|تكتب)(?:لي|ني)?ش|(?:بطل|كفايه)(?: ت\\S+)?|(?<!(?:غير|دون) ما )ت?شيل(?:ي|وا|لي)?|ما? ?في(?:ه|ها|هو|هم)?ا?ش|(?:ما|ليس) في(?:ه|ها|هم)|لا [يت]حتوي علي|خاليه من|(?:بطلت|تركت)(?: اكل)?',
]
  .join('|')
  .replaceAll("'", ' ?');

/** Words that follow a refusal and name no food: "من غير ما أجوع", "no more than", "مش باكل كتير". */
export const NO_FOODS: ReadonlySet<string> = new Set(
  `a an the any eating than it this that much many more less out at in on with without and or of for to from my me need time
  problem idea oven added enough late early taste smell breakfast lunch dinner meal meals food foods diet diets
  pain weight extra extras one
  ما في من مع غير او علي عن كل اي ده دي دول كده كتير قليل اكل اكله اكلات وجبه وجبات طعم ريحه حاجه حاجات فطار غدا عشا فطور
  غداء عشاء بدري متاخر صبح بليل ليل يوم بيت طبخ اطبخ فرن وقت مشكله مشاكل تعب دايت رجيم وزن زياده`.split(
    /\s+/,
  ),
);

/** "بكرة" is tomorrow. Folded it would be "بكره", which is also "I hate". */
export const withoutTomorrow = (typed: string): string => typed.replace(/بكر[ةا]/g, ' ');
