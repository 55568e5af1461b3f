import { spokenLabel } from '@velmo/localisation';
import { type ReactNode, useState } from 'react';
import { Pressable, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type FoldProps = {
  readonly title: string;
  /** Stands before the title: a glyph. */
  readonly leading?: ReactNode;
  /** A short word on what is inside, while it is closed. */
  readonly value?: string | undefined;
  readonly startsOpen?: boolean | undefined;
  readonly children: ReactNode;
  readonly testID?: string | undefined;
};

/** A row that opens what is below it. What is closed isn't drawn. */
export function Fold({ title, leading, value, startsOpen = false, children, testID }: FoldProps) {
  const { muted } = useTheme();
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <View>
      <Pressable
        role="button"
        aria-label={spokenLabel(value ? `${title}، ${value}` : title)}
        aria-expanded={isOpen}
        testID={testID}
        onPress={() => setOpen(!isOpen)}
        style={({ pressed }) => ({ justifyContent: 'center', minHeight: 48, opacity: pressed ? 0.7 : 1 })}
      >
        <Row style={{ gap: 8 }}>
          {leading}
          <View style={{ flex: 1 }}>
            <Label weight="semibold">{title}</Label>
            {value && !isOpen && (
              <Label subtle size={14} numberOfLines={2}>
                {value}
              </Label>
            )}
          </View>
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={muted} />
        </Row>
      </Pressable>
      {isOpen && <View style={{ gap: 12, paddingVertical: 8 }}>{children}</View>}
    </View>
  );
}
