import type { RequestApi } from '../api/api-client';
import { ConsentLifecycle, type ConsentPurpose, type ConsentRecord } from './consent-lifecycle';
import { type ConsentStorage, createUnsettledConsents } from './unsettled-consents';

/** "sample" is a server on the developer's own computer, whose answers are made up. */
export type AiProvider = 'openai' | 'anthropic' | 'sample';

export type OpenConsent = {
  /** Null when the server offers no AI. */
  readonly provider: AiProvider | null;
  /** Null too when nobody is signed in. */
  readonly controller: ConsentLifecycle | null;
};

type AiStatus = { readonly provider: AiProvider; readonly policyVersion: string };

export type Consents = ReturnType<typeof createConsents>;

/** Reads and writes what the account allows AI providers to see. */
export function createConsents({
  requestApi,
  isLocalServer,
  ...storage
}: ConsentStorage & {
  readonly requestApi: RequestApi;
  /** The server runs on this computer: only then may its AI be a sample. */
  readonly isLocalServer: boolean;
}) {
  const unsettled = createUnsettledConsents(storage);

  async function open(
    purpose: ConsentPurpose,
    ownerId: string | null,
    signal: AbortSignal,
  ): Promise<OpenConsent> {
    const status = aiStatusIn(await requestApi('/v1/status', { anonymous: true, signal }), isLocalServer);
    if (!status) return { provider: null, controller: null };
    const { provider, policyVersion } = status;
    if (!ownerId) return { provider, controller: null };

    const key = [ownerId, purpose, provider].join(' ');
    const path = `/v1/consents?purpose=${purpose}&provider=${provider}`;
    const stored = await requestApi(path, { expectedOwnerId: ownerId, signal });
    const isUnsettled = await unsettled.has(key);
    const controller = new ConsentLifecycle(
      ownerId,
      provider,
      purpose,
      policyVersion,
      isGranted(stored) && !isUnsettled,
      (record, isLatest) => write(key, ownerId, record, isLatest),
    );
    // The snapshot tells when it fails again.
    if (isUnsettled) controller.setDesired(false).catch(() => undefined);
    return { provider, controller };
  }

  async function write(
    key: string,
    expectedOwnerId: string,
    body: ConsentRecord,
    isLatest: () => boolean,
  ): Promise<void> {
    // A phone that can't take the note must not keep a withdrawal from being sent.
    await unsettled.add(key).catch(() => undefined);
    await requestApi('/v1/consents', { method: 'POST', body, expectedOwnerId });
    // A note that stays costs one more withdrawal.
    if (isLatest()) await unsettled.remove(key).catch(() => undefined);
  }

  return { open };
}

function aiStatusIn(answer: unknown, isLocalServer: boolean): AiStatus | null {
  const { aiConfigured, provider, policyVersion } = (answer ?? {}) as Readonly<Record<string, unknown>>;
  const isKnown =
    provider === 'openai' || provider === 'anthropic' || (provider === 'sample' && isLocalServer);
  if (aiConfigured !== true || !isKnown || typeof policyVersion !== 'string' || !policyVersion) return null;
  return { provider, policyVersion };
}

const isGranted = (answer: unknown): boolean => (answer as { granted?: unknown } | null)?.granted === true;
