/*
 * Walks through the workouts a simulated lifter did and records where the plan went against what
 * that lifter would expect. Within a workout a set is held against the one before it; then the
 * planned sets are held against the last workout of the same exercise. Since loads differ, reps
 * are first converted to the load of a reference set, and the tolerance grows with the distance of
 * that conversion. The workouts must come in order of time, because the past of an exercise is
 * gathered along the way.
 */
import { mean, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isBigLift, isLoweredSlowly, loadToKg, type PlanBlock } from '@velmo/training-engine';
import type { DoneExercise, DoneSet } from './lifters.testing';

/** What any lifter expects of the sets that come, by what they did before. */
export const EXPECTATIONS = {
  easierAfterEasy: 'after an easy set no easier one comes',
  harderAfterHard: 'after a hard set no harder one comes',
  strays: 'after a set that went as planned comes one like it',
  lessNextTime: 'next time no less is asked for than was done',
  lessAfterOneBadDay: 'one bad day takes no more off than it showed',
  missedAgain: 'what was just missed is not asked for again',
  leap: 'next time a little more is asked for, not a lot',
  falseReason: 'what the card says of the last workouts is true',
  lighterUnmissed: 'no load goes down for whoever has missed nothing',
  tooFew: 'a far heavier load comes only for as many reps as usual',
  afterBreak: 'after a break less is asked for, and said so',
  backSoon: 'two workouts after a break all is as before',
  hurtAgain: 'what hurt does not come again',
  impossible: 'what was swapped or added goes',
  unannounced: 'the workout that was named comes',
} as const;
/**
 * A key added above also needs its zero in the chances of judged, or that record no longer
 * type-checks.
 */
export type Expectation = keyof typeof EXPECTATIONS;

type Surprise = {
  readonly expectation: Expectation;
  /** What others of its kind share. */
  readonly kind: string;
  readonly text: string;
};

export type Judged = {
  /** How often each could have been disappointed. */
  readonly chances: Readonly<Record<Expectation, number>>;
  /**
   * A surprise is recorded together with a chance, so for one expectation there are at most as
   * many surprises as chances.
   */
  readonly surprises: readonly Surprise[];
};

/** A set may lose a rep to the one before it, and loads are rounded. */
const LOST_REPS = 1.6;
/**
 * Slack for upper limits, on how much may be asked for; LOST_REPS is the slack for lower ones.
 */
const ROUNDED_REPS = 0.75;
/** What a few heavy reps tell of many light ones is rough. */
const ROUGH_SHARE = 0.2;
/** More are never asked for where the load stays. */
const MOST_ASKED = 20;
/**
 * From this many reps on, a difference counts as a leap or a stray, before roughness is added.
 */
const LEAP_REPS = 3;
/**
 * A rating this high is read as "at least", so the leap check lets such a workout pass.
 */
const MOST_RIR = 5;
/**
 * Makes holds comparable with reps: 40 seconds count as 8.
 */
const SECONDS_LIKE_A_REP = 5;

