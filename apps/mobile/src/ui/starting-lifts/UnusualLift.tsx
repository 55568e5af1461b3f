/*
 * Repeats the entered set as a question and offers one or two ways to answer it. Both answers end
 * in onConfirm, which marks the draft as confirmed and so makes LiftVerdict move on from the
 * question. The second answer also raises the experience in the profile, and is offered only if
 * there is a higher level. Whoever mistyped uses neither and corrects the number in the sheet.
 */
import { interpolateMessage, number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { unitWord } from '../../domain/basics/units/load-units';
import { type LiftDraft, NEXT_LEVEL } from '../../domain/guide/onboarding/lift-draft';
import { withProfilePatch } from '../../domain/training/profile-patch';
import { useAppActions, useAppState } from '../../store/app-context';
import { LitMascot } from '../coach/LitMascot';
import { Button } from '../controls/Button';
import { Section } from '../controls/Section';
import { useKivoOn } from '../guide/persona';
import { Row } from '../layout/Row';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type UnusualLiftProps = {
  readonly draft: LiftDraft;
  readonly onConfirm: () => void;
};

/** Asks whether a great number is right. It may be that the user's level isn't. */
export function UnusualLift({ draft: { typed, unit, reps }, onConfirm }: UnusualLiftProps) {
  const { locale, text } = useDisplay();
  const { accent } = useTheme();
  const { update } = useAppActions();
  const isKivoOn = useKivoOn();
  // Empty for a level that has none above it. The added question and the second button then both
  // fall away.
  const nextLevel = useAppState(({ profile }) => NEXT_LEVEL[profile.experience]);
  // In kilograms the likely slip is the unit: 220 entered as kg may have been 220 lb, which is
  // about 100 kg. So only that wording names the other unit, and {other} goes unused in the one
  // for pounds.
  const question = interpolateMessage(
    // As kilograms, pounds that are too many would be more still.
    unit === 'kg'
      ? text(
          'رقم قوي! أكيد {weight} {unit} × {reps}، مش {other}؟',
          "That's strong! Is it really {weight} {unit} × {reps}, not {other}?",
        )
      : text(
          'رقم قوي! أكيد {weight} {unit} × {reps}؟',
          'Strong number! Is it really {weight} {unit} × {reps}?',
        ),
    {
      weight: number(Number(typed), locale, 2),
      unit: unitWord(unit, text),
      reps: number(reps, locale),
      other: unitWord('lb', text),
    },
    locale,
  );
  // Begins with a space, because it is joined to the question as it stands.
  const more = nextLevel
    ? text(' لو كده، مستواك أعلى. نغيّره؟', ' If so, your level is higher. Change it?')
    : '';
  const raiseLevel = () => {
    // The button is only there with a next level, but the check is needed to narrow the type
    // within the callback. The draft is confirmed below whether or not the new level could be
    // saved.
    if (nextLevel) isSaved(update((state) => withProfilePatch(state, { experience: nextLevel })));
    onConfirm();
  };
  // The second button has two titles: one for 'intermediate' and one for whatever else NEXT_LEVEL
  // gives. A further level would need a title of its own.
  return (
    <Section tone="raised" role="alert" style={{ borderWidth: 1.5, borderColor: accent }}>
      <Row>
        {isKivoOn && <LitMascot mood="think" size={52} interactive={false} animated={false} />}
        <Label weight="medium" style={{ flex: 1 }}>
          {question + more}
        </Label>
      </Row>
      <View style={{ gap: 8 }}>
        <Button compact title={text('أيوه، أكيد', "Yes, I'm sure")} onPress={onConfirm} />
        {nextLevel && (
          <Button
            compact
            secondary
            title={
              nextLevel === 'intermediate'
                ? text('مستوايا: بتمرن بانتظام', 'Set my level to Regular')
                : text('مستوايا: خبرة طويلة', 'Set my level to Experienced')
            }
            onPress={raiseLevel}
          />
        )}
      </View>
    </Section>
  );
}
