/*
 * Shows who among the user's friends trained on the most days in the last 7 or 30, and lets the
 * user load that again. Without an account it renders only a prompt to make one. Otherwise
 * `useFriendBoard` asks the community service for the chosen window and keeps one answer for each;
 * the panel shows its rows or, when the user hasn't opted in, the way to turn the board on. An
 * error stands above a board that is already known and doesn't replace it.
 */
import type { LocalizedText } from '@velmo/contracts';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import { type FriendBoard, readFriendBoard } from '../../domain/cloud/community/friend-board';
import { accountNeeded } from '../../domain/training/plans/plan-needed';
import { useAppState } from '../../store/app-context';
import { community } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { Segmented } from '../../ui/controls/Segmented';
import { useLocaleText } from '../../ui/guide/use-locale-text';
import { Loading } from '../../ui/list/Loading';
import { linkTo } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { RankRow } from './RankRow';
import { useNewestLoad } from './use-newest-load';

type Window = '7' | '30';

/** Who of the user's friends trained on the most days, among those who show it to each other. */
export function FriendBoardPanel() {
  const { text } = useDisplay();
  const ownerId = useAccountId();
  const [window, setWindow] = useState<Window>('30');
  const { board, busy, error, load } = useFriendBoard(ownerId, window);
  // Stands after the hooks, which must run in the same order on each render. The load therefore
  // runs without an account too, and ends at once.
  if (!ownerId) return <SignedOut />;
  return (
    <>
      <Segmented
        options={[
          { id: '7', title: text('آخر ٧ أيام', 'Last 7 days') },
          { id: '30', title: text('آخر ٣٠ يوم', 'Last 30 days') },
        ]}
        value={window}
        onChange={setWindow}
      />
      {error && (
        <Label role="alert" aria-live="polite">
          {error}
        </Label>
      )}
      {busy && !board && <Loading rows={3} hasPictures />}
      {board && (board.optedIn ? <Friends board={board} /> : <TurnedOff />)}
      <Button secondary icon="refresh" title={text('تحديث', 'Refresh')} busy={busy} onPress={load} />
    </>
  );
}

/**
 * Loads and keeps the friends' boards. Another window makes the callback below a new one, and that
 * alone starts a request through `useNewestLoad`; an answer already held for that window is shown
 * meanwhile.
 */
function useFriendBoard(ownerId: string | null, window: Window) {
  const shown = useLocaleText();
  /** The last answer for each window. */
  const [boards, setBoards] = useState<Partial<Record<Window, FriendBoard>>>({});
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string>();

  const load = useNewestLoad(
    useCallback(
      async (isNewest) => {
        // Returns before `busy` is set, so without an owner nothing is asked for and nothing is
        // marked as loading.
        if (!ownerId) return;
        setBusy(true);
        setError(undefined);
        try {
          const board = readFriendBoard(await community.getFriendBoard(ownerId, Number(window)));
          // An answer overtaken by a newer load is dropped: a slow reply for 30 days that arrives
          // after the switch to 7 changes nothing.
          if (!isNewest()) return;
          // `window` is the one this load began with, so the answer lands under its own key and
          // the other window's stays in place.
          setBoards((known) => ({ ...known, [window]: board }));
        } catch (reason) {
          if (!isNewest()) return;
          // Whatever isn't an `ApiClientError`, such as a fault while reading the answer, gets an
          // empty code and so the general message.
          const code = reason instanceof ApiClientError ? reason.code : '';
          setError(shown(code === 'CONFIGURATION_REQUIRED' ? NO_SERVICE : UNREACHABLE));
        } finally {
          // An overtaken load leaves `busy` alone, because the newer one may still be running.
          if (isNewest()) setBusy(false);
        }
      },
      [ownerId, window, shown],
    ),
  );
  // Undefined until the chosen window has been answered once. With 30 loaded and 7 just chosen,
  // the panel has no board and shows placeholders while busy.
  return { board: boards[window], busy, error, load };
}

function SignedOut() {
  const { name, text } = useDisplay();
  const { button } = useAppState(accountNeeded);
  return (
    <Section>
      <Label>
        {text(
          'اعمل حساب عشان تشوف ترتيبك بين صحابك.',
          'You need an account to see how you rank among your friends.',
        )}
      </Label>
      <Button title={name(button)} onPress={linkTo('/account?new=1')} />
    </Section>
  );
}

function TurnedOff() {
  const { text } = useDisplay();
  return (
    <Section>
      <Label>
        {text(
          'الترتيب ده بينك وبين صحابك بس، وبيعدّ أيام التمرين. شغّله من «صحابي ← مين يشوف إيه»، وشغّل هناك مشاركة ملخص التمارين كمان.',
          'Only you and your friends see this board. It counts training days, nothing else. Turn it on under Friends → Who sees what (workout sharing must be on too).',
        )}
      </Label>
      <Button title={text('افتح «صحابي»', 'Open Friends')} onPress={linkTo('/friends')} />
    </Section>
  );
}

/**
 * The user's own row is among `rows`, so a list of one still means that no friend is there, and
 * the hint shows up to that length.
 */
function Friends({ board: { rows, hidden } }: { readonly board: FriendBoard }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  return (
    <View style={{ gap: 10 }}>
      {rows.length <= 1 && (
        <Label>
          {text(
            'لسه مفيش حد من صحابك في الترتيب. لازم يشغّلوه هما كمان.',
            'No friends on the board yet. They need to turn it on too.',
          )}
        </Label>
      )}
      <View>
        {rows.map(({ userId, displayName, ...row }) => (
          <RankRow key={userId} {...row} name={displayName} />
        ))}
      </View>
      {hidden > 0 && (
        <Label subtle size={14}>
          {filled(
            'صحابك اللي مش ظاهرين: {hidden} (ما شغّلوش الترتيب أو تمارينهم خاصة).',
            'Friends not shown: {hidden} (their board is off or their workouts are private).',
            { hidden },
          )}
        </Label>
      )}
      <Label subtle size={13}>
        {text(
          'نقطة لكل يوم خلّصت فيه تمرين، بعد ما التمرين يتزامن. عمرنا ما بنقارن أوزان ولا أرقام شخصية ولا أجسام.',
          "One point for each day with a finished workout, once it's synced. We never compare weights, records or bodies.",
        )}
      </Label>
    </View>
  );
}

const NO_SERVICE: LocalizedText = {
  ar: 'صفحة الصحاب لسه مش متاحة.',
  en: "The Friends page isn't available yet.",
};
const UNREACHABLE: LocalizedText = {
  ar: 'مقدرناش نجيب ترتيب الصحاب. جرّب تاني.',
  en: "Couldn't load the friends board. Try again.",
};
