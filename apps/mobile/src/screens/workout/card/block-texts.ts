import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { countMessage, interpolateMessage, number } from '@velmo/localisation';
import {
  activeCareMode,
  CARDIO_PROGRESS_CODES,
  type ExerciseGroup,
  formatTempo,
  type PlanBlock,
  type SessionPlan,
  type Tempo,
} from '@velmo/training-engine';
import type { DisplayContextValue } from '../../../display/display-context';
import { isOptionalBlock } from '../../../domain/training/session-plan/plan-parts';
import {
  cardioCueText,
  groupRestText,
  wodMovementText,
} from '../../../domain/training/session-plan/plan-texts';
import { durationClock } from '../../../ui/dates';
import { reasonLines } from '../../../ui/text/reason-lines';

type Words = Pick<DisplayContextValue, 'locale' | 'text'>;

export type PlaceInSets = { readonly done: number; readonly all: number; readonly isWarmup: boolean };

/** "Exercise 2 of 6 • Set 3 of 4"; a move of an optional part is counted within that. */
export function positionText(
  plan: SessionPlan,
  block: PlanBlock,
  sets: PlaceInSets,
  { locale, text }: Words,
): string {
  const isOptional = isOptionalBlock(block);
  const alike = plan.blocks.filter((each) =>
    isOptional ? isOptionalBlock(each) && each.role === block.role : !isOptionalBlock(each),
  );
  const shown = (value: number) => number(value, locale);
  const place = Math.max(1, alike.indexOf(block) + 1);
  const of = Math.max(place, alike.length);
  if (isOptional) return text(`حركة ${shown(place)} من ${shown(of)}`, `Movement ${place} of ${of}`);
  const exercise = text(`التمرين ${shown(place)} من ${shown(of)}`, `Exercise ${place} of ${of}`);
  // All of them were skipped.
  if (sets.all === 0) return exercise;
  const next = Math.min(sets.all, sets.done + 1);
  const set = sets.isWarmup
    ? text(`إحماء ${shown(next)} من ${shown(sets.all)}`, `Warm-up set ${next} of ${sets.all}`)
    : text(`المجموعة ${shown(next)} من ${shown(sets.all)}`, `Set ${next} of ${sets.all}`);
  // On a narrow phone the set goes to the next line as a whole.
  return `${exercise} • ${set.replaceAll(' ', '\u00a0')}`;
}

/** How the cardio of a block goes, from its start on. */
export function cardioLine(block: PlanBlock, profile: TrainingProfile, { locale, text }: Words): string {
  const cue = cardioCueText(block, profile, text, locale);
  const told = block.reasons.find(({ code }) => code === 'INTERVALS_START_EASY')?.args?.minutes;
  const easy = countMessage('minutes', typeof told === 'number' ? told : 5, locale);
  const rounds = countMessage('rounds', block.sets, locale);
  const hard = countMessage('seconds', block.durationSeconds || 60, locale);
  const rest = countMessage('seconds', block.restSeconds, locale);
  if (block.cardioTarget?.runWalk) {
    return text(
      `امشي ${easy} الأول، وبعدين ${rounds}: ${hard} جري خفيف و${rest} مشي (امشي في وقت الراحة). اجري بإيقاع تقدر تتكلم فيه.`,
      `Start with ${easy} of walking, then ${rounds}: ${hard} easy running, ${rest} walking (walk while the rest timer runs). Run at a pace where you can still talk.`,
    );
  }
  if (block.intensity === 'intervals') {
    const rhythm = text(
      `ابدأ بهدوء ${easy}، وبعدين ${rounds}: ${hard} سريع و${rest} هادي (الهادي في وقت الراحة).`,
      `Start with ${easy} easy, then ${rounds}: ${hard} hard, ${rest} easy (go easy while the rest timer runs).`,
    );
    return `${rhythm} ${text('«سريع» مش معناه أقصى سرعة عندك.', "“Hard” doesn't mean as fast as you can.")} ${cue}`;
  }
  // No sore joint is told to hurry.
  if (block.intensity === 'zone2' || activeCareMode(profile)) return cue;
  return text(`${cue}. لو سهل زيادة، امشي أسرع شوية.`, `${cue}. If it feels too easy, walk a little faster.`);
}

/** Today's level, incline and pace, and why; empty where the plan says nothing of them. */
export function cardioTargetLine(
  { cardioTarget, reasons }: PlanBlock,
  { locale, text }: Words,
  paceText: (secondsPerKm: number) => string,
): string {
  const { level, incline, paceSecondsPerKm } = cardioTarget ?? {};
  const shown = (value: number) => number(value, locale, 2);
  const pace = paceSecondsPerKm && paceText(paceSecondsPerKm);
  const why = reasons.filter(({ code }) => CARDIO_PROGRESS_CODES.includes(code));
  return [
    level !== undefined && text(`المستوى النهارده: ${shown(level)}.`, `Level today: ${level}.`),
    incline !== undefined && text(`ميل المشاية النهارده: ${shown(incline)}٪.`, `Incline today: ${incline}%.`),
    pace && text(`الإيقاع النهارده: حوالي ${pace}.`, `Pace today: about ${pace}.`),
    ...reasonLines(why, text),
  ]
    .filter(Boolean)
    .join(' ');
}

