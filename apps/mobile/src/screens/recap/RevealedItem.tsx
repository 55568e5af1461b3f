/*
 * Draws one highlight of a workout, either a new strength rank or a new personal record. The kind
 * of the item picks the component, and both build the same column from the small text pieces at
 * the end: a picture, a line with the exercise, the news in large type, and then a comparison with
 * before where there is one. A link that explains how the number is calculated follows for ranks,
 * and for records that show an estimated max.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { tellsOfMax } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import type { WhyId } from '../../domain/guide/why-catalog';
import { tierLabel } from '../../domain/progress/strength/strength-position';
import type { RevealItem } from '../../domain/workout/result/reveal-items';
import { WhyLink } from '../../ui/guide/WhyLink';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { TierBadge } from '../../ui/strength/TierBadge';
import { Label } from '../../ui/text/Label';
import { useWeight } from '../../ui/use-weight';
import { TROPHY_GOLD } from './gem-color';

/** One highlight: what it is, the news in large letters, and what it comes from. */
export function RevealedItem({ item }: { readonly item: RevealItem }) {
  // Testing kind narrows the item to the shape its component takes. A kind added to RevealItem
  // needs its own case, or nothing would be drawn for it.
  switch (item.kind) {
    case 'tier':
      return <NewTier item={item} />;
    case 'record':
      return <NewRecord item={item} />;
  }
}

function NewTier({ item: { exerciseId, before, after } }: { readonly item: Of<'tier'> }) {
  const { text, name } = useDisplay();
  // Stays empty for a first rank, which leaves out the "Up from" line below. The heading makes the
  // same choice from before.
  const old = before && tierLabel(before, name);
  return (
    <>
      <TierBadge animate position={after} size={96} />
      <About
        what={before ? text('رانك جديد', 'New rank') : text('أول رانك ليك', 'Your first rank')}
        of={exerciseId}
      />
      <News>{tierLabel(after, name)}</News>
      {old && <Detail>{text(`طلعت من ${old}`, `Up from ${old}`)}</Detail>}
      <Why id="strengthRank" label={text('الرانك ده بيتحسب إزاي؟', 'How is this rank calculated?')} />
    </>
  );
}

function NewRecord({ item }: { readonly item: Of<'record'> }) {
  const { locale, text } = useDisplay();
  const weight = useWeight();
  const { exerciseId, kg, reps, e1rmKg, beforeKg, beforeReps, isGainUnknown } = item;
  // Both are estimates of a single rep, not the weight that was lifted. They are used only where
  // no earlier rep count is known.
  const [current, previous] = [weight(e1rmKg), weight(beforeKg)];
  // The same kg goes with both counts, since beforeReps belongs to this weight: 8 reps after 6 at
  // 100 kg reads as 100 kg × 8, was 100 kg × 6.
  const withReps = (count: number) => `${weight(kg)} × ${number(count, locale)}`;
  // The comparison is chosen in order. An earlier rep count wins, even 0, as the test is for
  // undefined; then come the estimates, if tellsOfMax accepts the new one and the gain is known;
  // otherwise the record stands without a comparison.
  return (
    <>
      <Sign icon="trophy" color={TROPHY_GOLD} />
      <About what={text('رقم شخصي جديد', 'New personal record')} of={exerciseId} />
      <News size={40}>{withReps(reps)}</News>
      {beforeReps !== undefined ? (
        <Detail>{text(`كان ${withReps(beforeReps)}`, `Was ${withReps(beforeReps)}`)}</Detail>
      ) : tellsOfMax(e1rmKg) && !isGainUnknown ? (
        <>
          <Detail>
            {text(
              `أقصى وزن متوقع: ${current} • كان ${previous}`,
              `Estimated max: ${current} • was ${previous}`,
            )}
          </Detail>
          <Why id="e1rm" label={text('الرقم ده بيتحسب إزاي؟', 'How is this number calculated?')} />
        </>
      ) : null}
    </>
  );
}

/**
 * Picks the member of the union with this kind, so the props follow RevealItem when its fields
 * change.
 */
type Of<Kind extends RevealItem['kind']> = Extract<RevealItem, { kind: Kind }>;

const Sign = ({ icon, color }: { readonly icon: IconName; readonly color: string }) => (
  <Icon name={icon} size={84} color={color} />
);

function About({ what, of: exerciseId }: { readonly what: string; readonly of: string }) {
  const { name } = useDisplay();
  // An id the catalog doesn't know leaves the heading without a name instead of failing.
  const exercise = exerciseById(exerciseId);
  return (
    <Label subtle center>
      {exercise ? `${what} • ${name(exercise.name)}` : what}
    </Label>
  );
}

/**
 * Takes a plain string, so callers join their text first. A rank uses the default size, a record
 * passes 40.
 */
const News = ({ size = 34, children }: { readonly size?: number; readonly children: string }) => (
  <Label bold center size={size}>
    {children}
  </Label>
);

const Detail = ({ children }: { readonly children: string }) => (
  <Label subtle center size={15}>
    {children}
  </Label>
);

const Why = (link: { readonly id: WhyId; readonly label: string }) => <WhyLink {...link} />;
