/*
 * Shows the consistency board to signed-in users, either of everyone who joined or of friends, and
 * asks the others to sign in. `Boards` holds the one `useLeaderboard` state and hands it down, so
 * the form, the ranking, the error and the refresh button work on the same profile and result.
 * That profile decides what appears under everyone: a placeholder while it is unknown, the form
 * for those not taking part, the ranking for members. The friends panel loads for itself and uses
 * none of that state.
 */
import { useLocalSearchParams } from 'expo-router';
import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { EMPTY_STATES } from '../../domain/guide/empty-states';
import { accountNeeded } from '../../domain/training/plans/plan-needed';
import { useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { Section } from '../../ui/controls/Section';
import { Segmented } from '../../ui/controls/Segmented';
import { TextLink } from '../../ui/controls/TextLink';
import { EmptyState } from '../../ui/guide/EmptyState';
import { InlineTip } from '../../ui/guide/InlineTip';
import { Row } from '../../ui/layout/Row';
import { Loading } from '../../ui/list/Loading';
import { KivoFace } from '../../ui/menu/KivoFace';
import { linkTo } from '../../ui/open-path';
import { DockedPage } from '../../ui/page/DockedPage';
import { NavTitle } from '../../ui/page/NavTitle';
import { Label } from '../../ui/text/Label';
import { BoardView } from './BoardView';
import { FriendBoardPanel } from './FriendBoardPanel';
import { Participation } from './Participation';
import { type Leaderboard, useLeaderboard } from './use-leaderboard';

/** Who trained on the most days: everyone who joined, or the user's friends. */
export function LeaderboardScreen() {
  const ownerId = useAccountId();
  // The key makes another account start afresh: the draft, profile, segment and loaded board of
  // the former user are dropped and not shown to the next one.
  return ownerId ? <Boards key={ownerId} ownerId={ownerId} /> : <SignedOut />;
}

function SignedOut() {
  const { name } = useDisplay();
  const { button } = useAppState(accountNeeded);
  return (
    <BoardPage>
      <EmptyState
        copy={EMPTY_STATES.board}
        icon="podium"
        primary={name(button)}
        onPrimary={linkTo('/account?new=1')}
      />
    </BoardPage>
  );
}

function Boards({ ownerId }: { readonly ownerId: string }) {
  const { text } = useDisplay();
  const { mode } = useLocalSearchParams();
  // The route's `mode` counts for the first value only. `friends` opens that segment, and whatever
  // else it holds, or its absence, opens everyone's; from then on the user's taps decide.
  const [segment, setSegment] = useState<'everyone' | 'friends'>(mode === 'friends' ? mode : 'everyone');
  // Called here and not in `Everyone`, so that a nickname typed but not saved survives a switch to
  // friends and back. The public board therefore loads while the friends segment is open, too.
  const board = useLeaderboard(ownerId);
  const hasJoined = board.profile?.optedIn;
  const scroller = useRef<ScrollView>(null);
  // Whoever has joined sees their rank, which takes the place of the form's beginning.
  useEffect(() => {
    // Runs when the value changes: after joining, and also when a member's profile first arrives.
    // A refresh that brings the same value doesn't move the page, and after leaving the value is
    // false, so the page stays where it is.
    if (hasJoined) scroller.current?.scrollTo({ y: 0 });
  }, [hasJoined]);
  return (
    <BoardPage scrollerRef={scroller}>
      <InlineTip
        id="leaderboard.first"
        body={text(
          'الترتيب اختياري ومقفول لحد ما تنضم، ومش بيديك جواهر.',
          "The board is optional and off until you join. You don't earn gems for it.",
        )}
      />
      <Segmented
        options={[
          { id: 'everyone', title: text('الكل', 'Everybody') },
          { id: 'friends', title: text('صحابي', 'Friends') },
        ]}
        value={segment}
        onChange={setSegment}
      />
      {segment === 'friends' ? <FriendBoardPanel /> : <Everyone board={board} />}
      <Rules />
    </BoardPage>
  );
}

/**
 * The error stands below the content, so a failed refresh keeps the board that was there, and the
 * button remains as the way to try again.
 */
function Everyone({ board }: { readonly board: Leaderboard }) {
  const { text } = useDisplay();
  return (
    <>
      <Content board={board} />
      {board.error && <Notice tone="error" text={board.error} />}
      <Button
        secondary
        icon="refresh"
        title={text('تحديث', 'Refresh')}
        busy={board.loading}
        onPress={board.load}
      />
    </>
  );
}

function Content({ board }: { readonly board: Leaderboard }) {
  const { text } = useDisplay();
  const { loading, profile } = board;
  // Undefined means that no load has brought a profile yet, whereas null is somebody who never
  // joined and goes on to the form. Without this line a member would see the joining form until
  // their profile arrives. After a first load that failed this gives nothing, and the error and
  // button of `Everyone` are what is left.
  if (profile === undefined) return loading ? <Loading rows={4} /> : null;
  // Somebody who has left still has a profile, with `optedIn` false, so they fall through to the
  // form and find their former name in it.
  if (profile?.optedIn) return <BoardView board={board} profile={profile} />;
  return (
    <>
      <Participation board={board} />
      <Label center subtle>
        {text('انضم عشان تشوف ترتيبك.', 'Join to see your rank.')}
      </Label>
    </>
  );
}

type BoardPageProps = { readonly scrollerRef?: Ref<ScrollView>; readonly children: ReactNode };

/**
 * The frame for signed-in and signed-out users alike. Only `Boards` passes a ref, since it alone
 * scrolls the page by code.
 */
function BoardPage({ scrollerRef, children }: BoardPageProps) {
  const { text } = useDisplay();
  return (
    <DockedPage scrollerRef={scrollerRef} edges={['left', 'right', 'bottom']} gap={18}>
      <NavTitle
        title={text('ترتيب الالتزام', 'Consistency board')}
        sub={text('أيام تمرين • آخر ٣٠ يوم', 'Training days • last 30 days')}
      />
      <NotStrength />
      {children}
    </DockedPage>
  );
}

function NotStrength() {
  const { text } = useDisplay();
  return (
    <Section tone="raised" style={{ paddingVertical: 14, paddingBottom: 2 }}>
      <Row style={{ alignItems: 'flex-start' }}>
        <KivoFace size={44} />
        <View style={{ flex: 1 }}>
          <Label size={15}>
            {text(
              'الترتيب هنا بعدد أيام التمرين، مش بالأوزان. قوتك ليها رانك لوحدها.',
              'This board counts training days, not weights. Your strength has its own rank.',
            )}
          </Label>
          <TextLink
            atStart
            title={text('شوف رانك القوة', 'See strength rank')}
            onPress={linkTo('/progress?section=strength')}
          />
        </View>
      </Row>
    </Section>
  );
}

/**
 * Shown under both segments, so what it says has to hold for the friends board as well as for the
 * public one.
 */
function Rules() {
  const { text } = useDisplay();
  return (
    <Section>
      <Label bold role="heading">
        {text('القواعد باختصار', 'The rules in short')}
      </Label>
      <Label subtle size={14}>
        {text(
          'نقطة لكل يوم خلّصت فيه تمرين، بعد ما يتزامن. تمرينين في نفس اليوم بنقطة واحدة. الترتيب من اللي المشاركين بيسجّلوه بنفسهم، ومحدش بيراجعه.',
          "One point for each day with a finished workout, once it's synced. Two workouts on one day still earn one point. Rankings come from what people log themselves, and nobody checks their entries.",
        )}
      </Label>
    </Section>
  );
}
