import { usualExercisesIn } from '../exercise-nicknames';
import { anyOf } from '../phrases';
import { ASKS_WHY_NOT, MISSED_IT } from '../telling';
import { directions } from './directions';

const TAKES_AWAY =
  /^(?:exclude|avoidfood|skipexercise|less(?!muscle)|fewer|no(?:cardio|stretching|warmup|muscletoday|overhead|floor|jumps)(?!\p{L}))/u;
const ADDS =
  /(?<!\p{L})(?:add|put|include|more(?! than)|(?:start|begin) with|ا?نبدا ب|ابدا (?:ال\p{L}+ )?ب(?=ال)|و?(?:اضف|ضيف|زود|زيد|زد|حط|ضم|دخل)(?:ي|لي|يلي|وا)?)(?!\p{L})/u;

/** "God forgive you for those lunges." */
const FORGIVES = /(?<!\p{L})(?:الله|ربنا) يسامحك|منك لله|(?:god|lord) forgive you/u;

const LOVED_IT =
  /(?<!\p{L})(?:but|yet|بس|لكن|ولكن)(?!\p{L}).*(?<!\p{L})(?:i )?(?:lov(?:e|ed|ing)|enjoy\p{L}*|fun|great|حبيت\p{L}*|حلو|جميل|ممتع|وناسه|عجبني|استمتعت)(?!\p{L})/u;

/** "That squat killed me": whoever says no more is tired, and wishes for nothing. */
const KILLED_ME =
  /^[^،,.]*(?<!\p{L})(?:kill(?:ed|s|ing)|murder(?:ed|s|ing)|destroy(?:ed|s|ing)) me(?: today| lol)?[\s!.]*$|^[^،,.]*(?<!\p{L})(?:ب?[يت]?)(?:موت|قتل|دبح|ذبح|هلك|فرم)ت?ني(?: (?:قتل|موت|دبح|ذبح|فرم))?(?: (?:النهارده|اليوم))?[\s!.]*$/u;

/** "Lose weight and keep my muscles" keeps no weight. */
const KEEPS_MUSCLE =
  /(?:(?<!\p{L})(?:lose|losing|drop|burn|cut)|(?<!\p{L})[وف]?[اب]?(?:خسر|خس|نزل|نقص|فقد|حرق|تخلص)|خساره|انقاص|فقدان|تنزيل) (?:\S+ ){0,3}?(?:weight|fat|belly|kilos?|kgs?|(?:ال)?(?:وزن|دهون|كرش|كيلو)\p{L}*)(?!\p{L}).*(?:muscles?|عضل\p{L}*)(?!\p{L})/u;

/** A muscle that somebody can't feel at work isn't sore. */
const FEELS_NONE =
  /(?:can'?t|cannot|don'?t|not|never|barely|hardly) (?:\p{L}+ )?feel(?:ing)? (?:it |my |the |a )|(?<!\p{L})(?:(?:مش|مو|مب|ما|لا) (?:حاسس|حاسه|[اب]?حس|اشعر)|م(?:ا)?بحس\p{L}*ش) (?:ب|ان |اني )/u;

