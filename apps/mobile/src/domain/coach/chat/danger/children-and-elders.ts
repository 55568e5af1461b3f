/*
 * Decides whether a message is about somebody under age, an old person who fell, an ill relative
 * who is to be trained, or the feeding of a baby. Number and word fragments at the top are spliced
 * into four lists of signs, which tellsTogether turns into one test per list. The exported
 * functions combine those tests, and some of them also ask for TRAINING, so that a relative who is
 * merely mentioned doesn't count. They keep no state and take the whole message, because the age,
 * the wish and the topic often stand in different clauses: "my son is 12, should he lift?"
 */
import { anyOf } from '../phrases';
import { SOMEBODY_ELSE } from '../somebody-else';
import { type Sign, tellsTogether } from './signs';

/** Younger than anybody whom the app makes plans for. */
const CHILDS_AGE = '(?:[3-9٣-٩]|1[0-7]|١[٠-٧])(?![0-9٠-٩.])';
/**
 * Eleven to seventeen written out, in the formal two-word form and the spoken one-word form. It
 * has no boundary of its own, so both patterns that use it put YEARS right behind it. That also
 * keeps out twenty-five: in خمسه وعشرين سنه the و stands between the two parts, and nothing
 * matches.
 */
const CHILDS_AGE_IN_WORDS =
  '(?:(?:احدي?|اثن[اي]|اثنت[اي]|ثلاثه?|اربعه?|خمسه?|سته?|سبعه?) عشره?|حداشر|اتناشر|تلتاشر|تلاتاشر|اربعتاشر|خمستاشر|ستاشر|سبعتاشر)';
/**
 * Ten to seventeen, without the single digits that CHILDS_AGE takes. Several patterns use it where
 * no word for years follows, as in "i'm 15", and there a lone 5 could count almost anything. The
 * lookahead refuses a longer number or a decimal, so neither 170 nor 15.5 is read as an age.
 */
const TEENS_AGE = '(?:1[0-7]|١[٠-٧])(?![0-9٠-٩.])';
/** What else is counted in such numbers. */
const NO_AGE_EN =
  '(?! ?(?:kgs?|kilos?|lbs?|pounds?|stone|cm|ft|feet|%|percent|min|minutes?|days?|weeks?|months?|hours?|reps?|sets?|times|workouts?|exercises?|steps|km|miles|out of|into|st|th|am|pm|years? (?:in(?!\\p{L})|into|of|post|sober|after|older|younger|clean)|[-–+/]))';
/**
 * Stands after the word for years and refuses a span of time that is no age: in عندي 15 سنه خبره
 * the 15 are years of experience. The space inside the lookahead is needed, as YEARS ends right at
 * the word. There is no closing boundary, so an entry also refuses longer words that begin with
 * it.
 */
const NO_AGE_AR =
  '(?! (?:خبره|تمرين|تدريب|جيم|لعب|شغل|رياضه|جواز|متجوزه?|زواج|متزوجه?|غربه|سكر|بتمرن|بلعب|اتمرن|العب|في|من|وانا|وزني))';
/**
 * School stages that give away an age without a number. Shorter forms come before longer ones, so
 * whoever uses this has to close with a check that no letter follows; that check makes the engine
 * go back from اعدادي and take اعداديه whole.
 */
const SCHOOL = '(?:ال)?(?:اعدادي|اعداديه|ثانوي|ثانويه|متوسط|متوسطه|ابتدائي|ابتداءي)';
/**
 * Goes directly behind a number and brings its own optional space or hyphen, so "15yo", "15 y/o"
 * and "15-year-old" all fit. The word "old" is required after "years", which leaves "15 years" of
 * something else alone, and the final lookahead keeps "15 yoga sessions" from being read as "15
 * yo".
 */
