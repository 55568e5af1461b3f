/*
 * Shows either the running focus with a way to end it, or an offer to start one from the ticked
 * muscles, and below it how the last attempt went. It keeps no state: everything is read from the
 * `FocusChoice` that the caller passes, and the buttons call its `apply`, `dismiss` and `end`.
 */
import type { MuscleId } from '@velmo/contracts';
import { muscleText } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { formatDate } from '../../../ui/dates';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useListed } from '../../../ui/text/use-listed';
import { UNSAVED } from '../told';
import type { FocusChoice } from './use-focus';

type FocusProps = { readonly focus: FocusChoice };

/** The focus that runs, or the offer of one. */
export function Focus({ focus }: FocusProps) {
  // A running focus comes before any offer. The offer also needs at least one candidate and
  // disappears once dismissed, while the outcome is shown in either case.
  const { active, candidates, isDismissed } = focus;
  return (
    <>
      {active && <ActiveFocus focus={focus} active={active} />}
      {!active && candidates.length > 0 && !isDismissed && <FocusOffer focus={focus} />}
      <Outcome focus={focus} />
    </>
  );
}

function Outcome({ focus: { outcome, weeks } }: FocusProps) {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  if (!outcome) return null;
  // The one outcome that is an error; what follows treats any other as a success.
  if (outcome === 'unsaved') return <Notice tone="error" text={name(UNSAVED)} />;
  return (
    <Notice
      tone="success"
      text={filled(
        'تمام! برنامجك هيركّز {weeks} على العضلات دي: بدري في التمرين، وبمجموعات زيادة.',
        'Done! Your program will focus on these muscles for {weeks}: they come earlier in the workout and with extra sets.',
        { weeks: countMessage('weeks', weeks, locale) },
      )}
    />
  );
}

/**
 * Narrows `active` to a focus that exists, so the component below needs no null check; `Focus`
 * mounts it only then.
 */
type ActiveFocusProps = FocusProps & {
  readonly active: NonNullable<FocusChoice['active']>;
};

function ActiveFocus({ focus, active: { muscles, endsAtUtc } }: ActiveFocusProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  // `useNames` is a hook, so it has to run on every render, above any condition.
  const names = useNames(muscles).join(text('، ', ', '));
  // Without an end date the sentence is left out, but the button stays, so such a focus can still
  // be ended.
  return (
    <Section>
      {endsAtUtc && (
        <Label weight="semibold">
          {filled(
            'برنامجك مركّز على {muscles} لحد {date}.',
            'Your program is focusing on {muscles} until {date}.',
            { muscles: names, date: formatDate(endsAtUtc, locale, timezone) },
          )}
        </Label>
      )}
      <Button secondary title={text('وقّف التركيز', 'End this focus')} onPress={focus.end} />
    </Section>
  );
}

/**
 * Follows the ticks in the list above: the body map, the question and the button all go by
 * `chosen`. When the last tick is removed the offer stays, asks for a muscle and locks its button,
 * so an empty focus can't be applied.
 */
function FocusOffer({ focus: { chosen, weeks, apply, dismiss } }: FocusProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // `useListed` returns a function that makes one text of the names; with nothing chosen that text
  // isn't used.
  const names = useListed()(useNames(chosen));
  return (
    <Section tone="raised">
      <MuscleMap compact legend={false} showCaption={false} height={150} selected={chosen} />
      <View style={{ gap: 4 }}>
        <Label size={18} weight="semibold">
          {chosen.length > 0
            ? filled('نركّز على {muscles} لمدة {weeks}؟', 'Focus on {muscles} for {weeks}?', {
                muscles: names,
                weeks: countMessage('weeks', weeks, locale),
              })
            : text('اختار عضلة من اللي فوق', 'Pick a muscle above')}
        </Label>
        <Label subtle size={14}>
          {text(
            'العضلات دي هتيجي بدري في التمرين، وبمجموعات زيادة. ده كل اللي هيتغيّر.',
            "These muscles come earlier in the workout and get extra sets. That's all that changes.",
          )}
        </Label>
      </View>
      <Button
        title={text('ركّز عليها في برنامجي', 'Add this focus to my program')}
        disabled={chosen.length === 0}
        onPress={apply}
        testID="physique.focus"
      />
      <Button variant="ghost" title={text('مش دلوقتي', 'Not now')} onPress={dismiss} />
      <Label subtle center size={13}>
        {text('تقدر توقّف التركيز ده في أي وقت.', 'You can end this focus any time.')}
      </Label>
    </Section>
  );
}

/**
 * Names in the user's language, in the order given.
 */
function useNames(muscles: readonly MuscleId[]): string[] {
  const { name } = useDisplay();
  return muscles.map((muscle) => name(muscleText(muscle)));
}
