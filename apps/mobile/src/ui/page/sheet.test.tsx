// @vitest-environment jsdom
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { setInFront } from '../router.testing';
import { renderWith } from '../testing';
import { OptionRow } from './OptionRow';
import { Sheet } from './Sheet';
import { isClosingDrag, SheetDrag } from './sheet-drag';

afterEach(cleanup);

it.each([
  ['a slow drag below a quarter of the panel', 120, 0.1, 500, false],
  ['a slow drag beyond it', 130, 0.1, 500, true],
  ['a quick flick', 30, 1.5, 500, true],
  ['a flick that is too short', 20, 9, 500, false],
  ['a drag before the panel is measured', 101, 0, 0, true],
  ['a shorter one', 100, 0, 0, false],
])('%s', (_case, distance, velocity, height, closes) => {
  expect(isClosingDrag(distance, velocity, height)).toBe(closes);
});

describe('a sheet that was dragged away', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  const draggedAway = (onClose: (drag: SheetDrag) => void) => {
    const drag = new SheetDrag();
    drag.sync(() => onClose(drag), true, true);
    drag.offset.setValue(300);
    drag.dismiss();
    return drag;
  };
  const offsetOf = (drag: SheetDrag) => JSON.parse(JSON.stringify(drag.offset));

  it('returns when its owner keeps it open', () => {
    const drag = draggedAway(() => {});
    vi.advanceTimersByTime(119);
    expect(offsetOf(drag)).toBe(300);
    vi.advanceTimersByTime(1);
    expect(offsetOf(drag)).toBe(0);
  });

  it('stays away when it is closed, and opens in its place', () => {
    const drag = draggedAway((closing) => closing.sync(() => {}, true, false));
    vi.advanceTimersByTime(1000);
    expect(offsetOf(drag)).toBe(300);
    drag.sync(() => {}, true, true);
    expect(offsetOf(drag)).toBe(0);
  });
});

it('doesn’t lie over a page that was opened from it', () => {
  const sheet = (
    <Sheet visible title="Rest" onClose={() => {}}>
      <Text>Content</Text>
    </Sheet>
  );
  setInFront(false);
  renderWith({ locale: 'en' }, sheet);
  expect(screen.queryByText('Content')).toBeNull();
  cleanup();
  setInFront(true);
  renderWith({ locale: 'en' }, sheet);
  screen.getByText('Content');
});

it('asks its owner to close, by its button and by what lies behind it', () => {
  const close = vi.fn();
  renderWith(
    { locale: 'en' },
    <Sheet visible title="Rest" onClose={close}>
      <Text>Content</Text>
    </Sheet>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  const backdrop = screen.getByTestId('sheet-backdrop');
  fireEvent.click(backdrop);
  expect(close).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Content')).toBeTruthy();
  // The keyboard's focus goes to the panel.
  expect(backdrop.tabIndex).toBe(-1);
  expect(backdrop.hasAttribute('tabindex')).toBe(false);
});

it('an option tells whether it holds', () => {
  renderWith({ locale: 'en' }, <OptionRow selected title="One minute" subtitle="Short" onPress={() => {}} />);
  expect(screen.getByRole('radio', { name: 'One minute', checked: true })).toBeTruthy();
});
