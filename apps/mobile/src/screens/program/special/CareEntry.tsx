/*
 * Draws one row that leads to care mode, with a subtitle for its present state. The cases are
 * tried in order and the first that fits wins.
 */
import { isTrainingStopped } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { NavRow, RowGroup } from '../../../ui/menu/NavRow';
import { linkTo } from '../../../ui/open-path';

/** Leads to the gentle training for who is in pain. */
export function CareEntry() {
  const { text } = useDisplay();
  const care = useAppState(({ profile }) => profile.careMode);
  // Checked before `care.enabled`, so a stop shows even if care mode is off. An absent `care`
  // counts as off, which also makes sure that it exists where its plan is read. With care on,
  // `careFirst` means care sessions in place of workouts, and any other plan runs alongside them.
  const isStopped = useAppState(isTrainingStopped);
  const status = isStopped
    ? text('متوقف لحد ما دكتور يسمحلك تكمّل', 'Paused until a doctor says you can go on')
    : !care?.enabled
      ? text(
          'ألم في الضهر أو الكتف، أو غضروف، أو فتق، أو ضعف مع السن؟ تمارين هادية على مراحل.',
          'Back, disc or shoulder pain, a hernia, or weakness that comes with age? Gentle exercise in stages.',
        )
      : care.plan === 'careFirst'
        ? text('شغّال • جلسات عناية بدل التمرين العادي', 'On · care sessions instead of workouts')
        : text(
            'شغّال • مع تمرينك، وخفيف على المناطق اللي اخترتها',
            'On · alongside your workouts, which go easy on the areas you chose',
          );
  return (
    <RowGroup inSheet>
      <NavRow
        icon="medkit"
        title={text('وضع العناية', 'Care mode')}
        subtitle={status}
        onPress={linkTo('/care')}
      />
    </RowGroup>
  );
}
