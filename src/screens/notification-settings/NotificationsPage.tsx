import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PushPermissionWidget } from '@/components/controls/PushPermissionWidget';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BlockView } from '@/components/layout/BlockView';
import { FormPage } from '@/components/layout/FormPage';
import { Faces } from '@/components/loaded/Faces';
import type { Loaded } from '@/hooks/loaded';
import { usePushNotificationPermission } from '@/hooks/usePushNotificationPermission';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

interface NotificationsPageProps<Settings> {
  description: string;
  settings: Loaded<Settings>;
  /** The rows of the card. */
  children: (settings: Settings) => ReactNode;
}

/** Switches of notifications, in whose place stands the way to allow them where they aren't. */
export function NotificationsPage<Settings>({
  description,
  settings,
  children,
}: NotificationsPageProps<Settings>) {
  const { t } = useLocale();
  const { isHasPushPermission, isAsked } = usePushNotificationPermission();
  const loader = <ActivityIndicatorComponent wrapper={{ style: styles.loader }} />;

  return (
    <FormPage title={t('header.title')}>
      <Faces of={settings} skeleton={loader} isPart>
        {(loaded) => {
          if (!isAsked) return loader;
          if (!isHasPushPermission) return <PushPermissionWidget />;
          return (
            <View style={styles.column}>
              <Typography type={TypographyTypes.REGULAR15} tone="quiet">
                {description}
              </Typography>
              <BlockView>{children(loaded)}</BlockView>
            </View>
          );
        }}
      </Faces>
    </FormPage>
  );
}

const styles = StyleSheet.create({ loader: { flex: 1 }, column: { gap: 12 } });
