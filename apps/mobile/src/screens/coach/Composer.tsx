import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../display/display-context';
import { MASCOT_NAME, MASCOT_STATUS, type MascotMood } from '../../domain/basics/mascot-moods';
import { LitMascot } from '../../ui/coach/LitMascot';
import { IconButton } from '../../ui/controls/IconButton';
import { Pressable } from '../../ui/controls/Pressable';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Field } from '../../ui/page/Field';
import { trackControl } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useIsTight } from '../../ui/text/use-is-tight';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';

export const LONGEST_MESSAGE = 2000;

export type ComposerProps = {
  readonly draft: string;
  readonly onDraft: (draft: string) => void;
  readonly isBusy: boolean;
  /** Of the coach who looks over the field; absent while nobody talks, or without his persona. */
  readonly mood: MascotMood | undefined;
  readonly isMoodNew: boolean;
  readonly onSend: () => void;
};

/** Where the user writes. The coach looks over it: his face answers before his words do. */
export function Composer({ draft, onDraft, isBusy, mood, isMoodNew, onSend }: ComposerProps) {
  const { largeMode, rtl, text } = useDisplay();
  const { bg, muted } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [tellsOfVoice, setTellsOfVoice] = useState(false);
  const [height, setHeight] = useState(0);
  const begun = useBegunSentence(draft);
  const lowest = largeMode ? 60 : 48;
  const start = rtl ? RIGHT : LEFT;
  // His words and what one can ask next are worth more than his face.
  const isTight = useIsTight();
  return (
    <View style={[styles.composer, { paddingBottom: Math.max(bottom, 12), backgroundColor: bg }]}>
      {tellsOfVoice && (
        <Label subtle size={13} aria-live="polite" style={{ paddingBottom: 8 }}>
          {text(
            'دوس على المايك في الكيبورد واتكلم، وبعدين ابعت. شغّل «اقرا الردود بصوت» عشان تسمع الرد.',
            'Tap the mic on your keyboard and talk, then send. Turn on “Read replies aloud” to hear the answer.',
          )}
        </Label>
      )}
      {mood && !isTight && <Companion mood={mood} isLive={isBusy || isMoodNew} />}
      <Row style={{ alignItems: 'flex-end', gap: 8 }}>
        <View style={{ flex: 1 }}>
          <Field
            multiline
            autoFocus={begun !== undefined}
            selection={begun}
            value={draft}
            maxLength={LONGEST_MESSAGE}
            aria-label={text('اكتب لكيفو', 'Message Kivo')}
            placeholder={text('اكتب لكيفو…', 'Write to Kivo…')}
            onChangeText={onDraft}
            onContentSizeChange={({ nativeEvent }) => setHeight(nativeEvent.contentSize.height)}
            style={[
              styles.field,
              { minHeight: lowest, height: draft ? Math.max(lowest, height) : lowest, [start.padding]: 50 },
            ]}
          />
          <View style={[styles.mic, { [start.edge]: 4 }]}>
            <IconButton
              name="mic-outline"
              color={muted}
              label={text('كلّم كيفو بصوتك', 'Talk to Kivo')}
              onPress={() => setTellsOfVoice(!tellsOfVoice)}
            />
          </View>
        </View>
        <SendButton isBusy={isBusy} disabled={isBusy || !draft.trim()} onPress={onSend} />
      </Row>
    </View>
  );
}

/** Where a sentence that was begun for the user goes on: a browser would set the cursor before it. */
function useBegunSentence(draft: string): { readonly start: number } | undefined {
  const [begun, setBegun] = useState(draft.endsWith(' ') ? { start: draft.length } : undefined);
  // From then on the cursor is the user's.
  useEffect(() => setBegun(undefined), []);
  return begun;
}

type SendButtonProps = { readonly isBusy: boolean; readonly disabled: boolean; readonly onPress: () => void };

function SendButton({ isBusy, disabled, onPress }: SendButtonProps) {
  const { largeMode, text } = useDisplay();
  const { onPrimary, primary } = useTheme();
  const size = largeMode ? 58 : 48;
  const press = () => {
    trackControl('button');
    onPress();
  };
  return (
    <Pressable
      role="button"
      aria-label={text('ابعت لكيفو', 'Send to Kivo')}
      aria-busy={isBusy}
      disabled={disabled}
      testID="coach.send"
      onPress={press}
      style={({ pressed }) => [
        styles.send,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: primary },
        { opacity: disabled ? 0.45 : pressed ? 0.8 : 1 },
      ]}
    >
      {isBusy ? (
        <ActivityIndicator color={onPrimary} />
      ) : (
        <Icon mirror name="arrow-forward" size={22} color={onPrimary} />
      )}
    </Pressable>
  );
}

const FIGURE = 60;

/** The field's edge cuts him at the belt. */
function Companion({ mood, isLive }: { readonly mood: MascotMood; readonly isLive: boolean }) {
  const { name } = useDisplay();
  return (
    <Row
      testID="kivo-conversation-companion"
      style={{ alignItems: 'flex-end', gap: 10, paddingHorizontal: 52 }}
    >
      <View style={styles.window}>
        <LitMascot mood={mood} size={FIGURE} interactive={false} />
      </View>
      <View style={{ flex: 1, paddingBottom: 6 }}>
        <Label subtle size={12}>
          {name(MASCOT_NAME)}
        </Label>
        <Label size={14} weight="semibold" aria-live={isLive ? 'polite' : 'off'}>
          {name(MASCOT_STATUS[mood])}
        </Label>
      </View>
    </Row>
  );
}

const LEFT = { edge: 'left', padding: 'paddingLeft' } as const;
const RIGHT = { edge: 'right', padding: 'paddingRight' } as const;

const styles = StyleSheet.create({
  composer: {
    direction: 'ltr',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 760,
    paddingTop: 4,
    paddingHorizontal: 12,
  },
  field: { maxHeight: 120, borderRadius: radius.lg },
  mic: { position: 'absolute', bottom: 2 },
  send: { alignItems: 'center', justifyContent: 'center' },
  window: { width: FIGURE, height: 50, overflow: 'hidden' },
});
