import { Field, type FieldProps } from '../../ui/page/Field';

export type PasswordFieldProps = Pick<
  FieldProps,
  'ref' | 'label' | 'value' | 'onChangeText' | 'onSubmitEditing'
> & {
  /** The phone offers to make one up and to remember it. */
  readonly isNew?: boolean;
};

/** Hides what is typed. */
export const PasswordField = ({ isNew = false, ...field }: PasswordFieldProps) => (
  <Field
    {...field}
    secureTextEntry
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete={isNew ? 'new-password' : 'current-password'}
  />
);
