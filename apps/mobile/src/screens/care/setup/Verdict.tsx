import { CARE_CAUTION_ADVICE, careScreeningResult } from '@velmo/training-engine';
import { type RefObject, useRef } from 'react';
import { Dimensions, type LayoutChangeEvent, type ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../../display/display-context';
import { AmbulanceCall } from '../../../ui/care/AmbulanceCall';
import { Notice } from '../../../ui/controls/Notice';
import { useLocaleText } from '../../../ui/guide/use-locale-text';
import { useReducedMotion } from '../../../ui/use-reduced-motion';

export type VerdictProps = {
  readonly marked: readonly string[];
  /** The page, of whose column this is a direct child. */
  readonly scroller: RefObject<ScrollView | null>;
};

/** What the marked signs mean. It comes into sight by itself: whoever marked one must not miss it. */
export function Verdict({ marked, scroller }: VerdictProps) {
  const { text } = useDisplay();
  const shown = useLocaleText();
  const view = useRef<View>(null);
  const showAll = useShowAll(view, scroller);
  const result = careScreeningResult(marked);
  if (result === 'clear') return null;
  return (
    <View ref={view} key={result} onLayout={showAll}>
      {result === 'emergency' && (
        <Notice
          calm
          strong
          tone="error"
          text={text(
            'ده محتاج مساعدة طبية عاجلة دلوقتي. كلّم الإسعاف (١٢٣ في مصر) أو روح الطوارئ. ما تبدأش أي تمرين.',
            "This needs urgent medical help now. Call emergency services (123 in Egypt) or go to an emergency department. Don't start any exercise.",
          )}
        >
          <AmbulanceCall now />
        </Notice>
      )}
      {result === 'doctor' && (
        <Notice
          calm
          strong
          tone="error"
          text={text(
            'روح لدكتور أو أخصائي علاج طبيعي الأول. لما يطمّنك ويوافق على التمرين، ارجع هنا وجاوب تاني.',
            "See a doctor or physiotherapist first. Once they've checked you and say you can exercise, come back and answer again.",
          )}
        />
      )}
      {result === 'caution' && (
        <Notice
          text={marked
            .flatMap((id) => CARE_CAUTION_ADVICE[id] ?? [])
            .map(shown)
            .join(' ')}
        />
      )}
    </View>
  );
}

const MARGIN = 24;

/** Scrolls just far enough to show the whole of a view as soon as it stands. */
function useShowAll(view: RefObject<View | null>, scroller: RefObject<ScrollView | null>) {
  const { bottom, top } = useSafeAreaInsets();
  const reducedMotion = useReducedMotion();
  return ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    view.current?.measureInWindow((_x, y, _width, height) => {
      const hidden = y + height + MARGIN + bottom - Dimensions.get('window').height;
      const offset = layout.y - y + top;
      if (hidden > 0) scroller.current?.scrollTo({ y: offset + hidden, animated: !reducedMotion });
    });
}
