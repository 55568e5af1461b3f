import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import type { CoachLink } from '../../domain/cloud/trainer/coach-access';
import { accountNeeded } from '../../domain/training/plans/plan-needed';
import { useAppState } from '../../store/app-context';
import { api } from '../../store/cloud';
import { useCoachSummarySync } from '../../store/effects/use-coach-summary-sync';
import { useAccountId } from '../../store/use-account-id';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { TOP } from '../../ui/cloud/use-task';
import { Button } from '../../ui/controls/Button';
import { EmptyState } from '../../ui/guide/EmptyState';
import { Row } from '../../ui/layout/Row';
import { Loading } from '../../ui/list/Loading';
import { KivoFace } from '../../ui/menu/KivoFace';
import { linkTo } from '../../ui/open-path';
import { DockedPage } from '../../ui/page/DockedPage';
import { useTopWhenTold } from '../../ui/page/use-top-when-told';
import { Label } from '../../ui/text/Label';
import { AddTrainer } from './AddTrainer';
import { EarlierSuggestions } from './EarlierSuggestions';
import { LinkCards } from './LinkCards';
import { SuggestionCard } from './SuggestionCard';
import { type Trainers, useTrainers } from './use-trainers';

/** The user's trainers, real people: what they see, and what they suggest. */
export function CoachAccessScreen() {
  const ownerId = useAccountId();
  if (!ownerId || !api.getApiConfiguration().configured) return <SignedOut />;
  return <SignedIn key={ownerId} ownerId={ownerId} />;
}

function SignedOut() {
  const { name, text } = useDisplay();
  const { button } = useAppState(accountNeeded);
  return (
    <TrainerPage>
      <EmptyState
        mood="idle"
        icon="person"
        body={text(
          'مدربك يقدر يشوف ملخص صغير لتمرينك ويبعتلك اقتراحات، وانت توافق أو ترفض. ده مدرب حقيقي، مش كابتن كيفو. عشان تضيف مدربك، محتاج حساب.',
          'Your trainer is a real person, not Coach Kivo. They can see a small summary of your training and send suggestions that you accept or decline. To add your trainer, you need an account.',
        )}
        primary={name(button)}
        onPrimary={linkTo('/account?new=1')}
      />
    </TrainerPage>
  );
}

function SignedIn({ ownerId }: { readonly ownerId: string }) {
  const trainers = useTrainers(ownerId);
  const { access, busy, told } = trainers;
  useCoachSummarySync(access?.links ?? NOBODY);
  return (
    <TrainerPage topNotice={told?.place === TOP ? told : undefined}>
      <Introduction />
      <TaskNotice task={trainers} />
      {trainers.canUndo && <UndoButton trainers={trainers} />}
      {!access && (busy ? <Loading rows={3} /> : <TryAgain trainers={trainers} />)}
      {access && (
        <>
          {access.suggestions
            .filter(({ status }) => status === 'pending')
            .map((entry) => (
              <SuggestionCard key={entry.id} entry={entry} trainers={trainers} />
            ))}
          <LinkCards trainers={trainers} />
          <AddTrainer linked={access.links.length} trainers={trainers} />
          <EarlierSuggestions access={access} />
        </>
      )}
    </TrainerPage>
  );
}

type TrainerPageProps = {
  /** Whatever is told at the top is brought into sight. */
  readonly topNotice?: object | undefined;
  readonly children: ReactNode;
};

function TrainerPage({ topNotice, children }: TrainerPageProps) {
  const scroller = useTopWhenTold(topNotice);
  return (
    <DockedPage scrollerRef={scroller} edges={['left', 'right', 'bottom']} gap={18}>
      {children}
    </DockedPage>
  );
}

function Introduction() {
  const { text } = useDisplay();
  return (
    <Row>
      <KivoFace size={48} />
      <Label size={15} style={{ flex: 1 }}>
        {text(
          'مدربك هنا مش كابتن كيفو، ده شخص حقيقي ادّاك كود دعوة. بيشوف اللي انت تختاره بس، وتقدر توقّف المشاركة في أي وقت.',
          'Your trainer is the real person who gave you an invite code, not Coach Kivo. They see only what you choose to share, and you can stop at any time.',
        )}
      </Label>
    </Row>
  );
}

function UndoButton({ trainers }: { readonly trainers: Trainers }) {
  const { text } = useDisplay();
  return (
    <Button
      secondary
      icon="arrow-undo"
      title={text('تراجع عن اقتراح مدربك', 'Undo this change from your trainer')}
      testID="trainer.undo"
      onPress={trainers.undo}
    />
  );
}

function TryAgain({ trainers }: { readonly trainers: Trainers }) {
  const { text } = useDisplay();
  return <Button secondary icon="refresh" title={text('حدّث', 'Refresh')} onPress={trainers.load} />;
}

const NOBODY: readonly CoachLink[] = [];
