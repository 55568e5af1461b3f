/*
 * Holds the texts that tell how taking, saving or analysing photos ended, in both languages.
 * `usePhysiqueCheck` picks one and keeps it with the step it belongs to.
 */
import type { LocalizedText } from '@velmo/contracts';

/** What came of the last action, told in the step in which the user took it. */
export type Told = {
  /**
   * Names the step under which the text shows.
   */
  readonly at: 'photos' | 'analysis';
  readonly text: LocalizedText;
};

export const SAVED: LocalizedText = {
  ar: 'اتحفظت في صور المتابعة على موبايلك.',
  en: 'Saved to your progress photos on this phone.',
};

export const UNSAVED: LocalizedText = {
  ar: 'ما اتحفظش. جرّب تاني.',
  en: "Couldn't save. Try again.",
};

/**
 * `{max}` is still open here: whoever shows the text has to fill in the limit.
 */
export const NO_ROOM: LocalizedText = {
  ar: 'موبايلك عليه {max} صورة متابعة، وده الحد. امسح القديم من «صور ومقاسات» الأول.',
  en: 'This phone already holds {max} progress photos. Delete older ones under “Photos & measurements” first.',
};

/**
 * Told when no request could be built from the photos, so nothing was sent.
 */
export const UNUSABLE: LocalizedText = {
  ar: 'الصور حجمها كبير أو فيه صور ناقصة. صوّر تاني.',
  en: 'The photos are too large, or some are missing. Take them again.',
};

/** By how taking a photo ended. */
export const NOT_TAKEN: Readonly<Record<'refused' | 'failed', LocalizedText>> = {
  refused: {
    ar: 'الكاميرا مش متاحة. اختار صورة من المعرض.',
    en: "We can't use the camera. Pick a photo from the gallery.",
  },
  failed: {
    ar: 'مقدرناش نجهّز الصورة. جرّب تاني.',
    en: "Couldn't prepare that photo. Try again.",
  },
};
