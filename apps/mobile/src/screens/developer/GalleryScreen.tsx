/*
 * Renders the developer galleries under display settings taken from the address rather than from
 * the app's own. The chips at the top write those settings back with `router.setParams`; the new
 * parameters then flow through `useDisplayValue` and the folder filter, so the address is the only
 * state the page keeps for them.
 */
import type { AppLocale } from '@velmo/contracts';
import { useFonts } from 'expo-font';
import { router, useLocalSearchParams } from 'expo-router';
import { DisplayContext, type ThemeSetting, useDisplayValue } from '../../display/display-context';
import { Chip } from '../../ui/controls/Chip';
import { Row } from '../../ui/layout/Row';
import { Page } from '../../ui/page/Page';
import { fontFiles } from '../../ui/theme/font-files';
import { galleries } from './galleries';

/** What the address switches on. */
type Switches = {
  readonly theme?: ThemeSetting;
  readonly language?: AppLocale;
  readonly text?: 'normal' | 'large';
  /** One folder of the kit; without it all are shown. */
  readonly show?: string;
};

/**
 * The whole kit on one page, for developers:
 * `/developer?theme=light&language=en&text=large&show=controls`
 */
export default function GalleryScreen() {
  // The type argument is a compile-time promise and checks nothing that was typed into the
  // address. The defaults cover missing values alone.
  const { theme = 'dark', language = 'ar-EG', text = 'normal', show } = useLocalSearchParams<Switches>();
  const display = useDisplayValue({ locale: language, theme, largeMode: text === 'large' }, isExerciseName);
  const [fontsAreLoaded] = useFonts(fontFiles);
  // Comes after all the hooks, so their order is the same before and after the fonts load.
  if (!fontsAreLoaded) return null;

  // With `show=controls` one gallery remains; a name that matches no folder leaves just the chips.
  const shown = Object.entries(galleries).filter(([folder]) => !show || folder === show);
  return (
    <DisplayContext value={display}>
      <Page title={language === 'en' ? 'Gallery' : 'المعرض'} gap={32}>
        <Row wrap>
          <Switch name="light" isOn={theme === 'light'} on={{ theme: 'light' }} off={{ theme: 'dark' }} />
          <Switch
            name="English"
            isOn={language === 'en'}
            on={{ language: 'en' }}
            off={{ language: 'ar-EG' }}
          />
          <Switch name="large" isOn={text === 'large'} on={{ text: 'large' }} off={{ text: 'normal' }} />
          {Object.keys(galleries).map((folder) => (
            <Switch
              key={folder}
              name={folder}
              isOn={show === folder}
              on={{ show: folder }}
              off={{ show: '' }}
            />
          ))}
        </Row>
        {shown.map(([folder, Gallery]) => (
          <Gallery key={folder} />
        ))}
      </Page>
    </DisplayContext>
  );
}

type SwitchProps = {
  readonly name: string;
  readonly isOn: boolean;
  readonly on: Switches;
  readonly off: Switches;
};

/**
 * Pressing a chip that is on applies `off`, which for theme, language and text names the default
 * outright.
 */
function Switch({ name, isOn, on, off }: SwitchProps) {
  return <Chip title={name} selected={isOn} onPress={() => router.setParams(isOn ? off : on)} />;
}

/** The gallery shows no exercises. */
const isExerciseName = () => false;
