/*
 * Holds the words around a demonstration in Arabic and English: captions, credits for likeness,
 * and reasons why something isn't shown. The notes on clips are keyed by the type of the view's
 * note, so a new kind of note doesn't compile until it has a text here.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { RemoteClipView } from '../../domain/training/media/download-policy';

/**
 * Describes the drawing itself, while STILL_CAPTION also tells the user what to do with it.
 */
export const POSITIONS: LocalizedText = {
  ar: 'رسم توضيحي: البداية والنهاية',
  en: 'Illustrated start and end positions',
};

/**
 * Says "yet", so it suits an exercise that has no picture of its own and none of a relative.
 */
export const NO_PICTURE: LocalizedText = {
  ar: 'لسه مفيش صورة للحركة دي.',
  en: "There's no picture of this exercise yet.",
};

/**
 * Needed for honesty wherever a relative's picture stands in: the user might otherwise set up the
 * wrong equipment.
 */
export const SIMILAR: LocalizedText = {
  ar: 'الصورة لتمرين قريب من ده، والجهاز ممكن يختلف.',
  en: 'This shows a similar exercise; the equipment may differ.',
};

/**
 * For a clip that is there but fails in the player. A failed download has its own note below,
 * which points to "Try again"; this one offers no such step.
 */
export const NOT_PLAYED: LocalizedText = {
  ar: 'الفيديو ما اشتغلش. الصورة والخطوات موجودين.',
  en: "The video won't play. The picture and the steps are here.",
};

/**
 * Names the clip as an illustration, so it isn't taken for a film of a person.
 */
export const CLIP_CAPTION: LocalizedText = {
  ar: 'رسم متحرك توضيحي · فيلمو',
  en: 'Animated illustration · Velmo',
};

export const STILL_CAPTION: LocalizedText = {
  ar: 'الصورة بتوريك البداية والنهاية. اتبع الخطوات المكتوبة تحتها.',
  en: 'Start and end positions are shown. Follow the written steps below.',
};

/** Why a clip doesn't run yet. */
export const CLIP_NOTES: Readonly<Record<NonNullable<RemoteClipView['note']>, LocalizedText>> = {
  offline: {
    ar: 'مفيش نت. الفيديو هيشتغل أول ما النت يرجع، والصورة والخطوات موجودين.',
    en: "You're offline. The picture and the steps are here; the video plays once you're back online.",
  },
  loading: {
    ar: 'الفيديو لسه بينزل… الصورة والخطوات موجودين لحد ما يخلص.',
    en: 'The video is still downloading… The picture and the steps are here.',
  },
  error: {
    ar: 'الفيديو ما نزلش، بس الصورة والخطوات موجودين. دوس «جرّب تاني».',
    en: "The video didn't download. Tap “Try again”; the picture and the steps are here.",
  },
  dataSaver: {
    ar: 'موفّر البيانات شغّال: الفيديو بينزل لما تدوس عليه بس.',
    en: 'Data Saver is on: videos load only when you tap them.',
  },
  tapOnData: {
    ar: 'على باقة الموبايل، الفيديو بينزل لما تدوس عليه. تقدر تغيّر ده من الإعدادات.',
    en: 'On mobile data, videos load when you tap them. You can change this in Settings.',
  },
};
