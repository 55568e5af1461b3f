/*
 * Shows the extras as an accordion between the choice of a preset and the strip of the week.
 * useMixControls supplies values and setters, useMixRows turns them into rows with ready-made
 * bodies, and the component here adds the frame and remembers which row is open. A change made in
 * a body goes to the store and comes back through the profile, which renews the row's value and
 * the strip.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Section } from '../controls/Section';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { MixPresetBody } from './MixPresetBody';
import { MixRow } from './MixRow';
import { useMixControls } from './use-mix-controls';
import { useMixRows } from './use-mix-rows';
import { WeekStrip, type WeekStripProps } from './WeekStrip';

/**
 * The weekdays are passed on to WeekStrip alone; the rows go by the stored profile.
 */
export type TrainingMixRowsProps = WeekStripProps & {
  /** Where the changes are made, for statistics. */
  readonly source?: string | undefined;
};

/** The extras around lifting as a list, one of which is open at a time, and the week that they make. */
export function TrainingMixRows({ source = 'extras', weekdays }: TrainingMixRowsProps) {
  const { text } = useDisplay();
  const { line, surface } = useTheme();
  const k = useMixControls(source);
  const rows = useMixRows(k);
  // Holds one id at most, so opening a row closes the one before. With 'warmup' open, a press on
  // 'cardio' sets 'cardio', and a second press on it sets undefined, which closes the list.
  const [openId, setOpenId] = useState<string>();
  return (
    <>
      <Section>
        <MixPresetBody k={k} />
      </Section>
      <View
        style={{
          paddingHorizontal: 16,
          paddingVertical: 4,
          borderRadius: radius.lg,
          backgroundColor: surface,
        }}
      >
        {rows.map(({ id, body, ...row }, index) => (
          <View key={id} style={index > 0 && { borderTopWidth: 1, borderTopColor: line }}>
            <MixRow
              {...row}
              testID={`extras.mix.${id}`}
              open={id === openId}
              onToggle={() => setOpenId(id === openId ? undefined : id)}
            >
              {body}
            </MixRow>
          </View>
        ))}
      </View>
      <Section>
        <Label weight="semibold" role="heading">
          {text('أسبوعك', 'Your week')}
        </Label>
        <WeekStrip weekdays={weekdays} />
      </Section>
    </>
  );
}
