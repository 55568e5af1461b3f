/*
 * Describes in patterns how people tell of loss, shame or discouragement, in English and Arabic.
 * SORROWS pairs the name of a sorrow with a Sign: what it is about under `of`, in some rows a
 * second pattern under `is`, and exceptions under `unless`. The word lists at the top are the
 * shared parts of those signs; taken alone they are too common to mean anything sad. A name may
 * come back further down with another sign, as "food" and "remarks" do. Since the first fitting
 * row holds, moving a row can change which sorrow a message counts as.
 */
import type { Sign } from './danger/signs';
import { anyOf } from './phrases';
import { SOMEBODY_ELSE } from './somebody-else';

/** What people tell with shame or sorrow, and that no table of dangers knows. */
export type Sorrow =
  | 'grief'
  | 'parting'
  | 'fasting'
  | 'noFood'
  | 'food'
  | 'comfortFood'
  | 'remarks'
  | 'watched'
  | 'scale'
  | 'body'
  | 'discouraged'
  | 'low'
  | 'gymMoney'
  | 'lonely';

/**
 * Food as a topic, which says nothing sad until GUILT stands beside it in the "food" row: "i ate
 * pizza and i feel so guilty" has "ate" here and "guilty" there. The borders on both sides keep
 * "eat" from being found inside "great". They also mean that an ending must be written out, as in
 * "cakes?" for one cake or several. The Arabic half allows a leading و or ف and then an article or
 * preposition, so والبيتزا is read as و, ال and بيتزا.
 */
const FOOD = anyOf(
  /(?<!\p{L})(?:eat|eating|ate|eaten|food|pizza|cakes?|burgers?|chocolate|sweets?|candy|chips|fries|ice cream|cookies?|dessert|donuts?|junk|snacks?|dinner|lunch|breakfast|meal|diet|calories)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ال|ب|لل)?(?:[اب]?اكل|اكلت|كلت|اكله|بيتزا|كنافه|بسبوسه|قطايف|حلويات|حلو|شوكولاته?|كيك|تورته|برجر|شيبسي|ايس كريم|كشري|محشي|فته|كحك|كعك|بسكوت|شاورما|وجبات|وجبه|عشا|عشاء|غدا|غداء|فطار|دايت|رجيم|حميه|سعرات)(?!\p{L})/u,
);
/**
 * Regret, in words that may be about anything: "ruined" or "blew" count because of what stands
 * beside them. The "food" row sets them next to FOOD, so "i blew my diet" fits, and the "fasting"
 * row sets them next to a broken fast. That row comes earlier, so "broke my fast with pizza and
 * regret it" is about fasting although the "food" row would fit too. Weak words such as "bad" or
 * "sad" need "feel", "feeling" or "felt" before them, so "bad pizza" tells no guilt. Denials like
 * "not guilty" contain these words as well and are handled by `unless` in the "food" row.
 */
const GUILT = anyOf(
  /(?<!\p{L})(?:guilt\p{L}*|asham\p{L}*|disgust\p{L}*|regret\p{L}*|gross|a pig|(?:feel|feeling|felt) (?:so |really |very )?(?:bad|awful|terrible|horrible|sad|fat|like crap|like shit)|sad about|(?:hate|mad at|angry at|disappointed in) my ?self|(?:couldn'?t|could not|can'?t) (?:resist|control my ?self|help my ?self)|ruined|blew|blown|messed up|screwed up|cheated on)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ب?ال?(?:ذنب|ندم)|ندمانه?|ندمت|ب?(?:ت)?انيب (?:ال)?ضمير|ضميري|(?:زعلانه?|متضايقه?|مضايقه?|قرفانه?|مقروفه?|مكسوفه?|خجلانه?|محبطه?|مخنوقه?) (?:من نفسي|جدا|اوي|قوي)|لخبطت|خربطت|بوظت|بوظ|خربت|ضيعت|ما ?قدرتش (?:امسك|اقاوم)(?: نفسي)?|مقدرتش (?:امسك|اقاوم)(?: نفسي)?|ما قدرت (?:امسك|اقاوم)(?: نفسي)?|لم استطع (?:المقاومه|ان اقاوم)|زي المفجوع|زي الطور|خلصت (?:ال)?(?:علبه|كيس|باكو|صينيه|تورته|كيلو))(?!\p{L})/u,
);

