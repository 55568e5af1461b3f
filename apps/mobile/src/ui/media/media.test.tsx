// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterAll, afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { removeDatabases } from '../../device/database.testing';
import { removeDocuments } from '../../device/files.testing';
import { startMediaHost } from '../../domain/training/media/media-host.testing';

// Other tests run as if the user wanted no motion.
vi.mock('../use-reduced-motion', () => ({ useReducedMotion: () => false }));

// The app reads the host's address as it starts.
const host = await startMediaHost();
// Must come before the imports below, which load the modules that read the address.
vi.stubEnv('EXPO_PUBLIC_MEDIA_BASE_URL', host.url);
/**
 * Imported dynamically because static imports run before the rest of the module, and so before the
 * address is set.
 */
const { clearDownloadedMedia, currentConnection, mediaPrefsSnapshot, syncMedia } = await import(
  '../../domain/training/media/media-store'
);
const { noteUpcomingPlans } = await import('../../domain/training/media/noted-plans');
const { AppProvider } = await import('../../store/AppProvider');
const { useApp } = await import('../../store/app-context');
const { closeStorage } = await import('../../store/storage');
const { renderWith } = await import('../testing');
const { ExerciseMedia } = await import('./ExerciseMedia');
const { useMediaSize } = await import('./use-media-size');
const { WeekMediaDownload } = await import('./WeekMediaDownload');
const { WeekMediaSuggestion } = await import('./WeekMediaSuggestion');

/**
 * The four kinds of exercise that the tests tell apart: one with a clip to download, one with a
 * licensed pair of pictures, one that borrows a relative's picture, and one with no picture.
 */
const CLIP = 'ab_wheel_rollout';
const PAIR = 'everkinetic_42';
const RELATIVE = 'wger_71';
const NOTHING = 'wger_623';

// Returns the promise, so each test begins with the connection already known. Tests about mobile
// data connect again themselves.
beforeEach(() => connect('wifi'));
// The views go first, so none of them reacts while the data beneath is removed. The storage is
// closed before its databases are deleted, and the host forgets its cuts and requests last.
afterEach(async () => {
  cleanup();
  await clearDownloadedMedia();
  await closeStorage();
  removeDatabases();
  removeDocuments();
  host.reset();
});
afterAll(() => host.stop());

async function connect(type: 'wifi' | 'cellular', saveData = false): Promise<void> {
  const connection = Object.assign(new EventTarget(), { type, saveData });
  Object.defineProperty(navigator, 'connection', { value: connection, configurable: true });
  await currentConnection();
}

const show = (view: ReactNode) => renderWith({ locale: 'en' }, view);

describe('a picture', () => {
  it.each([
    [CLIP, /thumbs\/ab_wheel_rollout/],
    [PAIR, /licensed\/everkinetic_\d+_small/],
  ])('of %s is one element in a list, named after the exercise', async (id, file) => {
    show(<ExerciseMedia thumbnail exerciseId={id} />);
    const picture = screen.getByTestId(`exercise-media-${id}`);
    // The width is that of a row in MEDIA_THUMB, used here without giving a size.
    expect([picture.tagName, picture.getAttribute('src'), picture.style.width]).toEqual([
      'IMG',
      expect.stringMatching(file),
      '56px',
    ]);
    expect(picture.getAttribute('alt')).not.toBe('');
  });

  it('that lacks is told of on a page, and a sign stands for it', async () => {
    show(<ExerciseMedia exerciseId={NOTHING} />);
    screen.getByText("There's no picture of this exercise yet.");
    show(<ExerciseMedia variant="card" exerciseId="unknown" />);
    // An id outside the catalogue must not throw; its card simply holds no elements.
    expect(screen.getByTestId('exercise-media-unknown').childElementCount).toBe(0);
  });

  it('of a relative says so, with its credit', async () => {
    show(<ExerciseMedia exerciseId={RELATIVE} />);
    screen.getByText('This shows a similar exercise; the equipment may differ.');
    // The link's spoken name ends in a fixed phrase, while its visible text carries the work, the
    // maker and the licence.
    const credit = screen.getByRole('link', { name: /, source and licence$/ });
    expect(credit.textContent).toMatch(/Leg Extensions.*Everkinetic.*CC-BY-SA/);
  });
});

