import { number, spokenLabel } from '@velmo/localisation';
import { countedText } from '@velmo/training-engine';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { signed } from '../../ui/text/signed';
import { useTheme } from '../../ui/theme/use-theme';
import { GEM_BLUE } from './gem-color';

export type AchievementRowProps = {
  readonly leading: ReactNode;
  readonly title: string;
  readonly subtitle?: string | undefined;
  /** What it earned. */
  readonly gems?: number | undefined;
  /** A line stands above every other one. */
  readonly first: boolean;
};

export function AchievementRow({ leading, title, subtitle, gems, first }: AchievementRowProps) {
  const { locale, text } = useDisplay();
  const { line, primary } = useTheme();
  const earned = gems === undefined ? undefined : countedText(gems, 'gems');
  const spoken = [title, subtitle, earned && text(earned.ar, earned.en)];
  return (
    <View
      accessible
      role="group"
      aria-label={spokenLabel(...spoken)}
      style={!first && { borderTopWidth: 1, borderTopColor: line }}
    >
      <Row style={{ minHeight: 68, paddingVertical: 10 }}>
        <View style={{ alignItems: 'center', width: 44 }}>{leading}</View>
        <View style={{ flex: 1, gap: 2 }}>
          <Label bold>{title}</Label>
          {subtitle && (
            <Label subtle size={13}>
              {subtitle}
            </Label>
          )}
        </View>
        {gems !== undefined && (
          <Row style={{ gap: 4 }}>
            <Label bold size={14} color={primary}>
              {signed('+', number(gems, locale))}
            </Label>
            <Icon name="diamond" size={15} color={GEM_BLUE} />
          </Row>
        )}
      </Row>
    </View>
  );
}
