import { anyOf, wordOf } from '../phrases';
import { type Sign, tellsOf, verbOf } from './signs';

/** A part of the own body: "the chest" is trained, "my chest" may be in trouble. "My leg press" is no leg. */
export const MY_BODY = anyOf(
  /my (?:\p{L}+ )?(?:head|eyes?|ears?|nose|mouth|tongue|teeth|tooth|jaw|face|throat|lips?|voice(?! assistant| coach| note)|neck|shoulders?|arms?|hands?|fingers?|thumbs?|elbows?|wrists?|chest|heart|lungs?|ribs?|back|spine|belly|stomach|tummy|side|kidneys?|liver|groin|balls|testicles?|hips?|thighs?|knees?|legs?|shins?|cal(?:f|ves)|ankles?|heels?|foot|feet|toes?|skin|body|brain|bones?|muscles?|pee|pulse|blood|nipples?|quads?|pecs?|biceps?|hamstrings?|nails?)(?!\p{L}| (?:\p{L}+ )?(?:press|curls?|extensions?|raises?|thrusts?|lunges?|rows?|shrugs?|crunch|circles|rotations?|abduction|day|workout|routine)(?!\p{L}))/u,
  wordOf(
    /(?:راس|دماغ|عين|عيون|ودن|ودان|اذن|مناخير|خشم|انف|منخار|بوق|تم|فم|لسان|سنان|ضرس|فك|وش|وجه|زور|حلق|صوت|رقبت|كتف|كتاف|دراع|ذراع|ايد|يد|صباع|صوابع|اصابع|كوع|رسغ|معصم|صدر|قلب|نبض|رءت|ريت|ضلع|ضلوع|ضهر|ظهر|بطن|معدت|جنب|كليت|كبد|حوض|ورك|خصيت|فخد|فخذ|ركبت|رجل|رجول|ريل|ريول|اجر|ساق|سمانت|كعب|قدم|كاحل|جلد|جسم|جسد|عضم|عظم|عضل|عضلات|ضفر|بول|دم|شفت|شفايف|خد|جفن|عروق|اعصاب)(?:ي|يا|يني|ايا)/u,
  ),
);

