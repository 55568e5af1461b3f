/*
 * Reassures the player that the game is kept when a rest has run long, and offers a link that
 * turns this reminder off.
 */
import { useDisplay } from '../../display/display-context';
import { useAppActions } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { TextLink } from '../../ui/controls/TextLink';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

/** More on a rest that has run long, which the bar above the games tells. */
export function LongRestTip() {
  const { text } = useDisplay();
  // The link copies the whole state and sets restGamesOverrunTips to false, so other settings stay
  // as they are. Whether the tip is shown is decided by the parent.
  const { update } = useAppActions();
  return (
    <Section>
      <Label subtle size={14}>
        {text(
          'لعبتك محفوظة. والمجموعة الجاية مستنياك.',
          'Your game is saved. Your next set is ready when you are.',
        )}
      </Label>
      <TextLink
        atStart
        role="button"
        tone="muted"
        size={14}
        title={text('وقّف التذكير ده', 'Turn off this reminder')}
        onPress={() => isSaved(update((state) => ({ ...state, restGamesOverrunTips: false })))}
      />
    </Section>
  );
}
