/*
 * Turns a written request into a proposal, which changes nothing until apply saves it. A prompt is
 * first searched for a context such as pregnancy, which stops everything else until stopEstimates
 * or goOn. Otherwise the phone tries to read it by itself, and only what it can't read goes to the
 * cloud, which needs an account and consent. Both ways end in the same proposal of changes and
 * lines, or in a notice.
 */
import type { NutritionChange } from '@velmo/contracts';
import { toLocaleDigits } from '@velmo/localisation';
import { interpretNutritionRequest, resolveNutritionFormula, withoutKnownAvoidance } from '@velmo/nutrition';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { askNutritionCoach } from '../../../domain/cloud/api/nutrition-coach';
import type { ConsentTicket } from '../../../domain/cloud/consent/consent-lifecycle';
import { describeNutritionChanges } from '../../../domain/coach/actions/nutrition-lines';
import { foldMessage } from '../../../domain/coach/chat/fold-message';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { withNutritionChanges } from '../../../domain/nutrition/requested-changes';
import { newContextIn, withToldContexts } from '../../../domain/nutrition/targets/special-care';
import { paceText } from '../../../domain/person/body/weight-pace';
import type { AppState } from '../../../state/app-state';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { api } from '../../../store/cloud';
import { useAccountId } from '../../../store/use-account-id';
import { useCloudConsent } from '../../../store/use-cloud-consent';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';

/**
 * The changes are what gets applied, and the lines are what the user reads before agreeing, so the
 * two must be set together.
 */
type Proposal = { readonly changes: readonly NutritionChange[]; readonly lines: readonly string[] };

