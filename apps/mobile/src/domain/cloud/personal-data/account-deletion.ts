/** What a deletion consists of. Each step finishes or fails. */
export type DeletionSteps = {
  /** Confirms the password. */
  readonly reauthenticate: () => Promise<{ readonly accessToken: string; readonly userId: string }>;
  /** Gives the server's answer. */
  readonly requestDeletion: (accessToken: string, userId: string) => Promise<unknown>;
} & Readonly<Record<CleanupStep, () => Promise<unknown>>>;

export type CleanupStep =
  'signOut' | 'eraseAnalytics' | 'clearFormChecks' | 'clearCoachThread' | 'wipeDevice' | 'detachCloud';

export type AccountDeletionReceipt = {
  readonly receiptId: string;
  readonly deletedAt: string | null;
  readonly deviceCleared: boolean;
  /** In the order in which they ran. */
  readonly cleanupFailures: readonly CleanupStep[];
};

export class DeletionNotConfirmedError extends Error {
  override readonly name = 'DeletionNotConfirmedError';
  readonly code = 'DELETION_UNANSWERED';
  constructor() {
    super("The server didn't confirm that your account is deleted.");
  }
}

/** Deletes the account. Once the server has confirmed that, whatever fails on the phone holds nothing up. */
export async function runAccountDeletion(
  steps: DeletionSteps,
  { clearDevice }: { readonly clearDevice: boolean },
): Promise<AccountDeletionReceipt> {
  const { accessToken, userId } = await steps.reauthenticate();
  const confirmed = confirmationIn(await steps.requestDeletion(accessToken, userId));
  const cleanupFailures: CleanupStep[] = [];
  const succeeds = async (step: CleanupStep): Promise<boolean> => {
    try {
      await steps[step]();
      return true;
    } catch {
      cleanupFailures.push(step);
      return false;
    }
  };
  await succeeds('signOut');
  await succeeds('eraseAnalytics');
  await succeeds('clearFormChecks');
  await succeeds('clearCoachThread');
  const deviceCleared = clearDevice && (await succeeds('wipeDevice'));
  if (!deviceCleared) await succeeds('detachCloud');
  return { ...confirmed, deviceCleared, cleanupFailures };
}

function confirmationIn(answer: unknown): Pick<AccountDeletionReceipt, 'receiptId' | 'deletedAt'> {
  const { status, receiptId, deletedAt } = (answer ?? {}) as Readonly<Record<string, unknown>>;
  if (status !== 'deleted' || typeof receiptId !== 'string' || receiptId === '') {
    throw new DeletionNotConfirmedError();
  }
  return { receiptId, deletedAt: typeof deletedAt === 'string' ? deletedAt : null };
}
