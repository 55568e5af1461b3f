/*
 * Shows the top of the account page: an avatar, a title, a pill with the state of the backup, and
 * a line about the backup or about what an account brings. Everything follows from the page's
 * session and owner id together with the app's sync state. A visitor without a session who was led
 * here from elsewhere gets a short pitch with a way back instead, provided that accounts are
 * configured.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { useAppState } from '../../store/app-context';
import { account } from '../../store/cloud';
import { useHasConflicts } from '../../store/use-has-conflicts';
import { useHasUnsent } from '../../store/use-has-unsent';
import { useLastBackup } from '../../ui/cloud/use-last-backup';
import { Button } from '../../ui/controls/Button';
import { Pill } from '../../ui/controls/Pill';
import { IconDisc } from '../../ui/icon/IconDisc';
import { Row } from '../../ui/layout/Row';
import { goBack } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import type { AccountPage } from './use-account-page';

/** Who is signed in, and whether the data is safe. */
export function AccountHeader({ page }: { readonly page: AccountPage }) {
  const { session } = page;
  // Without configured accounts there is nothing to sign up for, so even a visitor who was led
  // here gets the ordinary header, whose title says that accounts aren't available yet.
  if (!session && page.cameForMore && account.getAuthConfiguration().configured)
    return <WhatFor page={page} />;
  return (
    <View style={{ gap: 12 }}>
      <Row style={{ gap: 14 }}>
        <Avatar isSignedIn={session !== null} />
        <View style={{ flex: 1, gap: 6 }}>
          <Title email={session?.user.email} isSignedIn={session !== null} />
          <Row>
            <State page={page} />
          </Row>
        </View>
      </Row>
      <BackupLine isSignedIn={session !== null} />
    </View>
  );
}

/** Who was led here hears what the account brings, not that they have none. */
function WhatFor({ page: { typed, ownerId } }: { readonly page: AccountPage }) {
  // The heading follows the mode of the form, so it changes when the user switches between signing
  // up and signing in. The button only goes back: with an owner id it reads "Not now", as "without
  // an account" wouldn't fit there.
  const { text } = useDisplay();
  return (
    <View style={{ gap: 6 }}>
      <Label bold size={20} role="heading">
        {typed.mode === 'signup' ? text('اعمل حساب', 'Create your account') : text('سجّل دخولك', 'Sign in')}
      </Label>
      <Label subtle size={15}>
        {text(
          'لو عندك حساب، بتشوف تمارين الأسبوع كله من أوله، وبياناتك بتفضل محفوظة لو موبايلك ضاع.',
          "With an account, you see the whole week's workouts ahead, and your data stays safe if you lose your phone.",
        )}
      </Label>
      {/* Below the form, a small phone or its keyboard would hide it. */}
      <Button
        secondary
        title={
          ownerId ? text('مش دلوقتي', 'Not now') : text('كمّل من غير حساب', 'Continue without an account')
        }
        onPress={() => goBack('/')}
      />
    </View>
  );
}

function Avatar({ isSignedIn }: { readonly isSignedIn: boolean }) {
  const { muted, primary, soft, surface2 } = useTheme();
  return (
    <IconDisc
      name={isSignedIn ? 'person' : 'person-outline'}
      size={56}
      color={isSignedIn ? primary : muted}
      tone={isSignedIn ? soft : surface2}
    />
  );
}

/**
 * Being signed in doesn't guarantee an email here. If it's missing or empty, the title falls back
 * to "You're signed in", and the larger size for plain words applies.
 */
function Title({ email, isSignedIn }: { readonly email?: string | undefined; readonly isSignedIn: boolean }) {
  const { text } = useDisplay();
  // An address is written left to right in every language, and a long one breaks before its "@".
  const title = !account.getAuthConfiguration().configured
    ? text('الحسابات لسه مش متاحة', "Accounts aren't available yet")
    : isSignedIn
      ? email && `\u2066${email.replace('@', '\u200B@')}\u2069`
      : text('مش داخل بحساب', 'Not signed in');
  return (
    <Label bold size={email ? 16 : 20} role="heading" literal={Boolean(email)} keepDigits={Boolean(email)}>
      {title || text('سجّلت دخولك', "You're signed in")}
    </Label>
  );
}

/**
 * Picks one pill, and the order of the checks is the ranking: no session, never synced, conflicts,
 * unsent data, then synced. A phone with both a conflict and unsent data shows the conflict, since
 * that one needs the user.
 */
function State({ page: { session, ownerId } }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  const wasSynced = useAppState(({ lastCloudSyncAtUtc }) => lastCloudSyncAtUtc !== undefined);
  const hasUnsent = useHasUnsent();
  const isTraining = useAppState((state) => activeWorkout(state) !== undefined);
  const hasConflicts = useHasConflicts();
  // The hooks stand above this first return because React needs the same hooks to run on every
  // render.
  if (!session) {
    return <Pill tone="muted" icon="phone-portrait" title={text('على موبايلك بس', 'On this phone only')} />;
  }
  // A first sync that never happened comes before unsent data, so a new account reads "No backup
  // yet" rather than hearing about its newest data.
  if (ownerId && !wasSynced) {
    return <Pill tone="muted" icon="cloud-outline" title={text('لسه مفيش نسخة احتياطية', 'No backup yet')} />;
  }
  if (ownerId && hasConflicts) {
    return (
      <Pill
        tone="accent"
        icon="git-compare"
        title={text('فيه تعديل محتاج مراجعتك', 'A change for you to check')}
      />
    );
  }
  if (ownerId && hasUnsent) {
    return (
      <Pill
        tone="muted"
        icon="cloud-outline"
        title={
          // No sync takes a workout before its end.
          isTraining
            ? text(
                'تمرينك هيتحفظ في النسخة الاحتياطية لما تخلّصه',
                'Your workout is backed up once you finish it',
              )
            : text('فيه بيانات لسه مش في النسخة الاحتياطية', "Your newest data isn't in the backup yet")
        }
      />
    );
  }
  // A session without an owner id skips the three checks above and lands here as "Linking…".
  // "Synced" takes an owner id, an earlier sync, no conflicts and nothing unsent.
  const title = ownerId ? text('متزامن', 'Synced') : text('بنربط…', 'Linking…');
  return <Pill tone="success" icon="cloud-done" title={title} />;
}

/**
 * Signed in, this is the line about the last backup; otherwise two sentences joined into one
 * paragraph. The backup hook runs in both cases, as hooks can't be called conditionally.
 */
function BackupLine({ isSignedIn }: { readonly isSignedIn: boolean }) {
  const { text } = useDisplay();
  const lastBackup = useLastBackup();
  const without = [
    text('تقدر تتمرن وتسجّل أكلك من غير حساب.', 'You can train and log food without an account.'),
    text(
      'ولو عملت حساب، بتشوف تمارين الأسبوع كله من أوله، وتقدر تضيف صحابك، وبنحفظ نسخة من بياناتك عشان لو موبايلك ضاع.',
      "With an account, you see the whole week's workouts ahead, we keep a copy of your data in case you lose your phone, and you can add friends.",
    ),
  ];
  return (
    <Label subtle size={15}>
      {isSignedIn ? lastBackup : without.join(' ')}
    </Label>
  );
}
