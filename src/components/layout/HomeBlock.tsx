import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel, type SpeakingIcon } from '@/components/pictures/useIconLabel';
import { useLocale } from '@/i18n';
import { useColors } from '@/theme';

import { SectionTitle } from './SectionTitle';

interface HomeBlockProps {
  title: string;
  /** Shows the button "View all"; its words are among the texts of the screen. */
  withButton?: boolean;
  /** A button at the end of the title that does the same without words. */
  rightIcon?: SpeakingIcon;
  onViewAll?: () => void;
  titleContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A titled section of a page that gathers many things. */
export function HomeBlock({
  title,
  withButton = true,
  rightIcon,
  onViewAll = () => {},
  titleContainerStyle,
  children,
}: HomeBlockProps) {
  const { t } = useLocale();
  const labelOf = useIconLabel();
  const { quietText } = useColors();

  return (
    <View>
      <SectionTitle
        text={title}
        style={titleContainerStyle}
        all={withButton ? { text: t('view_all'), onPress: onViewAll } : undefined}
      >
        {rightIcon && (
          <Touchable onPress={onViewAll} touchMargin={12} aria-label={labelOf(rightIcon)}>
            <Icon name={rightIcon} size={20} color={quietText} />
          </Touchable>
        )}
      </SectionTitle>
      {children}
    </View>
  );
}
