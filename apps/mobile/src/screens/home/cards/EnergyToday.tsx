/*
 * Asks for today's energy with a row of radio buttons and shows, below them, the reasons of
 * today's workout that come from that answer. Choices writes a press to the app's state and reads
 * the chosen level back from there, so it keeps no copy of its own. The reasons arrive from the
 * caller as a prop; nothing here works them out. A last row links to the page for sleep and
 * soreness.
 */
import type { ReasonToken } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { chosenAnswers, withAnswer } from '../../../domain/person/health/check-in';
import { ENERGY_QUESTION } from '../../../domain/person/health/energy-question';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { pressedBySpaceBar } from '../../../ui/space-bar';
import { trackControl } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { reasonLines } from '../../../ui/text/reason-lines';
import { useTheme } from '../../../ui/theme/use-theme';

/**
 * The time by which Choices looks up the current answer; it isn't the time an answer is saved
 * with.
 */
type EnergyTodayProps = {
  readonly now: string;
  /** Why today's workout is as it is. */
  readonly reasons: readonly ReasonToken[];
};

/** Asks how the user feels, for today's plan, and tells what came of it. */
export function EnergyToday({ now, reasons }: EnergyTodayProps) {
  const { name, text } = useDisplay();
  const { primary } = useTheme();
  return (
    <>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 0 }}>
        <Label bold size={17}>
          {name(ENERGY_QUESTION.title)}
        </Label>
        <WhyLink id="energy" label={text('ليه بنسأل؟', 'Why do we ask?')} />
      </Row>
      <Choices now={now} />
      {reasonLines(reasons.filter(isForEnergy), text).map((line) => (
        <Label key={line} size={14} aria-live="polite">
          {line}
        </Label>
      ))}
      <Pressable
        role="button"
        aria-label={text('سجّل نومك وتكسير عضلاتك', 'Log your sleep and soreness')}
        onPress={linkTo('/recovery')}
        style={({ pressed }) => ({
          justifyContent: 'center',
          minHeight: 44,
          opacity: pressed ? 0.7 : 1,
        })}
      >
        <Row style={{ justifyContent: 'space-between' }}>
          <Label size={15}>{text('نومك وتكسير عضلاتك', 'Sleep and muscle soreness')}</Label>
          <Label size={15} weight="semibold" color={primary}>
            {text('سجّل', 'Log')}
          </Label>
        </Row>
      </Pressable>
    </>
  );
}

/**
 * The list holds reasons of other kinds too. Just these two codes pass, so a workout with neither
 * shows no line under the choices.
 */
const isForEnergy = ({ code }: ReasonToken): boolean =>
  code === 'LOW_ENERGY_EXTRA_RESERVE' || code === 'PL_LOW_ENERGY_DAY';

/**
 * Behaves as a radio group: at most one level equals the chosen one, and with no answer yet none
 * is marked.
 */
function Choices({ now }: { readonly now: string }) {
  const { text } = useDisplay();
  const theme = useTheme();
  const { update } = useAppActions();
  // Read by the passed time, so an answer is shown as long as chosenAnswers counts it for that
  // time.
  const chosen = useAppState((state) => chosenAnswers(state, now).energy);
  return (
    <Row role="radiogroup" style={{ alignItems: 'stretch', gap: 8 }}>
      {ENERGY_QUESTION.answers.map(({ value: level, ar, en, icon }) => {
        // Besides colour, the choice is told by bold text and aria-checked, so it doesn't hang on
        // colour alone.
        const isChosen = level === chosen;
        const press = () => {
          // The level is part of the tracked name, so each answer is counted apart. This comes
          // before the save and doesn't depend on it.
          trackControl(`home_energy_${level}`);
          // The moment of the press is taken afresh, as the time in the props may be older by
          // then. Only the energy is handed over, and withAnswer works on the state that update
          // passes in, not on one captured at render.
          isSaved(update((state) => withAnswer(state, { energy: level }, new Date().toISOString())));
        };
        return (
          <Pressable
            key={level}
            role="radio"
            aria-label={text(ar, en)}
            aria-checked={isChosen}
            testID={`home.energy.${level}`}
            {...pressedBySpaceBar}
            onPress={press}
            style={({ pressed }) => ({
              flex: 1,
              alignItems: 'center',
              justifyContent: 'center',
              gap: 2,
              minHeight: 52,
              padding: 6,
              borderRadius: 16,
              borderWidth: 2,
              borderColor: isChosen ? theme.primary : theme.line,
              backgroundColor: isChosen ? theme.soft : theme.surface2,
              opacity: pressed ? 0.8 : 1,
            })}
          >
            <Icon name={icon} size={18} color={isChosen ? theme.primary : theme.ink} />
            <Label bold={isChosen} size={14} color={isChosen ? theme.primary : theme.ink}>
              {text(ar, en)}
            </Label>
          </Pressable>
        );
      })}
    </Row>
  );
}
