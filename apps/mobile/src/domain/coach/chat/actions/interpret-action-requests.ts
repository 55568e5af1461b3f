import { type CoachAction, emptyCoachSessionHints, type NutritionChange } from '@velmo/contracts';
import type { ActionOf } from '../../actions/action-check';
import { followUpsFor } from '../../actions/follow-up';
import { type Clause, clauseSpans, leftOver } from '../clauses';
import type { CoachActionSet } from '../local-result';
import { appRequest } from './app-requests';
import { experienceRequest } from './experience-requests';
import { foodRequest, goesOnListingFoods } from './food-requests';
import { noticeRequest } from './notice-requests';
import { photoRequest } from './photo-requests';
import { placeRequest } from './place-requests';
import type { ClauseReader, Reading, RequestContext } from './reading';
import { namesOnlyWeekdays } from './weekday-requests';
import { weekdayRequest } from './wished-week';

/** In the order of their actions. A clause may ask several of them for something. */
const READERS: readonly ClauseReader[] = [
  foodRequest,
  noticeRequest,
  weekdayRequest,
  placeRequest,
  photoRequest,
  experienceRequest,
  appRequest,
];

const MOST_NUTRITION_CHANGES = 8;
const MOST_EXERCISES = 5;

/** Reads the requests about the app's own settings out of a folded message; null when it holds none. */
export function interpretActionRequests(text: string, context: RequestContext): CoachActionSet | null {
  const clauses = requestsIn(text, context);
  const asked = { ...context, message: text };
  const readings = clauses.map((clause) => READERS.flatMap((read) => read(clause.text, asked) ?? []));
  const all = readings.flat();
  const set = actionSetOf(all);
  if (!set) return null;

  const isUsed = (clause: Clause) =>
    readings[clauses.indexOf(clause)]?.some(({ phrase }) => phrase === undefined) ?? false;
  const phrases = all.flatMap(({ phrase }) => phrase ?? []);
  return {
    ...set,
    remaining: phrases
      .reduce((rest, phrase) => rest.replace(phrase, ' '), leftOver(text, clauses, isUsed))
      .replace(/[^\S\n]+/g, ' ')
      .replace(/^[\s,،]+|[\s,،]+$/g, ''),
  };
}

/** What several requests come to together; null when they ask for nothing. */
export function actionSetOf(readings: readonly Reading[]): CoachActionSet | null {
  const actions = [
    ...withOneSchedule(readings.flatMap((reading) => reading.actions ?? [])),
    ...collectedActions(readings),
  ].filter(isFirstGoal);
  const reply = readings.findLast((reading) => reading.reply)?.reply ?? null;
  const clarification = readings.findLast((reading) => reading.clarification)?.clarification ?? null;
  if (actions.length === 0 && !reply && !clarification) return null;
  const lines = readings.flatMap((reading) => reading.lines ?? []);
  return { actions, lines, followUps: followUpsFor(actions), remaining: '', reply, clarification };
}

/** "Friday in place of Thursday, and 10 minutes shorter": the days of one request and the length of another. */
function withOneSchedule(actions: readonly CoachAction[]): readonly CoachAction[] {
  const schedules = actions.filter((action) => action.kind === 'schedule');
  const [first] = schedules;
  if (!first || schedules.length === 1) return actions;
  const last = <Key extends keyof typeof first>(key: Key) =>
    schedules.findLast((schedule) => schedule[key] !== null)?.[key] ?? first[key];
  const joint = {
    ...first,
    daysPerWeek: last('daysPerWeek'),
    weekdays: last('weekdays'),
    durationMinutes: last('durationMinutes'),
  };
  return actions.flatMap((action) => (action.kind !== 'schedule' ? action : action === first ? joint : []));
}

/** The clauses, where those that only go on with a list belong to the one that began it. */
function requestsIn(text: string, { state }: RequestContext): Clause[] {
  const requests: Clause[] = [];
  for (const clause of clauseSpans(text)) {
    const before = requests.at(-1);
    const isList =
      before !== undefined &&
      (namesOnlyWeekdays(clause.text) ||
        namesOnlyWeekdays(before.text) ||
        goesOnListingFoods(clause.text, before.text, state?.nutrition));
    if (!isList) requests.push(clause);
    else
      requests.splice(-1, 1, { ...clause, start: before.start, text: text.slice(before.start, clause.end) });
  }
  return requests;
}

