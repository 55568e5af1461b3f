/*
 * Draws the picture of a finished workout, as a tall story or a square, from given facts and a set
 * of switches for what may be seen. The switches in the app state are merged with the caller's,
 * the card's width is measured, and both go down to the content, which fits its headline and motto
 * to the room there. Hiding weights takes out the record and the lifted volume together. The
 * content reads a display context in which large text is off, so it has to stay inside that
 * provider.
 */
import { type AppLocale, clamp } from '@velmo/contracts';
import { countMessage, englishNoun, number, spokenLabel } from '@velmo/localisation';
import { type ReactNode, type Ref, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DisplayContext, useDisplay } from '../../display/display-context';
import { fromKg, unitWord } from '../../domain/basics/units/load-units';
import {
  defaultShareOptions,
  type ShareCardFacts,
  type ShareCardOptions,
  type ShareFormat,
} from '../../domain/workout/result/share-card';
import { useAppState } from '../../store/app-context';
import { MuscleMap } from '../../ui/body-map/MuscleMap';
import { LitMascot } from '../../ui/coach/LitMascot';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { lineWidth } from '../../ui/text/line-width';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';
import { VelmoWordmark } from '../../ui/theme/VelmoWordmark';
import { useWeight } from '../../ui/use-weight';

export type WorkoutShareCardProps = ShareCardFacts & {
  /**
   * Lands on the outermost View. That one sets collapsable to false, so Android keeps a native
   * view behind the ref instead of flattening it away.
   */
  readonly ref?: Ref<View> | undefined;
  readonly title: string;
  /** Null where nobody knows. */
  readonly minutes: number | null;
  readonly sets: number;
  readonly exercises: number;
  readonly locale: AppLocale;
  readonly username?: string | undefined;
  readonly format: ShareFormat;
  readonly options?: Partial<ShareCardOptions> | undefined;
};

/** The picture of a workout that friends get. What is shown here is what is sent. */
export function WorkoutShareCard({ ref, options, ...card }: WorkoutShareCardProps) {
  const { title, minutes, sets, locale, username, format } = card;
  const { line, ink, surface } = useTheme();
  // Later spreads win: a switch the caller passes overrides the stored one, and those left out
  // keep the value from the state.
  const shown = { ...useAppState(defaultShareOptions), ...options };
  // The first render assumes the full width. onLayout then puts in the measured one, so on a
  // narrower screen the text sizes are worked out again.
  const [width, setWidth] = useState(WIDEST);
  // Needs both the switch and a username that isn't empty; otherwise the wordmark stands alone in
  // its row.
  const handle = shown.username && username ? `@${username}` : undefined;
  // The bullet belongs to the duration, so unknown minutes leave "1 set" and no stray separator in
  // front. A duration of 0 is known and still shown.
  const duration = minutes === null ? '' : `${countMessage('minutes', minutes, locale)} • `;
  const facts = `${duration}${countMessage('sets', sets, locale)}`;
  return (
    <View
      ref={ref}
      collapsable={false}
      testID="workout-share-card"
      accessible
      role="img"
      aria-label={spokenLabel(`${title}: ${facts}`)}
      onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}
      style={[
        styles.card,
        format === 'story' ? styles.story : styles.square,
        { borderColor: line, backgroundColor: surface },
      ]}
    >
      <AtOneSize>
        <Row style={{ justifyContent: 'space-between' }}>
          <VelmoWordmark height={30} ink={ink} />
          {handle && (
            <Label subtle literal size={13} numberOfLines={1} style={{ flexShrink: 1 }}>
              {handle}
            </Label>
          )}
        </Row>
        <Content {...card} shown={shown} room={width - 2 * INSET} />
      </AtOneSize>
    </View>
  );
}

/**
 * Serves as the card's maximum width and as the guess before it is measured. The two have to
 * agree, or the first text sizes are made for a card that can't exist.
 */
const WIDEST = 360;
/**
 * Used for the padding and, twice, in the sum for the room: 360 - 2 * 16 leaves 328 for a line of
 * text. The mascot in a square also leans on it to get past the padding.
 */
