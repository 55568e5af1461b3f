// @vitest-environment jsdom
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { renderWith } from '../testing';
import { Label } from '../text/Label';
import { Fold } from './Fold';
import { LargeStepper } from './LargeStepper';
import { PainScale } from './PainScale';

// Set before anything is drawn, so that the timers of a held key run on the fake clock.
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  // Unmounts while the fake clock is still in place, so that timers are cleared by the clock that
  // set them.
  cleanup();
  vi.useRealTimers();
});

describe('a large stepper', () => {
  const figure = () => screen.getByRole('status').textContent;
  const more = () => screen.getByRole('button', { name: 'Rounds +' });
  /** The view is drawn between two steps. */
  const wait = (ms: number) => {
    // Each 10 ms has an act of its own, so that a step's new value is drawn before the next step
    // is due. In one long act the steps would run on from an old value.
    for (let passed = 0; passed < ms; passed += 10) act(() => vi.advanceTimersByTime(10));
  };

  it('runs on while its key is held, and stops at its end', () => {
    renderWith({ locale: 'en' }, <Rounds start={3} />);
    fireEvent.mouseDown(more(), { button: 0 });
    wait(60);
    // Touching the key doesn't step at once; a scroll may still begin there.
    expect(figure()).toBe('3');
    wait(900);
    expect(Number(figure())).toBeGreaterThan(6);
    wait(5000);
    expect(figure()).toBe('15');
    // The mouse button is still down, so it is the end at 15 that stopped the timers, not letting
    // go.
    expect(vi.getTimerCount()).toBe(0);
    fireEvent.mouseUp(more(), { button: 0 });
    wait(1000);
    expect(more().getAttribute('aria-disabled')).toBe('true');
  });

  it('stays as it is when a thumb begins to scroll on its key', () => {
    renderWith({ locale: 'en' }, <Rounds start={3} />);
    fireEvent.mouseDown(more(), { button: 0 });
    wait(100);
    // The pointer leaves the key after 100 ms, before a first step was taken.
    fireEvent.mouseMove(document.body);
    fireEvent.mouseUp(document.body, { button: 0 });
    wait(1000);
    expect(figure()).toBe('3');
  });

  it('takes one step for a press without a touch, as a screen reader makes it', () => {
    renderWith({ locale: 'en' }, <Rounds start={undefined} />);
    fireEvent.click(more());
    wait(1000);
    // Without a value the first step gives 1, not the min of 0.
    expect(figure()).toBe('1');
  });
});

it('a pain scale has eleven answers, none of them chosen beforehand', () => {
  const pick = vi.fn();
  renderWith({ locale: 'ar-EG' }, <PainScale value={null} onPick={pick} />);
  const answers = screen.getAllByRole('radio');
  // Eleven, so the spare cell after 10 isn't an answer.
  expect(answers.map((answer) => answer.getAttribute('aria-checked'))).toEqual(Array(11).fill('false'));
  // The name has Arabic digits, but onPick gets the plain number.
  fireEvent.click(screen.getByRole('radio', { name: '٧ من ١٠' }));
  expect(pick).toHaveBeenCalledExactlyOnceWith(7);
});

it('a fold tells whether it is open, and draws nothing while it is closed', () => {
  const inside = 'inside';
  renderWith(
    { locale: 'en' },
    <Fold title="Plan" value="2 corrections">
      <Label>{inside}</Label>
    </Fold>,
  );
  const head = screen.getByRole('button', { name: /Plan/, expanded: false });
  expect(screen.queryByText(inside)).toBeNull();
  fireEvent.click(head);
  expect(screen.getByText(inside)).toBeTruthy();
  expect(head.getAttribute('aria-expanded')).toBe('true');
});

/**
 * Keeps the value, since the stepper gets it from outside. With a fixed value a held key would
 * never get past its first step.
 */
function Rounds({ start }: { readonly start: number | undefined }) {
  const [value, setValue] = useState(start);
  return <LargeStepper label="Rounds" min={0} max={15} value={value} onChange={setValue} />;
}
