/*
 * Chooses between a sign-in prompt and the signed-in page, then lays that page out from one set of
 * review state. DietitianContent calls useReviews once and hands the result to the send card, the
 * review cards and the notices. They therefore share one busy flag and one latest notice, and each
 * notice appears only at the place it was told for.
 */
import { useDisplay } from '../../../display/display-context';
import { api } from '../../../store/cloud';
import { useAccountId } from '../../../store/use-account-id';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Loading } from '../../../ui/list/Loading';
import { linkTo } from '../../../ui/open-path';
import { Page } from '../../../ui/page/Page';
import { Label } from '../../../ui/text/Label';
import { Introduction } from './Introduction';
import { ReviewCard } from './ReviewCard';
import { SendCard } from './SendCard';
import { ToldHere } from './ToldHere';
import { PLACES, useReviews } from './use-reviews';

/** A dietitian, a real person whom the user knows, looks at the week's food and replies. */
export function NutritionDietitianScreen() {
  const ownerId = useAccountId();
  // An account id alone isn't enough: without a configured cloud the user gets the signed-out page
  // too, as there is nowhere to fetch from or send to.
  const isSignedIn = ownerId && api.getApiConfiguration().configured;
  // The key remounts the content when the account changes, so one user's reviewers, requests and
  // half-typed question don't carry over to the next.
  return (
    <Page edges={['left', 'right', 'bottom']}>
      {isSignedIn ? <DietitianContent key={ownerId} ownerId={ownerId} /> : <SignedOut />}
    </Page>
  );
}

/**
 * Introduction gets no reviewers here, since they are fetched only for a signed-in user.
 */
function SignedOut() {
  const { text } = useDisplay();
  return (
    <>
      <Introduction />
      <Section>
        <Label>
          {text(
            'سجّل دخول عشان تبعت ملخص أكلك لأخصائي التغذية بتاعك.',
            'Sign in to send a food summary to your dietitian.',
          )}
        </Label>
        <Button title={text('الحساب', 'Account')} onPress={linkTo('/account')} />
      </Section>
    </>
  );
}

/**
 * Takes the id as a plain string, so the hook inside it can rely on having an owner for each call
 * to the cloud.
 */
function DietitianContent({ ownerId }: { readonly ownerId: string }) {
  const { text } = useDisplay();
  const state = useReviews(ownerId);
  // Reviewers undefined means not known yet, and an empty list means nobody may see the food.
  // Loading rows show only while busy and undefined, so a later refresh keeps the cards on screen.
  // After a failed first load neither card shows, and the notice above offers a refresh.
  const { busy, reviewers, reviews } = state;
  return (
    <>
      <Introduction reviewers={reviewers} />
      <Label>
        {text(
          'اختياري: ابعت ملخص أسبوعك لأخصائي التغذية بتاعك، وهو يرد بملاحظات وتعديلات مش هتتطبّق غير بموافقتك.',
          "Optional: send your week's summary to a dietitian you work with; they reply with notes and changes for you to approve.",
        )}
      </Label>
      <ToldHere place={PLACES.top} state={state} />
      {busy && !reviewers && <Loading rows={2} />}
      {reviewers?.length === 0 && <NoReviewers />}
      {reviewers && reviewers.length > 0 && <SendCard reviewers={reviewers} state={state} />}
      {reviews.length > 0 && <SectionTitle size={19} title={text('طلباتك', 'Your requests')} />}
      {reviews.map((review) => (
        <ReviewCard key={review.id} review={review} state={state} />
      ))}
    </>
  );
}

/**
 * The sharing switch is on another page. Coming back from there brings this screen into focus
 * again, which reloads the reviewers and swaps this section for the send card.
 */
function NoReviewers() {
  const { text } = useDisplay();
  return (
    <Section>
      <Label>
        {text(
          'شغّل مشاركة الأكل من صفحة «مدربك الشخصي»: اكتب كود الأخصائي وشغّل «الأكل»، وارجع هنا.',
          "To share your food log, open “Your trainer”, enter your dietitian's Velmo code and turn on Food. Then come back here.",
        )}
      </Label>
      <Button
        icon="people-outline"
        title={text('شغّل مشاركة الأكل', 'Turn on food sharing')}
        onPress={linkTo('/coach-access')}
      />
    </Section>
  );
}
