/*
 * Lets the user ask for a friendship by typing a name, pasting a link or scanning a code, and
 * offers their own code in return. All three ways end in one text field, whose content is parsed
 * into a username on each render; the lookup, the hints and the send button follow from that name.
 * While a scan is on, the camera takes the place of the form in the same sheet. Sending goes
 * through perform of the friends object, and its outcome is shown inside the sheet, because the
 * page's docked line is hidden while a sheet is open.
 */
import { friendCode, parseFriendCode, type SocialProfile } from '@velmo/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { BarcodeCamera } from '../../../device/barcode-camera';
import { useDisplay } from '../../../display/display-context';
import { usernameInText } from '../../../domain/person/username/username-check';
import { Button } from '../../../ui/controls/Button';
import { Divider } from '../../../ui/controls/Divider';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { InitialDisc } from '../../../ui/menu/InitialDisc';
import { KivoFace } from '../../../ui/menu/KivoFace';
import { Field } from '../../../ui/page/Field';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import { LEFT_TO_RIGHT } from '../../../ui/text/left-to-right';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { useUsernameCheck } from '../../../ui/username/use-username-check';
import type { Friendly } from '../friends-data';
import { Outcome } from '../Outcome';
import { FriendQr } from './FriendQr';
import type { Scan } from './use-scan';

export type AddSheetProps = {
  readonly friends: Friendly;
  /**
   * The user's own profile: it gives the code to show, and the name that can't be asked.
   */
  readonly profile: SocialProfile;
  /** Whom a link that the user has followed is about. */
  readonly added?: string | undefined;
  /**
   * Held by the page and not by this sheet, because a link or the friends tab can start a scan
   * too.
   */
  readonly scan: Scan;
};

/** Asks somebody to be a friend: by name, by link, or by the code on their phone. */
export function AddSheet({ friends, profile, added = '', scan }: AddSheetProps) {
  const { text } = useDisplay();
  // Taken from the link at mounting only. A new link reaches the field because the whole screen is
  // remounted for it. The sheet stays mounted when closed, so a typed name is still there on
  // reopening.
  const [typed, setTyped] = useState(added);
  const { isAddOpen, closeAdd, isUnknown, forgetUnknown, busy, perform, say } = friends;
  // Null as long as the text is neither a username nor a friend's link. The field keeps what was
  // typed or pasted, while this parsed name is what gets checked and sent.
  const username = parseFriendCode(typed);
  const isOwn = username === profile.username;
  // Hooks must run on every render, so the lookup is switched off by its option instead of being
  // skipped. It rests while the sheet is closed, the text can't be parsed or the name is the
  // user's own.
  const check = useUsernameCheck(username ?? '', { enabled: isAddOpen && username !== null && !isOwn });
  // The check is the one used for choosing a username, read the other way round: a name still free
  // or merely reserved belongs to nobody, and "taken" means that the friend exists. isUnknown
  // overrides it: with "taken" and isUnknown together, Nobody is shown and Found isn't. The send
  // button then stays usable for another try, whereas a check that found nobody disables it.
  const isNobody = !isOwn && (isUnknown || check.kind === 'available' || check.kind === 'reserved');

  // The scan's state outlives the closed sheet, so without stopping it the sheet would open on the
  // camera next time.
  const close = () => {
    scan.stop();
    closeAdd();
  };
  // Typed, pasted and scanned text all pass through here. A code that can't be read passes the
  // current text again, so the field keeps its content.
  const type = (value: string) => {
    // What was learned about the previous name doesn't hold for the new one.
    forgetUnknown();
    setTyped(value.includes('://') ? value : value.replace(/^@/, '').toLowerCase());
  };
  const send = async () => {
    // The field is emptied only when perform reports success. After a failure the name stays, so
    // the user can correct it or send it again.
    if (!username) say({ ar: 'الكود مش صحيح', en: "That friend code isn't right" });
    else if (await perform({ action: 'request', username })) setTyped('');
  };
  const own = friendCode(profile.username);
  return (
    <Sheet visible={isAddOpen} title={text('ضيف صاحب', 'Add a friend')} onClose={close}>
      {scan.isOn ? (
        <>
          <BarcodeCamera reads="qr" onRead={({ data }) => type(scan.read(data) ?? typed)} style={CAMERA} />
          <Button secondary title={text('إلغاء', 'Cancel')} onPress={scan.stop} />
        </>
      ) : (
        <>
          <Field
            inColumn
            label={text('اسم المستخدم أو الرابط', 'Username or link')}
            placeholder="@sara_lifts"
            value={typed}
            onChangeText={type}
            autoCapitalize="none"
            autoCorrect={false}
            spellCheck={false}
            style={LEFT_TO_RIGHT}
          />
          <Hint isWrong={typed !== '' && !username} />
          {username && !isOwn && check.kind === 'checking' && (
            <Label subtle size={14}>
              {text('بندوّر…', 'Looking…')}
            </Label>
          )}
          {username && !isOwn && !isUnknown && check.kind === 'taken' && <Found username={username} />}
          {isOwn && <Label>{text('ده اسمك انت 🙂', "That's your own name 🙂")}</Label>}
          {isNobody && <Nobody friends={friends} onScan={scan.start} />}
          <Outcome friends={friends} />
          <Button
            icon="person-add"
            title={text('ابعت طلب صداقة', 'Send friend request')}
            busy={busy}
            disabled={!username || isOwn || (isNobody && !isUnknown)}
            onPress={send}
          />
          <Label subtle size={13}>
            {text(
              'هيوصله طلب. مش هيشوف أي حاجة عنك غير لما يوافق.',
              "They'll get a request. They see nothing about you until they accept.",
            )}
          </Label>
          <Divider />
          <Label weight="semibold">{text('أو خلّيه يصوّر كودك', 'Or let them scan your code')}</Label>
          <View style={{ alignItems: 'center' }}>
            <FriendQr value={own} />
          </View>
          <Row style={{ flexWrap: 'wrap' }}>
            <Button
              compact
              secondary
              icon="share-outline"
              title={text('شارك الكود', 'Share code')}
              onPress={friends.shareCode}
            />
            <Button
              compact
              secondary
              icon="qr-code-outline"
              title={text('صوّر الـQR', 'Scan QR')}
              onPress={scan.start}
            />
          </Row>
        </>
      )}
    </Sheet>
  );
}

