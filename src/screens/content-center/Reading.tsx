import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CustomRenderHtml } from '@/components/html/CustomRenderHtml';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { Faces } from '@/components/loaded/Faces';
import { makeFirstSymbolToUpper } from '@/core/format';
import type { Loaded } from '@/hooks/loaded';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

export interface Text {
  title: string;
  tags?: { name: string }[];
  description?: string;
  picture?: ReactNode;
  /** The date, the reading time and the author, as far as they are known. */
  notes: (string | false | undefined)[];
  html?: string;
}

interface ReadingProps<Item> {
  of: Loaded<Item>;
  read: (item: Item) => Text;
  onShare: (item: Item) => void;
}

/** A page to read: news of others, or an article of the service. */
export function Reading<Item>({ of, read, onShare }: ReadingProps<Item>) {
  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ goBack: true }}
          right={{ btns: [{ source: 'share', onPress: () => of.data && onShare(of.data) }] }}
        />
        <Faces
          of={of}
          skeleton={<ActivityIndicatorComponent wrapper={{ style: StyleGuide.commonStyles.fl1 }} />}
        >
          {(item) => (
            <Animated.ScrollView
              entering={FadeInDown.duration(200)}
              contentContainerStyle={styles.page}
              refreshControl={<RefreshControlComponent refreshing={false} onRefresh={of.refresh} />}
            >
              <Page {...read(item)} />
              <BottomSafeArea />
            </Animated.ScrollView>
          )}
        </Faces>
      </SafeAreaView>
    </ScreenContainer>
  );
}

function Page({ title, tags = [], description, picture, notes, html }: Text) {
  return (
    <>
      <Typography type={TypographyTypes.SEMIBOLD20} tone="main" accessibilityRole="header">
        {title}
      </Typography>
      {tags.length > 0 && (
        <Typography type={TypographyTypes.REGULAR14} tone="quiet">
          {tags.map(({ name }) => makeFirstSymbolToUpper(name)).join(' · ')}
        </Typography>
      )}
      {description ? (
        <Typography type={TypographyTypes.REGULAR15} tone="main" style={styles.description}>
          {description}
        </Typography>
      ) : null}
      {picture}
      <Typography type={TypographyTypes.REGULAR14} tone="quiet">
        {notes.filter(Boolean).join(' · ')}
      </Typography>
      <View>
        <CustomRenderHtml renderHtmlProps={{ source: { html: html || '' } }} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  description: { lineHeight: 22 },
});
