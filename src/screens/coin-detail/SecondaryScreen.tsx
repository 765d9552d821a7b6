import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { listKeyboard } from '@/components/lists/listKeyboard';
import { StyleGuide } from '@/theme';

interface SecondaryScreenProps {
  title?: string;
  contentStyle: StyleProp<ViewStyle>;
  /** Stays in place while the list is scrolled. */
  above?: ReactNode;
}

/** A screen that shows the whole of something on the coin's page: a way back, a title and a long list. */
export function SecondaryScreen({
  title,
  contentStyle,
  above,
  children,
}: PropsWithChildren<SecondaryScreenProps>) {
  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title }} />
        {above}
        <ScrollView contentContainerStyle={contentStyle} {...listKeyboard}>
          {children}
          <BottomSafeArea />
        </ScrollView>
      </SafeAreaView>
    </ScreenContainer>
  );
}
