import type { TrainingProfile } from '@velmo/contracts';
import { clausesOf, isFiller } from './clauses';
import { foldMessage } from './fold-message';
import { interpretLocal } from './interpret-local';
import type { CoachLocalContext, CoachLocalResult } from './local-result';
import { readAppActions, readCrossfit, readPowerlifting, readTrainingSettings } from './readers/app-changes';
import { foundAt, readAppPlace } from './readers/app-places';
import { readDayOff } from './readers/day-off';
import { readDiary, readFigure } from './readers/diary';
import { MAY_BE_UNWELL } from './readers/diary-words';
import { readExerciseTrouble, readSwapWish } from './readers/exercise-trouble';
import { readCardioOff, readFormula } from './readers/formula';
import { readCrowd, readMissingEquipment } from './readers/gym';
import { readInjury, readPain } from './readers/pain';
import { readAdjustment, readGoal, readMuscleFocus, readSplit } from './readers/program';
import {
  readEngineRequest,
  readLongTermPlan,
  readUndo,
  readWeeklyReview,
  readWhyExercise,
  readWhySession,
} from './readers/questions';
import { readEmergency, readMedical, readWorry } from './readers/safety';
import { readDuration, readTrainingDays } from './readers/schedule';
import { readSparedMuscles } from './readers/spared-muscles';
import { readStrengthClaim } from './readers/strength-claims';
import { readDayStyle, readEnergy, readMissedWorkout, readSleep, readSoreness } from './readers/today';
import { readWantedMuscles } from './readers/wanted-muscles';
import { type Found, joinTexts, type Message, messageOf, type Reader, readWith } from './reading';
import { smallTalkIn } from './small-talk';
import { parseWeeks, withoutFrequency } from './time-words';
import { meaningOf } from './wishes/meaning';

/** In this order: of two that know a message, the first answers. What may hurt somebody comes before all else. */
const READERS: readonly Reader[] = [
  readEmergency,
  readMedical,
  readInjury,
  readPain,
  readWorry,
  readUndo,
  readAppPlace,
  readWeeklyReview,
  readWhySession,
  readEngineRequest,
  readWhyExercise,
  readLongTermPlan,
  readAppActions,
  readStrengthClaim,
  readTrainingSettings,
  readExerciseTrouble,
  readSwapWish,
  readCrossfit,
  readPowerlifting,
  readGoal,
  readSplit,
  readAdjustment,
  readMuscleFocus,
  readMissingEquipment,
  readMissedWorkout,
  readTrainingDays,
  readSparedMuscles,
  readSoreness,
  readSleep,
  readCrowd,
  readEnergy,
  readDayStyle,
  readFormula,
  readCardioOff,
  readDuration,
  readWantedMuscles,
  readDayOff,
  readFigure,
  readDiary,
];

/** What a typed message asks of the coach, read on the phone. Nothing changes before the user agrees. */
export function interpretCoachLocal(
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext = {},
): CoachLocalResult {
  const { message, found, isByLikeness } = readingOf(typed, profile, context);
  const result = resultOf(found, message);
  if (result.kind !== 'unknown' || isByLikeness) return result;
  const minimal = interpretLocal(typed, profile);
  return minimal.kind === 'proposal' ? { ...result, ...minimal } : result;
}

type Reading = {
  readonly message: Message;
  readonly found: Found;
  /** The whole message was taken for another that is like it. */
  readonly isByLikeness: boolean;
};

/** The chat asks for the parts that nothing came of right after the result. */
const lastReadings = new WeakMap<CoachLocalContext, Reading & { readonly typed: string }>();

function readingOf(typed: string, profile: TrainingProfile, context: CoachLocalContext): Reading {
  const last = lastReadings.get(context);
  const isSame = last?.typed === typed && last.message.profile === profile;
  if (isSame && context.now !== undefined) return last;
  const message = messageOf(typed, profile, context);
  const known = readWith(READERS, message);
  const meant = meantInstead(known, message);
  const reading = { typed, message, found: meant ?? known, isByLikeness: meant !== undefined };
  lastReadings.set(context, reading);
  return reading;
}

/**
 * Tables know words, and examples know how people talk: where a message is plainly like others, and the tables made
 * something else of it or nothing at all, it means what those mean. Danger and pain that a table has heard stay heard.
 */
function meantInstead(known: Found, message: Message): Found | undefined {
  const { text, wishes, profile, context } = message;
  if (known.safetyFlags.length > 0 || smallTalkIn(text)) return undefined;
  // What is no exercise by name may be no exercise at all.
  const asksForName = known.kind === 'clarify' && known.readers.includes(readAdjustment);
  const isKnown =
    !asksForName && (isUnderstood(known, message) || interpretLocal(text, profile).kind === 'proposal');
  const meant = meaningOf(text);
  if (!meant || (isKnown && !meant.isSure)) return undefined;
  if (meant.path && MAY_BE_UNWELL.test(text)) return undefined;
  if (meant.asksForNothing)
    return isKnown && resultOf(known, message).kind === 'proposal' ? readWith([], message) : undefined;
  const found: Found = meant.path
    ? { ...readWith([], message), kind: 'explain', lines: [foundAt(meant.path)] }
    : readWith(READERS, messageOf(meant.plain, profile, context));
  // Who only tells of something wants nothing changed.
  if (!/\p{L}/u.test(wishes) && changesSomething(resultOf(found, message))) return undefined;
  const isForOnce = message.isAboutOneSession && isLasting(found);
  return isKnown && (isForOnce || agrees(known, found)) ? undefined : found;
}

