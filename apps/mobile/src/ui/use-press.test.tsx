// @vitest-environment jsdom
import { cleanup, createEvent, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Button } from './controls/Button';
import { Pressable } from './controls/Pressable';
import { renderWith } from './testing';

let place = 0;
beforeEach(() => {
  place = Math.random() * 1e6;
});
afterEach(cleanup);

/** A finger touches a place, so many milliseconds after the first one; a busy page may hear of it later. */
function tap(atMs: number, besides = 0): void {
  const button = screen.getByRole('button');
  const click = createEvent.click(button, { clientX: place + besides, clientY: place });
  Object.defineProperty(click, 'timeStamp', { value: 10_000 + atMs });
  fireEvent(button, click);
}

it.each([0, 150, 500])(
  'takes a double tap for one, also where another button has come up: %i ms',
  (apartMs) => {
    const press = vi.fn();
    renderWith({ locale: 'en' }, <Steps onPress={press} />);
    tap(0);
    tap(apartMs);
    expect(press).toHaveBeenCalledTimes(1);
    tap(1000);
    tap(1100, 100);
    // Keys and screen readers touch no place.
    fireEvent.click(screen.getByRole('button'));
    fireEvent.click(screen.getByRole('button'));
    expect(press).toHaveBeenCalledTimes(5);
  },
);

it('counts each tap where quick ones are meant, but for what has just come up under the thumb', () => {
  const press = vi.fn();
  const { unmount } = renderWith({ locale: 'en' }, <Button title="Type" onPress={press} />);
  tap(0);
  unmount();
  renderWith(
    { locale: 'en' },
    <Pressable everyTap role="button" onPress={press}>
      <Text>5</Text>
    </Pressable>,
  );
  tap(100);
  expect(press).toHaveBeenCalledTimes(1);
  // By now the digit has been seen, and is meant.
  for (const atMs of [450, 550, 650]) tap(atMs);
  expect(press).toHaveBeenCalledTimes(4);
});

it('does nothing more until the page shows what a slow act did, nor in the moment after it', async () => {
  let end = () => {};
  const save = vi.fn(() => new Promise<void>((resolve) => (end = resolve)));
  renderWith({ locale: 'en' }, <Button title="Save" onPress={save} />);
  const button = screen.getByRole('button');
  tap(0);
  tap(900);
  fireEvent.click(button);
  expect(save).toHaveBeenCalledTimes(1);
  expect(button.getAttribute('aria-busy')).toBe('true');
  end();
  await vi.waitFor(() => expect(button.getAttribute('aria-busy')).toBe('false'));
  tap(1100);
  expect(save).toHaveBeenCalledTimes(1);
  fireEvent.click(button);
  expect(save).toHaveBeenCalledTimes(2);
});

/** Each press brings another button to the same place. */
function Steps({ onPress }: { readonly onPress: () => void }) {
  const [step, setStep] = useState(1);
  const next = () => {
    onPress();
    setStep(step + 1);
  };
  return <Button key={step} title={`Next ${step}`} onPress={next} />;
}
