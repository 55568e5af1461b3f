import { type ReactNode, type Ref, useContext } from 'react';
import { Platform, type ScrollView, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { NOTHING_TO_SHOW, PageStatusContext } from '../../store/page-status';
import { KivoErrorCard } from '../../ui/coach/KivoErrorCard';
import { StepFooter, type StepFooterProps } from '../../ui/steps/StepFooter';
import { StepPage } from '../../ui/steps/StepPage';
import { SlideIn } from './SlideIn';
import type { Setup } from './use-setup';

/** What every step is given. */
export type StepProps = { readonly setup: Setup };

export type SetupPageProps = StepProps & {
  readonly footer: StepFooterProps;
  readonly poster?: ReactNode;
  readonly scrollerRef?: Ref<ScrollView>;
  readonly children?: ReactNode;
};

/** One question: it slides in from where the user is going. Unless the answer leads on, the way on stays at the foot. */
export function SetupPage({
  setup: { step, manner, turnsByAnswer },
  footer,
  poster,
  scrollerRef,
  children,
}: SetupPageProps) {
  const { rtl } = useDisplay();
  const { error, clearError } = useContext(PageStatusContext);
  const comesFromRight = (manner === 'back') === rtl;
  return (
    // The coach tells of a failed save in the page's place.
    <PageStatusContext value={NOTHING_TO_SHOW}>
      <StepPage
        step={step}
        poster={poster}
        scrollerRef={scrollerRef}
        footer={!turnsByAnswer && <StepFooter {...footer} />}
      >
        <View style={IN_A_BROWSER}>
          <SlideIn x={poster ? 0 : comesFromRight ? SLIDE : -SLIDE} ms={200} style={COLUMN}>
            {error && <KivoErrorCard error={error} onPress={clearError} />}
            {children}
          </SlideIn>
        </View>
      </StepPage>
    </PageStatusContext>
  );
}

const SLIDE = 72;
const COLUMN = { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 640 } as const;

/** What slides in from the right would make the page wider, and a browser would scroll there. */
const IN_A_BROWSER =
  Platform.OS === 'web' && ({ marginHorizontal: -20, paddingHorizontal: 20, overflowX: 'clip' } as object);
