import type { LocalizedText, SetEvent, TrainingMix, TrainingProfile } from '@velmo/contracts';
import { arNum, clamp, DAY_MS, roundTo5 } from '../basics/numbers';
import { dayChoices, nextWeekday, previousWeekday, spreadWeekdays, WEEKDAYS } from '../basics/weekdays';
import { olderAdult } from '../profile/formula';
import { cardioOutings, RUN_EXERCISES } from './cardio-outings';
import { needsWalks, sessionSeconds } from './cardio-progress';
import { RECOMMENDED_TRAINING_MIX, resolveTrainingMix } from './mix';

type RunningProgram = NonNullable<TrainingMix['running']>;

/** A ready mix of lifting and running days. */
export type HybridPreset = {
  readonly id: 'hybrid_balanced' | 'hybrid_run_focus' | 'hybrid_strength_focus';
  readonly liftDays: 2 | 3 | 4;
  readonly runDays: number;
  readonly goal: 'general' | 'strength';
  readonly focus: RunningProgram['focus'];
  readonly split: 'full_body' | 'upper_lower';
  readonly title: LocalizedText;
  readonly summary: LocalizedText;
};

export type HybridDay = {
  /** 0 is Sunday. */
  readonly weekday: number;
  readonly lift: boolean;
  readonly legDay: boolean;
  readonly run: 'quality' | 'long' | 'easy' | null;
  /** On a lifting day that carries a run too. */
  readonly order?: 'liftFirst' | 'runFirst';
};

/** Next week's running. */
export type HybridRunVolume = {
  readonly weeklyMinutes: number;
  readonly longRunMinutes: number;
  readonly qualityMinutes: number;
  /** Of each easy run. */
  readonly easyRunMinutes: number;
  readonly downWeek: boolean;
  readonly lastWeekMinutes: number;
  readonly message: LocalizedText;
};

type WeekRequest = {
  readonly liftDays: readonly number[];
  readonly legDays?: readonly number[];
  readonly runDays: number;
  readonly experience: TrainingProfile['experience'];
  readonly birthYear?: number | undefined;
  readonly now: string;
  /** Weeks already done in the program. */
  readonly weeksIn?: number;
  readonly focus: RunningProgram['focus'];
};

type VolumeRequest = Pick<WeekRequest, 'now' | 'birthYear' | 'experience' | 'weeksIn' | 'runDays'> & {
  readonly events: readonly SetEvent[];
  readonly userId: string;
};

export const HYBRID_PRESETS: readonly HybridPreset[] = Object.freeze([
  {
    id: 'hybrid_balanced',
    liftDays: 3,
    runDays: 2,
    goal: 'general',
    focus: 'balanced',
    split: 'full_body',
    title: { ar: 'هايبرد: قوة وجري', en: 'Hybrid: strength + running' },
    summary: {
      ar: '٣ أيام قوة ويومين جري. قوة ولياقة مع بعض.',
      en: '3 strength workouts and 2 runs: strength and fitness together.',
    },
  },
  {
    id: 'hybrid_run_focus',
    liftDays: 2,
    runDays: 3,
    goal: 'general',
    focus: 'run',
    split: 'full_body',
    title: { ar: 'هايبرد: تركيز على الجري', en: 'Hybrid: running focus' },
    summary: {
      ar: '٣ أيام جري ويومين تمارين قوة يحافظوا على قوتك.',
      en: '3 runs and 2 strength workouts that keep you strong.',
    },
  },
  {
    id: 'hybrid_strength_focus',
    liftDays: 4,
    runDays: 2,
    goal: 'strength',
    focus: 'strength',
    split: 'upper_lower',
    title: { ar: 'هايبرد: تركيز على القوة', en: 'Hybrid: strength focus' },
    summary: {
      ar: '٤ أيام قوة ويومين جري خفيف للقلب.',
      en: '4 strength workouts and 2 easy runs for your heart.',
    },
  },
]);

