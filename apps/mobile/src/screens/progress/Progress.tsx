/*
 * Lays out the progress page: a segmented control picks one of four segments, and only that one is
 * mounted. The summary needs calculations over the logged sets and sessions, so it sits in a
 * component of its own that gathers its slice of state, fixes a time for it, and passes the
 * results to SummarySegment. Header is separate as well, since it subscribes to its own
 * suggestion.
 */
import { isCareFirst } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { readinessThisHour } from '../../domain/progress/readiness/current-readiness';
import { progressionReview } from '../../domain/progress/strength/progression-review';
import { useAppState } from '../../store/app-context';
import { Segmented } from '../../ui/controls/Segmented';
import { InlineTip } from '../../ui/guide/InlineTip';
import { Page } from '../../ui/page/Page';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { TAB_TITLES } from '../../ui/tab-header/tab-titles';
import { useKivoDot } from '../../ui/tab-header/use-kivo-dot';
import { useLater } from '../../ui/use-later';
import { useTimeOf } from '../../ui/use-time-of';
import { BodySegment } from './body/BodySegment';
import { HistorySegment } from './history/HistorySegment';
import { StrengthSegment } from './strength/StrengthSegment';
import { SummarySegment } from './summary/SummarySegment';
import { useProgressTab } from './use-progress-tab';

/** Whether it works: the week, the strength, the body and everything that was done. */
export function Progress() {
  const { text } = useDisplay();
  const { shown, choose } = useProgressTab();
  // Holds back the summary alone; the other three segments appear as soon as they are chosen.
  const isLater = useLater();
  // What care counts has nothing to explain.
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  // The option ids must match the values compared with shown below, or a tab would open an empty
  // page. The tip is limited to summary and strength, and stays away in care.
  return (
    <Page gap={16} edges={['top', 'left', 'right']} header={<Header />}>
      <Segmented
        testID="progress.segments"
        value={shown}
        options={[
          { id: 'summary', title: text('ملخص', 'Summary') },
          { id: 'strength', title: text('القوة', 'Strength') },
          { id: 'body', title: text('الجسم', 'Body') },
          { id: 'history', title: text('السجل', 'History') },
        ]}
        onChange={choose}
      />
      <InlineTip
        id="progress.first"
        when={!isInCare && (shown === 'summary' || shown === 'strength')}
        body={text(
          'كل رقم هنا من اللي سجّلته. لو جنبه «؟»، دوس عليها عشان تعرف اتحسب إزاي.',
          "Every number here comes from what you logged. Where there's a “?” next to one, tap it to see how it's calculated.",
        )}
      />
      {shown === 'summary' && isLater && <Summary />}
      {shown === 'strength' && <StrengthSegment />}
      {shown === 'body' && <BodySegment />}
      {shown === 'history' && <HistorySegment />}
    </Page>
  );
}

/** Its own redraws leave the page alone. */
function Header() {
  const { name } = useDisplay();
  return <TabHeader title={name(TAB_TITLES.progress)} suggestion={useKivoDot()} />;
}

/**
 * Its hooks run only while the summary is chosen and isLater is true, so the other tabs don't pay
 * for the readiness and progression calculations.
 */
function Summary() {
  // Picks the fields that the two calculations read, so a new input for either has to be added
  // here to reach them. The last four are spread in conditionally: when one has no value its key
  // is absent, instead of present with undefined.
  const state = useAppState(
    ({
      id,
      sets,
      sessions,
      profile,
      exerciseFeedbackLog,
      feedback,
      feedbackReportedAtUtc,
      recommendationsDismissed,
      nutritionBody,
      pregnancy,
      timezone,
    }) => ({
      id,
      sets,
      sessions,
      profile,
      feedback,
      recommendationsDismissed,
      timezone,
      ...(exerciseFeedbackLog && { exerciseFeedbackLog }),
      ...(feedbackReportedAtUtc && { feedbackReportedAtUtc }),
      ...(nutritionBody && { nutritionBody }),
      ...(pregnancy && { pregnancy }),
    }),
  );
  // Both calculations get this same time, so readiness and deload describe the same moment.
  const now = useTimeOf(state);
  const readiness = readinessThisHour(state, now);
  // The review is computed in full, but the summary takes just its deload.
  const { deload } = progressionReview(state, now);
  return <SummarySegment readiness={readiness} deload={deload} />;
}
