/** People who one speaks for. "يا ابني" speaks to somebody, and "قدامي" names no mother. */
export const SOMEBODY_ELSE =
  "(?:my (?:\\p{L}+ |\\p{L}+'?s )?(?:wife|husband|girlfriend|boyfriend|partner|sister|brother|friend|mate|buddy|bro|boss|coworker|mom|mum|mother|dad|father|son|daughter|kid|cousin|uncle|aunt|grandma|grandpa|neighbou?r|trainer|coach|roommate|flatmate|housemate|colleague|teammate|nephew|niece)|(?<!\\p{L})(?:dad|mum|mom|grandma|grandpa)(?!\\p{L})|(?<!(?<!\\p{L})يا )(?<![ء-ي]{2}|[ء-اة-غقم-هىي])(?:مراتي|مرتي|زوجتي|جوزي|زوجي|اختي|اخويا|اخوي|اخي|ابني|بنتي|امي|ماما|مامتي|ابويا|ابي|بابا|صاحبي|صاحبتي|رفيقي|صديقي|صديقتي|خويي|خطيبتي|خطيبي|والدي|والدتي|ابوي|حمايا|حماتي|زميلي|زميلتي|جدي|جدتي|خالي(?!ا?ه? من|ا)|خالتي|عمي|عمتي|جاري|جارتي)|(?<!\\p{L})(?:جدو|تيته|ستي)(?!\\p{L}))";

/** Long enough ago that nobody waits for help any more. "من شهر" is also "for a month". */
export const LONG_AGO =
  '(?:last (?:week|month|year|spring|summer|autumn|winter)|(?:weeks?|months?|years?|ages) ago|(?:back )?in (?:19|20)\\d\\d|زمان|(?:الاسبوع|الشهر|السنه|العام|الصيف|الشتا|رمضان) (?:اللي فاتت?|اللي راحت?|الماضيه?|الفايته?)|سنه (?:19|20)\\d\\d|(?:من|قبل) (?:(?:كام|كم|\\p{N}+) (?:سنه|سنين|سنوات|اعوام|شهر|شهور|اشهر)|سنتين|سنين|سنوات|اعوام|عامين))';
