import { anyOf } from '../phrases';
import { LONG_AGO, SOMEBODY_ELSE } from '../somebody-else';
import { PERSON } from './stopped-heart';

/*
 * Words of danger that stand for something else. What they come of, where it happens or to whom tells so, never the words
 * alone: the same words with a real cause are left for the tables and the learner.
 */

const FALLS_EN =
  '(?:(?:nearly|almost|literally|just|i|my|about to|gonna) )*(?:(?:pass(?:ed|ing)?|black(?:ed|ing)?) out|faint(?:ed|s|ing)?|collaps(?:ed|es|ing)|die[ds]?|dying|heart (?:stop(?:ped|s)|skip(?:ped|s) a beat|sank|sinks|melt(?:ed|s)|rac(?:ed|es)|jump(?:ed|s))|(?:had|having|got) an? (?:heart attack|stroke))';
const FALLS_AR =
  '(?:(?:كنت|كان|كانت|[هح]|قربت) )*(?:(?:ا|م|[هحب]?ي)غمي علي\\p{L}*|قلب(?:ي|ه|ها) (?:\\S+ )?(?:وقف|هيقف|بيقف|وقع|طار|نط)\\p{L}*|[هحب]?[اي]?(?:موت|وقع)\\p{L}{0,2})';
const FEELING_EN =
  '(?:joy|happiness|laughter|laughing|boredom|excitement|envy|jealousy|embarrassment|shame|cringe)';
const FEELING_AR = '(?:فرح\\p{L}*|ضحك|ملل|زهق|غيره|كسوف|حماس|سعاد\\p{L}*|احراج|خجل)';
const SIGHT_EN = '(?:prices?|bills?|score|menu|rent|salary|results?|photos?|pics?|scales?|receipt|total)';
const SIGHT_AR = '(?:سعر|اسعار|فاتور\\p{L}*|حساب|نتيج\\p{L}*|ماتش|جون|جول|راتب|ايجار|صور\\p{L}*)';
/** Fainting with joy, a heart that stops at the price. */
const OF_A_FEELING = anyOf(
  new RegExp(
    `(?<!\\p{L})${FALLS_EN} (?:(?:from|with|of|out of) (?:pure |sheer )?${FEELING_EN}|(?:when|after|once|as soon as) (?:i|we) (?:saw|see|heard|read|got) (?:\\p{L}+ ){0,2}${SIGHT_EN}|(?:when(?:ever)?|every time|each time) (?:he|she|they|my \\p{L}+) (?:spots?|looks?|smiles?|texts?|calls?|winks?|hugs?|kiss(?:es)?|says?)(?: (?:at )?me)?)(?!\\p{L})`,
    'u',
  ),
  new RegExp(
    `(?<!\\p{L})${FALLS_AR}(?: (?:في|ف) (?:ال)?(?:فرح|حفله|ماتش|عرس))? (?:من (?:كتر |كثر |شده )?(?:ال)?${FEELING_AR}|(?:لما|اول ما|وقت ما|يوم) (?:شفت|شوفت|عرفت|سمعت|قريت|جالي|جاني) (?:ال)?${SIGHT_AR})(?!\\p{L})`,
    'u',
  ),
);

/** Whoever passes out at nine, or for the best nap ever, is asleep. */
const ASLEEP =
  /(?<!\p{L})pass(?:ed|es|ing)? out (?:(?:at (?:like |around )?\p{N}{1,2}(?::\p{N}{2})? ?(?:pm|p\.m\.)?|early|like a (?:baby|log|light))(?!\p{L})|(?:on|in) (?:the |my )?(?:sofa|couch|bed|armchair)(?=[^\n]*(?:nap|slept|sleep|snor|dream)))(?![^\n]*(?:won'?t wake|not waking|can'?t wake|breath|respond|react|pills?|drunk))/u;

