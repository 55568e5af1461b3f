// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, test } from 'vitest';
import type { ExerciseFilters } from '../../domain/training/exercises/exercise-filters';
import { renderWith } from '../testing';
import { ExerciseFilterChips } from './ExerciseFilterChips';

test('one choice a line holds, and all are let go at once', () => {
  // Holds the latest filters outside the component, so each tap can return what the chips
  // reported.
  let filters: ExerciseFilters = {};
  const keep = (next: ExerciseFilters) => {
    filters = next;
  };
  renderWith({ locale: 'en' }, <Search onChange={keep} />);
  // The click is handled before fireEvent returns, so the variable is already up to date.
  const tap = (name: string) => {
    fireEvent.click(screen.getByRole('button', { name }));
    return filters;
  };

  expect(screen.queryByRole('button', { name: 'Clear filters' })).toBeNull();
  expect(tap('Chest')).toEqual({ muscle: 'chest' });
  expect(tap('Barbell')).toEqual({ muscle: 'chest', equipment: 'barbell' });
  // A second muscle replaces the first and leaves the equipment alone; tapping it once more
  // removes the key itself.
  expect(tap('Back')).toEqual({ muscle: 'back', equipment: 'barbell' });
  expect(tap('Back')).toEqual({ equipment: 'barbell' });
  expect(tap('Clear filters')).toEqual({});
  expect(screen.queryByRole('button', { name: 'Clear filters' })).toBeNull();
});

/**
 * The chips keep no choice of their own, so this parent feeds each change back to them; otherwise
 * the second tap would still see empty filters.
 */
function Search({ onChange }: { readonly onChange: (filters: ExerciseFilters) => void }) {
  const [filters, setFilters] = useState<ExerciseFilters>({});
  const change = (next: ExerciseFilters) => {
    setFilters(next);
    onChange(next);
  };
  return <ExerciseFilterChips value={filters} onChange={change} />;
}
