import { StyleSheet, useWindowDimensions } from 'react-native';

import { useLocale, useLocaleGlobal } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** Says why a table has no rows: nothing was found, or it could not be loaded. */
export function TableMessage({ isFailed }: { isFailed: boolean }) {
  const styles = useThemeStyles(createStyles);
  const { height } = useWindowDimensions();
  const { t } = useLocale();
  const { t: tError } = useLocaleGlobal({ screen: 'ERROR_SCREEN' });

  return (
    <Typography
      type={TypographyTypes.REGULAR15}
      style={[styles.message, { marginTop: height / 4 }]}
      role="status"
    >
      {isFailed ? tError('something_went_wrong') : t('not_found_change_filters')}
    </Typography>
  );
}

const createStyles = ({ isDark }: Colors) =>
  StyleSheet.create({
    message: {
      textAlign: 'center',
      paddingHorizontal: 16,
      color: isDark ? StyleGuide.palette.blackGrey : StyleGuide.palette.grey,
    },
  });
