/*
 * Draws a card for each linked trainer, with the switches for what is shared and the way to stop
 * sharing. The cards keep no copy of the data: they read it from the trainers object, send changes
 * through its setScopes and revoke, and show the new state once that object has loaded again. The
 * one piece of state here is the id of the trainer whose card asks for confirmation, held above
 * the cards.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { CoachLink } from '../../domain/cloud/trainer/coach-access';
import { useAppState } from '../../store/app-context';
import { Confirm } from '../../ui/choices/Confirm';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { Button } from '../../ui/controls/Button';
import { QuietPill } from '../../ui/controls/QuietPill';
import { Section } from '../../ui/controls/Section';
import { formatDate } from '../../ui/dates';
import { Row } from '../../ui/layout/Row';
import { InitialDisc } from '../../ui/menu/InitialDisc';
import { isolated } from '../../ui/text/isolated';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { ScopeSwitches } from './ScopeSwitches';
import type { Trainers } from './use-trainers';

/** The trainers whom the user has let in. Only one of them can be about to leave. */
export function LinkCards({ trainers }: { readonly trainers: Trainers }) {
  // One id instead of a flag in each card, so opening the question on a second card closes it on
  // the first.
  const [leavingId, setLeavingId] = useState<string>();
  // Gives undefined until the access is loaded and an empty array without trainers; React draws
  // nothing for either.
  return trainers.access?.links.map((link) => (
    <LinkCard
      key={link.coachId}
      link={link}
      trainers={trainers}
      isLeaving={link.coachId === leavingId}
      onLeaving={(isLeaving) => setLeavingId(isLeaving ? link.coachId : undefined)}
    />
  ));
}

type LinkCardProps = {
  readonly link: CoachLink;
  readonly trainers: Trainers;
  /** The user is asked whether to stop sharing with them. */
  readonly isLeaving: boolean;
  /**
   * True opens the question in this card, false puts the button back.
   */
  readonly onLeaving: (isLeaving: boolean) => void;
};

/**
 * Confirming doesn't close the question. After a successful revoke the reload drops the link, and
 * the card goes with it; if the request fails, the question stays open for another try. Notices
 * filed under the coachId belong to this card, which is why setScopes and revoke use that id as
 * their place.
 */
function LinkCard({ link, trainers, isLeaving, onLeaving }: LinkCardProps) {
  const { text } = useDisplay();
  const { coachId, coachName, coachBio, scopes } = link;
  return (
    <Section testID="trainer.link">
      <Row style={{ alignItems: 'flex-start' }}>
        <InitialDisc name={coachName} />
        <View style={{ flex: 1, gap: 4 }}>
          <Label bold literal size={18} role="heading">
            {coachName}
          </Label>
          {!!coachBio && (
            <Label literal subtle size={14}>
              {coachBio}
            </Label>
          )}
          <QuietPill small tone="success" icon="eye" title={text('بيشوف ملخصك', 'Sees your summary')} />
        </View>
      </Row>
      <SeenAs link={link} />
      <Label weight="semibold">{text('بيشوف إيه؟', 'What they see')}</Label>
      <ScopeSwitches
        scopes={scopes}
        disabled={trainers.busy}
        onChange={(changed) => trainers.setScopes(link, changed)}
      />
      <TaskNotice task={trainers} place={coachId} />
      <Label subtle size={13}>
        {text(
          'مدربك عمره ما بيشوف المجموعات بالتفصيل ولا ملاحظاتك ولا صور الأكل ولا أرقام الألم. الملخص كفاية للمتابعة، والباقي خاص بيك.',
          'Your trainer never sees individual sets, your notes, food photos or pain scores. The summary is enough to follow your progress, and the rest stays private.',
        )}
      </Label>
      {isLeaving ? (
        <Confirm
          question={text('نوقّف المشاركة ونمسح الملخص؟', 'Stop sharing and delete the summary?')}
          confirm={text('أيوه، وقّف وامسح', 'Yes, stop and delete')}
          cancel={text('رجوع', 'Back')}
          busy={trainers.busy}
          onConfirm={() => trainers.revoke(link)}
          onCancel={() => onLeaving(false)}
        />
      ) : (
        <Button
          compact
          variant="danger"
          title={text('وقّف المشاركة وامسح الملخص', 'Stop sharing and delete the summary')}
          onPress={() => onLeaving(true)}
        />
      )}
    </Section>
  );
}

/**
 * The line tells the user under which name this trainer knows them, which may differ from the name
 * in their own account.
 */
function SeenAs({ link: { displayName, linkedAt, summaryUpdatedAt } }: Pick<LinkCardProps, 'link'>) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Dates follow the time zone in the app's state, so an instant near midnight falls on the day
  // the user's settings give it.
  const timezone = useAppState((state) => state.timezone);
  // A summary that was never sent has a null date and reads “none yet” instead of reaching
  // formatDate.
  const dateOf = (instant: string | null) =>
    instant ? formatDate(instant, locale, timezone) : text('لسه مفيش', 'none yet');
  return (
    <Label subtle size={14}>
      {filled(
        'بيشوفك باسم «{name}» · من {since} · آخر تحديث: {updated}',
        'Sees you as “{name}” · since {since} · last update: {updated}',
        { name: isolated(displayName), since: dateOf(linkedAt), updated: dateOf(summaryUpdatedAt) },
      )}
    </Label>
  );
}
