import { nutritionPreferencesSchema } from '@velmo/contracts';
import { type AppState, STATE_KEYS } from '../../../state/app-state';
import { lengthOf, MAX_SNAPSHOT_LENGTH } from '../entities';
import { type Contents, PROFILE_KEYS, type ProfileSnapshot } from '../snapshots';
import {
  type Item,
  isSame,
  type Joining,
  joinItems,
  joinTexts,
  joinValues,
  withinLimits,
} from './join-versions';

/** A profile fuller than this may have left old items behind. */
const NEARLY_FULL = MAX_SNAPSHOT_LENGTH * 0.9;

/** This phone's data of the user and the account's, which both come from `before`. */
export function joinProfiles(
  before: ProfileSnapshot,
  state: AppState,
  { snapshot: theirs, newer = {} }: Contents['profile'],
  joining: Joining,
): Partial<AppState> {
  const isNearlyFull = lengthOf(theirs) + lengthOf(newer) > NEARLY_FULL;
  const newWeighings = withoutTwins(state.bodyweights, theirs.bodyweights ?? []);
  const join = (key: keyof AppState): unknown => {
    const [old, own, incoming] = [before[key], state[key], theirs[key]];
    if (own === undefined) return incoming;
    // The store would take an equal value for a change, and write it.
    if (isSame(own, incoming)) return own;
    const items = [itemsOf(key === 'bodyweights' ? newWeighings : own), itemsOf(incoming)] as const;
    if (items[0] && items[1]) {
      const { newest } = STATE_KEYS[key];
      const isCut = newest !== undefined && (isNearlyFull || items[1].length >= newest);
      return joinItems(itemsOf(old) ?? [], items[0], items[1], isCut, (...versions) =>
        joinValues(...versions, joining),
      );
    }
    // The app plans meals, and two plans are no question to the user.
    const asked = key === 'nutritionPlan' ? { prefers: joining.prefers } : joining;
    return joinValues<unknown>(old, own, incoming, asked, DEPTHS[key]);
  };
  const held = PROFILE_KEYS.filter((key) => theirs[key] !== undefined && !JOINED_APART.has(key));
  return {
    ...Object.fromEntries(held.map((key) => [key, join(key)])),
    allergies: joinTexts(before.allergies ?? [], state.allergies, theirs.allergies ?? []),
    ...joinTastes(before.nutritionPrefs, state.nutritionPrefs, theirs.nutritionPrefs, joining),
  };
}

/** Each phone has its own country, and its own knowledge of the user's body. */
const JOINED_APART: ReadonlySet<keyof AppState> = new Set([
  'allergies',
  'nutritionPrefs',
  'region',
  'bodyFacts',
]);

type Tastes = AppState['nutritionPrefs'];

/** They repeat the allergies, which are no matter of taste, and neither is what the body can't take. */
function joinTastes(
  before: Tastes,
  own: Tastes,
  theirs: Tastes,
  joining: Joining,
): Pick<AppState, 'nutritionPrefs'> {
  if (!own || !theirs) return theirs ? { nutritionPrefs: theirs } : {};
  const shared = {
    allergies: [...joinTexts(before?.allergies ?? [], own.allergies, theirs.allergies)],
    intolerances: [...joinTexts(before?.intolerances ?? [], own.intolerances, theirs.intolerances)],
  };
  const nutritionPrefs = joinValues(
    before && { ...before, ...shared },
    { ...own, ...shared },
    { ...theirs, ...shared },
    joining,
    // Without the version that both come from, nobody can tell which answers go together.
    before ? 1 : 0,
  );
  return { nutritionPrefs: withinLimits(nutritionPreferencesSchema, nutritionPrefs) };
}

/** Records whose members say something by themselves: prices by food, and what was confirmed of each day. */
const DEPTHS: Partial<Record<keyof AppState, number>> = { priceOverrides: 1, nutritionReview: 2 };

type Weighings = AppState['bodyweights'];

/** Both phones may have read the same weighing from the scale's app. */
function withoutTwins(own: Weighings, theirs: Weighings): Weighings {
  const isTheirs = new Set(theirs.map(({ id }) => id));
  const onlyOwn = own.filter(({ id }) => !isTheirs.has(id));
  if (onlyOwn.length === 0) return own;
  const told = new Set(theirs.map(({ date, kg }) => `${date} ${kg}`));
  const twins = new Set(onlyOwn.filter(({ date, kg }) => told.has(`${date} ${kg}`)));
  return own.filter((weighing) => !twins.has(weighing));
}

/** Undefined for what is no list of records. */
function itemsOf(value: unknown): readonly Item[] | undefined {
  const isItem = (item: unknown) => typeof (item as Item | null)?.id === 'string';
  return Array.isArray(value) && value.every(isItem) ? value : undefined;
}
