/*
 * Shows the latest message of the food page, with an undo where the message brings one. The outer
 * view stays mounted without a message, so that screen readers already watch the live region when
 * text arrives in it. It spans the width but takes no touches itself, which leaves the page
 * beneath usable. The message belongs to the parent, which is asked through onUsed to clear it.
 */
import { useContext } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppActions } from '../../store/app-context';
import { PageStatusContext } from '../../store/page-status';
import { TextLink } from '../../ui/controls/TextLink';
import { Row } from '../../ui/layout/Row';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';
import type { Told } from './use-told';

/** Floats over the foot of the page, above the banner of a running workout. */
export function MessageBar({
  told,
  onUsed,
}: {
  readonly told: Told | undefined;
  readonly onUsed: () => void;
}) {
  const { largeMode, text } = useDisplay();
  const { bg, ink } = useTheme();
  const { update } = useAppActions();
  const { hasActiveWorkout } = useContext(PageStatusContext);
  // Without a message the three are undefined, and the bar isn't drawn.
  const { message, undo, undoLabel } = told ?? {};
  return (
    <View
      role="status"
      aria-live="polite"
      style={{
        position: 'absolute',
        bottom: hasActiveWorkout ? ABOVE_THE_BANNER : 16,
        left: 16,
        right: 16,
        pointerEvents: 'box-none',
      }}
    >
      {message !== undefined && (
        <Row
          style={{
            gap: 12,
            minHeight: 52,
            paddingHorizontal: 18,
            borderRadius: radius.md,
            backgroundColor: ink,
            boxShadow: '0 6px 20px rgba(0,0,0,0.35)',
          }}
        >
          <Label
            size={15}
            weight="medium"
            color={bg}
            numberOfLines={largeMode ? undefined : 2}
            style={{ flex: 1, marginVertical: 8 }}
          >
            {message}
          </Label>
          {undo && (
            <TextLink
              role="button"
              color={bg}
              title={text('تراجع', 'Undo')}
              label={undoLabel}
              testID="food.undo"
              onPress={() => {
                // The message goes first, without waiting for the save, so that the same undo
                // isn't offered again meanwhile.
                onUsed();
                isSaved(update(undo));
              }}
            />
          )}
        </Row>
      )}
    </View>
  );
}

/**
 * Read while drawing, after the module has loaded, so it may stand below its use.
 */
const ABOVE_THE_BANNER = 104;
