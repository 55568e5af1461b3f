/*
 * Shows a section for each kind of training that has something to tell: a status pill, a headline,
 * weekly bars and a few exercises with their earlier and latest figures. ProgressionTracksCard
 * drops the tracks without a status, Track lays out one of them, and StatusPill and Item put its
 * status and exercises into words. useMeasured picks the formatter for an item's unit, and Item
 * uses it both to write the figures and to decide whether they differ. No state is kept.
 */
import { number } from '@velmo/localisation';
import type { ProgressionItem, ProgressionTrack } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../../display/display-context';
import { exerciseTitle } from '../../../../domain/basics/exercise-names';
import { MiniBars } from '../../../../ui/charts/MiniBars';
import { Pill } from '../../../../ui/controls/Pill';
import { Section } from '../../../../ui/controls/Section';
import { SectionTitle } from '../../../../ui/controls/SectionTitle';
import { useFigures } from '../../../../ui/exercise/use-figures';
import { Icon } from '../../../../ui/icon/Icon';
import { Row } from '../../../../ui/layout/Row';
import { Label } from '../../../../ui/text/Label';

/**
 * Looked up by the track's kind, so each kind the engine can report needs an entry here.
 */
const KINDS = {
  strength: { icon: 'barbell', title: { ar: 'القوة', en: 'Strength' } },
  endurance: { icon: 'heart', title: { ar: 'التحمل', en: 'Endurance' } },
  mobility: { icon: 'body', title: { ar: 'المرونة والثبات', en: 'Mobility and holds' } },
} as const;
/**
 * Limits the exercises in one track, taken in the order they arrive. Their keys join exercise and
 * unit, so one exercise can appear under two units.
 */
const MOST = 4;

/** Whether the user gets stronger, fitter and more mobile. Nothing before there is something to tell. */
export function ProgressionTracksCard({ tracks }: { readonly tracks: readonly ProgressionTrack[] }) {
  const { text } = useDisplay();
  // Tracks with the status 'none' have to go here: StatusPill has no case for it and would call
  // them "Steady" through its default.
  const shown = tracks.filter(({ status }) => status !== 'none');
  if (shown.length === 0) return null;
  return (
    <>
      <SectionTitle size={20} title={text('تقدّمك حسب نوع التمرين', 'Progress by type')} />
      {shown.map((track) => (
        <Track key={track.kind} track={track} />
      ))}
      <Label subtle size={13}>
        {text(
          'آخر ٤ أسابيع قصاد الـ٤ اللي قبلهم. القوة محسوبة من أحسن مجموعة ليك: وزنها وعدّاتها.',
          'The last 4 weeks, compared with the 4 before. We judge strength by your best set: its weight and reps.',
        )}
      </Label>
    </>
  );
}

/**
 * The bars are drawn only if some week is above 0, so a track without activity shows its headline
 * and no empty chart.
 */
function Track({ track: { kind, status, weekly, items, headline } }: { readonly track: ProgressionTrack }) {
  const { name } = useDisplay();
  const { icon, title } = KINDS[kind];
  return (
    <Section>
      <Row style={{ flexWrap: 'wrap', gap: 10 }}>
        <Icon name={icon} size={20} />
        <Label bold size={17} role="heading" style={{ flex: 1 }}>
          {name(title)}
        </Label>
        <StatusPill kind={kind} status={status} />
      </Row>
      <Label size={15}>{name(headline)}</Label>
      {weekly.some((value) => value > 0) && (
        <MiniBars highlightLast width={170} height={44} values={weekly} />
      )}
      {items.slice(0, MOST).map((item) => (
        <Item key={`${item.exerciseId} ${item.unit}`} item={item} />
      ))}
    </Section>
  );
}

function StatusPill({ kind, status }: Pick<ProgressionTrack, 'kind' | 'status'>) {
  const { text } = useDisplay();
  switch (status) {
    case 'up':
      return <Pill tone="success" icon="trending-up" title={text('الأداء بيتحسّن', 'Getting better')} />;
    case 'down':
      // Fewer minutes may be what the user wished for, or their plan.
      if (kind !== 'strength') return <Pill tone="muted" title={text('أقل من الأول', 'Less than before')} />;
      return <Pill tone="error" icon="trending-down" title={text('الأداء بينزل', 'Not as good lately')} />;
    case 'new':
      return <Pill tone="primary" icon="sparkles" title={text('جديد', 'New')} />;
    // No pill at all, so the headline alone speaks for the track.
    case 'untold':
      return null;
    default:
      return <Pill tone="muted" icon="remove" title={text('الأداء ثابت', 'Steady')} />;
  }
}

function Item({ item: { exerciseId, from, to, unit } }: { readonly item: ProgressionItem }) {
  const { largeMode, name, rtl, text } = useDisplay();
  const shown = useMeasured(unit);
  const label = {
    kg: text('أقصى وزن متوقع', 'estimated max'),
    's/km': text('أحسن إيقاع', 'best pace'),
    min: text('أطول مدة', 'longest'),
    s: text('أطول ثبات', 'longest hold'),
  }[unit];
  // Compares the written figures, not the raw numbers. If 30.02 and 30.04 seconds are both written
  // as 30, only the latest is shown, instead of an arrow between two equal figures. A null means
  // there is no earlier figure to compare with.
  const hasChanged = from !== null && shown(from) !== shown(to);
  // The arrow follows the reading direction, so it points left in a right-to-left language and
  // still leads from the earlier figure to the latest.
  const before = hasChanged ? `${shown(from)} ${rtl ? '←' : '→'} ` : '';
  return (
    <View>
      <Label size={15} weight="medium" numberOfLines={largeMode ? undefined : 1}>
        {exerciseTitle(exerciseId, name)}
      </Label>
      <Label subtle size={13}>
        {[label, ': ', before, shown(to)].join('')}
      </Label>
    </View>
  );
}

/** Writes what an exercise is measured in. */
function useMeasured(unit: ProgressionItem['unit']): (value: number) => string {
  // Both hooks run before the switch, so their order is the same for each unit. The cases cover
  // the whole unit type, which is why no default is needed.
  const { locale, text } = useDisplay();
  const { load, pace } = useFigures();
  switch (unit) {
    case 'kg':
      return load;
    case 'min':
      return (value) => `${number(value, locale, 1)} ${text('د', 'min')}`;
    case 's':
      return (value) => `${number(value, locale, 1)} ${text('ث', 's')}`;
    case 's/km':
      return pace;
  }
}
