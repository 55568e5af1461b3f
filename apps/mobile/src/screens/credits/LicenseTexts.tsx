import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { FoldHead } from '../../ui/choices/FoldHead';
import { Icon } from '../../ui/icon/Icon';
import { MenuCard } from '../../ui/menu/MenuCard';
import { Label } from '../../ui/text/Label';
import { LEFT_TO_RIGHT } from '../../ui/text/left-to-right';
import { useTheme } from '../../ui/theme/use-theme';
import { LICENSE_TEXTS, type LicenseText, NOTICES } from './license-texts';

/** The licences in their own words, one of which is open at a time. */
export function LicenseTexts() {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const [open, setOpen] = useState<string>();
  return (
    <MenuCard>
      {LICENSE_TEXTS.map(({ label, load }) => (
        <View key={label} style={{ paddingVertical: 4 }}>
          <FoldHead
            leading={<Icon name="document-text-outline" color={muted} />}
            title={label === NOTICES ? text('حقوق النشر', NOTICES) : label}
            isOpen={label === open}
            onPress={() => setOpen(label === open ? undefined : label)}
          />
          {label === open && <Text load={load} />}
        </View>
      ))}
    </MenuCard>
  );
}

/**
 * Their lines end where a terminal's would, far beyond the edge of a phone. Short ones, and those that begin an item of
 * a list, end there on purpose.
 */
const unwrapped = (paragraph: string): string =>
  paragraph.replace(/(?<=[^\n]{50})\n(?!\s*(?:[*•-]|\d+[.)]|\(?[a-z]\)) )\s*/g, ' ');

function Text({ load }: Pick<LicenseText, 'load'>) {
  const [text, setText] = useState<string>();
  useEffect(() => {
    load().then(setText);
  }, [load]);
  // A phone draws some of these too slowly as one text.
  return (
    <View style={{ gap: 8, paddingVertical: 8 }}>
      {text?.split(/\n{2,}/).map((paragraph, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a licence never changes
        <Label key={index} literal subtle size={12} style={LEFT_TO_RIGHT}>
          {unwrapped(paragraph)}
        </Label>
      ))}
    </View>
  );
}
