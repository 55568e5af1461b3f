/*
 * Puts the warnings before a pelvic floor practice in front of the user in two stages. The
 * training engine splits the notes by the user's situation into those shown at once and a
 * remainder that waits behind a button. The code here keeps a single piece of state, whether that
 * remainder has been opened, and nothing closes it again while the component stays mounted.
 */
import type { LocalizedText } from '@velmo/contracts';
import { type PelvicFloorSituation, type PelvicSafetyNote, pelvicSafetyNotes } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { Label } from '../../../ui/text/Label';

export type SafetyNotesProps = {
  readonly situation: PelvicFloorSituation | undefined;
  /** Without heading and card, in a sheet that has both. */
  readonly bare?: boolean | undefined;
};

/** When not to practise, those notes first that concern the user. */
export function SafetyNotes({ situation, bare = false }: SafetyNotesProps) {
  const { text } = useDisplay();
  const [isExpanded, setIsExpanded] = useState(false);
  const { first, rest } = pelvicSafetyNotes(situation);
  // Group headings help only a reader whose situation is unknown. Once it is known, the notes
  // follow each other without them.
  const isGrouped = situation === undefined || situation === 'unsaid';
  const Frame = bare ? Column : Section;
  return (
    <Frame>
      {!bare && (
        <Label bold size={18} role="heading">
          {text('قبل ما تبدأ', 'Before you start')}
        </Label>
      )}
      <Notes notes={first} isGrouped={isGrouped} />
      {rest.length > 0 &&
        (isExpanded ? (
          <Notes notes={rest} isGrouped={isGrouped} />
        ) : (
          <Button
            compact
            variant="ghost"
            title={text('كل الملاحظات', 'All notes')}
            onPress={() => setIsExpanded(true)}
          />
        ))}
      <Label subtle size={13}>
        {text(
          'وقّف لو بيوجعك. ده تمرين عام، مش علاج. المصادر: NHS، NICE NG210، NIDDK.',
          'Stop if it hurts. This is general exercise, not treatment. Sources: NHS, NICE NG210, NIDDK.',
        )}
      </Label>
    </Frame>
  );
}

const Column = (props: React.ComponentProps<typeof View>) => <View {...props} style={{ gap: 12 }} />;

function Notes({
  notes,
  isGrouped,
}: {
  readonly notes: readonly PelvicSafetyNote[];
  readonly isGrouped: boolean;
}) {
  const { name } = useDisplay();
  const lineOf = (note: LocalizedText) => `• ${name(note)}`;
  // A heading is drawn where the group differs from that of the note before, so notes of one group
  // must stand together. With everyone, everyone, birth, headings come at places 0 and 2. Place 0
  // compares with undefined and so gets one, also in the second list.
  return notes.map(({ id, group, text }, place) => (
    <View key={id} style={{ gap: 6 }}>
      {isGrouped && group !== notes[place - 1]?.group && (
        <Label size={14} weight="semibold">
          {name(GROUPS[group])}
        </Label>
      )}
      <Label size={15}>{lineOf(text)}</Label>
    </View>
  ));
}

const GROUPS: Readonly<Record<PelvicSafetyNote['group'], LocalizedText>> = Object.freeze({
  everyone: { ar: 'للكل', en: 'Everyone' },
  birth: { ar: 'بعد حمل أو ولادة', en: 'After a pregnancy or birth' },
  surgery: { ar: 'بعد عملية', en: 'After surgery' },
  pain: { ar: 'ألم الحوض', en: 'Pelvic pain' },
});
