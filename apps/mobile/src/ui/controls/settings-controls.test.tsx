// @vitest-environment jsdom
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ExerciseHeader } from '../exercise/ExerciseHeader';
import { router } from '../router.testing';
import { renderWith } from '../testing';
import { ChoiceCard } from './ChoiceCard';
import { CloseHeader } from './CloseHeader';
import { MetricBar } from './MetricBar';
import { Notice } from './Notice';
import { StepDots } from './StepDots';
import { Stepper, type StepperProps } from './Stepper';
import { ToggleRow } from './ToggleRow';

const english = { locale: 'en' } as const;
const change = vi.fn();

// Clears `change` and also the router's `push`, whose calls the last test counts.
beforeEach(() => vi.clearAllMocks());
afterEach(cleanup);

// Each row gives the props, the text shown and the values handed over by one press of minus and
// then one of plus. The mock never feeds a value back, so both presses start from the same one:
// 590 gives 575, then 605 cut to 600. A button at its bound is disabled and adds nothing, which is
// why some rows expect a single value.
it.each<[string, Omit<StepperProps, 'label' | 'onChange'>, string, number[]]>([
  ['stops at its bounds', { value: 590, min: 0, max: 600, step: 15 }, '590', [575, 600]],
  ['gives whole numbers', { value: 60, min: 0, max: 100, step: 2.5 }, '60', [58, 63]],
  ['has no step down at the lowest value', { value: 0, min: 0, max: 9 }, '0', [1]],
  ['has no step up at the highest value', { value: 9, min: 0, max: 9 }, '9', [8]],
  ['starts at the lowest value without one', { value: Number.NaN, min: 2, max: 9 }, '2', [3]],
  ['writes values its own way', { value: -1, min: -1, max: 9, format: () => 'Skip' }, 'Skip', [0]],
])('a stepper %s', (_case, props, shown, given) => {
  renderWith(english, <Stepper {...props} label="Sets" onChange={change} />);
  expect(screen.getByLabelText(`Sets: ${shown}`).textContent).toContain(shown);
  fireEvent.click(screen.getByRole('button', { name: 'Sets −' }));
  fireEvent.click(screen.getByRole('button', { name: 'Sets +' }));
  expect(change.mock.calls.flat()).toEqual(given);
});

/**
 * Feeds each new value back, which the bare mock doesn't; without that a held button would ask for
 * 1 for ever.
 */
function Counting() {
  const [value, setValue] = useState(0);
  return <Stepper label="Kilos" value={value} min={0} max={5} onChange={setValue} />;
}

it('a stepper counts on while a button is held, up to its bound', () => {
  vi.useFakeTimers();
  renderWith(english, <Counting />);
  const plus = screen.getByRole('button', { name: 'Kilos +' });
  // `act` lets React render what the timers changed before the test goes on.
  const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));
  fireEvent.mouseDown(plus);
  // Two seconds in short slices, so that the stepper renders between ticks and each tick counts
  // from the last value. One long jump would run many ticks against the same value.
  for (let tenth = 0; tenth < 20; tenth++) pass(100);
  screen.getByLabelText('Kilos: 5');
  // The mouse was never let go of plus. Had reaching 5 not ended the hold, plus would count back
  // up during the next 500 ms and the value would not stay at 4.
  fireEvent.click(screen.getByRole('button', { name: 'Kilos −' }));
  pass(500);
  screen.getByLabelText('Kilos: 4');
  vi.useRealTimers();
});

// 7 of 14 fills half, 20 of 14 stops at full, and a target of 0 leaves the bar empty instead of
// dividing by it.
it.each([
  [7, 14, '50%'],
  [20, 14, '100%'],
  [3, 0, '0%'],
])('a bar of %d for a target of %d is %s full', (value, target, width) => {
  renderWith(english, <MetricBar title="Chest" valueLabel="sets" value={value} target={target} />);
  // The fill has no role or name of its own, so it is found by place: the first child of the last
  // element in the labelled bar. A change to that structure has to be followed here.
  const bar = screen.getByLabelText('Chest, sets').lastElementChild?.firstElementChild as HTMLElement;
  expect(bar.style.width).toBe(width);
});

// `value` stays false throughout, so each press hands over true. The exact count after the first
// click matters: the switch lies inside the pressable row, and a click that reached both would be
// reported twice.
it('a switch hands over its new value, wherever its row is pressed, unless it is disabled', () => {
  renderWith(english, <ToggleRow title="Sound" value={false} onValueChange={change} />);
  fireEvent.click(screen.getByRole('switch', { name: 'Sound' }));
  expect(change).toHaveBeenCalledExactlyOnceWith(true);
  fireEvent.click(screen.getByText('Sound'));
  expect(change.mock.calls).toEqual([[true], [true]]);
  cleanup();
  renderWith(english, <ToggleRow disabled title="Sound" value={false} onValueChange={change} />);
  expect(screen.getByRole<HTMLInputElement>('switch').disabled).toBe(true);
  fireEvent.click(screen.getByText('Sound'));
  // Still the two calls from before, so the disabled row added none.
  expect(change).toHaveBeenCalledTimes(2);
});

// Both tones have the role of an alert; only an error may interrupt what a screen reader is
// saying.
it.each([
  ['info', 'polite'],
  ['error', 'assertive'],
] as const)('a notice of the tone %s is announced: %s', (tone, manner) => {
  renderWith(english, <Notice tone={tone} text="Sharing has stopped." />);
  expect(screen.getByRole('alert').getAttribute('aria-live')).toBe(manner);
});

// Renders several controls together and finds each by the role and name it announces. Index 0 is
// spoken as step 1, and a header is called "Back" with the arrow icon and "Close" without an icon
// given.
it('says what it is', () => {
  renderWith(
    english,
    <>
      <ChoiceCard selected title="Muscle" subtitle="More size" onPress={change} />
      <StepDots count={4} index={0} />
      <CloseHeader icon="arrow-back" title="Privacy" onClose={change} />
      <CloseHeader onClose={change} />
    </>,
  );
  expect(screen.getByRole('radio', { name: 'Muscle, More size', checked: true })).toBeTruthy();
  expect(screen.getByRole('progressbar', { name: 'Step 1 of 4' })).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  // The choice card shares this mock but is never pressed, so both calls come from the headers.
  expect(change).toHaveBeenCalledTimes(2);
});

// The id travels in `params`, apart from the route pattern, so the pathname keeps its literal
// "[id]".
it('an exercise opens its page', () => {
  renderWith(english, <ExerciseHeader exerciseId="squat" title="Squat" subtitle="3 × 5" />);
  fireEvent.click(screen.getByRole('button', { name: 'Squat, 3 × 5' }));
  expect(router.push).toHaveBeenCalledExactlyOnceWith({
    pathname: '/exercise/[id]',
    params: { id: 'squat' },
  });
});
