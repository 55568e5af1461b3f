/*
 * Lists the drills of the planned set and marks how far the user has come. The rows are written
 * out from the plan's focus and level, while the position comes from the running set through
 * `rowOfMoment`. The two meet only by row number, so both must count the same rows in the same
 * order. The list subscribes to the row and to completion, not to the elapsed time, which spares
 * it a redraw at each tick.
 */
import { spokenLabel } from '@velmo/localisation';
import type { PelvicFloorDrillId } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { rowOfMoment } from '../../../domain/training/pelvic-floor/guided-set';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { drillName } from '../../../ui/pelvic-floor/drill-looks';
import { PelvicFloorThumb } from '../../../ui/pelvic-floor/PelvicFloorThumb';
import { Label } from '../../../ui/text/Label';
import { type FilledText, useFilledText } from '../../../ui/text/use-filled-text';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Practice } from '../use-practice';
import { useMoment } from './use-moment';

export type SetListProps = { readonly practice: Practice; readonly onHow: () => void };

/** What the set consists of, and how far it is. */
export function SetList({ practice: { plan, set }, onHow }: SetListProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const isComplete = useMoment(set, ({ status }) => status === 'complete' || status === 'saved');
  // An idle set gives -1, which no row equals or lies below, so nothing is marked. At row 2, rows
  // 0 and 1 are done and row 2 is the current one. After the end `isComplete` takes over and marks
  // them all done, whatever row this gives.
  const current = useMoment(set, ({ status, elapsedMs }) =>
    status === 'idle' ? -1 : rowOfMoment(plan, elapsedMs),
  );
  return (
    <>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <SectionTitle size={20} title={text('المجموعة', 'The set')} />
        <WhyLink label={text('أعملها صح إزاي؟', 'How do I do it right?')} onPress={onHow} />
      </Row>
      <Section style={{ gap: 4, padding: 8 }}>
        {rowsOf(plan, filled).map(({ drill, detail }, row) => (
          <DrillRow
            // biome-ignore lint/suspicious/noArrayIndexKey: a drill comes twice
            key={row}
            drill={drill}
            detail={detail}
            mark={isComplete || row < current ? 'done' : row === current ? 'now' : undefined}
          />
        ))}
      </Section>
    </>
  );
}

type DrillRowProps = {
  readonly drill: PelvicFloorDrillId;
  readonly detail: string;
  /**
   * Undefined stands for a row that the set has not reached yet.
   */
  readonly mark: 'now' | 'done' | undefined;
};

function DrillRow({ drill, detail, mark }: DrillRowProps) {
  const { name, text } = useDisplay();
  const { primary, success, surface2 } = useTheme();
  const title = name(drillName(drill));
  // Each mark brings its own comma, so that the spoken label needs no separator when there is
  // none. The row is a single accessible element, read as title, detail and mark in one go.
  const spokenMark = mark && (mark === 'now' ? text('، دلوقتي', ', now') : text('، خلص', ', done'));
  return (
    <Row
      accessible
      aria-label={spokenLabel(`${title}${text('، ', ', ')}${detail}${spokenMark ?? ''}`)}
      style={{
        padding: 8,
        borderRadius: radius.md,
        backgroundColor: mark === 'now' ? surface2 : 'transparent',
      }}
    >
      <PelvicFloorThumb drill={drill} size={44} />
      <View style={{ flex: 1 }}>
        <Label weight="semibold">{title}</Label>
        <Label subtle size={14}>
          {detail}
        </Label>
      </View>
      {mark === 'now' && (
        <Label bold size={14} color={primary}>
          {text('دلوقتي', 'Now')}
        </Label>
      )}
      {mark === 'done' && <Icon name="checkmark" size={20} color={success} />}
    </Row>
  );
}

type DrillLine = { readonly drill: PelvicFloorDrillId; readonly detail: string };

/**
 * A change to the order or number of rows here has to go together with `rowOfMoment`, or the marks
 * land on the wrong drill.
 */
function rowsOf({ focus, level }: Practice['plan'], filled: FilledText): DrillLine[] {
  if (focus === 'relax') {
    // The breath count and seconds are written into the text, not taken from the plan, so they
    // have to be kept in step with the relaxation script by hand. 10 breaths of 4 + 6 seconds make
    // 100 seconds.
    const detail = filled('١٠ أنفاس • خد نفس ٤ ث / طلّعه ٦ ث', '10 breaths • 4 s in / 6 s out', {});
    return [{ drill: 'pf_relax_breathing', detail }];
  }
  // A strength set has four rows, or five when the level has a `knack` count above 0. Breathing
  // opens and closes it, which is why the drill id can't serve as the row's key.
  const { holds, holdSeconds, relaxSeconds, quick, knack } = level;
  return [
    { drill: 'pf_relax_breathing', detail: filled('نَفَسين في الأول', '2 breaths to begin', {}) },
    {
      drill: 'pf_long_hold',
      detail: filled(
        '{holds} × شد {holdSeconds} ث / سيب {relaxSeconds} ث',
        '{holds} × hold {holdSeconds} s / let go {relaxSeconds} s',
        { holds, holdSeconds, relaxSeconds },
      ),
    },
    {
      drill: 'pf_quick_flicks',
      detail: filled('{quick} × شد وسيب بسرعة', '{quick} quick squeezes', { quick }),
    },
    ...(knack > 0
      ? [
          {
            drill: 'pf_knack' as const,
            detail: filled('{knack} × شد، كح، سيب', '{knack} × squeeze, cough, let go', { knack }),
          },
        ]
      : []),
    { drill: 'pf_relax_breathing', detail: filled('نَفَسين في الآخر', '2 breaths to finish', {}) },
  ];
}
