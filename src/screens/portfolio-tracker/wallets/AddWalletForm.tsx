import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Input } from '@/components/controls/Input';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { KAV } from '@/components/layout/KAV';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useSaving } from '@/hooks/useSaving';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { SupportedNetworks } from './SupportedNetworks';

interface AddWalletFormProps {
  onAdd: (address: string) => Promise<void>;
  /** There is no portfolio to add it to. */
  isDisabled?: boolean;
  /** Stands below the address. */
  children?: ReactNode;
}

/** Takes the address of a wallet to follow, and leaves once that is followed. */
export function AddWalletForm({ onAdd, isDisabled = false, children }: AddWalletFormProps) {
  const navigation = useNavigation();
  const { t } = useLocale();
  const [text, setText] = useState('');
  const { isSaving, save } = useSaving();
  const address = text.trim();

  const add = async () => {
    const isAdded = await save(() => onAdd(address));
    // Whoever has gone elsewhere meanwhile is left there.
    if (isAdded && navigation.isFocused()) navigation.goBack();
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <KAV>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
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
                onPress={add}
              />
              <BottomSafeArea />
            </View>
          </ScrollView>
        </KAV>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: 16, padding: 16 },
  foot: { marginTop: 'auto' },
});
