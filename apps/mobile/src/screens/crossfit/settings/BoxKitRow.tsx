/*
 * Turns the equipment in the app's state into a settings row with the share of WOD movements it
 * covers and chips to mark what is there. A press goes out through `save`, and the changed
 * equipment comes back through the store, so the chips and the percentage need no copy of their
 * own. Only whether the full list is shown is kept here.
 */
import type { EquipmentProfile } from '@velmo/contracts';
import { CROSSFIT_KIT, EQUIPMENT } from '@velmo/exercise-catalog';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { withKitStatuses } from '../../../domain/person/places/kit-changes';
import {
  boxKitStatus,
  CROSSFIT_KIT_SHORT,
  crossfitKitCoverage,
} from '../../../domain/training/crossfit/crossfit-kit';
import { useAppState } from '../../../store/app-context';
import { SettingRow, type SettingRowProps } from '../../../ui/choices/SettingRow';
import { Chip } from '../../../ui/controls/Chip';
import { ExpandLink } from '../../../ui/controls/ExpandLink';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { Crossfitter } from '../use-crossfit';

/**
 * Whether the row is open is left to the parent, which can then close it when another row opens.
 */
export type BoxKitRowProps = Pick<SettingRowProps, 'isOpen' | 'onPress'> & {
  readonly save: Crossfitter['save'];
};

/** What the user has of what CrossFit can use. */
export function BoxKitRow({ save, ...row }: BoxKitRowProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const [showsAll, setShowsAll] = useState(false);
  const equipment = useAppState((state) => state.equipment);
  // The coverage is a fraction, so 0.756 is shown as 76.
  const pct = useMemo(() => Math.round(crossfitKitCoverage(equipment) * 100), [equipment]);
  // The gym chip passes a whole set of statuses, an item's chip only its own. They are applied to
  // the state that the callback receives, not to the equipment of this render.
  const mark = (statuses: EquipmentProfile['availability']) =>
    save((state) => withKitStatuses(state, statuses, new Date().toISOString()));
  return (
    <SettingRow
      {...row}
      icon="construct"
      title={text('أدوات الكروس فت', 'CrossFit equipment')}
      value={filled('{pct}٪ من حركات الـWOD', '{pct}% of WOD movements', { pct })}
    >
      <Label subtle size={13}>
        {filled(
          'أدواتك بتكفّي {pct}٪ من حركات الـWOD.',
          'You have the equipment for {pct}% of WOD movements.',
          {
            pct,
          },
        )}
      </Label>
      <Row wrap>
        <Chip
          icon="flash"
          title={text('بتمرن في جيم كروس فت', 'I train at a CrossFit gym')}
          onPress={() => mark(boxKitStatus())}
        />
        {(showsAll ? KIT : KIT.slice(0, CROSSFIT_KIT_SHORT)).map((item) => {
          // An item without a status counts as not there, so its first press marks it present.
          const isThere = equipment.availability[item.id] === 'present';
          return (
            <Chip
              key={item.id}
              title={name(item.name)}
              selected={isThere}
              onPress={() => mark({ [item.id]: isThere ? 'absent' : 'present' })}
            />
          );
        })}
      </Row>
      <ExpandLink
        atStart
        isOpen={showsAll}
        title={showsAll ? text('اعرض أقل', 'Show less') : text('كل الأدوات', 'All equipment')}
        onToggle={setShowsAll}
      />
    </SettingRow>
  );
}

/**
 * The order of `CROSSFIT_KIT` is kept, and it decides which items the short list shows. An id that
 * `EQUIPMENT` lacks becomes an empty array and drops out.
 */
const KIT = CROSSFIT_KIT.flatMap((id) => EQUIPMENT.find((item) => item.id === id) ?? []);
