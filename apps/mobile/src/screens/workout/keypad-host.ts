import { createContext, useContext, useSyncExternalStore } from 'react';
import type { View } from 'react-native';
import type { KeypadKey } from '../../domain/basics/units/keypad-entry';
import type { KeypadField } from '../../domain/basics/units/keypad-rules';
import type { KeypadTarget } from '../../domain/workout/entry/keypad-target';

/** What a row is told of the pad: a key that changes the text, or what its other keys ask for. */
export type RowKey = KeypadKey | { readonly type: 'copy' } | { readonly type: 'next' };

/** The field that gets the focus once the phone's own keyboard has taken the pad's place. */
type KeyboardTarget = Pick<KeypadTarget, 'eventId' | 'field'>;

/**
 * Stands between the number pad and the row that it writes into. Rows and pad read it by themselves, so that opening a
 * field redraws nothing else.
 */
export class KeypadHost {
  target: KeypadTarget | undefined;
  keyboardTarget: KeyboardTarget | undefined;
  private readonly handlers = new Map<string, (key: RowKey) => void>();
  private readonly listeners = new Set<() => void>();

  constructor(private readonly keepInSight: (row: View | null) => void) {}

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  readonly open = (target: KeypadTarget, row: View | null): void => {
    this.keyboardTarget = undefined;
    this.show(target);
    this.keepInSight(row);
  };

  readonly close = (): void => this.show(undefined);

  /** The pad gives way to the phone's keyboard. */
  readonly leaveToKeyboard = (): void => {
    const { target } = this;
    this.keyboardTarget = target && { eventId: target.eventId, field: target.field };
    this.show(undefined);
  };

  /** A field that is about to take the phone's keyboard. */
  readonly focusOnKeyboard = (target: KeyboardTarget): void => {
    this.keyboardTarget = target;
  };

  readonly forgetKeyboard = (): void => {
    this.keyboardTarget = undefined;
  };

  /** The row of a set takes the keys from now on. Returns what ends that. */
  readonly register = (eventId: string, handler: (key: RowKey) => void): (() => void) => {
    this.handlers.set(eventId, handler);
    return () => {
      if (this.handlers.get(eventId) === handler) this.handlers.delete(eventId);
    };
  };

  readonly press = (key: RowKey): void => {
    if (this.target) this.handlers.get(this.target.eventId)?.(key);
  };

  readonly copy = (): void => this.press({ type: 'copy' });
  readonly next = (): void => this.press({ type: 'next' });

  private show(target: KeypadTarget | undefined): void {
    this.target = target;
    if (!target) this.keepInSight(null);
    for (const listener of this.listeners) listener();
  }
}

export const KeypadContext = createContext<KeypadHost | null>(null);

export function useKeypad(): KeypadHost {
  const host = useContext(KeypadContext);
  if (!host) throw new Error('There is no number pad around');
  return host;
}

export function useKeypadTarget(): KeypadTarget | undefined {
  const host = useKeypad();
  return useSyncExternalStore(host.subscribe, () => host.target);
}

/** The field of a set that the pad writes into. */
export function useActiveField(eventId: string): KeypadField | undefined {
  const host = useKeypad();
  return useSyncExternalStore(host.subscribe, () =>
    host.target?.eventId === eventId ? host.target.field : undefined,
  );
}
