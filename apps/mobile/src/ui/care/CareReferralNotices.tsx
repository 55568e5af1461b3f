/*
 * Turns the referral reasons that the training engine finds in the profile and the check-ins into
 * notices. The reasons are independent, so several notices can stand together, in the fixed order
 * of worsening pain, no progress and safety questions due. An empty list of reasons draws nothing.
 * The button of the last one hands over to onRescreen; nothing is stored here.
 */
import { countMessage } from '@velmo/localisation';
import { CARE_REVIEW_AFTER_DAYS, careReferral } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Notice } from '../controls/Notice';
import { Section } from '../controls/Section';
import { Label } from '../text/Label';
import { useNow } from '../use-now';

export type CareReferralNoticesProps = {
  /** Asks the safety questions again. */
  readonly onRescreen: () => void;
};

/** Sends the user to a professional, or back to the safety questions, when it is time. */
export function CareReferralNotices({ onRescreen }: CareReferralNoticesProps) {
  const { locale, text } = useDisplay();
  const profile = useAppState((state) => state.profile);
  const careCheckIns = useAppState((state) => state.careCheckIns) ?? [];
  const reasons = careReferral({ profile, careCheckIns }, useNow());
  // Whole weeks made from the engine's day count, so the sentence follows the constant: 30 days
  // would be 4.29 and read as 4 weeks, 40 would be 5.71 and read as 6.
  const weeks = countMessage('weeks', Math.round(CARE_REVIEW_AFTER_DAYS / 7), locale);
  // The 3 months in the last notice are fixed words in both languages, unlike the weeks; if the
  // engine's interval for asking again changes, they have to be changed by hand.
  return (
    <>
      {reasons.includes('worsening') && (
        <Notice
          calm
          tone="error"
          icon="trending-up"
          text={text(
            'الألم قبل الجلسات زاد في الأسابيع اللي فاتت. خلّي الجلسات أهدى، واحجز عند دكتور أو أخصائي علاج طبيعي يشوف السبب.',
            'Your pain before sessions has gone up in recent weeks. Make your sessions gentler, and see a doctor or physiotherapist to find out why.',
          )}
        />
      )}
      {reasons.includes('no_progress') && (
        <Notice
          icon="medkit"
          text={text(
            `بقالك أكتر من ${weeks} بتتمرن بانتظام والألم لسه ما قلّش. أخصائي علاج طبيعي يقدر يكشف عليك ويظبط الخطة.`,
            `You've trained regularly for over ${weeks} and the pain hasn't eased yet. A physiotherapist can examine you and adapt the plan to you.`,
          )}
        />
      )}
      {reasons.includes('rescreen_due') && (
        <Section>
          <Label>
            {text(
              'عدّى ٣ شهور على أسئلة الأمان. جاوب عليها تاني عشان نعرف فيه جديد ولا لأ.',
              "It's been 3 months since you answered the safety questions. Answer them again, so that we know if anything has changed.",
            )}
          </Label>
          <Button
            compact
            secondary
            icon="shield-checkmark"
            title={text('جاوب على أسئلة الأمان', 'Answer the safety questions')}
            onPress={onRescreen}
          />
        </Section>
      )}
    </>
  );
}
