import { localDay } from '@velmo/contracts';
import {
  canonicalBarcode,
  cleanBarcode,
  type FoodRecord,
  gtinCheckValid,
  HARAM_LABEL,
  type HaramReason,
  haramReason,
  type PackagedProduct,
  productHaramReason,
  productHasNutrition,
  sameBarcode,
  typicalDensity,
} from '@velmo/nutrition';
import { type Href, router, useLocalSearchParams } from 'expo-router';
import { useEffect, useMemo, useRef, useState } from 'react';
import { lookupOpenFoodFacts, type ProductLookup } from '../../../device/open-food-facts';
import { useDisplay } from '../../../display/display-context';
import { lookupProduct } from '../../../domain/cloud/api/food-scans';
import {
  draftOfProduct,
  draftWithoutProduct,
  emptyDraft,
  type LabelDraft,
  linkedFood,
  portionGrams,
  portionKcal,
  productExtras,
  withLabelSaved,
  withLinkedFood,
} from '../../../domain/nutrition/meals/label-scan';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { api } from '../../../store/cloud';
import { isMealSlot } from '../../../ui/food/meal-slots';
import { isSaved } from '../../../ui/plan/is-saved';
import { useFilledText } from '../../../ui/text/use-filled-text';

export type ScanTab = 'barcode' | 'photo' | 'type';

type Params = {
  readonly barcode?: string;
  readonly type?: string;
  readonly mode?: string;
  readonly slot?: string;
  readonly day?: string;
};

type Told = {
  readonly message: string;
  /** It answers who has just pressed a button that saves. */
  readonly isOfSave?: true;
};

const SILENT: Told = { message: '' };

const DAY = /^\d{4}-\d{2}-\d{2}$/;

