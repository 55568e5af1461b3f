import { actionSetOf } from '../actions/interpret-action-requests';
import { settingsLine } from '../readers/app-changes';
import { type Found, joined, type Message, nothingFound } from '../reading';
import type { Done } from './wish';

export const changesForGood = ({ patch, settings, asks, actions, engine }: Done): boolean =>
  [patch, settings, asks, actions, engine].some((change) => change !== undefined);

/** The kinds of things that it changes: those of today by their hints, all others by their fields. */
function kindsOf({ hints = {}, patch = {}, settings, actions, asks = {}, swap, engine, place }: Done) {
  const hinted = Object.entries(hints).flatMap(([kind, value]) => (isSaid(value) ? kind : []));
  const { actions: asked = [], lines: _, reply: _reply, clarification: _question, ...collected } = asks;
  return [
    ...hinted,
    ...Object.keys(patch),
    ...(patch.programAdjustments?.add ?? []).map(({ kind }) => kind),
    ...Object.keys(settings?.change ?? {}),
    ...[...(actions?.actions ?? []), ...asked].map(({ kind }) => kind),
    ...Object.keys(collected),
    ...(swap ? ['swap'] : []),
    ...(engine ? ['engine'] : []),
    ...(place ? ['place'] : []),
  ].map((kind) => SAME[kind] ?? kind);
}
const SAME: Readonly<Record<string, string>> = {
  todayDurationMinutes: 'length',
  durationMinutes: 'length',
  session: 'length',
  daysPerWeek: 'schedule',
  laggingMuscle: 'focusMuscle',
  trainingTuning: 'focusMuscle',
};
const isSaid = (value: unknown): boolean =>
  Array.isArray(value) ? value.length > 0 : value !== null && value !== undefined && value !== false;

/** Whether both change something of one kind. */
export function areOfOneKind(one: Done, other: Done): boolean {
  const kinds = kindsOf(one).filter((kind) => kind !== 'programAdjustments');
  return kindsOf(other).some((kind) => kinds.includes(kind));
}

/** Hints that say nothing would lie over those that do. */
export function asDone({ hints, ...found }: Found): Done {
  const said = Object.entries(hints).filter(([, value]) => isSaid(value));
  return { ...found, hints: Object.fromEntries(said) };
}

/** What came of all parts of a message. */
export function together(all: readonly Done[], message: Message): Found {
  const joint = all.reduce<Found>((before, { asks: _, ...finding }) => {
    const adjusted = [before, finding].flatMap(({ patch }) => patch?.programAdjustments ?? []);
    return {
      ...joined(before, finding),
      isAboutSession: before.isAboutSession || finding.isAboutSession === true,
      tellsOfMood: before.tellsOfMood || finding.tellsOfMood === true,
      ...(adjusted.length > 1 && {
        patch: {
          ...before.patch,
          ...finding.patch,
          programAdjustments: {
            add: adjusted.flatMap(({ add = [] }) => add),
            endIds: adjusted.flatMap(({ endIds = [] }) => endIds),
          },
        },
      }),
      ...withBothSettings(before, finding),
      ...(before.actions && finding.actions && { actions: withBoth(before.actions, finding.actions) }),
    };
  }, nothingFound(message));
  // An answer beside a change of today doesn't end it.
  const isOnlyAnswer = all.every(({ kind }) => kind === 'explain');
  const found = joint.kind === 'explain' && !isOnlyAnswer ? { ...joint, kind: null } : joint;
  const actions = actionSetOf(all.flatMap(({ asks }) => asks ?? []));
  if (!actions) return found;
  return {
    ...found,
    actions: found.actions ? withBoth(found.actions, actions) : actions,
    lines: [...found.lines, ...actions.lines],
  };
}

function withBothSettings(before: Found, finding: Done): Partial<Found> {
  const [one, other] = [before.settings, finding.settings];
  if (!one || !other) return {};
  const settings = {
    ...other,
    change: { ...one.change, ...other.change },
    lines: [...one.lines, ...other.lines],
  };
  const told = [one, other].map((each) => settingsLine(each).en);
  const lines = [...before.lines, ...(finding.lines ?? [])].filter(({ en }) => !told.includes(en));
  return { settings, lines: [...lines, settingsLine(settings)] };
}

type Actions = NonNullable<Found['actions']>;

const withBoth = (one: Actions, other: Actions): Actions => ({
  ...one,
  ...other,
  actions: [...one.actions, ...other.actions],
  lines: [...one.lines, ...other.lines],
  followUps: [...one.followUps, ...other.followUps],
  reply: other.reply ?? one.reply,
});
