/*
 * Shows what a reply proposes and asks for consent, in up to three lists: changes for single days,
 * the timeline of a longer plan, and lasting changes. The data comes from the review of the turn,
 * joined by the action checks in the changes object. The lists share one agreement: when the
 * lasting part can carry the day hints along, its button stands for both and the first list hides
 * its own. Nothing is written here; the buttons hand over to changes.applyHints or changes.apply.
 */
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { remoteApplicable } from '../../domain/coach/chat/review';
import type { TodayHints } from '../../domain/coach/chat/today-hints';
import { coachIssueText } from '../../domain/coach/lines/issue-texts';
import { restsToday } from '../../domain/training/plans/todays-plan';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { ChangeList } from './ChangeList';
import type { ReplyPartProps } from './reply-part';
import { useHintLines } from './use-hint-lines';
import { useProposedLines } from './use-proposed-lines';
import { useReplyLocale } from './use-reply-words';

/**
 * Shown when the engine, the tuning or the formula is touched and there is no sign of pain. Both
 * texts are pairs of languages for words, which picks by the reply and not by the app's display
 * setting.
 */
const LIMITS_STAY = {
  ar: 'الحدود الآمنة ثابتة: العدّات مش بتنزل تحت ٤، وقواعد الألم شغّالة. مفيش حاجة بتتغيّر غير لما توافق.',
  en: 'Safe limits stay fixed: reps never drop below 4 and pain rules stay on. Nothing changes until you confirm.',
};
/** Only other loads or sets touch the fewest reps, and somebody in pain has other worries. */
const YOU_DECIDE = {
  ar: 'مفيش حاجة بتتغيّر غير لما توافق.',
  en: 'Nothing changes until you confirm.',
};

/** What the user may agree to: for one workout, and for good. One button says yes to all of it. */
export function Proposals({ talk, changes }: ReplyPartProps) {
  const { words, turn } = talk;
  const { hints, proposal, settings, engine, actions, cloud, plan } = turn.review;
  const hasProposal = Boolean(proposal || settings || engine || actions || cloud);
  // A plan alone does not count: without hints and without one of the five proposals nothing is
  // drawn, not even the timeline or the line about confirming.
  if (!hints && !hasProposal) return null;
  // Pain is read from two places: the tone of the reply, or an added adjustment of kind 'injury'.
  // The chain may end in undefined when there is no proposal, which is fine here because the value
  // is only ever negated.
  const isInPain =
    turn.tone === 'safety' || proposal?.patch.programAdjustments?.add?.some(({ kind }) => kind === 'injury');
  const changesSets = Boolean(engine || proposal?.patch.trainingTuning || proposal?.patch.trainingFormula);
  return (
    <>
      {hints && <ForOneWorkout hints={hints} talk={talk} changes={changes} />}
      {plan && <Timeline talk={talk} changes={changes} />}
      {hasProposal && <ForGood talk={talk} changes={changes} />}
      <Label subtle size={12}>
        {words(changesSets && !isInPain ? LIMITS_STAY : YOU_DECIDE)}
      </Label>
    </>
  );
}

/**
 * Lists the day hints and decides whether they need a button of their own.
 */
function ForOneWorkout({ hints, talk, changes }: ReplyPartProps & { readonly hints: TodayHints }) {
  const { text } = useDisplay();
  const { words, turn, isBusy } = talk;
  const { proposal, settings, engine, cloud, safetyFlags } = turn.review;
  // Asked of the state with the present moment at render. It only alters the title, from a plain
  // "Today only" to "If you train today", since on a rest day the hint may never come to use.
  const isRestDay = useAppState((state) => restsToday(state, new Date().toISOString()));
  const accepts = Boolean(changes.actionReview?.accepted.length);
  // Beside a pain the user chooses between this alone and this with what stays out for longer.
  const isChoice = accepts && safetyFlags.length > 0;
  // The button goes away when the one in ForGood covers the hints. Hints with a proposal: no
  // button here. Hints with accepted actions and no safety flags: none either. The same with a
  // safety flag: isChoice holds, so a secondary button appears here beside the main one below. A
  // cloud answer counts only if it can be applied, because otherwise the button below is disabled
  // and the hints could not be confirmed at all.
  const { title, yes } = scopeOf(hints, isRestDay);
  const isPartOfMore =
    Boolean(proposal || settings || engine) ||
    (accepts && !isChoice) ||
    Boolean(cloud && remoteApplicable(cloud));
  // The hook for the lines is called inside the markup, which works because this return is reached
  // on each render. An early return above it would change the order of hooks.
  return (
    <ChangeList title={words(title)} lines={useHintLines(hints, turn.language, words)}>
      {!isPartOfMore && (
        <Button
          icon="checkmark"
          secondary={isChoice}
          title={text(yes.ar, yes.en)}
          busy={isBusy}
          onPress={() => changes.applyHints(hints)}
        />
      )}
    </ChangeList>
  );
}

