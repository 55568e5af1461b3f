import { dayOrUtcDay, shiftDate } from '@velmo/contracts';
import { describeCoachSettingsChange } from '../../lines/settings-lines';
import { actionSetOf, withOneMealPlan } from '../actions/interpret-action-requests';
import { settingsLine } from '../readers/app-changes';
import { type Found, joined, type Message, nothingFound } from '../reading';
import { type Done, KEPT } from './wish';

export const changesForGood = ({ patch, settings, asks, actions, engine }: Done): boolean =>
  [patch, settings, asks, actions, engine].some((change) => change !== undefined);

/** The kinds of things that it changes: those of today by their hints, all others by their fields. */
function kindsOf({ hints = {}, patch = {}, settings, actions, asks = {}, swap, engine, place }: Done) {
  // Two wishes for one day can both hold.
  const hinted = Object.entries(hints).flatMap(([kind, value]) =>
    isSaid(value) && kind !== 'sessionDay' ? kind : [],
  );
  const {
    actions: asked = [],
    nutrition = [],
    lines: _,
    reply: _reply,
    clarification: _question,
    ...collected
  } = asks;
  const { trainingFormula, ...changed } = patch;
  return [
    ...hinted,
    ...Object.keys(changed),
    ...Object.keys(trainingFormula ?? {}),
    // Two muscles, two exercises and two foods each go their own way.
    ...(patch.programAdjustments?.add ?? []).flatMap(({ kind, muscles, exerciseIds }) =>
      [...muscles, ...exerciseIds].map((of) => `${SAME[kind] ?? kind}:${of}`),
    ),
    ...Object.entries(settings?.change ?? {}).flatMap(([kind, change]) =>
      kind === 'trainingMix' ? Object.keys(change ?? {}) : kind,
    ),
    ...[...(actions?.actions ?? []), ...asked].flatMap((action) =>
      action.kind === 'schedule'
        ? Object.keys(action).filter((key) => key !== 'kind' && isSaid(action[key as keyof typeof action]))
        : action.kind,
    ),
    ...nutrition.flatMap((change) =>
      change.field === 'preferences' || change.field === 'formula'
        ? Object.entries(change.value).flatMap(([kind, value]) =>
            Array.isArray(value) ? value.map((each) => `${kind}:${each}`) : kind,
          )
        : change.field === 'regenerate'
          ? []
          : change.field === 'dislike'
            ? (change.keywords ?? []).map((food) => `${change.field}:${food}`)
            : change.field,
    ),
    ...Object.values(collected).flatMap((values) =>
      typeof values === 'string' ? [] : Object.keys('prefs' in values ? (values.prefs ?? {}) : values),
    ),
    ...(swap ? ['swap'] : []),
    ...(engine ? ['engine'] : []),
    ...(place ? ['place'] : []),
  ].map((kind) => SAME[kind] ?? kind);
}
const SAME: Readonly<Record<string, string>> = {
  todayDurationMinutes: 'length',
  durationMinutes: 'length',
  session: 'length',
  daysPerWeek: 'weekdays',
  restDays: 'weekdays',
  laggingMuscle: 'focusMuscle',
  trainingTuning: 'focusMuscle',
  ...{ weeklyCardioMinutes: 'cardio', cardioDaysPerWeek: 'cardio', cardioSessionMinutes: 'cardio' },
  cardioStyle: 'cardio',
  // "No barbell here, only machines."
  ...{ unavailableEquipmentIds: 'kit', equipment: 'kit', freeWeightBias: 'kit' },
};
const isSaid = (value: unknown): boolean =>
  Array.isArray(value) ? value.length > 0 : value !== null && value !== undefined && value !== false;

const OF_A_WORKOUT = ['todayDurationMinutes', 'todayEnergy'] as const;
/** Free days are of no workout, and sore muscles or a bad night of today's alone. */
export const tellsOfWorkout = ({ hints }: Done): boolean =>
  hints !== undefined && OF_A_WORKOUT.some((key) => isSaid(hints[key]));

/** Whether both change something of one kind. */
export function areOfOneKind(one: Done, other: Done): boolean {
  // "Lighter today, and tomorrow longer": he can lay only one of the two workouts before the user.
  const [day, another] = [one, other].map((each) => tellsOfWorkout(each) && each.hints?.sessionDay);
  if (day && another && day !== another) return true;
  const notices = [one, other].map(({ asks }) => asks?.notifications);
  // "Remind me to drink, and stop all others": with all off, none comes.
  if (notices.every(Boolean) && notices.some((each) => each?.enabled === false)) return true;
  if (onlyFrees(one) && onlyFrees(other)) return false;
  const kinds = kindsOf(one).filter((kind) => kind !== 'programAdjustments');
  return kindsOf(other).some((kind) => kinds.includes(kind));
}

/** "Skip today, and a free day tomorrow too": one free day doesn't end the other. */
const onlyFrees = (done: Done): boolean => isSaid(done.hints?.restDays) && kindsOf(done).length === 1;