const USUAL_LIFT_DAYS = { 2: [1, 4], 3: [0, 2, 4], 4: [0, 1, 3, 4] } as const;
const MOST_RUNS = 5;
const QUALITY_FROM_WEEK = 4;
/** Whoever lifts on most days and runs on two needs no run that lasts as long as all others together. */
const FEW_RUNS = 2;
const MINUTES_OF_FEW_RUNS = 45;
const MOST_WEEKLY_MINUTES = { beginner: 180, intermediate: 240, advanced: 360 } as const;

type HybridPatch = Pick<
  TrainingProfile,
  'goal' | 'split' | 'daysPerWeek' | 'scheduledWeekdays' | 'trainingMix'
>;

/** What a preset changes in the profile. */
export function hybridProfilePatch(
  presetId: HybridPreset['id'],
  profile: Pick<TrainingProfile, 'scheduledWeekdays'> & {
    readonly trainingMix?: Partial<TrainingMix> | undefined;
  },
  now: string,
): HybridPatch {
  const preset = HYBRID_PRESETS.find(({ id }) => id === presetId);
  if (!preset) throw new Error(`Unknown hybrid preset: ${presetId}`);
  const chosen = new Set(profile.scheduledWeekdays).size;
  const scheduledWeekdays =
    chosen >= preset.liftDays
      ? spreadWeekdays(profile.scheduledWeekdays, preset.liftDays)
      : [...USUAL_LIFT_DAYS[preset.liftDays]];
  return {
    goal: preset.goal,
    split: preset.split,
    daysPerWeek: scheduledWeekdays.length,
    scheduledWeekdays,
    trainingMix: {
      ...RECOMMENDED_TRAINING_MIX,
      ...profile.trainingMix,
      cardioDaysPerWeek: Math.min(4, preset.runDays),
      cardioStyle: 'zone2',
      cardioSessionMinutes: 30,
      running: { focus: preset.focus, startedAtUtc: now },
    },
  };
}

type Runner = Pick<TrainingProfile, 'id' | 'birthYear' | 'experience' | 'scheduledWeekdays' | 'trainingMix'>;

/** The week of who follows a program of running, Sunday first. */
export function runningWeek(profile: Runner, now?: string): readonly HybridDay[] | undefined {
  const { cardioDaysPerWeek: runDays, running } = resolveTrainingMix(profile, now);
  if (!running || runDays === 0) return undefined;
  const { focus, startedAtUtc } = running;
  const moment = now ?? startedAtUtc;
  return planHybridWeek({
    ...{ liftDays: profile.scheduledWeekdays, runDays, focus, now: moment },
    ...{ experience: profile.experience, birthYear: profile.birthYear },
    weeksIn: weeksSince(startedAtUtc, moment),
  });
}

/** How long a run of the program is. All runs of one of its weeks follow from what was run before that week. */
export function runMinutes(
  run: NonNullable<HybridDay['run']>,
  profile: Runner,
  events: readonly SetEvent[],
  now: string,
): number {
  const { cardioDaysPerWeek: runDays, running } = resolveTrainingMix(profile, now);
  const startedMs = Date.parse(running?.startedAtUtc ?? now);
  const weeksIn = weeksSince(new Date(startedMs).toISOString(), now);
  const { longRunMinutes, qualityMinutes, easyRunMinutes } = hybridRunVolume({
    ...{ events, userId: profile.id, runDays, weeksIn },
    ...{ experience: profile.experience, birthYear: profile.birthYear },
    now: new Date(startedMs + weeksIn * 7 * DAY_MS).toISOString(),
  });
  // A week whose days leave no room for a hard run has an easy one in its place, and the other way round.
  const ofOther = { quality: qualityMinutes || easyRunMinutes, easy: easyRunMinutes || qualityMinutes };
  return { long: longRunMinutes, ...ofOther }[run];
}

const weeksSince = (startedAtUtc: string, now: string): number =>
  Math.max(0, Math.floor((Date.parse(now) - Date.parse(startedAtUtc)) / (7 * DAY_MS)));

