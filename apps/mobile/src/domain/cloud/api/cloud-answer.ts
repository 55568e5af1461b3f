/*
 * Puts a chat message to the server's AI and shapes what comes back into a coach answer. It first
 * asks for a plan of actions, and falls back to a proposal when there is no user context or the
 * server offers no plan. After either request it checks whether the answer is still wanted, and
 * gives undefined if not. Failed requests aren't caught here, so the caller has to handle them.
 */
import type { CoachSessionHints } from '@velmo/contracts';
import { exerciseNameCountry } from '@velmo/exercise-catalog';
import type { AppState } from '../../../state/app-state';
import type { CoachTone } from '../../basics/mascot-moods';
import { type CoachAnswer, paragraphs, type Question } from '../../coach/chat/answers/coach-answer';
import { type CoachReview, NO_REVIEW } from '../../coach/chat/review';
import { todayHints } from '../../coach/chat/today-hints';
import { coachMemoryFor } from '../../coach/memory/coach-memory';
import { coachUserContext } from '../../coach/memory/user-context';
import type { RequestApi } from './api-client';
import { askForActions, askForProposal } from './coach-chat';

type Asking = {
  readonly requestApi: RequestApi;
  readonly newId: () => string;
  readonly ownerId: string;
  readonly signal: AbortSignal;
  /** Between two requests the user may have taken the consent back. */
  readonly isWanted: () => boolean;
};

/** What the AI answers to a message that the phone can't; undefined when nobody waits for it any more. */
export async function answerFromCloud(
  state: AppState,
  question: Question,
  { requestApi, newId, ownerId, signal, isWanted }: Asking,
): Promise<CoachAnswer | undefined> {
  const { message: prompt, now, currentExerciseId } = question;
  const request = { signal, expectedOwnerId: ownerId };
  const context = coachUserContext(state, now, currentExerciseId);
  // Each request gets an id of its own, and without a context this one is skipped altogether.
  const plan = context && (await askForActions(requestApi, { requestId: newId(), prompt, context }, request));
  // This has to come before the fallback as well as before the plan is used: otherwise the prompt
  // would be sent a second time after the consent was taken back.
  if (!isWanted()) return undefined;
  if (plan) return answerOfPlan(plan);
  const interpretation = await askForProposal(
    requestApi,
    {
      requestId: newId(),
      preferencesEntityId: state.preferencesId,
      prompt,
      context: proposalContext(state, question),
    },
    request,
  );
  if (!isWanted()) return undefined;
  const { explanation, needsClarification, sessionHints } = interpretation.output;
  // The whole interpretation goes along in the review, as its id and base revision are needed to
  // apply the proposal later. Hints are left out while the AI still has a question, since they
  // could rest on a misunderstanding.
  return answer(explanation, 'ok', {
    cloud: interpretation,
    ...(sessionHints && !needsClarification && hintsOf(sessionHints)),
  });
}

type Plan = NonNullable<Awaited<ReturnType<typeof askForActions>>>;

/**
 * A plan that needs clarification yields text only, and its actions are dropped. Otherwise a
 * session action becomes hints for today and the rest stay actions: a session and one other action
 * give hints and a list of one, while a session alone gives hints and no action list.
 */
function answerOfPlan({ reply, actions, needsClarification, clarification, safetyFlags }: Plan): CoachAnswer {
  const tone = safetyFlags.length > 0 ? 'safety' : 'ok';
  if (needsClarification) return answer([reply, clarification].filter(Boolean).join('\n\n'), tone);
  const session = actions.find((action) => action.kind === 'session');
  const others = actions.filter((action) => action.kind !== 'session');
  return answer(reply, tone, {
    ...(session && hintsOf(session.hints)),
    ...(others.length > 0 && {
      actions: { actions: others, lines: [], followUps: [], remaining: '', reply: null, clarification: null },
      actionSource: 'coach_ai',
      safetyFlags,
    }),
  });
}

/** The AI writes in the user's language. */
const answer = (reply: string, tone: CoachTone, review: Partial<CoachReview> = {}): CoachAnswer => ({
  reply: paragraphs({ ar: reply, en: reply }),
  tone,
  review: { ...NO_REVIEW, ...review },
});

/** Which day is made up for is for the user to say, not for an AI. */
const hintsOf = (hints: CoachSessionHints): Pick<CoachReview, 'hints' | 'missingEquipment'> => ({
  hints: todayHints({ ...hints, makeUpDay: null, restDays: [] }),
  missingEquipment: hints.unavailableEquipmentIds,
});

function proposalContext(state: AppState, { now, currentExerciseId }: Question) {
  // Without a language tag of its own the state's locale stands in, both for the tag sent and for
  // choosing the country of the exercise names.
  const { locale, languageTag = locale, exerciseTerminologyCountry, region } = state;
  return {
    languageTag,
    exerciseTerminologyCountry: exerciseNameCountry(languageTag, exerciseTerminologyCountry, region?.country),
    ...(currentExerciseId !== undefined && { currentExerciseId }),
    ...memoryOf(state, now),
  };
}

function memoryOf(state: AppState, now: string) {
  try {
    return { memory: coachMemoryFor({ ...state, now }) };
  } catch {
    // The coach can answer without it, only less to the point.
    return {};
  }
}