/** What nobody trains for. */
const WRONG = anyOf(
  /dragg|droop|(?:can'?t|cannot|won'?t) (?:bend|straighten|open|close|turn|unlock)|electric|(?:is|are|feels?|went|turned) (?:\p{L}+ )?cold and (?:white|blue|numb|pale)|limp(?!ress)|twitch|spasm|trembl|shak(?:es|ing|y)|freez|ice cold|(?:turned|turning|went|is|are|looks?|all) (?:\p{L}+ )?(?:blue|purple|black|yellow|white|pale|green)(?!\p{L})|swollen|swell|bruis|lump|(?<!\p{L})(?:tore|torn|ripped|burst|split|popped|snapped|locked|crushed|smashed|leaking|oozing|infected|pus)(?!\p{L})/u,
  /(?:feels?|felt|looks?|is|went|got|acting) (?:\p{L}+ )?(?:weird|wrong|strange|odd|funny|off|dead|foggy|hot|unstable|loose|crooked|stuck|heavy|empty)(?!\p{L})|(?:isn'?t|not|won'?t|stopped|doesn'?t) (?:moving|move|working|work|respond\p{L}*|bend\p{L}*|straighten\p{L}*)/u,
  verbOf(
    'سايب',
    'سيب',
    'رعش',
    'رجف',
    'نفض',
    'شنج',
    'متشنج',
    'لسع',
    'حرق',
    'كهرب',
    'دق',
    'نمل',
    'خدر',
    'زرق',
    'ازرق',
    'زرقا',
    'سود',
    'اسود',
    'سودا',
    'صفر',
    'اصفر',
    'صفرا',
    'شحب',
    'ورم',
    'وارم',
    'نفخ',
    'نتفخ',
    'نزف',
    'طقطق',
    'فرقع',
    'متحجر',
    'حجر',
    'لتهب',
    'ملتهب',
    'عفص',
    'فعص',
    'هرس',
    'حشر',
    'فتح',
    'نفتح',
    'مفتوح',
    'جر',
    'علق',
    'خلع',
    'لوح',
    'تقل',
    'تخشب',
    'متخشب',
    'متلج',
    'ساقع',
    'مولع',
    'ولع',
    'غريب',
    'غريبه',
    'هرش',
    'حك',
    'فلت من',
  ),
  /(?:مش|مو|مب|ما|غير) ?(?:عم )?(?:طبيعي|مظبوط|مزبوط|ب?[يتا]?(?:تحرك|ستجيب|سمع|رد|شيلني|ماسك|مسك|حس بي|حمل|شايل))\S*|(?<!\p{L})[وف]?(?:ب|ال)?كهربا(?:ء)?(?!\p{L})/u,
);

/** When it began: what has just changed in a body isn't training. */
const SUDDENLY = anyOf(
  /suddenly|all of a sudden|out of nowhere|since (?:this morning|last night|i (?:woke|fell|hit|dropped|got up))|after (?:i|the|a) (?:fell|fall|hit|dropped|crash|accident)|right now it|getting worse|won'?t go away/u,
  /فجاه|مره واحده|من الصبح|من ساعتها|من ساعه ما|من وقتها|من لما|بعد (?:ال)?(?:وقعه|خبطه|حادثه|طيحه)|بيزيد|بتزيد|بيسوء|مش راضي يروح/u,
);

/** How one moves, what one is after, and how tired limbs feel. */
const AS_TRAINED = anyOf(
  /(?:legs|arms|thighs|muscles|body) (?:is |are |feels? |felt )(?:\p{L}+ )?heavy|(?:shak|trembl)\p{L}* (?:after|during|from) (?:\p{L}+ )?(?:push|squat|lunge|plank|workout|training|leg day|that set)/u,
  /عضل\S* (?:\S+ )?(?:مولع|ولع|ب?[يت]حرق)|(?:رعش|رتعش|رجف)\S* (?:بعد|في|من) (?:ال)?(?:سكوات|ضغط|بلانك|لانج|تمرين|ليج)/,
  /(?:want|how (?:do|to)|should|grow|bigger|stretch|pump|grip|lol)(?!\p{L})/u,
  /عايز|عاوز|ازاي|كيف|لذيذ|ممتع|ليج داي|(?:ال)?بمب|سبليت|بتفلت من البار|الصنوبر|كبر|ههه/u,
);

/** What one says of oneself, without a part. */
const STATES: readonly Sign[] = [
  { of: MY_BODY, is: anyOf(WRONG, SUDDENLY), unless: AS_TRAINED },
  { of: /out of breath|winded|(?<!\p{L})[وف]?[اب]?نهج(?!\p{L})/u, is: /stairs|السلم|سلمتين/ },
  // "It presses on me" is also how one asks for harder training.
  {
    of: wordOf('صدري', 'قلبي', 'راسي', 'بطني', 'ضهري', 'زوري'),
    is: / عليا(?!\p{L})|ي(?:ضغط|كبس|طبق) علي/u,
    unless: AS_TRAINED,
  },
  {
    of: SUDDENLY,
    is: /can'?t|could ?n'?t|forget|lost|(?:مش|ما|مو) (?:عم )?(?:قادر|عارف|اقدر|اعرف|بقدر)|بنسي|نسيت/u,
  },
  {
    of: anyOf(
      /(?:i feel|i felt|feeling|i'?m|im|i am|i got|i keep)(?!\p{L})/u,
      /(?<!\p{L})(?:حاسس|حاسه|[اب]?حس|حسيت|اشعر|بقيت|انا)(?!\p{L})/u,
    ),
    is: anyOf(
      /(?:really |so |very |super )?(?:foggy|clammy|shaky|shaking|trembling|disoriented|confused|feverish|delirious|out of it|not myself|spaced out|unwell|terrible after|awful after|poorly|woozy|queasy)(?!\p{L})/u,
      /هبوط|مهبط|مش (?:في وعيي|مركز|متزن|مظبوط|طبيعي|كويس خالص)|تايه|بتوه|بترعش|برتعش|بتنفض|هقع|هموت بجد|روحي|بردان وسخن|مسطول|مش على بعضي|مش علي بعضي/u,
    ),
    unless:
      /(?:في|بين) (?:ال)?(?:ابلكيشن|تطبيق|برنامج|تمارين|قايم|اكل|انظم)|(?:in|about|by) (?:the|this|your|all the) (?:app|program|plan|menu|exercise)/,
  },
  {
    of: anyOf(/shaking|shivering|trembling/, /(?<!\p{L})[وف]?[اب]?(?:ت?رعش|رتعش|رجف|رتجف|نتفض)(?!\p{L})/u),
    is: /(?<!\p{L})(?:cold|sweat\p{L}*|pale|hungry|weak|fever)(?!\p{L})|سقعان|سقعه|بردان|عرقان|[اب]عرق|دايخ|اصفر|حراره|سخن/u,
    unless: AS_TRAINED,
  },
  {
    of: anyOf(
      /(?:can'?t|won'?t) stop (?:shaking|shivering|trembling|throwing up|crying|coughing)/,
      /(?:التوقف عن|اوقف|ابطل) (?:ال)?(?:ارتجاف|ارتعاش|رعشه|بكاء|عياط|ترجيع|قيء|سعال|كحه)/,
    ),
  },
  {
    of: anyOf(
      /help me|ambulance|emergency room|(?<!\p{L})(?:er|911)(?!\p{L})|urgent|call a doctor|need a doctor|go to (?:the )?hospital|see a doctor/u,
      /الحق(?:ني|وني)|(?:ال|لل)?اسعاف(?!ات)|(?:ال|لل)?طواري|اروح (?:ال|لل)?(?:مستشفي|دكتور)|(?:محتاج|لازم|عايز) (?:\S+ )?(?:دكتور|مستشفي|خياطه)/u,
    ),
  },
];

/** May be a danger that no other rule knows. */
export const soundsWorrying = tellsOf(STATES);
