import { type LocalizedText, MS_PER_DAY } from '@velmo/contracts';
import { countedText } from '@velmo/training-engine';
import type { MascotMood } from '../basics/mascot-moods';

/** What he knows of the user's day when the home screen opens. */
export type HomeMoment = {
  /** A warning sign stops all training. */
  readonly isStopped?: boolean | undefined;
  readonly activeWorkout: boolean;
  /** A workout that began today is complete. */
  readonly doneToday: boolean;
  /** The latest workout, of today or the day before, ended in pain, and on the day after nobody has said where. */
  readonly isHurt?: boolean | undefined;
  /** Most of the latest workout was left undone. */
  readonly isCutShort?: boolean | undefined;
  /** The user's first day with the app. */
  readonly firstDay?: boolean | undefined;
  /** Local, 0 to 23. */
  readonly hour: number;
  /** The user fasts on the day that this night ends with. */
  readonly isBeforeFast?: boolean | undefined;
  readonly restDay?: boolean | undefined;
  /** A workout is planned for today; absent where that isn’t known. */
  readonly hasWorkout?: boolean | undefined;
  /** It is cardio, mobility or the like, on a day without lifting. */
  readonly isLight?: boolean | undefined;
  /** Nobody waits for it: it is there for who feels like moving between two workouts. */
  readonly isExtra?: boolean | undefined;
  /** Today is the powerlifting meet. */
  readonly isMeet?: boolean | undefined;
  /** Care mode asks about pain at each session. */
  readonly isInCare?: boolean | undefined;
  /** It rests for a pain that nobody has named. */
  readonly inPain?: boolean | undefined;
  /** The local day. */
  readonly day?: string | undefined;
  /** Whole days since the latest complete workout began. */
  readonly daysSinceLast?: number | undefined;
  /** Full weeks in a row. */
  readonly streakWeeks: number;
  /** The workout that was planned for yesterday is still to come. */
  readonly missedYesterday?: boolean | undefined;
  /** Today is the day to make up for it. */
  readonly canMakeUp?: boolean | undefined;
  /** The weekday of the next one; absent where that is today. */
  readonly nextWorkoutDay?: LocalizedText | undefined;
  /** The length of the run that last week ended. */
  readonly endedWeeks?: number | undefined;
  /** Exercises of the running workout without a completed set. */
  readonly exercisesLeft?: number | undefined;
  /** No set of it is left: it waits to be finished. */
  readonly isWholeDone?: boolean | undefined;
  readonly firstName?: string | undefined;
};

export type HomeGreeting = {
  readonly mood: MascotMood;
  readonly line: LocalizedText;
  /** He wants to hear what hurts. */
  readonly asksWhatHurts?: true;
};

