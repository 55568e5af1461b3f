import { parseFriendCode } from '@velmo/contracts';
import { useState } from 'react';
import { openCamera } from '../../../device/barcode-camera';
import type { Friendly } from '../friends-data';

export type Scan = ReturnType<typeof useScan>;

/** Reads a friend's code with the camera. It only fills in the name: the user sends the request. */
export function useScan({ say, openAdd }: Friendly) {
  const [isOn, setIsOn] = useState(false);
  return {
    isOn,
    stop: () => setIsOn(false),
    start: async () => {
      if (await openCamera()) {
        openAdd();
        setIsOn(true);
      } else {
        say({ ar: 'اسمح بالكاميرا أو اكتب اسم المستخدم.', en: 'Allow camera access or enter a username.' });
      }
    },
    /** Gives whose code it is, if it is one. */
    read: (code: string): string | null => {
      const name = parseFriendCode(code);
      setIsOn(false);
      if (!name) say({ ar: 'ده مش كود صداقة من فيلمو', en: "That isn't a Velmo friend code" });
      return name;
    },
  };
}
