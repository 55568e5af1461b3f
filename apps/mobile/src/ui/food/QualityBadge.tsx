/*
 * Turns the band of a protein score into a small pill with words, or draws nothing without a
 * score. The component handles the missing case and the layout, and `pillOf` picks tone, icon and
 * title from the band.
 */
import { type AminoScore, foodProteinQuality } from '@velmo/nutrition';
import { type DisplayContextValue, useDisplay } from '../../display/display-context';
import { QuietPill, type QuietPillProps } from '../controls/QuietPill';
import { Row } from '../layout/Row';

export { foodProteinQuality as foodQuality };

export type QualityBadgeProps = {
  /** Nothing is shown without one. */
  readonly quality?: Pick<AminoScore, 'band'> | undefined;
  readonly compact?: boolean | undefined;
};

/** How well a protein's amino acids suit the body: a fact in passing, never as loud as what logs food. */
export function QualityBadge({ quality, compact = false }: QualityBadgeProps) {
  const { text } = useDisplay();
  if (!quality) return null;
  return (
    <Row style={{ flexShrink: 1 }}>
      <QuietPill {...pillOf(quality.band, compact, text)} />
    </Row>
  );
}

/**
 * There is no default case: a band added to `AminoScore` without a case here leaves a path with no
 * return, which the type checker reports. `compact` changes the wording of `excellent` alone.
 */
function pillOf(
  band: AminoScore['band'],
  compact: boolean,
  text: DisplayContextValue['text'],
): QuietPillProps {
  switch (band) {
    case 'excellent':
      return {
        tone: 'success',
        title: compact
          ? text('بروتين عالي الجودة (تقدير)', 'High-quality protein (estimate)')
          : text('جودة البروتين كويسة (تقدير)', 'Protein quality is fine (estimate)'),
      };
    case 'good':
      return {
        title: text('بروتين جودته متوسطة (تقدير)', 'Medium-quality protein (estimate)'),
      };
    // Here the title is advice instead of a rating, and this is the one band with an icon.
    case 'low':
      return {
        icon: 'git-merge',
        title: text('نوّع مصادر البروتين', 'Eat different kinds of protein'),
      };
  }
}