/** A packaged food on its way into the app: what is known of it, and what can be done with it. */
export function useLabelScan() {
  const params = useLocalSearchParams<Params>();
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { current, update } = useAppActions();
  const ownerId = useAppState(({ cloudOwnerId }) => cloudOwnerId);
  const [tab, setTab] = useState<ScanTab>(params.mode === 'label' && !params.barcode ? 'photo' : 'barcode');
  const [draft, setDraft] = useState(() => emptyDraft(cleanBarcode(params.barcode ?? '')));
  const [product, setProduct] = useState<PackagedProduct>();
  const [outcome, setOutcome] = useState<'none' | 'not_found' | 'haram'>('none');
  const [isReviewed, setIsReviewed] = useState(false);
  const [saved, setSaved] = useState<'product' | 'meal'>();
  const [busy, setBusy] = useState(false);
  const [told, setTold] = useState<Told>(SILENT);
  const [portion, setPortion] = useState('100');

  const passed = {
    ...(isMealSlot(params.slot) && { slot: params.slot }),
    ...(params.day && { day: params.day }),
  };
  const openInstead = (pathname: string, more: object = {}) =>
    router.replace({ pathname, params: { ...more, ...passed } } as Href);

  const extras = useMemo(() => productExtras(product, draft), [product, draft]);
  const grams = portionGrams(portion);

  const setMessage = (message: string) => setTold({ message });
  /** A new draft has yet to be compared with the packet, and saved. */
  const show = (next: (held: LabelDraft) => LabelDraft) => {
    setDraft(next);
    setIsReviewed(false);
    setSaved(undefined);
    setTold((held) => (held.isOfSave ? SILENT : held));
  };
  const reasonText = (reason: HaramReason) =>
    locale === 'en' ? HARAM_LABEL[reason].en.toLowerCase() : name(HARAM_LABEL[reason]);

  const lookups = useRef<AbortController>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account, or a closed screen, ends a lookup
  useEffect(() => () => lookups.current?.abort(), [ownerId]);

  const drop = (code: string, next: typeof outcome) => {
    setProduct(undefined);
    show((held) => draftWithoutProduct(held, code));
    setOutcome(next);
  };
  const take = (found: PackagedProduct, code: string) => {
    const reason = productHaramReason(found);
    if (reason) {
      drop(code, 'haram');
      return filled(
        'المنتج ده مش حلال ({label})، فمش موجود في التطبيق.',
        "This product isn't halal ({label}), so it isn't available in the app.",
        { label: reasonText(reason) },
      );
    }
    const { servingAmount } = found;
    const density = servingAmount?.unit === 'ml' ? typicalDensity(found) : 1;
    setProduct(found);
    setOutcome('none');
    show(() => draftOfProduct(found, code, locale !== 'en'));
    setPortion(String(servingAmount ? Math.round(servingAmount.value * density) : 100));
    if (!productHasNutrition(found)) {
      setTab('type');
      return text(
        'لقينا المنتج، بس مش كل القيم موجودة. كمّلها من على العبوة.',
        'Product found, but its nutrition values are incomplete. Fill them in from the package.',
      );
    }
    return found.plausible
      ? text(
          'لقيناه! قارن القيم بالعبوة بسرعة وسجّله.',
          'Found it! Give the values a quick check against the package, then log.',
        )
      : text(
          'القيم دي مش راكبة على بعضها. قارنها بالعبوة قبل ما تحفظ.',
          "This product's listed values don't add up. Compare them with the package before saving.",
        );
  };
  const tellOf = ({ status, product: found }: ProductLookup, code: string): string => {
    if (status === 'found') return take(found, code);
    drop(code, status === 'not_found' ? 'not_found' : 'none');
    return status === 'not_found'
      ? text(
          'المنتج ده لسه مش عندنا. صوّر جدول القيم أو اكتبه، وهتلاقيه المرة الجاية.',
          "This product isn't in the database yet. Photograph or type the nutrition table and it will be saved for next time.",
        )
      : text(
          'مش عارفين ندوّر دلوقتي. اكتب القيم من على العبوة.',
          'Lookup is unavailable right now (offline?). You can type the values from the package.',
        );
  };

  const incomplete = text(
    'اكتب الباركود كامل (٨ أو ١٢ أو ١٣ رقم).',
    'Enter the complete barcode (8, 12 or 13 digits).',
  );
  const lookup = async (typed: string = draft.barcode) => {
    const code = cleanBarcode(typed);
    const canonical = canonicalBarcode(code, params.type);
    if (canonical === null) return setMessage(incomplete);
    const known = current().customFoods.find(({ barcode }) => sameBarcode(barcode, code));
    if (known) return openInstead('/food-detail', { id: known.id });
    if (!gtinCheckValid(canonical)) {
      setMessage(
        text(
          'راجع الباركود، ممكن فيه رقم غلط.',
          "The barcode check digit doesn't match; a digit may be wrong.",
        ),
      );
    }
    lookups.current?.abort();
    const ending = new AbortController();
    lookups.current = ending;
    const { signal } = ending;
    setBusy(true);
    try {
      const answer = await productFor(code, { ownerId, signal, type: params.type });
      if (!signal.aborted) setMessage(tellOf(answer, code));
    } finally {
      if (lookups.current === ending) setBusy(false);
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the barcode that the screen was opened with
  useEffect(() => {
    if (params.barcode) lookup();
  }, []);

  const linkTo = async (food: FoodRecord) => {
    const linked = linkedFood(food, draft.barcode, { now: new Date().toISOString(), newId: uuid });
    if (!linked) return setMessage(incomplete);
    if (await isSaved(update((state) => withLinkedFood(state, linked, ownerId)))) {
      return openInstead('/food-detail', { id: linked.id });
    }
    setMessage(text('مقدرناش نحفظ الربط. جرّب تاني.', 'Could not save the link. Try again.'));
  };

  const save = async (logs: boolean) => {
    const answer = (message: string) => setTold({ message, isOfSave: true });
    if (!isReviewed || saved || busy) return;
    if (logs && grams === null) {
      return answer(text('راجع وزن الحصة بالجرام.', 'Check the portion weight in grams.'));
    }
    const reason = haramReason({ names: { ar: draft.name, en: draft.name }, dietaryTags: [] });
    if (reason) {
      return answer(
        filled('ده مش حلال ({label})، فمش هنسجّله.', "That isn't halal ({label}), so it can't be saved.", {
          label: reasonText(reason),
        }),
      );
    }
    setBusy(true);
    const now = new Date().toISOString();
    const day = params.day && DAY.test(params.day) ? params.day : localDay(now, current().timezone);
    const eaten = logs && grams !== null ? { grams, slot: passed.slot, day } : undefined;
    const label = { draft, extras, ownerId, ...(eaten && { eaten }) };
    const done = await isSaved(update((state) => withLabelSaved(state, label, { now, newId: uuid })));
    setBusy(false);
    if (!done) {
      return answer(
        text(
          'راجع الاسم والوحدات ووزن الحصة والقيم. لو القيم لكل ١٠٠ مل، اكتب الكثافة (حوالي ١ للمشروبات). كله مظبوط؟ احفظ تاني.',
          'Check the name, units, serving weight and values. For a per-100 ml label enter the density (about 1 for drinks). If values are correct, retry saving.',
        ),
      );
    }
    setSaved(logs ? 'meal' : 'product');
    answer(
      logs
        ? text('المنتج اتحفظ والحصة اتسجّلت.', 'Product saved and portion logged.')
        : text(
            'المنتج اتحفظ عندك وهتلاقيه في البحث والباركود بعد كده.',
            'Product saved for future search and barcode scans.',
          ),
    );
  };

  return {
    tab,
    setTab,
    draft,
    edit: (change: Partial<LabelDraft>) => show((held) => ({ ...held, ...change })),
    show,
    product,
    extras,
    outcome,
    isReviewed,
    setIsReviewed,
    saved,
    busy,
    setBusy,
    ...told,
    setMessage,
    portion,
    setPortion,
    grams,
    kcal: portionKcal(draft, extras, grams),
    passed,
    openInstead,
    lookup,
    linkTo,
    save,
  };
}

export type LabelScanState = ReturnType<typeof useLabelScan>;

type Asking = {
  readonly ownerId: string | null | undefined;
  readonly signal: AbortSignal;
  readonly type: string | undefined;
};

/** The app's server first, for who is signed in; the open database where that can't tell. */
async function productFor(code: string, { ownerId, signal, type }: Asking): Promise<ProductLookup> {
  const answer = ownerId
    ? await lookupProduct(api.requestApi, code, { expectedOwnerId: ownerId, signal })
    : undefined;
  if (answer && answer.status !== 'unavailable') return answer;
  return lookupOpenFoodFacts(code, signal, type);
}
