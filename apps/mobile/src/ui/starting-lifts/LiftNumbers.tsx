/*
 * Draws the part of the sheet where the weight, its unit and the reps of one lift are entered. It
 * keeps no state: the numbers come from the draft, and a change goes up as a partial draft through
 * onType or onAnswer, after which the parent renders it anew. The exercise in the draft decides
 * the convention by which its weight is counted, and that convention picks both the caption over
 * the weight and the hint under the cards. Two cards share one frame, and the unit choice sits in
 * the corner of the first.
 */
import type { ChooseText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { type StartingLiftConvention, startingLiftVariation } from '@velmo/training-engine';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { unitWord } from '../../domain/basics/units/load-units';
import type { LiftDraft } from '../../domain/guide/onboarding/lift-draft';
import { loadKindOf } from '../../domain/training/exercises/how-to-log';
import { LOAD_WORDS } from '../../domain/training/exercises/load-words';
import { IconButton } from '../controls/IconButton';
import { Pressable } from '../controls/Pressable';
import { Section } from '../controls/Section';
import { Row } from '../layout/Row';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { WeightInput } from './WeightInput';

export type LiftNumbersProps = {
  readonly draft: LiftDraft;
  /**
   * For keystrokes in the weight field. The parent must leave the keyboard open here, or typing
   * would stop after one digit.
   */
  readonly onType: (changes: Partial<LiftDraft>) => void;
  /**
   * For taps on the unit and the reps. StartingLiftSheet merges these into the draft like typed
   * text, but also dismisses the keyboard.
   */
  readonly onAnswer: (changes: Partial<LiftDraft>) => void;
};

/**
 * The add button is disabled from here on and the remove button at 1, so taps in steps of one
 * can't lead out of 1 to 30.
 */
const MOST_REPS = 30;
/** More of them say less about strength. */
const MOST_PRECISE_REPS = 12;

/** The weight and the reps, side by side, and how the weight is counted. */
export function LiftNumbers({ draft, onType, onAnswer }: LiftNumbersProps) {
  const { locale, name, text } = useDisplay();
  const { exerciseId, typed, unit, reps } = draft;
  // An exercise that isn't among the starting lift variations is treated as a bar lift, so a
  // caption and a hint can be shown for it too.
  const convention = startingLiftVariation(exerciseId)?.variation.convention ?? 'bar';
  const lift = exerciseById(exerciseId);
  // Takes precedence over the convention's hint below: where the catalog counts all plates, the
  // bar hint would describe the wrong sum. An exercise that the catalog doesn't know keeps the
  // convention's hint.
  const countsAllPlates = lift !== undefined && loadKindOf(lift) === 'allPlates';
  // The note on precision appears from 13 reps: at 12 the comparison is still false. It only
  // informs, as the reps can be raised further up to the limit.
  return (
    <>
      <Row style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 10 }}>
        <NumberCard
          caption={weightCaption(convention, text)}
          corner={<UnitChoice unit={unit} onPick={(next) => onAnswer({ unit: next })} />}
        >
          <WeightInput value={typed} unit={unit} onChange={(next) => onType({ typed: next })} />
        </NumberCard>
        <NumberCard caption={text('العدّات', 'Reps')}>
          <Row style={{ justifyContent: 'space-between', gap: 4 }}>
            <IconButton
              everyTap
              filled
              name="remove"
              label={text('نقّص عدّة', 'One rep less')}
              disabled={reps <= 1}
              onPress={() => onAnswer({ reps: reps - 1 })}
            />
            <Label bold center size={34} aria-live="polite">
              {number(reps, locale)}
            </Label>
            <IconButton
              everyTap
              filled
              name="add"
              label={text('زوّد عدّة', 'One more rep')}
              disabled={reps >= MOST_REPS}
              onPress={() => onAnswer({ reps: reps + 1 })}
            />
          </Row>
        </NumberCard>
      </Row>
      <Label subtle size={13}>
        {countsAllPlates ? name(LOAD_WORDS.allPlates.tip) : weightHint(convention, unit, text)}
      </Label>
      {reps > MOST_PRECISE_REPS && (
        <Label size={13}>
          {text('فوق ١٢ عدّة، دقة التقدير بتقل.', 'More than 12 reps makes the estimate less precise.')}
        </Label>
      )}
    </>
  );
}

type NumberCardProps = {
  readonly caption: string;
  /**
   * Only the weight card fills it. The header row has a minimum height of 32 either way, so that
   * the short captions of both cards line up.
   */
  readonly corner?: ReactNode;
  readonly children: ReactNode;
};

