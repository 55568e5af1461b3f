import type { ChooseText } from '@velmo/contracts';
import type { UsernameCheck } from '../../domain/person/username/username-check';
import type { IconName } from '../icon/mirrored-icon';

export type UsernameStatus = {
  readonly title: string;
  readonly tone: 'success' | 'error' | 'muted';
  readonly icon?: IconName;
};

/** What a check says to the one who types; nothing before there is anything to say. */
export function usernameStatus(check: UsernameCheck, text: ChooseText): UsernameStatus | undefined {
  switch (check.kind) {
    case 'idle':
      return undefined;
    case 'checking':
      return { title: text('بنشوف الاسم…', 'Checking…'), tone: 'muted' };
    case 'available':
      return {
        title: text('متاح! ده هيبقى اسمك على فيلمو.', 'Available! This will be your name on Velmo.'),
        tone: 'success',
        icon: 'checkmark-circle',
      };
    case 'taken':
      return { title: takenText(check.suggestions, text), tone: 'error', icon: 'close-circle' };
    case 'reserved':
      return {
        title: text('الاسم ده محجوز لفيلمو. اختار غيره.', 'That name is reserved for the app. Pick another.'),
        tone: 'error',
        icon: 'lock-closed',
      };
    case 'invalid':
      return { title: usernameRuleText(check, text), tone: 'error', icon: 'alert-circle' };
    case 'offline':
    case 'rate_limited':
      return {
        title: text(
          'أول ما النت يرجع هنشوف الاسم متاح ولا لأ.',
          "We'll check if the name is free once you're online.",
        ),
        tone: 'muted',
        icon: 'cloud-offline',
      };
  }
}

/** What is wrong with a name that can't be one. */
export function usernameRuleText(
  { rule }: Extract<UsernameCheck, { kind: 'invalid' }>,
  text: ChooseText,
): string {
  switch (rule) {
    case 'dot':
      return text('من غير نقط. حط _ مكانها.', "Dots aren't allowed. Use _ instead.");
    case 'chars':
      return text(
        'اكتبه بالإنجليزي، زي ahmed: حروف صغيرة وأرقام وعلامة _ بس.',
        'Use English letters, like ahmed: lowercase letters, numbers and _ only.',
      );
    case 'length':
      return text('قصير شوية: من ٣ لـ٢٤ حرف.', 'Too short: at least 3 characters (up to 24).');
  }
}

const takenText = (suggestions: readonly string[], text: ChooseText): string =>
  suggestions.length > 0
    ? text('الاسم ده اتاخد. جرّب واحد من دول:', 'That name is taken. Try one of these:')
    : text('الاسم ده اتاخد. اختار غيره.', 'That name is taken. Pick another.');
