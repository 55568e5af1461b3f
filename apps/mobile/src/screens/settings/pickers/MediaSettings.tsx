/*
 * Sets when exercise videos may load and how much space they may take, and shows how much they
 * take now. The preferences live in the app state and are read and changed through useMediaPrefs.
 * The files and the connection live in a store outside React, so MediaSettings subscribes to it
 * and the parts below read it afresh each time they are drawn. Downloads or NoDownloads is shown
 * depending on whether media is configured, while Storage can appear with either.
 */
import { useSyncExternalStore } from 'react';
import { useDisplay } from '../../../display/display-context';
import { MEDIA_CAP_CHOICES_MB, mediaPrefs } from '../../../domain/training/media/download-policy';
import {
  clearDownloadedMedia,
  connectionSnapshot,
  mediaConfigured,
  mediaServerMissingBuild,
  mediaUsage,
  mediaVersion,
  subscribeConnection,
  subscribeMedia,
} from '../../../domain/training/media/media-store';
import type { MediaPrefs } from '../../../state/records/media-prefs';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Row } from '../../../ui/layout/Row';
import { useMediaSize } from '../../../ui/media/use-media-size';
import { WeekMediaDownload } from '../../../ui/media/WeekMediaDownload';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { trackSwitch } from '../rows/SwitchSetting';

/** When exercise videos are fetched, and how much room they may take. */
export function MediaSettings() {
  const { text } = useDisplay();
  // The results of these two calls aren't used: they are here to draw the page again when the
  // media or the connection change. The plain calls below, such as mediaUsage() and
  // connectionSnapshot(), subscribe to nothing and would otherwise go on showing old values. React
  // compares snapshots by identity, so both functions have to return the same value as long as
  // nothing has changed.
  useSyncExternalStore(subscribeMedia, mediaVersion);
  useSyncExternalStore(subscribeConnection, connectionSnapshot);
  // Storage also stays while files are left from before and media isn't configured, since it holds
  // the button that deletes them. With no files and no configuration there is nothing to manage,
  // and it is left out.
  return (
    <>
      <WeekMediaDownload variant="settings" />
      <GroupLabel>{text('فيديوهات التمارين', 'Exercise videos')}</GroupLabel>
      {mediaConfigured() ? <Downloads /> : <NoDownloads />}
      {(mediaConfigured() || mediaUsage().files > 0) && (
        <>
          <GroupLabel>{text('المساحة', 'Storage')}</GroupLabel>
          <Storage />
        </>
      )}
    </>
  );
}

function Downloads() {
  const { text } = useDisplay();
  const { accent } = useTheme();
  const [prefs, change] = useMediaPrefs();
  // Makes the handler of one switch: `field` is the preference it sets, `control` the name it is
  // tracked by. flip('mobileData', 'media_mobile_data') called with true first tracks the switch
  // and then changes mobileData alone.
  const flip = (field: 'mobileData' | 'autoplayCellular', control: string) => (isOn: boolean) => {
    trackSwitch(control, isOn);
    change({ [field]: isOn });
  };
  // The note on Data Saver changes neither switch. It is there because a switch can be on while
  // the system still holds videos back on mobile data.
  return (
    <>
      <Label subtle size={14}>
        {text(
          'صور التمارين الأساسية جوه التطبيق. الفيديوهات بتنزل لما تفتحها وبتفضل محفوظة على موبايلك عشان تشتغل من غير نت بعد كده.',
          'Pictures of the main exercises are built in. Videos load when you open them and stay on your phone, so they play offline afterwards.',
        )}
      </Label>
      {connectionSnapshot().dataSaver && (
        <Label size={14} color={accent}>
          {text(
            'موفّر البيانات في أندرويد شغّال: الفيديوهات مش هتنزل لوحدها على باقة الموبايل.',
            "Android Data Saver is on: videos won't load by themselves on mobile data.",
          )}
        </Label>
      )}
      <ToggleRow
        title={text('تنزيل على باقة الموبايل', 'Download over mobile data')}
        subtitle={text(
          'لو مقفول، تنزيل تمارين النهارده والأسبوع بيستنى الواي فاي.',
          'While this is off, downloads for today and this week wait for Wi-Fi.',
        )}
        value={prefs.mobileData}
        onValueChange={flip('mobileData', 'media_mobile_data')}
      />
      <ToggleRow
        title={text('الفيديوهات تشتغل لوحدها على باقة الموبايل', 'Play videos automatically on mobile data')}
        subtitle={text(
          'لو مقفول، الفيديو مش بينزل على باقة الموبايل غير لما تدوس عليه.',
          "When this is off, videos don't load on mobile data until you tap them.",
        )}
        value={prefs.autoplayCellular}
        onValueChange={flip('autoplayCellular', 'media_autoplay_cellular')}
      />
    </>
  );
}

