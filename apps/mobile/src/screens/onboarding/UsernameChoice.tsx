/*
 * Shows a proposed username and lets the user edit it or ask for another. All state lives in
 * `proposal`: the field shows `draft`, typing goes to `change`, the chip calls `another`, and the
 * result of `check` comes back to both the field and the coach's mood. Nothing is reserved here;
 * the text says that this takes signing in.
 */
import { interpolateMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import type { UsernameCheck } from '../../domain/person/username/username-check';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { Chip } from '../../ui/controls/Chip';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { UsernameField } from '../../ui/username/UsernameField';
import type { UsernameProposal } from './use-username-proposal';

/**
 * `displayName` is the name the user goes by, used in the greeting and handed to the field. It is
 * separate from the username in `proposal.draft`.
 */
export type UsernameChoiceProps = { readonly displayName: string; readonly proposal: UsernameProposal };

export function UsernameChoice({ displayName, proposal }: UsernameChoiceProps) {
  const { locale, text } = useDisplay();
  const { draft, check, note, change, another } = proposal;
  return (
    <>
      <KivoBubble
        spokenFirst
        mood={MOODS[check.kind] ?? 'think'}
        text={interpolateMessage(
          text(
            'أهلاً يا {name}! ده اسم المستخدم بتاعك. صحابك هيلاقوك بيه.',
            'Hi {name}! This is your username. Friends find you with it.',
          ),
          { name: displayName },
          locale,
        )}
        why={{
          lines: [
            text(
              'صحابك بيضيفوك باسم المستخدم، ويبعتولك «نتمرن؟».',
              'With your username, friends can add you and ask you to train.',
            ),
            text(
              'تمارينك ووزنك ليك لوحدك، إلا لو شاركتهم من «صحابي».',
              'Your workouts and weight stay private unless you turn sharing on in Friends.',
            ),
          ],
        }}
      />
      <UsernameField value={draft} onChange={change} check={check} displayName={displayName} note={note} />
      <Row>
        <Chip everyTap icon="refresh" title={text('اسم تاني', 'Another idea')} onPress={another} />
      </Row>
      <Label subtle size={14}>
        {text(
          'مش مكتوب صح؟ عدّله. وتقدر تحجزه بعد ما تسجّل دخول.',
          'Edit it if the spelling is off. You can reserve it once you sign in.',
        )}
      </Label>
    </>
  );
}

/**
 * Partial on purpose: a kind without an entry makes the coach look as if thinking, through the
 * `??` above. The keys are tied to the kinds of `UsernameCheck`, so a kind renamed there stops
 * this from compiling.
 */
const MOODS: { readonly [Kind in UsernameCheck['kind']]?: MascotMood } = {
  available: 'nod',
  taken: 'concern',
  invalid: 'concern',
};
