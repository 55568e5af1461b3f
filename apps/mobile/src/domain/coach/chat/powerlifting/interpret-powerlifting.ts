import {
  type PowerliftingSettings,
  powerliftingSettingsSchema,
  resolveTrainingStyle,
  type TrainingProfile,
} from '@velmo/contracts';
import { validateCoachSettingsChange } from '../../actions/settings-change';
import { clauseSpans } from '../clauses';
import { pairedLines } from '../paired-lines';
import { anyOf, without, wordOf } from '../phrases';
import type { PowerliftingAnswer } from '../specialists';
import { readAttempts, readPoints } from './attempts';
import type { Clause, ClauseReader, ClearedField, Finding, PowerliftingContext } from './clause-reader';
import { liftIn } from './lift-words';
import { LIFTING_SETTINGS } from './lifting-settings';
import { readLiftedSet, readMax, readTest, readTestOff } from './maxes';
import { readMeet } from './meet';
import { readStickingPoint } from './sticking-points';

/** `used` are the clauses that were understood. */
export type PowerliftingRequest = PowerliftingAnswer & { readonly used: readonly string[] };

/** Of two that know a clause, the first reads it. */
const READERS: readonly ClauseReader[] = [
  readMeet,
  readAttempts,
  readPoints,
  readTestOff,
  readTest,
  readMax,
  readLiftedSet,
  readStickingPoint,
  ...LIFTING_SETTINGS,
];

/** What a folded message asks of powerlifting: a meet, attempts, a max, or other settings. */
export function interpretPowerliftingRequest(
  text: string,
  profile: TrainingProfile,
  context: PowerliftingContext = {},
): PowerliftingRequest | null {
  const { now = new Date().toISOString(), events = NO_SETS } = context;
  const message = text.replace(DECIMAL_COMMA, '$1.').replace(JOINED_CLAUSE, ', ');
  const isPowerlifter = resolveTrainingStyle(profile) === 'powerlifting';
  const messageLift = liftIn(message);
  const stored = profile.powerlifting ?? {};

  let change: PowerliftingSettings = {};
  let clear: readonly ClearedField[] = [];
  const found: { readonly clause: string; readonly finding: Finding }[] = [];
  for (const { text: clause, end } of clauseSpans(message)) {
    const finding = firstFinding({
      ...context,
      text: clause,
      message,
      isQuestion: QUESTION_MARK.test(message.slice(end, end + 2)) || asks(clause),
      lift: liftIn(clause) ?? messageLift,
      profile,
      settings: withoutFields({ ...stored, ...change }, clear),
      isPowerlifter,
      now,
      events,
    });
    if (!finding) continue;
    const { set = {}, clear: cleared = [] } = finding;
    found.push({ clause, finding });
    change = { ...withoutFields(change, cleared), ...set };
    clear = [...new Set([...clear, ...cleared])].filter((field) => set[field] === undefined);
  }

  const isValid = powerliftingSettingsSchema.safeParse(
    withoutFields({ ...stored, ...change }, clear),
  ).success;
  if (found.length === 0 || !isValid) return null;
  return {
    change,
    clear,
    answerOnly: Object.keys(change).length === 0 && clear.length === 0,
    used: found.map(({ clause }) => clause),
    ...pairedLines(found.flatMap(({ finding }) => finding.lines)),
    ...(found.some(({ finding }) => finding.switchesStyle) && { style: 'powerlifting' }),
  };
}

/** The profile with what a message asked for; the same one when it was only answered. */
export function applyPowerliftingCoach(
  profile: TrainingProfile,
  { change, clear, answerOnly }: Pick<PowerliftingRequest, 'change' | 'clear' | 'answerOnly'>,
  now: string,
): TrainingProfile {
  if (answerOnly) return profile;
  const checked = validateCoachSettingsChange({
    change: { powerlifting: { set: change, ...(clear.length > 0 && { clear }) } },
    profile,
    now,
  });
  return checked.ok ? checked.profile : profile;
}

/** One list for all clauses, so that what follows from it is worked out once. */
const NO_SETS: NonNullable<PowerliftingContext['events']> = [];

const DECIMAL_COMMA = /(\d),(?=\d{1,2}(?!\d))/g;
/** An Arabic "and" belongs to its word, where the next request may begin: "عندي بطولة ومفيش حد معايا". */
const JOINED_CLAUSE = / (?=و(?:مفيش|مافيش|معنديش|عندي|معايا|عايز|بلبس|بلعب)(?!\p{L}))/gu;

function firstFinding(clause: Clause): Finding | undefined {
  for (const reader of READERS) {
    const finding = reader(clause);
    if (finding) return finding;
  }
  return undefined;
}

const QUESTION_WORDS = anyOf(
  wordOf('what', "what'?s", 'how', 'which', 'should', 'when'),
  // Not that of "ار بي اي" (RPE).
  wordOf('كام', 'ايه', 'ازاي', 'ليه', 'كيف', 'هل', /(?<!بي )اي/),
);
/** "I don't know how to lock out" tells of a weakness. */
const NO_QUESTION = /ازاي اقفل|مش عارف(?: ازاي)?/;

const QUESTION_MARK = /^ ?[?؟]/;

const asks = (clause: string): boolean => QUESTION_WORDS.test(without(clause, NO_QUESTION));

const withoutFields = (
  settings: PowerliftingSettings,
  fields: readonly ClearedField[],
): PowerliftingSettings =>
  Object.fromEntries(Object.entries(settings).filter(([key]) => !fields.some((field) => field === key)));
