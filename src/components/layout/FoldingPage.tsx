import { useIsFocused } from '@react-navigation/native';
import { createContext, useContext, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedReaction, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { ListPlaceContext } from '@/hooks/listPlace';
import { measured } from '@/hooks/measured';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { DrawnSoon } from './DrawnSoon';
import { Header } from './Header';
import { PageHead, type PageHeadProps } from './PageHead';
import { ScreenContainer } from './ScreenContainer';
import { TopTabs, type TopTabsProps } from './TopTabs';
import { useHeaderAnimation } from './useHeaderAnimation';

/** Without a name there is no head, unless `isComing` says that it is still loading. */
interface FoldingPageProps extends PageHeadProps {
  onShare: () => void;
  /** `FoldingTabs`, or what stands for them until they are known. */
  children: ReactNode;
}

/** Whether the head is to be folded (1) or open (0). */
const FoldContext = createContext<SharedValue<number> | undefined>(undefined);

/**
 * The page of a fund or a launchpad. Its head folds when somebody scrolls down in the tabs below, and the name then
 * appears in the header.
 */
export function FoldingPage({ name, picture, labels, isComing, onShare, children }: FoldingPageProps) {
  const styles = useThemeStyles(createStyles);
  const { fold, height, headerAnimStyles, infoAnimStyles, tabsAnimStyles } = useHeaderAnimation();

  const shortTitle = () => (
    // A screen reader has read it in the head already.
    <Animated.View style={[styles.shortTitle, headerAnimStyles]} aria-hidden>
      <RoundPicture uri={picture} size={24} name={name} />
      <Typography type={TypographyTypes.Headline_18} tone="main" numberOfLines={1} style={styles.name}>
        {name}
      </Typography>
    </Animated.View>
  );

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ goBack: true, render: name ? shortTitle : undefined }}
          right={{ btns: [{ source: 'share', onPress: onShare }] }}
        />
        <View style={styles.content}>
          {name || isComing ? (
            <Animated.View
              onLayout={measured((head) => height.set(head.height))}
              style={[styles.head, infoAnimStyles]}
            >
              <PageHead name={name} picture={picture} labels={labels} isComing={isComing} />
            </Animated.View>
          ) : null}
          <Animated.View style={[styles.tabs, tabsAnimStyles]}>
            <FoldContext value={fold}>
              <DrawnSoon>{children}</DrawnSoon>
            </FoldContext>
          </Animated.View>
        </View>
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** The tabs of such a page. Their lists and pages fold the head by themselves; others use `useAnimTabNavigator`. */
export const FoldingTabs = (tabs: Omit<TopTabsProps, 'isScrolled' | 'screenLayout'>) => (
  <TopTabs {...tabs} isScrolled screenLayout={inFoldingTab} />
);

// The navigator calls this as a function, which may hold no hooks.
const inFoldingTab = ({ children }: PropsWithChildren) => <FoldingTab>{children}</FoldingTab>;

const FOLD_BEYOND = 250;
const OPEN_BELOW = 50;

function FoldingTab({ children }: PropsWithChildren) {
  const fold = useContext(FoldContext);
  const place = useSharedValue(0);
  const isShown = useIsFocused();

  useAnimatedReaction(
    () => (isShown ? place.get() : undefined),
    (top, before) => {
      if (top === undefined) return;
      // A tab that is at its top can't be scrolled back, so the head opens by itself.
      if (top < OPEN_BELOW) fold?.set(0);
      else if (top > FOLD_BEYOND && typeof before === 'number') fold?.set(1);
    },
  );

  return (
    <ListPlaceContext value={place}>
      <ScreenLoader>{children}</ScreenLoader>
    </ListPlaceContext>
  );
}

const createStyles = ({ background }: Colors) =>
  StyleSheet.create({
    shortTitle: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    name: { flexShrink: 1 },
    content: { flex: 1, overflow: 'hidden' },
    head: { top: 0, left: 0, right: 0 },
    // It glides over the head.
    tabs: { flex: 1, backgroundColor: background },
  });
