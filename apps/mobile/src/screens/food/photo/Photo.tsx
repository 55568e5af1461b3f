/*
 * Puts the whole photo and description flow on one page. The scan from useMealScan and the target
 * from useLogTarget are created once here and handed to the parts, so they all work on the same
 * meal and the same slot. The page has no steps of its own: which parts show follows from the
 * scan's mode, readiness, estimate and outcome. Recent checks fill the space until there is an
 * estimate; then the result and the correction sheet take over.
 */
import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Chip } from '../../../ui/controls/Chip';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Row } from '../../../ui/layout/Row';
import { DockedPage } from '../../../ui/page/DockedPage';
import { NavTitle } from '../../../ui/page/NavTitle';
import { useLogTarget } from '../use-log-target';
import { ConsentCard } from './ConsentCard';
import { CorrectionSheet } from './CorrectionSheet';
import { DescribeInput, PhotoInput } from './Inputs';
import { MessageRow, Working } from './MessageRow';
import { RecentChecks } from './RecentChecks';
import { Result } from './Result';
import { ScanSteps } from './ScanSteps';
import { type MealScan, useMealScan } from './use-meal-scan';

/** A meal from a photo or from a few words: looked at by AI, put right by the user, then logged. */
export function Photo() {
  const { text } = useDisplay();
  const names = useSlotNames();
  const target = useLogTarget();
  const scan = useMealScan();
  // Kept here because Result asks for the correction while the sheet stands beside it on the page.
  const [isCorrecting, setIsCorrecting] = useState(false);
  const { mode, setMode, estimate, outcome, isReady, busy } = scan;
  const describeTitle = text('اوصف أكلك للـAI', 'Describe your food to the AI');
  // The view that gets onLayout is mounted even when it is empty, so its place is known before the
  // first message or result appears in it.
  const { scroller, onLayout } = useAnswerInSight(scan);
  // The steps follow from the scan: 3 once it is saved or kept, 2 with an estimate, otherwise 1.
  return (
    <DockedPage scrollerRef={scroller} edges={['bottom', 'left', 'right']} gap={GAP}>
      <NavTitle
        title={mode === 'photo' ? text('صوّر أكلك', 'Take a photo of your meal') : describeTitle}
        sub={names.withDay(target.slot, target.dayText)}
      />
      <ScanSteps current={outcome ? 3 : estimate ? 2 : 1} />
      <Row style={{ gap: 8 }}>
        <Chip
          icon="camera"
          title={text('صورة', 'Photo')}
          selected={mode === 'photo'}
          onPress={() => setMode('photo')}
        />
        <Chip
          icon="chatbubble-ellipses"
          title={describeTitle}
          selected={mode === 'text'}
          onPress={() => setMode('text')}
        />
      </Row>
      {!isReady && <ConsentCard scan={scan} target={target} />}
      {mode === 'text' && <DescribeInput scan={scan} target={target} />}
      {/* Nobody takes a photo that nothing can come of. */}
      {mode === 'photo' && scan.isSignedIn && <PhotoInput scan={scan} />}
      <View onLayout={onLayout} style={{ gap: GAP }}>
        <MessageRow scan={scan} target={target} />
        {busy && <Working />}
        {estimate && (
          <Result scan={scan} estimate={estimate} target={target} onCorrect={() => setIsCorrecting(true)} />
        )}
      </View>
      {!estimate && <RecentChecks onOpen={scan.reopen} />}
      {estimate && (
        <CorrectionSheet
          visible={isCorrecting}
          scan={scan}
          estimate={estimate}
          onClose={() => setIsCorrecting(false)}
        />
      )}
    </DockedPage>
  );
}

/** A photo fills a small screen: what becomes of it would appear below the edge. */
function useAnswerInSight({ busy, estimate, message }: MealScan) {
  const scroller = useRef<ScrollView>(null);
  // A ref and not state: a new layout needs to be remembered, but not to cause another render.
  const top = useRef(0);
  useEffect(() => {
    // Runs when work starts, and when an estimate or message arrives or changes. If all three are
    // empty the page stays where it is. The gap is taken off to leave some air above: a top of 620
    // scrolls to 606.
    if (busy || estimate || message) scroller.current?.scrollTo({ y: top.current - GAP, animated: true });
  }, [busy, estimate, message]);
  return {
    scroller,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      top.current = nativeEvent.layout.y;
    },
  };
}

const GAP = 14;
