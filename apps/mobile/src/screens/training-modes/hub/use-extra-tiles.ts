/*
 * Builds the list of extra sessions that a start screen can show as tiles, in a fixed order with
 * translated titles. The lengths come from the caller through minutesFor, so this hook keeps no
 * durations of its own and the tiles follow whatever the caller returns. The array is built again
 * on each call, so it should not be used as a stable dependency.
 */
import { useDisplay } from '../../../display/display-context';
import type { ExtraSessionKind } from '../../../domain/training/mix/extra-sessions';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { StartTileProps } from './StartTile';

type ExtraTile = Pick<StartTileProps, 'icon' | 'color' | 'title' | 'subtitle'> & {
  readonly kind: ExtraSessionKind;
};

/** The extras that can be done by themselves, each as long as the user has set it. */
export function useExtraTiles(minutesFor: (kind: ExtraSessionKind) => number): readonly ExtraTile[] {
  const { text } = useDisplay();
  const filled = useFilledText();
  // For subtitles where the length stands alone or comes first. The functional tile has it inside
  // a phrase, so it fills minutesFor into its own text.
  const minutes = (kind: ExtraSessionKind) => filled('{m} د', '{m} min', { m: minutesFor(kind) });
  return [
    {
      kind: 'cardio',
      icon: 'bicycle',
      color: '#34D399',
      title: text('كارديو', 'Cardio'),
      subtitle: `${minutes('cardio')} · ${text('هادي (تقدر تتكلم)', 'steady (you can still talk)')}`,
    },
    {
      kind: 'functional',
      icon: 'flash',
      color: '#FBBF24',
      title: text('فانكشنال', 'Functional'),
      subtitle: filled('تمرين دايرة {m} د', '{m}-min circuit', { m: minutesFor('functional') }),
    },
    {
      kind: 'mobility',
      icon: 'body',
      color: '#60A5FA',
      title: text('مرونة وتوازن', 'Mobility & balance'),
      subtitle: minutes('mobility'),
    },
    {
      kind: 'stretch',
      icon: 'leaf',
      color: '#A78BFA',
      title: text('إطالة', 'Stretch'),
      subtitle: minutes('stretch'),
    },
  ];
}
