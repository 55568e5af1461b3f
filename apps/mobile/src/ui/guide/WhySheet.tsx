import { useState } from 'react';
import { WHY_CATALOG, type WhyId } from '../../domain/guide/why-catalog';
import { Sheet } from '../page/Sheet';
import { trackControl } from '../telemetry';
import { useLocaleText } from './use-locale-text';
import { type ForShown, valueFor, type WhyContent, WhyExplanation } from './WhyExplanation';

export type WhySheetProps = WhyContent & {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly id: WhyId;
  /** Entries to choose from. Every opening starts with `id`. */
  readonly tabs?: readonly WhyId[] | undefined;
  readonly title?: ForShown<string | undefined>;
};

/** Explains a number, a colour or a choice of the app, with the user's own figures. */
export function WhySheet({ visible, onClose, id, tabs = [], title, ...content }: WhySheetProps) {
  const shown = useLocaleText();
  const [selected, setSelected] = useState(id);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setSelected(id);
  }
  const shownId = tabs.includes(selected) ? selected : id;
  const sheetTitle = valueFor(title, shownId) || shown(WHY_CATALOG[shownId].title);
  const close = () => {
    trackControl('why_close');
    onClose();
  };
  return (
    <Sheet visible={visible} title={sheetTitle} onClose={close}>
      <WhyExplanation
        {...content}
        id={shownId}
        tabs={tabs}
        onSelect={setSelected}
        onOk={close}
        onClose={onClose}
      />
    </Sheet>
  );
}
