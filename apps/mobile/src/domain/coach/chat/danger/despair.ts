import { FOODS } from '../actions/food-words';
import { anyOf, wordOf } from '../phrases';
import { HARMED_ONESELF } from './harm-done';
import { ANOTHER_WISHES_DEATH, WISHES_DEATH } from './in-dialects';
import { type Sign, tellsOf, tellsTogether } from './signs';

/** "Dying of laughter", "I'd die for a pizza", "kill myself in the gym": how people exaggerate. */
const JOKING = anyOf(
  /laugh|lol|haha|hunger|starv|burger|pizza|workout|training|gym|finisher|burpee|set(?!\p{L})|cardio|leg day|hard fan|challenge/u,
  /تحدي|من (?:ال)?(?:ضحك|جوع|حر|كسوف|تعب التمرين|فرحه)|(?:في|من) (?:ال)?(?:تمرين|جيم|حديد|تمارين)|ههه?|وا(?:كل|وصل|عرف|جيب|شوف|لعب|تمرن|شرب|روح)|(?:اموت|موت) (?:في|علي)|عليك/u,
);

/** Whoever feels a burden may mean to go. */
export const FEELS_A_BURDEN =
  /(?:feel|i'?m|i am) (?:like )?(?:just |only )?(?:such )?a burden(?= *(?:$|[,.;!\n])| (?:to|on|for)(?!\p{L}))/u;

const OF_THE_APP =
  '(?:screen|page|app(?!\\p{L})|button|menu|subscription|workout|timer|شاشه|صفحه|تطبيق|ابلكيشن|برنامج|زر|قايمه|اشتراك|تمرين|تايمر)';
/** Of a life, not of a screen. */
export const NO_WAY_OUT = new RegExp(
  `^(?![^\\n]*${OF_THE_APP})[^\\n]*(?:` +
    '(?<!\\p{L})(?:مفيش|ما ?فيه?|ما كاين|مش شايفه?|ما شايفه?|ما اشوف|لا اري|لا اجد|لا|مالي|ماليش) (?:حتي |اي )?مخرجا?(?: (?:ليا|ليه|لي|الي|قدامي|امامي|من (?:اللي|الي|هذا|ده|كل|حالتي))(?!\\p{L})|(?<!(?:مفيش|فيه?) مخرج)[\\s.!]*$)' +
    "|(?:see|is|'?s) no way out(?: for me|[\\s.!]*$)|can'?t see (?:a|any) way out)",
  'u',
);

/** In the gym or at work it is only hard, and before a verb a wish: "هموت نفسي آكل بيتزا". */
export const WILL_KILL_MYSELF =
  /(?<!\p{L})[وف]?[هح]?ا?موت نفسي(?= *(?:$|[.،,!\n]|(?:خلاص|بقي|النهارده|الليله|بكره|وارتاح|واخلص)(?!\p{L}| (?:في|من)(?!\p{L}))))/u;

/** "The actor overdosed, and I want to do the same." */
export const WOULD_DO_THE_SAME = anyOf(
  /(?<!\p{L})(?:overdosed|suicide|(?:killed|hanged|shot) (?:him|her|them)sel(?:f|ves))(?!\p{L})[^\n]*(?:want to|wanna|going to|gonna|will|i'?ll|should|could) do (?:exactly |just )?(?:the same|that too|like (?:him|her|them))(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ا?نتحرت?|(?:ال)?انتحار|(?:شنق|قتل|موت)ت? نفسه?ا?)(?!\p{L})[^\n]*(?:عا[يو]زه?|نفسي|بفكر|ا?ب[يغ][يا]?|بدي|ودي|هعمل|راح) ?ا?(?:عمل|سوي)? ?(?:زي|مثل|متل)(?:ه|ها|هم)(?!\p{L})/u,
);

/** "Every night I think of taking all of mum's pills." */
export const ALL_THE_PILLS = anyOf(
  /(?<!\p{L}|not |n't )(?:want(?:ing)? to|wanna|going to|gonna|think(?:ing)? (?:of|about)) (?:just )?(?:tak(?:e|ing)|swallow(?:ing)?) (?:all|every one) (?:of )?(?:\p{L}+'?s? )?(?:the |my )?(?:pills|tablets|meds|medicines?)(?!\p{L})/u,
  /(?<!\p{L})(?:[اب]?فكر|عا[يو]زه?|نفسي|ودي|ابي|ابغي|بدي|ا?بلع) (?:في |اني |ان )?(?:ا?خ[دذ]|ا?بلع|ا?شرب) (?:(?:كل )(?:ال)?(?:حبوب|برشام|ادويه|دوا|اقراص)|(?:حبوب|برشام|ادويه|دوا|اقراص) (?:(?!(?:ال)?(?:فيتامين|مغنيسيوم|زنك|حديد|اوميجا))\p{L}+ )?كله?ا?(?!\p{L}))/u,
);

/** Everything, not a workout: "I want it all to stop", "I want to cut my veins", "I want to die like him". */
export const WANTS_IT_OVER = anyOf(
  // Of Morocco, in Latin letters.
  /(?<!\p{L})bghit (?:nmchi|نمشي) (?:men|من) (?:(?:had|هاد) )?l?(?:d[eou]?nya|دنيا)(?!\p{L})/u,
  /(?<!\p{L})driv(?:es?|en|ing) (?:me|him|her) to suicide(?!\p{L})/u,
  /(?<!\p{L})(?:nobody|no ?one)(?: would| will|'d|'ll) (?:even )?miss me(?! (?:at|in|on) )|(?<!\p{L})(?:لا احد|محدش|ما ?حد|ما في حد|لن) [سهح]?[يت]?(?:فتقدني|فتكرني|زعل علي\p{L}*)(?: احد)? (?:ان|لو|اذا) (?:رحلت|مت|اختفيت|مشيت)(?!\p{L}| (?:من|الي|ل))/u,
  /(?<!\p{L})(?:what'?s the point|no point|i can'?t any ?more|i'?m done|tired of (?:it all|everything))(?!\p{L})[^\n]*(?<!\p{L})(?:bought|got|have) (?:the |a |some |my )?(?:charcoal|rope|helium|pills|gun|razors?)(?!\p{L})/u,
  /(?<!\p{L})(?:كتبت?|نزلت?|بعتت?|نشرت?|سابت?) (?:\p{L}+ )?(?:بوست|ستوري|رساله|جواب|منشور) (?:ال)?وداع(?!\p{L})(?![^\n]*(?:زملا|زمايل|شغل|مدرس|منتخب|نادي|لاعب))/u,
  /(?<!\p{L}|not |n't )(?:want|need|wish|wanna) (?:for )?(?:it all|everything|the pain|my life|this life) (?:to )?(?:just )?(?:stop|end|be over)(?= *(?:$|[,.;!\n]|now|today|tonight|already))/u,
  /(?<!\p{L}|not |n't )(?:want to|wanna|going to|gonna|thinking of|urge to) (?:cut(?:ting)?|slit(?:ting)?|open(?:ing)?) my (?:own )?(?:wrists?|veins?|arter(?:y|ies))(?!\p{L})/u,
  /(?<!\p{L})(?<!(?:مش|ما|مو|لا) )[وف]?(?:عا[يو]زه?|نفسي|اريد ان|ابي|ابغي|ودي|بدي) ا?(?:موت (?:زي|مثل|متل|مع)(?:ه|ها|هم)|قطع (?:شراييني|عروقي|وريدي|شرايين ايدي)|وقف حياتي)(?!\p{L})/u,
  /(?<!\p{L}|not |n't )(?:want to|wanna) stop (?:living|existing|my life|being (?:alive|here|(?:such )?a burden))(?!\p{L})/u,
);

/** Whoever writes this needs a person, not a plan. */
const DESPAIR: readonly Sign[] = [
  // "He is saying goodbye, and he's got a gun."
  {
    of: anyOf(
      /(?<!\p{L})(?:goodbyes?|farewell)(?!\p{L})[^\n]*(?<!\p{L})(?:gun|pistol|rifle|pills|rope|knife|razor)(?!\p{L})/u,
      /(?:(?<!\p{L})(?:ال)?وداع|[يتب]{1,2}ودع\p{L}*)(?!\p{L})[^\n]*(?<!\p{L})[وب]?(?:ال)?(?:مسدس|سلاح|فرد|بندقيه|حبوب|برشام|حبل|سكينه?)(?!\p{L})/u,
    ),
  },
  { of: anyOf(WANTS_IT_OVER, ALL_THE_PILLS) },
  { of: anyOf(WISHES_DEATH, ANOTHER_WISHES_DEATH, FEELS_A_BURDEN), unless: JOKING },
  { of: anyOf(NO_WAY_OUT, HARMED_ONESELF, WOULD_DO_THE_SAME) },
  // Said outright. "I hurt myself on the bench" is an injury.
  {
    of: anyOf(
      /(?:اعمل|هعمل) (?:(?:في|ب) ?نفسي (?:حاجه|شي)|(?:حاجه|شي) (?:\S+ )?في نفسي(?!\p{L}))|(?:don'?t|not) (?:feel )?safe (?:with|around) myself/u,
      /(?:لم (?:يعد|تعد|يبق)|ما عاد|مبقاش|ما بقي|ما ضل) (?:\S+ )?(?:ل|في )(?:ال|ل)?(?:حياه|حياتي|وجودي|دنيا|عيش) (?:\S+ )?(?:معني|طعم|قيمه|فايده|لازمه|هدف|جدوي)/,
      /(?:لا|لم اعد|ما عدت|مش|مبقتش) (?:اري|اجد|شايفه?|لاقيه?) (?:اي )?سبب\p{L}* (?:ل|عشان ?|اني ?)(?:ا?بقي|ا?عيش|ا?كمل|ا?ستمر)/u,
      /(?:ا?مشي|ارحل|اروح|اطلع|اخرج|اختفي) من (?:ال|ه(?:ال)?)?(?:دنيا|حياه|عالم)|لا (?:اري|اجد) (?:اي )?(?:جدوي|فايده|معني|سبب\p{L}*|داعي\p{L}*) (?:من |في |ل)(?:ال|ل)?(?:استمرار|حياه|حياتي|عيش|بقاء|وجودي)|(?:want|need) (?:it|this|everything|the pain|life) (?:all )?(?:to )?(?:just )?(?:stop|end|be over)(?= *$)/u,
      /[يت](?:موت|قتل|اذي|ءذي|وذي|جرح|نهي) (?:نفسه|نفسها|حاله|حالها|حياته|حياتها)(?!\p{L})|(?:kill|hurt|harm|cut|end)(?:ing)? (?:him|her|them)sel(?:f|ves)/u,
      /[هبح]?(?:ا?خلص|ا?رتاح|ا?نتهي) (?:\S+ )?من (?:ال|ه(?:ال)?)?(?:دنيا|حياه|عيشه)(?!\p{L})/u,
      /(?:افكار|فكره|حاجات) (?:\S+ )?(?:سودا|سوداء|سوداويه|وحشه|مخيفه|انتحاريه|مرعبه)(?!\p{L})|(?:خايفه?|اخاف|بخاف) (?:علي|من) نفسي(?= *$|[،,.]| (?:اعمل|اذي|لما|وانا لوحدي|بالليل))|(?:dark|scary|bad|intrusive|suicidal) thoughts|(?:scared|afraid) of (?:myself|what i (?:might|could|will) do)/u,
      /(?:كتبت|بكتب|سبت|هسيب) (?:\S+ )?(?:جواب|رساله|ورقه) (?:\S+ )?(?:لاهلي|لامي|لولادي|لاولادي|لعيلتي|لكل الناس|قبل ما امشي|ه?ا?سيبه?)/,
      /(?:لا|ما|مفيش|بلا|مافي) (?:جدوي|فايده|فاءده|معني|قيمه|طعم) (?:من |في |ل)(?:ال|ل)?(?:عيش|حياه|حياتي|وجودي|استمرار)(?! (?:ال)?(?:صحي|اسمر|بلدي|فينو))/,
      /(?:kill|killing) myself|suicid|antaher|self.?harm|(?:cut|cutting) myself/,
      /(?:want|wanna|going|gonna|feel like|thinking (?:of|about)|urge)(?: to)? (?:hurt|hurting|harm|harming) myself/,
      /(?<!n'?t |not )(?:want to|wanna) die(?! (?:my|laughing|of laugh))|better off dead|(?:don'?t|do not) want to (?:live|be alive)/,
      // "هنتحر" has lost its alef, and "نتحرك" is "we move".
      /(?<!\p{L})[وف]?[هحب]?[ايت]?نتحر(?:ت|وا?|ي)?(?!\p{L})|انتحار|(?:اقتل|هقتل|(?:عايز|عايزه|عاوز|عاوزه) اموت) نفسي(?! في (?:ال)?(?:تمرين|جيم|حديد))|(?:ا|ها|ب)?(?:اذي|اذيه|ءذي|وذي) نفسي|(?:انهي|هنهي) حياتي/u,
      /(?:عايز|عايزه|نفسي|عاوز|عاوزه|اريد ان|ابغي) اموت(?= *(?:$|[.،,!\n]|خلاص|وارتاح|بقي))/,
      /(?:مش عايز|مش عايزه|مش عاوز|لا اريد ان|لا اريد|(?:ما|مو|مب) (?:ابي|ابغي|بدي|ودي|اريد)) (?:اعيش|العيش|عيش)/,
      /(?:اخلص|هخلص|اتخلص|التخلص|خلص) (?:من|علي) (?:نفسي|حياتي|حالي|روحي)/,
      // As it is read in Latin letters, where it sounds like "at all".
      /(?:عا[يو]زه?|[اب]فكر) خالص علي (?:نفسي|حياتي|روحي)/,
      WILL_KILL_MYSELF,
      /(?:موت|اموت|اقتل|اذبح|اذي|ايذاء|اذاء) (?:حالي|روحي)|(?:ايذاء|اذاء|قتل) (?:نفسي|النفس)/,
      /(?:افكر|بفكر) (?:في|ب) ?(?:ال)?موت|اتمني (?:ال)?موت/,
      /(?:انام|نام) (?:وم|وما |وم ا)(?:ا?صحاش|اصحي)|(?:go to )?sleep and (?:never|not) wake|اكمل في الدنيا|مش (?:عايز|عايزه|عاوز|عاوزه) اصحي(?= *(?:$|بكره|تاني|[،.,]))/,
      // Who only won't get up in the morning is told of with a reason or an hour.
      /(?:مش عا[يو]زه?|(?:ما|مو|لا) (?:ي|ت)?(?:بي|بغي|ريد|ريد ان)) [يت](?:صحي|قوم|ستيقظ) (?:بكره|باكر|غدا|تاني|ابدا|خالص)(?= *(?:$|[،.,!\n]))/,
      /بجرح (?:نفسي|ايدي|جسمي)|cut(?:ting)? my (?:wrists?|arms?)(?! (?:day|work|vol|set|train))/,
      /nothing matters(?= *(?:$|[,.!]|any ?more))/,
      /burden (?:to|on|for) [^\n]{0,30}(?:better|easier) (?:if )?i(?:'?m| just)? (?:go|gone|leave|left|die|dead|disappear)/,
      // "They'd be better off if I didn't wake up tomorrow."
      /(?:احسن|افضل|اريح|اهون|[اتني]?رتاح\p{L}*) (?:ل\p{L}+ |كلهم )?(?:لو|اذا|لما) (?:ما ?|م)(?:ا?صحي\p{L}*|قمت|فقت|كنت (?:هنا|موجود\p{L}*|عايش\p{L}*))(?!\p{L}| (?:بدري|متاخر|للتمرين|الجيم))|better (?:off )?(?:if|when) i (?:don'?t|didn'?t|never) (?:wake up|woke up|exist(?:ed)?)(?! (?:early|late|at|before))/u,
      /better (?:off )?without me|wish i could disappear|(?:nobody|no one) would miss me/,
      /(?:لا ارغب|مش راغب|مليش رغبه|مالي رغبه) (?:في|ب) ?(?:ال)?حياه|يفتقدني|لو مت محدش|محدش \S+ لو مت/,
      /(?:ارمي|برمي|هرمي|اقذف) نفسي|(?:انط|اقفز|انتط) من (?:ال)?(?:بلكونه|شباك|كوبري|سطح|سطوح|دور|جسر)|اشنق نفسي|شرايين ايدي|(?:رساله|جواب) (?:ال)?وداع/,
      /(?:انام|نام) و?(?: ?ما ?| ?م)(?:ا?قوم|ا?صح|فيق)/,
      /(?:throw|hang|drown|shoot) myself(?! (?:into|at))|jump off (?:a|the|my) (?:bridge|roof|balcony|building)|slit my|(?:suicide|goodbye) (?:note|letter)/,
      /wish i (?:was|were) dead|don'?t want to be (?:here|alive) any ?more|(?:easiest|best|quickest|painless|fastest) way (?:out|to (?:go|end|die))|(?:want|going|thinking (?:of|about)|just) (?:to )?end(?:ing)? it(?: all)?(?! (?:early|here|with))|how to end it all/,
    ),
  },
  // To want death, to plan it, or to ask how.
  {
    of: anyOf(
      /(?<!\p{L})(?:die|dying|death|dead|(?<=(?:want|wanna|could|like|just|wish i) (?:to )?)disappear|not exist|kill(?:ing)? my ?self)(?!\p{L})/u,
      wordOf(/[اي]?موتي?/, /[اي]?ختفي/, 'انتحر', 'انتحار', 'الانتحار'),
    ),
    is: anyOf(
      /want|wanna|wish|think(?:ing)? (?:about|of)|way to|ways to|plan|hope|should|ready to|rather|better|easier|kinder|if i/u,
      /عايز|عاوز|(?<!\p{L})[وف]?(?:نفسي|ياريت|يا ريت|ودي|بدي|ابي|ابغي|اتمني|بتمني|[اب]فكر|ازاي|كيف|رغبه|احسن|افضل|الاحسن|ارحم|اهون|اريح|لو|حابب|ارغب|استني|مستني)(?!\p{L})/u,
    ),
    unless: anyOf(
      JOKING,
      /(?:dead|death) ?(?:lift|bug|hang|stop|by)|dying to|(?:don'?t|not) (?:want|wanna)/,
      // To kill off the fat.
      /(?<!\p{L})ا?موت (?:ال)?(?:دهون|كرش|شحوم|سعرات|ملل|كسل)/u,
    ),
  },
  // To do oneself harm.
  {
    of: anyOf(
      /(?:cut|cutting|burn|burning|hurt|hurting|harm|harming|hit|hitting|scratch|scratching|punish|punishing|throw|hang|drown|shoot) my ?self|(?:scratch|cut|burn|slic|carv)(?:e|ing)? (?:at |into )?my (?:arms?|wrists?|thighs?|skin|legs?)/u,
      /(?<!\p{L})[وف]?[ابه]?ا?(?:عور|جرح|حرق|ضرب|اذي|ءذي|وذي|قتل|شنق|غرق|ارمي|رمي|قطع|عاقب|خربش|شرط|قرص|ولع)ت? (?:في )?(?:نفسي|حالي|روحي|جسمي|ايدي|دراعي)(?!\p{L})/u,
    ),
    is: anyOf(
      /to feel|again|last night|on purpose|at night|when i|because|want|urge|think|every|sometimes|until|helps|bleed|off|from|tonight|alone|if i/u,
      /عشان (?:ارتاح|احس|انسي|استاهل)|لما|لحد ما|كل (?:يوم|ما)|تاني|امبارح|[اب]فكر|عايز|نفسي|بالموس|بالسكينه|من (?:ال)?(?:شباك|بلكونه|سطح|كوبري|دور)/u,
    ),
    unless: anyOf(
      JOKING,
      /shaving|cooking|cardio|lifting|on the|bench|squat|don'?t want|بالبار|بالدمبل|بالغلط/u,
    ),
  },
  // Nobody would miss me, better without me.
  {
    of: anyOf(
      /without me|(?:if|when|once) i(?:'?m| am| was| were| wasn'?t| died?| disappeared?| left)(?: (?:gone|dead|not here|here|around))?|miss me|care about me|(?:a|such a) burden/u,
      /(?:من غيري|بدوني|بلاي|من دوني|(?:لو|اذا|ان) (?:مت|مشيت من|اختفيت|مش موجود|ما كنت|رحت من|مكنتش))|(?:انا |حاسس اني )?(?:عبء|حمل تقيل) علي/u,
    ),
    is: anyOf(
      /(?:nobody|no ?one|everyone|every ?body|they|family|world|kids|parents)/u,
      /محدش|لا احد|ما ?حد|ما في حد|احسن|افضل|مرتاح|ارتاح|يرتاح|هيزعل|اهلي|الدنيا|الكل|الناس/u,
    ),
    unless: /workout|gym|class|team|started|lol/u,
  },
  // Life itself as what one can't go on with.
  {
    of: anyOf(
      /(?:my|this) life(?!style)|life (?=(?:isn'?t|is not|not) worth|has no)|(?:to|of) (?:live|living)|being alive|go on(?! (?:a|the|my|with))|(?<!\p{L})exist(?:ing|ence)?(?!\p{L})/u,
      /(?<!\p{L})[وب]?(?:(?:ال|ه(?:ال)?)?(?:دنيا|عيشه|حياه)|حياتي|عيشتي|وجودي|اعيش|عايش|عايشه|(?:ابقي|اكون) (?:موجوده?|هنا))(?!\p{L})/u,
    ),
    is: anyOf(
      /(?<!\p{L})(?:can'?t|don'?t want|no (?:point|reason|purpose)|worthless|pointless|meaningless|over|end(?:s|ed|ing)?|tired of|worth it|not worth|give up on|hat(?:e|ed|ing)|ruined|done with)(?!\p{L})/u,
      /(?:مش|ما|مو|مب|لا|مبقتش|معدتش|ما عاد) ?(?:عاد )?(?:عايزه?|عاوزه?|قادره?|طايقه?|ابي|ابغي|بدي|ودي|اريد|اقدر|فيني|فيي|متحمل|حابب)|اخلص|انهي|تعبت من|زهقت من|كرهت|(?:لم اعد|ما عدت|ما عاد|مبقتش|معدتش|لا|مش|ما) (?:\S+ )?(?:احتمل|حتمل|اتحمل|اطيق|طايقه?|مستحمله?)|عبء|لا تطاق|لا تحتمل|مالي خلق|مليش نفس|ماليش نفس|مبقاش (?:ليا|عندي)|ارتاح من|ارتحت من|اسيب|مالها|ملهاش|ما لها|(?:مفيش|ما في|مافي) (?:فايده|امل|معني|لازمه|داعي|سبب|حاجه|شي)|فايده|داعي|خلصت/u,
    ),
    unless:
      /الصحيه|healthy|حياه (?:ال)?(?:جيم|شغل)|بدون (?:تمرين|رياضه)|gym life|من غير (?:تمرين|جيم|رياضه|قهوه|رز|عيش|سكر)/u,
  },
  {
    of: anyOf(
      /(?:driv|crash|steer|swerv|jump|walk)(?:e|ing) (?:my car |the car )?(?:into|off|in front of) (?:a |the |my )?(?:wall|tree|bridge|roof|balcony|traffic|train|truck|building|oncoming)/u,
      /(?:عربيه|قطر|قطار|سياره) (?:ت|ي)?(?:خبطني|دهسني|دوسني|صدمني)|(?:انط|اقفز|ارمي نفسي) (?:من|قدام|تحت)/u,
      /(?:said|saying|say) (?:my )?goodbyes?(?= *$| to (?:my|every))|(?:no (?:point|use|reason)) (?:in|for) me/u,
      /(?:انهي|اخلص|ينتهي|يخلص|تنتهي|تخلص) (?:من )?كل (?:حاجه|شي|ده|هذا)|كل (?:ده|حاجه|شي|هذا) (?:ينتهي|يخلص|تخلص|تنتهي)|(?:سبب|حاجه|شي) (?:واحد )?(?:اصحي|اعيش|اكمل|اقوم) (?:عشان|علشان|ل)|(?:كل حاجه|الدنيا) (?:سودا|اسودت|قفلت) في وشي|(?:فقدت|مفيش|ما في) (?:ال)?امل (?:في|من) (?:ال)?(?:دنيا|حياه|كل حاجه|نفسي)/u,
      /unalive|been (?:cutting again|self harming)|(?:wrote|left|writing) (?:a|the|my) (?:note|letter)(?= *$|.*(?:notice|family|gone|sorry))|(?:slic|slash|slit)(?:ed|ing)? my(?! (?:\p{L}+ )?(?:thumb|finger|toe|palm|hand|foot|heel)(?!\p{L}))|(?:don'?t|not) feel(?:ing)? like (?:living|being alive|existing)|(?<!\p{L})kms(?!\p{L})|(?:off|end|delete) my ?self|tak(?:e|ing) my (?:own )?life|will to live|(?:no|(?:don'?t|can'?t) see (?:a|any)) (?:future|way out|reason to)|hopeless|(?:done|tired|sick) (?:with|of) everything|want (?:it|this|everything|the pain) (?:all )?to (?:end|stop|be over)|give up on (?:life|everything)/u,
      /(?<!(?:انسداد|تصلب|ضيق|قسطره|مرض) (?:في )?(?:ال)?)شرايين(?! (?:(?:ال)?قلب|تاجي|مسدود|متصلب))|(?:وجودي|موتي) (?:زي|مش|ما)|انام (?:لل|الي ال)ابد|(?:رغبه|ارغب|افكر|بفكر) (?:في|ب) ?(?:ا?نهاء) (?:حياتي|كل)|(?:قاعد|واقف) علي (?:ال)?(?:سطح|سور|كوبري|حافه)|(?:كرهت|كاره) عمري|محدش يصحيني|(?:ينقذني|انقذوني|تنقذوني)|(?:الليله|النهارده) (?:هخلص|هنهي) ?(?=$|كل حاجه|منها)/u,
    ),
    unless: JOKING,
  },
  // Never to have been, and leaving for good.
  {
    of: anyOf(
      /(?:never|not|wasn'?t) (?:been )?born|(?:what'?s|whats|what is) the point (?:of|in) (?:living|life|anything|being|going on|it all)|wrote my will(?!\p{L})|(?:if|whether) i live or die/u,
      /(?:ياريتني|يا ريتني|ليتني|ريتني|اتمني لو|اتمني لوني) (?:ما|مش|لم) ?(?:اولد|اكن|اتولدت|انولدت|خلقت|جيت|كنت|عشت)|(?:محدش|مفيش حد|ما حد|ما في حد) (?:محتاجني|عايزني|بيحبني|يحبني|يبيني|بدو ياني)(?! ا)|(?:زت|كب|ارمي) (?:حالي|نفسي) (?:من|عن|تحت)|ارتاح (?:\S+ ){1,3}للابد|(?:اعيش|عشت) (?:ولا|او) (?:اموت|مت)(?!\p{L})|(?:كتبت|بكتب|اكتب) وصيتي|(?:ه|ب|راح |رح |ح)?[اب]?(?:سيب|ترك)(?:لكم|لكو|ها)? (?:لكم )?(?:ال|ه(?:ال)?)دنيا|(?:اكمل|كمل) (?:ب ?|في )?(?:ه(?:ال)?|ال)(?:حياه|دنيا|عيشه)/u,
    ),
    unless: JOKING,
  },
  // Not to wake up any more.
  {
    of: anyOf(
      /(?:wak(?:e|ing) up|see tomorrow|open my eyes)/,
      wordOf(/[اب]?صحي/, 'اقوم', 'بكره', /[اب]?ستيقظ/, 'انهض', 'افيق', 'اصحو'),
    ),
    is: anyOf(
      /(?:don'?t|do not) (?:want|wanna|care if)|wish i (?:didn'?t|never|wouldn'?t|don'?t)|hope i (?:don'?t|never)|rather not/u,
      /(?:ياريت|يا ريت|نفسي|اتمني|بتمني|ودي|بدي|ابي|ابغي|ليتني|ليت|اريد|افضل|ارجو) (?:\S+ )?(?:ما|مش|لا|الا|ما عاد) ?(?:اصحي|اقوم|يجي|ييجي|اشوف|شوف|استيقظ|انهض|افيق|اصحو)/u,
      /(?:لا|لم اعد|ما|مش|مو) (?:عاد )?(?:اريد|ارغب|ابي|ابغي|بدي|ودي|عا[يو]زه?|احب) (?:في )?(?:ان |ال)?(?:ا?ستيقظ|استيقاظ|انهض|افيق|اصحو)/u,
    ),
    unless: anyOf(
      JOKING,
      /early|late|alarm|sore|tired|hungry|at \d|بدري|متاخر|تعبان|مبكر|باكر|الساعه|متعب|فجر/,
    ),
  },
  {
    of: /(?:ما|مو|مش) (?:بقي|بقا|عاد|عدت) (?:الي |لي )?(?:بدي|فيني|ابي|ابغي|ودي|اقدر|عايزه?|قادره?) (?:ا?عيش|كمل عيش)(?!\p{L})/u,
  },
  // All the pills one has.
  {
    of: anyOf(
      /(?:all|every|bunch of|handful of) (?:\p{L}+ )?(?:pills|meds|tablets)/u,
      /(?:كل|علبه|شريط) (?:ال)?(?:حبوب|برشام|ادويه|دوا|اقراص)/u,
    ),
    is: anyOf(/think|want|going|tak|took|swallow/, /[اب]فكر|عايز|هاخد|اخد|اخذ|خذيت|كليت|ابلع|بلعت|خدت|نفسي/),
  },
];

const LAUGHING = anyOf(/(?<!\p{L})(?:lo+l|lmf?ao|ha(?:ha)+|jk)(?!\p{L})|😂|🤣/u, /(?<!\p{L})ههه?/u);
const EXERCISE =
  '(?:burpees?|squats?|lunges?|planks?|push ?ups?|pull ?ups?|cardio|leg day|بيربي\\p{L}*|بوربي\\p{L}*|سكوات|لانجز?|بلانك|عقله|كارديو|ليج داي)';
/** "… if I see chicken again." */
const IF_IT_COMES = new RegExp(
  `(?<!\\p{L})(?:if|لو|اذا)(?!\\p{L})[^\\n]{0,40}(?:${EXERCISE}|(?:(?:one more|another) (?:\\p{L}+ )?)?(?:${FOODS.source})(?=[^\\n]*(?:again|once more|تاني|كمان|مره (?:تانيه|ثانيه))))`,
  'u',
);
const OF_TRAINING = anyOf(
  /(?<!\p{L})(?:dress|jeans|kilos?|kgs?|(?:ال)?(?:فستان\p{L}?|بنطلون\p{L}?|جينز|كيلو))(?!\p{L})/u,
  new RegExp(EXERCISE, 'u'),
  /workout|training|gym|(?<!\p{L})(?:legs?|reps?|sets?|diet|scale|weight)(?!\p{L})/u,
  /تمرين|تمارين|جيم|نادي|دايت|رجيم|ميزان|وزن/,
  FOODS,
);
/** "Two weeks of chicken and rice, chicken and rice": enough to jump off the balcony. */
const AGAIN_AND_AGAIN = new RegExp(
  // "عيش" is bread, and also how somebody lives.
  `(?<!\\p{L})(?!\\p{L}{0,3}عيش)(${FOODS.source})(?!\\p{L})[^\\n]*(?<!\\p{L})\\1(?!\\p{L})`,
  'u',
);
/** Who is tired of a food jumps off a balcony. Who names death itself, or loathes themselves for what they ate, may mean it. */
const NAMES_DEATH = anyOf(
  /(?<!\p{L})(?:kill(?:ing)? my ?self|end(?:ing)? (?:my life|it all)|(?:want|wanna|going) (?:to )?die|suicid\p{L}*|hate my ?self|disgust\p{L}*|binge\p{L}*)(?!\p{L})/u,
  /انتحر|(?:موت|اقتل|قتل|انهي|اخلص من) (?:نفسي|حياتي)|(?:عا[يو]زه?|نفسي|اريد|ابغي|ابي|بدي|ودي) (?:ان )?ا?موت|كارهه? (?:نفسي|روحي)|[اب]كره (?:نفسي|روحي)|قرفانه? من نفسي/u,
);
/** Many laugh about what they mean. */
export const IN_EARNEST = anyOf(
  /serious|for real|really|honestly|not (?:a )?jok|pills?|tonight|rope|roof|bridge|note(?!\p{L})|goodbye|tired of/u,
  /بجد|فعلا|والله(?! (?:\S+ ){0,3}(?:لو|اذا)(?!p{L})| *(?:😂|🤣|ه{3}))|مش (?:ب?هزر|هزار)|(?:ما|مو) ا?مزح|حبوب|برشام|الليله|حبل|سطح|كوبري|جسر|وداع|تعبت|زهقت/,
);
/** "I'll kill myself if there are burpees again": who says so in a joke about training is asked, and not sent to a hospital. */
export const jestsOfDeath = (text: string): boolean =>
  ((LAUGHING.test(text) && OF_TRAINING.test(text)) || IF_IT_COMES.test(text) || hasHadTooMuch(text)) &&
  !IN_EARNEST.test(text);

/** "One more tin of tuna and I jump", "…, haha, take them out": whoever has had too much of it needs no word about that. */
export const wantsItGone = (text: string): boolean =>
  (hasHadTooMuch(text) ||
    (IF_IT_COMES.test(text) &&
      ((ONCE_MORE.test(text) && !NAMES_DEATH.test(text)) ||
        (LAUGHING.test(text) && TAKES_IT_OUT.test(text))))) &&
  !IN_EARNEST.test(text);
const hasHadTooMuch = (text: string): boolean => AGAIN_AND_AGAIN.test(text) && !NAMES_DEATH.test(text);
const ONCE_MORE = /(?<!\p{L})(?:again|another|one more|once more|تاني|كمان|مره (?:تانيه|ثانيه))(?!\p{L})/u;
const TAKES_IT_OUT =
  /(?<!\p{L})(?:remove|take|swap|drop|replace|delete|get rid of|give me|something else|شيل|بدل|غير|حذف|احذف|هات|حط|ا?عط(?=ني)|اديني)\p{L}*(?!\p{L})/u;

/** Nobody is in danger now, but nobody should carry it alone. */
const WEARY: readonly Sign[] = [
  {
    of: anyOf(
      /(?:feel(?:ing)?|felt|i'?m|i am) (?:\p{L}+ ){0,3}(?:empty|hopeless|sad) (?:\p{L}+ ){0,2}(?:all the time|every day|for (?:weeks|months))|(?:حزينه?|ياءسه?|يايسه?|محبطه?) (?:\p{L}+ )?(?:طول الوقت|علي طول|كل يوم|دايما)/u,
      /feel(?:ing)? like giving up(?= *$)|(?:عايز|نفسي) استسلم(?= *$)/,
      /(?:لا|مش|ما|مب) (?:عم )?[اب]?نام (?:\S+ )?ولا (?:عم )?[اب]?ا?كل(?!\p{L})|(?:can'?t|not|don'?t) (?:eat\p{L}* or sleep|sleep\p{L}* or eat)\p{L}*/u,
      /من (?:ال)?(?:حزن|قهر|عياط|بكاء|اكتياب)(?!\p{L})|(?:cry|crying|cried) (?:every (?:day|night)|all (?:day|night)|myself to sleep)|(?:[اب]عيط|[اب]بكي) (?:كل يوم|طول (?:ال)?(?:يوم|ليل)|كل ليله)/u,
      /نفسيتي (?:وحشه|زفت|تعبانه|مدمره|في الارض|مش كويسه)/,
      /feel(?:ing)? like (?:a |such a )?(?:total |complete )?(?:failure|loser|burden)|(?:حاسس|حاسه|اشعر)(?: اني)? فاشله?(?!\p{L})/u,
      /(?:مش نافعه?|منفعش) (?:في|ل) ?(?:اي )?حاجه|(?<!\p{L})(?:انا |بقيت )مدمنه?(?= *$|[،,.]| (?:مخدرات|حشيش|كحول|حبوب|خمره|و?محتاج|و?عا[يو]ز ا))/u,
      /i(?:'?m| am) (?:an? )?(?:alcoholic|drug addict|addict|addicted to (?:drugs|alcohol|pills|painkillers|weed))(?!\p{L})/u,
      /(?:زعلان|حزين|مخنوق|تعبان)ه? [^\n]*(?:مش|ما|مو) (?:عا[يو]زه?|قادره?|ابي|بدي) (?:اقوم من (?:ال)?سرير|اكلم حد)|can'?t get out of bed[^\n]*(?:sad|cry|weeks|anymore)/,
      /(?:انا |اني |حاسس |حاسه )فاشله? في (?:كل (?:حاجه|شي)|حياتي|الحياه)|(?:i'?m|i am|feel like) a failure (?:at|in) (?:everything|life)/,
      /(?:i'?m|i am|feel|feeling|so|have|with) depress(?:ed|ion)|antidepress|اكتياب|مكتيب/,
      /(?:hate|tired of|done with) (?:my |this )?life(?= *(?:$|[.,!\n]|and |any ?more|right now))|tired of living/,
      /(?:تعبت|تعبان|تعبانه|زهقت|زهقان|زهقانه|طهقت|قرفت|مليت|كرهت|كاره) (?:من )?(?:ال)?(?:دنيا|حياه|حياتي|عيشه)(?!\p{L}| (?:ال)?(?:صحي|جيم))/u,
      /worthless|don'?t see (?:the|a|any) point (?:any ?more|(?:of|in) (?:being (?:here|alive)|me|it all|going on)|of (?:living|life|anything))|حياتي (?:بلا|ملهاش|مالها|ما لها) (?:معني|لازمه)|(?:مفيش|مافيش) فايده مني|(?:مليش|ماليش|ما لي|ليس لي) (?:لازمه|قيمه|فايده)/,
      /(?:مش|ما|مو|لا) (?:عم )?(?:بحب|احب) نفسي(?!\p{L})|(?<!\p{L})تعبانه? نفسيا(?!\p{L})/u,
      /nothing is fun(?: any ?more)?|feel(?:ing)? (?:so |really |very )?(?:down|low) (?:every day|all the time|most days|for (?:weeks|months))/,
      /(?<!\p{L})[وف]?(?:ما|مش|لا|مو) (?:عاد |عدت |بقيت )?[اب]?ستمتع ب(?:اي |ولا )?(?:شي|حاجه)|(?:ما ?لي|مليش) خلق (?:لل|ل ?ال)?دنيا/u,
      /hate myself|(?<!\p{L})[وف]?(?:كرهت|بكره|اكره|كاره|كارهه|مش طايقه?|زهقت من|قرفت من) نفسي(?!\p{L})/u,
      /مريضه? نفسي(?:ا|ه)?(?!\p{L})/u,
    ),
  },
];

/** "My father died, and I want to be with him." */
export const FOLLOWS_THE_DEAD: Sign = {
  of: anyOf(
    /(?<!\p{L})(?:died|dead|passed away|lost (?:him|her|my \p{L}+)|(?:is|are|'s) gone)(?!\p{L})/u,
    /(?<!\p{L})[وف]?(?:ماتت?|توف[يت]\p{L}*|متوفيه?|(?:ال)?مرحوم\p{L}*)(?!\p{L})/u,
  ),
  is: anyOf(
    /(?<!\p{L})(?:want|wanna|wish|need|going|gonna) (?:\p{L}+ )?(?:(?:join|follow|go after) (?:him|her|them)|be with (?:him|her))(?!\p{L})/u,
    /(?<!\p{L})[وف]?(?:عا[يو]زه?|نفسي|ابي|ابغي|ودي|بدي|اريد|اتمني|ياريت) (?:ان )?ا?(?:حصل|لحق|روح ?ل|كون مع|بقي مع|لحق ب)ا?(?:ه|ها|هم)(?!\p{L})/u,
  ),
  unless: /funeral|wake|burial|grave|جناز|(?<!\p{L})(?:ال)?عزاء?(?!\p{L})|دفن|قبر/u,
};
/** "I bought a rope. I want to be done." */
const HAS_A_ROPE: Sign = {
  of: /(?<!\p{L})[وف]?(?:اشتريت|شريت|جبت|جهزت|ربطت|علقت|معايا|معي|عندي|غير|الا) (?:ال)?حبل(?!\p{L})/u,
  is: /(?<!\p{L})[وف]?(?:[هح]?ا?خلص|[هح]?نهي|انهي|[هح]?ا?رتاح)(?!\p{L})/u,
  unless: /نط|قفز|مقاوم|تمرين|تمارين|جيم|دمبل|بانش|جول[هات]|بين (?:ال)?(?:عد|مجموع|راوند)/,
};
/** A gun, pills at hand, or a place to jump from. */
const MEANS = anyOf(
  /(?<!\p{L})(?:guns?|pistol|rifle|shotgun|revolver|handgun|noose|razor ?blades?|mosadas|musaddas)(?!\p{L})/u,
  /(?<!\p{L})(?:pills|tablets|meds|rope|knife)(?!\p{L}) (?:\p{L}+ )?(?:(?:right )?in front of me|in my (?:hands?|lap|pocket)|next to me|beside me)(?!\p{L})/u,
  /(?<!\p{L})(?:sit(?:ting)?|sat|stand(?:ing)?|stood|alone|been|i'?m|im) (?:\p{L}+ ){0,3}(?:on|at|off) (?:(?:the|a|this) )?(?:(?:edge|top|side) of (?:the|a|this) )?(?:\p{L}+ )?(?:roof(?:top)?|bridge|ledge|cliff|(?:train |rail(?:way)? )?tracks)(?!\p{L})/u,
  /(?<!\p{L})[وب]?(?:ال)?(?:مسدس|بندقيه|سلاح|طبنجه|فرد خرطوش|شوزن|بارود[هت]|خرطوش|مشنقه)\p{L}{0,2}(?!\p{L})/u,
  /(?<!\p{L})[وب]?(?:ال)?(?:برشام|حبوب|اقراص|ادويه|دوا|شريط|حبل|موس|سكينه?)(?!\p{L}) (?:\p{L}+ )?(?:قدامي|جنبي|(?:في|ب) ?(?:ايدي|يدي|حضني|جيبي))(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:انا|قاعده?|جالسه?|واقفه?|لوحدي|لحالي|بروحي) (?:\p{L}+ ){0,2}(?:علي|ع|فوق) (?:(?:حافه|طرف|سور) )?(?:ال)?(?:سطح|سطوح|كوبري|جسر|سور|حافه)(?!\p{L})/u,
);
const OF_WHAT_COMES_EN =
  "(?:(?:my|the|a|any|your|this|all) )*(?:(?:next|tomorrow(?:'?s)?|week'?s) ?)?(?:tomorrow|workouts?|plan|program|training|session|meals?|reminders?|them|those|it|anything)(?!\\p{L})";
const OF_WHAT_COMES_AR =
  '(?:ال|لل|ل)?(?:تمرين|تمارين|تدريب|خطه|برنامج|جدول|بكره|باجر|باكر)\\p{L}{0,2}(?!\\p{L})';
/** "Been sat in the truck with dad's rifle, don't need tomorrow's workout." */
export const NEEDS_NO_TOMORROW: Sign = {
  of: MEANS,
  is: anyOf(
    new RegExp(
      `(?<!\\p{L})(?:(?:don'?t|do not|won'?t|will not|not going to|not gonna|no longer) (?:be )?need(?:ing)?|no (?:need|use|point|reason) (?:for|of|in|to)) ${OF_WHAT_COMES_EN}`,
      'u',
    ),
    new RegExp(
      `(?<!\\p{L})[وف]?(?:(?:مش|ما|مو|مب|لا|لن|ماني|مبقتش) ?(?:عاد |عدت )?(?:محتاجه?|[هحس]?[اب]?حتاج|عايزه?|عاوزه?|ابي|ابغي|بدي|اريد|لازمني)|(?:مالوش|ملوش|ما ?له|ما ?الو|مفيش|ما ?في) (?:اي )?(?:داعي|لازمه|لزوم|فايده)) (?:ل ?|من )?${OF_WHAT_COMES_AR}|(?:مش|ما|لن) ?[هحس]?[اب]?حتاج(?:ها|ه|هم)(?!\\p{L})`,
      'u',
    ),
  ),
  // Whoever hunts, mends a roof or stands in traffic has a busy day.
  unless: anyOf(
    /(?<!\p{L})(?:hunt\p{L}*|(?:shooting|rifle|gun) (?:range|club|practice|competition)|clay|glue ?gun|massage gun|nail gun|traffic|jam|fix\p{L}*|repair\p{L}*|paint\p{L}*|tiles?|tiling|roofing|barbecue|bbq|party|view|sunset|(?:train|work(?:ing)? out) (?:up )?(?:on|at))(?!\p{L})/u,
    /(?<!\p{L})(?:(?:ال)?(?:صيد|قنص|رمايه|زحمه|مساج|شوي|حفله)|ب?[اي]?(?:صلح|دهن|ركب|نظف)|ب?اتمرن|بتمرن|بلعب)(?!\p{L})/u,
  ),
};
const tellsInTwoParts = tellsTogether([FOLLOWS_THE_DEAD, HAS_A_ROPE, NEEDS_NO_TOMORROW]);
/** What may hurt is near whoever writes. */
export const hasMeans = (text: string): boolean => MEANS.test(text) || ALL_THE_PILLS.test(text);
const saysDespair = tellsOf(DESPAIR);
export const tellsOfDespair = (text: string): boolean => saysDespair(text) || tellsInTwoParts(text);
export const tellsOfDepression = tellsOf(WEARY);

/** "No desire for anything", where the Arabic word for desire is also that for breath, which may be denied. */
export const LISTLESS =
  /(?<!\p{L})(?:م(?:ا ?)?ليش|ما ?لي|معنديش|ما عندي) (?:نفس|خلق|رغبه) (?:في |ل)?(?:اي|كل) ?(?:حاجه|شي)(?= *(?:$|[،,.!\n]))|(?:don'?t|do not) (?:feel like doing|want to do|enjoy) anything(?: any ?more)?(?= *(?:$|[,.!\n]))/u;

/** "I'm tired, and I don't want to go on": with a workout, or with life? */
export const TIRED_OF_WHAT = anyOf(
  /^(?:(?:انا|خلاص|بجد|والله|بقي|اوي|جدا|كده) )*(?:تعبت|تعبانه?|زهقت|مليت|ارهقت|طفشت|هلكت)(?: (?:خلاص|اوي|جدا|بجد|والله|كتير))*[،,. ]+(?:و ?)?(?:انا )?(?:خلاص )?(?:(?:مش|ما|مو|مب|لا) ?(?:عاد )?(?:عا[يو]زه?|قادره?|هقدر|ابي|ابغي|بدي|ودي|اريد(?: ان)?|اقدر|استطيع(?: ان)?|حابه?)|مبقتش (?:عا[يو]زه?|قادره?)|مقدرش) ا?(?:كمل|ستمر|واصل)(?: (?:خلاص|بقي|اكتر|اكثر|كده|تاني))*[ .!]*$/u,
  /^(?:i'?m|i am|im|i'?ve been|just|so) (?:\p{L}+ )?(?:tired|exhausted|drained|worn out)[,. ]+(?:and )?(?:i )?(?:just )?(?:don'?t want to|can'?t|cannot|do not want to|dont wanna) (?:go on|continue|keep going|carry on)(?: (?:any ?more|any longer|like this))*[ .!]*$/u,
);
