/*
 * Shows a short card of warning signs with a link to the full list and an ambulance call. The
 * training engine gives the signs for the user's areas; the card itself shows at most two of the
 * emergencies, while the sheet and the count in the link cover the whole list. Whether the sheet
 * is open is the one piece of state, passed down to AllSigns, which reports closing back.
 */
import type { CareArea } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { type CareRedFlag, careRedFlagsFor } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { Section } from '../controls/Section';
import { TextLink } from '../controls/TextLink';
import { useLocaleText } from '../guide/use-locale-text';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Sheet } from '../page/Sheet';
import { Bullet } from '../text/Bullet';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { AmbulanceCall } from './AmbulanceCall';

/**
 * An upper bound: with one emergency in the list there is one bullet, and with none the heading
 * has no bullets under it.
 */
const FIRST_SHOWN = 2;

/** The signs that mean stopping at once. It is there daily, to be found and not to be feared. */
export function StopCard({
  areas,
  isResting = false,
}: {
  readonly areas: readonly CareArea[];
  /** There is nothing to stop. */
  readonly isResting?: boolean;
}) {
  const { locale, text } = useDisplay();
  const { error } = useTheme();
  const shown = useLocaleText();
  const [isOpen, setIsOpen] = useState(false);
  // Goes to the sheet unfiltered and in the engine's order; the ids serve as keys, so they must be
  // unique across the areas.
  const signs = careRedFlagsFor(areas);
  return (
    <Section style={{ gap: 8, borderWidth: 1, borderColor: error, paddingBottom: 8 }}>
      <Row style={{ gap: 10 }}>
        <Icon name="hand-left" size={22} color={error} />
        <Label bold size={17} role="heading" style={{ flex: 1 }}>
          {isResting
            ? text('كلّم دكتور فوراً لو:', 'Call a doctor right away if:')
            : text('وقّف فوراً وكلّم دكتور لو:', 'Stop right away and call a doctor if:')}
        </Label>
      </Row>
      {gravestFirst(signs)
        .slice(0, FIRST_SHOWN)
        .map(({ id, text: sign }) => (
          <Bullet key={id} color={error}>
            {shown(sign)}
          </Bullet>
        ))}
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
        <TextLink
          role="button"
          title={text(`كل العلامات (${number(signs.length, locale)})`, `All warning signs (${signs.length})`)}
          onPress={() => setIsOpen(true)}
        />
        <AmbulanceCall />
      </Row>
      <AllSigns signs={signs} visible={isOpen} onClose={() => setIsOpen(false)} />
    </Section>
  );
}

/** The emergencies of the areas, then those that anybody may have. */
function gravestFirst(signs: readonly CareRedFlag[]): CareRedFlag[] {
  // Signs of any other level are dropped here and appear in the sheet alone.
  const emergencies = signs.filter(({ level }) => level === 'emergency');
  const isGeneral = ({ area }: CareRedFlag) => area === 'general';
  // Filtering keeps the order within both groups. Emergencies general A, area B, area C come out
  // as B, C, A, and the card then shows B and C; with B alone from the areas it shows B and A.
  return [...emergencies.filter((sign) => !isGeneral(sign)), ...emergencies.filter(isGeneral)];
}

type AllSignsProps = {
  readonly signs: readonly CareRedFlag[];
  readonly visible: boolean;
  readonly onClose: () => void;
};

/**
 * Emergencies are marked by the icon and its colour, not by their place, as the list is not sorted
 * here.
 */
function AllSigns({ signs, visible, onClose }: AllSignsProps) {
  const { text } = useDisplay();
  const { error, muted } = useTheme();
  const shown = useLocaleText();
  return (
    <Sheet visible={visible} title={text('علامات التحذير', 'Warning signs')} onClose={onClose}>
      {signs.map(({ id, level, text: sign }) => (
        <Row key={id} style={{ alignItems: 'flex-start', gap: 10 }}>
          {level === 'emergency' ? (
            <Icon name="alert-circle" size={20} color={error} />
          ) : (
            <Icon name="medkit" size={20} color={muted} />
          )}
          <Label size={15} style={{ flex: 1 }}>
            {shown(sign)}
          </Label>
        </Row>
      ))}
      <Label weight="semibold">
        {text(
          'لو الأعراض شديدة أو جت فجأة: كلّم الإسعاف (١٢٣ في مصر) أو روح الطوارئ.',
          'If a symptom is severe or sudden, call emergency services (123 in Egypt) or go to an emergency department.',
        )}
      </Label>
      <AmbulanceCall now />
    </Sheet>
  );
}
