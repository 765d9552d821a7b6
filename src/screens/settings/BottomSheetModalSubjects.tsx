import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

const subjects = ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const).map(
  (number) => `BOTTOM_SHEET.select_subject.issues.subject${number}` as const,
);

export type IssueSubject = (typeof subjects)[number];

interface BottomSheetModalSubjectsProps {
  forwardRef: RefObject<SheetHandle | null>;
  subject: IssueSubject | undefined;
  onSelectSubject: (subject: IssueSubject) => void;
}

export function BottomSheetModalSubjects({
  forwardRef,
  subject,
  onSelectSubject,
}: BottomSheetModalSubjectsProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  const choose = (chosen: IssueSubject) => {
    onSelectSubject(chosen);
    forwardRef.current?.dismiss();
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.select_subject.title')}
      renderContent={() => (
        <View accessibilityRole="radiogroup">
          {subjects.map((one, index) => (
            <Touchable
              key={one}
              onPress={() => choose(one)}
              accessibilityRole="radio"
              aria-checked={one === subject}
              style={[styles.row, index > 0 && styles.line]}
            >
              <Typography type={TypographyTypes.REGULAR16} tone="main" style={styles.text}>
                {t(one)}
              </Typography>
              {one === subject && <Icon name="check" style={styles.check} />}
            </Touchable>
          ))}
          <BottomSafeArea />
        </View>
      )}
    />
  );
}

const createStyles = ({ border, accent }: Colors) =>
  StyleSheet.create({
    row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
    line: { borderTopWidth: 1, borderColor: border },
    text: { flex: 1 },
    check: { width: 20, height: 20, tintColor: accent },
  });
