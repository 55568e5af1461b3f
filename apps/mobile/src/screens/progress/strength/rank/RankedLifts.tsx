/*
 * Lists the lifts that can be ranked, each with its standing or with the step that would unlock
 * it. The rating's status picks the row: rated lifts get a badge, a bar through the division and
 * the set that would reach the next one, while the others get a locked row that leads to where the
 * gap can be filled. Two small helpers at the end turn a rating into the bar's share and colour.
 */
import { countMessage, number, spokenLabel } from '@velmo/localisation';
import { Fragment } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../../display/display-context';
import { exerciseTitle } from '../../../../domain/basics/exercise-names';
import { keypadLoadStep } from '../../../../domain/basics/units/keypad-rules';
import { toKg } from '../../../../domain/basics/units/load-units';
import { tierLabel } from '../../../../domain/progress/strength/strength-position';
import { TIERS } from '../../../../domain/progress/strength/strength-tier-table';
import {
  MAX_RANKED_REPS,
  type RatedLift,
  type StrengthSummary,
  setForNextDivision,
} from '../../../../domain/progress/strength/strength-tiers';
import { useAppState } from '../../../../store/app-context';
import { Divider } from '../../../../ui/controls/Divider';
import { ListRow } from '../../../../ui/controls/ListRow';
import { Pressable } from '../../../../ui/controls/Pressable';
import { ProgressBar } from '../../../../ui/controls/ProgressBar';
import { Section } from '../../../../ui/controls/Section';
import { Icon } from '../../../../ui/icon/Icon';
import { Row } from '../../../../ui/layout/Row';
import { linkTo, openPath } from '../../../../ui/open-path';
import { TierBadge } from '../../../../ui/strength/TierBadge';
import { Label } from '../../../../ui/text/Label';
import { useFilledText } from '../../../../ui/text/use-filled-text';
import { useUnbroken } from '../../../../ui/text/use-unbroken';
import { useTheme } from '../../../../ui/theme/use-theme';
import { useWeight } from '../../../../ui/use-weight';

/** Each lift that is rated, or what it still needs. */
export function RankedLifts({ lifts }: Pick<StrengthSummary, 'lifts'>) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { muted } = useTheme();
  const lock = <Icon name="lock-closed" size={20} color={muted} />;
  // Unsupported lifts go before the rows are numbered, because `place` decides where dividers are
  // drawn. Filtering inside the loop would leave a divider on top whenever the first lift was
  // unsupported.
  const shown = lifts.filter(({ rating }) => rating.status !== 'unsupported');
  // A lift has one status, so just one of the three branches renders for it. A missing bodyweight
  // leads to the weight screen, while a missing set leads to the page of that exercise.
  return (
    <Section style={{ gap: 4, paddingVertical: 12 }}>
      {shown.map(({ id, rating }, place) => (
        <Fragment key={id}>
          {place > 0 && <Divider />}
          {rating.status === 'rated' && <RatedRow exerciseId={id} lift={rating} />}
          {rating.status === 'needsBodyweight' && (
            <ListRow
              leading={lock}
              title={exerciseTitle(id, name)}
              subtitle={text('سجّل وزنك', 'Log your bodyweight')}
              chevron
              onPress={linkTo('/weight')}
            />
          )}
          {rating.status === 'noEligibleSets' && (
            <ListRow
              chevron
              leading={lock}
              title={exerciseTitle(id, name)}
              subtitle={filled(
                'سجّل مجموعة من {reps} أو أقل عشان الرانك يظهر',
                'Log a set of {reps} or fewer to unlock your rank',
                {
                  reps: countMessage('reps', MAX_RANKED_REPS, locale),
                },
              )}
              onPress={() => openPath('/exercise/[id]', { id })}
            />
          )}
        </Fragment>
      ))}
    </Section>
  );
}

/**
 * The bar covers the current division only. With a start of 100 kg, the next division at 110 and
 * an estimated max of 104, the share is 4 / 10 = 0.4; the floor of 0.1 keeps the divisor above
 * zero, and no next division means a full bar. Its colour is that of the goal: from division 1 the
 * next step lies in the tier above, from other divisions in the same tier. Past the last tier the
 * lookup gives `undefined`, so no colour is set.
 */
function RatedRow({ exerciseId, lift }: { readonly exerciseId: string; readonly lift: RatedLift }) {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  const weight = useWeight();
  const unbroken = useUnbroken();
  const { muted } = useTheme();
  const { best, position } = lift;
  const title = exerciseTitle(exerciseId, name);
  const tier = tierLabel(position, name);
  const unit = useAppState((state) => state.unit);
  // Formats the best set and the next one alike, so the user can compare them directly.
  const shown = ({ kg, reps }: { readonly kg: number; readonly reps: number }) =>
    unbroken(`${weight(kg)} × ${number(reps, locale)}`);
  const set = shown(best);
  // The load step is looked up in the user's own unit and then converted, because the lift's
  // figures are in kilograms. The result is null when there is no further division to aim for, and
  // the line below the bar then says so.
  const next = setForNextDivision(lift, toKg(keypadLoadStep('barTotal', unit), unit));
  // The label stands in for the row's contents in a screen reader, which announces for instance
  // "Barbell bench press: Gold I" and not the badge, the tier and the sets piece by piece.
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${title}: ${tier}`)}
      onPress={() => openPath('/exercise/[id]', { id: exerciseId })}
      style={({ pressed }) => ({ paddingVertical: 6, opacity: pressed ? 0.7 : 1 })}
    >
      <Row>
        <TierBadge position={position} size={40} />
        <View style={{ flex: 1, gap: 6 }}>
          <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8, rowGap: 0 }}>
            <Label weight="semibold" style={{ flexShrink: 1 }}>
              {title}
            </Label>
            <Label size={14} weight="semibold">
              {tier}
            </Label>
          </Row>
          <ProgressBar height={5} value={divisionShare(lift)} color={nextColor(lift)} />
          <Label subtle size={12}>
            {next === null
              ? filled('{set} • أعلى رانك', '{set} • top rank', { set })
              : filled('{set} • الرانك الجاي: {next}', '{set} • next rank: {next}', {
                  set,
                  next: shown(next),
                })}
          </Label>
        </View>
        <Icon mirror name="chevron-forward" size={18} color={muted} />
      </Row>
    </Pressable>
  );
}

/** How much of the way through its division the lift has come; `ProgressBar` keeps it between 0 and 1. */
const divisionShare = ({ e1rmKg, nextE1rmKg, divisionStartE1rmKg: from }: RatedLift): number =>
  nextE1rmKg === null ? 1 : (e1rmKg - from) / Math.max(0.1, nextE1rmKg - from);

/** That of the tier to which the next division belongs. */
const nextColor = ({ position: { tier, division } }: RatedLift): string | undefined =>
  TIERS[division === 1 ? tier + 1 : tier]?.color;
