/*
 * Puts together the body of the coach's current answer: the text, its source, and below them
 * whatever the review of the turn calls for. The order is deliberate in effect: an emergency call
 * stands above all other buttons, then ways to other pages, then proposals, then undo. Buttons
 * either continue the talk through talk, change saved data through changes, or open a page.
 * Several parts can show at once, since each tests its own field of the review.
 */
import { EQUIPMENT, exerciseById } from '@velmo/exercise-catalog';
import { describeProgramAdjustment, textList } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { UNDERSTOOD } from '../../domain/coach/chat/answers/understood';
import { withWhatWasTold } from '../../domain/coach/chat/readers/app-places';
import { useAccountId } from '../../store/use-account-id';
import { AmbulanceCall } from '../../ui/care/AmbulanceCall';
import { Button } from '../../ui/controls/Button';
import { Chip } from '../../ui/controls/Chip';
import { TextLink } from '../../ui/controls/TextLink';
import { Row } from '../../ui/layout/Row';
import { SourceTag } from '../../ui/menu/SourceTag';
import { linkTo, openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { Proposals } from './Proposals';
import type { ReplyPartProps } from './reply-part';
import { replyBesideDoor } from './turn';
import { UndoButtons } from './UndoButtons';
import { useOpenTitle } from './use-open-title';

/** The coach's answer, and all that can be done about it. */
export function ReplyCard({ talk, changes }: ReplyPartProps) {
  // Two sources of wording meet here: words follows the language of the reply, text that of the
  // display. What the coach says goes through the first, and buttons of the app mostly through the
  // second.
  const { turn, words } = talk;
  const { text } = useDisplay();
  // Without a proposal or without adjustments the list is empty, and the reply is shown as it is.
  // Otherwise the reply is compared with the description of each added adjustment plus a full
  // stop, letter for letter. If the description is "Rest on Friday" and the reply "Rest on
  // Friday.", a short acknowledgement takes its place; one extra word in the reply and it stays. A
  // change to the final stop on either side would bring the repetition back.
  const { add = [] } = turn.review.proposal?.patch.programAdjustments ?? {};
  // The change stands below in the same words.
  const isRepeated = add.some((each) => turn.reply === `${words(describeProgramAdjustment(each))}.`);
  return (
    <>
      <Label aria-live="polite">{isRepeated ? words(UNDERSTOOD) : replyBesideDoor(turn, words)}</Label>
      <SourceTag source={turn.source} />
      <View style={{ gap: 12 }}>
        {turn.review.isEmergency && <AmbulanceCall now />}
        <ElsewhereButtons talk={talk} changes={changes} />
        <Proposals talk={talk} changes={changes} />
        <UndoButtons talk={talk} changes={changes} />
        {turn.review.isRead && (
          <TextLink
            tone="muted"
            role="button"
            atStart
            title={text('مش ده قصدي', "That's not what I meant")}
            onPress={talk.miss}
          />
        )}
      </View>
    </>
  );
}

/** What other screens, or the AI, do better; and what the gym lacks. */
function ElsewhereButtons({ talk, changes }: ReplyPartProps) {
  // The conditions are independent of one another, so a message about two things can get a button
  // for each.
  const { text } = useDisplay();
  const openTitle = useOpenTitle();
  // Having an account is a condition for the button that asks the AI. Without one, the unhandled
  // remainder brings no button here.
  const isSignedIn = useAccountId() !== null;
  // The user's own message is taken along to the place that opens, through withWhatWasTold, so
  // that it need not be told twice.
  const { message, review } = talk.turn;
  const { choices, pantryText, mealPlanText, asksPhysique, place, unhandled, swap, missingEquipment } =
    review;
  // Unhandled parts are sent as one request: ["a", "b"] becomes "a. b". If the first part equals
  // the full message, nothing was understood and the title offers to ask the AI; otherwise it
  // offers to send the rest. Choices, by contrast, go back by id through talk.pick and not as
  // text.
  return (
    <>
      {choices.map(({ id, name }) => (
        <Button
          secondary
          key={id}
          title={sentence(talk.words(name))}
          busy={talk.isBusy}
          onPress={() => talk.pick(id)}
        />
      ))}
      {pantryText && (
        <Button
          icon="basket"
          title={text('افتح «أطبخ إيه؟»', 'Open “What can I cook?”')}
          onPress={() => openPath('/pantry', { text: pantryText })}
        />
      )}
      {asksPhysique && (
        <Button
          icon="body"
          title={text('افتح «صور المتابعة»', 'Open “Physique check-in”')}
          onPress={() => openPath('/physique')}
        />
      )}
      {mealPlanText && (
        <Button
          icon="restaurant"
          title={text('افتح «عدّل خطتك»', 'Open “Adjust your plan”')}
          onPress={() => openPath('/nutrition-plan', { coach: mealPlanText })}
        />
      )}
      {place && (
        <Button secondary title={openTitle(place)} onPress={linkTo(withWhatWasTold(place, message))} />
      )}
      {swap && swap.optionIds.length > 0 && (
        <SwapChoice optionIds={swap.optionIds} talk={talk} changes={changes} />
      )}
      {unhandled.length > 0 && isSignedIn && (
        <Button
          secondary
          icon="sparkles"
          title={
            unhandled[0] === message
              ? text('اسأل كيفو الذكي', 'Ask Smart Kivo')
              : text('ابعت الباقي لكيفو الذكي', 'Send the rest to Smart Kivo')
          }
          busy={talk.isBusy}
          onPress={() => talk.askAi(unhandled.join('. '))}
        />
      )}
      {missingEquipment.length > 0 && <Missing ids={missingEquipment} talk={talk} changes={changes} />}
    </>
  );
}

/**
 * Raises only the first letter: "leg day" becomes "Leg day". Arabic has no capitals and passes
 * through unchanged, and an empty string stays empty, since charAt(0) then gives an empty string.
 */
const sentence = (words: string): string => words.charAt(0).toUpperCase() + words.slice(1);

/**
 * A press marks the exercise as preferred through changes.prefer, the same call the menu uses for
 * a learned favourite. The caller renders this only with at least one option, so the question
 * never stands alone.
 */
function SwapChoice({
  optionIds,
  talk: { words },
  changes,
}: ReplyPartProps & { readonly optionIds: readonly string[] }) {
  const { name } = useDisplay();
  return (
    <View style={{ gap: 8 }}>
      <Label weight="semibold">{words({ ar: 'تحب واحد من دول؟', en: 'Prefer one of these?' })}</Label>
      <Row wrap style={{ justifyContent: 'flex-start' }}>
        {optionIds.map((id) => {
          // An id the catalogue does not know is shown as it is, so the chip stays usable and has
          // a title.
          const exercise = exerciseById(id);
          return (
            <Chip
              key={id}
              icon="star-outline"
              title={exercise ? name(exercise.name) : id}
              onPress={() => changes.prefer(id)}
            />
          );
        })}
      </Row>
    </View>
  );
}

/**
 * Marks all the listed equipment in one press: the button passes the full list of ids, not one by
 * one. The link below leads to the page where it can be set by hand.
 */
function Missing({ ids, talk, changes }: ReplyPartProps & { readonly ids: readonly string[] }) {
  const { text } = useDisplay();
  // The order of the ids is kept. An unknown id stands in for its own name in both languages, so
  // textList gets a complete pair for each entry.
  const names = ids.map(
    (id) => EQUIPMENT.find((equipment) => equipment.id === id)?.name ?? { ar: id, en: id },
  );
  return (
    <View style={{ gap: 8 }}>
      <Label weight="semibold">
        {talk.words(
          { ar: 'مش موجود: {names}', en: 'Missing: {names}' },
          { names: talk.words(textList(names)) },
        )}
      </Label>
      <Button
        secondary
        icon="construct"
        title={text('سجّل إنه مش موجود هنا', 'Mark as missing here')}
        busy={talk.isBusy}
        onPress={() => changes.markAbsent(ids)}
      />
      <TextLink
        title={text('افتح صفحة الأجهزة', 'Open the equipment page')}
        onPress={() => openPath('/equipment')}
      />
    </View>
  );
}
