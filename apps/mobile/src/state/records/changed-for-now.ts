import type { LocalizedText } from '@velmo/contracts';

type Members = Readonly<Record<string, unknown>>;

/** What somebody eats by, and which notices come: only the members that changed. */
export type OtherSettings = {
  readonly nutritionPrefs?: Members;
  readonly nutritionFormula?: Members;
  readonly nutritionBody?: Members;
  readonly targets?: Members;
  readonly notificationPrefs?: Members;
  readonly notifications?: boolean;
};

/** A change of food or notices that was agreed to for some time, as it was before and as it became. */
export type ChangedForNow = {
  readonly id: string;
  readonly name: LocalizedText;
  readonly endsAtUtc: string;
  readonly was: OtherSettings;
  readonly became: OtherSettings;
  /** The messages in which he will ask whether to change it back. */
  readonly noticeIds: readonly string[];
};
