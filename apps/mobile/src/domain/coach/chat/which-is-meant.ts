import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { resolveTrainingFormula } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { formatDay } from '../../person/health/schedule-texts';
import { validateCoachActions } from '../actions/validate-actions';
import { filledText } from '../lines/filled-text';
import { optionsBySubject } from './by-subject';
import { fieldLabel, valueLabel } from './change-labels';
import { feltAs } from './formula/formula-changes';
import { FARTHEST_ASKED, LEAST_NEXT } from './heard/how-sure';
import { optionsInstead } from './heard/instead';
import { changesAnything, isSame } from './heard/is-same';
import { wishAndPart } from './heard/wish';
import type { Option } from './heard/wished';
import { wishWith } from './heard/wishes';
import { optionsLeft, optionsOf, rivalsIn } from './interpret-coach-local';
import type { CoachLocalContext, CoachLocalResult, MeantWish } from './local-result';
import { ANY_PART, partWith } from './readers/app-guide';
import { erases } from './readers/erasing';
import { PROGRAMS } from './readers/formula';
import { COMMAS, joinTexts, messageOf } from './reading';
import { todayHints } from './today-hints';

/** What he had heard, among what may be meant instead. */
export const AS_HEARD = 'heard';

const MOST_ASKED = 4;

/** What a message is about, and who wrote it. */
type Asking = { readonly message: string; readonly state: AppState; readonly context: CoachLocalContext };

/** The likeliest wishes, each named by what it would change. */
export function choicesFor(asking: Asking, heard?: CoachLocalResult): readonly MeantWish[] {
  const { message, state, context } = asking;
  const [first, ...others] = optionsOf(message, state.profile, context);
  if (!first) return [];
  const asHeard = heard && heard.kind !== 'clarify' ? [{ id: AS_HEARD, result: heard }] : [];
  return withNext([first, ...asHeard, ...others], asking);
}

/** Behind the first of them stands what each part of the message, and all of it, is most like. */
function withNext(options: readonly Option[], { message, state, context }: Asking): readonly MeantWish[] {
  const [first] = options;
  if (!first) return [];
  const next = optionsInstead(messageOf(message, state.profile, context), first.result, {
    least: LEAST_NEXT,
    farthest: FARTHEST_ASKED,
  });
  const all = [...options.slice(0, MOST_BEFORE_NEXT), ...next, ...options.slice(MOST_BEFORE_NEXT)];
  return named(
    all.filter(({ result }, place) => all.findIndex((other) => isSame(other.result, result)) === place),
    context,
  );
}
const MOST_BEFORE_NEXT = 3;

/** What may be meant by the parts of a message on which nothing acted. */
export const choicesLeft = (
  parts: readonly string[],
  { message, state, context }: Asking,
): readonly MeantWish[] => named(optionsLeft(parts, messageOf(message, state.profile, context)), context);

/** What may have been meant instead of what was done. */
export const choicesBeside = ({ message, state, context }: Asking): readonly MeantWish[] =>
  named(rivalsIn(message, state.profile, context), context);

/** What most people want of what a message speaks of, where nobody knows what is wished for. */
export const choicesBySubject = (
  { message, state, context }: Asking,
  { isBroad }: { readonly isBroad: boolean },
): readonly MeantWish[] =>
  named(optionsBySubject(messageOf(message, state.profile, context), isBroad), context);

/** What was heard, for who has to be asked whether it is still wanted. */
export const choiceOfHeard = (heard: CoachLocalResult, context: CoachLocalContext): readonly MeantWish[] =>
  named([{ id: AS_HEARD, result: heard }], context);

/** The same where nobody can be sure of it, with what else may be meant. Beside a change a page is no other one. */
export const choicesOfGuess = (
  heard: CoachLocalResult,
  asking: Asking,
  id: string = AS_HEARD,
): readonly MeantWish[] =>
  withNext(
    [{ id, result: heard }, ...rivalsIn(asking.message, asking.state.profile, asking.context)],
    asking,
  ).filter((choice) => choice.id === id || !changesAnything(heard) || !IS_PAGE.test(choice.id));
const IS_PAGE = /^(?:place|number):/;

/** For who says that an answer missed the point. */
export const choicesInstead = (
  { message, state, context }: Asking,
  answered: CoachLocalResult,
  least?: number,
): readonly MeantWish[] =>
  named(
    optionsInstead(
      messageOf(message, state.profile, context),
      answered,
      least === undefined ? {} : { least },
    ),
    context,
  );

