import { type ReactNode, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { Sheet } from '../../../ui/page/Sheet';
import { LinkSetting, type LinkSettingProps } from './LinkSetting';

type SheetSettingProps = Omit<LinkSettingProps, 'onPress'> & {
  /** Draws what the sheet holds. */
  readonly children: (close: () => void) => ReactNode;
};

/** A setting that is chosen in a sheet. Each choice works at once. */
export function SheetSetting({ children, ...row }: SheetSettingProps) {
  const { name } = useDisplay();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <LinkSetting {...row} onPress={() => setIsOpen(true)} />
      <Sheet visible={isOpen} title={name(row.entry.title)} onClose={close}>
        {children(close)}
      </Sheet>
    </>
  );
}
