import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { HeaderButton, type HeaderButtonProps } from '@/components/controls/HeaderButton';
import { RouteNames } from '@/core/routes';
import { useGoBack } from '@/hooks/useGoBack';
import { type Colors, StyleGuide, Typography, TypographyTypes, useEvenSize, useThemeStyles } from '@/theme';

interface HeaderProps {
  left?: {
    goBack?: boolean;
    hamburger?: boolean;
    title?: string;
    render?: () => ReactNode;
    goBackIconStyle?: HeaderButtonProps['iconStyle'];
    hamburgerIconStyle?: HeaderButtonProps['iconStyle'];
    goBackBtnStyle?: HeaderButtonProps['btnStyle'];
    hamburgerBtnStyle?: HeaderButtonProps['btnStyle'];
  };
  center?: { title?: string; render?: () => ReactNode };
  right?: { render?: () => ReactNode; btns?: HeaderButtonProps[] };
  isModal?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The bar at the top of a screen. The screen itself keeps it clear of the top inset. */
export function Header({ left, center, right, isModal = false, containerStyle, titleStyle }: HeaderProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const goBack = useGoBack();
  const styles = useThemeStyles(createStyles);

  const title = (text: string, style?: StyleProp<TextStyle>) => (
    <Title text={text} style={[styles.title, style, titleStyle]} />
  );

  return (
    <View style={[styles.bar, isModal && styles.modalBar, containerStyle]}>
      {left && (
        <View style={styles.left}>
          {left.goBack && (
            <HeaderButton
              source="arrow"
              onPress={goBack}
              iconStyle={left.goBackIconStyle}
              btnStyle={left.goBackBtnStyle}
              style={styles.leftButton}
            />
          )}
          {left.hamburger && (
            <HeaderButton
              source="menu"
              onPress={() => navigation.navigate(RouteNames.SETTINGS_STACK)}
              iconStyle={left.hamburgerIconStyle}
              btnStyle={left.hamburgerBtnStyle}
              style={styles.leftButton}
            />
          )}
          {left.title ? <View style={styles.leftContent}>{title(left.title)}</View> : null}
          {left.render && <View style={styles.leftContent}>{left.render()}</View>}
        </View>
      )}

      {center?.title ? (
        <View style={[styles.center, styles.centerTitle]}>{title(center.title, styles.centerText)}</View>
      ) : null}
      {center?.render && <View style={styles.center}>{center.render()}</View>}

      {right && (
        <View style={styles.right}>
          {right.render?.()}
          {right.btns?.map((button, index) => (
            <HeaderButton key={index} {...button} style={styles.rightButton} />
          ))}
        </View>
      )}
    </View>
  );
}

/** One line, as large as there is room for, or two small lines where a large text would be cut. */
function Title({ text, style }: { text: string; style: StyleProp<TextStyle> }) {
  const [room, setRoom] = useState(Infinity);
  const oneLine = useEvenSize(TypographyTypes.Headline_18, room, text.length);
  const twoLines = useEvenSize(TypographyTypes.REGULAR10, room, text.length / 2 + LOST_AT_BREAK);
  const isLong = oneLine < SMALLEST && text.includes(' ');

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <Typography
        key={String(isLong)}
        type={TypographyTypes.Headline_18}
        numberOfLines={isLong ? 2 : 1}
        ellipsizeMode="tail"
        adjustsFontSizeToFit={!isLong}
        minimumFontScale={0.55}
        accessibilityRole="header"
        style={[style, isLong && { fontSize: twoLines, lineHeight: twoLines * 1.2 }]}
      >
        {text}
      </Typography>
    </View>
  );
}

/** The smallest font size in one line, before it is scaled to the person's text size. */
const SMALLEST = 9;
/** Letters by which the lines of a text may differ. */
const LOST_AT_BREAK = 4;

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    bar: {
      width: '100%',
      height: 42,
      paddingHorizontal: 14,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    modalBar: { height: 55 },
    left: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', paddingRight: 20 },
    leftButton: { marginRight: 8 },
    leftContent: { flex: 1, paddingLeft: 4 },
    // It lies over the left group, whose buttons stay within reach.
    center: {
      position: 'absolute',
      left: 50,
      right: 50,
      top: 1,
      alignItems: 'center',
      pointerEvents: 'box-none',
    },
    centerTitle: { top: 0, bottom: 0, justifyContent: 'center', alignItems: 'stretch' },
    centerText: { textAlign: 'center' },
    right: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center' },
    rightButton: { marginLeft: 8 },
    title: { color: isDark ? palette.blackWhite : palette.Lightmood_Content_Primary },
  });
};
