/*
 * Puts three ways to enter a packaged food on one page: barcode, label photo and typed values. A
 * single scan state lives here and is handed to each tab, so what one finds is there for the
 * others. The photo state is built on top of it, and the doubts from reading a photo are passed to
 * the typed values. A product ruled out as not halal replaces the form for typing with a notice.
 */
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Notice } from '../../../ui/controls/Notice';
import { Segmented } from '../../../ui/controls/Segmented';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { DockedPage } from '../../../ui/page/DockedPage';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Label } from '../../../ui/text/Label';
import { useLogTarget } from '../use-log-target';
import { BarcodeTab, NotHalal } from './BarcodeTab';
import { PhotoTab } from './PhotoTab';
import { useLabelPhoto } from './use-label-photo';
import { useLabelScan } from './use-label-scan';
import { ValuesTab } from './ValuesTab';

/** A packaged food that the app doesn't know: by its barcode, from a photo of its label, or typed. */
export function LabelScan() {
  const { text } = useDisplay();
  const names = useSlotNames();
  const { dayText } = useLogTarget();
  const scan = useLabelScan();
  // Needs the scan state, so it comes after it. It is held here and not in the photo tab, because
  // that tab unmounts on a switch, while the values tab still needs what the photo gave.
  const photo = useLabelPhoto(scan);
  const { tab, setTab, passed, message, outcome, saved } = scan;
  const scroller = useRef<ScrollView>(null);
  // The next part is read from its beginning, though the last one was left at its end.
  useEffect(() => {
    // The jump isn't animated, so the new tab doesn't slide past. The ref is empty until the page
    // has mounted, hence the optional call.
    if (tab) scroller.current?.scrollTo({ y: 0, animated: false });
  }, [tab]);
  return (
    <DockedPage scrollerRef={scroller} edges={['bottom', 'left', 'right']} gap={14}>
      <NavTitle
        title={text('باركود وملصق', 'Barcode & label')}
        sub={passed.slot ? names.withDay(passed.slot, dayText) : dayText}
      />
      <Segmented
        options={[
          { id: 'barcode', title: text('باركود', 'Barcode') },
          { id: 'photo', title: text('صورة الملصق', 'Label photo') },
          { id: 'type', title: text('اكتب القيم', 'Enter the values') },
        ]}
        value={tab}
        onChange={setTab}
      />
      {message !== '' && <Notice tone={saved ? 'success' : 'info'} text={message} />}
      {tab === 'barcode' && <BarcodeTab scan={scan} />}
      {tab === 'photo' && <PhotoTab scan={scan} photo={photo} />}
      {tab === 'type' &&
        (outcome === 'haram' ? (
          <NotHalal scan={scan} />
        ) : (
          <ValuesTab scan={scan} doubts={photo.extraction?.ambiguities} />
        ))}
      <Label subtle size={13}>
        {text(
          'راجع مسببات الحساسية على العبوة؛ الباركود مش بيأكد إن المنتج خالي منها. المنتجات اللي مش حلال مش بتظهر.',
          "Check the pack for allergens: a scan can't promise that there are none. We don't show products that aren't halal.",
        )}
      </Label>
    </DockedPage>
  );
}
