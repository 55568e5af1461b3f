/*
 * Holds the state behind the dietitian page and the actions that change it. Loading on focus fills
 * the reviewers and requests, and each action then goes through run under a place, so that its
 * notice shows beside what was pressed. Applying and undoing ask the cloud first, then change the
 * settings on the device, then swap the new record into the list. A cloud call that fails thus
 * leaves settings and list as they were.
 */
import type { LocalizedText, NutritionReviewPacket } from '@velmo/contracts';
import { useCallback, useEffect, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { CoachLink } from '../../../domain/cloud/trainer/coach-access';
import type { NutritionReviewRecord } from '../../../domain/cloud/trainer/nutrition-reviews';
import {
  canApplyReply,
  settingsBefore,
  withoutReply,
  withReply,
} from '../../../domain/nutrition/reviews/dietitian-reply';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { coachAccess, nutritionReviews } from '../../../store/cloud';
import { useTrainerRequests } from '../../../ui/cloud/use-trainer-requests';
import { useScreenFocus } from '../../../ui/use-screen-focus';

/** Where a notice stands that isn't about one review. */
export const PLACES = { top: 'top', sending: 'sending' } as const;

/**
 * Taken from the hook itself, so the cards' props follow whatever it returns.
 */
export type Reviews = ReturnType<typeof useReviews>;

/** Who reviews the user's food, what was sent to them, and what they replied. */
export function useReviews(ownerId: string) {
  const { text } = useDisplay();
  const { current, update } = useAppActions();
  // A failure's code is looked up in FAILURES for its words. Actions call tell themselves for
  // success and for refusals decided on the device.
  const { busy, told, tell, run } = useTrainerRequests(FAILURES);
  /** Undefined until they are known. */
  const [reviewers, setReviewers] = useState<readonly CoachLink[]>();
  // Starts empty rather than undefined, so the page draws no requests heading until some have
  // arrived.
  const [reviews, setReviews] = useState<readonly NutritionReviewRecord[]>([]);

  const load = useCallback(
    () =>
      run(PLACES.top, async () => {
        // Both are fetched at once, and neither list is set unless both arrive. One failure keeps
        // the earlier reviewers and requests together.
        const [{ links }, sent] = await Promise.all([
          coachAccess.fetchCoachAccess(ownerId),
          nutritionReviews.fetchNutritionReviews(ownerId),
        ]);
        // A coach let in for workouts alone is no reviewer, so the list can be empty though the
        // user has coaches.
        setReviewers(links.filter(({ scopes }) => scopes.nutrition));
        setReviews(sent);
      }),
    [run, ownerId],
  );
  // Whoever comes back may have let somebody in.
  const isFocused = useScreenFocus();
  // Runs on opening and on each return to the screen. It also depends on load, so run has to keep
  // its identity between renders, or each render would fetch again.
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, load]);

  // Finds the record by id and keeps its position. One that is no longer in the list isn't added
  // back.
  const replace = (changed: NutritionReviewRecord) =>
    setReviews((all) => all.map((review) => (review.id === changed.id ? changed : review)));

  return {
    busy,
    told,
    reviewers,
    reviews,
    load,

    send: (coachId: string, packet: NutritionReviewPacket, question: string, onSent: () => void) =>
      run(PLACES.sending, async () => {
        // If this throws, nothing below runs: no card is added, the question stays and no success
        // is told. Otherwise the record the cloud returned goes to the top of the list.
        const sent = await nutritionReviews.sendNutritionReview(ownerId, coachId, packet, question);
        setReviews((all) => [sent, ...all]);
        onSent();
        tell({
          place: PLACES.sending,
          tone: 'success',
          text: text('اتبعت. هتلاقي الرد هنا.', 'Sent. The reply will show up here.'),
        });
      }),

    apply: ({ id, reply }: NutritionReviewRecord) =>
      run(id, async () => {
        const { changes = [] } = reply ?? {};
        // One moment serves the check, the snapshot and the change, so all three judge the
        // settings as of the same time.
        const now = new Date().toISOString();
        // Checked on the device before the cloud hears of it, so a refused reply keeps its status
        // and its buttons.
        if (!canApplyReply(current(), changes, now)) {
          return tell({
            place: id,
            tone: 'error',
            text: text(
              'التعديل ده برا الحدود الآمنة، فمقدرناش نطبّقه.',
              "That change is outside the safe limits, so we can't make it.",
            ),
          });
        }
        // The snapshot has to be taken before update runs, since undo later works from it. Were
        // the settings changed first, a failed call would leave them altered with nothing stored
        // to go back to.
        const applied = await nutritionReviews.respondNutritionReview(ownerId, id, {
          action: 'apply',
          before: settingsBefore(current(), now),
        });
        // Made outside the updater, which then gets the same id however often it is run.
        const planId = uuid();
        await update((state) => withReply(state, changes, now, planId));
        // The returned record has the new status, and with it the card turns from Apply to Undo.
        replace(applied);
        tell({
          place: id,
          tone: 'success',
          text: text('التعديلات اتطبّقت. تقدر تتراجع في أي وقت.', 'Changes made. You can undo them any time.'),
        });
      }),

    undo: ({ id, reply, before }: NutritionReviewRecord) =>
      run(id, async () => {
        // Without the snapshot there is nothing to go back to, so neither the cloud nor the
        // settings are touched.
        if (!before) return;
        const undone = await nutritionReviews.respondNutritionReview(ownerId, id, { action: 'undo' });
        const now = new Date().toISOString();
        const planId = uuid();
        // Gets the reply's changes as well as the snapshot, and works on the latest state rather
        // than simply putting the old one back.
        await update((state) => withoutReply(state, reply?.changes ?? [], before, now, planId));
        replace(undone);
      }),

    dismiss: ({ id }: NutritionReviewRecord) =>
      run(id, async () => {
        // Closes the request in the cloud and in the list. The settings stay as they are, since
        // nothing was applied.
        replace(await nutritionReviews.respondNutritionReview(ownerId, id, { action: 'dismiss' }));
      }),

    remove: ({ id }: NutritionReviewRecord) =>
      run(id, async () => {
        // The card goes only once the cloud has deleted the request. Settings from an applied
        // reply stay in force, and the undo button goes with the card.
        await nutritionReviews.deleteNutritionReview(ownerId, id);
        setReviews((all) => all.filter((review) => review.id !== id));
      }),
  };
}

/**
 * Shared by two codes, as a request changed elsewhere and one deleted elsewhere call for the same
 * step.
 */
const CHANGED: LocalizedText = {
  ar: 'الطلب ده اتغيّر. ارجع وافتحه تاني.',
  en: 'This request has changed. Go back and open it again.',
};
/**
 * Keyed by the error codes of the cloud. CONFLICT also makes ToldHere add a refresh button, which
 * NOT_FOUND does not do once the reviewers are known.
 */
const FAILURES: Readonly<Record<string, LocalizedText>> = {
  CONSENT_REQUIRED: {
    ar: 'الأول شغّل مشاركة «الأكل» مع الأخصائي ده من صفحة «مدربك الشخصي».',
    en: 'First turn on “Food” for this person under “Your trainer”.',
  },
  LIMIT_REACHED: {
    ar: 'الأخصائي ده لسه ما ردّش على طلبك.',
    en: 'You already have a request waiting with this dietitian.',
  },
  RATE_LIMITED: {
    ar: 'وصلت للحد: ٤ طلبات في الأسبوع.',
    en: "You've sent 4 requests this week, which is the limit.",
  },
  CONFLICT: CHANGED,
  // Deleted on another phone.
  NOT_FOUND: CHANGED,
};
