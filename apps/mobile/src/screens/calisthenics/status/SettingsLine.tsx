import type { LocalizedText, TrainingSplit } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { matchedKitPreset } from '../../../domain/training/style/calisthenics-kit';
import { useAppState } from '../../../store/app-context';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { FOCUSES } from '../focus';
import type { Calisthenics } from '../use-calisthenics';

/** What the program is for, over which days, and where. */
export function SettingsLine({
  calisthenics: {
    profile: { daysPerWeek, split },
    settings: { focus = 'strength' },
  },
}: {
  readonly calisthenics: Calisthenics;
}) {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  const place = useAppState(({ equipment }) => matchedKitPreset(equipment)?.title);
  const spread = SPREADS[split];
  const parts = [
    filled('هدفك: {focus}', 'Focus: {focus}', { focus: name(FOCUSES[focus].label) }),
    [countMessage('days', daysPerWeek, locale), ...(spread ? [name(spread)] : [])].join(' '),
    ...(place ? [name(place)] : []),
  ];
  return (
    <Label subtle center size={14}>
      {parts.join(' • ')}
    </Label>
  );
}

/** The splits that calisthenics itself chooses. */
const SPREADS: Readonly<Partial<Record<TrainingSplit, LocalizedText>>> = {
  full_body: { ar: 'الجسم كله', en: 'full body' },
  upper_lower: { ar: 'علوي وسفلي', en: 'upper/lower' },
  ppl: { ar: 'دفع وسحب ورجل', en: 'push/pull/legs' },
};
