import type { MealSlot } from '@velmo/contracts';
import { useLocalSearchParams } from 'expo-router';
import { useRef, useState } from 'react';
import type { PhotoAnswer, PhotoSize, Photo as TakenPhoto } from '../../../device/photos';
import { useDisplay } from '../../../display/display-context';
import { estimateMealPhoto, estimateMealWords } from '../../../domain/cloud/api/meal-estimates';
import type { ConsentTicket } from '../../../domain/cloud/consent/consent-lifecycle';
import {
  halalItems,
  previousEstimate,
  withDishOf,
  withScanChecked,
  withScanLogged,
} from '../../../domain/nutrition/meals/meal-scan';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import type {
  ResolvedMealEstimate,
  ScanHistoryEntry,
  ScannedItem,
} from '../../../state/records/scan-history';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { api } from '../../../store/cloud';
import { useAccountId } from '../../../store/use-account-id';
import { useCloudConsent } from '../../../store/use-cloud-consent';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { usePhoto } from '../use-photo';

const SIZE: PhotoSize = { longestSide: 1024, quality: 0.7, compress: 0.62 };

type Params = { readonly mode?: string; readonly text?: string };

/** A meal from its photo or from the user's words to the food log. */
export function useMealScan() {
  const { mode: askedMode, text: askedText = '' } = useLocalSearchParams<Params>();
  const { text } = useDisplay();
  const { current, update } = useAppActions();
  const ownerId = useAccountId();
  const consent = useCloudConsent('food_photo', ownerId);
  const [mode, setMode] = useState<'photo' | 'text'>(askedMode === 'text' ? 'text' : 'photo');
  const [note, setNote] = useState('');
  const [description, setDescription] = useState(askedText);
  const [busy, setBusy] = useState(false);
  const [message, setMessage] = useState('');
  const [estimate, setEstimate] = useState<ResolvedMealEstimate>();
  /** What the estimate was made from, whichever input is shown by now. */
  const [source, setSource] = useState(mode);
  const [items, setItems] = useState<readonly ScannedItem[]>([]);
  const [outcome, setOutcome] = useState<'logged' | 'checked'>();
  const [scanId, setScanId] = useState(uuid);
  const edited = useRef(false);

  const { controller, snapshot } = consent;
  const isReady = controller !== null && snapshot.granted && !snapshot.pending;
  const country = () => nutritionPrefs(current(), new Date().toISOString()).country;

  /** Gives false for what isn't food: then all stays as it was. */
  const adopt = (next: ResolvedMealEstimate, from: 'photo' | 'words'): boolean => {
    const matched = next.items.filter(({ foodId }) => foodId !== null).length;
    track('photo_meal_scanned', { items: next.items.length, matched, is_food: next.isFood });
    if (!next.isFood) {
      setMessage(
        from === 'photo'
          ? text(
              'مش شايفين أكل في الصورة. صوّر من فوق، وخلّي الصورة أوضح.',
              "We couldn't see any food. Try a clearer photo from above.",
            )
          : text('ما عرفناش الأكلات دي. جرّب اسم أوضح.', "We don't know these foods. Try clearer names."),
      );
      return false;
    }
    const kept = halalItems(next);
    setEstimate(next);
    setItems(kept);
    edited.current = false;
    if (kept.length < next.items.length) {
      setMessage(
        text(
          'شلنا أكل أو مشروب مش حلال؛ التطبيق بيسجّل الحلال بس.',
          "We left out what isn't halal; the app doesn't log non-halal food or drink.",
        ),
      );
    }
    return true;
  };

  /** Asks the server while the consent stands. What comes later than that is dropped. */
  const ask = async (
    from: 'photo' | 'words',
    request: (options: { signal: AbortSignal; expectedOwnerId: string }) => Promise<ResolvedMealEstimate>,
  ): Promise<ResolvedMealEstimate | undefined> => {
    if (!isReady || !ownerId) return undefined;
    setBusy(true);
    setMessage('');
    let ticket: ConsentTicket | undefined;
    try {
      ticket = controller.begin();
      const answer = await request({ signal: ticket.signal, expectedOwnerId: ownerId });
      if (!ticket.isCurrent()) return undefined;
      return adopt(answer, from) ? answer : undefined;
    } catch {
      if (!ticket || ticket.isCurrent()) {
        setMessage(
          text(
            'الـAI مش متاح دلوقتي. دوّر على الأكلة وسجّلها.',
            "AI isn't available right now. Search for the food and log it.",
          ),
        );
      }
      return undefined;
    } finally {
      ticket?.finish();
      setBusy(false);
    }
  };

  /** Another meal: what was found, and whether it was saved, is over. */
  const beginAnew = (): string => {
    const id = uuid();
    setScanId(id);
    setEstimate(undefined);
    setSource(mode);
    setItems([]);
    setOutcome(undefined);
    return id;
  };
  const analyze = (image: TakenPhoto, requestId: string) =>
    ask('photo', (options) => {
      const trimmed = note.trim().slice(0, 200);
      const request = {
        requestId,
        imageBase64: image.base64,
        country: country(),
        ...(trimmed && { note: trimmed }),
      };
      return estimateMealPhoto(api.requestApi, request, options);
    });
  const { photo, take, remove } = usePhoto('meal', SIZE, (answer: PhotoAnswer) => {
    switch (answer.status) {
      case 'taken':
        return analyze(answer.photo, beginAnew());
      case 'refused':
        return setMessage(
          text(
            'الكاميرا مش متاحة. اختار صورة من المعرض.',
            "We can't use the camera. Pick a photo from the gallery.",
          ),
        );
      case 'failed':
        return setMessage(
          text('الصورة كبيرة. اختار صورة أصغر.', 'That photo is too big. Choose a smaller one.'),
        );
    }
  });

  const describe = async (words: string, correction?: ResolvedMealEstimate): Promise<boolean> => {
    const trimmed = words.trim().slice(0, 500);
    if (trimmed === '') return false;
    if (!ownerId) {
      setMessage(
        text(
          'سجّل دخول عشان توصف أكلك للـAI، أو دوّر على الأكلة وسجّلها.',
          'Sign in to describe your food to AI, or search for the food and log it.',
        ),
      );
      return false;
    }
    if (!isReady) {
      setMessage(
        text('وافق الأول على إرسال الوصف للـAI.', 'First agree to send your description to the AI.'),
      );
      return false;
    }
    const previous = correction && previousEstimate(correction, items);
    const answer = await ask('words', (options) => {
      const request = { requestId: uuid(), text: trimmed, country: country(), ...(previous && { previous }) };
      return estimateMealWords(api.requestApi, request, options);
    });
    if (answer && correction) track('photo_meal_fixed', { items: answer.items.length });
    if (answer && !correction) {
      // Another meal, to be logged by itself. Until it is there, the one before stays in sight.
      setScanId(uuid());
      setOutcome(undefined);
      setSource('text');
      remove();
    }
    return answer !== undefined;
  };

  const save = async (as: 'logged' | 'checked', slot: MealSlot, day: string | undefined) => {
    if (!estimate || (as === 'logged' && items.length === 0)) return;
    const scan = { scanId, estimate, items, isDescribed: source === 'text' };
    const moment = { now: new Date().toISOString(), newId: uuid };
    const saved = await isSaved(
      update((state) =>
        as === 'logged'
          ? withScanLogged(state, scan, { slot, day }, moment)
          : withScanChecked(state, scan, moment.now),
      ),
    );
    if (!saved) return;
    setOutcome(as);
    track('photo_meal_saved', { logged: as === 'logged', items: items.length, edited: edited.current });
  };

  return {
    mode,
    setMode,
    photo,
    note,
    setNote,
    description,
    setDescription,
    busy,
    message,
    estimate,
    source,
    items,
    outcome,
    consent,
    isReady,
    isSignedIn: Boolean(ownerId),
    choose: async (from: 'camera' | 'library') => {
      setMessage('');
      await take(from);
    },
    analyze: () => photo && analyze(photo, scanId),
    describe,
    edit: (next: readonly ScannedItem[]) => {
      setEstimate((last) => last && withDishOf(current(), last, { before: items, after: next }));
      setItems(next);
      edited.current = true;
    },
    save,
    /** A scan of before: it can be logged once more, as a scan of its own. */
    reopen: ({ result }: ScanHistoryEntry) => {
      beginAnew();
      remove();
      setMessage('');
      adopt(result, 'photo');
    },
  };
}

export type MealScan = ReturnType<typeof useMealScan>;
