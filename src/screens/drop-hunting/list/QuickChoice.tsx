import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { FilterButton } from '@/components/controls/FilterButton';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface QuickChoiceProps<Key extends string> {
  label: string;
  title: string;
  rows: readonly { key: Key; name: string; text: string }[];
  chosen?: Key;
  onChoose: (key: Key) => void;
}

/** A button that shows what is chosen, and its sheet. The chosen row takes the choice back. */
export function QuickChoice<Key extends string>({
  label,
  title,
  rows,
  chosen,
  onChoose,
}: QuickChoiceProps<Key>) {
  const styles = useThemeStyles(createStyles);
  const sheet = useRef<SheetHandle>(null);

  const choose = (key: Key) => {
    onChoose(key);
    sheet.current?.dismiss();
  };

  return (
    <>
      <FilterButton
        text={rows.find(({ key }) => key === chosen)?.name ?? label}
        isSelected={chosen !== undefined}
        onPress={() => sheet.current?.present()}
      />
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={title}
        renderContent={() => (
          <>
            {rows.map(({ key, text }) => {
              const isChosen = key === chosen;
              return (
                <Touchable
                  key={key}
                  onPress={() => choose(key)}
                  accessibilityRole="checkbox"
                  aria-checked={isChosen}
                  style={styles.row}
                >
                  <Typography
                    type={isChosen ? TypographyTypes.SEMIBOLD16 : TypographyTypes.REGULAR16}
                    tone={isChosen ? 'accent' : 'main'}
                    style={styles.text}
                  >
                    {text}
                  </Typography>
                  {isChosen && <Icon name="close" style={styles.icon} />}
                </Touchable>
              );
            })}
            <BottomSafeArea />
          </>
        )}
      />
    </>
  );
}

const createStyles = ({ border, accent }: Colors) =>
  StyleSheet.create({
    row: {
      minHeight: 52,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      paddingVertical: 8,
      borderBottomWidth: 1,
      borderColor: border,
    },
    text: { flexShrink: 1 },
    icon: { width: 16, height: 16, tintColor: accent },
  });
