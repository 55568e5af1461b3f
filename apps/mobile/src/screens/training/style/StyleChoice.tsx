/*
 * Draws one training style as a card with two separate targets: a radio button that chooses the
 * style and a link to the settings that go with it. The titles come from `card`, and the picture,
 * the texts and the link's path from `STYLE_DETAILS` under the same id. The card keeps no
 * selection itself; the parent passes `isCurrent` and reacts to `onChoose`.
 */
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { StyleCard } from '../../../domain/training/style/style-cards';
import { STYLE_SHORT, styleAt } from '../../../domain/training/style/training-labels';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { MEDIA_THUMB } from '../../../ui/media/media-tile';
import { linkTo } from '../../../ui/open-path';
import { pressedBySpaceBar } from '../../../ui/space-bar';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { STYLE_DETAILS } from './style-details';

export type StyleChoiceProps = {
  readonly card: StyleCard;
  /**
   * Decides the border, the radio icon and the pill, and takes the press handler away, so choosing
   * the current style again does nothing.
   */
  readonly isCurrent: boolean;
  /**
   * Reports the press only; the card looks the same until the parent passes a new `isCurrent`.
   */
  readonly onChoose: () => void;
};

/** A training style, with the way to its own settings. */
export function StyleChoice({ card, isCurrent, onChoose }: StyleChoiceProps) {
  const { name, text } = useDisplay();
  const { line, muted, primary, surface } = useTheme();
  const details = STYLE_DETAILS[card.id];
  const title = text(card.ar, card.en);
  // Elsewhere the style goes by this word where there is nothing to lift.
  const hasKit = useAppState(({ equipment }) => styleAt(card.id, equipment) === STYLE_SHORT[card.id]);
  // The radio and the link are siblings, not one inside the other, so that a press on the settings
  // doesn't choose the style and screen readers meet two controls. `hasKit` matters only on the
  // current card: when the equipment gives the style another label than its usual short one, the
  // pill adds "Bodyweight".
  return (
    <View
      style={{
        borderWidth: isCurrent ? 2 : 1,
        borderColor: isCurrent ? primary : line,
        borderRadius: radius.lg,
        backgroundColor: surface,
      }}
    >
      <Pressable
        role="radio"
        aria-label={spokenLabel(title, name(details.line))}
        aria-checked={isCurrent}
        onPress={isCurrent ? undefined : onChoose}
        {...pressedBySpaceBar}
        style={({ pressed }) => ({ gap: 12, padding: 16, opacity: pressed && !isCurrent ? 0.8 : 1 })}
      >
        <Row style={{ alignItems: 'flex-start' }}>
          <ExerciseMedia dimmed variant="thumb" exerciseId={details.exerciseId} size={MEDIA_THUMB.card} />
          <View style={{ flex: 1, gap: 2 }}>
            <Row style={{ flexWrap: 'wrap', columnGap: 8, rowGap: 2 }}>
              <Label bold size={18}>
                {title}
              </Label>
              {isCurrent && (
                <QuietPill
                  small
                  tone="success"
                  title={
                    hasKit
                      ? text('أسلوبك دلوقتي', 'Your style now')
                      : text('أسلوبك دلوقتي • وزن الجسم', 'Your style now • Bodyweight')
                  }
                />
              )}
            </Row>
            <Label subtle size={14}>
              {name(details.line)}
            </Label>
          </View>
          <Icon
            name={isCurrent ? 'radio-button-on' : 'radio-button-off'}
            color={isCurrent ? primary : muted}
          />
        </Row>
        <View style={{ gap: 4 }}>
          <Fact title={text('لمين؟', 'Who is it for?')} fact={name(details.whoFor)} />
          <Fact title={text('اللي هيتغيّر:', 'Changes:')} fact={name(details.changes)} />
        </View>
      </Pressable>
      <Pressable
        role="link"
        aria-label={name(details.settingsLabel)}
        onPress={linkTo(details.settings)}
        style={({ pressed }) => ({
          justifyContent: 'center',
          minHeight: 48,
          paddingHorizontal: 16,
          paddingVertical: 8,
          borderTopWidth: 1,
          borderTopColor: line,
          opacity: pressed ? 0.7 : 1,
        })}
      >
        <Row style={{ justifyContent: 'space-between' }}>
          <Label size={15} weight="medium" style={{ flexShrink: 1 }}>
            {name(details.settingsLabel)}
          </Label>
          <Icon mirror name="chevron-forward" size={18} color={muted} />
        </Row>
      </Pressable>
    </View>
  );
}

/**
 * Sets a bold lead-in and its text as one paragraph: the nested label runs inline, so a long fact
 * wraps under the title instead of standing in a column beside it.
 */
function Fact({ title, fact }: { readonly title: string; readonly fact: string }) {
  // The space is part of the string because JSX drops whitespace at the end of a line; without it
  // the title and the fact would run together.
  const leadIn = `${title} `;
  return (
    <Label size={14}>
      <Label bold size={14}>
        {leadIn}
      </Label>
      {fact}
    </Label>
  );
}
