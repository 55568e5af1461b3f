// @vitest-environment jsdom
import { cleanup, render, renderHook, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { services } from '../../store/services';
import { renderWith } from '../testing';
import { setGuide } from './guide';
import { KivoFace } from './KivoFace';
import { LevelAvatar } from './LevelAvatar';
import { MenuCard } from './MenuCard';
import { MenuRow } from './MenuRow';
import { useReplayTour } from './use-replay-tour';

const navigate = vi.hoisted(() => vi.fn());
vi.mock('expo-router', () => ({ router: { navigate } }));

const track = vi.spyOn(services, 'track');

beforeEach(() => vi.clearAllMocks());
afterEach(cleanup);

it('a menu row speaks all that it shows, and is a button only when it leads somewhere', () => {
  renderWith({ locale: 'en' }, <MenuRow title="Language" value="English" onPress={() => {}} />);
  expect(screen.getByRole('button', { name: 'Language، English' })).toBeTruthy();
  cleanup();
  renderWith({ locale: 'en' }, <MenuRow title="Language" testID="row" />);
  expect(screen.getByTestId('row')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

it('a menu card draws lines only between the rows that are there', () => {
  renderWith(
    { locale: 'en' },
    <MenuCard testID="card">
      {null}
      <Text>One</Text>
      {false}
      <Text>Two</Text>
    </MenuCard>,
  );
  expect(Array.from(screen.getByTestId('card').children, (child) => child.textContent)).toEqual([
    'One',
    '',
    'Two',
  ]);
});

it.each([
  [1.4, 1],
  [0.5, 0.5],
  [Number.NaN, undefined],
])('a level of %d fills %s of the ring', (progress, share) => {
  const { container } = render(<LevelAvatar initials="MH" progress={progress} size={105} label="Level 4" />);
  const [, arc] = container.querySelectorAll('circle');
  const dashes = arc?.getAttribute('stroke-dasharray')?.split(',').map(Number);
  expect(dashes?.[0]).toEqual(share && expect.closeTo(100 * Math.PI * share));
});

describe('the guide', () => {
  const restartTour = vi.fn<(startedAtUtc: string) => Promise<void>>();
  let isKivoOn = true;
  setGuide({
    useKivoOn: () => isKivoOn,
    MascotAvatar,
    useRestartTour: () => restartTour,
  });

  it('lends its face while the persona is on', () => {
    render(<KivoFace size={40} />);
    expect(screen.getByText('40')).toBeTruthy();
    cleanup();
    isKivoOn = false;
    render(<KivoFace size={40} />);
    expect(screen.queryByText('40')).toBeNull();
  });

  it('shows its tour again from the home screen, once that is saved', async () => {
    const { current: replay } = renderHook(useReplayTour).result;
    restartTour.mockRejectedValueOnce(new Error('Disk full'));
    await replay('/settings');
    expect(navigate).not.toHaveBeenCalled();

    restartTour.mockResolvedValueOnce();
    await replay('/settings');
    expect(navigate).toHaveBeenCalledExactlyOnceWith('/');
    expect(track).toHaveBeenCalledWith('ui_action', { control: 'tour_replay', route: '/settings' });
  });
});

function MascotAvatar({ size }: { readonly size: number }) {
  return <Text>{size}</Text>;
}
