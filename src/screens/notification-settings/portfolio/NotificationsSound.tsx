import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BlockView } from '@/components/layout/BlockView';
import { FormPage } from '@/components/layout/FormPage';
import type { RouteParams } from '@/core/routeParams';
import { useOnLeave } from '@/hooks/useOnLeave';
import { useLocale } from '@/i18n';
import { playSound } from '@/platform/sound';

import { TickRow } from '../SettingRow';
import { findAlertSoundByIosUrl, PRICE_ALERTS_SOUNDS } from './alertSounds';

const DEFAULT = 'default';

/** Plays each sound that is chosen, and hands back the last one. */
export function NotificationsSound() {
  const { t } = useLocale();
  const { selectedSound = DEFAULT, onSubmit } =
    useRoute<RouteProp<RouteParams, 'NOTIFICATION_SETTINGS__SELECT_SOUND'>>().params;
  const [file, setFile] = useState(selectedSound);
  const selected = findAlertSoundByIosUrl(file);

  useOnLeave(() => onSubmit(file));

  return (
    <FormPage title={t('header.title')}>
      <View style={styles.column} accessibilityRole="radiogroup" aria-label={t('sound')}>
        <BlockView>
          <TickRow
            accessibilityRole="radio"
            title={t('default')}
            isTicked={!selected}
            onPress={() => setFile(DEFAULT)}
          />
        </BlockView>
        <BlockView>
          {PRICE_ALERTS_SOUNDS.map(({ name, url }, index) => (
            <TickRow
              key={name}
              accessibilityRole="radio"
              title={`${t('sound')} ${index + 1}`}
              isTicked={url === selected?.url}
              onPress={() => {
                setFile(url.ios);
                playSound(url.ios);
              }}
            />
          ))}
        </BlockView>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
