/*
 * Recognizes messages that consist of small talk, in English, in Arabic and in Arabic typed with
 * Latin letters. SMALL_TALK pairs a name with a pattern that `only` builds from the lead-in words,
 * the friendly words and the phrases of that name. The pattern is anchored at both ends, so a
 * request beside the thanks leaves no match. Some phrases still leave room for free text, such as
 * 3 to 25 characters after "thanks for". Latin words stand in lower case and no pattern ignores
 * case, so a message has to be folded before it is tested.
 */
import { anyOf } from './phrases';

/**
 * These names are also the keys of the answers, whose record has to be complete: a new name
 * without an answer doesn't compile. The order in this union has no effect, as the order of
 * SMALL_TALK decides between two that fit. There "finished" stands before "yes", here after it.
 */
export type SmallTalk =
  | 'thanks'
  | 'greeting'
  | 'wellbeing'
  | 'who'
  | 'praise'
  | 'bye'
  | 'sorry'
  | 'misread'
  | 'offline'
  | 'yes'
  | 'finished';

/**
 * Words that may lead into the real phrase, as many as there are, with an optional comma and a
 * space after each. The space is part of the repeated group, so a lone "ok" isn't used up here and
 * still counts as "yes", while "ok great thanks" gives up "ok " and "great " and is read as
 * "thanks". Just the source of this pattern goes into `only`, so flags set here would be lost.
 */
const BEFORE =
  /(?:(?:تمام|حلو|جميل|كده احسن|طيب|طب|ماشي|خلاص|اوك|great|perfect|nice|ok|okay|cool|wow|haha),? )*/;
/**
 * Forms of address and words of emphasis that may stand on both sides of a phrase without changing
 * what it means. In front they need a space or comma after them, behind they need a space before
 * them. "ok coach, thanks a lot!" is read as "ok ", then "coach, ", then "thanks", then " a lot"
 * and the closing mark. "today" belongs here so that "finished my workout today" still fits. A
 * longer word that merely begins like one of these, as "many" does with "man", breaks the match,
 * since the end anchor allows nothing but spaces and marks after it.
 */
const FRIENDLY =
  /(?:يا |ya )?(?:كابتن|captain|kabten|كوتش|كيفو|باشا|معلم|كبير|ريس|زعيم|برنس|عم|صاحبي|حبيبي|وحش|غالي|جدا|اوي|قوي|كتير|كثيرا|بزاف|ليك|لك|تعبتك معايا|معايا|قمر|حبيبتي|امر|جميل|اخوي|dear|love|hun|coach|kivo|so much|very much|a lot|man|bro|buddy|mate|dude|today)/;

/** The whole message, with a name or a word of friendship around it. */
const only = (...phrases: readonly RegExp[]): RegExp =>
  new RegExp(
    `^\\s*${BEFORE.source}(?:${FRIENDLY.source}[\\s،,]+)*(?:${anyOf(...phrases).source})(?:\\s+${FRIENDLY.source})*[\\s!.،؟?]*$`,
    'u',
  );

