import { pelvicLevelSuggestion, setPelvicLevel } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';
import { useStatus } from './set/use-moment';
import type { Practice } from './use-practice';

/** Offers another level once the sets have spoken. */
export function LevelSuggestion({ practice }: { readonly practice: Practice }) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  const { settings, log, set, change } = practice;
  const status = useStatus(set);
  const suggestion = pelvicLevelSuggestion(settings, log, timezone);
  if (!suggestion || status !== 'idle') return null;
  const { level } = settings;
  const isUp = suggestion === 'up';
  const next = isUp ? level + 1 : level - 1;
  const choose = (chosen: number) =>
    change((state) => setPelvicLevel(state, chosen, new Date().toISOString()));
  return (
    <Section style={{ borderWidth: 1.5, borderColor: primary }}>
      <Label bold size={18}>
        {isUp
          ? text('المستوى الجاي مستنيك', 'You look ready for the next level')
          : text('نرجع لمستوى أسهل؟', 'Step back to an easier level?')}
      </Label>
      <Label>
        {isUp
          ? text(
              'آخر مجموعاتك كانت سهلة. المستوى الجاي ثباته أطول أو وضعه أصعب. اطلعله لو تحب.',
              'Your last sets felt easy. The next level has longer holds or a harder position. You decide.',
            )
          : text(
              'آخر مجموعتين كانوا صعبين. المستوى الأسهل بيساعدك تشد وتسيب صح.',
              'Your last two sets felt hard. An easier level helps you squeeze and relax properly.',
            )}
      </Label>
      <Button
        secondary
        title={
          isUp
            ? filled('اطلع للمستوى {n}', 'Go to level {n}', { n: next })
            : filled('ارجع للمستوى {n}', 'Back to level {n}', { n: next })
        }
        onPress={() => choose(next)}
      />
      <Button
        compact
        variant="ghost"
        title={text('خلّيني هنا', 'Stay at this level')}
        onPress={() => choose(level)}
      />
    </Section>
  );
}
