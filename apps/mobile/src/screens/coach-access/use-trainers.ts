/*
 * Loads the user's trainer links and suggestions, and carries out what the user does with them.
 * Actions go through one shared runner, which gives the busy flag and the notice, each notice
 * filed under a place on the screen. A successful action loads the access again instead of
 * patching it, so the page shows what the service holds. Accepting a suggestion also changes the
 * profile on the phone and leaves an undo record, kept both in React state and in a map that
 * outlives the screen.
 */
import { COACH_SCOPE_KEYS, type CoachScopes, type LocalizedText } from '@velmo/contracts';
import { useCallback, useState } from 'react';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import {
  applyCoachSuggestion,
  type CoachSuggestionUndo,
  undoCoachSuggestion,
} from '../../domain/cloud/trainer/apply-suggestion';
import type {
  CoachAccess,
  CoachLink,
  CoachSuggestionEntry,
  FoundCoach,
} from '../../domain/cloud/trainer/coach-access';
import { changesProgram, coachSuggestionPlan } from '../../domain/cloud/trainer/suggestion-plan';
import { useAppActions } from '../../store/app-context';
import { coachAccess, coachSummaries } from '../../store/cloud';
import { useWhileShown } from '../../store/visibility';
import { TOP, type Told } from '../../ui/cloud/use-task';
import { useTrainerRequests } from '../../ui/cloud/use-trainer-requests';
import { useLocaleText } from '../../ui/guide/use-locale-text';
import { track } from '../../ui/telemetry';

/** Where the notices about a new trainer stand. */
export const ADDING = 'adding';

/** By account, how to take back the last suggestion that changed the program, for as long as the app runs. */
const undoRecords = new Map<string, CoachSuggestionUndo>();

/**
 * Taken from the hook's return value, so the components follow whatever it hands out.
 */
export type Trainers = ReturnType<typeof useTrainers>;

