import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { UndoBar } from '../../ui/controls/UndoBar';
import { RowGroup } from '../../ui/menu/NavRow';
import { goBack } from '../../ui/open-path';
import { DockedPage } from '../../ui/page/DockedPage';
import { useTopWhenTold } from '../../ui/page/use-top-when-told';
import { Label } from '../../ui/text/Label';
import { Maxes } from './maxes/Maxes';
import { MeetRow } from './meet/MeetRow';
import { LoadsRow } from './settings/LoadsRow';
import { StallRow } from './settings/StallRow';
import { SpotterSwitch, StrongmanSwitch } from './settings/switches';
import { Status } from './status/Status';
import { MaxTestRow } from './test/MaxTestRow';
import { PendingTest } from './test/PendingTest';
import { usePowerlifting } from './use-powerlifting';

type RowId = 'meet' | 'stall' | 'loads';

/** Where the user stands in powerlifting, and how it is set up. */
export function Powerlifting() {
  const { name, text } = useDisplay();
  const { lifter, told, switchOn, revert, removedMeet } = usePowerlifting();
  const [openRow, setOpenRow] = useState<RowId>();
  const row = (id: RowId) => ({
    lifter,
    isOpen: id === openRow,
    onPress: () => setOpenRow(id === openRow ? undefined : id),
  });
  const scroller = useTopWhenTold(told);
  return (
    <DockedPage
      dockFloats
      dock={
        removedMeet.offer && (
          <UndoBar
            key={removedMeet.offer.key}
            floats
            message={text('شلنا البطولة.', 'Meet removed.')}
            onUndo={removedMeet.accept}
          />
        )
      }
      scrollerRef={scroller}
      gap={16}
      title={text('باور ليفتنج', 'Powerlifting')}
      onBack={() => goBack('/training')}
    >
      {told && <Notice tone={told.tone} text={name(told.text)} />}
      {revert && (
        <Button
          secondary
          icon="arrow-undo"
          title={text('رجّع أسلوبك القديم', 'Undo: back to my old style')}
          onPress={revert}
        />
      )}
      <PendingTest lifter={lifter} />
      <Status lifter={lifter} onSwitchOn={switchOn} />
      <Maxes lifter={lifter} />
      <SectionTitle size={20} title={text('إعدادات البرنامج', 'Program settings')} />
      <RowGroup>
        <MeetRow {...row('meet')} />
        <StallRow {...row('stall')} />
        <LoadsRow {...row('loads')} />
        <SpotterSwitch lifter={lifter} />
        <StrongmanSwitch lifter={lifter} />
        <MaxTestRow lifter={lifter} />
      </RowGroup>
      <Label subtle size={13}>
        {text(
          'الـRPE إحساسك بالمجهود من ١٠. مثلاً RPE 8 يعني كنت تقدر تعمل عدّتين كمان.',
          'RPE is how hard a set felt, out of 10. RPE 8 means you could have done 2 more reps.',
        )}
      </Label>
    </DockedPage>
  );
}
