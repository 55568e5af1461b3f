// @vitest-environment jsdom
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { services } from '../../store/services';
import { renderWith } from '../testing';
import { velmoThemes } from '../theme/palettes';
import { Button } from './Button';
import { Chip } from './Chip';
import { ListRow } from './ListRow';
import { ProgressBar } from './ProgressBar';
import { SectionTitle } from './SectionTitle';
import { Segmented } from './Segmented';

const english = { locale: 'en' } as const;
const press = vi.fn();
/**
 * The spy wraps the method of the shared `services` object, so the controls reach it without being
 * handed a mock.
 */
const trackControl = vi.spyOn(services, 'trackControl');

// Both mocks live as long as the module, and the exact call counts below hold only if each test
// starts from zero.
beforeEach(() => {
  press.mockClear();
  trackControl.mockClear();
});
// Queries search the whole document, so a tree left behind would give the next test two matches.
afterEach(cleanup);

describe('a button', () => {
  // A function, so that each use looks the button up afresh in the tree of its own test.
  const button = () => screen.getByRole('button', { name: 'Save' });

  it('records its use, then acts', () => {
    renderWith(english, <Button title="Save" onPress={press} />);
    fireEvent.click(button());
    expect(trackControl).toHaveBeenCalledExactlyOnceWith('button');
    expect(press).toHaveBeenCalledOnce();
    // Call order numbers are shared by all mocks, which makes calls of two different mocks
    // comparable. They start at 1, so the fallback 0 could never pass.
    expect(trackControl.mock.invocationCallOrder[0]).toBeLessThan(press.mock.invocationCallOrder[0] ?? 0);
  });

  // Both states block the tap and report `aria-disabled`, but only a disabled button fades; a busy
  // one keeps full opacity and sets `aria-busy`. Finding it by "Save" also shows that its name
  // survives both states.
  it.each([
    ['busy', { busy: true }, '1', 'true'],
    ['disabled', { disabled: true }, '0.45', 'false'],
  ])('takes no taps while it is %s', (_case, state, opacity, busy) => {
    renderWith(english, <Button {...state} title="Save" icon="save" onPress={press} />);
    fireEvent.click(button());
    expect(press).not.toHaveBeenCalled();
    expect(button().getAttribute('aria-disabled')).toBe('true');
    expect(button().getAttribute('aria-busy')).toBe(busy);
    expect(getComputedStyle(button()).opacity).toBe(opacity);
  });

  // Both props are set on purpose: `variant` has to win over `secondary`. The expected colour
  // comes from the dark palette, the theme this render uses.
  it('takes the colours of its variant before those of a secondary one', () => {
    renderWith(english, <Button secondary variant="accent" title="Save" onPress={press} />);
    expect(getComputedStyle(button()).backgroundColor).toBe(rgb(velmoThemes.dark.accent));
  });
});

it('a chip tells whether it is selected', () => {
  renderWith(english, <Chip selected title="Chest" onPress={press} />);
  // `pressed: true` is part of the query, so an unselected chip would already fail here.
  const chip = screen.getByRole('button', { name: 'Chest', pressed: true });
  fireEvent.click(chip);
  expect(press).toHaveBeenCalledOnce();
  expect(trackControl).toHaveBeenCalledExactlyOnceWith('chip');
});

it('a row is a button only when it leads somewhere', () => {
  renderWith(english, <ListRow title="Bench" subtitle="3 × 10" />);
  expect(screen.queryByRole('button')).toBeNull();
  // Without this the first row would still be on the page beside the second.
  cleanup();
  renderWith(english, <ListRow title="Bench" subtitle="3 × 10" onPress={press} />);
  fireEvent.click(screen.getByRole('button', { name: 'Bench, 3 × 10' }));
  expect(trackControl).toHaveBeenCalledExactlyOnceWith('list_row');
});

it('a section title shows its action only when there is one', () => {
  // There is a text for the action but no `onAction`, and without a handler the text is left out.
  renderWith(english, <SectionTitle title="Today" action="See all" />);
  expect(screen.getByRole('heading', { name: 'Today' })).toBeTruthy();
  expect(screen.queryByText('See all')).toBeNull();
});

// The spoken value is rounded while the bar keeps its fraction: 0.256 is spoken as 26 and drawn
// 25.6% wide. Values above 1 stop at 100, and NaN counts as empty.
it.each([
  [0.256, '26', '25.6%'],
  [1.7, '100', '100%'],
  [Number.NaN, '0', '0%'],
])('a progress bar of %d says %s', (value, spoken, width) => {
  renderWith(english, <ProgressBar value={value} />);
  const bar = screen.getByRole('progressbar');
  expect(bar.getAttribute('aria-valuenow')).toBe(spoken);
  expect((bar.firstElementChild as HTMLElement).style.width).toBe(width);
});

// Pressing the selected "week" still calls `onChange`. Options derive their test ids from that of
// the control, as in "span-month", and get none when it has none.
it('a segmented control hands over the id, also of the option that holds', () => {
  const options = [
    { id: 'week', title: 'Week' },
    { id: 'month', title: 'Month' },
  ];
  renderWith(english, <Segmented testID="span" options={options} value="week" onChange={press} />);
  fireEvent.click(screen.getByRole('tab', { name: 'Week', selected: true }));
  fireEvent.click(screen.getByTestId('span-month'));
  expect(press.mock.calls).toEqual([['week'], ['month']]);
  cleanup();
  renderWith(english, <Segmented options={options} value="week" onChange={press} />);
  expect(screen.getByRole('tab', { name: 'Week' }).hasAttribute('data-testid')).toBe(false);
});

/**
 * Computed styles give colours as rgb(), palettes as hex. The slices skip the "#" and take two
 * digits each: "#1A2B3C" becomes "rgb(26, 43, 60)". It needs the form with six digits.
 */
function rgb(hex: string): string {
  const [red, green, blue] = [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16));
  return `rgb(${red}, ${green}, ${blue})`;
}
