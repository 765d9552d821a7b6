import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

/** Leads from the first rounds of a kind to all of them. */
export function ViewAll({ onPress }: { onPress: () => void }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  return (
    <Touchable onPress={onPress} touchMargin={8} style={styles.button}>
      <Typography type={TypographyTypes.SEMIBOLD14} tone="accent">
        {t('CARDS.view_all')}
      </Typography>
      <Icon name="arrow" style={styles.arrow} />
    </Touchable>
  );
}

const createStyles = ({ accent }: Colors) =>
  StyleSheet.create({
    button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 2, paddingVertical: 4 },
    // The picture of the arrow points back.
    arrow: { width: 16, height: 16, tintColor: accent, transform: [{ rotate: '180deg' }] },
  });
