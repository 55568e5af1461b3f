/*
 * A gym term is explained in a bordered box with a bulb icon, the term in bold and its meaning
 * running on in the same paragraph.
 */
import { View } from 'react-native';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { accentInk } from '../../../ui/theme/edges';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

/**
 * The children must be a plain string, since they are set as text inside a Label.
 */
export type GlossProps = { readonly term: string; readonly children: string };

/** What a word of the gym means. */
export function Gloss({ term, children }: GlossProps) {
  const theme = useTheme();
  // The colon and space belong to the bold part, so the meaning follows on the same line without
  // extra layout.
  const lead = `${term}: `;
  return (
    <View
      style={{
        padding: 12,
        borderWidth: 1,
        borderColor: theme.line,
        borderRadius: radius.md,
        backgroundColor: theme.surface2,
      }}
    >
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        <Icon name="bulb" size={18} color={accentInk(theme)} />
        <Label size={14} style={{ flex: 1 }}>
          <Label bold size={14}>
            {lead}
          </Label>
          {children}
        </Label>
      </Row>
    </View>
  );
}
