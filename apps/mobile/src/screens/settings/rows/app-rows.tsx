import { effectiveNumerals, number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { languageName } from '../../../domain/guide/region/quick-languages';
import { withEnglishNames } from '../../../domain/guide/region/region-changes';
import { effectiveLengthUnit, lengthLabel } from '../../../domain/person/body/body-units';
import { useAppActions, useAppState } from '../../../store/app-context';
import { useSeenTips } from '../../../ui/guide/use-seen-tips';
import { LanguagePicker } from '../../../ui/language/LanguagePicker';
import { useReplayTour } from '../../../ui/menu/use-replay-tour';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { ExerciseTerminologyPicker } from '../pickers/ExerciseTerminologyPicker';
import { UnitsPicker } from '../pickers/UnitsPicker';
import type { SettingProps, SettingRows } from '../setting';
import { useChange } from '../use-change';
import { LinkSetting } from './LinkSetting';
import { RegionSetting } from './RegionSetting';
import { SegmentedSetting } from './SegmentedSetting';
import { SheetSetting } from './SheetSetting';
import { SwitchSetting } from './SwitchSetting';

/** How the app speaks, counts and looks. */
export const APP_ROWS: SettingRows = {
  language: Language,
  terminology: ({ entry }) => (
    <SheetSetting entry={entry} icon="barbell">
      {() => <ExerciseTerminologyPicker />}
    </SheetSetting>
  ),
  englishNames: EnglishNames,
  numerals: NumberStyle,
  units: Units,
  region: RegionSetting,
  theme: Appearance,
  tour: Tour,
  tips: Tips,
};

function Language({ entry }: SettingProps) {
  const { text } = useDisplay();
  const { locale, languageTag, isChosen } = useAppState(({ locale, languageTag, languagePreference }) => ({
    locale,
    languageTag,
    isChosen: languagePreference !== 'system',
  }));
  return (
    <SheetSetting
      entry={entry}
      icon="language"
      subtitle={
        isChosen
          ? text(
              'لغة اخترتها بنفسك • مش هتتغيّر مع لغة الموبايل',
              "Chosen by you • doesn't follow your phone's language",
            )
          : text('زي الموبايل', 'Same as the phone')
      }
      value={
        locale === 'en'
          ? 'English'
          : locale === 'ar-EG'
            ? text('مصري', 'Egyptian')
            : languageName(languageTag)
      }
    >
      {() => <LanguagePicker />}
    </SheetSetting>
  );
}

function EnglishNames({ entry }: SettingProps) {
  const { update } = useAppActions();
  const isOn = useAppState(({ region }) => region?.englishExerciseSubtitles === true);
  return (
    <SwitchSetting
      entry={entry}
      icon="text"
      value={isOn}
      onValueChange={(value) => isSaved(update((state) => withEnglishNames(state, value)))}
    />
  );
}

function NumberStyle({ entry }: SettingProps) {
  const { text } = useDisplay();
  const change = useChange();
  const numerals = useAppState(({ numerals: chosen, languageTag, region }) =>
    effectiveNumerals(chosen, languageTag, region?.country),
  );
  return (
    <SegmentedSetting
      inLine
      entry={entry}
      icon="calculator"
      // All digits of a text are of one style, so it could only offer "123 or 123".
      subtitle={numerals === 'western' ? text('في كل التطبيق', 'Across the app') : undefined}
      options={[
        { id: 'arabic', title: '١٢٣', keepDigits: true },
        { id: 'western', title: '123' },
      ]}
      value={numerals}
      onChange={(chosen) => {
        track('numerals_changed', { numerals: chosen });
        change({ numerals: chosen });
      }}
    />
  );
}

function Units({ entry }: SettingProps) {
  const { text } = useDisplay();
  const { unit, length } = useAppState((state) => ({
    unit: state.unit,
    length: effectiveLengthUnit(state),
  }));
  const weight = unit === 'lb' ? text('رطل', 'lb') : text('كيلو', 'kg');
  return (
    <SheetSetting entry={entry} icon="scale" value={`${weight} • ${lengthLabel(length, text)}`}>
      {() => <UnitsPicker />}
    </SheetSetting>
  );
}

function Appearance({ entry }: SettingProps) {
  const { text } = useDisplay();
  const change = useChange();
  const theme = useAppState((state) => state.theme ?? 'dark');
  return (
    <SegmentedSetting
      entry={entry}
      icon="contrast"
      options={[
        { id: 'dark', title: text('غامق', 'Dark') },
        { id: 'light', title: text('فاتح', 'Light') },
        { id: 'system', title: text('زي الموبايل', 'System') },
      ]}
      value={theme}
      onChange={(chosen) => change({ theme: chosen })}
    />
  );
}

function Tour({ entry }: SettingProps) {
  const replayTour = useReplayTour();
  return <LinkSetting entry={entry} icon="map" onPress={() => replayTour('/settings')} />;
}

function Tips({ entry, task }: SettingProps) {
  const { locale, text } = useDisplay();
  const { seen, reset } = useSeenTips();
  const showAgain = async () => {
    if (!(await isSaved(reset()))) return;
    task.tell({ tone: 'info', text: text('النصايح هتظهر تاني.', 'Tips will show again.'), place: entry.id });
  };
  return (
    <LinkSetting
      entry={entry}
      icon="bulb"
      value={seen.length > 0 ? number(seen.length, locale) : undefined}
      onPress={showAgain}
    />
  );
}
