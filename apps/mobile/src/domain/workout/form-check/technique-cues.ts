/*
 * Finds what keeps coming back for one exercise, from two separate sources: the notes of past form
 * checks and the pain reported with logged sets. Each source is cut to its latest few checks or
 * sessions, and a cue needs to turn up in at least two of them. techniqueCues joins both lists and
 * caps the result; the clock is passed in as `now`, so the same input gives the same cues.
 */
import {
  type FormCheckGroup,
  type FormCueKey,
  type LocalizedText,
  MS_PER_DAY,
  type SetEvent,
} from '@velmo/contracts';
import { type FormMemoryEntry, newestFirst } from './memory';
import { FORM_PAIN_ADVICE } from './pain-advice';
import { CUE_TEXT } from './texts';

/** What to keep in mind at the next set, since it came up in `seen` of the last `of` checks or workouts. */
export type TechniqueCue = {
  readonly label: LocalizedText;
  readonly seen: number;
  readonly of: number;
} & (
  | {
      readonly kind: 'recurring';
      readonly cueKey: FormCueKey;
      /** The newest review's own words, in the language in which it was written. */
      readonly detail: string;
    }
  | { readonly kind: 'pain'; readonly cueKey: null; readonly detail: LocalizedText }
);

export type TechniqueHistory = {
  readonly exerciseId: string;
  readonly group: FormCheckGroup;
  readonly history: readonly FormMemoryEntry[];
  readonly sets?: readonly SetEvent[] | undefined;
  readonly now: string;
};

const MOST_CUES = 4;
/** One time may be chance. */
const LEAST_SEEN = 2;
const CHECKS = 3;
const SESSIONS = 4;
const PAIN_WINDOW_MS = 42 * MS_PER_DAY;

export const techniqueCues = (past: TechniqueHistory): readonly TechniqueCue[] =>
  [...recurringIssues(past), ...repeatedPain(past)].slice(0, MOST_CUES);

/**
 * The exercise is filtered before the cut, so checks of other exercises don't use up the three
 * places. A cue is counted once per check, however many notes carry it: depth noted twice in one
 * check and once in another gives seen 2.
 */
function recurringIssues({ exerciseId, history }: TechniqueHistory): readonly TechniqueCue[] {
  const checks = newestFirst(history.filter((entry) => entry.exerciseId === exerciseId)).slice(0, CHECKS);
  const observations = checks.flatMap((check) => check.observations);
  const cues = [...new Set(observations.map(({ cueKey }) => cueKey))].map((cueKey) => ({
    cueKey,
    seen: checks.filter((check) => check.observations.some((each) => each.cueKey === cueKey)).length,
  }));
  // Equal counts are ordered by key, so the order doesn't depend on which note came first. The
  // detail is the first match in observations, which still follow the order of newestFirst.
  return cues
    .filter(({ cueKey, seen }) => seen >= LEAST_SEEN && cueKey !== 'other')
    .sort((a, b) => b.seen - a.seen || (a.cueKey < b.cueKey ? -1 : 1))
    .map(({ cueKey, seen }) => ({
      kind: 'recurring',
      cueKey,
      label: CUE_TEXT[cueKey],
      detail: observations.find((each) => each.cueKey === cueKey)?.text ?? '',
      seen,
      of: checks.length,
    }));
}

/**
 * Sets are gathered by session, and one painful set is enough to mark the whole session. Without
 * sets there is no cue.
 */
function repeatedPain({ exerciseId, group, sets = [], now }: TechniqueHistory): readonly TechniqueCue[] {
  const end = Date.parse(now);
  const sessions = new Map<string, { time: number; hurt: boolean }>();
  for (const set of sets) {
    // Years of sets: a date is read only of those that are left.
    if (set.exerciseId !== exerciseId || set.deletedAtUtc || set.completion === 'planned') continue;
    const time = Date.parse(set.occurredAtUtc);
    // Both ends count: a set exactly 42 days old stays, one later than `now` is left out.
    if (time > end || time < end - PAIN_WINDOW_MS) continue;
    const known = sessions.get(set.sessionId);
    sessions.set(set.sessionId, {
      time: Math.max(time, known?.time ?? time),
      hurt: set.painReported || known?.hurt === true,
    });
  }
  // A session is as recent as its latest set. Pain in two of the last four gives seen 2 of 4; pain
  // in one gives no cue.
  const latest = [...sessions.values()].sort((a, b) => b.time - a.time).slice(0, SESSIONS);
  const seen = latest.filter(({ hurt }) => hurt).length;
  if (seen < LEAST_SEEN) return [];
  const label = { ar: 'ألم متكرر', en: 'Repeated pain' };
  return [{ kind: 'pain', cueKey: null, label, detail: FORM_PAIN_ADVICE[group], seen, of: latest.length }];
}
