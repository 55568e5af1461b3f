import type { LocalizedText } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { Chip } from '../../ui/controls/Chip';
import { Row } from '../../ui/layout/Row';
import { useTextParam } from '../../ui/use-text-param';

export type AchesProps = {
  /** Puts the words into the composer. */
  readonly onChoose: (request: string) => void;
};

/** What hurts most people, as an end for the sentence that was begun for the user. */
export function Aches({ onChoose }: AchesProps) {
  const { name } = useDisplay();
  const begun = useTextParam('prompt');
  return (
    <Row wrap style={{ justifyContent: 'flex-start' }}>
      {ACHES.map((ache) => (
        <Chip key={ache.en} title={name(ache)} onPress={() => onChoose(begun + name(ache))} />
      ))}
    </Row>
  );
}

const ACHES: readonly LocalizedText[] = [
  { ar: 'ركبتي', en: 'My knee' },
  { ar: 'ضهري', en: 'My back' },
  { ar: 'كتفي', en: 'My shoulder' },
  { ar: 'رقبتي', en: 'My neck' },
  { ar: 'كوعي', en: 'My elbow' },
  { ar: 'رسغ إيدي', en: 'My wrist' },
  { ar: 'وركي', en: 'My hip' },
  { ar: 'كاحلي', en: 'My ankle' },
];
