import { entryDigits } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Row } from '../layout/Row';
import { PadKey } from './PadKey';

/** One press on the digits' side of the pad. */
export type NumberPadKey =
  | { readonly type: 'digit'; readonly digit: number }
  | { readonly type: 'decimal' }
  | { readonly type: 'backspace' };

export type NumberPadProps = {
  /** What a screen reader calls the pad. */
  readonly label: string;
  readonly onKey: (key: NumberPadKey) => void;
  /** The number may have decimals. */
  readonly decimals: boolean;
  /** Stands above the keys. */
  readonly head?: ReactNode;
  /** Up to four `PadKey`s, below each other at the end side. */
  readonly children?: ReactNode;
};

/** Digits under the thumb. They keep the order 1 2 3 in every language, as on a phone. */
export function NumberPad({ label, onKey, decimals, head, children }: NumberPadProps) {
  const { locale, text } = useDisplay();
  const keyHeight = { minHeight: useWindowDimensions().height < 800 ? 50 : 56 };
  const digit = (value: number) => {
    const shown = entryDigits(String(value), locale);
    return (
      <PadKey
        key={value}
        title={shown}
        label={shown}
        size={27}
        style={[styles.key, keyHeight]}
        onPress={() => onKey({ type: 'digit', digit: value })}
      />
    );
  };
  return (
    <View role="group" aria-label={label} style={{ gap: 10 }}>
      {head}
      <Row style={{ alignItems: 'stretch', gap: 6 }}>
        <View style={styles.digits}>
          {[1, 4, 7].map((first) => (
            <View key={first} style={styles.line}>
              {[first, first + 1, first + 2].map(digit)}
            </View>
          ))}
          <View style={styles.line}>
            <PadKey
              title={entryDigits('.', locale)}
              label={text('فاصلة عشرية', 'Decimal point')}
              size={27}
              disabled={!decimals}
              style={[styles.key, keyHeight]}
              onPress={() => onKey({ type: 'decimal' })}
            />
            {digit(0)}
            <PadKey
              icon="backspace-outline"
              label={text('امسح رقم', 'Delete digit')}
              style={[styles.key, keyHeight]}
              onPress={() => onKey({ type: 'backspace' })}
            />
          </View>
        </View>
        <View style={styles.actions}>{children}</View>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  digits: { flex: 3, gap: 6 },
  line: { flexDirection: 'row', direction: 'ltr', gap: 6 },
  key: { flex: 1 },
  actions: { flex: 1.4, justifyContent: 'space-between', gap: 6 },
});
