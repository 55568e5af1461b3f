import { remembering } from './remembering';

/**
 * What people call the usual exercises, the English name by which the catalog finds their kin first: folded, without
 * articles and plurals.
 */
const CALLED: Readonly<Record<string, string>> = {
  barbell_bench:
    'bench press|bench|benching|barbell bench|barbell bench press|flat bench|flat bench press|بنش|بنش برس|بنش بريس|بنج|بنج برس|بنج بريس|بنش بار|بنش مستوي|ضغط علي مقعد|تمرين ضغط علي مقعد|ضغط علي بنش|ضغط بنش|ضغط صدر|تمرين ضغط صدر|ضغط بار|ضغط ببار|تمرين ضغط بار|تمرين ضغط ببار',
  db_bench:
    'dumbbell bench press|dumbbell bench|dumbbell press|db bench|db press|dumbell press|دمبل برس|دمبل بريس|دامبل برس|بنش دمبل|بنش بدمبل|بنش دامبل|برس دمبل',
  incline_db_press:
    'incline dumbbell press|incline press|incline bench|incline bench press|incline db press|incline|بنش مايل|بنش مائل|بنش عالي|بنش علوي|انكلاين|صدر عالي|بنش دمبل مايل',
  pec_deck_fly: 'pec deck fly|pec deck|butterfly machine|فراشه|باترفلاي|تجميع|تجميع صدر|تفتيح صدر',
  db_fly: 'dumbbell fly|fly|flye|chest fly|فلاي|تفتيح|تفتيح صدر دمبل',
  cable_fly: 'cable fly|cable crossover|crossover|كروس اوفر|كيبل كروس|تجميع كيبل|تفتيح صدر كيبل',
  pushup: 'push up|pushup|press up|pressup|تمرين ضغط|تمارين ضغط|ضغط ارضي|ضغط ارض|بوش اب|بوشاب|ضغطه|ضغطات',
  incline_pushup: 'incline push up|incline pushup|incline press up|ضغط مايل|ضغط مائل|ضغط ارضي مايل',
  knee_pushup: 'knee push up|knee pushup|knee press up|ضغط علي ركب|ضغط علي ركبتين|ضغط ارضي علي ركب',
  dip: 'dip|متوازي|تمرين غطس|تمارين غطس|ديبس|ديبز|ديب',
  barbell_squat:
    'squat|squatting|back squat|barbell squat|سكوات|اسكوات|سكوت|سكواتس|سكواد|قرفصاء|قرفصا|سكوات بار|سكوات ببار|سكوات خلفي|سكوات خلفيه|قرفصاء خلفيه|قرفصا خلفيه|باك سكوات',
  bodyweight_squat:
    'bodyweight squat|body weight squat|air squat|سكوات وزن جسم|سكوات بوزن جسم|سكوات من غير وزن',
  goblet_squat: 'goblet squat|goblet|جوبلت سكوات|جوبلت|قوبلت سكوات|قوبلت',
  bulgarian_split_squat:
    'bulgarian split squat|bulgarian|bulgarian squat|split squat|بلغاري|بلغاريه|بلغاريان|بلغاريان سكوات|بلغاريان سبليت سكوات|سبليت سكوات|سكوات بلغاري|سبليت سكوات بلغاري',
  hack_squat: 'hack squat|هاك سكوات',
  jump_squat: 'jump squat|squat jump|jumping squat|سكوات قفز|سكوات جامب|جامب سكوات|سكوات نط',
  leg_press:
    'leg press|legpress|ليج برس|ليج بريس|لج برس|ليق برس|ليق بريس|ليغ برس|دفع ارجل|مكبس رجل|leg machine|جهاز رجل|جهاز رجلين|جهاز ارجل|جهاز ساقين|دفع ساقين',
  leg_extension:
    'leg extension|leg ext|quad extension|ليج اكستنشن|ليج اكستنشين|جهاز اماميات|رفرفه رجل|تمديد ساق|تمديد ساقين|تمديد رجل|تمديد رجلين|تمديد ارجل|مد ساق|مد ساقين|جهاز فخذ امامي|اماميات جهاز',
  leg_curl:
    'leg curl|hamstring curl|ليج كيرل|ليج كورل|جهاز خلفيات|ثني ساق|ثني ساقين|ثني رجل|ثني رجلين|ثني ارجل|جهاز فخذ خلفي|خلفيات جهاز',
  reverse_lunge: 'lunge|لانج|لانجز|لانجس|لانجات|لنجز|لونج|لونجز|لنج|طعن|طعنات|اندفاع',
  side_lunge: 'side lunge|lateral lunge|لانج جانبي',
  db_walking_lunge: 'walking lunge|لانج مشي|لانجز مشي',
  step_up: 'step up|stepup|ستيب اب|ستب اب',
  wall_sit: 'wall sit|وال سيت|سكوات ثابت علي حايط|سكوات ثابت علي حيطه',
  barbell_deadlift:
    'deadlift|dead lift|deadlifting|ديدلفت|ديدليفت|ديد لفت|ديد ليفت|ددلفت|دد لفت|ديدلفتس|رفعه ميته|رفع ميت|رفعه مميته|رفع مميت',
  barbell_rdl:
    'romanian deadlift|rdl|romanian|رفعه رومانيه|رفع روماني|رفعه ميته رومانيه|رومانيان ديدلفت|رومانيان|روماني|ديدلفت روماني|ديدلفت رومانيان',
  barbell_hip_thrust:
    'hip thrust|hipthrust|hip thruster|هيب ثرست|هيب ترست|هب ثرست|هيب ثراست|هيب تراست|هيب ترصت|هيبثرست|دفع حوض|دفع ورك|رفع حوض',
  glute_bridge: 'glute bridge|جلوت بريدج|جلوت بردج|جسر حوض|جسر موخره',
  cable_glute_kickback: 'glute kickback|donkey kick|kickback|دونكي كيك|كيك باك',
  hip_abduction: 'hip abduction|abductor|ابدكتور|فتح رجل',
  standing_calf_raise: 'calf raise|standing calf raise|رفع سمانه|سمانه واقف|سمانه جهاز|جهاز سمانه',
  lat_pulldown:
    'lat pulldown|pulldown|pull down|lat pull down|سحب عالي|سحب علوي|سحب امامي|لات بول داون|سحب ظهر|سحب ضهر|سحب',
  cable_row: 'cable row|seated row|seated cable row|سحب ارضي|سحب كيبل|تجديف كيبل',
  barbell_row: 'barbell row|row|bent over row|بار رو|باربل رو|رو|تجديف بار|تجديف',
  single_db_row:
    'dumbbell row|db row|one arm row|one arm dumbbell row|منشار|منشار دمبل|تجديف دمبل|تجديف بدمبل',
  pullup: 'pull up|pullup|pul up|pulup|عقله|بول اب|بولاب|تراكشن',
  chin_up: 'chin up|chinup|تشن اب|عقله معكوسه',
  face_pull: 'face pull|فيس بول',
  back_extension: 'back extension|hyperextension|هايبر|هايبر اكستنشن|قطنيه',
  db_shoulder_press:
    'shoulder press|dumbbell shoulder press|شولدر برس|شولدر بريس|ضغط كتف|ضغط اكتاف|تمرين ضغط كتف|تمرين ضغط اكتاف|كتف دمبل|برس كتف|دفع كتف',
  barbell_ohp:
    'overhead press|ohp|military press|اوفر هيد برس|اوفرهيد برس|اوفر هيد بريس|ميليتري برس|كتف بار|ضغط عسكري|برس عسكري|ضغط علوي|ضغط عالي|تمرين ضغط علوي|تمرين ضغط عالي|تمرين ضغط فوق راس|ضغط فوق الراس|ضغط فوق راس|دفع فوق راس|دفع علوي|ضغط كتف بار',
  db_lateral_raise:
    'lateral raise|lateral|side raise|side lateral|lat raise|رفرفه|رفرفه جانبي|رفرفه جانبيه|رفرفه كتف|جانبي كتف|لاترال',
  db_front_raise: 'front raise|رفرفه امامي|رفرفه اماميه',
  rear_delt_fly: 'rear delt fly|reverse fly|رفرفه خلفي|رفرفه خلفيه',
  db_shrug: 'shrug|شراجز|شرجز|شراقز|شراغز|شرج|ترابيس دمبل',
  db_curl:
    'dumbbell curl|curl|bicep curl|كيرل|كورل|بايسبس كيرل|باي كيرل|كيرل باي|كيرل بايسبس|تمرين بايسبس|تمرين باي|باي دمبل|بايسبس دمبل',
  hammer_curl: 'hammer curl|hammer|هامر|هامر كيرل',
  preacher_curl: 'preacher curl|preacher|بريتشر',
  triceps_pushdown:
    'triceps pushdown|pushdown|push down|tricep pushdown|rope pushdown|بوش داون|تراي كيبل|تراي حبل|ترايسبس كيبل',
  barbell_skullcrusher: 'skull crusher|skullcrusher|سكل كراشر|تراي فرنسي',
  plank: 'plank|planking|بلانك|بلانكس|البلانك',
  side_plank: 'side plank|بلانك جانبي|سايد بلانك',
  crunch: 'crunch|كرانش|كرنش|كرنشز|كرانشز|بطن ارضي',
  sit_up: 'sit up|situp|سيت اب',
  hanging_leg_raise: 'leg raise|hanging leg raise|رفع رجل|رفع ارجل|ليج ريز|رفع ساقين',
  russian_twist: 'russian twist|راشن تويست|رشن تويست|تويست',
  mountain_climber: 'mountain climber|climber|ماونتن كلايمبر|ماونتن كلايمبرز|ماونتن|متسلق جبال|متسلق',
  burpee: 'burpee|burpie|burpy|بيربي|بربي|بيربيز|بوربي|بيربيس|بربيز|بيربيه',
  jumping_jack: 'jumping jack|جامبينج جاك|جامبنج جاك|جمبنج جاك',
  jump_rope: 'jump rope|skipping rope|rope skipping|نط حبل|نط بحبل|حبل نط',
  wger_1373: 'box jump|نط صندوق|قفز صندوق|بوكس جامب|بوكس جمب|بوكس جامبس|قفز علي صندوق|نط علي صندوق',
  kettlebell_swing: 'kettlebell swing|swing|سوينج|كيتل بيل سوينج|كيتل بل سوينج',
  db_pullover: 'pullover|بول اوفر',
  handstand_pushup: 'handstand push up|handstand pushup|hspu|ضغط وقفه|ضغط مقلوب',
  muscle_up: 'muscle up|ماسل اب',
  front_squat: 'front squat|فرونت سكوات|سكوات امامي|سكوات اماميه|قرفصاء اماميه|قرفصا اماميه',
  sumo_deadlift: 'sumo deadlift|sumo|سومو|سومو ديدلفت|ديدلفت سومو',
  farmer_carry:
    'farmer carry|farmer walk|farmers walk|farmers carry|فارمر ووك|فارمر واك|فارمرز ووك|فارمر كاري|مشي بالدمبل|مشيه المزارع',
  rotating_db_press: 'arnold press|arnold|ارنولد|ارنولد برس|ارنولد بريس',
  everkinetic_75: 'upright row|ابرايت رو|اب رايت رو',
  t_bar_row: 't bar row|t bar|تي بار|تي بار رو|تجديف تي بار',
  good_morning: 'barbell good morning|جود مورنينج|قود مورنينق',
  nordic_curl: 'nordic curl|nordic|نورديك|نورديك كيرل',
  ab_wheel_rollout: 'ab wheel|ab rollout|rollout|عجله بطن',
  cable_crunch: 'cable crunch|بطن كيبل|كرانش كيبل',
  dead_bug: 'dead bug|ديد باج|حشره ميته|ديد بق|ديد بج|دد بج',
  bird_dog: 'bird dog|بيرد دوج|بيرد دوق|بيرد دوغ',
  superman: 'superman|سوبرمان|سوبر مان',
  battle_rope_waves: 'battle rope|باتل روب',
};

