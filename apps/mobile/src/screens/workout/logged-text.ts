import type { ChooseText, SetEvent } from '@velmo/contracts';
import { countMessage, number } from '@velmo/localisation';
import { unitWord } from '../../domain/basics/units/load-units';

/** "Logged: 10 reps × 30 kg", for whoever logs without looking. */
export function loggedText({ load, reps, durationSeconds }: SetEvent, text: ChooseText): string {
  const arabic = (value: number) => number(value, 'ar-EG', 1);
  const amount =
    reps === null
      ? text(
          countMessage('seconds', durationSeconds ?? 0, 'ar-EG'),
          countMessage('seconds', durationSeconds ?? 0, 'en'),
        )
      : text(countMessage('reps', reps, 'ar-EG'), countMessage('reps', reps, 'en'));
  const { value, unit } = load;
  const weight =
    value === null
      ? ''
      : ` × ${text(arabic(value), number(value, 'en', 1))} ${unitWord(unit === 'lb' ? 'lb' : 'kg', text)}`;
  return `${text('اتسجّل', 'Logged')}: ${amount}${weight}`;
}
