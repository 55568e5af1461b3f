/*
 * Lists the live sessions in data.together as cards and, when there are friends to ask, offers a
 * form that starts a new one. One choice about sharing progress is held above both and handed
 * down, so a change on a card shows in the form too, and the other way round. The form opens from
 * a single button, collects friends, and sends their ids with that choice through act, which the
 * parent supplies.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import type { FriendsData } from '../friends-data';
import { type Showing, ShowingRow } from './ShowingRow';
import { TogetherCard } from './TogetherCard';

export type TrainTogetherProps = Omit<FriendsData, 'now'>;

/** Live workouts with friends: those that run, and the way to a new one. */
export function TrainTogether({ data, owner, busy, act }: TrainTogetherProps) {
  const { text } = useDisplay();
  // Starts as false, so nothing is shared until the person turns it on. It is kept here and not in
  // Start because the cards read and set it too.
  const [isShowing, setIsShowing] = useState(false);
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle title={text('نتمرن سوا لايف', 'Train together live')} />
      <Label subtle size={14}>
        {text(
          'كل واحد بيسجّل تمرينه على موبايله، في نفس الجيم أو من بعيد. عدد مجموعات صاحبك بيظهرلك بس لو انتوا الاتنين مشغّلين المشاركة. الأوزان والعدّات عمرها ما بتظهر لحد.',
          'You each log your workout on your own phone, at the same gym or apart. You see how many sets someone has done only if both of you share that. Weights and reps are never shared.',
        )}
      </Label>
      {data.together?.map((session) => (
        <TogetherCard
          key={session.id}
          session={session}
          owner={owner}
          busy={busy}
          act={act}
          isShowing={isShowing}
          onShowing={setIsShowing}
        />
      ))}
      {data.friends.length > 0 && (
        <Start data={data} busy={busy} act={act} isShowing={isShowing} onShowing={setIsShowing} />
      )}
    </View>
  );
}

function Start({
  data,
  busy,
  act,
  isShowing,
  onShowing,
}: Pick<TrainTogetherProps, 'data' | 'busy' | 'act'> & Showing) {
  const { text } = useDisplay();
  // Start stays mounted while it is closed, so Cancel keeps the chosen friends for the next
  // opening.
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState<readonly string[]>([]);
  if (!isOpen) {
    return (
      <Row>
        <Button
          compact
          secondary
          icon="people"
          title={text('ابدأ جلسة لايف', 'Start a live session')}
          onPress={() => setIsOpen(true)}
        />
      </Row>
    );
  }
  // The form stays open until act has settled, so its button can show that it is busy. Emptying
  // chosen afterwards makes the next session begin with nobody picked.
  const start = async () => {
    await act({ action: 'together', userIds: [...chosen], shareProgress: isShowing });
    setIsOpen(false);
    setChosen([]);
  };
  return (
    <View style={{ gap: 12 }}>
      <Label weight="semibold">{text('مين معاك؟', "Who's training with you?")}</Label>
      <Row wrap>
        {data.friends.map(({ userId, displayName }) => {
          // A press toggles: with a and b chosen, pressing a leaves b, and pressing c gives a, b,
          // c.
          const selected = chosen.includes(userId);
          return (
            <Chip
              key={userId}
              title={displayName}
              selected={selected}
              onPress={() => setChosen(selected ? chosen.filter((id) => id !== userId) : [...chosen, userId])}
            />
          );
        })}
      </Row>
      <ShowingRow isShowing={isShowing} onShowing={onShowing} />
      <Label subtle size={13}>
        {text(
          'الجلسة بتخلص لوحدها بعد ٤ ساعات. ممكن تبدأها من مجموعة صحابك كمان.',
          'The session ends on its own after 4 hours. You can also start one from a group.',
        )}
      </Label>
      <Button
        title={text('ابدأ وابعت الدعوة', 'Start and invite')}
        busy={busy}
        disabled={chosen.length === 0}
        onPress={start}
      />
      <Button variant="ghost" title={text('إلغاء', 'Cancel')} onPress={() => setIsOpen(false)} />
    </View>
  );
}
