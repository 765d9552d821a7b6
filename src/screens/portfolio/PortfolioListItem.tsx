import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { SwipeableItem } from '@/components/controls/SwipeableItem';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { DEFAULT_CHOOSE_COLORS } from '@/core/constants';
import { EnumPortfolioType } from '@/core/enums';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { kindOf, type Portfolio } from './portfolios';

export const PORTFOLIO_ROW_HEIGHT = 60;

interface PortfolioListItemProps {
  data: Portfolio;
  /** Shows a handle, and ignores presses. */
  isDraggable: boolean;
  onSelect: (data: Portfolio) => void;
  onRename: (data: Portfolio) => void;
  onDelete: (data: Portfolio) => void;
}

export function PortfolioListItem({
  data,
  isDraggable,
  onSelect,
  onRename,
  onDelete,
}: PortfolioListItemProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const isTracker = kindOf(data) === EnumPortfolioType.tracker;

  return (
    <SwipeableItem
      rightActions={[
        {
          icon: 'pencil',
          text: t('LIST_ITEM.swipe_action.edit'),
          onPress: () => onRename(data),
          viewStyle: styles.edit,
        },
        {
          icon: 'bin',
          text: t('LIST_ITEM.swipe_action.delete'),
          onPress: () => onDelete(data),
          viewStyle: styles.delete,
        },
      ]}
    >
      <Touchable onPress={() => onSelect(data)} disabled={isDraggable} style={styles.row}>
        <Animated.View
          style={[styles.content, SLIDE, { transform: [{ translateX: isDraggable ? 0 : -HANDLE_ROOM }] }]}
        >
          <Icon name="draggable" style={styles.handle} />
          <View style={[styles.swatch, { backgroundColor: data.color || DEFAULT_CHOOSE_COLORS[0] }]} />
          <Typography type={TypographyTypes.SEMIBOLD16} tone="main" style={styles.name} numberOfLines={1}>
            {data.name}
          </Typography>
          <View style={styles.kind}>
            <Typography type={TypographyTypes.REGULAR12} tone="quiet">
              {t(isTracker ? 'LIST_ITEM.label.tracker' : 'LIST_ITEM.label.manual')}
            </Typography>
          </View>
        </Animated.View>
      </Touchable>
    </SwipeableItem>
  );
}

/** The handle slides in from the edge. */
const HANDLE_ROOM = 42;
const SLIDE = { transitionProperty: 'transform', transitionDuration: 300 } as const;

const createStyles = ({ background, border, field, quietText, accent, negative }: Colors) =>
  StyleSheet.create({
    row: {
      height: PORTFOLIO_ROW_HEIGHT,
      justifyContent: 'center',
      borderBottomWidth: 1,
      borderColor: border,
      backgroundColor: background,
    },
    content: { flexDirection: 'row', alignItems: 'center', paddingLeft: 21, paddingRight: 16 },
    handle: { width: 24, height: 24, marginRight: 13, tintColor: quietText },
    swatch: { width: 20, height: 20, borderRadius: 10, marginRight: 12 },
    name: { flexShrink: 1, marginRight: 8 },
    kind: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 6, backgroundColor: field },
    edit: { backgroundColor: accent },
    delete: { backgroundColor: negative },
  });
