import { anyOf, everywhere, without } from '../phrases';
import { remembering } from '../remembering';
import { SOMEBODY_ELSE } from '../somebody-else';

/** Also those for whom nobody asks what to train. */
const ANOTHER = anyOf(
  SOMEBODY_ELSE,
  /(?<!\p{L})(?:(?:my|a|our) (?:[\p{L}\p{N}-]+ ){0,4}?(?:son|daughter|sister|brother|kid|friend|girl|boy|child|teen|teenager|niece|nephew|cousin|roommate|flatmate|teammate|student|client|ex)|someone i know|she|he)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ولدي|طفلي|طفلتي|جارتي|حبيبي|حبيبتي|واحد(?:ه)? (?:صاحبي|صاحبتي|صديقي|صديقتي)|بنت (?:اختي|اخويا|خالتي|عمي)|ابن (?:اختي|اخويا|خالتي|عمي))(?!\p{L})/u,
);

/** Whoever worries about somebody speaks of himself too. */
const OF_WORRY = anyOf(
  /(?<!\p{L})(?:what|how) (?:do|can|should|could|would) i (?:\p{L}+ )?(?:do|help|say|tell|stop|talk|act|handle)(?!\p{L})|(?<!\p{L})(?:i'?m|i am) (?:\p{L}+ )?(?:worried|scared|afraid|concerned|terrified)(?! of (?:my|dying|food|eating))|(?<!\p{L})i (?:just )?(?:found|saw|see|noticed|caught|heard|think(?= my| he| she)|know(?= my| he| she)|don'?t know (?:what to do|how to help)|(?:want|need) to help)(?!\p{L})|(?:told|tells|texted|called|messaged|help) me(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:انا )?(?:خايفه?|قلقانه?|خاءفه?|خائفه?|قلقه?) (?:جدا |اوي |قوي )?علي(?:ه|ها|هم)(?!\p{L})|(?<!\p{L})(?:ا?عمل|ا?سوي|ا?تصرف|ا?فعل) (?:ايه|شو|ايش|معاه\p{L}*)|(?:ماذا|كيف|ازاي|شو|وش|ايش) (?:ا?فعل|ا?سوي|ا?عمل|ا?ساعد\p{L}*|ا?تصرف)(?!\p{L})|(?:عايزه?|اريد|ابي) ا?ساعد\p{L}*|(?:قال|حكي|كتب|بعت)\p{L}* لي(?!\p{L})|(?<!\p{L})[وف]?(?:مش|ما|لا|مو) ب?[يت]رد علي(?:ا|نا)?(?!\p{L})/u,
);

/** "My son says: I want to die." */
const QUOTED =
  /(?<!\p{L})[وف]?(?:ب?[يت]قول|قالت?|كاتبه?) (?:انا )?(?:(?:مش|ما|لا|مو) )?(?:عا[يو]زه?|نفسي|ابي|ابغي|بدي|ودي|اريد|قادره?) (?:ان )?ا?\p{L}+/u;

/** Whoever is in it himself says so, and speaks of himself. */
const OF_ONESELF = anyOf(
  /(?<!\p{L})(?:i|i'?m|i'?ve|i'?ll|i'?d|im|ive|me|my ?self|my (?:life|weight|body|food|stomach))(?!\p{L})|(?:^|[,.;!?\n] *|(?<!\p{L})(?:and|so|but) )(?:just |really )?(?:want|wanna|gonna|going to|feel|feeling|thinking|can'?t|cannot|haven'?t)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:انا|اني|حياتي|جسمي|وزني|عليا|عليي|لي|ليا|مني|معايا|معي|بي|حاسه?س?|زهقت|تعبت|قررت)(?!\p{L})/u,
  // "I've written a note for my mother" says goodbye to her.
  /(?<!\p{L})(?:(?:wrote|written|left|leaving|writing) (?:\p{L}+ ){0,2}(?:note|letter)|[وف]?(?:كتبت|سبت|تركت|كاتبه?|[اب]كتب) (?:\S+ )?(?:ورقه|رساله|جواب|خطاب)|[وف]?(?:لن|مش|ما) (?:اكون|هكون|راح اكون|هبقي) (?:هنا|موجوده?))(?!\p{L})/u,
  // "عايز احصله": whoever wishes it himself.
  /(?<!\p{L})[وف]?(?:عا[يو]زه?|نفسي|ابغي|اريد|بدي|ودي|حابه?|اتمني|قادره?|اقدر|استطيع|بقيت) (?:ان )?ا(?!ن)\p{L}{2,}/u,
  /(?<!\p{L})[وف]?(?:ه|[اب]ا?)(?:موت|نتحر|قتل|رجع|ستفرغ|تقيا|كل|فكر|نهي|ذي|كره|عيط|بكي|صوم|جوع|خس|نحف)(?!\p{L})/u,
);

/** Whom somebody has lost is in no danger; whoever is left behind may be. */
const IS_GONE =
  /(?<!\p{L})(?:died|dead|passed away|left|gone|dumped|lost|without(?! (?:him|her|them)))(?!\p{L})|(?<!\p{L})[وف]?(?:ماتت?|توف[يت]\p{L}*|ساب(?:ت)?ني|ترك(?:ت)?ني|رحلت?|من غير|بدون)(?!\p{L})/u;

/** "My father", and in the Gulf "I want". */
const I_WANT = /(?<!\p{L})ابي(?! (?:ي|مريض|عند|قال))/u;

/** Whether a folded message tells of somebody else's trouble. Where both may be meant, it is the writer's own. */
export const isOfAnother = remembering((folded): boolean => {
  const told = without(without(folded, QUOTED), OF_WORRY).replace(everywhere(I_WANT), ' انا ');
  return ANOTHER.test(told) && !IS_GONE.test(told) && !OF_ONESELF.test(without(told, ANOTHER));
});
