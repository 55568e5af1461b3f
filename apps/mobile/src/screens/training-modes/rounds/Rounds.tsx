/*
 * Shows the page for grouping exercises, which works on the active workout alone. activeWorkout
 * picks the session from the store: when there is one, GroupForm gets it, and otherwise the page
 * explains what to do and leads to the workout generator. The introduction is shown in both cases.
 * When a workout starts or ends, the store selection switches the page over without any step here.
 */
import { useDisplay } from '../../../display/display-context';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { GroupForm } from './GroupForm';

/** Ties exercises of the running workout together. */
export function Rounds() {
  const { text } = useDisplay();
  // GroupForm takes this session as a prop, and the id is its key: another workout mounts a fresh
  // form, so chosen exercises, messages and an undo never carry over to it.
  const session = useAppState(activeWorkout);
  return (
    <>
      <Section>
        <Row wrap style={{ justifyContent: 'space-between' }}>
          <Label bold size={18} role="heading" style={{ flexShrink: 1 }}>
            {text('اربط تمارين في جولات', 'Group exercises into rounds')}
          </Label>
          <WhyLink id="superset" />
        </Row>
        <Label subtle size={14}>
          {text(
            'اختار التمارين بالترتيب. اعمل مجموعة من كل تمرين، وبعدها كرّر الجولة. المجموعات المسجّلة بتفضل زي ما هي.',
            "Choose the exercises in the order you'll do them. Do one set of each, then repeat the round. Sets you've logged stay.",
          )}
        </Label>
        {!session && (
          <Label size={15}>
            {text(
              'ابدأ تمرين واختار حركاته، وبعدها احفظه في روتيناتك.',
              'Start a workout to choose its exercises, then save it as a routine.',
            )}
          </Label>
        )}
        {!session && (
          <Button
            icon="play"
            title={text('ابدأ تمرين النهارده', "Start today's workout")}
            onPress={linkTo('/generate')}
          />
        )}
      </Section>
      {session && <GroupForm key={session.id} session={session} />}
    </>
  );
}
