import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { Touchable } from '@/components/controls/Touchable';
import { Header } from '@/components/layout/Header';
import { Icon } from '@/components/pictures/Icon';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { RouteNames } from '@/core/routes';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { PortfolioMenu, type PortfolioAction } from './PortfolioMenu';

interface PortfolioHeaderProps {
  /** Of the selected portfolio; it leads to the choice of another one. */
  name?: string;
  /** Stands before the button of the menu. */
  btns?: HeaderButtonProps[];
  /** What can be done with the portfolio, in a sheet behind the suitcase. */
  menu?: { title: string; actions: PortfolioAction[] };
}

export function PortfolioHeader({ name = '', btns = [], menu }: PortfolioHeaderProps) {
  const navigation = useNavigation();
  const styles = useThemeStyles(createStyles);
  const sheet = useRef<SheetHandle>(null);
  const menuButton: HeaderButtonProps = { source: 'suitcase', onPress: () => sheet.current?.present() };

  return (
    <>
      <Header
        left={{
          hamburger: true,
          render: () => (
            <View style={styles.place}>
              <Touchable
                onPress={() => navigation.navigate(RouteNames.PORTFOLIO__LIST)}
                touchMargin={8}
                style={styles.name}
              >
                <Typography type={TypographyTypes.SEMIBOLD17} style={styles.text} numberOfLines={1}>
                  {name}
                </Typography>
                <Icon name="arrow" style={styles.arrow} />
              </Touchable>
            </View>
          ),
        }}
        right={{ btns: menu ? [...btns, menuButton] : btns }}
      />
      {menu && <PortfolioMenu forwardRef={sheet} {...menu} />}
    </>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    // The button is as wide as the name, not as the room for it.
    place: { flexDirection: 'row' },
    name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
    text: { flexShrink: 1, color: text },
    arrow: { width: 18, height: 18, tintColor: text, transform: [{ rotate: '180deg' }] },
  });
