import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { firstStepBadgeEarned } from '../../../domain/guide/tour-progress';
import { useAppState } from '../../../store/app-context';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { MenuCard } from '../../../ui/menu/MenuCard';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { linkTo } from '../../../ui/open-path';
import { useAccountNote } from '../../../ui/plan/use-account-note';
import { useFilledText } from '../../../ui/text/use-filled-text';

const GOLD = '#FFC233';

/** Where one compares with others, and what one has earned. */
export function BoardRows() {
  const { locale, name, text } = useDisplay();
  const accountNote = useAccountNote();
  const filled = useFilledText();
  const { achievements } = useEngagement().consistency;
  const hasFirstStep = useAppState(firstStepBadgeEarned);
  const [first, ...others] = achievements;
  const latest = others.reduce(
    (last, one) => (one.earnedAtUtc > (last?.earnedAtUtc ?? '') ? one : last),
    first,
  );
  return (
    <MenuCard>
      <MenuRow
        icon="trophy"
        color={GOLD}
        title={text('ترتيب الالتزام', 'Consistency board')}
        subtitle={[text('اختياري • بعدد أيام التمرين بس', 'Optional • only training days count'), accountNote]
          .filter(Boolean)
          .join(' • ')}
        onPress={linkTo('/leaderboard')}
      />
      <MenuRow
        icon="ribbon"
        title={text('إنجازاتك', 'Your achievements')}
        subtitle={
          latest
            ? filled('{badges} • آخر وسام: «{title}»', '{badges} • latest “{title}”', {
                badges: countMessage('badges', achievements.length + Number(hasFirstStep), locale),
                title: name(latest.title),
              })
            : text('أول تمرين تخلّصه هيجيبلك أول وسام', 'Your first finished workout unlocks the first badge')
        }
        onPress={linkTo('/goals?tab=achievements')}
      />
    </MenuCard>
  );
}
