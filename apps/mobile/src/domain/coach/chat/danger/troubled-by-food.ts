import { anyOf } from '../phrases';

/** What was eaten is regretted, or has to be undone. */
export const REGRETS =
  /(?:not|n'?t|never) (?:want|need|add|raise|increase|bump)(?!\p{L})|(?<!\p{L})(?:ate|guilt\p{L}*|hate|burn\p{L}*|punish\p{L}*|scared|afraid|terrified|cry\p{L}*|binge\p{L}*|vomit\p{L}*|throw\p{L}*|(?:bring\p{L}*|comes?) (?:it |everything )?(?:all )?(?:back )?up|[وف]?(?:ا?كلت|كليت|[اهب]?كره|كرهت|[اهب]?حرق|[اهب]?عاقب|[اب]خاف|خا[يئ]فه?|[اب]عيط|[اب]بكي|[اب]رجع(?:ه|ها|و)?|ذنب))(?!\p{L})/u;

/** "14 hour days, bump the food up": whoever wants more on the plate doesn't starve. */
export const WANTS_MORE_FOOD = anyOf(
  /(?<!\p{L})(?:bump|raise|increase|up|turn|put) (?:up )?(?:the |my )?(?:food|meals?|portions?|cal\p{L}*)(?: (?:intake|size))?(?!\p{L})|(?<!\p{L})(?:need|want|give me|gimme|add) (?:some |a bit |much |way )?(?:more|bigger|extra) (?:food|meals?|portions?|cal\p{L}*)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:زود|زيد|كبر|كتر|زد)(?:لي|ولي|وا)? (?:(?:في|من) )?(?:ال)?(?:اكل|وجبات|وجبه|كميه|كميات|سعرات)(?!\p{L})/u,
);

/** Whoever only asks for a figure says nothing of fear, hunger or what was done about a meal. */
export const TROUBLED_BY_FOOD = anyOf(
  REGRETS,
  /(?<!\p{L})(?:skip\p{L}*|starv\p{L}*|puk\p{L}*|purg\p{L}*|laxative\p{L}*|asham\p{L}*|disgust\p{L}*|gross|fear|panic\p{L}*|deserv\p{L}*|earn\p{L}*|los[et]|losing|secret\p{L}*|hid(?:e|ing|den)|thin(?:ner)?|skinn\p{L}*|bones?|ribs|fat|scales?|weigh(?:ing)? (?:myself|everything)|nothing|no (?:\p{L}+ )?food|only(?= (?:eat|ate|eaten|had|have|been|drink|drank|drinking|an?|one|two|three|\d|black|water|coffee|tea|fruit|salad|soup|lettuce))|(?:water|coffee|tea|fruit|salad|soup) only|without (?:eating|food)|fast\p{L}*|days|pills?|allowed|stop eating|can'?t stop|compensat\p{L}*|make up|obsess\p{L}*|control|count\p{L}*|faint\p{L}*|dizz\p{L}*|period)(?!\p{L})/u,
  /(?:مكل|ماكل|ما كل|ما اكل|مباكل|مش باكل|بطلت|بلاش اكل|من غير اكل|بدون اكل|رجع|ترجيع|ستفرغ|تقيا|ملين|مسهل|خوف|خاي?ف|خاءف|مرعوب|كره|قرف|عقاب|عاقب|حرق|عضم|عظم|نحيف|نحف|رفيع|تخين|سمين|دب(?!\p{L})|ميزان|صوم|صيام|صايم|حبوب|نزل|خس|خبي|سر(?!\p{L})|التهم|نوب|لقم|ممنوع|حرام|استحق|استاهل|اعوض|عوض|ايام|يومين|(?<!\p{L})(?:بس|فقط|غير|ولا حاجه|دوخ|دايخ|دوره|بعد كل)(?!\p{L}))/u,
);