/** For how long it is so, and what agreeing to it says. */
function scopeOf({ restDays, makeUpDay, tomorrow }: TodayHints, isRestDay: boolean) {
  // A make-up day counts as one more day beside the rest days. Two rest days and no make-up day
  // give 2 and the plural title; no rest day and a make-up day give 1 and "This day only". Named
  // days are tested before tomorrow, so they win when both are set, and today is what remains.
  const days = restDays.length + (makeUpDay === null ? 0 : 1);
  const yes = { ar: 'موافق', en: 'Confirm' };
  if (days > 1) return { title: { ar: 'الأيام دي بس', en: 'Only on these days' }, yes };
  if (days === 1) return { title: { ar: 'اليوم ده بس', en: 'This day only' }, yes };
  if (tomorrow) {
    return {
      title: { ar: 'لتمرين بكرة بس', en: 'Tomorrow only' },
      yes: { ar: 'موافق · لبكرة بس', en: 'Confirm · tomorrow only' },
    };
  }
  return {
    title: isRestDay
      ? { ar: 'لو هتتمرن النهارده', en: 'If you train today' }
      : { ar: 'لتمرين النهارده بس', en: 'Today only' },
    yes: { ar: 'موافق · للنهارده بس', en: 'Confirm · today only' },
  };
}

/** Where a plan for months leads. */
function Timeline({ talk: { turn, words } }: ReplyPartProps) {
  // The locale hook runs before the check for a plan, so the order of hooks stays the same with
  // and without one. The caller has checked already; the test here also tells the compiler that
  // plan exists.
  const { plan } = turn.review;
  const locale = useReplyLocale(turn.language);
  if (!plan) return null;
  return (
    <ChangeList
      title={words(
        { ar: 'خطتك · {weeks}', en: 'Your plan · {weeks}' },
        { weeks: countMessage('weeks', plan.weeks, locale) },
      )}
      lines={plan.timeline.map((line) => ({ icon: 'calendar-outline', text: words(line) }))}
    />
  );
}

/**
 * Lists the lasting changes, then the reasons for what was refused, then a question or notice, and
 * last the one button for all of it. That button calls changes.apply, which gets no argument here,
 * so what is applied is settled in the changes object and not by this list.
 */
function ForGood({ talk, changes }: ReplyPartProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const { words, turn, isBusy } = talk;
  const { actions, proposal, settings, engine, cloud, safetyFlags } = turn.review;
  const { actionReview } = changes;
  // A missing action review counts as no checks. Each refused action shows only its first issue,
  // even if it has several.
  const rejected = (actionReview?.checks ?? []).filter(({ ok }) => !ok);
  // The title for today needs a proposal scoped to the next unstarted session and no settings,
  // engine or actions next to it, as those would reach beyond that workout.
  const isForOneWorkout = proposal?.scope === 'nextUnstartedSession' && !settings && !engine && !actions;
  // Actions alone earn a button only if at least one was accepted. With two actions and both
  // refused, the reasons are shown and there is nothing to press. A cloud answer always brings the
  // button, but it stays disabled while that answer cannot be applied.
  const isOffered = Boolean(proposal || settings || engine || cloud || actionReview?.accepted.length);
  return (
    <ChangeList
      title={words(
        isForOneWorkout
          ? { ar: 'لتمرين النهارده بس', en: 'Today only' }
          : { ar: 'التعديل المقترح', en: 'Proposed change' },
      )}
      lines={useProposedLines(turn.review, actionReview, words)}
    >
      {rejected.map(({ index, issues }) => (
        <Row key={index} style={{ alignItems: 'flex-start', gap: 12 }}>
          <Icon name="alert-circle-outline" size={18} color={muted} />
          <Label subtle size={14} style={{ flex: 1 }}>
            {words(
              { ar: 'مش هينفع نغيّر ده: {reason}', en: "We can't change this: {reason}" },
              { reason: words(coachIssueText(issues[0] ?? '')) },
            )}
          </Label>
        </Row>
      ))}
      {cloud?.output.clarification && <Label>{cloud.output.clarification}</Label>}
      {actionReview?.asksLater && (
        <Label subtle size={13}>
          {words({
            ar: 'هبعتلك رسالة متابعة واحدة بعدين (تقدر تقفل «رسايل كيفو» من التنبيهات).',
            en: "I'll send one follow-up message later. You can turn this off in Notifications, under “Messages from Kivo”.",
          })}
        </Label>
      )}
      {isOffered && (
        <Button
          icon="checkmark"
          title={
            safetyFlags.length > 0
              ? text('موافق · استبعده الفترة دي', 'Confirm · leave it out for now')
              : text('موافق · طبّق التعديل', 'Confirm change')
          }
          busy={isBusy}
          disabled={cloud !== null && !remoteApplicable(cloud)}
          onPress={changes.apply}
        />
      )}
    </ChangeList>
  );
}