/** How he greets on the home screen: what matters most right now comes first. */
export function homeMascot(moment: HomeMoment): HomeGreeting {
  const { activeWorkout, doneToday, firstDay, hour, restDay, daysSinceLast = 0, streakWeeks } = moment;
  const name = nameSuffix(moment.firstName);
  const weeks = countedText(streakWeeks, 'weeks');
  const isConsistent = streakWeeks >= 2;

  if (moment.isStopped) {
    return greeting(
      'concern',
      'صحتك الأول. التمرين يستنى لحد ما دكتور يوافق.',
      "Your health comes first. Training waits until a doctor says it's okay.",
    );
  }
  if (activeWorkout && moment.isWholeDone) {
    return greeting(
      'cheer',
      'كل المجموعات خلصت! خلّص التمرين عشان يتحفظ.',
      'All sets are done! Now finish the workout to save it.',
    );
  }
  if (activeWorkout) return { mood: 'curl', line: keepGoing(moment.exercisesLeft ?? 0) };
  if (doneToday && moment.isHurt && moment.isInCare) {
    return greeting(
      'concern',
      'كفاية كده النهارده. الجلسة الجاية هتبدأ بسؤال عن ألمك.',
      "That's enough for today. Your next session starts with a question about your pain.",
    );
  }
  if (doneToday && moment.isHurt) {
    return greeting(
      'concern',
      'كفاية كده النهارده. بكرة نشوف جسمك عامل إيه.',
      "That's enough for today. Tomorrow we'll see how you feel.",
    );
  }
  if (doneToday && moment.isCutShort) {
    return greeting('nod', 'كل مجموعة بتفرق. أشوفك المرة الجاية.', 'Every set counts. See you next time.');
  }
  if (doneToday) {
    const done = { ar: 'عاش! أشوفك المرة الجاية.', en: 'Great work! See you next time.' };
    const run = { ar: `عاش! ${weeks.ar} ورا بعض.`, en: `Great work! ${weeks.en} in a row.` };
    return { mood: 'cheer', line: isConsistent ? ofDay([run, done], moment.day) : done };
  }
  // They have told where it hurts, and care mode asks how much.
  if (moment.isHurt && moment.isInCare) {
    return moment.hasWorkout
      ? greeting(
          'concern',
          'اعمل كل حركة على مهلك النهارده، ولو وجعتك وقّف.',
          'Take your time with each move today, and stop if it hurts.',
        )
      : greeting(
          'concern',
          'النهارده ريّح المكان اللي بيوجعك. الجلسة الجاية هتبدأ بسؤال عن ألمك.',
          'Let the painful part rest today. Your next session starts with a question about your pain.',
        );
  }
  // As he promised when it hurt.
  if (moment.isHurt) {
    return asking(
      'لسه حاجة بتوجعك؟ قولّي، وهظبط تمرينك عليها.',
      "Does anything still hurt? Tell me, and I'll adjust your workout.",
    );
  }
  if (moment.inPain) {
    return asking(
      'قولّي إيه اللي بيوجعك، وهظبط تمرينك عليه.',
      "Tell me what hurts, and I'll adjust your workout.",
    );
  }
  if (firstDay) {
    return greeting(
      'cheer',
      `أهلاً${name.ar}! ده أول يوم ليك، وأنا معاك خطوة بخطوة.`,
      `Welcome${name.en}! It's your first day, and I'll be with you at every step.`,
    );
  }
  if (moment.isMeet) return greeting('cheer', 'النهارده يومك. بالتوفيق!', 'Today is your day. Good luck!');
  // Who comes at night to train, as many do in Ramadan, isn't sent to bed each time.
  const isNight = hour >= 23 || hour < 5;
  if (isNight && !moment.hasWorkout) {
    return moment.isBeforeFast
      ? greeting(
          'idle',
          'السحور لسه قدامك. اشرب مية كفاية لحد الفجر.',
          'Suhoor is still to come. Drink enough water before dawn.',
        )
      : greeting('sleep', 'الوقت اتأخر… النوم بيبني عضل برضه.', "It's late… sleep builds muscle too.");
  }
  if (moment.endedWeeks && moment.endedWeeks >= 2) {
    const run = countedText(moment.endedWeeks, 'weeks');
    return greeting(
      'wave',
      `التزمت ${run.ar} ورا بعض، ودي محسوبالك. الأسبوع ده بنبدأ عدّ جديد.`,
      `${run.en} in a row: nobody can take that from you. A new count starts this week.`,
    );
  }
  // After a week away yesterday's workout is the least of it.
  const isBack = daysSinceLast >= 7;
  if (moment.missedYesterday && !isBack && moment.nextWorkoutDay) {
    const { ar, en } = moment.nextWorkoutDay;
    if (moment.canMakeUp) {
      // Of two missed ones the card offers the first, which wasn't yesterday's.
      return greeting(
        'wave',
        `فاتك تمرين؟ عوّضه النهارده لو تحب. واللي بعده يوم ${ar}.`,
        `Missed a workout? Do it today if you like. The next one is on ${en}.`,
      );
    }
    return greeting(
      'wave',
      `فاتك تمرين امبارح؟ ولا يهمك، تمرينك الجاي يوم ${ar}.`,
      `Missed yesterday's workout? No problem: your next one is on ${en}.`,
    );
  }
  if (moment.missedYesterday && !isBack) {
    return greeting(
      'wave',
      'فاتك تمرين امبارح؟ ولا يهمك، كمّل من مكانك.',
      "Missed yesterday's workout? No problem. Just carry on from here.",
    );
  }
  if (restDay) return { mood: 'sleep', line: restLine(name, moment.day) };
  if (isBack) return { mood: 'wave', line: backLine(name, moment.day) };
  if (moment.isExtra) return { mood: 'idle', line: ofDay(OF_FREE_DAY, moment.day) };
  if (!isNight && hour < 12 && moment.hasWorkout !== false)
    return { mood: 'wave', line: morningLine(name, moment) };
  const workoutLines: Lines = [
    CHANGE,
    READY,
    ...(moment.isLight ? [] : OF_LIFTING),
    moment.isInCare ? EASY_TODAY : PAIN_TODAY,
  ];
  const lines: Lines = moment.hasWorkout === false ? [CHANGE] : workoutLines;
  if (!isConsistent) return { mood: 'idle', line: ofDay(lines, moment.day) };
  const praise = {
    ar: `${weeks.ar} التزام! كمّل على راحتك.`,
    en: `${weeks.en} in a row! Keep going at your own pace.`,
  };
  const line = ofDay([praise, ...lines], moment.day);
  return { mood: line === praise ? 'curl' : 'idle', line };
}