const INSET = 16;

type ContentProps = Omit<WorkoutShareCardProps, 'ref' | 'options'> & {
  readonly shown: ShareCardOptions;
  /** Between the card's edges. */
  readonly room: number;
};

/**
 * A component of its own so that its hooks run below AtOneSize. Called in WorkoutShareCard, the
 * same hooks would still see the user's large text.
 */
function Content({ shown, room, ...card }: ContentProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const weight = useWeight();
  const unit = useAppState((state) => state.unit);
  const { title, minutes, sets, exercises, locale, volumeKg, muscles, format } = card;
  const isStory = format === 'story';
  // One switch governs both figures. With it off, a square falls back to the plain headline, a
  // story loses its tag, and the third box counts exercises instead of weight.
  const pr = shown.weights ? card.pr : undefined;
  // Undefined is what brings up the exercise count. A volume of 0 is still a volume and is shown
  // as weight.
  const volume = shown.weights ? volumeKg : undefined;
  // The figures and their unit stay on one line.
  const record = pr && `${weight(pr.kg)} × ${number(pr.reps, locale)}`.replaceAll(' ', '\u00A0');
  const newRecord = text('رقم شخصي جديد', 'New personal record');
  // A record changes the layout by format: in a square it takes over the head, in a story it
  // becomes a tag below the figures. The middle view stays even without a muscle map, because its
  // flex takes up the spare height and keeps the foot at the bottom.
  return (
    <>
      {pr && !isStory ? (
        <RecordHead
          heading={newRecord}
          exercise={pr.exerciseName}
          load={record ?? ''}
          title={title}
          room={room}
        />
      ) : (
        <Headline room={room}>{title}</Headline>
      )}
      <Row style={{ alignItems: 'stretch', gap: 8 }}>
        {minutes !== null && (
          <Stat value={number(minutes, locale)} label={text('المدة (د)', englishNoun('minutes', minutes))} />
        )}
        <Stat value={number(sets, locale)} label={text('المجموعات', englishNoun('sets', sets))} />
        {volume === undefined ? (
          <Stat
            value={number(exercises, locale)}
            label={text('التمارين', englishNoun('exercises', exercises))}
          />
        ) : (
          <Stat
            value={number(Math.round(fromKg(volume, unit)), locale)}
            label={filled('رفعت ({unit})', 'Lifted ({unit})', { unit: unitWord(unit, text) })}
          />
        )}
      </Row>
      {pr && isStory && <RecordTag title={`${newRecord} • ${pr.exerciseName} ${record}`} />}
      <View style={styles.middle}>
        {isStory && shown.bodyMap && muscles && (
          <MuscleMap
            compact
            activation
            height={150}
            showChips={false}
            showCaption={false}
            selected={muscles.primary}
            secondary={muscles.secondary}
            legend={{
              primary: text('عضلات أساسية', 'Main muscles'),
              secondary: text('عضلات مساعدة', 'Supporting muscles'),
            }}
          />
        )}
      </View>
      <Foot hasKivo={shown.kivo} isStory={isStory} room={room} />
    </>
  );
}

/** A long name of an exercise takes a second line: the figure at its end mustn't be cut. */
function RecordTag({ title }: { readonly title: string }) {
  const { accent, onAccent } = useTheme();
  return (
    <Row>
      <View style={[styles.tag, { backgroundColor: accent }]}>
        <Label bold size={13} color={onAccent}>
          {title}
        </Label>
      </View>
    </Row>
  );
}

type RecordHeadProps = {
  readonly heading: string;
  readonly exercise: string;
  /**
   * Not empty when drawn: the record text exists whenever there is a record, and the fallback to
   * '' only satisfies the type.
   */
  readonly load: string;
  readonly title: string;
  readonly room: number;
};

/**
 * The exercise gets the headline here, so the workout's title moves to one small line at the end,
 * which is cut if too long.
 */
