/*
 * Holds the quieter controls at the foot of the check-in screen: the rhythm, the past check-ins
 * and deleting the result on show. The rows open two sheets that are mounted here all along and
 * shown through one piece of state. Picking or deleting a check-in goes through the work object,
 * while the rhythm sheet writes its settings itself.
 */
import { countMessage, number } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { physiqueSettings } from '../../domain/progress/physique/physique-checks';
import { useAppState } from '../../store/app-context';
import { DeleteTwice } from '../../ui/body/DeleteTwice';
import { ListRow } from '../../ui/controls/ListRow';
import { Section } from '../../ui/controls/Section';
import { useFilledText } from '../../ui/text/use-filled-text';
import { HistorySheet } from './HistorySheet';
import { RhythmSheet } from './RhythmSheet';
import type { PhysiqueCheckWork } from './use-physique-check';
import type { ShownCheck } from './use-shown-check';

type CheckSettingsProps = Pick<ShownCheck, 'checks' | 'shown'> & { readonly work: PhysiqueCheckWork };

/** How often photos are due, the earlier check-ins, and the end of one. */
export function CheckSettings({ work, checks, shown }: CheckSettingsProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const everyWeeks = useAppState((state) => physiqueSettings(state).everyWeeks);
  const hasReminders = useAppState((state) => physiqueSettings(state).reminders);
  // One value for both sheets, so they can't be open together; undefined means that neither is.
  const [open, setOpen] = useState<'rhythm' | 'history'>();
  /** The check-in that is about to be deleted. */
  const [askedId, setAskedId] = useState<string>();
  const close = () => setOpen(undefined);
  const rhythm = filled('كل {weeks}', 'Every {weeks}', { weeks: countMessage('weeks', everyWeeks, locale) });
  // The history row appears from the second check-in on. Deleting is tied to an id instead of a
  // plain flag: if the question was asked for check-in A and B is then shown, isAsked turns false,
  // so a half-given confirmation doesn't carry over to B.
  return (
    <View style={{ gap: 8 }}>
      <Section style={{ paddingVertical: 8 }}>
        <ListRow
          chevron
          title={text('كل قد إيه؟', 'How often?')}
          subtitle={hasReminders ? `${rhythm} • ${text('بتذكير', 'reminders')}` : rhythm}
          onPress={() => setOpen('rhythm')}
        />
        {checks.length > 1 && (
          <ListRow
            chevron
            title={text('متابعاتك القديمة', 'Past check-ins')}
            subtitle={filled('المتابعات: {n}', 'Check-ins: {n}', { n: number(checks.length, locale) })}
            onPress={() => setOpen('history')}
          />
        )}
      </Section>
      {shown && (
        <DeleteTwice
          title={text(
            'امسح النتيجة دي (الصور هتفضل في «صور ومقاسات»)',
            'Delete this result (photos stay under “Photos & measurements”)',
          )}
          isAsked={askedId === shown.id}
          onAsk={(isAsked) => setAskedId(isAsked ? shown.id : undefined)}
          onDelete={() => work.deleteResult(shown.id)}
        />
      )}
      <RhythmSheet visible={open === 'rhythm'} onClose={close} />
      <HistorySheet
        visible={open === 'history'}
        checks={checks}
        shownId={shown?.id}
        onSelect={(id) => {
          // HistorySheet only reports the choice, so closing it is up to this handler.
          work.select(id);
          close();
        }}
        onClose={close}
      />
    </View>
  );
}
