/*
 * Decides whether and how to invite the user to take physique photos. PhysiqueCard stops minors
 * first; Card then turns the nudge into a title and look, while useLine writes the line below from
 * the same nudge and the latest assessed check. Without a reason to act, the invitation is a quiet
 * one, or nothing at all when onlyNudge is set.
 */
import { muscleText } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { isMinor } from '../../../domain/person/body/age';
import { latestAssessed } from '../../../domain/progress/physique/physique-checks';
import { gainLine } from '../../../domain/progress/physique/physique-notice-texts';
import type { PhysiqueNudge } from '../../../domain/progress/physique/physique-nudge';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import { useAppState } from '../../../store/app-context';
import { PhysiqueLink } from '../../../ui/body/PhysiqueLink';
import { usePhysiqueNudge } from '../../../ui/body/use-physique-nudge';
import { useFilledText } from '../../../ui/text/use-filled-text';

export type PhysiqueCardProps = {
  /** It shows only when there is a reason to take photos now. */
  readonly onlyNudge?: boolean | undefined;
};

/** The way to photos of the body that AI looks at, and why they are worth taking today. Nobody under age is asked for any. */
export function PhysiqueCard(props: PhysiqueCardProps) {
  const isUnderAge = useAppState((state) => isMinor(state, new Date().toISOString()));
  // The age check sits outside Card, so for a minor none of its hooks run and no nudge is worked
  // out, whatever checks are stored.
  return isUnderAge ? null : <Card {...props} />;
}

function Card({ onlyNudge = false }: PhysiqueCardProps) {
  const { text } = useDisplay();
  const checks = useAppState((state) => state.physiqueChecks);
  const nudge = usePhysiqueNudge();
  // Called before the switch because it uses hooks, which must run in the same order on each
  // render, even when the card ends up showing nothing.
  const line = useLine(nudge, latestAssessed(checks));
  // A missing nudge matches no case and lands in the default, just like one of kind ok.
  switch (nudge?.kind) {
    case 'strength':
      return (
        <PhysiqueLink
          raised
          growth
          title={
            nudge.anchor === 'first'
              ? text('قوتك زادت. جه وقت أول صور متابعة', "You've got stronger: time for your first photos")
              : text('قوتك زادت. جه وقت صور المتابعة', "You've got stronger: time for progress photos")
          }
          line={line}
          from="progress"
        />
      );
    case 'due':
      return (
        <PhysiqueLink
          raised
          title={text('جه ميعاد صور المتابعة', 'Physique check-in due')}
          line={line}
          from="progress"
        />
      );
    default:
      if (onlyNudge) return null;
      return (
        <PhysiqueLink
          title={text('صور المتابعة مع الـAI (اختياري)', 'Physique check-in with AI (optional)')}
          line={line}
          from="progress"
        />
      );
  }
}

function useLine(nudge: PhysiqueNudge | null, latest: PhysiqueCheckRecord | null): string {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  // Names the first gain in the list and no other; with an empty list the line is empty, though
  // the title still says the user got stronger.
  if (nudge?.kind === 'strength') {
    const [best] = nudge.gains;
    return best ? name(gainLine(best)) : '';
  }
  // Covers a due check as well as no nudge at all. Past this point the nudge is of kind ok, which
  // is what gives it daysLeft.
  if (nudge?.kind !== 'ok') {
    return text(
      '٣ صور كل كام أسبوع، وبموافقتك الـAI يقولك أنهي عضلة محتاجة شغل',
      '3 photos every few weeks; with your OK, AI points out muscles that need work',
    );
  }
  const days = countMessage('days', nudge.daysLeft, locale);
  // No assessed check is treated like one that found nothing behind: the line then tells just the
  // time left.
  const lagging = latest?.result.lagging ?? [];
  if (lagging.length === 0) return filled('المتابعة بعد {days}', 'Next check-in in {days}', { days });
  // The separator is translated too, since Arabic has its own comma. With calves behind and 25
  // days left, the line reads "Needs work: Calves • 25 days until the next check-in".
  const muscles = lagging.map(({ muscle }) => name(muscleText(muscle))).join(text('، ', ', '));
  return filled(
    'محتاجة تمرين أكتر: {muscles} • المتابعة الجاية بعد {days}',
    'Needs work: {muscles} • {days} until the next check-in',
    {
      muscles,
      days,
    },
  );
}
