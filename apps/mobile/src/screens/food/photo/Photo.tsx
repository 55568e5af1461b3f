import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { Chip } from '../../../ui/controls/Chip';
import { NavTitle } from '../../../ui/food/NavTitle';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Row } from '../../../ui/layout/Row';
import { Page } from '../../../ui/page/Page';
import { useLogTarget } from '../use-log-target';
import { ConsentCard } from './ConsentCard';
import { CorrectionSheet } from './CorrectionSheet';
import { DescribeInput, PhotoInput } from './Inputs';
import { MessageRow, Working } from './MessageRow';
import { RecentChecks } from './RecentChecks';
import { Result } from './Result';
import { ScanSteps } from './ScanSteps';
import { useMealScan } from './use-meal-scan';

/** A meal from a photo or from a few words: looked at by AI, put right by the user, then logged. */
export function Photo() {
  const { text } = useDisplay();
  const names = useSlotNames();
  const target = useLogTarget();
  const scan = useMealScan();
  const [isCorrecting, setIsCorrecting] = useState(false);
  const { mode, setMode, estimate, outcome, isReady, busy } = scan;
  const describeTitle = text('اوصف للـAI', 'Describe with AI');
  const hasResult = estimate?.isFood === true;
  return (
    <Page edges={['bottom', 'left', 'right']} gap={14}>
      <NavTitle
        title={mode === 'photo' ? text('صوّر أكلك', 'Snap your meal') : describeTitle}
        sub={names.withDay(target.slot, target.dayText)}
      />
      <ScanSteps current={outcome ? 3 : hasResult ? 2 : 1} />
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
      {mode === 'photo' ? <PhotoInput scan={scan} /> : <DescribeInput scan={scan} target={target} />}
      <MessageRow scan={scan} target={target} />
      {busy && <Working />}
      {hasResult && (
        <Result scan={scan} estimate={estimate} target={target} onCorrect={() => setIsCorrecting(true)} />
      )}
      {!estimate && <RecentChecks onOpen={scan.reopen} />}
      {estimate && (
        <CorrectionSheet
          visible={isCorrecting}
          scan={scan}
          estimate={estimate}
          onClose={() => setIsCorrecting(false)}
        />
      )}
    </Page>
  );
}
