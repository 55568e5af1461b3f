import { useDisplay } from '../../../display/display-context';
import { setWeighted } from '../../../domain/training/style/calisthenics-choices';
import { type LadderStanding, stepsOf } from '../../../domain/training/style/ladder-standing';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { NavRow, RowGroup } from '../../../ui/menu/NavRow';
import { FOCUSES } from '../focus';
import type { Calisthenics } from '../use-calisthenics';
import { useKitLine } from './use-kit-line';

export type ModeSettingsProps = {
  readonly calisthenics: Calisthenics;
  readonly standing: LadderStanding;
  readonly onFocus: () => void;
  readonly onKit: () => void;
  readonly onSwitchOff: () => void;
};

export function ModeSettings({ calisthenics, standing, onFocus, onKit, onSwitchOff }: ModeSettingsProps) {
  const { name, text } = useDisplay();
  const kitLine = useKitLine();
  const { isHybrid, isMode, settings, change } = calisthenics;
  const { label, hint } = FOCUSES[settings.focus ?? 'strength'];
  return (
    <>
      <SectionTitle size={20} title={text('إعدادات الكالستنكس', 'Calisthenics settings')} />
      <RowGroup>
        <NavRow
          title={text('هدفك من التمرين', 'What you train for')}
          subtitle={`${name(label)} • ${name(hint)}`}
          onPress={onFocus}
        />
        <NavRow title={text('أدواتك', 'Your equipment')} subtitle={kitLine} onPress={onKit} />
        <ToggleRow
          title={text('أوزان إضافية للعقلة والمتوازي', 'Weighted pull-ups and dips')}
          subtitle={text(
            'لما التمرين بوزن جسمك يبقى سهل (٣ × ٨). محتاج حزام أوزان أو سديري أوزان.',
            'Once the bodyweight version is easy (3 × 8). Needs a dip belt or weight vest.',
          )}
          value={settings.weighted}
          onValueChange={(weighted) =>
            change((profile, atUtc) => setWeighted(profile, weighted, atUtc, stepsOf(standing.positions)))
          }
        />
        {isMode && !isHybrid && (
          <NavRow
            title={text('ارجع للتمرين العادي', 'Back to regular training')}
            subtitle={text('مستوياتك بتفضل محفوظة', 'Your levels stay saved')}
            onPress={onSwitchOff}
          />
        )}
      </RowGroup>
    </>
  );
}