export function judged(lived: readonly DoneExercise[], bodyKg: number): Judged {
  const chances: Record<Expectation, number> = {
    ...{ easierAfterEasy: 0, harderAfterHard: 0, strays: 0, lessNextTime: 0 },
    ...{ lessAfterOneBadDay: 0, missedAgain: 0, leap: 0, falseReason: 0, lighterUnmissed: 0, tooFew: 0 },
    ...{ afterBreak: 0, backSoon: 0, hurtAgain: 0, impossible: 0, unannounced: 0 },
  };
  const surprises: Surprise[] = [];
  // The chance is counted before the outcome is looked at, so it must be called just where the
  // expectation really applies. A condition that does not apply belongs around the call, not in
  // isMet, or it would water down the share of surprises.
  const expect = (expectation: Expectation, isMet: boolean, about: DoneExercise, text: string, more = '') => {
    chances[expectation] += 1;
    if (isMet) return;
    const kind = [kindOf(about.exercise), reasonOf(about.block), more].filter(Boolean).join(' ');
    surprises.push({ expectation, kind, text: `day ${about.day} ${about.exercise.id}: ${text}` });
  };
  const past = new Map<string, DoneExercise[]>();
  for (const now of lived) {
    const before = past.get(now.exercise.id) ?? [];
    // Newest first, and in a new array, so before stays without the current workout and before[0]
    // is the last one.
    past.set(now.exercise.id, [now, ...before]);
    // Pain on any earlier day counts, however long ago, unless the user added the exercise.
    expect(
      'hurtAgain',
      now.origin === 'added' || !before.some(({ hurt }) => hurt),
      now,
      `hurt on day ${before.find(({ hurt }) => hurt)?.day}`,
    );
    // Workouts with a set plan are judged for pain alone, but they stay in the past of the
    // exercise.
    if (now.block.setPlan) continue;
    const repsAs = (set: SetEvent, like: SetEvent) => repsLike(now.exercise, set, like, bodyKg);
    // Sides are followed separately, so that a left set is not taken for the one before a right
    // set.
    for (const side of ['bilateral', 'left', 'right'] as const) {
      const sets = now.sets.filter(({ done }) => done.side === side);
      const others = now.sets.filter(({ done }) => done.side !== side);
      for (const [place, { asked: next }] of sets.entries()) {
        const own = sets[place - 1];
        if (!own) continue;
        const twin = others[place];
        // Where the other side has already done this set, its reps are what the second side should
        // be asked for. The times compare as text, and a missing one makes the test false.
        if (twin && twin.done.occurredAtUtc < (sets[place]?.done.occurredAtUtc ?? '')) {
          expect(
            'strays',
            repsOf(next) === repsOf(twin.done),
            now,
            `${shown(twin)}, then ${amount(next)}`,
            'side',
          );
          continue;
        }
        // Of two sides the weaker one decides for both.
        const other = others[place - 1];
        const last = other && spareIn(other, now, repsAs) < spareIn(own, now, repsAs) ? other : own;
        const reps = repsOf(last.done);
        const coming = repsAs(next, last.done);
        const spare = spareIn(last, now, repsAs);
        const rough = roughness(next, last.done);
        // The reps that would go with the planned reserve: 8 done with 4 left where 2 were planned
        // make 10.
        const possible = reps + (last.done.rir === null ? 0 : last.done.rir - now.block.targetRir);
        const text = `${shown(last)}, then ${amount(next)}`;
        const rated = last.done.rir === null ? 'unrated' : 'rated';
        // Whoever tells that more was left than planned has no reason to do fewer.
        const isLeftOver = (last.done.rir ?? 0) > now.block.targetRir && reps <= possible;
        const lost = isLeftOver && rough === 0 ? 0 : LOST_REPS;
        // An easy set had at least 2 to spare, a hard one lacked 2, or 1 if unrated, and the rest
        // went as planned. Asked for 8 and done 10, unrated and with the load kept, the next set
        // may ask for 9 but not 8, as the limit is 10 - 1.6. In the last case the cap of 20 keeps
        // a set from straying when 30 were possible and 20 are asked for.
        if (spare >= 2)
          expect(
            'easierAfterEasy',
            coming >= Math.min(MOST_ASKED, reps, possible) - lost - rough,
            now,
            text,
            rated,
          );
        else if (spare <= (last.done.rir === null ? -1 : -2))
          expect(
            'harderAfterHard',
            coming <= Math.max(reps, possible) + ROUNDED_REPS + rough,
            now,
            text,
            rated,
          );
        else
          expect(
            'strays',
            Math.abs(coming - Math.min(possible, Math.max(coming, MOST_ASKED))) < LEAP_REPS + rough,
            now,
            text,
            rated,
          );
      }
    }
    const [last, earlier] = before;
    const first = last?.sets[0];
    const opener = now.sets[0];
    // For a swapped or added exercise there may be no past to compare with, so the first set is
    // measured against what would really go, with one rep of slack.
    if (now.origin && opener && opener.asked.load.value !== null && opener.asked.reps !== null)
      expect(
        'impossible',
        opener.asked.reps <= opener.most + 1,
        now,
        `${amount(opener.asked)}, ${opener.most} would go (${now.origin})`,
      );
    if (now.announced && !now.origin && !now.isElsewhere) expectAnnounced(now, expect);
    if (!last || !first || last.block.setPlan) continue;
    expectAfterBreak(now, before, repsAs, expect);
    // What follows compares with the last workout directly, which a longer gap or another place
    // would distort.
    if (now.day - last.day > 12 || now.place !== last.place) continue;
    const { targetRir } = now.block;
    // Who tells of their first set alone had no more left in those after it.
    const leftIn = (place: number) =>
      last.sets.slice(0, place + 1).findLast(({ done }) => done.rir !== null)?.done.rir ?? targetRir;
    // Reps done with less reserve than planned count for less: 10 with 1 left instead of 2 count
    // as 9. More reserve than planned adds nothing here, as spare covers it.
    const doneReps = mean(
      last.sets.map(({ done }, place) => repsAs(done, first.done) + Math.min(0, leftIn(place) - targetRir)),
    );
    const askedReps = mean(now.planned.map((set) => repsAs(set, first.done)));
    const spare = mean(last.sets.map((set) => spareIn(set, last, repsAs)));
    // A plan that raises the reserve from 1 to 3 may ask for 2 reps fewer without being a step
    // back.
    const moreReserve = Math.max(0, now.block.targetRir - last.block.targetRir);
    const isLighterDay = now.block.reasons.some(({ code }) => code === 'UNDULATION_VOLUME_DAY');
    const text = [
      `day ${last.day} ${last.sets.map(shown).join(', ')}`,
      `then ${now.planned.map(amount).join(', ')} (${reasonOf(now.block)}, ${now.block.targetRir} left)`,
    ].join('; ');
    const rough = mean(now.planned.map((set) => roughness(set, first.done)));
    const isShort = wasShort(last, repsAs);
    const wasShortBefore = earlier !== undefined && wasShort(earlier, repsAs);
    const isEased = now.block.reasons.some(({ code }) => EASED.includes(code));
    // Slow lowering makes the same load harder, so reps with and without it are not compared.
    if (isLoweredSlowly(now.block.tempo) !== isLoweredSlowly(last.block.tempo)) continue;
    // After 10 reps on average, with load and reserve unchanged on an ordinary day, the limit is
    // 8.4.
    const least = Math.min(MOST_ASKED, doneReps) - rough - LOST_REPS - moreReserve - Number(isLighterDay);
    if (!isEased && !isShort) expect('lessNextTime', askedReps >= least, now, text);
    // After two short workouts in a row neither this check nor the one above applies, since asking
    // for less is then fair.
    if (!isEased && isShort && !wasShortBefore) expect('lessAfterOneBadDay', askedReps >= least, now, text);
    const firstPlanned = now.planned[0];
    const firstReps = firstPlanned ? repsAs(firstPlanned, first.done) : 0;
    // One bad day makes nobody weaker, and heavy days go on from heavy ones.
    const mostBefore = Math.max(
      0,
      ...before.slice(1, 3).flatMap(({ sets }) => sets.map(({ done }) => repsAs(done, first.done))),
    );
    // A first set that fell 2 short must not come back as it was. Asked for 10 and done 8 in a
    // single set with the planned reserve, and with no earlier workouts, the limit is 8 + 1 +
    // 0.75, so 9 passes and 10 does not.
    if (spareIn(first, last, repsAs) <= -2) {
      // What a more tired arm still did, it could have done at once.
      const most = Math.max(mostBefore, ...last.sets.map(({ done }) => repsAs(done, first.done) + 1 + rough));
      expect('missedAgain', isEased || firstReps <= most + ROUNDED_REPS, now, text);
    } else {
      // Who tells of the most that can be left may have had any number.
      const isOpen = last.sets.some(({ done }) => (done.rir ?? 0) >= MOST_RIR);
      // Either something near the best of the two workouts before the last, or the last one plus
      // its spare reps and a leap: 10 done just as asked allow 13.
      const most = Math.max(mostBefore + 1 + ROUNDED_REPS, doneReps + Math.max(0, spare) + LEAP_REPS + rough);
      expect('leap', isEased || isOpen || askedReps <= most, now, text);
    }
    const [kg, lastKg] = [now.planned[0], first.done].map((set) => (set ? loadToKg(set.load) : null));
    // Assistance is left out because more of it makes the exercise easier. A load of 0 or none
    // skips the checks too.
    if (kg && lastKg && now.exercise.loadSemantics !== 'assistance') {
      // An unrated set is taken as 9 left, so saying nothing does not count as a miss.
      const hasMissed =
        isShort || wasShortBefore || last.sets.some(({ done }) => (done.rir ?? 9) < last.block.targetRir);
      // Less load is no step back when the reps more than make up for it, on a lighter day, or
      // after a heavy one.
      const isForMore = firstReps > repsOf(first.done) || isLighterDay || isHeavyDay(last);
      if (kg < lastKg) expect('lighterUnmissed', hasMissed || isEased || isForMore, now, text);
      // A bar takes the plates in between, and a heavy day is there for few reps.
      const isInSteps = now.exercise.loadSemantics !== 'barTotal' && !isHeavyDay(now);
      const fewest = isBigLift(now.exercise) ? 6 : 8;
      const reps = now.planned[0]?.reps ?? fewest;
      // From 10 kg to 12 kg is a factor of 1.2, so it has to come with at least 8 reps, or 6 for a
      // big lift.
      if (kg > FAR * lastKg && isInSteps) expect('tooFew', reps >= fewest, now, text);
    }
    // The reason speaks of repeated misses, so both of the last two workouts must have been short.
    if (now.block.reasons.some(({ code }) => code === 'REPEATED_MISSED_REPS_LIGHTER_LOAD'))
      expect(
        'falseReason',
        isShort && wasShortBefore,
        now,
        `${earlier?.sets.map(shown).join(', ')}; ${text}`,
      );
  }
  return { chances, surprises };
}

