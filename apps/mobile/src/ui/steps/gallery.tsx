/*
 * Shows samples of the step components in the app's gallery: stages, ladder bars, and a whole step
 * inside a phone frame. The first two are drawn from fixed values. The step is live: Goal holds
 * the choice, and picking a card enables the footer's button and takes its reason away.
 */
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { ChoiceCard } from '../controls/ChoiceCard';
import { IconButton } from '../controls/IconButton';
import { Section } from '../controls/Section';
import { PhoneFrame } from '../gallery/PhoneFrame';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { HeaderRow } from '../layout/HeaderRow';
import { Label } from '../text/Label';
import { ChapterBars } from './ChapterBars';
import { LadderStepBar } from './LadderStepBar';
import { StageSteps } from './StageSteps';
import { StepFooter } from './StepFooter';
import { StepPage } from './StepPage';

/**
 * Buttons here need a handler but lead nowhere.
 */
const nothing = () => {};

export function StepsGallery() {
  // `sample` takes English first and Arabic second, the reverse of `text` from `useDisplay`.
  const sample = useSample();
  return (
    <>
      <Specimens name="Stages">
        <Section>
          <StageSteps
            index={1}
            titles={[
              sample('Ease the pain & move', 'هدّي الألم واتحرّك'),
              sample('Control', 'تحكّم وثبات'),
              sample('Strength', 'قوّي'),
            ]}
          />
        </Section>
      </Specimens>
      <Specimens name="Ladders">
        <Section>
          <LadderStepBar total={10} current={4} />
          <LadderStepBar total={4} current={1} />
        </Section>
      </Specimens>
      <Specimens name="A step">
        <PhoneFrame>
          <Goal />
        </PhoneFrame>
      </Specimens>
    </>
  );
}

/**
 * A sample question with its head, choices and footer. Until a goal is chosen, StepFooter is
 * disabled and shows the reason as its hint; afterwards there is neither reason nor note, so the
 * hint goes.
 */
function Goal() {
  const { rtl } = useDisplay();
  const sample = useSample();
  // Undefined until a card is pressed, which is what keeps the footer disabled. Pressing another
  // card replaces the choice; pressing the same one again doesn't clear it.
  const [goal, setGoal] = useState<string>();
  // Built on each render, because the titles follow the language. The choice is kept by `id`, so
  // it survives a change of language.
  const goals = [
    { id: 'muscle', title: sample('Build muscle', 'تبني عضل') },
    { id: 'strength', title: sample('Get stronger', 'تبقى أقوى') },
    { id: 'endurance', title: sample('Endurance', 'تحمّل') },
    { id: 'general', title: sample('General fitness', 'لياقة عامة') },
  ];
  // The back arrow is chosen by reading direction: in right-to-left text, back points to the
  // right. The bars' `share` of 0.25 matches their label, step 1 of 4, and `index` 1 stands for
  // the second of the three chapters.
  return (
    <StepPage
      step="goal"
      head={
        <HeaderRow
          start={
            <IconButton
              filled
              name={rtl ? 'arrow-forward' : 'arrow-back'}
              label={sample('Back', 'رجوع')}
              onPress={nothing}
            />
          }
          title={
            <ChapterBars
              titles={[
                sample('You', 'عنك'),
                sample('Training', 'تمرينك'),
                sample('Week & place', 'أسبوعك ومكانك'),
              ]}
              index={1}
              share={0.25}
              label={sample('Your training, step 1 of 4', 'تمرينك، خطوة ١ من ٤')}
            />
          }
        />
      }
      footer={
        <StepFooter
          title={sample('Continue', 'نكمل')}
          disabled={!goal}
          reason={sample('Choose a goal', 'اختار هدف')}
          onPress={nothing}
        />
      }
    >
      <Label bold size={20} role="heading">
        {sample('What do you want to get to?', 'عايز توصل لإيه؟')}
      </Label>
      {goals.map(({ id, title }) => (
        <ChoiceCard
          compact
          key={id}
          icon="barbell"
          title={title}
          selected={goal === id}
          onPress={() => setGoal(id)}
        />
      ))}
    </StepPage>
  );
}
