import type { PantryReading } from '@velmo/nutrition';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { interpretPantryRemote } from '../../../domain/cloud/api/interpret-pantry';
import type { ConsentTicket } from '../../../domain/cloud/consent/consent-lifecycle';
import { uuid } from '../../../state/uuid';
import { api } from '../../../store/cloud';
import { useAccountId } from '../../../store/use-account-id';
import { useCloudConsent } from '../../../store/use-cloud-consent';

type Source = 'local' | 'ai';

/** Lets the AI read a request, for a user who is signed in and has agreed to share such texts. */
export function useAiReading(onRead: (reading: PantryReading, source: Source) => void) {
  const { text } = useDisplay();
  const ownerId = useAccountId();
  const { controller, snapshot } = useCloudConsent('coach', ownerId);
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState('');
  const isReady = Boolean(ownerId) && controller !== null && snapshot.granted && !snapshot.pending;

  const read = async (prompt: string) => {
    if (!isReady || !ownerId || prompt.trim() === '') return;
    setBusy(true);
    setError('');
    let ticket: ConsentTicket | undefined;
    try {
      ticket = controller.begin();
      const { source, ...reading } = await interpretPantryRemote(api.requestApi, {
        requestId: uuid(),
        prompt,
        now: new Date().toISOString(),
        signal: ticket.signal,
        expectedOwnerId: ownerId,
      });
      if (ticket.isCurrent()) onRead(reading, source === 'ai' ? 'ai' : 'local');
    } catch {
      if (!ticket || ticket.isCurrent()) {
        setError(
          text(
            'الـAI مش متاح دلوقتي. اختار المكونات بنفسك.',
            "AI isn't available right now. Pick the ingredients yourself.",
          ),
        );
      }
    } finally {
      ticket?.finish();
      setBusy(false);
    }
  };
  return { isReady, busy, error, read, clearError: () => setError('') };
}
