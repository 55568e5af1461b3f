import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DisplayContext, type DisplaySettings, useDisplayValue } from '../display/display-context';

export const button = (name: string | RegExp) => screen.getByRole<HTMLButtonElement>('button', { name });

export const press = (name: string | RegExp) => fireEvent.click(button(name));

/** As a finger does, which touches a place: a second tap there comes too soon to count. Each test has places of its own. */
export function tap(target: HTMLElement): void {
  const place = places.get(target) ?? Math.random() * 1e6;
  places.set(target, place);
  fireEvent.click(target, { clientX: place, clientY: place });
}

const places = new WeakMap<HTMLElement, number>();

/** For a button that comes with an answer, or with the next screen. */
export const pressOnceThere = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }));

/** Renders a part of the kit under the user's display settings. */
export function renderWith(settings: DisplaySettings, view: ReactNode) {
  return render(<Display settings={settings}>{view}</Display>);
}

function Display({
  settings,
  children,
}: {
  readonly settings: DisplaySettings;
  readonly children: ReactNode;
}) {
  return (
    <SafeAreaProvider initialMetrics={PHONE}>
      <DisplayContext value={useDisplayValue(settings, isExerciseName)}>{children}</DisplayContext>
    </SafeAreaProvider>
  );
}

const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 840 },
  insets: { top: 24, bottom: 16, left: 0, right: 0 },
};

const isExerciseName = () => false;