/**
 * Each card asks for 150 and grows. With the gap of 10, two of them need about 310 in width; on
 * less, the row wraps and each takes a full line.
 */
const NumberCard = ({ caption, corner, children }: NumberCardProps) => (
  <Section tone="raised" style={{ flexBasis: 150, flexGrow: 1, gap: 4, padding: 12 }}>
    <Row style={{ justifyContent: 'space-between', gap: 4, minHeight: 32 }}>
      <Label subtle size={13} style={{ flexShrink: 1 }}>
        {caption}
      </Label>
      {corner}
    </Row>
    <View style={{ flex: 1, justifyContent: 'center' }}>{children}</View>
  </Section>
);

/**
 * Taken from the draft, so that the choice can't offer a unit that a draft is unable to hold.
 */
type Unit = LiftDraft['unit'];

/** The typed number stays: it is read in the other unit. */
function UnitChoice({ unit, onPick }: { readonly unit: Unit; readonly onPick: (unit: Unit) => void }) {
  // The direction decides where the touch area may grow sideways. From left to right, the first
  // option grows by 8 to the left and the second to the right; from right to left it is the other
  // way round. So each grows at its outer edge, and the areas of the two don't overlap in the
  // middle.
  const { rtl, text } = useDisplay();
  const { muted, primary } = useTheme();
  return (
    <Row role="radiogroup" aria-label={text('الوحدة', 'Unit')} style={{ gap: 0 }}>
      {UNITS.map((one, place) => (
        <Pressable
          key={one}
          role="radio"
          aria-label={unitWord(one, text)}
          aria-checked={one === unit}
          hitSlop={{ top: 8, bottom: 8, [(place === 0) === rtl ? 'right' : 'left']: 8 }}
          onPress={() => onPick(one)}
          {...pressedBySpaceBar}
          style={({ pressed }) => ({
            alignItems: 'center',
            justifyContent: 'center',
            minWidth: 36,
            minHeight: 32,
            opacity: pressed ? 0.6 : 1,
          })}
        >
          <Label size={14} weight={one === unit ? 'bold' : 'regular'} color={one === unit ? primary : muted}>
            {unitWord(one, text)}
          </Label>
        </Pressable>
      ))}
    </Row>
  );
}

/**
 * In the order shown. The touch areas above rely on there being two: a third option would have a
 * neighbour on the side where its area grows.
 */
const UNITS = ['kg', 'lb'] as const;

/**
 * Only added and assisted weight get a caption of their own, since there the number isn't the load
 * that is lifted. The finer differences, such as one side or one dumbbell, are left to weightHint.
 */
function weightCaption(convention: StartingLiftConvention, text: ChooseText): string {
  if (convention === 'added') return text('الوزن الإضافي', 'Added weight');
  return convention === 'assist' ? text('وزن المساعدة', 'Assistance weight') : text('الوزن', 'Weight');
}

/**
 * Says what to include in the number, as the same set gives different numbers by convention: a bar
 * of 20 kg with 20 kg on each side is entered as 60 under 'bar', but as 20 under 'perSide'.
 */
function weightHint(convention: StartingLiftConvention, unit: Unit, text: ChooseText): string {
  // There is no default on purpose of the types: with strict null checks, a convention added to
  // the union without a case here fails to compile.
  switch (convention) {
    case 'bar':
      // The one hint that depends on the unit, because it quotes the weight of a standard bar.
      return unit === 'lb'
        ? text('البار والطارات (البار العادي ٤٥ رطل).', 'Bar + plates (a standard bar is 45 lb).')
        : text(
            'الوزن كله: البار والطارات. البار العادي ٢٠ كجم، ومع ٢٠ في كل ناحية يبقى ٦٠.',
            "Bar + plates. A standard bar is 20 kg; with 20 kg on each side, that's 60 kg.",
          );
    case 'smith':
      return text(
        'وزن الطارات وبار السميث مع بعض. وزن البار مش معروف؟ اكتب الطارات بس.',
        "Plates + the Smith bar (if you don't know its weight, enter the plates only).",
      );
    case 'dumbbell':
      return text('وزن دمبل واحد.', 'The weight of one dumbbell.');
    case 'machine':
      return text(
        'الرقم اللي على الجهاز (بيختلف من جيم للتاني).',
        'The number on the machine (it differs between gyms).',
      );
    case 'perSide':
      return text('وزن الطارات اللي في ناحية واحدة.', 'The weight of the plates on one side.');
    case 'added':
      return text('الوزن اللي في الحزام (٠ لو مفيش).', 'Added weight on a belt (0 if none).');
    case 'assist':
      return text('وزن المساعدة اللي على الجهاز.', 'The weight you set on the machine to help you.');
  }
}
