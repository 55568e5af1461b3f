import {
  canonicalBarcode,
  cleanBarcode,
  gtinCheckValid,
  type PackagedProduct,
  productHaramReason,
  productHasNutrition,
  sameBarcode,
  typicalDensity,
} from '@velmo/nutrition';
import { useEffect, useRef } from 'react';
import { lookupOpenFoodFacts, type ProductLookup } from '../../../device/open-food-facts';
import { useDisplay } from '../../../display/display-context';
import { lookupProduct } from '../../../domain/cloud/api/food-scans';
import { draftOfProduct, draftWithoutProduct } from '../../../domain/cloud/api/label-scan';
import { useAppActions } from '../../../store/app-context';
import { api } from '../../../store/cloud';
import { useAccountId } from '../../../store/use-account-id';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useHaramReason } from './use-haram-reason';
import type { LabelDraftState } from './use-label-draft';

export type LookupOptions = {
  /** The kind of barcode that the camera saw. */
  readonly type: string | undefined;
  /** The user has a food with this barcode. */
  readonly onKnown: (foodId: string) => void;
  readonly onIncomplete: () => void;
};

/** Finds the product of a barcode, and fills the draft with it. */
export function useProductLookup(label: LabelDraftState, { type, onKnown, onIncomplete }: LookupOptions) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const haramReason = useHaramReason();
  const { current } = useAppActions();
  const ownerId = useAccountId();

  const lookups = useRef<AbortController>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account, or a closed screen, ends a lookup
  useEffect(() => () => lookups.current?.abort(), [ownerId]);

  const drop = (code: string, next: LabelDraftState['outcome']) => {
    // The last product's serving says nothing of this one.
    if (label.product) label.setPortion('100');
    label.setProduct(undefined);
    label.show((held) => draftWithoutProduct(held, code));
    label.setOutcome(next);
  };
  const take = (found: PackagedProduct, code: string): string => {
    const reason = productHaramReason(found);
    if (reason) {
      drop(code, 'haram');
      return filled(
        'المنتج ده مش حلال ({label})، فمش موجود في التطبيق.',
        "This product isn't halal ({label}), so it isn't available in the app.",
        { label: haramReason(reason) },
      );
    }
    const { servingAmount } = found;
    const density = servingAmount?.unit === 'ml' ? typicalDensity(found) : 1;
    label.setProduct(found);
    label.setOutcome('none');
    label.show(() => draftOfProduct(found, code, locale !== 'en'));
    label.setPortion(String(servingAmount ? Math.round(servingAmount.value * density) : 100));
    if (!productHasNutrition(found)) {
      label.setTab('type');
      return text(
        'لقينا المنتج، بس فيه قيم ناقصة. كمّلها من على العبوة.',
        'We found the product, but some of its values are missing. Fill them in from the pack.',
      );
    }
    return found.plausible
      ? text(
          'لقيناه! قارن القيم باللي على العبوة وسجّله.',
          'Found it! Compare the values with the pack, then log it.',
        )
      : text(
          'أرقام المنتج ده فيها حاجة غلط. قارنها بالعبوة قبل ما تحفظ.',
          'Something is wrong with the numbers we have for this product. Compare them with the pack before you save.',
        );
  };
  const tellOf = ({ status, product: found }: ProductLookup, code: string): string => {
    if (status === 'found') return take(found, code);
    drop(code, status === 'not_found' ? 'not_found' : 'none');
    return status === 'not_found'
      ? text(
          'المنتج ده لسه مش عندنا. صوّر جدول القيم الغذائية أو اكتب قيمه، وهتلاقي المنتج المرة الجاية.',
          "We don't know this product yet. Take a photo of the nutrition table or type in its numbers, and we'll know the product next time.",
        )
      : text(
          'مش عارفين ندوّر دلوقتي. اتأكد إن النت شغّال، أو اكتب القيم من على العبوة.',
          "We can't search right now; you may be offline. Type in the numbers from the pack.",
        );
  };

  return async (typed: string): Promise<void> => {
    const code = cleanBarcode(typed);
    const canonical = canonicalBarcode(code, type);
    if (canonical === null) return onIncomplete();
    const known = current().customFoods.find(({ barcode }) => sameBarcode(barcode, code));
    if (known) return onKnown(known.id);
    if (!gtinCheckValid(canonical)) {
      label.setMessage(
        text(
          'راجع الباركود، ممكن يكون فيه رقم غلط.',
          "That isn't a valid barcode. One of its digits may be wrong.",
        ),
      );
    }
    lookups.current?.abort();
    const ending = new AbortController();
    lookups.current = ending;
    const { signal } = ending;
    label.setBusy(true);
    try {
      const answer = await productFor(code, { ownerId, signal, type });
      if (!signal.aborted) label.setMessage(tellOf(answer, code));
    } finally {
      if (lookups.current === ending) label.setBusy(false);
    }
  };
}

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
