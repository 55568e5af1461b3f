import {
  type CoachSessionHints,
  dayOrUtcDay,
  emptyCoachSessionHints,
  type LocalizedText,
  type MuscleId,
  remembered,
  type TrainingProfile,
} from '@velmo/contracts';
import type { PreferencePatch, PreferenceProposal } from '@velmo/training-engine';
import { musclesMeantIn } from './body-words';
import { withoutDeniedSigns } from './danger/denied-signs';
import { foldMessage, foldSurely } from './fold-message';
import type { CoachLocalContext, CoachLocalResult } from './local-result';
import { lookedForOnce } from './looked-for-once';
import { remembering } from './remembering';
import { sessionDayIn } from './session-day';
import { tellsOfOneSession } from './session-words';
import { type Span, spanIn } from './spans';
import { withoutTelling } from './telling';

/** A message and what is known around it. The same for all readers. */
export type Message = {
  /** Folded. */
  readonly text: string;
  /** The same without a guess at what a misspelled word may be. */
  readonly surely: Message;
  /** What of it may ask for a change. */
  readonly wishes: string;
  readonly profile: TrainingProfile;
  readonly context: CoachLocalContext;
  readonly now: string;
  readonly muscles: readonly MuscleId[];
  readonly day: 'today' | 'tomorrow' | null;
  /** For how long it wants something. */
  readonly span: Span | undefined;
  /** It is about one workout or how the user feels: the program stays. */
  readonly isAboutOneSession: boolean;
  /** "Move Thursday's workout to Friday and make it shorter": the second part speaks of that one alone. */
  readonly isOfMoved?: boolean;
  /** "Back from holiday, two weeks without training": what the other parts tell of is over. */
  readonly isOfReturned?: boolean;
};

/** What the readers have found so far. */
export type Found = Pick<
  CoachLocalResult,
  | 'hints'
  | 'safetyFlags'
  | 'clarification'
  | 'actions'
  | 'settings'
  | 'plan'
  | 'engine'
  | 'swap'
  | 'place'
  | 'choices'
  | 'isForMealPlan'
> & {
  /** What no reader of the app's own settings has used up. */
  readonly remaining: string;
  readonly patch: PreferencePatch;
  /** Whether the patch is for one workout alone. */
  readonly scope: PreferenceProposal['scope'];
  readonly lines: readonly LocalizedText[];
  /** The reply is a change of the next workout, or an answer about it. */
  readonly isAboutSession: boolean;
  /** It tells how the user feels, which asks for nothing by itself. */
  readonly tellsOfMood: boolean;
  /** The message speaks of the sets of a style, whose minutes and days aren't those of all workouts. */
  readonly switchesStyle: boolean;
  /** Its minutes belong to a rest or to cardio. */
  readonly usesMinutes: boolean;
  /** What stays until it is changed was wished for a day. */
  readonly isForOneDay: boolean;
  /** Ends the reading: the message is answered, as this kind. */
  readonly kind: CoachLocalResult['kind'] | null;
  /** Those that found something. */
  readonly readers: readonly Reader[];
};

/** What one reader adds. Lines join those before them, hints and changes lie over them. */
export type Finding = Partial<Omit<Found, 'hints' | 'readers'>> & {
  readonly hints?: Partial<CoachSessionHints>;
};

export type Reader = (message: Message, found: Found) => Finding | undefined;

/** Many ask for the same message, and for the same of its parts. */
export const messageOf = (typed: string, profile: TrainingProfile, context: CoachLocalContext): Message =>
  messagesIn(context, profile)(typed);

const messagesIn = remembered((context: CoachLocalContext, profile: TrainingProfile) =>
  remembering((typed) => foldedMessage(typed, foldMessage(typed), profile, context)),
);

function foldedMessage(
  typed: string,
  text: string,
  profile: TrainingProfile,
  context: CoachLocalContext,
): Message {
  const day = sessionDayIn(text);
  const now = context.now ?? new Date().toISOString();
  return lookedForOnce({
    text,
    get surely() {
      const sure = foldSurely(typed);
      return sure === text ? (this as Message) : foldedMessage(sure, sure, profile, context);
    },
    get wishes() {
      return withoutTelling(withoutDeniedSigns(text));
    },
    profile,
    context,
    now,
    get muscles() {
      return musclesMeantIn(text);
    },
    day,
    get span() {
      return spanIn(text, dayOrUtcDay(now, profile.timezone), profile);
    },
    get isAboutOneSession() {
      return day !== null || tellsOfOneSession(text);
    },
  });
}

/** Every reader in its turn, until one has answered. */
export function readWith(
  readers: readonly Reader[],
  message: Message,
  before: Found = nothingFound(message),
): Found {
  let found = before;
  for (const reader of found.kind ? [] : readers) {
    const finding = reader(message, found);
    if (finding) found = { ...joined(found, finding), readers: [...found.readers, reader] };
    if (found.kind) return found;
  }
  return found;
}

export const nothingFound = ({ wishes, day }: Message): Found => ({
  remaining: wishes,
  hints: { ...emptyCoachSessionHints(), ...(day === 'tomorrow' && { sessionDay: day }) },
  patch: {},
  scope: 'preferences',
  lines: [],
  safetyFlags: [],
  clarification: null,
  isAboutSession: false,
  tellsOfMood: false,
  switchesStyle: false,
  usesMinutes: false,
  isForOneDay: false,
  kind: null,
  readers: [],
});

export const joined = (found: Found, finding: Finding): Found => ({
  ...found,
  ...finding,
  lines: [...found.lines, ...(finding.lines ?? [])],
  hints: {
    ...found.hints,
    ...finding.hints,
    restDays: [...new Set([...(found.hints.restDays ?? []), ...(finding.hints?.restDays ?? [])])],
    ...withBothSore(found.hints.todaySoreness, finding.hints?.todaySoreness),
  },
  patch: { ...found.patch, ...finding.patch },
  ...(found.place && found.lines.some(leads) && !finding.lines?.some(leads) && { place: found.place }),
});

/** Arms that are to rest still do once the shoulders are named too. */
const withBothSore = (
  one: CoachSessionHints['todaySoreness'] = [],
  other: CoachSessionHints['todaySoreness'] = [],
): Partial<CoachSessionHints> =>
  one.length > 0 && other.length > 0
    ? {
        todaySoreness: [
          ...one.filter(({ muscleId }) => !other.some((sore) => sore.muscleId === muscleId)),
          ...other,
        ],
      }
    : {};

/** "Today's food is here:" has the door below it. */
export const leads = ({ en }: LocalizedText): boolean => en.endsWith(':');

/** What no reader has used, with what only tells: lifts and scores are told. */
export const heardIn = ({ text, wishes }: Message, { remaining }: Found): string =>
  remaining === wishes ? text : remaining;

/** Texts in both languages as one. */
export const joinTexts = (
  texts: readonly LocalizedText[],
  between: LocalizedText = { ar: ' ', en: ' ' },
): LocalizedText => ({
  ar: texts.map(({ ar }) => ar).join(between.ar),
  en: texts.map(({ en }) => en).join(between.en),
});

/** "a، b" and "a, b". */
export const COMMAS: LocalizedText = { ar: '، ', en: ', ' };
export const LINES: LocalizedText = { ar: '\n', en: '\n' };
