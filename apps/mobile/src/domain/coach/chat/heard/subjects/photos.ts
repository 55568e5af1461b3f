/*
 * Turns what he says about check-in photos into requests: how often to take them, reminders on or
 * off, or a focus on weak muscles.
 */
import { REMIND_WORDS } from '../../actions/notice-words';
import { checkIns, focus, nearestCadence } from '../../actions/photo-requests';
import { says } from '../../denials';
import { wish } from '../wish';

/**
 * \b knows only ASCII letters, so the lookarounds mark word edges in Arabic too.
 */
const REMIND_ME = /(?<!\p{L})(?:remind me|(?:فكر|ذكر|نبه)ي?ني)(?!\p{L})/u;

/** When he asks for check-in photos, and what comes of them. */
export const PHOTOS = [
  wish({
    ids: ['photodays', 'nophotoreminder'],
    name: { ar: 'مواعيد صور المتابعة', en: 'when to take progress photos' },
    uses: ['weeks', 'days', 'when', 'change'],
    turnedDown: () => ({ asks: checkIns({ reminders: false }) }),
    does({ weeks }, { text }, id) {
      // With "remind me" in the text, even this id falls through and can set a rhythm or turn
      // reminders on.
      if (id === 'nophotoreminder' && !says(text, REMIND_ME)) return { asks: checkIns({ reminders: false }) };
      // A given number wins over the word: weeks 2 with "monthly" stays 2, "monthly" alone gives
      // 4.
      const every = weeks ?? (MONTHLY.test(text) ? 4 : undefined);
      if (every !== undefined) return { asks: checkIns({ everyWeeks: nearestCadence(every) }) };
      return REMIND_WORDS.test(text) ? { asks: checkIns({ reminders: true }) } : undefined;
    },
  }),
  wish({
    ids: ['weakpoints'],
    name: { ar: 'شغل أكتر للعضلات الضعيفة', en: 'more work for your weak points' },
    uses: ['muscles', 'weeks', 'change'],
    does: (_, { text, context }) => ({ asks: focus(text, { state: context.actionState?.() }) }),
  }),
];

const MONTHLY = /(?<!\p{L})(?:monthly|(?:ال)?شهريا?|shahry(?:an)?)(?!\p{L})/u;
