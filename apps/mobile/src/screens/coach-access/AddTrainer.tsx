import { coachInviteCodeSchema, coachScopesSchema, formatCoachCode } from '@velmo/contracts';
import { type ReactNode, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import type { FoundCoach } from '../../domain/cloud/trainer/coach-access';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { Row } from '../../ui/layout/Row';
import { Field } from '../../ui/page/Field';
import { isolated } from '../../ui/text/isolated';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { ScopeSwitches } from './ScopeSwitches';
import { DEFAULT_COACH_SCOPES } from './scope-labels';
import { ADDING, type Trainers } from './use-trainers';

const MOST_TRAINERS = 3;
const MAX_CODE = 12;
const MAX_NAME = 40;
const SAMPLE_CODE = formatCoachCode('ABCD2345');
/** In a sentence the line doesn't break at its hyphen. */
const UNBROKEN_SAMPLE = SAMPLE_CODE.replace('-', '\u2060-\u2060');

type AddTrainerProps = {
  /** How many trainers there are already. The server refuses one too many. */
  readonly linked: number;
  readonly trainers: Trainers;
};

type Found = FoundCoach & { readonly code: string };

/** Finds a trainer by their code, and lets them in once the user has seen who it is. */
export function AddTrainer({ linked, trainers }: AddTrainerProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const [typed, setTyped] = useState('');
  const [found, setFound] = useState<Found>();
  const [scopes, setScopes] = useState(DEFAULT_COACH_SCOPES);
  const [name, setName] = useState('');

  const lookUp = () => {
    const read = coachInviteCodeSchema.safeParse(typed);
    if (read.success) return trainers.lookUp(read.data, (coach) => setFound({ ...coach, code: read.data }));
    const sentence = text('الكود ٨ حروف وأرقام، زي ', 'The code is 8 letters and digits, like ');
    trainers.refuseToAdd(`${sentence}${isolated(UNBROKEN_SAMPLE)}.`);
  };
  const share = ({ code }: Found) => {
    if (!coachScopesSchema.safeParse(scopes).success) {
      const sentence = text('اختار حاجة واحدة على الأقل تشاركها.', 'Choose at least one thing to share.');
      return trainers.refuseToAdd(sentence);
    }
    if (name.trim() === '') {
      const sentence = text('اكتب الاسم اللي المدرب هيشوفه.', 'Enter the name your trainer will see.');
      return trainers.refuseToAdd(sentence);
    }
    return trainers.join(code, scopes, name.trim(), () => {
      setFound(undefined);
      setTyped('');
    });
  };

  return (
    <Section>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label bold size={18} role="heading" style={{ flexShrink: 1 }}>
          {linked === 0
            ? text('ضيف مدربك', 'Add your trainer')
            : text('ضيف مدرب تاني', 'Add another trainer')}
        </Label>
        <Label subtle size={14}>
          {filled('{linked} من {most}', '{linked} of {most}', { linked, most: MOST_TRAINERS })}
        </Label>
      </Row>
      {found ? (
        <>
          <FoundTrainer coach={found}>
            <ScopeSwitches scopes={scopes} onChange={setScopes} />
          </FoundTrainer>
          <Field
            inColumn
            label={text('الاسم اللي مدربك هيشوفه', 'The name your trainer will see')}
            value={name}
            onChangeText={setName}
            maxLength={MAX_NAME}
          />
          <Label subtle size={13}>
            {text(
              'عمرنا ما هنشارك إيميلك. مدربك يقدر يبعتلك اقتراحات للبرنامج، ومفيش حاجة بتتغيّر غير لما توافق.',
              'Your email is never shared. Your trainer can suggest program changes; nothing changes unless you accept.',
            )}
          </Label>
          <TaskNotice task={trainers} place={ADDING} />
          <Button
            title={text('شارك مع مدربك', 'Share with your trainer')}
            busy={trainers.busy}
            onPress={() => share(found)}
          />
          <Button variant="ghost" title={text('إلغاء', 'Cancel')} onPress={() => setFound(undefined)} />
        </>
      ) : (
        <>
          <Field
            inColumn
            label={text('كود الدعوة من المدرب', 'Invite code from your trainer')}
            placeholder={SAMPLE_CODE}
            value={typed}
            onChangeText={setTyped}
            maxLength={MAX_CODE}
            autoCapitalize="characters"
            autoCorrect={false}
            onSubmitEditing={lookUp}
          />
          <TaskNotice task={trainers} place={ADDING} />
          <Button
            title={text('دوّر', 'Find')}
            busy={trainers.busy}
            disabled={typed.trim() === ''}
            onPress={lookUp}
          />
        </>
      )}
    </Section>
  );
}

/** Who it is that the code belongs to, and what they will see. */
function FoundTrainer({
  coach: { coachName, coachBio },
  children,
}: {
  readonly coach: FoundCoach;
  readonly children: ReactNode;
}) {
  const { text } = useDisplay();
  return (
    <>
      <Label literal weight="semibold" size={17}>
        {coachName}
      </Label>
      {!!coachBio && (
        <Label literal subtle size={14}>
          {coachBio}
        </Label>
      )}
      <Label>{text('المدرب يشوف إيه؟', 'Choose what this trainer sees:')}</Label>
      {children}
    </>
  );
}
