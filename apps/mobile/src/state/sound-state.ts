import { isRecord } from '@velmo/contracts';
import { type AppState, STATE_KEYS } from './app-state';
import type { StateKey } from './state-key';

/**
 * The stored state without what is of another kind than its key says: one damaged value would else make the app
 * refuse every change. A fresh value takes the place of one that must be there.
 */
export function soundState(stored: AppState, fresh: AppState): AppState {
  const sound: Record<string, unknown> = { ...stored };
  let isSound = true;
  for (const [key, entry] of Object.entries(STATE_KEYS)) {
    const { kind } = entry;
    const value = sound[key];
    const isOptional = kind.endsWith('?');
    if (value === undefined && isOptional) continue;
    // Whether rows make sense was seen when they were read, and there are years of them.
    if (entry.stored === 'rows' && Array.isArray(value)) continue;
    const known = soundValue(value, entry);
    const kept = kind === 'record' ? withSoundParts(known, fresh[key as keyof AppState]) : known;
    if (kept === value && value !== undefined) continue;
    isSound = false;
    if (kept !== undefined) sound[key] = kept;
    else if (isOptional) delete sound[key];
    else sound[key] = fresh[key as keyof AppState];
  }
  return isSound ? stored : (sound as AppState);
}

/** The value of one key in today's form. */
export function upgradedPart(key: string, stored: unknown): unknown {
  const upgrade = STATE_KEYS[key as keyof AppState]?.upgrade;
  return upgrade && stored !== undefined ? upgrade(stored) : stored;
}

/** The value of one key, or what is sound of a list; undefined when nothing is. */
export function soundPart(key: string, value: unknown): unknown {
  const entry = STATE_KEYS[key as keyof AppState];
  return entry === undefined ? value : soundValue(value, entry);
}

/** Tells whether a list's row is an item that the app can go by. */
export function soundRowOf(key: string): (row: unknown) => boolean {
  const { isSound = () => true } = STATE_KEYS[key as keyof AppState] ?? {};
  const isItem = isRecord;
  return (row) => isItem(row) && isSound(row);
}

/** The value, or what is sound of a list; undefined when nothing is. */
function soundValue(value: unknown, { kind, isSound = () => true }: StateKey): unknown {
  if (value === null && kind.includes(' or null')) return null;
  const [name = ''] = kind.split(/\W/);
  const isKept = (each: unknown) => KINDS[name]?.(each) === true && isSound(each as object);
  if (!name.endsWith('s')) return isKept(value) ? value : undefined;
  if (!Array.isArray(value)) return undefined;
  return value.every(isKept) ? value : value.filter(isKept);
}

/**
 * A record that must be there also has what a fresh one has, each part of its kind: the start and the first screens read
 * them before anybody could mend them.
 */
function withSoundParts(value: unknown, fresh: unknown): unknown {
  if (!isRecord(value)) return value;
  const damaged = Object.entries(fresh as object).filter(
    ([part, model]) => model !== null && kindOf(value[part]) !== kindOf(model),
  );
  return damaged.length === 0 ? value : { ...value, ...Object.fromEntries(damaged) };
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);

const isText = (value: unknown) => typeof value === 'string';

/** Of a list, each item. */
const KINDS: Readonly<Record<string, (value: unknown) => boolean>> = {
  text: isText,
  texts: isText,
  number: Number.isFinite,
  switch: (value) => typeof value === 'boolean',
  record: isRecord,
  records: isRecord,
};
