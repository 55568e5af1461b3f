import type { LocalizedText } from '@velmo/contracts';
import { localized } from '@velmo/localisation';
import { mediaFiles } from '../device/media-files';
import { isFull, OpenElsewhereError } from '../device/sqlite';
import { withinTime } from '../domain/basics/within-time';
import type { AppState } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { attempt } from './attempt';
import { loadRepaired } from './load-repaired';
import { ImpossibleAmountError } from './refuse-impossible';
import { services } from './services';
import { resetStorage, saveState } from './storage';
import { createUpdateQueue, type Update } from './update-queue';

/** What the screens see. */
export type StoreView = {
  readonly state: AppState;
  /** The saved state is loaded. */
  readonly ready: boolean;
  /** What Home needs of it is. After years it is shown while the rest is being read. */
  readonly isOpen?: boolean;
  readonly error: string | null;
  /** The saved data is open in another tab of the browser, and can't be loaded in this one. */
  readonly isElsewhere?: boolean;
};

export type Store = {
  readonly view: () => StoreView;
  /** Calls the listener after each change of the view; gives what ends that. */
  readonly subscribe: (listener: () => void) => () => void;
  readonly update: Update;
  /** Loads the saved state. It may be called again after a failure; once the store is ready it does nothing. */
  readonly load: () => Promise<void>;
  readonly clearError: () => void;
  /** Forgets everything and starts afresh. The first steps clear what lies outside of the database. */
  readonly reset: (clearOthers: (state: AppState) => Promise<void>) => Promise<void>;
};

const LOAD_FAILURE = {
  ar: 'مقدرناش نفتح بياناتك. جرّب تاني، وبياناتك هتفضل زي ما هي.',
  en: "We couldn't open your data, but nothing in it has changed. Try again.",
};
const NO_SPACE_TO_LOAD = {
  ar: 'مفيش مساحة كفاية على الموبايل عشان نفتح بياناتك. فضّي شوية مساحة وجرّب تاني، وبياناتك هتفضل زي ما هي.',
  en: 'Your phone is too full to open your data. Free up some space and try again. Your data stays as it is.',
};
const OPEN_ELSEWHERE = {
  ar: 'التطبيق مفتوح في تاب تانية. اقفلها وجرّب تاني.',
  en: 'The app is open in another tab. Close that tab and try again.',
};

/** Opening needs some room beside the data itself. Without it, SQLite mostly tells of a file that it can't open. */
const LEAST_FREE_BYTES = 1_000_000;

const NOT_LOADED = 'The saved data is not loaded yet';

/** Whatever lies outside of the database has this long to be cleared: until then no change is taken. */
const CLEARING_MS = 10_000;

/** The app's one state: shown only as it is saved. */
export function createStore(): Store {
  let view: StoreView = { state: initialState(), ready: false, error: null };
  let loading: Promise<void> | undefined;
  const listeners = new Set<() => void>();

  const show = (change: Partial<StoreView>) => {
    view = { ...view, ...change };
    for (const listener of listeners) onItsOwn(listener);
  };
  const publish = (state: AppState, change: Partial<StoreView> = {}) => {
    onItsOwn(() => services.setAuthOwnerConstraint?.(state.cloudOwnerId));
    if (state !== view.state || Object.keys(change).length > 0) show({ state, ...change });
  };

  async function load(): Promise<void> {
    // Views ask for pictures and for today's plan while they are drawn, so these must be known by then.
    const others = Promise.all([
      attempt('media_files', mediaFiles.open),
      attempt('plans', () => services.loadPlans()),
    ]);
    const state = await loadRepaired(view.state, async (first) => {
      await others;
      publish(first, { isOpen: true, error: null });
    });
    await others;
    publish(state, { isOpen: true, ready: true, error: null });
  }

  const queue = createUpdateQueue({
    loaded: async () => {
      await loading;
      if (!view.ready) throw new Error(NOT_LOADED);
    },
    state: () => view.state,
    save: saveState,
    publish,
    onFailure: (error) => show({ error: saveFailure(error, view.state) }),
  });

  return {
    view: () => view,
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    // What is there before the load isn't the user's data, and saving it would replace theirs.
    update: (...change) => (view.isOpen ? queue.update(...change) : Promise.reject(new Error(NOT_LOADED))),
    load: () => {
      if (view.ready) return Promise.resolve();
      loading ??= load()
        .catch((error) => {
          const isElsewhere = error instanceof OpenElsewhereError;
          const text = isElsewhere ? OPEN_ELSEWHERE : loadFailure(error);
          show({ isOpen: false, error: inBothLanguages(text, view.state), isElsewhere });
        })
        .finally(() => {
          loading = undefined;
        });
      return loading;
    },
    clearError: () => show({ error: null }),
    reset: async (clearOthers) => {
      await queue.replaceState(async () => {
        await loading;
        await withinTime(clearOthers(view.state), CLEARING_MS);
        const state = initialState();
        await resetStorage(state);
        return state;
      });
      show({ isOpen: true, ready: true, error: null });
    },
  };
}

/** A listener's fault is its own: the store goes on, and the console tells of it. */
function onItsOwn(task: () => void): void {
  try {
    task();
  } catch (error) {
    console.error(error);
  }
}

function loadFailure(error: unknown): LocalizedText {
  const freeBytes = mediaFiles.freeSpace() ?? Number.POSITIVE_INFINITY;
  return isFull(error) || freeBytes < LEAST_FREE_BYTES ? NO_SPACE_TO_LOAD : LOAD_FAILURE;
}

/**
 * The chosen language is saved in the very data that doesn't open, so only the phone tells which Arabic is read. The marks
 * keep the English left to right.
 */
const inBothLanguages = ({ ar, en }: LocalizedText, { locale }: AppState): string =>
  `${localized(ar, en, locale === 'ar' ? 'ar' : 'ar-EG')} / \u2066${en}\u2069`;

const NO_SPACE = {
  ar: 'التعديل ما اتحفظش: المساحة على الموبايل خلصت. فضّي شوية مساحة وجرّب تاني.',
  en: "Couldn't save the change: your phone is full. Free up some space and try again.",
};
const RETRY = { ar: 'التعديل ما اتحفظش. جرّب تاني.', en: "Couldn't save the change. Try again." };

function saveFailure(error: unknown, { locale }: AppState): string {
  const { ar, en } = error instanceof ImpossibleAmountError ? error.text : isFull(error) ? NO_SPACE : RETRY;
  return localized(ar, en, locale);
}
