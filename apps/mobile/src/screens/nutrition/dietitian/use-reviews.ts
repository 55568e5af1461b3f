import type { LocalizedText, NutritionReviewPacket } from '@velmo/contracts';
import { useCallback, useEffect, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { ApiClientError } from '../../../domain/cloud/api/api-client-error';
import type { CoachLink } from '../../../domain/cloud/trainer/coach-access';
import type { NutritionReviewRecord } from '../../../domain/cloud/trainer/nutrition-reviews';
import {
  canApplyReply,
  settingsBefore,
  withoutReply,
  withReply,
} from '../../../domain/nutrition/dietitian-reply';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { coachAccess, nutritionReviews } from '../../../store/cloud';
import type { NoticeTone } from '../../../ui/controls/Notice';
import { useOneAtATime } from '../../../ui/use-one-at-a-time';
import { useScreenFocus } from '../../../ui/use-screen-focus';

/** How the last request went. It is said where the user asked for it. */
type Told = {
  /** A review's id, or one of `PLACES`. */
  readonly place: string;
  readonly tone: NoticeTone;
  readonly text: string;
  /** What is shown may be out of date, or missing. */
  readonly canReload?: boolean;
};

export const PLACES = { top: 'top', sending: 'sending' } as const;

export type Reviews = ReturnType<typeof useReviews>;

/** Who reviews the user's food, what was sent to them, and what they replied. */
export function useReviews(ownerId: string) {
  const { text } = useDisplay();
  const { current, update } = useAppActions();
  const oneAtATime = useOneAtATime();
  const [busy, setBusy] = useState(false);
  const [told, setTold] = useState<Told>();
  const [isSignedOut, setIsSignedOut] = useState(false);
  /** Undefined until they are known. */
  const [reviewers, setReviewers] = useState<readonly CoachLink[]>();
  const [reviews, setReviews] = useState<readonly NutritionReviewRecord[]>([]);

  const run = useCallback(
    (place: string, task: () => Promise<Omit<Told, 'place'> | undefined>) =>
      oneAtATime(async () => {
        setBusy(true);
        setTold(undefined);
        try {
          const done = await task();
          if (done) setTold({ ...done, place });
        } catch (error) {
          const code = error instanceof ApiClientError ? error.code : '';
          if (code === 'AUTH_REQUIRED') setIsSignedOut(true);
          const { ar, en } = FAILURES[code] ?? UNREACHABLE;
          setTold({ place, tone: 'error', text: text(ar, en), canReload: code === 'CONFLICT' });
        } finally {
          setBusy(false);
        }
        return false;
      }),
    [oneAtATime, text],
  );

  const load = useCallback(
    () =>
      run(PLACES.top, async () => {
        const [{ links }, sent] = await Promise.all([
          coachAccess.fetchCoachAccess(ownerId),
          nutritionReviews.fetchNutritionReviews(ownerId),
        ]);
        setReviewers(links.filter(({ scopes }) => scopes.nutrition));
        setReviews(sent);
        setIsSignedOut(false);
        return undefined;
      }),
    [run, ownerId],
  );
  // Whoever comes back may have signed in meanwhile, or let somebody in.
  const isFocused = useScreenFocus();
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, load]);

  const replace = (changed: NutritionReviewRecord) =>
    setReviews((all) => all.map((review) => (review.id === changed.id ? changed : review)));

  return {
    busy,
    told,
    isSignedOut,
    reviewers,
    reviews,
    load,

    send: (coachId: string, packet: NutritionReviewPacket, question: string, onSent: () => void) =>
      run(PLACES.sending, async () => {
        const sent = await nutritionReviews.sendNutritionReview(ownerId, coachId, packet, question);
        setReviews((all) => [sent, ...all]);
        onSent();
        return {
          tone: 'success',
          text: text('اتبعت. هتلاقي الرد هنا.', 'Sent. The reply will show up here.'),
        };
      }),

    apply: ({ id, reply }: NutritionReviewRecord) =>
      run(id, async () => {
        const { changes = [] } = reply ?? {};
        const now = new Date().toISOString();
        if (!canApplyReply(current(), changes, now)) {
          return {
            tone: 'error',
            text: text(
              'التعديل ده خارج الحدود الآمنة، مقدرناش نطبقه.',
              "That change is outside the safe limits and can't be applied.",
            ),
          };
        }
        const applied = await nutritionReviews.respondNutritionReview(ownerId, id, {
          action: 'apply',
          before: settingsBefore(current(), now),
        });
        const planId = uuid();
        await update((state) => withReply(state, changes, now, planId));
        replace(applied);
        return {
          tone: 'success',
          text: text('اتطبق. تقدر ترجعه في أي وقت.', 'Applied. You can undo it anytime.'),
        };
      }),

    undo: ({ id, reply, before }: NutritionReviewRecord) =>
      run(id, async () => {
        if (!before) return undefined;
        const undone = await nutritionReviews.respondNutritionReview(ownerId, id, { action: 'undo' });
        const now = new Date().toISOString();
        const planId = uuid();
        await update((state) => withoutReply(state, reply?.changes ?? [], before, now, planId));
        replace(undone);
        return undefined;
      }),

    dismiss: ({ id }: NutritionReviewRecord) =>
      run(id, async () => {
        replace(await nutritionReviews.respondNutritionReview(ownerId, id, { action: 'dismiss' }));
        return undefined;
      }),

    remove: ({ id }: NutritionReviewRecord) =>
      run(id, async () => {
        await nutritionReviews.deleteNutritionReview(ownerId, id);
        setReviews((all) => all.filter((review) => review.id !== id));
        return undefined;
      }),
  };
}

const UNREACHABLE: LocalizedText = {
  ar: 'مقدرناش نوصل للسيرفر. جرب تاني.',
  en: "Couldn't reach the server. Try again.",
};

const FAILURES: Readonly<Record<string, LocalizedText>> = {
  CONSENT_REQUIRED: {
    ar: 'فعّل مشاركة «الأكل» مع الأخصائي ده من صفحة «مدربك الشخصي» الأول.',
    en: 'Turn on Nutrition sharing with this person in “Your trainer” first.',
  },
  LIMIT_REACHED: {
    ar: 'عندك طلب مستني رد عند الأخصائي ده.',
    en: 'You already have a request waiting with this person.',
  },
  RATE_LIMITED: { ar: 'وصلت لحد ٤ طلبات في الأسبوع.', en: "You've reached 4 requests this week." },
  CONFLICT: { ar: 'الطلب ده اتغيّر. حدّث الصفحة.', en: 'This request changed. Refresh.' },
};
