import type { LocalizedText } from '@velmo/contracts';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import { WHY_CATALOG, WHY_COPY, type WhyId } from '../../domain/guide/why-catalog';
import { LitMascot } from '../coach/LitMascot';
import { Button } from '../controls/Button';
import { Segmented } from '../controls/Segmented';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { openPath } from '../open-path';
import { Label } from '../text/Label';
import { RichText } from '../text/RichText';
import { useTheme } from '../theme/use-theme';
import { useKivoOn } from './persona';
import { useLocaleText } from './use-locale-text';
import { type WhyNumber, WhyNumbers } from './WhyNumbers';
import { type WhySource, WhySources } from './WhySources';

/** What a caller adds to the explanation; a function gives each tab its own. */
export type ForShown<Value> = Value | ((id: WhyId) => Value);

/** What stands beside the catalog's own words. */
export type WhyContent = {
  /** In the place of the catalog's own answer, where it doesn't fit; a text that is ready stays as it is. */
  readonly answer?: LocalizedText | string | undefined;
  readonly numbers?: ForShown<readonly WhyNumber[] | undefined>;
  /** In the order in which they are asked. */
  readonly sources?: readonly WhySource[] | undefined;
  readonly tip?: string | undefined;
  readonly extra?: ForShown<ReactNode>;
  readonly mood?: MascotMood | undefined;
  /** The screen that it stands on: no link leads there again. */
  readonly here?: string | undefined;
  readonly testID?: string | undefined;
};

export type WhyExplanationProps = WhyContent & {
  readonly id: WhyId;
  readonly tabs: readonly WhyId[];
  readonly onSelect: (id: WhyId) => void;
  readonly onOk: () => void;
  /** The user goes on to another screen. */
  readonly onClose: () => void;
};

/** What the sheet says: of the shown entry, and of the user. */
export function WhyExplanation({
  id,
  tabs,
  answer,
  numbers,
  sources,
  tip,
  extra,
  mood = 'think',
  here,
  testID = `why-sheet.${id}`,
  onSelect,
  onOk,
  onClose,
}: WhyExplanationProps) {
  const { largeMode } = useDisplay();
  const shown = useLocaleText();
  const { subtitle, body, learnMore } = WHY_CATALOG[id];
  return (
    <View testID={testID} style={{ gap: 14 }}>
      {tabs.length > 1 && (
        <Segmented
          options={tabs.map((tab) => ({ id: tab, title: shown(TAB_TITLES[tab] ?? WHY_CATALOG[tab].title) }))}
          value={id}
          onChange={onSelect}
        />
      )}
      <Opening mood={mood} subtitle={subtitle} />
      <WhyNumbers rows={valueFor(numbers, id)} />
      <RichText size={16} style={{ lineHeight: largeMode ? 30 : 26 }}>
        {typeof answer === 'string' ? answer : shown(answer ?? body)}
      </RichText>
      <WhySources sources={sources} />
      {valueFor(extra, id)}
      {tip && <Tip>{tip}</Tip>}
      <Button title={shown(WHY_COPY.ok)} testID="why-sheet.ok" onPress={onOk} />
      <Button
        secondary
        title={shown(WHY_COPY.askMore)}
        icon="chatbubble-ellipses"
        testID="why-sheet.ask"
        onPress={() => {
          onClose();
          // What stands over the sheet has just been answered: the next question is the user's own.
          openPath('/coach');
        }}
      />
      {learnMore && learnMore.href !== here && (
        <Button
          compact
          variant="ghost"
          title={`${shown(WHY_COPY.learnMore)}: ${shown(learnMore.label)}`}
          testID="why-sheet.more"
          onPress={() => {
            onClose();
            openPath(learnMore.href);
          }}
        />
      )}
    </View>
  );
}

/** The coach, and in a line what it is about. */
function Opening({
  mood,
  subtitle,
}: {
  readonly mood: MascotMood;
  readonly subtitle: LocalizedText | undefined;
}) {
  const shown = useLocaleText();
  const isKivoOn = useKivoOn();
  if (!isKivoOn && !subtitle) return null;
  return (
    <Row style={{ gap: 12 }}>
      {isKivoOn && <LitMascot mood={mood} size={64} interactive={false} animated={false} />}
      {subtitle && (
        <Label subtle size={15} style={{ flex: 1 }}>
          {shown(subtitle)}
        </Label>
      )}
    </Row>
  );
}

function Tip({ children }: { readonly children: string }) {
  const { success, surface2 } = useTheme();
  return (
    <Row
      style={{
        alignItems: 'flex-start',
        gap: 8,
        padding: 12,
        borderRadius: 14,
        backgroundColor: surface2,
      }}
    >
      <Icon name="bulb" size={20} color={success} />
      <Label size={15} style={{ flex: 1 }}>
        {children}
      </Label>
    </Row>
  );
}

export const valueFor = <Value,>(given: ForShown<Value>, id: WhyId): Value =>
  typeof given === 'function' ? (given as (id: WhyId) => Value)(id) : given;

const TAB_TITLES: Readonly<Partial<Record<WhyId, LocalizedText>>> = {
  streak: { ar: '🔥 الالتزام', en: '🔥 Streak' },
  gems: { ar: '💎 الجواهر', en: '💎 Gems' },
  level: { ar: '🏆 المستوى', en: '🏆 Level' },
};