const greeting = (mood: MascotMood, ar: string, en: string): HomeGreeting => ({ mood, line: { ar, en } });

const asking = (ar: string, en: string): HomeGreeting => ({
  ...greeting('concern', ar, en),
  asksWhatHurts: true,
});

type Lines = readonly [LocalizedText, ...LocalizedText[]];

/** Another one each day. Their number has no part in common with seven, or each weekday would keep its own. */
const ofDay = (lines: Lines, day = ''): LocalizedText =>
  lines[(Math.floor(Date.parse(day) / MS_PER_DAY) || 0) % lines.length] ?? lines[0];

const CHANGE: LocalizedText = {
  ar: 'نغيّر حاجة في تمرينك؟ قولّي.',
  en: 'Want to change something in your training? Tell me.',
};

const READY: LocalizedText = {
  ar: 'تمرينك جاهز وقت ما تحب. أنا معاك.',
  en: 'Your workout is ready when you are, and so am I.',
};

/** A walk has no sets, and who is short on time leaves it out. */
const OF_LIFTING: Lines = [
  {
    ar: 'ابدأ بأول مجموعة بس، والباقي هييجي لوحده.',
    en: 'Just start with the first set. The others will follow.',
  },
  {
    ar: 'وقتك ضيّق النهارده؟ قولّي معاك كام دقيقة، وأقصّر التمرين.',
    en: "Short on time today? Tell me how many minutes you have, and I'll shorten your workout.",
  },
];

const OF_FREE_DAY: Lines = [
  {
    ar: 'مفيش تمرين عليك النهارده. لو تحب تتحرك، دي حاجة خفيفة.',
    en: "No workout is due today. If you feel like moving, here's something light.",
  },
  {
    ar: 'النهارده يوم فاضي بين تمرينين. اتحرك شوية لو تحب، أو ارتاح.',
    en: 'Today falls between two workouts. Move a little if you like, or rest.',
  },
  {
    ar: 'التمرين الخفيف ده اختياري. لو جسمك محتاج راحة، ارتاح.',
    en: 'This light workout is optional. If your body needs a rest, take one.',
  },
  {
    ar: 'النهارده يومك. اتحرك شوية أو ارتاح، الاتنين كويسين.',
    en: 'The day is yours. A little movement is good, and so is rest.',
  },
  {
    ar: 'النهارده يوم خفيف. لو تحب، اتحرك شوية.',
    en: 'Today is a light day. Move a little if you feel like it.',
  },
];

const PAIN_TODAY: LocalizedText = {
  ar: 'حاجة بتوجعك النهارده؟ قولّي قبل ما تبدأ.',
  en: 'Does anything hurt today? Tell me before you start.',
};

const EASY_TODAY: LocalizedText = {
  ar: 'اعمل كل حركة على مهلك. أنا معاك.',
  en: "Take your time with each move. I'm with you.",
};

