import type { CalisthenicsLadderId } from '@velmo/contracts';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import type { LadderStanding } from '../../domain/training/style/ladder-standing';
import { InlineTip } from '../../ui/guide/InlineTip';
import { ModePage } from '../../ui/plan/ModePage';
import { Label } from '../../ui/text/Label';
import { useNow } from '../../ui/use-now';
import { CheckIn } from './check-in/CheckIn';
import { LadderSheet } from './ladders/LadderSheet';
import { Ladders } from './ladders/Ladders';
import { Skills } from './ladders/Skills';
import { LevelCheck } from './level-check/LevelCheck';
import { FocusSheet } from './settings/FocusSheet';
import { KitSheet } from './settings/KitSheet';
import { ModeSettings } from './settings/ModeSettings';
import { SkillsSheet } from './settings/SkillsSheet';
import { Status } from './status/Status';
import { type Calisthenics as CalisthenicsState, useCalisthenics } from './use-calisthenics';
import { useLadderStanding } from './use-ladder-standing';

/** Bodyweight training: the mode, its skills and ladders, and the user's step on each. */
export function Calisthenics() {
  const { text } = useDisplay();
  const now = useNow();
  const { calisthenics, told, switchOn, switchOff } = useCalisthenics(now);
  const standing = useLadderStanding(now);
  const [isChecking, setChecking] = useState(false);
  const { isHybrid, isMode } = calisthenics;
  return (
    <ModePage
      told={told}
      title={text('كالستنكس', 'Calisthenics')}
      subtitle={text(
        'تمرين بوزن جسمك: حركات متدرّجة من الأسهل للأصعب، ومهارات',
        'Bodyweight training: exercises from easy to hard, and skills',
      )}
    >
      <Status
        calisthenics={calisthenics}
        standing={standing}
        onSwitchOn={async () => {
          if (await switchOn()) setChecking(true);
        }}
      />
      <InlineTip
        id="style.first.calisthenics"
        when={isMode || isHybrid}
        body={text(
          'دوس على أي سلّم تمارين عشان تشوف تفاصيله أو تغيّر مستواك.',
          'Tap any ladder to see its details or change your level.',
        )}
      />
      {standing && <CheckIn calisthenics={calisthenics} standing={standing} />}
      <LevelCheck
        calisthenics={calisthenics}
        now={now}
        standing={standing}
        isOpen={isChecking}
        onOpen={setChecking}
      />
      {standing && <Training calisthenics={calisthenics} standing={standing} onSwitchOff={switchOff} />}
    </ModePage>
  );
}

type TrainingProps = {
  readonly calisthenics: CalisthenicsState;
  readonly standing: LadderStanding;
  readonly onSwitchOff: () => void;
};

/** What is trained and how it is set, each with its sheet. It is there before the mode is on, too. */
function Training({ calisthenics, standing, onSwitchOff }: TrainingProps) {
  const { text } = useDisplay();
  const [ladder, setLadder] = useState<CalisthenicsLadderId>();
  const [sheet, setSheet] = useState<'skills' | 'focus' | 'kit'>();
  const sheetProps = (id: typeof sheet) => ({
    calisthenics,
    visible: sheet === id,
    onClose: () => setSheet(undefined),
  });
  const { weighted } = calisthenics.settings;
  return (
    <>
      <Skills
        skills={standing.skills}
        weighted={weighted}
        onLadder={setLadder}
        onEdit={() => setSheet('skills')}
      />
      <Ladders ladders={standing.ladders} weighted={weighted} onLadder={setLadder} />
      <ModeSettings
        calisthenics={calisthenics}
        standing={standing}
        onFocus={() => setSheet('focus')}
        onKit={() => setSheet('kit')}
        onSwitchOff={onSwitchOff}
      />
      <Label subtle size={13}>
        {text(
          'ده تمرين عام مش برنامج علاجي. لو حسيت بألم حاد في الرسغ أو الكوع أو الكتف، وقّف التمرين. لما الألم يروح، ارجع لمستوى أسهل، ولو ما راحش، اسأل دكتور.',
          "This is general training, not a rehab program. If you feel sharp pain in your wrist, elbow or shoulder, stop. Once the pain is gone, go back a level; if it doesn't go away, see a doctor.",
        )}
      </Label>
      <LadderSheet
        calisthenics={calisthenics}
        standing={standing}
        ladderId={ladder}
        onClose={() => setLadder(undefined)}
      />
      <SkillsSheet {...sheetProps('skills')} standing={standing} />
      <FocusSheet {...sheetProps('focus')} />
      <KitSheet {...sheetProps('kit')} />
    </>
  );
}