/** "Tempo 3-1-1-0: 3 s down, 1 s pause at the bottom, 1 s up." */
export function tempoLine(tempo: Tempo, { locale, text }: Words): string {
  const { eccentric, bottomPause, concentric, topPause } = tempo;
  const shown = (value: number) => number(value, locale);
  const parts = [
    text(`انزل في ${shown(eccentric)} ث`, `${eccentric} s down`),
    bottomPause > 0 && text(`اثبت ${shown(bottomPause)} ث تحت`, `${bottomPause} s pause at the bottom`),
    concentric === 'X'
      ? text('اطلع بسرعة', 'up fast')
      : text(`اطلع في ${shown(concentric)} ث`, `${concentric} s up`),
    topPause > 0 && text(`اثبت ${shown(topPause)} ث فوق`, `${topPause} s pause at the top`),
  ].filter(Boolean);
  const written = formatTempo(tempo);
  return text(
    `السرعة \u2066${written}\u2069: ${parts.join('، ')}.`,
    `Tempo ${written}: ${parts.join(', ')}.`,
  );
}

/** The rest after a set of a block; empty where there is none to speak of. */
export function restText(
  plan: SessionPlan,
  block: PlanBlock,
  group: ExerciseGroup | undefined,
  { locale, text }: Words,
): string {
  if (group) return groupRestText(group, text, locale);
  if (block.restSeconds === 0 && wodMovementText(plan, block, text, locale) !== null) return '';
  const clock = durationClock(block.restSeconds, locale);
  if (block.cardioTarget?.runWalk) return text(`مشي ${clock}`, `Walk ${clock}`);
  if (block.intensity === 'intervals') return text(`هادي ${clock}`, `Easy ${clock}`);
  return text(`راحة ${clock}`, `Rest ${clock}`);
}

const firstReps = (sets: readonly SetEvent[]): readonly [first: number, next: number] => {
  const [first = 0, next = first] = sets.flatMap(({ kind, side, reps }) =>
    kind === 'working' && side !== 'right' && reps !== null ? [reps] : [],
  );
  return [first, next];
};
export function firstAsksMore(sets: readonly SetEvent[]): boolean {
  const [first, next] = firstReps(sets);
  return first > next;
}

/** Why the first set is another one than those after it: it finds their load, and may ask for more reps for that. */
export function firstSetText(sets: readonly SetEvent[], { locale, text }: Words, isFree: boolean): string {
  const [first, next] = firstReps(sets);
  if (first <= next) return text('أول مجموعة بتظبط الوزن', 'your first set shows us the right weight');
  const reps = countMessage('reps', first, locale);
  const line = isFree
    ? text(
        'أول مجموعة بتظبط اللي بعدها: {reps} أو أكتر، واكتب عملت كام',
        'your first set decides the others: {reps} or more, and type how many',
      )
    : text('أول مجموعة لحد {reps}، عشان تظبط الوزن', 'up to {reps} in the first set, to find the weight');
  return interpolateMessage(line, { reps }, locale);
}

/** "stop when you could still do 2 more", and before it whether that or the reps beside it count: these at least, or fewer. */
export function reserveText(
  targetRir: number,
  { locale, text }: Words,
  reps?: 'fewer' | number | undefined,
): string {
  if (targetRir === 0) return text('لآخر عدّة تقدر عليها', 'up to your last possible rep');
  const line =
    reps === undefined
      ? text('وقّف وانت لسه تقدر على {more} كمان', 'stop when you could still do {count} more')
      : reps === 'fewer'
        ? text(
            'عدّات أقل: وقّف وانت لسه تقدر على {more} كمان',
            'fewer reps: stop when you could still do {count} more',
          )
        : text(
            '{reps} أو أكتر: وقّف وانت لسه تقدر على {more} كمان، واكتب عملت كام',
            '{reps} or more: stop when you could still do {count} more, and type how many you did',
          );
  const values = { count: targetRir, more: countMessage('reps', targetRir, locale) };
  if (typeof reps !== 'number') return interpolateMessage(line, values, locale);
  return interpolateMessage(line, { ...values, reps: countMessage('reps', reps, locale) }, locale);
}

/** The same for who has never trained, and can't know yet how many reps they have left. */
export function firstReserveText(reps: number | undefined, { locale, text }: Words): string {
  const feel = text(
    'وقّف أول ما عدّة تطلع أبطأ وأصعب من اللي قبلها.',
    'Stop as soon as a rep gets slower and harder than the one before.',
  );
  if (reps === undefined) return feel;
  const go = text(
    'اعمل {reps}. سهلة؟ كمّل، واكتب عملت كام.',
    'Do {reps}. Easy? Go on, and type how many you did.',
  );
  return `${interpolateMessage(go, { reps: countMessage('reps', reps, locale) }, locale)} ${feel}`;
}

/** "6+ reps": the last set of a heavy lift goes on as far as it can. */
export const repMaxBadge = ({ reasons }: PlanBlock, { text }: Words): string | undefined =>
  reasons.some(({ code, args }) => code === 'PL_SET_PLAN' && args?.kind === 'rep_max')
    ? text('٦ عدّات أو أكتر', '6+ reps')
    : undefined;
