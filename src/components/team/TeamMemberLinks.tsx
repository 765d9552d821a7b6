import { View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { CONST_LINKS_TYPES } from '@/core/constants';
import type { TLink } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';
import { sortLinks } from './sortLinks';

/** Where else a member can be found. */
export function TeamMemberLinks({ links }: { links: TLink[] }) {
  const styles = useThemeStyles(createStyles);
  const mainController = useController(MainController);

  const open = (url: string) =>
    mainController.openSite({ url, isInAppBrowser: true, screen: RouteNames.COIN_DETAIL__TAB_TEAM });

  return (
    <View style={styles.links}>
      {sortLinks(links).map(({ type, value }, index) => {
        const icon = icons.get(type);
        return (
          <Touchable
            key={index}
            onPress={() => open(value)}
            accessibilityRole="link"
            touchMargin={TOUCH_MARGIN}
            style={styles.link}
          >
            {icon && <Icon name={icon} style={styles.linkIcon} />}
            <Typography type={TypographyTypes.REGULAR12} style={styles.linkText}>
              {type}
            </Typography>
          </Touchable>
        );
      })}
    </View>
  );
}

const TOUCH_MARGIN = { top: 16, bottom: 16, left: 7, right: 7 };

const icons = new Map<string, ImageName | undefined>(
  Object.values(CONST_LINKS_TYPES)
    .flat()
    .map(({ id, icon }) => [id, icon]),
);