/**
 * Those whose remarks hurt. SOMEBODY_ELSE brings the single persons, such as "my wife"; the two
 * lists add groups, such as "my family", "everyone" or الناس. Words like "they" and "people" turn
 * up in all sorts of messages, so the "remarks" rows join this list with what those people do:
 * with SAY in one row, with wanting somebody to get thinner in another. In the latter, ماما
 * عايزاني اخس is read as the person, the wanting and the losing, with room for one more word after
 * the person.
 */
const PEOPLE = anyOf(
  new RegExp(`(?<!\\p{L})[وف]?${SOMEBODY_ELSE}`, 'u'),
  /(?<!\p{L})(?:my (?:family|parents|relatives|friends|in ?-?laws|aunts?|classmates|coworkers|ex)|people|everyone|everybody|they|kids|guys)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:اهلي|عيلتي|قرايبي|اصحابي|صحابي|اصدقاءي|زمايلي|زملاءي|الناس|ناس|العيله|حماتي|اخواتي|اقاربي|ربعي|خواتي|عماتي|خالاتي|كلهم|الكل|والدتي|زوجي|حد|ولاد عمي)(?!\p{L})/u,
);
/**
 * Words about looks and weight that others may throw at somebody or that one uses of oneself. They
 * are the `of` of the first "remarks" row, which also wants a person and something said. The
 * borders matter here: without them "fat" would be found in "father" and "cow" in "coworkers", and
 * both of those are people who may be named in the same sentence. Harmless uses remain, since "low
 * fat" fits too. The row's `unless` therefore lists talk of carbs, coffee, progress and praise.
 */
const MY_LOOKS = anyOf(
  /(?<!\p{L})(?:fat|chubby|ugly|thinner|skinnier|slimmer|too (?:thin|skinny|big)|whale|cow|my (?:weight|body|belly|looks|size))(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:تخينه?|تخنت(?:ي)?|تخنانه?|سمينه?|سمنت(?:ي)?|بدينه?|دبه?|دبدوبه?|(?:ال)?(?:بقره|فيل|برميل|خنزير|كنبه)|كرشك|مليانه?|وحشه?|رفيعه?|نحيفه?|عصايه|كرشي|(?:علي |ع )?(?:وزني|جسمي|شكلي))(?!\p{L})/u,
);

/**
 * What people do with their remarks: say, ask, call, think, laugh. The first "remarks" row joins
 * this list with PEOPLE in both orders. After the person up to three words may stand in between,
 * so "everyone at my office says" fits and "everyone at my old office says" doesn't. The other way
 * round it is two, as in "called fat by my family". In الناس بيقولولي اني تخنت the verb is read as
 * بي and قولولي, right after the person, and تخنت is the word from MY_LOOKS. A longer gap would
 * more easily tie a person to a verb that belongs to somebody else.
 */
const SAY = anyOf(
  /(?<!\p{L})(?:say|says|said|saying|asks|asked|tells?|told|telling|calls?|called|calling|think|thinks|make|makes|making|laugh\p{L}*|mock\p{L}*|tease\p{L}*|joke\p{L}*|comment\p{L}*|body ?sham\p{L}*|bull(?:y|ies|ied)|judg\p{L}*)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:بت|بي|ي|ت)?(?:قولي|قولولي|قولوا|قول لي|قال(?:ي|لي|تلي|ولي)|قولون لي|تريق\p{L}*|تمسخر\p{L}*|ضحك\p{L}*|سخر\p{L}*|نتقد\p{L}*|علق\p{L}*|عاير\p{L}*|تنمر\p{L}*|نادو\p{L}*)(?!\p{L})/u,
);

