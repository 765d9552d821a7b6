import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ChooseColor } from '@/components/controls/ChooseColor';
import { Input } from '@/components/controls/Input';
import { FormPage } from '@/components/layout/FormPage';
import { DEFAULT_CHOOSE_COLORS } from '@/core/constants';
import type { TWatchList } from '@/core/records';
import { useGetRWatchListData } from '@/core/store';
import { useSaveAndLeave } from '@/hooks/useSaveAndLeave';
import { useSentName } from '@/hooks/useSentName';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

const MOST_LETTERS = 45;

interface WatchListFormProps {
  title: string;
  submitText: string;
  /** The list that is changed; a new one has none. */
  watchList?: TWatchList;
  /** The controller tells of a failure. */
  onSubmit: (fields: { name: string; color: string }) => Promise<unknown>;
}

/** The name and the colour of a watchlist. */
export function WatchListForm({ title, submitText, watchList, onSubmit }: WatchListFormProps) {
  const { t } = useLocale();
  const lists = useGetRWatchListData();
  const [name, setName] = useState(watchList?.name ?? '');
  const [color, setColor] = useState<string>(watchList?.color || DEFAULT_CHOOSE_COLORS[0]);
  const { isSaving, saveAndLeave } = useSaveAndLeave();
  const { isOwn, setSentName } = useSentName<TWatchList>(({ coins }) => !coins.length);
  const isTaken = lists.some((list) => list.name === name && list.id !== watchList?.id && !isOwn(list));
  const isValid = name.trim() !== '' && !isTaken;

  const submit = () => {
    if (!isValid) return;
    setSentName(name);
    saveAndLeave(() => onSubmit({ name, color }));
  };

  return (
    <FormPage
      title={title}
      submit={{ text: submitText, disabled: !isValid, loading: isSaving, onPress: submit }}
    >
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
    </FormPage>
  );
}

const styles = StyleSheet.create({ counter: { alignSelf: 'flex-end', marginVertical: 8 } });
