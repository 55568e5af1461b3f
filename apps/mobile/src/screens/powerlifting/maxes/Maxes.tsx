import { spokenLabel } from '@velmo/localisation';
import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { TextLink } from '../../../ui/controls/TextLink';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { MEDIA_THUMB } from '../../../ui/media/media-tile';
import { Label } from '../../../ui/text/Label';
import { ESTIMATE_SOURCES, LIFT_NAMES, LIFTS } from '../lift-texts';
import { useLoadText } from '../use-load-text';
import type { Powerlifter } from '../use-powerlifting';
import { TypedMaxes } from './TypedMaxes';

const TONES = { tested: 'accent', user: 'accent', history: 'success', none: 'muted' } as const;

/** The estimated max of each lift, from which the working loads come. */
export function Maxes({ lifter }: { readonly lifter: Powerlifter }) {
  const { largeMode, name, rtl, text } = useDisplay();
  const loadText = useLoadText();
  const [isTyping, setIsTyping] = useState(false);
  const { estimates, resolved } = lifter.overview;
  // Large words need a line for each lift.
  const Lifts = largeMode ? View : Row;
  const tile: ViewStyle = largeMode
    ? { flexDirection: rtl ? 'row-reverse' : 'row', flexWrap: 'wrap' }
    : { flex: 1, gap: 6 };
  return (
    <View style={{ gap: 12 }}>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <SectionTitle size={20} title={text('الماكس بتاعك', 'Your maxes')} />
        <WhyLink id="e1rm" label={text('الرقم ده جاي منين؟', "Where's this from?")} />
      </Row>
      <Lifts style={{ alignItems: 'stretch', gap: 8 }}>
        {LIFTS.map((lift) => {
          const { e1rmKg, source } = estimates[lift];
          const load = e1rmKg === undefined ? undefined : loadText(e1rmKg);
          const from = name(ESTIMATE_SOURCES[source]);
          const title = name(LIFT_NAMES[lift]);
          return (
            <Section
              key={lift}
              accessible
              aria-label={spokenLabel(`${title} ${load ?? text('لسه مفيش', 'not yet')}`, from)}
              style={{ alignItems: 'center', padding: 10, ...tile }}
            >
              <ExerciseMedia
                thumbnail
                dimmed
                exerciseId={resolved.competitionIds[lift]}
                size={MEDIA_THUMB.card}
              />
              <Label subtle center size={13}>
                {title}
              </Label>
              <Label bold center size={18} numberOfLines={1} adjustsFontSizeToFit>
                {load ?? '—'}
              </Label>
              <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' }}>
                <QuietPill small tone={TONES[source]} title={from} />
              </View>
            </Section>
          );
        })}
      </Lifts>
      <Label subtle size={13}>
        {text(
          'ده أقصى وزن متوقع لعدّة واحدة، محسوب من مجموعات ٣–٨ عدّات، فمش لازم تختبره. أوزان تمرينك نسبة منه. اللي تكتبه بنفسك بنمشي عليه ٤ أسابيع، وبعدها نرجع نحسبه من مجموعاتك.',
          "This is your estimated max: the most you could lift once. It comes from sets of 3–8 reps, so you don't need to test it. Your working weights are a percentage of it. If you enter a max yourself, we use it for 4 weeks, then estimate it from your sets again.",
        )}
      </Label>
      <TextLink
        atStart
        role="button"
        icon={isTyping ? 'chevron-up' : 'create-outline'}
        title={isTyping ? text('اقفل', 'Close') : text('اكتب الماكس بنفسك', 'Type your max yourself')}
        expanded={isTyping}
        onPress={() => setIsTyping(!isTyping)}
      />
      <TypedMaxes lifter={lifter} isOpen={isTyping} onDone={() => setIsTyping(false)} />
    </View>
  );
}
