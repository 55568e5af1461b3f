// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { closeApp, openInApp } from '../app-testing';
import { BarWeightEditor } from './BarWeightEditor';
import { PlateCalculator } from './PlateCalculator';

afterEach(closeApp);

describe("an empty bar's weight", () => {
  it('is typed in any digits, and refused when no bar weighs that', async () => {
    const onDone = vi.fn();
    const { current } = await openInApp(<BarWeightEditor implementId="barbell" onDone={onDone} />, {
      unit: 'kg',
    });
    const field = screen.getByLabelText('Other (kg)');
    expect((field as HTMLInputElement).value).toBe('20');
    fireEvent.change(field, { target: { value: '100.5' } });
    fireEvent.click(screen.getByText('Save'));
    expect(screen.getByText('Check the number.')).toBeTruthy();
    expect(onDone).not.toHaveBeenCalled();
    fireEvent.change(field, { target: { value: '١٢٫٥' } });
    fireEvent.click(screen.getByText('Save'));
    expect(onDone).toHaveBeenCalledOnce();
    await waitFor(() => expect(current().equipment.implementWeightsKg).toEqual({ barbell: 12.5 }));
  });
});

describe('the plates of a load', () => {
  it.each<[string, { initialTotal: number; bar: number | null; perSide?: boolean }, string[], string[]]>([
    [
      '100 on a bar of 20',
      { initialTotal: 100, bar: 20 },
      ['Bar: 20 kg', 'Each side:', '25', '15'],
      ['short'],
    ],
    ['62 on a bar of 20', { initialTotal: 62, bar: 20 }, ['20', '2 kg lighter'], []],
    ['the bar alone', { initialTotal: 20, bar: 20 }, ['Empty bar, no plates.'], []],
    [
      'less than the bar',
      { initialTotal: 0, bar: 20 },
      ["That's lighter than the empty bar."],
      ['Each side'],
    ],
    [
      'an unknown bar',
      { initialTotal: 0, bar: null },
      ["We don't know the bar's weight", 'Empty bar, no plates.'],
      [],
    ],
    [
      'one side',
      { initialTotal: 11, bar: 20, perSide: true },
      ['Put on each side:', '10', '1 kg lighter'],
      ['Bar'],
    ],
  ])('%s', async (_case, props, shown, hidden) => {
    await openInApp(<PlateCalculator {...props} />, { unit: 'kg' });
    const all = screen.getByTestId('opened').textContent ?? '';
    for (const text of shown) expect(all).toContain(text);
    for (const text of hidden) expect(all).not.toContain(text);
  });
});
