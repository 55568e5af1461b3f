import { checkIns, nearestCadence } from '../../actions/photo-requests';
import { wish } from '../wish';

/** When he asks for check-in photos. */
export const PHOTOS = [
  wish({
    ids: ['photodays', 'nophotoreminder'],
    name: { ar: 'مواعيد صور المتابعة', en: 'when to take check-in photos' },
    uses: ['weeks', 'days', 'when', 'change'],
    turnedDown: () => ({ asks: checkIns({ reminders: false }) }),
    does: ({ weeks }, _, id) => ({
      asks: checkIns(
        id === 'nophotoreminder'
          ? { reminders: false }
          : weeks === undefined
            ? { reminders: true }
            : { everyWeeks: nearestCadence(weeks) },
      ),
    }),
  }),
];
