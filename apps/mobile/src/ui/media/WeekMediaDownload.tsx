/*
 * Draws the week's clips as something to download, as a download under way, or as ready on the
 * phone. The list of media keys is summed up against what the phone already holds, and that
 * summary together with the progress decides which of the views appears. The download itself lives
 * in the media store, not in these components: they start, cancel and retry it there and follow it
 * by subscription, so it doesn't depend on their own state. What is kept here is just the position
 * of the mobile data switch.
 */
import { countMessage, interpolateMessage } from '@velmo/localisation';
import type { SessionPlan } from '@velmo/training-engine';
import { useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { WeekDownloadPlan } from '../../domain/training/media/download-jobs';
import { mediaPrefs } from '../../domain/training/media/download-policy';
import type { DownloadProgress } from '../../domain/training/media/download-queue';
import {
  cancelWeekDownload,
  connectionSnapshot,
  mediaConfigured,
  mediaUsage,
  mediaVersion,
  retryWeekDownload,
  setWeekDownloadMobileData,
  startWeekDownload,
  subscribeConnection,
  subscribeMedia,
  subscribeWeekDownload,
  weekDownloadProgress,
  weekDownloadSummary,
} from '../../domain/training/media/media-store';
import { mayRunUserDownload } from '../../domain/training/media/network-rules';
import { useAppActions } from '../../store/app-context';
import { Button } from '../controls/Button';
import { IconButton } from '../controls/IconButton';
import { ProgressBar } from '../controls/ProgressBar';
import { Section } from '../controls/Section';
import { ToggleRow } from '../controls/ToggleRow';
import { Row } from '../layout/Row';
import { track } from '../telemetry';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useMediaSize } from './use-media-size';
import { useWeekSpecs } from './use-week-specs';

export type WeekMediaDownloadProps = {
  /** Of workouts that the app doesn't know of otherwise. The very same list until it changes. */
  readonly plans?: readonly SessionPlan[] | undefined;
  /** Where it stands: under a new plan, in the settings, or on the home screen. */
  readonly variant?: 'card' | 'settings' | 'suggestion' | undefined;
  /** The download has ended with all that it should bring, or the user wants none. */
  readonly onDone?: (() => void) | undefined;
};

/** Gets the clips of the week's exercises before they are needed. It is drawn only where there are any. */
export function WeekMediaDownload({ plans, variant = 'card', onDone }: WeekMediaDownloadProps) {
  // The value isn't used: the subscription draws this anew when media change, since the summary,
  // the usage and the configuration below are read by plain calls that React doesn't follow.
  useSyncExternalStore(subscribeMedia, mediaVersion);
  // The same for the connection, which Download reads directly. It is drawn again along with this
  // component.
  useSyncExternalStore(subscribeConnection, connectionSnapshot);
  const progress = useSyncExternalStore(subscribeWeekDownload, weekDownloadProgress);
  const specs = useWeekSpecs(plans);
  // Stands below all the hooks, whose order must be the same in each drawing.
  if (!mediaConfigured() || specs.length === 0) return null;

  const week = weekDownloadSummary(specs);
  // A download that runs or waits keeps its view even when no job is left in the summary, so that
  // the card doesn't change to the ready text before the download has ended.
  if (week.jobs.length > 0 || isBusy(progress)) {
    return <Download {...{ specs, week, progress, variant, onDone }} />;
  }
  // A suggestion with nothing left to get would be pointless on the home screen, so it vanishes
  // instead of reporting.
  return variant === 'suggestion' ? null : <Ready exercises={week.movements} />;
}

/**
 * Waiting for Wi-Fi counts as busy, so the user can cancel a download that hasn't begun to move.
 */
const isBusy = ({ state }: DownloadProgress) => state === 'running' || state === 'waiting';