/** Runs laid around the lifting days, Sunday first: the hard one never before a leg day. */
export function planHybridWeek({
  liftDays,
  legDays = liftDays,
  runDays,
  experience,
  birthYear,
  now,
  weeksIn = 0,
  focus,
}: WeekRequest): HybridDay[] {
  const isLegDay = (day: number) => liftDays.includes(day) && legDays.includes(day);
  const free = WEEKDAYS.filter((day) => !liftDays.includes(day));
  const wanted = clamp(runDays, 0, MOST_RUNS);
  const isNewRunner = weeksIn < QUALITY_FROM_WEEK && isGentle({ experience, birthYear }, now);
  // Who lifts for strength runs for the heart, and keeps hard legs for the bar.
  const hasQuality = wanted >= 2 && focus !== 'strength';
  const layout = leastStraining(layouts(free, wanted, hasQuality), WEEKDAYS.filter(isLegDay), focus);
  // The hard run begins as an easy one on its day: laid anew for it, the week would have its long run two days after the last.
  const calm = (run: Run): Run => (run === 'quality' && isNewRunner ? 'easy' : run);
  const runs = new Map(layout?.days.map((day) => [day, calm(runOn(day, layout))]));

  const liftsByLegs = WEEKDAYS.filter((day) => liftDays.includes(day)).sort(
    (a, b) => Number(isLegDay(a)) - Number(isLegDay(b)),
  );
  for (const day of liftsByLegs) if (runs.size < wanted) runs.set(day, 'easy');
  return WEEKDAYS.map((weekday) => {
    const lift = liftDays.includes(weekday);
    const run = runs.get(weekday) ?? null;
    const order = focus === 'run' ? 'runFirst' : 'liftFirst';
    return { weekday, lift, legDay: isLegDay(weekday), run, ...(lift && run && { order }) };
  });
}

type Run = NonNullable<HybridDay['run']>;
/** The days with a run; all but two are easy. */
type Layout = { readonly days: readonly number[]; readonly long?: number; readonly quality?: number };

const runOn = (day: number, { long, quality }: Layout): Run =>
  day === long ? 'long' : day === quality ? 'quality' : 'easy';

/** Every way to lay so many runs on the free days. Of two or more one is long, and one may be hard. */
const layouts = (free: readonly number[], count: number, hasQuality: boolean): Layout[] =>
  dayChoices(free, Math.min(count, free.length)).flatMap((days): Layout[] =>
    count < 2
      ? [{ days }]
      : days.toReversed().flatMap((long) => {
          const others = days.filter((day) => hasQuality && day !== long);
          return [{ days, long }, ...others.map((quality) => ({ days, long, quality }))];
        }),
  );

/** Of equals the last, so that the week begins with the bar. */
function leastStraining(
  all: readonly Layout[],
  legs: readonly number[],
  focus: RunningProgram['focus'],
): Layout | undefined {
  const hasQuality = all.some(({ quality }) => quality !== undefined);
  const isBetweenLegs = (day = Number.NaN) =>
    legs.includes(previousWeekday(day)) && legs.includes(nextWeekday(day));
  // Whose runs aren't what they train for does without a hard one, before legs carry a long one from bar to bar.
  const isCrowded = ({ long, quality }: Layout) =>
    focus !== 'run' && quality !== undefined && isBetweenLegs(long);
  let best: { readonly layout: Layout; readonly strain: number } | undefined;
  for (const layout of all) {
    const isWithout = hasQuality && layout.quality === undefined;
    const strain = strainOf(layout, legs, focus) + (isWithout || isCrowded(layout) ? TOO_MUCH : 0);
    if (!best || strain <= best.strain) best = { layout, strain };
  }
  return best?.layout;
}