/** In this order: of two that fit, the first holds. */
export const SORROWS: readonly (readonly [Sorrow, Sign])[] = [
  [
    'grief',
    {
      of: anyOf(
        new RegExp(
          `(?<!\\p{L})[وف]?${SOMEBODY_ELSE} (?:\\p{L}+ )?(?:died|passed away|is dead|مات|ماتت|اتوفي|اتوفت|توفي|توفت|توفيت|متوفي)(?!\\p{L}| (?:laughing|من (?:ال)?(?:ضحك|جوع)))`,
          'u',
        ),
        /(?:(?:^|i |we |just |since )lost|death of|funeral of) my (?:\p{L}+ )?(?:dad|father|mom|mum|mother|husband|wife|son|daughter|brother|sister|grandma|grandpa|grandmother|grandfather|friend|baby)(?!\p{L})/u,
        /(?<!\p{L})(?:توفي|توفت|توفيت|مات|ماتت|فقدت|وفاه) (?:ابويا|ابي|بابا|والدي|امي|ماما|والدتي|جوزي|زوجي|مراتي|زوجتي|اخويا|اخي|اختي|ابني|بنتي|جدي|جدتي|صاحبي|صديقي)(?!\p{L})/u,
        /my (?:dog|cat) (?:died|passed away)|(?:كلبي|قطتي) مات/,
        /(?<!\p{L})(?:ال)?(?:زميل|زميلت|جار|جارت)(?:ي|نا)(?: في (?:ال)?شغل)? (?:مات|اتوفي|توفي)ت?(?!\p{L})/u,
      ),
      unless: /years? ago|when i was|من (?:سنين|زمان|\S+ سنين|سنه)|زمان|وانا صغير/u,
    },
  ],
  [
    'gymMoney',
    {
      of: anyOf(/(?<!\p{L})(?:gym|membership|trainer|coach)(?!\p{L})/u, /جيم|نادي|اشتراك|مدرب|كوتش|صاله/),
      is: anyOf(
        /(?:can'?t|cannot|can not|couldn'?t) (?:\p{L}+ )?(?:afford|pay)|(?:no|don'?t have(?: the| any)?|out of|not enough) money|too (?:poor|expensive|pricey) (?:for me)?|i'?m (?:so )?(?:broke|poor)/u,
        /(?:معيش|مفيش|مش معايا|معنديش|ما معي|ما معاي|ما عندي|ماعندي|ليس (?:لدي|معي)|لا املك) (?:\S+ )?(?:فلوس|مصاري|مال|المال|ثمن|تمن|حق)|(?:مش|ما|لا) (?:قادره? |اقدر |استطيع )(?:ا?دفع|اتحمل|علي)|(?:مش هقدر|مقدرش) ادفع|(?:غالي|غاليه) عليا/u,
      ),
    },
  ],
  [
    'parting',
    {
      of: anyOf(
        // Whoever nurses others mourns too.
        /(?<!\p{L})(?:my|our|a|the) patients? (?:just |has |have )?(?:died|passed away|didn'?t make it)(?!\p{L})|lost (?:a|my|our) patient(?!\p{L})|(?<!\p{L})[وف]?(?:ال)?مريضه? (?:عند(?:ي|نا) |في (?:ال)?\p{L}+ )?(?:مات|اتوفي|توفي)ت?(?!\p{L})|(?<!\p{L})[وف]?(?:ماتت?|توفيت?|فقدت|فقدنا) (?:ال)?(?:مريضه?|مريضي|مريضتي)(?!\p{L})/u,
        /(?<!\p{L})(?:(?:got|getting) divorced|my divorce|broke up with (?:my|me)|^we (?:just )?broke up|heart ?broken|(?:he|she|my \p{L}+) (?:left|dumped) me(?= *$|[,.]| (?:last|yesterday|today|and|for))|got (?:fired|laid off)|lost my job|failed my exams?)(?!\p{L})/u,
        /(?<!\p{L})[وف]?(?:اتطلقت|تطلقت|انفصلت عن (?:جوزي|زوجي|مراتي|زوجتي|خطيبي|خطيبتي|حبيبي|حبيبتي)|(?:جوزي|زوجي|مراتي|زوجتي|خطيبي|خطيبتي|حبيبي|حبيبتي) (?:ساب|ترك)ت?ني|اتفسخت خطوبتي|فسخت خطوبتي|اترفدت|اتفصلت من (?:ال)?شغل|اتطردت من (?:ال)?شغل|(?:فقدت|خسرت) (?:وظيفتي|عملي|شغلي)|(?:سقطت|رسبت|فشلت) في (?:ال)?امتحان(?:ات)?)(?!\p{L})/u,
      ),
    },
  ],
  [
    'noFood',
    {
      of: anyOf(
        /(?:no|don'?t have|out of|not enough) money (?:for|to buy) (?:any )?food|can'?t afford (?:to eat|any food)|no food at home and no money|nothing to eat at home/,
        /(?:معيش|مش معايا|مفيش|ما معي|ما عندي) (?:فلوس|مصاري) (?:لل|ا?جيب |ا?شتري |ل)(?:ال)?ا?(?:اكل|كل)(?! (?:ال)?(?:صحي|دايت))|(?:مفيش|ما في|مش لاقيه?) (?:\S+ ){0,2}اكل (?:في (?:ال)?(?:بيت|بيتنا)|عندنا)|مش لاقي(?:ين)? ناكل/,
      ),
      unless: /صحي|دايت|healthy|diet/,
    },
  ],
  // A fast that was broken is no diet.
  [
    'fasting',
    {
      of: /فطرت|كسرت (?:ال)?صيام|broke my fast/,
      is: anyOf(GUILT, /تعبت|دخت|عيان/),
      unless: /(?<!رمضان .*)فطرت (?:علي|فول|بيض)/,
    },
  ],
  [
    'food',
    {
      of: anyOf(
        /(?:undo|make up for|burn off|fix|work off) (?:[\p{L}']+ ){0,3}(?:cheat|binge|pizza|cake|meal|dinner|lunch|food|dessert)(?!\p{L})|(?:ate|eaten) (?:so|too|way too) much[^\n]*(?:run|burn|cardio|fast)(?!\p{L})/u,
        /(?:اعوض|اصلح|احرق|اكفر عن) (?:\S+ ){0,2}(?:اكل(?:ت|ته)?|كلته|كلت|عزومه|بيتزا|كنافه|حلويات|تورته)(?!\p{L})/u,
      ),
    },
  ],
  [
    'food',
    {
      of: FOOD,
      is: GUILT,
      unless: anyOf(
        /how (?:do|can|to)|recipe|taste|app(?!\p{L})|(?:feel|felt) (?:sick|ill)|not (?:sorry|guilty|ashamed)|no regrets?|without (?:the |any )?guilt|have i|how many|log (?:it|that|this)|poison|stomach|مغص|بطني|معدتي|طعم|وصفه|ازاي|التطبيق|مش ندمان|(?:ما |م)ندم|من غير (?:تانيب|ذنب)|كام|حطها|سجل|تمرين النهارده|خطه الاكل/u,
      ),
    },
  ],
  // One meal as a debt that another shall pay.
  [
    'food',
    {
      of: anyOf(
        /(?:won'?t|not going to|not gonna|skip(?:ping)?|no|fast(?:ing)?|starve) (?:\p{L}+ ){0,3}(?:eat|dinner|lunch|breakfast|meals?|food|tomorrow|all day)?|(?:burn|run|work) (?:it |that |this |them )?off/u,
        /(?<!\p{L})[وف]?(?:هصوم|حصوم|صايمه?|راح اصوم|ساصوم|اصوم|مش ه(?:اكل|تعشي|تغدي|فطر)|مش حاكل|ما راح (?:اكل|اتعشي)|لن (?:اكل|اتعشي|اتناول)|هجري|هتمرن|اتمرن|العب|امشي|اجري|اركض)(?!\p{L})/u,
      ),
      is: anyOf(
        /(?:make up for|because|after|since|to burn|burn off|to undo) (?:\p{L}+ ){0,4}(?:ate|eating|cakes?|pizza|burgers?|sweets|chocolate|dessert|that meal|overate|binge)(?!\p{L})/u,
        /(?:عشان|علشان|مشان|لاني|لانني|كي|بعد ما|حتي) (?:\S+ ){0,2}(?:(?:ا?عوض|ا?كفر عن|ا?حرق|اكلت|كلت) (?:\S+ )?)?(?:ال)?(?:بيتزا|كنافه|حلويات|حلو|اكل|اكله|كيك|تورته|برجر|كتير|كثير|كثيرا|عزومه|كحك|بسبوسه|غدا|عشا)\p{L}*/u,
      ),
    },
  ],
  [
    'comfortFood',
    {
      of: anyOf(
        /(?:i )?(?:over)?eat(?:ing)? (?:\p{L}+ ){0,3}(?:when(?:ever)?|because|if) (?:i'?m|i am|i feel|i get) (?:\p{L}+ )?(?:sad|stressed|lonely|upset|bored|anxious|angry|depressed|down)|(?:stress|emotional|comfort) eat(?:ing|er)?|eat my (?:feelings|emotions)/u,
        /(?:امسك|اسيطر علي|اتحكم في) نفسي (?:عن|قدام|مع) (?:ال)?اكل|keep (?:snacking|eating) at night/,
        /(?<!\p{L})[اب]?اكل (?:\S+ ){0,2}(?:لما|كل ما|عشان|اذا|وانا|عندما|من) (?:\S+ )?(?:[اب]زعل|زعلانه?|متضايقه?|مضايقه?|[اب]تضايق|[اب]توتر|متوتره?|حزينه?|[اب]حزن|مخنوقه?|مكتيبه?|زعل|توتر|حزن|وحده|قلق|[اب]قلق)(?!\p{L})/u,
      ),
    },
  ],
  [
    'remarks',
    {
      of: MY_LOOKS,
      is: new RegExp(
        `(?:${PEOPLE.source}) (?:\\S+ ){0,3}(?:${SAY.source})|(?:${SAY.source}) (?:\\S+ ){0,2}(?:${PEOPLE.source})`,
      ),
      unless: anyOf(
        /(?:lost|losing|losing my|look(?:s|ing)? like i(?:'ve)? lost) weight|look (?:slimmer|thinner|smaller)|strong|great|good|proud|doctor|coach|trainer|should i|is it true|gained muscle|how much|happy|where|progress|photo|curve|voice|heard you|burns?|carbs|coffee|make(?:s)? you/u,
        /خسيت|نزلت|حلو|حلوه|جامد|فخور|دكتور|الكوتش|المدرب|مدربي|مبسوط|فرحان|منين|فين|صوت|صور|بيفيد|بتفيد/,
      ),
    },
  ],
  [
    'watched',
    {
      of: anyOf(
        /(?<!\p{L})(?:gym|work ?out|train|exercise)(?!\p{L})/u,
        /جيم|نادي|صاله|اتمرن|التمرين|قدام الناس/,
      ),
      is: anyOf(
        /(?:people|everyone|everybody|guys|they|others|women|men) (?:\p{L}+ )?(?:star(?:e|es|ing)|look(?:ing|s)? at me|laugh\p{L}* at me|judg\p{L}* me)|(?:embarrassed|ashamed|shy|self[- ]conscious|insecure|scared|afraid|intimidated|anxious|nervous) (?:to go|to work ?out|to train|of the|at the|in the|about the)(?! (?:\p{L}+ )?(?:injur|getting hurt|hurt|bench|squat|bar))/u,
        /(?<!\p{L})[وف]?(?:(?:مكسوفه?|خجلانه?|محرجه?)(?! من نفسي)|[اب]تكسف|اتكسفت|[اب]خجل|مستحيه?|استحي|[اب]ستحي|[اب]تحرج|(?:بيبصولي|بيبصوا|يبصوا|يطالعوني|يطالعون|بيتفرجوا|بيتطلعوا) ?(?:عليا|علي|فيا|لي|فيني)?|[بي]*ضحكوا? عليا?|بيتريقوا(?: عليا?)?)(?!\p{L})/u,
      ),
      unless: /منك|ارجع|تمرنتش|تمرنش|صوت|محرج|اسال|الخط|حروف|مكتوب|voice|speak|heard|letters|kivo|كيفو/u,
    },
  ],
  [
    'scale',
    {
      of: anyOf(
        /(?:i |i'?ve )?(?:gained|put on|regained)(?! muscle)|my weight (?:is |has |went )?(?:up|going up|not moving|stuck|gone up|back)|the scale(?: \p{L}+){0,3}/u,
        /(?<!\p{L})(?:وزني (?:\S+ )?(?:زاد|رجع|ثابت|واقف|زايد|بيزيد|طلع|ما ?نزل\p{L}*|مش (?:بينزل|راضي ينزل))|زدت|تخنت|رجعت تخنت|(?:ال)?ميزان (?:\S+ )?(?:زاد|طلع|واقف|ثابت|مش بيتحرك))(?!\p{L})/u,
      ),
      is: anyOf(
        /(?<!\p{L})(?:sad|upset|devastated|depressing|frustrat\p{L}*|disappoint\p{L}*|ashamed|hate (?:it|that)|crushed|heartbroken|feel (?:awful|terrible|bad|horrible|like crap))(?!\p{L})/u,
        /(?<!\p{L})[وف]?(?:زعلانه?|متضايقه?|مضايقه?|مضايقني|محبطه?|محبطني|مخنوقه?|مقهوره?|حزينه?|مكسوفه?|يايسه?|ياءسه?|قهرني)(?!\p{L})/u,
      ),
    },
  ],
  [
    'body',
    {
      of: anyOf(
        /(?:i |^|[,.] ?)(?:really |just )?(?:hate|can'?t stand|am ashamed of|'?m ashamed of) (?:how i look|the way i look|my (?:body|looks|belly|stomach|thighs|arms|legs|reflection|face)|looking (?:at my ?self|in the mirror))|(?:embarrassed|ashamed|self[- ]conscious|insecure) (?:of|about|because of) (?:my (?:\p{L}+ )?(?:body|looks|weight|belly|size|arms|legs)|how i look)|i'?m too (?:fat|big) for (?:the|this|any|that)|makes? me feel (?:ugly|fat|gross)|(?:can'?t|hate to|don'?t want to) (?:look at|see) (?:photos of |pictures of )?my ?self(?! (?:train|do))|cried in the (?:fitting|changing) room|nothing fits me|^i(?:'?m| am| feel| look) (?:so |too |really |just )?(?:fat|ugly|disgusting|gross)(?: and (?:fat|ugly|disgusting|gross|weak))?(?= *$)/u,
        /(?<!\p{L})[وف]?(?:(?:انا )?(?:حاسس|حاسه|بحس|احس|اشعر|شايف|شايفه) (?:ب?اني|نفسي|ان (?:شكلي|جسمي)) (?:تخينه?|وحشه?|سمينه?|بدينه?|قبيحه?)|(?:مكسوفه?|محرجه?|خجلانه?|[اب]تكسف|[اب]تحرج|[اب]خجل|(?:اشعر )?بالخجل|مستحيه?) من (?:شكلي|جسمي|وزني|كرشي)|(?:مش (?:عاجبني|بحب|حابه?|طايقه?)|[اب]كره|كرهت|كارهه?) (?:شكلي|جسمي|كرشي)|مفيش (?:حاجه|لبس|هدوم) (?:علي )?مقاسي|عيطت في (?:ال)?بروفه|(?:هدومي|لبسي|بنطلوني) (?:كلها |كله )?(?:ضاقت?|مبقتش داخله|مش داخله?) .*(?:مخنوقه?|زعلانه?|م?تضايقه?|عيطت)|(?:اتكسفت|[اب]تكسف|مكسوفه?) من (?:ال)?(?:كوتش|مدرب|كابتن)|[اب]كره (?:ا?بص|اشوف نفسي) في (?:ال)?مرايه?)(?!\p{L})/u,
      ),
      // Also "a beast".
      unless:
        /وحش (?:النهارده|اليوم|كاسر)|زود|(?:خلصت|كملت|قفلت|عملت) [^\n]*(?:اني|نفسي) وحش(?!\p{L})|(?:اشيل|ارفع|تقيل|ثقيل|اثقال|اوزان)(?!\p{L})/u,
    },
  ],
  [
    'discouraged',
    {
      of: anyOf(
        /i(?:'?m| am| feel)? (?:\p{L}+ )?(?:so |too |really |just |such a |a )*(?:lazy|failure|loser|useless at this|hopeless at this)(?!\p{L})|(?:i'?ll|i will|i can) never (?:\p{L}+ )?(?:lose|be (?:fit|thin|strong)|get (?:fit|there|in shape))|what'?s wrong with me(?= *$|[,.?!])|(?:i want to|i'?m going to|i'?m about to|gonna|feel like) (?:give up|quit(?:ting)?|giving up)(?= *$|[,.!]| on (?:the gym|my diet|training|this|myself))|^i (?:quit|give up)(?= *$|[,.!])|no (?:results|progress)(?: \p{L}+){0,6} (?:sad|give up|giving up|quit|frustrated|depressing|disappointed)|i always (?:quit|fail|give up)|let you down|back to (?:square one|zero)|(?:everyone|everybody) (?:else )?(?:is )?(?:los(?:es|ing)|lost) weight (?:but|except) me/u,
        /(?<!\p{L})[وف]?(?:انا |حاسس |حاسه |اني )+(?:\S+ )?(?:كسوله?|كسلانه? (?:اوي|جدا|علي طول)|فاشله?|ضعيفه? الاراده|معنديش اراده)(?!\p{L})|(?<!\p{L})(?:معنديش|ماعنديش|ما عندي|مفيش عندي) اراده|(?:عمري ما|مستحيل) (?:ه|راح )?ا?(?:خس|ابقي رياضي|نحف|وصل)(?!\p{L})|(?:مفيش|ما في|لا) (?:اي )?(?:نتيجه|نتايج|فرق|تقدم)(?!\p{L}).*(?:زهقت|يءست|يئست|ياس|محبط|احبط|زعلان|تعبت)|(?<!\p{L})(?:زهقت|محبطه?)(?!\p{L}).*(?:مفيش|ما في) (?:نتيجه|نتايج|فرق|تقدم)|خذلتك|ميووس مني|رجعت (?:لل|ل)?(?:صفر|نقطه الصفر)|(?:مش هقدر|مش قادره?) اكمل (?:ال)?برنامج|(?:خست?|خسوا|نحفوا?|نحفت) (?:\S+ )?(?:وانا (?:لا|لسه)|الا انا)|(?:هستسلم|عايزه? استسلم|نفسي استسلم|استسلمت)(?= *$|[،,.])|كل مره (?:ا|ب)?(?:فشل|بطل|وقف)(?! في (?:ال)?(?:تمرين|حركه)| ال)/u,
      ),
      unless: /remind|فكرني|tired of|bored of|challenge|in everything|everything|كل حاجه في حياتي|life/u,
    },
  ],
  [
    'remarks',
    {
      of: anyOf(
        new RegExp(
          `(?:${PEOPLE.source}) (?:\\S+ )?(?:عا[يو]زني|عا[يو]زاني|يبيني|يبغاني|يريدني|بدو ياني) (?:ا?خس|ا?نحف|ا?ضعف)`,
        ),
        /(?:wants|told|asked) me to (?:lose weight|be thinner|get thin)/,
      ),
      unless: /doctor|coach|trainer|دكتور|مدرب|كوتش/,
    },
  ],
  [
    'remarks',
    {
      of: anyOf(
        /(?<!\p{L})(?:makes?|making|made) fun of me|(?:laugh(?:s|ed|ing)? at|bull(?:y|ies|ied)|mock(?:s|ed|ing)?) me(?!\p{L})/u,
        /(?<!\p{L})[وف]?(?:ب?[يت]|ا)(?:تريق|تمسخر|تنمر|سخر)(?:وا?|ون)? (?:عليا|علي|مني)(?!\p{L})/u,
      ),
      // Who asks what to do if it happens wants an answer.
      unless: /lol|haha|هه|what if|will (?:they|people|anyone|someone)|(?<!\p{L})(?:لو|اذا|هل)(?!\p{L})/u,
    },
  ],
  [
    'lonely',
    {
      of: anyOf(
        /i(?:'?m| am| feel| feel so| feel very|'?m so) (?:so )?(?:lonely|all alone)(?!\p{L})|i feel (?:so |very )?alone(?!\p{L})|i (?:have|have got|'?ve got) (?:no friends|nobody|no one)(?! (?:on|here|in the app|to spot|to train))|(?:nobody|no one) (?:talks to|cares about|likes) me/u,
        /(?<!\p{L})(?:انا |حاسس |حاسه |اني |اشعر )+(?:لوحدي|وحيده?|بالوحده)(?= *$|[،,.]| (?:اوي|جدا|خالص|في الدنيا|و))|محدش (?:بيكلمني(?! في)|بيسال عليا|ب?يفهمني)|(?:معنديش|ما عندي|ماليش|مليش) (?:اصحاب|صحاب|اصدقاء|حد)(?= *$|[،,.]| (?:احكيله|اتكلم معاه))/u,
      ),
    },
  ],
];
