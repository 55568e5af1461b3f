/*
 * Draws the head of a setup page: a back button, the progress through the chapters, and a skip
 * link. The caller decides by the callbacks which of the two controls appear. The progress is
 * worked out from the step alone, through chapterPosition.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { chapterPosition, ONBOARDING_CHAPTERS } from '../../domain/guide/onboarding/steps';
import type { OnboardingStep } from '../../state/onboarding';
import { IconButton } from '../../ui/controls/IconButton';
import { TextLink } from '../../ui/controls/TextLink';
import { HeaderRow } from '../../ui/layout/HeaderRow';
import { ChapterBars } from '../../ui/steps/ChapterBars';

export type OnboardingHeaderProps = {
  readonly step: OnboardingStep;
  readonly onBack?: (() => void) | undefined;
  /**
   * Without it the link is left out, but its box keeps a minimum width of 56, so the title doesn't
   * shift between steps.
   */
  readonly onSkip?: (() => void) | undefined;
};

/** The way back, how far one has come, and the way past a question. Each keeps its place from step to step. */
export function OnboardingHeader({ step, onBack, onSkip }: OnboardingHeaderProps) {
  const { text } = useDisplay();
  return (
    <HeaderRow
      start={onBack && <BackButton onPress={onBack} />}
      title={<ChapterProgress step={step} />}
      end={
        <View style={{ minWidth: 56 }}>
          {onSkip && <TextLink role="button" title={text('تخطّى', 'Skip')} onPress={onSkip} />}
        </View>
      }
    />
  );
}

export function BackButton({ onPress }: { readonly onPress: () => void }) {
  // The arrow has to point to where the user came from, which is the right-hand side in a
  // right-to-left language.
  const { rtl, text } = useDisplay();
  return (
    <IconButton
      filled
      name={rtl ? 'arrow-forward' : 'arrow-back'}
      label={text('رجوع', 'Back')}
      onPress={onPress}
    />
  );
}

function ChapterProgress({ step }: Pick<OnboardingHeaderProps, 'step'>) {
  const { locale, text } = useDisplay();
  const position = chapterPosition(step);
  // A step without a position in the chapters gets no bars.
  if (!position) return null;
  const titles = ONBOARDING_CHAPTERS.map(({ ar, en }) => text(ar, en));
  // chapter and index count from 0, hence the + 1 in both uses below. On the second of 4 pages,
  // index 1 gives a share of 2 / 4 = 0.5, and chapter 0 is read out as step 1.
  const { chapter, index, count } = position;
  // Which pages a part has hangs on the answers, so only the parts are counted.
  const [at, of] = [number(chapter + 1, locale), number(titles.length, locale)];
  return (
    <ChapterBars
      titles={titles}
      index={chapter}
      share={(index + 1) / count}
      label={text(`${titles[chapter]}، خطوة ${at} من ${of}`, `${titles[chapter]}, step ${at} of ${of}`)}
    />
  );
}