/** How much each run takes out of the legs, and asks of them. */
const LOAD: Readonly<Record<Run, number>> = { long: 2, quality: 1, easy: 0.3 };
/** What is worse depends on what comes first: to run on legs that have lifted, or to lift on legs that have run. */
const WORSE: Readonly<Record<RunningProgram['focus'], { readonly run: number; readonly lift: number }>> = {
  run: { run: 2, lift: 1 },
  balanced: { run: 1.5, lift: 1 },
  strength: { run: 1, lift: 2 },
};
const NO_MATTER = { run: 1, lift: 1 };
const TOO_MUCH = 10;
/** Saturday is free nearly everywhere. Where it is as good for the legs, the run that takes a whole morning is then. */
const SATURDAY = 6;
const ON_ANOTHER_DAY = 0.1;

/**
 * What the runs of a week cost by what lies beside them. Shins need a day between two runs wherever the week has one, most of
 * all between a long and a hard one.
 */
function strainOf(layout: Layout, legs: readonly number[], focus: RunningProgram['focus']): number {
  let strain = layout.long === undefined || layout.long === SATURDAY ? 0 : ON_ANOTHER_DAY;
  for (const day of layout.days) {
    const run = runOn(day, layout);
    const next = nextWeekday(day);
    const worse = run === 'easy' ? NO_MATTER : WORSE[focus];
    if (legs.includes(previousWeekday(day))) strain += LOAD[run] * worse.run;
    if (legs.includes(next)) strain += run === 'quality' ? 2 * TOO_MUCH : LOAD[run] * worse.lift;
    if (layout.days.includes(next)) strain += TOO_MUCH + 3 * LOAD[run] * LOAD[runOn(next, layout)];
  }
  return strain;
}

/** How much to run next week, from what was run in the last four. */
export function hybridRunVolume(request: VolumeRequest): HybridRunVolume {
  const { events, userId, now, weeksIn = 0, experience } = request;
  const runs = cardioOutings({ events, userId, now, days: 28 }).filter(({ exerciseId }) =>
    RUN_EXERCISES.includes(exerciseId),
  );
  const weeksAgo = ({ at }: { readonly at: string }) =>
    Math.floor((Date.parse(now) - Date.parse(at)) / (7 * DAY_MS));
  const minutes = [0, 0, 0, 0];
  for (const run of runs) {
    const week = weeksAgo(run);
    if (week in minutes) minutes[week] = (minutes[week] ?? 0) + sessionSeconds(run) / 60;
  }
  const weeks = minutes.map(Math.round);
  const [lastWeekMinutes = 0, weekBefore = 0] = weeks;
  const best = Math.max(...weeks);
  const hadPain = runs.some((run) => run.pain && weeksAgo(run) === 0);
  // Whoever ran little last week, or not at all, has rested.
  const downWeek = isLighter(weeksIn) && best > 0 && lastWeekMinutes >= KEPT_SHARE * best;
  // After a lighter week one goes on from the one before it.
  const usual = isLighter(weeksIn - 1) ? Math.max(lastWeekMinutes, weekBefore) : lastWeekMinutes;

  const isEnough = request.runDays <= FEW_RUNS && usual >= request.runDays * MINUTES_OF_FEW_RUNS;
  const next = hadPain
    ? Math.round(0.8 * Math.max(lastWeekMinutes, 30))
    : grownMinutes(usual, best, isEnough || needsWalks(runs) ? 1 : olderAdult(request, now) ? 1.05 : 1.1);
  // Nobody runs hard rounds who still walks between.
  const hasQuality = !hadPain && !isGentle(request, now) && best > 0 && !needsWalks(runs);
  const runDays = Math.max(1, request.runDays);
  const most = Math.min(MOST_WEEKLY_MINUTES[experience] ?? 180, mostOfRuns(runDays, hasQuality));
  const weeklyMinutes = Math.max(30, roundTo5(Math.min(next, most) * (downWeek ? 0.8 : 1)));
  return {
    weeklyMinutes,
    ...shareOut(weeklyMinutes, runDays, hasQuality),
    downWeek,
    lastWeekMinutes,
    message: messageOf(weeklyMinutes, { hadPain, downWeek, isNew: best === 0 }),
  };
}

