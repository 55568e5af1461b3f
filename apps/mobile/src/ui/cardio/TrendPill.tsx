/*
 * Maps the trend of a cardio figure to a pill with its own tone, icon and words.
 */
import { useDisplay } from '../../display/display-context';
import type { trendOf } from '../../domain/progress/fitness/cardio-fitness';
import { Pill } from '../controls/Pill';

/** Where a cardio figure goes; nothing while it can't be told. */
export function TrendPill({ trend }: { readonly trend: ReturnType<typeof trendOf> }) {
  const { text } = useDisplay();
  switch (trend) {
    case 'better':
      return <Pill tone="success" icon="trending-up" title={text('الأداء بيتحسّن', 'Getting better')} />;
    case 'worse':
      return <Pill tone="accent" icon="trending-down" title={text('الأداء بينزل', 'Not as good lately')} />;
    case 'steady':
      return <Pill tone="muted" icon="remove" title={text('الأداء ثابت', 'Steady')} />;
    // A null estimate ends here too, since the fitness card passes it on in place of a trend.
    case null:
      return null;
  }
}
