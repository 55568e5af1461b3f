/*
 * Lists the cues it is given under one heading, in the order in which they arrive. Each cue
 * becomes a row that picks its sentence by kind: pain is counted in workouts, and the rest in
 * checks. One pain cue is enough to add the caution under the list, and it appears once however
 * many there are. Nothing is held in state, and the heading shows even for an empty list.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { TechniqueCue } from '../../domain/workout/form-check/technique-cues';
import { Section } from '../../ui/controls/Section';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';

/** What came up before, read before one films. */
export function KeepInMind({ cues }: { readonly cues: readonly TechniqueCue[] }) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  return (
    <Section>
      <Row style={{ gap: 8 }}>
        <Icon name="bulb" size={20} color={primary} />
        <Label bold role="heading" style={{ flex: 1 }}>
          {text('خلّي بالك المرة دي', 'Points to watch this time')}
        </Label>
      </Row>
      {cues.map((cue) => (
        <Cue key={cue.cueKey ?? cue.kind} cue={cue} />
      ))}
      {cues.some(({ kind }) => kind === 'pain') && (
        <Label subtle size={14}>
          {text(
            'ده مش تشخيص. لو الألم حاد أو بيزيد، وقّف التمرين واسأل دكتور أو أخصائي علاج طبيعي.',
            'Not a diagnosis. If the pain is sharp or getting worse, stop the exercise and ask a doctor or physiotherapist.',
          )}
        </Label>
      )}
    </Section>
  );
}

/**
 * The kind also decides the shape of the detail: for pain it is an Arabic and English pair that
 * follows the display language, otherwise a single string.
 */
function Cue({ cue }: { readonly cue: TechniqueCue }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { label, seen, of } = cue;
  // The label is settled in one language before the template is filled. With seen 2 and of 5, the
  // English pain line ends in "logged in 2 of your last 5 workouts".
  const values = { label: text(label.ar, label.en), seen, of };
  return (
    <View style={{ gap: 2 }}>
      <Label subtle size={14}>
        {cue.kind === 'pain'
          ? filled(
              '{label}: سجّلته في {seen} من تمارينك الـ{of} الأخيرة',
              '{label}: logged in {seen} of your last {of} workouts',
              values,
            )
          : filled(
              '{label}: ملاحظة اتكررت في {seen} من مراجعاتك الـ{of} الأخيرة',
              '{label}: came up in {seen} of your last {of} checks',
              values,
            )}
      </Label>
      {cue.kind === 'pain' ? (
        <Label>{text(cue.detail.ar, cue.detail.en)}</Label>
      ) : (
        // As it was written, in the language of that day.
        <Label literal>{cue.detail}</Label>
      )}
    </View>
  );
}