/** What says nothing would lie over what does. */
export function asDone({ hints, scope, ...found }: Found): Done {
  const said = (all: object) => Object.fromEntries(Object.entries(all).filter(([, value]) => isSaid(value)));
  return { ...said(found), hints: said(hints), ...(scope !== 'preferences' && { scope }) };
}

/** Who is tired and wants a lighter week gives the reason first, and who feels great asks for nothing by that. */
const withoutReasons = (all: readonly Done[]): readonly Done[] => {
  const isLighterWeek = all.some(({ engine }) => engine?.action.kind === 'deloadStart');
  const others = all.filter(
    ({ tellsOfMood, hints }) => !tellsOfMood || !(isLighterWeek || hints?.todayEnergy === 'high'),
  );
  return others.some((one) => one.place !== undefined || changesForGood(one)) ? others : all;
};

/** "Not feeling it, but I'll go, just make it short": whoever trains on a day doesn't have it off. */
function trainingThen(made: readonly Done[], { now, profile, day }: Message): readonly Done[] {
  const today = dayOrUtcDay(now, profile.timezone);
  const workout = made.find(({ hints }) => isSaid(hints?.todayDurationMinutes));
  const trains = workout !== undefined;
  // "25 minutes today, tomorrow off" names both days.
  const trained = shiftDate(today, (workout?.hints?.sessionDay ?? day) === 'tomorrow' ? 1 : 0);
  const all = trains ? made.filter(({ hints }) => hints?.restDays?.join() !== trained) : made;
  if (trains && trained === today) return all;
  // "Tired, and in no mood to train today" gives the reason first.
  const isFree = all.some(({ hints }) => hints?.restDays?.includes(today));
  return isFree ? all.filter(({ tellsOfMood }) => !tellsOfMood) : all;
}

/** What came of all parts of a message. */
export function together(made: readonly Done[], message: Message): Found {
  const asking = made.find(({ kind }) => kind === 'clarify');
  const isChange = made.some((one) => changesForGood(one) || one.hints !== undefined);
  // "My legs are fine, it's my arms that need work."
  const others = made.filter((one) => one.kind !== 'clarify' && !(isChange && one === KEPT));
  const all = others.length > 0 ? trainingThen(withoutReasons(others), message) : made;
  const joint = all.reduce<Found>((before, { asks: _, ...finding }) => {
    const adjusted = [before, finding].flatMap(({ patch }) => patch?.programAdjustments ?? []);
    const trainingFormula = { ...before.patch.trainingFormula, ...finding.patch?.trainingFormula };
    return {
      ...joined(before, finding),
      isAboutSession: before.isAboutSession || finding.isAboutSession === true,
      tellsOfMood: before.tellsOfMood || finding.tellsOfMood === true,
      patch: {
        ...before.patch,
        ...finding.patch,
        ...(Object.keys(trainingFormula).length > 0 && { trainingFormula }),
        ...(adjusted.length > 1 && {
          programAdjustments: {
            add: adjusted.flatMap(({ add = [] }) => add),
            endIds: adjusted.flatMap(({ endIds = [] }) => endIds),
          },
        }),
      },
      ...withBothSettings(before, finding),
      ...(before.actions && finding.actions && { actions: withBoth(before.actions, finding.actions) }),
    };
  }, nothingFound(message));
  // An answer beside a change of today doesn't end it.
  const isOnlyAnswer = all.every(({ kind }) => kind === 'explain');
  const kindBeside = all.find(({ kind }) => kind && kind !== 'explain')?.kind ?? null;
  const lines = joint.lines.filter(({ en }, place, all) => all.findIndex((line) => line.en === en) === place);
  const found = { ...joint, lines, ...(joint.kind === 'explain' && !isOnlyAnswer && { kind: kindBeside }) };
  const asked = others.length > 0 && asking?.clarification ? { clarification: asking.clarification } : {};
  const actions = actionSetOf(all.flatMap(({ asks }) => asks ?? []));
  if (!actions) return { ...found, ...asked };
  return {
    ...found,
    ...asked,
    actions: found.actions ? withBoth(found.actions, actions) : actions,
    lines: [...found.lines, ...actions.lines],
  };
}

function withBothSettings(before: Found, finding: Done): Partial<Found> {
  const [one, other] = [before.settings, finding.settings];
  if (!one || !other) return {};
  const change = {
    ...one.change,
    ...other.change,
    ...(one.change.trainingMix &&
      other.change.trainingMix && {
        trainingMix: { ...one.change.trainingMix, ...other.change.trainingMix },
      }),
  };
  const settings = { ...other, change, lines: describeCoachSettingsChange(change) };
  const told = [one, other].map((each) => settingsLine(each).en);
  const lines = [...before.lines, ...(finding.lines ?? [])].filter(({ en }) => !told.includes(en));
  return { settings, lines: [...lines, settingsLine(settings)] };
}

type Actions = NonNullable<Found['actions']>;

const withBoth = (one: Actions, other: Actions): Actions => ({
  ...one,
  ...other,
  actions: [...withOneMealPlan([...one.actions, ...other.actions])],
  lines: [...one.lines, ...other.lines],
  followUps: [...one.followUps, ...other.followUps],
  reply: other.reply ?? one.reply,
});