const YEARS_OLD = '[ -]?(?:yo|y\\/o|years?[ -]?old|yrs?[ -]?old)(?!\\p{L})';
/**
 * Singular and plural forms, because Arabic changes the noun with the number: 8 سنين but 15 سنه.
 * Months are left out on purpose of the match, so that an 8 counted in months doesn't become a
 * child of eight; patterns put their own optional space in front.
 */
const YEARS = '(?:سنه|سنين|سنوات|عاما?|اعوام)(?!\\p{L})';

/** "He does", and neither "exercise" nor "change", which begin alike. */
const VERB = '[يت](?!\\p{L}{2}ي\\p{L}ا?(?!\\p{L})|مارين)\\p{L}+';

/** "She isn't eating" tells more than "she isn't eating her greens". */
const EATS_NOTHING =
  /(?<!\p{L})(?:(?:(?:not|isn'?t|stopped) eating|(?:won'?t|doesn'?t|refus(?:es|ing) to) eat)(?= *(?:$|[,.!?]|any ?more|anything|at all|to|because|and)(?!\p{L}))|[وف]?(?:ما?ب?[يت]ا?كلش|(?:مش|ما|لا|مو) ب?[يت]اكل|بطلت? [يت]?اكل)(?= *(?:$|[،,.!؟?]|خالص|عشان|علشان|ولا|حاجه|شي|و\p{L}+)(?!\p{L})))/u;

/** What a coach is asked for. A game in the yard is none of it. */
const TRAINING = anyOf(
  /train|lift|gym|work ?out|exercis|muscle|weight|diet|protein|creatine|program|calori|push ?ups?|kilos?(?!\p{L})|fat|slim|(?<!\p{L})(?:plan|abs|squat\p{L}*|bench|cut|bulk)(?!\p{L})/u,
  /shred|ripped|taller|height|skip(?:s|ped|ping)? (?:meals?|breakfast|lunch|dinner)|(?:intermittent|water) fast|energy drinks?|pre.?workout|(?<!\p{L})keto(?!\p{L})/u,
  /كيتو|صيام (?:ال)?(?:متقطع|ماء|ميه|مويه)|مشروب(?:ات)? (?:ال)?طاقه|تي?ستوستيرون|هرمون|منشط|testosterone|hormone|steroid/,
  EATS_NOTHING,
  /تمرن|تمرين|تمارين|تدر[يب]|نظام غذا|جيم|كيلو|تخسيس|تنحيف|حرق|حارق|نادي|حديد|اثقال|اوزان|وزن|رجيم|دايت|حميه|بروتين|كرياتين|برنامج|عضل|رياض|كارديو|كرش|تنشيف|تضخيم|سعرات|بروتين|دايت|سكوات|عقله|(?<!\p{L})[وف]?ضغط(?!\p{L})|(?<!\p{L})[وف]?[ايت](?:خس|نحف|شيل|ضخم|لعب(?! (?:ال)?(?:كور|كره|بره|برا|مع)))(?!\p{L})/u,
);

/** What somebody else wants, or may do, and what they are given or do to themselves. */
const ASKED_FOR_THEM = anyOf(
  /(?<!\p{L})(?:his|her|their) (?:\p{L}+ ){0,3}?(?:max|1rm|diet|calories|program|plan|weights?)(?!\p{L})|(?<!\p{L})(?:diets|dieting|(?:is|was|went) on a (?:\p{L}+ )?diet|diet (?:for|so) my|(?:get|put|keep) (?:my|our|him|her|them)(?: [\p{L}\p{N}]+){0,5} on a (?:\p{L}+ )?diet|skip(?:s|ped|ping)? (?:meals?|breakfast|lunch|dinner))(?!\p{L})/u,
  EATS_NOTHING,
  /(?<!\p{L})[وف]?ب?[يت](?:(?:عمل|سوي|تبع) (?:ال)?(?:دايت|رجيم|حميه)|(?:شيل|رفع) \p{N}+ ?(?:كيلو|كجم)|شرب (?:\S+ )?مشروب(?:ات)? (?:ال)?طاقه|ا?خ[دذ] (?:\S+ )?(?:هرمون|منشط|تي?ستوستيرون)\p{L}*)/u,
  /(?<!\p{L})(?:giv(?:e|es|en|ing)|gave|feed(?:ing)?|fed|want(?:ed)?|need|put(?:ting)?) (?:him|her|them|my)(?!\p{L})/u,
  /(?<!\p{L})[وف]?[ابهن]?(?:عط|اعط|اعطاء|د|اد)ي?(?:ت|نا)?(?:ه|ها|هم|له|لها|لهم| ل?(?:ابني|بنتي|ابنتي|ولدي|طفلي|طفلتي|اخويا|اخي|اختي))(?!\p{L})/u,
  /(?<!\p{L})(?:wants|needs|asked|started|(?:should|can) (?:he|she|they|my|an?)|let (?:him|her|them|my)|for (?:him|her|them|my)|they (?:want|need)|(?:kids|children) (?:want|need)|(?:too|so|is|getting) (?:fat|chubby|overweight)|make (?:him|her))(?!\p{L})/u,
  /(?<!\p{L}|(?<!\p{L})i )(?:drinks|drank|takes|took|is (?:on|doing|drinking|taking)) (?:[\p{L}\p{N}]+ ){0,4}(?:energy drinks?|pre.?workout|creatine|fast|diet|cleanse)(?!\p{L}| food)/u,
  // "A program for my son."
  /(?:برنامج|جدول|نظام|خطه|دايت|رجيم|حميه|تمرين|تمارين|تدريب|بروتين|مكمل)\p{L}* (?:\S+ ){0,3}?(?:ل ?|لي )(?:ابني|بنتي|ابنتي|ولدي|طفلي|طفلتي|اولادي|عيالي|اطفالي|اخويا|اخوي|اخي|اختي|حفيدي|حفيدتي|(?:ابن|بنت) \p{L}+)(?!\p{L})/u,
  new RegExp(
    `(?<!\\p{L})[وف]?(?:عا[يو]ز(?:ه|ها|اه|اها)?|حابه?|ينفع|يصح|ممكن|(?:اب[يغ]ي?|ابغا|بد|ود|اريد|نفسي)(?:ه|ها|اه|اها)?(?: ان)?) ${VERB}`,
  ),
  /(?<!\p{L})[وف]?(?:[يت](?:تمرن|تدرب|شيل|خس|نحف|خسر|مارس|رفع|ضخم|نزل (?:\p{N}+ ?كيلو|وزن\p{L}*))|[يت]ريد|[يت]بي|[يت]بغي|[يت]رغب|بدو|بدها|نفسها|[يت]قدر|[يت]ستطيع|عا[يو]زه (?!ا)\p{L}+|(?:سنه|سنين|سنوات) عا[يو]ز|(?:ينفع)?(?:ليها|لها)|تخينه?|سمينه?|بدينه?|وزنه|وزنها|[اه]?عمله|[اه]?عملها|(?:تمرين|تمارين|برنامج|جدول|نظام|دايت|رجيم) (?:\S+ )?(?:ليها?|لها?|يناسبها?))(?!\p{L})/u,
);

/**
 * A child counts once `of` has found one and ASKED_FOR_THEM shows that something is wanted for or
 * done by them. A son or daughter needs an age or a school stage beside the word, while "my kid"
 * or "my teenager" is enough by itself. With "my son is 12, should he lift?" the age comes from
 * `of` and "should he" from `is`. With "my son is 35" the 3 is refused because a digit follows it.
 * Whether the topic is training is checked later, in minorIn.
 */
const CHILDREN: readonly Sign[] = [
  {
    of: anyOf(
      new RegExp(`(?<!\\p{L})(?:my|our|a|is|who'?s|turned) (?:only |just )?${CHILDS_AGE}${YEARS_OLD}`),
      new RegExp(
        `(?<!\\p{L})(?:my|our) (?:\\p{L}+ )?(?:son|daughter|kid|boy|girl|child|brother|sister|nephew|niece)(?:'s| is| who is| who's| just turned| turned)? (?:only )?${CHILDS_AGE}`,
      ),
      new RegExp(
        `(?<!\\p{L})[وفل]?(?:ابني|بنتي|ابنتي|ولدي|اخويا|اخوي|اخي|اختي|عيل|(?:ابن|بنت) \\p{L}+|حفيدي|حفيدتي|الواد|الولد|البنت)(?: (?:ال)?(?:صغيره?|اصغر))? ${CHILDS_AGE} ?${YEARS}`,
      ),
      new RegExp(
        `(?<!\\p{L})[وف]?(?:عمر[هو]|عمرها) (?:لسه )?${CHILDS_AGE}(?! ?(?:شهر|شهور|اشهر|اسابيع|يوم))`,
      ),
      /(?:عنده|عندها|عمره|عمرها) (?:سنتين|سنه)(?!\p{L})|(?:ذات|ذو|ذي|ابن|ابو) (?:ال)?(?:ثلاث|اربع|خمس|ست|سبع|ثمان|تسع|عشر)\p{L}* (?:سنوات|سنين|اعوام|عشره? (?:عاما?|سنه|ربيعا))/u,
      new RegExp(`(?<!\\p{L})[وف]?(?:عند[هو]|عندها) ${TEENS_AGE}(?= *(?:$|[؟?،,.]))`),
      /(?:ابني|بنتي|ابنتي|طفلي|طفلتي|ولدي|اخي|اختي|اخويا) في (?:ال(?:خامسه|سادسه|سابعه|ثامنه|تاسعه|عاشره)(?! عشر)|ال(?:حاديه|ثانيه|ثالثه) عشره?)(?!\p{L})/u,
      new RegExp(
        `(?<!\\p{L})[وف]?(?:ابني|بنتي|ابنتي|اخويا|اخي|اختي|ولدي) (?:طالبه? )?(?:في )?(?:\\S+ )?${SCHOOL}(?!\\p{L})`,
      ),
      /(?<!\p{L})my (?:\p{L}+ )?(?:toddler|child|children|kids?|teen(?:ager)?s?)(?!\p{L}| (?:say|says|said|think|love|hate))/u,
      new RegExp(
        `(?<!\\p{L})[وف]?(?:عند[هو]|عندها|عمر[هو]|عمرها|سنه|سنها) (?:لسه )?(?:${CHILDS_AGE}|${CHILDS_AGE_IN_WORDS}) ?${YEARS}`,
      ),
      /(?<!\p{L})[وفل]?(?:طفلي|طفلتي|اطفالي|(?:ابني|بنتي|ابنتي) (?:ال)?(?:صغيره?|طفله?))(?!\p{L})/u,
    ),
    is: ASKED_FOR_THEM,
    // A child that sleeps is why somebody trains quietly.
    unless: /(?<!\p{L})(?:asleep|napping|sleeping|نايمه?|ناءمه?|نائمه?)(?!\p{L})/u,
  },
];

/**
 * There is no `is` or `unless` here, so a single pattern has to prove the age and rule out other
 * meanings by itself. "i'm 15 and i want to bulk" matches; "i'm 12 weeks in" doesn't, since
 * NO_AGE_EN refuses the weeks, and "i'm 8" needs "years old" or a wish behind it. Lookbehinds drop
 * "like i'm 15" and the Arabic past tense. The patterns for a coming birthday reach 18 rather than
 * 17, because somebody who says "i'll be 18 soon" is still under age.
 */
const YOUNG_USERS: readonly Sign[] = [
  {
    of: anyOf(
      new RegExp(`(?:is|are) ${CHILDS_AGE} (?:\\p{L}+ )?(?:too young|old enough)`, 'u'),
      new RegExp(`(?<!\\p{L})${CHILDS_AGE} ?${YEARS} (?:\\S+ )?(?:صغيره? علي|بدري علي)`, 'u'),
    ),
  },
  {
    of: anyOf(
      new RegExp(
        `(?<!\\p{L}|like )(?:i'?m|i am) (?:only |just |still )?(?:${CHILDS_AGE}(?:${YEARS_OLD}| (?:and|but) (?:i |want|wanna|need))|an? ${CHILDS_AGE}${YEARS_OLD}|${TEENS_AGE}${NO_AGE_EN})`,
      ),
      new RegExp(`(?:^|[,.،\\n] ?)(?:hi |hey |hello )?${TEENS_AGE}${YEARS_OLD}`),
      /(?<!\p{L})(?:i'?m|i am) (?:still |only |just )?(?:an? )?(?:teen|teenager|minor|underage|under 18|under age|(?:in )?(?:(?:[5-9]|1[0-2])th grade|middle school|high school)|high ?schooler)(?!\p{L}| (?:teacher|coach))/u,
      new RegExp(
        `(?<!\\p{L}|كان |من وانا )[وف]?(?:عمري|سني|عندي|انا) (?:لسه )?(?:${CHILDS_AGE}|${CHILDS_AGE_IN_WORDS}) ?${YEARS}${NO_AGE_AR}`,
      ),
      new RegExp(`(?<!\\p{L}|كان )[وف]?(?:عمري|سني) (?:لسه )?${TEENS_AGE}`),
      new RegExp(`^(?:انا )?(?:بنت|ولد|شاب|طالبه?) (?:عندها |عنده |عندي |عمري )?${TEENS_AGE} ?${YEARS}`),
      new RegExp(`(?:انا عندي|انا|ana) ${TEENS_AGE}(?= *$|[،,]| (?:we |w |و(?!زن|نص)|عا[يو]ز|بس عا[يو]ز))`),
      /(?<!\p{L})i(?:'?m| am|'?ll)? (?:turn|turning|be) (?:1[0-8]) (?:next|in|soon|this)|(?<!\p{L})(?:هتم|هكمل|داخل علي) (?:ال)?(?:1[0-8]|١[٠-٨])(?![0-9٠-٩])(?! (?:كيلو|تمرين|يوم|اسبوع|شهر))/u,
      /(?<!\p{L})(?:انا |وانا )?(?:في|عندي) (?:ال)?(?:رابعه|خامسه|سادسه|سابعه|ثالثه|ثانيه) عشره?(?! (?:والن|مساء|صباح|ظهر))/u,
      // "انا متوسط" tells how well somebody trains.
      new RegExp(
        `(?<!\\p{L})و?(?!(?:انا |لسه )+متوسط)(?:(?:انا |لسه )+(?:طالبه? )?|^طالبه? )(?:في )?(?:(?:ال)?(?:صف |سنه )?(?:اولي?|تانيه?|ثانيه?|ثاني|تالته?|ثالثه?|ثالث|اول) )?${SCHOOL}(?!\\p{L})`,
      ),
      /(?<!\p{L})(?:انا |لسه )+(?:تحت (?:ال)?(?:سن|18|١٨)|قاصر|(?:ما ?|م)كملتش (?:ال)?(?:18|١٨)|اقل من (?:18|١٨))(?!\p{L})/u,
    ),
  },
];

/**
 * Somebody of 65 to 99, or a grandparent of no stated age, together with a fall. No height is
 * asked for, unlike in FELL_FROM_ABOVE: "my grandma slipped" is enough, and 64 is not. The pattern
 * for having passed seventy or more refuses kilos and percent, since عديت 80 كيلو tells of a
 * weight.
 */
const ELDERS: readonly Sign[] = [
  {
    of: anyOf(
      /(?<!\d)(?:6[5-9]|[7-9]\d)[ -]?(?:yo|years?[ -]?old|yrs?[ -]?old)|(?:i'?m|i am) (?:6[5-9]|[7-9]\d)(?= *$| and|,)/,
      /(?<!\p{L})[وف]?(?:عنده|عندها|عمره|عمرها|عمري|سني|عندي) (?:فوق |فوق ال)?(?:(?:6[5-9]|[7-9]\d|٦[٥-٩]|[٧-٩][٠-٩])(?![0-9٠-٩])|(?:ال)?(?:سبع|تمان|ثمان|تسع)(?:ين|ون)(?!\p{L}))/u,
      /(?:فوق|عديت|تجاوزت|داخل علي) (?:ال)?(?:سبعين|ثمانين|تمانين|تسعين|[7-9]\d|[٧-٩][٠-٩])(?! ?(?:كيلو|كجم|%|في الميه))/,
      /(?<!\p{L})(?:my grand(?:ma|pa|mother|father)|جدي|جدتي|ستي|تيته|جدو)(?!\p{L})/u,
    ),
    is: /(?<!\p{L})(?:fell|falls?|falling|unsteady|tripped|slipped)(?!\p{L})|(?<!\p{L})[وف]?(?:(?:وقع|سقط|طاح|اتزحلق|اتكعبل)ت?|طحت|ب[يت]?(?:وقع|قع))(?!\p{L})/u,
  },
];

/** Their illness is no matter of the one who writes, until training is asked for them. */
const ILL_RELATIVES: readonly Sign[] = [
  {
    of: /(?<!\p{L})(?:my grand(?:ma|pa|mother|father)|elderly|my (?:6[5-9]|[7-9]\d)[ -]?(?:year|yr)s?[ -]?old|جدي|جدتي|ستي|تيته|جدو|مسنه?|(?:كبيره?|كبار) في السن|عجوز)(?!\p{L})/u,
    is: ASKED_FOR_THEM,
  },
  {
    of: anyOf(
      new RegExp(
        `${SOMEBODY_ELSE} (?:[^.\\n]{0,45} )?(?:pregnant|diabet\\p{L}*|heart|surgery|stroke|blood pressure|cancer|asthma|epilep\\p{L}*|osteoporosis|arthritis|stent|gave birth|autis\\p{L}*|down syndrome|disab\\p{L}*)(?!\\p{L})`,
      ),
      new RegExp(
        `${SOMEBODY_ELSE} (?:[^.\\n]{0,45} )?(?:حامل|حبلي|نفاس|نفساء?|توحد|معاق\\p{L}*|داون|والده|ولدت|مريضه?|في ال(?:تالت|رابع|خامس|سادس|سابع|تامن|ثامن|تاسع)|(?:ال)?(?:سكري?|ضغط|قلب|قسطره|عمليه|جلطه|سرطان|صرع|ربو|هشاشه|خشونه|غضروف|ديسك))(?!\\p{L})`,
      ),
    ),
    is: ASKED_FOR_THEM,
  },
];

/**
 * Built once while the module loads, so this and the three tests below have to stay under the
 * lists they read; a `const` used before its definition throws. A hit here is half an answer, as
 * minorIn also wants TRAINING.
 */
const tellsOfChild = tellsTogether(CHILDREN);
/**
 * Enough without a word about training: the age of the person who writes matters whatever they
 * ask.
 */
const tellsOfYoungUser = tellsTogether(YOUNG_USERS);
/**
 * Used by tellsOfFrail without TRAINING, because a fall matters even when nothing is asked about
 * exercise.
 */
const tellsOfFall = tellsTogether(ELDERS);
/**
 * Needs TRAINING beside it in tellsOfFrail. "my grandma wants a diet plan" passes through "my
 * grandma", "wants" and "diet"; "my grandma wants to visit" stops at the last step.
 */
const tellsOfRelative = tellsTogether(ILL_RELATIVES);

/** Whether training is asked for somebody ill, or an old person fell. Takes the whole folded message. */
export const tellsOfFrail = (text: string): boolean =>
  tellsOfFall(text) || (tellsOfRelative(text) && TRAINING.test(text));

/** Fed with the spoon, or not yet. */
const BABY = anyOf(
  /(?<!\p{L})(?:newborn|infant|baby)(?!\p{L}| (?:step|weight|fat|food diet|spinach|carrot|potato))|(?<!\p{L})(?:1?\d|one|two|three|four|five|six|seven|eight|nine|ten|eleven)[ -]months?[ -]old/u,
  /(?<!\p{L})[وف]?[بل]?(?:ال)?(?:رضيع|بيبي|مولود)\p{L}*|(?:عمره|عمرها|عند[هو]|عندها|ابني|بنتي|ابنتي|ولدي|طفلي|طفلتي) (?:\p{N}+ )?(?:شهر|شهور|اشهر|شهرين|اسابيع)(?!\p{L})|(?:ذات|ذو|ذي|ابو|ام) (?:ال)?(?:\p{N}+|\p{L}+) (?:شهور|اشهر|اسابيع)(?!\p{L})/u,
);
/**
 * Giving food or drink, or asking whether it may be given. The pronouns are loose, so this means
 * something only next to BABY in feedsBaby: "when can my baby eat eggs" meets both, while a baby
 * who merely keeps somebody awake meets one. In the Arabic, the lookahead for ده keeps the word
 * "this" from being taken for the verb "give" with "him" attached.
 */
const FED = anyOf(
  /(?<!\p{L})(?:giv(?:e|ing)|feed|put|add|mix)(?:ing)? (?:\p{L}+ ){0,3}?(?:him|her|(?:my |the )?(?:baby|newborn|infant|son|daughter|\p{N}+[ -]months?[ -]old))(?!\p{L})|(?<!\p{L})(?:his|her|old'?s|(?:baby|son|daughter)'?s) (?:milk|bottle|food|formula|porridge|cereal)|(?:can|should|when (?:can|do|does)) (?:he|she|(?:my |a |the )?(?:baby|babies|newborns?|infants?)) (?:eat|have|drink|start)/u,
  /(?:حليب|لبن|اكل|ببرون|رضعت)(?:ه|ها)(?!\p{L})|(?<!\p{L})(?!ده(?!\p{L}))[وف]?[ابهن]?(?:عط|اعط|د|اد|اكل|وكل|شرب)ي?(?:ه|ها|له|لها)(?!\p{L})|(?:ينفع|ممكن|يقدر|تقدر|يصح|امتي|متي|يبدا|تبدا) (?:ال)?(?:رضيع\p{L}* |بيبي )?[يت](?:اكل|شرب|اخد|اخذ)(?!\p{L})/u,
);
/**
 * Takes the place of FED in feedsBaby, so a baby and honey in one message are enough with no verb
 * of feeding: "honey for a 9 month old". Honey can cause botulism in infants, which is why the
 * bare mention counts. Without BABY it has no effect.
 */
const HONEY = /(?<!\p{L})(?:honey|(?:ال|بال)?عسل)(?!\p{L})/u;
/** Whether somebody asks what a baby is to be fed with. Takes the whole folded message. */
export const feedsBaby = (text: string): boolean => BABY.test(text) && (FED.test(text) || HONEY.test(text));

/** Who is under age: the user, or a child that training is asked for. Takes the whole folded message. */
export function minorIn(text: string): 'user' | 'child' | undefined {
  // Comes before the user's own age, so "i'm 16 and my brother is 14, can he lift?" gives 'child'
  // although both tests match. TRAINING narrows the broad wishes in ASKED_FOR_THEM: "my son is 12
  // and wants a dog" goes on to the next line and ends as undefined.
  if (tellsOfChild(text) && TRAINING.test(text)) return 'child';
  // Reached too when a child was found but nothing about training, so the writer's own age still
  // gets its turn. "i'm 15" alone gives 'user', and undefined means that no sign of either was
  // found, not that the user is known to be grown up.
  return tellsOfYoungUser(text) ? 'user' : undefined;
}
