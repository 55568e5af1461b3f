import { type AminoScore, foodProteinQuality } from '@velmo/nutrition';
import { type DisplayContextValue, useDisplay } from '../../display/display-context';
import { Pill, type PillProps } from '../controls/Pill';
import { Row } from '../layout/Row';

export { foodProteinQuality as foodQuality };

export type QualityBadgeProps = {
  /** Nothing is shown without one. */
  readonly quality?: Pick<AminoScore, 'band'> | undefined;
  readonly compact?: boolean | undefined;
};

/** How well a protein's amino acids suit the body. */
export function QualityBadge({ quality, compact = false }: QualityBadgeProps) {
  const { text } = useDisplay();
  if (!quality) return null;
  return (
    <Row>
      <Pill {...pillOf(quality.band, compact, text)} />
    </Row>
  );
}

function pillOf(band: AminoScore['band'], compact: boolean, text: DisplayContextValue['text']): PillProps {
  switch (band) {
    case 'excellent':
      return {
        tone: 'success',
        title: compact
          ? text('توازن أحماض أعلى (تقدير)', 'Higher amino balance (est.)')
          : text('توازن الأحماض الأمينية وصل للمرجع (تقدير)', 'Estimated amino balance meets reference'),
      };
    case 'good':
      return {
        tone: 'primary',
        title: text('توازن أحماض متوسط (تقدير)', 'Intermediate amino balance (est.)'),
      };
    case 'low':
      return {
        tone: 'muted',
        icon: 'git-merge',
        title: text('نوّع مصادر البروتين', 'Vary protein sources'),
      };
  }
}
