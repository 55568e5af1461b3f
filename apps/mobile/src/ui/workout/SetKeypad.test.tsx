// @vitest-environment jsdom
import { cleanup, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { press, renderWith } from '../testing';
import { SetKeypad, type SetKeypadProps } from './SetKeypad';

// A pad left over from an earlier test would give the searches by name two matches.
afterEach(cleanup);

/**
 * Draws the pad with a spy for each callback and returns the spies. `props` are spread last, so a
 * test's own values win over the defaults.
 */
function open(props: Partial<SetKeypadProps>, locale: 'en' | 'ar-EG' = 'en') {
  const calls = {
    onKey: vi.fn(),
    onCopyPrevious: vi.fn(),
    onNext: vi.fn(),
    onClose: vi.fn(),
    onSystemKeyboard: vi.fn(),
  };
  renderWith(
    { locale },
    <SetKeypad
      title="Bench press · set 3 · load kg"
      field="load"
      step={2.5}
      decimals
      previous="60×8"
      last={false}
      restLabel={null}
      {...calls}
      {...props}
    />,
  );
  return calls;
}

test('tells which key was pressed', () => {
  const { onKey, onCopyPrevious, onNext, onClose, onSystemKeyboard } = open({});
  for (const name of ['7', 'Decimal point', 'Delete digit', 'Decrease by 2.5', 'Increase by 2.5'])
    press(name);
  // The pad reports which key was pressed, not a new number: a step carries its direction, without
  // the 2.5.
  expect(onKey.mock.calls.map(([key]) => key)).toEqual([
    { type: 'digit', digit: 7 },
    { type: 'decimal' },
    { type: 'backspace' },
    { type: 'step', direction: -1 },
    { type: 'step', direction: 1 },
  ]);
  press('Copy 60×8 from last time');
  // The name follows from the defaults: the field is the load and not the last one.
  press('Next: reps');
  press("Use your phone's keyboard instead");
  press('Close number pad');
  for (const call of [onCopyPrevious, onNext, onSystemKeyboard, onClose]) expect(call).toHaveBeenCalledOnce();
  // `open` passes no `onVoice`, and without it the key isn't drawn.
  expect(screen.queryByRole('button', { name: 'Log by voice' })).toBeNull();
});

test('the last field logs the set, and offers only what can be done', () => {
  const { onKey, onCopyPrevious } = open({
    field: 'reps',
    step: 1,
    decimals: false,
    previous: null,
    last: true,
  });
  // Without decimals or earlier numbers both keys stay in place but are disabled, so a press must
  // call nothing.
  press('Decimal point');
  press("There's nothing from last time to copy");
  expect(onKey).not.toHaveBeenCalled();
  expect(onCopyPrevious).not.toHaveBeenCalled();
  expect(screen.getByRole('button', { name: 'Log the set' }).textContent).toContain('Log set');
});

test('speaks and writes Arabic in its digits', () => {
  open({}, 'ar-EG');
  expect(screen.getByRole('group', { name: 'لوحة أرقام المجموعة' })).toBeTruthy();
  // The title is wrapped in the marks of a left-to-right isolate, which keep the plus before the
  // number within Arabic text. The spoken name has a word in place of the sign.
  expect(screen.getByRole('button', { name: 'زوّد ٢٫٥' }).textContent).toBe('\u2066+٢٫٥\u2069');
  // Only the digits are changed: 60×8 becomes ٦٠×٨.
  expect(screen.getByRole('button', { name: 'انسخ ٦٠×٨ من المرة اللي فاتت' })).toBeTruthy();
});