/** Whether people have a name of their own for it. */
export const hasNickname = (exerciseId: string): boolean => exerciseId in CALLED;

const LONGEST = 4;

const idByName: ReadonlyMap<string, string> = new Map(
  Object.entries(CALLED).flatMap(([id, names]) => names.split('|').map((name) => [name, id] as const)),
);

export type NamedExercise = {
  readonly id: string;
  /** By this name the catalog finds others of its kind. */
  readonly kind: string;
  /** Its place among the words of the text. */
  readonly start: number;
  readonly end: number;
};

/** The usual exercises that a folded text names, in their order; the longest name counts. */
export const usualExercisesIn = remembering((text): readonly NamedExercise[] => {
  // "Two days in a row", "I swing my body", and biscuits.
  const plain = text
    .replace(/in a row/g, 'in a series')
    .replace(/swing(?=(?:ing)? my )|(?<!\p{L})بسكوت(?!\p{L})/gu, 'x');
  const words = (plain.match(/[\p{L}\p{N}]+/gu) ?? []).map(plainly);
  const named: NamedExercise[] = [];
  for (let start = 0; start < words.length; start += 1) {
    for (let length = Math.min(LONGEST, words.length - start); length > 0; length -= 1) {
      const id =
        idOf(words.slice(start, start + length)) ?? (length === 1 ? pushUpAt(words, start) : undefined);
      if (id === undefined) continue;
      const kind = CALLED[id]?.split('|')[0] ?? id;
      named.push({ id, kind, start, end: start + length });
      start += length - 1;
      break;
    }
  }
  return named;
});

