import { vi } from 'vitest';
import { ConsentLifecycle } from '../domain/cloud/consent/consent-lifecycle';
import * as consents from '../store/use-cloud-consent';

/** Whoever is signed in lets the AI see what a screen wants to send it, or not. No server keeps it. */
export function answerAiConsent(granted: boolean): void {
  const opened = new Map<string, ConsentLifecycle>();
  vi.spyOn(consents, 'useCloudConsent').mockImplementation((purpose, owner) => {
    const controller =
      opened.get(owner ?? '') ??
      (owner ? new ConsentLifecycle(owner, 'openai', purpose, '1', granted, async () => {}) : null);
    if (owner && controller) opened.set(owner, controller);
    const snapshot = { granted, desired: granted, pending: false, error: null };
    const status = { provider: 'openai', failed: false, loaded: true, reload: () => {} } as const;
    return { owner: owner ?? null, controller, snapshot, ...status };
  });
}
