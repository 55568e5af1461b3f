import type { AppLocale, ChooseText, TrainingProfile } from '@velmo/contracts';
import { countMessage, number } from '@velmo/localisation';
import {
  cardioEffortTarget,
  countedText,
  type ExerciseGroup,
  type PlanBlock,
  type PlanTime,
  planTime,
  type SessionPlan,
  type WodMovement,
  wodHeadline,
  wodOfPlan,
} from '@velmo/training-engine';
import { extraBlocks, liftingExerciseCount, liftingSetCount, secondsOf } from './plan-parts';

type Role = NonNullable<PlanBlock['role']>;

const MINUTE = 60;

const minutes = (seconds: number): number => Math.max(1, Math.round(seconds / MINUTE));

/** What an optional part of a plan is called; the main work has no such name. */
export function extraPartName(role: Role, intensity: PlanBlock['intensity'], text: ChooseText): string {
  switch (role) {
    case 'warmup':
      return text('تسخين', 'Warm-up');
    case 'functional':
      return text('فانكشنال', 'Functional');
    case 'mobility':
      return text('مرونة', 'Mobility');
    case 'cooldown':
      return text('إطالة', 'Stretch');
    case 'finisher':
      if (intensity === 'intervals') return text('كارديو فترات', 'Interval cardio');
      return intensity === 'zone2' ? text('كارديو هادي', 'Steady cardio') : text('كارديو', 'Cardio');
    default:
      return '';
  }
}

/** What a plan holds, such as "5 exercises" and "15 sets". Where each has one set, as a walk has, that says nothing. */
export function planCounts(plan: SessionPlan, text: ChooseText): string[] {
  const [exercises, sets] = [liftingExerciseCount(plan), liftingSetCount(plan)];
  const counts = [countedText(exercises, 'exercises'), countedText(sets, 'sets')];
  return counts.slice(0, sets === exercises ? 1 : 2).map(({ ar, en }) => text(ar, en));
}

/** How long a plan takes, such as "40 min training + 10 min optional". */
export function planTimeText(plan: SessionPlan, text: ChooseText, locale: AppLocale): string {
  const time = planTime(plan);
  const shown = (seconds: number) => number(minutes(seconds), locale);
  const total = shown(time.totalSeconds);
  if (time.kind === 'session') return text(`${total} د`, `${total} min`);

  const wod = shown(time.wodSeconds);
  const hasWod = time.main === 'wod' && time.wodSeconds >= MINUTE;
  const wodPart = hasWod ? text(`الـWOD ${wod} د، `, `${wod} min WOD · `) : '';
  const lifting = shown(time.liftingSeconds);
  const mainPart = text(`${lifting} د تمرين`, `${lifting} min of training`);
  if (time.extraSeconds >= MINUTE) {
    const extra = number(extraMinutes(time), locale);
    return wodPart + mainPart + text(` + ${extra} د اختياري`, ` + ${extra} min optional`);
  }
  return hasWod ? wodPart + mainPart : text(`${total} د`, `${total} min`);
}

/** What may be left out of a workout; 0 for cardio, mobility and the like, which have no extras. */
export function extraMinutesOf(plan: SessionPlan): number {
  const time = planTime(plan);
  return time.extraSeconds >= MINUTE ? extraMinutes(time) : 0;
}

/** The minutes of one optional part. */
export function extraPartMinutes(plan: SessionPlan, role: Role): number {
  const seconds = secondsOf(extraBlocks(plan, role));
  return seconds > 0 ? minutes(seconds) : 0;
}

/** The workout of the day in a line; empty when the plan has none. */
export function wodFormatText(plan: SessionPlan, text: ChooseText, locale: AppLocale): string {
  const wod = wodOfPlan(plan);
  if (!wod) return '';
  const headline = wodHeadline(wod);
  let line = text(headline.ar, headline.en);
  const { benchmarkId: _named, ...unnamed } = wod;
  const generic = wodHeadline(unnamed);
  // A benchmark's headline is its name. One that the app doesn't know has only the generic headline.
  const isNamed = headline.en !== generic.en;
  if (isNamed && (wod.scheme || wod.rounds || wod.minutes)) {
    line += text(' • ', ' · ') + text(generic.ar, generic.en);
  }
  if (wod.timeCapSeconds) {
    const cap = Math.round(wod.timeCapSeconds / MINUTE);
    line += text(` • تايم كاب ${number(cap, locale)} د`, ` · ${cap}-min cap`);
  }
  return line;
}

