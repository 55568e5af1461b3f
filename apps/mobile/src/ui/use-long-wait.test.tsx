// @vitest-environment jsdom
import { act, cleanup, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Button } from './controls/Button';
import { renderWith } from './testing';

beforeEach(() => void vi.useFakeTimers());
// Unmounting comes first, so that a pending timer is cleared on the fake clock that set it.
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

it('a button shows that it works once that takes a while, and takes no second press meanwhile', () => {
  const press = vi.fn();
  renderWith({ locale: 'en' }, <Button busy title="Save" onPress={press} />);
  // Pressed before any spinner shows: being busy is enough to refuse it.
  screen.getByRole('button').click();
  expect(press).not.toHaveBeenCalled();
  const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
  // The wait is 150 ms by default, so one millisecond less shows nothing yet.
  pass(149);
  expect(screen.queryByRole('progressbar')).toBeNull();
  pass(1);
  expect(screen.getByRole('progressbar')).toBeTruthy();
});
