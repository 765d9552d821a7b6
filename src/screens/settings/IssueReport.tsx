import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Input } from '@/components/controls/Input';
import { InputSelect } from '@/components/controls/InputSelect';
import { FormPage } from '@/components/layout/FormPage';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { useSaveAndLeave } from '@/hooks/useSaveAndLeave';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { BottomSheetModalSubjects, type IssueSubject } from './BottomSheetModalSubjects';

/** Tells the makers of the app what is wrong. */
export function IssueReport() {
  const { t } = useLocale();
  const userController = useController(UserController);
  const { isSaving, saveAndLeave } = useSaveAndLeave();
  const [contact, setContact] = useState('');
  const [subject, setSubject] = useState<IssueSubject>();
  const [description, setDescription] = useState('');
  const sheet = useRef<SheetHandle>(null);

  const submit = () => {
    if (!subject || !description) return;
    saveAndLeave(() => userController.sendIssueReport({ contact, subject: t(subject), description }));
  };

  return (
    <FormPage
      title={t('header.title')}
      submit={{
        text: t('btn.submit'),
        disabled: !subject || !description,
        loading: isSaving,
        onPress: submit,
      }}
    >
      <Typography type={TypographyTypes.SEMIBOLD20} tone="main" accessibilityRole="header">
        {t('facing_issue')}
      </Typography>
      <Typography type={TypographyTypes.REGULAR15} tone="quiet" style={styles.subtitle}>
        {t('facing_issue_desc')}
      </Typography>
      <Input
        label={t('input.email.label')}
        placeholder={t('input.email.placeholder')}
        keyboardType="email-address"
        autoCapitalize="none"
        value={contact}
        onChangeText={setContact}
        containerStyle={styles.field}
      />
      <InputSelect
        label={t('input.subject.label')}
        isMandatory
        text={subject && t(subject)}
        placeholder={t('input.subject.placeholder')}
        onPress={() => sheet.current?.present()}
        containerStyle={styles.field}
      />
      <Input
        label={t('input.issue_description.label')}
        isMandatory
        placeholder={t('input.issue_description.placeholder')}
        multiline
        // It grows with the text. Scrolling by itself, it would leave the end under an iPhone's keyboard.
        scrollEnabled={false}
        value={description}
        onChangeText={setDescription}
        style={styles.description}
      />
      <BottomSheetModalSubjects forwardRef={sheet} subject={subject} onSelectSubject={setSubject} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginTop: 8, marginBottom: 24 },
  field: { marginBottom: 20 },
  description: { minHeight: 160 },
});
