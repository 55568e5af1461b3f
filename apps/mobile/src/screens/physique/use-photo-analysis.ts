/*
 * Guards the analysis of photos with two consents, and sends the request while both hold.
 * `setAllowed` gives or withdraws the one stored in the app state, and asks for the account's when
 * that is still lacking. `ask` checks again right before sending, and drops an answer that is no
 * longer wanted. The two share `going`, through which a withdrawal stops a running request.
 */
import type { PhysiqueCheckRequest, PhysiqueCheckResult } from '@velmo/contracts';
import { useRef } from 'react';
import { analyzePhysique } from '../../domain/cloud/api/physique-analysis';
import { withPhotoAnalysis } from '../../domain/progress/physique/physique-changes';
import { mayAnalyzePhotos } from '../../domain/progress/physique/physique-checks';
import { useAppActions, useAppState } from '../../store/app-context';
import { api } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { useCloudConsent } from '../../store/use-cloud-consent';
import { isSaved } from '../../ui/plan/is-saved';

/** What the user allows of the analysis, and the way to it. It takes two consents: the account's, and the one given here. */
export function usePhotoAnalysis() {
  const { current, update } = useAppActions();
  const ownerId = useAccountId();
  const isAllowedHere = useAppState((state) => mayAnalyzePhotos(state, new Date().toISOString()));
  const consent = useCloudConsent('food_photo', ownerId);
  const { controller, snapshot } = consent;
  // A consent still under way doesn't count yet.
  const isGranted = snapshot.granted && !snapshot.pending;
  const going = useRef<AbortController>(undefined);

  const setAllowed = async (isAllowed: boolean): Promise<void> => {
    // Stops the request at once, before the withdrawal is even stored.
    if (!isAllowed) going.current?.abort();
    const now = isAllowed ? new Date().toISOString() : undefined;
    // Without a time the consent is taken back. The account's consent is left alone then, and is
    // asked for only after the one here was saved.
    const saved = await isSaved(update((state) => withPhotoAnalysis(state, now)));
    // What comes of it shows in the snapshot.
    if (saved && isAllowed && !isGranted) await controller?.setDesired(true).catch(() => undefined);
  };

  /** Undefined when the user has withdrawn a consent or left meanwhile. Fails with the request. */
  const ask = async (request: PhysiqueCheckRequest): Promise<PhysiqueCheckResult | undefined> => {
    // Reads the state of this moment, as the one from the last render may be out of date.
    if (!controller || !ownerId || !mayAnalyzePhotos(current(), new Date().toISOString())) return undefined;
    const ticket = controller.begin();
    const asked = new AbortController();
    // Joins both ways to stop into one signal: the ticket's own, and the abort in `setAllowed`.
    ticket.signal.addEventListener('abort', () => asked.abort());
    going.current = asked;
    const isWanted = () => ticket.isCurrent() && !asked.signal.aborted;
    try {
      const options = { signal: asked.signal, expectedOwnerId: ownerId };
      const result = await analyzePhysique(api.requestApi, request, options);
      return isWanted() ? result : undefined;
    } catch (error) {
      // An aborted request fails as well. That failure is expected and ends as undefined, while
      // others go on to the caller.
      if (isWanted()) throw error;
      return undefined;
    } finally {
      // Runs on every way out, so that no ticket stays open.
      ticket.finish();
    }
  };

  return {
    consent,
    isSignedIn: Boolean(ownerId),
    isOn: controller !== null && isGranted && isAllowedHere,
    setAllowed,
    ask,
  };
}
