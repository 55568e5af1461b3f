import { localDay } from '@velmo/localisation';
import { router } from 'expo-router';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { withTodayAsPlanned, withTomorrowAsPlanned } from '../../domain/coach/chat/quick-changes';
import { sessionOverrideFor } from '../../domain/training/plans/session-override';
import { trainingToday } from '../../domain/training/week/today';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Row } from '../../ui/layout/Row';
import { openPath } from '../../ui/open-path';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import type { ReplyPartProps } from './reply-part';

/**
 * A way back stands below the answer that told of the change, and where one comes back to the chat or asks how to undo
 * something. Below answers about other things it would be one more offer each time.
 */
const isPlaceForUndo = ({ turn }: ReplyPartProps['talk'], wish: string | undefined): boolean =>
  turn.message === '' || turn.message === wish || turn.review.place === '/program';

/** The way back from what was changed on the phone. */
export function UndoButtons({ talk, changes }: ReplyPartProps) {
  const { isBusy, turn } = talk;
  const { actionsUndo, profileUndo } = changes;
  if (!isPlaceForUndo(talk, changes.wish)) return null;
  // Away from its own answer it tells what it would take back.
  const wish = changes.wish === turn.message ? undefined : changes.wish;
  const button = { busy: isBusy, wish };
  return (
    <>
      {actionsUndo && <UndoButton {...button} onPress={() => changes.undoActions(actionsUndo)} />}
      {profileUndo && <UndoButton {...button} onPress={() => changes.undoProfile(profileUndo)} />}
    </>
  );
}

type UndoButtonProps = {
  readonly busy: boolean;
  readonly wish?: string | undefined;
  readonly onPress: () => void;
};

function UndoButton({ busy, wish, onPress }: UndoButtonProps) {
  const { rtl, text } = useDisplay();
  return (
    <Row style={{ flexWrap: 'wrap', justifyContent: 'flex-start', gap: 8 }}>
      <Button
        compact
        secondary
        icon="arrow-undo"
        title={text('تراجع عن آخر تعديل', 'Undo last change')}
        busy={busy}
        onPress={onPress}
      />
      {wish && (
        <Label literal subtle size={13} numberOfLines={1} style={{ flexShrink: 1 }}>
          {rtl ? `«${wish}»` : `“${wish}”`}
        </Label>
      )}
    </Row>
  );
}

/** The way on to what was changed, and back from what the server changed or was asked for one workout, whoever asked. */
export function StandingUndos({ talk, changes }: ReplyPartProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const { cloudUndo, profileUndo } = changes;
  // Once that workout is done, there is nothing to go back to.
  const isTodayChanged = useAppState((state) => {
    const now = new Date().toISOString();
    return (
      sessionOverrideFor(state, localDay(now, state.timezone)) !== undefined &&
      !trainingToday(state, now).doneToday
    );
  });
  const isTomorrowChanged = useAppState(
    ({ upcomingSessionOverride: upcoming, timezone }) =>
      upcoming !== undefined && upcoming.localDay > localDay(new Date().toISOString(), timezone),
  );
  if (!talk.turn.isOutcome && !isPlaceForUndo(talk, changes.wish)) return null;
  if (!cloudUndo && !profileUndo && !isTodayChanged && !isTomorrowChanged) return null;
  const cancel = (change: (state: AppState) => AppState) => isSaved(update(change));
  return (
    <View style={{ gap: 12 }}>
      {cloudUndo && <UndoButton busy={talk.isBusy} onPress={() => changes.undoInCloud(cloudUndo)} />}
      {(isTodayChanged || profileUndo) && (
        <Row style={{ justifyContent: 'flex-start' }}>
          <Button
            compact
            icon="calendar"
            title={
              isTodayChanged
                ? text('شوف تمرين النهارده', "See today's workout")
                : text('شوف خطتك', 'See your plan')
            }
            onPress={() => (isTodayChanged ? router.dismissTo('/') : openPath('/program'))}
          />
        </Row>
      )}
      {isTodayChanged && (
        <CancelButton
          title={text('تراجع عن تعديل تمرين النهارده', "Undo the change to today's workout")}
          onPress={() => cancel((state) => withTodayAsPlanned(state, new Date().toISOString()))}
        />
      )}
      {isTomorrowChanged && (
        <CancelButton
          title={text('تراجع عن تعديل تمرين بكرة', "Undo the change to tomorrow's workout")}
          onPress={() => cancel(withTomorrowAsPlanned)}
        />
      )}
    </View>
  );
}

const CancelButton = (button: { readonly title: string; readonly onPress: () => void }) => (
  <Row style={{ justifyContent: 'flex-start', paddingHorizontal: 34 }}>
    <Button compact secondary icon="close-circle-outline" {...button} />
  </Row>
);
