/*
 * Warns about an unusual number and offers a gentler one on a chip. Nothing is changed or logged
 * here: the chip only reports a field and its text through `onSafer`, and a second tap on ✓
 * elsewhere keeps the number as it is.
 */
import type { SetEvent } from '@velmo/contracts';
import { countMessage, number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { type LoadUnit, prefillLoad, unitWord } from '../../../domain/basics/units/load-units';
import { type LoadJump, loadJumpText } from '../../../domain/workout/live/load-jump';
import { Chip } from '../../../ui/controls/Chip';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';

export type LoadJumpNoticeProps = {
  readonly jump: LoadJump;
  readonly semantics: SetEvent['load']['semantics'];
  readonly unit: LoadUnit;
  /** Takes the lighter load, as "62.5", or the reps that were probably done. */
  readonly onSafer: (field: 'load' | 'reps', value: string) => void;
};

/** Asks once whether a load, or a number of reps, that is far above the usual one is meant. */
export function LoadJumpNotice({ jump, semantics, unit, onSafer }: LoadJumpNoticeProps) {
  const { locale, text } = useDisplay();
  // The suggestion is kept in kilograms and turned into the user's unit here. Without a value
  // there is no load to offer.
  const { value } = prefillLoad(jump.saferKg, unit, semantics);
  const load = value !== null && `${number(value, locale, 2)} ${unitWord(unit, text)}`;
  const { meantReps } = jump;
  // Reps come before the load: with 8 meant reps the chip offers those and sends 'reps' and "8",
  // even if a lighter load is known. If neither is there, the chip is left out. What is sent is
  // the plain number, not the localised text on the chip.
  const safer = meantReps ? countMessage('reps', meantReps, locale) : load;
  return (
    <View role="alert" aria-live="polite" style={{ gap: 8 }}>
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        <Icon name="warning" size={20} color={AMBER} />
        <Label size={15} style={{ flex: 1 }}>
          {loadJumpText(jump, unit, text, locale)}
        </Label>
      </Row>
      <Row wrap>
        {safer && (
          <Chip
            selected
            title={text(`استخدم ${safer}`, `Use ${safer}`)}
            onPress={() => (meantReps ? onSafer('reps', String(meantReps)) : onSafer('load', String(value)))}
          />
        )}
        <Label subtle size={13} style={{ flex: 1, minWidth: 120 }}>
          {text('أو دوس ✓ تاني عشان تسجّلها زي ما هي', 'or tap ✓ again to log it as is')}
        </Label>
      </Row>
    </View>
  );
}

const AMBER = '#FFB02E';
