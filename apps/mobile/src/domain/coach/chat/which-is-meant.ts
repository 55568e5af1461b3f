import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { resolveTrainingFormula, textList } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { formatDay } from '../../person/health/schedule-texts';
import { muscleNames } from '../actions/named-lines';
import { validateCoachActions } from '../actions/validate-actions';
import { filledText } from '../lines/filled-text';
import { optionsBySubject } from './by-subject';
import { fieldLabel, valueLabel } from './change-labels';
import { feltAs } from './formula/formula-changes';
import { FARTHEST_ASKED, LEAST_FOR_NOTHING, LEAST_NEXT } from './heard/how-sure';
import { optionsInstead } from './heard/instead';
import { changesAnything, isAmong, isSame } from './heard/is-same';
import { wishAndPart } from './heard/wish';
import type { Option } from './heard/wished';
import { wishWith } from './heard/wishes';
import { interpretCoachLocal, optionsLeft, optionsOf, rivalsIn } from './interpret-coach-local';
import type { CoachLocalContext, CoachLocalResult, MeantWish } from './local-result';
import { ANY_PART, partWith } from './readers/app-guide';
import { erases } from './readers/erasing';
import { PROGRAMS } from './readers/formula';
import { COMMAS, joinTexts, messageOf } from './reading';
import { todayHints } from './today-hints';

/** What he had heard, among what may be meant instead. */
export const AS_HEARD = 'heard';

const MOST_ASKED = 4;

/** Beside an answer. */
const MOST_BESIDE = 3;

/** What a message is about, and who wrote it. */
type Asking = { readonly message: string; readonly state: AppState; readonly context: CoachLocalContext };

type Known = {
  /** What he makes of the message, where he isn't sure of it: one of the buttons. */
  readonly guess?: CoachLocalResult | undefined;
  /** The button of that, where it has a name of its own. */
  readonly id?: string | undefined;
  /** What he does or says already: no button repeats it. */
  readonly done?: CoachLocalResult | undefined;
  /** The parts of the message on which nothing acted. */
  readonly open?: readonly string[];
};

/** The likeliest of what a message wishes for and hasn't got, each named by all that it would change. */
export function choicesFor(
  { message, state, context }: Asking,
  { guess, id = AS_HEARD, done, open = [] }: Known = {},
): readonly MeantWish[] {
  const whole = messageOf(message, state.profile, context);
  const doubts = optionsOf(message, state.profile, context);
  const guessed = guess && guess.kind !== 'clarify' ? [{ id, result: guess }] : [];
  const left = optionsLeft(open, whole);
  const likeliest =
    doubts.length > 0
      ? [...doubts.slice(0, 1), ...guessed, ...doubts.slice(1)]
      : [...guessed, ...(left.length > 0 ? left : rivalsIn(message, state.profile, context))];
  const isLost = likeliest.length === 0 && done === undefined;
  const answered = done ?? guess ?? interpretCoachLocal(message, state.profile, context);
  const isMore = !done || (done.kind !== 'safety' && (open.length > 0 || mayWishForMore(whole.text)));
  const least = isLost ? LEAST_FOR_NOTHING : LEAST_NEXT;
  const next = isMore
    ? optionsInstead(whole, answered, { least, farthest: FARTHEST_ASKED }).filter(
        ({ result }) => !done || !isAmong(result, done),
      )
    : [];
  const all = [...likeliest.slice(0, MOST_BEFORE_NEXT), ...next, ...likeliest.slice(MOST_BEFORE_NEXT)].filter(
    // Beside a change a page is no other one.
    (one) => doubts.length > 0 || one.id === id || !guess || !changesAnything(guess) || !IS_PAGE.test(one.id),
  );
  const choices = named(
    all.filter(({ result }, place) => all.findIndex((other) => isSame(other.result, result)) === place),
    context,
  );
  return done ? choices.slice(0, MOST_BESIDE) : choices;
}
const MOST_BEFORE_NEXT = 3;
const IS_PAGE = /^(?:place|number):/;

/** One answer seldom does all that a long message asks for. */
export const mayWishForMore = (folded: string): boolean => folded.split(' ').length >= LEAST_WORDS_OF_TWO;
const LEAST_WORDS_OF_TWO = 13;

/** What most people want of what a message speaks of, where nobody knows what is wished for. */
export const choicesBySubject = (
  { message, state, context }: Asking,
  { isBroad }: { readonly isBroad: boolean },
): readonly MeantWish[] =>
  named(optionsBySubject(messageOf(message, state.profile, context), isBroad), context);

/** What was heard, for who has to be asked whether it is still wanted. */
export const choiceOfHeard = (heard: CoachLocalResult, context: CoachLocalContext): readonly MeantWish[] =>
  named([{ id: AS_HEARD, result: heard }], context);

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
  const sore = (hints.todaySoreness ?? []).map(({ muscleId }) => muscleId);
  const swapped = swap && exerciseById(swap.exerciseId);
  const lines = [
    ...(free ? [daysOffFrom(free, more.at(-1))] : []),
    ...(swapped ? [filledText(SWAPS, { exercise: swapped.name })] : []),
    ...(todayHints(hints) && !free && explanation.en
      ? [
          sore.length > 0
            ? filledText(EASY_ON, { muscles: textList(muscleNames(sore)) })
            : firstClause(explanation),
        ]
      : []),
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
const EASY_ON: LocalizedText = { ar: 'أخف النهارده: {muscles}', en: 'Easier today: {muscles}' };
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
