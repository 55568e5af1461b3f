import { cleanBarcode, type PackagedProduct } from '@velmo/nutrition';
import { useMemo, useState } from 'react';
import { emptyDraft, type LabelDraft, productExtras } from '../../../domain/cloud/api/label-scan';

export type ScanTab = 'barcode' | 'photo' | 'type';

type Told = {
  readonly message: string;
  /** It answers who has just pressed a button that saves. */
  readonly isOfSave?: true;
};

const SILENT: Told = { message: '' };

export type LabelDraftState = ReturnType<typeof useLabelDraft>;

/** What is known of a packaged food so far, and what was said of it. */
export function useLabelDraft(barcode: string, firstTab: ScanTab) {
  const [tab, setTab] = useState(firstTab);
  const [draft, setDraft] = useState(() => emptyDraft(cleanBarcode(barcode)));
  const [product, setProduct] = useState<PackagedProduct>();
  const [outcome, setOutcome] = useState<'none' | 'not_found' | 'haram'>('none');
  const [isReviewed, setIsReviewed] = useState(false);
  const [saved, setSaved] = useState<'product' | 'meal'>();
  const [busy, setBusy] = useState(false);
  const [told, setTold] = useState<Told>(SILENT);
  const [portion, setPortion] = useState('100');
  const extras = useMemo(() => productExtras(product, draft), [product, draft]);

  /** A new draft has yet to be compared with the packet, and saved. */
  const show = (next: (held: LabelDraft) => LabelDraft) => {
    setDraft(next);
    setIsReviewed(false);
    setSaved(undefined);
    setTold((held) => (held.isOfSave ? SILENT : held));
  };
  return {
    tab,
    setTab,
    draft,
    show,
    edit: (change: Partial<LabelDraft>) => show((held) => ({ ...held, ...change })),
    product,
    setProduct,
    extras,
    outcome,
    setOutcome,
    isReviewed,
    setIsReviewed,
    saved,
    setSaved,
    busy,
    setBusy,
    ...told,
    setMessage: (message: string) => setTold({ message }),
    answerSave: (message: string) => setTold({ message, isOfSave: true }),
    portion,
    setPortion,
  };
}