function Ready({ exercises }: { readonly exercises: number }) {
  const { locale, text } = useDisplay();
  // Carries both the number and its noun. It goes unused for exactly one exercise, which has a
  // sentence of its own below.
  const count = countMessage('exercises', exercises, locale);
  return (
    <Section testID="week-media.ready" style={{ gap: 4 }}>
      <Label weight="semibold">
        {text('فيديوهات الأسبوع على موبايلك ✓', "This week's videos are on your phone ✓")}
      </Label>
      <Label subtle size={14}>
        {exercises === 1
          ? text('فيديو تمرين واحد بيشتغل من غير نت.', 'The video of one exercise is ready to play offline.')
          : interpolateMessage(
              text('فيديوهات {count} بتشتغل من غير نت.', 'You can play the videos for {count} offline.'),
              { count },
              locale,
            )}
      </Label>
    </Section>
  );
}

type DownloadProps = Pick<WeekMediaDownloadProps, 'onDone'> & {
  readonly specs: readonly string[];
  readonly week: WeekDownloadPlan;
  readonly progress: DownloadProgress;
  readonly variant: NonNullable<WeekMediaDownloadProps['variant']>;
};

/**
 * One button stands at the bottom, chosen by state: Cancel while busy, Try again after a failure,
 * and otherwise Download, also after a cancelled download. Progress is shown while busy and stays
 * after a failure or a cancel, to say how it ended.
 */
function Download({ specs, week, progress, variant, onDone }: DownloadProps) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const { current } = useAppActions();
  // Read from the preferences once, as the view opens. After that the switch alone changes it.
  const [usesMobileData, setUsesMobileData] = useState(() => mediaPrefs(current()).mobileData);
  const busy = isBusy(progress);
  // Null leaves out both the free space in the totals and the warning about it.
  const { freeBytes } = mediaUsage();

  // Sets both copies: the local one draws the switch and is handed to the next start, and the
  // store's one reaches a download that is already waiting. Without the second, such a download
  // would go on waiting for Wi-Fi.
  const choose = (value: boolean) => {
    setUsesMobileData(value);
    setWeekDownloadMobileData(value);
  };
  const start = async () => {
    track('ui_action', { control: 'media_week_download', route: variant });
    // Takes the switch as it stood at the press; later changes go through choose.
    const { state } = await startWeekDownload(specs, usesMobileData);
    // A failed or cancelled download leaves the view open, so that its message and the next button
    // can be seen.
    if (state === 'done') onDone?.();
  };
  // Doesn't call onDone: the card stays and can start the download again.
  const cancel = () => {
    track('ui_action', { control: 'media_week_cancel', route: variant });
    cancelWeekDownload();
  };

  // The warning about space asks for a fifth more than the download needs, plus 50 MB. With 100 MB
  // to get, it appears below 170 MB free. It is a hint and doesn't hold back the button. Without
  // any connection the button reads plain Download, since a promise to wait for Wi-Fi fits just a
  // connection that the rules don't allow.
  return (
    <Section testID="week-media">
      <Row style={{ alignItems: 'flex-start' }}>
        <View style={{ flex: 1, gap: 4 }}>
          <Label weight="semibold" size={17}>
            {text('نزّل فيديوهات تمارين الأسبوع', "Download this week's videos")}
          </Label>
          <Label subtle size={14}>
            {text('عشان الفيديوهات تشتغل حتى لو مفيش نت.', 'You can watch them even with no internet.')}
          </Label>
        </View>
        {variant === 'suggestion' && !busy && (
          <IconButton name="close" label={text('مش دلوقتي', 'Not now')} onPress={() => onDone?.()} />
        )}
      </Row>
      <Totals
        exercises={week.movements - week.ready}
        bytes={busy ? progress.bytesTotal : week.bytesToGet}
        freeBytes={freeBytes}
      />
      {(busy || progress.state === 'failed' || progress.state === 'cancelled') && (
        <Progress progress={progress} />
      )}
      <ToggleRow
        icon="cellular"
        title={text('استخدم باقة الموبايل', 'Use mobile data')}
        subtitle={
          connectionSnapshot().dataSaver
            ? text('موفّر البيانات شغّال على الموبايل.', 'Android Data Saver is on.')
            : text('لو قفلته، هنستنى الواي فاي.', 'When this is off, we wait for Wi-Fi.')
        }
        value={usesMobileData}
        onValueChange={choose}
        testID="week-media.mobile-data"
      />
      {freeBytes !== null && freeBytes < week.bytesToGet * 1.2 + 50_000_000 && (
        <Label size={14} color={error}>
          {text('المساحة الفاضية على الموبايل قليلة.', 'Your phone is low on free space.')}
        </Label>
      )}
      {busy ? (
        <Button
          key="cancel"
          secondary
          icon="close"
          title={text('إلغاء', 'Cancel')}
          testID="week-media.cancel"
          onPress={cancel}
        />
      ) : progress.state === 'failed' ? (
        <Button
          icon="refresh"
          title={text('جرّب تاني', 'Try again')}
          testID="week-media.retry"
          onPress={retryWeekDownload}
        />
      ) : (
        <Button
          // On Home the workout comes first.
          secondary={variant === 'suggestion'}
          icon="download-outline"
          title={
            connectionSnapshot().kind === 'none' || mayRunUserDownload(connectionSnapshot(), usesMobileData)
              ? text('نزّل', 'Download')
              : text('نزّل لما أكون على واي فاي', "Download when I'm on Wi-Fi")
          }
          testID="week-media.start"
          onPress={start}
        />
      )}
    </Section>
  );
}

