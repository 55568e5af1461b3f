import { useSyncExternalStore } from 'react';
import { useDisplay } from '../../../display/display-context';
import { MASCOT_NAME, mascotEnabled } from '../../../domain/basics/mascot-moods';
import {
  mediaConfigured,
  mediaServerMissingBuild,
  mediaUsage,
  mediaVersion,
  subscribeMedia,
} from '../../../domain/training/media/media-store';
import { useAppState } from '../../../store/app-context';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { MediaSettings } from '../pickers/MediaSettings';
import type { SettingProps, SettingRows } from '../setting';
import { useChange } from '../use-change';
import { SheetSetting } from './SheetSetting';
import { FieldSwitch, SwitchSetting, trackSwitch } from './SwitchSetting';

/** What makes the app easier to see, hear and feel. */
export const ACCESS_ROWS: SettingRows = {
  largeMode: ({ entry }) => (
    <FieldSwitch entry={entry} icon="expand" field="largeMode" control="large_mode" />
  ),
  voiceCues: ({ entry }) => (
    <FieldSwitch entry={entry} icon="volume-high" field="voiceCues" control="voice_cues" />
  ),
  haptics: ({ entry }) => <FieldSwitch entry={entry} icon="phone-portrait" field="workoutHaptics" />,
  mascot: Kivo,
  media: Videos,
};

function Kivo({ entry }: SettingProps) {
  const { name: nameOf } = useDisplay();
  const filled = useFilledText();
  const change = useChange();
  const isOn = useAppState(mascotEnabled);
  const name = nameOf(MASCOT_NAME);
  const flip = (mascot: boolean) => {
    trackSwitch('mascot', mascot);
    change({ mascot });
  };
  return (
    <SwitchSetting
      entry={entry}
      icon="happy"
      subtitle={
        isOn
          ? filled(
              '{name} بيسلّم عليك ويتمرن معاك • بيثبت مع «تقليل الحركة»',
              '{name} says hi and trains along • stays still when Reduce Motion is on',
              { name },
            )
          : filled(
              '{name} مخفي • الأزرار والنصايح شغّالة من غيره',
              '{name} is hidden • buttons and tips still work',
              { name },
            )
      }
      value={isOn}
      onValueChange={flip}
    />
  );
}

function Videos({ entry }: SettingProps) {
  const { name, text } = useDisplay();
  const { muted } = useTheme();
  useSyncExternalStore(subscribeMedia, mediaVersion);
  if (mediaConfigured() || mediaServerMissingBuild() || mediaUsage().files > 0) {
    return (
      <SheetSetting entry={entry} icon="film">
        {() => <MediaSettings />}
      </SheetSetting>
    );
  }
  return (
    <MenuRow
      icon="film"
      color={muted}
      title={name(entry.title)}
      subtitle={text(
        'صور التمارين جوه التطبيق وشغّالة من غير نت.',
        'Exercise pictures are built in and work offline.',
      )}
    />
  );
}
