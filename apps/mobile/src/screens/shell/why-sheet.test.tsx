// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, expect, it } from 'vitest';
import { Button } from '../../ui/controls/Button';
import { WhyLink } from '../../ui/guide/WhyLink';
import { WhySheet } from '../../ui/guide/WhySheet';
import { closeApp, openInApp, router } from '../testing';

afterEach(closeApp);

it('explains what the caller asked for at each opening, with figures for each tab', async () => {
  await openInApp(<Level />);
  const selected = () => screen.getByRole('tab', { selected: true }).textContent;
  fireEvent.click(screen.getByText('Open'));
  expect(selected()).toBe('🏆 Level');
  fireEvent.click(screen.getByText('🔥 Streak'));
  screen.getByText('Number of streak');
  fireEvent.click(screen.getByTestId('why-sheet.more'));
  expect(router.push).toHaveBeenCalledWith('/goals');
  fireEvent.click(screen.getByText('Open'));
  expect(selected()).toBe('🏆 Level');
});

it('leads to the coach, who is not asked again what was just explained', async () => {
  await openInApp(<WhyLink id="weight" sheet={{ title: 'Why 60 kg?' }} />);
  fireEvent.click(screen.getByTestId('why-link.weight'));
  fireEvent.click(screen.getByTestId('why-sheet.ask'));
  expect(router.push).toHaveBeenCalledWith('/coach');
});

function Level() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button title="Open" onPress={() => setIsOpen(true)} />
      <WhySheet
        visible={isOpen}
        id="level"
        tabs={['streak', 'gems', 'level']}
        numbers={(id) => [{ label: `Number of ${id}`, value: '7' }]}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
