/*
 * Offers the coach chat as another way to change the program. The whole line is one button that
 * opens /coach, and the short aria-label is what names it, in place of the long sentence with its
 * examples.
 */
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../../ui/controls/Pressable';
import { KivoLine } from '../../ui/guide/KivoLine';
import { linkTo } from '../../ui/open-path';

/** The program can be changed in words too. */
export function CoachLine() {
  const { text } = useDisplay();
  return (
    <Pressable
      role="button"
      aria-label={text('اكتب لكيفو', 'Message Kivo')}
      onPress={linkTo('/coach')}
      style={({ pressed }) => pressed && { opacity: 0.7 }}
    >
      <KivoLine
        mood="curl"
        text={text(
          'تحب تغيّر برنامجك بالكلام؟ قول مثلاً «ركّز على الصدر أسبوعين» أو «مش بحب السكوات». اكتب لكيفو ←',
          "Rather say it in words? Try “focus on chest for 2 weeks” or “I don't like squats”. Message Kivo →",
        )}
      />
    </Pressable>
  );
}