const isHeavyDay = ({ block }: DoneExercise): boolean =>
  block.reasons.some(({ code }) => code === 'UNDULATION_HEAVY_DAY');

/**
 * The shape of the recorder inside judged, handed to the helpers so that they add to the same
 * counts.
 */
type Expect = (
  expectation: Expectation,
  isMet: boolean,
  about: DoneExercise,
  text: string,
  more?: string,
) => void;

/** Beside the last load. */
const FAR = 1.15;

/** What Home had named after the workout before: the same exercises, with the same loads. */
function expectAnnounced(now: DoneExercise, expect: Expect): void {
  const named = now.announced?.blocks.find(({ exerciseId }) => exerciseId === now.exercise.id);
  const text = `${named ? `${named.suggestedLoadKg} × ${named.repRange[0]}` : 'not'} named, ${now.block.suggestedLoadKg} × ${now.block.repRange[0]} came`;
  // The load alone decides; the reps are there for the message. An exercise that was not named has
  // no load to match a suggested one.
  expect('unannounced', named?.suggestedLoadKg === now.block.suggestedLoadKg, now, text);
}

const BREAK_DAYS = 11;
const LONG_BREAK_DAYS = 21;

/** After a break the first workout is easier and says so, and with the third one all is as it was. */
function expectAfterBreak(
  now: DoneExercise,
  before: readonly DoneExercise[],
  repsAs: RepsAs,
  expect: Expect,
): void {
  // The index counts back from now: 0 is the first workout after the break, 2 the third. Without a
  // break it is -1, which leaves back and then undefined, and the function returns below.
  const since = [now, ...before].findIndex(({ daysAway }) => daysAway >= BREAK_DAYS);
  const back = [now, ...before][since];
  // This list lacks the current workout, so the same index lands one workout earlier, on the last
  // one before the break.
  const then = before[since];
  const first = then?.sets[0];
  const [asked] = now.planned;
  if (!back || !then || !first || !asked || then.place !== now.place || now.day - back.day > 21) return;
  // The exercise had been left out for much longer than the lifter was away, so the break alone
  // does not explain the change. With 14 days away, more than 25 between the two workouts is too
  // many.
  if (back.day - then.day > back.daysAway + BREAK_DAYS) return;
  const reps = repsAs(asked, first.done);
  const done =
    repsOf(first.done) + Math.min(0, (first.done.rir ?? then.block.targetRir) - then.block.targetRir);
  const rough = roughness(asked, first.done);
  const text = `day ${then.day} ${then.sets.map(shown).join(', ')}; ${back.daysAway} days away; then ${now.planned.map(amount).join(', ')} (${reasonOf(now.block)}, ${now.block.targetRir} left)`;
  // Being easier and saying so are both required, and the kind tells which was lacking. After 10
  // reps and 30 days away, with load and reserve the same, the limit is 9.75, so 9 passes; after a
  // break of up to 21 days it is 10.75, and 10 passes. The second workout back is not judged.
  if (since === 0) {
    const isSaid =
      now.said.includes('RETURN_AFTER_GAP_REDUCED_DOSE') || reasonOf(now.block).includes('AFTER_BREAK');
    const spare = Math.max(0, (first.done.rir ?? 0) - now.block.targetRir);
    const lost = back.daysAway > LONG_BREAK_DAYS ? 1 : 0;
    const isEasier = reps <= repsOf(first.done) + spare - lost + ROUNDED_REPS + rough;
    expect('afterBreak', isSaid && isEasier, now, text, isSaid ? 'not easier' : 'not said');
  } else if (since === 2 && !before.slice(0, 2).some((each) => wasShort(each, repsAs))) {
    // Days of an undulating plan differ on purpose, so they say nothing about being back to
    // normal.
    const isOther = [now, then].some(({ block }) =>
      block.reasons.some(({ code }) => code.startsWith('UNDULATION')),
    );
    const moreReserve = Math.max(0, now.block.targetRir - then.block.targetRir);
    if (!isOther) expect('backSoon', reps >= done - LOST_REPS - 1 - moreReserve - rough, now, text);
  }
}

