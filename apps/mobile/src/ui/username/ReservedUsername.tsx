import { useDisplay } from '../../display/display-context';
import { usernameInText } from '../../domain/person/username/username-check';
import { ListRow } from '../controls/ListRow';
import { linkTo } from '../open-path';

/** A name that the user's account holds is changed where friends are. */
export function ReservedUsername({ username }: { readonly username: string }) {
  const { text } = useDisplay();
  return (
    <ListRow
      title={usernameInText(username)}
      subtitle={text(
        'اسم المستخدم محجوز ليك. تقدر تغيّره من «صحابي».',
        'This username is reserved for you. You can change it in Friends.',
      )}
      chevron
      onPress={linkTo('/friends')}
    />
  );
}
