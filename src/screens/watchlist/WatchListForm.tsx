import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { ChooseColor } from '@/components/controls/ChooseColor';
import { Input } from '@/components/controls/Input';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { KAV } from '@/components/layout/KAV';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { DEFAULT_CHOOSE_COLORS } from '@/core/constants';
import { quietly } from '@/core/quietly';
import type { TWatchList } from '@/core/records';
import { useGetRWatchListData } from '@/core/store';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

const MOST_LETTERS = 45;

interface WatchListFormProps {
  title: string;
  submitText: string;
  /** The list that is changed; a new one has none. */
  watchList?: TWatchList;
  /** The controller tells of a failure. */
  onSubmit: (fields: { name: string; color: string }) => Promise<unknown>;
}

/** The name and the colour of a watchlist. It leaves after a success, and stays as it was typed after a failure. */
export function WatchListForm({ title, submitText, watchList, onSubmit }: WatchListFormProps) {
  const navigation = useNavigation();
  const { t } = useLocale();
  const lists = useGetRWatchListData();
  const [name, setName] = useState(watchList?.name ?? '');
  const [color, setColor] = useState<string>(watchList?.color || DEFAULT_CHOOSE_COLORS[0]);
  const [isSaving, setIsSaving] = useState(false);
  // The new list is in the store a moment before the form is left.
  const isTaken = !isSaving && lists.some((list) => list.name === name && list.id !== watchList?.id);
  const isValid = name.trim() !== '' && !isTaken;

  const submit = () => {
    if (isSaving || !isValid) return;
    setIsSaving(true);
    quietly(async () => {
      await onSubmit({ name, color });
      // Whoever has gone elsewhere meanwhile is left there.
      if (navigation.isFocused()) navigation.goBack();
    }).finally(() => setIsSaving(false));
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title }} />
        <KAV>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
            <Input
              label={t('input.name.label')}
              value={name}
              onChangeText={setName}
              maxLength={MOST_LETTERS}
              error={isTaken ? { text: t('input.name.error.watchlist_exist') } : undefined}
              autoFocus
              returnKeyType="send"
              onSubmitEditing={submit}
            />
            <Typography type={TypographyTypes.REGULAR12} tone="faint" style={styles.counter}>
              {`${name.length}/${MOST_LETTERS}`}
            </Typography>
            <ChooseColor selectedColor={color} onPress={setColor} />
            <Button
              type="blue"
              text={submitText}
              disabled={!isValid}
              loading={isSaving}
              onPress={submit}
              wrapperStyle={styles.submit}
            />
            <BottomSafeArea />
          </ScrollView>
        </KAV>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, padding: 16 },
  counter: { alignSelf: 'flex-end', marginVertical: 8 },
  submit: { marginTop: 'auto', paddingTop: 24 },
});
