import type { LocalizedText } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { leftOfTarget } from '../../domain/nutrition/targets/left-of-target';
import { Ring } from '../charts/Ring';
import { CountingNumber } from '../clock/CountingNumber';
import { Button } from '../controls/Button';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { plainIn } from '../text/plain-number';
import { useFilledText } from '../text/use-filled-text';
import { useTheme } from '../theme/use-theme';
import { MacroBar } from './MacroBar';
import type { Macro } from './macros';

export type MacroGrams = Readonly<Record<Macro, number>>;

type Guessed = { readonly food: string; readonly kcal: number; readonly onPress: () => void };

export type CalorieHeroProps = {
  /** In kcal, as `target`. */
  readonly eaten: number;
  readonly target: number;
  /** Null where nothing is known of one. */
  readonly macros: Readonly<Record<Macro, number | null>>;
  readonly targets: MacroGrams;
  /** The day is another one. */
  readonly isOtherDay?: boolean | undefined;
  /** What is known of all that was eaten. */
  readonly complete: Readonly<Record<Macro | 'energyKcal', boolean>>;
  /** The target is what everybody begins with, so that nobody is measured by it: this leads to one of their own. */
  readonly onSetUp?: (() => void) | undefined;
  /** A professional sets the target: says so, and what can be done all the same. */
  readonly agreed?: LocalizedText | undefined;
  readonly onWhy: () => void;
  /** A portion that was guessed, and by how many kcal that may be wrong; only where it changes the day. */
  readonly guessed?: Guessed | undefined;
  readonly testID?: string | undefined;
};

/**
 * What is left of a day's energy, and how far its macros have come. More than the goal is told as a plain fact, with the
 * ring at rest: a page that scolds isn't opened again.
 */
export function CalorieHero({
  eaten,
  target,
  macros,
  targets,
  isOtherDay = false,
  complete,
  onSetUp,
  agreed,
  onWhy,
  guessed,
  testID,
}: CalorieHeroProps) {
  const { locale, name, text } = useDisplay();
  const goal = Math.round(target);
  const about = complete.energyKcal ? '' : '≈';
  return (
    <View testID={testID} style={{ gap: 16 }}>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'center', gap: 24 }}>
        <EnergyRing eaten={eaten} target={onSetUp ? undefined : target} about={about} />
        <View style={{ gap: 10, minWidth: 100 }}>
          {onSetUp ? (
            <SetUpTarget isAgreed={agreed !== undefined} onPress={onSetUp} />
          ) : (
            <>
              <Fact label={text('أكلت', 'Eaten')} value={`${about}${number(Math.round(eaten), locale)}`} />
              <Fact
                label={isOtherDay ? text('الهدف', 'Target') : text('هدفك النهارده', "Today's target")}
                value={number(goal, locale)}
              />
              <WhyTarget goal={goal} onPress={onWhy} />
            </>
          )}
        </View>
      </Row>
      {onSetUp && agreed && (
        <Label subtle size={14}>
          {name(agreed)}
        </Label>
      )}
      <View style={{ gap: 11 }}>
        {(['proteinG', 'carbG', 'fatG'] as const).map((macro) => (
          <MacroBar
            key={macro}
            macro={macro}
            value={macros[macro]}
            target={onSetUp ? undefined : targets[macro]}
            complete={complete[macro]}
          />
        ))}
        {guessed && <GuessedPortion {...guessed} />}
      </View>
    </View>
  );
}

type EnergyRingProps = {
  readonly eaten: number;
  /** Absent while the user has none. */
  readonly target: number | undefined;
  /** The sign before a number that is only known in part. */
  readonly about: string;
};

function EnergyRing({ eaten, target, about }: EnergyRingProps) {
  const { locale } = useDisplay();
  const { muted, primary } = useTheme();
  const { kcal, label, spoken } = useEnergyTexts(eaten, target);
  const isOver = target !== undefined && leftOfTarget(target, eaten) < 0;
  return (
    <Ring
      size={140}
      stroke={13}
      value={target ? Math.min(eaten, target) / target : 0}
      color={isOver ? muted : primary}
    >
      <View accessible role="img" aria-label={spoken}>
        <CountingNumber
          bold
          center
          size={34}
          // The ring doesn't grow with the phone's font.
          maxFontSizeMultiplier={1.1}
          value={kcal}
          format={(value) => `${about}${number(value, locale)}`}
          style={{ lineHeight: 40 }}
        />
        <Label subtle center size={13} maxFontSizeMultiplier={1.1}>
          {label}
        </Label>
      </View>
    </Ring>
  );
}

/** What is left of the target or over it, or else what was eaten. */
function useEnergyTexts(eaten: number, target: number | undefined) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  if (target === undefined) {
    const kcal = Math.round(eaten);
    const label = text('سعرة أكلتها', 'kcal eaten');
    return { kcal, label, spoken: `${number(kcal, locale)} ${label}` };
  }
  const left = leftOfTarget(target, eaten);
  const kcal = Math.abs(left);
  const told = { kcal: number(kcal, locale), goal: number(target, locale) };
  return left < 0
    ? {
        kcal,
        label: text('سعرة زيادة', 'kcal over'),
        spoken: filled('{kcal} سعرة زيادة عن هدفك ({goal})', '{kcal} kcal over your target of {goal}', told),
      }
    : {
        kcal,
        label: text('سعرة فاضلالك', 'kcal left'),
        spoken: filled('فاضل {kcal} سعرة من {goal}', '{kcal} of {goal} kcal left', told),
      };
}

function Fact({ label, value }: { readonly label: string; readonly value: string }) {
  return (
    <View>
      <Label subtle size={13}>
        {label}
      </Label>
      <Label size={18} weight="semibold">
        {value}
      </Label>
    </View>
  );
}

function WhyTarget({ goal, onPress }: { readonly goal: number; readonly onPress: () => void }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const shown = plainIn(locale, goal);
  return (
    <Pressable
      role="button"
      aria-label={filled('ليه {goal} سعرة؟', 'Why {goal} kcal?', { goal: shown })}
      testID="food.why-target"
      hitSlop={12}
      onPress={onPress}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 24, opacity: pressed ? 0.7 : 1 })}
    >
      <Row style={{ gap: 6 }}>
        <Icon name="help-circle" size={17} />
        <Label size={14} weight="medium">
          {filled('ليه {goal}؟', 'Why {goal}?', { goal: shown })}
        </Label>
      </Row>
    </Pressable>
  );
}

type SetUpTargetProps = { readonly isAgreed: boolean; readonly onPress: () => void };

function SetUpTarget({ isAgreed, onPress }: SetUpTargetProps) {
  const { text } = useDisplay();
  return (
    <Button
      compact
      secondary
      title={
        isAgreed
          ? text('عندي هدف من مختص', 'A doctor set my target')
          : text('احسبلي هدفي', 'Calculate my target')
      }
      testID="food.own-target"
      onPress={onPress}
    />
  );
}

function GuessedPortion({ food, kcal, onPress }: Guessed) {
  const { muted } = useTheme();
  const filled = useFilledText();
  return (
    <Pressable
      role="button"
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={onPress}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 28, opacity: pressed ? 0.7 : 1 })}
    >
      <Row style={{ gap: 8 }}>
        <Icon name="information-circle-outline" size={16} color={muted} />
        <Label subtle size={13} style={{ flex: 1 }}>
          {filled(
            '«{food}» بالتقدير، ممكن تفرق {kcal} سعرة • صحّح الكمية',
            '“{food}” is a guess, and may be {kcal} kcal off • make it exact',
            { food, kcal },
          )}
        </Label>
      </Row>
    </Pressable>
  );
}
