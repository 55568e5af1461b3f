import { memo, type RefObject, useEffect } from 'react';
import { View } from 'react-native';
import { BarcodeCamera } from '../../../device/barcode-camera';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { Segmented } from '../../../ui/controls/Segmented';
import type { LogTarget } from '../use-log-target';
import { MethodChips } from './MethodChips';
import { useBarcode } from './use-barcode';

export type FinderTab = 'search' | 'browse' | 'mine';

export type OtherWaysProps = {
  readonly target: LogTarget;
  /** Read when a way is taken: these aren't drawn anew for each letter. */
  readonly typed: RefObject<string>;
  /** What is typed, when it is one. */
  readonly barcode: string | undefined;
  readonly message: string;
  readonly scansAtOnce: boolean;
  readonly tab: FinderTab;
  readonly onTab: (tab: FinderTab) => void;
};

/** What stands between the search field and the foods. */
export const OtherWays = memo(function OtherWays(props: OtherWaysProps) {
  const { target, typed, barcode, message, scansAtOnce, tab, onTab } = props;
  const { text } = useDisplay();
  const { camera, scan, read, lookUp } = useBarcode(target);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    if (scansAtOnce) scan();
  }, []);
  return (
    <View style={{ gap: 10, marginTop: -10 }}>
      {message !== '' && <Notice tone="error" text={message} />}
      {camera === 'refused' && (
        <Notice
          tone="error"
          text={text(
            'الكاميرا مش متاحة. اكتب رقم الباركود.',
            "We can't use the camera. Type the number under the barcode.",
          )}
        />
      )}
      <MethodChips onward={target.onward} typed={typed} onScan={scan} />
      {camera === 'on' && (
        <View style={CAMERA}>
          <BarcodeCamera onRead={read} style={{ flex: 1 }} />
        </View>
      )}
      {barcode !== undefined && (
        <Button
          compact
          secondary
          icon="globe"
          title={text('دوّر على الباركود ده', 'Look up this barcode')}
          onPress={() => lookUp(barcode)}
        />
      )}
      <Segmented
        options={[
          { id: 'search', title: text('بحث', 'Search') },
          { id: 'browse', title: text('تصفّح', 'Browse') },
          { id: 'mine', title: text('أكلي ووصفاتي', 'My foods & recipes') },
        ]}
        value={tab}
        onChange={onTab}
      />
    </View>
  );
});

const CAMERA = { overflow: 'hidden', height: 220, borderRadius: 20 } as const;