function named(options: readonly Option[], context: CoachLocalContext): readonly MeantWish[] {
  const all = options
    .filter(({ id }) => !erases(wishAndPart(id).wish) && id !== ANY_PART)
    .flatMap(({ id, result, each = [{ id: wishAndPart(id).wish, result }] }) => {
      const names = each.map((one) => nameOf(one.id, one.result, context));
      return names.every((name) => name !== undefined) ? [{ id, name: joinTexts(names, COMMAS) }] : [];
    });
  return all
    .filter(({ name }, place) => all.findIndex((other) => other.name.en === name.en) === place)
    .slice(0, MOST_ASKED);
}

const LONGEST_NAME = 70;

/** "Training days per week: 3" rather than "how many days you train". */
function nameOf(
  id: string,
  { proposal, settings, actions, engine, swap, explanation, hints }: CoachLocalResult,
  { now = new Date().toISOString(), actionState, body }: CoachLocalContext,
): LocalizedText | undefined {
  const formula = proposal?.patch.trainingFormula;
  const feeling = formula && body && feltAs(formula, resolveTrainingFormula(body, now));
  if (feeling) return PROGRAMS[feeling];
  const known = actionState?.();
  const checks =
    actions && known
      ? validateCoachActions({ now, source: 'coach_local', state: known, actions: actions.actions }).checks
      : [];
  // A whole sentence explains what the others name.
  const told = (actions?.lines ?? []).filter(({ en }) => !en.endsWith('.'));
  const [free, ...more] = hints.restDays ?? [];
  const swapped = swap && exerciseById(swap.exerciseId);
  const lines = [
    ...(free ? [daysOffFrom(free, more.at(-1))] : []),
    ...(swapped ? [filledText(SWAPS, { exercise: swapped.name })] : []),
    ...(todayHints(hints) && !free && explanation.en ? [firstClause(explanation)] : []),
    // A lighter week has lines on all that changes in it.
    ...(engine && engine.action.kind !== 'deloadStart' ? engine.lines : []),
    // "Vegan" rather than "Way of eating: vegan".
    ...(told.length > 0
      ? told
      : checks.flatMap((check) => check.lines).filter(({ en }) => !en.includes('A new week of meals'))),
    ...(settings?.lines ?? []),
    ...Object.entries(proposal?.patch ?? {}).map(([field, value]) => {
      const [about, is] = [fieldLabel(field), valueLabel(value)];
      if (field === 'trainingFormula') return is;
      return field === 'programAdjustments'
        ? firstClause(is)
        : { ar: `${about.ar}: ${is.ar}`, en: `${about.en}: ${is.en}` };
    }),
  ];
  const clauses = lines.map(withoutStop);
  const name = joinTexts(clauses, COMMAS);
  const fits = lines.length > 0 && name.en.length <= LONGEST_NAME;
  // Half of what it does would mislead.
  return fits
    ? name
    : lines.length > 0
      ? joinTexts(clauses.slice(0, 2), COMMAS)
      : (wishWith(id) ?? partWith(id))?.name;
}

const daysOffFrom = (first: string, last: string | undefined): LocalizedText => {
  const days = (locale: AppLocale) =>
    [first, last].flatMap((day) => (day ? formatDay(day, locale) : [])).join(' – ');
  return filledText(last ? DAYS_OFF : DAY_OFF, { days: { ar: days('ar-EG'), en: days('en') } });
};
const DAY_OFF: LocalizedText = { ar: 'من غير تمرين: {days}', en: 'Days off: {days}' };
const DAYS_OFF: LocalizedText = { ar: 'إجازة من التمرين: {days}', en: 'Days off: {days}' };
const SWAPS: LocalizedText = { ar: 'تبديل «{exercise}»', en: 'Swap “{exercise}”' };

const withoutStop = ({ ar, en }: LocalizedText): LocalizedText => ({
  ar: ar.replace(/\.$/, ''),
  en: en.replace(/\.$/, ''),
});

/** Without what it means for the rest. */
const firstClause = ({ ar, en }: LocalizedText): LocalizedText => ({
  ar: ar.split(/[؛.]|: (?=مجموعات)/)[0] ?? ar,
  en: en.split(/[;.]|: (?=more)/)[0] ?? en,
});
