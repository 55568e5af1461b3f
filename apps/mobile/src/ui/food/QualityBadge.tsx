import { type AminoScore, foodProteinQuality } from '@velmo/nutrition';
import { useDisplay } from '../../display/display-context';
import { Pill } from '../controls/Pill';

export { foodProteinQuality as foodQuality };

export type QualityBadgeProps = {
  /** Nothing is shown without one. */
  readonly quality?: Pick<AminoScore, 'band'> | undefined;
  readonly compact?: boolean | undefined;
};

/** How well a protein's amino acids suit the body. */
export function QualityBadge({ quality, compact = false }: QualityBadgeProps) {
  const { text } = useDisplay();
  switch (quality?.band) {
    case undefined:
      return null;
    case 'excellent':
      return (
        <Pill
          tone="success"
          title={
            compact
              ? text('توازن أحماض أعلى (تقدير)', 'Higher amino balance (est.)')
              : text('توازن الأحماض الأمينية وصل للمرجع (تقدير)', 'Estimated amino balance meets reference')
          }
        />
      );
    case 'good':
      return (
        <Pill tone="primary" title={text('توازن أحماض متوسط (تقدير)', 'Intermediate amino balance (est.)')} />
      );
    default:
      return (
        <Pill tone="muted" icon="git-merge" title={text('نوّع مصادر البروتين', 'Vary protein sources')} />
      );
  }
}
