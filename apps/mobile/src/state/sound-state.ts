import { isRecord } from '@velmo/contracts';
import { type AppState, STATE_KEYS } from './app-state';

/**
 * The stored state without what is of another kind than its key says: one damaged value would else make the app
 * refuse every change. A fresh value takes the place of one that must be there.
 */
export function soundState(stored: AppState, fresh: AppState): AppState {
  const sound: Record<string, unknown> = { ...stored };
  let isSound = true;
  for (const [key, { kind }] of Object.entries(STATE_KEYS)) {
    const value = sound[key];
    const isOptional = kind.endsWith('?');
    if (value === undefined && isOptional) continue;
    const known = soundValue(value, kind.replace('?', ''));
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
  const kind = STATE_KEYS[key as keyof AppState]?.kind;
  return kind === undefined ? value : soundValue(value, kind.replace('?', ''));
}

/** The value, or what is sound of a list; undefined when nothing is. */
function soundValue(value: unknown, kind: string): unknown {
  if (kind.endsWith(OR_NULL))
    return value === null ? null : soundValue(value, kind.slice(0, -OR_NULL.length));
  if (kind === 'texts') return soundItems(value, isText);
  if (kind === 'records') return soundItems(value, isRecord);
  return KINDS[kind]?.(value) ? value : undefined;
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

function soundItems(value: unknown, isSound: (item: unknown) => boolean): unknown {
  if (!Array.isArray(value)) return undefined;
  return value.every(isSound) ? value : value.filter(isSound);
}

const OR_NULL = ' or null';

const isText = (value: unknown) => typeof value === 'string';

const KINDS: Readonly<Record<string, (value: unknown) => boolean>> = {
  text: isText,
  number: Number.isFinite,
  switch: (value) => typeof value === 'boolean',
  record: isRecord,
};
