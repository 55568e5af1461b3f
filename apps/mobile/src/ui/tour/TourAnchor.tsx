import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PageTopContext } from '../page/page-top';
import { useScreenFocus } from '../use-screen-focus';
import { useLime } from './bubble-theme';
import { InlineTourCard } from './InlineTourCard';
import { type InlineTourStop, tourAnchors, useInlineTourStop } from './tour-anchors';

export type TourAnchorProps = {
  /** The name under which the tour knows the place. */
  readonly testID: string;
  /** Spoken name of the control. */
  readonly label?: string | undefined;
  readonly style?: StyleProp<ViewStyle>;
  /** An `InlineTourSlot` on the same screen shows the tour's card. */
  readonly cardElsewhere?: boolean | undefined;
  readonly children: ReactNode;
};

/** A place on a screen that the tour can point at while the screen is in front. */
export function TourAnchor({ testID, label, style, cardElsewhere = false, children }: TourAnchorProps) {
  const view = useRef<View>(null);
  const isFocused = useScreenFocus();
  const lime = useLime();
  const stop = useStopAt(testID, isFocused);

  // All of them stand at the top of their page, which may have been left further down.
  const reveal = useContext(PageTopContext);
  useEffect(() => {
    if (!isFocused) return;
    return tourAnchors.register(testID, {
      ref: view,
      ...(label !== undefined && { label }),
      ...(reveal && { reveal }),
    });
  }, [isFocused, testID, label, reveal]);

  const isTold = stop !== null;
  useEffect(() => {
    if (isTold) reveal?.();
  }, [isTold, reveal]);

  return (
    <View style={style}>
      {stop && !cardElsewhere && <InlineTourCard stop={stop} />}
      <View
        ref={view}
        collapsable={false}
        testID={testID}
        onLayout={() => tourAnchors.bump()}
        style={stop && { padding: 3, borderWidth: 3, borderRadius: 24, borderColor: lime }}
      >
        {children}
      </View>
    </View>
  );
}

export type InlineTourSlotProps = {
  readonly anchor: string;
  /** Where the place stands from here. */
  readonly pointer: 'up' | 'down';
};

/** Where a screen has room for the tour's card of a place. */
export function InlineTourSlot({ anchor, pointer }: InlineTourSlotProps) {
  const stop = useStopAt(anchor, useScreenFocus());
  return stop && <InlineTourCard stop={stop} pointer={pointer} />;
}

function useStopAt(anchorId: string, isFocused: boolean): InlineTourStop | null {
  const stop = useInlineTourStop(anchorId);
  return isFocused ? stop : null;
}
