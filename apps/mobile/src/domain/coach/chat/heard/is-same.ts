import type { CoachAction } from '@velmo/contracts';
import type { CoachLocalResult } from '../local-result';
import { todayHints } from '../today-hints';

/** Whether two results change the same, or say the same where nothing changes. */
export const isSame = (one: CoachLocalResult, other: CoachLocalResult): boolean =>
  changesOf(one) === changesOf(other) && (changesAnything(one) || saidIn(one) === saidIn(other));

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

/** In any order, and whether one action makes them or several. */
const singlyChanged = (actions: readonly CoachAction[]): readonly string[] =>
  actions
    .flatMap((action): readonly object[] =>
      action.kind === 'nutrition' ? action.changes.filter(({ field }) => field !== 'regenerate') : [action],
    )
    .map((change) => JSON.stringify(change))
    .sort();

const changesOf = ({ proposal, hints, settings, actions, engine, swap, place }: CoachLocalResult): string =>
  JSON.stringify(
    [
      [proposal?.patch, proposal?.scope, todayHints(hints), hints.unavailableEquipmentIds],
      [settings?.change, singlyChanged(actions?.actions ?? []), engine?.action, swap?.exerciseId, place],
    ],
    (key, value) => (key === 'id' ? undefined : value),
  );
