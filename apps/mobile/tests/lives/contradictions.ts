import type { AppState } from '../../src/state/app-state';

/** What a text of the app says of a lift, a muscle, a target or a day. */
export type Claim = {
  readonly about: string;
  readonly says: string;
  /** Where the user reads it. */
  readonly where: string;
  readonly atMs: number;
};

export type ShownNotice = { readonly id: string; readonly atUtc: string };

const DAY_MS = 86_400_000;

/** Words that can't both be true within a day, the earlier first: a lift that stood still may rise after a workout. */
const CONTRARY: readonly (readonly [earlier: string, later: string])[] = [
  ['rises', 'is stuck'],
  ['more sets', 'fewer sets'],
  ['fewer sets', 'more sets'],
  ['rest', 'train'],
  ['is on', 'is offered'],
  ['too hard', 'too easy'],
  ['too easy', 'too hard'],
];

/** Pairs of claims that contradict each other, each in words. */
export function contradictionsIn(claims: readonly Claim[]): string[] {
  const found = claims.flatMap((earlier) =>
    claims
      .filter((later) => later.about === earlier.about && isContrary(earlier, later))
      .map((later) => `${later.about} ${earlier.says} (${earlier.where}), ${later.says} (${later.where})`),
  );
  return [...new Set(found)];
}

function isContrary(earlier: Claim, later: Claim): boolean {
  const passedMs = later.atMs - earlier.atMs;
  if (passedMs < 0 || passedMs >= DAY_MS) return false;
  const areNumbers = /^[\d.]+$/.test(earlier.says) && /^[\d.]+$/.test(later.says);
  if (areNumbers) return passedMs === 0 && earlier.says !== later.says;
  return CONTRARY.some(([first, second]) => first === earlier.says && second === later.says);
}

/** The play runs in the time zone of its user. */
const dayOf = (instant: string): string => new Date(instant).toDateString();

/** What the phone has shown. */
export function claimsOfNotices(notices: readonly ShownNotice[]): Claim[] {
  const KINDS = [
    [/^plateau-(.+)$/, 'is stuck'],
    [/^muscle-gap-(.+)-\d{4}-\d\d-\d\d$/, 'more sets'],
    [/^(?:workout-\d|return-|cardio-)/, 'train'],
    [/^deload-/, 'is offered'],
  ] as const;
  return notices.flatMap(({ id, atUtc }) => {
    const kind = KINDS.find(([pattern]) => pattern.test(id));
    if (!kind) return [];
    const [pattern, says] = kind;
    const [, subject = ''] = pattern.exec(id) ?? [];
    const about = {
      'is stuck': `lift ${subject}`,
      'more sets': `muscle ${subject}`,
      train: dayOf(atUtc),
      'is offered': 'lighter week',
    }[says];
    return [{ about, says, where: `notice ${id}`, atMs: Date.parse(atUtc) }];
  });
}

/** What the pages say to somebody who opens them now. */
export async function claimsOfPages(state: AppState, now: string): Promise<Claim[]> {
  const { suggestionsOf } = await import('../../src/domain/coach/suggestions');
  const { progressEstimates, progressionReview } = await import(
    '../../src/domain/progress/strength/progression-review'
  );
  const { weeklySetTargets } = await import('../../src/domain/progress/strength/muscle-work');
  const { engagementNumbers } = await import('../../src/domain/progress/rewards/engagement');
  const { weeklyQuest } = await import('../../src/domain/progress/goals/weekly-quest');
  const { planForState } = await import('../../src/domain/training/plans/todays-plan');
  const { recordSets } = await import('@velmo/training-engine');

  const atMs = Date.parse(now);
  const claim = (where: string, about: string, says: string | number): Claim => ({
    about,
    says: String(says),
    where,
    atMs,
  });
  const { result, review, proposals } = suggestionsOf(state, now);
  const { trends, doses, undertrained } = progressEstimates(state, now);
  const { deload, effort } = progressionReview(state, now);
  const records = recordSets(state.sets, now).filter(({ at }) => atMs - Date.parse(at) < DAY_MS);
  const judged = { rising: 'rises', flat: 'is stuck', falling: 'is stuck', tooLittleData: '' } as const;
  const efforts = {
    veryHard: 'too hard',
    'effort-failure': 'too hard',
    'recalibrate-gentlerProgression': 'too hard',
    tooEasy: 'too easy',
    'recalibrate-fasterProgression': 'too easy',
  } as const;
  const targets = weeklySetTargets(state, now);
  const cards = result.cards.map(({ id }) => id);
  const { consistency } = engagementNumbers(state, now);
  const quest = weeklyQuest(state, now).items.find(({ id }) => id === 'workouts');
  return [
    claim('week', 'workouts of the week', review.sessions),
    claim('streak', 'workouts of the week', consistency.weeklyDays),
    // A goal that is reached counts no further.
    ...(quest && quest.done < quest.target ? [claim('quest', 'workouts of the week', quest.done)] : []),
    ...records.map(({ exerciseId }) => claim('records', `lift ${exerciseId}`, 'rises')),
    ...review.improving.map((id) => claim('week', `lift ${id}`, 'rises')),
    ...review.stalled.map((id) => claim('week', `lift ${id}`, 'is stuck')),
    ...trends.map(({ exerciseId, status }) => claim('estimates', `lift ${exerciseId}`, judged[status])),
    ...Object.entries(efforts)
      .filter(([name]) => effort.verdict === name || cards.some((id) => id.startsWith(name)))
      .map(([name, says]) => claim(name, 'effort', says)),
    ...cards.flatMap((id) => {
      const lift = /^performance-review-(.+?):/.exec(id)?.[1];
      const muscle = /^neglected-(.+?):/.exec(id)?.[1];
      return [
        ...(lift ? [claim('card', `lift ${lift}`, 'is stuck')] : []),
        ...(muscle ? [claim('card', `muscle ${muscle}`, 'more sets')] : []),
      ];
    }),
    ...undertrained.flatMap(({ muscle, target }) => [
      claim('lacking sets', `muscle ${muscle}`, 'more sets'),
      claim('lacking sets', `target of ${muscle}`, target),
    ]),
    ...doses.map(({ muscle, target }) => claim('doses', `target of ${muscle}`, target)),
    ...review.belowTarget.map(({ muscleId, target }) => claim('week', `target of ${muscleId}`, target)),
    ...Object.entries(targets).map(([muscle, target]) => claim('muscles', `target of ${muscle}`, target)),
    ...proposals.flatMap(({ kind, muscleId }) => [
      ...(kind === 'lighterWeek' ? [claim('proposal', 'lighter week', 'is offered')] : []),
      ...(kind === 'lighterWeek' ? [claim('proposal', `muscle ${muscleId}`, 'fewer sets')] : []),
      ...(kind === 'smallVolumeIncrease' ? [claim('proposal', `muscle ${muscleId}`, 'more sets')] : []),
    ]),
    ...(deload.level === 'active' ? [claim('program', 'lighter week', 'is on')] : []),
    ...(deload.level === 'consider' || deload.level === 'recommended'
      ? [claim('recovery', 'lighter week', 'is offered')]
      : []),
    ...(planForState(state, now).kind === 'rest' ? [claim('plan', dayOf(now), 'rest')] : []),
  ];
}
