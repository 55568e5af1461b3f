import { useDisplay } from '../../../display/display-context';
import { areaSigns, signsForDoctor } from '../../../domain/training/care/care-setup';
import { Section } from '../../../ui/controls/Section';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { SignRows } from './SignRows';
import type { SetupStepProps } from './SignsStep';
import { StepHead } from './StepHead';
import { Verdict } from './Verdict';

/** The signs that matter for the chosen areas. Who has one can't go on. */
export function AreaQuestions({ setup, scroller }: SetupStepProps) {
  const { text } = useDisplay();
  const { choices, marked, signs } = setup;
  const questions = areaSigns(choices.areas, signs.ofAreas);
  const hasHernia = choices.areas.includes('hernia');
  return (
    <>
      <StepHead title={text('أسئلة عن المناطق اللي اخترتها', 'Questions about the areas you chose')} />
      {questions.length > 0 ? (
        <SignRows setup={setup} of="ofAreas" signs={questions} />
      ) : (
        <Label>{text('مفيش أسئلة زيادة.', 'No extra questions.')}</Label>
      )}
      {hasHernia && <HerniaClearance setup={setup} />}
      <Verdict marked={marked} scroller={scroller} />
      <DoctorsYes setup={setup} />
    </>
  );
}

/** After a doctor's yes the honest answers are the same as before. */
function DoctorsYes({ setup: { mark, signs } }: Pick<SetupStepProps, 'setup'>) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  const clearable = signsForDoctor(signs.ofAreas);
  if (clearable.length === 0) return null;
  return (
    <Section>
      <ToggleRow
        icon="medkit"
        color={primary}
        title={text(
          'دكتور كشف عليّا بسبب اللي علّمت عليه، ووافق على تمرين خفيف',
          'A doctor has examined me for what I ticked, and says gentle exercise is OK',
        )}
        value={clearable.every((id) => signs.cleared.includes(id))}
        onValueChange={(isCleared) => mark({ cleared: isCleared ? clearable : [] })}
      />
    </Section>
  );
}

function HerniaClearance({ setup: { choices, choose } }: Pick<SetupStepProps, 'setup'>) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  return (
    <Section>
      <ToggleRow
        icon="medkit"
        color={primary}
        title={text(
          'دكتور كشف عليّا عشان الفتق (أو بعد العملية) ووافق على تمرين خفيف',
          'A doctor has examined me for my hernia (or after the operation) and says gentle exercise is OK',
        )}
        value={choices.herniaClearance}
        onValueChange={(herniaClearance) => choose({ herniaClearance })}
      />
      {!choices.herniaClearance && (
        <Label subtle size={14}>
          {text(
            'من غير موافقة الدكتور مش هنقدر نشغّل برنامج الفتق.',
            "Without a doctor's okay we can't start the hernia program.",
          )}
        </Label>
      )}
    </Section>
  );
}