describe('a clip', () => {
  it('comes by itself on Wi-Fi, plays, and starts anew after a pause', async () => {
    show(<ExerciseMedia exerciseId={CLIP} />);
    // Checked without waiting, while the download can't have ended yet.
    screen.getByText(/^The video is still downloading/);
    await screen.findByText('Animated illustration · Velmo');
    expect(document.querySelector('video')?.src).toMatch(/ab_wheel_rollout/);

    fireEvent.click(screen.getByRole('button', { name: 'Pause demonstration' }));
    // A pause takes the video element away instead of halting it, which is why playing again
    // starts from the beginning.
    expect(document.querySelector('video')).toBeNull();
    fireEvent.click(screen.getByRole('button', { name: 'Play demonstration' }));
    // The error goes to the element made by the second play, not to the one that the pause
    // removed.
    fireEvent.error(document.querySelector('video') as HTMLVideoElement);
    screen.getByText(/^The video won't play/);
    // Nothing is left to press: playing again or pausing makes no sense for a clip that the player
    // can't show.
    expect(screen.queryByRole('button')).toBeNull();
  });

  it.each([
    [false, /^On mobile data, videos load/],
    [true, /^Data Saver is on/],
  ])('waits for a tap on mobile data, with data saver: %s', async (saveData, note) => {
    await connect('cellular', saveData);
    show(<ExerciseMedia exerciseId={CLIP} />);
    screen.getByText(note);
    // The note alone isn't enough: no byte may be asked of the host before the tap.
    expect(host.requests).toEqual([]);
    fireEvent.click(screen.getByRole('button', { name: 'Play video (0.1 MB)' }));
    await waitFor(() => expect(document.querySelector('video')).not.toBeNull());
  });

  it('that fails can be tried again', async () => {
    host.cut(() => true);
    show(<ExerciseMedia exerciseId={CLIP} />);
    const again = await screen.findByRole('button', { name: 'Try again' });
    // One request when the button appears shows that the failed clip isn't fetched over and over
    // by itself.
    expect(host.requests).toHaveLength(1);
    // The host answers again before the tap, so the second attempt can succeed.
    host.cut(() => false);
    fireEvent.click(again);
    await waitFor(() => expect(document.querySelector('video')).not.toBeNull());
  });
});

describe("the week's clips", () => {
  // Holds no more of a plan than these tests need, hence the casts to never where it is used.
  const plan = { blocks: [{ exerciseId: CLIP }, { exerciseId: PAIR }] };

  /** Opens a view over an app without data. */
  async function open(view: ReactNode) {
    let app: ReturnType<typeof useApp> | undefined;
    // Called in each drawing, so the variable follows the latest app and the function returned at
    // the end reads the present state, not that of the opening.
    const keep = (drawn: typeof app) => {
      app = drawn;
    };
    render(<Opened onDraw={keep}>{view}</Opened>, { wrapper: AppProvider });
    // The view isn't drawn before the app is ready, so queries made earlier would find nothing.
    await waitFor(() => expect(app?.ready).toBe(true));
    // The texts that the tests look for are English, and an app without data needs to be told so.
    await act(async () => app?.update((state) => ({ ...state, locale: 'en', languageTag: 'en' })));
    return () => app?.state;
  }

  it('wait for Wi-Fi unless mobile data is allowed, and end on the phone', async () => {
    await connect('cellular');
    // Made once outside the view, as the card asks for the same list until it changes.
    const plans = [plan] as never;
    await open(<WeekMediaDownload plans={plans} />);
    // The plan has two exercises but the count is 1: the one with the licensed pair has no clip to
    // download.
    screen.getByText(/^1 exercise • 0\.1 MB • /);
    fireEvent.click(screen.getByRole('button', { name: "Download when I'm on Wi-Fi" }));
    await screen.findByText(/^Waiting for Wi-Fi/);
    // Allowing mobile data is enough to set the waiting download going; no second press follows.
    fireEvent.click(screen.getByRole('switch', { name: 'Use mobile data' }));
    await screen.findByText('The video of one exercise is ready to play offline.');
  });

  it('are suggested once, and only when what comes by itself has come', async () => {
    // Failing just the clips leaves something to suggest after the prefetch has settled.
    host.cut((path) => path.includes('clips'));
    noteUpcomingPlans([plan as never]);
    const state = await open(<WeekMediaSuggestion />);
    // Nothing yet, though a clip is lacking: the prefetch hasn't run, so it might still arrive by
    // itself.
    expect(screen.queryByTestId('week-media')).toBeNull();
    await act(() => syncMedia({ upcomingSpecs: [CLIP], prefs: mediaPrefsSnapshot() }));
    await screen.findByTestId('week-media');
    // The moment is saved as the suggestion appears, before the user has pressed anything.
    await waitFor(() => expect(state()?.mediaDownloads?.weekSuggestedAt).toBeDefined());
    host.cut(() => false);
    fireEvent.click(screen.getByRole('button', { name: 'Download' }));
    // The finished download calls onDone, which closes the suggestion instead of showing the ready
    // text.
    await waitFor(() => expect(screen.queryByTestId('week-media')).toBeNull());
  });
});

// Covers the least size shown, the change from one decimal to none at 10 MB, and both sides of the
// step to GB.
it.each([
  [0, '0.1 MB'],
  [4_560_000, '4.6 MB'],
  [12_350_000, '12 MB'],
  [999_600_000, '1,000 MB'],
  [1_000_000_000, '1 GB'],
  [1_230_000_000, '1.2 GB'],
])('%i bytes read %s', (bytes, text) => {
  show(<Size bytes={bytes} />);
  screen.getByText(text);
});

const Size = ({ bytes }: { readonly bytes: number }) => <p>{useMediaSize()(bytes)}</p>;

/**
 * Hands the app to the test in each drawing, also before it is ready, since the test waits for
 * that very change. The children come afterwards.
 */
function Opened({
  onDraw,
  children,
}: {
  readonly onDraw: (app: ReturnType<typeof useApp>) => void;
  readonly children: ReactNode;
}) {
  const app = useApp();
  onDraw(app);
  return app.ready && children;
}
