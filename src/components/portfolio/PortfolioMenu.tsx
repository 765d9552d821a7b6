import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

export interface PortfolioAction {
  icon: ImageName;
  text: string;
  onPress: () => void;
}

interface PortfolioMenuProps {
  forwardRef: RefObject<SheetHandle | null>;
  title: string;
  actions: PortfolioAction[];
}

/** What can be done with a portfolio. Each choice closes the sheet. */
export function PortfolioMenu({ forwardRef, title, actions }: PortfolioMenuProps) {
  const styles = useThemeStyles(createStyles);

  const choose = ({ onPress }: PortfolioAction) => {
    forwardRef.current?.dismiss();
    onPress();
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={title}
      renderContent={() => (
        <>
          {actions.map((action, index) => (
            <Touchable key={action.icon} style={styles.row} onPress={() => choose(action)}>
              <Icon name={action.icon} style={styles.icon} />
              <View style={[styles.text, index < actions.length - 1 && styles.line]}>
                <Typography type={TypographyTypes.REGULAR16} tone="main">
                  {action.text}
                </Typography>
              </View>
            </Touchable>
          ))}
          <BottomSafeArea />
        </>
      )}
    />
  );
}

const createStyles = ({ border, accent }: Colors) =>
  StyleSheet.create({
    row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 14 },
    icon: { width: 20, height: 20, tintColor: accent },
    text: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingVertical: 8 },
    line: { borderBottomWidth: 1, borderColor: border },
  });