function RecordHead({ heading, exercise, load, title, room }: RecordHeadProps) {
  const { primary } = useTheme();
  return (
    <View>
      <Label bold size={14} color={primary}>
        {heading}
      </Label>
      <Headline room={room}>{exercise}</Headline>
      <Label bold size={34} style={{ lineHeight: 42 }}>
        {load}
      </Label>
      <Label subtle size={13} numberOfLines={1}>
        {title}
      </Label>
    </View>
  );
}

/**
 * Sized between 17 and 26. With a room of 328, a title 410 wide at 26 gives 26 * 328 / 410 = 20.8,
 * so 20. One 600 wide would need 14, is held at 17 and wraps to a second line.
 */
const Headline = ({ room, children }: { readonly room: number; readonly children: string }) => (
  <Label bold size={fittingSize(children, 26, 17, room)} numberOfLines={2}>
    {children}
  </Label>
);

/** As large as one line allows. Only what would be too small then takes two. */
const fittingSize = (text: string, largest: number, smallest: number, room: number): number =>
  clamp(Math.floor((largest * room) / lineWidth(text, largest)), smallest, largest);

/**
 * The boxes share the row equally, so a long figure shrinks to fit its box while a long label is
 * cut.
 */
function Stat({ value, label }: { readonly value: string; readonly label: string }) {
  const { surface2 } = useTheme();
  return (
    <View style={[styles.stat, { backgroundColor: surface2 }]}>
      <Label bold center size={22} numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Label>
      <Label subtle center size={12} numberOfLines={1}>
        {label}
      </Label>
    </View>
  );
}

type FootProps = { readonly hasKivo: boolean; readonly isStory: boolean; readonly room: number };

function Foot({ hasKivo, isStory, room }: FootProps) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  const motto = text('يلا على خطوتك الجاية.', 'Make your next move.');
  // The motto gives up the mascot's width and a gap of 12: 328 - 108 leaves 220. Without the
  // mascot it has the whole room.
  const besideKivo = room - (hasKivo ? KIVO + 12 : 0);
  return (
    <Row style={{ alignItems: 'flex-end', justifyContent: 'space-between' }}>
      <View style={{ flexShrink: 1 }}>
        <Label bold size={fittingSize(motto, 18, 14, besideKivo)} color={primary}>
          {motto}
        </Label>
        <Label subtle size={12}>
          {text('اتسجّل على فيلمو', 'Logged with Velmo')}
        </Label>
      </View>
      {hasKivo && (
        // A square has no room for his legs: its edge cuts him off at the belt.
        <View style={isStory ? undefined : styles.halfKivo}>
          <LitMascot mood="cheer" size={isStory ? 84 : KIVO} interactive={false} animated={false} />
        </View>
      )}
    </Row>
  );
}

/**
 * The size in a square, and the width kept free beside the motto in both formats. The story's
 * mascot is 84, so it fits in that space too.
 */
const KIVO = 96;

/** A picture looks the same whoever makes it: the user's large text stays outside. */
function AtOneSize({ children }: { readonly children: ReactNode }) {
  const display = useDisplay();
  // Only the two size settings are replaced; language and the rest pass through. The memo keeps
  // the same object between renders, so readers of the context aren't redrawn for nothing.
  const value = useMemo(() => ({ ...display, largeMode: false, enlarged: false }), [display]);
  return <DisplayContext value={value}>{children}</DisplayContext>;
}

/**
 * In halfKivo the bottom margin comes to -60: 16 to cross the padding and 44 to go beyond the
 * edge, where the card's hidden overflow cuts the figure. The negative top margin lets it rise
 * beside the content above without making the foot taller.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    overflow: 'hidden',
    width: '100%',
    maxWidth: WIDEST,
    padding: INSET,
    borderWidth: 1,
    borderRadius: 24,
  },
  story: { gap: 12, aspectRatio: 9 / 16 },
  square: { gap: 8, aspectRatio: 1 },
  middle: { flex: 1, justifyContent: 'center', minHeight: 0 },
  stat: { flex: 1, paddingHorizontal: 6, paddingVertical: 6, borderRadius: 16 },
  tag: { flexShrink: 1, paddingHorizontal: 12, paddingVertical: 4, borderRadius: 14 },
  halfKivo: { marginTop: -80, marginBottom: -INSET - 44 },
});
