import type { LocalizedText } from '@velmo/contracts';
import { useCallback, useState } from 'react';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import { useLocaleText } from '../guide/use-locale-text';
import { useOnce } from '../use-once';
import type { Told } from './use-task';

export type RequestTold = Told & {
  /** The server's, of a request that failed. */
  readonly code?: string;
};

/**
 * Asks the server about the user's trainers and dietitians, one request at a time. How it went is told where the user
 * asked; `failures` has the words for the server's codes.
 */
export function useTrainerRequests(failures: Readonly<Record<string, LocalizedText>>) {
  const shown = useLocaleText();
  const [told, tell] = useState<RequestTold>();

  const ask = useCallback(
    async (place: string, request: () => Promise<void>): Promise<void> => {
      tell(undefined);
      try {
        await request();
      } catch (error) {
        const code = error instanceof ApiClientError ? error.code : '';
        tell({ place, tone: 'error', text: shown(failures[code] ?? UNREACHABLE), code });
      }
    },
    [shown, failures],
  );
  const [run, busy] = useOnce(ask);
  return { busy, told, tell, run };
}

const UNREACHABLE: LocalizedText = {
  ar: 'مقدرناش نوصل للسيرفر. جرّب تاني.',
  en: "Couldn't reach the server. Try again.",
};
