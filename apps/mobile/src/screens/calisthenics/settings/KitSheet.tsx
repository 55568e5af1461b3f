import type { EquipmentProfile } from '@velmo/contracts';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { withKitStatuses } from '../../../domain/person/places/kit-changes';
import {
  CALISTHENICS_KIT_PRESETS,
  CALISTHENICS_KIT_SHORT,
  calisthenicsKit,
  kitPresetStatus,
  matchedKitPreset,
} from '../../../domain/training/style/calisthenics-kit';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { ExpandLink } from '../../../ui/controls/ExpandLink';
import { TextLink } from '../../../ui/controls/TextLink';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import type { SettingsSheetProps } from './FocusSheet';

/** What there is to train with at the current place. */
export function KitSheet({ calisthenics: { save }, visible, onClose }: SettingsSheetProps) {
  const { name, text } = useDisplay();
  const equipment = useAppState((state) => state.equipment);
  const [areAllShown, setAllShown] = useState(false);
  const preset = matchedKitPreset(equipment);
  const set = (statuses: EquipmentProfile['availability']) =>
    save((state) => withKitStatuses(state, statuses, new Date().toISOString()));
  return (
    <Sheet visible={visible} title={text('أدواتك', 'Your equipment')} onClose={onClose}>
      <Label subtle>
        {text(
          'بتتمرن فين؟ اختار مكان، وبعدين عدّل الأدوات لو احتجت.',
          'Where do you train? Pick a place, then change the equipment if you need to.',
        )}
      </Label>
      <Row wrap>
        {CALISTHENICS_KIT_PRESETS.map(({ id, title }) => (
          <Chip
            key={id}
            title={name(title)}
            selected={id === preset?.id}
            onPress={() => set(kitPresetStatus(id))}
          />
        ))}
      </Row>
      <Row wrap style={{ marginTop: 8 }}>
        {calisthenicsKit()
          .slice(0, areAllShown ? undefined : CALISTHENICS_KIT_SHORT)
          .map((item) => {
            const isThere = equipment.availability[item.id] === 'present';
            return (
              <Chip
                key={item.id}
                title={name(item.name)}
                selected={isThere}
                onPress={() => set({ [item.id]: isThere ? 'absent' : 'present' })}
              />
            );
          })}
      </Row>
      <ExpandLink
        atStart
        isOpen={areAllShown}
        title={areAllShown ? text('اعرض أقل', 'Show less') : text('كل الأدوات', 'All equipment')}
        onToggle={setAllShown}
      />
      <Label subtle size={15}>
        {text(
          'دي نفس أجهزة مكانك في «الأماكن والأجهزة».',
          'This is the same equipment as in “Places & equipment”.',
        )}
      </Label>
      <TextLink
        atStart
        title={text('الأماكن والأجهزة', 'Places & equipment')}
        onPress={() => {
          onClose();
          openPath('/equipment');
        }}
      />
      <Button title={text('تمام', 'Done')} onPress={onClose} />
    </Sheet>
  );
}