/** How much of a movement the workout of the day asks for; null for any other block. */
export function wodMovementText(
  plan: SessionPlan,
  block: PlanBlock,
  text: ChooseText,
  locale: AppLocale,
): string | null {
  const wod = block.reasons.some(({ code }) => code === 'CROSSFIT_MOVE') ? wodOfPlan(plan) : null;
  const movement = wod?.movements.find(({ exerciseId }) => exerciseId === block.exerciseId);
  if (!wod || !movement) return null;
  const amount = wod.scheme
    ? schemeText(wod.scheme, movement, text, locale)
    : amountText(movement, text, locale);
  switch (wod.format) {
    case 'amrap':
    case 'rounds_for_time':
      return amount + text(' في كل جولة', ' per round');
    case 'emom':
    case 'interval':
    case 'tabata':
      return amount + text(' في كل فترة', ' each interval');
    default:
      return amount;
  }
}

/** The rests inside a superset or circuit, such as "Rest between exercises: 0:15 / Rest between rounds: 1:30". */
export function groupRestText(group: ExerciseGroup, text: ChooseText, locale: AppLocale): string {
  const { transitionSeconds, roundRestSeconds } = group;
  const clock = (seconds: number) => {
    const rest = seconds % MINUTE;
    const digits = [Math.floor(rest / 10), rest % 10].map((digit) => number(digit, locale)).join('');
    return `${number(Math.floor(seconds / MINUTE), locale)}:${digits}`;
  };
  const transition = clock(transitionSeconds);
  const round = clock(roundRestSeconds);
  return [
    transitionSeconds > 0 &&
      text(`راحة بين التمارين: ${transition}`, `Rest between exercises: ${transition}`),
    roundRestSeconds > 0 && text(`راحة بين الجولات: ${round}`, `Rest between rounds: ${round}`),
  ]
    .filter(Boolean)
    .join(' / ');
}

/** How hard a cardio block should feel. */
export function cardioCueText(
  block: PlanBlock,
  profile: TrainingProfile,
  text: ChooseText,
  locale: AppLocale,
  now?: string,
): string {
  const { kind, rpe, heartRate, talkTestFirst } = cardioEffortTarget(block, profile, now);
  const range = ([low, high]: readonly [number, number], shown: (value: number) => string) =>
    low === high ? shown(low) : `${shown(low)}–${shown(high)}`;
  const arabic = (value: number) => number(value, locale);
  const effort = text(`مجهود ${range(rpe, arabic)} من ١٠`, `effort ${range(rpe, String)}/10`);
  const heart = heartRate
    ? text(` · نبض حوالي ${range(heartRate, arabic)}`, ` · about ${range(heartRate, String)} bpm`)
    : '';
  const medicine =
    talkTestFirst && heartRate
      ? text(
          ' · لو بتاخد دوا للقلب، المقياس إنك تقدر تتكلم، مش النبض',
          '· if you take heart medicine, go by how well you can talk, not by your pulse',
        )
      : '';
  if (kind === 'intervals') {
    return text(
      `الجزء الجامد: ${effort}، تقدر تقول كلمتين بس${heart}. الجزء الخفيف: لحد ما ترجع تتكلم براحتك${medicine}`,
      `Hard part: ${effort}; you can say only a few words${heart}. Easy part: until you can talk comfortably${medicine}`,
    );
  }
  const details = `${effort}${heart}${medicine}`;
  return kind === 'zone2'
    ? text(`تقدر تتكلم بجمل كاملة · ${details}`, `You can talk in full sentences · ${details}`)
    : text(`مريح · ${details}`, `Comfortable · ${details}`);
}

const longParts = ({ parts }: PlanTime): PlanTime['parts'] =>
  parts.filter(({ seconds }) => seconds >= MINUTE);

/** The sum of what is shown for each part, or of the parts together when each is too short to show. */
const extraMinutes = (time: PlanTime): number =>
  longParts(time).reduce((sum, { seconds }) => sum + minutes(seconds), 0) || minutes(time.extraSeconds);

function schemeText(
  scheme: readonly number[],
  { unit }: WodMovement,
  text: ChooseText,
  locale: AppLocale,
): string {
  const arabic = scheme.map((reps) => number(reps, locale)).join('-');
  const plain = scheme.join('-');
  return unit === 'seconds' ? text(`${arabic} ث`, `${plain} s`) : text(`عدّات ${arabic}`, `${plain} reps`);
}

function amountText({ amount, unit }: WodMovement, text: ChooseText, locale: AppLocale): string {
  if (unit === 'meters') return `${number(amount, locale)} ${text('متر', 'm')}`;
  return countMessage(unit, amount, locale);
}
