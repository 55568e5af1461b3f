import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { MASCOT_NAME } from '../../domain/basics/mascot-moods';
import { CloseHeader } from '../../ui/controls/CloseHeader';
import { IconButton } from '../../ui/controls/IconButton';
import { Row } from '../../ui/layout/Row';
import { KivoFace } from '../../ui/menu/KivoFace';
import { goBack } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

export type CoachHeaderProps = {
  readonly isBusy: boolean;
  readonly isAiOn: boolean;
  /** He has learned something that he would like to ask about. */
  readonly hasNews: boolean;
  readonly onMore: () => void;
};

/** Who is spoken with, and who answers: the phone or an AI. */
export function CoachHeader({ isBusy, isAiOn, hasNews, onMore }: CoachHeaderProps) {
  const { name, text } = useDisplay();
  const { primary } = useTheme();
  const answering = isAiOn
    ? text(
        'كيفو الذكي شغّال • الطلبات المعتادة بتفضل على موبايلك',
        'Smart Kivo is on • everyday requests stay on your phone',
      )
    : text('على موبايلك • الـAI مقفول', 'On your phone • AI off');
  return (
    <View testID="coach.header">
      <CloseHeader
        titleAtStart
        icon="arrow-back"
        onClose={() => goBack('/')}
        title={
          <Row style={{ gap: 10 }}>
            <KivoFace size={34} />
            <View style={{ flex: 1 }}>
              <Label size={17} weight="semibold" role="heading" numberOfLines={1}>
                {name(MASCOT_NAME)}
              </Label>
              <Label subtle size={12} numberOfLines={2} aria-live="polite">
                {isBusy ? text('بيفكّر…', 'Thinking…') : answering}
              </Label>
            </View>
          </Row>
        }
        right={
          <View>
            <IconButton
              name="ellipsis-horizontal"
              label={text(
                'المزيد: اللي فاكره عنك، والإعدادات',
                'More: what I remember about you, and settings',
              )}
              onPress={onMore}
              testID="coach.more"
            />
            {hasNews && <View aria-hidden style={[styles.dot, { backgroundColor: primary }]} />}
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 6,
    right: 4,
    width: 9,
    height: 9,
    borderRadius: 5,
    pointerEvents: 'none',
  },
});
