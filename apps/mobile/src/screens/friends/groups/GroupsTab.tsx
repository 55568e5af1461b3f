/*
 * Offers a form for a new group, one choice of workout time and then a card for each group. The
 * time lives in friends.inviteTime, and the same friends object goes to each card, so one chooser
 * serves them all. NewGroup keeps the typed name and the chosen members to itself until perform
 * sends them.
 */
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import type { Friendly } from '../friends-data';
import { InviteTimeChooser } from '../list/InviteTimeChooser';
import { GroupCard, type GroupCardProps } from './GroupCard';

/** Friends who keep each other at it. */
export function GroupsTab({ friends, onTogether }: Omit<GroupCardProps, 'group'>) {
  const { text } = useDisplay();
  // The time chooser waits for the first group, since without a card there is no group invite that
  // could use it.
  const { data, inviteTime, loadedAtMs } = friends;
  return (
    <>
      <NewGroup friends={friends} />
      {data.groups.length > 0 && (
        <Section>
          <SectionTitle
            size={18}
            title={text('ميعاد التمرين لدعوة «مين جاي؟»', "Workout time for “Who's joining?”")}
          />
          <InviteTimeChooser time={inviteTime} now={loadedAtMs} />
        </Section>
      )}
      {data.groups.map((group) => (
        <GroupCard key={group.id} group={group} friends={friends} onTogether={onTogether} />
      ))}
    </>
  );
}

/** Its own state: what is typed here draws nothing else anew. */
function NewGroup({ friends: { data, busy, perform } }: { readonly friends: Friendly }) {
  const { text } = useDisplay();
  // A name made only of spaces counts as empty for the button, which tests the trimmed text. The
  // field takes at most 40 characters.
  const [name, setName] = useState('');
  // User ids in the order in which they were chosen. A group can be created with none, as the
  // button asks only for a name.
  const [members, setMembers] = useState<readonly string[]>([]);
  const create = async () => {
    // A falsy result ends the function here, so the name and the choice stay in the form for
    // another try. They are cleared only after success.
    if (!(await perform({ action: 'group', name, members: [...members] }))) return;
    setName('');
    setMembers([]);
  };
  return (
    <Section>
      <SectionTitle size={18} title={text('مجموعة جديدة', 'New group')} />
      <Field
        inColumn
        label={text('اسم المجموعة', 'Group name')}
        value={name}
        maxLength={40}
        onChangeText={setName}
      />
      <Row wrap>
        {data.friends.map(({ userId, displayName }) => {
          // Decides what a press does, and either way a new array replaces the old one so that
          // React notices the change. With a and b chosen, pressing a leaves b alone, and pressing
          // c gives a, b, c.
          const selected = members.includes(userId);
          return (
            <Chip
              key={userId}
              title={displayName}
              selected={selected}
              onPress={() =>
                setMembers(selected ? members.filter((id) => id !== userId) : [...members, userId])
              }
            />
          );
        })}
      </Row>
      <Button
        title={text('اعمل المجموعة', 'Create group')}
        busy={busy}
        disabled={!name.trim()}
        onPress={create}
      />
    </Section>
  );
}
