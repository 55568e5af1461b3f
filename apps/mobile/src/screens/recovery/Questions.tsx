import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { ENERGY_QUESTION } from '../../domain/person/health/energy-question';
import { useAppState } from '../../store/app-context';
import { Label } from '../../ui/text/Label';
import { DegreeChoice } from './DegreeChoice';
import { Question } from './Question';
import { SleepNote } from './SleepNote';
import type { CheckIn } from './use-check-in';

export type QuestionsProps = CheckIn & {
  /** Whoever has trained is asked no more whether to. */
  readonly isDoneToday: boolean;
};

/** How the user is today. Each answer is saved by the tap that gives it, and none has to be given. */
export function Questions({ answers, answer, now, isDoneToday }: QuestionsProps) {
  const { name, text } = useDisplay();
  // Who has told it on Home isn't asked again.
  const [asksForEnergy] = useState(answers.energy === undefined);
  const first = asksForEnergy ? 1 : 0;
  const total = first + (isDoneToday ? 1 : 2);
  const asksForCycle = useAppState(({ cycleCheckIn }) => cycleCheckIn === true);
  return (
    <>
      {asksForEnergy && (
        <Question
          step={1}
          total={total}
          title={name(ENERGY_QUESTION.title)}
          answers={ENERGY_QUESTION.answers}
          chosen={answers.energy}
          onAnswer={(energy) => answer({ energy })}
        />
      )}
      <Question
        step={first + 1}
        total={total}
        title={text('نومك كان عامل إيه امبارح؟', 'How did you sleep last night?')}
        answers={SLEEP}
        chosen={answers.sleep}
        onAnswer={(sleep) => answer({ sleep })}
        why={<SleepNote isAnswered={answers.sleep !== undefined} now={now} />}
      />
      {asksForCycle && (
        <CycleSymptoms
          chosen={answers.cycleSymptoms}
          onAnswer={(cycleSymptoms) => answer({ cycleSymptoms })}
        />
      )}
      {!isDoneToday && (
        <Question
          step={first + 2}
          total={total}
          title={text('تاخد راحة النهارده؟', 'Need a rest day?')}
          answers={REST}
          chosen={answers.restRequested}
          onAnswer={(restRequested) => answer({ restRequested })}
        />
      )}
    </>
  );
}

const SLEEP = [
  { value: 'poor', ar: 'وحش', en: 'Poor', icon: 'moon-outline' },
  { value: 'ok', ar: 'عادي', en: 'Fine', icon: 'moon' },
  { value: 'good', ar: 'كويس', en: 'Good', icon: 'sunny' },
] as const;

const REST = [
  { value: true, ar: 'أيوه، راحة', en: 'Yes, rest', icon: 'bed' },
  { value: false, ar: 'لأ، جهّز التمرين', en: 'No, plan my workout', icon: 'barbell' },
] as const;

type Symptoms = NonNullable<CheckIn['answers']['cycleSymptoms']>;

type CycleSymptomsProps = {
  readonly chosen: Symptoms | undefined;
  readonly onAnswer: (value: Symptoms) => void;
};

function CycleSymptoms({ chosen, onAnswer }: CycleSymptomsProps) {
  const { text } = useDisplay();
  const title = text('أعراض الدورة النهارده (اختياري)', 'Period symptoms today (optional)');
  return (
    <View style={{ gap: 10 }}>
      <Label bold size={19} role="heading">
        {title}
      </Label>
      <DegreeChoice
        label={title}
        degrees={SYMPTOMS.map(({ value, ar, en }) => ({ value, title: text(ar, en) }))}
        chosen={chosen}
        onChoose={onAnswer}
      />
      <Label subtle size={14}>
        {text(
          'لو الأعراض متوسطة، في التمارين التقيلة وقّفي كل مجموعة قبل المعتاد بعدّة واحدة. لو قوية، قلّلي المجموعات. الحركة الخفيفة ممكن تساعد. اسمعي جسمك، ولو الألم شديد أو مش معتاد روحي لدكتورة.',
          "If your symptoms are moderate, stop one rep earlier than usual on heavy lifts. If they're strong, do fewer sets. Light exercise can help; listen to your body, and see a doctor if pain is severe or unusual.",
        )}
      </Label>
    </View>
  );
}

const SYMPTOMS = [
  { value: 'none', ar: 'مفيش', en: 'None' },
  { value: 'mild', ar: 'خفيفة', en: 'Mild' },
  { value: 'moderate', ar: 'متوسطة', en: 'Moderate' },
  { value: 'strong', ar: 'قوية', en: 'Strong' },
] as const;
