/*
 * Lays out the whole talk in one scroller: earlier turns, then either an opening with examples or
 * the current message with its answer, and below that undo and consent. The thread holds past
 * turns while turn holds the current one, and an empty message or reply in it decides which parts
 * appear. While busy without a reply a thinking bubble stands in for the answer. Layout callbacks
 * of the message and the answer feed the scroll hook, so both must stay attached for it to find
 * them.
 */
import { Fragment, memo } from 'react';
import { ActivityIndicator, ScrollView } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { MASCOT_NAME, type MascotMood } from '../../domain/basics/mascot-moods';
import { mayNeedCare } from '../../domain/coach/chat/may-need-care';
import { withWhatWasTold } from '../../domain/coach/chat/readers/app-places';
import { isOpen } from '../../domain/coach/chat/review';
import type { CoachThreadEntry } from '../../domain/coach/chat/thread';
import { useAppState } from '../../store/app-context';
import { AmbulanceCall } from '../../ui/care/AmbulanceCall';
import { Button } from '../../ui/controls/Button';
import { TextLink } from '../../ui/controls/TextLink';
import { useKivoOn } from '../../ui/guide/persona';
import { Row } from '../../ui/layout/Row';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { SourceTag } from '../../ui/menu/SourceTag';
import { linkTo } from '../../ui/open-path';
import type { PageScrollerParts } from '../../ui/page/Page';
import { useKivoDot } from '../../ui/tab-header/use-kivo-dot';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { Aches } from './Aches';
import { ConsentStatus } from './ConsentStatus';
import { DayMark } from './DayMark';
import { Examples } from './Examples';
import { FirstOpen, WhoAnswers } from './FirstOpen';
import { ReplyCard } from './ReplyCard';
import type { ReplyPartProps } from './reply-part';
import { CoachSays, UserSays } from './Said';
import { StandingUndos, UndoButtons } from './UndoButtons';
import { useOpenTitle } from './use-open-title';
import { useScrollToAnswer } from './use-scroll-to-answer';

/**
 * Adds to the shared talk and changes what only the page needs. The examples hand a ready request
 * to onChoose, and parts brings the column style and the head from the surrounding page.
 */
type TalkPageProps = ReplyPartProps & {
  readonly parts: PageScrollerParts;
  readonly mood: MascotMood;
  readonly isActive: boolean;
  readonly asksForPain: boolean;
  readonly hasExercise: boolean;
  readonly onChoose: (request: string) => void;
  readonly onAi: () => void;
};

/** All that was said, down to the last answer and what it offers. */
export function TalkPage({
  parts,
  talk,
  changes,
  mood,
  isActive,
  asksForPain,
  hasExercise,
  onChoose,
  onAi,
}: TalkPageProps) {
  const { thread, isLoaded, turn, isBusy, isAiOn, consent } = talk;
  const { message, reply, review } = turn;
  // Any care mode that is set, whatever its value, suppresses the care hint below. The hint also
  // waits for a reply and yields to an emergency or an open proposal.
  const isCaredFor = useAppState(({ profile }) => profile.careMode !== undefined);
  // The answer comes first, and what it proposes: three offers at once are too many for who is in pain.
  const hasCareHint =
    reply !== '' && !review.isEmergency && !isOpen(review) && !isCaredFor && mayNeedCare(message);
  // Loading has to be finished first. An empty thread that is still loading would otherwise pass
  // for a first visit and flash the welcome at somebody with a long history.
  const isFirst = isLoaded && !message && thread.length === 0;
  const scroll = useScrollToAnswer(turn, !isFirst);
  // Built once and placed in one of two spots that exclude each other: above, while there is no
  // message, or under a finished answer. The list of aches needs an empty message, so after the
  // first request the ordinary examples take over, in their short form.
  const examples =
    asksForPain && message === '' ? (
      <Aches onChoose={onChoose} />
    ) : (
      <Examples hasExercise={hasExercise} isShort={thread.length > 0 || message !== ''} onChoose={onChoose} />
    );
  // Day marks compare each entry with the one before it; for the first, thread[-1] is undefined
  // and there is no earlier time. The current message is compared with the last entry of the
  // thread. Its bubble is keyed by the turn, so a new turn mounts a new bubble and the rise plays
  // again. An old entry can be asked for again only while it is open and no answer is under way.
  return (
    <ScrollView
      ref={scroll.scroller}
      keyboardShouldPersistTaps="handled"
      onLayout={scroll.view}
      onContentSizeChange={scroll.content}
      contentContainerStyle={[
        parts.column,
        // A short talk stands at the thumb.
        {
          flexGrow: 1,
          justifyContent: isFirst ? 'flex-start' : 'flex-end',
          gap: 12,
          padding: 16,
          paddingBottom: 8,
        },
      ]}
    >
      {parts.head}
      {isFirst && <FirstOpen {...{ mood, isActive, asksForPain }} />}
      {thread.map((entry, place) => (
        <Fragment key={entry.id}>
          <DayMark atUtc={entry.atUtc} before={thread[place - 1]?.atUtc} />
          <PastTurn {...entry} onAgain={entry.isOpen && !isBusy ? talk.send : undefined} />
        </Fragment>
      ))}
      {!message && !isBusy && isLoaded && (
        <>
          {/* Who has been away to see what was changed finds the way back, too. */}
          {reply === '' && <UndoButtons talk={talk} changes={changes} />}
          <Suggestion />
          {examples}
          {isFirst && !asksForPain && <WhoAnswers isAiOn={isAiOn} onAi={onAi} />}
        </>
      )}
      {message !== '' && <DayMark atUtc={turn.atUtc} before={thread.at(-1)?.atUtc} />}
      {message !== '' && (
        <UserSays key={turn.id} onLayout={scroll.message}>
          {message}
        </UserSays>
      )}
      {isBusy && reply === '' && <Thinking />}
      {reply !== '' && (
        <CoachSays onLayout={scroll.answer}>
          <ReplyCard talk={talk} changes={changes} />
        </CoachSays>
      )}
      {hasCareHint && <CareHint message={message} isKnown={thread.some(({ user }) => mayNeedCare(user))} />}
      <StandingUndos talk={talk} changes={changes} />
      {message !== '' && reply !== '' && !isBusy && !review.isEmergency && examples}
      <ConsentStatus consent={consent} />
    </ScrollView>
  );
}

