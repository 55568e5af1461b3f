import type { CoachAction } from '@velmo/contracts';
import type { CoachLocalResult } from '../local-result';
import { todayHints } from '../today-hints';

/** Whether two results change the same, or say the same where nothing changes. */
export const isSame = (one: CoachLocalResult, other: CoachLocalResult): boolean =>
  changesOf(one).join() === changesOf(other).join() &&
  (changesAnything(one) || saidIn(one) === saidIn(other));

const saidIn = ({ explanation, clarification }: CoachLocalResult): string =>
  `${explanation.en} ${clarification?.en}`;

/** Whether there is something to agree to. */
export const changesAnything = ({
  proposal,
  hints,
  settings,
  actions,
  engine,
  swap,
}: CoachLocalResult): boolean =>
  Boolean(proposal ?? settings ?? actions ?? engine ?? swap ?? todayHints(hints)) ||
  hints.unavailableEquipmentIds.length > 0;

/** Whether all that one result changes is among what another changes. */
export const holds = (whole: CoachLocalResult, part: CoachLocalResult): boolean => {
  const changes = changesOf(whole);
  return changesAnything(part) && changesOf(part).every((change) => changes.includes(change));
};

/** Whether what would come of a part by itself is in what came of the whole. */
export function isAmong(own: CoachLocalResult, whole: CoachLocalResult): boolean {
  if (changesAnything(own)) return holds(whole, own);
  if (own.place && own.place === whole.place) return true;
  const said = own.explanation.en.replace(/\.$/, '');
  return said !== '' && whole.explanation.en.includes(said);
}

/** Each by itself: in any order, and whether one action makes them or several. */
const singlyChanged = (actions: readonly CoachAction[]): readonly object[] =>
  actions.flatMap((action): readonly object[] =>
    action.kind === 'nutrition'
      ? action.changes.flatMap((change): readonly object[] =>
          change.field === 'preferences' || change.field === 'formula'
            ? Object.entries(change.value).map((value) => ({ field: change.field, value }))
            : change.field === 'regenerate'
              ? []
              : change.field === 'dislike'
                ? (change.keywords ?? []).map((food) => ({ ...change, keywords: [food] }))
                : [change],
        )
      : action.kind === 'notifications'
        ? Object.entries({ enabled: action.enabled, ...action.prefs }).flatMap(([field, value]) =>
            value === null ? [] : { kind: action.kind, field, value },
          )
        : [action],
  );

const fieldsOf = (changes: object): readonly { field: string; value: unknown }[] =>
  Object.entries(changes).map(([field, value]) => ({ field, value }));

/** Today's 20 minutes are the same beside a sore shoulder: what is only left open is no change. */
const isTold = ({ value }: { value: unknown }): boolean =>
  Array.isArray(value) ? value.length > 0 : value !== null && value !== false;

const changesOf = (result: CoachLocalResult): readonly string[] => {
  const { proposal, hints, settings, actions, engine, swap, place } = result;
  const { programAdjustments, trainingFormula, ...patch } = proposal?.patch ?? {};
  const { trainingMix, ...style } = settings?.change ?? {};
  return [
    ...(programAdjustments?.add ?? []),
    ...(programAdjustments?.endIds ?? []),
    ...fieldsOf({ ...patch, ...trainingFormula }).map((field) => ({ ...field, scope: proposal?.scope })),
    ...fieldsOf({ ...style, ...trainingMix }),
    ...fieldsOf(todayHints(hints) ?? {}).filter(isTold),
    ...singlyChanged(actions?.actions ?? []),
    ...hints.unavailableEquipmentIds,
    ...[engine?.action, swap?.exerciseId, place].filter((change) => change !== undefined),
  ]
    .map((change) => JSON.stringify(change, (key, value) => (key === 'id' ? undefined : value)))
    .sort();
};
