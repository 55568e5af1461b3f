import { cutText, type MealSlot } from '@velmo/contracts';
import { logTime } from './log-time';
import { copyComponent, type MealComponent } from './meal-component';
import { type MealEntry, sourceSnapshotIds } from './meal-entry';

/** What a meal needs to know of the user and the moment in which it is logged. */
export type MealLogContext = {
  /** Gives a new UUID at each call. */
  readonly id: () => string;
  readonly ownerId: string;
  /** The local day that the meal counts for. */
  readonly day: string;
  readonly today: string;
  readonly now: string;
  readonly timezone: string;
  /** The slot of the new meals. */
  readonly slot?: MealSlot;
  /** The slot that a copied meal stood in, for those that don't say. */
  readonly slotOf?: SlotOf;
};

export type SlotOf = (meal: MealEntry) => MealSlot | undefined;

const LONGEST_NAME = 80;

/** The name that a user gives a meal, as it is kept; it may be empty. */
export const typedMealName = (name: string): string => cutText(name.trim(), LONGEST_NAME);

/** A meal's first revision, with components of its own. */
export function newMeal(
  components: readonly MealComponent[],
  slot: MealSlot | undefined,
  { id, ownerId, day, today, now, timezone }: Omit<MealLogContext, 'slot'>,
): MealEntry {
  return {
    id: id(),
    ownerId,
    occurredAt: logTime(day, today, now, timezone),
    localDay: day,
    localTimeZone: timezone,
    components: components.map(copyComponent),
    sourceSnapshotIds: sourceSnapshotIds(components),
    revision: 1,
    clientMutationId: id(),
    userConfirmed: true,
    ...(slot && { slot }),
  };
}
