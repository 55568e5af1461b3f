// @vitest-environment jsdom

import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { velmoThemes } from '../theme/palettes';
import { FoodIcon } from './FoodIcon';
import { foodBadgeTile } from './food-badge-tile';
import * as icons from './food-icons';

const drawn = vi.spyOn(icons, 'foodDrawing');

afterEach(cleanup);

const markup = (icon: React.ReactNode) => render(icon).container.innerHTML;

it.each([undefined, '', 'no_such_food', 'constructor'])('draws a plate for the id %j', (id) => {
  expect(markup(<FoodIcon id={id} />)).toBe(markup(<FoodIcon id="plate" />));
  expect(markup(<FoodIcon id={id} />)).not.toBe(markup(<FoodIcon id="apple" />));
});

it('fills the size asked for, and is silent', () => {
  const svg = (icon: React.ReactNode) => render(icon).container.querySelector('svg');
  const attributes = (icon: React.ReactNode) =>
    ['width', 'height', 'viewBox', 'aria-hidden'].map((name) => svg(icon)?.getAttribute(name));
  expect(attributes(<FoodIcon id="apple" />)).toEqual(['32', '32', '0 0 64 64', 'true']);
  expect(attributes(<FoodIcon id="apple" size={44} />)).toEqual(['44', '44', '0 0 64 64', 'true']);
});

it('softens corners, rounds lines, and turns shapes about their own centres', () => {
  const { container } = render(<FoodIcon id="icecream" />);
  const sprinkle = container.querySelector('rect');
  expect(sprinkle?.getAttribute('transform')).toBe('rotate(30 30 15.3)');
  expect(container.querySelector('[fill="none"]')?.getAttribute('stroke-linecap')).toBe('round');

  const { container: cheese } = render(<FoodIcon id="cheese" />);
  const top = cheese.querySelector('path[stroke-width="2"]');
  expect(top?.getAttribute('stroke')).toBe(top?.getAttribute('fill'));
});

it('draws no icon anew while somebody types above a list', () => {
  render(<Search />);
  drawn.mockClear();
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'fo' } });
  expect(screen.getByText('fo')).toBeDefined();
  expect(drawn).not.toHaveBeenCalled();
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'bigger' } });
  expect(drawn).toHaveBeenCalledTimes(1);
});

it('puts a ring around the light badge alone', () => {
  const { light, dark } = velmoThemes;
  expect(foodBadgeTile(light)).toEqual({
    backgroundColor: '#FFFFFF',
    borderWidth: 1.5,
    borderColor: '#D8D8CE',
  });
  expect(foodBadgeTile(dark)).toMatchObject({ backgroundColor: '#28322A', borderWidth: 0 });
});

/** The word "bigger" enlarges the first icon alone. */
function Search() {
  const [typed, setTyped] = useState('');
  return (
    <>
      <input value={typed} onChange={({ target }) => setTyped(target.value)} />
      <p>{typed}</p>
      <FoodIcon id="apple" size={typed === 'bigger' ? 44 : 32} />
      <FoodIcon id="koshari" />
      <FoodIcon id="beans" />
    </>
  );
}