/** "My back was broken from the move, but it's fine now." */
const FINE_NOW =
  /(?<!\p{L})(?:but|بس|لكن|و)(?: (?:it'?s|i'?m|they'?re|all|انا|صرت|بقيت))* ?(?:(?:now|الحين|دلوقتي|الان|النهارده|اليوم|خلاص) (?:fine|ok|okay|good|better|تمام|كويسه?|بخير|زين\p{L}*|احسن)|(?:fine|ok|okay|good|better|تمام|كويسه?|بخير|زين\p{L}*) (?:now|الحين|دلوقتي|الان))(?!\p{L})/u;

/** "Less than I can lift" asks for more. */
export const BELOW_STRENGTH =
  /(?:اقل|اخف|ادني) من (?:قدر|مستوا|مستوي|امكاني|طاق)\p{L}*|(?:below|under|less than) (?:my (?:level|strength)|what i can|i can)/u;

/** "All that cardio has made my heart strong" asks for neither more nor less. */
const THANKS_TO =
  /(?:strong|fit|healthy|better)(?:er)? (?:\p{L}+ )?(?:from|because of|thanks to)(?!\p{L})|(?:حديد|قويه?|جامده?|اقوي) (?:من|بفضل|بسبب)(?!\p{L})/u;

/** "Keep protein the same" is of an amount, neither of the dishes nor of the exercises. */
const KEEPS_AMOUNT =
  /(?<!\p{L})(?:keep|leave) (?:my |the )?(?:protein|calories|carbs|fats?|macros|targets?)(?!\p{L})|(?<!\p{L})(?:سيب|خلي|خل) (?:ال)?(?:بروتين|سعرات|كارب|دهون)(?: (?:زي|مثل|كما)| *$)/u;

/** "It's stuffy, I'll train early": when somebody trains, and not that he doesn't. */
const TRAINS_AT =
  /(?<!(?:مش|مو|مب|ما|لا|لن|بدون|من غير) )(?<!\p{L})(?:ه|ح|را?[يح]+ |ب)ا?(?:تمرن|لعب|تدرب) (?:بدري|متاخر|بالليل|الليله|العصر|المغرب|بعد (?:ال)?(?:شغل|دوام|فطار|ماتش|مباراه|صلاه))(?!\p{L})|(?<!\p{L})(?:i'?ll|i will|i'?m gonna|i'?m going to|gonna) (?:just )?(?:train|lift|work ?out|go) (?:early|earlier|late|later|tonight|after (?:work|dinner|the (?:match|game)))(?!\p{L})/u;

/** "I'm off work this week": there is time to train. */
const OFF_WORK =
  /^(?![^\n]*(?<!\p{L})(?:sick|ill|no|not|can'?t|won'?t|away|travel\p{L}*|rest|مش|مو|ما|مفيش|بلاش|من غير|بدون|تعبانه?|عيانه?|مريضه?|مرضي\p{L}*|مساف\p{L}*|ارتاح|راحه)(?!\p{L}))[^\n]*(?<!\p{L})(?:off (?:from )?work|(?:ال)?(?:اجازه|عطله) من (?:ال)?(?:شغل|دوام|عمل))(?!\p{L})/u;

/** "No more floor exercises" is of no cardio; "only weights" is. */
const NAMES_NO_CARDIO =
  /^(?![\s\S]*(?:cardio|aerobic|run|jog|walk|tread|bik|cycl|row|ellip|swim|spin|sweat|lift|weight|iron|strength|كارد|ايروبيك|جري|ركض|هرول|مشي|سير|مشاي|عجل|دراج|سباح|تريد|نهج|حديد|وزن|وزان|ثقال|قوه))/u;

/** What the gym doesn't have is left out for that, and not all of its kind. */
const LACKS_CARDIO_KIT =
  /(?<!\p{L})(?:ما ?(?:في|فيه|فيها|عند\p{L}*)|مافي|مفيش|مفيهاش|مفيهوش|معند\p{L}*ش|لا يوجد|no|doesn'?t have(?: an?)?|don'?t have(?: an?)?) (?:\S+ )?(?:ال)?(?:سير|مشايه|عجله|دراجه|تريدميل|treadmill|bike|rower|elliptical)(?!\p{L})/u;

const TOO_EASY =
  /(?<!\p{L})(?:(?:is|are|was|feels?|been|got|getting|became) (?:way |far |a bit |getting )?too easy|too easy(?: for me)?(?= *(?:$|[,.])))(?!\p{L})|(?<!\p{L})(?:ال)?(?:تمارين|تمرين|خطه|برنامج)(?: \S+)? سهله? (?:اوي |جدا )?علي(?:ا|نا)?(?!\p{L})/u;

/** "Less sets, more weight", "it killed me, but I loved it". */
const OTHER_WAY: Readonly<Record<string, RegExp>> = {
  lightload:
    /(?<!\p{L})(?:more|heavier|higher) (?:weights?|loads?)(?!\p{L})|(?:زود|زيد)\p{L}* (?:ال)?(?:وزن|اوزان)|(?:وزن|اوزان) (?:اك[تث]ر|اعلي|ا[تث]قل)|too light|(?:don'?t|do not|not) (?:want|need|asking for) (?:less|lighter|lower) |خفيفه? (?:\p{L}+ )?علي(?:ا|نا)?(?!\p{L})/u,
  heavyload:
    /(?<!\p{L})(?:less|lighter|lower) (?:weights?|loads?)(?!\p{L})|(?:قلل|خفف|نقص)\p{L}* (?:ال)?(?:وزن|اوزان)|(?:وزن|اوزان) (?:اقل|اخف)|too heavy|[تث]قيله? (?:\p{L}+ )?علي(?:ا|نا)?(?!\p{L})/u,
  // "30 minutes for a week" isn't for today alone.
  minutes:
    /(?<!\p{L})for (?:an?|the next|\p{N}+|two|three|four) (?:\p{N}+ )?(?:weeks?|months?)(?!\p{L})|(?<!\p{L})(?:لمده|مده) (?:\S+ )?(?:اسبوع|اسابيع|شهر)/u,
  // Who asks why there are none wants no list of them.
  exercisefor: ASKS_WHY_NOT,
  // Who is never there on a Friday wants other days, and whose phone is new, or power off, lacks no kit.
  nokit:
    /(?<!\p{L})(?:[هبح]?[اتن]?(?:غير|بدل)) (?:ال)?(?:موبايل|تليفون|تلفون|جوال)\p{L}*(?!\p{L})|(?<!\p{L})(?:ال)?كهربا\p{L}* [بت]{1,2}(?:قطع|نقطع)|(?<!\p{L})gym (?:on|at|this|next) (?:the )?(?:weekends?|(?:mon|tues|wednes|thurs|fri|satur|sun)days?)(?!\p{L})/u,
  // What nobody can live without stays, and so does what somebody would like.
  // What is only unwanted every day stays.
  avoidfood:
    /(?<!\p{L})(?:don'?t want|no|مش عا[يو]زه?|ما ا?ب[يغ][يا]?|ما بدي|لا اريد|مش لازم|بلاش) \p{L}+ (?:every ?day|كل يوم|يوميا)[\s.!]*$|^(?:i'?d (?:like|love)|i (?:want|fancy)) (?:some |more )?(?!(?:no|less|fewer|to)(?!\p{L}))(?![^\n]*(?:(?:out|gone|off|without|removed|less|no)(?!\p{L})))|(?<!\p{L})(?:ا?عيش (?:من غير|من دون|دون|بدون|بلا)|(?:live|survive|function) without)(?!\p{L})|^(?![^\n]*(?<!\p{L})(?:no|not|without|hate|out|off|remove|less|sick|tired|بلاش|بلا|شيل|مش|ما|مو|لا|بدون|من غير|[اب]?كره|زهق\p{L}*|مليت|غير)(?!\p{L}))[^\n]*(?<!\p{L})(?:اي حاجه|اي شي|whatever|anything)[\s.!]*$/u,
  // "Knackered, but I'll train anyway", "payday is a week away".
  dayoff: anyOf(
    TRAINS_AT,
    OFF_WORK,
    /(?<!\p{L})(?!i'?m|we'?re|i'?ll)\p{L}+(?:'s| is| are) (?:still |only )?(?:(?:an?|\p{N}+|two|three) (?:days?|weeks?|months?) )?away(?!\p{L})|(?<!\p{L})(?:train|go|lift|work ?out)(?:ing)? (?:\p{L}+ )?(?:anyway|all the same)(?!\p{L})|still (?:going|training|lifting|gonna train)|(?<!\p{L})(?:ه|ب|را[يح]\p{L}* )?(?:هتمرن|هلعب|اتمرن|العب|انزل) (?:برض[وه]|بردو|مع ذلك)(?!\p{L})/u,
  ),
  // "Today's workout is long, take two things out."
  moretime:
    /(?<!\p{L})(?:workout|session)(?!\p{L}).*(?<!\p{L})too long(?!\p{L})|(?:تمرين|حصه)\p{L}* (?:\S+ )?طويله?(?!\p{L}).*(?<!\p{L})(?:شيل|شل|قلل|خفف)/u,
  // "Too much chicken in my plan."
  wantfood:
    /(?<!\p{L})(?:too (?:much|many)|enough|(?:sick|tired|fed up) (?:of|with)|bored (?:of|with))(?!\p{L})|(?<!\p{L})(?:كتيره?|كثيره?|واجد|وايد|كفايه|زهقت|زهقان\p{L}*|مليت|طفشت|تعبت)(?!\p{L})/u,
  maintain: KEEPS_MUSCLE,
  ...{ weekdays: MISSED_IT, days: MISSED_IT },
  // "I'm craving carbs", "I want some carbs."
  carbs:
    /(?<!\p{L})(?:craving|miss(?:ing)?|(?:want|need) some) |(?<!\p{L})(?:نفسي في|عا[يو]زه? (?:شويه )?(?:كارب|نشويات)|مشتاقه? ل)/u,
  long: /(?<!\p{L})(?:make|want|give|need)(?!\p{L})[^,.]* longer|(?<!\p{L})و?(?:اجعل|خلي|خل|عا[يو]ز|اريد|ابي|ابغي|بدي)\p{L}*(?:(?! (?:مش|مو|مب|ما|غير|كان|لانه?) )[^،,.])* (?:اطول|طويل[هاة]?)(?!\p{L})/u,
  // The scales, not what is on the bar.
  whyload:
    /(?<!\p{L})my (?:body ?)?weight (?!on|in|for)|(?<!\p{L})(?:وزني|(?:ال)?ميزان|ا?تخنت|سمنت|خسيت|نحفت)(?!\p{L})/u,
  protein: KEEPS_AMOUNT,
  morefoodvariety: KEEPS_AMOUNT,
  sameexercises: KEEPS_AMOUNT,
  longer:
    /(?<!\p{L})(?:make|want|give|need|prefer)(?!\p{L})[^,.]* short|(?<!\p{L})و?(?:اجعل|خلي|خل|عا[يو]ز|اريد|ابي|ابغي|بدي)\p{L}*[^،,.]* قصير/u,
  sore: anyOf(FEELS_NONE, FINE_NOW),
  favourite:
    /(?:can'?t|cannot) (?:\p{L}+ )?(?:do|manage)(?!\p{L})|(?:مش|ما) ?(?:بعرف|عارفه?|قادره?|اعرف|اقدر) ا?عمل/u,
  // Of these he has one.
  otherreminder: /photos?(?!\p{L})|check-?in|progress pic|صور/u,
  // "Legs" alone asks for them.
  nomuscletoday: anyOf(/^\p{L}+$/u, FINE_NOW),
  // "Leg day killed me": what is worn out isn't what today's workout is to be for.
  muscletoday:
    /(?<!\p{L})(?:killed|destroyed|wrecked|murdered|ruined|finished|broke) me(?!\p{L})|(?<!\p{L})(?:موت|كسر|هد|هلك|دمر|قتل|ذبح|خلص علي)(?:ت)?ني(?!\p{L})/u,
  // "I'll be late today and train after work" isn't tired.
  tired: new RegExp(
    `^(?![^\\n]*(?:تعب|مرهق|مجهد|هلكان|نمت|نوم|tired|exhaust|knacker|shattered|sleep|slept))[^\\n]*(?:${TRAINS_AT.source})`,
    'u',
  ),
  // Whoever names what is to stay names nothing to swap.
  // "I don't want to count calories, is there another way?"
  swap: /(?<!\p{L})(?:count\p{L}*|calories|[اب]?حسب|حساب|سعرات)(?!\p{L})[^\n]*(?:another|other) way|(?<!\p{L})(?:everything|all(?: \p{L}+){0,2}|كل (?:ال)?\p{L}+|كله|كلهم|جميع (?:ال)?\p{L}+) (?:except|but|apart from|الا|ما ?عدا|عدا|باستثناء)(?!\p{L})/u,
  lose: /(?<!\p{L})(?:stop|quit) (?:making|letting|having) me (?:\p{L}+ )?los(?:e|ing)(?!\p{L})|(?<!\p{L})(?:بطل|وقف|كفايه|لا|ما) ?(?:ت?خسسني|تنحفني|تنزل(?:لي)? وزني)(?!\p{L})/u,
  nowarmup:
    /(?<!\p{L})[وف]?[اتن]?(?:طول|طويل|مد)(?:ي|لي|يلي)? (?:في |ال)?(?:وقت )?(?:ال)?(?:تسخين|احماء)|longer warm/u,
  // "Football on Friday night" is no workout of the plan.
  weekdays:
    /(?<!\p{L})(?:add|put|count|حط|ضيف|احسب)\p{L}* (?:in )?(?:my |ال)?(?:football|soccer|padel|swimming|tennis|basketball|كوره|بادل|سباحه|تنس|باسكت)(?!\p{L})/u,
  nocardio: anyOf(
    // "I want cardio without electricity."
    /(?<!\p{L})(?:بدي|ابي|ابغي|عا[يو]زه?|اريد|i (?:want|need)|give me|some) (?:ال)?(?:cardio|كارديو) (?:without|بلا|بدون|من غير) \p{L}/u,
    LACKS_CARDIO_KIT,
    NAMES_NO_CARDIO,
    // "Not before the weights, after them."
    /(?<!\p{L})(?:before(?!\p{L}).*(?<!\p{L})after|after(?!\p{L}).*(?<!\p{L})before)(?!\p{L})|(?<!\p{L})(?:قبل (?!ما ).*(?<!\p{L})بعد|بعد (?!ما ).*(?<!\p{L})قبل)(?:ه|ها)?(?!\p{L})/u,
    /(?<!\p{L})(?:زود|زيد|كتر|كثر)(?:ي|لي|يلي)?(?!\p{L})|(?<!\p{L})زد(?!\p{L})/u,
    // "And make it cardio."
    /(?<!\p{L})(?:make (?:it|that|them)(?: an?| all)?|(?:an?|one) day of|و?خلي?(?:ه|ها|هم)|يوم) (?:كله |كلها )?(?:cardio|كارديو)(?!\p{L})/u,
    /(?<!(?<!\p{L})(?:no|without|hate|stop|بلاش|من غير|بدون) )(?:(?:some|steady|easy|light|gentle|slow) cardio|كارديو (?:هادي|خفيف|بسيط))/u,
    THANKS_TO,
  ),
  ...{ morecardio: THANKS_TO, lesscardio: THANKS_TO },
  // Who has to be up early tomorrow may train all the same.
  movetomorrow:
    /^(?:\S+ )?(?:اصحي|بصحي|صاحيه?|هصحي) بدري(?: \S+)?$|^(?:i'?m |i )?(?:up|wak(?:e|ing)(?: up)?) early(?: \S+)?$/u,
  // "This plan is sick" praises it.
  bored: /(?<!\p{L})(?:is|are|was|were|looks?) (?:\p{L}+ )?sick(?! (?:of|and))(?!\p{L})/u,
  // "It's been too easy for two weeks."
  ...{ lighterweek: TOO_EASY, allhard: anyOf(LOVED_IT, TOO_EASY) },
  functional: /(?:can'?t|cannot|couldn'?t) function/,
  variety:
    /(?<!\p{L})(?:don'?t|do not) (?:want|like|need) (?:\p{L}+ )?(?:new|different)(?!\p{L})|(?<!\p{L})(?:مش|مو|مب|ما|لا) (?:عا[يو]زه?|ا?ب[يغ]ي?|ابغا|اريد|بدي|ودي|ا?حب) (?:\p{L}+ )?(?:جديد|مختلف)/u,
  hard: anyOf(LOVED_IT, KILLED_ME, FORGIVES),
  energetic: KILLED_ME,
};

const NO_KIT =
  /(?<!\p{L})(?:without|no|with no|من غير|بدون|بلا|دون) (?:any |اي )?(?:equipment|kit|gym|weights|machines|gear|(?:ال)?(?:ادوات|اجهزه|معدات|جيم|نادي|حديد|اوزان|اثقال))(?!\p{L})/gu;
const takesNothing = (text: string): boolean =>
  directions(text, 'wanted', (part) => [part]).unwanted.length === 0;

/**
 * "Add planks": whoever only adds something takes nothing away, whatever else it sounds like. "Abs without equipment" are
 * no fewer abs.
 */
export const isOpposite = (id: string, text: string): boolean => {
  if (id === 'exclude' && wantsExercise(text)) return true;
  if (LEAVES_OUT.test(id) && DONE_THERE.test(text)) return true;
  if (id === 'lightload' && BELOW_STRENGTH.test(text)) return true;
  if (OTHER_WAY[id.replace(/^sore:.*/, 'sore')]?.test(text)) return true;
  if (TAKES_AWAY.test(id) && ADDS.test(text)) return takesNothing(text);
  const rest = LESS_MUSCLE.test(id) ? text.replace(NO_KIT, ' ') : text;
  return rest !== text && takesNothing(rest);
};

/** "Too humid outside, make the run on the treadmill" takes out neither. */
const DONE_THERE =
  /(?<!\p{L})(?:خل|خله|خلي\p{L}*|حط\p{L}*|اجعل\p{L}*|make|do|put|move|switch) (?:\p{L}+ ){0,3}?(?:ع|علي|داخل|جوه|في|on|to|in|inside) ?(?:ال|the )?(?:سير|مشايه|تريدميل|مول|صاله|بيت|treadmill|mall|gym|track|indoors?)(?!\p{L})/u;
const LEAVES_OUT = /^(?:exclude|nocardio|lesscardio|nojumps)$/;

/** "I want front squats", and nothing more. */
function wantsExercise(text: string): boolean {
  const [, wanted = ''] = WANTS.exec(text) ?? [];
  const [exercise] = usualExercisesIn(wanted);
  return exercise?.start === 0 && exercise.end === wanted.trim().split(/\s+/).length;
}
const WANTS =
  /^(?:انا )?(?:عا[يو]زه?|محتاجه?|ا?ب[يغ]ي|بدي|ودي|اريد|i (?:want|need)|i'?d like|give me)(?: (?:ا?عمل|العب|to do))? (.+)$/u;
const LESS_MUSCLE = /^(?:lessmuscle|nomuscletoday)$/;
