import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { PasswordInput } from '@/components/controls/PasswordInput';
import { FormPage } from '@/components/layout/FormPage';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { validatePassword } from '@/core/format';
import { useSending } from '@/hooks/useSending';
import { useLocale, useWords } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { Typography, TypographyTypes } from '@/theme';

export function ChangePassword() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const { passwords } = useWords();
  const userController = useController(UserController);
  const { isSending, send } = useSending();
  const [current, setCurrent] = useState('');
  const [wanted, setWanted] = useState('');
  const [repeated, setRepeated] = useState('');
  const [inDoubt] = useState(() => new Set<string>());
  const wantedField = useRef<TextInput>(null);
  const repeatedField = useRef<TextInput>(null);
  const isValid =
    [current, wanted, repeated].every(validatePassword) && wanted !== current && repeated === wanted;

  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const submit = () => {
    if (!isValid) return;
    send(async () => {
      await userController.passwordChange(current, wanted, inDoubt);
      showAlert(t('alert_success_title'), t('alert_success_subtitle'), [{ text: 'Ok', onPress: leave }]);
    });
  };

  return (
    <FormPage
      title={t('header.title')}
      submit={{ text: t('btn.update'), disabled: !isValid, loading: isSending, onPress: submit }}
    >
      <Typography type={TypographyTypes.REGULAR15} tone="quiet" style={styles.title}>
        {t('title')}
      </Typography>
      <PasswordInput
        label={t('current_password_label')}
        placeholder={t('current_password_placeholder')}
        value={current}
        onChangeText={setCurrent}
        autoComplete="current-password"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => wantedField.current?.focus()}
        containerStyle={styles.field}
      />
      <PasswordInput
        ref={wantedField}
        label={t('new_password_label')}
        placeholder={t('new_password_placeholder')}
        value={wanted}
        onChangeText={setWanted}
        problem={wanted === current && passwords.unchanged}
        autoComplete="new-password"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => repeatedField.current?.focus()}
        containerStyle={styles.field}
      />
      <PasswordInput
        ref={repeatedField}
        label={t('repeat_password_label')}
        placeholder={t('repeat_password_placeholder')}
        value={repeated}
        onChangeText={setRepeated}
        problem={repeated !== wanted && passwords.different}
        autoComplete="new-password"
        returnKeyType="send"
        onSubmitEditing={submit}
        containerStyle={styles.field}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 24 },
  field: { marginBottom: 20 },
});
