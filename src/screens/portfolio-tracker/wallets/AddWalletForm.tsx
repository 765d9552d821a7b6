import { useId, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Input } from '@/components/controls/Input';
import { FormPage } from '@/components/layout/FormPage';
import { useSaveAndLeave } from '@/hooks/useSaveAndLeave';
import { useLocale } from '@/i18n';

import { SupportedNetworks } from './SupportedNetworks';

interface AddWalletFormProps {
  /** The `form` is the same for all that one form sends. */
  onAdd: (address: string, form: string) => Promise<void>;
  /** There is no portfolio to add it to. */
  isDisabled?: boolean;
  /** Stands below the address. */
  children?: ReactNode;
}

/** Takes the address of a wallet to follow, and leaves once that is followed. */
export function AddWalletForm({ onAdd, isDisabled = false, children }: AddWalletFormProps) {
  const { t } = useLocale();
  const form = useId();
  const [text, setText] = useState('');
  const { isSaving, saveAndLeave } = useSaveAndLeave();
  const address = text.trim();

  return (
    <FormPage title={t('header.title')}>
      <View style={styles.form}>
        <Input
          label={t('input.address.label')}
          placeholder={t('input.address.placeholder')}
          value={text}
          onChangeText={setText}
          autoCapitalize="none"
        />
        {children}
        <View style={styles.foot}>
          <SupportedNetworks />
          <Button
            type="blue"
            text={t('btn.add_wallet')}
            disabled={!address || isDisabled}
            loading={isSaving}
            onPress={() => saveAndLeave(() => onAdd(address, form))}
          />
        </View>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: 16 },
  foot: { marginTop: 'auto' },
});
