/*
 * Asks for age and sex on one setup page. The two fields take no value from this component and
 * hand none back; all that comes up is the age field's verdict, which opens or closes the Continue
 * button. The sex has no part in that, so it can be left unanswered.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { AgeField } from '../../ui/person/AgeField';
import { SexChoice } from '../../ui/person/SexChoice';
import { Label } from '../../ui/text/Label';
import { SetupPage, type StepProps } from './SetupPage';

export function AboutStep({ setup }: StepProps) {
  const { text } = useDisplay();
  // Starts as true, so Continue is open until the age field reports otherwise.
  const [isAgeRight, setIsAgeRight] = useState(true);
  return (
    <SetupPage
      setup={setup}
      footer={{
        title: text('نكمل', 'Continue'),
        disabled: !isAgeRight,
        reason: text('اكتب سن من ١٨ لـ١٠٠.', 'Enter an age from 18 to 100.'),
        // Wrapped so that the press event isn't passed on: next can take a step's name, as
        // BodyStep does with 'ready'.
        onPress: () => setup.next(),
      }}
    >
      <KivoBubble
        spokenFirst
        mood="think"
        text={text(
          'سؤالين على السريع: سنك كام؟ وراجل ولا ست؟',
          'Two quick ones: how old are you, and are you a man or a woman?',
        )}
        why={{
          lines: [
            text(
              'السن بيظبط حجم التمرين والمجهود، وبنخفّفهم من سن ٦٠.',
              'Age adjusts training volume and effort (gentler from 60).',
            ),
            text(
              'النوع عشان السعرات ومقارنة اختبار اللياقة بس. عمره ما بيغيّر أوزانك.',
              'Sex is used only for calorie maths and the fitness-check comparison. It never changes your weights.',
            ),
          ],
        }}
      />
      <AgeField onJudged={setIsAgeRight} />
      <View style={{ gap: 10 }}>
        <SexChoice title={text('النوع', 'Sex')} />
        <Label subtle size={13}>
          {text(
            'النوع للسعرات وجدول اختبار اللياقة بس، وعمره ما بيغيّر أوزانك.',
            'Sex is for calories and the fitness-check table only; it never changes your weights.',
          )}
        </Label>
      </View>
    </SetupPage>
  );
}
