/*
 * Shows the controls for places side by side, working but on a copy of the user's equipment. The
 * copy is taken from the app state, and taps change the copy held here, not the store. The area
 * grid and the kit picker draw from that one copy, so switching an area also changes what the
 * picker is given.
 */
import type { EquipmentArea, EquipmentStatus } from '@velmo/contracts';
import { type EquipmentTemplate, setEquipmentArea } from '@velmo/exercise-catalog';
import { useState } from 'react';
import { LISTED_KIT_IDS } from '../../domain/person/places/listed-kit';
import { useAppState } from '../../store/app-context';
import { Section } from '../controls/Section';
import { Specimens } from '../gallery/Specimens';
import { BrandMark } from '../icon/BrandMark';
import { Row } from '../layout/Row';
import { EquipmentAreaGrid } from './EquipmentAreaGrid';
import { EquipmentIconTile } from './EquipmentIconTile';
import { LocationTemplateGrid } from './LocationTemplateGrid';
import { PopularEquipmentPicker } from './PopularEquipmentPicker';
import { VisualIcon } from './VisualIcon';

export function PlacesGallery() {
  // `useState` keeps its first argument and ignores later ones, so equipment that changes in the
  // store afterwards doesn't reach this copy.
  const [equipment, setEquipment] = useState(useAppState((state) => state.equipment));
  const [template, setTemplate] = useState<EquipmentTemplate>('gym');
  const areas = equipment.areas ?? [];
  // Asks for the opposite of what is drawn: an area missing from `areas` is passed as true, a
  // listed one as false.
  const toggle = (area: EquipmentArea) =>
    setEquipment(setEquipmentArea(equipment, area, !areas.includes(area), LISTED_KIT_IDS));
  // Builds on the newest held value, so two changes before the next render both stay.
  const set = (id: string, status: EquipmentStatus) =>
    setEquipment((held) => ({ ...held, availability: { ...held.availability, [id]: status } }));
  return (
    <>
      <Specimens name="Signs">
        <Row style={{ flexWrap: 'wrap' }}>
          <BrandMark />
          <EquipmentIconTile id="kettlebell" />
          <EquipmentIconTile id="kettlebell" active={false} />
          <EquipmentIconTile id="source_machine" />
          {FAMILIES.map((family) => (
            <VisualIcon key={family} name={family} size={44} />
          ))}
        </Row>
      </Specimens>
      <Specimens name="Areas">
        <EquipmentAreaGrid areas={areas} onToggle={toggle} />
      </Specimens>
      <Specimens name="Kinds of place">
        <Section>
          <LocationTemplateGrid value={template} onChange={setTemplate} />
        </Section>
      </Specimens>
      <Specimens name="Usual kit">
        <PopularEquipmentPicker availability={equipment.availability} areas={areas} onSet={set} />
      </Specimens>
    </>
  );
}

/**
 * Read while rendering, by when the module has run to its end, so it may stand below the
 * component.
 */
const FAMILIES = ['dumbbell', 'barbell', 'kettlebell', 'bodyweight', 'cardio', 'bands', 'equipment'] as const;
