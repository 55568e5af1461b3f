import type { CoachUserContext } from '@velmo/contracts';
import * as z from 'zod/mini';
import {
  type CloudInterpretation,
  cloudInterpretationSchema,
  cloudPlanSchema,
} from '../../coach/chat/review';
import type { ApiRequestOptions, RequestApi } from './api-client';
import { ApiClientError } from './api-client-error';

type Request = Pick<ApiRequestOptions, 'signal' | 'expectedOwnerId'>;

/** An AI thinks about it. */
const ANSWER_MS = 55_000;

/** What the AI would do; undefined when this server has no coach who acts. */
export async function askForActions(
  requestApi: RequestApi,
  body: { readonly requestId: string; readonly prompt: string; readonly context: CoachUserContext },
  request: Request,
) {
  try {
    const answer = await requestApi('/v1/coach/act', {
      method: 'POST',
      body,
      timeoutMs: ANSWER_MS,
      ...request,
    });
    return cloudPlanSchema.parse(answer).plan;
  } catch (error) {
    if (error instanceof ApiClientError && isNotOffered(error)) return undefined;
    throw error;
  }
}

const isNotOffered = ({ status, code }: ApiClientError): boolean =>
  status === 404 || code === 'NOT_FOUND' || code === 'CONFIGURATION_REQUIRED';

/** How the AI understands a wish. The server keeps the proposal until the user agrees. */
export async function askForProposal(
  requestApi: RequestApi,
  body: {
    readonly requestId: string;
    readonly preferencesEntityId: string;
    readonly prompt: string;
    readonly context: object;
  },
  request: Request,
): Promise<CloudInterpretation> {
  const answer = await requestApi('/v1/coach/interpret', {
    method: 'POST',
    body,
    timeoutMs: ANSWER_MS,
    ...request,
  });
  return cloudInterpretationSchema.parse(answer);
}

/** The way back from a change that the server made. */
export type CloudUndo = { readonly id: string; readonly revision: number };

/** Lets the server make the change that it proposed; null when it can't be taken back. */
export async function applyProposal(
  requestApi: RequestApi,
  { id, baseRevision }: CloudInterpretation,
  expectedOwnerId: string,
): Promise<CloudUndo | null> {
  const answer = await requestApi(`${pathOf(id)}/apply`, {
    method: 'POST',
    body: { expectedRevision: baseRevision },
    expectedOwnerId,
  });
  const { data } = appliedSchema.safeParse(answer);
  return data ? { id, revision: data.revision } : null;
}

const appliedSchema = z.looseObject({ revision: z.number() });

export async function undoProposal(
  requestApi: RequestApi,
  { id, revision }: CloudUndo,
  expectedOwnerId: string,
): Promise<void> {
  await requestApi(`${pathOf(id)}/undo`, {
    method: 'POST',
    body: { expectedRevision: revision },
    expectedOwnerId,
  });
}

const pathOf = (proposalId: string): string => `/v1/coach/proposals/${encodeURIComponent(proposalId)}`;