/** Both are about the same, and the words of the message itself say more of it. */
const agrees = (known: Found, found: Found): boolean =>
  known.readers.includes(readFigure) ||
  // These are asked for in so many words.
  known.engine !== undefined ||
  (known.readers.some((reader) => found.readers.includes(reader)) && isLasting(known) === isLasting(found)) ||
  (known.adjustsMuscles && found.adjustsMuscles) ||
  (known.hints.todaySoreness?.length ?? 0) > 0 ||
  // How often somebody trains stands there as a number.
  known.patch.daysPerWeek !== undefined;

/** For good, or for one workout. */
const isLasting = ({ patch }: Found): boolean => Object.keys(patch).length > 0;

function resultOf(found: Found, { profile }: Message): CoachLocalResult {
  const { patch, lines, hints, safetyFlags, clarification, settings, actions, plan, engine, swap } = found;
  const hasActions = (actions?.actions.length ?? 0) > 0;
  const proposal = Object.keys(patch).length > 0 ? proposalOf(patch, profile) : null;
  const changes = proposal !== null || hasActions || Boolean(settings);
  const question = clarification ?? actions?.clarification ?? null;
  const kind = kindOf(found, changes, question !== null);
  const isAsking = kind === 'clarify' || kind === 'safety';
  // Beside a change a question is part of the reply.
  const asked = question && !isAsking ? [question] : [];
  const replied = kind === 'safety' || !actions?.reply ? [] : [actions.reply];
  return {
    kind,
    proposal: kind === 'proposal' ? proposal : null,
    hints,
    safetyFlags,
    explanation: joinTexts([...lines, ...replied, ...asked]),
    clarification: isAsking ? question : null,
    ...(hasActions && actions && { actions }),
    ...(settings && { settings }),
    ...(plan && { plan }),
    ...(engine && { engine }),
    ...(swap && { swap }),
  };
}

function kindOf(
  { kind, isAboutSession, tellsOfMood, actions }: Found,
  changes: boolean,
  asks: boolean,
): CoachLocalResult['kind'] {
  if (kind === 'safety') return kind;
  if (changes) return 'proposal';
  if (kind) return kind;
  if (isAboutSession || tellsOfMood) return 'session';
  if (asks) return 'clarify';
  return actions?.reply ? 'explain' : 'unknown';
}

const proposalOf = (patch: Found['patch'], profile: TrainingProfile) =>
  ({
    schemaVersion: 1,
    userId: profile.id,
    basePreferenceVersion: profile.preferenceVersion,
    scope: 'preferences',
    patch,
  }) as const;

const MOST_WORDS_OF_A_SPAN = 4;

/** The parts of a longer message that nothing came of: for a pain only the other wishes, for an emergency none. */
export function unhandledParts(
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext = {},
): string[] {
  const clauses = clausesOf(typed);
  if (clauses.length < 2) return [];
  const { found: whole, isByLikeness } = readingOf(typed, profile, context);
  const { kind, safetyFlags, remaining, readers, hints } = whole;
  if (isByLikeness) return [];
  if (safetyFlags.some((flag) => flag === 'medical' || flag === 'eating_disorder')) return [];
  return clauses.filter((clause) => {
    const folded = foldMessage(clause);
    const isUsedUp = !remaining.includes(folded);
    if (isUsedUp || saysLittle(folded)) return false;
    const message = messageOf(clause, profile, context);
    if (isUnderstood(readWith(readers, message), message)) return false;
    if (kind === null) return readers.length > 0 || interpretLocal(clause, profile).kind !== 'proposal';
    // One reader has answered, and those after it had no turn. What none of them knows may belong to the pain.
    const found = readWith(READERS, message);
    if (!isUnderstood(found, message)) return safetyFlags.length === 0;
    const hurt = found.hints.painRegions;
    if (hurt.length > 0 && hurt.every((region) => hints.painRegions.includes(region))) return false;
    return isUnderstood({ ...found, tellsOfMood: false }, message);
  });
}

const isUnderstood = (found: Found, message: Message): boolean => resultOf(found, message).kind !== 'unknown';

const changesSomething = ({ kind }: CoachLocalResult): boolean => kind === 'proposal' || kind === 'session';

function saysLittle(clause: string): boolean {
  const words = clause.split(/\s+/).length;
  return (
    words < 2 ||
    isFiller(clause) ||
    (words <= MOST_WORDS_OF_A_SPAN && parseWeeks(withoutFrequency(clause)) !== undefined)
  );
}
