/*
 * Lets the user join the public board under a nickname and a country, change either later, or
 * leave. Those not taking part see the form open, while members find it folded away. Each field
 * writes through `edit` into the draft that `board` holds, and the buttons call `save`, with true
 * to join or store changes and with false to leave.
 */
import { MAX_PSEUDONYM, MIN_PSEUDONYM } from '@velmo/contracts';
import { countryName, normalizeCountry } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { Fold } from '../../ui/choices/Fold';
import { Button } from '../../ui/controls/Button';
import { Chip } from '../../ui/controls/Chip';
import { Section } from '../../ui/controls/Section';
import { Row } from '../../ui/layout/Row';
import { Field } from '../../ui/page/Field';
import { Label } from '../../ui/text/Label';
import type { Leaderboard } from './use-leaderboard';

/**
 * Offered as chips in this order. The list doesn't decide who can join: a country missing here can
 * be typed as a code.
 */
const COUNTRIES = ['EG', 'SA', 'AE', 'KW', 'QA', 'BH', 'OM', 'JO', 'LB', 'IQ', 'MA', 'DZ', 'TN', 'LY', 'SD'];

/** Joins the board, or changes how one stands there. */
export function Participation({ board }: { readonly board: Leaderboard }) {
  const { text } = useDisplay();
  if (board.profile?.optedIn) {
    return (
      <Section style={{ paddingVertical: 8 }}>
        <Fold title={text('المشاركة والاسم المستعار', 'Taking part and your nickname')}>
          <Form board={board} />
        </Fold>
      </Section>
    );
  }
  return (
    <Section>
      <Label bold size={18} role="heading">
        {text('انضم باسم مستعار', 'Join under a nickname')}
      </Label>
      <Form board={board} />
    </Section>
  );
}

function Form({ board }: { readonly board: Leaderboard }) {
  const { text } = useDisplay();
  const { country, edit, loading, profile, pseudonym, save } = board;
  const hasJoined = profile?.optedIn === true;
  // Measures the trimmed nickname because `save` stores it trimmed: ` Early bird ` counts as 10
  // characters, and blanks alone as 0. Leaving doesn't depend on this, as `save(false)` puts the
  // name and country of the stored profile over the typed ones.
  const isComplete = pseudonym.trim().length >= MIN_PSEUDONYM && normalizeCountry(country) !== undefined;
  return (
    <>
      <Field
        inColumn
        label={text('الاسم المستعار', 'Nickname')}
        value={pseudonym}
        onChangeText={(typed) => edit({ pseudonym: typed })}
        maxLength={MAX_PSEUDONYM}
      />
      <CountryChoice country={country} onChange={(chosen) => edit({ country: chosen })} />
      <Label subtle size={13}>
        {text(
          'بيظهر اسمك المستعار وبلدك ونقطك بس. لو خرجت، ترتيبك بيختفي وسجلاتك بتفضل خاصة.',
          'Others see only your nickname, country and score. If you leave, your rank is hidden; your logs stay private.',
        )}
      </Label>
      <Button
        icon={hasJoined ? undefined : 'person-add'}
        title={
          hasJoined
            ? text('احفظ الاسم والبلد', 'Save my name and country')
            : text('انضم بالاسم ده', 'Join with this name')
        }
        busy={loading}
        disabled={!isComplete}
        onPress={() => save(true)}
      />
      {hasJoined && (
        <Button
          variant="ghost"
          title={text('اخفي ترتيبي واخرج', 'Hide my rank and leave')}
          disabled={loading}
          onPress={() => save(false)}
        />
      )}
    </>
  );
}

type CountryChoiceProps = { readonly country: string; readonly onChange: (country: string) => void };

function CountryChoice({ country, onChange }: CountryChoiceProps) {
  const { text } = useDisplay();
  // Only the first render looks at the country: a saved `DE` opens the text field at once, while
  // an empty one leaves it closed with no chip selected. It is a state and not worked out on each
  // render, or the field would vanish while the user types as soon as the letters matched a chip,
  // such as `EG`.
  const [isTyped, setIsTyped] = useState(country !== '' && !COUNTRIES.includes(country));
  const choose = (code: string) => {
    // Needed along with the new code: while `isTyped` is on, no chip of the list shows as
    // selected, even if its code is the country.
    setIsTyped(false);
    onChange(code);
  };
  return (
    <>
      <Label weight="semibold">{text('بلدك', 'Your country')}</Label>
      <Row wrap>
        {COUNTRIES.map((code) => (
          <Chip
            key={code}
            title={countryName(code, text)}
            selected={!isTyped && code === country}
            onPress={() => choose(code)}
          />
        ))}
        <Chip
          title={text('بلد تانية…', 'Another country…')}
          selected={isTyped}
          onPress={() => setIsTyped(true)}
        />
      </Row>
      {isTyped && (
        <Field
          inColumn
          label={text('كود البلد من حرفين (زي EG)', 'Two-letter country code (e.g. DE)')}
          value={country}
          onChangeText={onChange}
          autoCapitalize="characters"
          autoCorrect={false}
          maxLength={2}
        />
      )}
    </>
  );
}
