import { useDisplay } from '../../display/display-context';
import type { BodyFacts } from '../../state/records/body-facts';
import { useAppActions, useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { OptionChip } from '../../ui/controls/OptionChip';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { Row } from '../../ui/layout/Row';
import { AgeField } from '../../ui/person/AgeField';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import { SetupPage, type StepProps } from './SetupPage';

export function AboutStep({ setup }: StepProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const sex = useAppState(({ bodyFacts }) => bodyFacts?.sex);
  const choose = (chosen: NonNullable<BodyFacts['sex']>) =>
    isSaved(update((state) => ({ ...state, bodyFacts: { ...state.bodyFacts, sex: chosen } }), false));
  const answers = [
    { id: 'male', title: text('راجل', 'Man') },
    { id: 'female', title: text('ست', 'Woman') },
    { id: 'unspecified', title: text('مش هقول', 'Prefer not to say') },
  ] as const;
  return (
    <SetupPage setup={setup} footer={{ title: text('نكمل', 'Continue'), onPress: () => setup.next() }}>
      <KivoBubble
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
      <AgeField />
      <RadioGroup label={text('النوع', 'Sex')}>
        <Label weight="semibold">{text('النوع', 'Sex')}</Label>
        <Row style={{ flexWrap: 'wrap', gap: 10 }}>
          {answers.map(({ id, title }) => (
            <OptionChip key={id} title={title} selected={sex === id} onPress={() => choose(id)} />
          ))}
        </Row>
        <Label subtle size={13}>
          {text(
            'النوع للسعرات وجدول اختبار اللياقة بس، وعمره ما بيغيّر أوزانك.',
            'Sex is for calories and the fitness-check table only; it never changes your weights.',
          )}
        </Label>
      </RadioGroup>
    </SetupPage>
  );
}
