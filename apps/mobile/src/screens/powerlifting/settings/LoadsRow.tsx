/*
 * Sums up four choices in one line (how weights are set, squat style, deadlift style, knee gear)
 * and offers a segmented control for each. The row keeps no state of its own: a tap hands setPl a
 * patch with a single key, and the new choice comes back through lifter once the overview has been
 * worked out again.
 */
import { useDisplay } from '../../../display/display-context';
import { SettingRow } from '../../../ui/choices/SettingRow';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Segmented } from '../../../ui/controls/Segmented';
import type { OpeningRowProps } from '../opening-row';

/**
 * The keys are the ids that get stored as squatId, so renaming one would cut it off from settings
 * already saved. The labels serve the summary line and two of the three squat segments.
 */
const SQUATS = {
  barbell_squat: { ar: 'سكوات عادي', en: 'Standard squat' },
  dataset_1436: { ar: 'البار عالي', en: 'High bar' },
  dataset_1435: { ar: 'البار واطي', en: 'Low bar' },
} as const;

/** How loads are set, and in which way each lift is done. */
export function LoadsRow({ lifter, ...row }: OpeningRowProps) {
  const { name, text } = useDisplay();
  const { overview, settings, setPl } = lifter;
  // Read from the resolved settings, not the stored ones, so the control shows the method the
  // engine works with, even if the user has never picked one.
  const { dosing } = overview.resolved;
  // These defaults only fill the display when a key is undefined. Nothing is written until the
  // user taps a segment.
  const { squatId = 'barbell_squat', deadliftId = 'barbell_deadlift', gear = 'raw' } = settings;
  const byFeel = text('بالإحساس (RPE)', 'By feel (RPE)');
  const byShare = text('نسبة من الماكس', '% of max');
  // Keyed by the stored gear ids, so the summary can look its label up with gears[gear] and the
  // segments below share the same wording.
  const gears = {
    raw: text('من غير دعم للركبة (Raw)', 'Bare knees (raw)'),
    sleeves: text('ركبيات', 'Knee sleeves'),
    wraps: text('رباط ضاغط للركبة', 'Knee wraps'),
  };
  const sumo = text('سومو', 'Sumo');
  return (
    <SettingRow
      {...row}
      icon="speedometer"
      title={text('الأوزان بتتحسب إزاي؟', 'How we set your weights')}
      value={[
        dosing === 'rpe' ? byFeel : byShare,
        name(SQUATS[squatId]),
        deadliftId === 'sumo_deadlift' ? sumo : text('ديدلفت عادي', 'Conventional'),
        gears[gear],
      ].join(' • ')}
    >
      <Segmented
        onCard
        options={[
          { id: 'rpe', title: byFeel },
          { id: 'percent', title: byShare },
        ]}
        value={dosing}
        onChange={(id) => setPl({ dosing: id })}
      />
      <GroupLabel>{text('السكوات بتاعك', 'Your squat')}</GroupLabel>
      <Segmented
        onCard
        options={[
          { id: 'barbell_squat', title: text('عادي', 'Standard') },
          { id: 'dataset_1436', title: name(SQUATS.dataset_1436) },
          { id: 'dataset_1435', title: name(SQUATS.dataset_1435) },
        ]}
        value={squatId}
        onChange={(id) => setPl({ squatId: id })}
      />
      <GroupLabel>{text('الديدلفت بتاعك', 'Your deadlift')}</GroupLabel>
      <Segmented
        onCard
        options={[
          { id: 'barbell_deadlift', title: text('عادي', 'Conventional') },
          { id: 'sumo_deadlift', title: sumo },
        ]}
        value={deadliftId}
        onChange={(id) => setPl({ deadliftId: id })}
      />
      <GroupLabel>{text('بتلبس إيه على ركبك؟', 'What do you wear on your knees?')}</GroupLabel>
      <Segmented
        onCard
        options={[
          { id: 'raw', title: gears.raw },
          { id: 'sleeves', title: gears.sleeves },
          { id: 'wraps', title: gears.wraps },
        ]}
        value={gear}
        onChange={(id) => setPl({ gear: id })}
      />
    </SettingRow>
  );
}
