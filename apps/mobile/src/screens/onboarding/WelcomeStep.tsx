/*
 * Greets the user, settles the language and the look of numbers, and takes the statement of age
 * that opens the setup. The two controls on the page pass on a choice as soon as it is tapped,
 * without waiting for the footer. The footer button confirms a language that was only proposed,
 * saves the adult flag and goes to the next step.
 */
import { effectiveNumerals, isEgyptianMarket, type Numerals } from '@velmo/localisation';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppActions, useAppState } from '../../store/app-context';
import { OptionChip } from '../../ui/controls/OptionChip';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { type Segment, Segmented } from '../../ui/controls/Segmented';
import { TextLink } from '../../ui/controls/TextLink';
import { LanguagePicker } from '../../ui/language/LanguagePicker';
import { useLanguageChoice } from '../../ui/language/use-language-choice';
import { Row } from '../../ui/layout/Row';
import { openPath } from '../../ui/open-path';
import { Sheet } from '../../ui/page/Sheet';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import { useIsTight } from '../../ui/text/use-is-tight';
import { CoachPoster } from './CoachPoster';
import { SetupPage, type StepProps } from './SetupPage';

/** Here the language has to be in sight above what the user states. */
const SHORT = 700;

/** The first thing that anybody sees: who speaks here, and in which language. */
export function WelcomeStep({ setup }: StepProps) {
  const { largeMode, text } = useDisplay();
  const { update } = useAppActions();
  // The height decides about the footer's note alone: a window of 700 shows it and one of 699
  // doesn't, and large mode leaves it out at any height.
  const { height } = useWindowDimensions();
  const isTight = useIsTight();
  const { preference, market, isConfirmed, choose } = useLanguageChoice();
  const start = () => {
    // Who reads on in the language in which the app greeted them has chosen it.
    if (market && !isConfirmed) choose(preference);
    // The save is started but not awaited, so the next page comes at once, even on a phone that is
    // slow to store.
    isSaved(update((state) => ({ ...state, profile: { ...state.profile, adult: true } })));
    setup.next();
  };
  return (
    <SetupPage
      setup={setup}
      footer={{
        // Nobody else is led on, so there is nothing to tick before.
        title: text('سني ١٨ أو أكتر، يلا نبدأ', "I'm 18 or older, let's start"),
        note:
          height >= SHORT && !largeMode
            ? text(
                'الأوزان والمجهود في فيلمو محسوبين للبالغين.',
                'Velmo is made for adults: weights and effort are set for an adult body.',
              )
            : undefined,
        onPress: start,
        link: {
          title: text('عندك حساب؟ سجّل دخول', 'Have an account? Sign in'),
          // Signing in bypasses `start`, so this way neither sets the adult flag nor confirms a
          // language.
          onPress: () => openPath('/account'),
        },
      }}
      poster={
        <CoachPoster tall mood="wave">
          <Label size={isTight ? 16 : 19} weight="semibold" role="heading">
            {text(
              'أهلاً! أنا كابتن كيفو. شوية أسئلة في ٣ دقايق، وأظبطلك تمرين على مقاسك.',
              "Hi! I'm Coach Kivo. Give me 3 minutes for a few questions, and I'll set up training that fits you.",
            )}
          </Label>
        </CoachPoster>
      }
    >
      <LanguageQuestion />
      <NumberStyle />
    </SetupPage>
  );
}

/** In an Arab country both languages are likely. */
function LanguageQuestion() {
  const { locale, text } = useDisplay();
  const { preference, market, devices, choose } = useLanguageChoice();
  const isTight = useIsTight();
  const country = useAppState(({ region }) => region?.country);
  const [isListOpen, setIsListOpen] = useState(false);
  // A preference of 'system' names no language, so the one now in use takes its place. The checks
  // by prefix below work for a bare tag as well as for one with a region.
  const spoken = preference === 'system' ? locale : preference;
  // An Egyptian in the Gulf speaks as at home.
  const isElsewhere = market !== undefined && market !== 'EG' && !isEgyptianMarket(devices);
  const speaksArabic = spoken.startsWith('ar');
  // True where Egyptian can't be assumed. In a market such as SA, with devices that don't count as
  // Egyptian, it holds even while the app is in English; elsewhere it takes an Arabic other than
  // ar-EG.
  const isAnyArabic = isElsewhere || (speaksArabic && spoken !== 'ar-EG');
  const question =
    !market || spoken.startsWith('en')
      ? text('لغة التطبيق', 'App language')
      : isAnyArabic
        ? 'نتحدث بالعربية أم English؟'
        : 'تحب نتكلم مصري ولا English؟';
  // The Arabic chip keeps the variety already spoken. Coming from another language it picks the
  // market's own, such as ar-AE, if the user is elsewhere, and ar-EG otherwise. English is en-GB
  // for the country GB and en-US for the rest. With a third language from the list, neither chip
  // is selected.
  return (
    <RadioGroup label={question} style={{ gap: 6 }}>
      <Label bold center size={isTight ? 16 : 20} role="heading" style={{ marginBottom: 6 }}>
        {question}
      </Label>
      <Row style={{ gap: 10 }}>
        <OptionChip
          flex
          title={isAnyArabic ? 'عربي' : 'مصري'}
          selected={speaksArabic}
          onPress={() => choose(speaksArabic ? spoken : isElsewhere ? `ar-${market}` : 'ar-EG')}
        />
        <OptionChip
          flex
          title="English"
          selected={spoken.startsWith('en')}
          onPress={() => choose(country === 'GB' ? 'en-GB' : 'en-US')}
        />
      </Row>
      <TextLink
        role="button"
        tone="muted"
        title={text('لغة الموبايل أو لغة تانية', 'Phone language or another one…')}
        onPress={() => setIsListOpen(true)}
      />
      <Sheet
        visible={isListOpen}
        title={text('اللغات واللهجات', 'Languages & dialects')}
        onClose={() => setIsListOpen(false)}
      >
        <LanguagePicker />
      </Sheet>
    </RadioGroup>
  );
}

/**
 * The ids are the very values that get stored; `satisfies` checks them against Numerals, while `as
 * const` keeps them literal.
 */
const NUMERALS = [
  { id: 'arabic', title: '١٢٣', keepDigits: true },
  { id: 'western', title: '123' },
] as const satisfies readonly Segment<Numerals>[];

/** English has only one. */
function NumberStyle() {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  // Shows the style in effect, worked out from the stored choice, the language and the country,
  // whereas a tap stores only the choice.
  const numerals = useAppState(({ numerals: chosen, languageTag, region }) =>
    effectiveNumerals(chosen, languageTag, region?.country),
  );
  // This return has to stay below the hooks: the locale can change while the page is open, and
  // React needs the same hooks on each render.
  if (locale === 'en') return null;
  return (
    <Row style={{ justifyContent: 'space-between' }}>
      <Label>{text('شكل الأرقام', 'Number style')}</Label>
      <View style={{ width: 148 }}>
        <Segmented
          options={NUMERALS}
          value={numerals}
          onChange={(chosen) => isSaved(update((state) => ({ ...state, numerals: chosen })))}
        />
      </View>
    </Row>
  );
}
