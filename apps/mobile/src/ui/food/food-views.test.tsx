// @vitest-environment jsdom
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { databaseFoods } from '@velmo/nutrition';
import { useState } from 'react';
import { afterEach, expect, it } from 'vitest';
import { renderWith } from '../testing';
import { CalorieHero, type CalorieHeroProps } from './CalorieHero';
import { GramStepper } from './GramStepper';
import { PortionPicker } from './PortionPicker';

afterEach(cleanup);

const nothing = () => {};

it.each([
  ['', '1', '10'],
  ['5', '1', '15'],
  ['12.4', '2', '22'],
  ['٢٠', '10', '30'],
  ['lots', '1', '10'],
])('steps from "%s" down to %s and up to %s', (value, less, more) => {
  const given: string[] = [];
  renderWith(
    { locale: 'en' },
    <GramStepper label="Grams" value={value} onChange={(next) => given.push(next)} />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Minus 10 g' }));
  fireEvent.click(screen.getByRole('button', { name: 'Plus 10 g' }));
  expect(given).toEqual([less, more]);
});

it('takes a portion, hands or typed grams, and shows which of them it is', () => {
  const food = databaseFoods().find(({ id, portions }) => id.includes('rice') && portions.length > 1);
  if (!food) throw new Error('No rice');
  renderWith({ locale: 'en' }, <Picker food={food} />);
  const fists = () => screen.getByRole('button', { name: /^2 × Fist/ });
  fireEvent.click(fists());
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Grams' });
  expect(field.value).toBe('320');
  expect(fists().getAttribute('aria-pressed')).toBe('true');
  const [portion] = food.portions;
  const chip = screen.getByRole('button', {
    name: new RegExp(`^${portion?.names.en}.*${Math.round(portion?.grams ?? 0)} g$`),
  });
  fireEvent.click(chip);
  expect([chip, fists()].map((each) => each.getAttribute('aria-pressed'))).toEqual(['true', 'false']);
  fireEvent.change(field, { target: { value: '320' } });
  expect(fists().getAttribute('aria-pressed')).toBe('true');
});

function Picker({ food }: { readonly food: Parameters<typeof PortionPicker>[0]['food'] }) {
  const [grams, setGrams] = useState('');
  return <PortionPicker food={food} grams={grams} onChange={setGrams} sex="male" />;
}

const DAY: CalorieHeroProps = {
  eaten: 700,
  target: 2000,
  macros: { proteinG: 100, carbG: 101, fatG: 10 },
  targets: { proteinG: 100, carbG: 100, fatG: 0 },
  complete: { energyKcal: true, proteinG: true, carbG: true, fatG: false },
  onWhy: nothing,
};

it('says what is left, what is over, and what is only known in part', () => {
  const { unmount } = renderWith({ locale: 'en' }, <CalorieHero {...DAY} />);
  const spoken = () => screen.getAllByRole('img').map((view) => view.getAttribute('aria-label'));
  expect(spoken()).toEqual([
    '1,300 of 2,000 kcal left',
    'Protein: 100 of 100 grams',
    'Carbs: 101 of 100 grams, over target',
    'Fat: 10 of 0 grams',
  ]);
  expect(screen.getByText('≈10 / 0 g')).toBeDefined();
  unmount();
  const over = renderWith({ locale: 'en' }, <CalorieHero {...DAY} eaten={2300} />);
  expect(spoken()[0]).toBe('300 kcal over your target of 2,000');
  over.unmount();
  // Calories alone tell nothing of the protein.
  const unknown = renderWith(
    { locale: 'en' },
    <CalorieHero
      {...DAY}
      macros={{ ...DAY.macros, proteinG: null }}
      complete={{ ...DAY.complete, proteinG: false }}
    />,
  );
  expect(spoken()[1]).toBe('Protein: Not enough data');
  expect(screen.getByText('— / 100 g')).toBeDefined();
  unknown.unmount();
  // What is left fits the 368 and 1530 that stand beside it.
  renderWith({ locale: 'en' }, <CalorieHero {...DAY} eaten={367.5} target={1530.4} />);
  expect(spoken()[0]).toBe('1,162 of 1,530 kcal left');
});
