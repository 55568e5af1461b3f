import { useState } from 'react';
import type { UsernameCheck } from '../../domain/person/username/username-check';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { UsernameField } from './UsernameField';
import { useUsernameCheck } from './use-username-check';

const nothing = () => {};

export function UsernameGallery() {
  return (
    <>
      <Specimens name="Asks the server">
        <Live />
      </Specimens>
      {CHECKS.map(([value, check]) => (
        <Specimens key={check.kind} name={check.kind}>
          <UsernameField value={value} onChange={nothing} check={check} displayName="" />
        </Specimens>
      ))}
    </>
  );
}

function Live() {
  const sample = useSample();
  const [username, setUsername] = useState('nour');
  return (
    <UsernameField
      value={username}
      onChange={setUsername}
      check={useUsernameCheck(username)}
      displayName={sample('Nour', 'نور')}
      note={sample("It's reserved when you sign in.", 'بيتحجز لما تسجّل دخول.')}
    />
  );
}

const CHECKS: readonly (readonly [string, UsernameCheck])[] = [
  ['nour', { kind: 'taken', suggestions: ['nour_fit', 'nour_gym', 'nour_lifts'] }],
  ['coach', { kind: 'reserved', suggestions: [] }],
  ['nour.ali', { kind: 'invalid', rule: 'dot', fix: 'nour_ali' }],
  ['nour_ali', { kind: 'checking' }],
  ['nour_7', { kind: 'rate_limited' }],
  ['', { kind: 'idle' }],
];