/** What the dot on his face stood for. */
function Suggestion() {
  const { text } = useDisplay();
  // The hook is called after useDisplay and before the return, so both run on each render whether
  // or not the card shows.
  if (!useKivoDot()) return null;
  return (
    <MenuCard>
      <MenuRow
        icon="bulb"
        title={text('عندي اقتراح ليك', 'I have a suggestion for you')}
        subtitle={text('من سجلك، وانت اللي تقرر', 'Based on your log; you decide')}
        onPress={linkTo('/recommendations')}
      />
    </MenuCard>
  );
}

type PastTurnProps = Pick<CoachThreadEntry, 'user' | 'reply' | 'source' | 'place' | 'isEmergency'> & {
  /**
   * Undefined takes the link away. For entries that are not open it stays undefined, so a change
   * of isBusy leaves their props equal and memo skips them. An open entry switches between
   * undefined and talk.send and renders again; it can only be skipped in between if talk.send
   * keeps its identity.
   */
  readonly onAgain: ((request: string) => void) | undefined;
};

/** It never changes, while the user writes the next message below sixty of them. */
const PastTurn = memo(function PastTurn({ user, reply, source, place, isEmergency, onAgain }: PastTurnProps) {
  const { text } = useDisplay();
  const openTitle = useOpenTitle();
  // A past turn keeps its text and its ways to other pages, but no confirm buttons. What it
  // proposed comes back only by sending the user's words again, which makes a new turn with a
  // review of its own.
  return (
    <>
      <UserSays>{user}</UserSays>
      <CoachSays>
        <Label>{reply}</Label>
        <SourceTag source={source} />
        {isEmergency && <AmbulanceCall />}
        {onAgain && (
          <TextLink
            atStart
            role="button"
            title={text('لسه عايزه؟ اعرضه تاني', 'Still want it? Show it again')}
            onPress={() => onAgain(user)}
          />
        )}
        {place && (
          <TextLink atStart title={openTitle(place)} onPress={linkTo(withWhatWasTold(place, user))} />
        )}
      </CoachSays>
    </>
  );
});

/** What he has told once is known; the way there stays. */
function CareHint({ message, isKnown }: { readonly message: string; readonly isKnown: boolean }) {
  // Known means that an earlier message in the thread already passed mayNeedCare. The explanation
  // is then left out and only the button remains, which carries the current message to the care
  // page.
  const { text } = useDisplay();
  return (
    <CoachSays>
      {!isKnown && (
        <Label>
          {text(
            'فيه كمان وضع العناية: تمارين هادية للي بيوجعك، على مراحل. مش بديل عن دكتور أو أخصائي علاج طبيعي.',
            "There's also Care mode: gentle exercises for what hurts, in stages. It's not a substitute for a doctor or physiotherapist.",
          )}
        </Label>
      )}
      <Row style={{ justifyContent: 'flex-start' }}>
        <Button
          compact
          secondary
          icon="medkit-outline"
          title={text('افتح وضع العناية', 'Open Care mode')}
          onPress={linkTo(withWhatWasTold('/care', message))}
        />
      </Row>
    </CoachSays>
  );
}

/**
 * Shown only while busy with an empty reply, so it gives way as soon as there is text.
 */
function Thinking() {
  const { name, text } = useDisplay();
  const { primary } = useTheme();
  // With the persona off, the written line goes and the spinner stays. Its label is set apart from
  // the visible words, so a screen reader still hears that something is under way.
  const isKivoOn = useKivoOn();
  const words = `${name(MASCOT_NAME)} ${text('بيفكّر…', 'is thinking…')}`;
  return (
    <CoachSays>
      <Row style={{ gap: 8 }}>
        <ActivityIndicator aria-label={text('بيفكّر…', 'Thinking…')} color={primary} />
        {isKivoOn && <Label>{words}</Label>}
      </Row>
    </CoachSays>
  );
}