/** The trainers whom the user has let in, and what they suggest. */
export function useTrainers(ownerId: string) {
  const shown = useLocaleText();
  const { current, update } = useAppActions();
  const { busy, told, tell: setTold, run } = useTrainerRequests(FAILURES);
  /** Undefined until it is known; with the moment by which the suggestions are judged. */
  const [loaded, setLoaded] = useState<{ readonly access: CoachAccess; readonly now: string }>();
  // Read from the map when the screen mounts, so the undo is still offered after the screen was
  // closed and opened again.
  const [undoRecord, setUndoRecord] = useState(() => undoRecords.get(ownerId));

  const tell = (place: string, tone: Told['tone'], message: LocalizedText) =>
    setTold({ place, tone, text: shown(message) });

  // Lets errors through, as the callers differ: load leaves them to run, while reloadAndTell
  // ignores them. A failed fetch leaves the page with what it had.
  const reload = useCallback(async () => {
    const access = await coachAccess.fetchCoachAccess(ownerId);
    coachSummaries.rememberCoachLinks(ownerId, access.links);
    // Access and moment are set together, so the cards judge suggestions by the time at which they
    // were fetched.
    setLoaded({ access, now: new Date().toISOString() });
  }, [ownerId]);
  // Kept steady between renders, because a new load gives the effect below a new callback.
  const load = useCallback(() => run(TOP, reload), [run, reload]);
  useWhileShown(
    useCallback(() => {
      load();
      return () => {};
    }, [load]),
  );

  /** The change itself is done: that is what the user hears, also when the page can't be brought up to date. */
  async function reloadAndTell(message: LocalizedText): Promise<void> {
    // The action has already succeeded on the service. Reporting a failed reload as an error would
    // invite the user to do it twice.
    await reload().catch(() => undefined);
    tell(TOP, 'success', message);
  }

  /** For what the page shows: another phone, or the trainer, may have taken it away since. */
  const runOnShown = (place: string, request: () => Promise<void>) =>
    run(place, async () => {
      try {
        await request();
      } catch (error) {
        // Caught before run sees it, because the text for NOT_FOUND in FAILURES speaks of an
        // invite code, which would be wrong for a link or suggestion that has gone.
        if (!(error instanceof ApiClientError) || error.code !== 'NOT_FOUND') throw error;
        await reload();
        // Told at the top, since the card that the request came from may have vanished with the
        // reload. If the reload itself fails, run gets that error and this notice isn't given.
        tell(TOP, 'info', CHANGED_MEANWHILE);
      }
    });

  // Map and state change together: the state redraws the undo button, the map keeps the record for
  // the next mount.
  function keepUndo(record: CoachSuggestionUndo | undefined): void {
    if (record) undoRecords.set(ownerId, record);
    else undoRecords.delete(ownerId);
    setUndoRecord(record);
  }

  return {
    busy,
    told,
    access: loaded?.access,
    suggestionsJudgedAt: loaded?.now ?? '',
    canUndo: undoRecord !== undefined,
    load,

    /** Says what is missing before a new trainer can be asked for. */
    refuseToAdd: (reason: string) => setTold({ place: ADDING, tone: 'error', text: reason }),

    // A failed lookup never reaches onFound, so the caller hears of a trainer only when there is
    // one.
    lookUp: (code: string, onFound: (coach: FoundCoach) => void) =>
      run(ADDING, async () => onFound(await coachAccess.lookupCoach(ownerId, code))),

    join: (code: string, scopes: CoachScopes, displayName: string, onJoined: () => void) =>
      run(ADDING, async () => {
        await coachAccess.joinCoach(ownerId, code, scopes, displayName);
        track('coach_access_action', { action: 'joined', scopes: countOf(scopes) });
        // Runs once the join has succeeded and before the reload, so the form can close even if
        // the reload fails.
        onJoined();
        await reloadAndTell(JOINED);
      }),

    setScopes: ({ coachId, scopes: before }: CoachLink, scopes: CoachScopes) =>
      runOnShown(coachId, async () => {
        // Refused here without a request. The scopes on the page stay as they are, so the last
        // switch remains on.
        if (countOf(scopes) === 0) return tell(coachId, 'info', ONE_STAYS);
        await coachAccess.updateCoachScopes(ownerId, coachId, scopes);
        // Follows the update, so a failed request leaves the remembered summary alone.
        coachSummaries.forgetCoachSummary(ownerId, coachId);
        // The switches change one scope at a time, so the counts always differ: from workouts
        // alone to workouts and care mode is 2 against 1, hence 'scope_added'.
        const action = countOf(scopes) > countOf(before) ? 'scope_added' : 'scope_removed';
        track('coach_access_action', { action, scopes: countOf(scopes) });
        await reload();
      }),

    revoke: ({ coachId }: CoachLink) =>
      run(coachId, async () => {
        await coachAccess.revokeCoach(ownerId, coachId);
        coachSummaries.forgetCoachSummary(ownerId, coachId);
        track('coach_access_action', { action: 'revoked' });
        await reloadAndTell(REVOKED);
      }),

    /** Makes the suggested change; of a note the trainer hears that it was read. */
    accept: ({ id, suggestion }: CoachSuggestionEntry) =>
      runOnShown(id, async () => {
        const now = new Date().toISOString();
        // Planned anew, because the plan on the card dates from the last load and the profile may
        // have changed since.
        const plan = coachSuggestionPlan(suggestion, current().profile, now);
        const isChange = changesProgram(plan);
        // A trial run whose result is dropped. A suggestion that no longer fits is refused before
        // the trainer is told that it was accepted.
        if (isChange && !applyCoachSuggestion(current().profile, plan, now).ok)
          return tell(id, 'error', STALE);
        // Comes before the change on the phone, so a failed request leaves the program as it was.
        await coachAccess.respondToCoachSuggestion(ownerId, id, true);
        if (isChange) {
          let undo: CoachSuggestionUndo | undefined;
          await update((state) => {
            // The profile may have changed while the request was under way, so plan and change are
            // made from the state being updated. A result that doesn't fit throws, and neither the
            // undo record nor the success notice follows.
            const latest = coachSuggestionPlan(suggestion, state.profile, now);
            const applied = applyCoachSuggestion(state.profile, latest, now);
            if (!applied.ok) throw new Error('The program has changed since the suggestion was judged');
            undo = applied.undo;
            return { ...state, profile: applied.profile };
          });
          // Replaces the record of an earlier suggestion, so just the latest change can be taken
          // back.
          keepUndo(undo);
        }
        track('coach_access_action', { action: isChange ? 'suggestion_applied' : 'suggestion_acknowledged' });
        await reloadAndTell(isChange ? APPLIED : NOTE_READ);
      }),

    decline: ({ id }: CoachSuggestionEntry) =>
      runOnShown(id, async () => {
        await coachAccess.respondToCoachSuggestion(ownerId, id, false);
        track('coach_access_action', { action: 'suggestion_declined' });
        await reload();
      }),

    /** Takes the last applied suggestion back, on this phone alone. */
    async undo(): Promise<void> {
      if (!undoRecord) return;
      // Answers at once when the settings have moved on. The same test is repeated inside the
      // update, where the profile is the one that will be replaced.
      if (!undoCoachSuggestion(current().profile, undoRecord)) return tell(TOP, 'error', CHANGED_SINCE);
      try {
        await update((state) => {
          const profile = undoCoachSuggestion(state.profile, undoRecord);
          if (!profile) throw new Error('The settings have changed since the suggestion was applied');
          return { ...state, profile };
        });
      } catch {
        return tell(TOP, 'error', CHANGED_SINCE);
      }
      // Dropped only after the update went through; after a refusal the user can restore the
      // settings and try again.
      keepUndo(undefined);
      track('coach_access_action', { action: 'suggestion_undone' });
      tell(TOP, 'success', UNDONE);
    },
  };
}