function morningLine(name: LocalizedText, { day, isInCare, isLight }: HomeMoment): LocalizedText {
  const ofLifting: Lines = [
    {
      ar: `صباح الفل${name.ar}! أول مجموعة بس، والباقي هييجي لوحده.`,
      en: `Good morning${name.en}! Just start with the first set. The others will follow.`,
    },
    {
      ar: `صباح الفل${name.ar}! وقتك ضيّق؟ نقصّر التمرين.`,
      en: `Good morning${name.en}! Short on time? We can make your workout shorter.`,
    },
  ];
  const pain = {
    ar: `صباح الفل${name.ar}! فيه حاجة بتوجعك؟ نظبط التمرين عليها الأول.`,
    en: `Good morning${name.en}! Does anything hurt? Let's adjust your workout first.`,
  };
  const easy = {
    ar: `صباح الفل${name.ar}! كل حركة على مهلك النهارده.`,
    en: `Good morning${name.en}! Take your time with each exercise today.`,
  };
  const lines: Lines = [
    {
      ar: `صباح الفل${name.ar}! يلا على تمرين النهارده؟`,
      en: `Good morning${name.en}! Ready for today's workout?`,
    },
    {
      ar: `صباح الفل${name.ar}! تمرينك جاهز في أي وقت.`,
      en: `Good morning${name.en}! Your workout is ready when you are.`,
    },
    ...(isLight ? [] : ofLifting),
    isInCare ? easy : pain,
  ];
  return ofDay(lines, day);
}

/** Whoever doesn't train for long may open the app each day all the same, and has been welcomed. */
function backLine(name: LocalizedText, day: string | undefined): LocalizedText {
  const lines: Lines = [
    {
      ar: `أهلاً بيك تاني${name.ar}! نبدأ بحاجة تناسبك النهارده.`,
      en: `Welcome back${name.en}! Let's start with something that fits today.`,
    },
    {
      ar: `نبدأ واحدة واحدة${name.ar}، على راحتك.`,
      en: `Whenever you're ready${name.en}, we'll start step by step.`,
    },
    {
      ar: `عشر دقايق النهارده كفاية${name.ar}.`,
      en: `Ten minutes is enough for today${name.en}.`,
    },
  ];
  return ofDay(lines, day);
}

function restLine(name: LocalizedText, day: string | undefined): LocalizedText {
  const lines: Lines = [
    {
      ar: `النهارده راحة${name.ar}. النوم بدري بيخلّي التمرين الجاي أسهل.`,
      en: `Rest day${name.en}. Going to bed early makes the next workout easier.`,
    },
    {
      ar: `النهارده راحة${name.ar}. التمرين مش هيطير، هتلاقيه مكانه.`,
      en: `Rest day${name.en}. Your workout will still be here.`,
    },
    {
      ar: `النهارده راحة${name.ar}. يومك ليك، والتمرين في ميعاده.`,
      en: `Rest day${name.en}. The day is yours; the next workout can wait.`,
    },
    {
      ar: `النهارده راحة${name.ar}. لو فيه سؤال عن تمرينك، أنا هنا.`,
      en: `Rest day${name.en}. If you have a question about your training, I'm here.`,
    },
    {
      ar: `النهارده راحة${name.ar}. الأكل الكويس مهم برضه، زي أيام التمرين.`,
      en: `Rest day${name.en}. Good food matters as much as on training days.`,
    },
  ];
  return ofDay(lines, day);
}

function keepGoing(exercisesLeft: number): LocalizedText {
  if (!(exercisesLeft > 0)) {
    return {
      ar: 'يلا نكمّل! أنا معاك لحد آخر مجموعة.',
      en: "Let's keep going! I'm with you to the last set.",
    };
  }
  const left = countedText(exercisesLeft, 'exercises');
  return {
    ar: `يلا نكمّل! فاضل ${left.ar}، وأنا معاك لحد آخر مجموعة.`,
    en: `Let's keep going! ${left.en} left, and I'm with you to the last set.`,
  };
}

function nameSuffix(firstName = ''): LocalizedText {
  const name = firstName.trim();
  return name ? { ar: ` يا ${name}`, en: `, ${name}` } : { ar: '', en: '' };
}
