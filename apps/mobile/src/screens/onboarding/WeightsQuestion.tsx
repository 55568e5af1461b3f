/*
 * Asks for the weights of ordinary sets and offers ways round the question. The editor is told
 * only where its numbers come from and reports nothing back to this component. The training style
 * adds a hint about maxes, and having an account decides between a hint to import a log later and
 * the offer to bring it now. Whoever has no numbers is served by the last element.
 */
import { resolveTrainingStyle } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { StartingLiftsEditor } from '../../ui/starting-lifts/StartingLiftsEditor';
import { Label } from '../../ui/text/Label';
import { OwnLog } from './OwnLog';
import { WithoutWeights, type WithoutWeightsProps } from './WithoutWeights';

/**
 * The props are handed on whole to WithoutWeights and none is read here, so a change to their type
 * needs no change in this component.
 */
export function WeightsQuestion(without: WithoutWeightsProps) {
  const { text } = useDisplay();
  // With an account, workouts that come now would pass for those of a phone before, and end the questions.
  const isSignedIn = useAccountId() !== null;
  // The style is resolved from the whole profile, and the comparison inside the selector leaves
  // only a yes or no. It adds a hint and takes nothing away: a powerlifter enters ordinary sets in
  // the same editor.
  const isPowerlifter = useAppState(({ profile }) => resolveTrainingStyle(profile) === 'powerlifting');
  return (
    <>
      <KivoBubble
        spokenFirst
        mood="nod"
        text={text(
          'عندك فكرة عن أوزانك؟ قولّي على مجموعة عادية عملتها الفترة دي، مش أقصى وزن.',
          'Know your weights? Tell me about a normal set you did lately, not your max.',
        )}
        why={{
          lines: [
            text(
              'دي أوزان تمرينك العادية، مش أقصى وزن تقدر ترفعه. اكتب اللي فاكره وسيب الباقي.',
              'These are the weights you usually train with, not the most you can lift. Add what you remember and skip the rest.',
            ),
            text(
              'الأوزان دي بنستخدمها في أول تمرين بس. عمرها ما بتتحسب في سجلك ولا أرقامك الشخصية.',
              'We use these weights only for your first workout. They never count in your log or records.',
            ),
          ],
        }}
      />
      <StartingLiftsEditor source="onboarding_self_report" />
      {isPowerlifter && (
        <Label subtle size={14}>
          {text(
            'لو تعرف الماكس، اكتبه بعد الإعداد في صفحة الباور ليفتنج. هنا اكتب مجموعة عادية.',
            'If you know your maxes, enter them on the Powerlifting page after setup. Here, enter an ordinary working set.',
          )}
        </Label>
      )}
      {isSignedIn ? (
        <Label subtle size={14}>
          {text(
            'سجلك في تطبيق تاني؟ سيب الخانات فاضية، واستورده بأوزانه بعد آخر سؤال.',
            'Is your log in another app? Then leave this empty: after the last question you can import the log with its weights.',
          )}
        </Label>
      ) : (
        <OwnLog />
      )}
      <WithoutWeights {...without} />
    </>
  );
}