/**
 * Counts over the keys of the contract, so other properties of the object wouldn't be counted.
 */
const countOf = (scopes: CoachScopes): number => COACH_SCOPE_KEYS.filter((key) => scopes[key]).length;

/**
 * Texts by error code, given to the request runner at the top of the hook.
 */
const FAILURES: Readonly<Record<string, LocalizedText>> = {
  NOT_FOUND: {
    ar: 'الكود ده مش شغّال. اتأكد منه مع مدربك.',
    en: "That code isn't active. Check it with your trainer.",
  },
  LIMIT_REACHED: {
    ar: 'عندك ٣ مدربين، وده أقصى عدد. وقّف المشاركة مع واحد عشان تضيف غيره.',
    en: 'You already have 3 trainers, which is the limit. Stop sharing with one to add another.',
  },
  RATE_LIMITED: { ar: 'محاولات كتير. جرّب بعد شوية.', en: 'Too many tries. Try again in a little while.' },
};

const JOINED: LocalizedText = {
  ar: 'تمام. مدربك هيشوف اللي اخترته بس، وتقدر توقّف المشاركة في أي وقت.',
  en: 'Done. Your trainer sees only what you chose, and you can stop sharing any time.',
};
/**
 * Quotes the title of the button in the trainer's card, so the two have to change together, in
 * both languages.
 */
const ONE_STAYS: LocalizedText = {
  ar: 'لازم تشارك حاجة واحدة على الأقل. لو مش عايز تشارك خالص، دوس «وقّف المشاركة وامسح الملخص».',
  en: 'Share at least one thing. To stop completely, tap “Stop sharing and delete the summary”.',
};
const REVOKED: LocalizedText = {
  ar: 'وقّفنا المشاركة ومسحنا الملخص اللي كان عند مدربك.',
  en: "Sharing is off, and we've deleted the summary your trainer had.",
};
const CHANGED_MEANWHILE: LocalizedText = {
  ar: 'فيه حاجة اتغيّرت هنا بعد ما فتحت الصفحة، فحدّثناها.',
  en: 'Something here has changed since you opened this page, so we updated it.',
};
const STALE: LocalizedText = {
  ar: 'الاقتراح ده ما بقاش مناسب لبرنامجك. اطلب من مدربك اقتراح جديد.',
  en: "This suggestion doesn't fit your program any more. Ask your trainer for a new one.",
};
const APPLIED: LocalizedText = {
  ar: 'التعديل اتطبّق على برنامجك. تقدر تتراجع.',
  en: 'The change is in your program now. You can undo it.',
};
const NOTE_READ: LocalizedText = {
  ar: 'المدرب هيعرف إنك شفت الملاحظة.',
  en: "Your trainer will see that you've read the note.",
};
const UNDONE: LocalizedText = {
  ar: 'الإعدادات اللي اتغيّرت رجعت زي ما كانت.',
  en: 'Your settings are back to what they were.',
};
const CHANGED_SINCE: LocalizedText = {
  ar: 'الإعدادات دي اتغيّرت بعد الاقتراح، فمش هينفع نرجع فيه. عدّلها من «البرنامج والأيام».',
  en: "Those settings have changed since the suggestion, so we can't undo it. Change them under “Program & schedule”.",
};
