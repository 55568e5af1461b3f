/*
 * Settles the username during setup, or just shows it once it is reserved. The first name feeds
 * the proposal hook, whose result goes both to the choice on the page and to the footer, where a
 * blocked proposal disables Continue.
 */
import { useDisplay } from '../../display/display-context';
import { cleanFirstName } from '../../domain/guide/onboarding/first-name';
import { useAppActions, useAppState } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { ReservedUsername } from '../../ui/username/ReservedUsername';
import { SetupPage, type StepProps } from './SetupPage';
import { UsernameChoice } from './UsernameChoice';
import { useUsernameProposal } from './use-username-proposal';

/** The name by which friends find the user. Who has one already only sees it. */
export function UsernameStep({ setup }: StepProps) {
  const { text } = useDisplay();
  const { current } = useAppActions();
  // Undefined covers a missing identity as well as a username in any other status, and it alone
  // decides whether there is still something to choose.
  const reserved = useAppState(({ identity }) =>
    identity?.usernameStatus === 'reserved' ? identity.usernameDraft : undefined,
  );
  // The name held by this setup comes before the stored one. `||` also passes over a name that is
  // empty after cleaning, which `??` would keep.
  const displayName = cleanFirstName(setup.held.firstName ?? '') || current().identity?.firstName || '';
  const proposal = useUsernameProposal(displayName, reserved === undefined);
  const goOn = () => {
    if (reserved === undefined) proposal.keep();
    setup.next('about');
  };
  return (
    <SetupPage
      setup={setup}
      footer={{
        title: text('نكمل', 'Continue'),
        disabled: reserved === undefined && proposal.isBlocked,
        reason: text('اختار اسم متاح أو دوس «بعدين»', 'Pick an available name or tap Later'),
        onPress: goOn,
      }}
    >
      {reserved === undefined ? (
        <UsernameChoice displayName={displayName} proposal={proposal} />
      ) : (
        <Section style={{ paddingVertical: 6 }}>
          <ReservedUsername username={reserved} />
        </Section>
      )}
    </SetupPage>
  );
}