/** Reasons for less that the card names. */
const EASED = [
  'LOAD_ESTIMATE_DELOAD',
  'LOAD_REDUCED_AFTER_BREAK',
  'REPEATED_MISSED_REPS_LIGHTER_LOAD',
  'LITTLE_RESERVE_LIGHTER_LOAD',
  'BAND_TOO_STRONG',
  'BAND_HELPS_TOO_LITTLE',
];

/**
 * Bound in judged to one exercise and body weight, so it must not be used for sets of another
 * exercise.
 */
type RepsAs = (set: SetEvent, like: SetEvent) => number;

/** How many reps more went than the set asked for, with what was left in the user's own words. */
function spareIn({ asked, done }: DoneSet, { block }: DoneExercise, repsAs: RepsAs): number {
  // A set asked for without a load leaves nothing to compare once one was used, so just the rating
  // counts. Otherwise 10 reps for 8 asked, with 1 left instead of 2, give 2 - 1 = 1.
  const more = asked.load.value === null && done.load.value !== null ? 0 : repsOf(done) - repsAs(asked, done);
  return more + (done.rir === null ? 0 : done.rir - block.targetRir);
}

/** Whether a workout fell short of what it had been planned for. */
function wasShort({ planned, sets }: DoneExercise, repsAs: RepsAs): boolean {
  // Sets are matched by place with the plan made beforehand, not with what was asked along the
  // way. Extra sets, and those whose load was left open, drop out.
  const missing = sets.flatMap(({ done }, place) => {
    const set = planned[place];
    return set && (set.load.value !== null || done.load.value === null)
      ? repsAs(set, done) - repsOf(done)
      : [];
  });
  // The mean decides, so a surplus in one set makes up for another: misses of 1 and 0 are not
  // short, 2 and 0 are.
  return missing.length > 0 && mean(missing) > 0.5;
}

