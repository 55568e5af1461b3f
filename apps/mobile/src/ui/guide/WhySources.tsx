import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type WhySource = {
  readonly label: string;
  /** The one that was taken today. */
  readonly active?: boolean | undefined;
  readonly tag?: string | undefined;
};

/** Where a value may come from, the best source first. */
export function WhySources({ sources = [] }: { readonly sources?: readonly WhySource[] | undefined }) {
  if (sources.length === 0) return null;
  return (
    <View role="list" style={{ gap: 4 }}>
      {sources.map((source, index) => (
        <Source key={source.label} {...source} position={index + 1} />
      ))}
    </View>
  );
}

function Source({ label, active = false, tag, position }: WhySource & { readonly position: number }) {
  const { locale, text } = useDisplay();
  const { muted, primary, soft } = useTheme();
  return (
    <Row
      role="listitem"
      style={{
        gap: 10,
        padding: 10,
        borderRadius: 12,
        borderWidth: 1,
        borderColor: active ? primary : 'transparent',
        ...(active && { backgroundColor: soft }),
      }}
    >
      <Label bold size={14} color={active ? primary : muted}>
        {number(position, locale)}
      </Label>
      <Label size={15} weight={active ? 'semibold' : 'regular'} style={{ flex: 1 }}>
        {label}
      </Label>
      {active && (
        <Label bold size={12} color={primary}>
          {tag ?? text('النهارده', 'Today')}
        </Label>
      )}
    </Row>
  );
}
