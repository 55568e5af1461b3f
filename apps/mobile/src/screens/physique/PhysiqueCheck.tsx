/*
 * Builds the whole check-in screen around one work object, made here once and handed to each step,
 * so that photos taken in the first step reach the comparison and the analysis. useShownCheck
 * derives from it the list of check-ins, the one on show and the baseline. Results and settings
 * sit below the steps, outside the pregnancy branch, so earlier check-ins stay within reach while
 * taking new ones is paused.
 */
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isPregnant } from '../../domain/person/body/pregnancy';
import { useAppState } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { InlineTip } from '../../ui/guide/InlineTip';
import { DockedPage } from '../../ui/page/DockedPage';
import { NavTitle } from '../../ui/page/NavTitle';
import { NumberedSteps } from '../../ui/steps/NumberedSteps';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { AnalysisStep } from './AnalysisStep';
import { CheckSettings } from './CheckSettings';
import { CompareStep } from './CompareStep';
import { RetakeCard } from './RetakeCard';
import { CheckResult } from './result/CheckResult';
import { StatusCard } from './StatusCard';
import { TakePhotos } from './TakePhotos';
import { useAnswerInSight } from './use-answer-in-sight';
import { usePhysiqueCheck } from './use-physique-check';
import { useShownCheck } from './use-shown-check';

/** Photos of the body every few weeks: kept on the phone, compared there, and analysed when the user says so. */
export function PhysiqueCheck() {
  const { text } = useDisplay();
  const isPaused = useAppState(isPregnant);
  const work = usePhysiqueCheck();
  const view = useShownCheck(work);
  const { checks, shown, baseline } = view;
  // Both halves belong together: the ref goes to the page's scroller and onLayout to the view that
  // holds the retake card and the result.
  const { scroller, onLayout } = useAnswerInSight(work);
  useOpeningTracked(checks.length);
  return (
    <DockedPage scrollerRef={scroller} edges={['bottom', 'left', 'right']} gap={28}>
      <NavTitle
        title={text('صور المتابعة', 'Physique check-in')}
        sub={text('اختياري • صور كل كام أسبوع', 'Optional • photos every few weeks')}
      />
      <InlineTip
        id="physique.first"
        body={text(
          'الصور بتفضل على موبايلك إلا لو استخدمت تحليل الـAI الاختياري. مش بتتبعت غير لما توافق وتدوس «حلّل».',
          "Photos stay on your phone unless you use the optional AI analysis. They're sent only when you agree and tap “Analyse”.",
        )}
      />
      {isPaused ? (
        <Section>
          <Label>
            {text(
              'صور المتابعة متوقفة في الحمل. الأهم دلوقتي إنك تتمرني بالراحة وبإشراف دكتورك أو دكتورتك.',
              "Physique check-ins are paused during pregnancy. What matters now is to train gently, with your doctor's guidance.",
            )}
          </Label>
        </Section>
      ) : (
        <>
          <View style={{ gap: 16 }}>
            <NumberedSteps
              titles={[
                text('صوّر', 'Take photos'),
                text('قارن بعينك', 'Compare the photos yourself'),
                text('تحليل بموافقتك', 'Analysis, with your OK'),
              ]}
              current={stepOf(work)}
            />
            <StatusCard newest={checks.at(-1)} />
          </View>
          <TakePhotos work={work} baseline={baseline} />
          <CompareStep work={work} baseline={baseline} />
          <AnalysisStep work={work} baseline={baseline} />
        </>
      )}
      <View onLayout={onLayout} style={{ gap: 28 }}>
        {work.retake && <RetakeCard result={work.retake} />}
        {shown && <CheckResult check={shown} checks={checks} />}
      </View>
      <CheckSettings work={work} checks={checks} shown={shown} />
    </DockedPage>
  );
}

/**
 * Works out the step to highlight from the state of the work; nothing stores it. No photos and
 * nothing selected gives 1, two photos taken gives 2, and an analysis under way gives 3.
 */
function stepOf({ busy, selectedId, taken }: ReturnType<typeof usePhysiqueCheck>): 1 | 2 | 3 {
  // A selected check-in counts as step 3 only while no new photos are taken. Once one is, the step
  // drops back to 2, although the selection is still there.
  if (busy === 'analyzing' || (selectedId !== undefined && taken.length === 0)) return 3;
  return taken.length > 0 ? 2 : 1;
}

function useOpeningTracked(checks: number): void {
  const { from = 'app' } = useLocalSearchParams<{ readonly from?: string }>();
  // An effect event reads the current source and count without making them dependencies. The
  // source comes from the route and can be of any length, so it is cut to 20 characters; without
  // one it is 'app'.
  const opened = useEffectEvent(() => track('physique_check_opened', { source: from.slice(0, 20), checks }));
  // The empty list ties this to mounting, so a later change in the number of check-ins doesn't
  // count as another opening.
  useEffect(() => opened(), []);
}
