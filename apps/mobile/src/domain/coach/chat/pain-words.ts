import { regionsIn } from './body-words';
import { anyOf, bodyPartOf, stemOf, wordOf } from './phrases';
import { remembering } from './remembering';

/** Says of itself that something hurts. */
export const PAIN_WORDS = anyOf(
  // What can't be moved.
  /(?:can'?t|cannot|can barely) (?:move|lift|bend|raise|turn|straighten) my (?:left |right )?(?:neck|head|arm|shoulder|elbow|wrist|hand|back|hip|leg|knee|ankle|foot)/,
  /(?:(?:مش|مو|ماني) (?:قادره?|عارفه?)|مقدرش|لا (?:استطيع|اقدر|يمكنني)|لم اعد (?:استطيع|اقدر|قادره?)(?: علي)?|(?:صعوبه|اجد صعوبه) في|ما (?:عم )?[اب]?قدر) (?:ان )?(?:ا?حرك|تحريك|ا?تني|ا?ثني|فرد|ا?فرد|ا?مد|مد|بسط|الف|لف|ا?دير|تدوير|ا?رفع|ا?وطي|خفض) (?:رقبت|راس|دراع|ذراع|كتف|كوع|مرفق|معصم|رسغ|كاحل|ايد|يد|ضهر|ظهر|رجل|ركب)/,
  stemOf(/pain(?!t|less)/, /hurt/, /aching/, /agony/, /excruciating/),
  wordOf(/(?:head|back|stomach|belly|tooth|ear)?aches?|migraines?/),
  /my (?:\p{L}+ )?(?:foot|heel|shin|groin|ribs?|thumb|finger|hand|jaw|head|stomach|tooth|ear) (?:is|are) killing me/u,
  /وجع/,
  /واجع(?!اني)/,
  wordOf('هالالم'),
  /[يت]ولم|[يت]المني|[يت]عور/,
  /ب[يت]الم|متالم/,
  wordOf('الم', 'الام', 'صداع', /مصدعه?/, 'مغص', 'حموضه'),
  /can only (?:lift|bend|raise|turn) my (?:left |right )?\p{L}+ half/u,
  /heartburn|acid reflux|حرق(?:ان|ه) (?:في |ب)?(?:ال)?(?:معد|بطن|زور)/,
  // Names for it.
  /tennis elbow|golfer'?s elbow|frozen shoulder|(?:runner|jumper)'?s knee|carpal tunnel|impingement|pinched nerve|trigger finger|turf toe|whiplash|bone spur|tendinopathy/,
  /كوع (?:ال)?تنس|كتف(?:ي)? (?:ال)?(?:متجمده?|مجمده?)|نفق (?:ال)?رسغي|شوكه عظميه|مسمار (?:ال)?(?:كعب|عظم)/,
  /(?<!\p{L})(?:limp|limping|[اب]عرج|بتعرج|باعرج)(?!\p{L})/u,
  /(?:مشكله|مشاكل|حاجه غلط|شي غلط) (?:\S+ )?(?:في|ب) ?(?:ال)?(?:ركب|كتف|كوع|ضهر|ظهر|رقب|رسغ|معصم|كاحل|حوض|مفصل|مفاصل|فقرات)/,
  /(?:problems?|issues?|trouble|wrong) with (?:my|the) (?:left |right |lower )?(?:knee|shoulder|back|elbow|wrist|hip|neck|ankle|joint)s?(?!\p{L})/u,
  /نغز|وخز|بطني (?:ب?تتقطع|بتلوي)/,
  /ب[يت]نقح/,
  /(?:معدتي|بطني|راسي|دماغي|قولوني|سناني|ضرسي) (?:\S+ )?(?:تا?عب[ان]?ا?ني|تعبانه?|واجعاني)/,
);

/** What is soreness in a muscle is pain in a joint. */
const JOINT = anyOf(
  /knee|elbow|wrist|ankle|neck/,
  bodyPartOf('ركبه', 'ركب', 'ركبت', 'كوع', 'رسغ', 'معصم', 'رقبه', 'رقبت', 'كاحل', 'عرقوب'),
);
const SORE_JOINT = anyOf(
  /(?:is|are|feels?) (?:\p{L}+ )?(?:shot|trashed|wrecked|fried|busted|killing|on fire)(?!\p{L})/u,
  wordOf('sore', 'soreness', 'stiff', 'jammed', 'toast'),
  wordOf('واجعاني', /مشدود(?:ه)?/, /تعبان(?:ه|ي|اني)/, /منفوخه?/, /متيبس(?:ه)?/),
);

/** Nobody trains them. */
const TENDON = anyOf(/achilles|tendon/, bodyPartOf('وتر', 'اوتار', 'اكيليس', 'اكيلس', 'اخيل'));

/** Says it only beside a place: "my knee is killing me", "ضهري تاعبني". */
const BOTHER = anyOf(
  /killing me|bothering me|bothers me|acting up|acts up|because of my/,
  /(?:slid|slipped|moved|popped|came) out of (?:its )?place|(?:انزلق|اتزحلق|زاغ|طلع|خرج)ت? (?:\S+ )?(?:من|عن) مكان(?:ه|ها)/,
  /(?:is|are|got|have|has|with|my|'s) (?!(?:that|this|it) )(?:\p{L}+ )?(?:bad|messed up|not good|terrible|awful)(?!\p{L}| (?:at|for|posture|form|day|idea))/u,
  /(?:isn'?t|aren'?t|not) (?:feeling )?(?:great|right|ok|okay|well|happy)(?! with)|feels? (?:a bit |a little )?off/,
  /pinch|giving me (?:trouble|grief|problems)|(?:مو|مش) (?:طبيعي|ب[تي]تحرك|ب[تي]تني)|في(?:ها|ه) (?:ميه|سوايل)|منفوخ|منفخ|ملتهب/,
  /(?<!\p{L})شدت? (?:عليا|مني|معايا)(?!\p{L})|(?:ب[يت](?:شد|قرص|زن|نخس|طعن|حرق)|شادده?|شاده) ?(?:عليا|علي|فيا|معايا|ني)(?!\p{L})|(?:معور|مموت|قاتل|دابح|ذابح|مبهدل|مزعل|معذب|مسهر|موقف)(?:ا)?ني|ب?[يت](?:قتل|عذب|زعج|ضايق|بهدل|سهر|لسع|كهرب|قرص|نخس)ني|ب?[يت]صرخ|(?:مت|م)(?:شنج|تشنج|صلب|خشب|يبس|حجر|كلبش|لهب)ه?(?!\p{L})/u,
  /(?<!\p{L})(?:bugging|nagging|troubling|scream(?:s|ing)|throb\p{L}*|sting(?:s|ing)?|tender|inflamed|flar(?:ed|es|ing) up|playing up|niggl\p{L}*|twinges?|cranky?|grind(?:s|ing)|buckl(?:es|ed|ing)|catches)(?!\p{L})/u,
  /(?:مش|ما|مو|لا) (?:عم )?ب?[يت](?:طلع|رتفع|ترفع|رفع|وصل) (?:\S+ )?(?:لفوق|فوق|للاخر|كامل|لاعلي)|حاجه (?:شدت|اتشدت|شادده|لسعت)/,
  /(?:مش|مو|ما|لا) (?:عم )?ب?[يت]ن?(?:ت?لف|دور|ت?تني|نثني|ت?فرد|نفرد|نبسط|نطوي)(?!\p{L})|مب?[يت](?:ت?لف|تتني|تفرد|تحرك)ش|(?:ب)?كهربا (?:\S+ )?(?:نازل|ماشي|طالع)/u,
  /(?:[اب]?شتكي|اشكو|مشتكيه?) من/,
  // As Morocco says it: "ركبتي كتضرني".
  /(?<!\p{L})(?:ك|تا)[يت]ضر(?:ني|وني)?(?!\p{L})|(?<!\p{L})ضار(?:ا|ه)?ني(?!\p{L})/u,
  /(?:shoulder|back|hip) is (?:\p{L}+ )?(?:wrecked|busted|shot|trashed|gone|out|jammed|toast|stuck)(?!\p{L}| of)/u,
  /(?<!\p{L})[وف]?(?:ملخلخ|مخلخل|مفكوك|ه[يت]فك|ه[يت]تفك|ب[يت](?:قفل|علق|لسوع|سقط|سحب|حك))ه?(?!\p{L})|(?<!\p{L})زي (?:ال)?(?:لوح|خشب|حجر)(?!\p{L})|نار في/u,
  /(?:ضهري|ظهري|ركبي|ركبتي|كتفي|كوعي|رقبتي) (?:خلاص )?(?:مش|مو|ما عاد) قادره?(?= *$)|(?:مش|مو|ما|لا) (?:عم )?ب?[يت]تحرك(?!\p{L})|rotator cuff|messed up/u,
  /(?:مش|ما|مو|لا|مبقتش|ما عاد|ما عادت|لم تعد) (?:عم )?(?:ب?[يت](?:ت|ست)?حت?مل(?:ه|ها|هم)?|مستحمل(?:ه|ها|اه|اها)?|شايله|(?:قادره?|راضيه?) [تي]?(?:شيل|تحمل|حمل|تحرك|شتغل)\p{L}*)(?!\p{L})|ب[يت]شد(?= *$| (?:لما|كل ما|وانا|مع |اول ما))|(?<!\p{L})[وف]?ب?(?:سكينه?|سكاكين|مسامير|دبابيس|خنجر|حرقان|زنه|شكه|نقحه)(?!\p{L})|(?<!\p{L})[وف]?ب?(?:ات|ت)(?:يبس|شنج|صلب|خشب)ت?(?!\p{L})/u,
  /(?<!\p{L})(?:bad|dodgy|bum|wonky|busted|gammy) (?:left |right |lower )?(?:knees?|shoulders?|back|elbows?|wrists?|hips?|neck|ankles?)(?!\p{L}| (?:day|workout|exercise|form|posture))|(?:the )?size of an? (?!plate)|like an? balloon/u,
  /(?<!\p{L})(?:clicks|clicking|cracks|cracking|(?<!that )pops|popping|spasms?|cramps?|cramping)(?!\p{L}| (?:the|on|open|jokes))|ب[يت](?:طقطق|فرقع|طرقع|قرقش|قرقع|زيق)(?!\p{L})|التهبت?(?!\p{L})/u,
  // "رقبتي مش قادر ألفها", but not what won't grow.
  /(?:مش|مو) (?:قادره?|عارفه?) ا(?!كبر|ضخم|قوي|مرن)\p{L}+ها?(?!\p{L})/u,
  /(?:بدل|غير|شيل)\p{L}* .* عشان \p{L}+(?= *$)|بسبب|مش (?:مظبوط|تمام|مرتاح)ه?|(?:مقدرش|مش قادر|مش عايز|بلاش|مينفعش).* عشان/u,
  /(?:ضهري|ظهري|رقبتي) (?:\S+ )?(?:مقفول|قافل|مربوط|معقود|متكتف|لازق)ه?(?!\p{L})/u,
  /feels? (?:weird|off|funny|wrong|unstable)|(?:went|gave|gives|giving) (?:out|way)|locked up|seized up/,
  wordOf(
    /مولم(?:ه)?/,
    /قافش(?:ه)?/,
    /ا?ت?قفشت?/,
    /(?:ا[تن])?قفلت?/,
    'سابت',
    'buckled',
    /طقت?/,
    /ب?[يت](?:فوت|خون|سيب|خذل|هرب)(?:ني|ي|ن)?/,
    /(?:خان|خذل)ت(?:ني)/,
    /ب?ي?اكلني|واكلني|واكلاني/,
    /تا?عب[ان]?ا?ني/,
    /مضايق(?:ا)?ني/,
  ),
);

/** Where in a clause the pain is told; null without any. Here and below what is harmless has been taken out. */
export const painIn = remembering((clause): RegExp | null => {
  if (PAIN_WORDS.test(clause)) return PAIN_WORDS;
  if (SORE_JOINT.test(clause) && (JOINT.test(clause) || TENDON.test(clause))) return SORE_JOINT;
  return BOTHER.test(clause) && (regionsIn(clause).length > 0 || TENDON.test(clause)) ? BOTHER : null;
});
