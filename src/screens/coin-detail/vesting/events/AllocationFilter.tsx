import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/controls/CheckBox';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { useVestingModel } from '../VestingContext';

/** Names of allocations; without a list all are chosen. */
export type ChosenNames = string[] | undefined;

interface AllocationFilterProps {
  chosen: ChosenNames;
  onChange: (chosen: ChosenNames) => void;
}

/** Opens the list of allocations whose events can be shown or left out. */
export function AllocationFilter({ chosen, onChange }: AllocationFilterProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const sheet = useRef<SheetHandle>(null);
  const { allocationsWithBatches } = useVestingModel();

  const names = allocationsWithBatches.map(({ name }) => name);
  const toggle = (name: string) => {
    const before = chosen ?? names;
    onChange(before.includes(name) ? before.filter((one) => one !== name) : [...before, name]);
  };

  return (
    <>
      <Touchable onPress={() => sheet.current?.present()} touchMargin={6} style={styles.button}>
        <Typography type={TypographyTypes.SEMIBOLD12} numberOfLines={1} style={styles.label}>
          {chosen
            ? t('filter.allocation.$count_allocation', { count: chosen.length })
            : t('filter.allocation.all_allocation')}
        </Typography>
        <Icon name="arrow" style={styles.arrow} />
      </Touchable>
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={t('BOTTOM_SHEET.FILTER_ALLOCATION.title')}
        renderContent={() => (
          <>
            <Row
              name={t('BOTTOM_SHEET.FILTER_ALLOCATION.all_allocations')}
              isChosen={!chosen}
              onPress={() => onChange(chosen ? undefined : [])}
            />
            {allocationsWithBatches.map(({ name, color }, index) => (
              <View key={index} style={styles.separated}>
                <Row
                  name={name}
                  color={color}
                  isChosen={!chosen || chosen.includes(name)}
                  onPress={() => toggle(name)}
                />
              </View>
            ))}
            <BottomSafeArea />
          </>
        )}
      />
    </>
  );
}

interface RowProps {
  name: string;
  color?: string;
  isChosen: boolean;
  onPress: () => void;
}

function Row({ name, color, isChosen, onPress }: RowProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable
      onPress={onPress}
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      aria-label={name}
      style={styles.row}
    >
      {color && <View style={[styles.dot, { backgroundColor: color }]} />}
      <Typography type={TypographyTypes.REGULAR16} style={styles.name}>
        {name}
      </Typography>
      <CheckBox isSelected={isChosen} />
    </Touchable>
  );
}

const createStyles = ({ text, field, border }: Colors) =>
  StyleSheet.create({
    button: {
      // Beside a wide switch it would shrink to its arrow.
      flexGrow: 1,
      flexBasis: 130,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 4,
      minHeight: 32,
      paddingHorizontal: 14,
      borderRadius: 16,
      backgroundColor: field,
    },
    label: { flexShrink: 1, color: text },
    arrow: { width: 14, height: 14, transform: [{ rotate: '-90deg' }] },
    row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
    separated: { borderTopWidth: 1, borderColor: border },
    dot: { width: 8, height: 8, borderRadius: 4 },
    name: { flex: 1, color: text },
  });
