import * as z from 'zod/mini';
import type { $ZodType } from 'zod/v4/core';
import { type AppState, STATE_KEYS } from '../../state/app-state';

/** How an item of a key's list must be for the account to take it; undefined for what is no list. */
const forms = new Map<keyof AppState, $ZodType | undefined>();
const verdicts = new WeakMap<object, boolean>();

/** The list without the items that the account would refuse: one of them would hold back the user's whole profile. */
export function sendableItems<Item>(key: keyof AppState, items: readonly Item[]): readonly Item[] {
  return items.every((item) => isSendable(key, item)) ? items : items.filter((item) => isSendable(key, item));
}

export function isSendable(key: keyof AppState, item: unknown): boolean {
  const form = formOf(key);
  if (!form) return true;
  if (typeof item !== 'object' || item === null) return z.safeParse(form, item).success;
  const known = verdicts.get(item);
  if (known !== undefined) return known;
  const fits = z.safeParse(form, item).success;
  verdicts.set(item, fits);
  return fits;
}

function formOf(key: keyof AppState): $ZodType | undefined {
  if (forms.has(key)) return forms.get(key);
  const list = STATE_KEYS[key].inProfile?.();
  const form = list instanceof z.ZodMiniArray ? list.def.element : undefined;
  forms.set(key, form);
  return form;
}