/** A request for another plan: what it would change, and the change itself once the user agrees. */
export function usePlanRequest(initialPrompt: string) {
  const { locale, text } = useDisplay();
  const { current, update } = useAppActions();
  const ownerId = useAccountId();
  const { controller, snapshot } = useCloudConsent('coach', ownerId);
  const [busy, setBusy] = useState(false);
  const [notice, setNotice] = useState('');

  const interpret = (prompt: string): Proposal | undefined => {
    const { preferences, formula } = settingsOf(current());
    const read = (said: string) =>
      interpretNutritionRequest(said, preferences, formula, (rate) => paceText(rate, current().unit));
    // "Mesh 3ayez beid": Arabic in Latin letters.
    const understood = read(prompt) ?? read(foldMessage(prompt));
    if (!understood) return undefined;
    // The lines are paired by position. Should an English line be missing, the Arabic one is
    // shown, so that no change goes unmentioned.
    const lines = understood.ar.map((ar, place) => text(ar, understood.en[place] ?? ar));
    return { changes: understood.changes, lines: lines.map((line) => toLocaleDigits(line, locale)) };
  };
  const contextIn = (prompt: string) => newContextIn(prompt, current(), new Date().toISOString());
  // Worked out once, on the first render. A later initialPrompt has no effect; new requests come
  // in through ask.
  const [told, setTold] = useState(() => contextIn(initialPrompt));
  // Relies on told from the line before: a prompt that reveals a special context gets no proposal,
  // even if it also asks for something readable.
  const [proposal, setProposal] = useState(() =>
    initialPrompt && !told ? interpret(initialPrompt) : undefined,
  );

  /** Whether the phone alone knows what is meant. */
  const understand = (prompt: string): boolean => {
    // Without a reading, the proposal and the notice stay as they are, and false lets the caller
    // try the cloud.
    const next = interpret(prompt);
    if (!next) return false;
    setProposal(next);
    setNotice('');
    trackRequest(prompt, next.changes.length, true);
    return true;
  };

  /** What an answer would really do. Its own words may leave out something that puts an allergy back on the plate. */
  const linesOf = (changes: readonly NutritionChange[]): string[] => {
    const { preferences } = settingsOf(current());
    // Each change is first measured against the current preferences, so the lines describe its
    // effect for this user.
    const effective = changes.map((change) => withoutKnownAvoidance(change, preferences));
    return describeNutritionChanges(effective, current().unit).map(({ ar, en }) =>
      toLocaleDigits(text(ar, en), locale),
    );
  };

  const askCloud = async (prompt: string) => {
    if (!ownerId) {
      return setNotice(
        text(
          'كيفو الذكي محتاج تسجيل دخول. الطلبات العادية شغّالة من غير حساب.',
          'Sign in to use Smart Kivo. Everyday requests work without an account.',
        ),
      );
    }
    // Consent must be granted and settled. While it is still pending, the prompt isn't sent.
    if (!controller || !snapshot.granted || snapshot.pending) {
      return setNotice(
        text(
          'عشان نبعت طلبك لمزوّد الـAI، وافق الأول من صفحة كيفو.',
          'To send your request to the AI provider, we first need your consent on the Kivo page.',
        ),
      );
    }
    setBusy(true);
    setNotice('');
    // Declared outside the try, so that finally can finish the ticket, and optional because begin
    // itself may throw.
    let ticket: ConsentTicket | undefined;
    try {
      ticket = controller.begin();
      const reply = await askNutritionCoach(api.requestApi, requestOf(current(), prompt), {
        signal: ticket.signal,
        expectedOwnerId: ownerId,
      });
      // The answer may arrive after the ticket has lost its force. It is then dropped without a
      // notice or a proposal, but finally still ends the busy state.
      if (!ticket.isCurrent()) return;
      trackRequest(prompt, reply.changes.length, false);
      const isUnclear = reply.needsClarification || reply.changes.length === 0;
      const message = toLocaleDigits(reply.message, locale);
      // An answer with a safety flag and clear changes shows both the notice and the proposal. One
      // without changes shows only the notice, and the earlier proposal stays.
      if (isUnclear || reply.safetyFlag !== 'none') setNotice(message);
      // The service's own message comes first, followed by the lines worked out here from the
      // changes.
      if (!isUnclear) setProposal({ changes: reply.changes, lines: [message, ...linesOf(reply.changes)] });
    } catch {
      setNotice(
        text(
          'كيفو الذكي مش متاح دلوقتي. جرّب الزراير السريعة.',
          "Smart Kivo isn't answering right now. Try the quick buttons.",
        ),
      );
    } finally {
      ticket?.finish();
      setBusy(false);
    }
  };

  const apply = async (): Promise<boolean> => {
    if (!proposal) return false;
    const now = new Date().toISOString();
    // The changes are applied to the state as it is at the update, not as it was when they were
    // proposed.
    const saved = await isSaved(update((state) => withNutritionChanges(state, proposal.changes, now)));
    // If it fails, the proposal stays on screen, so that the user can drop it or ask for something
    // else.
    if (saved) setProposal(undefined);
    setNotice(
      saved
        ? ''
        : text(
            'التعديل ده برا الحدود الآمنة. جرّب تعديل أصغر.',
            'That change is outside the safe limits. Try a smaller one.',
          ),
    );
    return saved;
  };

  // The cloud is asked only if understand returns false, so a request that the phone can read
  // never leaves it.
  const answer = (prompt: string) => void (understand(prompt) || askCloud(prompt));
  const ask = (prompt: string) => {
    const context = contextIn(prompt);
    setTold(context);
    if (!context) return answer(prompt);
    // A proposal from an earlier request must not stay open for applying beside the question about
    // the new context.
    setProposal(undefined);
    setNotice('');
  };

  /** Ends what the app worked out for somebody whom it knows better now. */
  const stopEstimates = async (): Promise<boolean> => {
    if (!told) return false;
    // told is cleared only after saving, so a failed attempt leaves the question on screen.
    const saved = await isSaved(update((state) => withToldContexts(state, [told])));
    if (saved) setTold(undefined);
    return saved;
  };

  return {
    busy,
    notice,
    lines: proposal?.lines,
    // Reads on the phone only, and its result isn't passed on, so a prompt that isn't understood
    // goes nowhere.
    understand: (prompt: string) => {
      setTold(undefined);
      understand(prompt);
    },
    ask,
    drop: () => setProposal(undefined),
    apply,
    /** The request tells of something for which the app must not work out targets. */
    needsProfessional: told !== undefined,
    stopEstimates,
    /** The user spoke of somebody else. */
    goOn: (prompt: string) => {
      // Skips the search for a context, which would find the same words again and stop the request
      // once more.
      setTold(undefined);
      answer(prompt);
    },
  };
}

/**
 * Read afresh at each use, so that a proposal is based on current preferences. Without a body
 * profile the formula is that of keeping one's weight.
 */
const settingsOf = (state: AppState) => ({
  preferences: nutritionPrefs(state, new Date().toISOString()),
  formula: resolveNutritionFormula(state.nutritionFormula, state.nutritionBody?.goal ?? 'maintain'),
});

function requestOf(state: AppState, prompt: string) {
  const { preferences, formula } = settingsOf(state);
  // The time of the last change is taken out, so the request carries only the preferences
  // themselves.
  const { updatedAtUtc: _, ...shared } = preferences;
  const goal = state.nutritionBody?.goal;
  return {
    requestId: uuid(),
    prompt,
    context: {
      languageTag: state.languageTag ?? state.locale,
      preferences: shared,
      formula,
      ...(goal && { goal }),
    },
  };
}

function trackRequest(prompt: string, changes: number, offline: boolean): void {
  const length = prompt.length < 20 ? 'short' : prompt.length < 80 ? 'medium' : 'long';
  track('nutrition_coach_request', { offline, changes, length_bucket: length });
}