/** "وسكوات" and "بالسكوات" hold the name. */
const idOf = ([first = '', ...others]: readonly string[]): string | undefined =>
  idByName.get([first, ...others].join(' ')) ??
  (/^[وبلف][ء-ي]{3,}/.test(first)
    ? idByName.get([first.slice(1).replace(/^(?:ال|ل)(?=..)/, ''), ...others].join(' '))
    : undefined);

/** "Pressure" alone is push-ups once somebody does them, puts them in or takes them out, or finds them hard. */
const pushUpAt = (words: readonly string[], at: number): 'pushup' | undefined =>
  /^[وف]?ضغط$/.test(words[at] ?? '') &&
  ((DOES.test(words[at - 1] ?? '') &&
    (!OFF_ME.test(words[at + 1] ?? '') || OF_PLAN.test(words[at + 2] ?? ''))) ||
    words.slice(at + 1, at + 3).some((word) => IS_SO.test(word)))
    ? 'pushup'
    : undefined;
/** Blood pressure is high or low, never easy. */
const IS_SO = /^(?:سهله?|صعبه?|اسهل|اصعب|ممل)$/;
const DOES =
  /^[وف]?(?:ضيف|حط|زيد|زود|شيل|بدل|[ابه]?لعب|[ابه]?عمل|[ابه]?سوي|[ابه]?مارس|[ان]?لغي|احذف)(?:ي|لي|يلي)?$|^[وف]?اضف$/;
/** "Take the push-ups out of the workout." */
const OF_PLAN = /^(?:تمرين|تمارين|خطه|جدول|برنامج|يوم)(?:ي|ه)?$/;
const OFF_ME = /^(?:عني|من|عن|علي|عليا|علينا|نفسي)$/;

/** "للانجز" is lunges, and no «انجز». */
const plainly = (word: string): string =>
  word
    .replace(/^[وف]?لل(?=(?:ا?نج|يج|ات$))/, 'ل')
    .replace(/^(?:[وفب]?ال|لل)(?=[ء-ي]{2})/, '')
    .replace(/(?<=ch|sh)es$/, '')
    .replace(/(?<=[a-z][^s])s$/, '');