/** How far reps with one load may be from what they tell of another. */
const roughness = (set: SetEvent, like: SetEvent): number =>
  set.load.value === like.load.value ? 0 : ROUGH_SHARE * Math.abs(repsOf(set) - repsOf(like));

/**
 * An event with neither reps nor seconds counts as 0.
 */
const repsOf = ({ reps, durationSeconds }: SetEvent): number =>
  reps ?? (durationSeconds ?? 0) / SECONDS_LIKE_A_REP;

/** How many reps with the load of another set are as hard. */
function repsLike(exercise: ExerciseRecord, set: SetEvent, like: SetEvent, bodyKg: number): number {
  const [kg, likeKg] = [loadToKg(set.load), loadToKg(like.load)];
  // Without two different known loads there is nothing to convert, and a hold has no reps to
  // convert.
  if (kg === null || likeKg === null || kg === likeKg || set.reps === null) return repsOf(set);
  const ratio = movedKg(exercise, kg, bodyKg) / movedKg(exercise, likeKg, bodyKg);
  // Epley's estimate of the one-rep maximum, solved for reps. 10 reps with 60 kg on a bar are as
  // hard as 18 with 50 kg: 30 × (1.333 × 1.2 - 1). Far heavier reference loads can give a negative
  // number.
  return 30 * ((1 + set.reps / 30) * ratio - 1);
}

