import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TCoinListItem } from '@/core/records';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

interface ActionScreenProps {
  /** Absent until it is loaded. */
  coin?: TCoinListItem;
  isLoading: boolean;
  children: ReactNode;
}

/** A form below the picture of its coin. */
export function ActionScreen({ coin, isLoading, children }: ActionScreenProps) {
  const { text } = useColors();
  const icon = coin && readCoinIcon(coin);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{
            goBack: true,
            render: () => (
              <View style={styles.coin}>
                <ActivityIndicatorComponent isVisible={isLoading} />
                {icon ? <RoundPicture uri={icon} size={25} /> : null}
                <Typography
                  type={TypographyTypes.SEMIBOLD17}
                  color={text}
                  numberOfLines={1}
                  accessibilityRole="header"
                >
                  {coin?.symbol || coin?.name}
                </Typography>
              </View>
            ),
          }}
        />
        {children}
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** In the place of a form whose records are on their way. */
export const FormLoader = () => (
  <ActivityIndicatorComponent wrapper={{ style: StyleGuide.commonStyles.fl1 }} />
);

const styles = StyleSheet.create({ coin: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
