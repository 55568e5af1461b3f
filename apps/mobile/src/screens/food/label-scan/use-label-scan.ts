import { localDay } from '@velmo/contracts';
import { type FoodRecord, haramReason } from '@velmo/nutrition';
import { type Href, router, useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { useDisplay } from '../../../display/display-context';
import {
  linkedFood,
  portionGrams,
  portionKcal,
  previewFood,
  withLabelSaved,
  withLinkedFood,
} from '../../../domain/cloud/api/label-scan';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { isMealSlot } from '../../../ui/food/meal-slots';
import { isSaved } from '../../../ui/plan/is-saved';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTextParam } from '../../../ui/use-text-param';
import { useHaramReason } from './use-haram-reason';
import { useLabelDraft } from './use-label-draft';
import { useProductLookup } from './use-product-lookup';

type Params = {
  readonly barcode?: string;
  readonly type?: string;
  readonly mode?: string;
  readonly slot?: string;
  readonly day?: string;
};

const DAY = /^\d{4}-\d{2}-\d{2}$/;

export type LabelScanState = ReturnType<typeof useLabelScan>;

/** A packaged food on its way into the app: what is known of it, and what can be done with it. */
export function useLabelScan() {
  const params = { ...useLocalSearchParams<Params>(), barcode: useTextParam('barcode') };
  const { text } = useDisplay();
  const filled = useFilledText();
  const reasonText = useHaramReason();
  const { current, update } = useAppActions();
  const ownerId = useAppState(({ cloudOwnerId }) => cloudOwnerId);
  const isOfPhoto = params.mode === 'label' && !params.barcode;
  const label = useLabelDraft(params.barcode ?? '', isOfPhoto ? 'photo' : 'barcode');
  const { draft, extras, isReviewed, saved, busy, setBusy, setMessage, answerSave } = label;
  const grams = portionGrams(label.portion);

  const passed = {
    ...(isMealSlot(params.slot) && { slot: params.slot }),
    ...(params.day && { day: params.day }),
  };
  const openInstead = (pathname: string, more: object = {}) =>
    router.replace({ pathname, params: { ...more, ...passed } } as Href);
  const sayIncomplete = () =>
    setMessage(
      text('اكتب الباركود كامل (٨ أو ١٢ أو ١٣ رقم).', 'Enter the whole barcode (8, 12 or 13 digits).'),
    );

  const lookUp = useProductLookup(label, {
    type: params.type,
    onKnown: (id) => openInstead('/food-detail', { id }),
    onIncomplete: sayIncomplete,
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the barcode that the screen was opened with
  useEffect(() => {
    if (params.barcode) lookUp(draft.barcode);
  }, []);

  const linkTo = async (food: FoodRecord) => {
    const linked = linkedFood(food, draft.barcode, { now: new Date().toISOString(), newId: uuid });
    if (!linked) return sayIncomplete();
    if (await isSaved(update((state) => withLinkedFood(state, linked, ownerId)))) {
      return openInstead('/food-detail', { id: linked.id });
    }
    setMessage(
      text('مقدرناش نربط الباركود بالأكلة. جرّب تاني.', "Couldn't link this barcode to the food. Try again."),
    );
  };

  const save = async (logs: boolean) => {
    if (!isReviewed || saved || busy) return;
    if (logs && grams === null) {
      return answerSave(text('راجع وزن الحصة بالجرام.', 'Check the portion weight in grams.'));
    }
    const reason = haramReason({ names: { ar: draft.name, en: draft.name }, dietaryTags: [] });
    if (reason) {
      return answerSave(
        filled('ده مش حلال ({label})، فمش هنسجّله.', "That isn't halal ({label}), so it can't be saved.", {
          label: reasonText(reason),
        }),
      );
    }
    if (draft.basis === 'unknown') {
      return answerSave(
        text(
          'الأول اختار الكمية اللي أرقام الملصق محسوبة عليها، زي ١٠٠ جم.',
          "First choose the amount the label's numbers are for, such as 100 g.",
        ),
      );
    }
    if (!previewFood(draft, extras)) {
      return answerSave(
        text(
          'راجع الاسم والوحدات ووزن الحصة والقيم. لو القيم لكل ١٠٠ مل، اكتب الكثافة (حوالي ١ للمشروبات). كله مظبوط؟ احفظ تاني.',
          'Check the name, units, serving weight and values. If the label is per 100 ml, add the density (about 1 for drinks). All correct? Save again.',
        ),
      );
    }
    setBusy(true);
    const now = new Date().toISOString();
    const day = params.day && DAY.test(params.day) ? params.day : localDay(now, current().timezone);
    const eaten = logs && grams !== null ? { grams, slot: passed.slot, day } : undefined;
    const product = { draft, extras, ownerId, ...(eaten && { eaten }) };
    const done = await isSaved(update((state) => withLabelSaved(state, product, { now, newId: uuid })));
    setBusy(false);
    if (!done) return;
    label.setSaved(logs ? 'meal' : 'product');
    answerSave(
      logs
        ? text('المنتج اتحفظ والحصة اتسجّلت.', 'Product saved and portion logged.')
        : text(
            'المنتج اتحفظ عندك، وهتلاقيه في البحث بعد كده.',
            "Product saved. From now on you'll find it when you search.",
          ),
    );
  };

  return {
    ...label,
    grams,
    kcal: portionKcal(draft, extras, grams),
    passed,
    openInstead,
    lookup: () => lookUp(draft.barcode),
    linkTo,
    save,
  };
}