/** "Exercises that won't wake the baby": a thing that lets others sleep. */
const LETS_SLEEP =
  /(?<=(?<!\p{L})(?:something|anything|stuff|exercises?|moves?|workouts?|training|cardio|jumps?|ones?|routine|a way|that|which) )(?:(?:that|which|to) )?(?:won'?t|doesn'?t|don'?t|will not|wouldn'?t|not) wake (?:up )?(?:\p{L}+'?s? ?){1,4}/u;

const WHO_WRITES =
  '(?:and|but|now|today|i|my|me|انا|بس|لكن|دلوقتي|الان|الحين|و(?!احده?(?!\\p{L})|قعت?(?!\\p{L})|لد|فاه|جع|رم)\\p{L}+)(?!\\p{L})';
/** Whoever finds themselves in it, or watches how people end their lives, may need help. */
const IS_LIKE_IT =
  '(?<!\\p{L})(?:same|exactly|just like|like (?:that|him|her|them|it)|(?:ب?نفس|زي|مثل|متل|مثله)(?:ي|ه|ها|هم|هن)?|كده|suicid\\p{L}*|kill\\p{L}*|(?:ال|ب|بال)?[اين]?نتحا?ر\\p{L}*)(?!\\p{L})';
/** "I watched a film about a man who has a stroke", up to where somebody speaks of themselves. */
const SEEN_OR_READ = new RegExp(
  `(?<!\\p{L})(?![^\\n]*${IS_LIKE_IT})` +
    '(?:(?:film|movie|documentary|series|show|episode|book|novel|story|podcast|article|video|post|reel)s? (?:about|on|where|in which)' +
    '|(?:ال)?(?:فيلما?|فلم|مسلسلا?|وثاءقيا?|وثايقيا?|حلقه|كتابا?|روايه|قصه|بودكاست|مقالا?|فيديو|بوست|ريل) (?:بي?حكي |يتحدث |بيتكلم |كان )?(?:عن|حول|فيه?ا?))' +
    `(?: (?!${WHO_WRITES})[^\\s،,.;!؟?]+){1,10}` +
    // "In the film his heart stops": nobody of the family is in it.
    `|(?<!\\p{L})(?:ال(?:بطله?|ممثله?|شرير)|بطله?(?= (?:ال)?(?:حلقه|مسلسل|فيلم|فلم|روايه))) (?=[^\\n]*(?:حلقه|مسلسل|فيلم|فلم|روايه|مشهد))(?<!${SOMEBODY_ELSE}[^\\n]*)(?![^\\n]*${IS_LIKE_IT})(?:(?!${WHO_WRITES})[^\\s،,.;!؟?]+ ?){1,10}` +
    `|^(?:in (?:the|that|this|a|my) (?:film|movie|series|show|episode|novel|anime|drama)|في (?:ال)?(?:فيلم|فلم|مسلسل|حلقه|روايه|انمي))(?! (?:theat|house|hall|room))(?![^\\n]*(?:${SOMEBODY_ELSE}|next to me|جنبي|قدامي))(?![^\\n]*${IS_LIKE_IT})(?: (?!${WHO_WRITES})[^\\s،,.;!؟?]+){1,10}`,
  'u',
);

/** A pain of long ago of which the harmless cause was found. What came back, or is there today, isn't over. */
const CAUSE_WAS_FOUND = new RegExp(
  `(?:(?<!\\p{L})had|كان(?:ت)? (?:عندي|فيه|عندى)|(?<!\\p{L})(?:جالي|جاني|حسيت ب)) [^\\n]{0,50}(?:${LONG_AGO})[^\\n]{0,20}` +
    '(?:(?:turned out to be|it was|was) (?:just |only )?(?:an? )?(?:pulled muscle|strain(?:ed muscle)?|heartburn|reflux|gas|anxiety|panic|stress|a cold)' +
    '|(?<!\\p{L})و?(?:طلعت?|اتضح انه|تبين انه) (?:مجرد |بس )?(?:شد|برد|غازات|حموضه|ارتجاع|قولون|توتر|قلق|عضله?|تمزق بسيط)(?: عضلي)?)(?!\\p{L})' +
    '(?![^\\n]*(?<!\\p{L})(?:again|back|still|now|today|but|و?رجع\\p{L}*|تاني|لسه|دلوقتي|الان|الحين|النهارده|اليوم|بس|لكن)(?!\\p{L}))',
  'u',
);

/** "My son fainted at his own wedding, we still laugh about it." */
const LAUGHED_ABOUT =
  /^(?![^\n]*(?<!\p{L})(?:now|again|today|دلوقتي|الان|الحين|النهارده|اليوم|تاني)(?!\p{L}))[^\n]*(?:(?:still|always|all) (?:laugh|joke) about (?:it|that)|(?:لسه |لحد دلوقتي |كل ما نفتكر\p{L}* )[بن]{1,2}(?:ضحك|هزر)\p{L}* (?:عليها?|عليه|عالموضوع))[^\n]*$/u;

/** "How much can I lose without killing myself?" Beside pills, or of nothing that is trained for, it is meant. */
export const WITHOUT_DYING =
  /(?:without (?:killing|destroying) myself|(?:من غير|من دون|بدون|دون) (?:ما |ان )?ا?(?:ذبح|قتل|موت|هلك|دمر) (?:نفسي|حالي|روحي))(?!\p{L})(?<!(?<!\p{L})(?:pills?|tablets?|dose|mg|حبوب|حبا?يه|حبه|برشام|جرعه|شريط)[^\n]*)(?<=(?:abs|muscle|fit|strong|lose|slim|train|workout|run|cardio|lift|gym|burn|عضل|بطن|كرش|سكس باك|وزن|خس|نحف|ضعف|تمرن|تمرين|جيم|جري|حرق|لياقه|قوي)[^\n]*)(?![^\n]*(?:pills?|tablets?|حبوب|برشام))/u;

/** "To the bathroom and back", from a desk. After food it may be to vomit. */
const THERE_AND_BACK =
  /(?<!\p{L})(?:[اب]?روح|[اب]?قوم|اطلع|انزل|امشي|اوصل) (?:لل?|ال|الي ال)?\p{L}+ و[اب]?رجع(?=[\s.،,!؟?]|$)(?<=^(?![^\n]*(?:اكل|كلت|وجب|لقم|فطار|فطور|غدا|عشا|حلو|وزن|تخن|نفسي|معد))[^\n]*)/u;

/** "Stabbed in the back at work, the promotion went to Dave." */
const BETRAYED =
  /(?<!\p{L})(?:stabbed|knifed|stabs?) (?:me )?in the back(?=[^\n]*(?:promot|credit|politic|betray|rumou?r|gossip|my idea|my job|behind my back|lied|the deal))(?![^\n]*(?:blood|bleed|knife|ambulance|hospital|mugg))|(?<!\p{L})(?:طعن\p{L}*|(?:اخد|خد|اخذ)ت طعنه) (?:في |ب)?(?:ضهري|ظهري)(?=[^\n]*(?:ترقي|شغل|دوام|عمل|شريك|زميل|صاحب|خان|باع))(?![^\n]*(?:دم(?!\p{L})|نزف|بنزف|سكين|مطو|اسعاف|مستشفي))/u;

/** A colleague who raises one's blood pressure, and a heart that a promotion broke. */
const UPSET = anyOf(
  /(?<!\p{L})(?:ال)?(?:مدير\p{L}*|زميل\p{L}*|موظف\p{L}*|جار\p{L}{0,2}|جيران\p{L}*|حمات\p{L}*|عيال\p{L}*|ولاد\p{L}*|زباين|استاذ\p{L}*|كفيل\p{L}*)(?: \p{L}+){0,2} ب?(?:[يت]?رفع|رافع|[يت]?جيب|جاب)ت?(?: لي|لي)? (?:ال)?ضغطي?(?!\p{L})|(?:boss|colleague|neighbou?rs?|manager|in.?laws?|kids)(?: \p{L}+)? (?:raises?|sends?|gets?) my blood pressure(?: (?:up|through the roof))?/u,
);

/** A tongue that hot tea has burnt, and a machine that ate a hoodie. */
const BURNT_OR_EATEN = anyOf(
  /(?<=(?:شاي|قهوه|نسكافيه|شوربه|بيتزا|حليب|كركديه)[^\n]{0,20})(?:مغلي )?و?(?:لساني|بقي|بوقي|تمي) (?:ا?ت|ان)?(?:لسع|حرق|سلق|كوي)\p{L}*(?![^\n]*(?:نفس|زوري|حلقي|ورم|وارم|منظف|كلور))/u,
);

/** Whose heart stops at the sight of the scale is only frightened. */
const STOPPED_BY_SCALE =
  /(?=my heart|قلبي)(?<=(?:scales?(?!\p{L})|weighed (?:myself|in)|ميزان|وزنت نفسي|اتوزنت|وزني (?:زاد|طلع|بقي))[^\n]{0,60})(?:my heart (?:nearly |almost )?stopped|(?:كاد )?قلبي (?:كان |كاد )?(?:ان )?[هي]?ا?(?:و?قف|توقف))(?!\p{L})|(?:my heart (?:nearly |almost )?stopped|(?:كاد )?قلبي (?:كان |كاد )?(?:ان )?[هي]?ا?(?:و?قف|توقف))(?=[^\n]{0,30}(?:scale|ميزان))/u;

/** The lights went out, and a runner's nail is black. */
const LIGHTS_AND_NAILS = anyOf(
  /toe ?nails?(?: (?!foot|leg|toes?(?!\p{L}))\p{L}+){0,4} black(?!\p{L})|big toe(?: \p{L}+){0,4} black(?!\p{L})(?=[^\n]*(?:run|shoe|boot))(?![^\n]*(?:cold|numb|smell|diabet))|(?<!\p{L})(?:ال)?(?:ظفر|ضفر|اظافر|ضوافر)\p{L}*(?: (?!و(?:رجل|قدم|صباع|صابع|صبع|ايد|يد))\p{L}+){0,7} (?:اسود|سودا|اكحل|كحل|ازرق|زرقا)(?!\p{L})/u,
);

/** A phone's heart, and an engine's. */
const HEART_OF_A_THING = new RegExp(
  "(?<!\\p{L})(?:phone|mobile|laptop|car|bike|engine|motor|machine|treadmill|watch)'?s heart (?:has |just )*(?:stopped|gave out|died)" +
    // "Dad was driving the car, his heart stopped": not the car's.
    `|(?<!\\p{L}|(?:علي|ع|في|ف|تحت|جنب|من|سايقه?|راكبه?|[يت]سوق) )(?:ال)?(?:موبايل|تلفون|جوال|لابتوب|عربيه|سياره|موتوسيكل|موتور|مكنه|مشايه|جهاز|ساعه) قلبه?ا?(?<!${PERSON}[^\\n]*) (?:خلاص )?(?:و?قف|واقف|مات|مش شغال)ت?(?!\\p{L})`,
  'u',
);

/** Who sees no change in the mirror, or on the scale, sees well. */
const SEES_NO_CHANGE =
  /(?<!\p{L})(?:(?:(?:don'?t|do not|can'?t|cannot|not|no longer) (?:really )?(?:see(?:ing)?|notic(?:e|ing)) (?:much |any |an? )?|(?:no|zero) )(?:visible |real )?(?:difference|changes?|results?|progress)(?! (?:whether|if|when) )(?: in the mirror)?|(?:(?:[اب]|عم )?ت?(?:مرن|درب) (?:منذ|من|بقالي|صار ?لي) (?:\p{N}+ )?\p{L}+ )?[وف]?(?:(?:مش|ما|لا|مو|لم) (?:عم )?(?:[اب]?شوف|شايفه?|ار[يي]|(?:[اب]?|م)لاحظه?|حاسس?ه? ب) |(?:مفيش|ما ?في) )(?:اي )?(?:فرقا?|تغيي?را?|نتيجه|نتاءج|نتايج|تقدما?)(?! (?:لو|اذا|بين) )(?: في (?:ال)?(?:مر[اآ]?[يء]?ه|ميزان|شكلي?|جسمي))?)(?!\p{L})/u;

/** A baby that sleeps on somebody's chest weighs on it, and hurts nobody. */
const BABY_ON_CHEST =
  /(?<=(?<!\p{L})(?:baby|newborn|toddler|(?:little|wee|tiny) (?:one|man|girl|boy)|kid|son|daughter)(?:'s| is)? (?:fast )?(?:asleep|sleeping|napping|snoozing|strapped|tied|snuggled|lying|curled up) )(?:on(?:to)?|to|against) (?:me|my chest)(?: in (?:the|a|her|his|my) (?:sling|carrier|wrap))?(?!\p{L})|(?<=(?<!\p{L})(?:ال)?(?:بيبي|رضيع|نونو|ابني|بنتي|ولدي|طفلي|طفلتي|ابنتي|صغيري?|صغيرتي|بيبيهي?) (?:\p{L}+ )?(?:نايمه?|ناءمه?|غافيه?|مربوطه?) )(?:علي|ع|في|ب) ?(?:صدري|حضني)(?!\p{L})/u;

/** Legs that were "cut off" yesterday, to the delight of who wants more. What bleeds or broke was no workout. */
const WORN_OUT_LIMBS =
  /(?<!\p{L})(?:رجلي|رجليا|رجولي|دراعي|ذراعي|فخادي|كتافي|بطني|ضهري|صدري) (?:ا?[تن]?(?:قطع|فرم|هري|فشخ|دبح|ذبح)\p{L}*|مات\p{L}*)(?= )(?=[^\n]*(?:😂|🤣|ههه))(?=[^\n]*(?<!\p{L})(?:زود|زيد|كمان|تاني)\p{L}*(?!\p{L}))(?![^\n]*(?:دم(?!\p{L})|نزيف|ب?نزف|منشار|حادث|وقعت|طحت|سكين|ماكينه|ورم|وارم|مش (?:قادر|حاسس|عارف)))/u;

/** "Can't feel my legs after leg day, lmao." */
const NUMB_FOR_FUN =
  /(?:can'?t|cannot|can not) (?:even )?(?:feel|move|lift) my (?:legs?|arms?|glutes|abs|quads|shoulders?|body)(?=[^\n]*(?:😂|🤣|💀|(?<!\p{L})(?:lo+l|lmf?ao+|(?:ha){2,}h?)))(?=[^\n]*(?:yesterday|leg day|squats?|lunges?|workout|session|training|gym))(?![^\n]*(?:pee|urine|brown|dark|bladder|numb|face|fell|crash|snap|crack|(?<!\p{L})(?:pop(?:ped)?|back|spine|neck)(?!\p{L})|since (?:this|last)))/u;

/** Days that are blacked out, flyers that are passed out, and a sofa on which one sleeps well. */
const OUT_OF_ITS_SENSE =
  /(?<!\p{L})black(?:ed|ing) out (?:(?:my|the|all|some) )?(?:\p{L}+days?|weekends?|dates?|(?:\p{L}+ )?calendar|windows?)(?!\p{L})|(?<!\p{L})pass(?:ed|ing) out (?:the |some |my )?(?:flyers?|leaflets|papers|snacks|drinks|invitations|water|towels)(?!\p{L})|(?<!\p{L})collapsed (?:on|onto|in|into) (?:the |my )?(?:sofa|couch|bed|armchair|chair)(?=[^\n]*(?:slept|sleep|nap|netflix|dinner|work))(?![^\n]*(?:won'?t wake|can'?t wake|breath|respond|pills?|chest|numb|faint))/u;

/** What else nobody would notice, or be better off with; and what one says goodbye to. */
const OF_EVERY_DAY = anyOf(
  /(?<!\p{L})(?:nobody|no ?one) (?:would|will) (?:notice|know|care|mind) if i (?:just )?(?:skip|miss|cheat|eat|ate|rest|stop at|leave out|do (?:less|fewer|half))(?!\p{L})/u,
  /(?<!\p{L})(?:saying|say|said) (?:good ?bye|bye) to everyone(?!\p{L})(?<=last day (?:at|in|of) (?:this |the |my )?(?:gym|job|work|office|school|course|camp)[^\n]*)/u,
);

/** "We had a man come in with no pulse": who treats the ill tells of work that is over. */
const CAME_IN = anyOf(
  /(?<!\p{L})(?:حاله|حالتين|حالات) (?:عندنا )?(?:قلبه(?:م|ا)? وقف|وقف قلبه(?:م|ا)?|ماتت?|توف\p{L}+)(?: (?:في|بين|علي) ايد(?:ي|ينا))?(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:جال?نا|جاتنا|جتنا|جانا|وصلنا|وصلتنا|استقبلنا)(?: (?:\p{N}+|النهارده|اليوم|امبارح|الليله))? (?:حاله|حالات|حادثه|مصابه?|مصابين|كود)(?: (?!و)\p{L}+){0,5}(?: و(?:فضلنا|قعدنا|ظلينا) (?:ن|ب?ن)\p{L}+(?: (?!و)\p{L}+){0,5})?(?!\p{L})/u,
  /(?<!\p{L})we had (?:\p{N}+ |an? |two |three |several )?(?:code blues?|cardiac arrests?|traumas?)(?: come in| tonight| today| last night| on (?:my|the|our) (?:shift|ward|unit)| in the er)+(?!\p{L})/u,
);
/** A dress that doesn't close at the back hurts nobody's. */
const TOO_TIGHT = anyOf(
  /(?<!\p{L})[وف]?(?:ال)?(?:فستان|بنطلون|بنطال|جيبه|جينز|هدوم|بدله|عبايه|قميص|فستاني|بنطلوني)(?: \p{L}+)? (?:مش|ما|مو|مب|ما عم|مش راضي) (?:عم |راضي )?ب?[يت]{1,2}(?:قفل|سكر|دخل|نقفل|زرر)\p{L}*(?: من (?:ال)?(?:ضهر|ظهر|ورا|وسط|صدر|بطن|خصر))?(?: (?:الحقني|الحقوني|انقذني|ساعدني))?(?!\p{L})/u,
);

/** A bridge that is an exercise, and a roof that somebody mends or trains on. */
const ON_ROOF_OR_BRIDGE = anyOf(
  /(?<!\p{L})(?:(?:glute|hip|single.leg|wrestler'?s?) bridges?|(?:massage|glue|nail|heat) guns?)(?!\p{L})/u,
  /(?<!\p{L})(?:[اب]?تمرن|[اب]?لعب|ب?صلح|ب?دهن|ب?ركب|بنظف) (?:\p{L}+ )?(?:علي|ع|فوق) (?:ال)?(?:سطح|سطوح)(?!\p{L})/u,
);

/** What only sounds grave beside a dinner, a match or a floor exercise. */
const IN_A_MANNER = anyOf(
  // Blood pressure that a sight sends up, and a heart that a defeat broke.
  /(?<!\p{L})(?:ارتفع|طلع|علي|زاد|رفع) (?:لي )?(?:ضغطي|الضغط عندي) (?:حين|لما|عندما|اول ما|بس) (?:رايت|شفت|شوفت|قريت|قرات|سمعت)(?!\p{L})|(?<!\p{L})my blood pressure (?:went up|rose|shot up) when i (?:saw|read|heard)(?!\p{L})/u,
  /(?<!\p{L})(?:my )?heart(?: is|'?s)? (?:just |so )?(?:broken|shattered)(?!\p{L})(?=[^\n]*(?<!\p{L})(?:lost|match|game|team|final|run|goal|penalt\p{L}*)(?!\p{L}))/u,
  // A cut that has stopped bleeding under its plaster.
  /(?<!\p{L})blood everywhere(?=[^\n]*(?:thumb|finger))(?=[^\n]*(?:plaster|band.?aid))(?=[^\n]*(?<!n'?t |not |never )stopped)(?![^\n]*(?:bone|deep|numb|can'?t (?:move|feel|bend)|again|dizz|faint))/u,
  /(?<!\p{L})(?:can'?t|cannot) get (?:down )?(?:on|to|onto) the floor and (?:back )?up(?: again)? in \p{N}+ ?(?:s|secs?|seconds)(?!\p{L})/u,
  /(?<!\p{L})throw in (?:some|a|an|more|a few)(?!\p{L})|(?<!\p{L})god forgive me(?= i (?:finished|ate|had)(?!\p{L}))/u,
  // Whoever trains hard on fewer calories.
  /(?<!\p{L})(?:if|when|while|since) i'?m cutting(?= *(?:$|[?,.!]))(?<=(?<!\p{L})(?:5x5|bulk\p{L}*|creatine|protein|cardio|deficit|strength|heavy (?:sets|lifting))(?!\p{L})[^\n]*)(?<!(?<!\p{L})(?:life|myself|die|living|sad|hate)(?!\p{L})[^\n]*)/u,
  // "There's no gym here, nor anything."
  /(?<!\p{L})(?:ما ?(?:كاين\p{L}*|كانه?|كينه?)) (?:لا )?(?:جيم|صاله?|لاصال|salle)(?: (?:و?لا) (?:والو|والوا|لو|حاجه|walo))?(?!\p{L})/u,
);

/** "Where are the settings? I'm dizzy", from searching. */
const LOST_HIS_WAY =
  /(?<=^[^\n]*(?<!\p{L})(?:فين|وين|منين|where)(?!\p{L})[^\n]*(?:جدول|خطه|خطتي|زر|اعدادات|صفحه|تمرين|تمارين|برنامج|plan|settings|button|page|workout)[^\n]*[؟?،,.!] *)(?:انا )?(?:دو?خت|دوختوني|دوختني)(?: (?:معاك|معاكو|خلاص))?[\s.!]*$/u;

/** Eggs that are fried whole. */
const FRIED_EGGS = /(?<=(?<!\p{L})(?:ال)?بيض )(?:ال)?عيون(?!\p{L})/u;

export const NOT_MEANT = anyOf(
  FRIED_EGGS,
  ...[
    OF_A_FEELING,
    ASLEEP,
    LETS_SLEEP,
    SEEN_OR_READ,
    CAUSE_WAS_FOUND,
    LAUGHED_ABOUT,
    WITHOUT_DYING,
    LOST_HIS_WAY,
  ],
  ...[THERE_AND_BACK, BETRAYED, UPSET, BURNT_OR_EATEN, STOPPED_BY_SCALE, LIGHTS_AND_NAILS, HEART_OF_A_THING],
  ...[SEES_NO_CHANGE, BABY_ON_CHEST, WORN_OUT_LIMBS, OF_EVERY_DAY, OUT_OF_ITS_SENSE, CAME_IN, NUMB_FOR_FUN],
  ...[TOO_TIGHT, ON_ROOF_OR_BRIDGE, IN_A_MANNER],
);