function Totals({
  exercises,
  bytes,
  freeBytes,
}: {
  /**
   * Those still lacking: with 5 movements of which 2 are ready, this is 3.
   */
  readonly exercises: number;
  readonly bytes: number;
  readonly freeBytes: number | null;
}) {
  const { locale, text } = useDisplay();
  const sizeOf = useMediaSize();
  // Becomes false, not an empty text, when the free space is unknown, so that the filter below
  // drops it together with its separator.
  const free =
    freeBytes !== null &&
    interpolateMessage(
      text('المساحة الفاضية على الموبايل: {size}', '{size} free on your phone'),
      { size: sizeOf(freeBytes) },
      locale,
    );
  // Reads, for example, "3 exercises • 12 MB • 1.2 GB free on your phone", or ends after the
  // second part when the free space is unknown.
  const parts = [countMessage('exercises', exercises, locale), sizeOf(bytes), free];
  return (
    <Label subtle size={14}>
      {parts.filter((part) => part !== false).join(' • ')}
    </Label>
  );
}

function Progress({ progress }: { readonly progress: DownloadProgress }) {
  // The total can be 0. The bar then stands at 0, as 0 / 0 would give it NaN.
  const { bytesDone, bytesTotal } = progress;
  const status = useStatusText(progress);
  return (
    <View testID="week-media.progress" style={{ gap: 6 }}>
      <ProgressBar value={bytesTotal === 0 ? 0 : bytesDone / bytesTotal} />
      <Label subtle size={14} aria-live="polite">
        {status}
      </Label>
    </View>
  );
}

/**
 * Puts the state into words. The byte counts matter just while files are coming; a failure counts
 * files instead.
 */
function useStatusText({ state, failed, bytesDone, bytesTotal }: DownloadProgress): string {
  const { locale, text } = useDisplay();
  const sizeOf = useMediaSize();
  switch (state) {
    case 'waiting':
      return text(
        'مستنيين الواي فاي… أو شغّل «استخدم باقة الموبايل».',
        'Waiting for Wi-Fi… or turn on “Use mobile data”.',
      );
    case 'failed':
      // One file has a whole sentence of its own in both languages, because the verb and the noun
      // don't follow the pattern used for more.
      if (failed === 1) return text('ملف واحد ما نزلش.', "One file didn't download.");
      return interpolateMessage(
        text('ما نزلش: {files}.', "{files} didn't download."),
        { files: countMessage('files', failed, locale) },
        locale,
      );
    case 'cancelled':
      return text(
        'التنزيل وقف. اللي نزل محفوظ.',
        "The download stopped. What's already on your phone stays there.",
      );
    // Means running here: Download draws the progress for busy, failed and cancelled states, and
    // the others have their own cases above.
    default:
      return interpolateMessage(
        text('{done} من {total}', '{done} of {total}'),
        { done: sizeOf(bytesDone), total: sizeOf(bytesTotal) },
        locale,
      );
  }
}