/** In this order: of two that fit, the first holds. */
export const SMALL_TALK: readonly (readonly [SmallTalk, RegExp])[] = [
  [
    'thanks',
    only(
      /(?:(?:الف )?شكرا?(?: جزيلا)?|اشكرك)(?: (?:لك |ليك )?علي \S+(?: \S+)?)?|(?:ا?شكرك |لك )?(?:جزيل|كل) الشكر(?: (?:لك |ليك )?علي \S+(?: \S+)?)?|ميرسي|مرسي|merci|متشكره?(?:ين)?|مشكور|ممنون|تسلم(?: ايدك| لي)?|(?:الله )?يعطي(?:ك|ج|كي|كم) (?:الف )?(?:ال)?عافيه|جزاك الله خيرا?/,
      /(?:الله|ربنا) ي(?:خليك|كرمك|وفقك|سعدك|حفظك|بارك فيك)/,
      /(?:(?:that|this|it) was .{3,15} )?thanks?(?: you)?(?: for .{3,25})?|thx|ty|tysm|cheers|(?:i )?appreciate (?:it|that|you)/,
    ),
  ],
  [
    'greeting',
    only(
      /اهلا(?: وسهلا| بيك)?|(?:يا )?هلا(?: والله)?|مرحبا?|هاي|(?:صباح|مساء) (?:الخير|النور|الفل)/,
      /سلام عليكم|السلام(?: عليكم(?: ورحمه الله(?: وبركاته)?)?)?/,
      /(?:يا عم )?(?:انت )?(?:فينك|معايا|هنا|موجود|سامعني|بتسمعني)|(?:are |r )?(?:you|u) there|anyone there|can (?:you|u) hear me/,
      /(?:saba7|sabah|masa2?) (?:el ?|al ?)?(?:5eer|5er|kh?eir|kh?eer|kh?er|foll?|noor)|sala+m(?: 3aleiko[mn]| 3aliko[mn])?/,
      /(?:hi|hello)(?: there)?|hey|hiya|yo|good (?:morning|evening|afternoon)/,
    ),
  ],
  [
    'wellbeing',
    only(
      /ازيك(?: عامله? (?:ايه|eh))?|عامله? (?:ايه|eh|eih|aih)|اخبارك(?: ايه)?|ايه الاخبار|كيف (?:حالك|الحال)|كيفك|شلونك|شخبارك/,
      /how (?:are|r) (?:you|u)(?: doing)?|how(?: i|')?s it going|what'?s up|wassup|sup/,
    ),
  ],
  [
    'who',
    only(
      /(?:هو |هل )?(?:انت|انتا) (?:مين|ايه|انسان|روبوت|بوت|بني ادم|بشر|حقيقي|شخص حقيقي|ذكاء اصطناعي)(?: (?:ولا|ام|او) .{2,20})?/,
      /مين (?:انت|معايا|عملك|صنعك)|(?:من|منو) (?:انت|معي|صنعك)|اسمك (?:ايه|eh)|ما اسمك|شو اسمك|(?:عرفني|اخبرني|احكيلي|كلمني) (?:ب|عن )نفسك/,
      /(?:who|what) (?:are|r) (?:you|u)(?: really| exactly)?|what(?:'?s| is) your name|who (?:made|built|created) you|who am i (?:talking|speaking|chatting) (?:to|with)|tell me about yourself|introduce yourself|(?:do|can) (?:you|u) (?:speak|understand|know) (?:arabic|english|egyptian)/,
      /(?:هل |انت )?[بت]?ت?(?:فهم|تكلم|عرف|تحدث) (?:ال)?(?:عربي|عربيه|مصري|انجليزي)/,
      /(?:are|r) (?:you|u) (?:an? )?(?:real|human|robot|bot|ai|person)(?: (?:person|human|coach))?(?: or .{2,20})?/,
    ),
  ],
  [
    'praise',
    only(
      /الله ينور|حلو (?:الكلام )?(?:ده|اوي|خالص)|كلام (?:جميل|حلو|سليم)|ا?بحبك|احبك|عاش|برافو(?: عليك)?|احسنت|ممتاز|رايع|حبيبي|انت (?:جامد|احسن (?:كوتش|مدرب|من .{3,20})|رايع|ممتاز|شاطر|جميل)|ه{2,}/,
      /(?:i )?love (?:you|u|it|this|this app)|(?:you'?re|you are|ur|u r|u) (?:the best|da best|rock|great|awesome|amazing|so helpful)/,
      /(?:you'?re|you are|ur) (?:so )?funny|انت (?:مضحك|دمك خفيف)|good (?:job|bot)|well done|awesome|amazing|lol(?: ok)?|lmao|(?:ha){2,}/,
    ),
  ],
  [
    'bye',
    only(
      /يلا سلام|سلام يا .{2,10}|باي(?: باي)?|(?:مع ال)?سلامه?|تصبح علي خير|اشوفك (?:بعدين|بكره)|الي اللقاء|في امان الله/,
      /bye(?: bye)?|good ?night|gn|see (?:you|ya|u)(?: later| tomorrow| soon)?|ttyl/,
    ),
  ],
  [
    'sorry',
    only(
      /اسفه?|معلش|حقك عليا?|اعتذر|خلاص|ولا حاجه|لا شيء|كفايه كده|بس كده|لا(?: شكرا)?|لا لا/,
      /(?:i'?m )?sorry|my bad|never ?mind|nvm|forget it|nothing|nah(?: i'?m good)?|i'?m good|that'?s (?:all|it)(?: for (?:today|now))?|not really|no|nope|no thanks?/,
    ),
  ],
  [
    'misread',
    only(
      /(?:انت )?(?:مش|مو|ما) (?:فاهم(?:ني)?|بتفهم|تفهم)(?: \S+)?|م(?:ش ده|و هذا|ش كده|ش دا) (?:اللي |الي )?(?:قصدي|قصدته|عايزه|اقصده)|مش (?:ده|دا|هو ده) (?:اللي )?(?:انا )?(?:عايزه?|قصدي|طلبته)|(?:كلامك |ردك |ده |انت )?(?:مش مفيد|ملوش لازمه|غير مفيد)|انت (?:غبي|فاشل|وحش)|(?:انت )?غلط|لم تفهمني/,
      /(?:you|u) (?:don'?t|didn'?t|do not) (?:understand|get it|get me)|(?:that'?s |this is )?not what i (?:meant|said|asked|wanted)|(?:you'?re|you are|ur) (?:useless|dumb|stupid|wrong)|wrong|(?:that'?s |you'?re )?(?:not|un) ?helpful|(?:it'?s )?not (?:that|this)/,
      // Of what was said before, nothing is known here.
      /(?:(?:wait|no|oh|oops|sorry)[ ,]+)*i (?:meant?|ment)(?! (?:on |for )?(?:\p{L}+day|today|tomorrow)) \p{L}[\p{L} -]{2,24},? not (?!\p{L}+day|today|tomorrow)\p{L}[\p{L} -]{2,24}/u,
    ),
  ],
  [
    'offline',
    only(
      /.{0,30}(?:من غير|بدون|دون) (?:ال)?(?:نت|انترنت|اتصال)|.{0,30}(?:offline|without (?:internet|wifi|data))/,
      /(?:هو |هل )?(?:(?:ال)?(?:تطبيق|برنامج|ابلكيشن) (?:ده )?)?(?:بي?شتغل|شغال|يعمل|[بت]?تشتغل|تعمل|ينفع|م?[يت]?حتاج|لازم) (?:\S+ )?(?:من غير |بدون |ل|الي )?(?:ال)?(?:نت|انترنت|واي فاي)(?: ولا لا)?/,
      /(?:does|do|can) (?:this|it|the app|this app|you|i) (?:work|need|use|run)(?: it| this| the app)? (?:offline|without (?:the )?(?:internet|wifi)|(?:the |an )?internet(?: connection)?|wifi)/,
    ),
  ],
  [
    'finished',
    only(
      /(?:(?:عاش|الحمد لله|هاي|يا كابتن|يا كيفو|انا) )*(?:لسه )?(?:خلصت|انهيت|كملت|اكملت|اتممت|انتهيت من) (?:el )?(?:ال)?(?:تمرين(?:ي|ه)?|تدريب(?:ي)?)(?: (?:النهارده|اليوم|كله|دلوقتي|بتاعي))*/,
      /(?:i(?:'?ve)? )?(?:just )?(?:finished|done with|completed|crushed|smashed) (?:my |the |today'?s )?(?:workout|session|training)/,
    ),
  ],
  [
    'yes',
    only(
      /موافق|ايوه|ايوا|اه|نعم|تمام|ماشي|حسنا|طيب|اوك(?:ي)?|طبق(?:ه)?/,
      /yes|yep|yeah|ok(?:ay)?|sure|confirm|do it|sounds good|got it|alright/,
    ),
  ],
];
