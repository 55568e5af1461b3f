import { type ReactNode, type Ref, useContext, useEffect, useState } from 'react';
import { Platform, type ScrollView, StyleSheet, View } from 'react-native';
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
  /** What the user says by going on. It stays in sight above the button. */
  readonly statement?: ReactNode;
  readonly poster?: ReactNode;
  readonly scrollerRef?: Ref<ScrollView>;
  readonly footRef?: Ref<View>;
  readonly children?: ReactNode;
};

/** One question: it slides in from where the user is going, and its way on stays at the foot. */
export function SetupPage({
  setup: { step, manner, cameByItself },
  footer,
  statement,
  poster,
  scrollerRef,
  footRef,
  children,
}: SetupPageProps) {
  const { rtl } = useDisplay();
  const { error, clearError } = useContext(PageStatusContext);
  const [isNews, stayNews] = useIsNews(cameByItself);
  const comesFromRight = (manner === 'back') === rtl;
  return (
    // The coach tells of a failed save in the page's place.
    <PageStatusContext value={NOTHING_TO_SHOW}>
      <StepPage
        step={step}
        poster={poster}
        scrollerRef={scrollerRef}
        footer={
          <View ref={footRef} style={isNews && styles.deaf} onTouchStart={stayNews}>
            {statement}
            <StepFooter {...footer} {...(isNews && !footer.disabled && UNREAD)} />
          </View>
        }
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

/**
 * Whether the question has only just come by itself. A thumb that was on its way to "Continue" would pass it over unseen.
 * So would its second try, so each touch begins the wait anew. The button is pale until then.
 */
function useIsNews(cameByItself: boolean): [isNews: boolean, stayNews: () => void] {
  const [waits, setWaits] = useState(cameByItself ? 1 : 0);
  useEffect(() => {
    if (waits === 0) return;
    const timer = setTimeout(setWaits, NEWS_MS, 0);
    return () => clearTimeout(timer);
  }, [waits]);
  return [waits > 0, () => setWaits((before) => before && before + 1)];
}

/** A thumb that sets out before the question is there lands sooner than this. */
const NEWS_MS = 700;
/** Nothing is missing yet. */
const UNREAD = { disabled: true, reason: undefined } as const;

/** It takes the touches itself. */
const styles = StyleSheet.create({ deaf: { pointerEvents: 'box-only' } });

const SLIDE = 72;
const COLUMN = { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 640 } as const;

/** What slides in from the right would make the page wider, and a browser would scroll there. */
const IN_A_BROWSER =
  Platform.OS === 'web' && ({ marginHorizontal: -20, paddingHorizontal: 20, overflowX: 'clip' } as object);