/**
 * Without the hidden overflow the camera picture would cover the rounded corners.
 */
const CAMERA = { height: 260, borderRadius: radius.md, overflow: 'hidden' } as const;

/**
 * One line serves as both guidance and error. An empty field isn't wrong yet, so it gets the
 * subtle wording; text that can't be parsed turns the line to the error colour.
 */
function Hint({ isWrong }: { readonly isWrong: boolean }) {
  const { text } = useDisplay();
  const { error } = useTheme();
  return (
    <Label subtle={!isWrong} size={13} color={isWrong ? error : undefined}>
      {isWrong
        ? text(
            'ده مش اسم مستخدم ولا رابط • الاسم حروف إنجليزي صغيرة وأرقام و _، من ٣ لـ٢٤ حرف',
            "That isn't a username or a link. A username has 3 to 24 characters: lowercase letters, digits and _.",
          )
        : text(
            'حروف إنجليزي صغيرة وأرقام و _ • من ٣ لـ٢٤ حرف • أو الصق رابط صاحبك',
            "Type a username (3 to 24 lowercase letters, digits or _) or paste your friend's link",
          )}
    </Label>
  );
}

/**
 * The lookup tells only that the name is taken, so the initial and the title both come from the
 * username and no display name is shown.
 */
function Found({ username }: { readonly username: string }) {
  const { text } = useDisplay();
  const { success, surface } = useTheme();
  return (
    <Row>
      <InitialDisc name={username} ground={surface} />
      <View style={{ flex: 1 }}>
        <Label literal weight="semibold">
          {usernameInText(username)}
        </Label>
        <Label size={13} color={success}>
          {text('لقيناه', 'Found')}
        </Label>
      </View>
      <Icon name="checkmark-circle" size={22} color={success} />
    </Row>
  );
}

/**
 * Offers ways on that need no spelling: scanning the friend's code in this same sheet, or sending
 * them a link. The alert role lets a screen reader announce the result, which appears while the
 * focus is still in the field.
 */
function Nobody({ friends, onScan }: { readonly friends: Friendly; readonly onScan: () => void }) {
  const { text } = useDisplay();
  return (
    <>
      <Row role="alert">
        <KivoFace size={44} />
        <Label size={15} style={{ flex: 1 }}>
          {text(
            'مش لاقيين حد بالاسم ده. اتأكد من الحروف، أو اطلب من صاحبك يفتح «صحابي» ويوريك الكود بتاعه.',
            'No one has that name. Check the spelling, or ask your friend to open Friends and show you their code.',
          )}
        </Label>
      </Row>
      <Row style={{ flexWrap: 'wrap' }}>
        <Button
          compact
          secondary
          icon="qr-code-outline"
          title={text('صوّر الـQR بتاعه', 'Scan their QR code instead')}
          onPress={onScan}
        />
        <Button
          compact
          secondary
          icon="share-outline"
          title={text('ابعت لصاحبك رابط يضيفك بيه', 'Send a friend a link to add you')}
          onPress={friends.shareCode}
        />
      </Row>
    </>
  );
}
