import { number } from '@velmo/localisation';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { latestRoutine, routineLastUsed } from '../../../domain/training/routines/routine-use';
import { MAX_ROUTINES, type Routine } from '../../../state/records/routine';
import { useAppState } from '../../../store/app-context';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { ExplainLink } from '../../../ui/guide/ExplainLink';
import { NavRow, RowGroup } from '../../../ui/menu/NavRow';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { DeleteRoutine } from './DeleteRoutine';
import { RoutineCard } from './RoutineCard';
import { RoutineOptions } from './RoutineOptions';
import { RoutineReviewSheet } from './RoutineReviewSheet';

export type RoutineListProps = {
  /** Nothing where routines can't be edited. */
  readonly onEdit: (routine: Routine) => void;
  readonly onNew: () => void;
};

/** The user's own workouts, saved to repeat. */
export function RoutineList({ onEdit, onNew }: RoutineListProps) {
  const { locale, text } = useDisplay();
  const { routines = [], sessions } = useAppState((state) => ({
    routines: state.routines,
    sessions: state.sessions,
  }));
  const used = useMemo(
    () => routines.map((routine) => ({ routine, lastUsed: routineLastUsed(routine, sessions) })),
    [routines, sessions],
  );
  const latest = latestRoutine(used);
  const hasBroughtLog = useMemo(() => sessions.some(({ plan }) => plan?.focus === 'imported'), [sessions]);
  const [open, setOpen] = useState<{ readonly routine: Routine; readonly sheet?: OpenSheet }>();
  const close = () => setOpen((last) => last && { routine: last.routine });
  const count = number(routines.length, locale);
  return (
    <>
      <Intro />
      {used.map(({ routine, lastUsed }) => (
        <RoutineCard
          key={routine.id}
          routine={routine}
          lastUsed={lastUsed}
          primary={routine === latest?.routine}
          onReview={() => setOpen({ routine, sheet: 'review' })}
          onMenu={() => setOpen({ routine, sheet: 'options' })}
        />
      ))}
      {routines.length === 0 && (
        <EmptyState
          copy={EMPTY_STATES.routines}
          icon="albums"
          primary={text('اعمل روتين', 'Make a routine')}
          onPrimary={onNew}
          onSecondary={linkTo('/generate')}
        />
      )}
      <RowGroup>
        {routines.length > 0 && <NewRoutine isFull={routines.length >= MAX_ROUTINES} onNew={onNew} />}
        {!hasBroughtLog && (
          <NavRow
            icon="cloud-download-outline"
            title={text('جاي من Strong أو Hevy؟', 'Coming from Strong or Hevy?')}
            subtitle={text('هات سجلك القديم من ملف CSV', 'Bring your old log as a CSV file')}
            onPress={linkTo('/import-history')}
          />
        )}
      </RowGroup>
      <Label subtle center size={12}>
        {text(
          `${count} من ٢٠ روتين • محفوظين على موبايلك وبيتزامنوا مع حسابك. لو المساحة خلصت، هنقولك في «الإعدادات».`,
          `${routines.length} of 20 routines • saved on this phone and synced with your account. If space runs out, we'll tell you in Settings.`,
        )}
      </Label>
      {open && (
        <>
          <RoutineOptions
            visible={open.sheet === 'options'}
            onReview={() => setOpen({ ...open, sheet: 'review' })}
            onEdit={() => {
              close();
              onEdit(open.routine);
            }}
            onDelete={() => setOpen({ ...open, sheet: 'delete' })}
            onClose={close}
            routine={open.routine}
          />
          <DeleteRoutine routine={open.routine} visible={open.sheet === 'delete'} onClose={close} />
          <RoutineReviewSheet routine={open.routine} visible={open.sheet === 'review'} onClose={close} />
        </>
      )}
    </>
  );
}

type OpenSheet = 'options' | 'delete' | 'review';

function Intro() {
  const { text } = useDisplay();
  const question = text('روتين ولا برنامج؟', 'Routine or program?');
  return (
    <View>
      <Label subtle size={15}>
        {text('ترتيبك انت، بأوزان آخر مرة.', 'Your own order, with the weights from last time.')}
      </Label>
      <ExplainLink
        label={question}
        title={question}
        okLabel={text('تمام', 'OK')}
        lines={[
          text(
            'الروتين قايمة تمارينك انت، محفوظة بالترتيب اللي تختاره.',
            'A routine is your own list of exercises, saved in the order you choose.',
          ),
          text(
            'البرنامج: الخطة الأسبوعية اللي كيفو بيبنيها من هدفك وأيامك.',
            'The program is the weekly plan Kivo builds from your goal and days.',
          ),
          text(
            'لما تبدأ روتين، المجموعات والراحة زي ما حفظتهم، والأوزان بس بتيجي من سجلك.',
            'When you start a routine, its sets and rest stay as you saved them. Only the weights come from your log.',
          ),
        ]}
      />
    </View>
  );
}

function NewRoutine({ isFull, onNew }: { readonly isFull: boolean } & Pick<RoutineListProps, 'onNew'>) {
  const { text } = useDisplay();
  if (isFull) {
    return (
      <NavRow
        icon="alert-circle-outline"
        title={text('عندك ٢٠ روتين، وده أقصى عدد', "You've reached the limit of 20 routines")}
        subtitle={text('امسح واحد عشان تضيف جديد', 'Delete one to add a new one')}
      />
    );
  }
  return (
    <NavRow
      icon="add-circle-outline"
      title={text('روتين جديد', 'New routine')}
      subtitle={text('اختار التمارين والترتيب والمدة', 'Pick exercises, order and length')}
      onPress={onNew}
    />
  );
}
