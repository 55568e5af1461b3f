// @vitest-environment jsdom
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { CheckRow } from './choices/CheckRow';
import { TextLink } from './controls/TextLink';
import { renderWith } from './testing';
import { SetCheck } from './workout/SetCheck';

// Every case labels its control "Done", so one left over from the case before would make the
// lookup by label find two.
afterEach(cleanup);

// The last value of each row is the number of presses expected: 1 for a control that can be used,
// 0 for one that is disabled or busy.
it.each([
  ['a tick', (press: () => void) => <CheckRow checked title="Done" onPress={press} />, ' ', 1],
  [
    'a disabled tick',
    (press: () => void) => <CheckRow disabled checked title="Done" onPress={press} />,
    ' ',
    0,
  ],
  [
    'a set that is being saved',
    (press: () => void) => <SetCheck busy label="Done" onPress={press} />,
    ' ',
    0,
  ],
  ['a link', (press: () => void) => <TextLink title="Done" onPress={press} />, 'Enter', 1],
])('%s answers its key as it answers a tap', (_case, view, key, presses) => {
  const press = vi.fn();
  renderWith({ locale: 'en' }, view(press));
  const control = screen.getByLabelText('Done');
  fireEvent.keyDown(control, { key });
  // A key held down sends repeats. They mustn't press again, so the count stays at 1.
  fireEvent.keyDown(control, { key, repeat: true });
  fireEvent.keyUp(control, { key });
  expect(press).toHaveBeenCalledTimes(presses);
});