/** Two goals of eating would undo each other: the one named first holds. */
const isFirstGoal = ({ kind }: CoachAction, place: number, actions: readonly CoachAction[]): boolean =>
  kind !== 'nutritionGoal' || actions.findIndex((action) => action.kind === kind) === place;

/** The actions to which several clauses may add. */
function collectedActions(readings: readonly Reading[]): CoachAction[] {
  const nutrition = readings.flatMap((reading) => reading.nutrition ?? []);
  const notices = readings.flatMap((reading) => reading.notifications ?? []);
  const exercises = readings.flatMap((reading) => reading.exercises ?? []);
  const appSettings = readings.flatMap((reading) => reading.appSettings ?? []);
  const session = readings.findLast((reading) => reading.session)?.session;
  return [
    ...(nutrition.length > 0 ? [{ kind: 'nutrition', changes: withNewMeals(nutrition) } as const] : []),
    ...(notices.length > 0
      ? [
          {
            kind: 'notifications',
            enabled: notices.findLast(({ enabled }) => enabled !== undefined)?.enabled ?? null,
            prefs: Object.assign({}, ...notices.map(({ prefs }) => prefs)),
          } as const,
        ]
      : []),
    ...(exercises.length > 0 ? [exercisesAction(exercises)] : []),
    ...(appSettings.length > 0
      ? [{ kind: 'appSettings', ...NO_APP_SETTINGS, ...Object.assign({}, ...appSettings) } as const]
      : []),
    ...(session ? [sessionAction(session)] : []),
  ];
}

/** The meals are planned anew once, after all changes. */
const withNewMeals = (changes: readonly NutritionChange[]): NutritionChange[] => [
  ...withAllAllergies(changes)
    .filter(({ field }) => field !== 'regenerate')
    .slice(0, MOST_NUTRITION_CHANGES - 1),
  { field: 'regenerate', scope: 'week' },
];

/** Each part of a message adds to the allergies that were known before it: none may put its list in the place of another's. */
function withAllAllergies(changes: readonly NutritionChange[]): readonly NutritionChange[] {
  const told = changes.flatMap((change) => (change.field === 'preferences' ? change.value : []));
  const allergies = [...new Set(told.flatMap((value) => value.allergies ?? []))];
  const intolerances = [...new Set(told.flatMap((value) => value.intolerances ?? []))];
  return changes.map((change) =>
    change.field === 'preferences'
      ? {
          ...change,
          value: {
            ...change.value,
            ...(change.value.allergies && { allergies }),
            ...(change.value.intolerances && { intolerances }),
          },
        }
      : change,
  );
}

/** "I'm allergic to sesame, and plan cheaper meals" is one change of the meals. */
export function withOneMealPlan(actions: readonly CoachAction[]): readonly CoachAction[] {
  const ofMeals = actions.filter((action) => action.kind === 'nutrition');
  const [first] = ofMeals;
  if (!first || ofMeals.length === 1) return actions;
  const joint = { ...first, changes: withNewMeals(ofMeals.flatMap(({ changes }) => changes)) };
  return actions.flatMap((action) => (action.kind !== 'nutrition' ? action : action === first ? joint : []));
}

function exercisesAction(lists: readonly NonNullable<Reading['exercises']>[]): ActionOf<'exercises'> {
  const all = (name: keyof NonNullable<Reading['exercises']>) =>
    [...new Set(lists.flatMap((each) => each[name] ?? []))].slice(0, MOST_EXERCISES);
  return {
    kind: 'exercises',
    favorite: all('favorite'),
    unfavorite: all('unfavorite'),
    exclude: all('exclude'),
    include: all('include'),
    lock: all('lock'),
    unlock: all('unlock'),
  };
}

const sessionAction = ({ minutes, isTomorrow }: NonNullable<Reading['session']>): CoachAction => ({
  kind: 'session',
  hints: {
    ...emptyCoachSessionHints(),
    todayDurationMinutes: minutes,
    ...(isTomorrow && { sessionDay: 'tomorrow' }),
  },
});

const NO_APP_SETTINGS = { voiceCues: null, largeMode: null, mascot: null, workoutEffortScale: null };
