import { memorySecureStore } from '../../../device/secure-store.testing';
import { createAccount } from './account';
import { sessionStorage } from './session-storage';

/** The account as one phone sees it. The same values are the same phone after a restart. */
export const phoneAccount = (baseUrl: string, values = new Map<string, string>()) =>
  createAccount({
    baseUrl,
    appLink: 'velmo://account',
    pageUrl: `${baseUrl}/account`,
    storage: sessionStorage(memorySecureStore(values)),
    withdrawPushToken: async () => undefined,
  });
