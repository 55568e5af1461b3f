// @vitest-environment jsdom
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import type { DisplaySettings } from '../../display/display-context';
import { type PageStatus, PageStatusContext } from '../../store/page-status';
import { renderWith } from '../testing';
import { Field, type FieldProps } from './Field';
import { keyboardPadding } from './keyboard-inset';
import { Page } from './Page';

const english: DisplaySettings = { locale: 'en' };
const arabic: DisplaySettings = { locale: 'ar-EG' };

afterEach(cleanup);

function showPage(status: Partial<PageStatus>) {
  const whole = { error: null, clearError: () => {}, hasActiveWorkout: false, ...status };
  renderWith(
    english,
    <PageStatusContext value={whole}>
      <Page action={<Text>Edit</Text>}>
        <Text>Content</Text>
      </Page>
    </PageStatusContext>,
  );
}

it('shows the error of the store until it is tapped', () => {
  const clearError = vi.fn();
  showPage({ error: 'Could not save', clearError });
  fireEvent.click(screen.getByRole('alert'));
  expect(clearError).toHaveBeenCalledOnce();
});

it('leaves room for the banner of a running workout, and no action without a title', () => {
  const roomBelow = () =>
    getComputedStyle(screen.getByText('Content').parentElement ?? document.body).paddingBottom;
  showPage({ hasActiveWorkout: true });
  expect(roomBelow()).toBe('150px');
  expect(screen.queryByText('Edit')).toBeNull();
  cleanup();
  showPage({});
  expect(roomBelow()).toBe('48px');
});

it.each<[string, DisplaySettings, FieldProps, string, string, string]>([
  ['a number', arabic, { inputMode: 'decimal', value: '12.5' }, '١٢٫٥', '١٣٫٥', '13.5'],
  ['a number in English', english, { keyboardType: 'numeric', value: '12.5' }, '12.5', '13.5', '13.5'],
  ['a code', arabic, { inputMode: 'numeric', literalDigits: true, value: '12' }, '12', '١٣', '١٣'],
  ['a text', arabic, { value: 'يوم 12' }, 'يوم 12', 'يوم ١٣', 'يوم ١٣'],
])('a field of %s shows and gives its digits', (_case, settings, props, shown, typed, given) => {
  const change = vi.fn();
  renderWith(settings, <Field {...props} label="Load" onChangeText={change} />);
  const input = screen.getByLabelText<HTMLInputElement>('Load');
  expect(input.value).toBe(shown);
  fireEvent.change(input, { target: { value: typed } });
  expect(change).toHaveBeenCalledExactlyOnceWith(given);
});

it('a field says what is wrong with its value', () => {
  renderWith(english, <Field label="Reps" value="0" error="Write at least one." />);
  expect(screen.getByRole('alert').textContent).toBe('Write at least one.');
  expect(screen.getByLabelText('Reps').getAttribute('aria-invalid')).toBe('true');
});

it('keeps clear of the keyboard, which may stand lower than the safe area', () => {
  expect(keyboardPadding(800, 500.4, 20)).toBe(280);
  expect(keyboardPadding(800, 790, 20)).toBe(0);
});
