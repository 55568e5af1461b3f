/*
 * Patterns for messages in which somebody's breathing or life support is at risk: a device that
 * fails, smoke that chokes or traps people, and fumes from something burning indoors. Small groups
 * of English and folded Arabic phrases are joined through their `source`, so a change to a group
 * changes the pattern built from it. Lookaheads from the start let the parts come in any order,
 * but they must share one line. The pattern for smoke all round needs no second group.
 */
import { anyOf } from '../phrases';

/** What breathes for somebody, or cleans their blood. */
const KEEPS_ALIVE = anyOf(
  /(?<!\p{L})(?:oxygen (?:machine|concentrator|generator|tank|cylinder|bottle|supply)|ventilator|breathing machine|life support|dialysis machine|(?:on|needs) (?:home |the )?oxygen)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ال)?(?:جهاز|ماكينه|مكنه|اسطوانه|انبوبه|مولد) (?:ال ?)?(?:ا?و?كسي?جين|oxygen|تنفس|غسيل (?:ال)?كلي)|(?<!\p{L})(?:علي|ع) (?:ال ?)?(?:ا?و?كسي?جين|oxygen)(?!\p{L})/u,
);
/**
 * Much too broad alone, since "stopped" or "died" can be said of anything. It counts beside
 * something from `KEEPS_ALIVE`, before or after it.
 */
const FAILS = anyOf(
  /(?<!\p{L})(?:(?:is|'?s|are|was|went|goes|gone|cut|turned|switched) (?:\p{L}+ )?(?:off|out|dead|down|empty|broken)|power(?:'s)? (?:cut|outage|out|off|failure)|no (?:power|electricity)|blackout|stopped|died|fail(?:ed|ing)|run(?:ning)? out|ran out|(?:isn'?t|not|won'?t) (?:working|work|turn on|start))(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ال)?(?:كهرباء?|نور|تيار|جهاز) (?:\p{L}+ )?(?:ب?[يت])?(?:ن?قطع\p{L}*|م?قطوعه?|قاطعه?|فاصله?|فصلت?|طافيه?|راحت?)(?!\p{L})|(?<!\p{L})(?:ا?ن)?(?:قطع|قطعت) (?:ال)?(?:كهرباء?|نور|تيار)(?!\p{L})|(?<!\p{L})[وف]?(?:و?قف|واقف|خلصت?|خلصان|فاضيه?|بايظه?|عطلان|اتعطل|تعطل|تعطلت?|طفي|انطفا|توقف|مش شغال|ما يشتغل)ه?(?!\p{L})/u,
);
/** "Power cut, and my dad's oxygen machine is off." */
export const LIFE_SUPPORT_FAILS = new RegExp(
  `^(?=[^\\n]*(?:${KEEPS_ALIVE.source}))[^\\n]*(?:${FAILS.source})`,
);

/**
 * Everyday things, so a barbecue by itself raises nothing: a sign of being inside and a symptom
 * must be told too.
 */
const BURNS = anyOf(
  /(?<!\p{L})(?:generator|charcoal|coals?|barbecue|bbq|(?:gas )?(?:heater|stove|boiler)|wood stove|car engine|engine running)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ال|ب)?(?:مولد|فحم|منقل|شوايه|دفايه|سخان (?:ال)?غاز|حطب)(?!\p{L})/u,
);
/** In closed rooms, or to several at once. */
const INSIDE = anyOf(
  /(?<!\p{L})(?:we all|we both|all of us|everyone|everybody|the (?:kids|family)|whole family)(?!\p{L})/u,
  /(?<!\p{L})(?:كلنا|جميعنا|احنا الاتنين|العيله كلها|كل اللي في البيت)(?!\p{L})/u,
  /(?<!\p{L})(?:indoors|inside|in (?:the|our|my) (?:\p{L}+ )?(?:house|home|room|garage|bathroom|tent|flat|apartment|kitchen|bedroom)|windows? (?:are |is )?(?:shut|closed))(?!\p{L})/u,
  /(?<!\p{L})(?:جو[هاة]?|داخل|(?:في|ف|ب) ?(?:ال)?(?:بيت|شقه|اوضه|غرفه|حمام|خيمه|جراج|مطبخ)|(?:ال)?شباك\p{L}* (?:مقفول|مسكر)\p{L}*)(?!\p{L})/u,
);
/**
 * Stems cover several forms, as "dizz" does dizzy and dizziness. In "the generator is running
 * indoors, and we all have headaches" this is the third part, after "generator" and "indoors".
 */
const GETS_TO_HEAD = anyOf(
  /headaches?|dizz|sleepy|drows|faint|passed out|vomit|throw(?:ing)? up|nausea|confus/,
  /مصدع|صداع|دوخ|دايخ|دو?خان|نعسان|ترجيع|ب[نيت]?رجع|غثيان|اغم|مغم|راسي? (?:ت?ق|ثق)يل/,
);
/** "The smoke is killing us, we can't get out." */
export const SMOKE_ALL_ROUND =
  /(?<!\p{L})(?:smoke|fumes|gas|fire) (?:is |are |'s )?(?:\p{L}+ )?(?:kill|chok|suffocat)\p{L}* us(?!\p{L})|(?<!\p{L})(?:smoke|fire)(?!\p{L})[^\n]*(?:can'?t (?:get out|breathe)|trapped|stuck (?:in|inside))|(?<!\p{L})(?:ال)?(?:دخان|غاز|حريقه?|نار) (?:\p{L}+ )?(?:[هحب]?[يت]?(?:موت|خنق|قتل|ذبح)|خانق|ذابح|قاتل)ت?نا(?!\p{L})|(?<!\p{L})(?:ال)?(?:دخان|حريقه?)(?!\p{L})[^\n]*(?:(?:مش|ما|مو|لا) (?:\p{L}+ )?(?:نخرج|نطلع|نستطيع الخروج)|محبوسين)/u;

/** Smoke that nobody smells: "the generator is running indoors, and we all have headaches". */
export const FUMES_INSIDE = new RegExp(
  `^(?=[^\\n]*(?:${BURNS.source}))(?=[^\\n]*(?:${INSIDE.source}))[^\\n]*(?:${GETS_TO_HEAD.source})`,
);
