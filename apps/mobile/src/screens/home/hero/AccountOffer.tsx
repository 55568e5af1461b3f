import { accountNeeded, PLAN_NEEDED_TEXT } from '../../../domain/training/plans/plan-needed';
import { isAccountOffered } from '../../../domain/workout/own-training';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { useLocaleText } from '../../../ui/guide/use-locale-text';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';

/** What an account is good for, after some of the workouts that were done without one. */
export function AccountOffer() {
  const shown = useLocaleText();
  const isOffered = useAppState(isAccountOffered);
  const { button } = useAppState(accountNeeded);
  if (!isOffered) return null;
  return (
    <Section style={{ gap: 12, padding: 16 }}>
      <Label>{shown(PLAN_NEEDED_TEXT.accountKeeps)}</Label>
      <Button secondary title={shown(button)} onPress={linkTo('/account?new=1')} />
    </Section>
  );
}
