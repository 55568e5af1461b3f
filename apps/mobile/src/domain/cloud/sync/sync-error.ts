const MESSAGES = {
  SYNC_RUNNING: 'A sync is already running',
  NOT_SIGNED_IN: "Sign in to the account that this phone's data belongs to",
  RESTORE_FIRST:
    'This account already has data. Restore its program first; the workouts and food on this phone are kept.',
  RECORD_TOO_LARGE:
    'One entry is too big for the backup. Export your data first, then make the entry smaller.',
  UNEXPECTED_RECEIPT: 'Server returned an unexpected sync receipt',
  MISMATCHED_ENTITY: 'Server returned a mismatched sync entity',
  MISSING_REVISION: 'Server receipt omitted a revision',
  MISSING_RECEIPTS: 'Server omitted sync receipts; local operations were kept',
  RECORDS_REJECTED:
    "We couldn't save some of your data in the cloud. It's still on this phone; see the sync warning.",
  MORE_HISTORY: "Part of your history isn't here yet. Sync again to get the rest; nothing is lost.",
  WATERMARK_CHANGED: 'Server changed the restore snapshot watermark',
  INVALID_PAGES: 'Server snapshot pagination is invalid',
  SNAPSHOT_TOO_LONG: 'Your backup is too big to restore here. Everything on this phone is safe.',
  ACCOUNT_CHANGED: 'The account changed while we were syncing. We kept the data on this phone.',
  SIGN_IN_TO_RESOLVE: 'Sign in to choose between two versions of your data',
  CONFLICT_CHANGED: 'This entry has changed again. Check both versions once more.',
  DELETED_REMOTELY:
    'التسجيل ده اتمسح من جهاز تاني. امسحه هنا كمان، أو سجّله من جديد. / This record was deleted remotely. Accept the cloud deletion or recreate a new log.',
} as const;

export type SyncErrorCode = keyof typeof MESSAGES;

/** Why a sync ended early. Screens have a text of their own for each code. */
export class SyncError extends Error {
  override readonly name = 'SyncError';
  constructor(readonly code: SyncErrorCode) {
    super(MESSAGES[code]);
  }
}

/** Another sync is running already, so this one failed at nothing. */
export const isTransientSyncClash = (error: unknown): boolean =>
  error instanceof Error && /already running/i.test(error.message);