/**
 * Kilograms moved along with a dumbbell, which soften the ratio between two loads: in a squat, 10
 * and 20 kg count as 25 and 35, so 1.4 times as much instead of twice.
 */
const BESIDE_KG: Readonly<Record<string, number>> = {
  ...{ shoulder_abduction: 2.5, shoulder_flexion: 2.5, horizontal_abduction: 2.5 },
  ...{ squat: 15, lunge: 10, plantar_flexion: 20 },
};

function movedKg(
  { loadSemantics, pattern, bodyweightFraction }: ExerciseRecord,
  kg: number,
  bodyKg: number,
): number {
  // The floor of 5 kg keeps the ratio finite and positive when the assistance comes close to the
  // body weight or exceeds it.
  if (loadSemantics === 'assistance') return Math.max(5, bodyKg - kg);
  // Where no fraction is known, the whole body weight counts.
  if (loadSemantics === 'addedToBodyweight') return kg + (bodyweightFraction ?? 1) * bodyKg;
  return kg + (loadSemantics === 'perDumbbell' ? (BESIDE_KG[pattern] ?? 0) : 0);
}

const kindOf = ({ logging, loadSemantics }: ExerciseRecord): string =>
  logging === 'repsLoad' ? loadSemantics : logging;

/**
 * The break check also searches this text for AFTER_BREAK, so narrowing the filter could hide a
 * reason it relies on.
 */
const reasonOf = ({ reasons }: PlanBlock): string =>
  reasons
    .map(({ code }) => code)
    .filter((code) => /LOAD|UNDULATION|REPS|HOLD|BAND/.test(code))
    .join('+');

const amount = ({ reps, durationSeconds, load }: SetEvent): string =>
  `${load.value === null ? '' : `${load.value} × `}${reps ?? `${durationSeconds} s`}`;

/**
 * Reads like "60 × 8 (1 left) of 60 × 10"; the last part is left out when the set was done as
 * asked.
 */
const shown = ({ asked, done }: DoneSet): string => {
  const isAsAsked = amount(asked) === amount(done);
  return `${amount(done)}${done.rir === null ? '' : ` (${done.rir} left)`}${isAsAsked ? '' : ` of ${amount(asked)}`}`;
};