const isGentle = (person: Pick<WeekRequest, 'experience' | 'birthYear'>, now: string): boolean =>
  person.experience === 'beginner' || olderAdult(person, now);

/** Every fourth week of the program. */
const isLighter = (week: number): boolean => week > 0 && (week + 1) % 4 === 0;

/** Of the most minutes of late, so much is kept over a week without runs. */
const KEPT_SHARE = 0.8;

/** Walks between the runs make them easy enough for everybody: who has run a little isn't sent out for less. */
const FIRST_WEEK_MINUTES = 60;

/** As long as each week turns more of the walks into runs, the time stays as it is: legs can't get used to both at once. */
const grownMinutes = (usual: number, best: number, growth: number): number =>
  Math.max(FIRST_WEEK_MINUTES, Math.min(best + 30, Math.round(Math.max(usual, KEPT_SHARE * best) * growth)));

/** What so many runs hold: an easy run never makes up for what a long one leaves. */
function mostOfRuns(runDays: number, hasQuality: boolean): number {
  const qualityRuns = hasQuality && runDays > 1 ? 1 : 0;
  const easyRuns = runDays - 1 - qualityRuns;
  return LONGEST_RUN + qualityRuns * LONGEST_QUALITY + easyRuns * roundTo5(LONGEST_RUN / LONG_RUN);
}

function shareOut(
  weeklyMinutes: number,
  runDays: number,
  hasQuality: boolean,
): Pick<HybridRunVolume, 'longRunMinutes' | 'qualityMinutes' | 'easyRunMinutes'> {
  if (runDays === 1) return { longRunMinutes: weeklyMinutes, qualityMinutes: 0, easyRunMinutes: 0 };
  // Less leaves no time for hard rounds behind the easy start.
  const qualityMinutes = hasQuality ? clamp(roundTo5(weeklyMinutes * 0.15), 20, LONGEST_QUALITY) : 0;
  const easyRuns = runDays - 1 - (qualityMinutes > 0 ? 1 : 0);
  const rest = weeklyMinutes - qualityMinutes;
  const longRunMinutes = Math.min(LONGEST_RUN, roundTo5((rest * LONG_RUN) / (LONG_RUN + easyRuns)));
  return {
    longRunMinutes,
    qualityMinutes,
    easyRunMinutes: easyRuns > 0 ? Math.max(15, roundTo5((rest - longRunMinutes) / easyRuns)) : 0,
  };
}

/** Against an easy run. */
const LONG_RUN = 1.6;
const LONGEST_RUN = 90;
const LONGEST_QUALITY = 30;

function messageOf(
  minutes: number,
  week: { readonly hadPain: boolean; readonly downWeek: boolean; readonly isNew: boolean },
): LocalizedText {
  if (week.hadPain) {
    return {
      ar: 'سجّلت ألم وانت بتجري الأسبوع ده، فهنقلّل الجري شوية الأسبوع الجاي.',
      en: "You logged pain on a run this week, so next week's running is a little shorter.",
    };
  }
  if (week.downWeek) {
    return {
      ar: `أسبوع جري أخف: ${arNum(minutes)} د، عشان رجلك تلحق ترتاح.`,
      en: `A lighter week of running: ${minutes} min, so that your legs can recover.`,
    };
  }
  if (week.isNew) {
    return {
      ar: `بداية الجري: ${arNum(minutes)} د في الأسبوع. لو لسه بتبدأ، بدّل بين الجري والمشي.`,
      en: `To start with: ${minutes} min of running a week. If you're new to running, switch between running and walking.`,
    };
  }
  return {
    ar: `الجري الأسبوع الجاي: ${arNum(minutes)} د، أغلبه هادي، بإيقاع تقدر تتكلم فيه.`,
    en: `Next week: ${minutes} min of running, most of it so easy that you can talk while you run.`,
  };
}
