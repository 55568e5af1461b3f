/*
 * Lays out the details of one check-in, from the wins down to the safety text. `ResultDetails`
 * takes the result apart and gives each block its share, while `BeforeAndAfter` gets the earlier
 * check too. `SinceTheFirst` gets no props, because it reads the stored check-ins itself. The
 * small components below it draw the parts that are plain text.
 */
import type { PhysiqueCheckResult } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { BALANCE_TEXT, CONDITIONING_TEXT } from '../../../domain/progress/physique/physique-texts';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';
import { PhotoIssues } from '../PhotoIssues';
import { BeforeAndAfter, type ComparedChecks } from './BeforeAndAfter';
import { MuscleReadings } from './MuscleReadings';
import { SinceTheFirst } from './SinceTheFirst';

/** All else that a check-in says. */
export function ResultDetails({ check, earlier }: ComparedChecks) {
  // `text` picks between two texts written here, and `name` does so for a text that comes as a
  // pair, such as the entries of `CONDITIONING_TEXT`.
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { result } = check;
  // Lagging muscles come as objects and strengths are passed on as they are, so only the former
  // are mapped to their ids for the map. `withheld` is a count: at 0 its line is left out, at 2
  // the line ends in 2.
  const { conditioningChange, lagging, strengths, photoIssues, withheld, safety } = result;
  return (
    <View style={{ gap: 20 }}>
      {conditioningChange && <Label weight="semibold">{name(CONDITIONING_TEXT[conditioningChange])}</Label>}
      <Wins wins={result.wins} />
      <MuscleMap
        selected={lagging.map(({ muscle }) => muscle)}
        secondary={strengths}
        legend={{ primary: text('محتاجة شغل', 'To work on'), secondary: text('نقط قوتك', 'Strengths') }}
      />
      <MuscleReadings readings={result.muscles} />
      <Balance balance={result.balance} />
      {result.posture.length > 0 && <Posture lines={result.posture} />}
      <PhotoIssues issues={photoIssues} />
      <BeforeAndAfter check={check} earlier={earlier} />
      <SinceTheFirst />
      {withheld > 0 && (
        <Label subtle size={14}>
          {filled(
            'شلنا ملاحظات فيها حكم على الشكل أو شبه نصيحة طبية: {n}.',
            'Notes we removed because they judged your looks or sounded like medical advice: {n}.',
            { n: number(withheld, locale) },
          )}
        </Label>
      )}
      <Section tone="raised">
        <Label size={14}>{safety}</Label>
      </Section>
    </View>
  );
}

/**
 * Each win is its own React key, so the texts in one result have to differ from each other.
 */
function Wins({ wins }: Pick<PhysiqueCheckResult, 'wins'>) {
  const theme = useTheme();
  // Without this, an empty list would still leave a view, and the column around it would put its
  // gap of 20 on both sides of nothing.
  if (wins.length === 0) return null;
  return (
    <View style={{ gap: 8 }}>
      {wins.map((win) => (
        <Row key={win} style={{ alignItems: 'flex-start', gap: 10 }}>
          <Icon name="trophy" size={20} color={accentInk(theme)} />
          <Label style={{ flex: 1 }}>{win}</Label>
        </Row>
      ))}
    </View>
  );
}

/**
 * The three lines stand for three separate comparisons, each with its own table in `BALANCE_TEXT`.
 * They are drawn unconditionally, so the result has to hold a value for each one, and a new value
 * in the contract needs a text in the matching table.
 */
function Balance({ balance }: Pick<PhysiqueCheckResult, 'balance'>) {
  const { name, text } = useDisplay();
  return (
    <View style={{ gap: 4 }}>
      <Label weight="semibold" size={17} role="heading">
        {text('التوازن', 'Balance')}
      </Label>
      <Label>{name(BALANCE_TEXT.upperLower[balance.upperLower])}</Label>
      <Label>{name(BALANCE_TEXT.frontBack[balance.frontBack])}</Label>
      <Label>{name(BALANCE_TEXT.leftRight[balance.leftRight])}</Label>
    </View>
  );
}

/**
 * The caller leaves this out when there are no lines. Drawn with an empty list, it would still
 * show the heading and the button to the Care page.
 */
function Posture({ lines }: { readonly lines: PhysiqueCheckResult['posture'] }) {
  const { text } = useDisplay();
  return (
    <Section>
      <Label weight="semibold" size={17} role="heading">
        {text('الوقفة', 'Posture')}
      </Label>
      {lines.map((line) => (
        <Label key={line}>{line}</Label>
      ))}
      <Button
        compact
        secondary
        title={text('تمارين القوام في وضع العناية', 'Posture exercises in Care mode')}
        onPress={() => openPath('/care')}
      />
    </Section>
  );
}
