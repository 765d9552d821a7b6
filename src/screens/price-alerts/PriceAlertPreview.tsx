import { StyleSheet, View } from 'react-native';

import { SwipeableItem } from '@/components/controls/SwipeableItem';
import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { alertTypes } from '@/core/constants';
import type { TPriceAlert } from '@/core/records';
import { useNow } from '@/hooks/useNow';
import { useSavedSwitch } from '@/hooks/useSavedSwitch';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { writeAlertDate } from './groupAlerts';

interface PriceAlertPreviewProps {
  data: TPriceAlert;
  /** Its place among the alerts of its coin. */
  index: number;
  onPress: (alert: TPriceAlert) => void;
  onToggleIsActive: (id: number, isActive: boolean) => Promise<void>;
  onDelete: (id: number) => void;
}

/** An alert with its switch. A press opens it, a swipe uncovers the way to delete it. */
export function PriceAlertPreview({
  data,
  index,
  onPress,
  onToggleIsActive,
  onDelete,
}: PriceAlertPreviewProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const now = useNow('day');
  const icon = alertTypes.find(({ type }) => type === data.alertType)?.icon;

  return (
    <SwipeableItem
      rightActions={[
        {
          icon: 'bin',
          text: t('LIST_ITEM.swipe_action.delete'),
          onPress: () => onDelete(data.id),
          viewStyle: styles.delete,
        },
      ]}
    >
      <View style={[styles.row, index > 0 && styles.next]}>
        <Touchable onPress={() => onPress(data)} style={styles.alert}>
          <View style={styles.icon}>{icon && <Icon name={icon} size={32} />}</View>
          <View style={styles.words}>
            <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
              {data.conditionDesc}
            </Typography>
            <Typography type={TypographyTypes.REGULAR13} tone="quiet">
              {writeAlertDate(data.createdAt, now)}
            </Typography>
            {data.comment?.trim() ? (
              <View style={styles.comment}>
                <Icon name="pencil" size={14} color={styles.pencil.color} />
                <Typography
                  type={TypographyTypes.REGULAR13}
                  tone="quiet"
                  numberOfLines={1}
                  style={styles.words}
                >
                  {data.comment}
                </Typography>
              </View>
            ) : null}
          </View>
        </Touchable>
        <AlertSwitch key={data.id} data={data} onToggleIsActive={onToggleIsActive} />
      </View>
    </SwipeableItem>
  );
}

/** It remembers what was tapped, so the row has a new one for each alert that it shows. */
function AlertSwitch({ data, onToggleIsActive }: Pick<PriceAlertPreviewProps, 'data' | 'onToggleIsActive'>) {
  const [isOn, toggle] = useSavedSwitch(data.isActive, (isActive) => onToggleIsActive(data.id, isActive));
  return <SwitchStyled value={isOn} onValueChange={toggle} aria-label={data.conditionDesc} />;
}

const createStyles = ({ card, border, quietText, negative }: Colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingHorizontal: 16,
      backgroundColor: card,
    },
    next: { borderTopWidth: 1, borderColor: border },
    alert: {
      flex: 1,
      minHeight: 64,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 12,
    },
    icon: { width: 32 },
    words: { flex: 1, gap: 2 },
    comment: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    pencil: { color: quietText },
    delete: { backgroundColor: negative },
  });
