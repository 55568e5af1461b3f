/*
 * Draws the section that says a human checks the food, lists the connected reviewers by name and
 * warns that nobody's qualifications are checked. It holds no state: the names come from the
 * caller's list, and the warning stays whether or not there are any.
 */
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { CoachLink } from '../../../domain/cloud/trainer/coach-access';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';

/** Who it is that looks at the food, and who vouches for them: nobody but the user. */
export function Introduction({ reviewers = [] }: { readonly reviewers?: readonly CoachLink[] | undefined }) {
  // The list falls back to empty, so a signed-out user and one whose reviewers are still loading
  // both get the section without the names line.
  const { text } = useDisplay();
  const filled = useFilledText();
  // A reviewer without a name still counts and shows as a dash: Mona and an unnamed one read
  // "Mona, —".
  const names = reviewers.map(({ coachName }) => (coachName ? isolated(coachName) : '—'));
  return (
    <Section>
      <Row style={{ alignItems: 'flex-start' }}>
        <Icon name="person" size={26} />
        <View style={{ flex: 1, gap: 6 }}>
          <Label bold size={18} role="heading">
            {text('شخص حقيقي بيراجع أكلك، مش كيفو.', 'A real person, not Kivo, checks your food.')}
          </Label>
          {names.length > 0 && (
            <Label size={15}>
              {filled('بتتابع مع: {names}', 'Connected: {names}', { names: names.join(text('، ', ', ')) })}
            </Label>
          )}
          <Label subtle size={14}>
            {text(
              'احنا مش بنتأكد من شهادات حد. ما تبعتش ملخص أكلك غير للي تعرفه وتثق فيه.',
              "We don't check anyone's qualifications. Only send your food summary to someone you know and trust.",
            )}
          </Label>
        </View>
      </Row>
    </Section>
  );
}
