import type { CoachActionKind, LocalizedText, TrainingProfile } from '@velmo/contracts';
import type { CoachLocalResult } from './local-result';
import { type Found, joinTexts, leads, type Message } from './reading';

/** What all readers found together comes to. */
export function resultOf(found: Found, { profile, span, day, context }: Message): CoachLocalResult {
  const { patch, lines, hints, safetyFlags, clarification, settings, actions, plan, engine, swap, place } =
    found;
  const { choices, isForMealPlan } = found;
  const hasActions = (actions?.actions.length ?? 0) > 0;
  const proposal = Object.keys(patch).length > 0 ? proposalOf(found, profile) : null;
  const changes = proposal !== null || hasActions || Boolean(settings) || Boolean(engine);
  const question = clarification ?? actions?.clarification ?? null;
  const kind = kindOf(found, changes, question !== null);
  const isAsking = kind === 'clarify' || kind === 'safety';
  // Beside a change a question is part of the reply.
  const asked = question && !isAsking ? [question] : [];
  const replied = kind === 'safety' || !actions?.reply ? [] : [actions.reply];
  const named = (line: LocalizedText) => context.withNamedFoods?.(line) ?? line;
  const said = [...lines, ...replied, ...asked].map(named);
  const isLasting = kind === 'proposal' && lasts(found);
  // "Away until the 10th, and then 4 days a week": the time is that of the break.
  const isForBreak = Boolean(hints.restDays?.length);
  // "The meet is two weeks later": that is how it moves, and it stays moved.
  const isOfMeet = settings?.change.powerlifting?.set?.meet !== undefined;
  // "I'm allergic to nuts, and short of money this month."
  const isOfAllergy = tellsOfAllergy(found);
  const end =
    isLasting && !isForBreak && !isOfMeet && !isOfAllergy
      ? (span?.end ?? (found.isForOneDay ? (day === 'tomorrow' ? 2 : 1) : undefined))
      : undefined;
  const isOfTomorrow = day === 'tomorrow' && !span && (end !== undefined || adjusts(found));
  const begins = isLasting || adjusts(found) ? span?.first : undefined;
  return {
    kind,
    proposal: kind === 'proposal' || kind === 'safety' ? proposal : null,
    hints,
    safetyFlags,
    explanation: joinTexts(doorLast(asSentences(said))),
    clarification: isAsking ? question : null,
    ...(hasActions && actions && { actions: { ...actions, lines: actions.lines.map(named) } }),
    ...(settings && { settings }),
    ...(plan && { plan }),
    ...(engine && { engine }),
    ...(swap && { swap }),
    ...(place && { place }),
    ...(isForMealPlan && { isForMealPlan }),
    ...(end !== undefined && { end }),
    ...(isOfTomorrow ? { begins: 1 } : begins && begins > 1 && { begins }),
    ...(kind === 'clarify' && choices && { choices }),
  };
}

const setsOfFood =
  (field: 'allergies' | 'diet') =>
  ({ actions }: Pick<CoachLocalResult, 'actions'>): boolean =>
    (actions?.actions ?? []).some(
      (action) =>
        action.kind === 'nutrition' &&
        action.changes.some(
          (change) => 'value' in change && typeof change.value === 'object' && field in change.value,
        ),
    );
export const tellsOfAllergy = setsOfFood('allergies');
export const tellsOfDiet = setsOfFood('diet');

/** Whether it takes foods off the plate, and changes nothing else. */
export const onlyLeavesOut = ({ actions }: Pick<CoachLocalResult, 'actions'>): boolean =>
  (actions?.actions ?? []).every(
    (action) =>
      action.kind === 'nutrition' &&
      action.changes.every(
        (change) =>
          change.field === 'dislike' ||
          change.field === 'regenerate' ||
          (change.field === 'preferences' && Object.keys(change.value).every((key) => LEAVES_OUT.has(key))),
      ),
  );
const LEAVES_OUT: ReadonlySet<string> = new Set(['allergies', 'intolerances', 'diet']);

/** "Today's food is here:" has the door below it, so it ends the reply. Of two such lines the first doesn't tell of its. */
function doorLast(lines: readonly LocalizedText[]): readonly LocalizedText[] {
  const last = lines.findLast(leads);
  if (!last || lines.length === 1) return lines;
  const others = lines.filter((line) => line !== last);
  return [...others.map((line) => (leads(line) ? withoutDoor(line) : line)), last];
}
const withoutDoor = ({ ar, en }: LocalizedText) => ({
  ar: ar.replace(LAST_SENTENCE, ''),
  en: en.replace(LAST_SENTENCE, ''),
});
const LAST_SENTENCE = /(?<=[.!?؟]) [^.!?؟]*:$/;

/** A line that stands alone in a list has no full stop: "Leaving out: milk". */
const asSentences = (lines: readonly LocalizedText[]): readonly LocalizedText[] =>
  lines.length > 1 ? lines.map(({ ar, en }) => ({ ar: ended(ar), en: ended(en) })) : lines;
const ended = (text: string): string => (/[\p{L}\p{N}%٪][)»”"]?$/u.test(text) ? `${text}.` : text);

const adjusts = ({ patch }: Found): boolean => (patch.programAdjustments?.add ?? []).length > 0;

/** An adjustment of the program has an end of its own, and so has a plan. */
const lasts = ({ patch, scope, settings, actions, plan }: Found): boolean =>
  !plan &&
  scope === 'preferences' &&
  (Object.keys(patch).some((field) => field !== 'programAdjustments') ||
    Boolean(settings) ||
    (actions?.actions ?? []).some(({ kind }) => LASTING.includes(kind)));
const LASTING: readonly CoachActionKind[] = [
  'schedule',
  'formula',
  'limits',
  'exercises',
  'nutrition',
  'nutritionGoal',
  'notifications',
];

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

const proposalOf = ({ patch, scope }: Found, profile: TrainingProfile) =>
  ({
    schemaVersion: 1,
    userId: profile.id,
    basePreferenceVersion: profile.preferenceVersion,
    scope,
    patch,
  }) as const;

export const isUnderstood = (found: Found, message: Message): boolean =>
  resultOf(found, message).kind !== 'unknown';
