import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { BottomSheetModalCustom, type SheetHandle } from './BottomSheetModalCustom';

interface InfoSheetProps {
  forwardRef: RefObject<SheetHandle | null>;
  title: string;
  /** Explains what is shown. */
  info?: string;
  children: ReactNode;
}

/** Shows a figure at large, with what it means below. */
export function InfoSheet({ forwardRef, title, info, children }: InfoSheetProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={title}
      contentWrapperStyle={styles.content}
      renderContent={() => (
        <>
          {children}
          {info ? (
            <View style={styles.box}>
              <Icon name="info" size={16} color={styles.text.color} />
              <Typography type={TypographyTypes.REGULAR14} style={styles.text}>
                {info}
              </Typography>
            </View>
          ) : null}
          <BottomSafeArea />
        </>
      )}
    />
  );
}

const createStyles = ({ quietText, field }: Colors) =>
  StyleSheet.create({
    content: { paddingTop: 16 },
    box: {
      flexDirection: 'row',
      gap: 8,
      marginTop: 20,
      padding: 12,
      borderRadius: 10,
      backgroundColor: field,
    },
    text: { flex: 1, color: quietText },
  });