function NoDownloads() {
  const { text } = useDisplay();
  const { accent } = useTheme();
  // The first text holds whenever there are no downloads. The second is added only if
  // mediaServerMissingBuild says so, to tell a wait for this version's videos from having none at
  // all.
  return (
    <>
      <Label subtle size={14}>
        {text(
          'صور التمارين جوه التطبيق وشغّالة من غير نت.',
          'Exercise pictures are built in and work offline.',
        )}
      </Label>
      {mediaServerMissingBuild() && (
        <Label size={14} color={accent}>
          {text(
            'فيديوهات النسخة دي لسه مش جاهزة. الصور والخطوات شغّالة عادي.',
            "The videos for this version aren't ready yet. Pictures and steps work as usual.",
          )}
        </Label>
      )}
    </>
  );
}

function Storage() {
  const { text } = useDisplay();
  const sizeOf = useMediaSize();
  const [{ capMb }, change] = useMediaPrefs();
  // Saved videos and the week's downloads are counted apart, because only the first count towards
  // the limit. `files` decides whether there is anything to delete.
  const { files, cacheBytes, pinnedBytes, freeBytes } = mediaUsage();
  // Free space that isn't known is null and leaves `false` in the list, which is filtered out
  // before joining. The test is for null and not for a falsy value, so a full phone with 0 bytes
  // left still gets its part.
  const usage = [
    `${text('الفيديوهات المحفوظة', 'Saved videos')}: ${sizeOf(cacheBytes)}`,
    `${text('فيديوهات الأسبوع', "This week's videos")}: ${sizeOf(pinnedBytes)}`,
    freeBytes !== null &&
      `${text('مساحة فاضية على الموبايل', 'Space left on the phone')}: ${sizeOf(freeBytes)}`,
  ];
  // Tracked first and then cleared, with no question in between: one press deletes.
  const clear = () => {
    track('ui_action', { control: 'media_clear', route: '/settings' });
    clearDownloadedMedia();
  };
  // The cap is stored in megabytes, and only the chip's title is turned into bytes, at a million
  // to the megabyte: a choice of 500 would be titled as the size of 500,000,000 bytes and saved as
  // 500.
  return (
    <>
      <Label>{text('أقصى مساحة للفيديوهات المحفوظة', 'Space for saved videos')}</Label>
      <Row wrap>
        {MEDIA_CAP_CHOICES_MB.map((mb) => (
          <Chip
            key={mb}
            title={sizeOf(mb * 1_000_000)}
            selected={mb === capMb}
            onPress={() => change({ capMb: mb })}
          />
        ))}
      </Row>
      <Label subtle size={14}>
        {text(
          'لما المساحة تتملي، الفيديوهات اللي بقالها كتير ما اتفتحتش بتتمسح الأول. الفيديوهات اللي اتنزّلت لتمارين الأسبوع مش محسوبة من المساحة دي.',
          "When this space is full, we first delete the videos you haven't opened for the longest time. This week's downloads don't count towards the limit.",
        )}
      </Label>
      <Label subtle size={14}>
        {usage.filter((part) => part !== false).join(' • ')}
      </Label>
      {files > 0 && (
        <Button
          secondary
          title={text('امسح الفيديوهات المحفوظة', 'Delete the saved videos')}
          onPress={clear}
        />
      )}
    </>
  );
}

/**
 * Used by Downloads and Storage alike, each of which changes its own fields of the one record.
 */
function useMediaPrefs(): readonly [MediaPrefs, (changes: Partial<MediaPrefs>) => void] {
  const { update } = useAppActions();
  // The changes are laid over the preferences as they are when the update runs, so two quick
  // changes to different fields are both kept. Starting from mediaPrefs(state) also writes the
  // full record, even if just one field was changed.
  const change = (changes: Partial<MediaPrefs>) => {
    isSaved(update((state) => ({ ...state, mediaDownloads: { ...mediaPrefs(state), ...changes } })));
  };
  // The same mediaPrefs reads the values to show and gives the base for changes, so what the user
  // sees is what the next change builds on.
  return [useAppState(mediaPrefs), change];
}
