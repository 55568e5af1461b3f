/*
 * Lists links to other screens in three groups: extras, special modes and the setup of the plan.
 * It changes no state; it just reads some to fill in badges and a subtitle and to decide whether
 * one row appears. Each group subscribes to what it needs by itself, so PlanRows passes nothing
 * down.
 */
import type { LocalizedText } from '@velmo/contracts';
import { careMode, countedText, isTrainingStopped, pelvicSettings } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { GOAL_LABELS, SPLIT_LABELS } from '../../../domain/training/style/training-labels';
import { useAppState } from '../../../store/app-context';
import { GroupHeading } from '../../../ui/menu/GroupHeading';
import { NavRow, RowGroup } from '../../../ui/menu/NavRow';
import { linkTo } from '../../../ui/open-path';
import { PelvicFloorThumb } from '../../../ui/pelvic-floor/PelvicFloorThumb';

/** The quiet ways from the plan: what goes beside it, and what it is made from. */
export function PlanRows() {
  // Used for the extras row alone. The groups below call useDisplay themselves.
  const { text } = useDisplay();
  return (
    <>
      <RowGroup>
        <NavRow
          icon="add-circle-outline"
          title={text('إضافات', 'Extras')}
          subtitle={text(
            'كارديو، فانكشنال، إطالة، جولات ورمضان',
            'Cardio, functional, stretching, rounds and Ramadan',
          )}
          onPress={linkTo('/training-modes?mode=hub')}
        />
      </RowGroup>
      <SpecialModes />
      <PlanSetup />
    </>
  );
}

/**
 * Care mode is always listed, whether or not it is on, so that it can be found. Its badge has
 * three outcomes, checked in order: a stop wins and shows as paused even while care is on, then
 * care shows as on, and with neither there is no badge.
 */
function SpecialModes() {
  const { text } = useDisplay();
  // careMode gives null when there is none. Comparing inside the selector reduces the result to a
  // boolean, which is all the badge needs.
  const isInCare = useAppState((state) => careMode(state) !== null);
  const isStopped = useAppState(isTrainingStopped);
  // Without this setting the whole row is left out, not merely greyed.
  const hasPelvicFloor = useAppState((state) => pelvicSettings(state).enabled);
  return (
    <View style={{ gap: 12 }}>
      <GroupHeading title={text('برامج خاصة', 'Special modes')} />
      <RowGroup>
        <NavRow
          icon="medkit-outline"
          title={text('وضع العناية', 'Care mode')}
          subtitle={text(
            'ضهر، رقبة، ركبة، كتف وغيرها • تمارين هادية على مراحل',
            'Back, neck, knee, shoulder & more • gentle exercises in stages',
          )}
          badge={isStopped ? text('متوقف مؤقتاً', 'Paused') : isInCare ? text('شغّال', 'On') : undefined}
          onPress={linkTo('/care')}
        />
        {hasPelvicFloor && (
          <NavRow
            leading={<PelvicFloorThumb drill="pf_long_hold" />}
            title={text('تمارين قاع الحوض', 'Pelvic floor training')}
            subtitle={text(
              'شد وسيب • مش جزء من تمرينك ولا من وضع العناية',
              'Squeeze and let go • separate from your training and Care mode',
            )}
            badge={text('اختياري', 'Optional')}
            onPress={linkTo('/pelvic-floor')}
          />
        )}
      </RowGroup>
    </View>
  );
}

/**
 * The first row sums up the present program in its subtitle, so the reader sees the settings
 * before opening them.
 */
function PlanSetup() {
  const { text, name } = useDisplay();
  const { goal, split, daysPerWeek } = useAppState(({ profile }) => ({
    goal: profile.goal,
    split: profile.split,
    daysPerWeek: profile.daysPerWeek,
  }));
  // Goal, days and split, in the order they are read. Each entry holds both languages until name
  // picks one, and the join puts a dot between them. With 4 days a week the middle part is
  // countedText(4, 'days'), which words the number together with its noun. A new goal or split
  // needs an entry in its label table, or name would get undefined.
  const program: readonly LocalizedText[] = [
    GOAL_LABELS[goal],
    countedText(daysPerWeek, 'days'),
    SPLIT_LABELS[split],
  ];
  return (
    <View style={{ gap: 12 }}>
      <GroupHeading title={text('اظبط خطتك', 'Set up your plan')} />
      <RowGroup>
        <NavRow
          icon="calendar-outline"
          title={text('البرنامج والأيام', 'Program & schedule')}
          subtitle={program.map(name).join(' • ')}
          onPress={linkTo('/program')}
        />
        <NavRow
          icon="swap-vertical"
          title={text('استورد أو صدّر سجلك', 'Import or export your log')}
          subtitle={text('من Strong أو Hevy أو ملف CSV', 'From Strong, Hevy or a CSV file')}
          onPress={linkTo('/import-history')}
        />
      </RowGroup>
    </View>
  );
}
