import type { AppLocale } from '@velmo/contracts';

export type LinkType = 'signup' | 'recovery';
export type Mail = { readonly to: string; readonly subject: string; readonly link: string };

export type Mailbox = {
  readonly send: (to: string, type: LinkType, link: string, locale: AppLocale) => void;
  /** The newest first. */
  readonly mails: () => readonly Mail[];
};

const SUBJECTS = {
  signup: {
    'ar-EG': 'أكّد إيميلك',
    ar: 'أكّد بريدك الإلكتروني',
    en: 'Confirm your email address',
  },
  recovery: { 'ar-EG': 'غيّر كلمة السر', ar: 'غيّر كلمة المرور', en: 'Change your password' },
} as const satisfies Record<LinkType, Record<AppLocale, string>>;
const KEPT = 20;

/** Stands for the mail: what this server sends can be read on the same computer only. */
export function createMailbox(tell: (line: string) => void): Mailbox {
  const mails: Mail[] = [];
  return {
    send: (to, type, link, locale) => {
      const subject = SUBJECTS[type][locale];
      mails.unshift({ to, subject, link });
      mails.splice(KEPT);
      tell(`Mail to ${to}: ${link}`);
    },
    mails: () => mails,
  };
}
